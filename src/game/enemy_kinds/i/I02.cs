using Quorvane.Audio;
using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_I;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Dives like I00, but brakes, throws a handful of shots as it stands, and climbs again.</summary>
internal static class I02
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kI02] = Small(Look.kI, life: 26, trueLife: 26).Drops(3, 1).Sounds(CmnSeType.kNone),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_I02 = new(
        Dive, GrowIn, SetupNormal, FaceShip, FallApart, ExplodeSoon);

    private static void SetupNormal(GmEnemy enemy)
    {
        enemy.Acc = new Vector2(0.3f * Side(enemy), -0.2f);
        Timeline.Of(enemy).Fire(GmBlaType.kI02_00, muzzle: kNose).Run();
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // It has stopped by then, and throws what it has before it climbs.
        [GmBlaType.kI02_00] = s => s
            .Look(kTriangle, kMagenta)
            .Wait(35f)
            .Shotgun(By(3, 4, 7, 10, 14), spread: By(50f, 50f, 60f, 64f, 70f), slowest: By(1.3f, 1.4f, 1.6f, 1.9f, 2.2f),
                fastest: By(1.9f, 2.1f, 2.7f, 3.5f, 4.2f)),
    };
}
