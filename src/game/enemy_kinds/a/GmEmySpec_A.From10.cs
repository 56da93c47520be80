/*
 * Defines ten small enemies, each as a table of functions for its appear, normal and dead states.
 * The setups mostly start a Timeline that carries out timed steps by itself, while the update
 * functions steer on each call and return whether the state is over. Numbers in m_create_spec,
 * where an enemy reads them, choose its speed, mode or generation. A14 and A15 also keep a flag
 * holder in UserData, shared with their bullet engine from FireHeldShots until DropHolder.
 */
using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

// A10 to A19: those that carry scripts, and some whose shots outlive them.
public static partial class GmEmySpec_A
{
    /// <summary>
    /// One delegate for all enemies, which FireHeldShots adds to OnTearDown.
    /// </summary>
    private static readonly Action<GmEnemy> s_dropHolder = DropHolder;

    // A10 glows red. It drops in, fires its script and leaves; all shots on the screen end with it.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A10 = new(
        SetupAppear_A10, GrowIn, SetupNormal_A10, null, SetupDead_A10, Burst);

    private static void SetupAppear_A10(GmEnemy enemy)
    {
        // The look comes first, so that the red glow and the damage colours set below are the last
        // word.
        SetupLook(enemy);
        enemy.BackGlowAlpha = 1f;
        enemy.SubColor = Color4f.Red;
        enemy.DamageColor = Color4f.Black;
        enemy.DamageSubColor = kDarkRed;
        Timeline.Of(enemy)
            .FadeIn(0.56f, 0.24f, 40f).Meanwhile.MoveBy(0f, 200f, 40f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    private static void SetupNormal_A10(GmEnemy enemy) =>
        Timeline.Of(enemy).Fire(GmBlaType.kA10_00).Wait(240f).Do(Leave_A10).Run();

    private static void SetupDead_A10(GmEnemy enemy)
    {
        PlayQuantizedDestroyedMSe();
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
    }

    private static void Leave_A10(GmEnemy enemy) => Leave(enemy, 0f, -0.2f);

    // A11 dives like A00 and fires its script on the way.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A11 = new(
        SetupAppear_A11, GrowIn, SetupNormal_A11, UpdateNormal_A00, update_dead: Burst);

    private static void SetupAppear_A11(GmEnemy enemy) => Dive(enemy, 0.28f);

    private static void SetupNormal_A11(GmEnemy enemy) => enemy.RunBltEmitterBLA(GmBlaType.kA11_00, repeat: 1);

    // A12 drifts at the speed that its order gives, and falls into four when it is shot; each of those does so once more.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A12 = new(
        SetupAppear_A12, GrowIn, SetupNormal_A12, null, SetupDead_A12, Burst);

    private static void SetupAppear_A12(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.SetupLifeInChapter();
        Timeline.Of(enemy).FadeIn(0.8f, 0.24f, 20f).Run();
        // The first two numbers of the order are the velocity, which is how SetupDead_A12 sends
        // its pieces four ways.
        enemy.Vel = new Vector2(enemy.m_create_spec.m_work0, enemy.m_create_spec.m_work1);
    }

    private static void SetupNormal_A12(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(By(30f, 30f, 0f, 0f, 0f))
        .Fire(GmBlaType.kA12_00)
        .Wait(180f)
        .Do(Leave_A12)
        .HoldFire()
        .Run();

    /// <summary>
    /// The third number of the order counts generations. A first enemy with 0 leaves four with 1,
    /// each of those leaves four with 2, and these exceed lastToSplit: 1 + 4 + 16 = 21 enemies at
    /// most. Raising the limit by one would add 64.
    /// </summary>
    private static void SetupDead_A12(GmEnemy enemy)
    {
        const float lastToSplit = 1f;
        const float speed = 0.5f;
        float generation = enemy.m_create_spec.m_work2;
        if (generation > lastToSplit) return;
        Split(speed, 0f);
        Split(-speed, 0f);
        Split(0f, speed);
        Split(0f, -speed);

        void Split(float velX, float velY) => Spawn(
            GmEnemyType.kA12, enemy.GetGlobalPos2f(),
            new GmEnemyCreateSpecWork(velX, velY, generation + 1f));
    }

    /// <summary>
    /// Leaves across the centre line, towards the far side; exactly on the line it goes left.
    /// </summary>
    private static void Leave_A12(GmEnemy enemy) =>
        Leave(enemy, enemy.GetGlobalPos2f().X < StgEnvironment.WorldCenterX ? 0.1f : -0.1f, -0.3f);

    // A13 is an A00 with one late shot.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A13 = new(
        SetupAppear_A13, GrowIn, SetupNormal_A13, UpdateNormal_A00, update_dead: Burst);

    private static void SetupAppear_A13(GmEnemy enemy)
    {
        SetupAppear_A00(enemy);
        enemy.BackGlowAlpha = 1f;
    }

    private static void SetupNormal_A13(GmEnemy enemy)
    {
        // Below normal no timeline is started, so this enemy never fires there.
        if (Difficulty >= ApDifficulty.kNormal) Timeline.Of(enemy).Wait(7f).Do(Fire_A13).Run();
    }

    private static void Fire_A13(GmEnemy enemy) => FireAimed(enemy, 1f + 2f * Rank, kEllipse, kMagenta);

    // A14's shots hang in the air until it is destroyed. It dives, or hovers and then jumps when its order gives a number.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A14 = new(
        SetupAppear_A14, GrowIn, SetupNormal_A14, UpdateNormal_A14, ReleaseShots, Burst);

    private static void SetupAppear_A14(GmEnemy enemy)
    {
        // A diving enemy must return here, since Dive takes the place of both the look and the
        // fade below.
        if (!IsHovering_A14(enemy))
        {
            Dive(enemy, 0.32f);
            return;
        }
        SetupLook(enemy);
        Timeline.Of(enemy).FadeIn(0.8f, 0.32f, 15f).Run();
    }

    private static void SetupNormal_A14(GmEnemy enemy)
    {
        // Both modes fire the held script; only the hovering one gets the jump, 90 frames later.
        FireHeldShots(enemy, GmBlaType.kA14_00);
        if (IsHovering_A14(enemy)) Timeline.Of(enemy).Wait(90f).Do(Jump_A14).Run();
    }

    /// <summary>
    /// While hovering, the left side is false and the dive is never updated, which leaves the
    /// movement to Jump_A14. Otherwise A00's result passes through.
    /// </summary>
    private static bool UpdateNormal_A14(GmEnemy enemy, float elapsed) =>
        !IsHovering_A14(enemy) && UpdateNormal_A00(enemy, elapsed);

    /// <summary>
    /// Up is negative. The pull of 0.3 cancels the speed of -4 after about 13 frames, then the
    /// enemy falls.
    /// </summary>
    private static void Jump_A14(GmEnemy enemy) => enemy.SetVelAndAcc(0f, -4f, 0f, 0.3f);

    private static bool IsHovering_A14(GmEnemy enemy) => enemy.m_create_spec.m_work0 != 0f;

    // A15 is the larger A14, and always dives.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A15 = new(
        SetupAppear_A15, GrowIn, SetupNormal_A15, UpdateNormal_A00, ReleaseShots, Burst);

    private static void SetupAppear_A15(GmEnemy enemy) => Dive(enemy, 0.4f);

    private static void SetupNormal_A15(GmEnemy enemy) => FireHeldShots(enemy, GmBlaType.kA15_00);

    // A16 climbs from below, swings to the other side and lets go four A17.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A16 = new(
        SetupAppear_A16, GrowIn, SetupNormal_A16, update_dead: Burst);

    private static void SetupAppear_A16(GmEnemy enemy)
    {
        SetupLook(enemy);
        // A timeline of its own, so that its wait delays only the sideways swing and not the
        // climb. 20 + 40 frames end together with the 60 of the climb.
        Timeline swing = Timeline.Of(enemy).Wait(20f).MoveBy(230f * Side(enemy), 0f, 40f, VclActionTimingMode.kEaseInEaseOut);
        Timeline.Of(enemy)
            .Appear(0.8f, 0.28f, 15f)
            .Meanwhile.Then(swing)
            .Meanwhile.MoveBy(0f, -550f, 60f, VclActionTimingMode.kEaseOut)
            .Run();
    }

    private static void SetupNormal_A16(GmEnemy enemy)
    {
        SetSize(enemy, 0.36f);
        // The escorts are let go on entering the normal state, 20 frames before the first shot.
        ReleaseEscorts(enemy, GmEnemyType.kA17, 4, radius: 40f);
        Timeline.Of(enemy).Wait(20f).Fire(GmBlaType.kA16_00, repeat: By(1, 1, 2, 2, 2)).Wait(220f).Do(Leave_A16).Run();
    }

    /// <summary>
    /// Leaves by the side it is on, the reverse of A12; exactly on the centre line it goes right.
    /// </summary>
    private static void Leave_A16(GmEnemy enemy) =>
        Leave(enemy, enemy.GetGlobalPos2f().X < StgEnvironment.WorldCenterX ? -0.5f : 0.5f, -0.4f);

    // A17 circles like A08, but its circle breathes.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A17 = new(
        SetupAppear_A08, UpdateAppear_A17, SetupNormal_A17, UpdateNormal_A17, update_dead: Burst);

    /// <summary>
    /// While GrowIn returns false the right side runs and moves the enemy on its circle.
    /// UpdateNormal_A17 always returns false, so only GrowIn can end the state.
    /// </summary>
    private static bool UpdateAppear_A17(GmEnemy enemy, float elapsed) =>
        GrowIn(enemy, elapsed) || UpdateNormal_A17(enemy, elapsed);

    /// <summary>
    /// The script is fired twice: at once, and again as the enemy breaks away after 200 frames.
    /// </summary>
    private static void SetupNormal_A17(GmEnemy enemy) => Timeline.Of(enemy)
        .Fire(GmBlaType.kA17_00)
        .Wait(200f)
        .Do(BreakAway_A08)
        .Fire(GmBlaType.kA17_00)
        .Run();

    private static bool UpdateNormal_A17(GmEnemy enemy, float elapsed)
    {
        // The circle holds only while there is no velocity; once the enemy has one, Orbit must not
        // pull it back.
        if (!enemy.Vel.IsZero()) return false;
        // Swings between 0.5 and 0.75. TotalTime is used instead of StateTime because both the
        // appear and the normal state call this, and the breath should not restart between them.
        float breath = 0.625f + 0.125f * VclMath.Cos((int)(307f * enemy.Behavior!.TotalTime));
        enemy.Rotation = Orbit(enemy, growFrames: 30f, breath) + VclMath.kAngle90;
        return false;
    }

    // A18 fires from where it was put and leaves.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A18 = new(
        SetupAppear_A18, GrowIn, SetupNormal_A18, update_dead: Burst);

    private static void SetupAppear_A18(GmEnemy enemy)
    {
        SetupLook(enemy);
        Timeline.Of(enemy).FadeIn(0.8f, 0.32f, 30f).Run();
    }

    private static void SetupNormal_A18(GmEnemy enemy) =>
        Timeline.Of(enemy).Fire(GmBlaType.kA18_00).Wait(182f).LeaveUp().Run();

    // A19 weaves and fires double fans while it is high on the screen.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A19 = new(
        SetupAppear_A19, UpdateAppear_A19, SetupNormal_A19, UpdateNormal_A19, update_dead: Burst);

    private static void SetupAppear_A19(GmEnemy enemy)
    {
        // Prepares the weaving that UpdateAppear_A19 and UpdateNormal_A19 both advance, so it has
        // to come before either.
        SetupSinMove(enemy);
        SetupLook(enemy);
        SetSize(enemy, 0.28f);
    }

    private static bool UpdateAppear_A19(GmEnemy enemy, float elapsed)
    {
        // On the update that ends the growth the weaving is not advanced; UpdateNormal_A19 takes
        // it up from there.
        if (GrowIn(enemy, elapsed)) return true;
        UpdateSinMove(enemy, elapsed);
        return false;
    }

    /// <summary>
    /// The two volleys come 40 and 80 frames into the state, unless the enemy has sunk too low by
    /// then.
    /// </summary>
    private static void SetupNormal_A19(GmEnemy enemy) =>
        Timeline.Of(enemy).Wait(40f).Do(Fire_A19).Wait(40f).Do(Fire_A19).Run();

    private static bool UpdateNormal_A19(GmEnemy enemy, float elapsed)
    {
        // Moves first, so that the height is judged at the new position.
        UpdateSinMove(enemy, elapsed);
        FallSilentWhenLow(enemy);
        return false;
    }

    private static void Fire_A19(GmEnemy enemy)
    {
        // The fans are fired directly and not by a script, so the pause set by FallSilentWhenLow
        // has to be asked for here.
        if (enemy.PauseBltEmitter) return;
        int shots = By(3, 3, 5, 7, 7);
        float speed = 3f + Rank;
        // The two fans share count and speed and differ only in the third argument, 2048 against
        // 1792.
        FireAimedFan(enemy, shots, 2048, speed, kTriangle, kMagenta);
        FireAimedFan(enemy, shots, 1792, speed, kTriangle, kMagenta);
    }

    // What several of them do

    /// <summary>For good, even if it flies up again.</summary>
    private static void FallSilentWhenLow(GmEnemy enemy)
    {
        const float lowestToFire = 330f;
        // Exactly 330 already silences it. The flag is only ever set here and not cleared when the
        // enemy rises, which makes the silence last.
        if (enemy.GetGlobalPos2f().Y >= lowestToFire) enemy.PauseBltEmitter = true;
    }

    /// <summary>The script's shots wait for a flag, which is set when the enemy is destroyed.</summary>
    private static void FireHeldShots(GmEnemy enemy, GmBlaType script)
    {
        // Without a running engine there is nothing to hold back: UserData stays as it was and no
        // handler is added.
        if (enemy.RunBltEmitterBLA(script, repeat: 1)?.Engine is not { } engine) return;
        BulletEngine.WaitFlagHolder holder = BulletEngine.GetWaitFlagHolderObj();
        engine.WaitFlagHolderObj = holder;
        // Engine and enemy now share one holder, and the enemy has to give it back. The handler
        // covers an enemy that goes without being destroyed, when ReleaseShots does not run.
        enemy.UserData = holder;
        enemy.OnTearDown += s_dropHolder;
    }

    private static void ReleaseShots(GmEnemy enemy)
    {
        // The flag must be set before DropHolder tears the holder down and forgets it, or the
        // waiting shots would not get their signal.
        if (enemy.UserData is BulletEngine.WaitFlagHolder holder) holder.m_wait_flag = 1;
        DropHolder(enemy);
    }

    private static void DropHolder(GmEnemy enemy)
    {
        (enemy.UserData as BulletEngine.WaitFlagHolder)?.TearDown();
        // Clearing the reference lets this run twice, from ReleaseShots and later from OnTearDown:
        // the second call finds null and tears nothing down.
        enemy.UserData = null;
    }
}
