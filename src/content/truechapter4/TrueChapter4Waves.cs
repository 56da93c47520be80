using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>What returns over the true plain.</summary>
internal static class TrueChapter4Waves
{
    /// <summary>Flies to its post and fires stairs of shots from there.</summary>
    public static EnemyWave Outpost(this EnemyWave wave, float x, float y, float after = 0f) =>
        wave.One(GmEnemyType.kB07, x, after: after, orders: B07.Post(x, y));
}
