using System.Numerics;
using static Quorvane.Forge.SolidGround;

namespace Quorvane.Forge;

/// <summary>The belt: each stage by its number. What a true stage sinks keeps its highest part above the glass.</summary>
internal static class Chapter3Grounds
{
    private const float kLength = 140;
    private const float kField = 4.6f, kLow = 6, kHigh = 9, kTower = 14, kFoot = -12; // heights
    private const float kDim = 0.42f, kHalf = 0.65f, kWide = 0.8f, kPale = 1; // tones: what is wide is never pale

    // Where a shape stands, and a smaller one like it: one of them is always in sight
    private static readonly Vector2 s_first = new(-2, 36), s_second = new(9, 106);

    public static readonly Dictionary<int, Func<SolidGround>> All = new()
    {
        [41] = () => Wheel(isFlooded: false),
        [42] = Rails,
        [43] = () => Cage(isFlooded: false),
        [44] = Cross,
        [45] = () => Jaws(lane: 2.5f),
        [46] = () => Ring(isWhole: false),
        [47] = Fairway,
        [48] = () => Convoy(ahead: -1),
        [49] = () => Keel(isFlooded: false),
        [50] = () => Heart(isOpen: true),
        [91] = () => Wheel(isFlooded: true),
        [93] = () => Cage(isFlooded: true),
        [95] = () => Jaws(lane: 12),
        [96] = () => Ring(isWhole: true),
        [98] = () => Convoy(ahead: 1),
        [99] = () => Keel(isFlooded: true),
        [100] = () => Heart(isOpen: false),
    };

    /// <summary>Mill wheels in their pits. In the flood their axles are left, and the stumps of the spokes.</summary>
    private static SolidGround Wheel(bool isFlooded)
    {
        SolidGround ground = isFlooded ? Open() : FieldRound(34, 27);
        Add(s_first, 1, parts: 18);
        Add(s_second, 0.75f, parts: 16);
        return ground;

        void Add(Vector2 middle, float size, int parts)
        {
            const int spokes = 6, paddles = 12;
            ground.Disc(middle, size * (isFlooded ? 10 : 7), 12, kTower, isFlooded ? kHalf : kPale, foot: kFoot)
                .Path(size * 5, isFlooded ? kField : kHigh, isFlooded ? kDim : kPale, Circle(middle, size * 21, parts));
            for (int i = 0; i < spokes; i++) Ray(ground, middle, i * 60, size * 6, size * (isFlooded ? 15 : 19), 3.5f, kLow, kHalf);
            for (int i = 0; !isFlooded && i < paddles; i++) Ray(ground, middle, i * 30 + 15, size * 23, size * 28, 4, kLow, kHalf);
        }
    }

    /// <summary>Three broad rails on their sleepers, each as wide as a lane of the stage, and a lane apart.</summary>
    private static SolidGround Rails()
    {
        const int sleepers = 7;
        const float lane = 9.6f, apart = 2 * lane, step = kLength / sleepers;
        SolidGround ground = Open();
        for (int i = 0; i < sleepers; i++) ground.Box(-48, i * step, 48, i * step + 8, kField, kDim);
        for (int rail = -1; rail <= 1; rail++) ground.Path(lane, kHigh, kHalf, new(rail * apart, 0), new(rail * apart, kLength));
        return ground;
    }

    /// <summary>Floors of six corners behind bars. In the flood only the bars are left.</summary>
    private static SolidGround Cage(bool isFlooded)
    {
        SolidGround ground = isFlooded ? Open() : FieldRound(34, 27);
        Add(s_first, 1, bars: 12);
        Add(s_second, 0.75f, bars: 9);
        return ground;

        void Add(Vector2 middle, float size, int bars)
        {
            if (!isFlooded) ground.Disc(middle, size * 14, 6, kLow, kHalf, turn: 90, foot: kFoot);
            ground.Ring(middle, size * 21, size * 26, bars, kTower, kPale, joint: 216f / bars, foot: kFoot);
        }
    }

    /// <summary>High walls that leave a yard free where they would meet.</summary>
    private static SolidGround Cross()
    {
        SolidGround ground = FieldRound(16, 16)
            .Path(3, kLow, kHalf, Circle(s_first, 13, 4, turn: 45)).Path(3, kLow, kHalf, Circle(s_second, 11, 4, turn: 45));
        for (int i = 0; i < 4; i++)
        {
            Ray(ground, s_first, 45 + i * 90, 13, 40, 7, kTower, kPale);
            Ray(ground, s_second, 45 + i * 90, 10, 34, 5, kTower, kPale);
        }
        return ground;
    }

    /// <summary>Teeth from both sides, each before a gap of the other side.</summary>
    private static SolidGround Jaws(float lane)
    {
        const int teeth = 4;
        const float pitch = kLength / teeth, depth = 15, outside = 48;
        SolidGround ground = Open();
        foreach (int side in new[] { -1, 1 })
            for (int i = 0; i < teeth; i++)
            {
                float z = (i + (side < 0 ? 0 : 0.5f)) * pitch, root = side * (lane + depth), tip = side * lane;
                Vector2[] tooth = [new(root, z + 1), new(tip, z + 0.36f * pitch), new(tip, z + 0.64f * pitch), new(root, z + pitch - 1)];
                ground.Column(tooth, kHigh, kWide);
                ground.Box(MathF.Min(root, side * outside), z, MathF.Max(root, side * outside), z + pitch, kLow, kDim);
            }
        return ground;
    }

