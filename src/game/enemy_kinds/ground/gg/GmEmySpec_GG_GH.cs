/*
 * Builds the behavior tables of guns that ride on a carrier. Small factories such as Gun,
 * SmallGun, LargeGun and BroadGun fill the slots, which come in pairs of setup and update for
 * appearing, normal action, death and disappearing. A setup runs a script or a timeline, and the
 * update beside it moves the gun or gates its fire. The two sides meet in PauseBltEmitter:
 * SetupLook sets it, and each kind of gun has to clear it in its own way before a shot can leave.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;

namespace Quorvane.Game;

/// <summary>
/// Guns that ride on other enemies. The ship passes over them unharmed, and all but the largest fade away with their
/// carrier.
/// </summary>
public static class GmEmySpec_GG_GH
{
    private const float kScale = 0.8f;
    private const float kSmallScale = 0.65f;
    private const float kGlowSize = 80f;
    private const int kGlowSpin = -33;
    /// <summary>
    /// The turning step of FollowShip. The large guns pass their own steps to SwayAndAim.
    /// </summary>
    private const int kAimStep = 96;
    private const int kEndless = BulletEmitterBLA.kEndless;

    /// <summary>
    /// These three must stay above the behavior tables. Static fields are set in textual order, and
    /// FixedGun and FixedSmallGun take the muzzle by value while the tables are built, so a muzzle
    /// declared further down would still be zero.
    /// </summary>
    private static readonly Vector2 kMuzzle = new(0f, -34f);
    private static readonly Vector2 kSideMuzzle = new(0f, -36f);
    private static readonly Vector2 kFarMuzzle = new(0f, -53f);

    private static readonly Color4f GG_kBaseColor = new(0.6f, 0f, 0.8f, 0.3f);
    private static readonly Color4f GG_kSpreadColor = new(0.5448113f, 0f, 0.7264151f, 1f);
    private static readonly Color4f GH_kBaseColor = new(0f, 0.43f, 0.73f, 0.3f);
    private static readonly Color4f GH_kSpreadColor = new(0f, 0.3961249f, 0.6698113f, 1f);

    private static void SetupLook_GG(GmEnemy enemy) => SetupLook(enemy, GG_kBaseColor, GG_kSpreadColor, kScale);

    private static void SetupLook_GH(GmEnemy enemy) => SetupLook(enemy, GH_kBaseColor, GH_kSpreadColor, kSmallScale);

    /// <summary>
    /// Leaves the gun paused. A caller that wants another color, glow or a free emitter has to set
    /// it after this call.
    /// </summary>
    private static void SetupLook(GmEnemy enemy, Color4f color, Color4f spreadColor, float scale)
    {
        enemy.Color = color;
        enemy.SubColor = Color4f.White;
        enemy.SpreadColor = spreadColor;
        ScalePolySprite(enemy, scale);
        // ScaleOrigin is the measure FollowCarrier multiplies, so it must be set together with
        // Scale or the gun would change size when it first follows.
        enemy.Scale = enemy.ScaleOrigin = Vec2f.New(scale);
        enemy.IsHarmless = true;
        enemy.BackGlowAngleVel = kGlowSpin;
        enemy.BackGlowSize = Vec2f.New(kGlowSize);
        enemy.PauseBltEmitter = true;
        enemy.CalcGlobalPos(); // it was made before it was tied to its carrier
    }

    // GG00, GG01, GH00 and GH01 are fixed to their carrier. They fire where it points them, but not low on the screen.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GG00 = FixedGun(GmBlaType.kGG00_00, kMuzzle);
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GG01 = FixedGun(GmBlaType.kGG01_00, kFarMuzzle);
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GH00 = FixedSmallGun(GmBlaType.kGH00_00, kSideMuzzle);
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GH01 = FixedSmallGun(GmBlaType.kGH01_00, kFarMuzzle);

    /// <summary>
    /// The script starts as soon as the normal phase is set up, without a timeline. The gun is
    /// still paused then, and HoldFireBelow is what releases it.
    /// </summary>
    private static GMS_ENEMY_FUNCTIONS FixedGun(GmBlaType script, Vector2 muzzle) =>
        Gun(SetupLook_GG, null, enemy => enemy.RunBltEmitterBLA(script, kEndless, muzzle), HoldFireBelow);

    /// <summary>
    /// Like FixedGun, but the look and the death come from SmallGun.
    /// </summary>
    private static GMS_ENEMY_FUNCTIONS FixedSmallGun(GmBlaType script, Vector2 muzzle) =>
        SmallGun(enemy => enemy.RunBltEmitterBLA(script, kEndless, muzzle), HoldFireBelow);

    private static bool HoldFireBelow(GmEnemy enemy, float elapsed)
    {
        const float lowestToFire = 430f;
        // Written on each update, so the gun falls silent below the line and fires again if it
        // comes back up. At exactly 430 it still fires.
        enemy.PauseBltEmitter = enemy.GetGlobalPos2f().Y > lowestToFire;
        return false;
    }

    // GG04 and GH02 turn to the ship. The order of a GH02 is its place in the row, so that they don't all begin at once.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GG04 = Gun(
        SetupLook_GG, null, enemy => Aim(enemy, 150f, GmBlaType.kGG04_00, kMuzzle), FollowShip);

    /// <summary>
    /// Each place in the row adds 10 frames: place 0 waits 140, place 3 waits 170.
    /// </summary>
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GH02 = SmallGun(
        enemy => Aim(enemy, 140f + 10f * enemy.m_create_spec.m_work0, GmBlaType.kGH02_00, kFarMuzzle), FollowShip);

    private static void Aim(GmEnemy enemy, float wait, GmBlaType script, Vector2 muzzle)
    {
        // FollowShip never touches the flag, so the pause from SetupLook has to be lifted here.
        enemy.PauseBltEmitter = false;
        // Points straight at the ship once; from then on FollowShip turns the gun by limited
        // steps.
        enemy.Rotation = StgKit.CalcToEnemyTargetAngle(enemy.GetGlobalPos2f());
        Timeline.Of(enemy).Wait(wait).Fire(script, kEndless, muzzle).Run();
    }

    private static bool FollowShip(GmEnemy enemy, float elapsed)
    {
        enemy.Rotation = RotateToPlayer(enemy, elapsed, kAimStep);
        return false;
    }

    // GG02 and GG03 turn and shrink with their carrier, wait until it has arrived, and fall silent after a while.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GG02 = Gun(
        SetupAppear_GG02, UpdateAppear_GG02,
        enemy => Timeline.Of(enemy).Wait(5f).Fire(GmBlaType.kGG02_00, kEndless, kMuzzle).Run(), UpdateNormal_GG02);

    /// <summary>
    /// Differs from GG02 only in its script, its longer wait and its muzzle. It appears, follows
    /// and falls silent by the same methods.
    /// </summary>
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GG03 = Gun(
        SetupAppear_GG02, UpdateAppear_GG02,
        enemy => Timeline.Of(enemy).Wait(30f).Fire(GmBlaType.kGG03_00, kEndless, new Vector2(0f, -52f)).Run(),
        UpdateNormal_GG02);

    private static void SetupAppear_GG02(GmEnemy enemy)
    {
        SetupLook_GG(enemy);
        enemy.Color = new Color4f(1f, 0.5f, 0f, 0.5f);
        enemy.SubColor = new Color4f(1f, 1f, 0.25f, 1f);
        // Has to follow SetupLook_GG, which pauses the emitter. UpdateNormal_GG02 only ever sets
        // the flag, it doesn't clear it.
        enemy.PauseBltEmitter = false;
    }

    private static bool UpdateAppear_GG02(GmEnemy enemy, float elapsed)
    {
        const float longestWait = 300f;
        // Runs before the test, so the gun also matches its carrier on the update that ends the
        // wait.
        FollowCarrier(enemy, elapsed);
        // Any state other than the two appearing ones counts as arrived. With no carrier this is
        // false, and the wait ends at a StateTime of 300.
        bool hasArrived = enemy.ParentObj is { } carrier &&
            carrier.Behavior!.State is not (StgObjBehaviorStateType.kWaitAppear or StgObjBehaviorStateType.kAppear);
        return hasArrived || enemy.Behavior!.StateTime >= longestWait;
    }

    private static bool UpdateNormal_GG02(GmEnemy enemy, float elapsed)
    {
        const float fireFrames = 300f;
        // Pausing, not removing, the emitter is enough, since no later step of this phase clears
        // the flag.
        if (enemy.Behavior!.IsBetweenTime(fireFrames)) enemy.PauseBltEmitter = true;
        return FollowCarrier(enemy, elapsed);
    }

    private static bool FollowCarrier(GmEnemy enemy, float elapsed)
    {
        // A gun without a carrier keeps the scale and rotation it had last.
        if (enemy.ParentObj is not { } carrier) return false;
        // Copies the carrier's change in size, not its size: if the carrier is at 0.3 of an
        // original 0.6, a gun of 0.8 shrinks to 0.4.
        enemy.Scale = enemy.ScaleOrigin * (carrier.Scale / carrier.ScaleOrigin);
        enemy.Rotation = carrier.Rotation;
        return false;
    }

    // GG05 and GG07 are large. They slide out of their carrier to where their order says, sway there, and follow the ship
    // heavily. When their carrier dies they fall off and burst by themselves.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GG05 = LargeGun(SetupNormal_GG05, UpdateNormal_GG05);
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GG07 = LargeGun(SetupNormal_GG07, UpdateNormal_GG07);

    /// <summary>
    /// Read only when a setup runs, not while the tables are built, so it may stand below the
    /// tables that lead to it.
    /// </summary>
    private static readonly Vector2 kLargeMuzzle = new(0f, -60f);
    private static readonly Vector2 kBeamMuzzle = new(0f, -110f);

    /// <summary>
    /// Death and disappearing share one kind of explosion, with higher limits for the gun's own
    /// death (120 and 140) than for the loss of its carrier (70 and 90).
    /// </summary>
    private static GMS_ENEMY_FUNCTIONS LargeGun(GmEmyBehaviorSetupFunc fire, GmEmyBehaviorUpdateFunc update) => new(
        SetupAppear_GG05, GrowIn, fire, update,
        SetupDead_GG05, (enemy, elapsed) => UpdateDeadExplosion(enemy, elapsed, 120f, 140f),
        FallOff, (enemy, elapsed) => UpdateDeadExplosion(enemy, elapsed, 70f, 90f));

    private static void SetupAppear_GG05(GmEnemy enemy)
    {
        const float usualScale = 0.5f;
        ref GMS_ENEMY_CREATE_SPEC order = ref enemy.m_create_spec;
        SetupLook_GG(enemy);
        enemy.Rotation = VclMath.kAngle180;
        // Lifts the pause set by SetupLook_GG. SwayAndAim doesn't deal with the flag, so it would
        // otherwise last.
        enemy.PauseBltEmitter = false;
        enemy.BackGlowOffsetPos = new Vector2(0f, 40f);
        enemy.BackGlowSize = Vec2f.New(180f);
        // Growing and sliding run side by side for 60 frames. The order gives the way in m_work0
        // and m_work1 and the scale in m_work2, where 0 means the usual 0.5.
        Timeline.Of(enemy)
            .FadeIn(0.02f, order.m_work2 == 0f ? usualScale : order.m_work2, 60f)
            .Meanwhile.MoveBy(order.m_work0, order.m_work1, 60f)
            .Run();
    }

    /// <summary>
    /// The waits are there at every difficulty, only the shots are conditional. Below normal the
    /// endless GG05_00 is all that fires; at normal the last GG05_01 runs once, from hard on
    /// without end.
    /// </summary>
    private static void SetupNormal_GG05(GmEnemy enemy)
    {
        bool isNormal = Difficulty >= ApDifficulty.kNormal;
        bool isHard = Difficulty >= ApDifficulty.kHard;
        Timeline.Of(enemy)
            .Wait(30f).FireIf(isHard, GmBlaType.kGG05_00, muzzle: kLargeMuzzle)
            .Wait(90f).FireIf(isNormal, GmBlaType.kGG05_01, muzzle: kLargeMuzzle)
            .Wait(180f).Fire(GmBlaType.kGG05_00, kEndless, kLargeMuzzle)
            .Wait(240f).FireIf(isNormal, GmBlaType.kGG05_01, isHard ? kEndless : 1, kLargeMuzzle)
            .Run();
    }

    /// <summary>
    /// m_work3 delays the whole series, so guns with different orders can fire in turn. Two fans
    /// and one beam come first, then the fans and later the beam repeat without end.
    /// </summary>
    private static void SetupNormal_GG07(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(enemy.m_create_spec.m_work3)
        .Fire(GmBlaType.kGG07_01, muzzle: kLargeMuzzle)
        .Wait(120f)
        .Fire(GmBlaType.kGG07_01, muzzle: kLargeMuzzle)
        .Wait(240f)
        .Fire(GmBlaType.kGG07_00, muzzle: kBeamMuzzle)
        .Wait(300f)
        .Fire(GmBlaType.kGG07_01, kEndless, kLargeMuzzle)
        .Wait(300f)
        .Fire(GmBlaType.kGG07_00, kEndless, kBeamMuzzle)
        .Run();

    private static bool UpdateNormal_GG05(GmEnemy enemy, float elapsed) => SwayAndAim(enemy, elapsed, 6144);

    /// <summary>A gun with a beam turns slowly.</summary>
    private static bool UpdateNormal_GG07(GmEnemy enemy, float elapsed) =>
        SwayAndAim(enemy, elapsed, enemy.BeamCount != 0 ? 128 : 6144);

    /// <summary>
    /// Shared by both large guns; step is the turning step handed to RotateToPlayer. GG07 drops it
    /// from 6144 to 128, a 48th, while it has a beam.
    /// </summary>
    private static bool SwayAndAim(GmEnemy enemy, float elapsed, int step)
    {
        // Added to the position on each update, so 0.4 is the greatest speed and not the width of
        // the sway. The phase starts at 0 with the state, so the gun sets off without a jerk.
        float sway = -0.4f * VclMath.Sin((int)(enemy.Behavior!.StateTime * 440f)) * elapsed;
        enemy.SetLocalPos2f(enemy.GetLocalPos2f() + new Vector2(0f, sway));
        // Moves only part of the way to the angle RotateToPlayer returns, at a rate of 0.05, which
        // gives the heavy lag.
        enemy.Rotation = (int)GeUtility.InterpolationRateInFrameFloat(
            enemy.Rotation, RotateToPlayer(enemy, elapsed, step), 0.05f, elapsed);
        return false;
    }

    private static void SetupDead_GG05(GmEnemy enemy)
    {
        // Parting comes first, then the old shots become items, and only then is the ring fired,
        // so that its shots aren't turned as well.
        FallOff(enemy);
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
        if (Difficulty < ApDifficulty.kHard) return;
        // Grows with Rank and drops the fraction: 0 gives 16 shots, 0.5 gives 30.
        int shots = (int)(16f + 28f * Rank);
        FireRing(enemy, shots, 0, 1.5f, GmEmyBltAppearanceType.kEllipseFat, GmEmyBltColorType.kPurple);
    }

    /// <summary>It and its carrier part in the air.</summary>
    private static void FallOff(GmEnemy enemy)
    {
        LeaveCarrier(enemy);
        // Endless scripts may still be running at this point; the pause keeps the falling gun from
        // firing them.
        enemy.PauseBltEmitter = true;
        Tumble(enemy);
    }

    // GG06 and GG08 are broad guns that turn with their carrier and fire already as they grow.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GG06 = BroadGun(
        enemy => SetupAppear_GG06(enemy, GmBlaType.kGG06_01, kLargeMuzzle), SetupNormal_GG06);

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GG08 = BroadGun(
        enemy => SetupAppear_GG06(enemy, GmBlaType.kGG08_00, kMuzzle_GG08),
        enemy => Timeline.Of(enemy).Wait(360f).Fire(GmBlaType.kGG08_00, kEndless, kMuzzle_GG08).Run());

    private static readonly Vector2 kMuzzle_GG08 = new(0f, -40f);

    /// <summary>
    /// FollowCarrier serves only the normal phase. While the gun grows, GrowIn and the timeline of
    /// its setup are in charge.
    /// </summary>
    private static GMS_ENEMY_FUNCTIONS BroadGun(GmEmyBehaviorSetupFunc appear, GmEmyBehaviorSetupFunc fire) => new(
        appear, GrowIn, fire, FollowCarrier, SetupDead_GG06, ExplodeSoon, FadeAway, UpdateDeadPatternAlpha);

    private static void SetupAppear_GG06(GmEnemy enemy, GmBlaType script, Vector2 muzzle)
    {
        SetupLook_GG(enemy);
        enemy.SubColor = new Color4f(0f, 1f, 0.77f, 1f);
        enemy.Rotation = VclMath.kAngle180;
        // Must come after SetupLook_GG and holds for the gun's later scripts too, as FollowCarrier
        // leaves the flag alone.
        enemy.PauseBltEmitter = false;
        enemy.RunBltEmitterBLA(script, 1, muzzle);
        Timeline.Of(enemy).FadeIn(0.6f, 0.75f, 60f).Run();
    }

    /// <summary>
    /// Below normal only the two GG06_01 steps at the end fire, after all the waits before them.
    /// The endless GG06_00 needs normal, its early run hard.
    /// </summary>
    private static void SetupNormal_GG06(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(120f).FireIf(Difficulty >= ApDifficulty.kHard, GmBlaType.kGG06_00, muzzle: kLargeMuzzle)
        .Wait(200f).FireIf(Difficulty >= ApDifficulty.kNormal, GmBlaType.kGG06_00, kEndless, kLargeMuzzle)
        .Wait(220f).Fire(GmBlaType.kGG06_01, muzzle: kLargeMuzzle)
        .Wait(420f).Fire(GmBlaType.kGG06_01, muzzle: kLargeMuzzle)
        .Run();

    private static void SetupDead_GG06(GmEnemy enemy)
    {
        BreakOff(enemy);
        TurnShotsIntoItems(enemy, isAll: false, withFlash: false);
    }

    // What several of them do

    private static bool ExplodeSoon(GmEnemy enemy, float elapsed) => UpdateDeadExplosion(enemy, elapsed, 60f, 80f);

    /// <summary>
    /// For guns that tumble when shot down. A null updateAppear is for those that have nothing to
    /// do while appearing.
    /// </summary>
    private static GMS_ENEMY_FUNCTIONS Gun(
        GmEmyBehaviorSetupFunc appear, GmEmyBehaviorUpdateFunc? updateAppear, GmEmyBehaviorSetupFunc fire,
        GmEmyBehaviorUpdateFunc update) =>
        new(appear, updateAppear, fire, update, BreakOff, ExplodeSoon, FadeAway, UpdateDeadPatternAlpha);

    /// <summary>
    /// Small guns don't tumble: their death is a flash followed by Burst, where Gun uses BreakOff
    /// and ExplodeSoon.
    /// </summary>
    private static GMS_ENEMY_FUNCTIONS SmallGun(GmEmyBehaviorSetupFunc fire, GmEmyBehaviorUpdateFunc update) =>
        new(SetupLook_GH, null, fire, update, Flash, Burst, FadeAway, UpdateDeadPatternAlpha);

    private static void BreakOff(GmEnemy enemy)
    {
        Tumble(enemy);
        Flash(enemy);
    }

    private static void Tumble(GmEnemy enemy) => FallAside(enemy, 8, 0.005f, 0.007f);

    private static void Flash(GmEnemy enemy)
    {
        GmWorld.Instance.CreateVfx(GmVfxType.kLineCircleCloseS, enemy.GetGlobalPos2f());
        GmWorld.Instance.CreateVfx(GmVfxType.kCircleReverseS, enemy.GetGlobalPos2f());
    }

    /// <summary>
    /// Only starts the effect at the gun's place; the fading itself is left to
    /// UpdateDeadPatternAlpha in the slot after it.
    /// </summary>
    private static void FadeAway(GmEnemy enemy) =>
        GmWorld.Instance.CreateVfx(GmVfxType.kLineCircleS, enemy.GetGlobalPos2f());
}
