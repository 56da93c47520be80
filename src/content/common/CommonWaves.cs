using Quorvane.Game;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>Waves that return in several chapters.</summary>
internal static class CommonWaves
{
    /// <summary>It stays, and its shots hang around it until it is destroyed.</summary>
    public static EnemyWave Bud(this EnemyWave wave, float x, float y, float after = 0f) => wave.One(kBud, x, y, after, A14.Hover());

    /// <summary>Somebody who weaves down slowly among the others, and has a bomb.</summary>
    public static EnemyWave Bearer(this EnemyWave wave, float x, float after = 0f) => wave.Bearer(GmEnemyType.kA19, x, after: after);

    /// <summary>One of any kind that has a bomb.</summary>
    public static EnemyWave Bearer(
        this EnemyWave wave, GmEnemyType kind, float x, float y = -40f, float after = 0f, EnemyOrders? orders = null) => wave
        .With(GmEmyCreateSpecFlag.kCreateBombItem).One(kind, x, y, after, orders)
        .With(0);
}
