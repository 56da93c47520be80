using Quorvane.Audio;

namespace Quorvane.Game;

// The six special weapons, and the objects of three of them that stay with the ship.
public sealed partial class GmPlayer
{
    private const float kInvincibleSpTime = 3f;

    private readonly GmPlySpecial[] m_specials = new GmPlySpecial[(int)GmPlySpecialType.kNum];
    private GmPlyBlade m_blade = null!;
    private GmPlyDecoy m_decoy = null!;
    private GmPlyBarrier m_barrier = null!;
    private float m_invincible_sp_timer;
    private bool m_is_sp_time;

    /// <summary>How much stronger Hyper makes shots.</summary>
    public static float kAttackRateInHyper => GmWorld.Instance.Player.PlyParam.m_sp_spark_attack;

    /// <summary>Enemies aim at an image of the ship.</summary>
    public bool IsDecoy => m_decoy.IsActive;

    public GmPlyBarrier GetSpBarrier() => m_barrier;

    public void UseSpecial(GmPlySpecialType type) => UseSpecial(type, isAutoBomb: false);

    /// <summary>With an automatic bomb a special needs no gauge and keeps what it has.</summary>
    public void UseSpecial(GmPlySpecialType type, bool isAutoBomb)
    {
        GmPlySpecial special = m_specials[(int)type];
        if (special.CanUse() || isAutoBomb)
        {
            special.OnUse(resetCoolTime: !isAutoBomb, isAutoBomb);
            m_invincible_sp_timer = kInvincibleSpTime;
            return;
        }
        bool isFirst = type == GmPlySpecialSystem.kSupportingSpecial[0] || type == GmPlySpecialSystem.kOffensiveSpecial[0];
        if (!isFirst) CmnSound.PlaySe(CmnSeType.kPlySpCouldntUse);
    }

    // Gauges

    public float GetSpCoolTime(GmPlySpecialType type) => m_specials[(int)type].CoolTime;

    public float GetSpCoolTimeMax(GmPlySpecialType type) => m_specials[(int)type].CoolTimeMax;

    public void ResetCoolTime(GmPlySpecialType type) => m_specials[(int)type].ResetCoolTime();

    public void ResetCoolTimeAll()
    {
        foreach (GmPlySpecial special in m_specials) special.ResetCoolTime();
    }

    /// <summary>With the level-ups, a special recovers by its own rate.</summary>
    public void AddSpGauge(GmPlySpecialType type, float add, bool affectLvUp) =>
        m_specials[(int)type].AddGauge(add, affectLvUp);

    public void DecSpGauge(GmPlySpecialType type, float dec) => m_specials[(int)type].DecGauge(dec);

    public void SetSpRecoverFlagAll(bool isOn)
    {
        foreach (GmPlySpecial special in m_specials) special.CanRecover = isOn;
    }

    public bool IsSpWeakened(GmPlySpecialType type) => m_specials[(int)type].IsWeakened;

    public void SetSpWeakenedAll(bool isWeakened)
    {
        foreach (GmPlySpecial special in m_specials) special.IsWeakened = isWeakened;
    }

    public void CancelSpAll()
    {
        foreach (GmPlySpecial special in m_specials) special.Cancel();
    }

    public void IsPlaySpReadySE(bool isOn) => GmPlySpecialSystem.IsPlayReadySE = isOn;

    // What running specials do to the ship

    public bool IsSpHyper() => m_gm_behavior.IsSpHyper();

    public void StartSpHyper() => m_gm_behavior.StartSpHyper();

    public void EndSpHyper() => m_gm_behavior.EndSpHyper();

    /// <summary>How long the key of a special is held, for the meter round the ship.</summary>
    public float GetSpLvUpTime() => m_gm_behavior.SpLvUpTime;

    /// <summary>Specials have one level only.</summary>
    public int GetSpLevel() => 0;

    public bool IsSpTime() => m_is_sp_time;

    public void StartSpTime() => m_is_sp_time = true;

    public void EndSpTime() => m_is_sp_time = false;

    public void PlaceSpDecoy(float duration) => m_decoy.Start(m_draw_entity!, GetGlobalPos(), duration);

    public void OnDeadSpDecoy() => m_decoy.Cancel();

    public void SetSpDecoyDrawBody(bool isDrawn) => m_decoy.IsDrawBody = isDrawn;

    public void StartSpBlade(bool isWeakened, bool isAutoBomb)
    {
        m_blade.Start(isWeakened, isAutoBomb);
        m_blade.Enable = true;
    }

    public void OnDeadSpBlade() => m_blade.OnDead();

    public void StartSpBarrier(float duration, float radiusMin, float radiusMax) =>
        m_barrier.Start(GetGlobalPos(), duration, radiusMin, radiusMax);

    public void OnDeadSpBarrier() => m_barrier.Cancel();
}
