using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

// What the ship, the level scripts and the tutorial report.
public sealed partial class GmMain
{
    private const float kBrokenShieldTimeRate = 0.1f;
    private const float kBrokenShieldSlowFrames = 10f;
    private const float kBrokenShieldShakeFrames = 30f;
    private const float kBrokenShieldEffectFrames = 15f;

    /// <summary>The time special may change the sound.</summary>
    public bool SpTimeSoundEffect = true;

    private int m_not_playable;
    private int m_continue_rest;
    private float m_broken_shield_effect_time;

    // Whether the player has control

    /// <summary>Takes control from the player until it is cancelled as often.</summary>
    public void ReqNotPlayable() => m_not_playable++;

    public void CancelNotPlayable() => m_not_playable = Math.Max(m_not_playable - 1, 0);

    public bool IsPlayable() => m_not_playable < 1;

    // The ship

    /// <summary>For who studies a play: told what hits the ship, before anything comes of it.</summary>
    public Action<StgObject>? OnPlayerHitProc;

    /// <summary>A moment worth a picture.</summary>
    public void NotifyPlyDamaged()
    {
        const float gaugeMax = 3f;
        if (CmnResource.Instance.GetScreenShotCount() > 0) AddScreenShotGauge(VclRandom.Randf() * gaugeMax, delay: 0f);
        else ReqScreenShot(isNoWait: true);
    }

    public void NotifyPlyDead()
    {
        m_stats.NotifyPlayerDead();
        if (GmWorld.Instance.Player.Rest <= 0 && m_continue_rest == 0) m_hud.BeginGameOver(isNoWait: false);
    }

    public void NotifyFireBomb()
    {
        m_stats.NotifyUseBomb();
        if (m_spec.m_is_extra) GmEndlessMode.Instance.notifyUseBomb();
    }

    public void NotifyBrokenShield()
    {
        StgKit.SetTimeRate(kBrokenShieldTimeRate, kBrokenShieldSlowFrames, player: true);
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeM, kBrokenShieldShakeFrames, isHudShake: false);
        m_broken_shield_effect_time = kBrokenShieldEffectFrames;
    }

    public void NotifyStartSpTime()
    {
        if (SpTimeSoundEffect) m_sound.StartSpTimeEffect();
    }

    public void NotifyEndSpTime() => m_sound.EndSpTimeEffect();

    // Level scripts and demos

    /// <summary>The banner stays for a while of its own choice when the time is 0.</summary>
    public void NotifyHudStageStart(bool isVanishEmyBlt, float stayTime)
    {
        m_hud.BeginStageStart(m_stage, stayTime);
        if (isVanishEmyBlt) StgKit.VanishEnemyBulletAll(isForce: true);
    }

    public void NotifyHudWarning(bool isSimple)
    {
        m_hud.BeginWarning(isSimple);
        if (!isSimple) SpTimeSoundEffect = false;
    }

    public void NotifyPlayerIn() => GmWorld.Instance.Player.Behavior!.ChangeState(StgObjBehaviorStateType.kWaitAppear);

    public void NotifyPlayerOut(bool withCamera) => GmWorld.Instance.Player.GoToDisappear(withCamera);

    public void NotifyPlayerGoToDefaultPos() => GmWorld.Instance.Player.GoToDefaultPos();

    // The tutorial stops the play while it explains.

    public void NotifyPauseOnTutorial(bool isDisableHudFront)
    {
        SetFlag(SysFlag.kPaused, true);
        if (isDisableHudFront) m_hud.EnableDrawFront(false);
    }

    public void NotifyPauseEndOnTutorial()
    {
        SetFlag(SysFlag.kPaused, false);
        m_hud.EnableDrawFront(true);
    }
}
