using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>What returns in the stages of the third true chapter.</summary>
internal static class TrueChapter3Waves
{
    /// <summary>For plates and blocks: so far along a heading, to stop with a blow on the first beat of a later bar.</summary>
    public static EnemyOrders SlideOnBar(float heading, float way, int bars = 1)
    {
        const float slideFrames = 40f;
        const float blow = 8f; // frames for which the ground shakes
        return Blocks.Slide(heading, way / slideFrames, after: bars * StageScore.kBar - slideFrames, slideFrames, blow);
    }

    /// <summary>They walk with their fans, one behind the other.</summary>
    public static EnemyWave Walkers(this EnemyWave wave, float x, float y = 50f, float after = 0f) => wave.Row(
        kScout, (x, y), (x + 20f, y + 70f), count: By(3, 3, 2, 2, 2), everyBeats: 1.5f, after);

    /// <summary>A pair of hearts where novices and beginners would find an empty sky.</summary>
    public static EnemyWave LightHearts(this EnemyWave wave, float x, float after = 0f) =>
        wave.Until(ApDifficulty.kEasy, more => more.Mirror(side => side.One(kHeart, x, after: after)));

    /// <summary>Drones in bows: harmless, and many.</summary>
    public static EnemyWave Drones(this EnemyWave wave, float x, int count = 12, float after = 0f) => wave.Stream(
        GmEnemyType.kG00, x, count, everyBeats: 0.5f, after: after, orders: G00.Fly(speed: 3f, amplitude: 40f, rate: 700f));
}
