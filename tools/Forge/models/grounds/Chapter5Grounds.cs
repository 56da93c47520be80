using System.Numerics;
using static Quorvane.Forge.SolidGround;

namespace Quorvane.Forge;

/// <summary>The stairs, and the old places to which the last journey leads: each stage by its number.</summary>
internal static class Chapter5Grounds
{
    private const float kLength = 200, kHalfWidth = 78;
    private const float kField = 3, kEdge = 6; // the glass lies still here
    private const float kDark = 0.32f, kDim = 0.55f, kPale = 1;

    public static readonly Dictionary<int, Func<SolidGround>> All = new()
    {
        [61] = () => Stairs(isUp: true),
        [62] = Lake,
        [63] = Towers,
        [64] = Shaft,
        [65] = Dials,
        [66] = Street,
        [67] = Canal,
        [68] = () => Plates(isWhole: false),
        [69] = Fort,
        [70] = Socket,
        [111] = () => Stairs(isUp: false),
        [114] = Terraces,
        [118] = () => Plates(isWhole: true),
    };

    /// <summary>
    /// Broad steps straight across, in two flights with landings. Each tread falls back to the height of the first, so that
    /// the stair climbs without end; on the way down each rises instead, and the light sinks with the steps.
    /// </summary>
    private static SolidGround Stairs(bool isUp)
    {
        const int kSteps = 5;
        const float kTread = 14, kRise = 7, kNosing = 1.8f, kHalf = 24, kRail = 5, kFlight = kLength / 2;
        SolidGround ground = new(kLength);
        foreach (int side in new[] { -1, 1 })
            ground.Box(side * kHalf, 0, side * (kHalf + kRail), kLength, 11, kPale).Box(side * (kHalf + kRail + 12), 0, side * kHalfWidth, kLength, 5, kDark);
        for (int i = 0; i < 2 * kSteps; i++)
        {
            int step = i % kSteps;
            float z = i / kSteps * kFlight + step * kTread, shade = 0.4f + 0.07f * (isUp ? step : kSteps - step);
            float far = z + kTread;
            ground.Slope(Rect(-kHalf, z, kHalf, far), p => 1 + kRise * (isUp ? far - p.Y : p.Y - z) / kTread, shade);
            ground.Box(-kHalf, isUp ? z : far - kNosing, kHalf, isUp ? z + kNosing : far, 1.2f + kRise, kPale);
        }
        for (int flight = 0; flight < 2; flight++)
            ground.Box(-kHalf, flight * kFlight + kSteps * kTread, kHalf, (flight + 1) * kFlight, isUp ? 4 : 1, isUp ? 0.8f : 0.4f);
        return ground;
    }

    /// <summary>A round lake inside stone steps, the lowest of them under water. An island lies in the next one.</summary>
    private static SolidGround Lake()
    {
        SolidGround ground = new(kLength);
        Basin(new Vector2(0, 62), 28, 0, 112);
        Basin(new Vector2(9, 154), 22, 112, kLength);
        return ground.Disc(new Vector2(9, 154), 6, 20, 4, kPale);

        void Basin(Vector2 middle, float radius, float z1, float z2)
        {
            const int kRound = 32, kSteps = 4;
            const float kTread = 3.2f;
            ground.FieldAround(middle, Circle(middle, radius, kRound), z1, z2, 7, kDark);
            for (int step = 0; step < kSteps; step++)
                ground.Rim(
                    Circle(middle, radius - (step + 1) * kTread, kRound), Circle(middle, radius - step * kTread, kRound),
                    5.5f - step * 2.4f, kPale - step * 0.18f);
        }
    }

    /// <summary>
    /// Four towers round a yard. Each roof leans another way, so that a low light falls on one of them alone: from the left,
    /// from the right, from before or from behind.
    /// </summary>
    private static SolidGround Towers()
    {
        const float kAside = 15, kAhead = 18, kRadius = 10.5f, kHeight = 12, kLean = 0.42f, kCourt = kLength / 2;
        (int X, int Z, float Leans)[] towers = [(-1, 1, -90), (1, 1, 0), (1, -1, 90), (-1, -1, 180)];
        SolidGround ground = new(kLength);
        for (int court = 0; court < 2; court++)
        {
            var yard = new Vector2(0, (court + 0.5f) * kCourt);
            ground.FieldAround(yard, Rect(yard, kAside, kAhead), court * kCourt, (court + 1) * kCourt, kField, kDark)
                .Rim(Rect(yard, kAside - 1.5f, kAhead - 1.5f), Rect(yard, kAside + 1.5f, kAhead + 1.5f), kEdge, kPale);
            foreach ((int x, int z, float leans) in towers)
            {
                Vector2 middle = yard + new Vector2(x * kAside, z * kAhead), down = Polar(leans, 1);
                ground.Slope(
                    [.. Enumerable.Range(0, 8).Select(i => middle + Polar(22.5f + i * 45, kRadius))],
                    p => kHeight - kLean * Vector2.Dot(p - middle, down), kPale, wallShade: 0.2f);
            }
        }
        return ground;
    }

