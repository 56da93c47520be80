using System.Numerics;

namespace Quorvane.Forge;

/// <summary>
/// Builds the ground of one stage from flat-topped columns of any outline. The glass lies at height 0; to the right is x,
/// forward is z. A shade of 1 is a pale edge, half of it a dim field. Begin with what stands highest: nothing is spent on what
/// that hides.
/// </summary>
internal sealed class SolidGround(float length)
{
    private static readonly Vector2 s_page = new(0.5f, 1); // the plain one of the cubes' atlas: a plate with joints at its edges
    private static readonly Vector2 s_plate1 = new(0.02f, 0.02f), s_plate2 = new(0.48f, 0.98f); // well inside them

    // What is made of many faces wears one spot of the plate, or its joints would show.
    private static readonly Vector2 s_calm = (s_plate1 + s_plate2) / 2;

    private const float kHalfWidth = 78;
    private const float kBehind = 45; // a camera that looks down sees so much of what has passed

    private readonly Solid m_solid = new(-kBehind);

    /// <summary>What repeats along the way.</summary>
    public float Length => length;

    /// <summary>So deep reach the walls of bands, rims and holes. Mostly the glass hides what lies below.</summary>
    public float BandFoot { get; init; } = -12;

    /// <summary>So many square slabs of stone fit into the length. Plates and bands are laid of them; without any they are plain.</summary>
    public int Slabs { get; init; }

    private float SlabSize => length / Slabs;

    public void Save(string folder, string name) => m_solid.Save(folder, name);

    public SolidGround Column(Vector2[] outline, float top, float shade, float foot = -30)
    {
        bool isClockwise = outline.Select((p, i) => Cross(p, outline[(i + 1) % outline.Length])).Sum() < 0;
        if (isClockwise) outline = [.. outline.Reverse()]; // or its walls would look inward
        m_solid.Column(outline, top, foot, s_plate1, s_plate2, shade);
        return this;
    }

    public SolidGround Box(float x1, float z1, float x2, float z2, float top, float shade, float foot = -30) =>
        Column([new(x1, z1), new(x2, z1), new(x2, z2), new(x1, z2)], top, shade, foot);

    public SolidGround Disc(Vector2 middle, float radius, int corners, float top, float shade, float turn = 0, float foot = -30) =>
        Column(Circle(middle, radius, corners, turn), top, shade, foot);

    /// <summary>A ring of straight parts, or a piece of one between two angles (0 is forward, 90 to the right).</summary>
    public SolidGround Ring(
        Vector2 middle, float inner, float outer, int corners, float top, float shade, float from = 0, float to = 360, float joint = 0,
        float foot = -30)
    {
        float step = (to - from) / corners;
        for (int i = 0; i < corners; i++)
        {
            float a = from + i * step + joint / 2, b = from + (i + 1) * step - joint / 2;
            Column([middle + Polar(a, inner), middle + Polar(b, inner), middle + Polar(b, outer), middle + Polar(a, outer)], top, shade, foot);
        }
        return this;
    }

    /// <summary>A band between two lines that run side by side, with a wall along each: banks, roads, dams.</summary>
    public SolidGround Band(Vector2[] left, Vector2[] right, float top, float shade) => Band(left, right, _ => top, shade);

    /// <summary>It rises and falls on its way: the height belongs to each pair of points.</summary>
    public SolidGround Band(Vector2[] left, Vector2[] right, Func<int, float> top, float shade)
    {
        for (int i = 1; i < left.Length; i++)
        {
            Vector3 a = At(left, i - 1), b = At(right, i - 1), c = At(right, i), d = At(left, i);
            if (Slabs > 0) LaySlabs(a, b, c, d, shade);
            else m_solid.Face(Vector3.UnitY, (a, s_calm, shade), (b, s_calm, shade), (c, s_calm, shade), (d, s_calm, shade));
            Wall(b, c, shade);
            Wall(d, a, shade);
        }
        return this;

        Vector3 At(Vector2[] line, int i) => new(line[i].X, top(i), line[i].Y);
    }

