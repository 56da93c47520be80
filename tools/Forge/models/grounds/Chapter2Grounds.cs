/*
 * Builds one ground for each of ten stages, as a stretch 140 deep that is laid end to end with
 * itself. All maps the stage number to its builder, which starts a new SolidGround, adds shapes to
 * it and returns it. Helpers such as Wreck, Clock, Boat and Fountain add one sign to a ground they
 * are handed, and Place turns and moves shapes drawn about their own middle. Shapes must fit
 * across the seam: what runs past 140 has to meet what begins at 0.
 */
using System.Numerics;
using static Quorvane.Forge.SolidGround;

namespace Quorvane.Forge;

/// <summary>
/// The working town: each stage by its number. Most show their sign at least every 70 units, so that one is always in view.
/// </summary>
internal static class Chapter2Grounds
{
    private const float kLength = 140, kHalfWidth = 78;
    /// <summary>
    /// The glass lies at height 0, so fields and edges are seen beneath it while walls stand out of
    /// it.
    /// </summary>
    private const float kField = -6, kEdge = -3, kWall = 4, kPaint = 0.5f; // what is painted on a floor lies so much above it
    private const float kPale = 1, kDim = 0.5f, kDark = 0.35f;

    /// <summary>
    /// The step from 105 to 35 in the next stretch is 70 as well, so the spacing holds across the
    /// seam.
    /// </summary>
    private static readonly float[] s_repeats = [35, 105];
    private static readonly int[] s_sides = [-1, 1];

    /// <summary>
    /// Holds functions, not grounds, so a ground is built when its entry is called. The key ends up
    /// in the file name.
    /// </summary>
    public static readonly Dictionary<int, Func<SolidGround>> All = new()
    {
        [31] = Wrecks,
        [32] = Crossroads,
        [33] = Canal,
        [34] = Boulevard,
        [35] = Gate,
        [36] = Fountains,
        [37] = Plinths,
        [38] = Searchlights,
        [39] = Foundry,
        [40] = DryDock,
    };

    /// <summary>Open water, and hulls that broke in two: the bow still has its deck, the stern only its ribs.</summary>
    private static SolidGround Wrecks()
    {
        SolidGround ground = new(kLength);
        Wreck(ground, new(-5, 32), 35);
        Wreck(ground, new(5, 102), -50);
        return ground;
    }

    /// <summary>
    /// Shapes are given with x to the right and the second value toward the bow, before the turn by
    /// degrees.
    /// </summary>
    private static void Wreck(SolidGround ground, Vector2 middle, float degrees)
    {
        const float kRim = 2.4f, kRib = 1.8f, kBroken = 28; // so far the stern has turned away
        // The first and last points differ, so the rim stays open where the hull broke.
        Vector2[] bow = Place([new(-9, 3), new(-9, 10), new(-6, 20), new(0, 29), new(6, 20), new(9, 10), new(9, 5)], middle, degrees);
        ground.Column([.. bow], kEdge - 1, kDim).Path(kRim, kEdge, kPale, bow);
        ground.Column(Place([new(-4, 8), new(-4, 14), new(4, 14), new(4, 8)], middle, degrees), kWall, kPale);

        // The stern drifts 4 to the right of the bow's axis. This must come before degrees
        // changes, or it would drift by its own axis instead.
        Vector2 adrift = middle + Polar(degrees + 90, 4);
        degrees += kBroken;
        ground.Path(kRim, kEdge, kPale, Place([new(-9, -4), new(-9, -18), new(-5, -25), new(5, -25), new(9, -18), new(9, -1)], adrift, degrees));
        ground.Path(kRib, kEdge - 1.5f, kPale, Place([new(0, 2), new(0, -24)], adrift, degrees));
        // Four ribs, at -19, -14, -9 and -4. They lie half a unit above the keel and a whole one
        // below the rim, so crossing parts don't share a height.
        for (float z = -19; z < 0; z += 5) ground.Path(kRib, kEdge - 1, kPale, Place([new(-9, z), new(9, z)], adrift, degrees));
    }

    /// <summary>Streets with zebra stripes where they cross, round the clock that everybody looks at.</summary>
    private static SolidGround Crossroads()
    {
        const float kStreet = 15, kKerb = 4, kStripe = 1.5f, kStripes = 5.5f, kFrom = 17, kTo = 25;
        SolidGround ground = new(kLength);
        foreach (float z in s_repeats)
        {
            foreach (int side in s_sides)
            {
                // The block fills the gap between two crossings. For z = 105 it runs from 120 to
                // 160, which is 20 in the next stretch, just where the crossing at 35 begins.
                float near = side * kStreet, far = side * kHalfWidth, from = z + kStreet, to = z + kLength / 2 - kStreet;
                // The inner slab is set in by the kerb on three sides but shares the far edge, so
                // no kerb shows there. It stands on the kerb's top, hence the foot.
                ground.Box(near, from, far, to, kEdge, kPale)
                    .Box(near + side * kKerb, from + kKerb, far, to - kKerb, kEdge + kPaint, kDim, foot: kEdge);
                // Five stripes, 3 wide with 2.5 between them, reach 12.5 to either side and so
                // stay inside the street's 15. They begin 2 beyond the crossing.
                for (int i = -2; i <= 2; i++)
                    ground.Flat(i * kStripes - kStripe, z + side * kFrom, i * kStripes + kStripe, z + side * kTo, kField, kPale);
            }
            Clock(ground, new(0, z));
        }
        return ground;
    }

