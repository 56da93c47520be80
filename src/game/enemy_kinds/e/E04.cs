using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_E;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Flies over in formations, and lays a carpet of shots.</summary>
internal static class E04
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kE04] = Middle(Look.kE04, life: 170, trueLife: 250).Usually(LayCarpet()),
    };

    /// <summary>
    /// It comes along one heading, lays its carpet, and leaves along another. Without speed it never leaves.
    /// </summary>
    /// <param name="isHovering">Its shots wait and then dart at the ship, instead of drifting on.</param>
    /// <param name="isOnGround">It moves with the ground.</param>
    /// <param name="way">How far it comes in before it fires. Bombers from behind need more than the usual way.</param>
    public static EnemyOrders LayCarpet(
        float heading = 180f, float exit = 0f, float speed = 2f, float stay = 60f, float life = 0f,
        bool isHovering = false, bool isOnGround = false, float way = 0f)
    {
        float[] others = [speed, isOnGround ? 1f : 0f, stay, life, isHovering ? 1f : 0f, way];
        return new EnemyOrders([heading, exit, .. others], [360f - heading, 360f - exit, .. others]);
    }

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_E04 = new(
        SetupAppear, GrowIn, SetupNormal, UpdateNormal, FallAcross, ExplodeInSight);

    private static void SetupAppear(GmEnemy enemy)
    {
        ref GMS_ENEMY_CREATE_SPEC order = ref enemy.m_create_spec;
        SetupLook(enemy);
        enemy.Attr |= StgObject.Attribute.kNotOutOfRange;
        if (order.m_work3 != 0f) enemy.Attr |= StgObject.Attribute.kBackGround;
        if (order.m_work5 > 0f) enemy.ReviveWithLife(order.m_work5, order.m_work5);
        enemy.Rotation = VclMath.Deg2Ang(order.m_work0);
        enemy.RunBltEmitterBLA(order.m_work6 != 0f ? GmBlaType.kE04_00_1 : GmBlaType.kE04_00_0, 1, kNose);
        float way = order.m_work7 > 0f ? order.m_work7 : 100f;
        MoveAhead(Timeline.Of(enemy).FlashIn(0.5f, 0.5f, 60f), enemy, way).Run();
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        float stay = enemy.m_create_spec.m_work4;
        Timeline.Of(enemy).Wait(stay > 0f ? stay : 60f).Do(FlyOff).Run();
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        const float longestOutside = 60f;
        if (enemy.Behavior!.StateTime > longestOutside) enemy.Attr &= ~StgObject.Attribute.kNotOutOfRange;
        return false;
    }

    private static void FlyOff(GmEnemy enemy) => enemy.Vel = StgObject.RotationToVec(
        VclMath.Deg2Ang(enemy.m_create_spec.m_work1), enemy.m_create_spec.m_work2);

    // What it fires

    private const float kRowPause = 14f;
    private const float kLaneAngle = 9f;

    private static readonly BulletScriptTable s_shots = new()
    {
        // A carpet that comes to rest as wide as its bomber, lanes included, and then drifts down.
        [GmBlaType.kE04_00_0] = s => s
            .Look(kCircle, kPurple)
            .Wait(60f)
            .Carpet((_, _) => shot => shot.Speed(0f, 40f).Wait(By(70f, 60f, 50f, 40f, 30f)).Speed("0.7 + 0.7 * $rank", 60f)),

        // A carpet that waits and darts at the ship, row after row. Its lanes part a little: aimed alike they would meet
        // in one lump.
        [GmBlaType.kE04_00_1] = s => s
            .Look(kTriangle, kMagenta)
            .Wait(60f)
            .Carpet((lane, row) => Flights.Hover(
                40f, By(70f, 60f, 50f, 40f, 30f) + kRowPause * row, "1.6 + 1.2 * $rank", beside: kLaneAngle * lane)),
    };

    /// <summary>The first row flies farthest.</summary>
    /// <param name="flight">Of a shot, by its lane, counted from the middle one, and its row.</param>
    private static BulletScript Carpet(this BulletScript script, Func<float, int, Action<BulletScript>> flight)
    {
        float step = By(1.9f, 1.7f, 1.5f, 1.4f, 1.3f);
        float gap = By(38f, 36f, 30f, 28f, 24f);
        int rows = By(2, 2, 3, 4, 5);
        int lanes = By(3, 3, 4, 4, 5);
        script.With(GmBlaAttrFlag.kNotFireVfx); // a row of flashes would hide the nose
        for (int row = 0; row < rows; row++)
        {
            for (int i = 0; i < lanes; i++)
            {
                float lane = i - (lanes - 1) / 2f;
                script.From(gap * lane, 0f).Fire(Turned(0f), step * (rows - row), flight(lane, row));
            }
            script.Wait(6f);
        }
        return script.From(0f, 0f);
    }
}