    /// <summary>A wall along a bent line, as wide at each of its points as that says. A line that ends where it began is closed.</summary>
    public SolidGround Path(float top, float shade, params (Vector2 Place, float Width)[] way)
    {
        int last = way.Length - 1;
        bool isClosed = Vector2.Distance(way[0].Place, way[last].Place) < 0.01f;
        Vector2[] sides = [.. way.Select((_, i) => ToRight(i))];
        Vector2[] left = [.. way.Select((point, i) => point.Place - sides[i])], right = [.. way.Select((point, i) => point.Place + sides[i])];
        Band(left, right, top, shade);
        if (isClosed) return this;
        Wall(new Vector3(left[0].X, top, left[0].Y), new Vector3(right[0].X, top, right[0].Y), shade);
        Wall(new Vector3(right[last].X, top, right[last].Y), new Vector3(left[last].X, top, left[last].Y), shade);
        return this;

        // Longer where the line bends, so that both sides stay parallel to it
        Vector2 ToRight(int i)
        {
            Vector2 before = Along(i > 0 ? i - 1 : isClosed ? last - 1 : 0), after = Along(i < last ? i : isClosed ? 0 : last - 1);
            Vector2 middle = Vector2.Normalize(before + after);
            return new Vector2(middle.Y, -middle.X) * (way[i].Width / 2 / Vector2.Dot(middle, after));
        }

        Vector2 Along(int part) => Vector2.Normalize(way[part + 1].Place - way[part].Place);
    }

    public SolidGround Path(float width, float top, float shade, params Vector2[] way) =>
        Path(top, shade, [.. way.Select(place => (place, width))]);

    /// <summary>Large hexagons side by side, except where the ground is open.</summary>
    public SolidGround Hexagons(float top, float shade, Func<Vector2, bool> isOpen)
    {
        const int rows = 7, columns = 3;
        const float joint = 0.5f;
        float step = length / rows, radius = step / MathF.Sqrt(3);
        for (int column = -columns; column <= columns; column++)
            for (int row = 0; row < rows; row++)
            {
                var middle = new Vector2(column * radius * 1.5f, (row + (column & 1) * 0.5f) * step);
                if (!isOpen(middle)) Disc(middle, radius - joint, 6, top, shade, turn: 90, foot: BandFoot);
            }
        return this;
    }

    /// <summary>A wall of one width that follows a closed outline, given clockwise about its middle.</summary>
    public SolidGround Rim(Vector2[] inner, Vector2[] outer, float top, float shade) =>
        Band([.. outer, outer[0]], [.. inner, inner[0]], top, shade);

    /// <summary>A calm field over the whole width, with one hole in it.</summary>
    public SolidGround FieldAround(Vector2 middle, Vector2[] hole, float z1, float z2, float top, float shade) =>
        PlateAround(middle, hole, new(-kHalfWidth, z1), new(kHalfWidth, z2), top, shade);

    /// <summary>
    /// A flat rectangle with a hole, and walls down into that only. All of the hole's outline, which runs clockwise, can be seen from its middle.
    /// </summary>
    public SolidGround PlateAround(Vector2 middle, Vector2[] hole, Vector2 min, Vector2 max, float top, float shade)
    {
        Vector2[] corners = [min, new(min.X, max.Y), max, new(max.X, min.Y)];
        for (int i = 0; i < hole.Length; i++)
        {
            Vector2 a = hole[i], b = hole[(i + 1) % hole.Length];
            Vector2[] between = [.. corners.Where(c => Cross(a - middle, c - middle) < 0 && Cross(c - middle, b - middle) < 0)];
            Plate([a, ToBorder(a), .. between, ToBorder(b), b], top, shade);
            Wall(new Vector3(a.X, top, a.Y), new Vector3(b.X, top, b.Y), shade);
        }
        return this;

        Vector2 ToBorder(Vector2 p)
        {
            Vector2 way = p - middle;
            float across = way.X == 0 ? float.MaxValue : ((way.X > 0 ? max.X : min.X) - middle.X) / way.X;
            float along = way.Y == 0 ? float.MaxValue : ((way.Y > 0 ? max.Y : min.Y) - middle.Y) / way.Y;
            return middle + way * MathF.Min(across, along);
        }
    }

    /// <summary>A top without walls, where nobody can look under it.</summary>
    public SolidGround Plate(Vector2[] outline, float top, float shade)
    {
        if (Slabs > 0) return Pave(outline, top, shade);
        m_solid.Face(Vector3.UnitY, [.. outline.Select(p => (new Vector3(p.X, top, p.Y), s_calm, shade))]);
        return this;
    }

    /// <summary>A band without walls.</summary>
    public SolidGround Field(Vector2[] left, Vector2[] right, float top, float shade)
    {
        for (int i = 1; i < left.Length; i++) Plate([left[i - 1], left[i], right[i], right[i - 1]], top, shade);
        return this;
    }

