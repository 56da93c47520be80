namespace Quorvane.Game;

/// <summary>One mission of a stage.</summary>
public sealed class CmnMissionUnitSpec
{
    private const int kParamNum = 4;

    /// <summary>A negative type ends a stage's list.</summary>
    public readonly CmnMissionType m_type;

    public readonly uint m_pt;
    public readonly uint m_ap;
    public readonly bool m_is_secret;

    /// <summary>Parameter 0 is the goal.</summary>
    public readonly uint[] m_param_u32 = new uint[kParamNum];

    public CmnMissionUnitSpec(CmnMissionType type, uint pt, uint ap, bool is_secret, params ReadOnlySpan<uint> param)
    {
        m_type = type;
        m_pt = pt;
        m_ap = ap;
        m_is_secret = is_secret;
        param[..Math.Min(param.Length, kParamNum)].CopyTo(m_param_u32);
    }
}
