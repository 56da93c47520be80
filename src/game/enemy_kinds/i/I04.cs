/*
 * Flies a small unarmed enemy in, round a half circle and back the way it came. SetupAppear works
 * out from the starting position which way it enters and on which side it is, and keeps both in
 * the enemy's work data. UpdateNormal reads them to steer by state time, so they must be written
 * before it runs.
 */
using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmySpec_I;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Comes from above or from below, turns round toward the middle and goes back. It never fires.</summary>
internal static class I04
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kI04] = Small(Look.kI04, life: 8, trueLife: 12),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_I04 = new(
        SetupAppear, GrowIn, null, UpdateNormal, null, Burst);

    private const float kSpeed = 8f;

    private static void SetupAppear(GmEnemy enemy)
    {
        Vector2 pos = enemy.GetGlobalPos2f();
        bool isFromBelow = pos.Y >= SysScreen.kGameWorldCenter.Y;
        SetupLook(enemy);
        enemy.SetupLifeInChapter();
        enemy.Rotation = isFromBelow ? 0 : kFacingDown;
        enemy.Vel = new Vector2(0f, isFromBelow ? -kSpeed : kSpeed);
        enemy.Attr |= StgObject.Attribute.kRotateDir;
        // The side is stored rather than read again later, so crossing the centre during the turn
        // cannot flip its direction.
        BeganRight(enemy) = pos.X >= StgEnvironment.WorldCenterX ? 1u : 0u;
        CameUp(enemy) = isFromBelow ? 1u : 0u;
        Timeline.Of(enemy).FadeIn(0.25f, 0.25f, 10f).Run();
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        const float turnFrom = 45f;
        const float turnFrames = 25f;
        const float speedInTurn = 5f;
        // Below 0 it still flies straight in, from 0 to 1 it is turning, and from 1 on it flies
        // out. At state time 57.5 this is 0.5, a quarter circle.
        float turned = (enemy.Behavior!.StateTime - turnFrom) / turnFrames;
        if (turned < 0f) return false;
        bool cameUp = CameUp(enemy) != 0;
        if (turned >= 1f)
        {
            enemy.Vel = new Vector2(0f, cameUp ? kSpeed : -kSpeed);
            return false;
        }
        int turn = (int)(turned * VclMath.kAngle180);
        // True when just one of the two holds, which bends the path toward the middle in all four
        // cases. From the upper right the heading runs from 180 through 270, which is left; from
        // the lower right it runs from 0 through -90, left as well.
        bool isClockwise = BeganRight(enemy) != 0 != cameUp;
        enemy.Vel = StgObject.RotationToVec((cameUp ? 0 : kFacingDown) + (isClockwise ? turn : -turn), speedInTurn);
        return false;
    }

    /// <summary>
    /// Returns a reference, so SetupAppear can assign through it. Other use of this slot would
    /// change the turn.
    /// </summary>
    private static ref uint BeganRight(GmEnemy enemy) => ref enemy.GetWork().m_data_u32_1;

    private static ref uint CameUp(GmEnemy enemy) => ref enemy.GetWork().m_data_u32_2;
}
