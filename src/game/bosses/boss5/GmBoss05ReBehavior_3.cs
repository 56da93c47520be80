/*
 * Runs the last act in three stages: appear, normal and dead. Each stage has a Setup that runs a
 * timeline on the boss, and the first two also have an Update that works with the elapsed time.
 * The timeline carries the fight, while UpdateNormal drives what stands outside it: the free
 * emitter, the marker and the two balls. The balls share one count of returns, which picks their
 * script, but each keeps its own waiting time.
 */
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// The last act: the core grows before it attacks. Two balls at its sides swell with every hit, and come back some time after
/// they broke. At the end the core gives all it has, until it breaks by itself.
/// </summary>
public sealed partial class GmBoss05ReBehavior_3(StgObject obj) : GmBoss05ReBehavior(obj)
{
    private const int kBallNum = (int)GmBoss05RePartsType.kNum;
    private const float kBallScaleMin = 0.45f;

    private static readonly Vector2 kDefaultPos = new(160f, 110f);
    private static readonly Color4f kCoreColor = new(0f, 0.6f, 1f, 1f);

    private static readonly Vector2[] m_ball_respawn_pos =
        [new(45f, 110f), new(StgEnvironment.WorldSizeW - 45f, 110f)];

    private readonly float[] m_ball_wait_respawn = new float[kBallNum];
    private int m_ball_bla_index; // how often a ball came back
    private bool m_ball_emitter_pause;
    /// <summary>
    /// Needs new(): the constructor sets the time to -1, which is idle. A default value would hold
    /// 0, and Update would take that for a running mark. Made readonly, the struct would be changed
    /// only as a copy.
    /// </summary>
    private TargetMarker m_marker = new();
    private FreeEmitter m_emitter0; // fires where the marker was

    public override void TearDown()
    {
        base.TearDown();
        m_emitter0.Drop();
    }

    protected override void SetupAppear()
    {
        CmnSound.PlaySe(CmnSeType.kTone);
        base.SetupAppear();
        Core.SetParticle(true);
        EnemyWords.SoftenForBeginners(m_boss);
        Timeline entrance = Timeline.OfMany(m_boss);
        // In a chapter the core waits 90 frames and glides for 120, so the effects begin at frame
        // 210. Otherwise it is put in place at once, and they begin at 90.
        if (GmBoss05Re.IsChapter) entrance.Wait(90f).MoveTo(kDefaultPos.X, kDefaultPos.Y, 120f, kSmooth);
        else entrance.MoveTo(kDefaultPos.X, kDefaultPos.Y, 0f).Wait(90f);
        entrance
            .Do(AppearEffect00)
            .Wait(10f).Do(AppearEffect01).Wait(10f).Do(AppearEffect02).ScaleTo(2f, 1f)
            .Wait(10f).Do(AppearEffect01).Wait(10f).Do(AppearEffect02).ScaleTo(2.25f, 1f)
            .Wait(10f).Do(AppearEffect01).Wait(10f).Do(AppearEffect02).ScaleTo(2.5f, 1f)
            .Wait(120f)
            .Run();
    }

    protected override bool UpdateAppear(float elapsed)
    {
        ReleaseSparks();
        return base.UpdateAppear(elapsed);
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        SetupNormalEffect();
        m_boss.Color = m_boss.SubColor = kCoreColor;
        // Takes the scale that the entrance left, so it has to come after the growing.
        EnemyWords.SetSize(m_boss, m_boss.Scale.X);
        JoinBattle();
        Quake(GeCameraEffectType.kRandomShakeL, 30f);
        Respawn(GmBoss05RePartsType.kBall00, se: false);
        Respawn(GmBoss05RePartsType.kBall01, se: false);
        Timeline fight = Timeline.OfMany(m_boss);
        WriteFight(fight);
        fight.Run();
    }

    protected override bool UpdateNormal(float elapsed)
    {
        Bob(elapsed, 0.45f, 300f);
        m_emitter0.Update(elapsed);
        m_marker.Update(m_boss, elapsed, isNewFrame: IsBetweenMultipleTime(1));
        for (GmBoss05RePartsType ball = 0; ball < GmBoss05RePartsType.kNum; ball++) WatchBall(ball, elapsed);
        return false;
    }

    /// <summary>All that is left goes with the core, and the place becomes what it was.</summary>
    protected override void SetupDead()
    {
        StgKit.EnableJamSlow(true);
        base.SetupDead();
        StgKit.DestroyEnemyAll(isSuicide: true);
        // Counted from here, the event comes at frame 15, the particles stop at 355 and the cubes
        // change at 431.
        Timeline.Of(m_boss)
            .Wait(15f).Do(static _ => EndTrueFight())
            .Wait(340f).Do(_ => Core.SetParticle(false))
            .Wait(76f).Do(static _ => Scenery.ChangeCubeArtTexture(isWorld: false))
            .Run();
    }

    private static void EndTrueFight()
    {
        if (GmMain.Instance.IsTrueBoss) GmDemo.Instance.NotifyEvent(GmDemoEventType.kBoss05ReDestroyed);
    }

    // The balls

    private void WatchBall(GmBoss05RePartsType type, float elapsed)
    {
        GmEnemy ball = m_boss.GetParts((int)type)!;
        // Set anew in each update, so a ball that returns during a pause is paused from the next
        // update on.
        if (ball.IsAlive) ball.PauseBltEmitter = m_ball_emitter_pause;
        // A Rank of 0 gives 500, 0.5 gives 400 and 1 gives 300.
        float comeBackAfter = 500f - 200f * EnemyWords.Rank;
        if (!WatchBall(ball, kBallScaleMin, kBallScaleMin, comeBackAfter, ref m_ball_wait_respawn[(int)type], elapsed)) return;
        // Raised before Respawn, so the first return already asks for script 1, while both balls
        // start with 0. A return on one side also moves the other side's next script on.
        m_ball_bla_index++;
        Respawn(type, se: true);
    }

    private void Respawn(GmBoss05RePartsType type, bool se)
    {
        Vector2 pos = m_ball_respawn_pos[(int)type];
        GmEnemy ball = RevivalBall((int)type, GmEnemyType.kBoss05ReBall03, pos, kBallScaleMin);
        m_ball_wait_respawn[(int)type] = 0f;
        ActivateParts((int)type, is_harmless: true, is_reset_score_rank_frame: true);
        ball.RunBltEmitterBLA(ChooseBallScript(m_ball_bla_index), BulletEmitterBLA.kEndless);
        if (se) CmnSound.PlaySe(CmnSeType.kEnemyAppear);
        ShowCircle(pos, 30f, 30f, 100f, 1f, 100f);
        ShowCircle(pos, 30f, 100f, 1f, 70f, 1f);
    }
}
