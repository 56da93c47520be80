using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>What returns in several districts of the town.</summary>
internal static class Chapter2Waves
{
    /// <summary>Drones one behind the other, in bows.</summary>
    public static EnemyWave Bow(
        this EnemyWave wave, float x, int count, float y = -40f, float heading = 180f, float width = 60f, float after = 0f) =>
        wave.Stream(GmEnemyType.kG00, x, count, everyBeats: 0.25f, y, after, G00.Fly(heading, 3f, width, rate: 700f));

    /// <summary>Tanks one behind the other out of a side street. They pass with the ground.</summary>
    public static EnemyWave Convoy(this EnemyWave wave, int count, float y = -20f, float after = 0f) => wave.One(
        GmEnemyType.kEmGE02, x: -20f, y, after,
        Spawners.Release(every: 14f, count, heading: 90f, speed: 1.2f, isOnGround: true));

    /// <summary>From normal on: a cruiser with all its satellites.</summary>
    public static EnemyWave Cruiser(this EnemyWave wave, float x, float after = 0f) => wave.From(
        ApDifficulty.kNormal, more => more.One(GmEnemyType.kD00, x, y: -110f, after: after));

    /// <summary>From normal on: they glide in high and low on both sides, look at the ship, and are gone. Don't stay where they meet.</summary>
    public static EnemyWave Glances(this EnemyWave wave, float after = 0f) => wave.From(
        ApDifficulty.kNormal, more => more.Mirror(side => side
            .One(GmEnemyType.kA22, x: 20f, after: after, orders: A22.GlideTo(40f, 200f))
            .One(GmEnemyType.kA22, x: 60f, after: after + 1f, orders: A22.GlideTo(100f, 110f))
            .One(GmEnemyType.kA22, x: 20f, after: after + 2f, orders: A22.GlideTo(30f, 260f))));

    /// <summary>From normal on: few shots, but all of them follow the ship: never stop.</summary>
    public static EnemyWave Trickle(this EnemyWave wave, int count, float after = 0f) => wave.From(
        ApDifficulty.kNormal, more => more.Row(
            GmEnemyType.kA05, from: (60f, 115f), to: (260f, 90f), count, everyBeats: 0.5f, after));

    /// <summary>It weaves down among its rings.</summary>
    public static EnemyWave Weaver(this EnemyWave wave, float x, float after = 0f) => wave.One(
        kWeaver, x, after: after, orders: EnemyOrders.Weave(speed: 1.4f, amplitude: 50f, rate: 600f));

    /// <summary>
    /// Danger pays: their end takes all shots, and there must be enough to take. On higher difficulties there is without them.
    /// </summary>
    public static EnemyWave Reds(this EnemyWave wave, int count, float after) => DifficultyWords.Difficulty == ApDifficulty.kNormal
        ? wave.Row(kRedOne, from: (270f, -60f), to: (50f, -40f), count, everyBeats: 1f, after)
        : wave;
}
