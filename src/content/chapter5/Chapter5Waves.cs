using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>What returns all over the stairs.</summary>
internal static class Chapter5Waves
{
    /// <summary>Drones come down like a flight of steps, the outermost first.</summary>
    public static EnemyWave Steps(this EnemyWave wave, float from = 40f, float to = 200f, float after = 0f) => wave.Row(
        GmEnemyType.kG00, (from, -40f), (to, -40f), count: By(6, 7, 8, 9, 10), everyBeats: 0.5f, after,
        G00.Fly(speed: 1.8f));

    /// <summary>They line up one by one, and fire past whoever waits for something else. So nobody waits for long.</summary>
    public static EnemyWave Marksmen(this EnemyWave wave, float from, float to, float after = 0f) => wave.Row(
        GmEnemyType.kA24, (from, -40f), (to, -90f), count: By(2, 3, 6, 6, 6), everyBeats: 0.5f, after);

    /// <summary>They start from rest, straight at the ship, and faster than it: nobody rests below them.</summary>
    public static EnemyWave Plungers(this EnemyWave wave, float x, float after) => wave.Row(
        GmEnemyType.kI06, (x, 30f), (x + 60f, 70f), count: By(1, 2, 4, 4, 4), everyBeats: 1f, after);

    /// <summary>For those who want more: a flower on one side from normal on, and above it another on the other.</summary>
    public static EnemyWave Guards(this EnemyWave wave, float after = 0f) => wave
        .From(ApDifficulty.kNormal, more => more.One(kFlower, x: 50f, y: -50f, after, A03.Glide()))
        .From(ApDifficulty.kHard, more => more.One(kFlower, x: 270f, y: -110f, after, A03.Glide(isOtherWay: true)));
}
