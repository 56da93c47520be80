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
        VcgDraw.Program = VcgShaderProgram.kPrimitive;
        VcgDraw.Blend = VcgBlendMode.kNormal;
        VcgDraw.Texture = 0;
        VcgDraw.ForceAppend = false;
        VcgVertexUtil.CalcRectVertices(pos, AdjustAspect(size, adjust_aspect), VclVec2fWork.Array4);
        GeGraphicsUtil.DrawRectLineWithCrossAs(VclVec2fWork.Array4, Color4f.White);
    }

    private static Vector2 AdjustAspect(Vector2 size, bool isAdjusted) => isAdjusted ? size * SysScreen.GetAspectScale() : size;
}
