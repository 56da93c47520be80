/*
 * Writes four level scripts onto a StageScore, from the opening banner to the gathering of the
 * items. Roofs, Yards, Break and Crater each place their waves by bar, hold until the screen is
 * clear or a cap runs out, and end themselves. They lean on one another: Roofs fades to the light
 * that Yards merely accents, and Break brakes the ground that Yards has laid and set moving.
 * Splitters, Hooks, Guns and Supply hold the wave shapes that recur, so a change in one of them is
 * felt at several bars.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Four districts in one flight: roofs, store yards, a street that breaks open, and what hovers over its crater. Everywhere
/// drift the ones that split, and then split once more: break them early, or with a bomb.
/// </summary>
internal static class Stage109
{
    private const float kRoof = 32f; // the middle of the outer chips
    /// <summary>
    /// Caps the hold after the reactor and the one at the very end, so that whoever can't clear the
    /// screen still gets on after twelve bars. It counts bars and has to be multiplied by kBar
    /// where a duration is wanted.
    /// </summary>
    private const int kPatience = 12; // bars

    [LevelScript(Chapter1Levels.kFolder + "stage109_1")]
    public static void Roofs(StageScore stage)
    {
        Chapter1Moods.Moon.Write(stage);
        stage.ScrollSpeed(3f);
        stage.Bar(1).Banner();
        Splitters(stage, "two that split: take one, then the other", x: 90f, y: 90f);
        Hooks(stage.Bar(3), "hooks into the pieces", y: 70f);
        Splitters(stage.Bar(4), "closer together: a bomb would have forty of them", x: 130f, y: 110f);
        // Both start 240 outside a field 320 wide: -240 on the left, 320 + 240 = 560 on the right.
        // The second follows after four beats, but after eight on normal, the third of the five
        // values given to By.
        stage.Bar(6).Wave("two lines that meet where you were")
            .One(GmEnemyType.kB02, x: -240f, y: 90f)
            .One(GmEnemyType.kB02, x: 560f, y: 130f, after: By(4f, 4f, 8f, 4f, 4f));
        stage.Bar(9).Wave("a flower opens over the roofs").One(kFlower, x: 160f);
        Hooks(stage, "hooks through its petals", y: 110f);
        // The bomb comes a bar before the next splitters, so that it can be in hand when they
        // arrive. Keep a Supply ahead of the crowd it is meant for when bars are moved.
        Supply(stage.Bar(10), x: 240f);
        Splitters(stage.Bar(11), "pieces among the petals", x: 100f, y: 60f);
        stage.Bar(13).Wave("sharp fans down both roofs").Mirror(static side => side.One(GmEnemyType.kA19, x: 80f));
        stage.Bar(14).Wave("a broad one closes the roofs: the way is between its rakes").One(GmEnemyType.kB00, x: 160f, y: -180f);
        Splitters(stage.Bar(16), "pieces at its sides", x: 50f, y: 120f);
        stage.Bar(18).WaitUntilClear(atMost: 3f * StageScore.kBar);
        stage.Wave("garlands: breathe").Mirror(static side => side.Garland(x: 110f, count: 8));
        // The light of the next script fades in here, under the garlands. Yards doesn't write this
        // look itself, so without this line its accent would fall on the moonlit one.
        Chapter1Moods.Yards.Write(stage, over: StageScore.kBar);
        stage.Bar(20).End();
    }

    [LevelScript(Chapter1Levels.kFolder + "stage109_2")]
    public static void Yards(StageScore stage)
    {
        stage.Map(Stage109Ground.kName);
        // The speed has to fit the map: its 7 blocks of 15 lines make 105, at three a bar enough
        // for 35 bars, while this script holds at bar 20 for two bars at most.
        stage.ScrollSpeed(Stage109Ground.kScrollSpeed);
        Chapter1Moods.Yards.Accent(stage);
        Guns(stage, "guns over the crates", GmEnemyType.kGA00);
        Splitters(stage, "pieces over the guns", x: 110f, y: 80f);
        Guns(stage.Bar(3), "guns that aim", GmEnemyType.kGA01);
        stage.Bar(4).Wave("a lamp over the yard: go where it has burst").One(GmEnemyType.kB03, x: 160f);
        Splitters(stage.Bar(6), "pieces beside the lamp", x: 60f, y: 100f);
        Supply(stage.Bar(7), x: 90f);
        Guns(stage.Bar(8), "more guns", GmEnemyType.kGA00);
        // On normal six come down each side a beat apart, the last of them at beat 5, so the
        // bearer that starts at beat 4 still meets the tail. With four a side the last has started
        // at beat 3, a beat before it.
        stage.Bar(9).Wave("a stream at both edges, and one that flies against it: it has stolen a bomb")
            .Mirror(static side => side.Stream(GmEnemyType.kC05, x: 40f, count: By(4, 5, 6, 7, 8), everyBeats: 1f))
            .Bearer(GmEnemyType.kC05, x: 160f, y: 600f, after: 4f);
        Splitters(stage.Bar(11), "pieces in the stream", x: 120f, y: 60f);
        Guns(stage.Bar(12), "guns at the gate", GmEnemyType.kGA01);
        stage.Bar(13).Wave("gunships, one low and one high")
            .One(kGunship, x: 90f, y: -20f)
            .One(kGunship, x: 230f, y: -90f, after: 2f);
        Hooks(stage.Bar(16), "hooks out of the stores", y: 90f);
        Splitters(stage.Bar(18), "the last of the yards", x: 130f, y: 90f);
        stage.Bar(20).WaitUntilClear(atMost: 2f * StageScore.kBar);
        stage.End();
    }

    /// <summary>The ground stands still, and rings close on a place in it.</summary>
    [LevelScript(Chapter1Levels.kFolder + "stage109_3")]
    public static void Break(StageScore stage)
    {
        // Braking takes one bar, so the street stands still when the reactor appears on it in bar
        // 2 at a fixed place. The map is the one Yards has set.
        stage.ScrollSpeed(0f, over: StageScore.kBar);
        Chapter1Moods.Fault.Write(stage, over: StageScore.kBar);
        Splitters(stage, "the last ones before the ground breaks", x: 70f, y: 90f);
        stage.Bar(2).Wave("a reactor under the street: go round with its arms").One(GmEnemyType.kGC01, x: 160f, y: 170f);
        // Accents in bars 2, 3 and 4 accompany the reactor's arrival. The loop names its bars
        // itself and begins again at the bar of the wave written just before.
        for (int bar = 2; bar <= 4; bar++) Chapter1Moods.Fault.Accent(stage.Bar(bar));
        Supply(stage.Bar(6), x: 250f);
        Splitters(stage.Bar(7), "pieces between the arms", x: 50f, y: 80f);
        Splitters(stage.Bar(10), "and again", x: 60f, y: 110f);
        stage.Bar(12).WaitUntilClear(atMost: kPatience * StageScore.kBar);
        stage.End();
    }

    [LevelScript(Chapter1Levels.kFolder + "stage109_4")]
    public static void Crater(StageScore stage)
    {
        // As a constant the product is converted when the program is built: a bar too long for a
        // ushort would stop the build instead of wrapping round. The camera thus tips for two
        // bars, while speed and light need one.
        const ushort tipFrames = (ushort)(2f * StageScore.kBar);
        stage.ScrollSpeed(5f, over: StageScore.kBar);
        Chapter1Moods.Crater.Write(stage, over: StageScore.kBar);
        stage.Camera(GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 62f, -36f), lookAt: new Point3f(0f, 6f, 30f), over: tipFrames);
        stage.Wave("spokes that wind over the crater").One(GmEnemyType.kC09, x: 160f, y: -180f);
        Splitters(stage.Bar(3), "pieces between the spokes", x: 60f, y: 80f);
        Hooks(stage.Bar(5), "hooks", y: 100f);
        Supply(stage, x: 80f);
        // Parts the two halves of the script: the spokes and their company get up to four bars to
        // be cleared before the lord of the raid comes in.
        stage.Bar(9).WaitUntilClear(atMost: 4f * StageScore.kBar);

        Chapter1Moods.Crater.Accent(stage.Bar(10));
        stage.Wave("the lord of the raid: its curtains turn round, and so must you").One(GmEnemyType.kA28, x: 160f);
        Splitters(stage.Bar(12), "its guard: whoever breaks it first has the room", x: 60f, y: 80f);
        stage.Bar(13).Wave("a gunship beside it").One(GmEnemyType.kB04, x: -240f, y: 130f);
        Splitters(stage.Bar(15), "the guard again", x: 40f, y: 150f);
        Hooks(stage.Bar(16), "hooks between them", y: 60f);
        Supply(stage, x: 240f);
        stage.Bar(17).Wave("a flower at one side of it, and later at the other")
            .One(kFlower, x: 70f)
            .Mirrored(static side => side.One(kFlower, x: 70f, after: 8f));
        stage.Bar(20).Wave("the last broad one: danger pays, for red ones hang before it")
            .One(GmEnemyType.kB00, x: 160f, y: -180f)
            .Mirror(static side => side.One(kRedOne, x: 120f, y: 20f, after: 5f));
        Supply(stage, x: 160f);
        Splitters(stage.Bar(22), "and the last that split", x: 50f, y: 120f);
        stage.Bar(24).WaitUntilClear(atMost: kPatience * StageScore.kBar);
        // Comes after the hold and before the end, so that what the last enemies have dropped is
        // still gathered. The three earlier scripts go without it, as play continues after them.
        stage.CollectItems();
        stage.Bar(25).End();
    }

    /// <summary>From hard on walking fans come with them.</summary>
    private static void Splitters(StageScore stage, string idea, float x, float y) => stage.Wave(idea)
        .One(GmEnemyType.kA12, x, y)
        .Mirrored(side => side.One(GmEnemyType.kA12, x + 10f, y + 30f, after: 4f))
        .From(ApDifficulty.kHard, more => more.Row(
            kScout, from: (60f, y + 10f), to: (260f, y - 20f), count: By(1, 1, 1, 1, 2), everyBeats: 1f, after: 3f));

    /// <summary>Somebody who brings a bomb, for the next crowd that splits.</summary>
    private static void Supply(StageScore stage, float x) => stage.Wave("a bomb for the pieces")
        .Bearer(x);

    /// <summary>
    /// Two streams from beyond the left and right edges, the second 40 lower and four beats later.
    /// On normal eight hooks half a beat apart are done at beat 3.5, so the sides take turns; with
    /// ten the last starts at beat 4.5 and the sides overlap.
    /// </summary>
    private static void Hooks(StageScore stage, string idea, float y) => stage.Wave(idea)
        .Stream(GmEnemyType.kC02, x: -40f, y: y, count: By(6, 7, 8, 9, 10), everyBeats: 0.5f)
        .Mirrored(side => side.Stream(GmEnemyType.kC02, x: -40f, y: y + 40f, count: By(6, 7, 8, 9, 10), everyBeats: 0.5f, after: 4f));

    /// <summary>
    /// A gun on one side and, two beats later, its counterpart through Mirrored, both written with
    /// the same x and heading. The kind must be one that understands GmEmySpec_GA orders; the
    /// callers pass kGA00 and kGA01.
    /// </summary>
    private static void Guns(StageScore stage, string idea, GmEnemyType kind) => stage.Wave(idea)
        .One(kind, kRoof, orders: GmEmySpec_GA.Face(140f))
        .Mirrored(side => side.One(kind, kRoof, after: 2f, orders: GmEmySpec_GA.Face(140f)));
}
