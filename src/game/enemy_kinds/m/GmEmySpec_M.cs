using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;

namespace Quorvane.Game;

/// <summary>
/// Carriers of guns. The middling ones sweep in, fire and leave; the great ones stand in the field for half a minute and
/// longer, until they destroy themselves.
/// </summary>
public static class GmEmySpec_M
{
    private const int kFacingDown = VclMath.kAngle180;
    private const int kEndless = BulletEmitterBLA.kEndless;
    private const int kPasses = 3;

    private const StgObject.Attribute kGunBonds =
        StgObject.Attribute.kParentSyncDeadDisappear | StgObject.Attribute.kParentSyncDisappear;

    private static readonly Vector2 kShoulder = new(55f, -30f);

    private static readonly Color4f M_kBaseColor = new(1f, 0.8f, 0f, 0.3f);
    private static readonly Color4f M_kSpreadColor = new(0.509434f, 0.4062687f, 0.0264329f, 1f);
    private static readonly Color4f kM02_ParticleColor = new(0.8f, 0f, 0.2f, 0.75f);

    private static void SetupLook(GmEnemy enemy)
    {
        enemy.Color = M_kBaseColor;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = M_kSpreadColor;
        enemy.Rotation = kFacingDown;
        enemy.BackGlowAlpha = 0.85f;
        enemy.BackGlowAngle = VclMath.kAngle360 / 12;
    }

    private static void MountPair(GmEnemy enemy, GmEnemyType gun)
    {
        const StgObject.Attribute bonds = kGunBonds | StgObject.Attribute.kParentSyncRemoveDisappear;
        SpawnOn(enemy, gun, kShoulder, bonds, rotation: enemy.Rotation);
        SpawnOn(enemy, gun, kShoulder with { X = -kShoulder.X }, bonds, rotation: enemy.Rotation);
    }

