/*
 * Sends three machines in turn, driven by m_step. UpdateNormal lets Advance act only while no
 * timeline runs on the core: a Call step spawns a machine and fades the core out, and the
 * following Wait step is checked until the wave is gone, which brings the core back. EndHunt
 * closes the sequence, either after the third machine or when the time runs out.
 */
using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// The hunt: the core fades away and sends three great machines, one after another. It comes back for a moment whenever one
/// is gone.
/// </summary>
public sealed class GmBoss05ReBehavior_2(StgObject obj) : GmBoss05ReBehavior(obj)
{
    private const float kLifeTime = 5940f;
    /// <summary>
    /// The machines are created with this id, so their number can be asked for without the other
    /// enemies.
    /// </summary>
    private const int kWaveId = 1;

    private static readonly Vector2 kDefaultPos = new(160f, 110f);
    private static readonly VclActionBlockType<GmEnemy> kBlock_TurnOffCore = static core => core.Attr |= StgObject.Attribute.kNotDraw;
    private static readonly VclActionBlockType<GmEnemy> kBlock_TurnOnCore = static core => core.Attr &= ~StgObject.Attribute.kNotDraw;

    private Step m_step;

    /// <summary>
    /// The order matters: Call and Advance move on with m_step++, so each WaitFor must directly
    /// follow its Call.
    /// </summary>
    private enum Step
    {
        CallFirst,
        WaitForFirst,
        CallSecond,
        WaitForSecond,
        CallThird,
        WaitForThird,
        End,
    }

    protected override void SetupAppear()
    {
        base.SetupAppear();
        StgKit.EnableJamSlow(false);
        Core.SetParticle(true);
        GmWorld.Instance.Moods.ChangeScrollSpeed(0f, 120f);
        Timeline.Of(m_boss).Wait(90f).MoveTo(kDefaultPos.X, kDefaultPos.Y, 120f, kSmooth).Run();
    }

    /// <summary>
    /// The core stays harmless and invincible for the whole hunt, even in the moments when it is
    /// visible.
    /// </summary>
    protected override void SetupNormal()
    {
        base.SetupNormal();
        SetupNormalEffect();
        m_boss.IsHarmless = true;
        m_boss.IsInvincible = true;
        m_boss.ResetScoreRankFrame();
        Core.SetParticle(false);
    }

    /// <summary>Each step begins when the core has faded in or out.</summary>
    protected override bool UpdateNormal(float elapsed)
    {
        // The test for Step.End keeps EndHunt from running again on each update past kLifeTime,
        // which would restart the fade and never let the phase finish.
        if (m_step != Step.End && m_state_time > kLifeTime) EndHunt();
        else if (IsEndAction()) return Advance();
        return false;
    }

    protected override void SetupDisappear()
    {
        StgKit.EnableJamSlow(true);
        Timeline.Of(m_boss).Wait(60f).Run();
    }

    protected override bool UpdateDisappear(float elapsed)
    {
        if (IsEndAction()) IsEndGrade = true;
        return false;
    }

    private bool Advance()
    {
        bool isWaveGone = StgKit.GetAliveEnemyNum(kWaveId) == 0;
        switch (m_step)
        {
            case Step.CallFirst:
                Call(GmEnemyType.kGC10, fadeFrames: 10f, work0: 1f);
                break;
            case Step.CallSecond:
                GmWorld.Instance.Moods.ChangeScrollSpeed(8f, 120f);
                Call(GmEnemyType.kD06, fadeFrames: 120f);
                break;
            case Step.CallThird:
                Call(GmEnemyType.kH05, fadeFrames: 120f);
                break;
            // While the wave lives no case matches, so the same question is asked again on the
            // next update. Return needs 120 + 30 = 150 frames before the next machine is called.
            case Step.WaitForFirst or Step.WaitForSecond when isWaveGone:
                Return();
                m_step++;
                break;
            case Step.WaitForThird when isWaveGone:
                EndHunt();
                // Given only for beating the third machine; running out of time reaches EndHunt by
                // another way and leaves no item.
                m_boss.CreateBombItem();
                break;
            // Reached once the core has finished its last return, so the phase doesn't end in the
            // middle of the fade.
            case Step.End:
                return true;
        }
        return false;
    }

    private void Call(GmEnemyType type, float fadeFrames, float work0 = 0f)
    {
        GMS_ENEMY_CREATE_SPEC order = new() { m_type = type, m_pos = kDefaultPos, m_id = kWaveId, m_work0 = work0 };
        GmWorld.Instance.CreateEnemy(order).Update(0f);
        FadeOutCore(fadeFrames);
        m_step++;
    }

    private void Return()
    {
        FadeInCore(120f);
        StgKit.VanishEnemyBulletAll(isForce: true);
    }

    /// <summary>Also when the time is up: the last act is still to come.</summary>
    private void EndHunt()
    {
        GmDemo.Instance.EndReverseBlend(m_boss, withHexMask: true);
        Return();
        StgKit.DisappearEnemyAll();
        m_step = Step.End;
    }

    private void FadeOutCore(float frames)
    {
        CmnSound.PlaySe(CmnSeType.kEnemyAppear);
        FadeRipple(0f, frames);
        // The core is hidden only after the fade. FadeInCore goes the other way round and shows it
        // first, as its fade couldn't be seen otherwise.
        Timeline.Of(m_boss).FadeTo(0f, frames).Do(kBlock_TurnOffCore).Run();
    }

    private void FadeInCore(float frames)
    {
        FadeRipple(1f, frames);
        Timeline.Of(m_boss).Do(kBlock_TurnOnCore).FadeTo(1f, frames).Wait(30f).Run();
    }

    private void FadeRipple(float alpha, float frames)
    {
        if (m_boss.GetRippleVFX() is not { } ripple) return;
        // Drops a fade that is still running, or two of them would pull the alpha in different
        // directions.
        ripple.RemoveActionAll();
        ripple.RunAction(ripple.ActionAllAlphaTo(alpha, frames));
    }
}
