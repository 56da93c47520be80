/*
 * Marches both balls down the field on a fixed schedule while the core follows part of the way.
 * The appearing phase throws the balls out and fades the music to silence; the normal phase covers
 * the balls, brings the music back and runs the glow schedule and the walk side by side. Step and
 * StepOverCore build one stride each, which ends in the landing: a stamp, in some cases an
 * answering shot, then rubble. The strides are relative moves, so adding or leaving one out shifts
 * where the later ones land.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;

namespace Quorvane.Game;

/// <summary>
/// The walk: both balls stride down the field like feet. Where one lands it stamps all shots out, and rubble flies up.
/// The music holds its breath until they set off.
/// </summary>
public sealed class GmBoss01ReBehavior_3(StgObject obj) : GmBoss01ReBehavior(obj)
{
    private const float kLifeTime = 1920f;
    private const float kStepFrames = 90f;
    private const float kLowestToAnswer = 330f; // below hard

    private static readonly Vector2 kDefaultPos = new(160f, 100f);

    protected override float LifeTime => kLifeTime;

    protected override void SetupAppear()
    {
        const float margin = 5f;
        base.SetupAppear();
        LeadMusic(toPart: 0f, frames: 40);
        ThrowOutBalls(kDefaultPos, margin, StgEnvironment.WorldSizeW - margin, scale: 0.85f);
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        CreateBallOnBall(kBall00, GmEnemyType.kBoss01ReBall).SetupLifeInChapter();
        CreateBallOnBall(kBall01, GmEnemyType.kBoss01ReBall).SetupLifeInChapter();
        AnnounceFight();
        LeadMusic(toPart: 1f, frames: 4);
        // Both start on the same frame and neither waits for the other, so a wait changed in Walk
        // leaves the glows where they were.
        RunAction(VclAction.Group(Sign(), Walk()));
    }

    protected override bool UpdateNormal(float elapsed)
    {
        Bob(elapsed, 0.25f, 300f);
        return base.UpdateNormal(elapsed);
    }

    protected override void OnBallBroken(GmBoss01PartsType type)
    {
        Core.GetBall(type).RunBltEmitterBLA(kBoss01Re_03_08, 1);
        Core.GetBall(type).RunBltEmitterBLA(kBoss01Re_03_09, Difficulty >= ApDifficulty.kHard ? kEndless : 1);
    }

    protected override void SetupDead()
    {
        UncoverBall(kBall00);
        UncoverBall(kBall01);
        base.SetupDead();
        StgKit.DisappearEnemyAll(); // the rubble
    }

    /// <summary>To a part of its usual volume.</summary>
    private static void LeadMusic(float toPart, int frames)
    {
        const float percent = 0.01f;
        // Without music nothing happens. The default volume is in percent: 80 at toPart 1 fades to
        // 0.8.
        if (VcgSoundMng.GetBgm() is { } music)
            VcgSoundMng.FadeBgm(frames, toPart * percent * CmnSound.GetBgmDefaultVolFromFname(music.GetKeyName()));
    }

    /// <summary>The core glows while it is dangerous.</summary>
    private Timeline Sign() => Timeline.Of(m_boss)
        .Wait(90f).Then(CoreSign()).Meanwhile.Wait(390f)
        .Then(CoreSign()).Meanwhile.Wait(150f)
        .Wait(320f).Then(CoreSign()).Meanwhile.Wait(480f)
        .Then(CoreSign());

    /// <summary>
    /// Sign starts these at frames 90, 480, 950 and 1430. Where a wait runs beside a glow, it lasts
    /// at least the glow's 150 frames and so sets when the next step comes.
    /// </summary>
    private Timeline CoreSign() => Trail(m_boss, 150f, static core => Glow(core, 170f, life: 5f));

    private Timeline Walk()
    {
        bool isOfChapter = m_boss.GetEnemyType() == GmEnemyType.kBoss01ReCoreChapter;
        // Over the whole walk the moves add up to 100 + 100 + 70 = 270 down for kBall00 and 100 -
        // 100 + 10 - 105 = -95, which is up, for kBall01, while the core gains 50 + 50 - 50 + 100
        // - 50 = 100.
        return Timeline.OfMany(m_boss)
            .Wait(30f).Fire(kBoss01Re_03_04).FireIf(Difficulty >= ApDifficulty.kHard, kBoss01Re_03_02)
            .Then(Step(kBall00, 100f, coreMove: 50f))
            .Fire(kBoss01Re_03_03).Then(Step(kBall01, 100f))
            .Wait(120f).FireBall(kBall00, kBoss01Re_03_07_0).Then(Step(kBall00, 100f, coreMove: 50f, isQuiet: isOfChapter))
            .FireBall(kBall01, kBoss01Re_03_07_1).Then(Step(kBall01, -100f, coreMove: -50f))
            .FireBall(kBall00, kBoss01Re_03_00_1).FireBall(kBall01, kBoss01Re_03_00_0).Fire(kBoss01Re_03_03)
            .Wait(260f).Then(Step(kBall00, 70f, coreMove: 100f, isBeam: false))
            .Then(FireFromBothFeet())
            .Then(StepOverCore())
            .Wait(50f).Then(Erupt())
            .Wait(280f).Then(FireFromBothFeet())
            .Wait(140f).Then(Erupt());
    }

    private Timeline FireFromBothFeet() =>
        Timeline.Of(m_boss).FireBall(kBall00, kBoss01Re_03_10_0).FireBall(kBall01, kBoss01Re_03_10_1);

    private Timeline Erupt() => Timeline.Of(m_boss)
        .Fire(kBoss01Re_03_01)
        .Wait(60f).Fire(kBoss01Re_03_11).Fire(kBoss01Re_03_13)
        .FireIf(Difficulty >= ApDifficulty.kHard, kBoss01Re_03_12);

    /// <summary>The foot swings inward on its way.</summary>
    private Timeline Step(GmBoss01PartsType type, float move, float coreMove = 0f, bool isBeam = true, bool isQuiet = false)
    {
        const float beamBeforeLanding = 30f;
        GmEnemy ball = Core.GetBall(type);
        float inward = type == kBall00 ? 60f : -60f;
        // Two moves work on the ball at once, one for each axis. The sideways one goes 60 toward
        // the middle in 45 frames and back in the next 45, so only move remains at the landing.
        Timeline step = Timeline.Of(ball)
            .MoveBy(0f, move, kStepFrames, kSmooth)
            .Meanwhile.Then(Timeline.Of(ball)
                .MoveBy(inward, 0f, kStepFrames / 2f, kSmooth)
                .MoveBy(-inward, 0f, kStepFrames / 2f, kSmooth))
            .Meanwhile.Then(Trail(ball, kStepFrames, GlowOfFoot));
        // On hard and above the beam starts 90 - 30 = 60 frames into the stride.
        if (isBeam && Difficulty >= ApDifficulty.kHard)
            step = step.Meanwhile.Then(Timeline.Of(ball).Wait(kStepFrames - beamBeforeLanding).Fire(kBoss01Re_03_05));
        if (coreMove != 0f) step = step.Meanwhile.Then(m_boss.ActionMoveBy(0f, coreMove, kStepFrames, kSmooth));
        // These run after the whole parallel group, so the ball is down before it stamps, fires or
        // throws rubble.
        return step.Do(isQuiet ? Land : LandAndFire).Do(ThrowRubble);
    }

    /// <summary>The last step: the right foot goes up and over the core.</summary>
    private Timeline StepOverCore()
    {
        GmEnemy ball = Core.GetBall(kBall01);
        // While the core rises by 50, the ball goes 155 to the left and first dips by 10, then
        // climbs 105, which leaves it 95 higher.
        return Timeline.Of(ball)
            .MoveBy(-155f, 0f, kStepFrames, kSmooth)
            .Meanwhile.Then(m_boss.ActionMoveBy(0f, -50f, kStepFrames, kSmooth))
            .Meanwhile.Then(Timeline.Of(ball)
                .MoveBy(0f, 10f, kStepFrames / 2f, kSmooth)
                .MoveBy(0f, -105f, kStepFrames / 2f, kSmooth))
            .Meanwhile.Then(Trail(ball, kStepFrames, GlowOfFoot))
            .Do(LandAndFire).Do(ThrowRubble);
    }

    private static void GlowOfFoot(GmEnemy ball) => Glow(ball, 130f);

    private static void Land(GmEnemy ball)
    {
        Stamp(ball, shakeFrames: 10f, isHudShake: true);
        ShowStamp(ball);
    }

    private static void LandAndFire(GmEnemy ball)
    {
        Land(ball);
        // Smaller y is higher up. On normal a landing at y 300 answers and one at 340 does not;
        // below normal none does.
        bool isAnswering = Difficulty >= ApDifficulty.kHard ||
            (Difficulty == ApDifficulty.kNormal && ball.GetGlobalPos2f().Y < kLowestToAnswer);
        if (isAnswering) ball.RunBltEmitterBLA(kBoss01Re_03_06, 1);
    }

    private static void ThrowRubble(GmEnemy ball)
    {
        const float margin = 15f;
        const int pieces = 10;
        Vector2 foot = ball.GetGlobalPos2f();
        // Pieces scatter by up to 10 sideways, so the margin of 15 keeps them at least 5 inside
        // the field.
        foot.X = VclMath.Clamp(foot.X, margin, StgEnvironment.WorldSizeW - margin);
        Vector2 pos = foot;
        for (int i = 0; i < pieces; i++)
        {
            pos = foot + new Vector2(GmRandom.RandfBound(-10f, 10f), GmRandom.RandfBound(-50f, 20f));
            EnemyWords.Spawn(GmEnemyType.kOB00, pos).Acc = new Vector2(0f, 0.05f);
        }
        // pos is now the place of the last piece, so both effects sit there and not at the foot.
        GmVfxHelper.CreateLineVfx(pos);
        GmVfxHelper.CreateHitParticle(pos, Color4f.White, GmRandom.RandAngle());
    }
}
