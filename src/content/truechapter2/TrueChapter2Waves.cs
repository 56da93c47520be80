using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Who keeps the others company. From normal on each fires so much that one does for two, and stands at the place that is
/// named.
/// </summary>
internal static class TrueChapter2Waves
{
    /// <summary>Slow rings with a door.</summary>
    public static EnemyWave SlowHeart(this EnemyWave wave, float x, float after = 0f) => wave.Pair(kHeart, x, y: 20f, after);

    /// <summary>Fans that walk.</summary>
    public static EnemyWave RoofLookout(this EnemyWave wave, float x, float after = 0f) => wave.Pair(kScout, x, y: 60f, after);

    /// <summary>A slow star that turns.</summary>
    public static EnemyWave NoonMoth(this EnemyWave wave, float x, float after = 0f) => wave.Pair(GmEnemyType.kA06, x, y: -30f, after);

    /// <summary>Large craft take their time with beginners, so somebody else has to fire.</summary>
    public static EnemyWave ForBeginners(this EnemyWave wave, Action<EnemyWave> more)
    {
        if (Difficulty <= ApDifficulty.kEasy) more(wave);
        return wave;
    }

    private static EnemyWave Pair(this EnemyWave wave, GmEnemyType kind, float x, float y, float after) =>
        wave.Row(kind, from: (x, y), to: (320f - x, y - 20f), count: By(2, 2, 1, 1, 1), everyBeats: 2f, after);
}