    // M00 glides in, holds the ship between the rails of its guns, and floats away upward.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_M00 = new(
        SetupAppear_M00, GrowIn, SetupNormal_M00, UpdateNormal_M00, SetupDead_M00, Explode);

    private static void SetupAppear_M00(GmEnemy enemy)
    {
        SetupLook(enemy);
        MountPair(enemy, GmEnemyType.kGG02);
        Timeline.Of(enemy)
            .FlashIn(1f, 0.65f, 60f).Meanwhile.MoveBy(0f, 300f, 60f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    private static void SetupNormal_M00(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(60f)
        .Fire(GmBlaType.kM00_00, muzzle: new Vector2(0f, -50f))
        .Wait(180f)
        .Do(Rise_M00)
        .Run();

    /// <summary>As it turns to a side it is seen a little narrower.</summary>
    private static bool UpdateNormal_M00(GmEnemy enemy, float elapsed)
    {
        const int turn = 2048;
        AimWithin(enemy, elapsed, 1536, turn, rate: 0.1f);
        float turned = MathF.Min((float)VclMath.Abs(kFacingDown - enemy.Rotation) / turn, 1f);
        enemy.Scale = enemy.ScaleOrigin - new Vector2(0.02f * turned, 0f);
        return false;
    }

    private static void Rise_M00(GmEnemy enemy) => enemy.Vel = new Vector2(0f, -1.25f);

    private static void SetupDead_M00(GmEnemy enemy)
    {
        FallAside(enemy, 8, 0.005f, 0.007f);
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
    }

    // M01 crosses to the far side, following the ship with its nose, and leaves over the nearer edge.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_M01 = new(
        SetupAppear_M01, UpdateAppear_M01, SetupNormal_M01, UpdateNormal_M01, SetupDead_M00, ExplodeSmall);

    private static void SetupAppear_M01(GmEnemy enemy)
    {
        float side = Side(enemy);
        SetupLook(enemy);
        MountPair(enemy, GmEnemyType.kGG03);
        enemy.Vel = new Vector2(0.1f * side, 0.1f);
        Timeline.Of(enemy)
            .FlashIn(0.1f, 0.65f, 120f).Meanwhile.MoveBy(400f * side, 70f, 120f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    private static bool UpdateAppear_M01(GmEnemy enemy, float elapsed) =>
        GrowIn(enemy, elapsed) || TurnNose_M01(enemy, elapsed, rate: 0.25f);

    private static void SetupNormal_M01(GmEnemy enemy) => Timeline.Of(enemy)
        .Fire(GmBlaType.kM01_00)
        .Wait(60f)
        .Fire(GmBlaType.kM01_01)
        .Wait(150f)
        .Do(Leave_M01)
        .Run();

    private static bool UpdateNormal_M01(GmEnemy enemy, float elapsed) => TurnNose_M01(enemy, elapsed, rate: 0.05f);

    private static bool TurnNose_M01(GmEnemy enemy, float elapsed, float rate) => AimWithin(enemy, elapsed, 1536, 6144, rate);

    private static void Leave_M01(GmEnemy enemy) => enemy.Acc = new Vector2(-0.2f * Side(enemy), -0.05f);

    // M02 and M03 gather out of a storm of sparks, and their guns slide out of them. They hang in the field and go through
    // a long list of attacks, at whose end they burst.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_M02 = GreatCarrier(SetupNormal_M02);
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_M03 = GreatCarrier(SetupNormal_M03);

    private static GMS_ENEMY_FUNCTIONS GreatCarrier(GmEmyBehaviorSetupFunc attack) => new(
        SetupAppear_M02, UpdateAppear_M02, attack, UpdateNormal_M02,
        SetupDead_M02, (enemy, elapsed) => UpdateDeadExplosion(enemy, elapsed, 210f, 230f));

    private static void SetupAppear_M02(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.Color = kM02_ParticleColor;
        enemy.SubColor = new Color4f(0f, 0.1f, 0.1f, 1f);
        enemy.SpreadColor = new Color4f(1f, 0f, 0.5f, 1f);
        enemy.Scale = enemy.ScaleOrigin = Vec2f.New(0.6f);
        ScalePolySprite(enemy, 0.6f);
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeS, 180f, isHudShake: false);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear);
        enemy.Alpha = enemy.SubAlpha = 0f;

        VclAction fade = enemy.ActionAllAlphaTo(1f, 120f);
        fade.TimingMode = VclActionTimingMode.kEaseInEaseOut;
        Timeline.Of(enemy)
            .Wait(60f)
            .Then(fade)
            .Do(enemy.GetEnemyType() == GmEnemyType.kM02 ? MountGuns_M02 : MountGuns_M03)
            .Wait(60f)
            .Run();
    }

    private static bool UpdateAppear_M02(GmEnemy enemy, float elapsed)
    {
        ThrowSparks_M02(enemy);
        return enemy.Behavior!.IsEndAction();
    }

    private static bool UpdateNormal_M02(GmEnemy enemy, float elapsed)
    {
        float bob = -0.1f * VclMath.Sin((int)(enemy.Behavior!.StateTime * 500f)) * elapsed;
        enemy.SetLocalPos2f(enemy.GetLocalPos2f() + new Vector2(0f, bob));
        ThrowSparks_M02(enemy);
        return AimWithin(enemy, elapsed, 256, 1024, rate: 0.05f);
    }

    private static void MountGuns_M02(GmEnemy enemy)
    {
        ShakeOnce();
        MountPair(enemy, GmEnemyType.kGG06);
        MountLargePair(enemy, GmEnemyType.kGG05, 180f, 100f, 0.5f);
        if (Difficulty >= ApDifficulty.kVeryHard) MountLargePair(enemy, GmEnemyType.kGG05, 120f, -100f, 0.4f);
    }

    private static void MountGuns_M03(GmEnemy enemy)
    {
        ShakeOnce();
        MountPair(enemy, GmEnemyType.kGG08);
        MountLargePair(enemy, GmEnemyType.kGG07, 180f, 100f, 0.5f, waitRight: 30f, waitLeft: 20f);
        MountLargePair(enemy, GmEnemyType.kGG07, 120f, -100f, 0.4f, waitRight: 10f);
    }

    /// <summary>They slide out to both sides and begin to fire one after the other.</summary>
    private static void MountLargePair(
        GmEnemy enemy, GmEnemyType gun, float x, float y, float scale, float waitRight = 0f, float waitLeft = 0f)
    {
        SpawnOn(enemy, gun, Vec2f.Zero, kGunBonds, new GmEnemyCreateSpecWork(x, y, scale, waitRight));
        SpawnOn(enemy, gun, Vec2f.Zero, kGunBonds, new GmEnemyCreateSpecWork(-x, y, scale, waitLeft));
    }

    private static void SetupNormal_M02(GmEnemy enemy)
    {
        var side = new Vector2(30f, -10f);
        bool isFull = Difficulty >= ApDifficulty.kNormal;
        Arrive_M02();
        Timeline.Of(enemy)
            .FireIf(isFull, GmBlaType.kM01_00)
            .Wait(200f).Fire(GmBlaType.kM02_00, kPasses)
            .Wait(420f)
            .FireIf(isFull, GmBlaType.kM02_03, kEndless, side)
            .FireIf(isFull, GmBlaType.kM02_03, kEndless, side with { X = -side.X })
            .Wait(60f).Fire(GmBlaType.kM02_01, kPasses)
            .Wait(480f).Fire(GmBlaType.kM02_02, kEndless)
            .Wait(400f).FireIf(isFull, GmBlaType.kM02_04)
            .Wait(600f).Die()
            .Run();
    }

    private static void SetupNormal_M03(GmEnemy enemy)
    {
        bool isFull = Difficulty >= ApDifficulty.kNormal;
        Arrive_M02();
        Timeline.OfMany(enemy)
            .Wait(200f).Fire(GmBlaType.kM03_00)
            .Wait(320f).Fire(GmBlaType.kM03_01)
            .Wait(200f).Fire(GmBlaType.kM03_00)
            .Wait(400f).Fire(GmBlaType.kM03_01, kPasses)
            .Wait(240f).Fire(GmBlaType.kM02_02, kPasses)
            .Wait(300f).Fire(GmBlaType.kM02_04)
            .Wait(120f).Fire(GmBlaType.kM03_00, kPasses)
            .Wait(480f).Fire(GmBlaType.kM03_00)
            .Wait(120f).FireIf(isFull, GmBlaType.kM03_02)
            .Wait(60f).Fire(GmBlaType.kM03_00, kPasses)
            .Wait(300f).FireIf(isFull, GmBlaType.kM03_03)
            .Wait(120f).Fire(GmBlaType.kM03_00).Fire(GmBlaType.kM02_04)
            .Wait(200f).Fire(GmBlaType.kM03_03, kEndless)
            .Wait(180f).FireIf(isFull, GmBlaType.kM03_00, kPasses)
            .Wait(480f).Die()
            .Run();
    }

    private static void Arrive_M02()
    {
        ShakeOnce();
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2_2);
    }

    private static void SetupDead_M02(GmEnemy enemy)
    {
        FallAside(enemy, 8, 0.0004f, 0.0005f);
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
        StgKit.VanishEnemyBulletAll(isForce: true);
    }

    /// <summary>A cloud that draws together while the carrier appears.</summary>
    private static void ThrowSparks_M02(GmEnemy enemy)
    {
        const float near = 70f;
        StgObjBehavior behavior = enemy.Behavior!;
        if (behavior.StateTime != 0f && !behavior.IsBetweenMultipleTime(1)) return;
        float radius = behavior.State == StgObjBehaviorStateType.kAppear
            ? MathF.Max(near, 200f - 1.75f * behavior.StateTime)
            : near;
        CloudParticle(enemy, radius, kM02_ParticleColor);
    }

    // What several of them do

    private static bool AimWithin(GmEnemy enemy, float elapsed, int step, int turn, float rate)
    {
        AimBetween(enemy, elapsed, step, kFacingDown - turn, kFacingDown + turn, rate);
        return false;
    }

    private static void ShakeOnce() => StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeM, 15f, isHudShake: false);
}
