/*
 * Moves ten rings toward the viewer and recycles the front one to the back. Draw first turns every
 * ring into corners and a colour, then joins neighbours with lines through GmStageLines. The array
 * stays sorted from front to back, which both the recycling and the joining depend on.
 */
using Quorvane.Framework;

namespace Quorvane.Game;

/// <summary>
/// A tube of wire through which the viewer flies: hexagons that turn against each other, joined by crossed lines. It bends
/// toward its far end.
/// </summary>
public sealed class GmStageTubeArt
{
    private const int kCircleNum = 10;
    private const int kCircleDiv = 6;
    private const float kCircleInterval = 500f;
    private const int kCircleOffsetAngle = 1280;
    private const float kRadius = 300f;
    private const float kBend = 0.65f;
    private const float kFadeInPerUpdate = 0.01f;
    private const float kLastZ = kCircleInterval * (kCircleNum - 1);
    /// <summary>
    /// Four lines for each of 6 corners in each of the 9 gaps, two vertices a line: 432. The last
    /// ring has no gap behind it and draws no hexagon.
    /// </summary>
    private const int kVerticesMax = kCircleDiv * (kCircleNum - 1) * 4 * 2;

    private readonly VcgBlendMode m_blend;
    private readonly Ring[] m_tube = new Ring[kCircleNum]; // from front to back
    private readonly Vector3[] m_corners = new Vector3[kCircleNum * kCircleDiv];
    private readonly uint[] m_colors = new uint[kCircleNum];

    public GmStageTubeArt(bool isMenu)
    {
        m_blend = isMenu ? VcgBlendMode.kNormal : VcgBlendMode.kAdd;
        for (int i = 0; i < kCircleNum; i++)
            m_tube[i] = new Ring
            {
                Z = kCircleInterval * i, Angle = i * kCircleOffsetAngle, Alpha = i == kCircleNum - 1 ? 0f : 1f,
            };
    }

    public float Speed { get; set; } = 10f;

    public int AngleSpeed { get; set; } = -48;

    public Color4f Color { get; set; } = Color4f.White;

    /// <summary>Where the far end points, in the middle of the view at (0, 0).</summary>
    public Vector2 End { get; set; }

    /// <summary>
    /// One interval more than the last ring's Z, since rings live from -500 to 4500.
    /// </summary>
    public float Length => kCircleInterval * kCircleNum;

    /// <summary>A ring that has passed the viewer goes to the far end, where it stays unseen until the next one follows.</summary>
    public void Update(float elapsed)
    {
        // A whole number, cut toward zero: -48 over 0.5 gives -24. All rings share it, so
        // neighbours stay 1280 apart.
        int turn = (int)(AngleSpeed * elapsed);
        for (int i = 0; i < kCircleNum; i++)
        {
            m_tube[i].Z -= Speed * elapsed;
            m_tube[i].Angle += turn;
            // Counted per call, not by elapsed time: 100 calls from unseen to full. The last ring
            // waits until another stands behind it.
            if (i < kCircleNum - 1) m_tube[i].Alpha = MathF.Min(m_tube[i].Alpha + kFadeInPerUpdate, 1f);
        }
        while (m_tube[0].Z < -kCircleInterval) MoveFirstToBack();
    }

    public void Draw()
    {
        if (Color.a <= 0f) return;
        // All rings come first, because each line also reads the ring behind.
        for (int i = 0; i < kCircleNum; i++) Place(i);
        GmStageLines lines = GmStageLines.Begin(kVerticesMax, m_blend);
        for (int ring = 0; ring < kCircleNum - 1; ring++)
        {
            for (int corner = 0; corner < kCircleDiv; corner++)
            {
                int next = (corner + 1) % kCircleDiv;
                AddLine(ref lines, ring, corner, ring, next);
                // One line straight back, then two that cross between this corner and the next.
                AddLine(ref lines, ring, corner, ring + 1, corner);
                AddLine(ref lines, ring, next, ring + 1, corner);
                AddLine(ref lines, ring, corner, ring + 1, next);
            }
        }
        lines.End();
    }

    private void MoveFirstToBack()
    {
        for (int i = 1; i < kCircleNum; i++) m_tube[i - 1] = m_tube[i];
        // After the shift, ^2 is the former last ring, so the twist goes on from it. Alpha is left
        // at 0. Z is the fixed far end, not one interval behind that ring, so t starts at exactly
        // 1.
        m_tube[^1] = new Ring { Z = kLastZ, Angle = m_tube[^2].Angle + kCircleOffsetAngle };
    }

    private void Place(int index)
    {
        Ring ring = m_tube[index];
        // 0 at the viewer and 1 at the far end, but down to about -0.11 for the ring behind the
        // viewer, whose alpha the clamp then holds at 1 or less.
        float t = ring.Z / kLastZ;
        // The middle control point lies at 0.65 of End, so the centre runs ahead of an even slant:
        // at t = 0.5 it is already at 0.575 of End.
        Vector2 center = GeBezier.Quadratic(t, Vec2f.Zero, End * kBend, End);
        m_colors[index] = Color with { a = VclMath.Clamp(Color.a * (1f - t) * ring.Alpha, 0f, 1f) };
        for (int i = 0; i < kCircleDiv; i++)
        {
            int angle = (int)(ring.Angle + i * ((float)VclMath.kAngle360 / kCircleDiv));
            m_corners[index * kCircleDiv + i] = new Vector3(center + Vec2f.MakeVector(angle, kRadius), ring.Z);
        }
    }

    private void AddLine(ref GmStageLines lines, int ringA, int cornerA, int ringB, int cornerB) => lines.Add(
        m_corners[ringA * kCircleDiv + cornerA], m_corners[ringB * kCircleDiv + cornerB], m_colors[ringA], m_colors[ringB]);

    private struct Ring
    {
        public float Z;
        public int Angle;
        public float Alpha;
    }
}
