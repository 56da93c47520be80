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

/// <summary>A side gun of the second battleship (GD01). The small fans of a side cross away from the hull.</summary>
internal static class GH01
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGH01] = SideGun(),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GH01 = new(
        SetupSmallLook, null, Fire, HoldFireLow, Flash, Burst, FadeAway, UpdateDeadPatternAlpha);

    private static void Fire(GmEnemy enemy) => enemy.RunBltEmitterBLA(GmBlaType.kGH01_00, kEndless, kFarMuzzle);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A broadside of small fans: near the hull there is more room than farther out.
        [GmBlaType.kGH01_00] = s => s
            .Look(kEllipse, kPurple)
            .Fan(By(1, 2, 2, 3, 3), spread: By(0f, 20f, 24f, 40f, 44f), speed: "1.3 + 0.9 * $rank", Turned(0f))
            .Wait(HalfBroadside)
            .Wait(HalfBroadside),
    };
}
