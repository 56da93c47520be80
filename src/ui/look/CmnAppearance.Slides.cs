using Quorvane.App;

namespace Quorvane.Ui;

// How items and buttons come and go. Who asks for a slide runs it and releases it at its end. A slide that brings
// something puts it outside at once, and to where it was.
public sealed partial class CmnAppearance
{
    private const float kSwingBack = 10;
    private const float kSwingDuration = 2;

    public static VclAction ActionItemFromLeft(VclActionVec2f var) => Swing(var.XObj, kMenuOutLeft, kBounce);

    public static VclAction ActionItemFromRight(VclActionVec2f var) => Swing(var.XObj, kMenuOutRight, -kBounce);

    public static VclAction ActionItemToLeft(VclActionVec2f var) => Slide(var.XObj, kMenuOutLeft);

    public static VclAction ActionItemToRight(VclActionVec2f var) => Slide(var.XObj, kMenuOutRight);

    // The same for a button; none needs no time.

    public static VclAction ActionButtonFromLeft(SysUIButton? button) =>
        button == null ? VclAction.Wait(0) : Swing(button.VarPos.P2fObj.XObj, -button.Size.X, kBounce);

    public static VclAction ActionButtonFromRight(SysUIButton? button) =>
        button == null ? VclAction.Wait(0) : Swing(button.VarPos.P2fObj.XObj, OutRight(button), -kBounce);

    public static VclAction ActionButtonToLeft(SysUIButton? button) =>
        button?.ActionMoveToX(-kSwingBack - button.Size.X, kMnSceneTransitionDuration) ?? VclAction.Wait(0);

    public static VclAction ActionButtonToRight(SysUIButton? button) =>
        button?.ActionMoveToX(OutRight(button), kMnSceneTransitionDuration) ?? VclAction.Wait(0);

    private static float OutRight(SysUIButton button) => SysScreen.kAppViewSize.X + button.Size.X;

    private static VclAction Slide(VclActionFloat holder, float to) =>
        VclAction.ActionToFloat(holder, to, kMnSceneTransitionDuration);

    /// <summary>Past its place, back over it, and home.</summary>
    private static VclAction Swing(VclActionFloat holder, float outside, float past)
    {
        float home = holder.F;
        holder.F = outside;
        return VclAction.Sequence(
            VclAction.ActionToFloat(holder, home + past, kMnSceneTransitionDuration),
            VclAction.ActionToFloat(holder, home - MathF.Sign(past) * kSwingBack, kSwingDuration),
            VclAction.ActionToFloat(holder, home, kBounceDuration));
    }
}
