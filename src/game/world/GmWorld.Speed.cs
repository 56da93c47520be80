namespace Quorvane.Game;

// The play asks its world for the time; GmWorldSpeed keeps it.
public sealed partial class GmWorld
{
    private static readonly int[] kDenseLoad = [500, 500, 700, 700, 700]; // by difficulty

    private readonly GmWorldSpeed m_speed = new();

    /// <summary>Whether the time special shows its look.</summary>
    public bool IsTheWorldEffect => m_speed.IsTheWorldEffect;

    public void UpdateSpeed(float elapsed) =>
        m_speed.Update(elapsed, isFireDense: CalcLoad() >= kDenseLoad[GetDifficulty()]);

    public float GetGameSpeed() => m_speed.GetGameSpeed();

    public void SetTimeRate(float rate, float time, bool player) => m_speed.SetTimeRate(rate, time, player);

    public void ResetTimeRate() => m_speed.ResetTimeRate();

    public void StopTime(float time) => m_speed.StopTime(time);

    public bool IsTimeStop() => m_speed.IsTimeStop();

    public float GetTimeRateRemaining() => m_speed.GetTimeRateRemaining();

    public bool IsJamSlow() => m_speed.IsJamSlow();

    public void EnableJamSlow(bool enable) => m_speed.EnableJam = enable;

    public void BeginTheWorld(float time) => m_speed.BeginTheWorld(time);

    public void EndTheWorld() => m_speed.EndTheWorld();

    public bool IsTheWorld() => m_speed.IsTheWorld();

    public void SetUpdatingStatsGameTime(bool isUpdate) => m_speed.SetUpdatingStatsGameTime(isUpdate);

    private int CalcLoad() =>
        m_enemy_array.Count + 2 * m_enemy_bullet_array.Count + m_item_array.Count / 4 +
        3 * (m_enemy_laser_array.Count + m_enemy_laser_c_array.Count);
}