    /// <summary>Eight great plates make a ring. Three of a broken one have drifted away, and the next has only three.</summary>
    private static SolidGround Ring(bool isWhole)
    {
        const int plates = 8;
        const float angle = 360f / plates;
        SolidGround ground = Open();
        for (int i = 0; i < plates; i++)
        {
            if (isWhole || i is not (1 or 2 or 5)) Plate(s_first, i, 1, kHigh, kPale);
            else Plate(s_first + Polar((i + 0.5f) * angle + 14, i == 5 ? 12 : 24), i, 1, kLow, kHalf);
            if (isWhole || i is 4 or 5 or 6) Plate(s_second, i, isWhole ? 0.75f : 1, kHigh, kPale);
        }
        return ground;

        void Plate(Vector2 middle, int place, float size, float top, float shade) =>
            ground.Ring(middle, size * 17, size * 27, 2, top, shade, place * angle + 2, (place + 1) * angle - 2, foot: kFoot);
    }

    /// <summary>Open water between two rows of piers.</summary>
    private static SolidGround Fairway()
    {
        const int piers = 5;
        const float step = kLength / piers;
        var ground = Open();
        foreach (int side in new[] { -1, 1 })
            for (int i = 0; i < piers; i++)
            {
                Vector2 head = new(side * 12, (i + 0.5f) * step), root = head + new Vector2(side * 34, 17);
                ground.Path(8, kLow, kHalf, head, root).Disc(head, 6, 8, kHigh, kPale, turn: 22.5f, foot: kFoot);
            }
        return ground;
    }

    /// <summary>Four ships have passed in line, and each has left its wake.</summary>
    private static SolidGround Convoy(int ahead)
    {
        const int ships = 4;
        const float step = kLength / ships;
        var ground = Open();
        for (int i = 0; i < ships; i++)
        {
            Vector2 bow = new(0, (i + 0.5f) * step), along = new(0, ahead), across = new(5, 0);
            Vector2 stern = bow - along * 22, shoulder = bow - along * 8;
            Vector2[] hull = [bow, shoulder + across, stern + across * 0.6f, stern - across * 0.6f, shoulder - across];
            ground.Column(hull, kHigh, kPale);
            foreach (int side in new[] { -1, 1 })
            {
                Vector2 near = bow + new Vector2(side * 7, 0), far = near - along * 26 + new Vector2(side * 24, 0);
                ground.Column([near, far, far - along * 11, near - along * 5], kField, kHalf, foot: kField - 0.4f);
            }
        }
        return ground;
    }

    /// <summary>The spine of a hull and its ribs, without an end. The flood leaves the spine and the ends of the ribs.</summary>
    private static SolidGround Keel(bool isFlooded)
    {
        const int ribs = 5;
        const float step = kLength / ribs;
        SolidGround ground = Open().Path(7, kTower, kPale, new(0, 0), new(0, kLength));
        foreach (int side in new[] { -1, 1 })
            for (int i = 0; i < ribs; i++)
            {
                var root = new Vector2(side * 3, (i + 0.5f) * step);
                (Vector2 Place, float Width)[] rib =
                [
                    (root, 6), (root + new Vector2(side * 9, 4), 5), (root + new Vector2(side * 18, 2), 4),
                    (root + new Vector2(side * 25, -6), 3), (root + new Vector2(side * 28, -15), 2),
                ];
                ground.Path(kHigh, kHalf, isFlooded ? rib[2..] : rib);
            }
        return ground;
    }

    /// <summary>Walls round the heart of the belt, each with six sides, or five where the way leads in.</summary>
    private static SolidGround Heart(bool isOpen)
    {
        SolidGround ground = FieldRound(36, 26);
        Add(s_first, walls: 3);
        Add(s_second, walls: 2);
        return ground;

        void Add(Vector2 middle, int walls)
        {
            ground.Disc(middle, 5, 6, kTower, kPale, turn: 30, foot: kFoot);
            for (int wall = 0; wall < walls; wall++)
            {
                float radius = 12 + wall * 8;
                IEnumerable<int> corners = Enumerable.Range(isOpen ? 1 : 0, isOpen ? 6 : 7);
                ground.Path(3.5f, kHigh, wall == 1 ? kHalf : kPale, [.. corners.Select(i => middle + Polar(150 + i * 60, radius))]);
            }
        }
    }

    /// <summary>It ends where it began.</summary>
    private static Vector2[] Circle(Vector2 middle, float radius, int parts, float turn = 0) =>
        [.. Enumerable.Range(0, parts + 1).Select(i => middle + Polar(turn + 360f * i / parts, radius))];

    private static SolidGround Open() => new(kLength);

    /// <summary>With a pit for each of two shapes.</summary>
    private static SolidGround FieldRound(float first, float second) => Open().Hexagons(
        kField, kDim, place => Vector2.Distance(place, s_first) < first || Vector2.Distance(place, s_second) < second);

    /// <summary>A straight wall away from the middle.</summary>
    private static void Ray(SolidGround ground, Vector2 middle, float angle, float from, float to, float width, float top, float shade) =>
        ground.Path(width, top, shade, middle + Polar(angle, from), middle + Polar(angle, to));
}
