using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Content;

/// <summary>
/// Waves for missions that ask for many cancelled shots. Most come on normal; above it each of them fires far more.
/// </summary>
internal static class Harvests
{
    /// <summary>
    /// Hearts fill the air with slow rings, and a red one comes behind them: let the rings fill the field, then break it, and all
    /// of them are items.
    /// </summary>
    public static EnemyWave Harvest(this EnemyWave wave, float lantern = 160f, float after = 0f) => wave
        .Row(GmEnemyType.kA21, (50f, -40f), (270f, -90f), count: By(1, 1, 4, 1, 1), everyBeats: 1f, after)
        .One(GmEnemyType.kA10, lantern, after: after + 9f);

    /// <summary>
    /// Small ones in a row, and all they fire comes to the ship: lead it to one side with little steps, or stand behind a barrier.
    /// </summary>
    public static EnemyWave Hunters(this EnemyWave wave, float y = 60f, float after = 0f) => wave
        .Row(GmEnemyType.kA05, (40f, y), (280f, y + 30f), count: By(2, 2, 6, 3, 2), everyBeats: 0.5f, after);

    /// <summary>
    /// A drawing of the sky, a line a row: small ones open flowers that hang where they are (*), and a yellow lantern sinks between
    /// them (o). Whoever breaks the lantern first has all flowers as items; whoever shoots a star sets its flower free.
    /// </summary>
    public static EnemyWave Constellation(this EnemyWave wave, params ReadOnlySpan<string> sky)
    {
        const float left = 32f;
        const float top = 80f;
        const float columnWidth = 32f;
        const float rowHeight = 48f;
        int everyStar = By(1, 1, 1, 2, 3); // each has more and more petals
        int stars = 0;
        for (int row = 0; row < sky.Length; row++)
        {
            for (int column = 0; column < sky[row].Length; column++)
            {
                (float x, float y) = (left + column * columnWidth, top + row * rowHeight);
                if (sky[row][column] == 'o') wave.One(GmEnemyType.kOA03, x, y);
                if (sky[row][column] == '*' && stars++ % everyStar == 0) wave.One(GmEnemyType.kA14, x, y, after: 0.5f * row, KindsOfA.Hover());
            }
        }
        return wave;
    }
}
