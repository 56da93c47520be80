using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>The broad gunships. They glide in, fire from both wings, and some let go fans of darts (C01).</summary>
public static class GmEmySpec_B
{
    private const int kFacingDown = VclMath.kAngle180;
    private const float kGlow = 0.85f;
    private const int kGlowAngle = VclMath.kAngle360 / 12;
    private const float kChapterPause = 180f;

    private static readonly Color4f kBaseColor = new(0.1f, 0.8f, 0.6f, 0.3f);
    private static readonly Color4f kSpreadColor = new(0f, 0.6792453f, 0.4847947f, 1f);

    private static void SetupLook(GmEnemy enemy)
    {
        enemy.Color = kBaseColor;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = kSpreadColor;
        enemy.Rotation = kFacingDown;
        enemy.BackGlowAlpha = kGlow;
        enemy.BackGlowAngle = kGlowAngle;
    }

    // B00 comes down firing from both wings, sends out darts twice, and leaves downward.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_B00 = new(
        SetupAppear_B00, GrowIn, SetupNormal_B00, UpdateNormal_B00, FallApart, Explode);

    private static readonly float[] kNarrowFan = [155f, 205f, 185f, 195f, 165f, 175f];
    private static readonly float[] kFourDarts = [190f, 170f, 210f, 150f];

    private static void SetupAppear_B00(GmEnemy enemy)
    {
        enemy.SetupLifeInChapter();
        enemy.RunBltEmitterBLA(GmBlaType.kB00_0_L, 1, new Vector2(-50f, 0f));
        enemy.RunBltEmitterBLA(GmBlaType.kB00_0_R, 1, new Vector2(50f, 0f));
        SetupLook(enemy);
        Timeline.Of(enemy)
            .FadeIn(1f, 0.6f, 60f).Meanwhile.MoveBy(0f, 300f, 60f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    private static void SetupNormal_B00(GmEnemy enemy)
    {
        (int fans, float pause) = (2, kChapterPause);
        if (IsTrueChapterOrChallenge) (fans, pause) = (By(4, 4, 4, 4, 6), 60f);
        else if (IsExtraMode) (fans, pause) = (By(2, 2, 2, 4, 6), kChapterPause - 120f * Rank);

        Timeline.Of(enemy)
            .Wait(20f)
            .Fire(GmBlaType.kB00_1)
            .Repeat(fans, Timeline.Of(enemy).Do(ReleaseDarts_B00).Wait(5f))
            .Wait(pause)
            .Do(SinkOn)
            .Fire(GmBlaType.kB00_1)
            .Repeat(fans, Timeline.Of(enemy).Do(ReleaseDarts_B00).Wait(5f))
            .Wait(150f)
            .Do(SpeedDown)
            .Run();
    }

    private static bool UpdateNormal_B00(GmEnemy enemy, float elapsed)
    {
        const int turn = 2048;
        AimBetween(enemy, elapsed, 1536, kFacingDown - turn, kFacingDown + turn, rate: 0.1f);
        NarrowWhenTurned(enemy, turn);
        return false;
    }

    private static void ReleaseDarts_B00(GmEnemy enemy) => ReleaseDarts(enemy, Difficulty > ApDifficulty.kNormal ? kNarrowFan : kFourDarts);

    // B01 is a small B00 without darts.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_B01 = new(
        SetupAppear_B01, GrowIn, SetupNormal_B01, UpdateNormal_B00, FallApart, ExplodeSmall);

    private static void SetupAppear_B01(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.BackGlowAlpha = 0.25f;
        Timeline.Of(enemy)
            .FadeIn(0.6f, 0.35f, 60f).Meanwhile.MoveBy(0f, 200f, 60f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    private static void SetupNormal_B01(GmEnemy enemy)
    {
        float pause = kChapterPause;
        if (IsTrueChapterOrChallenge) pause = 50f;
        else if (IsExtraMode) pause -= 130f * Rank;

        Timeline timeline = Timeline.Of(enemy)
            .Wait(By(20f, 20f, 20f, 20f, 1f))
            .Fire(GmBlaType.kB01_00)
            .Wait(pause)
            .Do(SinkOn_B01)
            .Wait(By(60f, 60f, 60f, 60f, 30f));
        if (Difficulty >= ApDifficulty.kNormal) timeline = timeline.Fire(GmBlaType.kB01_00);
        timeline.Wait(120f).Do(SpeedDown).Run();
    }

    private static void SinkOn_B01(GmEnemy enemy) => enemy.Vel = new Vector2(0f, 0.95f);

    // B02 crosses the screen from the side, firing from its nose, and leaves over the nearer upper corner.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_B02 = new(
        SetupAppear_B02, UpdateAppear_B02, SetupNormal_B02, UpdateNormal_B02, FallApart, Explode);

    private static readonly Vector2 kNoseRight = new(20f, -40f);
    private static readonly Vector2 kNoseLeft = new(-20f, -40f);

    private static void SetupAppear_B02(GmEnemy enemy)
    {
        float side = Side(enemy);
        SetupLook(enemy);
        enemy.Vel = new Vector2(0.1f * side, 0.1f);
        Timeline.Of(enemy)
            .FlashIn(1f, 0.6f, 60f).Meanwhile.MoveBy(400f * side, 70f, 60f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    private static bool UpdateAppear_B02(GmEnemy enemy, float elapsed) =>
        GrowIn(enemy, elapsed) || UpdateNormal_B02(enemy, elapsed);

    private static void SetupNormal_B02(GmEnemy enemy)
    {
        Timeline timeline = FireNose(FireNose(Timeline.Of(enemy).Wait(20f)).Wait(60f));
        if (Difficulty >= ApDifficulty.kNormal) timeline = FireNose(timeline.Wait(60f));
        timeline.Wait(60f).Do(LeaveToSide).Run();
    }

    private static bool UpdateNormal_B02(GmEnemy enemy, float elapsed)
    {
        const int turn = 6144;
        AimBetween(enemy, elapsed, 1536, kFacingDown - turn, kFacingDown + turn, rate: 0.1f);
        return false;
    }

    private static Timeline FireNose(Timeline timeline) =>
        timeline.Fire(GmBlaType.kB02_00, muzzle: kNoseRight).Fire(GmBlaType.kB02_00, muzzle: kNoseLeft);

    // B03 comes like B00. It fires from its wing tips instead of sending darts.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_B03 = new(
        SetupAppear_B00, GrowIn, SetupNormal_B03, UpdateNormal_B00, FallApart, Explode);

    private static void SetupNormal_B03(GmEnemy enemy)
    {
        Timeline timeline = FireWings_B03(Timeline.Of(enemy).Wait(20f)).Wait(220f - 120f * Rank).Do(SinkOn);
        if (Difficulty >= ApDifficulty.kNormal) timeline = FireWings_B03(timeline);
        timeline.Wait(150f).Do(SpeedDown).Run();
    }

    private static Timeline FireWings_B03(Timeline timeline)
    {
        timeline = timeline
            .Fire(GmBlaType.kB03_00, kCircle, kMagenta, muzzle: new Vector2(60f, 10f))
            .Fire(GmBlaType.kB03_00, kCircle, kMagenta, muzzle: new Vector2(-60f, 10f));
        return Difficulty >= ApDifficulty.kNormal ? timeline.Fire(GmBlaType.kB03_00, kTriangle, kMagenta) : timeline;
    }

    // B04 comes like B02 and opens with its wings.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_B04 = new(
        SetupAppear_B02, UpdateAppear_B02, SetupNormal_B04, UpdateNormal_B02, FallApart, Explode);

    private static void SetupNormal_B04(GmEnemy enemy)
    {
        Timeline timeline = Timeline.Of(enemy)
            .Wait(20f)
            .Fire(GmBlaType.kB04_00, muzzle: new Vector2(80f, 0f))
            .Fire(GmBlaType.kB04_00, muzzle: new Vector2(-80f, 0f))
            .Wait(60f);
        if (Difficulty >= ApDifficulty.kNormal) timeline = FireNose(timeline);
        FireNose(timeline.Wait(60f)).Wait(60f).Do(LeaveToSide).Run();
    }

    // B05 flies a braking line along the heading of its order, and speeds away to the side to which it drifts.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_B05 = new(
        SetupAppear_B05, GrowIn, SetupNormal_B05, null, SetupDead_B05, ExplodeSmall);

    private static void SetupAppear_B05(GmEnemy enemy)
    {
        enemy.SetupLifeInChapter();
        SetupLook(enemy);
        enemy.Attr |= StgObject.Attribute.kRotateDir;
        enemy.Rotation = VclMath.Deg2Ang(enemy.m_create_spec.m_work0);
        Vector2 vel = StgObject.RotationToVec(enemy.Rotation, 2f);
        enemy.SetVelAndAcc(vel, vel * -0.005f);
        Timeline.Of(enemy).FadeIn(0.45f, 0.35f, 35f).Run();
    }

    private static void SetupNormal_B05(GmEnemy enemy)
    {
        var nose = new Vector2(0f, -10f);
        Timeline.Of(enemy)
            .Fire(GmBlaType.kB05_00, muzzle: nose)
            .Wait(120f)
            .Do(DriftOn_B05)
            .Wait(10f)
            .Fire(GmBlaType.kB05_00, muzzle: nose)
            .Wait(50f)
            .Do(Leave_B05)
            .Run();
    }

    private static void SetupDead_B05(GmEnemy enemy)
    {
        FallApart(enemy);
        enemy.Attr &= ~StgObject.Attribute.kRotateDir; // a wreck spins
    }

    private static void DriftOn_B05(GmEnemy enemy) => enemy.Acc = Vec2f.Zero;

    private static void Leave_B05(GmEnemy enemy)
    {
        float drift = enemy.Vel.X;
        if (drift == 0f) drift = enemy.GetGlobalPos2f().X - StgEnvironment.WorldCenterX;
        enemy.Acc = new Vector2(drift < 0f ? -0.03f : 0.03f, -0.005f);
    }

    // B06 sinks slowly. Twice it fires from its wings and then lets go a wide stack of darts.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_B06 = new(
        SetupAppear_B06, GrowIn, SetupNormal_B06, null, FallApart, Explode);

    private static readonly float[] kFiveDarts = [140f, 160f, 180f, 200f, 220f];

    private static void SetupAppear_B06(GmEnemy enemy)
    {
        enemy.SetupLifeInChapter();
        SetupLook(enemy);
        enemy.Vel = new Vector2(0f, 0.75f);
        Timeline.Of(enemy)
            .FadeIn(0.65f, 0.55f, 60f).Meanwhile.MoveBy(0f, 50f, 60f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    private static void SetupNormal_B06(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(20f)
        .Do(FireWings_B06)
        .Wait(60f)
        .Repeat(5, Timeline.Of(enemy).Do(ReleaseDarts_B06).Wait(4f))
        .Wait(60f)
        .Do(FireWings_B06)
        .Wait(60f)
        .Repeat(5, Timeline.Of(enemy).Do(ReleaseDarts_B06).Wait(4f))
        .Wait(120f)
        .Do(SpeedDown)
        .Run();

    private static void FireWings_B06(GmEnemy enemy)
    {
        FireFromBothSides(110f, 5f);
        if (Difficulty >= ApDifficulty.kNormal) FireFromBothSides(31f, -80f);

        void FireFromBothSides(float x, float y)
        {
            enemy.RunBltEmitterBLA(GmBlaType.kB06_00, 1, new Vector2(x, y));
            enemy.RunBltEmitterBLA(GmBlaType.kB06_00, 1, new Vector2(-x, y));
        }
    }

    private static void ReleaseDarts_B06(GmEnemy enemy) => ReleaseDarts(enemy, Difficulty > ApDifficulty.kNormal ? kNarrowFan : kFiveDarts);

    // B07 takes the post that its order gives (a part of the field's width and height, then perhaps its life), and fires
    // without end once it has turned to the ship.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_B07 = new(
        SetupAppear_B07, UpdateAppear_B07, SetupNormal_B07, UpdateNormal_B07, FallApart, Explode);

    private static readonly Color4f kSubColor_B07 = new(0.5f, 0.5f, 0.5f, 1f);

    private static void SetupAppear_B07(GmEnemy enemy)
    {
        SetupLook(enemy);
        float life = enemy.m_create_spec.m_work2;
        if (life > 0f) enemy.ReviveWithLife(life, life);
        enemy.SubColor = kSubColor_B07;
        enemy.BackGlowAlpha = 0.1f;
        enemy.Rotation = StgKit.CalcToEnemyTargetAngle(enemy.GetGlobalPos2f());
        HasFired_B07(enemy) = 0;
        enemy.ScaleOrigin = Vec2f.New(0.6f);
        enemy.Scale = Vec2f.New(0.8f);
        ScalePolySprite(enemy, 0.8f);

        (float alpha, float subAlpha) = (enemy.Alpha, enemy.SubAlpha);
        enemy.Alpha = enemy.SubAlpha = 0.5f;
        Vector2 post = OrderedPlace(enemy);
        Timeline.Of(enemy)
            .Then(enemy.ActionAlphaTo(alpha, 60f))
            .Meanwhile.Then(enemy.ActionSubColorAlphaTo(subAlpha, 60f))
            .Meanwhile.MoveTo(post.X, post.Y, 60f, VclActionTimingMode.kEaseInEaseOut)
            .ScaleTo(0.6f, 10f)
            .Meanwhile.Then(enemy.ActionSubColorTo(GmEmySpecDef.kGmEmySubColor, 10f))
            .Run();
    }

    private static bool UpdateAppear_B07(GmEnemy enemy, float elapsed)
    {
        if (GrowIn(enemy, elapsed)) return true;
        TurnToShip_B07(enemy, elapsed, 10240);
        return false;
    }

    private static void SetupNormal_B07(GmEnemy enemy)
    {
        enemy.BackGlowAlpha = kGlow;
        Timeline.Of(enemy).Wait(300f).Do(Leave_B07).HoldFire().Run();
    }

    private static bool UpdateNormal_B07(GmEnemy enemy, float elapsed)
    {
        const int straightEnough = 2048;
        TurnToShip_B07(enemy, elapsed, 2048);
        if (HasFired_B07(enemy) != 0) return false;
        int away = VclMath.AngleToWithin180(StgKit.CalcToEnemyTargetAngle(enemy.GetGlobalPos2f()) - enemy.Rotation);
        if (VclMath.Abs(away) >= straightEnough) return false;
        HasFired_B07(enemy) = 1;
        enemy.RunBltEmitterBLA(GmBlaType.kB07_00, BulletEmitterBLA.kEndless, new Vector2(0f, -40f));
        return false;
    }

    private static void TurnToShip_B07(GmEnemy enemy, float elapsed, int step)
    {
        float rotation = GeUtility.InterpolationRateInFrameFloat(
            enemy.Rotation, RotateToPlayer(enemy, elapsed, step), 0.1f, elapsed);
        enemy.Rotation = VclMath.AngleNormalize((int)rotation);
    }

    private static void Leave_B07(GmEnemy enemy) => enemy.Acc = new Vector2(
        -0.1f * Side(enemy), enemy.GetGlobalPos2f().Y > SysScreen.kGameWorldMainSize.Y / 2f ? 0.05f : -0.05f);

    private static ref uint HasFired_B07(GmEnemy enemy) => ref enemy.GetWork().m_data_u32_0;

    // What several of them do

    /// <summary>The darts shoot at high difficulties only.</summary>
    private static void ReleaseDarts(GmEnemy enemy, float[] headings)
    {
        const float speed = 0.5f;
        const float neverShoots = 1f;
        Vector2 middle = enemy.GetGlobalPos2f() + new Vector2(0f, 10f);
        float shotRule = Difficulty <= ApDifficulty.kNormal ? neverShoots : 0f;
        foreach (float heading in headings)
        {
            Vector2 pos = middle + StgObject.RotationToVec(VclMath.Deg2Ang(heading), 30f);
            Spawn(GmEnemyType.kC01, pos, new GmEnemyCreateSpecWork(heading, 0f, speed, shotRule));
        }
    }

    private static void SinkOn(GmEnemy enemy) => enemy.Vel = new Vector2(0f, 1.25f);

    private static void SpeedDown(GmEnemy enemy) => enemy.Acc = new Vector2(0f, 0.075f);

    private static void LeaveToSide(GmEnemy enemy) => enemy.Acc = new Vector2(-0.2f * Side(enemy), -0.05f);
}
