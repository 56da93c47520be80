using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GG;

namespace Quorvane.Game;

/// <summary>The bow gun of the second battleship (GD01). Between two broadsides it fires a fan over both bows.</summary>
internal static class GG01
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGG01] = Gun(life: 120, trueLife: 170),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GG01 = new(
        SetupLook, null, Fire, HoldFireLow, BreakOff, ExplodeSoon, FadeAway, UpdateDeadPatternAlpha);

    private static void Fire(GmEnemy enemy) => enemy.RunBltEmitterBLA(GmBlaType.kGG01_00, kEndless, new Vector2(0f, -53f));

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A wide fan, always with a shot straight ahead.
        [GmBlaType.kGG01_00] = s => s
            .Look(kEllipse, kPurple)
            .Wait(HalfBroadside)
            .Fan(By(3, 3, 5, 7, 9), spread: By(60f, 50f, 72f, 84f, 96f), speed: "1.5 + 1.2 * $rank", Turned(0f))
            .Wait(HalfBroadside),
    };
}
