using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>What returns over the true plain.</summary>
internal static class TrueChapter4Waves
{
    private const float kBlock = 66f; // a block and the gap behind it

    /// <summary>Flies to its post and fires stairs of shots from there.</summary>
    public static EnemyWave Sentry(this EnemyWave wave, float x, float y, float after = 0f) =>
        wave.One(GmEnemyType.kB07, x, after: after, orders: KindsOfB.Post(x, y));

    /// <summary>A row of blocks without a gap, from the left edge to the right one. They swallow what the ship fires.</summary>
    public static EnemyWave Belt(this EnemyWave wave, GmEnemyType source, float y, float speed, int blocks = 12, float after = 0f) =>
        wave.One(source, x: -40f, y, after, KindsOfEm.Release(every: kBlock / speed, count: blocks, heading: 90f, speed: speed));
}
