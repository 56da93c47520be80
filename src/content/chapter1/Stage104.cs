/*
 * Writes a level in which guns stand on a scrolling map and flying enemies come over them. Play
 * first sets map, look and scroll speed, then places waves by bar, and at last waits for an empty
 * field and ends. Map and speed both come from Stage104Ground, because the guns are placed by time
 * and only meet their quays while the ground moves at that pace. A wave without a Bar of its own
 * starts where the line before left the score.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>Two floors: guns pass by on the quays while others dive. A bomb reaches both.</summary>
internal static class Stage104
{
    /// <summary>
    /// The right quay is 320 - 32 = 288: Mirror gives it, and where the two sides differ it is
    /// written out.
    /// </summary>
    private const float kQuay = 32f; // the middle of the outer chips

    [LevelScript(Chapter1Levels.kFolder + "stage104_1")]
    public static void Play(StageScore stage)
    {
        stage.Map(Stage104Ground.kName);
        Chapter1Moods.Harbour.Write(stage);
        Chapter1Settings.LookDown(stage, roofs: 8f);
        stage.ScrollSpeed(Stage104Ground.kScrollSpeed);
        stage.Bar(1).Banner();
        // These two guns aren't mirrored because the right one comes two beats later. Their
        // headings still match: 360 - 135 = 225.
        stage.Bar(2).Wave("guns on both quays: cross their lines between two bursts")
            .One(GmEnemyType.kGA00, x: kQuay, orders: GmEmySpec_GA.Face(135f))
            .One(GmEnemyType.kGA00, x: 320f - kQuay, after: 2f, orders: GmEmySpec_GA.Face(225f))
            .Stream(kDiver, x: 160f, count: By(5, 6, 8, 10, 12), everyBeats: 0.5f, after: 2f)
            .From(ApDifficulty.kNormal, more => more.One(kScout, x: 160f, y: 80f, after: 2f));
        stage.Bar(4).Wave("guns that aim: keep moving the same way")
            .Mirror(side => side.One(GmEnemyType.kGA01, x: kQuay))
            .Row(kArcher, from: (60f, -40f), to: (260f, -40f), count: By(5, 6, 8, 10, 12), everyBeats: 0.5f, after: 1f);
        // From leaves this row out below normal, so the two zeros in its count agree with it. If
        // the row is to come earlier, both have to change.
        stage.Bar(6).Wave("divers over the next pair")
            .From(ApDifficulty.kNormal, more => more.Row(
                GmEnemyType.kA05, from: (100f, 110f), to: (230f, 80f), count: By(0, 0, 4, 5, 6), everyBeats: 0.5f, after: 3f))
            .Mirror(side => side
                .One(GmEnemyType.kGA00, x: kQuay, orders: GmEmySpec_GA.Face(150f))
                .Stream(kDiver, x: 100f, count: By(4, 5, 7, 9, 11), everyBeats: 0.5f, after: 1f));

        stage.Bar(8).Wave("garlands over the crates: breathe")
            .Mirror(side => side.Garland(x: 110f, count: 8));

        Chapter1Moods.Harbour.Accent(stage.Bar(10));
        // The longest streams have 14 and 12 divers on each side, 52 in all. The last of them
        // start 9.5 and 10.5 beats in, when the next mood already blends in during bar 12.
        stage.Wave("a swarm over a battery: worth a bomb")
            .Mirror(side => side
                .One(GmEnemyType.kGA01, x: kQuay)
                .One(GmEnemyType.kGA04, x: 96f, after: 2f)
                .Stream(kDiver, x: 60f, count: By(7, 8, 8, 12, 14), everyBeats: 0.5f, after: 3f)
                .Stream(kDiver, x: 130f, count: By(5, 6, 8, 10, 12), everyBeats: 0.5f, after: 5f));
        Chapter1Moods.Deep.Write(stage.Bar(12), over: StageScore.kBar);
        Chapter1Moods.Deep.Accent(stage.Bar(13));
        stage.Wave("a ray closes the open water: along the quays, past the gunship")
            .One(GmEnemyType.kGA03, x: 160f)
            .One(kGunship, x: 100f)
            .From(ApDifficulty.kHard, more => more.One(kGunship, x: 240f, y: -90f, after: 2f))
            .Mirror(side => side.One(GmEnemyType.kGA00, x: kQuay, after: 1f, orders: GmEmySpec_GA.Face(150f)));
        // On the three lower levels the second weaver comes a bar after the first. On the two
        // upper ones the delay is 0 and both come together.
        stage.Bar(15).Wave("petals open behind the gate, under fans")
            .One(GmEnemyType.kGA04, x: 160f)
            .One(GmEnemyType.kA19, x: 90f, orders: WeaveDown)
            .One(GmEnemyType.kA19, x: 230f, after: By(4f, 4f, 4f, 0f, 0f), orders: WeaveDown)
            .Mirror(side => side.One(GmEnemyType.kGA01, x: kQuay, after: 2f))
            .Stream(kDiver, x: 160f, count: By(4, 5, 7, 9, 10), everyBeats: 0.5f, after: 1f);
        // The rows end at x 130 and 190, which leaves the scout at 160 a gap of 60.
        stage.Bar(17, beat: 3f).Wave("the last divers, and one that looks for whoever is left")
            .From(ApDifficulty.kNormal, more => more.One(kScout, x: 160f, y: 120f))
            .Mirror(side => side.Row(
                kDiver, from: (20f, -40f), to: (130f, -40f), count: By(5, 6, 8, 10, 12), everyBeats: 0.5f));
        // This is two bars, or eight beats, after the last wave began. Its longest row, 12 at half
        // a beat, has sent its last diver after 5.5 beats.
        stage.Bar(19, beat: 3f).WaitUntilClear();
        stage.End();
    }

    private static EnemyOrders WeaveDown => EnemyOrders.Weave(180f, speed: 1.5f, amplitude: 40f, rate: 700f);
}
