/*
 * Carries the last grade around the script that WriteFight writes: the entrance, the two balls in
 * the upper corners and the end. UpdateNormal steps the free emitters that the script fires and
 * watches the balls, bringing a broken one back through Respawn. Both balls share one count of
 * returns, which chooses their next script. SetupDead ends the scene for all enemies, and TearDown
 * drops the free emitters.
 */
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// The last grade: the sky changes from scene to scene, and something unseen claws at the field from its edges. Two balls in
/// the upper corners swell with every hit, and come back with more shots.
/// </summary>
public sealed partial class GmBoss05Behavior_7(StgObject obj) : GmBoss05FirstBehavior(obj)
{
    private const float kLifeTime = 6000f;
    private const float kBallScaleMin = 0.35f;
    private const float kBallSwelling = 0.45f;

    private static readonly Vector2 kHome = new(CenterX, 110f);
    private static readonly Color4f kCoreColor = new(0f, 0.6f, 1f, 1f);

    private static readonly Vector2[] m_ball_respawn_pos = [new(55f, 110f), new(StgEnvironment.WorldSizeW - 55f, 110f)];

    private readonly float[] m_ball_wait_respawn = new float[m_ball_respawn_pos.Length];
    /// <summary>
    /// Entry 0 scratches down, 1 to the right and 2 across. They are not among the core's emitters,
    /// so UpdateNormal has to step them and TearDown has to drop them.
    /// </summary>
    private readonly FreeEmitter[] m_emitters = new FreeEmitter[3];
    private int m_ball_bla_index; // how often a ball came back

    protected override float LifeTime => kLifeTime;

    public override void TearDown()
    {
        base.TearDown();
        for (int i = 0; i < m_emitters.Length; i++) m_emitters[i].Drop();
    }

    /// <summary>
    /// The core reaches kHome after 150 frames, and the rings, drawn at kHome itself, begin 60
    /// later. Three more follow 5 frames apart, the last with the stronger shake, and the whole
    /// takes 340 frames.
    /// </summary>
    protected override void SetupAppear()
    {
        base.SetupAppear();
        m_boss.Color = m_boss.SubColor = kCoreColor;
        Timeline.Of(m_boss)
            .Wait(30f).MoveTo(kHome.X, kHome.Y, 120f, kSmooth)
            .Wait(60f).Do(AppearLarge)
            .Wait(5f).Do(static _ => AppearMiddle(GeCameraEffectType.kRandomShakeM))
            .Wait(5f).Do(static _ => AppearMiddle(GeCameraEffectType.kRandomShakeM))
            .Wait(5f).Do(static _ => AppearMiddle(GeCameraEffectType.kRandomShakeL))
            .Wait(115f)
            .Run();
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        JoinBattle();
        // Both balls come at once and without sound. The count is still 0, so they begin with the
        // same script.
        Respawn(kBall00, se: false);
        Respawn(kBall01, se: false);
        SetupNormalEffect();
        Timeline fight = Timeline.OfMany(m_boss).Wait(60f);
        WriteFight(fight);
        fight.Run();
    }

    protected override bool UpdateNormal(float elapsed)
    {
        Bob(elapsed, 0.45f, 300f);
        for (int i = 0; i < m_emitters.Length; i++) m_emitters[i].Update(elapsed);
        // The wait falls from 500 at rank 0 to 400 at 0.5 and 300 at 1.
        float comeBackAfter = 500f - 200f * EnemyWords.Rank;
        for (GmBoss05PartsType ball = kBall00; ball <= kBall01; ball++)
        {
            ref float wait = ref m_ball_wait_respawn[(int)ball];
            if (!WatchBall(GetBall(ball), kBallScaleMin, kBallSwelling, comeBackAfter, ref wait, elapsed)) continue;
            // Counted before Respawn, which chooses the script by it: the first ball to come back
            // gets number 1, the next number 2, whichever of the two it is.
            m_ball_bla_index++;
            Respawn(ball, se: true);
        }
        return base.UpdateNormal(elapsed);
    }

    /// <summary>All that is left goes with the core, and night returns.</summary>
    protected override void SetupDead()
    {
        // Finale can leave slowing down forbidden, so it is switched on here whichever scene the
        // core dies in.
        StgKit.EnableJamSlow(true);
        base.SetupDead();
        StgKit.DestroyEnemyAll(isSuicide: true);
        FallNight(wait: 0f, frames: 600f);
    }

    private static void AppearLarge(GmEnemy core)
    {
        GmWorld.Instance.CreateVfx(GmVfxType.kCircleReverseL, kHome);
        GmWorld.Instance.CreateVfx(GmVfxType.kCircleCloseReverseL, kHome);
        Shake(GeCameraEffectType.kRandomShakeM, 10f);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2);
    }

    private static void AppearMiddle(GeCameraEffectType shake)
    {
        RingMiddle(kHome);
        Shake(shake, 10f);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2);
    }

    private void Respawn(GmBoss05PartsType type, bool se)
    {
        Vector2 pos = m_ball_respawn_pos[(int)type];
        GmEnemy ball = RevivalParts(type, GmEnemyType.kBoss05Ball07, kBallScaleMin, pos);
        // Cleared with each return, so that the next break starts a full wait.
        m_ball_wait_respawn[(int)type] = 0f;
        ActivateBall(type);
        ball.RunBltEmitterBLA(ChooseBallScript(m_ball_bla_index), kEndless);
        if (se) CmnSound.PlaySe(CmnSeType.kEnemyAppear);
        RingSmall(pos);
    }
}