    private static void Clock(SolidGround ground, Vector2 middle)
    {
        const float kRadius = 12, kHand = 2;
        ground.Disc(middle, kRadius, 16, kEdge, kPale).Disc(middle, kRadius - 2, 16, kEdge + kPaint, kDark, foot: kEdge);
        // An hour is 30 degrees, so steps of three hours mark 0, 90, 180 and 270.
        for (int hour = 0; hour < 12; hour += 3)
            ground.Path(kHand, kEdge + 2 * kPaint, kPale, middle + Polar(hour * 30, 7.5f), middle + Polar(hour * 30, 9.5f));
        // The long hand points to twelve and the short one, at -60 degrees, to ten. Dial, marks
        // and hands each lie one kPaint higher than the last, so that none sinks into another.
        ground.Path(kHand, kEdge + 3 * kPaint, kPale, middle, middle + Polar(0, 8)).Path(kHand, kEdge + 3 * kPaint, kPale, middle, middle + Polar(-60, 5.5f));
    }

    /// <summary>Dark water between pale quays, and boats that go up it one after another.</summary>
    private static SolidGround Canal()
    {
        const float kQuay = 21, kKerb = 4;
        SolidGround ground = new(kLength);
        // Nothing is laid between the quays, which leaves the water open there.
        foreach (int side in s_sides)
            ground.Box(side * kQuay, 0, side * (kQuay + kKerb), kLength, kEdge, kPale).Box(side * (kQuay + kKerb), 0, side * kHalfWidth, kLength, kField, kDim);
        Boat(ground, new(-6, 40));
        Boat(ground, new(6, 110));
        return ground;
    }

    private static void Boat(SolidGround ground, Vector2 middle)
    {
        const float kWater = -7.4f; // just above the swell
        Vector2[] hull = [new(-6, -16), new(-6.5f, 4), new(-4, 12), new(0, 19), new(4, 12), new(6.5f, 4), new(6, -16)];
        // The deck is the hull shrunk about its own middle, which leaves a pale rim: about 2 at
        // the widest place and 3.8 at the bow.
        ground.Column(Place(hull, middle, 0), kEdge, kPale)
            .Column(Place([.. hull.Select(static p => p * new Vector2(0.7f, 0.8f))], middle, 0), kEdge + kPaint, kDark, foot: kEdge)
            .Column(Place([new(-3.5f, -8), new(-3.5f, 2), new(3.5f, 2), new(3.5f, -8)], middle, 0), kWall, kPale);
        // The wake trails 38 behind the middle. For the boat at 40 it ends at 2, still inside the
        // stretch.
        foreach (int side in s_sides)
            ground.Plate(Place([new(side * 7, -4), new(side * 14, -38), new(side * 10.5f, -38)], middle, 0), kWater, 0.8f);
    }

    /// <summary>A broad road with lane marks, and what the tanks have pressed into it.</summary>
    private static SolidGround Boulevard()
    {
        const float kRoad = 25, kKerb = 4, kLane = 17, kMark = 1, kTracks = 7, kTread = 3.5f, kStep = 5, kBar = 2.8f, kPoint = 2.5f;
        SolidGround ground = new SolidGround(kLength).Box(-kRoad, 0, kRoad, kLength, kField, kDark);
        foreach (int side in s_sides)
        {
            ground.Box(side * kRoad, 0, side * (kRoad + kKerb), kLength, kEdge, kPale).Box(side * (kRoad + kKerb), 0, side * kHalfWidth, kLength, kField, kDim);
            // Steps of 20 divide 140 evenly, so the rhythm of 11 painted and 9 bare goes on over
            // the seam. The same holds for kStep below.
            for (float z = 0; z < kLength; z += 20) ground.Flat(side * kLane - kMark, z, side * kLane + kMark, z + 11, kField + kPaint, kPale);
            for (float z = 0; z < kLength; z += kStep)
            {
                // One whole wave per stretch brings the track back to its starting x at the seam.
                // It swings between 3 and 11, and with the tread reaches 14.5, clear of the lane
                // mark that begins at 16 at the same height.
                float x = side * kTracks + 4 * MathF.Sin(z / kLength * MathF.Tau);
                foreach (int half in s_sides)
                    ground.Plate(
                        [new(x, z + kPoint), new(x, z + kPoint + kBar), new(x + half * kTread, z + kBar), new(x + half * kTread, z)],
                        kField + kPaint, 0.8f);
            }
        }
        return ground;
    }

