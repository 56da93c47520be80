namespace Quorvane.Game;

/// <summary>One mission of a stage.</summary>
public sealed class CmnMissionUnitSpec(CmnMissionType type, uint pt, uint ap, uint goal = 0, bool is_secret = false)
{
    /// <summary>A negative type ends a stage's list.</summary>
    public readonly CmnMissionType m_type = type;

    /// <summary>Points open further stages.</summary>
    public readonly uint m_pt = pt;
    public readonly uint m_ap = ap;

    /// <summary>Not told before it has been achieved once.</summary>
    public readonly bool m_is_secret = is_secret;

    /// <summary>Parameter 0 is the goal.</summary>
    public readonly uint[] m_param_u32 = [goal, 0, 0, 0];
}
