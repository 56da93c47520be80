using Quorvane.App;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>What returns in the first flights.</summary>
internal static class PreChapter1Waves
{
    /// <summary>For those who want more than a first flight: some who walk with their fans.</summary>
    public static EnemyWave Guests(this EnemyWave wave, float y = 90f, float after = 2f) => wave
        .From(ApDifficulty.kEasy, more => more.One(kScout, x: 160f, y, after))
        .From(ApDifficulty.kHard, more => more.Mirror(side => side.One(kScout, x: 60f, y + 20f, after + 2f)))
        .From(ApDifficulty.kVeryHard, more => more.Mirror(side => side.One(kSentry, x: 100f, y - 20f, after + 4f)));
}
