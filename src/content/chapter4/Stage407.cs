/*
 * Writes one stage as a timed score: Play sets light and view, then lays enemy waves bar by bar
 * until the field is cleared and the script ends. Bar moves a position held in the StageScore, so
 * a wave written without a new Bar starts on the bar set last. Field, Kites and Ram are groups
 * that come back several times with another place, turn or caption. Ram also turns the cubes and
 * changes the mood, so the waves after it play under its light.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>Windmills turn five sails each. Slip from sail to sail, always on the same side.</summary>
internal static class Stage407
{
    [LevelScript(Chapter4Levels.kFolder + "stage407_1")]
    public static void Play(StageScore stage)
    {
        Chapter4Moods.Wind.Write(stage);
        Chapter4Settings.LookOver(stage);
        stage.Bar(1).Banner();
        stage.Wave("one windmill: go round with its sails").One(GmEnemyType.kL02, x: 160f, y: 10f);
        stage.Bar(3).Wave("another, at the side, and one across from it")
            .One(GmEnemyType.kL02, x: 70f, y: 50f)
            .From(ApDifficulty.kNormal, static more => more.One(GmEnemyType.kL02, x: 250f, y: 10f, after: 3f));
        stage.Bar(5).Wave("sparks show where the ship must not stay")
            .Row(GmEnemyType.kC08, (40f, 60f), (280f, 120f), count: By(2, 3, 4, 5, 6), everyBeats: 1f);
        // From normal on a second kite flies at 320 - 90 = 230. Bar 22 passes 230 and so swaps the
        // two places.
        Kites(stage.Bar(6), "kites in the wind: each comes back twice, lower, and takes its triangles along", x: 90f);
        // With the red one at 160 the test in Field is false, so from normal on the extra
        // windmills stand at 160 - 80 = 80 and 320 - 160 = 160.
        Field(stage.Bar(9), "a field of windmills, and a red one that stops them all", redOne: 160f);
        stage.Bar(12).Wave("a frigate behind the row: its lasers curve round the sails")
            .One(GmEnemyType.kJ02, x: 160f, y: -110f);
        stage.Bar(14).Wave("a swarm in its lee").Swarm(rows: 4);

        Ram(stage.Bar(16), "the ram: all windmills stop when its beam opens, so stay at the side", turn: -16f);
        Field(stage.Bar(17), "windmills in its way", redOne: 210f);
        Kites(stage.Bar(22), "kites in the new wind", x: 230f);
        stage.Bar(24).Wave("garlands: breathe").Mirror(side => side.Garland(x: 110f, count: 8));
        // Left of the middle Field adds 80 instead of taking it away: 110 gives 190 and 210, while
        // 210 at bar 17 gives 130 and 110.
        Field(stage.Bar(25), "windmills against the wind", redOne: 110f);
        Kites(stage.Bar(28), "kites over sparks", x: 90f);
        // No new Bar, so the sparks belong to bar 28 like the kites and only start 2 later.
        stage.Wave("sparks").Row(GmEnemyType.kC08, (280f, 60f), (40f, 140f), count: By(2, 3, 4, 5, 6), everyBeats: 1f, after: 2f);
        stage.Bar(30).Wave("two frigates, and the way lies between them")
            .Bearer(GmEnemyType.kJ02, x: 80f, y: -120f)
            .One(GmEnemyType.kJ02, x: 240f, y: -160f, after: 4f)
            .One(kRedOne, x: 160f, after: 5f);
        stage.Bar(34).Wave("a swarm for time and spark").Swarm(rows: 5);
        Field(stage.Bar(37), "all that turns there is a harvest", redOne: 160f);

        Ram(stage.Bar(40), "the last ram", turn: 12f);
        Field(stage.Bar(41), "and the last windmills: they end with it", redOne: 110f);
        // The limit of 8 bars keeps a survivor from holding the stage open. Items are collected
        // after the wait, so that what the last enemies drop is taken too.
        stage.Bar(43).WaitUntilClear(atMost: 8f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(44).End();
    }

    /// <summary>
    /// Windmills far apart, each at another height, so that the whole field is theirs and there is room between their sails,
    /// until somebody breaks the red one between them.
    /// </summary>
    private static void Field(StageScore stage, string idea, float redOne) => stage.Wave(idea)
        .One(GmEnemyType.kL02, x: 40f, y: 110f)
        .One(GmEnemyType.kL02, x: 280f, y: 60f, after: 2f)
        .From(ApDifficulty.kNormal, more => more.One(GmEnemyType.kL02, redOne < 160f ? redOne + 80f : redOne - 80f, y: 0f, after: 4f)
            .One(GmEnemyType.kL02, x: 320f - redOne, y: -30f, after: 7f)
            .Trickle(count: 3, after: 5f))
        .One(kRedOne, redOne, after: 1f);

    /// <summary>Brought down, they rise again, and what they have fired is gone each time.</summary>
    private static void Kites(StageScore stage, string idea, float x) => stage.Wave(idea)
        .One(GmEnemyType.kE05, x, y: -10f)
        .From(ApDifficulty.kNormal, more => more
            .One(GmEnemyType.kE05, 320f - x, y: -20f, after: 4f));

    /// <summary>The wind turns with it, and the land lies over.</summary>
    private static void Ram(StageScore stage, string idea, float turn)
    {
        stage.Wave(idea).One(GmEnemyType.kF08, x: 160f, y: -150f);
        stage.Cubes(cubes => cubes.Turn(turn).Over(StageScore.kBar));
        // The sign of the turn also chooses the light: -16 at bar 16 gives Evening, 12 at bar 40
        // gives Smoke. A turn of 0 would count as Smoke.
        StageLook mood = turn < 0f ? Chapter4Moods.Evening : Chapter4Moods.Smoke;
        mood.Write(stage, over: StageScore.kBar);
        mood.Accent(stage);
    }
}
