/*
 * Scripts a long stage in two halves, parted by Rise at bar 20, which changes mood and camera
 * together. Lamp writes a whole wave, while Watch, Hooks and Guns add to a wave and return it for
 * chaining. Hooks and Guns are written for the left side, and Mirrored moves a call to the other
 * one. Delays in Play count on how long these helpers take to send their enemies, so a new count
 * or spacing in a helper shifts what overlaps.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// The street is a row of houses now, and the ways lie outside. Large shots burst against the light: close to the gunship
/// they are still whole, and that is the safe place.
/// </summary>
internal static class StageT106
{
    private const float kWay = 32f;
    private const float kMiddle = 160f;

    [LevelScript(TrueChapter1Levels.kFolder + "stageT106_1")]
    public static void Play(StageScore stage)
    {
        TrueChapter1Ground.Lay(stage, TrueChapter1Ground.kHouses);
        TrueChapter1Moods.Houses.Write(stage);
        stage.Bar(1).Banner();
        stage.Wave("the street's watch over the roofs: short bursts at where you were")
            .Watch(from: 100f, to: 220f, after: 1f);
        // Six hooks at half a beat are all out by beat 2.5, so the right-hand stream at beat 4
        // starts after the left one has been sent.
        stage.Bar(2, beat: 3f).Wave("hooks out of both ways")
            .Hooks(y: 60f)
            .Mirrored(static side => side.Hooks(y: 110f, after: 4f));
        // Lamp sets no bar itself: it is handed the score already moved to bar 4. It returns
        // nothing, so more enemies at this place need a wave of their own.
        Lamp(stage.Bar(4), "a lamp in the sun: go up to it, before its petals part", x: kMiddle);
        stage.Bar(6).Wave("guns that fire along both ways: over the roofs")
            .Guns(GmEnemyType.kGA00)
            .Until(ApDifficulty.kNormal, static more => more.One(kHeart, x: 70f, after: 2f));
        stage.Bar(7).Wave("hooks under the lamp")
            .HooksAcross(left: 80f, right: 50f)
            .Until(ApDifficulty.kEasy, static more => more.Watch(from: 180f, to: 260f, after: 2f));
        Lamp(stage.Bar(10), "a lamp over the left way", x: 80f);
        stage.Bar(12).Wave("guns and hearts on the other one")
            .One(GmEnemyType.kGA01, 320f - kWay)
            .Until(ApDifficulty.kEasy, static more => more.One(kHeart, x: 250f).One(kHeart, x: 160f, after: 4f));
        // With four mines the last comes at beat 3, just as the hooks start; with two, both are
        // out by beat 1.
        stage.Bar(14).Wave("mines over the roofs: pull them to a way before they wake")
            .Row(GmEnemyType.kA15, from: (110f, -40f), to: (210f, -40f), count: By(2, 3, 3, 4, 4), everyBeats: 1f)
            .HooksAcross(left: 80f, right: 120f, after: 3f);
        stage.Bar(16).Wave("a courier with a bomb is in no hurry")
            .Bearer(x: 90f)
            .Mirrored(static side => side.Hooks(y: 60f, after: 4f))
            .Until(ApDifficulty.kNormal, static more => more.Watch(from: 160f, to: 240f));
        stage.Bar(18).Wave("garlands along the houses: breathe")
            .Mirror(static side => side.Garland(x: 50f, count: 8, width: 24f));

        Rise(stage, 20);
        // Rise has left the score at bar 20, and no other wave is written before the pass at bar
        // 24, so nothing is sent to join this lamp.
        stage.Wave("a lamp crosses before the sun, from way to way, and nobody else is there: walk along with it")
            .One(GmEnemyType.kB03, x: kWay, y: -180f, orders: B03.Cross(0.8f));
        TrueChapter1Moods.PassBeforeSun(stage, 24, TrueChapter1Moods.Noonward, bars: 3);
        stage.Wave("hooks through the light")
            .Hooks(y: 50f)
            .Mirrored(static side => side.Hooks(y: 90f, after: 4f))
            .Until(ApDifficulty.kEasy, static more => more.Watch(from: 60f, to: 140f));
        // Guns parts left and right by 3 beats: the first pair comes at beats 0 and 3, the second
        // at 4 and 7. A delay below 4 for the second pair would run it into the first.
        stage.Bar(25).Wave("guns on both ways, one pair after the other")
            .Guns(GmEnemyType.kGA00)
            .Until(ApDifficulty.kNormal, static more => more.Guns(GmEnemyType.kGA01, after: 4f))
            .Until(ApDifficulty.kEasy, static more => more.One(kHeart, x: 80f));
        stage.Bar(26).Wave("mines: one step up, then aside")
            .Row(GmEnemyType.kA15, from: (200f, -40f), to: (270f, -40f), count: By(2, 2, 3, 3, 4), everyBeats: 1f, after: 3f);
        // With no Bar call before it, this wave shares bar 26 with the mines. They start at beat
        // 3, and four of them are out by beat 6; the hooks come at 5 from the left and at 11 from
        // the right.
        stage.Wave("hooks out of one way, then out of the other: they set the mines off")
            .Hooks(y: 70f, after: 5f)
            .Mirrored(static side => side.Hooks(y: 110f, after: 11f));
        stage.Bar(29).Wave("a gun on one way, hooks out of the other, and then behind it")
            .One(GmEnemyType.kGA01, kWay, after: 2f, orders: GmEmySpec_GA.Face(172f))
            .Mirrored(static side => side.Hooks(y: 60f, after: 5f))
            .Hooks(y: 90f, after: 10f)
            .Until(ApDifficulty.kNormal, static more => more.Mirror(static side => side.One(kHeart, x: 50f)));

        TrueChapter1Moods.Noonward.Accent(stage.Bar(32));
        // On the last of the five difficulties the second lamp waits 12 beats, three bars, instead
        // of 4. Nothing else is sent before bar 39, which leaves the pair seven bars.
        stage.Wave("two lamps at different depths: between them nothing has burst yet")
            .One(GmEnemyType.kB03, x: 95f, y: -120f)
            .One(GmEnemyType.kB03, x: 225f, y: -190f, after: By(4f, 4f, 4f, 8f, 12f));
        // Mirrored turns the row round: from 60 to 260 becomes from 260 to 60, so this watch
        // begins on the right.
        stage.Bar(39).Wave("no lamp any more, and all guns awake: back over the roofs")
            .Guns(GmEnemyType.kGA00)
            .Mirrored(static side => side.Watch(from: 60f, to: 260f, after: 2f))
            .Until(ApDifficulty.kEasy, static more => more.Mirror(static side => side.One(kHeart, x: 60f, after: 4f)));
        stage.Bar(42).Wave("and a red one to end it").One(kRedOne, x: 250f);
        stage.Bar(43).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(44).End();
    }

    /// <summary>On the beat the houses grow out of their shadows, and the ship looks along them.</summary>
    private static void Rise(StageScore stage, int bar)
    {
        // The mood is finished within the bar before the beat, while the camera starts on the beat
        // and goes on tipping for two bars.
        const ushort tipFrames = (ushort)(2f * StageScore.kBar);
        TrueChapter1Moods.Noonward.Write(stage.Bar(bar - 1), over: StageScore.kBar);
        TrueChapter1Moods.Noonward.Accent(stage.Bar(bar));
        stage.Camera(
            GmStage3dDrawType.kCubeArt, eye: new Point3f(-10f, 38f, -46f), lookAt: new Point3f(0f, 2f, 30f), over: tipFrames);
    }

    private static void Lamp(StageScore stage, string idea, float x) => stage.Wave(idea).One(GmEnemyType.kB03, x, y: -180f);

    /// <summary>
    /// The from end starts at y -60 and the to end at -100, so the row slants, and the later ships
    /// begin further above the field.
    /// </summary>
    private static EnemyWave Watch(this EnemyWave wave, float from, float to, float after = 0f) => wave.Row(
        GmEnemyType.kA04, (from, -60f), (to, -100f), count: By(2, 2, 3, 3, 3), everyBeats: 1f, after);

    /// <summary>
    /// Starts 40 units outside the left edge, or at x 360 when mirrored. From first to last hook,
    /// counts of 5 and 6 take 2 and 2.5 beats; offsets of 4 beats and more in Play keep the two
    /// sides apart.
    /// </summary>
    private static EnemyWave Hooks(this EnemyWave wave, float y, float after = 0f) => wave.Stream(
        GmEnemyType.kC02, x: -40f, y: y, count: By(5, 6, 6, 5, 5), everyBeats: 0.5f, after: after);

    /// <summary>
    /// The right gun, at x 288, follows the left one by 3 beats, whatever after is. The lambda
    /// captures kind and after, so it cannot be static.
    /// </summary>
    private static EnemyWave Guns(this EnemyWave wave, GmEnemyType kind, float after = 0f) => wave
        .One(kind, kWay, after: after, orders: GmEmySpec_GA.Face(172f))
        .Mirrored(side => side.One(kind, kWay, after: after + 3f, orders: GmEmySpec_GA.Face(172f)));
}
