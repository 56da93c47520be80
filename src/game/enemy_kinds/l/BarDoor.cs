namespace Quorvane.Game;

/// <summary>Where the bars of an L03 have their door.</summary>
public enum BarDoor
{
    kMiddle,
    kLeft,
    kRight,
}
