/*
 * Gives the boss's grades their shared steps: reviving and arming balls, bringing the core into
 * the fight, and changing the stage's colours. The core leaves SetupAppear harmless, and a grade
 * that wants it to fight calls JoinBattle later. A ball takes two steps as well: RevivalParts puts
 * it in its place, and ActivateBall arms it. No state is kept here; the methods act on m_boss, its
 * parts and the world's stage and effects.
 */
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>What the grades of the first form share, but not the remix.</summary>
public abstract class GmBoss05FirstBehavior(StgObject obj) : GmBoss05Behavior(obj)
{
    protected const GmBoss05PartsType kBall00 = GmBoss05PartsType.kBall00;
    protected const GmBoss05PartsType kBall01 = GmBoss05PartsType.kBall01;
    protected const GmBoss05PartsType kBall02 = GmBoss05PartsType.kBall02;
    protected const GmBoss05PartsType kBall03 = GmBoss05PartsType.kBall03;
    protected const GmBoss05PartsType kBall04 = GmBoss05PartsType.kBall04;

    protected static readonly Color4f kDusk = Color4f.FromBytes(48, 16, 48, 255);
    private static readonly Color4f kNight = Color4f.FromBytes(8, 8, 8, 255);
    private static readonly Color4f kNightGrid = Color4f.FromBytes(80, 80, 208, 255);

    /// <summary>
    /// A plain cast: on a boss of another class the first use of Core throws an
    /// InvalidCastException.
    /// </summary>
    protected GmBoss05 Core => (GmBoss05)m_boss;

    protected static GmStage Stage => GmWorld.Instance.Stage;

    /// <summary>Nobody is hurt by a core that can't be hit.</summary>
    protected override void SetupAppear()
    {
        base.SetupAppear();
        m_boss.IsHarmless = true;
    }

    // What the grades are made of

    protected GmEnemy GetBall(GmBoss05PartsType type) => Core.GetBall(type)!;

    /// <summary>
    /// The place is also the part index, so kBall02 revives part 2; enemy_type only chooses what
    /// kind of ball fills it.
    /// </summary>
    protected GmEnemy RevivalParts(GmBoss05PartsType type, GmEnemyType enemy_type, float scale, Vector2 to_pos) =>
        RevivalBall((int)type, enemy_type, to_pos, scale);

    /// <summary>
    /// Besides arming the ball, it restarts the frame count from which the award for a quick kill
    /// is worked out, so the wait before this call costs the player nothing.
    /// </summary>
    protected void ActivateBall(GmBoss05PartsType type) =>
        ActivateParts((int)type, is_harmless: false, is_reset_score_rank_frame: true);

    /// <summary>
    /// Lifts the harmlessness that SetupAppear set and any invincibility with it, so from here the
    /// core can both hurt and be hurt.
    /// </summary>
    protected void JoinBattle()
    {
        m_boss.IsHarmless = false;
        m_boss.IsInvincible = false;
    }

    protected void SetupNormalEffect() => SetupNormalEffect(GeCameraEffectType.kRandomShakeS);

    /// <summary>The core loses a life.</summary>
    protected void BreakUp()
    {
        SetupDisappearCoreCommon();
        SoundInChallenge();
    }

    protected static void SoundInChallenge()
    {
        if (GmBoss05.IsChallenge) CmnSound.PlaySe(CmnSeType.kTone);
    }

    protected static void FallNight(float wait, float frames)
    {
        // Background and grid get the same wait and length, so they change together.
        Stage.ChangeBgColor(kDusk, kNight, wait, frames);
        Stage.ChangeGridColor(kNightGrid, wait, frames, GmStageDrawTypeFlag.kAll);
    }

    /// <summary>Where a ball appears.</summary>
    protected static void RingSmall(Vector2 pos)
    {
        GmWorld.Instance.CreateVfx(GmVfxType.kCircleReverseS, pos);
        GmWorld.Instance.CreateVfx(GmVfxType.kCircleCloseReverseS, pos);
    }

    protected static void RingMiddle(Vector2 pos)
    {
        GmWorld.Instance.CreateVfx(GmVfxType.kCircleReverseM, pos);
        GmWorld.Instance.CreateVfx(GmVfxType.kCircleCloseReverseM, pos);
    }
}
