/*
 * Builds two closed-in-themselves shapes as lists of flat faces for Solid, both centred on the
 * origin. The ring sweeps a profile along the six sides of a hexagon, with Point placing each
 * corner. The ball starts from the twenty triangles of Icosahedron, which Split cuts finer twice
 * before they are scaled to size. Icosahedron and Split are lazy and work on the unit sphere, so
 * the radius comes in last.
 */
using System.Numerics;

namespace Quorvane.Forge;

/// <summary>Solids that turn about themselves in the last chapter.</summary>
internal static class Bodies
{
    /// <summary>A six-cornered ring round the vertical axis. Each side shows half of its picture.</summary>
    public static Solid HexRing()
    {
        const float kInner = 21, kOuter = 26, kHeight = 5, kBevel = 1.2f;
        const int kSides = 6, kParts = 4;
        // The profile from the foot of the inner wall over the top to the foot of the outer one, with its shades
        (float Radius, float Y, float Shade)[] profile =
        [
            (kInner, -kHeight / 2, 0.5f), (kInner, kHeight / 2 - kBevel, 0.9f), (kInner + kBevel, kHeight / 2, 1),
            (kOuter - kBevel, kHeight / 2, 1), (kOuter, kHeight / 2 - kBevel, 0.9f), (kOuter, -kHeight / 2, 0.5f),
        ];
        var ring = new Solid();
        for (int side = 0; side < kSides; side++)
            for (int part = 0; part < kParts; part++)
                for (int i = 1; i < profile.Length; i++)
                {
                    // Six profile points give five strips, so v climbs in fifths from the inner
                    // foot to the outer one. No strip joins the two feet: the underside stays
                    // open.
                    float from = part / (float)kParts, to = (part + 1f) / kParts, v1 = (i - 1f) / (profile.Length - 1), v2 = i / (profile.Length - 1f);
                    Vector3 a = Point(profile[i - 1], side, from), b = Point(profile[i], side, from), c = Point(profile[i], side, to), d = Point(profile[i - 1], side, to);
                    // The order of this product turns the normal out of the solid: on the inner
                    // wall d - a runs round the ring and b - a upward, which gives a normal toward
                    // the axis.
                    Vector3 normal = Vector3.Normalize(Vector3.Cross(d - a, b - a));
                    // Halving the rate keeps u between 0 and 0.5, and it starts again at 0 on the
                    // next side.
                    float u1 = from / 2, u2 = to / 2, s1 = profile[i - 1].Shade, s2 = profile[i].Shade;
                    ring.Face(normal, (a, new(u1, v1), s1), (b, new(u1, v2), s2), (c, new(u2, v2), s2), (d, new(u2, v1), s1));
                }
        return ring;
    }

    /// <summary>A ball of triangles, each with a tone of its own.</summary>
    public static Solid Icosphere()
    {
        const float kRadius = 12;
        var ball = new Solid();
        int face = 0;
        // Twenty faces become 80 and then 320. The tone hangs on the running number of the face,
        // so another order of faces would shuffle the tones.
        foreach (Vector3[] corners in Split(Split(Icosahedron())))
        {
            float shade = 0.72f + 0.28f * Tiles.Noise(face++, 5);
            ball.Face(Vector3.Normalize(corners[0] + corners[1] + corners[2]), [.. corners.Select(p => (p * kRadius, Vector2.Zero, shade))]);
        }
        return ball;
    }

    /// <summary>Along the straight side between two corners of the hexagon.</summary>
    private static Vector3 Point((float Radius, float Y, float Shade) place, int side, float rate)
    {
        Vector3 Corner(int i) => new(place.Radius * MathF.Cos(i * MathF.Tau / 6), place.Y, place.Radius * MathF.Sin(i * MathF.Tau / 6));
        return Vector3.Lerp(Corner(side), Corner(side + 1), rate);
    }

    private static IEnumerable<Vector3[]> Icosahedron()
    {
        Vector3 top = Vector3.UnitY, bottom = -top;
        // Both rings of five lie on the unit sphere, as r * r + y * y = 0.8 + 0.2 = 1. The lower
        // one is turned by half a step, 36 degrees.
        float y = 1 / MathF.Sqrt(5), r = 2 * y;
        Vector3 Upper(int i) => new(r * MathF.Cos(i * MathF.Tau / 5), y, r * MathF.Sin(i * MathF.Tau / 5));
        Vector3 Lower(int i) => new(r * MathF.Cos((i + 0.5f) * MathF.Tau / 5), -y, r * MathF.Sin((i + 0.5f) * MathF.Tau / 5));
        for (int i = 0; i < 5; i++)
        {
            yield return [top, Upper(i), Upper(i + 1)];
            yield return [Upper(i), Lower(i), Upper(i + 1)];
            yield return [Upper(i + 1), Lower(i), Lower(i + 1)];
            yield return [bottom, Lower(i + 1), Lower(i)];
        }
    }

    private static IEnumerable<Vector3[]> Split(IEnumerable<Vector3[]> faces)
    {
        foreach (Vector3[] f in faces)
        {
            // Normalizing lifts the middles of the edges back onto the sphere; without it the
            // faces would stay flat and the ball would not get rounder. The four new triangles
            // keep the turning sense of the old one.
            Vector3 a = Vector3.Normalize(f[0] + f[1]), b = Vector3.Normalize(f[1] + f[2]), c = Vector3.Normalize(f[2] + f[0]);
            yield return [f[0], a, c];
            yield return [f[1], b, a];
            yield return [f[2], c, b];
            yield return [a, b, c];
        }
    }
}
