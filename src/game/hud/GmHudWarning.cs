/*
 * Runs a boss announcement from one clock, m_frame. Begin rebuilds the three label objects, resets
 * both masks and sets the clock to zero; Update then advances it and derives the labels, the
 * masks, the camera shake and the zoom from it. Before the first Begin the slots of m_objs are
 * empty, and Update returns early because IsActive is still false. The label's script and the end
 * of the activity both hang on kDrawFrame, so they have to change together.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// Announces a boss: a label between running belts, waves of hexagons and shakes on every beat, and the whole picture once
/// more on two planes that reach into the depth. It goes on while time stands still.
/// </summary>
public sealed partial class GmHudWarning
{
    private const float kDrawFrame = 276;
    private const int kCycle = 33;
    private const int kBeats = 8;
    private const float kPopFrames = 5;
    private const float kMaskRadius = 350;
    private const float kOpenFrames = 10;
    /// <summary>
    /// Equals kPopFrames + kBeats * kCycle, 5 + 8 * 33 = 269, the moment when the echoes finish
    /// their last beat and the first mask starts to run out.
    /// </summary>
    private const float kLastOpenFrame = 269;
    private const float kBeatOpening = 0.125f;

    private static readonly Vector2 s_center = SysScreen.kGameWorldMainCenter;

    private readonly GeHexMask m_hex_mask = new() { Color = new Color4f(0.6f, 0, 0), Blend = VcgBlendMode.kNormal, StayTime = 2 };
    private readonly GeHexMask m_hex_mask2 = new()
    {
        Color = new Color4f(0.5819464f, 1, 0.4156862f), Blend = VcgBlendMode.kNormal, StayTime = 0,
    };
    private readonly GmHudObj[] m_objs = new GmHudObj[3]; // the label and its echoes
    private bool m_is_simple;
    private float m_frame;

    public bool IsActive { get; private set; }

    /// <summary>
    /// The label slots stay null until Begin has run, hence the null checks.
    /// </summary>
    public void TearDown()
    {
        foreach (GmHudObj? obj in m_objs) obj?.TearDown();
        m_draw_entity.TearDown();
        m_rt.Dispose();
    }

    /// <summary>Simple: without hexagons.</summary>
    public void Begin(bool is_simple)
    {
        foreach (GmHudObj? obj in m_objs) obj?.TearDown();
        m_is_simple = is_simple;
        IsActive = true;
        m_frame = 0;
        m_objs[0] = MakeLabel();
        m_objs[1] = MakeEcho(new Vector2(1.05f, 1.5f), lastScale: 3);
        m_objs[2] = MakeEcho(new Vector2(1.1f, 1.7f), lastScale: 3.5f);
        m_hex_mask.Reset();
        m_hex_mask2.Reset();
    }

    public void Update(float elapsed)
    {
        if (!IsActive) return;
        m_frame += elapsed;
        foreach (GmHudObj obj in m_objs) obj.Update(elapsed);
        UpdateMask(elapsed);
        UpdateBeat(elapsed);
        StgKit.ZoomCamera(new Vector2(CalcZoom()), s_center);
        // Tested after the work, so the update that carries the clock past 276 is still carried
        // out in full.
        IsActive = m_frame <= kDrawFrame;
    }

    /// <summary>Opens over the field, stands, and runs out at the end.</summary>
    private void UpdateMask(float elapsed)
    {
        // The radius grows in step with the clock: frame 5 gives 5 / 10 * 350 = 175. From frame 10
        // to 269 the mask gets no update at all, which is what keeps it standing.
        if (m_frame < kOpenFrames) m_hex_mask.SetDrawRangeCircle(s_center, m_frame / kOpenFrames * kMaskRadius);
        if (m_frame is < kOpenFrames or > kLastOpenFrame) m_hex_mask.Update(elapsed);
    }

    private void UpdateBeat(float elapsed)
    {
        // Frames 32, 65 and so on close a cycle: the mask is reset and the camera shakes. In the
        // rest of the cycle the circle opens to its full radius within 8 frames, as 8 * 0.125 = 1.
        float time = m_frame % kCycle;
        if (time >= kCycle - 1)
        {
            m_hex_mask2.Reset();
            StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeM, 2, isHudShake: true);
            return;
        }
        m_hex_mask2.SetDrawRangeCircle(s_center, MathF.Min(time * kBeatOpening, 1) * kMaskRadius);
        m_hex_mask2.Update(elapsed);
    }

    /// <summary>One punch at the beginning.</summary>
    private float CalcZoom()
    {
        const float kIn = 3;
        const float kOut = 5;
        // Rises from 1 to 2 at frame 3, then falls by 0.5 a frame: 1.5 at frame 4 and 1 from frame
        // 5.
        if (m_frame < kIn) return 1 + m_frame / kIn;
        return m_frame < kOut ? 2 - 0.5f * (m_frame - kIn) : 1;
    }

    private static GmHudObj MakeLabel()
    {
        const float kLarge = 4;
        var label = new GmHudObj(s_center, Color4f.WhiteA0, kLarge);
        // The three steps last 5 + 266 + 5 = 276 frames, so the label is gone just as the clock
        // reaches kDrawFrame.
        label.RunAction(VclAction.Sequence(
            ChangeTo(label, 1, Vector2.One, kPopFrames),
            VclAction.Wait(kDrawFrame - 2 * kPopFrames),
            ChangeTo(label, 0, new Vector2(kLarge), kPopFrames)));
        return label;
    }

    /// <summary>Leaves the label on every beat.</summary>
    private static GmHudObj MakeEcho(Vector2 scale, float lastScale)
    {
        const float kAlpha = 0.5f;
        const float kLastFrames = 7;
        var echo = new GmHudObj(s_center, Color4f.WhiteA0, 1);
        // Waits until the label has popped in. A change over 0 frames puts the echo back at half
        // alpha and normal size, and the next one lets it grow and fade for a whole cycle.
        echo.RunAction(VclAction.Sequence(
            VclAction.Wait(kPopFrames),
            VclAction.Repeat(
                VclAction.Sequence(ChangeTo(echo, kAlpha, Vector2.One, 0), ChangeTo(echo, 0, scale, kCycle)), kBeats),
            ChangeTo(echo, kAlpha, Vector2.One, 0),
            VclAction.Wait(1),
            ChangeTo(echo, 0, new Vector2(lastScale), kLastFrames)));
        return echo;
    }

    private static VclAction ChangeTo(GmHudObj obj, float alpha, Vector2 scale, float frames) => VclAction.Group(
        VclAction.ActionToFloat(obj.m_color.AObj, alpha, frames), VclAction.ActionToVec2f(obj.m_scale, scale, frames));
}
