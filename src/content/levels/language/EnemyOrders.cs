using Quorvane.App;

namespace Quorvane.Content;

/// <summary>The numbers that a kind of enemy takes with it, and what they become in a mirrored wave.</summary>
public sealed class EnemyOrders
{
    private const float kFullTurn = 360f;

    public static readonly EnemyOrders None = new([], []);

    private readonly float[] m_plain;
    private readonly float[] m_mirrored;

    private EnemyOrders(float[] plain, float[] mirrored)
    {
        m_plain = plain;
        m_mirrored = mirrored;
    }

    /// <summary>As they are, also mirrored.</summary>
    public static EnemyOrders Values(params float[] values) => new(values, values);

    /// <summary>For kinds whose first number is a heading in degrees, 0 up and 90 to the right.</summary>
    public static EnemyOrders Heading(float degrees, params float[] others) =>
        new([degrees, .. others], [kFullTurn - degrees, .. others]);

    /// <summary>For kinds that weave along their way.</summary>
    public static EnemyOrders Weave(float degrees, float speed, float amplitude, float rate) =>
        new([degrees, speed, amplitude, rate], [kFullTurn - degrees, speed, -amplitude, rate]);

    /// <summary>For kinds that go to a place of their own.</summary>
    public static EnemyOrders GoTo(float x, float y, params float[] others)
    {
        Vector2 place = new Vector2(x, y) / SysScreen.kGameWorldMainSize;
        return new EnemyOrders([place.X, place.Y, .. others], [1f - place.X, place.Y, .. others]);
    }

    internal float Get(int index, bool isMirrored)
    {
        float[] values = isMirrored ? m_mirrored : m_plain;
        return index < values.Length ? values[index] : 0f;
    }
}
