/*
 * Runs at most one scene at a time and lends the scenes their common tools for zoom, blur and
 * focus lines. A scene begins with ChangeDemo, which resets the clock; Update then calls the
 * handler chosen by m_demo_type, and a handler ends its scene by clearing m_is_playing. GiveBack
 * returns the controls and draw flags on every way out: a normal end, a replacement or CancelAll.
 * The reverse blend is updated beside all this, with or without a scene.
 */
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>
/// Short scenes in the running play: a death, a bomb, the end of a boss, and what levels stage. One plays at a time. Its
/// clock runs on frames, so that it goes on while time stands still.
/// </summary>
public sealed partial class GmDemo : VclSimpleSingleton<GmDemo>
{
    private const float kBlurTimeMax = 600f; // its action ends it much earlier

    /// <summary>Deaths stop time for a moment only.</summary>
    public bool IsQuickOnPlayerDead;

    /// <summary>
    /// Keeps its value after a scene ends, so it means something only while m_is_playing is true.
    /// </summary>
    private _GmDemoType m_demo_type;
    private float m_time;
    /// <summary>
    /// The clock at the update before, needed by IsBetweenTime to see which times were passed.
    /// </summary>
    private float m_pre_time;
    private bool m_is_playing;
    /// <summary>
    /// True while this class holds a request on GmMain, so that the request is cancelled once and
    /// only if it was made.
    /// </summary>
    private bool m_req_not_playable;

    private enum _GmDemoType
    {
        kPlayerDead = 0,
        kFireBomb = 1,
        kBossDestroyed = 2,
        kBossExplosion = 3,
        kEvent = 4,
    }

    public bool IsPlaying() => m_is_playing;

    public void Update(float elapsed)
    {
        UpdateReverseBlend(elapsed);
        if (!m_is_playing) return;
        // The handler sees the clock before it advances, so the first update of a scene runs at
        // time 0.
        UpdateDemo();
        if (m_is_playing)
        {
            m_pre_time = m_time;
            m_time += elapsed;
        }
        else
        {
            // Reached only if the handler has just ended its scene, so the controls return in that
            // same update.
            GiveBack();
        }
    }

    protected override void TearDownSingleton() => RemoveReverseBlendVfxAll();

    private void UpdateDemo()
    {
        switch (m_demo_type)
        {
            case _GmDemoType.kPlayerDead:
                UpdatePlayerDead();
                break;
            case _GmDemoType.kFireBomb:
                UpdateFireBomb();
                break;
            case _GmDemoType.kBossDestroyed:
                UpdateBossDestroyed();
                break;
            case _GmDemoType.kBossExplosion:
                UpdateBossExplosion();
                break;
            case _GmDemoType.kEvent:
                UpdateEvent();
                break;
        }
    }

    /// <summary>A scene that isn't playable takes the controls from the player until it ends.</summary>
    private void ChangeDemo(_GmDemoType type, bool isPlayable)
    {
        // Before the new request: otherwise the request of a replaced scene would be cancelled
        // along with the new one, or outlive it in a playable scene.
        GiveBack();
        m_demo_type = type;
        m_time = 0f;
        m_pre_time = 0f;
        m_is_playing = true;
        if (isPlayable) return;
        GmMain.Instance.ReqNotPlayable();
        m_req_not_playable = true;
    }

    private void CancelAll()
    {
        // Ends the scene without its handler, so GiveBack has to be called here; Update won't do
        // it for a scene that no longer plays.
        m_is_playing = false;
        StgKit.ResetCamera();
        StgKit.ResetTimeRate();
        GiveBack();
    }

    /// <summary>What a scene took, whether it came to its end or another one took its place.</summary>
    private void GiveBack()
    {
        // Done even if no controls were taken: items are shown again and the mask is off, whatever
        // the scene did to them.
        GmWorld.Instance.DrawFlag = (GmWorld.Instance.DrawFlag | GmWorldDrawFlag.kItem) & ~GmWorldDrawFlag.kMask;
        if (!m_req_not_playable) return;
        GmMain.Instance.CancelNotPlayable();
        m_req_not_playable = false;
    }

    /// <summary>True in the one update in which the clock comes to a time.</summary>
    private bool IsBetweenTime(float time) => m_pre_time < time && time <= m_time;

    private static void Zoom(float scale, Vector2 pivot) => StgKit.ZoomCamera(Vec2f.New(scale), pivot);

    private static bool StartBlur(Vector2 pos, float intensity, float power, float duration = kBlurTimeMax)
    {
        SysRadialBlurController blur = SysRadialBlurController.Instance;
        // On false nothing was set, and the caller must not run an action on a blur that isn't its
        // own.
        if (!blur.Start(duration, SysRadialBlurController.LayerType.kWholeWorld)) return false;
        blur.Set(pos, power, intensity);
        return true;
    }

    private static void RunBlur(VclAction action)
    {
        SysRadialBlurController blur = SysRadialBlurController.Instance;
        // The end action follows the given one; without it the blur would hold its last values
        // until kBlurTimeMax.
        blur.RunAction(VclAction.Sequence(action, blur.GetEndAction()));
    }

    private static VclAction BlurTo(
        float intensity, float power, float duration, VclActionTimingMode timing = VclActionTimingMode.kLinear)
    {
        SysRadialBlurController blur = SysRadialBlurController.Instance;
        // Only builds the action, to be run by RunBlur. Intensity and power change side by side,
        // with one duration and one timing.
        VclAction intensityTo = VclAction.ActionToFloat(blur.VarIntensity, intensity, duration);
        VclAction powerTo = VclAction.ActionToFloat(blur.VarBlurPower, power, duration);
        intensityTo.TimingMode = powerTo.TimingMode = timing;
        return VclAction.Group(intensityTo, powerTo);
    }

    private static bool StartLines(
        SysFocusLinesController lines, float duration, SysFocusLinesController.LayerType layer, int num, Vector2 pos,
        float radiusIn, float radiusOut, int range, float alpha, VcgBlendMode blend, bool isLock = false)
    {
        // A refused start leaves the lines untouched; callers animate them only on true.
        if (!lines.Start(duration, layer, isLock)) return false;
        lines.Set(
            num, pos, radiusIn, radiusOut, range, new Color4f(Color4f.White, alpha), Color4f.WhiteA0, blend);
        return true;
    }

    private static void SpreadLines(SysFocusLinesController lines, float radiusIn, float radiusOut, float duration) =>
        lines.RunAction(VclAction.Group(
            VclAction.ActionToFloat(lines.VarRadiusIn, radiusIn, duration),
            VclAction.ActionToFloat(lines.VarRadiusOut, radiusOut, duration)));

    /// <summary>
    /// Also fades the inner colour to WhiteA0, the colour that StartLines already gives to the
    /// other end.
    /// </summary>
    private static void SpreadAndFadeLines(
        SysFocusLinesController lines, float radiusIn, float radiusOut, float duration) =>
        lines.RunAction(VclAction.Group(
            VclAction.ActionToFloat(lines.VarRadiusIn, radiusIn, duration),
            VclAction.ActionToFloat(lines.VarRadiusOut, radiusOut, duration),
            VclAction.ActionToColor4f(lines.VarColorIn, Color4f.WhiteA0, duration)));
}
