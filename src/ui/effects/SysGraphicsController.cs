/*
 * Owns the two focus-line controllers and drives them together with the blur, monochrome and
 * gradation singletons. SetupSystem has to come before updating or drawing, and TearDown ends that
 * span. Within a frame, Update moves the values, ApplyDrawing turns changed ones into wedges, and
 * DrawFocusLines draws one layer at a time. Quality is kept in static properties of the effects,
 * so it can be set without any of them existing.
 */
using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Ui;

/// <summary>All post-effects of a play, and how much of them the graphics quality allows.</summary>
public static class SysGraphicsController
{
    private static SysFocusLinesController? s_focus_lines_controller0;
    private static SysFocusLinesController? s_focus_lines_controller1;

    /// <summary>
    /// Null before SetupSystem and after TearDown; the operator only silences the compiler.
    /// </summary>
    public static SysFocusLinesController FocusLines0 => s_focus_lines_controller0!;

    public static SysFocusLinesController FocusLines1 => s_focus_lines_controller1!;

    public static void SetupSystem()
    {
        SysRadialBlurController.CreateInstance();
        SysMonochromeController.CreateInstance();
        SysMonoGradationController.CreateInstance();
        s_focus_lines_controller0 = CreateFocusLines(CmnGameCmnResourceType.kFocusLine0);
        s_focus_lines_controller1 = CreateFocusLines(CmnGameCmnResourceType.kFocusLine1);
    }

    public static void TearDown()
    {
        SysRadialBlurController.ReleaseInstance();
        SysMonochromeController.ReleaseInstance();
        SysMonoGradationController.ReleaseInstance();
        // Drops the action and the followed object before the controller itself is let go. The
        // null checks allow for a play that was never set up.
        s_focus_lines_controller0?.TearDown();
        s_focus_lines_controller1?.TearDown();
        s_focus_lines_controller0 = s_focus_lines_controller1 = null;
    }

    /// <summary>Also outside a play.</summary>
    public static void ApplyGraphicsQuality(ApGraphicsQuality quality)
    {
        // A number outside the enum leaves all settings as they were.
        if (!Enum.IsDefined(quality)) return;
        SysRadialBlurController.Quality = quality == ApGraphicsQuality.kHighest
            ? SysRadialBlurController.QualityLv.kHighest
            : SysRadialBlurController.QualityLv.kLowest;
        // Qualities numbered 0 and 1 give kLowest, 2 gives kMedium, and 3 or more kHighest.
        // Renumbering the enum would shift this silently.
        int color = Math.Clamp((int)quality - 1, 0, 2);
        SysMonochromeController.Quality = (SysMonochromeController.QualityLv)color;
        SysMonoGradationController.Quality = (SysMonoGradationController.QualityLv)color;
        SysFocusLinesController.Quality = quality switch
        {
            ApGraphicsQuality.kLowest => SysFocusLinesController.QualityLv.kLowest,
            ApGraphicsQuality.kLow or ApGraphicsQuality.kMedium => SysFocusLinesController.QualityLv.kMedium,
            _ => SysFocusLinesController.QualityLv.kHighest,
        };
    }

    public static void Update(float elapsed)
    {
        SysRadialBlurController.Instance.Update(elapsed);
        SysMonochromeController.Instance.Update(elapsed);
        SysMonoGradationController.Instance.Update(elapsed);
        FocusLines0.Update(elapsed);
        FocusLines1.Update(elapsed);
    }

    public static void ApplyDrawing()
    {
        FocusLines0.ApplyDrawing();
        FocusLines1.ApplyDrawing();
    }

    /// <summary>
    /// Tells whether a layer has anything to draw, by the same test that DrawFocusLines applies to
    /// each controller.
    /// </summary>
    public static bool IsNeedDrawFocusLines(SysFocusLinesController.LayerType layer) =>
        FocusLines0.IsEnable(layer) || FocusLines1.IsEnable(layer);

    public static void DrawFocusLines(SysFocusLinesController.LayerType layer)
    {
        if (FocusLines0.IsEnable(layer)) FocusLines0.Draw();
        if (FocusLines1.IsEnable(layer)) FocusLines1.Draw();
    }

    private static SysFocusLinesController CreateFocusLines(CmnGameCmnResourceType type)
    {
        var lines = new SysFocusLinesController();
        StgDrawEntity entity = CmnResource.Instance.GetGameCmnDrawEntity(type, isFromPool: true);
        lines.SetTexture(entity);
        // The entity is needed only for its texture index and corners, which SetTexture has
        // already copied into the lines.
        entity.TearDown();
        return lines;
    }
}
