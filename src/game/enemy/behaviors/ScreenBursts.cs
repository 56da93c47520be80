using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>What an explosion does to the whole picture: it blurs away from a place, and lines rush out of it.</summary>
internal static class ScreenBursts
{
    private const float kBlurLimit = 600f; // the actions end it sooner
    private const float kNoGrowth = -1f;

    private static readonly Color4f kNothing = Color4f.WhiteA0;

    private static SysRadialBlurController Blur => SysRadialBlurController.Instance;

    /// <summary>False when there can be no blur at present. Otherwise go on with <see cref="RunBlur"/>.</summary>
    public static bool BeginBlur(SysRadialBlurController.LayerType layer, Vector2 pos, float intensity, float power)
    {
        if (!Blur.Start(kBlurLimit, layer)) return false;
        Blur.Set(pos, power, intensity);
        return true;
    }

    /// <summary>One after the other, then the blur ends.</summary>
    public static void RunBlur(VclAction first, VclAction? second = null) =>
        Blur.RunAction(VclAction.Sequence(first, second, Blur.GetEndAction()));

    /// <summary>One after the other, and so it stays.</summary>
    public static void RunLastingBlur(VclAction first, VclAction second) =>
        Blur.RunAction(VclAction.Sequence(first, second));

    public static VclAction BlurTo(float intensity, float power, float frames) =>
        VclAction.Group(IntensityTo(intensity, frames), PowerTo(power, frames));

    public static VclAction IntensityTo(float to, float frames) => VclAction.ActionToFloat(Blur.VarIntensity, to, frames);

    public static VclAction PowerTo(float to, float frames, VclActionTimingMode timing = VclActionTimingMode.kLinear)
    {
        VclAction tween = VclAction.ActionToFloat(Blur.VarBlurPower, to, frames);
        tween.TimingMode = timing;
        return tween;
    }

    /// <summary>A few lines within the world, unless others run already. They may grow meanwhile.</summary>
    public static void RushLines(
        Vector2 pos, Color4f color, float frames, float radiusIn, float radiusOut, float toRadiusIn = kNoGrowth,
        float toRadiusOut = kNoGrowth)
    {
        RushFree(SysGraphicsController.FocusLines0, 8, 200, new Color4f(color, 0.75f), new Color4f(color, 0f));
        RushFree(SysGraphicsController.FocusLines1, 4, 300, Color4f.White, kNothing);

        void RushFree(SysFocusLinesController lines, int num, int range, Color4f from, Color4f to)
        {
            if (lines.Enable || !lines.Start(frames, SysFocusLinesController.LayerType.kWorld, isLock: false)) return;
            lines.Set(num, pos, radiusIn, radiusOut, range, from, to, VcgBlendMode.kAdd);
            if (toRadiusIn != kNoGrowth) lines.RunAction(RadiiTo(lines, toRadiusIn, toRadiusOut, frames));
        }
    }

    /// <summary>Over the whole screen, whatever ran before: many dark lines, and a few bright ones.</summary>
    public static bool CoverScreen(
        SysFocusLinesController lines, float frames, int num, Vector2 pos, float radiusIn, float radiusOut, int range,
        Color4f from, Color4f to, bool isLock = false)
    {
        if (!lines.Start(frames, SysFocusLinesController.LayerType.kScreen, isLock)) return false;
        VcgBlendMode blend = lines == SysGraphicsController.FocusLines0 ? VcgBlendMode.kSub : VcgBlendMode.kAdd;
        lines.Set(num, pos, radiusIn, radiusOut, range, from, to, blend);
        return true;
    }

    public static VclAction RadiiTo(
        SysFocusLinesController lines, float radiusIn, float radiusOut, float frames,
        VclActionTimingMode timing = VclActionTimingMode.kLinear)
    {
        VclAction inner = VclAction.ActionToFloat(lines.VarRadiusIn, radiusIn, frames);
        VclAction outer = VclAction.ActionToFloat(lines.VarRadiusOut, radiusOut, frames);
        inner.TimingMode = outer.TimingMode = timing;
        return VclAction.Group(inner, outer);
    }
}
