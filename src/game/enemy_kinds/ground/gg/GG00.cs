using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GG;

namespace Quorvane.Game;

/// <summary>The bow gun of a battleship (GD00). It fires ahead while the sides are silent.</summary>
internal static class GG00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGG00] = Gun(life: 120, trueLife: 170),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GG00 = new(
        SetupLook, null, Fire, HoldFireLow, BreakOff, ExplodeSoon, FadeAway, UpdateDeadPatternAlpha);

    private static void Fire(GmEnemy enemy) => enemy.RunBltEmitterBLA(GmBlaType.kGG00_00, kEndless, new Vector2(0f, -34f));

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A column ahead: it stretches on its way.
        [GmBlaType.kGG00_00] = s => s
            .Look(kRectangle, kPurple)
            .Wait(HalfBroadside)
            .Column(By(2, 2, 3, 4, 5), slowest: By(1.4f, 1.5f, 1.8f, 2.1f, 2.4f), fastest: By(1.7f, 1.9f, 2.5f, 3f, 3.6f), Turned(0f))
            .Wait(HalfBroadside),
    };
}
