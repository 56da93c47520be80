/*
 * Scripts a siege in two parts: Outworks scrolls over the ground drawn in Stage403Ground, and Keep
 * brings the scroll to a stop and fights the fort itself. Both build on Flares, two staggered rows
 * that cross the sky, and on Salvo, a grid that lights up at once. Keep sets no map and no look of
 * its own. Outworks ends at a fixed bar, while the end of Keep hangs on the fort's fall.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>A star fort on the plain. Flares hang over it for a breath, then burst into crosses: their corners are safe.</summary>
internal static class Stage403
{
    /// <summary>
    /// Ties two places in Keep together: Id gives it to the fort, and WaitUntilGone waits for
    /// whoever bears it. Both must use the same number, or the end of the fight is no longer bound
    /// to the fort.
    /// </summary>
    private const int kKeep = 1;

    [LevelScript(Chapter4Levels.kFolder + "stage403_1")]
    public static void Outworks(StageScore stage)
    {
        stage.Map(Stage403Ground.kName);
        // Two chips a bar: a block of the map, six rows high, passes in three bars, and its
        // thirteen blocks in 39. The waves are timed in bars too, so another speed would shift the
        // ground against them.
        stage.ScrollSpeed(Stage403Ground.kScrollSpeed);
        Chapter4Settings.LookDown(stage);
        stage.Bar(1).Banner();
        stage.Wave("the first flares: stand between the arms of the cross")
            .One(GmEnemyType.kK01, x: 160f, y: 150f, after: 1f)
            .Mirror(side => side.One(GmEnemyType.kK01, x: 80f, y: 230f, after: 4f));
        stage.Bar(3).Wave("a sentry over the point")
            .One(kSentry, x: 230f, y: 80f)
            .One(kScout, x: 80f, y: 100f, after: 3f);
        // The height is where the first row starts: from 140 it climbs to 80, and a bar later the
        // second runs back from 50 down to 100. On the last difficulty nine flares, half a beat
        // apart, fill beats 0 to 4, so the second row starts as the first ends.
        Flares(stage.Bar(4), "flares step across: go with them", y: 140f);
        Salvo(stage.Bar(7), "a whole salvo: its crosses draw squares, and each of them is a shelter");
        stage.Bar(8).Wave("drones over the rampart").Bows();
        Flares(stage.Bar(9), "flares over the guns", y: 200f);
        stage.Bar(10).Wave("a gunship holds the rampart")
            .One(kGunship, x: 110f)
            .From(ApDifficulty.kNormal, more => more.One(kGunship, x: 240f, y: -100f, after: 3f));
        stage.Bar(13).Wave("a swarm leaves the yard: worth a bomb").Swarm(rows: 5);
        Salvo(stage.Bar(14), "a salvo over the swarm: a bomb ends both");

        Chapter4Moods.Smoke.Write(stage.Bar(17), over: StageScore.kBar);
        Chapter4Moods.Smoke.Accent(stage.Bar(18));
        stage.Wave("red ones hang in the smoke: all shots are yours")
            .One(kRedOne, x: 80f)
            .One(kRedOne, x: 230f, y: -90f, after: 2f)
            .From(ApDifficulty.kNormal, static more => more.One(GmEnemyType.kB03, x: 150f, y: -60f, after: 4f));
        Salvo(stage.Bar(21), "a salvo lights up the smoke");
        stage.Bar(22).Wave("a carrier over the gate")
            .Bearer(GmEnemyType.kM00, x: 200f, y: -170f)
            .One(GmEnemyType.kA19, x: 70f, after: 3f)
            .From(ApDifficulty.kHard, more => more.One(GmEnemyType.kM00, x: 90f, y: -210f, after: 4f));
        Flares(stage.Bar(24), "crosses fill the gaps of its guns", y: 160f);
        stage.Bar(26).Wave("the garrison flies out").Swarm(rows: 6).Watched(x: 70f, y: 110f, after: 2f);
        Salvo(stage.Bar(28), "a salvo over the garrison");
        stage.Bar(30).Wave("a wedge of bombers over the last gate")
            .One(GmEnemyType.kE04, x: 160f, y: 20f)
            .Mirror(side => side
                .One(GmEnemyType.kE04, x: 60f, y: -30f, after: 1f)
                .From(ApDifficulty.kNormal, more => more.One(kRedOne, x: 30f, after: 3f)));
        stage.Bar(33).Wave("a cruiser comes to break the siege: its moons are worth a bomb").One(GmEnemyType.kD00, x: 160f, y: -90f);
        Salvo(stage.Bar(35), "a salvo in front of it");
        stage.Bar(37).Wave("a lamp that bursts like a flare")
            .One(GmEnemyType.kB03, x: 70f, y: -90f)
            .From(ApDifficulty.kNormal, more => more.One(GmEnemyType.kB03, x: 230f, y: -100f, after: 4f));
        stage.Bar(40).Wave("scouts between two fires").Mirror(side => side.One(kScout, x: 60f, y: 80f));
        Salvo(stage.Bar(42), "the last salvo of the outworks");
        // The last salvo is only a bar old here, and nothing waits for it or collects items; that
        // is left to the end of Keep.
        stage.Bar(43).End();
    }

    [LevelScript(Chapter4Levels.kFolder + "stage403_2")]
    public static void Keep(StageScore stage)
    {
        stage.Bar(1).Wave("the keep comes into sight: one bar of quiet")
            .Mirror(side => side.Garland(x: 60f, count: 6, width: 25f))
            .Id(kKeep).One(GmEnemyType.kOI02, x: 160f, y: -90f);
        // The ground slows through bar 2 and stands still from bar 3, before the first flares over
        // the walls.
        stage.Bar(2).ScrollSpeed(0f, over: StageScore.kBar);
        Flares(stage.Bar(4), "flares over its walls", y: 260f);
        stage.Bar(7).Wave("drones from the yard").Bows();
        // Below normal this wave has no enemy at all.
        stage.Bar(8).Wave("a lamp at its side")
            .From(ApDifficulty.kNormal, static more => more.One(GmEnemyType.kB03, x: 60f, y: -60f));
        Flares(stage.Bar(11), "and again", y: 200f);
        // Waits for the fort alone, so others may still be flying when it falls; EnemiesLeave
        // sends them off before the items are collected. The last wave is written at bar 11, and a
        // longer fight brings no new ones.
        stage.Bar(14).WaitUntilGone(kKeep);
        stage.EnemiesLeave();
        stage.CollectItems();
        stage.Bar(15).End();
    }

    /// <summary>All at once, and their crosses meet: the arms share a few lines, and the squares between those stay free.</summary>
    private static void Salvo(StageScore stage, string idea)
    {
        EnemyWave wave = stage.Wave(idea);
        // Three rows, at 110, 190 and 270. The steps are whole numbers, which a float holds
        // exactly, so the last row is surely included. That makes nine flares on the first three
        // difficulties and twelve on the others.
        for (float y = 110f; y <= 270f; y += 80f)
            wave.Row(GmEnemyType.kK01, (40f, y), (280f, y), count: By(3, 3, 3, 4, 4));
        wave.Trickle(count: 3, after: 3f);
    }

    /// <summary>One lights up after the other, from side to side and back.</summary>
    private static void Flares(StageScore stage, string idea, float y) => stage.Wave(idea)
        .Row(GmEnemyType.kK01, (60f, y), (260f, y - 60f), count: By(3, 3, 4, 6, 9), everyBeats: By(1f, 1f, 1f, 0.5f, 0.5f))
        .Row(GmEnemyType.kK01, (240f, y - 90f), (80f, y - 40f), count: By(1, 2, 3, 6, 9), everyBeats: By(1f, 1f, 1f, 0.5f, 0.5f), after: 4f);
}
