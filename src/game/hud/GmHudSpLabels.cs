/*
 * Keeps one label for each of the four slots and a list of those now on show. Add puts a slot's
 * label at the end of the list with a full timer and a place on one ring, Update turns the rings
 * and drops labels whose time is up, and Draw sets the letters along the circles. New labels are
 * placed by the order of that list, so nothing may reorder it.
 */
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>The names of special weapons that have become ready circle around the ship for a while, on two rings.</summary>
public sealed class GmHudSpLabels
{
    private const int kSlotNum = 4;
    private const int kInsideNum = 3;
    private const float kFrames = 180;
    private const float kFadeFrames = 16;
    private const int kRotateSpeed = 400;
    private const int kAngleOfLetter = 2623;
    private const int kAngleOfGap = 5376;
    private const float kInnerRadius = 44;
    private const float kOuterRadius = 56;

    private static readonly string[] kSpLabel = ["DECOY", "TIME", "BARRIER", "H.LASER", "BLADE", "SPARK"];
    private static readonly Vector2 kFontSize = new(9, 10);
    private static readonly Vector2 kEdge = new(0.5f);
    private static readonly Color4f kColor = new(0.4f, 0, 0.14f);
    private static readonly Color4f kColorHyper = new(0.01f, 0.05f, 0.19f);

    private readonly _SpMaxRotateData[] m_pool = new _SpMaxRotateData[kSlotNum];
    private readonly List<_SpMaxRotateData> m_list = new(kSlotNum); // in the order in which they came
    private int m_rotate;

    public GmHudSpLabels(GmPlySpecialType[] types)
    {
        // Needs at least kSlotNum types, and each that is not kNone must be a valid index into
        // kSpLabel.
        for (int i = 0; i < kSlotNum; i++)
            m_pool[i] = new _SpMaxRotateData(types[i] == GmPlySpecialType.kNone ? "" : kSpLabel[(int)types[i]]);
    }

    /// <summary>None stay with a ship that dies or enters.</summary>
    public void Update(float elapsed, StgObjBehaviorStateType? ship)
    {
        m_rotate = VclMath.AngleNormalize(m_rotate + (int)(elapsed * kRotateSpeed));
        // A null state matches neither case, so the labels stay.
        if (ship is StgObjBehaviorStateType.kDead or StgObjBehaviorStateType.kAppear) m_list.Clear();
        // Runs from the end, so that RemoveAt does not make the loop skip a label.
        for (int i = m_list.Count - 1; i >= 0; i--)
        {
            m_list[i].Frame -= elapsed;
            if (m_list[i].Frame <= 0) m_list.RemoveAt(i);
        }
    }

    public void Remove(int slot) => m_list.Remove(m_pool[slot]);

    /// <summary>Behind those that are on the ring already.</summary>
    public void Add(int slot)
    {
        _SpMaxRotateData label = m_pool[slot];
        // With three inside already, a fourth goes to the outer ring. The label joins the list
        // last, so that neither CountInside nor CalcFreeAngle takes it for its own neighbour.
        label.IsInside = CountInside() < kInsideNum;
        label.Frame = kFrames;
        label.OffsetAngle = CalcFreeAngle(label.IsInside);
        m_list.Add(label);
    }

    public void Draw(GeFont font, Vector2 center, bool isHyper)
    {
        if (m_list.Count == 0) return;
        font.IsProportional = false;
        font.Size = kFontSize;
        foreach (_SpMaxRotateData label in m_list)
        {
            // Full until 16 frames are left, then falling: with 8 left it is 0.5.
            float alpha = MathF.Min(label.Frame / kFadeFrames, 1);
            int angle = label.OffsetAngle + (label.IsInside ? -m_rotate : m_rotate);
            float radius = label.IsInside ? kInnerRadius : kOuterRadius;
            font.Color = new Color4f(1f, alpha); // the letters are dark, as most scenery is
            DrawCircleFont(font, label.Text, center + kEdge, radius, angle);
            DrawCircleFont(font, label.Text, center - kEdge, radius, angle);
            font.Color = new Color4f(isHyper ? kColorHyper : kColor, alpha);
            DrawCircleFont(font, label.Text, center, radius, angle);
        }
        font.DrawAndClear(VcgBlendMode.kNormal);
        // The caller's font goes back to proportional and upright, since DrawCircleFont leaves it
        // at the last letter's angle.
        font.IsProportional = true;
        font.Angle = 0;
    }

    private static void DrawCircleFont(GeFont font, string text, Vector2 center, float radius, int angle)
    {
        foreach (char letter in text)
        {
            font.Angle = angle + VclMath.kAngle90;
            font.Cat(center + VclMath.CosSin(angle) * radius, letter);
            angle += kAngleOfLetter;
        }
    }

    private int CountInside()
    {
        int count = 0;
        foreach (_SpMaxRotateData label in m_list) count += label.IsInside ? 1 : 0;
        return count;
    }

    /// <summary>
    /// Starts at the oldest label on the ring and adds the length of each label there plus a gap.
    /// With only TIME at 0, the next gets 4 * 2623 + 5376 = 15868. On an empty inner ring m_rotate
    /// cancels the turn that Draw takes off, so the label starts at angle 0.
    /// </summary>
    private int CalcFreeAngle(bool isInside)
    {
        int? angle = null;
        foreach (_SpMaxRotateData label in m_list)
        {
            if (label.IsInside != isInside) continue;
            angle = (angle ?? label.OffsetAngle) + label.Text.Length * kAngleOfLetter + kAngleOfGap;
        }
        return angle ?? m_rotate;
    }

    private sealed class _SpMaxRotateData(string text)
    {
        public readonly string Text = text;
        public float Frame;
        public bool IsInside;
        public int OffsetAngle;
    }
}
