namespace Quorvane.Game;

/// <summary>The forms that a wall of blocks can have; <see cref="BlockWalls"/> draws them.</summary>
public enum BlockWall
{
    kPylon,
    kHammer,
    kRoom,
    kComb,
    kPinwheel,
    kArrow,
    kStar,
    kTeeth,
    kCrown,
    kCage,
    kRails,
    kArmoredRight,
    kArmoredLeft,

    /// <summary>The only one that sways.</summary>
    kRing,
}