    /// <summary>Walls across the way, and in each a gate whose two wings are half closed.</summary>
    private static SolidGround Gate()
    {
        const float kRoad = 20, kThick = 6, kWing = 19, kWingWidth = 4, kOpen = 40, kTower = 6;
        SolidGround ground = new(kLength);
        foreach (int side in s_sides)
        {
            ground.Box(side * kRoad, 0, side * kHalfWidth, kLength, kField, kDim);
            foreach (float z in s_repeats)
            {
                Vector2 hinge = new(side * kRoad, z);
                // At kOpen = 0 the wings would lie straight across the way. At 40 each tip stands
                // 20 - 19 * cos 40 = 5.4 from the middle line and about 12 before the wall, so the
                // way between them stays open.
                ground.Box(side * kRoad, z - kThick, side * kHalfWidth, z + kThick, kWall, kPale)
                    .Disc(hinge, kTower, 8, kWall + 3, kPale, turn: 22.5f)
                    .Path(kWingWidth, kWall, kPale, hinge, hinge + Polar(-side * (90 + kOpen), kWing));
            }
        }
        return ground;
    }

    /// <summary>
    /// Round basins in a calm square, each with a stone in its middle. The stage stops over the farther large one, and the small
    /// ones pass when drones rise.
    /// </summary>
    private static SolidGround Fountains()
    {
        const float kLarge = 18, kSmall = 14, kSmallX = 25;
        SolidGround ground = new(kLength);
        // The four rectangles tile the whole ground without overlap. The basins touch some of
        // their borders, such as 75 + 14 = 89 and 107 - 18 = 89, so whoever moves or widens a
        // basin must move the borders too.
        Fountain(ground, new(0, 28), kLarge, new(-kHalfWidth, 0), new(kHalfWidth, 60));
        Fountain(ground, new(-kSmallX, 75), kSmall, new(-kHalfWidth, 60), new(0, 89));
        Fountain(ground, new(kSmallX, 75), kSmall, new(0, 60), new(kHalfWidth, 89));
        Fountain(ground, new(0, 107), kLarge, new(-kHalfWidth, 89), new(kHalfWidth, kLength));
        return ground;
    }

    private static void Fountain(SolidGround ground, Vector2 middle, float radius, Vector2 min, Vector2 max)
    {
        const int kCorners = 16;
        const float kRim = 4;
        // The outer circle serves both as the hole in the floor and as the edge of the rim, so the
        // two meet without a gap.
        Vector2[] inner = Circle(middle, radius - kRim, kCorners), outer = Circle(middle, radius, kCorners);
        ground.PlateAround(middle, outer, min, max, kField, kDim)
            .Rim(inner, outer, kEdge, kPale)
            .Disc(middle, radius * 0.3f, 8, kEdge, kPale)
            .Disc(middle, radius * 0.15f, 8, kWall, kPale);
    }

    /// <summary>Two rows of round plinths.</summary>
    private static SolidGround Plinths()
    {
        const int kRows = 3;
        // The rows lie at 21.7, 68.4 and 115, and a further step leads to 161.7, the first row of
        // the next stretch. Between the left and right plinths a way of 6 stays free.
        const float kApart = kLength / kRows, kFirst = 21.7f, kAside = 15, kRadius = 12, kTop = -1;
        SolidGround ground = new(kLength);
        for (int i = 0; i < kRows; i++)
            foreach (int side in s_sides) ground.Disc(new(side * kAside, kFirst + i * kApart), kRadius, 7, kTop, kPale);
        return ground;
    }

    /// <summary>Masts on both sides of a dark yard, and the light that each throws on it.</summary>
    private static SolidGround Searchlights()
    {
        const float kMast = 17, kReach = 40, kHalfAngle = 14, kLamp = 4;
        // The masts stand 35 apart, also over the seam, and change sides. Positive degrees turn to
        // the right, so those on the left have positive ones and those on the right negative ones,
        // and the light falls inward.
        SolidGround ground = new SolidGround(kLength).Box(-kHalfWidth, 0, kHalfWidth, kLength, kField, kDark);
        (int Side, float Z, float Degrees)[] masts = [(-1, 12, 40), (1, 47, -75), (-1, 82, 75), (1, 117, -40)];
        foreach ((int side, float z, float degrees) in masts)
        {
            Vector2 foot = new(side * kMast, z);
            // Seven points from -14 to +14 degrees about the beam; with the foot as first corner
            // they make a wedge. The mast at 40 degrees lights from 26 to 54.
            Vector2[] end = [.. Enumerable.Range(0, 7).Select(i => foot + Polar(degrees + kHalfAngle * (i / 3f - 1), kReach))];
            ground.Plate([foot, .. end], kField + kPaint, kPale)
                .Box(foot.X - kLamp, z - kLamp, foot.X + kLamp, z + kLamp, kEdge, kDim)
                .Disc(foot, kLamp - 1, 8, 0, kPale, foot: kEdge);
        }
        return ground;
    }

