namespace Quorvane.Content;

/// <summary>The four towers round the yard, by where the light has to go to find their roofs, in degrees around.</summary>
internal enum Tower
{
    kNearRight = 0,
    kFarLeft = 90,
    kNearLeft = 180,
    kFarRight = 270,
}
