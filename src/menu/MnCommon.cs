/*
 * Gathers what menu screens share: display orders, texts for tips and version, the reset after a
 * restore, window animations, the start button and the dimming of colours. The window methods
 * don't animate anything themselves: they return an action on the caller's size holder, which the
 * caller has to run. The colour methods build on one another, CalcEnableEventColor applying
 * CalcBackgroundColor first and its own factor after.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>Routines that many menu screens share.</summary>
public static partial class MnCommon
{
    public const string kSharingPostHashTag = "#Quorvane";

    private const float kBackgroundBrightness = 0.25f;
    private const float kDisabledBrightness = 0.31f;

    /// <summary>
    /// The array is shared by all who read it, and readonly protects only the reference, so callers
    /// must not write to its elements.
    /// </summary>
    public static readonly ApPlayerType[] kPlayerTypeDispOrder =
    [
        ApPlayerType.kLaser, ApPlayerType.kWide, ApPlayerType.kShield,
        ApPlayerType.kLockOn, ApPlayerType.kHoming, ApPlayerType.kSearch,
    ];

    public static readonly ApSpSelectableType[] kSpSelectableTypeDispOrder =
        [ApSpSelectableType.kTime, ApSpSelectableType.kHyper, ApSpSelectableType.kBarrier, ApSpSelectableType.kDecoy];

    /// <summary>
    /// The keys run from Tips_0 to Tips_10; another tip needs a larger count here and a text under
    /// its key.
    /// </summary>
    private static readonly string[] kTipsTextKey = [.. Enumerable.Range(0, 11).Select(i => $"Tips_{i}")];

    public static string GetTipsTitle(int index) => $"{CmnLocalization.GetStringTips("Tips_Title")} #{index + 1}";

    /// <summary>
    /// As a uint, a negative index becomes a huge one, so a single comparison catches both ends.
    /// </summary>
    public static string GetTipsText(int index) =>
        (uint)index < kTipsTextKey.Length ? CmnLocalization.GetStringTips(kTipsTextKey[index]) : "ERROR";

    public static VclString GetDisplayVersion(VclString out_str) =>
        out_str.Set("VER.").Append(VclAppSpec.GetFullAppVersionName());

    /// <summary>After the saved data were replaced: what the menus remember belongs to the old ones. Main thread.</summary>
    public static void OnRestoreFromCloud()
    {
        MnTitle.ResetSelected();
        MnChapterSelect.ResetSelected();
        MnStageSelect.ResetSelected();
        ApMain app = ApMain.Instance;
        // Passes on what ApMain answers now, so the restored data must be in place there before
        // this is called.
        CmnLvUp.Instance.OnRestoreFromCloud(app.GetLatestPlayableChapter(ApGameMode.kChapter), app.GetLvUpExUnlockFlag());
        CmnLocalization.SetupSystem();
    }

    // Windows

    /// <summary>Grows to the size that the holder has now. A window that was open already only shakes.</summary>
    public static VclAction GetWindowOpenAction(VclActionVec2f size, bool is_reopen)
    {
        const float kShake = 5;
        const float kFirstSize = 0.75f;
        // Whatever the holder has now becomes the goal, so it must stand at its full size when
        // this is called. It is read before the holder is shrunk: 400 by 300 starts at 300 by 225
        // and grows back.
        Vector2 target = size.V;
        if (is_reopen)
        {
            // A width of 400 goes to 405, then 395, and ends at 400 again, so that reopening
            // doesn't change the size.
            return VclAction.Sequence(
                VclAction.ActionToVec2f(size, target + new Vector2(kShake), 3),
                VclAction.ActionToVec2f(size, target - new Vector2(kShake), 2),
                VclAction.ActionToVec2f(size, target, 2));
        }
        size.V = target * kFirstSize;
        return VclAction.ActionToVec2f(size, target, 3);
    }

    /// <summary>The window is closed when the action ends.</summary>
    public static VclAction GetWindowCloseAction(VclActionVec2f size)
    {
        const float kSwing = 20;
        const float kLastSize = 0.25f;
        // Both goals are worked out now, from the size before the swing: a width of 400 goes to
        // 420 and then to 100, not 105.
        return VclAction.Sequence(
            VclAction.ActionToVec2f(size, size.V + new Vector2(kSwing), 3),
            VclAction.ActionToVec2f(size, size.V * kLastSize, 3));
    }

    /// <summary>Its label is part of the picture.</summary>
    public static SysUIButton ButtonForStart(string frame, Vector2 size) => new("")
    {
        Size = size,
        BaseColorTop = CmnAppearance.kMnStartButtonBaseColor,
        BaseColorPushing = CmnAppearance.kButtonBaseColorPushing,
        LineColor = CmnAppearance.kMnStartButtonLineColor,
        TextureBase = CmnAppearance.GetImage("ui_button_start_base.png"),
        TextureBasePushing = CmnAppearance.GetImage("ui_button_start_base.png"),
        TextureFrame = CmnAppearance.GetImage(frame),
        TextureBaseScale = new Vector2(0.5f),
        TextureFrameScale = new Vector2(0.5f),
    };

    // Colours

    /// <summary>Darker while a dialog lies over it.</summary>
    public static Color4f CalcBackgroundColor(bool is_background, Color4f color) =>
        is_background ? Dim(color, kBackgroundBrightness) : color;

    /// <summary>Darker, too, on a widget that can't be used.</summary>
    public static Color4f CalcEnableEventColor(bool enable_event, Color4f color, bool is_background)
    {
        // The factors multiply: an unusable widget behind a dialog keeps 0.25 * 0.31, about 0.08
        // of its brightness.
        color = CalcBackgroundColor(is_background, color);
        return enable_event ? color : Dim(color, kDisabledBrightness);
    }

    /// <summary>
    /// Alpha stays as it is, so a dimmed colour gets darker but not more transparent.
    /// </summary>
    private static Color4f Dim(Color4f color, float rate) => new(color.r * rate, color.g * rate, color.b * rate, color.a);
}
