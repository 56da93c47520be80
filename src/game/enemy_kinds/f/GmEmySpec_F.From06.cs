/*
 * Drives five enemies of one family, each through a table of setup, update and death functions. A
 * setup function sets the ship's state and queues a timeline of waits, shots and calls; the update
 * function beside it returns true once its state is over. Shots are named by id only, so the waits
 * here have to fit the lengths written in the shot scripts. Steps that belong together but run at
 * different times meet through the enemy itself, as with IsInvincible and UserData.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;

namespace Quorvane.Game;

public static partial class GmEmySpec_F
{
    // F06 sweeps the middle of the field clean as it comes, then fires what its sisters do.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_F06 = new(
        SetupAppear_F06, GrowIn, SetupNormal_F06, Aim, SetupDead, ExplodeLate);

    private static void SetupAppear_F06(GmEnemy enemy)
    {
        SetupEntry(enemy);
        GmWorld.Instance.CreateVfx(GmVfxType.kCircleReverseL, SysScreen.kGameWorldCenter);
        StgKit.DestroyEnemyAllInCircle(SysScreen.kGameWorldCenter, 150f);
        TurnShotsIntoItems(null, isAll: true, withFlash: true);
    }

    private static void SetupNormal_F06(GmEnemy enemy)
    {
        const GmBlaType sweep = GmBlaType.kF04_03;
        var nose = new Vector2(0f, -120f);
        Timeline timeline = Enter(enemy)
            .Wait(20f).Fire(GmBlaType.kF05_01_0, muzzle: nose).Fire(GmBlaType.kF05_01_1, muzzle: nose)
            .Wait(120f).FireIf(Difficulty >= ApDifficulty.kNormal, GmBlaType.kF04_04, muzzle: new Vector2(0f, -90f))
            .Wait(120f).Fire(sweep, kEndless, kTopL)
            .Wait(120f).Fire(sweep, kEndless, kTopR);
        // Hard adds two more sweeps but no more time: 120 + 120 + 460 is the same 700 frames as
        // the single wait, so the escape comes at the same moment.
        timeline = Difficulty >= ApDifficulty.kHard
            ? timeline.Wait(120f).Fire(sweep, kEndless, kSideR).Wait(120f).Fire(sweep, kEndless, kSideL).Wait(460f)
            : timeline.Wait(700f);
        timeline.Do(Escape).Run();
    }

    // F07 is small and far away at first; it grows as it enters.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_F07 = new(
        SetupEntry, GrowIn, SetupNormal_F07, Aim, SetupDead, ExplodeLate);

    private static void SetupNormal_F07(GmEnemy enemy)
    {
        // Holds until EndEntry_F07 takes it back, so that has to stay the callback of Enter, or
        // the ship would remain invincible.
        enemy.IsInvincible = true;
        Timeline timeline = Enter(Timeline.Of(enemy), 0.05f, 0.25f, EndEntry_F07)
            .Wait(20f)
            .Fire(GmBlaType.kF07_00, kEndless, new Vector2(40f, -30f))
            .Fire(GmBlaType.kF07_01, kEndless, new Vector2(-40f, -30f))
            .Wait(150f);
        // A volley spends 180 frames in its own waits, so with the 330 here the second begins 510
        // frames after the first.
        timeline = FireRibs_F07(timeline).Wait(330f);
        FireRibs_F07(timeline).Wait(180f).Do(Escape).Run();
    }

    private static Timeline FireRibs_F07(Timeline timeline)
    {
        const GmBlaType ribs = GmBlaType.kF05_00;
        // Below hard the last pair is left out, but the waits before it stay, so the volley takes
        // equally long.
        bool isHard = Difficulty >= ApDifficulty.kHard;
        return timeline
            .Fire(ribs, muzzle: new Vector2(50f, 30f))
            .Wait(90f).Fire(ribs, muzzle: new Vector2(-50f, 30f))
            .Wait(90f).FireIf(isHard, ribs, muzzle: new Vector2(70f, -50f)).FireIf(isHard, ribs, muzzle: new Vector2(-70f, -50f));
    }

    private static void EndEntry_F07(GmEnemy enemy)
    {
        Arrive(enemy, isHudShake: false);
        enemy.IsInvincible = false;
    }

    // F08 rams its way into the field, opens a great beam twice, and burns out.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_F08 = new(
        SetupAppear_F08, UpdateAppear_F08, SetupNormal_F08, Bob, SetupDead, Explode_F08);

    /// <summary>
    /// Both the length of the flight and the time in which UpdateAppear_F08 shakes and destroys, so
    /// the two end together.
    /// </summary>
    private const float kRamFrames = 60f;
    private const float kF08_BeamOffsetY = -260f;

    private static readonly Vector2 kPost_F08 = new(160f, 100f);
    private static readonly Vector2 kBeamMuzzle_F08 = new(0f, kF08_BeamOffsetY);

    private static void SetupAppear_F08(GmEnemy enemy)
    {
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeL, 60f, isHudShake: false);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2);
        SetupLook(enemy);
        enemy.Scale = enemy.ScaleOrigin = Vec2f.New(0.3f);
        // UpdateAppear_F08 destroys enemies in a circle about this very ship, which is spared
        // because it is invincible.
        enemy.IsInvincible = true;
        enemy.DrawingPriority = GmEmyDrawingPriority.kOverPlayer3;
        enemy.Rotation = StgObject.DirToRotation(kPost_F08 - enemy.GetGlobalPos2f());
        // The last two waits, 15 + 86 = 101 frames, match the beam script's 51 of ready and 50 of
        // warning. So this state ends, and SetupNormal_F08 opens the blur, just as the beam starts
        // to burn.
        Timeline.Of(enemy)
            .MoveTo(kPost_F08.X, kPost_F08.Y, kRamFrames)
            .Wait(30f)
            .RotateTo(kFacingDown, 25f, VclActionTimingMode.kEaseInEaseOut)
            .Wait(5f)
            .Fire(GmBlaType.kF08_00_0, muzzle: kBeamMuzzle_F08)
            .Wait(15f)
            .Fire(GmBlaType.kF08_00_1, muzzle: new Vector2(0f, -195f))
            .Wait(86f)
            .Run();
    }

    /// <summary>Whatever stands in its way is destroyed. The picture shakes, not the enemy.</summary>
    private static bool UpdateAppear_F08(GmEnemy enemy, float elapsed)
    {
        // Cleared first each time, so the shake does not add up and is gone once the ram is over.
        enemy.OffsetPos = Vec2f.Zero;
        if (enemy.Behavior!.StateTime < kRamFrames)
        {
            float x = GmRandom.RandfBound(-10f, 10f);
            enemy.OffsetPos = new Vector2(x, GmRandom.RandfBound(-10f, 10f));
            StgKit.DestroyEnemyAllInCircle(enemy.GetGlobalPos2f(), 50f);
        }
        return enemy.Behavior.IsEndAction();
    }

    private static void SetupNormal_F08(GmEnemy enemy)
    {
        StgKit.DestroyEnemyAllInCircle(SysScreen.kGameWorldCenter, 300f); // it survives, being invincible still
        enemy.OffsetPos = Vec2f.Zero;
        // Has to come after the blast above, or the ship could be caught in it.
        enemy.IsInvincible = false;
        enemy.DrawingPriority = GmEmyDrawingPriority.kMiddle;
        enemy.Scale = enemy.ScaleOrigin = Vec2f.New(0.4f);
        ScalePolySprite(enemy, 0.4f);
        OpenBeam_F08(enemy);

        int repeat = Difficulty >= ApDifficulty.kHard ? kEndless : 1;
        // The second beam is fired at frame 270 and burns from 371, when OpenBeam_F08 runs again.
        // The 150 frames up to the cease-fire outlast its longest life of 130. The ship then dies
        // by itself at 551.
        Timeline.Of(enemy)
            .Wait(120f).Fire(GmBlaType.kF08_01, kEndless, new Vector2(50f, -100f))
            .Wait(30f).Fire(GmBlaType.kF08_01, kEndless, new Vector2(-50f, -100f))
            .Wait(30f).Fire(GmBlaType.kF08_02, repeat, new Vector2(-75f, -65f))
            .Wait(30f).Fire(GmBlaType.kF08_02, repeat, new Vector2(75f, -65f))
            .Wait(60f).Fire(GmBlaType.kF08_00_0, muzzle: kBeamMuzzle_F08)
            .Wait(15f).Fire(GmBlaType.kF08_00_1, muzzle: kBeamMuzzle_F08)
            .Wait(86f).Do(OpenBeam_F08)
            .Wait(150f).Do(CeaseFire_F08)
            .Wait(30f).Die()
            .Run();
    }

    /// <summary>The air bends and blurs where the beam leaves.</summary>
    private static void OpenBeam_F08(GmEnemy enemy)
    {
        // The ship faces down, so its own negative y points down the field, and the minus makes
        // that turn by hand. At scale 0.4 the muzzle lies 260 * 0.4 = 104 units below its middle,
        // so Scale must be set before the call.
        Vector2 muzzle = enemy.GetGlobalPos2f() - new Vector2(0f, kF08_BeamOffsetY * enemy.Scale.Y);
        GmVfxHelper.CreateCircleReverseAndDistortion(
            muzzle, 240f, 60f, 400f, 10f, 400f, 0, withHexMask: false, isPrior: false);
        if (!ScreenBursts.BeginBlur(SysRadialBlurController.LayerType.kPartialWorld, muzzle, 0.35f, 0.01f)) return;
        ScreenBursts.RunBlur(
            ScreenBursts.BlurTo(1.5f, 0.04f, 3f),
            VclAction.Sequence(ScreenBursts.BlurTo(1f, 0.03f, 120f), ScreenBursts.BlurTo(0f, 0f, 60f)));
    }

    private static void CeaseFire_F08(GmEnemy enemy) => enemy.PauseBltEmitter = true;

    private static bool Explode_F08(GmEnemy enemy, float elapsed) => UpdateDeadExplosion(enemy, elapsed, 90f, 120f);

    /// <summary>Up and down, slowly.</summary>
    private static bool Bob(GmEnemy enemy, float elapsed)
    {
        // The step is added to the current position and scaled by elapsed, so the bob starts from
        // wherever the ship is and needs no stored middle. It returns false and so does not end
        // the state itself.
        float wave = VclMath.Sin((int)(enemy.Behavior!.StateTime * 230f));
        enemy.SetLocalPos2f(enemy.GetLocalPos2f() + new Vector2(0f, 0.05f * elapsed * wave));
        return false;
    }

    // F09 writes lines of shots into the sky. They hang there, and all start on one beat. From normal on it has escorts.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_F09 = new(
        SetupEntry, GrowIn, SetupNormal_F09, Bob, SetupDead, ExplodeLate);

    private static void SetupNormal_F09(GmEnemy enemy)
    {
        var nose = new Vector2(0f, -150f);
        bool isNormal = Difficulty >= ApDifficulty.kNormal;
        Timeline timeline = Timeline.Of(enemy).Then(Enter(enemy));
        // The escorts' wait runs beside the entry, so the 190 frames count from its start and not
        // from its end.
        if (isNormal && GmMain.Instance.GetSpec().GameMode != ApGameMode.kChapter)
            timeline = timeline.Meanwhile.Then(Timeline.Of(enemy).Wait(190f).Do(CallEscorts_F09));
        timeline
            .Fire(GmBlaType.kF09_00, muzzle: nose)
            .Wait(30f).Fire(GmBlaType.kF09_01, isNormal ? kEndless : 1, new Vector2(0f, -210f))
            .Wait(120f).Fire(GmBlaType.kF09_03).Do(LayLines_F09)
            .Wait(90f).Do(Announce_F09)
            .Wait(90f).Do(ReleaseLines_F09)
            .Wait(190f).Do(ReleaseRest_F09)
            .Wait(60f).Fire(GmBlaType.kF09_02, kEndless).Fire(GmBlaType.kF09_03, kEndless)
            .Wait(120f).Fire(GmBlaType.kF09_00, kEndless, nose)
            .Wait(600f).Do(Escape).HoldFire()
            .Run();
    }

    private static void CallEscorts_F09(GmEnemy enemy)
    {
        const float margin = 30f;
        Spawn(GmEnemyType.kG04, new Vector2(margin, 50f));
        Spawn(GmEnemyType.kG04, new Vector2(StgEnvironment.WorldSizeW - margin, 50f));
        CmnSound.PlaySe(CmnSeType.kEnemyAppear);
    }

    private static void LayLines_F09(GmEnemy enemy)
    {
        // Run by hand and kept in UserData, unlike the other shots, so that ReleaseLines_F09 can
        // find this one script and end it.
        enemy.UserData = enemy.RunBltEmitterBLA(GmBlaType.kF09_02, 1);
        enemy.OnTearDown += GmEnemy.SimpleOnTearDown;
    }

    private static void Announce_F09(GmEnemy enemy) => CmnSound.PlaySe(CmnSeType.kEnemyAppear);

    private static void ReleaseLines_F09(GmEnemy enemy)
    {
        // Has to be the number that the line notes wait for; with another they would hang until
        // their own release time. The bars wait for 1, so they stay up.
        const uint lines = 2;
        EndKeptScript(enemy);
        GmWorld.Instance.SetAllEnemyBulletWaitFlag(lines);
        CmnSound.PlaySe(CmnSeType.kEnemyImpact);
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeM, 10f, isHudShake: false);
    }

    private static void ReleaseRest_F09(GmEnemy enemy)
    {
        const uint bars = 1;
        GmWorld.Instance.SetAllEnemyBulletWaitFlag(bars);
        CmnSound.PlaySe(CmnSeType.kEnemyChargeEnd);
    }

    /// <summary>A script that ended by itself went back to its pool, and may run for somebody else by now.</summary>
    private static void EndKeptScript(GmEnemy enemy)
    {
        // Goes through the emitters the ship has now instead of using the kept reference directly;
        // a script no longer among them is left alone.
        for (int i = 0; i < enemy.GetBltEmitterCount(); i++)
        {
            BulletEmitter emitter = enemy.GetBltEmitter(i)!;
            if (emitter == enemy.UserData) emitter.IsFinished = true;
        }
        enemy.UserData = null;
    }

    // F10 glides in from its side within a growing ring of sparks, cracks its whips, and leaves.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_F10 = new(
        SetupAppear_F10, UpdateAppear_F10, SetupNormal_F10, UpdateNormal_F10, FallApartWithAllShots, ExplodeSmall);

    private static readonly Color4f kF10_ParticleColor = new(0.8f, 0.2f, 0f, 0.75f);

    private static void SetupAppear_F10(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.SubColor = new Color4f(0.4f, 0f, 0.15f, 1f);
        enemy.Color = kF10_ParticleColor;
        enemy.BackGlowSize = new Vector2(670f, 670f);
        // Takes 200 off on the two lowest difficulties, 100 on the third and nothing above.
        float life = enemy.LifeMax - By(200f, 200f, 100f, 0f, 0f);
        enemy.ReviveWithLife(life, life);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2);

        float side = Side(enemy);
        enemy.Vel = new Vector2(0.05f * side, 0.05f);
        // The colours set above are its end values, so they must come first; it starts from the
        // same colours with alpha 0.
        VclAction fadeIn = GetScaleAndColorActionInAppear(
            enemy, 0.1f, 0.25f, new Color4f(enemy.Color, 0f), enemy.Color, new Color4f(enemy.SubColor, 0f), enemy.SubColor, 60f);
        Timeline.Of(enemy)
            .Then(fadeIn).Meanwhile.MoveBy(400f * side, 70f, 60f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    private static bool UpdateAppear_F10(GmEnemy enemy, float elapsed)
    {
        UpdateNormal_F10(enemy, elapsed);
        return GrowIn(enemy, elapsed);
    }

    private static void SetupNormal_F10(GmEnemy enemy)
    {
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeM, 10f, isHudShake: false);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2_2);
        Timeline timeline = Timeline.Of(enemy).Then(CrackWhips_F10(enemy));
        if (Difficulty >= ApDifficulty.kNormal)
        {
            // Taken off the closing wait again, so the ship stays 300 frames either way: 90 + 210
            // on the third value, 30 + 270 on the last two.
            float pause = By(0f, 0f, 90f, 30f, 30f);
            timeline = timeline
                .Wait(pause)
                .Fire(GmBlaType.kF10_01_0, muzzle: new Vector2(-70f, 20f))
                .Fire(GmBlaType.kF10_01_1, muzzle: new Vector2(70f, 20f))
                .Wait(300f - pause);
        }
        else
        {
            timeline = timeline.Wait(300f);
        }
        timeline.Do(Leave_F10).Run();
    }

    /// <summary>The script reads in its first variable how many whips it has.</summary>
    private static VclAction CrackWhips_F10(GmEnemy enemy)
    {
        const uint whips = 1;
        GmActionEmyBLA fire = GmAction.EmyBLA(enemy, GmBlaType.kF10_00, repeat: 1, appearance: -1);
        bool isChapter = GmMain.Instance.GetSpec().GameMode == ApGameMode.kChapter;
        fire.EmitterBLA.Engine!.SetVariable(whips, isChapter ? 2f : By(3f, 3f, 5f, 5f, 5f));
        return fire;
    }

    private static bool UpdateNormal_F10(GmEnemy enemy, float elapsed)
    {
        // TotalTime, not StateTime, gives entry and fight one clock, so the ring does not start
        // over between them.
        CircleParticle(enemy, enemy.Behavior!.TotalTime, kF10_ParticleColor, 10, 80f, 0f, 60f);
        return false;
    }

    /// <summary>
    /// Opposite in sign to the glide of the entry, so it heads back to the side it came from.
    /// </summary>
    private static void Leave_F10(GmEnemy enemy) => enemy.Acc = new Vector2(-0.2f * Side(enemy), -0.05f);
}
