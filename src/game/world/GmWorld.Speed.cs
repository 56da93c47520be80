namespace Quorvane.Game;

// Dense fire slows the play down.
public sealed partial class GmWorld
{
    private static readonly int[] kDenseLoad = [500, 500, 700, 700, 700]; // by difficulty

    /// <summary>How fast time runs.</summary>
    public GmWorldSpeed Speed { get; } = new();

    /// <summary>Whether the time special shows its look.</summary>
    public bool IsTheWorldEffect => Speed.IsTheWorldEffect;

    public bool IsTheWorld() => Speed.IsTheWorld();

    public void UpdateSpeed(float elapsed) =>
        Speed.Update(elapsed, isFireDense: CalcLoad() >= kDenseLoad[(int)m_spec.m_difficulty]);

    private int CalcLoad() =>
        m_enemy_array.Count + 2 * m_enemy_bullet_array.Count + m_item_array.Count / 4 +
        3 * (m_enemy_laser_array.Count + m_enemy_laser_c_array.Count);
}
