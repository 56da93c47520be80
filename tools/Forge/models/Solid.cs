using System.Globalization;
using System.Numerics;
using System.Text;

namespace Quorvane.Forge;

/// <summary>A solid made of flat faces, whose corners carry shades from 0 to 1. Saved as Wavefront OBJ.</summary>
internal sealed class Solid(float moveZ = 0)
{
    private readonly StringBuilder m_text = new();
    private int m_corners;
    private int m_faces;

    /// <summary>Corners in order round the face, with their places in the picture, counted from its bottom.</summary>
    public void Face(Vector3 normal, params (Vector3 Pos, Vector2 UV, float Shade)[] corners)
    {
        foreach ((Vector3 pos, Vector2 uv, float shade) in corners)
        {
            m_text.Append(CultureInfo.InvariantCulture, $"v {pos.X:0.###} {pos.Y:0.###} {pos.Z + moveZ:0.###} {shade:0.##} {shade:0.##} {shade:0.##}\n");
            m_text.Append(CultureInfo.InvariantCulture, $"vt {uv.X:0.####} {uv.Y:0.####}\n");
        }
        m_text.Append(CultureInfo.InvariantCulture, $"vn {normal.X:0.####} {normal.Y:0.####} {normal.Z:0.####}\nf");
        m_faces++;
        for (int i = 0; i < corners.Length; i++) m_text.Append(CultureInfo.InvariantCulture, $" {++m_corners}/{m_corners}/{m_faces}");
        m_text.Append('\n');
    }

    /// <summary>A column with a flat top and walls that darken toward their foot. The foot itself is never seen.</summary>
    public void Column(Vector2[] outline, float top, float foot, Vector2 uv1, Vector2 uv2, float shade = 1, float footShade = 0.25f)
    {
        Vector2 min = outline.Aggregate(Vector2.Min), size = outline.Aggregate(Vector2.Max) - min;
        Face(Vector3.UnitY, [.. outline.Select(p => (new Vector3(p.X, top, p.Y), uv1 + (uv2 - uv1) * (p - min) / size, shade))]);
        for (int i = 0; i < outline.Length; i++)
        {
            Vector2 a = outline[i], b = outline[(i + 1) % outline.Length], along = Vector2.Normalize(b - a);
            Face(
                new Vector3(along.Y, 0, -along.X),
                (new Vector3(a.X, top, a.Y), new(uv1.X, uv2.Y), shade), (new Vector3(b.X, top, b.Y), uv2, shade),
                (new Vector3(b.X, foot, b.Y), new(uv2.X, uv1.Y), footShade), (new Vector3(a.X, foot, a.Y), uv1, footShade));
        }
    }

    public void Save(string folder, string name) => File.WriteAllText(Path.Combine(folder, name + ".obj"), m_text.ToString());
}
