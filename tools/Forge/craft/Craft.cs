using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>
/// A ship, an enemy or a ground target, nose up, in pixels of its picture. The hull joins all bodies and parts; plates close it,
/// lines run over it, lamps and muzzles shine. Dots show through windows in the armour.
/// </summary>
internal sealed partial class Craft(string name, int width, int height, int slot, float usual, Side side)
{
    public readonly string Name = name;
    public readonly int Width = width, Height = height;

    /// <summary>The number of the dot layout, which crafts of equal outline share.</summary>
    public readonly int Slot = slot;

    /// <summary>The scale at which the game mostly draws the picture: lines are made thicker by it.</summary>
    public readonly float Usual = usual;

    public readonly Side Side = side;

    public SKPath Hull { get; private set; } = new();

    private readonly List<SKPath> m_plates = [], m_lines = [];
    private readonly List<(float X, float Y, float R)> m_lamps = [];

    private static readonly SKMatrix s_mirror = SKMatrix.CreateScale(-1, 1);

    /// <summary>Adds a symmetric body from the points of its right side, top to bottom.</summary>
    public Craft Body(params float[] right) => Join(Symmetric(right));

    /// <summary>Adds a part and its mirror image.</summary>
    public Craft Part(params float[] xy) => Join(Pen.Poly(xy)).Join(Pen.Poly(xy).Changed(s_mirror));

    public Craft Gon(int corners, float r, float x = 0, float y = 0, float turn = 0)
    {
        Join(Pen.Gon(corners, r, turn, x, y));
        return x == 0 ? this : Join(Pen.Gon(corners, r, -turn, -x, y));
    }

    public Craft Plate(params float[] xy)
    {
        m_plates.Add(Pen.Poly(xy));
        m_plates.Add(m_plates[^1].Changed(s_mirror));
        return this;
    }

    public Craft Keel(params float[] right)
    {
        m_plates.Add(Symmetric(right));
        return this;
    }

    public Craft PlateGon(int corners, float r, float x = 0, float y = 0, float turn = 0) => AddGon(m_plates, corners, r, x, y, turn);

    public Craft LineGon(int corners, float r, float x = 0, float y = 0, float turn = 0) => AddGon(m_lines, corners, r, x, y, turn);

    public Craft Line(params float[] xy)
    {
        m_lines.Add(Pen.Way(xy));
        m_lines.Add(m_lines[^1].Changed(s_mirror));
        return this;
    }

    public Craft Lamp(float x, float y, float r)
    {
        m_lamps.Add((x, y, r));
        if (x != 0) m_lamps.Add((-x, y, r));
        return this;
    }

    /// <summary>A piece of a ring with straight sides; angles grow clockwise from the nose.</summary>
    public Craft Arc(int corners, float inner, float outer, float from, float to, float flat = 0)
    {
        float step = 360f / corners;
        var xy = new List<float>();
        void Point(float angle, float r)
        {
            float a = ((angle - flat) % step + step) % step - step / 2, t = (angle - 90) * MathF.PI / 180;
            float k = r * MathF.Cos(step / 2 * MathF.PI / 180) / MathF.Cos(a * MathF.PI / 180);
            xy.Add(k * MathF.Cos(t));
            xy.Add(k * MathF.Sin(t));
        }
        void Edge(float r, float a, float b)
        {
            int sign = a < b ? 1 : -1;
            Point(a, r);
            float corner = sign > 0 ? MathF.Floor((a - flat) / step + 1) : MathF.Ceiling((a - flat) / step - 1);
            for (; sign * (corner * step + flat) < sign * b; corner += sign) Point(corner * step + flat, r);
            Point(b, r);
        }
        Edge(outer, from, to);
        Edge(inner, to, from);
        return Join(Pen.Poly([.. xy]));
    }

    /// <summary>Repeats all that was added so far round the middle.</summary>
    public Craft Around(int times)
    {
        var hull = new SKPath(Hull);
        var plates = m_plates.ToArray();
        var lines = m_lines.ToArray();
        var lamps = m_lamps.ToArray();
        for (int i = 1; i < times; i++)
        {
            var turn = SKMatrix.CreateRotationDegrees(360f * i / times);
            Join(hull.Changed(turn));
            m_plates.AddRange(plates.Select(p => p.Changed(turn)));
            m_lines.AddRange(lines.Select(l => l.Changed(turn)));
            m_lamps.AddRange(lamps.Select(l => (turn.MapPoint(l.X, l.Y).X, turn.MapPoint(l.X, l.Y).Y, l.R)));
        }
        return this;
    }

    /// <summary>Turns all that was added so far round the middle.</summary>
    public Craft Turned(float degrees)
    {
        var turn = SKMatrix.CreateRotationDegrees(degrees);
        Hull = Hull.Changed(turn);
        foreach (List<SKPath> list in new[] { m_plates, m_lines })
            for (int i = 0; i < list.Count; i++) list[i] = list[i].Changed(turn);
        for (int i = 0; i < m_lamps.Count; i++)
        {
            SKPoint pos = turn.MapPoint(m_lamps[i].X, m_lamps[i].Y);
            m_lamps[i] = (pos.X, pos.Y, m_lamps[i].R);
        }
        return this;
    }

    private Craft AddGon(List<SKPath> list, int corners, float r, float x, float y, float turn)
    {
        list.Add(Pen.Gon(corners, r, turn, x, y));
        if (x != 0) list.Add(Pen.Gon(corners, r, -turn, -x, y));
        return this;
    }

    private Craft Join(SKPath part)
    {
        Hull = Hull.IsEmpty ? part : Hull.Op(part, SKPathOp.Union);
        return this;
    }

    private static SKPath Symmetric(float[] right)
    {
        var xy = new List<float>(right);
        for (int i = right.Length - 2; i >= 0; i -= 2)
            if (right[i] != 0) xy.AddRange([-right[i], right[i + 1]]);
        return Pen.Poly([.. xy]);
    }
}
