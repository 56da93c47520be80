/*
 * Covers the screen with ten upright and eighteen level belts, or clears it of them. CloseBelt and
 * OpenBelt set the kind through Start and refill both arrays; after that Update calls UpdateBelts
 * and Draw calls DrawBelts. A belt with Speed 0 has not started yet, and this mark alone staggers
 * the belts, without a counter. Belts move a fixed step per update, whatever time has elapsed,
 * while kBeltTime and not m_duration ends the run.
 */
using Quorvane.App;
using Quorvane.Framework;

namespace Quorvane.Ui;

// Belts that shoot in from all four sides, one after another, and out again.
public sealed partial class SysTransition
{
    private const float kBeltTime = 30;
    private const int kPrimitiveNumV = 10;
    private const int kPrimitiveNumH = 18;
    private const float kPrimitiveSize = 32;
    private const float kSpeedV = 30;
    private const float kSpeedH = 25;
    private const float kOpenDelay = 10;
    private const float kCloseAlphaAdd = 0.125f;
    private const float kOpenAlphaSub = 0.0125f;
    private const float kSmallestAlpha = 0.01f;

    private readonly Belt[] m_primitives = new Belt[kPrimitiveNumV];
    private readonly Belt[] m_primitives_h = new Belt[kPrimitiveNumH];

    private bool IsBelt => m_type is _TransitionType.kBeltClose or _TransitionType.kBeltOpen;

    public void CloseBelt(Color4f color)
    {
        const float kOutside = 569;
        const float kOutsideRight = 321;
        // Hands the stored duration back unchanged, since the belts do not run by it.
        Start(_TransitionType.kBeltClose, color, m_duration);
        // Even belts begin on the negative side and odd ones on the positive. Alpha and Speed
        // start at 0, so a belt is invisible until it moves.
        for (int i = 0; i < kPrimitiveNumV; i++) m_primitives[i] = new Belt { Offset = i % 2 == 0 ? -kOutside : kOutside };
        for (int i = 0; i < kPrimitiveNumH; i++) m_primitives_h[i] = new Belt { Offset = i % 2 == 0 ? -kOutside : kOutsideRight };
    }

    public void OpenBelt(Color4f color)
    {
        Start(_TransitionType.kBeltOpen, color, m_duration);
        // Offset 0 puts every belt in its place at once, so the screen stays covered until they
        // leave.
        Array.Fill(m_primitives, new Belt { Alpha = color.a });
        Array.Fill(m_primitives_h, new Belt { Alpha = color.a });
    }

    private void UpdateBelts()
    {
        // Update calls this once more in the step that passes the end, before it sets the timer to
        // idle; the belts then stay as they are.
        if (m_timer > kBeltTime) return;
        if (m_type == _TransitionType.kBeltClose)
        {
            CloseBelts(m_primitives, kSpeedV);
            CloseBelts(m_primitives_h, kSpeedH);
        }
        else if (m_timer > kOpenDelay)
        {
            // The work is done in the loop's condition: MoveOut returns false for the belt it has
            // just started, which ends the loop. Upright belts leave from the first on, level ones
            // from the last.
            for (int i = 0; i < kPrimitiveNumV && MoveOut(ref m_primitives[i], i, kSpeedV); i++);
            for (int i = kPrimitiveNumH - 1; i >= 0 && MoveOut(ref m_primitives_h[i], i, kSpeedH); i--);
        }
    }

    /// <summary>In each frame one more belt starts.</summary>
    private static void CloseBelts(Belt[] belts, float speed)
    {
        // Belt i starts in update i + 1 and moves from the next one on. With an elapsed time of 1,
        // upright belt 9 starts in update 10, needs 19 steps of 30 for its 569, and is in place in
        // update 29, before kBeltTime is over.
        for (int i = 0; i < belts.Length; i++)
        {
            ref Belt belt = ref belts[i];
            if (belt.Speed == 0)
            {
                belt.Speed = belt.Offset > 0 ? -speed : speed;
                return;
            }
            // Stops at 0 from either side: after 19 steps from -569 the sum would be 1. Speed
            // keeps its value there, so the belt does not count as unstarted again.
            belt.Offset = belt.Speed > 0 ? MathF.Min(belt.Offset + belt.Speed, 0) : MathF.Max(belt.Offset + belt.Speed, 0);
            belt.Alpha = MathF.Min(belt.Alpha + kCloseAlphaAdd, 1);
        }
    }

    /// <summary>Returns whether the belt was on its way already; else it starts now, and those behind it wait.</summary>
    private static bool MoveOut(ref Belt belt, int index, float speed)
    {
        if (belt.Speed == 0)
        {
            // The same direction as when closing, so an even belt that came from the negative side
            // leaves on the positive one.
            belt.Speed = index % 2 == 0 ? speed : -speed;
            return false;
        }
        belt.Offset += belt.Speed;
        belt.Alpha = MathF.Max(belt.Alpha - kOpenAlphaSub, 0);
        return true;
    }

    private void DrawBelts()
    {
        Vector2 center = SysScreen.kAppViewCenter;
        for (int i = 0; i < kPrimitiveNumV; i++)
        {
            // Centres lie at 16, 48 and so on up to 304, so ten belts of 32 span 320 without a
            // gap.
            var pos = new Vector2((i + 0.5f) * kPrimitiveSize, center.Y + m_primitives[i].Offset);
            DrawBelt(pos, new Vector2(kPrimitiveSize, SysScreen.kAppViewSize.Y), m_primitives[i].Alpha);
        }
        for (int i = 0; i < kPrimitiveNumH; i++)
        {
            var pos = new Vector2(center.X + m_primitives_h[i].Offset, (i + 0.5f) * kPrimitiveSize);
            DrawBelt(pos, new Vector2(SysScreen.kAppViewSize.X, kPrimitiveSize), m_primitives_h[i].Alpha);
        }
    }

    private void DrawBelt(Vector2 pos, Vector2 size, float alpha)
    {
        if (alpha > kSmallestAlpha) VcgPrimitive.DrawRectangle2dAs(pos, size, 0, new Color4f(m_color, alpha));
    }

    /// <summary>Offset from its place over the screen, along the belt.</summary>
    private struct Belt
    {
        public float Offset;
        public float Speed;
        public float Alpha;
    }
}
