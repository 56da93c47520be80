/*
 * Scripts a stage whose ground guns change places halfway. Up to bar 11 they stand at kMiddle and
 * kPier; Part then changes the mood, and from bar 13 on they stand at kQuay. Lighthouse, Battery,
 * Sails and Aimers each add to the wave they are given and hand it back, so they chain like the
 * other wave calls. Places are written for the left side of a field 320 wide: Mirror adds both
 * sides, and Mirrored just the far one.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// All guns stand on one pier and fire outward, and a lighthouse turns its ray over the water. Then the pier parts, and the
/// open middle is the harbour.
/// </summary>
internal static class StageT104
{
    private const float kMiddle = 160f;
    private const float kPier = 112f; // the pier's left edge
    /// <summary>
    /// The left quay; its mirror place is 320 - 32 = 288.
    /// </summary>
    private const float kQuay = 32f;

    [LevelScript(TrueChapter1Levels.kFolder + "stageT104_1")]
    public static void Play(StageScore stage)
    {
        TrueChapter1Moods.Glitter.Write(stage);
        Chapter1Settings.LookDown(stage, roofs: 8f);
        // Distance over time: two map chips go by in each bar, whatever the chip size or the
        // length of a bar, so ground and beat stay together.
        stage.ScrollSpeed(2f * GmStageMapData.kChipSize / StageScore.kBar);
        stage.Bar(1).Banner();
        // Battery sends one gun to each side at beat 2 and a second pair at beat 6, a bar apart.
        // Its lambda captures after, so it can't be static like the lambdas in this method.
        stage.Wave("a heart over the pier, and guns that fire outward: sail along the edge")
            .One(kHeart, kMiddle, after: 1f)
            .Battery(after: 2f);
        stage.Bar(3).Wave("the lighthouse: its ray warns where it begins, so walk before it")
            .Lighthouse().HighFlower()
            .Until(ApDifficulty.kNormal, static more => more.One(kHeart, x: 60f, after: 2f));
        stage.Bar(5).Wave("petals on the pier, and fans that walk over the water")
            .One(GmEnemyType.kGA04, kMiddle)
            .Mirror(static side => side.One(kScout, x: 50f, y: 110f, after: 2f))
            .Battery(after: 4f);
        // Aimers puts the left gun at x 112 at once and the right one at 208 two beats later; the
        // sails come between them, at beat 1.
        stage.Bar(7).Wave("guns that aim, and five sails on the water: change sides between them")
            .Aimers(kPier)
            .Sails(x: 250f, after: 1f);
        stage.Bar(9).Wave("the lighthouse between two hearts").Lighthouse()
            .One(kHeart, x: 80f).Until(ApDifficulty.kNormal, static more => more.One(kHeart, x: 240f, y: -10f, after: 3f));
        stage.Bar(11).Wave("garlands over the crates: breathe")
            .Mirror(static side => side.Garland(x: 100f, count: 8));

        // The change takes up bar 12 and is complete on bar 13. Part leaves the score there, and
        // the next wave, which names no bar, starts from that place.
        Part(stage, 13);
        stage.Wave("the pier has parted, and rays close both quays: the middle is safe")
            .Mirror(static side => side.One(GmEnemyType.kGA03, kQuay, orders: GmEmySpec_GA.Face()))
            .Sails(kMiddle, after: 2f)
            .HighFlower(after: 3f);
        stage.Bar(15).Wave("guns on the quays fire along them, and hearts beat above")
            .Mirror(static side => side.One(GmEnemyType.kGA00, kQuay, orders: GmEmySpec_GA.Face(170f)).One(kHeart, x: 60f, after: 1f));
        stage.Bar(17).Wave("a gunship wants the middle too: share it")
            .One(kGunship, kMiddle)
            .Aimers(kQuay, after: 2f)
            .Until(ApDifficulty.kNormal, static more => more.One(kHeart, x: 250f, after: 4f));
        // Mirror would send both at the same time, so the right one is written out: 12 beats are
        // three bars, and it starts at bar 22. The angles 160 and 200 lie 20 to each side of 180;
        // if one changes, the other has to follow.
        stage.Bar(19).Wave("two lighthouses, one ray after the other")
            .One(GmEnemyType.kGA03, kQuay, orders: GA03.Sweep(160f))
            .One(GmEnemyType.kGA03, 320f - kQuay, after: 12f, orders: GA03.Sweep(200f))
            .Until(ApDifficulty.kNormal, static more => more.Sails(x: 100f, after: 1f))
            .Mirror(static side => side.HighFlower(y: 60f));
        stage.Bar(21).Wave("the harbour's watch: broad, and low over the water")
            .One(GmEnemyType.kB00, kMiddle, y: -180f)
            .Mirror(static side => side.One(GmEnemyType.kGA04, kQuay, after: 2f));
        stage.Bar(23).Wave("and a red one for whoever waited").One(kRedOne, x: 60f);
        stage.Bar(25).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(26).End();
    }

    /// <summary>The ship changes over to the water between two piers, and on the beat the sun reaches it.</summary>
    private static void Part(StageScore stage, int bar)
    {
        TrueChapter1Moods.Harbour.Write(stage.Bar(bar - 1), over: StageScore.kBar);
        TrueChapter1Moods.Harbour.Accent(stage.Bar(bar));
    }

    private static EnemyWave Lighthouse(this EnemyWave wave) =>
        wave.One(GmEnemyType.kGA03, kMiddle, orders: GA03.Sweep(180f));

    /// <summary>Two to each side, at different heights.</summary>
    private static EnemyWave Battery(this EnemyWave wave, float after) => wave.Mirror(side => side
        .One(GmEnemyType.kGA00, kPier, after: after, orders: GmEmySpec_GA.Face(205f))
        .One(GmEnemyType.kGA00, kPier, after: after + 4f, orders: GmEmySpec_GA.Face(235f)));

    private static EnemyWave Sails(this EnemyWave wave, float x, float after = 0f) => wave.One(GmEnemyType.kL02, x, after: after);

    /// <summary>
    /// The second gun is given the same x and lands at 320 - x. With kQuay and after at 2, the guns
    /// come at beats 2 and 4, at x 32 and 288.
    /// </summary>
    private static EnemyWave Aimers(this EnemyWave wave, float x, float after = 0f) => wave
        .One(GmEnemyType.kGA01, x, after: after)
        .Mirrored(side => side.One(GmEnemyType.kGA01, x, after: after + 2f));
}
