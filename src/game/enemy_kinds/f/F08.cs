using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Content;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_F;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// Rams its way to its post from anywhere, and whatever is in between is destroyed. There it opens a great beam twice, and burns
/// out.
/// </summary>
internal static class F08
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kF08] = Mothership(Look.kF, life: 900, trueLife: 1300),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_F08 = new(
        SetupAppear, UpdateAppear, SetupNormal, Bob, SinkAsWreck, Explode);

    private const float kRamFrames = 60f;

    private static readonly Vector2 kPost = new(160f, 100f);
    private static readonly Vector2 kBeamMuzzle = new(0f, -260f);

    private static void SetupAppear(GmEnemy enemy)
    {
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeL, 60f, isHudShake: false);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2);
        SetupLook(enemy);
        enemy.Scale = enemy.ScaleOrigin = Vec2f.New(0.3f);
        enemy.IsInvincible = true;
        enemy.DrawingPriority = GmEmyDrawingPriority.kOverPlayer3;
        enemy.Rotation = StgObject.DirToRotation(kPost - enemy.GetGlobalPos2f());
        Timeline.Of(enemy)
            .MoveTo(kPost.X, kPost.Y, kRamFrames)
            .Wait(30f)
            .RotateTo(kFacingDown, 25f, VclActionTimingMode.kEaseInEaseOut)
            .Wait(5f)
            .Fire(GmBlaType.kF08_00_0, muzzle: kBeamMuzzle)
            .Wait(15f)
            .Fire(GmBlaType.kF08_00_1, muzzle: new Vector2(0f, -195f))
            .Wait(86f)
            .Run();
    }

    /// <summary>Whatever stands in its way is destroyed. The picture shakes, not the enemy.</summary>
    private static bool UpdateAppear(GmEnemy enemy, float elapsed)
    {
        enemy.OffsetPos = Vec2f.Zero;
        if (enemy.Behavior!.StateTime < kRamFrames)
        {
            float x = GmRandom.RandfBound(-10f, 10f);
            enemy.OffsetPos = new Vector2(x, GmRandom.RandfBound(-10f, 10f));
            StgKit.DestroyEnemyAllInCircle(enemy.GetGlobalPos2f(), 50f);
        }
        return enemy.Behavior.IsEndAction();
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        StgKit.DestroyEnemyAllInCircle(SysScreen.kGameWorldCenter, 300f); // it survives, being invincible still
        enemy.OffsetPos = Vec2f.Zero;
        enemy.IsInvincible = false;
        enemy.DrawingPriority = GmEmyDrawingPriority.kMiddle;
        enemy.Scale = enemy.ScaleOrigin = Vec2f.New(0.4f);
        ScalePolySprite(enemy, 0.4f);
        OpenBeam(enemy);

        int repeat = Difficulty >= ApDifficulty.kHard ? kEndless : 1;
        Timeline.Of(enemy)
            .Wait(120f).Fire(GmBlaType.kF08_01, kEndless, new Vector2(50f, -100f))
            .Wait(30f).Fire(GmBlaType.kF08_01, kEndless, new Vector2(-50f, -100f))
            .Wait(30f).Fire(GmBlaType.kF08_02, repeat, new Vector2(-75f, -65f))
            .Wait(30f).Fire(GmBlaType.kF08_02, repeat, new Vector2(75f, -65f))
            .Wait(60f).Fire(GmBlaType.kF08_00_0, muzzle: kBeamMuzzle)
            .Wait(15f).Fire(GmBlaType.kF08_00_1, muzzle: kBeamMuzzle)
            .Wait(86f).Do(OpenBeam)
            .Wait(150f).Do(CeaseFire)
            .Wait(30f).Die()
            .Run();
    }

    /// <summary>The air bends and blurs where the beam leaves.</summary>
    private static void OpenBeam(GmEnemy enemy)
    {
        Vector2 muzzle = enemy.GetGlobalPos2f() - new Vector2(0f, kBeamMuzzle.Y * enemy.Scale.Y);
        GmVfxHelper.CreateCircleReverseAndDistortion(
            muzzle, 240f, 60f, 400f, 10f, 400f, 0, withHexMask: false, isPrior: false);
        if (!ScreenBursts.BeginBlur(SysRadialBlurController.LayerType.kPartialWorld, muzzle, 0.35f, 0.01f)) return;
        ScreenBursts.RunBlur(
            ScreenBursts.BlurTo(1.5f, 0.04f, 3f),
            VclAction.Sequence(ScreenBursts.BlurTo(1f, 0.03f, 120f), ScreenBursts.BlurTo(0f, 0f, 60f)));
    }

    private static void CeaseFire(GmEnemy enemy) => enemy.PauseBltEmitter = true;

    private static bool Explode(GmEnemy enemy, float elapsed) => UpdateDeadExplosion(enemy, elapsed, 90f, 120f);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // The beam. It draws in light for as long as its ship needs to turn and aim, and burns straight down.
        [GmBlaType.kF08_00_0] = s => s
            .Look(kMini, kMagenta)
            .With(GmBlaAttrFlag.kBeamParentSyncVanish)
            .Beam(At(kDown), width: By(180f, 190f, 200f, 208f, 214f), length: 700f, ready: 51f, warning: 50f, life: By(90f, 100f, 110f, 120f, 130f)),

        // As the beam burns, sparks fly off to both sides and fall.
        [GmBlaType.kF08_00_1] = s => s
            .Look(kEllipse, kPurple)
            .From(0f, -40f) // beside the beam, not in it
            .Wait(86f)
            .Repeat(By(4, 5, 8, 10, 14), spark => spark
                .Fire(At("95 + 40 * $rand"), speed: By(1.2f, 1.3f, 1.6f, 1.9f, 2.4f), Flights.Bend(after: 20f, 60f, frames: 60f))
                .Fire(At("265 - 40 * $rand"), speed: By(1.2f, 1.3f, 1.6f, 1.9f, 2.4f), Flights.Bend(after: 20f, -60f, frames: 60f))
                .Wait(By(26f, 20f, 13f, 10f, 7f))),

        // Between the beams it aims.
        [GmBlaType.kF08_01] = s => s
            .Look(kEllipseThin, kMagenta)
            .Burst(By(1, 2, 3, 4, 5), speed: By(1.6f, 1.8f, 2.4f, 2.9f, 3.6f), wait: 7f)
            .Wait(By(80f, 66f, 50f, 40f, 30f)),

        // Open rings from the sides. Both doors lie at the ship.
        [GmBlaType.kF08_02] = s => s
            .Look(kCircle, kPurple)
            .Repeat(2f, ring => ring
                .OpenRing(By(6, 8, 12, 15, 20), gap: By(110f, 96f, 76f, 64f, 54f), speed: By(1f, 1.1f, 1.3f, 1.5f, 1.9f))
                .Wait(By(90f, 80f, 66f, 54f, 40f))),
    };
}
