namespace Quorvane.App;

/// <summary>The priorities of all tasks, in the order in which they run in every frame.</summary>
public static class SysTaskOrder
{
    public const uint kUpdateApp = 0x10000000;
    public const uint kUpdateScreen = 0x20000000;
    public const uint kUpdatePlay = 0x20000001;

    public const uint kBeginDrawing = 0x80000000;
    public const uint kDrawBackdrop = 0x90000000;
    public const uint kDrawBackdropLayer1 = 0x90000100;
    public const uint kDrawScreen = 0x90010000;
    public const uint kDrawBackdropFront = 0x90100000;
    public const uint kDrawOverScreen = 0xA0000000;
    public const uint kEndDrawing = 0xEFFFFFFF;
}
