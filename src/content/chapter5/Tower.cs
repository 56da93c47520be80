namespace Quorvane.Content;

/// <summary>
/// The four towers round the yard, clockwise, by where the light has to go to find their roofs, in degrees around. So it
/// passes from one to the next.
/// </summary>
internal enum Tower
{
    kFarLeft = 90,
    kFarRight = 180,
    kNearRight = 270,
    kNearLeft = 360,
}
