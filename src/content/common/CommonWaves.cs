using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Content;

/// <summary>Waves that return in several chapters.</summary>
internal static class CommonWaves
{
    /// <summary>
    /// Small ones in a row, and all they fire comes to the ship: lead it to one side with little steps, or stand behind a barrier.
    /// </summary>
    public static EnemyWave Hunters(this EnemyWave wave, float y = 60f, float after = 0f) => wave
        .Row(GmEnemyType.kA05, (40f, y), (280f, y + 30f), count: By(2, 2, 6, 3, 2), everyBeats: 0.5f, after);
}
