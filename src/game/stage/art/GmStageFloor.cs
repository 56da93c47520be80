using Quorvane.Framework;

namespace Quorvane.Game;

/// <summary>
/// The floor of a landscape: a sheet of glass, perhaps with a texture in it, and over it a grid of lines that float on
/// slow waves. Both move toward the viewer as one with what stands on them.
/// </summary>
public sealed class GmStageFloor(float halfWidth, float farEdge, float nearEdge, int gridWidth)
{
    private const int kGridLength = 16;
    private const float kCell = 5f;
    private const float kGridDepth = kGridLength * kCell;
    private const float kDrift = 0.1f; // of the way, so that the same places never come back
    private const float kAlphaMin = 0.001f;
    private const int kWavePerLine = 4096; // a sixteenth of a turn, so that the waves repeat with the grid
    private const int kCrossWaveSpeed = 305;
    private const int kAlongWaveSpeed = 163;
    private const int kLineVertices = 4;

    private float m_time;
    private float m_grid_way; // up to the length of the grid, after which everything is as before
    private float m_texture_way; // in texture heights
    private float m_texture_drift; // to the side, in texture widths

    public float Y { get; set; }

    public Color4f Color { get; set; }

    /// <summary>0 is plain.</summary>
    public uint Texture { get; set; }

    /// <summary>How often the texture fits into the sheet, across and along.</summary>
    public Vector2 TextureSize { get; set; } = Vec2f.One;

    /// <summary>1 shows the colour alone.</summary>
    public float Fade { get; set; }

    public Color4f GridColor { get; set; }

    public Point3f GridCenter { get; set; }

    public void Update(float elapsed, float way)
    {
        m_time += elapsed;
        m_grid_way = (m_grid_way + way) % kGridDepth;
        m_texture_way = (m_texture_way + way * TextureSize.Y / (farEdge - nearEdge)) % 1f;
        m_texture_drift = (m_texture_drift + way * kDrift / farEdge) % 1f;
    }

    /// <summary>Toward the far edge the sheet turns into the haze.</summary>
    public void DrawSheet(Color4f haze)
    {
        if (Color.a <= 0f) return;
        bool isTextured = Texture != 0 && Fade < 1f;
        VcgDraw.Program = isTextured ? VcgShaderProgram.kTexture0 : VcgShaderProgram.kPrimitive;
        if (isTextured && Fade > 0f) VcgShaderHelper.SetFade(Color with { a = Fade });
        VcgDraw.Blend = VcgBlendMode.kNormal;
        VcgDraw.Texture = isTextured ? Texture : 0;
        VcgDraw.ForceAppend = false;
        uint far = Color.GetLerp(haze with { a = 1f }, haze.a);
        if (isTextured) DrawTextured(far);
        else DrawPlain(far);
    }

    public void DrawGrid()
    {
        if (GridColor.a <= kAlphaMin) return;
        GmStageLines lines = GmStageLines.Begin((kGridLength + 1 + gridWidth) * kLineVertices, VcgBlendMode.kAdd);
        AddLinesAcross(ref lines);
        AddLinesAlong(ref lines);
        lines.End();
    }

    private void DrawTextured(uint far)
    {
        VcgVertexBuffer.ReserveTex1(4);
        int at = VcgVertexBuffer.UseVertices2dTex1;
        WriteSheet(VcgVertexBuffer.Pos2dTex1.AsSpan(at, 4), VcgVertexBuffer.Color2dTex1.AsSpan(at, 4), far);
        Span<Vector2> uv = VcgVertexBuffer.UV2dTex1.AsSpan(at, 4);
        float top = 1f + m_texture_way; // counted from the picture's bottom, like everything in the streams
        float bottom = top - TextureSize.Y;
        float left = m_texture_drift;
        float right = left + TextureSize.X;
        uv[0] = new Vector2(left, top);
        uv[1] = new Vector2(right, top);
        uv[2] = new Vector2(right, bottom);
        uv[3] = new Vector2(left, bottom);
        VcgDraw.Draw2dTexture(4, VcgDrawUtil.kRectIndices, VcgDrawUtil.kRectIndices.Length);
    }

    private void DrawPlain(uint far)
    {
        VcgVertexBuffer.ReservePrim(4);
        int at = VcgVertexBuffer.UseVertices2dPrim;
        WriteSheet(VcgVertexBuffer.Pos2dPrim.AsSpan(at, 4), VcgVertexBuffer.Color2dPrim.AsSpan(at, 4), far);
        VcgDraw.Draw2dPolygon(4, VcgDrawUtil.kRectIndices, VcgDrawUtil.kRectIndices.Length);
    }

    private void WriteSheet(Span<Vector3> pos, Span<uint> color, uint far)
    {
        pos[0] = new Vector3(-halfWidth, Y, farEdge);
        pos[1] = new Vector3(halfWidth, Y, farEdge);
        pos[2] = new Vector3(halfWidth, Y, nearEdge);
        pos[3] = new Vector3(-halfWidth, Y, nearEdge);
        color[0] = color[1] = far;
        color[2] = color[3] = Color;
    }

    /// <summary>Bright in the middle of the grid, clear at its ends.</summary>
    private void AddLinesAcross(ref GmStageLines lines)
    {
        float width = gridWidth * kCell / 2f;
        float near = GridCenter.z - kGridDepth / 2f;
        uint clear = GridColor with { a = 0f };
        int first = (int)MathF.Ceiling((near + m_grid_way) / kCell);
        for (int i = first; i < first + kGridLength; i++)
        {
            float z = i * kCell - m_grid_way;
            float y = GetWave(kCrossWaveSpeed, i);
            uint color = GridColor with { a = GridColor.a * GetSwell((z - near) / kGridDepth) };
            var middle = new Vector3(GridCenter.x, y, z);
            lines.Add(middle with { X = GridCenter.x + width }, middle, clear, color);
            lines.Add(middle with { X = GridCenter.x - width }, middle, clear, color);
        }
    }

    private void AddLinesAlong(ref GmStageLines lines)
    {
        float alpha = VclMath.Clamp(GridColor.a, 0f, 1f);
        uint clear = GridColor with { a = 0f };
        for (int i = 1; i < gridWidth; i++)
        {
            float x = GridCenter.x + (i - gridWidth / 2f) * kCell;
            var middle = new Vector3(x, GetWave(kAlongWaveSpeed, i), GridCenter.z);
            uint color = GridColor with { a = alpha * GetSwell((float)i / gridWidth) };
            lines.Add(middle, middle with { Z = GridCenter.z + kGridDepth / 2f }, color, clear);
            lines.Add(middle, middle with { Z = GridCenter.z - kGridDepth / 2f }, color, clear);
        }
    }

    private float GetWave(int speed, int line) =>
        GridCenter.y + Y + VclMath.Sin((int)(speed * m_time) + kWavePerLine * line);

    private static float GetSwell(float rate)
    {
        float sin = VclMath.Sin((int)(VclMath.kAngle180 * rate));
        return sin * sin;
    }
}
