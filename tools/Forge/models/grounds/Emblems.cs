using System.Numerics;
using static Quorvane.Forge.SolidGround;

namespace Quorvane.Forge;

/// <summary>
/// Large flat pictures that say at a glance what a place is called. They stand on the field, and their upper end lies ahead.
/// </summary>
internal static class Emblems
{
    private const float kFoot = 4; // just below the roof of the fields

    /// <summary>A paper lantern on its string: bands between ribs, a cap at both ends, and a tassel.</summary>
    public static SolidGround Lantern(this SolidGround ground, Vector2 middle, float top)
    {
        const int kBands = 5;
        const float kWide = 13, kHalf = 14, kBand = 2 * kHalf / kBands, kRib = 0.9f;
        for (int i = 0; i < kBands; i++)
        {
            float z1 = -kHalf + i * kBand + kRib / 2, z2 = z1 + kBand - kRib, z = (z1 + z2) / 2;
            ground.Column([At(-Half(z1), z1), At(Half(z1), z1), At(Half(z), z), At(Half(z2), z2), At(-Half(z2), z2), At(-Half(z), z)], top, 0.85f, kFoot);
        }
        Part(6, -kHalf - 3, -kHalf);
        Part(6, kHalf, kHalf + 3);
        Part(1.8f, -kHalf - 10, -kHalf - 3);
        Part(0.7f, kHalf + 3, kHalf + 18);
        return ground;

        void Part(float half, float z1, float z2) => ground.Column([At(-half, z1), At(half, z1), At(half, z2), At(-half, z2)], top, 1, kFoot);

        // Rounder than an egg, and cut off where the caps are
        static float Half(float z) => kWide * MathF.Sqrt(1 - z * z / (kHalf * kHalf * 1.3f));

        Vector2 At(float right, float ahead) => middle + new Vector2(right, ahead);
    }

    /// <summary>A place to land: a deck with its corners cut off, and the letter in a ring that every pilot looks for.</summary>
    public static SolidGround LandingDeck(this SolidGround ground, Vector2 middle, float deck, float top)
    {
        const float kHalf = 9, kStroke = 2.3f, kBar = 6.5f;
        return ground.Disc(middle, 28, 8, deck, 0.5f, turn: 22.5f)
            .Ring(middle, 18, 21.5f, 20, top, 1, foot: deck - 1)
            .Box(middle.X - kBar - kStroke, middle.Y - kHalf - 2, middle.X - kBar + kStroke, middle.Y + kHalf + 2, top, 1, deck - 1)
            .Box(middle.X + kBar - kStroke, middle.Y - kHalf - 2, middle.X + kBar + kStroke, middle.Y + kHalf + 2, top, 1, deck - 1)
            .Box(middle.X - kBar + kStroke, middle.Y - kStroke, middle.X + kBar - kStroke, middle.Y + kStroke, top, 1, deck - 1);
    }

    /// <summary>A bomb as it falls on the viewer: its nose near, and a fin at each side of its tail.</summary>
    public static SolidGround Bomb(this SolidGround ground, Vector2 middle, float top)
    {
        Half(new(1.5f, -25), new(4.8f, -20), new(6.8f, -12), new(7, -8));
        Half(new(7, -6.8f), new(6.8f, 0), new(5, 9), new(2.6f, 18), new(1.2f, 26));
        foreach (int side in new[] { -1, 1 })
        {
            Vector2[] fin = [new(5.2f, 8), new(10, 16), new(10, 27), new(2.8f, 17)];
            ground.Column([.. fin.Select(p => middle + p with { X = p.X * side })], top - 1.5f, 0.8f, kFoot);
        }
        return ground;

        // Both sides are alike; this is the right one.
        void Half(params Vector2[] side) => ground.Column(
            [.. side.Select(p => middle + p), .. side.Reverse().Select(p => middle + p with { X = -p.X })], top, 1, kFoot);
    }

