namespace Quorvane.Host;

/// <summary>The buttons of a game controller; the keyboard plays one too.</summary>
public enum HostButton
{
    kPause,
    kA,
    kB,
    kX,
    kY,
    kL1,
    kR1,
    kL2,
    kR2,
    kPadLeft,
    kPadRight,
    kPadUp,
    kPadDown,
}
