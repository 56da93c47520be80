/*
 * Takes a boss core through one grade as a chain of states: appear, dead, disappear. Entering the
 * dead state disarms the core and its parts and clears the shots, then splits on the lives left.
 * With lives left, the first dead update revives the core and switches to disappear, and the end
 * of that action sets IsEndGrade, on which GmBoss.Update builds the behaviour of the next grade.
 * With none left, the core stays dead, falling and wobbling, until the explosion update ends it.
 */
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>
/// One grade of a boss. When its life is used up, the boss comes back to life, shows how it breaks and goes on with the
/// next grade; after the last one it falls and explodes.
/// </summary>
public abstract partial class GmBossBehavior(StgObject obj) : StgObjBehavior(obj)
{
    private const float kShotsToItemsFrames = 2f;
    private const float kWobble = 0.25f;
    private const float kWobbleSpeed = 563f;
    private const float kSmallestScale = 0.1f;
    private const int kFallSpin = 8;
    private const float kFallAccX = 0.0006f;
    private const float kFallAccY = 0.001f;

    /// <summary>The show at the end of the grade is over.</summary>
    public bool IsEndGrade;

    public float DeadExplosionTime1 = 360f;
    public float DeadExplosionTime2 = 420f;

    protected readonly GmBoss m_boss = (GmBoss)obj;

    /// <summary>A part joins the fight.</summary>
    public virtual void ActivateParts(int parts_index, bool is_harmless, bool is_reset_score_rank_frame)
    {
        // An empty slot is skipped, so a timeline may activate a part that was never assigned.
        if (m_boss.GetParts(parts_index) is not { } parts) return;
        // Undoes what GmBoss.DisarmParts set, except that the part may stay harmless to touch.
        parts.PauseBltEmitter = false;
        parts.IsInvincible = false;
        parts.IsHarmless = is_harmless;
        if (is_reset_score_rank_frame) parts.ResetScoreRankFrame();
    }

    protected override void SetupAppear()
    {
        m_boss.AdaptPartsState();
        m_boss.OnAppear();
    }

    protected override bool UpdateAppear(float elapsed) => IsEndAction();

    protected override void SetupDisappear()
    {
        Disarm();
        TurnAllShotsIntoItems(withFlash: false);
        StgKit.VanishEnemyBulletAll(isForce: true);
        RaiseExtraMode();
    }

    protected override bool UpdateDisappear(float elapsed)
    {
        if (IsEndAction()) IsEndGrade = true;
        return false; // the boss replaces the behaviour
    }

    protected override void SetupDead()
    {
        m_boss.OnDead();
        Disarm();
        // Must come before the forced vanish, which would take the shots before they could become
        // items.
        TurnAllShotsIntoItems(withFlash: true);
        StgKit.VanishEnemyBulletAll(isForce: true);
        if (m_boss.Rest > 0) BlurWorld();
        else BeginFall();
    }

    protected override bool UpdateDead(float elapsed)
    {
        if (m_boss.Rest > 0)
        {
            m_boss.Revive();
            m_boss.ResetScoreRankFrame();
            ChangeState(StgObjBehaviorStateType.kDisappear);
            return false;
        }
        float wobble = kWobble * VclMath.Sin((int)(kWobbleSpeed * m_state_time));
        // The wobble swings by 0.25 either way, so a ScaleOrigin of 1 gives 0.75 to 1.25; the
        // floor of 0.1 matters only for origins below 0.35.
        m_boss.Scale = Vector2.Max(m_boss.ScaleOrigin + Vec2f.New(wobble), Vec2f.New(kSmallestScale));
        // Repeated for the first frames to catch shots that show up after SetupDead; the flash was
        // already shown there.
        if (m_state_time <= kShotsToItemsFrames) TurnAllShotsIntoItems(withFlash: false);
        return GmEmyBehaviorFunctions.UpdateDeadBossExplosion(m_boss, elapsed, DeadExplosionTime1, DeadExplosionTime2);
    }

    protected void TurnAllShotsIntoItems(bool withFlash) =>
        EnemyWords.TurnShotsIntoItems(m_boss, isAll: true, withFlash);

    private void Disarm()
    {
        m_boss.DisarmParts();
        m_boss.RemoveBltEmitterAllBossAndParts();
        m_boss.IsHarmless = true;
        m_boss.IsInvincible = true;
        m_boss.GetSound()?.Stop();
    }

    private void BeginFall()
    {
        GmEmyBehaviorFunctions.FallAside(m_boss, kFallSpin, kFallAccX, kFallAccY);
        RaiseExtraMode();
    }

    private void BlurWorld()
    {
        Vector2 pos = m_boss.GetGlobalPos2f();
        // When the blur can't begin, no blur actions are started.
        if (!ScreenBursts.BeginBlur(SysRadialBlurController.LayerType.kWholeWorld, pos, intensity: 1f, power: 0f)) return;
        VclAction calm = VclAction.Group(
            ScreenBursts.IntensityTo(1f, 20f), ScreenBursts.PowerTo(0f, 20f, VclActionTimingMode.kEaseOut));
        ScreenBursts.RunBlur(ScreenBursts.BlurTo(1.15f, 0.05f, 3f), calm);
    }

    private static void RaiseExtraMode()
    {
        if (GmMain.Instance.GetSpec().m_is_extra) GmMain.Instance.ApplyEndlessModeDifficultyAndRank();
    }
}