    /// <summary>A balance: a column, a beam, and a weight in each of its pans.</summary>
    public static SolidGround Balance(this SolidGround ground, Vector2 foot, float top)
    {
        const float kBeam = 50, kArm = 16.5f, kPan = 10, kPanAt = 21;
        ground.Column([At(-12, 0), At(12, 0), At(7, 6), At(-7, 6)], top, 1, kFoot)
            .Column([At(-2, 6), At(2, 6), At(2, kBeam), At(-2, kBeam)], top, 1, kFoot)
            .Column([At(-kArm - 3, kBeam), At(kArm + 3, kBeam), At(4, kBeam + 6), At(-4, kBeam + 6)], top + 0.5f, 1, kFoot);
        foreach (int side in new[] { -1, 1 })
        {
            float x = side * kArm;
            ground.Path(1.6f, top, 0.8f, At(x - kPan + 1, kPanAt), At(x, kBeam), At(x + kPan - 1, kPanAt))
                .Column([At(x - kPan, kPanAt), At(x + kPan, kPanAt), At(x + kPan * 0.6f, kPanAt - 8), At(x - kPan * 0.6f, kPanAt - 8)], top, 1, kFoot)
                .Column([At(x - 6, kPanAt + 1), At(x + 6, kPanAt + 1), At(x + 4, kPanAt + 13), At(x - 4, kPanAt + 13)], top + 3, 1, kFoot);
        }
        return ground;

        Vector2 At(float right, float ahead) => foot + new Vector2(right, ahead);
    }

    /// <summary>The sun as everybody draws it.</summary>
    public static SolidGround Sun(this SolidGround ground, Vector2 middle, float top)
    {
        const int kRays = 12;
        const float kBelow = -4; // hidden by the swell, or the sun stands on pillars
        ground.Disc(middle, 12.5f, 24, top, 1, foot: kBelow);
        for (int i = 0; i < kRays; i++)
        {
            float turn = i * 360f / kRays;
            ground.Column([middle + Polar(turn - 7, 16.5f), middle + Polar(turn, i % 2 == 0 ? 29 : 24), middle + Polar(turn + 7, 16.5f)], top, 1, kBelow);
        }
        return ground;
    }

    /// <summary>A mill seen from its front: the tower, and four sails that cross over it.</summary>
    public static SolidGround Windmill(this SolidGround ground, Vector2 hub, float turn, float top)
    {
        const float kReach = 25, kSail = 6.5f;
        ground.Column([hub + new Vector2(-9, -31), hub + new Vector2(9, -31), hub + new Vector2(5, 3), hub + new Vector2(-5, 3)], top - 2, 0.62f, kFoot);
        for (int i = 0; i < 4; i++)
        {
            Vector2 along = Polar(turn + i * 90, 1), aside = Polar(turn + i * 90 + 90, 1);
            ground.Column([hub + along * 2 - aside, hub + along * 2 + aside, hub + along * kReach + aside, hub + along * kReach - aside], top + 0.3f, 0.8f, kFoot)
                .Column([hub + along * 7 + aside, hub + along * 7 + aside * kSail, hub + along * kReach + aside * kSail, hub + along * kReach + aside], top, 1, kFoot);
        }
        return ground.Disc(hub, 3, 8, top + 2, 1, foot: kFoot);
    }

    /// <summary>A drop, and the rings that it makes in the water.</summary>
    public static SolidGround Drop(this SolidGround ground, Vector2 middle, float top)
    {
        const float kRound = 5.5f, kTip = 12, kBelow = -4, kRing = 2.2f;
        const int kCorners = 20;
        Vector2[] belly = [.. Enumerable.Range(0, 9).Select(i => middle + Polar(60 + i * 30, kRound))];
        ground.Column([middle + new Vector2(0, kTip), .. belly], top, 1, kBelow);
        foreach (float radius in new[] { 14, 22 })
            ground.Rim(Circle(middle, radius, kCorners), Circle(middle, radius + kRing, kCorners), top, 0.85f);
        return ground;
    }

    /// <summary>An anchor: ring, stock and shank, and two arms with their flukes.</summary>
    public static SolidGround Anchor(this SolidGround ground, Vector2 middle, float top)
    {
        const float kBelow = -4, kArms = 10, kCrown = -13;
        Vector2 At(float right, float ahead) => middle + new Vector2(right, ahead);
        ground.Ring(At(0, 22), 2.4f, 5, 12, top, 1, foot: kBelow)
            .Column([At(-1.9f, -23), At(1.9f, -23), At(1.9f, 17.5f), At(-1.9f, 17.5f)], top, 1, kBelow)
            .Column([At(-8.5f, 10), At(8.5f, 10), At(8.5f, 13.6f), At(-8.5f, 13.6f)], top + 0.2f, 1, kBelow)
            .Ring(At(0, kCrown), kArms - 1.9f, kArms + 1.9f, 10, top, 1, from: 95, to: 265, foot: kBelow);
        foreach (int side in new[] { -1, 1 })
            ground.Column([At(side * 5.2f, kCrown - 1), At(side * 13, kCrown - 1), At(side * 10.5f, kCrown + 8)], top + 0.2f, 1, kBelow);
        return ground;
    }

