/*
 * Draws the virtual buttons in three layers: base, icon and outline. DrawVirtualButtons previews
 * the whole arrangement: it reads from ApMain and CmnLvUp which buttons apply, and calls Preview
 * for each, which turns the stored place and percentage into a position and sizes. The layer
 * methods can also be called alone, with a position and size of the caller's own.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Ui;

namespace Quorvane.Menu;

// The virtual buttons of a play: a dark base, an icon, and a white outline with a cross while they can be moved.
public static partial class MnCommon
{
    private static readonly Color4f s_virtualButtonBase = new(0f, 0.75f);

    public static void DrawVirtualButtonBase(Vector2 pos, Vector2 size, bool adjust_aspect) =>
        VcgPrimitive.DrawRectangle2d(pos, AdjustAspect(size, adjust_aspect), 0, s_virtualButtonBase);

    public static void DrawVirtualButtonImage(
        Vector2 pos, VcgSubImage image, Vector2 scale, Color4f btn_color, bool adjust_aspect) =>
        image.Draw(pos, AdjustAspect(scale, adjust_aspect), 0, btn_color);

    public static void DrawVirtualButtonLine(Vector2 pos, Vector2 size, bool adjust_aspect)
    {
        VcgPrimitive.SetState();
        // Array4 is a shared work array, filled here and read by the next call; nothing that uses
        // it may come between the two.
        VcgVertexUtil.CalcRectVertices(pos, AdjustAspect(size, adjust_aspect), VclVec2fWork.Array4);
        GeGraphicsUtil.DrawRectLineWithCrossAs(VclVec2fWork.Array4, Color4f.White);
    }

    /// <summary>Shows the buttons as the settings arrange them.</summary>
    public static void DrawVirtualButtons()
    {
        ApMain app = ApMain.Instance;
        bool isSpButton = app.SPControlType == ApSpControlType.kButton && CmnLvUp.Instance.IsUnlockedSelectableSpAtLeastOne();
        // Either setting is enough: the bomb button also appears when only the SP control is set
        // to kBombButton.
        bool isBombButton =
            app.BombControlType == ApBombControlType.kButton || app.SPControlType == ApSpControlType.kBombButton;
        bool isSwitchButton =
            app.PlayerTypeSwitchType == ApPlayerTypeSwitchType.kButton && CmnLvUp.Instance.IsShowPlayerTypeSwitch();

        // The buttons are placed over the whole screen, so this comes before the first preview,
        // and the app view's viewport is set again after the last.
        VcgDraw.SetViewport(Vec2f.Zero, VcgMain.GetScreenSize());
        if (isSwitchButton) Preview("ui_button_icon_switch.png", app.PlayerTypeSwitchButtonPos, app.PlayerTypeSwitchButtonScale);
        if (isBombButton) Preview("ui_button_icon_bomb.png", app.BombButtonPos, app.BombButtonScale);
        if (isSpButton) Preview("ui_button_icon_sp1.png", app.SP0ButtonPos, app.SP0ButtonScale);
        if (isSpButton) Preview("ui_button_icon_sp2.png", app.SP1ButtonPos, app.SP1ButtonScale);
        VcgDraw.SetViewport(ApScreen.Instance.GetAppViewViewport());
    }

    private static void Preview(string icon, Vector2 storedPos, int percent)
    {
        const float kPosUnits = 512;
        // Stored places count 512 units to the app view's size: 256 lands in the middle.
        Vector2 pos = storedPos * SysScreen.kAppViewSize / kPosUnits;
        Vector2 size = GmHud.kVirtualButtonCollisionSize * percent / 100;
        DrawVirtualButtonBase(pos, size, adjust_aspect: true);
        // Without the icon, the base and the outline still show where the button is.
        if (CmnAppearance.GetImage(icon) is { } image)
            DrawVirtualButtonImage(pos, image, GmHud.kVirtualButtonScale * percent / 100, Color4f.White, adjust_aspect: true);
        DrawVirtualButtonLine(pos, size, adjust_aspect: true);
    }

    /// <summary>
    /// Only sizes pass through here; positions are used as they come.
    /// </summary>
    private static Vector2 AdjustAspect(Vector2 size, bool isAdjusted) => isAdjusted ? size * SysScreen.GetAspectScale() : size;
}
