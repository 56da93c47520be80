/*
 * Runs a tank that drives by its orders and fires aimed shots without end. SetupAppear reads speed
 * and drive time from the create spec, SetupNormal delays the fire by the same drive time, and
 * UpdateNormal ends the drive, keeps the tank turning to the ship and holds its fire once it is
 * low.
 */
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GE;

namespace Quorvane.Game;

/// <summary>A tank of a column. It rolls on, or stops somewhere, while its turret follows the ship.</summary>
internal static class GE02
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGE02] = Tank(life: 20, trueLife: 30),
    };

    /// <summary>Along a heading for so many frames; below 0: for ever.</summary>
    public static EnemyOrders Drive(float heading, float speed, float frames) => EnemyOrders.Heading(heading, speed, frames);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GE02 = new(
        SetupAppear, null, SetupNormal, UpdateNormal, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        ref GMS_ENEMY_CREATE_SPEC order = ref enemy.m_create_spec;
        SetupLook(enemy);
        enemy.BackGlowAlpha = 1f;
        enemy.Attr |= StgObject.Attribute.kNotOutOfRange;
        bool isDriving = order.m_work1 != 0f && order.m_work2 != 0f;
        if (isDriving) SetOff(enemy);
        // With frames at -1 a moving tank sets off and faces the ship as well; with 90 it only
        // sets off.
        if (!isDriving || order.m_work2 < 0f) FaceShip(enemy);
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        float drive = enemy.m_create_spec.m_work2;
        // A drive of 90 gives a wait of 130; standing and endlessly rolling tanks wait 20.
        Timeline.Of(enemy)
            .Wait(drive > 0f ? drive + 40f : 20f)
            .Fire(GmBlaType.kGE02, BulletEmitterBLA.kEndless, kMuzzle)
            .Run();
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        const float longestWayIn = 180f;
        StopAtEndOfDrive(enemy);
        // Takes back the flag set in SetupAppear once Time passes 180; repeating this on later
        // updates changes nothing.
        if (enemy.Time > longestWayIn) enemy.Attr &= ~StgObject.Attribute.kNotOutOfRange;
        enemy.Rotation = RotateToPlayer(enemy, elapsed, kAimStep);
        // The limit is 80 at Rank 0, 230 at 0.5 and 380 at 1, so higher ranks fire further down.
        HoldFire(enemy, isForGood: enemy.GetGlobalPos2f().Y >= 380f - 300f * (1f - Rank));
        return false;
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // One of many.
        [GmBlaType.kGE02] = s => s
            .Look(kEllipse, kMagenta)
            .Fire(Aim(), speed: "1.4 + 1.2 * $rank")
            .Wait(By(130f, 110f, 88f, 72f, 58f)),
    };
}
