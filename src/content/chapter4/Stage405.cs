/*
 * Scripts a stage about enemies that must be shot down more than once, in two parts: Returns
 * brings them alone, in pairs and in threes, and Thunder sets a great one against the ship and
 * then repeats one, two and three. Hearts opens a wave of its own, while Lamp, Crowd, Hunted and
 * Guarded add to the wave they are given and hand it back, so they can be chained in any wave.
 * Lamp, Hunted and Guarded add nothing below normal, so the easier waves are thinner without a
 * word in the scripts.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>What falls comes back from its own wreck, twice, and lower each time: so end it high, or with a bomb.</summary>
internal static class Stage405
{
    /// <summary>
    /// A length and not a bar number, since WaitUntilClear counts from where it stands. It is far
    /// longer than the five and eight bars of the other waits because it has to hold the whole
    /// fight in Thunder.
    /// </summary>
    private const float kLongestFight = 40f * StageScore.kBar;

    [LevelScript(Chapter4Levels.kFolder + "stage405_1")]
    public static void Returns(StageScore stage)
    {
        Chapter4Settings.LookDown(stage);
        stage.Bar(1).Banner();
        stage.Wave("one alone: shoot it, and see").One(GmEnemyType.kE05, x: 160f, y: 40f, after: 3f);
        stage.Bar(4).Wave("two, a bar apart: end the first for good before the second falls")
            .One(GmEnemyType.kE05, x: 90f)
            .One(GmEnemyType.kE05, x: 230f, after: 4f);
        // Hunted sends six on each side, at 130 and 190, half a beat apart: from beat 3 to 5 and a
        // half, so the last one starts before the three of bar 9.
        stage.Bar(7).Wave("drones, when they have fallen for good").Bows().One(kScout, x: 230f, y: 80f).Hunted(after: 3f);
        // The row runs from right to left and down: starts at 250, 160 and 70, with heights of
        // -50, -20 and 10, a beat apart.
        stage.Bar(9).Wave("three, each lower than the last")
            .Row(GmEnemyType.kE05, (250f, -50f), (70f, 10f), count: 3, everyBeats: 1f)
            .Watched(x: 160f, y: 90f, after: 6f);
        // Hearts leaves the score in bar 12, so the swarm below belongs to the same bar and comes
        // two beats after the pair.
        Hearts(stage.Bar(12), "a pair watches over the drones");
        stage.Wave("a swarm for a bomb").Swarm(rows: 6, after: 2f).Ambushed(after: 4f);
        stage.Bar(15).Wave("heavy blocks hold the middle, and wrecks return on both sides")
            .Row(GmEnemyType.kOM01, (130f, -50f), (190f, -50f), count: 2)
            .Mirror(side => side.One(GmEnemyType.kE05, x: 60f, y: -20f, after: 2f))
            .Watched(x: 160f, y: 90f, after: 4f)
            .Guarded(x: 160f, after: 6f);
        stage.Bar(18).Wave("an escort, whose flocks press toward the wrecks")
            .One(GmEnemyType.kE01, x: -90f, y: 30f)
            .Bearer(GmEnemyType.kE05, x: 210f, after: 3f)
            .Mirrored(side => side.One(GmEnemyType.kE01, x: -90f, y: -10f, after: 7f));

        Bank(stage.Bar(21), roll: 9f);
        stage.Wave("garlands while the land tilts: breathe")
            .Mirror(side => side.Garland(x: 110f, count: 8));
        // Crowd calls its hunters nine beats in, at bar 24 and a quarter, and they are all out
        // before bar 25. The next ones that return come in bar 26, so the two never start
        // together.
        stage.Bar(22).Wave("a swarm for the specials, while nobody returns").Crowd(lampX: 90f);
        stage.Bar(26).Wave("a row of blocks, and two behind it")
            .Row(GmEnemyType.kOM01, (60f, -60f), (260f, -60f), count: 3)
            .Mirror(side => side.One(GmEnemyType.kE05, x: 110f, y: -30f, after: 2f))
            .Watched(x: 270f, y: 90f, after: 5f);
        stage.Bar(29).Wave("three return together: keep them high")
            .Row(GmEnemyType.kE05, (60f, -40f), (260f, 10f), count: 3, everyBeats: 2f)
            .Watched(x: 270f, y: 110f, after: 4f)
            .Guarded(x: 250f, after: 8f);
        stage.Bar(32).Wave("flocks from both sides press toward the last wrecks")
            .One(GmEnemyType.kE01, x: -90f, y: 20f)
            .Mirrored(side => side.One(GmEnemyType.kE01, x: -90f, y: -20f, after: 3f));
        stage.Bar(33).WaitUntilClear(atMost: 5f * StageScore.kBar);
        stage.CollectItems();
        stage.End();
    }

    [LevelScript(Chapter4Levels.kFolder + "stage405_2")]
    public static void Thunder(StageScore stage)
    {
        Chapter4Moods.Storm.Write(stage, over: StageScore.kBar);
        // Bar(2) moves the score for all that follows: the tilt, the thunder and its scouts start
        // in this bar too, as the storm, begun a bar earlier, is complete. Without the Bar here
        // they would come at the very start.
        Chapter4Moods.Storm.Accent(stage.Bar(2));
        Bank(stage, roll: -12f);
        stage.Wave("thunder: its ribs close about the ship, so leave them by the open end")
            .Bearer(GmEnemyType.kF05, x: 160f, y: -240f);
        stage.Wave("scouts and drones until it can be hit")
            .Mirror(side => side.One(kScout, x: 40f, y: 170f))
            .One(kSentry, x: 50f, y: 90f, after: 3f)
            .One(kSentry, x: 270f, y: 130f, after: 7f)
            .Bows();
        stage.Bar(7).Wave("one returns on each side of it").Mirror(side => side.One(GmEnemyType.kE05, x: 50f));
        stage.Bar(11).Wave("a swarm under its ribs").Swarm(rows: 5);
        Hearts(stage.Bar(12), "watchers beside it, and a lamp on the free side").Lamp(x: 250f);
        // Waits for everybody, not just the great one. The score stands still meanwhile: the next
        // wave follows at once, and bar 16 comes three bars after the wait, however long the fight
        // took.
        stage.Bar(13).WaitUntilClear(kLongestFight);
        stage.Wave("and all who fell come back in their order: the first, alone").One(GmEnemyType.kE05, x: 160f, y: 40f);
        stage.Bar(16).Wave("the two behind it")
            .One(GmEnemyType.kE05, x: 90f)
            .One(GmEnemyType.kE05, x: 230f, after: 4f)
            .Watched(x: 160f, y: 90f, after: 6f)
            .Guarded(x: 160f, after: 8f);
        stage.Bar(19).Wave("a last swarm").Crowd(lampX: 160f);
        // The gap decides how well one bomb can catch all three: the last follows the first by six
        // beats on the first difficulty, four on the second and two on the rest.
        stage.Bar(23).Wave("and three at once: all of them for one bomb")
            .Row(GmEnemyType.kE05, (60f, 0f), (260f, 0f), count: 3, everyBeats: By(3f, 2f, 1f, 1f, 1f))
            .Watched(x: 160f, y: 110f, after: 5f);
        Hearts(stage.Bar(24, beat: 3f), "the last pair");
        stage.Bar(25).WaitUntilClear(atMost: 8f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(26).End();
    }

    /// <summary>They hang low on both sides and beat rings with a door, while what fell gets up again.</summary>
    private static EnemyWave Hearts(StageScore stage, string idea) => stage.Wave(idea)
        .Mirror(static side => side.Row(kHeart, (50f, -40f), (90f, -40f), count: By(1, 1, 2, 2, 2), everyBeats: 3f))
        .Watched(x: 160f, y: 110f, after: 2f)
        .Trickle(count: 2, after: 5f);

    /// <summary>From normal on a lamp bursts over the drones. It never hangs over those who return: they need room.</summary>
    private static EnemyWave Lamp(this EnemyWave wave, float x) => wave.From(
        ApDifficulty.kNormal, more => more.One(GmEnemyType.kB03, x, y: -60f));

    /// <summary>A swarm and all that presses it on, while nobody returns.</summary>
    private static EnemyWave Crowd(this EnemyWave wave, float lampX) => wave
        .Swarm(rows: 5)
        .Ambushed(after: 1f)
        .Lamp(lampX)
        .Hunted(after: 9f);

    /// <summary>From normal on two lines of small ones dive at the ship, between those who return: they are gone at once.</summary>
    private static EnemyWave Hunted(this EnemyWave wave, float after) => wave.From(
        ApDifficulty.kNormal, more => more.Mirror(side => side.Stream(
            GmEnemyType.kA13, x: 130f, count: 6, everyBeats: 0.5f, after: after)));

    /// <summary>From normal on a gunship comes when the first have fallen.</summary>
    private static EnemyWave Guarded(this EnemyWave wave, float x, float after) => wave.From(
        ApDifficulty.kNormal, more => more.One(kGunship, x, y: -60f, after));

    /// <summary>
    /// Writes at the current bar without moving the score, so Returns passes Bar(21) and Thunder
    /// relies on the bar set just before. The tilt takes two bars, and the waves of the same bar
    /// and the next play while it still moves.
    /// </summary>
    private static void Bank(StageScore stage, float roll) =>
        stage.Camera(GmStage3dDrawType.kCubeArt, roll: roll, over: (ushort)(2f * StageScore.kBar));
}
