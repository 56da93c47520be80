/*
 * Turns the text of an OBJ file into one mesh. Load fetches the packaged bytes and hands their
 * text to Parse, which collects places, picture coordinates and normals in separate lists, while
 * face lines only note which entries their corners refer to. The corners are looked up after the
 * last line, so a face may stand before the data it names. Each corner becomes a vertex of its
 * own, even where faces share a place.
 */
using System.Globalization;
using System.Text;

namespace Quorvane.Framework;

/// <summary>
/// Reads the game's solids: Wavefront OBJ, whose vertices may carry a colour. Faces are convex and give place, picture and
/// normal of each corner.
/// </summary>
public static class VcgMeshFile
{
    /// <summary>
    /// A "v" line needs six numbers, x y z and then three of colour; with fewer the vertex gets
    /// uint.MaxValue, opaque white.
    /// </summary>
    private const int kColored = 6;

    /// <summary>By the name without extension. None when there is no such file.</summary>
    public static VcgMesh? Load(string name)
    {
        if (VclFile.ReadPackagedFile(name + ".obj") is { } file) return Parse(Encoding.UTF8.GetString(file));
        Console.Error.WriteLine($"The model {name}.obj is missing.");
        return null;
    }

    public static VcgMesh Parse(string text)
    {
        var places = new List<(Vector3 Pos, uint Color)>();
        var uvs = new List<Vector2>();
        var normals = new List<Vector3>();
        var corners = new List<(int Place, int UV, int Normal)>();
        var indices = new List<int>();
        foreach (string line in text.Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            if (words[0] == "f")
            {
                // Cuts the face into a fan around its first corner, hence the need for convex
                // faces. It must run before the corners are added, while corners.Count is still
                // the first one's index: a quad after 10 corners gives 10, 11, 12 and 10, 12, 13.
                for (int i = 3; i < words.Length; i++) indices.AddRange([corners.Count, corners.Count + i - 2, corners.Count + i - 1]);
                corners.AddRange(words.Skip(1).Select(ParseCorner));
                continue;
            }
            if (words[0] is not ("v" or "vt" or "vn")) continue;
            float[] f = Array.ConvertAll(words[1..], word => float.Parse(word, CultureInfo.InvariantCulture));
            if (words[0] == "vt") uvs.Add(new Vector2(f[0], f[1]));
            else if (words[0] == "vn") normals.Add(new Vector3(f[0], f[1], f[2]));
            else places.Add((new Vector3(f[0], f[1], f[2]), f.Length < kColored ? uint.MaxValue : new Color4f(f[3], f[4], f[5])));
        }
        return new VcgMesh
        {
            Positions = [.. corners.Select(corner => places[corner.Place].Pos)],
            Colors = [.. corners.Select(corner => places[corner.Place].Color)],
            UV = [.. corners.Select(corner => uvs[corner.UV])],
            Normals = [.. corners.Select(corner => normals[corner.Normal])],
            Indices = [.. indices],
        };
    }

    /// <summary>The file counts from 1.</summary>
    private static (int Place, int UV, int Normal) ParseCorner(string corner)
    {
        // All three numbers are needed: 7/2/5 gives (6, 1, 4), while 7//5 throws.
        int[] numbers = Array.ConvertAll(corner.Split('/'), int.Parse);
        return (numbers[0] - 1, numbers[1] - 1, numbers[2] - 1);
    }
}
