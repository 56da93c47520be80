using Button = Quorvane.Framework.VcgGameControllerInput.Button;

namespace Quorvane.App;

/// <summary>Which <see cref="Button"/> does what in a play; -1 leaves an action without a button.</summary>
public struct ApKeyConfig
{
    public int m_shot;
    public int m_bomb;
    public int m_sp0;
    public int m_sp1;
    public int m_switch;
    public int m_slow;

    /// <summary>
    /// Holding the shot button also slows the ship. Off by default: on a keyboard the shot key is always held.
    /// </summary>
    public bool m_shot_with_slow;

    public static readonly ApKeyConfig Default = new()
    {
        m_shot = (int)Button.kA,
        m_bomb = (int)Button.kR1,
        m_sp0 = (int)Button.kB,
        m_sp1 = (int)Button.kY,
        m_switch = (int)Button.kL1,
        m_slow = (int)Button.kX,
    };
}
