namespace Quorvane.Game;

/// <summary>
/// How far a frame moves the world. Three slow-downs act together: a rate that anybody may set for a while, the time
/// special, which slows the world but not the ship, and the jam that dense fire brings about.
/// </summary>
public sealed class GmWorldSpeed
{
    private const float kFramesPerSecond = 60f;
    private const float kTheWorldLerpTime = 15f;
    private const float kTheWorldEffectTransition = 8f;
    private const double kTheWorldRate = 0.5;
    private const float kJamRateInTheWorld = 0.75f;
    private const float kJamSlowTime = 120f;
    private const float kJamSlowRate = 0.5f;
    private const float kJamRateRise = 0.015f;
    private const float kJamRateFall = 0.05f;

    private float m_speed_time;
    private float m_speed_rate = 1f;
    private bool m_is_apply_speed_rate_to_player = true;

    private bool m_is_the_world;
    private float m_the_world_time;
    private float m_the_world_transition; // frames left of easing in or out

    private float m_jam_slow_time;
    private float m_jam_slow_rate_dest = 1f;
    private float m_jam_slow_rate = 1f;

    private float m_elapsed_for_stats;
    private bool m_is_update_stats_game_time = true;

    /// <summary>Whether dense fire slows the play.</summary>
    public bool EnableJam { get; set; } = true;

    /// <summary>Whether the time special shows its look.</summary>
    public bool IsTheWorldEffect => m_is_the_world && m_the_world_transition < kTheWorldEffectTransition;

    /// <summary>Begins a step: the slow-downs run on.</summary>
    public void Update(float elapsed, bool isFireDense)
    {
        UpdateTimeRate(elapsed);
        UpdateTheWorld(m_speed_rate * elapsed);
        UpdateJamSlow(elapsed, isFireDense);
        if (m_is_update_stats_game_time) GmStats.Instance.NotifyElapsedGameTime(m_elapsed_for_stats / kFramesPerSecond);
    }

    public float GetGameSpeed() => m_jam_slow_rate * m_speed_rate;

    /// <summary>How much of a frame passes for the world, and for the ship.</summary>
    public (float World, float Player) ShareOut(float elapsed)
    {
        float common = GetGameSpeed() * elapsed;
        m_elapsed_for_stats = common * CalcTheWorldRate();
        return (m_elapsed_for_stats, m_is_apply_speed_rate_to_player ? common : elapsed);
    }

    public void SetTimeRate(float rate, float time, bool player)
    {
        m_speed_time = time;
        m_speed_rate = rate;
        m_is_apply_speed_rate_to_player = player;
    }

    public void ResetTimeRate() => SetTimeRate(1f, 0f, player: true);

    public void StopTime(float time) => SetTimeRate(0f, time, player: true);

    public bool IsTimeStop() => m_speed_rate <= 0f;

    public float GetTimeRateRemaining() => m_speed_time;

    public void StartJamSlow(float rate, float time)
    {
        m_jam_slow_time = time;
        m_jam_slow_rate_dest = rate;
    }

    public void EndJamSlow()
    {
        m_jam_slow_time = 0f;
        m_jam_slow_rate_dest = 1f;
    }

    public bool IsJamSlow() => m_jam_slow_time > 0f;

    /// <summary>The time special begins.</summary>
    public void BeginTheWorld(float time)
    {
        m_is_the_world = true;
        m_the_world_time = time;
        m_the_world_transition = kTheWorldLerpTime;
    }

    public void EndTheWorld()
    {
        m_is_the_world = false;
        m_the_world_time = 0f;
        m_the_world_transition = kTheWorldLerpTime;
    }

    public bool IsTheWorld() => m_is_the_world;

    /// <summary>Whether the play time runs.</summary>
    public void SetUpdatingStatsGameTime(bool isUpdate) => m_is_update_stats_game_time = isUpdate;

    private void UpdateTimeRate(float elapsed)
    {
        if (m_speed_time > 0f) m_speed_time -= elapsed;
        if (m_speed_time > 0f) return;
        m_speed_time = 0f;
        m_speed_rate = 1f;
    }

    private void UpdateTheWorld(float elapsed)
    {
        if (m_the_world_transition > 0f)
        {
            m_the_world_transition = MathF.Max(m_the_world_transition - elapsed, 0f);
        }
        else if (m_the_world_time > 0f)
        {
            m_the_world_time -= elapsed;
            if (m_the_world_time <= 0f) EndTheWorld();
        }
    }

    private void UpdateJamSlow(float elapsed, bool isFireDense)
    {
        if (EnableJam && isFireDense) StartJamSlow(kJamSlowRate, kJamSlowTime);
        if (m_jam_slow_time > 0f) m_jam_slow_time -= elapsed;
        if (m_jam_slow_time <= 0f) EndJamSlow();

        if (m_jam_slow_rate < m_jam_slow_rate_dest)
            m_jam_slow_rate = MathF.Min(m_jam_slow_rate + kJamRateRise, m_jam_slow_rate_dest);
        else if (m_jam_slow_rate > m_jam_slow_rate_dest)
            m_jam_slow_rate = MathF.Max(m_jam_slow_rate - kJamRateFall, m_jam_slow_rate_dest);
        if (m_is_the_world && m_the_world_transition == 0f)
            m_jam_slow_rate = MathF.Max(m_jam_slow_rate, kJamRateInTheWorld);
    }

    /// <summary>The time special eases the world to half its speed and back.</summary>
    private float CalcTheWorldRate()
    {
        if (!m_is_the_world && m_the_world_transition <= 0f) return 1f;
        double left = Math.Clamp(m_the_world_transition / (double)kTheWorldLerpTime, 0, 1);
        return (float)VclMath.Lerpd(kTheWorldRate, 1, m_is_the_world ? left : 1 - left);
    }
}
