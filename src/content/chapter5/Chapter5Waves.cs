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

    /// <summary>From normal on birds dive at whoever has found room: from one side, and then from the other.</summary>
    public static EnemyWave Birds(this EnemyWave wave, float x, float after = 0f) => wave
        .From(ApDifficulty.kNormal, more => more.One(GmEnemyType.kB05, x, after: after))
        .From(ApDifficulty.kNormal, more => more.Mirrored(side => side.One(GmEnemyType.kB05, x, after: after + 3f)));

    /// <summary>From normal on a frigate crosses the field and pulses, so that what stands still gets company that moves.</summary>
    public static EnemyWave Swoop(this EnemyWave wave, float y, float after = 0f) =>
        wave.From(ApDifficulty.kNormal, more => more.One(GmEnemyType.kJ01, x: -60f, y, after));

    /// <summary>From normal on old wrecks fall past, and break into four and into sixteen.</summary>
    public static EnemyWave Wrecks(this EnemyWave wave, float x, float after = 0f) =>
        wave.From(ApDifficulty.kNormal, more => more.Mirror(side => side.One(GmEnemyType.kA12, x, y: 60f, after)));

    /// <summary>From normal on a weaver: its double rings come to rest where there was room, and drift apart.</summary>
    public static EnemyWave Rings(this EnemyWave wave, float x, float after = 0f) =>
        wave.From(ApDifficulty.kNormal, more => more.One(kWeaver, x, after: after));

    /// <summary>From normal on bursts at the ship from both sides by turns: aside, and aside again.</summary>
    public static EnemyWave Bursts(this EnemyWave wave, float x, float after = 0f) => wave.From(ApDifficulty.kNormal, more => more
        .Stream(GmEnemyType.kA04, x, count: 3, everyBeats: 1f, after: after)
        .Mirrored(side => side.Stream(GmEnemyType.kA04, x, count: 3, everyBeats: 1f, after: after + 2f)));

    /// <summary>For those who want more: a flower on one side from normal on, and above it another on the other.</summary>
    public static EnemyWave Guards(this EnemyWave wave, float after = 0f) => wave
        .From(ApDifficulty.kNormal, more => more.One(kFlower, x: 50f, y: -50f, after, A03.Glide()))
        .From(ApDifficulty.kHard, more => more.One(kFlower, x: 270f, y: -110f, after, A03.Glide(isOtherWay: true)));
}
