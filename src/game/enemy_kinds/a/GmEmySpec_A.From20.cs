/*
 * Gives each of these fighters its behavior as a GMS_ENEMY_FUNCTIONS table, with setups and
 * updates for the appearing, normal, dead and disappearing states. A setup sets looks and motion
 * and, in most cases, builds a Timeline of waits, moves and shots. An update steers by the elapsed
 * time and returns a bool about its state. Some slots borrow functions from other kinds, such as
 * A19, A04 and A02, so a change to those reaches the enemies here too. The static fields are
 * readonly: what differs from one enemy to the next lies in the enemy itself, in its order
 * (m_create_spec) and its work data.
 */
using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

// A20 to A28: those of the later chapters.
public static partial class GmEmySpec_A
{
    // A20 weaves with a script aboard and goes down in flames.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A20 = new(
        SetupAppear_A20, UpdateAppear_A19, SetupNormal_A20, UpdateNormal_A19, SetupDead_A20, Explode);

    private static void SetupAppear_A20(GmEnemy enemy)
    {
        SetupSinMove(enemy);
        SetupLook(enemy);
        // SetupLook writes SubColor and BackGlowAlpha too, so the red and the full glow must come
        // after it.
        enemy.SubColor = Color4f.Red;
        enemy.BackGlowAlpha = 1f;
        SetSize(enemy, 0.36f);
    }

    private static void SetupNormal_A20(GmEnemy enemy) => Timeline.Of(enemy).Wait(30f).Fire(GmBlaType.kA20_00).Run();

    /// <summary>
    /// Vel is left as it was, so the wreck keeps its course while the small downward acceleration
    /// bends it toward the ground.
    /// </summary>
    private static void SetupDead_A20(GmEnemy enemy)
    {
        enemy.Acc = new Vector2(0f, 0.01f);
        enemy.RotationVel = 64;
        TurnShotsIntoItems(enemy, isAll: false, withFlash: false);
    }

    // A21 creeps after the ship, ever slower, and drifts off.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A21 = new(
        SetupAppear_A21, GrowIn, SetupNormal_A21, UpdateNormal_A21, update_dead: Burst);

    private static void SetupAppear_A21(GmEnemy enemy)
    {
        SetupLook(enemy);
        // This carries it downward only while it appears. In the normal state Creep overwrites
        // Vel.
        enemy.Vel = new Vector2(0f, 2f);
        Timeline.Of(enemy).FadeIn(0.4f, 0.32f, 15f).Run();
    }

    /// <summary>
    /// The two waits add up to 300 frames at every difficulty, so the lower ones fire later but do
    /// not stay longer. Leave_A21 has to be the last step: Creep steers only until the timeline has
    /// ended, and would otherwise overwrite the departure.
    /// </summary>
    private static void SetupNormal_A21(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(By(20f, 20f, 0f, 0f, 0f))
        .Fire(GmBlaType.kA21_00)
        .Wait(By(280f, 280f, 300f, 300f, 300f))
        .Do(Leave_A21)
        .Run();

    private static bool UpdateNormal_A21(GmEnemy enemy, float elapsed)
    {
        // The speed is 1 up to frame 120, then falls evenly and stays at 0.5 from frame 180 on. At
        // frame 150, tired is 0.5 and the speed 0.75.
        float tired = VclMath.Clamp((enemy.Behavior!.StateTime - 120f) / 60f, 0f, 1f);
        FallSilentWhenLow(enemy);
        return Creep(enemy, 1f - 0.5f * tired);
    }

    /// <summary>
    /// It goes on to the side toward which it was creeping. A Vel.X of exactly 0 counts as right.
    /// </summary>
    private static void Leave_A21(GmEnemy enemy) => Leave(enemy, enemy.Vel.X < 0f ? -0.1f : 0.1f, -0.025f);

    // A22 glides, pulsing, to the place that its order gives, in the frames that it gives. Then it fires and is gone.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A22 = new(
        SetupAppear_A22, UpdateAppear_A22, SetupNormal_A22, update_dead: Burst);

    private static readonly Color4f kSubColor_A22 = new(0.5f, 0.5f, 0.5f, 1f);

    /// <summary>
    /// The picture begins at scale 0.2 and ends at 0.32, the size that ScaleOrigin has from the
    /// start. The order's m_work2 is the length of the glide in frames, 40 unless the order says
    /// otherwise.
    /// </summary>
    private static void SetupAppear_A22(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.BackGlowAlpha = 0f;
        enemy.ScaleOrigin = Vec2f.New(0.32f);
        enemy.Scale = Vec2f.New(0.2f);
        ScalePolySprite(enemy, 0.2f);
        enemy.Color = enemy.SubColor = Color4f.YellowA0;

        Vector2 place = OrderedPlace(enemy);
        Timeline.Of(enemy)
            .Then(enemy.ActionColorTo(GmEmySpecDef.kGmEmyBaseColor, 25f))
            .Meanwhile.Then(enemy.ActionSubColorTo(kSubColor_A22, 25f))
            .Meanwhile.MoveTo(place.X, place.Y, enemy.m_create_spec.m_work2)
            .ScaleTo(0.32f, 6f)
            .Meanwhile.Then(enemy.ActionSubColorTo(GmEmySpecDef.kGmEmySubColor, 6f))
            .Run();
    }

    private static bool UpdateAppear_A22(GmEnemy enemy, float elapsed)
    {
        float time = enemy.Behavior!.StateTime;
        // The pulse runs between 0.16 and 0.2 and begins at 0.2, as the cosine of 0 is 1, so it
        // joins the scale from the setup without a jump. It must stop when the glide is over, or
        // it would overwrite the growth to 0.32 in every frame.
        if (time < enemy.m_create_spec.m_work2)
            enemy.Scale = Vec2f.New(0.16f + 0.04f * (VclMath.Cos((int)(1622f * time)) + 1f) / 2f);
        return GrowIn(enemy, elapsed);
    }

    private static void SetupNormal_A22(GmEnemy enemy)
    {
        enemy.BackGlowAlpha = 0.5f;
        Timeline.Of(enemy)
            .Wait(By(10f, 10f, 0f, 0f, 0f))
            .Fire(IsEarly ? GmBlaType.kA22_01 : GmBlaType.kA22_00)
            .Wait(By(20f, 20f, 16f, 16f, 16f))
            .Do(Leave_A22)
            .Run();
    }

    /// <summary>
    /// It leaves by the nearer side: left of the center to the left, and from the center itself to
    /// the right.
    /// </summary>
    private static void Leave_A22(GmEnemy enemy) =>
        Leave(enemy, enemy.GetGlobalPos2f().X < StgEnvironment.WorldCenterX ? -0.35f : 0.35f, -0.025f);

    // A23 is one of a ring that closes about the place where the ship was. Its order gives the angle and radius to begin
    // at, the sense of turning, how far it turns in a frame, and perhaps its life.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A23 = new(
        SetupAppear_A23, UpdateAppear_A23, SetupNormal_A23, UpdateNormal_A23, SetupDead_A23, Burst);

    private static void SetupAppear_A23(GmEnemy enemy)
    {
        // The order holds the angle in degrees, the radius, the sense of turning (not 0 is
        // counterclockwise), the turn in a frame and the life. The cast drops fractions of a
        // degree.
        ref GMS_ENEMY_CREATE_SPEC order = ref enemy.m_create_spec;
        int angle = VclMath.Deg2Ang((int)order.m_work0);
        // The ship's place is read once and kept in the work data. The ring closes on that point
        // even when the ship has moved away.
        Vector2 center = StgKit.GetEnemyTargetUnhittingPos2f();
        enemy.Attr |= StgObject.Attribute.kNotOutOfRange;
        PlaceAt(enemy, center + StgObject.RotationToVec(angle, order.m_work1));
        SetupLook(enemy);
        enemy.BackGlowAlpha = 1f;
        // Without a life in the order, the enemy keeps the one that it has from its kind.
        if (order.m_work4 > 0f) enemy.ReviveWithLife(order.m_work4, order.m_work4);
        // UpdateNormal_A23 reads both values from the first frame of the appearance on, so they
        // must be set here.
        enemy.GetWork().m_data_f32_0 = angle;
        enemy.GetWork().m_data_p2f_1 = center;
        Timeline.Of(enemy).FadeIn(0.56f, 0.24f, 15f).Run();
    }

    private static bool UpdateAppear_A23(GmEnemy enemy, float elapsed)
    {
        // It circles while it is still fading in. The result is ignored, since GrowIn alone
        // decides when the appearance is over.
        UpdateNormal_A23(enemy, elapsed);
        return GrowIn(enemy, elapsed);
    }

    /// <summary>
    /// UpdateNormal_A23 returns false in every frame, so this timeline is what ends the enemy if
    /// nobody shoots it.
    /// </summary>
    private static void SetupNormal_A23(GmEnemy enemy) => Timeline.Of(enemy).Wait(300f).Die().Run();

    private static bool UpdateNormal_A23(GmEnemy enemy, float elapsed)
    {
        const float closing = 0.75f;
        ref GMS_ENEMY_CREATE_SPEC order = ref enemy.m_create_spec;
        ref GmEnemyWork work = ref enemy.GetWork();
        float turn = order.m_work3 > 0f ? order.m_work3 : 307f;
        // The angle is summed up as a float and cut to an int only for the position, so that
        // fractions of a turn are not lost in each frame. A turn of 0 or less in the order means
        // 307.
        work.m_data_f32_0 += (order.m_work2 != 0f ? -turn : turn) * elapsed;
        // The radius follows from the enemy's whole time, not the state's, so nothing jumps
        // between appearing and normal. From 160 it is 100 at time 80 and 0 at about 213. It is
        // not held at 0 but goes on below it.
        float radius = order.m_work1 - closing * enemy.Time;
        enemy.SetLocalPos2f(work.m_data_p2f_1 + StgObject.RotationToVec((int)work.m_data_f32_0, radius));
        return false;
    }

    private static void SetupDead_A23(GmEnemy enemy)
    {
        if (Difficulty >= ApDifficulty.kHard && MayAnswer(enemy)) FireAimed(enemy, 4f + 3f * Rank, kEllipse, kPurple);
    }

    // A24 is an A04 in a hurry.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A24 = new(
        SetupAppear_A04, GrowIn, SetupNormal_A24, UpdateNormal_A04, update_dead: Burst);

    /// <summary>
    /// The waits add up to 30 frames at every difficulty. The script for the early chapters has
    /// only the lines beside the ship, without the column at it.
    /// </summary>
    private static void SetupNormal_A24(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(By(20f, 20f, 0f, 0f, 0f))
        .Fire(IsEarly ? GmBlaType.kA24_01 : GmBlaType.kA24_00)
        .Wait(By(10f, 10f, 30f, 30f, 30f))
        .LeaveUp()
        .Run();

    // A25 is green and descends in five steps to the sides. Its order gives their width and the pause between them.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A25 = new(
        SetupAppear_A25, GrowIn, SetupNormal_A25, UpdateNormal_A25, update_dead: Burst, setup_disappear: SetupDisappear_A25);

    private static readonly Color4f kColor_A25 = new(0f, 1f, 0f, 1f);
    private static readonly Color4f kSpreadColor_A25 = new(0f, 0.62f, 0f, 1f);

    private static void SetupAppear_A25(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.BackGlowAlpha = 0.75f;
        enemy.Color = kColor_A25;
        enemy.SpreadColor = kSpreadColor_A25;
        Timeline.Of(enemy).FadeIn(0.6f, 0.32f, 15f).Run();
    }

    private static void SetupNormal_A25(GmEnemy enemy)
    {
        const int steps = 5;
        // True from kNormal on, not only from kHard.
        bool isHard = Difficulty >= ApDifficulty.kNormal;
        float width = enemy.m_create_spec.m_work0 * Side(enemy);
        Timeline timeline = Timeline.Of(enemy).Wait(By(30f, 30f, 10f, 10f, 10f));
        // Even steps go out and odd ones come back, each 20 lower, so after five it stands one
        // width aside and 100 below its start. The order's pause comes before each step but the
        // first. With a pause of 37.9 and a first wait of 10, the whole timeline takes 10 + 25 +
        // 151.6 + 60 = 246.6 frames.
        for (int i = 0; i < steps; i++)
        {
            if (i > 0) timeline = timeline.Wait(enemy.m_create_spec.m_work1);
            timeline = timeline.MoveBy(i % 2 == 0 ? width : -width, 20f, 5f);
            // Below kNormal only the first and the fourth step fire a ring, and none has the burst
            // after it.
            if (isHard || i is 0 or 3) timeline = timeline.Fire(GmBlaType.kA25_00);
            if (isHard) timeline = timeline.Fire(GmBlaType.kA25_01);
        }
        timeline.Wait(60f).Run();
    }

    /// <summary>
    /// Returns true once the timeline has run out, where the updates of A21, A23, A26 and A27
    /// return false throughout.
    /// </summary>
    private static bool UpdateNormal_A25(GmEnemy enemy, float elapsed) => enemy.Behavior!.IsEndAction();

    private static void SetupDisappear_A25(GmEnemy enemy) => Timeline.Of(enemy).FadeTo(0f, 45f).Run();

    // A26 draws in sparks and dives. Shots slow it down, but it answers them.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A26 = new(
        SetupAppear_A26, UpdateAppear_A26, null, UpdateNormal_A26, update_dead: Burst);

    private static readonly Color4f kSparkColor = new(0.8f, 0.2f, 0f, 0.75f);

    private static void SetupAppear_A26(GmEnemy enemy)
    {
        Dive(enemy, 0.24f);
        // Dive calls SetupLook, which sets a weaker glow, so this has to follow it.
        enemy.BackGlowAlpha = 1f;
    }

    private static bool UpdateAppear_A26(GmEnemy enemy, float elapsed)
    {
        DrawInSparks_A26(enemy);
        return GrowIn(enemy, elapsed);
    }

    private static bool UpdateNormal_A26(GmEnemy enemy, float elapsed)
    {
        // Call this just once a frame: it draws random numbers when there is a hit. The one result
        // then decides the answer, the spin and the speed.
        bool isHit = ShakeWhenHit(enemy);
        if (isHit) Answer_A26(enemy);
        DrawInSparks_A26(enemy);
        enemy.RotationVel = isHit ? 280 : kSpin;
        PressOn(enemy, elapsed, isHit ? 1.75f : 5f);
        return false;
    }

    private static void Answer_A26(GmEnemy enemy)
    {
        bool isHard = Difficulty >= ApDifficulty.kNormal;
        // Y grows downward, so it answers only while it is above this line. From kNormal on, a
        // Rank of 0.5 puts the line at 330.
        float lowest = isHard ? 280f + 100f * Rank : 220f;
        if (enemy.GetGlobalPos2f().Y < lowest && enemy.Behavior!.IsBetweenMultipleTime(isHard ? 3 : 10))
            enemy.RunBltEmitterBLA(GmBlaType.kA26_00, repeat: 1);
    }

    private static void DrawInSparks_A26(GmEnemy enemy)
    {
        StgObjBehavior behavior = enemy.Behavior!;
        // The first sparks come at time 0. After that the check lets them through once for each
        // whole frame, so short time steps do not add more.
        if (behavior.StateTime > 0f && !behavior.IsBetweenMultipleTime(1)) return;
        // Three sources, a third of a circle apart.
        for (int i = 0; i < 3; i++) DrawInParticles(enemy, i * VclMath.kAngle360 / 3, kSparkColor);
    }

    // A27 dives the same way and bursts into a ring at higher difficulties.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A27 = new(
        SetupAppear_A27, GrowIn, SetupNormal_A27, UpdateNormal_A27, SetupDead_A27, Burst);

    private static void SetupAppear_A27(GmEnemy enemy) => Dive(enemy, 0.32f);

    /// <summary>
    /// Started directly, without a timeline: the script has its own waits and fires while the enemy
    /// dives.
    /// </summary>
    private static void SetupNormal_A27(GmEnemy enemy) => enemy.RunBltEmitterBLA(GmBlaType.kA27_00, repeat: 1);

    private static bool UpdateNormal_A27(GmEnemy enemy, float elapsed)
    {
        bool isHit = ShakeWhenHit(enemy);
        enemy.RotationVel = isHit ? 400 : kSpin;
        PressOn(enemy, elapsed, isHit ? 2.5f : 5f);
        return false;
    }

    /// <summary>
    /// The ring comes only if the enemy dies inside the field and not far below the ship. With the
    /// ship at Y 380 the limit is 505. With the ship at 440 it would be 565, so the fixed 518
    /// counts instead.
    /// </summary>
    private static void SetupDead_A27(GmEnemy enemy)
    {
        const float lowest = 518f;
        const float mostBelowShip = 125f;
        Vector2 pos = enemy.GetGlobalPos2f();
        bool isInField = pos.X >= 0f && pos.X <= StgEnvironment.WorldSizeW && pos.Y is >= 0f and <= lowest;
        if (Difficulty < ApDifficulty.kNormal || !isInField || pos.Y > StgKit.GetPlayerUnhittingPos2f().Y + mostBelowShip) return;
        FireAimedRing(enemy, By(0, 0, 10, 20, 20), 0, 2f + 2f * Rank, kEllipseFat, kPurple);
    }

    // A28 settles down and fires its long scripts, one after another. Whoever ends it clears the screen.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A28 = new(
        SetupAppear_A28, GrowIn, SetupNormal_A28, null, SetupDead_A28, UpdateDead_A02);

    private static void SetupAppear_A28(GmEnemy enemy)
    {
        SetupLook(enemy);
        Timeline.Of(enemy)
            .Appear(0.1f, 0.25f, 15f).Meanwhile.MoveBy(0f, 200f, 15f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    /// <summary>
    /// The waits add up to 2270 frames at the two lower difficulties and 2090 at the others. Both
    /// are below the 2400 that KindsOfA gives to Exists, so keep that in mind when you lengthen
    /// one.
    /// </summary>
    private static void SetupNormal_A28(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(30f)
        .Fire(GmBlaType.kA28_01, repeat: 3)
        .Wait(By(400f, 400f, 280f, 280f, 280f))
        .Fire(GmBlaType.kA28_00)
        .Wait(By(340f, 340f, 280f, 280f, 280f))
        .Fire(GmBlaType.kA28_02)
        .Wait(1500f)
        .LeaveUp()
        .Run();

    private static void SetupDead_A28(GmEnemy enemy)
    {
        // The shots must become items first. If they vanished before, there would be nothing left
        // to turn.
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
        StgKit.VanishEnemyBulletAll(isForce: true);
    }

    // What several of them do

    /// <summary>The chapters that are played first have milder scripts.</summary>
    private static bool IsEarly => GmMain.Instance.GetSpec().GameMode is ApGameMode.kChapter or ApGameMode.kPreChapter;

    /// <summary>The picture shakes, not the enemy. Replays count on these two numbers in every frame of a hit.</summary>
    private static bool ShakeWhenHit(GmEnemy enemy)
    {
        bool isHit = enemy.HasAttr(StgObject.Attribute.kAttacked);
        // Reset in every frame, or the picture would stay displaced after the last hit.
        enemy.OffsetPos = Vec2f.Zero;
        // Without a hit no random number is drawn, so an extra or missing call changes the
        // sequence only in frames with a hit.
        if (!isHit) return false;
        float x = GmRandom.RandfBound(-5f, 5f);
        enemy.OffsetPos = new Vector2(x, GmRandom.RandfBound(-5f, 5f));
        return true;
    }

    /// <summary>At the ship for a while, then straight on.</summary>
    private static void PressOn(GmEnemy enemy, float elapsed, float speed)
    {
        // The time for homing grows with Rank: 10 frames at 0, 55 at 0.5.
        if (enemy.Behavior!.StateTime <= 10f + 90f * Rank)
        {
            Home(enemy, elapsed, speed);
            return;
        }
        // Only the length of Vel is set anew, the direction stays. So a hit still slows the enemy
        // down after it has stopped homing, and it regains its speed afterwards.
        Vector2 dir = enemy.Vel;
        Vec2f.Normalize(ref dir);
        enemy.Vel = dir * speed;
    }
}
