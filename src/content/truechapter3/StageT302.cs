/*
 * Scripts a stage of five lanes in which rockets dive, fire and climb out. Play sets up the map,
 * the lane lights and the raised ground, then walks through rising bars. Salvo asks StageT302Lanes
 * which lanes fire in a bar, while Cross is told its lanes by the caller; both end in Launch,
 * which turns lane numbers into places and thins the rockets when many lanes fire. Lanes count
 * from 0 at the left to 4 at the right.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.Chapter3Waves;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Rockets leave by the lanes in which they once came. Each climbs back where it has fired, so the safe lane is the one that
/// has just done so: light runs down it behind their fire.
/// </summary>
internal static class StageT302
{
    /// <summary>
    /// Used for the lane lights and for the ground alike, so that both rise by the same amount;
    /// change it here and not at one of the two calls.
    /// </summary>
    private const float kLift = 7f;

    /// <summary>The middle one is a little aside, or its rockets would be gone before anybody can hit them.</summary>
    private static readonly float[] s_lanes = [32f, 96f, 146f, 224f, 288f];

    private static readonly Color4f s_laneFar = StageLooks.Rgb(0x60E0B0, 0.36f);
    private static readonly Color4f s_laneNear = StageLooks.Rgb(0x50D0A0, 0.3f);

    [LevelScript(TrueChapter3Levels.kFolder + "stageT302_1")]
    public static void Play(StageScore stage)
    {
        stage.Map(StageT302Lanes.kName);
        Stage302Lanes.Show(stage, s_laneFar, s_laneNear, kLift);
        TrueChapter3Moods.Frost.Write(stage);
        stage.Cubes(static cubes => cubes.Offset(0f, kLift)); // the water has gone, and the rails stand high
        stage.Bar(1).Banner();
        stage.Wave("a watchman on each side of the lanes").Walkers(x: 60f).Walkers(x: 240f, y: 90f, after: 2f);
        // The bar number also chooses the lanes, so a salvo moved to another bar may fire
        // elsewhere. The idea text is written by hand and has to be kept in step with it.
        Salvo(stage, bar: 3, "one lane fires: go there, it is empty now");
        stage.Bar(4).Wave("a heart over the others").One(kHeart, x: 60f).One(kHeart, x: 260f, after: 3f);
        Salvo(stage, bar: 5, "the next lane: follow it");
        Salvo(stage, bar: 6, "and the next");
        stage.Bar(7).Wave("boats rise at the far wall, and turn back").Risers(x: 270f);
        Salvo(stage, bar: 7, "the wall's own lane");
        stage.Bar(9).Wave("a wheel to be killed close by, where it cannot answer")
            .One(GmEnemyType.kL00, x: 150f).One(GmEnemyType.kL00, x: 220f, after: 3f).Walkers(x: 40f, after: 2f);

        // Lanes 1 and 3 are x 96 and 224. They are fixed here and do not follow the bar, unlike
        // those of a salvo.
        Cross(stage.Bar(11), "rockets break off to the sides: the middle stays", 1, 3);
        stage.Bar(12).Wave("a gunship takes the middle").One(kGunship, x: 160f);
        Salvo(stage, bar: 13, "two lanes at once");
        Cross(stage.Bar(14), "and those between break off", 1);
        Salvo(stage, bar: 15, "inward");
        stage.Bar(16).Wave("wheels in the lanes that were safe")
            .Row(GmEnemyType.kL00, (60f, -40f), (260f, -40f), count: By(2, 2, 3, 4, 5), everyBeats: 1.5f);
        // The mirrored pair stands at 96 and 224, right over lanes 1 and 3.
        stage.Bar(18).Wave("garlands up the lanes: breathe")
            .Mirror(static side => side.Garland(x: 96f, count: 10, width: 20f));

        Turn(stage, bar: 21, TrueChapter3Moods.White);
        Salvo(stage, bar: 21, "from the left, one a bar");
        stage.Bar(22).Wave("double rings drift against the order").One(kWeaver, x: 260f);
        Salvo(stage, bar: 22, "go on");
        Salvo(stage, bar: 23, "go on");
        Salvo(stage, bar: 24, "go on");
        stage.Wave("and boats close the way back").Risers(x: 40f);
        Salvo(stage, bar: 25, "and back");
        stage.Bar(26).Wave("gunships at both ends").One(kGunship, x: 50f)
            .Until(ApDifficulty.kHard, static more => more.One(kGunship, x: 270f));
        Cross(stage.Bar(27), "between them the middle breaks open", 1, 3);
        stage.Bar(28).Wave("walkers on one side").Walkers(x: 250f).One(kHeart, x: 90f, after: 2f);

        TrueChapter3Moods.Halo.Accent(stage.Bar(30));
        TrueChapter3Moods.Halo.Write(stage);
        Salvo(stage, bar: 30, "all lanes but one");
        stage.Bar(31).Wave("a heart above them").One(kHeart, x: 160f);
        Salvo(stage, bar: 32, "all but the left");
        Cross(stage.Bar(33), "rockets to both sides", 0, 4);
        Salvo(stage, bar: 34, "all but the right");
        // Five wheels spread from 32 to 288 stand 64 apart: 32, 96, 160, 224 and 288. The middle
        // one is thus 14 to the right of its lane at 146.
        stage.Bar(35).Wave("a wheel in each lane, from wall to wall: close by, they are silent")
            .Row(GmEnemyType.kL00, (32f, -40f), (288f, -40f), count: 5);
        // Four from 64 to 256 are 64 apart as well, which puts them at 64, 128, 192 and 256, each
        // halfway between two wheels of the first row.
        stage.Bar(37).Wave("and the second row stands in the gaps of the first")
            .Row(GmEnemyType.kL00, (64f, -40f), (256f, -40f), count: 4);
        // At most four bars of waiting, so that a survivor cannot keep the stage from ending.
        stage.Bar(39).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.CollectItems();
        stage.End();
    }

    /// <summary>They dive into the lanes of this bar, fire, and climb out of them again.</summary>
    private static void Salvo(StageScore stage, int bar, string idea) =>
        Launch(stage.Bar(bar), GmEnemyType.kI02, idea, StageT302Lanes.FiringAt(bar));

    /// <summary>They leave their lanes half way.</summary>
    private static void Cross(StageScore stage, string idea, params ReadOnlySpan<int> lanes) =>
        Launch(stage, GmEnemyType.kI01, idea, lanes);

    /// <summary>
    /// Lane numbers must lie from 0 to 4, as a number outside that range throws when the place is
    /// looked up. With no lanes the wave is still made, but no rocket joins it.
    /// </summary>
    private static void Launch(StageScore stage, GmEnemyType rocket, string idea, ReadOnlySpan<int> lanes)
    {
        EnemyWave wave = stage.Wave(idea);
        // The count is for each lane, so it drops once more than two fire together. On the middle
        // difficulty two lanes send 3 each, 6 in all, and four lanes send 2 each, 8 in all; on the
        // hardest four lanes send just 4.
        int count = lanes.Length > 2 ? By(1, 1, 2, 2, 1) : By(3, 3, 3, 4, 3);
        // Every lane gets its own stream in the same wave, so they fire side by side and not one
        // after the other.
        foreach (int lane in lanes) wave.Stream(rocket, s_lanes[lane], count, everyBeats: 1f);
    }

    /// <summary>
    /// These start at y 610, below the field, where the other waves come from above. At half a beat
    /// apart, the five of the easiest level are all out within 2 beats and the twelve of the
    /// hardest within 5.5.
    /// </summary>
    private static EnemyWave Risers(this EnemyWave wave, float x) =>
        wave.Stream(GmEnemyType.kI04, x, count: By(5, 6, 8, 10, 12), everyBeats: 0.5f, y: 610f);
}