    /// <summary>Square frames, one below the other.</summary>
    private static SolidGround Shaft() => Frames(static frame => 22 - 5.5f * frame, start: -35); // the first one is below the ship when it arrives

    /// <summary>The same seen from the ground: each stands on the last.</summary>
    private static SolidGround Terraces() => Frames(static frame => 4 + 5.5f * frame, start: 0);

    private static SolidGround Frames(Func<int, float> top, float start)
    {
        const int kFrames = 4;
        const float kWide = 6, kLip = 1.5f, kPart = kLength / 2;
        SolidGround ground = new(kLength);
        for (int half = 0; half < 2; half++)
        {
            var middle = new Vector2(0, start + (half + 0.5f) * kPart);
            ground.FieldAround(middle, Rect(middle, 30, 34), start + half * kPart, start + (half + 1) * kPart, top(0), kDark);
            for (int frame = 0; frame < kFrames; frame++)
            {
                float wide = 30 - frame * kWide, deep = 34 - frame * kWide;
                ground.Rim(Rect(middle, wide - kLip, deep - kLip), Rect(middle, wide, deep), top(frame) + 0.6f, kPale)
                    .Rim(Rect(middle, wide - kWide, deep - kWide), Rect(middle, wide - kLip, deep - kLip), top(frame), 0.6f - 0.08f * frame);
            }
        }
        return ground;
    }

    /// <summary>The dial of a clock, twelve marks and two hands. When the next one comes, it is later.</summary>
    private static SolidGround Dials()
    {
        const int kHours = 12;
        SolidGround ground = new(kLength);
        (float Z, float Minute, float Hour)[] clocks = [(50, 330, 358), (150, 0, 0)];
        foreach ((float z, float minute, float hour) in clocks)
        {
            var middle = new Vector2(0, z);
            ground.Ring(middle, 22, 28, 36, kField, 0.7f);
            for (int i = 0; i < kHours; i++) Hand(middle, i * 30, i % 3 == 0 ? 17 : 20, 26, i % 3 == 0 ? 1.9f : 1.1f, kEdge);
            Hand(middle, minute, -4, 17, 1.1f, 5);
            Hand(middle, hour, -4, 11, 1.7f, 5.5f);
            ground.Disc(middle, 3, 12, kEdge, kPale);
        }
        return ground;

        void Hand(Vector2 middle, float degrees, float from, float to, float half, float top)
        {
            Vector2 along = Polar(degrees, 1), aside = Polar(degrees + 90, half);
            ground.Column(
                [middle + along * from + aside, middle + along * from - aside, middle + along * to - aside, middle + along * to + aside], top, kPale);
        }
    }

    /// <summary>The deep street of the first chapter. Its walls are broken, and lie in it.</summary>
    private static SolidGround Street()
    {
        const float kHalf = 14, kKerb = 3, kTop = 15;
        SolidGround ground = new(kLength);
        Wall(-1, [(0, 58), (84, 148), (170, kLength)]);
        Wall(1, [(0, 22), (48, 112), (136, kLength)]);
        return ground
            .Column([new(-14, 60), new(-3, 64), new(-6, 74), new(-15, 72)], 4, 0.7f)
            .Column([new(-12, 76), new(-5, 77), new(-7, 83), new(-14, 84)], 3, kDim)
            .Column([new(14, 116), new(4, 119), new(2, 128), new(13, 131)], 4, 0.7f)
            .Column([new(13, 26), new(6, 29), new(8, 37), new(15, 36)], 3.5f, 0.7f);

        // They break aslant.
        void Wall(int side, (float From, float To)[] parts)
        {
            foreach ((float from, float to) in parts)
            {
                float a = from == 0 ? 0 : 7, b = to == kLength ? 0 : 7;
                float inner = side * kHalf, kerb = side * (kHalf + kKerb), outer = side * kHalfWidth;
                ground
                    .Column([new(inner, from + a), new(kerb, from + a * 0.7f), new(kerb, to - b * 0.4f), new(inner, to - b)], kTop, kPale)
                    .Column([new(kerb, from + a * 0.7f), new(outer, from - a), new(outer, to + b), new(kerb, to - b * 0.4f)], kTop - 1, 0.45f);
            }
        }
    }

