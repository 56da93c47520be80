/*
 * Runs a gun that rides beside a larger ship, from its entrance to its fall. SetupAppear colours
 * it and sends it to its post, SetupNormal starts the endless script of s_shots, and UpdateNormal
 * bobs it and eases the barrel round. Two ways out share BreakLoose: SetupDead also turns shots
 * into items, while the disappear phase uses it alone.
 */
using Quorvane.App;
using Quorvane.Content;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// A gun that hangs beside a great ship: it glides out to its post, bobs there and follows the target. When it or its carrier
/// falls, it breaks loose and burns.
/// </summary>
internal static class Boss04ReShipBit
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kBoss04ReShipBit] = Middle(Look.kBoss04ReShipBit, life: 260, trueLife: 380).Usually(GlideOut(0f, 140f)),
    };

    /// <summary>From its carrier to its post.</summary>
    public static EnemyOrders GlideOut(float x, float y) => EnemyOrders.Velocity(x, y);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_Boss04ReShipBit = new(
        SetupAppear, GrowIn, SetupNormal, UpdateNormal, SetupDead, UpdateDead, BreakLoose, UpdateDisappear);

    private static void SetupAppear(GmEnemy enemy)
    {
        enemy.Color = Color4f.Red;
        enemy.SubColor = Color4f.Cyan;
        enemy.SpreadColor = new Color4f(0.762f, 0.154f, 0f, 1f);
        enemy.Rotation = VclMath.kAngle180;
        enemy.BackGlowAlpha = 1f;
        enemy.BackGlowOffsetPos = new Vector2(0f, 40f);
        enemy.BackGlowSize = Vec2f.New(180f);
        // m_work0 and m_work1 are read as an offset covered in 60 frames, not as a speed, although
        // GlideOut hands its values over through EnemyOrders.Velocity.
        Timeline.Of(enemy)
            .FlashIn(0.02f, 0.4f, 60f).Meanwhile.MoveBy(enemy.m_create_spec.m_work0, enemy.m_create_spec.m_work1, 60f)
            .Run();
    }

    /// <summary>
    /// Below kHard the script starts 120 later; from kHard on the wait is 0. It is fired without an
    /// end, so BreakLoose has to pause the emitter.
    /// </summary>
    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(Difficulty < ApDifficulty.kHard ? 120f : 0f)
        .Fire(GmBlaType.kBoss04Re_02_06, BulletEmitterBLA.kEndless, new Vector2(0f, -30f))
        .Run();

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        const float bob = 0.4f;
        const float bobRate = 440f;
        const int maxTurn = 10240;
        const float turnRate = 0.075f;
        Vector2 pos = enemy.GetLocalPos2f();
        // This adds a step to the position rather than setting an offset, so the sine acts as a
        // speed of at most 0.4. Elapsed scales it: a frame with elapsed 0.5 moves the gun by 0.2
        // at most.
        pos.Y -= bob * VclMath.Sin((int)(enemy.Behavior!.StateTime * bobRate)) * elapsed;
        enemy.SetLocalPos2f(pos);
        int target = RotateToPlayer(enemy, elapsed, maxTurn);
        // Easing leaves the barrel behind the target, and the burst, fired at Turned(0f), depends
        // on that lag. The cast drops the fraction, so 100.9 is stored as 100.
        enemy.Rotation = (int)GeUtility.InterpolationRateInFrameFloat(enemy.Rotation, target, turnRate, elapsed);
        return false;
    }

    private static void SetupDead(GmEnemy enemy)
    {
        BreakLoose(enemy);
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
    }

    private static bool UpdateDead(GmEnemy enemy, float elapsed) => UpdateDeadExplosion(enemy, elapsed, 120f, 140f);

    private static void BreakLoose(GmEnemy enemy)
    {
        LeaveCarrier(enemy);
        enemy.PauseBltEmitter = true;
        FallAside(enemy, 8, 0.005f, 0.007f);
    }

    private static bool UpdateDisappear(GmEnemy enemy, float elapsed) => UpdateDeadExplosion(enemy, elapsed, 70f, 90f);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Bursts along its barrel, which lags behind the ship: keep going and they pass behind.
        [GmBlaType.kBoss04Re_02_06] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(2, 3, 4, 6, 8), shot => shot.Fire(Turned(0f), speed: "1.8 + 1.4 * $rank").Wait(7f))
            .Wait(By(110f, 90f, 70f, 50f, 36f)),
    };
}
