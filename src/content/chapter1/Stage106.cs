/*
 * Writes a level between two rows of roofs, in which large lamps, guns on the ground and hooks
 * from the sides overlap. Play sets map and speed from Stage106Ground and then places waves by
 * bar. Two helpers carry the hooks: SideStreets makes a whole wave from both sides, and SideStreet
 * adds a single stream to a wave that is already open. Descend, half way through, changes mood and
 * camera and moves the score itself, so the calls have to stay in this order.
 */
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Walls left and right, sky only in the middle. Large shots fly out like street lamps and burst half way: the place where
/// the first ones have burst is the safe one.
/// </summary>
internal static class Stage106
{
    private const float kRoof = 32f; // the middle of the outer chips

    [LevelScript(Chapter1Levels.kFolder + "stage106_1")]
    public static void Play(StageScore stage)
    {
        stage.Map(Stage106Ground.kName);
        // The ground moves three chips in a bar. A gun that comes a bar after another at the same
        // x therefore stands three chips further up the street.
        stage.ScrollSpeed(Stage106Ground.kScrollSpeed);
        stage.Bar(1).Banner();
        stage.Wave("the watch at the gate: two fans, one behind the other")
            .One(kSentry, x: 110f, y: 70f)
            .One(kSentry, x: 210f, y: 110f, after: 3f);
        stage.Bar(2, beat: 3f).Wave("hooks out of the side streets: meet them in the middle")
            .Mirror(side => side.Stream(GmEnemyType.kC02, x: -40f, y: 60f, count: By(7, 7, 8, 9, 10), everyBeats: 0.5f));
        stage.Bar(4).Wave("a lamp over an empty road: go where it has burst")
            .One(GmEnemyType.kB03, x: 160f);
        // Both numbers are heights, and both also place the scout. Here hooks come from the left
        // at y 80 and a bar later from the right at y 140, while the scout appears after two beats
        // at x 320 - 80 = 240, y 140.
        SideStreets(stage.Bar(7), "hooks under the lamp", left: 80f, right: 140f);

        // The headings mirror each other, 360 - 120 = 240, but the right gun comes two beats
        // later, so the pair is written out.
        stage.Bar(10).Wave("guns on the roofs, and nothing above: shoot them in passing")
            .One(GmEnemyType.kGA00, x: kRoof, orders: GmEmySpec_GA.Face(120f))
            .One(GmEnemyType.kGA00, x: 320f - kRoof, after: 2f, orders: GmEmySpec_GA.Face(240f));
        SideStreets(stage.Bar(11), "hooks over the guns", left: 50f, right: 90f);
        stage.Bar(13).Wave("guns that aim, and a lamp that doesn't")
            .Mirror(side => side.One(GmEnemyType.kGA01, x: kRoof))
            .One(GmEnemyType.kB03, x: 90f, after: 2f);
        SideStreets(stage.Bar(15), "a swarm beside the lamp: worth a bomb", left: 120f, right: 60f);
        // There is no Bar here, so the bearer belongs to bar 15, three beats after the hooks from
        // the left have begun.
        stage.Wave("one of the hooks is in no hurry, and carries a bomb")
            .Bearer(x: 230f, after: 3f);

        // Descend goes back to no earlier bar than 17 and leaves the score on bar 18.
        Descend(stage);
        stage.Bar(18).Wave("garlands between the walls: breathe")
            .Mirror(side => side.Garland(x: 120f, count: 8, width: 30f));

        // Six streets open four beats apart and take six bars in all, so the waves at bars 21 and
        // 22 fall between them. The sides alternate while the heights run 40, 70, 100 and again,
        // so each side gets each height once. A street sends 8 hooks at most, the last after 3.5
        // beats. With 9 the last would leave just as the next street opens.
        stage.Bar(19, beat: 3f).Wave("street after street empties itself, left and right by turns: be at the next corner first")
            .SideStreet(y: 40f)
            .Mirrored(side => side.SideStreet(y: 70f, after: 4f))
            .SideStreet(y: 100f, after: 8f)
            .Mirrored(side => side.SideStreet(y: 40f, after: 12f))
            .SideStreet(y: 70f, after: 16f)
            .Mirrored(side => side.SideStreet(y: 100f, after: 20f));
        stage.Bar(21).Wave("and somebody walks down the middle").Row(kScout, from: (190f, 70f), to: (130f, 90f), count: 2, everyBeats: 8f);
        stage.Bar(22).Wave("mines dive in between: the hooks set them off")
            .Mirror(side => side.Row(GmEnemyType.kA15, (50f, -40f), (130f, -40f), count: By(1, 2, 2, 3, 3), everyBeats: 1f));
        // The second gun on each roof follows a bar later, when the first has moved on with the
        // ground.
        stage.Bar(25).Wave("a battery on both roofs, and a pair that fans over it")
            .Mirror(side => side
                .One(kSentry, x: 90f, y: 80f)
                .One(GmEnemyType.kGA01, x: kRoof)
                .One(GmEnemyType.kGA00, x: kRoof, after: 4f));
        SideStreets(stage.Bar(26), "and hooks out of every street", left: 40f, right: 90f);

        // The far lamp is held back twice: it starts 110 higher and 15 beats later, near the end
        // of the fourth bar of this wave.
        stage.Bar(29).Wave("two lamps, the far one later: be done with the first")
            .Bearer(GmEnemyType.kB03, x: 100f, y: -20f)
            .One(GmEnemyType.kB03, x: 230f, y: -130f, after: 15f);
        SideStreets(stage.Bar(31), "hooks below them", left: 150f, right: 60f);
        stage.Bar(33).Wave("mines between the lamps")
            .Row(GmEnemyType.kA15, (130f, -40f), (190f, -40f), count: By(1, 2, 3, 3, 4), everyBeats: 1f);
        SideStreets(stage.Bar(35), "the last street empties itself", left: 40f, right: 100f);
        // This shares bar 35 with the last hooks. Its divers start on beat 5, and the thirteenth
        // leaves after 11 beats, well before the wait at bar 39.
        stage.Wave("and closes")
            .Mirror(side => side.Stream(kDiver, x: 60f, count: By(6, 7, 9, 11, 13), everyBeats: 0.5f, after: 5f));
        stage.Bar(39).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.End();
    }

