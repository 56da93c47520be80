using static Quorvane.Content.BulletWords;

namespace Quorvane.Content;

/// <summary>Shots all round.</summary>
public static class RingPatterns
{
    /// <summary>With an even number of shots a ring that starts at the target also hits what is behind.</summary>
    public static BulletScript Ring(
        this BulletScript script, int shots, Expression speed, Direction? start = null,
        Action<BulletScript>? flight = null)
    {
        script.Point(start ?? At(0f));
        for (int i = 0; i < shots; i++) script.Fire(Then(360f / shots), speed, flight);
        return script;
    }

    /// <summary>Rings one inside the other, each shot in a gap of the ring before.</summary>
    public static BulletScript Rings(
        this BulletScript script, int rings, int shots, float slowest, float fastest, Direction? start = null,
        Action<BulletScript>? flight = null)
    {
        for (int ring = 0; ring < rings; ring++)
        {
            float speed = fastest + (slowest - fastest) * ring / Math.Max(rings - 1, 1);
            script.Ring(shots, speed, (start ?? At(0f)) + 180f * ring / shots, flight);
        }
        return script;
    }

    /// <summary>A ring with a door at the target.</summary>
    public static BulletScript OpenRing(
        this BulletScript script, int shots, float gap, Expression speed, Direction? door = null,
        Action<BulletScript>? flight = null) =>
        script.Fan(shots, 360f - gap, speed, (door ?? Aim()) + 180f, flight);

    /// <summary>Shots that keep the shape of a polygon while it grows.</summary>
    /// <param name="corner">Where the first corner flies.</param>
    /// <param name="open">Leaves out the first corner's shot, and so many less one to both of its sides: a door.</param>
    public static BulletScript Polygon(
        this BulletScript script, int corners, int shotsPerSide, float speed, Direction? corner = null, int open = 0)
    {
        int shots = corners * shotsPerSide;
        float step = 360f / shots;
        float half = MathF.PI / corners;
        script.Point((corner ?? At(0f)) + step * open);
        for (int i = open; i <= shots - Math.Max(open, 1); i++)
        {
            float fromMiddle = (2f * (i % shotsPerSide) / shotsPerSide - 1f) * half; // of the side, as seen from inside
            script.Fire(Then(step), speed * MathF.Cos(half) / MathF.Cos(fromMiddle));
        }
        return script;
    }

    /// <summary>The sides of such a polygon without its corners, which are the ways out.</summary>
    /// <param name="closed">How much of each side there is, up to 1.</param>
    public static BulletScript PolygonSides(
        this BulletScript script, int corners, int shotsPerSide, float speed, float closed, Direction side)
    {
        float half = MathF.PI / corners;
        float reach = MathF.Tan(half) * closed;
        for (int i = 0; i < corners * shotsPerSide; i++)
        {
            float along = shotsPerSide > 1 ? reach * (2f * (i % shotsPerSide) / (shotsPerSide - 1) - 1f) : 0f;
            float turn = 360f * (i / shotsPerSide) / corners + float.RadiansToDegrees(MathF.Atan(along));
            script.Fire(side + turn, speed * MathF.Sqrt(1f + along * along));
        }
        return script;
    }

    /// <summary>Rings whose door wanders so many degrees: go with it.</summary>
    public static BulletScript TurnDoor(
        this BulletScript script, int rings, int shots, float gap, Expression speed, Expression wait, float from, float to)
    {
        Expression step = (to - from) / rings;
        return script.Repeat(rings, ring => ring.OpenRing(shots, gap, speed, At(from + step * "$repeat")).Wait(wait));
    }

    /// <summary>Arms that turn: one shot of each, a wait, and on by some degrees.</summary>
    public static BulletScript Spiral(
        this BulletScript script, int arms, int shots, float turn, Expression speed, Expression wait,
        Direction? start = null, Action<BulletScript>? flight = null)
    {
        script.Point(start ?? At(0f));
        return script.Repeat(shots, volley =>
        {
            for (int i = 0; i < arms; i++) volley.Fire(Then(360f / arms), speed, flight);
            volley.Point(Next(turn)).Wait(wait);
        });
    }

    /// <summary>Two spirals that turn against each other and draw diamonds.</summary>
    public static BulletScript Weave(
        this BulletScript script, int arms, int shots, float turn, Expression speed, Expression wait) =>
        script.Together(
            one => one.Spiral(arms, shots, turn, speed, wait),
            other => other.Spiral(arms, shots, -turn, speed, wait));
}