    /// <summary>Pits with steps down to the melt, which runs from one to the next. The stage stops over the farther one.</summary>
    private static SolidGround Foundry()
    {
        const float kPit = 22, kChannel = 4, kKerb = 3;
        const int kParts = 10;
        float[] pits = [37, 107];
        // The angle at which the pit's circle is 7 from the middle line: asin(7 / 22), about 18.5
        // degrees. The arcs stop there and so meet the channel's edge at x.
        float opening = MathF.Asin((kChannel + kKerb) / kPit) * 180 / MathF.PI;
        SolidGround ground = new(kLength);
        foreach (int side in s_sides)
        {
            float x = side * (kChannel + kKerb);
            // Follows the channel's edge from 0, bulges round each pit and returns to it. The
            // angle falls from 180 - opening to opening, so that z grows along the line; the pits
            // must therefore be listed in rising order.
            Vector2[] inner =
            [
                new(x, 0),
                .. pits.SelectMany(z => Enumerable.Range(0, kParts + 1).Select(i =>
                    new Vector2(0, z) + Polar(side * float.Lerp(180 - opening, opening, i / (float)kParts), kPit))),
                new(x, kLength),
            ];
            // Same count and same z as the inner line, so that the two pair up point by point.
            Vector2[] outer = [.. inner.Select(p => p with { X = side * kHalfWidth })];
            // Band takes the line with the smaller x first, which is the outer one on the left.
            if (side < 0) ground.Band(outer, inner, kField, kDim);
            else ground.Band(inner, outer, kField, kDim);

            // The right half runs from about 18.5 to 161.5 degrees, the left from 198.5 to 341.5.
            // What is left out before and behind lets the channel through.
            float from = side > 0 ? opening : 180 + opening, to = from + 180 - 2 * opening;
            for (int i = 0; i < pits.Length; i++)
            {
                var middle = new Vector2(0, pits[i]);
                // The ring at the rim is the higher step, at -2; the inner one lies at -5. Inside
                // 13 nothing is built, and the melt shows.
                ground.Ring(middle, 17.5f, kPit, kParts, kEdge + 1, kPale, from, to)
                    .Ring(middle, 13, 17.5f, kParts, kField + 1, kDim, from, to);
                // After the last pit comes the first one of the next stretch: the kerb then runs
                // from 124 to 160, which is 20 there, or 37 - 17. Starting at 17, within the pit's
                // radius, joins it to the ring.
                float next = i + 1 < pits.Length ? pits[i + 1] : pits[0] + kLength;
                ground.Box(side * kChannel, pits[i] + 17, x, next - 17, kEdge + 1, kPale);
            }
        }
        return ground;
    }

    /// <summary>A dry dock in the shape of the hull that was built in it.</summary>
    private static SolidGround DryDock()
    {
        const float kWidth = 10, kTop = -1;
        // Clockwise from the stern
        Vector2[] hull =
        [
            new(0, 12), new(-14, 15), new(-18, 35), new(-18, 75), new(-12, 103), new(0, 124), new(12, 103), new(18, 75), new(18, 35), new(14, 15),
        ];
        // Path leaves its ends open, so the first corner is repeated to close the dock's wall. The
        // field takes the hull without the repeat.
        return new SolidGround(kLength) { BandFoot = -30, Slabs = 14 }
            .Path(kWidth, kTop, kPale, [.. hull, hull[0]])
            .FieldAround(new(0, kLength / 2), hull, 0, kLength, kField, kDim);
    }

    private static SolidGround Flat(this SolidGround ground, float x1, float z1, float x2, float z2, float top, float shade) =>
        ground.Plate([new(x1, z1), new(x1, z2), new(x2, z2), new(x2, z1)], top, shade);

    /// <summary>What was drawn about its own middle, turned to the right by so much.</summary>
    private static Vector2[] Place(Vector2[] shape, Vector2 middle, float degrees)
    {
        // At 0 degrees forward is the way along z and right is along x, so the shape is just
        // moved: (3, -8) about (-6, 40) lands on (-3, 32). Sizes and the order of the corners stay
        // as they were.
        Vector2 forward = Polar(degrees, 1), right = Polar(degrees + 90, 1);
        return [.. shape.Select(p => middle + right * p.X + forward * p.Y)];
    }
}
