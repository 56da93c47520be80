using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>What waits all over the stairs at noon.</summary>
internal static class TrueChapter5Waves
{
    /// <summary>Gunners who line up one by one, and fire columns past whoever stands still.</summary>
    public static EnemyWave Gunners(this EnemyWave wave, float from, float to, float after = 0f) => wave.Row(
        GmEnemyType.kA24, (from, -40f), (to, -90f), count: By(5, 6, 7, 8, 5), everyBeats: 0.5f, after);

    /// <summary>A pair of scouts whose fans walk, one a step lower than the other.</summary>
    public static EnemyWave Scouts(this EnemyWave wave, float after = 0f) => wave
        .One(kScout, x: 60f, y: 60f, after)
        .One(kScout, x: 250f, y: 100f, after + 2f);

    /// <summary>Guns that stay on their posts until they fall.</summary>
    public static EnemyWave Posts(this EnemyWave wave, float y, float after = 0f) => wave
        .Mirror(side => side.One(GmEnemyType.kB07, x: 40f, after: after, orders: B07.Post(50f, y)));

    /// <summary>They start from rest on one landing, one step below the other, straight at the ship.</summary>
    public static EnemyWave Rockets(this EnemyWave wave, float x, float after = 0f) => wave.Row(
        GmEnemyType.kI06, (x, 30f), (x + 60f, 90f), count: By(4, 5, 6, 6, 2), everyBeats: By(0.5f, 0.5f, 0.5f, 0.75f, 1f), after);

    /// <summary>A lantern with a bomb, which takes all shots with it: on long ways help must come now and then.</summary>
    public static EnemyWave Help(this EnemyWave wave, float x, float after = 0f) => wave.Bearer(kLantern, x, after: after);

    /// <summary>A pair that breaks into four each, and into sixteen. They hang low enough to be broken at once.</summary>
    public static EnemyWave Breakers(this EnemyWave wave, float x, float y = 60f, float after = 0f) =>
        wave.Mirror(side => side.One(GmEnemyType.kA12, x, y, after));

    /// <summary>
    /// Somebody whose figure meets the one that is already there. Only the best players see it: for all others one is enough.
    /// </summary>
    public static EnemyWave Company(this EnemyWave wave, GmEnemyType kind, float x, float y = -40f, float after = 0f) =>
        wave.From(ApDifficulty.kVeryHard, more => more.One(kind, x, y, after));
}
