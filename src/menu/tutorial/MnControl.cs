namespace Quorvane.Menu;

/// <summary>What a player can do with the ship.</summary>
public enum MnControl
{
    kNone,
    kMove,
    kShot,
    kBomb,
    kSwitch,
    kSpecial,
}
