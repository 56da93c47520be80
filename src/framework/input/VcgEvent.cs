using Quorvane.Host;

namespace Quorvane.Framework;

/// <summary>
/// Two touches and the back key, sampled once a frame before scene and tasks.
/// Positions are pixels of the picture, counted from its upper left corner.
/// </summary>
public static class VcgEvent
{
    private static readonly VcgTouch[] s_touches = [new(), new()];
    private static bool s_isBackKeyDown;

    /// <summary>Held, from the frame in which the touch began. False in the frame of its release.</summary>
    public static bool IsTouch(VcgEventMouse slot) => s_touches[(int)slot].IsHeld;

    /// <summary>Only in the frame in which the touch began.</summary>
    public static bool IsTouchDown(VcgEventMouse slot) => s_touches[(int)slot].IsDown;

    /// <summary>Only in the frame in which the touch ended.</summary>
    public static bool IsTouchUp(VcgEventMouse slot) => s_touches[(int)slot].IsUp;

    /// <summary>After the release still the last position at which the touch was held.</summary>
    public static Vector2 GetPos(VcgEventMouse slot) => s_touches[(int)slot].Pos;

    public static Vector2 GetStartPos(VcgEventMouse slot) => s_touches[(int)slot].StartPos;

    /// <summary>Movement since the last frame; none in the frames of the beginning and the end.</summary>
    public static Vector2 GetMove(VcgEventMouse slot) => s_touches[(int)slot].Move;

    public static bool IsTouchMove(VcgEventMouse slot) => s_touches[(int)slot].Move != Vector2.Zero;

    /// <summary>Only in the frame in which the key went down.</summary>
    public static bool IsBackKeyDown() => s_isBackKeyDown;

    /// <summary>
    /// Lets go of both touches without reporting their end. A button that is held now counts again only after
    /// its release: who clicks into the window to bring it forward presses nothing in the game.
    /// </summary>
    public static void Clear()
    {
        HostInput.Forget();
        foreach (VcgTouch touch in s_touches) touch.Clear();
        s_isBackKeyDown = false;
    }

    internal static void Update(HostInputState input)
    {
        for (int i = 0; i < s_touches.Length; i++) s_touches[i].Update(input.Touches[i], input.Pointer);
        s_isBackKeyDown = input.IsBackPressed;
    }
}
