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

/// <summary>A side gun of a battleship (GD00). All of a side fire at once.</summary>
internal static class GH00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGH00] = SideGun(),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GH00 = new(
        SetupSmallLook, null, Fire, HoldFireLow, Flash, Burst, FadeAway, UpdateDeadPatternAlpha);

    private static void Fire(GmEnemy enemy) => enemy.RunBltEmitterBLA(GmBlaType.kGH00_00, kEndless, new Vector2(0f, -36f));

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A broadside: pass between two volleys, or where a gun is gone.
        [GmBlaType.kGH00_00] = s => s
            .Look(kRectangle, kPurple)
            .Column(By(1, 2, 3, 4, 5), slowest: By(1.3f, 1.4f, 1.6f, 1.8f, 2f), fastest: By(1.3f, 1.6f, 2f, 2.5f, 3f), Turned(0f))
            .Wait(HalfBroadside)
            .Wait(HalfBroadside),
    };
}
