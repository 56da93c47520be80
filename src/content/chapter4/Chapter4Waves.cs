using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>What returns all over the plain.</summary>
internal static class Chapter4Waves
{
    /// <summary>Slow drones in rows that sway together. They harm nobody, but there are many: a feast for a bomb.</summary>
    public static EnemyWave Swarm(this EnemyWave wave, int rows, float after = 0f)
    {
        for (int row = 0; row < rows; row++)
        {
            wave.Row(
                GmEnemyType.kG00, (36f, -40f), (284f, -40f), count: By(7, 7, 8, 8, 9), after: after + row,
                orders: G00.Fly(speed: 1.4f, amplitude: row % 2 == 0 ? 20f : -20f));
        }
        return wave;
    }

    /// <summary>From hard on somebody guards the drones: two hearts that beat rings with a door.</summary>
    public static EnemyWave Hearts(this EnemyWave wave) => wave.From(
        ApDifficulty.kHard, static more => more.Mirror(static side => side.One(kHeart, x: 60f, after: 1f)));

    /// <summary>On normal a scout keeps the ship moving. Below it would be too much, and above the others fire enough.</summary>
    public static EnemyWave Watched(this EnemyWave wave, float x, float y, float after) => wave.From(
        ApDifficulty.kNormal, more => more.Until(ApDifficulty.kNormal, scout => scout.One(kScout, x, y, after)));

    /// <summary>From normal on two bombers lay rows that hang for a breath, and then come to the ship: draw them to one side.</summary>
    public static EnemyWave Ambushed(this EnemyWave wave, float after = 0f) => wave.From(
        ApDifficulty.kNormal, more => more.Mirror(side => side.One(
            GmEnemyType.kE04, x: 70f, y: 0f, after, E04.LayCarpet(isHovering: true))));

    /// <summary>Two lines of drones in opposite bows.</summary>
    public static EnemyWave Bows(this EnemyWave wave) => wave.Mirror(static side => side.Stream(
        GmEnemyType.kG00, x: 90f, count: By(8, 9, 10, 12, 14), everyBeats: 0.5f, orders: G00.Fly(amplitude: 60f)));
}
