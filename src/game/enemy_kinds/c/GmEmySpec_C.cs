using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>The darts: quick, light, and dangerous as bodies. Red ones also shoot.</summary>
public static class GmEmySpec_C
{
    private const int kTurnStep = 1792;
    private const float kBrightGlow = 0.75f;

    private static readonly Color4f kBaseColor = new(1f, 0.7f, 0.1f, 0.3f);
    private static readonly Color4f kRed = new(1f, 0f, 0f, 0.5f);
    private static readonly Color4f kSpreadColor = new(0.6698113f, 0.318863f, 0f, 1f);
    private static readonly Color4f kFaint = new(1f, 1f, 0f, 0.05f);
    private static readonly Color4f kSubFaint = new(1f, 1f, 0f, 0.25f);

    private static void SetupLook(GmEnemy enemy)
    {
        enemy.Color = kBaseColor;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = kSpreadColor;
        enemy.BackGlowAlpha = 0.25f;
    }

    private static void SetupRedLook(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.Color = kRed;
        enemy.BackGlowAlpha = kBrightGlow;
    }

    // C00 darts to the place that its order gives (a part of the field's width and height), aims, and charges.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_C00 = new(
        SetupAppear_C00, GrowIn, SetupNormal_C00, UpdateNormal_C00, update_dead: Burst);

    private static void SetupAppear_C00(GmEnemy enemy)
    {
        const float frames = 5f;
        Vector2 place = OrderedPlace(enemy);
        SetupLook(enemy);
        enemy.Rotation = StgObject.DirToRotation(place - enemy.GetGlobalPos2f());
        Timeline.Of(enemy).FlashIn(0.75f, 0.45f, frames).Meanwhile.MoveTo(place.X, place.Y, frames).Run();
        enemy.Scale = new Vector2(0.075f, 0.75f); // a streak that widens
        if (ApMain.Instance.GraphicsQuality < ApGraphicsQuality.kHigh) return;
        DrawSpeedLine(enemy, VclRandom.RandfBound(-3f, 3f), VclRandom.RandfBound(-50f, -20f), frames);
        DrawSpeedLine(enemy, VclRandom.RandfBound(10f, 30f), VclRandom.RandfBound(-30f, -20f), frames);
        DrawSpeedLine(enemy, -VclRandom.RandfBound(10f, 30f), VclRandom.RandfBound(-30f, -20f), frames);
    }

    private static void SetupNormal_C00(GmEnemy enemy)
    {
        if (Difficulty >= ApDifficulty.kHard) FireAimed(enemy, 3f + 3f * Rank, kEllipse, kMagenta);
        Timeline.Of(enemy).Wait(40f - 20f * Rank).Do(Charge_C00).Run();
    }

    private static bool UpdateNormal_C00(GmEnemy enemy, float elapsed)
    {
        if (enemy.Behavior!.IsEndAction()) KeepHeading(enemy);
        else enemy.Rotation = RotateToPlayer(enemy, elapsed, kTurnStep);
        return false;
    }

    private static void Charge_C00(GmEnemy enemy)
    {
        Vector2 dir = StgKit.CalcToEnemyTargetDir(enemy.GetGlobalPos2f());
        if (dir.IsZero()) dir = Vec2f.Up;
        enemy.SetVelAndAcc(dir, dir * 0.15f);
        enemy.Rotation = StgObject.DirToRotation(dir);
    }

    // C01 flies off along the heading of its order. The order also gives the frames before, a factor on the speed, and
    // whether it may shoot: 0 from normal on, 2 from hard on, anything else never.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_C01 = new(SetupAppear_C01, GrowIn, update_dead: Burst);

    private static void SetupAppear_C01(GmEnemy enemy)
    {
        enemy.Rotation = VclMath.Deg2Ang(enemy.m_create_spec.m_work0);
        enemy.Attr |= StgObject.Attribute.kRotateDir;
        SetupLook(enemy);
        Timeline.Of(enemy)
            .Then(Condense(enemy, 0.75f))
            .Meanwhile.Then(Timeline.Of(enemy).Wait(enemy.m_create_spec.m_work1).Do(FlyOff_C01))
            .Run();
        if (MayShoot_C01(enemy)) FireAimed(enemy, 3f + 3f * Rank, kEllipse, kMagenta);
    }

    private static bool MayShoot_C01(GmEnemy enemy)
    {
        const float lowestToFire = 340f; // below it only the hard ones fire
        const float leastDistance = 130f;
        ApDifficulty least = enemy.m_create_spec.m_work3 switch
        {
            0f => ApDifficulty.kNormal,
            2f => ApDifficulty.kHard,
            _ => ApDifficulty.kNum, // never
        };
        Vector2 pos = enemy.GetGlobalPos2f();
        return Difficulty >= least && (Difficulty >= ApDifficulty.kHard || pos.Y < lowestToFire)
            && !IsShipWithin(enemy, leastDistance);
    }

    private static void FlyOff_C01(GmEnemy enemy)
    {
        float factor = enemy.m_create_spec.m_work2;
        Vector2 vel = StgObject.RotationToVec(enemy.Rotation, factor == 0f ? 1f : factor);
        enemy.SetVelAndAcc(vel, vel * 0.25f);
    }

    // C02 shoots in from the side, swings down and flies back.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_C02 = new(
        SetupAppear_C02, GrowIn, SetupNormal_C02, UpdateNormal_C02, update_dead: Burst);

    private static void SetupAppear_C02(GmEnemy enemy)
    {
        ref float speed = ref enemy.GetWork().m_data_f32_0;
        speed = 10f * Side(enemy);
        enemy.Vel = new Vector2(speed, 0f);
        enemy.Attr |= StgObject.Attribute.kRotateDir;
        SetupLook(enemy);
        Timeline.Of(enemy).FlashIn(0.75f, 0.45f, 5f).Run();
    }

    private static void SetupNormal_C02(GmEnemy enemy)
    {
        Timeline timeline = Timeline.Of(enemy).Wait(7f).Do(Fire_C02);
        if (Difficulty >= ApDifficulty.kHard) timeline = timeline.Wait(17f).Do(Fire_C02);
        timeline.Run();
    }

    private static bool UpdateNormal_C02(GmEnemy enemy, float elapsed)
    {
        const float swingFrames = 30f;
        float speed = enemy.GetWork().m_data_f32_0;
        int turned = (int)(MathF.Min(enemy.Behavior!.StateTime / swingFrames, 1f) * VclMath.kAngle180);
        enemy.Vel = Vec2f.MakeVector(speed < 0f ? -turned : turned, speed);
        return false;
    }

    private static void Fire_C02(GmEnemy enemy)
    {
        float speed = Difficulty <= ApDifficulty.kEasy ? 1.75f : 2f + 3f * Rank;
        FireAimed(enemy, speed, kMini, kMagenta);
        if (Difficulty >= ApDifficulty.kHard) FireAimed(enemy, speed + 0.15f, kMini, kMagenta);
    }

    // C03 weaves along the line of its order and never shoots.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_C03 = new(
        SetupAppear_C03, UpdateAppear_C03, null, UpdateNormal_C03, update_dead: Burst);

    private static void SetupAppear_C03(GmEnemy enemy)
    {
        SetupSinMove(enemy);
        enemy.Attr |= StgObject.Attribute.kRotateDir;
        SetupLook(enemy);
        Timeline.Of(enemy).FlashIn(0.75f, 0.45f, 5f).Run();
    }

    private static bool UpdateAppear_C03(GmEnemy enemy, float elapsed) =>
        GrowIn(enemy, elapsed) || UpdateNormal_C03(enemy, elapsed);

    private static bool UpdateNormal_C03(GmEnemy enemy, float elapsed)
    {
        UpdateSinMove(enemy, elapsed);
        return false;
    }

    // C04 drops in by two steps, shoots straight ahead, and falls away.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_C04 = new(
        SetupAppear_C04, GrowIn, SetupNormal_C04, UpdateNormal_C04, update_dead: Burst);

    private static void SetupAppear_C04(GmEnemy enemy)
    {
        SetupRedLook(enemy);
        FaceTarget(enemy);
        enemy.Vel = new Vector2(0f, 1f);
        Timeline.Of(enemy)
            .FlashIn(0.75f, 0.45f, 15f).Meanwhile.MoveBy(0f, 150f, 15f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    private static void SetupNormal_C04(GmEnemy enemy) => Timeline.Of(enemy)
        .DoIf(Difficulty >= ApDifficulty.kNormal, FireFirst_C04)
        .MoveBy(0f, 170f, 50f, VclActionTimingMode.kEaseInEaseOut)
        .Meanwhile.Then(Timeline.Of(enemy).Wait(50f).Do(Fire_C04))
        .Wait(30f)
        .Do(FallAway_C04)
        .Wait(10f)
        .DoIf(Difficulty >= ApDifficulty.kNormal, Fire_C04)
        .Run();

    private static bool UpdateNormal_C04(GmEnemy enemy, float elapsed) => LookAtTarget(enemy, elapsed, rate: 0.5f);

    private static void FireFirst_C04(GmEnemy enemy) => FireAhead_C04(enemy, isDouble: Difficulty >= ApDifficulty.kHard);

    private static void Fire_C04(GmEnemy enemy) => FireAhead_C04(enemy, isDouble: Difficulty >= ApDifficulty.kVeryHard);

    private static void FireAhead_C04(GmEnemy enemy, bool isDouble)
    {
        Fire(2f + 5f * Rank);
        if (isDouble) Fire(1f + 5f * Rank);

        void Fire(float speed) => FireFan(enemy, 1, enemy.Rotation, 0, speed, isAimed: false, kEllipse, kMagenta);
    }

    private static void FallAway_C04(GmEnemy enemy) => enemy.Acc = new Vector2(0f, 0.2f);

    // C05 shoots in from above or below, brakes, and curves to the middle. Its order says how early it fires its strong
    // script: always (1), on the highest difficulty (2), from normal on (3).

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_C05 = new(
        SetupAppear_C05, UpdateAppear_C05, SetupNormal_C05, UpdateNormal_C05, update_dead: Burst);

    private static void SetupAppear_C05(GmEnemy enemy)
    {
        SetupRedLook(enemy);
        enemy.Vel = new Vector2(0f, IsAboveMiddle(enemy) ? 8f : -8f);
        enemy.Rotation = VclMath.kAngle180 - (int)(VclMath.kAngle90 / 2 * Side(enemy)); // down and inward
        bool isStrong = enemy.m_create_spec.m_work0 switch { 1f => true, 2f => Difficulty >= ApDifficulty.kVeryHard, 3f => Difficulty >= ApDifficulty.kNormal, _ => false };
        enemy.RunBltEmitterBLA(isStrong ? GmBlaType.kC05_01 : GmBlaType.kC05_00, repeat: 1);
        Timeline.Of(enemy).FlashIn(0.75f, 0.45f, 25f).Run();
    }

    private static bool UpdateAppear_C05(GmEnemy enemy, float elapsed) =>
        GrowIn(enemy, elapsed) || UpdateNormal_C05(enemy, elapsed);

    private static void SetupNormal_C05(GmEnemy enemy) => Timeline.Of(enemy).Wait(1f).Do(CurveIn_C05).Run();

    private static bool UpdateNormal_C05(GmEnemy enemy, float elapsed) => LookAtTarget(enemy, elapsed, rate: 0.4f);

    private static void CurveIn_C05(GmEnemy enemy) =>
        enemy.Acc = new Vector2(0.3f * Side(enemy), IsAboveMiddle(enemy) ? -0.2f : 0.2f);

    private static bool IsAboveMiddle(GmEnemy enemy) => enemy.GetGlobalPos2f().Y < StgEnvironment.WorldCenterY;

    // C06 takes shape beside the ship and charges. It is ordered by its distance from the ship, and comes in on the other
    // side where that would be outside the field. It may leave a trail.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_C06 = new(
        SetupAppear_C06, GrowIn, SetupNormal_C06, update_dead: Burst);

    private static void SetupAppear_C06(GmEnemy enemy)
    {
        Vector2 pos = StgKit.GetEnemyTargetUnhittingPos2f() + enemy.GetGlobalPos2f();
        PlaceAt(enemy, new Vector2(Wrap(pos.X, 30f, 290f), Wrap(pos.Y, 80f, 400f)));
        SetupRedLook(enemy);
        FaceTarget(enemy);
        Timeline.Of(enemy)
            .Then(GetScaleAndColorActionInAppear(
                enemy, 0.75f, 0.45f, kFaint, enemy.Color, kSubFaint, enemy.SubColor, 30f))
            .Run();
    }

    private static void SetupNormal_C06(GmEnemy enemy)
    {
        Timeline timeline = Timeline.Of(enemy);
        if (Difficulty <= ApDifficulty.kNormal) timeline = timeline.Wait(30f - 20f * Rank);
        timeline.Do(Charge_C06).Run();
    }

    private static void Charge_C06(GmEnemy enemy) => ChargeAhead(enemy, 0.1f, GmBlaType.kC06_00);

    private static float Wrap(float value, float min, float max)
    {
        if (value < min) return max - (min - value);
        return value > max ? value - max + min : value;
    }

    // C07 drops to the height of the ship, turns red, and darts sideways. A dying one may still shoot at ships below it.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_C07 = new(
        SetupAppear_C07, GrowIn, null, UpdateNormal_C07, SetupDead_C07, Burst);

    private static readonly GmEmyBehaviorUpdateFunc s_dashSideways_C07 = DashSideways_C07;

    private static readonly GeCollisionData s_slimBody_C07 = new(GeCollisionType.kRect, new GeCollisionRect(16f, 16f, 0));

    private static void SetupAppear_C07(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.SetVelAndAcc(0f, 4f, 0f, 0.1f);
        enemy.Rotation = VclMath.kAngle180;
        enemy.BackGlowAlpha = 1f;
        Timeline.Of(enemy).Then(Condense(enemy, 0.4875f)).Run();
    }

    private static bool UpdateNormal_C07(GmEnemy enemy, float elapsed)
    {
        Vector2 pos = enemy.GetHittingCenter();
        Vector2 target = StgKit.GetEnemyTargetUnhittingPos2f();
        if (pos.Y + enemy.Vel.Y < target.Y) return false;

        ((GmEmyBehaviorSimple)enemy.Behavior!).SetUpdateFunction(s_dashSideways_C07);
        enemy.SetVelAndAcc(Vec2f.Zero, Vec2f.Zero);
        enemy.Color = Color4f.Red;
        if (target.Y >= pos.Y) enemy.SetLocalPos2f(pos.X, target.Y);
        Timeline.Of(enemy).RotateTo(target.X < pos.X ? VclMath.kAngle270 : VclMath.kAngle90, 10f).Run();
        return false;
    }

    private static bool DashSideways_C07(GmEnemy enemy, float elapsed)
    {
        if (!enemy.Behavior!.IsEndAction()) return false;
        float side = enemy.Rotation == VclMath.kAngle270 ? -1f : 1f;
        enemy.SetVelAndAcc(3f * side, 0f, 0.5f * Rank * side, 0f);
        enemy.HittingCol = s_slimBody_C07;
        KeepHeading(enemy);
        return false;
    }

    private static void SetupDead_C07(GmEnemy enemy)
    {
        Vector2 pos = enemy.GetGlobalPos2f();
        if (Difficulty < ApDifficulty.kHard || pos.X < 0f || pos.X > StgEnvironment.WorldSizeW) return;
        float reachUp = Difficulty == ApDifficulty.kHard ? 120f : 200f;
        if (StgKit.GetPlayerPos2f().Y >= pos.Y - reachUp) FireAimed(enemy, 4f + 3f * Rank, kEllipse, kPurple);
    }

    // C08 is like C06: ordered by its distance from the ship when the order's first value says so. It may leave a trail,
    // and bursts into a last volley at high difficulties.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_C08 = new(
        SetupAppear_C08, GrowIn, SetupNormal_C08, null, SetupDead_C08, Burst);

    private static void SetupAppear_C08(GmEnemy enemy)
    {
        if (enemy.m_create_spec.m_work0 != 0f)
        {
            Vector2 pos = StgKit.GetEnemyTargetUnhittingPos2f() + enemy.GetGlobalPos2f();
            PlaceAt(enemy, new Vector2(VclMath.Clamp(pos.X, 10f, 310f), VclMath.Clamp(pos.Y, 10f, 470f)));
        }
        SetupRedLook(enemy);
        enemy.BackGlowAlpha = 1f;
        FaceTarget(enemy);
        Timeline.Of(enemy)
            .Then(GetScaleAndColorActionInAppear(
                enemy, 0.75f, new Vector2(0.375f, 0.525f), kFaint, enemy.Color, kSubFaint, enemy.SubColor, 30f))
            .Run();
        enemy.ScaleOrigin = Vec2f.New(0.75f); // it bursts larger than it was
    }

    private static void SetupNormal_C08(GmEnemy enemy) =>
        Timeline.Of(enemy).Wait(By(20f, 0f, 0f, 0f, 0f)).Do(Charge_C08).Run();

    private static void Charge_C08(GmEnemy enemy) => ChargeAhead(enemy, 0.25f, GmBlaType.kC08_00);

    /// <summary>Emitters of the dead stand still, so only what the script fires at once is seen.</summary>
    private static void SetupDead_C08(GmEnemy enemy)
    {
        if (Difficulty < ApDifficulty.kHard || enemy.RunBltEmitterBLA(GmBlaType.kC08_01, repeat: 1) is not { } volley) return;
        float heading = VclMath.Ang2Deg(enemy.Rotation);
        volley.SetDirection(heading, heading);
        volley.Update(0f);
    }

    // C09 is a large one that hovers and fires without end.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_C09 = new(
        SetupAppear_C09, GrowIn, SetupNormal_C09, null, FallApart, Explode);

    private static void SetupAppear_C09(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.Rotation = VclMath.kAngle180;
        enemy.BackGlowAlpha = 1f;
        Timeline.Of(enemy)
            .FadeIn(0.75f, 0.75f, 15f).Meanwhile.MoveBy(0f, 300f, 15f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    private static void SetupNormal_C09(GmEnemy enemy)
    {
        const int endless = BulletEmitterBLA.kEndless;
        Timeline timeline = Timeline.Of(enemy).Wait(10f).Fire(GmBlaType.kC09_00, endless).Wait(120f);
        if (Difficulty >= ApDifficulty.kNormal) timeline = timeline.Fire(GmBlaType.kC09_00, endless);
        if (Difficulty >= ApDifficulty.kHard) timeline = timeline.Fire(GmBlaType.kC09_01, endless);
        timeline.Wait(480f).Do(Leave_C09).Run();
    }

    private static void Leave_C09(GmEnemy enemy) => enemy.SetVelAndAcc(0f, -4f, 0f, -0.2f);

    // What several of them do

    /// <summary>Thickens out of a faint shape of its own colours.</summary>
    private static VclAction Condense(GmEnemy enemy, float scaleFrom)
    {
        return GetScaleAndColorActionInAppear(
            enemy, scaleFrom, 0.45f, Thin(enemy.Color), enemy.Color, Thin(enemy.SubColor), enemy.SubColor, 14f);

        static Color4f Thin(Color4f color) => new(color, color.a * 0.25f);
    }

    private static void FaceTarget(GmEnemy enemy) =>
        enemy.Rotation = StgKit.CalcToEnemyTargetAngle(enemy.GetGlobalPos2f());

    /// <summary>Never quite up the screen.</summary>
    private static bool LookAtTarget(GmEnemy enemy, float elapsed, float rate)
    {
        const int margin = 2048;
        AimBetween(enemy, elapsed, kTurnStep, margin, VclMath.kAngle360 - margin, rate);
        return false;
    }

    private static void KeepHeading(GmEnemy enemy) => ((GmEmyBehaviorSimple)enemy.Behavior!).SetUpdateFunction(null);

    private static void ChargeAhead(GmEnemy enemy, float acceleration, GmBlaType trail)
    {
        Vector2 dir = enemy.GetDir();
        enemy.SetVelAndAcc(dir, dir * acceleration);
        if (enemy.m_create_spec.m_work1 != 0f && Difficulty >= ApDifficulty.kNormal) enemy.RunBltEmitterBLA(trail, repeat: 1);
    }

    private static void DrawSpeedLine(GmEnemy enemy, float x, float y, float frames)
    {
        GmVfx line = GmWorld.Instance.CreateVfx(GmVfxType.kLine, new Vector2(x, y), enemy);
        line.Attr |= StgObject.Attribute.kParentSyncMove | StgObject.Attribute.kNotOutOfRange;
        line.ForceDrawInOutOfRange = true;
        line.Color = new Color4f(1f, 1f, 1f, 0.75f);
        line.Rotation = enemy.Rotation + VclMath.kAngle90;
        line.Vel = new Vector2(0f, 25f);
        line.Scale = new Vector2(3f, 1.5f);
        line.SetLifeTime(frames + 5f);
        line.RunAction(line.ActionScaleTo(6f, 0.25f, frames));
        line.RunAction(line.ActionAlphaTo(0.125f, frames + 5f));
        line.RunAction(VclAction.Sequence(VclAction.Wait(frames), GmAction.StgObjBlock(s_letGoOfLine, line)));
    }

    private static readonly VclActionBlockType<StgObject> s_letGoOfLine = line =>
    {
        line.SetLocalPos(line.GetGlobalPos());
        line.Attr &= ~StgObject.Attribute.kParentSyncMove;
        line.Vel = Vec2f.Zero;
    };
}