    /// <summary>A bomber seen from above: four engines on straight wings.</summary>
    public static SolidGround Bomber(this SolidGround ground, Vector2 middle, float top)
    {
        Vector2 At(float right, float ahead) => middle + new Vector2(right, ahead);
        ground.Column([At(-1.2f, -25), At(1.2f, -25), At(3.4f, -4), At(3.4f, 16), At(0, 24), At(-3.4f, 16), At(-3.4f, -4)], top + 1, 1, kFoot);
        foreach (int side in new[] { -1, 1 })
        {
            ground.Column([At(side * 3, 1), At(side * 25, -1), At(side * 25, 3), At(side * 3, 10)], top, 0.85f, kFoot)
                .Column([At(side * 1, -25), At(side * 10, -26), At(side * 10, -22.5f), At(side * 1, -19)], top, 0.85f, kFoot);
            foreach (float engine in new[] { 9, 16 })
                ground.Column([At(side * engine - 1.4f, 2), At(side * engine + 1.4f, 2), At(side * engine + 1.4f, 12), At(side * engine - 1.4f, 12)], top + 0.5f, 1, kFoot);
        }
        return ground;
    }

    /// <summary>Five wings of arrows, the first one ahead and two behind it on each side.</summary>
    public static SolidGround Wedge(this SolidGround ground, Vector2 first, float top)
    {
        for (int i = -2; i <= 2; i++)
        {
            Vector2 nose = first + new Vector2(i * 10.5f, -Math.Abs(i) * 16);
            ground.Column([nose, nose + new Vector2(7, -17), nose + new Vector2(0, -12)], top, 1, kFoot)
                .Column([nose, nose + new Vector2(0, -12), nose + new Vector2(-7, -17)], top, 0.8f, kFoot);
        }
        return ground;
    }

    /// <summary>A cannon on its two wheels. It points ahead.</summary>
    public static SolidGround Cannon(this SolidGround ground, Vector2 axle, float top)
    {
        Vector2 At(float right, float ahead) => axle + new Vector2(right, ahead);
        ground.Column([At(-2.6f, -4), At(2.6f, -4), At(1.8f, 12), At(-1.8f, 12)], top + 1, 1, kFoot)
            .Column([At(-2.8f, 12), At(2.8f, 12), At(2.8f, 14.5f), At(-2.8f, 14.5f)], top + 1, 1, kFoot)
            .Column([At(-6, -1), At(6, -1), At(6, 1), At(-6, 1)], top - 1, 0.8f, kFoot)
            .Column([At(-1.4f, -12), At(1.4f, -12), At(2, -4), At(-2, -4)], top - 1, 0.8f, kFoot);
        foreach (int side in new[] { -1, 1 })
            ground.Column([At(side * 5.5f, -6.5f), At(side * 8, -6.5f), At(side * 8, 6.5f), At(side * 5.5f, 6.5f)], top, 1, kFoot);
        return ground;
    }

    /// <summary>A ship on dry land: hull, bridge, and a gun before and behind it.</summary>
    public static SolidGround LandShip(this SolidGround ground, Vector2 middle, float top)
    {
        Vector2 At(float right, float ahead) => middle + new Vector2(right, ahead);
        ground.Column([At(-7, -30), At(7, -30), At(9, -18), At(9, 12), At(0, 36), At(-9, 12), At(-9, -18)], top, 1, kFoot)
            .Column([At(-5, -27), At(5, -27), At(6.5f, -17), At(6.5f, 11), At(0, 28), At(-6.5f, 11), At(-6.5f, -17)], top + 0.5f, 0.45f, foot: top)
            .Column([At(-4, -8), At(4, -8), At(4, 2), At(-4, 2)], top + 5, 1, kFoot);
        foreach (float gun in new[] { -17, 10 })
            ground.Disc(At(0, gun), 3.8f, 8, top + 2, 0.85f, foot: top)
                .Column([At(-0.9f, gun), At(0.9f, gun), At(0.9f, gun + 10), At(-0.9f, gun + 10)], top + 2.5f, 1, foot: top);
        return ground;
    }
}
