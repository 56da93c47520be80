/*
 * Moves an enemy along a shrinking circle about a point fixed at its birth. CloseIn packs start
 * angle, radius, direction, turn and life into the order's five numbers; SetupAppear turns them
 * into a place and stores angle and centre in the enemy's work data. UpdateNormal then advances
 * that angle and recomputes the position, in the appear state as well as the normal one.
 */
using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_A;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// One of a ring that closes about the place where the ship was. At high difficulties it answers with a last shot.
/// </summary>
internal static class A23
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA23] = Small(Look.kA, life: 5, trueLife: 8).Usually(CloseIn()),
    };

    /// <summary>
    /// Also stands in for an ordered turn of zero or less, see UpdateNormal.
    /// </summary>
    private const float kUsualTurn = 307f; // an angle

    /// <summary>From somewhere on the ring (0 is above the ship). It turns by <paramref name="turn"/> a frame.</summary>
    public static EnemyOrders CloseIn(
        float degrees = 0f, float radius = 160f, bool isCounterclockwise = false, float turn = kUsualTurn, float life = 0f) =>
        new(
            [degrees, radius, isCounterclockwise ? 1f : 0f, turn, life],
            [360f - degrees, radius, isCounterclockwise ? 0f : 1f, turn, life]);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A23 = new(
        SetupAppear, UpdateAppear, SetupNormal, UpdateNormal, SetupDead, Burst);

    /// <summary>
    /// The centre is read once and kept, so the ring does not follow the ship afterwards. Angle and
    /// centre must be stored here, because UpdateAppear already needs them.
    /// </summary>
    private static void SetupAppear(GmEnemy enemy)
    {
        ref GMS_ENEMY_CREATE_SPEC order = ref enemy.m_create_spec;
        int angle = VclMath.Deg2Ang((int)order.m_work0);
        Vector2 center = StgKit.GetEnemyTargetUnhittingPos2f();
        enemy.Attr |= StgObject.Attribute.kNotOutOfRange;
        PlaceAt(enemy, center + StgObject.RotationToVec(angle, order.m_work1));
        SetupLook(enemy);
        enemy.BackGlowAlpha = 1f;
        // An ordered life of 0 leaves the life from the kind table in force.
        if (order.m_work4 > 0f) enemy.ReviveWithLife(order.m_work4, order.m_work4);
        enemy.GetWork().m_data_f32_0 = angle;
        enemy.GetWork().m_data_p2f_1 = center;
        Timeline.Of(enemy).FadeIn(0.56f, 0.24f, 15f).Run();
    }

    /// <summary>
    /// The circling has to start while the enemy still grows. UpdateNormal's result is dropped, so
    /// GrowIn alone decides when this state ends.
    /// </summary>
    private static bool UpdateAppear(GmEnemy enemy, float elapsed)
    {
        UpdateNormal(enemy, elapsed);
        return GrowIn(enemy, elapsed);
    }

    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy).Wait(300f).Die().Run();

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        const float closing = 0.75f;
        ref GMS_ENEMY_CREATE_SPEC order = ref enemy.m_create_spec;
        ref GmEnemyWork work = ref enemy.GetWork();
        float turn = order.m_work3 > 0f ? order.m_work3 : kUsualTurn;
        // The angle is summed up as a float and cut to an integer only for RotationToVec, so
        // fractions of a turn are not lost between updates.
        work.m_data_f32_0 += (order.m_work2 != 0f ? -turn : turn) * elapsed;
        // Derived from the whole Time, not summed up. With radius 160 it is 85 at Time 100 and
        // reaches zero near 213.
        float radius = order.m_work1 - closing * enemy.Time;
        enemy.SetLocalPos2f(work.m_data_p2f_1 + StgObject.RotationToVec((int)work.m_data_f32_0, radius));
        return false;
    }

    /// <summary>
    /// The shot's speed grows with Rank: at 0.5 it is 4 + 1.5 = 5.5.
    /// </summary>
    private static void SetupDead(GmEnemy enemy)
    {
        if (Difficulty >= ApDifficulty.kHard && MayAnswer(enemy)) FireAimed(enemy, 4f + 3f * Rank, kEllipse, kPurple);
    }
}
