/*
 * Keeps 26 lines across that Update slides toward y = 0 and sends back to the far end, while the
 * lines along stand still. Draw writes both kinds through GmStageLines as one additive draw.
 * Brightness is worked out anew from each line's place, so a wrapped line returns unseen.
 */
using Quorvane.Framework;

namespace Quorvane.Game;

/// <summary>A floor of glowing lines that comes toward the viewer and fades into the distance and to the sides.</summary>
public sealed class GmStageGridArt
{
    private const int kGridNumX = 16;
    private const int kGridNumY = 26;
    private const float kGridSize = 40f;
    private const float kHalfWidth = kGridNumX * kGridSize / 2f;
    private const float kLength = kGridNumY * kGridSize;
    /// <summary>
    /// Each line across is two halves of two vertices, 26 * 4 = 104, and the 15 inner lines along
    /// add 30: 134. Keep it in step with what Draw adds.
    /// </summary>
    private const int kVertices = kGridNumY * 4 + (kGridNumX - 1) * 2;

    private readonly float[] m_line_pos_y = new float[kGridNumY];

    public GmStageGridArt()
    {
        for (int i = 0; i < kGridNumY; i++) m_line_pos_y[i] = kLength - kGridSize * i;
    }

    public float Speed { get; set; }

    public Color4f Color { get; set; }

    public void Update(float elapsed)
    {
        for (int i = 0; i < kGridNumY; i++)
        {
            m_line_pos_y[i] -= Speed * elapsed;
            // Adding the length instead of setting it keeps the overshoot, and so the even
            // spacing. One wrap suffices for steps of up to 1040.
            if (m_line_pos_y[i] < 0f) m_line_pos_y[i] += kLength;
        }
    }

    public void Draw()
    {
        if (Color.a <= 0f) return;
        GmStageLines lines = GmStageLines.Begin(kVertices, VcgBlendMode.kAdd);
        uint clear = Color with { a = 0f };
        foreach (float y in m_line_pos_y)
        {
            uint color = Color with { a = Color.a * (1f - VclMath.Clamp(y / kLength, 0f, 1f)) };
            lines.Add(new Vector3(kHalfWidth, y, 0f), new Vector3(0f, y, 0f), clear, color);
            lines.Add(new Vector3(-kHalfWidth, y, 0f), new Vector3(0f, y, 0f), clear, color);
        }
        float alpha = VclMath.Clamp(Color.a, 0f, 1f);
        for (int i = 1; i < kGridNumX; i++)
        {
            float x = kGridSize * i - kHalfWidth;
            // Full at x = 0 and clear at the sides: i = 4 gives x = -160 and half the alpha.
            uint color = Color with { a = alpha * (1f - MathF.Abs(x) / kHalfWidth) };
            lines.Add(new Vector3(x, 0f, 0f), new Vector3(x, kLength, 0f), color, clear);
        }
        lines.End();
    }
}
