using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GG;
using static Quorvane.Game.GmEmySpec_GH;

namespace Quorvane.Game;

/// <summary>
/// A side gun of the flagship (GD02). It follows the ship and fires one shot at a time, each gun a little after the last.
/// </summary>
internal static class GH02
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGH02] = SideGun(),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GH02 = new(
        SetupSmallLook, null, SetupNormal, FollowShip, Flash, Burst, FadeAway, UpdateDeadPatternAlpha);

    private static void SetupNormal(GmEnemy enemy)
    {
        float number = enemy.m_create_spec.m_work0; // on its ship
        AimAndFire(enemy, 140f + 10f * number, GmBlaType.kGH02_00, kFarMuzzle);
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Alone it is harmless, seven of them are not.
        [GmBlaType.kGH02_00] = s => s
            .Look(kEllipse, kMagenta)
            .Fire(Turned(0f), speed: "1.3 + 0.9 * $rank")
            .Wait(By(190f, 160f, 130f, 100f, 80f)),
    };
}
