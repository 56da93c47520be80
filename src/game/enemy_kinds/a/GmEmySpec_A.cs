using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>The small spinning fighters, the most numerous enemies of all.</summary>
public static partial class GmEmySpec_A
{
    private const int kSpin = 801;
    private const int kFastSpin = 1553;
    private const float kGlow = 0.25f;
    private const int kGlowAngle = VclMath.kAngle360 / 12;

    private static readonly Color4f kSpreadColor = new(0.62f, 0f, 0f, 1f);
    private static readonly Color4f kDarkRed = new(0.5f, 0f, 0f, 1f);

    private static void SetupLook(GmEnemy enemy)
    {
        enemy.RotationVel = kSpin;
        enemy.Color = GmEmySpecDef.kGmEmyBaseColor;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = kSpreadColor;
        enemy.BackGlowAlpha = kGlow;
        enemy.BackGlowAngle = kGlowAngle;
    }

    // A00 dives and homes in on the ship. At high difficulties it fires twice on its way.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A00 = new(
        SetupAppear_A00, GrowIn, SetupNormal_A00, UpdateNormal_A00, update_dead: Burst);

    private static void SetupAppear_A00(GmEnemy enemy) => Dive(enemy, 0.24f);

    private static void SetupNormal_A00(GmEnemy enemy)
    {
        if (Difficulty < ApDifficulty.kHard || !IsInWidth(enemy)) return;
        Timeline.Of(enemy).Wait(5f).Do(Fire_A00).Wait(7f).Do(Fire_A00).Run();
    }

    private static bool UpdateNormal_A00(GmEnemy enemy, float elapsed)
    {
        if (enemy.Behavior!.StateTime <= By(30f, 30f, 180f, 180f, 180f)) Home(enemy, elapsed, 5f);
        return false;
    }

    private static void Fire_A00(GmEnemy enemy) =>
        FireAimed(enemy, (2f + 3f * Rank) * By(1f, 1f, 1f, 1.3f, 1.3f), kKome, kMagenta);

    // A01 drops in, fires up to twice and leaves. Its order can hold back the second shot (1) or both (2).

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A01 = new(
        SetupAppear_A01, GrowIn, SetupNormal_A01, update_dead: Burst);

    private static void SetupAppear_A01(GmEnemy enemy)
    {
        SetupLook(enemy);
        Timeline.Of(enemy)
            .FadeIn(0.56f, 0.24f, 40f).Meanwhile.MoveBy(0f, 150f, 40f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    private static void SetupNormal_A01(GmEnemy enemy)
    {
        float held = enemy.m_create_spec.m_work0;
        Timeline.Of(enemy)
            .Wait(By(10f, 10f, 2f, 0f, 0f))
            .DoIf(held <= 1f, Fire_A01)
            .Wait(30f)
            .DoIf(held == 0f && Difficulty >= ApDifficulty.kNormal, Fire_A01)
            .Wait(30f)
            .LeaveUp()
            .Run();
    }

    private static void Fire_A01(GmEnemy enemy)
    {
        float speed = 2f + 2f * Rank;
        if (IsTrueChapterOrChallenge) speed += 1f;
        else if (IsExtraMode) speed += Rank;
        FireAimed(enemy, speed * By(1f, 1f, 1f, 1.15f, 1.15f), kKome, kMagenta);
    }

    // A02 is larger. It stays for its scripts, and its wreck takes the shots with it at high difficulties.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A02 = new(
        SetupAppear_A02, GrowIn, SetupNormal_A02, null, SetupDead_A02, UpdateDead_A02);

    private static void SetupAppear_A02(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.BackGlowAlpha = 0.75f;
        Timeline.Of(enemy).FadeIn(1.2f, 0.48f, 60f).Run();
    }

    private static void SetupNormal_A02(GmEnemy enemy)
    {
        bool isHard = Difficulty >= ApDifficulty.kHard;
        float delay = isHard ? 5f : 80f - 40f * Rank;
        if (IsTrueChapterOrChallenge) delay *= 0.5f;
        else if (IsExtraMode) delay *= 1f - 0.5f * Rank;

        Timeline timeline = Timeline.Of(enemy).Wait(delay);
        timeline = isHard ? timeline.Fire(GmBlaType.kA02_2).Wait(120f) : timeline.Fire(GmBlaType.kA02_0);
        timeline = timeline.Wait(120f);
        if (Difficulty >= ApDifficulty.kNormal) timeline = timeline.Fire(GmBlaType.kA02_1);
        timeline.LeaveUp().Run();
    }

    private static void SetupDead_A02(GmEnemy enemy)
    {
        FallAside(enemy, 8, 0.003f, 0.005f);
        if (Difficulty < ApDifficulty.kHard) return;
        TurnShotsIntoItems(enemy, isAll: true, withFlash: false);
        StgKit.VanishEnemyBulletAll(enemy, isForce: true);
    }

    private static bool UpdateDead_A02(GmEnemy enemy, float elapsed) => UpdateDeadExplosionSmall(enemy, elapsed, 30f, 50f);

    // A03 glides along its heading and sways to the side that its order gives.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A03 = new(
        SetupAppear_A03, UpdateAppear_A03, SetupNormal_A03, UpdateNormal_A03, SetupDead_A03, UpdateDead_A03);

    private static void SetupAppear_A03(GmEnemy enemy)
    {
        enemy.Vel = StgObject.RotationToVec(VclMath.Deg2Ang(enemy.m_create_spec.m_work0), 2f);
        SetupLook(enemy);
        enemy.RotationVel = -kSpin;
        enemy.Color = new Color4f(0.75f, 1f, 0f, 1f);
        enemy.BackGlowAlpha = 1f;
        Timeline.Of(enemy).FadeIn(0.8f, 0.4f, 20f).Run();
    }

    private static bool UpdateAppear_A03(GmEnemy enemy, float elapsed) =>
        GrowIn(enemy, elapsed) || UpdateNormal_A03(enemy, elapsed);

    private static void SetupNormal_A03(GmEnemy enemy) =>
        Timeline.Of(enemy).Wait(Difficulty <= ApDifficulty.kNormal ? 80f - 40f * Rank : 1f).Fire(GmBlaType.kA03).Run();

    private static bool UpdateNormal_A03(GmEnemy enemy, float elapsed)
    {
        Vector2 side = Vec2f.GetOrthogonal(enemy.Vel.X, enemy.Vel.Y);
        Vec2f.Normalize(ref side);
        if (enemy.m_create_spec.m_work1 != 0f) side = -side;
        float sway = 3f * VclMath.Cos((int)(600f * enemy.Behavior!.TotalTime)) * elapsed;
        enemy.SetLocalPos2f(enemy.GetLocalPos2f() + side * sway);
        return false;
    }

    private static void SetupDead_A03(GmEnemy enemy)
    {
        enemy.Acc = new Vector2(0f, 0.01f);
        enemy.RotationVel = 64;
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
    }

    private static bool UpdateDead_A03(GmEnemy enemy, float elapsed) => UpdateDeadExplosionSmall(enemy, elapsed, 90f, 110f);

    // A04 drops in and creeps toward the ship while its script runs.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A04 = new(
        SetupAppear_A04, GrowIn, SetupNormal_A04, UpdateNormal_A04, update_dead: Burst);

    private static void SetupAppear_A04(GmEnemy enemy)
    {
        SetupLook(enemy);
        Timeline.Of(enemy)
            .Appear(0.8f, 0.32f, 40f).Meanwhile.MoveBy(0f, 200f, 40f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    private static void SetupNormal_A04(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(By(20f, 20f, 0f, 0f, 0f))
        .Fire(GmBlaType.kA04)
        .Wait(By(160f, 160f, 180f, 180f, 180f))
        .LeaveUp()
        .Run();

    private static bool UpdateNormal_A04(GmEnemy enemy, float elapsed) => Creep(enemy, 0.5f);

    // A05 does the same, but fires without end at higher difficulties, and swerves off to the nearer side.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A05 = new(
        SetupAppear_A05, GrowIn, SetupNormal_A05, UpdateNormal_A05, update_dead: Burst);

    private static void SetupAppear_A05(GmEnemy enemy)
    {
        if (IsPreChapter) enemy.ReviveWithLife(enemy.LifeMax * 0.5f, enemy.LifeMax * 0.5f);
        SetupLook(enemy);
        Timeline.Of(enemy).FadeIn(0.8f, 0.2f, 15f).Run();
    }

    private static void SetupNormal_A05(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(By(40f, 40f, 0f, 0f, 0f))
        .Fire(GmBlaType.kA05, repeat: By(2, 2, -1, -1, -1))
        .Wait(By(80f, 80f, 120f, 120f, 120f))
        .Do(Leave_A05)
        .Run();

    private static bool UpdateNormal_A05(GmEnemy enemy, float elapsed) => Creep(enemy, 0.35f);

    private static void Leave_A05(GmEnemy enemy)
    {
        bool isLeft = enemy.GetGlobalPos2f().X < StgEnvironment.WorldCenterX;
        enemy.Acc = new Vector2(isLeft ? -0.5f : 0.5f, -0.25f);
        enemy.IsHarmless = true;
        enemy.RemoveBltEmitterAll();
    }

    // A06 circles about a point that homes in on the ship. It holds its fire while it is low on the screen.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A06 = new(
        SetupAppear_A06, UpdateAppear_A06, null, UpdateNormal_A06, update_dead: Burst);

    private static void SetupAppear_A06(GmEnemy enemy)
    {
        enemy.GetWork().m_data_p2f_0 = enemy.GetGlobalPos2f();
        SetupLook(enemy);
        enemy.RotationVel = kFastSpin;
        enemy.Vel = new Vector2(0f, 2f);
        enemy.SubColor = Color4f.Black;
        enemy.DamageColor = Color4f.Black;
        enemy.DamageSubColor = kDarkRed;
        Timeline.Of(enemy).FadeIn(0.8f, 0.6f, 30f).Run();
        enemy.RunBltEmitterBLA(GmBlaType.kA06_00, repeat: 1);
    }

    private static bool UpdateAppear_A06(GmEnemy enemy, float elapsed) =>
        GrowIn(enemy, elapsed) || UpdateNormal_A06(enemy, elapsed);

    private static bool UpdateNormal_A06(GmEnemy enemy, float elapsed)
    {
        const float lowestToFire = 360f;
        ref Vector2 center = ref enemy.GetWork().m_data_p2f_0;
        center += enemy.Vel * elapsed;
        Vector2 pos = center + Vec2f.MakeVector((int)(1587f * enemy.Behavior!.TotalTime), 20f);
        enemy.SetLocalPos2f(pos);
        enemy.PauseBltEmitter = pos.Y > lowestToFire;
        if (enemy.Behavior.StateTime <= 180f) Home(enemy, elapsed, 2f);
        return false;
    }

    // A07 carries a ring of twelve A08 and lets them go.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A07 = new(
        SetupAppear_A07, GrowIn, SetupNormal_A07, null, SetupDead_A07, UpdateDead_A07);

    private static void SetupAppear_A07(GmEnemy enemy)
    {
        SetupLook(enemy);
        Timeline.Of(enemy).FadeIn(1.2f, 0.6f, 60f).Run();
    }

    private static void SetupNormal_A07(GmEnemy enemy)
    {
        ReleaseEscorts(enemy, GmEnemyType.kA08, 12, radius: 60f);
        Timeline.Of(enemy).Wait(15f).Fire(GmBlaType.kA07_00, repeat: By(1, 1, 3, 3, 3)).Wait(220f).Do(FloatUp).Run();
    }

    private static void SetupDead_A07(GmEnemy enemy)
    {
        FallAside(enemy, 8, 0.005f, 0.007f);
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
    }

    private static bool UpdateDead_A07(GmEnemy enemy, float elapsed) => UpdateDeadExplosionSmall(enemy, elapsed, 50f, 70f);

    // A08 circles about the place where it came out, facing outward, and then breaks away. Its order gives the radius,
    // the angle to begin at and the angle of a frame.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A08 = new(
        SetupAppear_A08, UpdateAppear_A08, SetupNormal_A08, UpdateNormal_A08, update_dead: Burst);

    private static void SetupAppear_A08(GmEnemy enemy)
    {
        enemy.GetWork().m_data_p2f_0 = enemy.GetGlobalPos2f();
        SetupLook(enemy);
        enemy.RotationVel = 0;
        Timeline.Of(enemy).Appear(0.4f, 0.16f, 15f).Run();
    }

    private static bool UpdateAppear_A08(GmEnemy enemy, float elapsed) =>
        GrowIn(enemy, elapsed) || UpdateNormal_A08(enemy, elapsed);

    private static void SetupNormal_A08(GmEnemy enemy) => Timeline.Of(enemy)
        .Fire(GmBlaType.kA08_00)
        .Wait(80f)
        .Fire(GmBlaType.kA08_01)
        .Wait(120f)
        .Do(BreakAway_A08)
        .Wait(15f)
        .Fire(GmBlaType.kA08_01)
        .Run();

    private static bool UpdateNormal_A08(GmEnemy enemy, float elapsed)
    {
        if (enemy.Vel.IsZero()) enemy.Rotation = Orbit(enemy, growFrames: 30f) + VclMath.kAngle90;
        return false;
    }

    private static void BreakAway_A08(GmEnemy enemy)
    {
        Vector2 away = StgObject.RotationToVec(enemy.Rotation, 0.1f);
        Leave(enemy, away.X, away.Y);
    }

    // A09 circles like A08 about a point that drifts, and fires on the way.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A09 = new(
        SetupAppear_A09, UpdateAppear_A09, SetupNormal_A09, UpdateNormal_A09, update_dead: Burst);

    private static void SetupAppear_A09(GmEnemy enemy)
    {
        enemy.GetWork().m_data_p2f_0 = enemy.GetGlobalPos2f();
        SetupLook(enemy);
        enemy.RotationVel = kFastSpin;
        Timeline.Of(enemy).Appear(0.4f, 0.16f, 30f).Run();
    }

    private static bool UpdateAppear_A09(GmEnemy enemy, float elapsed) =>
        GrowIn(enemy, elapsed) || UpdateNormal_A09(enemy, elapsed);

    private static void SetupNormal_A09(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(60f - 40f * Rank)
        .DoIf(Difficulty >= ApDifficulty.kHard, Fire_A09)
        .Wait(60f)
        .DoIf(Difficulty >= ApDifficulty.kNormal, Fire_A09)
        .Wait(60f)
        .DoIf(Difficulty >= ApDifficulty.kHard, Fire_A09)
        .Wait(100f)
        .DoIf(Difficulty >= ApDifficulty.kHard, Fire_A09)
        .Do(FloatUp)
        .Run();

    private static bool UpdateNormal_A09(GmEnemy enemy, float elapsed)
    {
        enemy.GetWork().m_data_p2f_0 += enemy.Vel * elapsed;
        Orbit(enemy, growFrames: 60f);
        return false;
    }

    private static void Fire_A09(GmEnemy enemy)
    {
        float speed = 1f + 3.5f * Rank;
        if (Difficulty <= ApDifficulty.kNormal)
        {
            FireAimed(enemy, speed, kKome, kMagenta);
            return;
        }
        FireAimed(enemy, speed, kTriangle, kMagenta);
        FireAimed(enemy, speed + 0.2f, kTriangle, kMagenta);
    }

    // What several of them do

    private static void FloatUp(GmEnemy enemy) => Leave(enemy, 0f, -0.1f);

    private static void Dive(GmEnemy enemy, float scale)
    {
        enemy.Vel = new Vector2(0f, 5f);
        SetupLook(enemy);
        Timeline.Of(enemy).Appear(0.8f, scale, 15f).Run();
    }

    /// <summary>Toward the ship, until the timeline has ended.</summary>
    private static bool Creep(GmEnemy enemy, float speed)
    {
        if (!enemy.Behavior!.IsEndAction()) enemy.Vel = StgKit.CalcToEnemyTargetDir(enemy.GetGlobalPos2f()) * speed;
        return false;
    }

    /// <summary>A ring that begins at the ship's side. Each knows its radius, its angle, and how far it turns in a frame.</summary>
    private static void ReleaseEscorts(GmEnemy enemy, GmEnemyType kind, int count, float radius)
    {
        Vector2 pos = enemy.GetGlobalPos2f();
        int angle = StgKit.CalcToEnemyTargetAngle(pos);
        for (int i = 0; i < count; i++)
        {
            var orbit = new GmEnemyCreateSpecWork(radius, angle, 894f);
            Spawn(kind, pos + Vec2f.MakeVector(angle, 10f), orbit);
            angle = VclMath.AngleNormalize(angle + VclMath.kAngle360 / count);
        }
    }

    /// <summary>Returns the angle at which the enemy stands.</summary>
    private static int Orbit(GmEnemy enemy, float growFrames, float stretch = 1f)
    {
        ref GMS_ENEMY_CREATE_SPEC order = ref enemy.m_create_spec;
        float time = enemy.Behavior!.TotalTime;
        float radius = stretch * MathF.Min(time / growFrames, 1f) * order.m_work0;
        int angle = (int)(time * order.m_work2 + order.m_work1);
        enemy.SetLocalPos2f(enemy.GetWork().m_data_p2f_0 + Vec2f.MakeVector(angle, radius));
        return angle;
    }
}
