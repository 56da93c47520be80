using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GroundObjects;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// The hand of a clock: it circles a place on the ground, alone or with others, fires a greeting, and at the end of its time a
/// pendulum of shots swings over the field.
/// </summary>
internal static class OK02
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kOK02] = Obstacle(Look.kOK02, life: 300, trueLife: 440).Drops(4, 2).Usually(Circle()),
    };

    /// <summary>
    /// About the place where it appears, beginning so many degrees clockwise from above it. Each way round has its own
    /// attacks.
    /// </summary>
    public static EnemyOrders Circle(float degrees = 0f, float radius = 90f, bool isOtherWay = false) => new(
        [degrees, radius, isOtherWay ? 1f : 0f], [360f - degrees, radius, isOtherWay ? 0f : 1f]);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OK02 = new(
        SetupAppear, null, SetupNormal, UpdateNormal);

    private static void SetupAppear(GmEnemy enemy)
    {
        OF00.SetupAppear(enemy);
        enemy.Attr &= ~StgObject.Attribute.kBackGround; // the circle scrolls instead
        int angle = VclMath.Deg2Ang((int)enemy.m_create_spec.m_work0);
        Angle(enemy) = angle;
        Center(enemy) = enemy.GetLocalPos2f();
        PlaceAt(enemy, Center(enemy) + StgObject.RotationToVec(angle, enemy.m_create_spec.m_work1));
        enemy.Rotation = angle;
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        Timeline timeline = Timeline.Of(enemy).Wait(60f);
        if (IsOtherWay(enemy))
        {
            timeline = timeline
                .Wait(19f).FireIf(Difficulty >= ApDifficulty.kHard, GmBlaType.kOK02_01)
                .Wait(461f).Fire(GmBlaType.kOK02_00)
                .Wait(enemy.m_create_spec.m_work0 / 12f).Fire(GmBlaType.kOK02_03); // so that a whole circle fires in turn
        }
        else
        {
            timeline = timeline
                .FireIf(Difficulty >= ApDifficulty.kNormal, GmBlaType.kOK02_01)
                .Wait(510f).Fire(GmBlaType.kOK02_02);
        }
        timeline.Run();
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        const float lowest = 480f;
        const float longestToFire = 1240f;
        const float turn = 80f;
        const float fastest = 5f;
        if (enemy.GetGlobalPos2f().Y > lowest) enemy.Attr &= ~StgObject.Attribute.kNotOutOfRange;
        if (enemy.Behavior!.StateTime > longestToFire) enemy.PauseBltEmitter = true;
        Angle(enemy) += (IsOtherWay(enemy) ? -turn : turn) * elapsed;
        Center(enemy) += StgObject.Scroll * elapsed;
        int angle = (int)Angle(enemy);
        Vector2 target = Center(enemy) + StgObject.RotationToVec(angle, enemy.m_create_spec.m_work1);
        enemy.Vel = Vec2f.CalcVector(enemy.GetGlobalPos2f(), target, fastest);
        enemy.Rotation = angle;
        return false;
    }

    private static bool IsOtherWay(GmEnemy enemy) => enemy.m_create_spec.m_work2 != 0f;

    private static ref float Angle(GmEnemy enemy) => ref enemy.GetWork().m_data_f32_0;

    private static ref Vector2 Center(GmEnemy enemy) => ref enemy.GetWork().m_data_p2f_1;

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A greeting from its circle, which turns with it: a few darts ahead.
        [GmBlaType.kOK02_01] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(2, 2, 3, 4, 5), fan => fan.Fan(3, spread: 36f, speed: "1.5 + 1.1 * $rank").Wait(By(70f, 60f, 50f, 44f, 36f))),

        // The fan before the clock strikes.
        [GmBlaType.kOK02_00] = s => s
            .Look(kEllipse, kMagenta)
            .Fan(By(3, 4, 5, 7, 9), spread: By(60f, 66f, 72f, 78f, 84f), speed: "1.4 + $rank"),

        // The long pendulum: it swings over the whole field, and the room is behind it.
        [GmBlaType.kOK02_02] = s => Swing(s, spread: 110f),

        // The same from the other way round, narrower, since several strike one after another.
        [GmBlaType.kOK02_03] = s => Swing(s, spread: 80f),
    };

    private static void Swing(BulletScript script, float spread) => script
        .Look(kCircle, kPurple)
        .Repeat(By(2, 2, 3, 4, 5), swing => swing
            .Pendulum(By(6, 7, 9, 12, 15), spread, speed: "1.2 + 0.8 * $rank", wait: By(14f, 12f, 9f, 6f, 4f), At(180f))
            .Wait(By(30f, 26f, 20f, 14f, 8f)));
}
