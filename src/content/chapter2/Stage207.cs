/*
 * Plays a level in fog that ends with a boss. Lamps, Swarm, Ghosts and Towers build its recurring
 * waves, and Play alternates them bar by bar, with lanterns and bombs set between. The mood turns
 * dark at bar 20 and clears at bar 32, after the boss has come in. The last wait has no limit, so
 * items are collected and the level ends only once the field is clear.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Lamps fade in, glow for a breath and burst: walk where the last row was. Others come out of the fog beside the ship. A
/// yellow lantern ends all shots, and at last something blows the fog away.
/// </summary>
internal static class Stage207
{
    [LevelScript(Chapter2Levels.kFolder + "stage207_1")]
    public static void Play(StageScore stage)
    {
        stage.Bar(1).Banner();
        Lamps(stage, "a row of lamps: walk where the last one was", y: 120f);
        Swarm(stage.Bar(2), "drones between them", x: 80f);
        Lamps(stage.Bar(4), "the next row, lower", y: 200f);
        Ghosts(stage.Bar(5), "out of the fog beside you: take a step when it brightens");
        Swarm(stage.Bar(7), "a swarm out of nothing", x: 130f);
        Lamps(stage.Bar(9), "rows from above", y: 90f);
        // The lantern comes one bar before the swarm, so it is already there when the air fills
        // with shots.
        stage.Bar(10).Wave("a yellow lantern: let the air fill, then break it").One(kLantern, x: 110f);
        Swarm(stage.Bar(11), "all round it", x: 60f);
        stage.Wave("and a bomb").Bearer(x: 240f, after: 2f);
        Towers(stage.Bar(13), "towers show through");
        Ghosts(stage.Bar(14), "ghosts between them");
        Lamps(stage.Bar(16), "lamps between the towers", y: 150f);
        Swarm(stage.Bar(17), "a swarm", x: 100f);
        stage.Bar(19).Wave("garlands in the grey: breathe").Mirror(static side => side.Garland(x: 100f, count: 8));

        Chapter2Moods.Searched.Write(stage.Bar(20), over: StageScore.kBar);
        Chapter2Moods.Searched.Accent(stage.Bar(21));
        Lamps(stage, "the town goes dark, and only lamps are left", y: 100f);
        Swarm(stage.Bar(22), "drones in the dark", x: 50f);
        Ghosts(stage.Bar(24), "and ghosts");
        stage.Bar(25).Wave("the second lantern").One(kLantern, x: 220f).Bearer(x: 80f);
        Swarm(stage.Bar(26), "everything that was in the fog", x: 120f);
        Lamps(stage.Bar(28), "in rows", y: 130f);

        // The boss comes in at bar 30 from y -200, two bars before the fog starts to clear, so
        // that the change seems to be its work.
        stage.Bar(30).Wave("it blows the fog away with two spirals: stay between them").One(GmEnemyType.kF07, x: 160f, y: -200f);
        Swarm(stage, "drones run before it", x: 70f);
        Chapter2Moods.ClearNight.Write(stage.Bar(32), over: StageScore.kBar);
        stage.ScrollSpeed(6f, over: StageScore.kBar);
        Chapter2Moods.ClearNight.Accent(stage.Bar(33));
        Swarm(stage.Bar(35), "and return", x: 40f);
        stage.Bar(39).WaitUntilClear();
        stage.CollectItems();
        stage.Bar(40).End();
    }

    /// <summary>
    /// The second row runs the other way and higher: y 120 gives 120 to 90, then 50 to 70. Twelve
    /// lamps a quarter beat apart take 2.75 beats, just less than the 3 before the second row; more
    /// than 13 would overlap it. The second row starts at y - 70, so a y below 70 would put it over
    /// the top edge.
    /// </summary>
    private static void Lamps(StageScore stage, string idea, float y) => stage.Wave(idea)
        .Row(GmEnemyType.kG02, from: (30f, y), to: (290f, y - 30f), count: By(5, 6, 8, 10, 12), everyBeats: 0.25f)
        .Row(GmEnemyType.kG02, from: (290f, y - 70f), to: (30f, y - 50f), count: By(4, 5, 7, 9, 11), everyBeats: 0.25f, after: 3f)
        .Row(kScout, from: (70f, 70f), to: (250f, 50f), count: By(1, 1, 1, 2, 4), everyBeats: 1f, after: 1f);

    /// <summary>
    /// The bow and the spawner come on both sides, but the scout, from easy on, and the kA19, from
    /// normal on, come once, at 320 - x. An x of 80 puts them at 240, and an x beyond 160 would
    /// bring them to the left.
    /// </summary>
    private static void Swarm(StageScore stage, string idea, float x) => stage.Wave(idea)
        .Mirror(side => side.Bow(x, count: 8, width: 40f))
        .Mirror(static side => side.One(
            GmEnemyType.kEmG00, x: 20f, y: -20f, after: 2f, Spawners.Release(every: 10f, count: 8, heading: 160f)))
        .From(ApDifficulty.kEasy, more => more.One(kScout, x: 320f - x, y: 80f, after: 1f))
        .From(ApDifficulty.kNormal, more => more.One(GmEnemyType.kA19, x: 320f - x, after: 3f))
        .Glances(after: 4f);

    /// <summary>Their places are counted from the ship.</summary>
    private static void Ghosts(StageScore stage, string idea) => stage.Wave(idea)
        .Row(GmEnemyType.kC06, from: (-130f, -180f), to: (130f, -180f), count: By(3, 4, 5, 6, 8), everyBeats: 1f, orders: C06.Charge(hasTrail: true))
        .Weaver(x: 160f);

    /// <summary>
    /// These are two single calls and not a Mirror, because the right tower comes 3 beats after the
    /// left one.
    /// </summary>
    private static void Towers(StageScore stage, string idea) => stage.Wave(idea)
        .One(GmEnemyType.kOH01, x: 50f, y: -60f)
        .One(GmEnemyType.kOH01, x: 270f, y: -60f, after: 3f);
}