    /// <summary>A column whose top leans: a tread, a roof. Its first three corners tell how. Its walls may be darker.</summary>
    public SolidGround Slope(Vector2[] outline, Func<Vector2, float> top, float shade, float? wallShade = null)
    {
        Vector3[] corners = [.. outline.Select(p => new Vector3(p.X, top(p), p.Y))];
        Vector3 normal = Vector3.Normalize(Vector3.Cross(corners[1] - corners[0], corners[2] - corners[0]));
        if (normal.Y < 0) (normal, corners) = (-normal, [.. corners.Reverse()]);
        m_solid.Face(normal, [.. corners.Select(p => (p, s_calm, shade))]);
        bool isClockwise = Cross(outline[1] - outline[0], outline[2] - outline[1]) < 0;
        for (int i = 0; i < outline.Length; i++)
        {
            Vector2 a = outline[i], b = outline[(i + 1) % outline.Length];
            if (isClockwise) (a, b) = (b, a);
            Wall(new Vector3(a.X, top(a), a.Y), new Vector3(b.X, top(b), b.Y), wallShade ?? shade);
        }
        return this;
    }

    /// <summary>One behind the other, from the side a-b to the side d-c. They are as wide as the band.</summary>
    private void LaySlabs(Vector3 a, Vector3 b, Vector3 c, Vector3 d, float shade)
    {
        int count = Math.Max(1, (int)MathF.Round(Vector3.Distance(a + b, c + d) / 2 / SlabSize));
        for (int i = 0; i < count; i++)
        {
            float from = i / (float)count, to = (i + 1f) / count;
            m_solid.Face(
                Vector3.UnitY,
                (Vector3.Lerp(a, d, from), s_page * Vector2.UnitY, shade), (Vector3.Lerp(b, c, from), Vector2.Zero, shade),
                (Vector3.Lerp(b, c, to), s_page * Vector2.UnitX, shade), (Vector3.Lerp(a, d, to), s_page, shade));
        }
    }

    /// <summary>The joints of all plates lie on one grid. At their borders slabs are cut.</summary>
    private SolidGround Pave(Vector2[] outline, float top, float shade)
    {
        float size = SlabSize;
        Vector2 min = outline.Aggregate(Vector2.Min) / size, max = outline.Aggregate(Vector2.Max) / size;
        for (float row = MathF.Floor(min.Y); row < max.Y; row++)
            for (float column = MathF.Floor(min.X); column < max.X; column++)
            {
                Vector2 corner = new Vector2(column, row) * size, far = corner + new Vector2(size);
                Vector2[] slab = Cut(Cut(outline, Vector2.UnitX, far.X), Vector2.UnitY, far.Y);
                slab = Cut(Cut(slab, -Vector2.UnitX, -corner.X), -Vector2.UnitY, -corner.Y);
                if (slab.Length > 2)
                    m_solid.Face(Vector3.UnitY, [.. slab.Select(p => (new Vector3(p.X, top, p.Y), s_page * (p - corner) / size, shade))]);
            }
        return this;
    }

    /// <summary>What of it lies no further in this direction.</summary>
    private static Vector2[] Cut(Vector2[] outline, Vector2 direction, float end)
    {
        List<Vector2> rest = [];
        for (int i = 0; i < outline.Length; i++)
        {
            Vector2 a = outline[i], b = outline[(i + 1) % outline.Length];
            float leftOfA = end - Vector2.Dot(a, direction), leftOfB = end - Vector2.Dot(b, direction);
            if (leftOfA >= 0) rest.Add(a);
            if (leftOfA * leftOfB < 0) rest.Add(Vector2.Lerp(a, b, leftOfA / (leftOfA - leftOfB)));
        }
        return [.. rest];
    }

    /// <summary>It looks to the right of the way.</summary>
    private void Wall(Vector3 a, Vector3 b, float shade)
    {
        const float kFootShade = 0.25f;
        Vector3 along = Vector3.Normalize(b - a);
        m_solid.Face(
            Vector3.Normalize(new Vector3(along.Z, 0, -along.X)),
            (a, s_calm, shade), (b, s_calm, shade),
            (b with { Y = BandFoot }, s_calm, kFootShade), (a with { Y = BandFoot }, s_calm, kFootShade));
    }

    private static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    /// <summary>Its corners, clockwise.</summary>
    public static Vector2[] Circle(Vector2 middle, float radius, int corners, float turn = 0) =>
        [.. Enumerable.Range(0, corners).Select(i => middle + Polar(turn + 360f * i / corners, radius))];

    public static Vector2 Polar(float degrees, float radius)
    {
        (float sin, float cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return new Vector2(radius * sin, radius * cos);
    }
}