    /// <summary>The canal of the town, dry but for a gutter. A barge lies on its bed.</summary>
    private static SolidGround Canal()
    {
        const float kHalf = 16, kQuay = 4.5f, kBed = 1, kTop = 8;
        SolidGround ground = new(kLength);
        foreach (int side in new[] { -1, 1 })
            ground
                .Box(side * kHalf, 0, side * (kHalf + kQuay), kLength, kTop, kPale)
                .Box(side * (kHalf + kQuay), 0, side * kHalfWidth, kLength, kTop - 2, kDark)
                .Box(side * 3, 0, side * kHalf, kLength, kBed, kDark);
        return ground
            .Box(-kHalf - kQuay, 48, kHalf + kQuay, 62, kTop + 3, 0.75f)
            .Box(-kHalf - kQuay, 46, kHalf + kQuay, 48, kTop + 4, kPale)
            .Box(-kHalf - kQuay, 62, kHalf + kQuay, 64, kTop + 4, kPale)
            .Column([new(-6, 118), new(3, 114), new(10, 124), new(6, 152), new(-1, 162), new(-7, 150)], 5, 0.8f)
            .Column([new(-4, 123), new(3, 120), new(7, 126), new(3.5f, 148), new(-4, 147)], 5.4f, 0.3f);
    }

    /// <summary>The belt's ring of great plates. One has drifted off; under the sun it is back in its place.</summary>
    private static SolidGround Plates(bool isWhole)
    {
        const int kPlates = 8;
        const float kPart = 360f / kPlates, kJoint = 5;
        SolidGround ground = new(kLength);
        for (int i = 0; i < 2 * kPlates; i++)
        {
            bool isAway = !isWhole && (i is 1 or 14);
            Vector2 middle = new(0, i < kPlates ? 50 : 150);
            Plate(isAway ? middle + new Vector2(i < kPlates ? -22 : 14, 26) : middle, i * kPart, isAway ? 20 : 0);
        }
        return ground;

        void Plate(Vector2 ring, float degrees, float turn)
        {
            float from = degrees + kJoint / 2 + turn, to = degrees + kPart - kJoint / 2 + turn;
            ground.Ring(ring, 17, 25.5f, 1, kEdge, 0.6f, from, to).Ring(ring, 25.5f, 28, 1, kEdge + 1.5f, kPale, from, to);
        }
    }

    /// <summary>The star fort of the plain and its outwork. Each has lost a point, which lies in the moat.</summary>
    private static SolidGround Fort()
    {
        const float kBorder = 112;
        SolidGround ground = new(kLength);
        Breached(new Vector2(0, 56), 1, 0, kBorder);
        Breached(new Vector2(7, 154), 0.7f, kBorder, kLength);
        return ground;

        void Breached(Vector2 fort, float size, float z1, float z2)
        {
            Vector2[] Star(float tip, float notch) =>
                [.. Enumerable.Range(0, 10).Select(i => fort + size * Polar(i * 36, i % 2 == 0 ? tip : notch))];
            Vector2 At(float x, float z) => fort + size * new Vector2(x, z);
            Vector2[] outer = Star(31, 17), inner = Star(21, 11);
            ground.FieldAround(fort, Star(40, 25), z1, z2, kField, kDark)
                .Band([.. outer[3..], outer[0], outer[1]], [.. inner[3..], inner[0], inner[1]], 10, kPale)
                .Disc(fort, 5 * size, 10, kEdge, kDim)
                .Column([At(17, 4), At(25, 9), At(22, 14), At(15, 9)], 5, 0.7f)
                .Column([At(24, 0), At(30, 3), At(27, 8)], 4, 0.7f);
        }
    }

    /// <summary>What held the sphere: a round setting with three claws, and nothing in it. A lesser one never held any.</summary>
    private static SolidGround Socket()
    {
        const float kBorder = 104;
        SolidGround ground = new(kLength);
        Setting(new Vector2(0, 154), 28, kBorder, kLength);
        Setting(new Vector2(0, 52), 17, 0, kBorder);
        return ground;

        void Setting(Vector2 middle, float radius, float z1, float z2)
        {
            const int kRound = 36, kClaws = 3;
            float rim = radius * 0.82f;
            ground.FieldAround(middle, Circle(middle, radius, kRound), z1, z2, kField, kDark)
                .Rim(Circle(middle, rim, kRound), Circle(middle, radius, kRound), kEdge, kPale);
            for (int claw = 0; claw < kClaws; claw++)
                ground.Ring(middle, radius * 0.45f, rim, 1, kEdge + 4, 0.75f, claw * 120 + 48, claw * 120 + 72);
        }
    }

    private static Vector2[] Circle(Vector2 middle, float radius, int corners) =>
        [.. Enumerable.Range(0, corners).Select(i => middle + Polar(i * 360f / corners, radius))];

    private static Vector2[] Rect(float x1, float z1, float x2, float z2) => [new(x1, z1), new(x1, z2), new(x2, z2), new(x2, z1)];

    private static Vector2[] Rect(Vector2 middle, float wide, float deep) =>
        Rect(middle.X - wide, middle.Y - deep, middle.X + wide, middle.Y + deep);
}
