using Quorvane.App;
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>
/// Enemies that belong together. Times are beats from the wave's beginning, places are where an enemy appears; how far it
/// comes in by itself is up to its kind.
/// </summary>
public sealed class EnemyWave
{
    private const float kAbove = -40f;

    private static readonly Rect4f s_reach = new(-480f, -600f, 1280f, 1768f); // a field's width or so around the play-field

    private readonly StageScore m_score;
    private readonly string m_step;
    private GmEmyCreateSpecFlag m_flag;
    private bool m_isBesideBoss;
    private int m_id;
    private bool m_isMirrored;

    internal EnemyWave(StageScore score, string step)
    {
        m_score = score;
        m_step = step;
    }

    // From here on in this wave:

    /// <summary>Enemies can be waited for by this id.</summary>
    public EnemyWave Id(int id)
    {
        m_id = id;
        return this;
    }

    /// <summary>For example, that they carry a bomb.</summary>
    public EnemyWave With(GmEmyCreateSpecFlag flag)
    {
        m_flag = flag;
        return this;
    }

    /// <summary>Only as long as there is a boss: nobody has to clear away its company when it has fallen.</summary>
    public EnemyWave BesideBoss()
    {
        m_isBesideBoss = true;
        return this;
    }

    /// <summary>Only at this difficulty and those above it.</summary>
    public EnemyWave From(ApDifficulty least, Action<EnemyWave> more)
    {
        if (DifficultyWords.Difficulty >= least) more(this);
        return this;
    }

    /// <summary>Only up to this difficulty: company that the denser fire above it makes up for.</summary>
    public EnemyWave Until(ApDifficulty last, Action<EnemyWave> more)
    {
        if (DifficultyWords.Difficulty <= last) more(this);
        return this;
    }

    public EnemyWave One(GmEnemyType kind, float x, float y = kAbove, float after = 0f, EnemyOrders? orders = null)
    {
        if (kind is < 0 or >= GmEnemyType.kNum) m_score.Refuse($"there is no enemy {kind}", m_step);
        if (s_reach.IsApartFrom(new Rect4f(x, y, 0f, 0f))) m_score.Refuse($"{kind} appears far outside, at ({x}, {y})", m_step);
        if (after < 0f) m_score.Refuse($"{kind} comes before its wave", m_step);
        orders ??= EnemyKinds.Find(kind).UsualOrders;
        m_score.AddEnemy(
            new SLV_ENEMY
            {
                type = (short)kind,
                flag = (ushort)(m_isBesideBoss ? m_flag | GmEmyCreateSpecFlag.kOnlyBesideBoss : m_flag),
                id = m_id,
                pos = new Vector2(m_isMirrored ? SysScreen.kGameWorldSize.X - x : x, y),
                work0 = orders.Get(0, m_isMirrored),
                work1 = orders.Get(1, m_isMirrored),
                work2 = orders.Get(2, m_isMirrored),
                work3 = orders.Get(3, m_isMirrored),
                work4 = orders.Get(4, m_isMirrored),
                work5 = orders.Get(5, m_isMirrored),
                work6 = orders.Get(6, m_isMirrored),
                work7 = orders.Get(7, m_isMirrored),
            },
            after,
            m_step);
        return this;
    }

    /// <summary>One behind the other from the same place.</summary>
    public EnemyWave Stream(
        GmEnemyType kind, float x, int count, float everyBeats, float y = kAbove, float after = 0f,
        EnemyOrders? orders = null) => Row(kind, (x, y), (x, y), count, everyBeats, after, orders);

    /// <summary>Evenly along a line, all at once or one by one.</summary>
    public EnemyWave Row(
        GmEnemyType kind, (float X, float Y) from, (float X, float Y) to, int count, float everyBeats = 0f,
        float after = 0f, EnemyOrders? orders = null)
    {
        if (count < 1) m_score.Refuse($"{count} times {kind}", m_step);
        for (int i = 0; i < count; i++)
        {
            float rate = count > 1 ? i / (count - 1f) : 0f;
            float x = VclMath.Lerp(from.X, to.X, rate);
            One(kind, x, VclMath.Lerp(from.Y, to.Y, rate), after + i * everyBeats, orders);
        }
        return this;
    }

    /// <summary>A weaving line that harms nobody: time to breathe, and to gather items.</summary>
    public EnemyWave Garland(float x, int count, float width = 45f, float after = 0f) => Stream(
        GmEnemyType.kC03, x, count, everyBeats: 0.5f, after: after,
        orders: EnemyOrders.Weave(amplitude: width));

    /// <summary>The same from both sides.</summary>
    public EnemyWave Mirror(Action<EnemyWave> side)
    {
        side(this);
        return Mirrored(side);
    }

    /// <summary>From the other side.</summary>
    public EnemyWave Mirrored(Action<EnemyWave> side)
    {
        m_isMirrored = !m_isMirrored;
        side(this);
        m_isMirrored = !m_isMirrored;
        return this;
    }
}