    /// <summary>On the beat the camera sinks between the houses.</summary>
    private static void Descend(StageScore stage)
    {
        // The camera takes whole frames, so the cast drops a fraction. As a constant it is worked
        // out by the compiler, which refuses a value too large for ushort.
        const ushort sinkFrames = (ushort)(2f * StageScore.kBar);
        Chapter1Moods.Lamps.Write(stage.Bar(17), over: StageScore.kBar);
        Chapter1Moods.Lamps.Accent(stage.Bar(18));
        // The camera has to come after the accent, which has moved the score to bar 18. It sinks
        // for two bars from there, so it is still moving when the streets begin to empty
        // themselves.
        stage.Camera(
            GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 34f, -46f), lookAt: new Point3f(0f, 4f, 30f), over: sinkFrames);
    }

    /// <summary>Hooks out of one street, until the next one opens.</summary>
    private static EnemyWave SideStreet(this EnemyWave wave, float y, float after = 0f) =>
        wave.Stream(GmEnemyType.kC02, x: -40f, y: y, count: By(6, 6, 7, 8, 8), everyBeats: 0.5f, after: after);

    /// <summary>Hooks from both sides, a bar apart, and between them one that walks with its fans.</summary>
    private static void SideStreets(StageScore stage, string idea, float left, float right) => stage.Wave(idea)
        .One(kScout, x: 320f - left, y: right, after: 2f)
        .Stream(GmEnemyType.kC02, x: -40f, y: left, count: By(8, 8, 7, 10, 12), everyBeats: 0.5f)
        .Mirrored(side => side.Stream(
            GmEnemyType.kC02, x: -40f, y: right, count: By(8, 8, 7, 10, 12), everyBeats: 0.5f, after: 4f));
}
