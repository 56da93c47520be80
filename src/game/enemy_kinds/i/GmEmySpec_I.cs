using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>The rockets. They rush in, fire once or twice and are gone.</summary>
public static class GmEmySpec_I
{
    private const int kFacingDown = VclMath.kAngle180;
    private const int kGlowAngle = VclMath.kAngle360 / 12;

    private static readonly Vector2 kNose = new(0f, -35f);
    private static readonly Color4f I_kBaseColor = new(1f, 0f, 0f, 0.3f);
    private static readonly Color4f I_kSpreadColor = new(0.4339623f, 0f, 0f, 1f);

    private static void SetupLook(GmEnemy enemy)
    {
        enemy.Color = I_kBaseColor;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = I_kSpreadColor;
        enemy.Rotation = kFacingDown;
        enemy.BackGlowAlpha = 1f;
        enemy.BackGlowAngle = kGlowAngle;
    }

    // I00, I01 and I02 dive and look at the ship. I00 fires and veers across to the other side.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_I00 = new(
        SetupAppear_I00, GrowIn, SetupNormal_I00, UpdateNormal_I00, SetupDead_I00, Explode_I00);

    private static void SetupAppear_I00(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.Vel = new Vector2(0f, 7f);
        enemy.Rotation = StgKit.CalcToEnemyTargetAngle(enemy.GetGlobalPos2f());
        Timeline.Of(enemy).FlashIn(0.4f, 0.35f, 10f).Run();
    }

    private static void SetupNormal_I00(GmEnemy enemy) => Timeline.Of(enemy)
        .Fire(GmBlaType.kI00_00, muzzle: kNose)
        .Wait(By(20f, 20f, 20f, 30f, 30f))
        .Do(VeerAcross_I00)
        .Run();

    private static void VeerAcross_I00(GmEnemy enemy) => enemy.Acc = new Vector2(0.2f * Side(enemy), 0f);

    private static bool UpdateNormal_I00(GmEnemy enemy, float elapsed)
    {
        const int mostAside = 14336;
        GmEmyBehaviorFunctions.AimBetween(
            enemy, elapsed, 1792, kFacingDown - mostAside, kFacingDown + mostAside, rate: 0.2f);
        return false;
    }

    private static void SetupDead_I00(GmEnemy enemy)
    {
        GmEmyBehaviorFunctions.FallAside(enemy, 8, 0.005f, 0.007f);
        bool takesAll = enemy.GetEnemyType() == GmEnemyType.kI01 && GmMain.Instance.GetSpec().GameMode == ApGameMode.kChallenge;
        TurnShotsIntoItems(enemy, takesAll, withFlash: false);
    }

    private static bool Explode_I00(GmEnemy enemy, float elapsed) =>
        GmEmyBehaviorFunctions.UpdateDeadExplosionSmall(enemy, elapsed, 40f, 60f);

    // I01 swerves to the middle and breaks back to the side on which it is by then.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_I01 = new(
        SetupAppear_I00, GrowIn, SetupNormal_I01, UpdateNormal_I00, SetupDead_I00, Explode_I00);

    private static void SetupNormal_I01(GmEnemy enemy)
    {
        enemy.Acc = new Vector2(0.3f * Side(enemy), 0f);
        Timeline.Of(enemy).Fire(GmBlaType.kI01_00, muzzle: kNose).Wait(25f).Do(BreakBack_I01).Run();
    }

    private static void BreakBack_I01(GmEnemy enemy) => enemy.Acc = new Vector2(-0.4f * Side(enemy), 0f);

    // I02 brakes and climbs again.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_I02 = new(
        SetupAppear_I00, GrowIn, SetupNormal_I02, UpdateNormal_I00, SetupDead_I00, Explode_I00);

    private static void SetupNormal_I02(GmEnemy enemy)
    {
        enemy.Acc = new Vector2(0.3f * Side(enemy), -0.2f);
        Timeline.Of(enemy).Fire(GmBlaType.kI02_00, muzzle: kNose).Run();
    }

    // I03 drops in, stops and falls away. From normal on its wreck answers from afar.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_I03 = new(
        SetupAppear_I03, GrowIn, SetupNormal_I03, null, SetupDead_I03, Explode_I00);

    private static void SetupAppear_I03(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.Vel = new Vector2(0f, 12f);
        Timeline.Of(enemy).FlashIn(0.4f, 0.25f, 10f).Run();
    }

    private static void SetupNormal_I03(GmEnemy enemy) => enemy.SetVelAndAcc(0f, 0f, 0f, 0.2f);

    private static void SetupDead_I03(GmEnemy enemy)
    {
        const float lowestToAnswer = 280f;
        const int fans = 4;
        GmEmyBehaviorFunctions.FallAside(enemy, 8, 0.005f, 0.007f);
        Vector2 pos = enemy.GetGlobalPos2f();
        if (Difficulty < ApDifficulty.kNormal || pos.Y > lowestToAnswer || pos.X < 0f || pos.X > StgEnvironment.WorldSizeW) return;
        if (IsShipWithin(enemy, 160f)) return;
        float speed = 4f * Rank + 2.4f;
        for (int i = 0; i < fans; i++)
        {
            FireAimedFan(enemy, 3, 1536, speed, kTriangle, kMagenta);
            speed += 0.2f;
        }
    }

    // I04 comes from above or from below, turns round toward the middle and goes back.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_I04 = new(
        SetupAppear_I04, GrowIn, null, UpdateNormal_I04, null, Burst);

    private const float kI04_Speed = 8f;

    private static ref uint BeganRight_I04(GmEnemy enemy) => ref enemy.GetWork().m_data_u32_1;

    private static ref uint CameUp_I04(GmEnemy enemy) => ref enemy.GetWork().m_data_u32_2;

    private static void SetupAppear_I04(GmEnemy enemy)
    {
        Vector2 pos = enemy.GetGlobalPos2f();
        bool isFromBelow = pos.Y >= SysScreen.kGameWorldMainSize.Y / 2f;
        SetupLook(enemy);
        enemy.SetupLifeInChapter();
        enemy.Rotation = isFromBelow ? 0 : kFacingDown;
        enemy.Vel = new Vector2(0f, isFromBelow ? -kI04_Speed : kI04_Speed);
        enemy.Attr |= StgObject.Attribute.kRotateDir;
        BeganRight_I04(enemy) = pos.X >= StgEnvironment.WorldCenterX ? 1u : 0u;
        CameUp_I04(enemy) = isFromBelow ? 1u : 0u;
        Timeline.Of(enemy).FadeIn(0.25f, 0.25f, 10f).Run();
    }

    private static bool UpdateNormal_I04(GmEnemy enemy, float elapsed)
    {
        const float turnFrom = 45f;
        const float turnFrames = 25f;
        const float speedInTurn = 5f;
        float turned = (enemy.Behavior!.StateTime - turnFrom) / turnFrames;
        if (turned < 0f) return false;
        bool cameUp = CameUp_I04(enemy) != 0;
        if (turned >= 1f)
        {
            enemy.Vel = new Vector2(0f, cameUp ? kI04_Speed : -kI04_Speed);
            return false;
        }
        int turn = (int)(turned * VclMath.kAngle180);
        bool isClockwise = BeganRight_I04(enemy) != 0 != cameUp;
        enemy.Vel = StgObject.RotationToVec((cameUp ? 0 : kFacingDown) + (isClockwise ? turn : -turn), speedInTurn);
        return false;
    }

    // I05 flies straight along the heading of its order.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_I05 = new(
        SetupAppear_I05, GrowIn, SetupNormal_I05, UpdateNormal_I05, SetupDead_I05, Burst);

    private static readonly Color4f kI05_Color = new(0f, 0.5f, 1f, 1f);

    private static void SetupAppear_I05(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.Color = kI05_Color;
        enemy.Rotation = VclMath.Deg2Ang(enemy.m_create_spec.m_work0);
        enemy.Vel = StgObject.RotationToVec(enemy.Rotation, 8f);
        Timeline.Of(enemy).FadeIn(0.25f, 0.25f, 10f).Run();
    }

    private static void SetupNormal_I05(GmEnemy enemy)
    {
        Timeline timeline = Timeline.Of(enemy);
        if (Difficulty < ApDifficulty.kHard) timeline = timeline.Wait(3f);
        timeline = timeline.Fire(GmBlaType.kI05_00);
        if (Difficulty >= ApDifficulty.kNormal) timeline = timeline.Wait(15f).Fire(GmBlaType.kI05_00);
        timeline.Run();
    }

    private static bool UpdateNormal_I05(GmEnemy enemy, float elapsed)
    {
        GmEmyBehaviorFunctions.ParticleForBombEnemy(enemy, new Vector2(120f, 120f), false);
        return false;
    }

    private static void SetupDead_I05(GmEnemy enemy) => TurnShotsIntoItems(enemy, isAll: false, withFlash: false);

    // I06 starts from rest, straight at the ship.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_I06 = new(
        SetupAppear_I06, GrowIn, SetupNormal_I06, null, null, Burst);

    private static void SetupAppear_I06(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.SetupLifeInChapter();
        enemy.Rotation = StgKit.CalcToEnemyTargetAngle(enemy.GetGlobalPos2f());
        Vector2 vel = StgObject.RotationToVec(enemy.Rotation, 1f);
        enemy.SetVelAndAcc(vel, vel * 0.2f);
        Timeline.Of(enemy).FadeIn(0.25f, 0.25f, 10f).Run();
    }

    private static void SetupNormal_I06(GmEnemy enemy)
    {
        Timeline timeline = Timeline.Of(enemy).Fire(GmBlaType.kI06_00);
        if (Difficulty >= ApDifficulty.kHard) timeline = timeline.Wait(15f);
        if (Difficulty >= ApDifficulty.kNormal) timeline = timeline.Fire(GmBlaType.kI06_01);
        timeline.Run();
    }
}
