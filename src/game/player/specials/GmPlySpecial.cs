using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// A special weapon of the ship: a gauge that fills by itself, and the time for which its effect runs. Each use sweeps
/// the shots around the ship away and calls all items.
/// </summary>
public abstract class GmPlySpecial(GmPlayer owner, GmPlySpecialType type)
{
    private const float kNoCustomLifeTime = -1f;

    // By type. Times are in frames.
    private static readonly float[] kCoolTime = [900f, 4500f, 3300f, 1200f, 2400f, 3300f];
    private static readonly float[] kWeakenedRecovery = [40f, 40f, 40f, 20f, 20f, 40f];

    protected float m_custom_life_time = kNoCustomLifeTime; // of this run only

    /// <summary>Where it was used.</summary>
    protected Vector2 m_pos;
    protected float m_time; // since it was used
    protected bool m_is_auto_bomb;

    private int m_count; // updates of the run

    public float CoolTimeMax { get; } = kCoolTime[(int)type];

    /// <summary>In frames; 0: ready.</summary>
    public float CoolTime { get; private set; }

    public bool IsEnd { get; protected set; } = true;

    public bool CanRecover { get; set; } = true;

    /// <summary>Does less, but is ready again much sooner.</summary>
    public bool IsWeakened { get; set; }

    protected GmPlayer Ship => owner;

    protected GmPlyParam Param => owner.PlyParam;

    /// <summary>How much faster than usual the gauge fills.</summary>
    protected abstract float RecoveryRate { get; }

    protected abstract float CancelRadius { get; }

    /// <summary>Frames that a run lasts.</summary>
    protected abstract float NormalLifeTime { get; }

    protected virtual float WeakenedLifeTime => NormalLifeTime;

    protected float LifeTime => IsWeakened ? WeakenedLifeTime : NormalLifeTime;

    protected bool IsHighQuality => App.ApMain.Instance.GraphicsQuality >= App.ApGraphicsQuality.kHigh;

    private float Limit => m_custom_life_time > 0f ? m_custom_life_time : LifeTime;

    public static GmPlySpecial Create(GmPlayer player, GmPlySpecialType type) => type switch
    {
        GmPlySpecialType.kDecoy => new GmPlySpecialDecoy(player),
        GmPlySpecialType.kTime => new GmPlySpecialTime(player),
        GmPlySpecialType.kBarrier => new GmPlySpecialBarrier(player),
        GmPlySpecialType.kHomingLaser => new GmPlySpecialHomingLaser(player),
        GmPlySpecialType.kBlade => new GmPlySpecialBlade(player),
        GmPlySpecialType.kHyper => new GmPlySpecialHyper(player),
        _ => throw new ArgumentOutOfRangeException(nameof(type)),
    };

    public virtual void TearDown()
    {
    }

    public virtual void OnUse(bool resetCoolTime, bool isAutoBomb)
    {
        if (resetCoolTime) CoolTime = CoolTimeMax;
        IsEnd = false;
        m_pos = owner.GetGlobalPos2f();
        m_time = 0f;
        m_count = 0;
        m_is_auto_bomb = isAutoBomb;
        m_custom_life_time = kNoCustomLifeTime;
        GmWorld.Instance.CreateVfx(GmVfxType.kCircleReverseM, m_pos);
        CmnSound.PlaySe(CmnSeType.kPlySpUse);
        GmPlySpecialSystem.ResetHexMask(m_pos);
        CancelShots(CancelRadius);
        StgKit.AutoCollectItemAll();
        GmStats.Instance.NotifyUseSp(type);
    }

    public virtual void Update(float elapsed)
    {
        if (CanRecover && owner.Behavior is { State: StgObjBehaviorStateType.kNormal or StgObjBehaviorStateType.kDisappear })
            Recover(elapsed * RecoveryRate * (IsWeakened ? kWeakenedRecovery[(int)type] : 1f));
        if (IsEnd) return;
        AdvanceTime(elapsed);
        m_count++;
        if (m_time < Limit) return;
        IsEnd = true;
        OnEnd(isDead: false);
    }

    public virtual void Draw()
    {
    }

    public virtual void DrawFront()
    {
    }

    /// <summary>The ship was destroyed.</summary>
    public virtual void OnDead() => IsEnd = true;

    public void Cancel() => OnDead();

    public bool CanUse() => CoolTime <= 0f;

    public void AddGauge(float add, bool affectLvUp)
    {
        if (CanRecover) Recover(affectLvUp ? add * RecoveryRate : add);
    }

    public void DecGauge(float dec) => CoolTime = MathF.Min(CoolTimeMax, CoolTime + dec);

    public void ResetCoolTime() => Recover(CoolTime);

    protected virtual void AdvanceTime(float elapsed) => m_time += elapsed;

    /// <summary>The run is over; the shots around a ship that lives may be swept away once more.</summary>
    protected virtual void OnEnd(bool isDead)
    {
    }

    protected void CancelShots(float radius)
    {
        if (radius > 0f) StgKit.VanishEnemyBulletByBomb(m_pos, radius, (int)GmStatsBulletCancelType.kOthers);
    }

    /// <summary>True when the time of the run passed a multiple of some frames in this update.</summary>
    protected bool HasPassedMultiple(float before, int interval) => (int)(before / interval) != (int)(m_time / interval);

    /// <summary>Beside a place. Blinks in the last second; false while it is out.</summary>
    protected bool DrawRestTime(Vector2 pos)
    {
        float sec = MathF.Max((Limit - m_time) / 60f - 1f, 0f);
        if (sec <= 0f && m_count % 5 > 2) return false;
        GmPlySpecialSystem.DrawNumberLine(pos);
        GmPlySpecialSystem.DrawTime(pos, sec, owner.Behavior!.StateCount);
        return true;
    }

    protected static void Shake(float frames) =>
        StgKit.SetCameraEffect(Framework.GeCameraEffectType.kRandomShakeM, frames, isHudShake: false);

    /// <summary>A use is worth a picture.</summary>
    protected static void AddScreenShotGauge(float longestDelay)
    {
        float gauge = VclRandom.Randf() * 2f;
        GmMain.Instance.AddScreenShotGauge(gauge, VclRandom.Randf() * longestDelay);
    }

    private void Recover(float amount)
    {
        if (CoolTime <= 0f) return;
        CoolTime = MathF.Max(CoolTime - amount, 0f);
        if (CoolTime == 0f && GmPlySpecialSystem.IsPlayReadySE) CmnSound.PlaySe(CmnSeType.kPlySpReady);
    }
}
