namespace Quorvane.App;

/// <summary>Which controller button does what in a play; -1 leaves an action without a button.</summary>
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

    // The button numbers of VcgGameControllerInput.Button.
    public static readonly ApKeyConfig Default = new()
    {
        m_shot = 1, // kA
        m_bomb = 6, // kR1
        m_sp0 = 2, // kB
        m_sp1 = 4, // kY
        m_switch = 5, // kL1
        m_slow = 3, // kX
    };
}
