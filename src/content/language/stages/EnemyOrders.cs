using Quorvane.App;

namespace Quorvane.Content;

/// <summary>
/// The numbers that a kind of enemy takes with it, and what they become in a mirrored wave. Stages use the names that each
/// kind gives them beside its table, such as <c>A03.Glide()</c>; those are made of the forms here.
/// </summary>
public sealed class EnemyOrders(float[] plain, float[] mirrored)
{
    private const float kFullTurn = 360f;

    public static readonly EnemyOrders None = new([], []);

    /// <summary>As they are, also mirrored.</summary>
    public static EnemyOrders Values(params float[] values) => new(values, values);

    /// <summary>For kinds whose first number is a heading in degrees, 0 up and 90 to the right.</summary>
    public static EnemyOrders Heading(float degrees, params float[] others) =>
        new([degrees, .. others], [kFullTurn - degrees, .. others]);

    /// <summary>For kinds whose first numbers are a velocity.</summary>
    public static EnemyOrders Velocity(float x, float y, params float[] others) => new([x, y, .. others], [-x, y, .. others]);

    /// <summary>For kinds that weave along their way, or fly straight (<paramref name="amplitude"/> 0).</summary>
    public static EnemyOrders Weave(float degrees = 180f, float speed = 3f, float amplitude = 45f, float rate = 1000f) =>
        new([degrees, speed, amplitude, rate], [kFullTurn - degrees, speed, -amplitude, rate]);

    /// <summary>For kinds that go to a place of their own.</summary>
    public static EnemyOrders GoTo(float x, float y, params float[] others)
    {
        Vector2 place = new Vector2(x, y) / SysScreen.kGameWorldMainSize;
        return new EnemyOrders([place.X, place.Y, .. others], [1f - place.X, place.Y, .. others]);
    }

    public EnemyOrders And(params float[] others) => new([.. plain, .. others], [.. mirrored, .. others]);

    internal float Get(int index, bool isMirrored)
    {
        float[] values = isMirrored ? mirrored : plain;
        return index < values.Length ? values[index] : 0f;
    }
}
