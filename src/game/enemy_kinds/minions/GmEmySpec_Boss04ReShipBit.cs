/*
 * Holds the behaviour table of a gun hung beside a bigger ship, and the steps it points to. The
 * setups run timelines for the glide and the endless fire, and UpdateNormal moves and turns the
 * gun by elapsed time. Death and disappearance both begin with BreakLoose, which takes the gun off
 * its carrier, pauses its emitter and lets it fall aside.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;

namespace Quorvane.Game;

/// <summary>
/// A gun that hangs beside a great ship: it glides out to the post that its order gives, bobs there and follows the target.
/// When it or its carrier falls, it breaks loose and burns.
/// </summary>
public static class GmEmySpec_Boss04ReShipBit
{
    private static readonly Vector2 kMuzzle = new(0f, -30f);
    private static readonly Color4f kSpreadColor = new(0.762f, 0.154f, 0f, 1f);

    /// <summary>
    /// The entries pair a setup with an update for appearing, normal flight, death and
    /// disappearing, so their order matters. GrowIn serves as the first update and BreakLoose as
    /// the last setup.
    /// </summary>
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_Boss04ReShipBit = new(
        SetupAppear, GrowIn, SetupNormal, UpdateNormal, SetupDead, UpdateDead, BreakLoose, UpdateDisappear);

    private static void SetupAppear(GmEnemy enemy)
    {
        enemy.Color = Color4f.Red;
        enemy.SubColor = Color4f.Cyan;
        enemy.SpreadColor = kSpreadColor;
        enemy.Rotation = VclMath.kAngle180;
        enemy.BackGlowAlpha = 1f;
        enemy.BackGlowOffsetPos = new Vector2(0f, 40f);
        enemy.BackGlowSize = Vec2f.New(180f);
        Timeline.Of(enemy)
            .FlashIn(0.02f, 0.4f, 60f).Meanwhile.MoveBy(enemy.m_create_spec.m_work0, enemy.m_create_spec.m_work1, 60f)
            .Run();
    }

    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(Difficulty < ApDifficulty.kHard ? 120f : 0f)
        .Fire(GmBlaType.kBoss04Re_02_06, BulletEmitterBLA.kEndless, kMuzzle)
        .Run();

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        const float bob = 0.4f;
        const float bobRate = 440f;
        const int maxTurn = 10240;
        const float turnRate = 0.075f;
        Vector2 pos = enemy.GetLocalPos2f();
        // StateTime sets the phase of the sine and elapsed the size of the step: with the sine at
        // 1 and elapsed at 2, Y is lowered by 0.8.
        pos.Y -= bob * VclMath.Sin((int)(enemy.Behavior!.StateTime * bobRate)) * elapsed;
        enemy.SetLocalPos2f(pos);
        int target = GmEmyBehaviorFunctions.RotateToPlayer(enemy, elapsed, maxTurn);
        enemy.Rotation = (int)GeUtility.InterpolationRateInFrameFloat(enemy.Rotation, target, turnRate, elapsed);
        return false;
    }

    private static void SetupDead(GmEnemy enemy)
    {
        BreakLoose(enemy);
        // This belongs to death alone; a gun that disappears goes through BreakLoose without this
        // step.
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
    }

    private static bool UpdateDead(GmEnemy enemy, float elapsed) =>
        GmEmyBehaviorFunctions.UpdateDeadExplosion(enemy, elapsed, 120f, 140f);

    private static bool UpdateDisappear(GmEnemy enemy, float elapsed) =>
        GmEmyBehaviorFunctions.UpdateDeadExplosion(enemy, elapsed, 70f, 90f);

    private static void BreakLoose(GmEnemy enemy)
    {
        LeaveCarrier(enemy);
        enemy.PauseBltEmitter = true;
        GmEmyBehaviorFunctions.FallAside(enemy, 8, 0.005f, 0.007f);
    }
}
