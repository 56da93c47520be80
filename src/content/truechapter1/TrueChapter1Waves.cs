using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>What returns in several stages of the morning.</summary>
internal static class TrueChapter1Waves
{
    /// <summary>A flower crosses the upper sky, for those whose other enemies fire little.</summary>
    public static EnemyWave HighFlower(this EnemyWave wave, float y = 100f, float after = 0f) => wave.Until(
        ApDifficulty.kEasy, more => more.One(kFlower, x: -40f, y, after, A03.Glide(heading: 95f)));

    /// <summary>They fall into four, and each of those does so once more. On the highest difficulty there are twice as many.</summary>
    public static EnemyWave Splitters(this EnemyWave wave, float x, float y, float after = 0f) => wave
        .One(GmEnemyType.kA12, x, y, after)
        .Mirrored(side => side.One(GmEnemyType.kA12, x + 10f, y + 30f, after + 2f))
        .From(ApDifficulty.kVeryHard, more => more.Mirror(side => side.One(GmEnemyType.kA12, x + 30f, y + 60f, after + 5f)));

    /// <summary>Hooks out of both sides, one side a bar behind the other.</summary>
    public static EnemyWave HooksAcross(this EnemyWave wave, float left, float right, float after = 0f) => wave
        .Stream(GmEnemyType.kC02, x: -40f, y: left, count: By(5, 6, 7, 7, 8), everyBeats: 0.5f, after: after)
        .Mirrored(side => side.Stream(
            GmEnemyType.kC02, x: -40f, y: right, count: By(5, 6, 7, 7, 8), everyBeats: 0.5f, after: after + 4f));

    /// <summary>It slides in from the left, behind its own shadow; mirrored it comes against the sun.</summary>
    public static EnemyWave FromSun(
        this EnemyWave wave, GmEnemyType kind, float y, float after = 0f, EnemyOrders? orders = null) =>
        wave.One(kind, x: -240f, y, after, orders);
}
