/*
 * Plays the animation that ends a lost play. The constructor builds the whole course as one action
 * and runs it on m_title, although its tracks also move the belts, the mask and the title's scale.
 * Update therefore only advances m_title, and Draw reads the current values of all holders. The
 * tracks run side by side and are matched only by their durations, so changing one usually means
 * changing the others.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>The end of a play that was lost: a title drops in between two belts, which close and leave the screen dark.</summary>
public sealed class GmHudGameOver
{
    private const float kWait = 60;
    private const float kShortWait = 30;
    private const float kWidth = 400; // shakes never bare the screen's edges
    private const float kMaskAlpha = 0.75f;
    private const int kMusicFadeFrames = 60;

    private readonly VcgSubImage? m_image = CmnAppearance.GetImage("hud_game_over.png");
    /// <summary>
    /// Starts at five times the height, from which the title shrinks into place.
    /// </summary>
    private readonly VclActionFloat m_scale = new(5);
    /// <summary>
    /// With no height the belts aren't drawn until their track begins.
    /// </summary>
    private readonly VclActionVec2f m_belt_size = new(kWidth, 0);
    private readonly VclActionVec2f m_belt_offset = new();
    private readonly VclActionFloat m_mask_alpha = new();
    private readonly GmHudObj m_title = new(SysScreen.kAppViewCenter, Color4f.WhiteA0, 0);

    /// <summary>
    /// The wait comes before the group, so the tracks all start at the same moment. Without a music
    /// fade, the last member of the group is null.
    /// </summary>
    public GmHudGameOver(bool isNoWait, bool isFadeMusic) => m_title.RunAction(VclAction.Sequence(
        VclAction.Wait(isNoWait ? kShortWait : kWait),
        VclAction.Group(
            MakeTitleTrack(), MakeBeltTrack(), MakeMaskTrack(),
            VclAction.ActionToFloat(m_title.m_color.AObj, 1, 5),
            isFadeMusic ? MakeMusicTrack() : null)));

    public void TearDown() => m_title.TearDown();

    public void Update(float elapsed) => m_title.Update(elapsed);

    public void Draw(GmHudLayout layout)
    {
        Vector2 view = layout.Camera.ViewPos;
        DrawMask(layout, view);
        // The scale acts on the height alone, so the title flattens while its width stays the
        // same.
        m_image?.Draw(
            (m_title.m_pos.V - view) * layout.FrontRate, new Vector2(0.5f, 1.325f * m_scale.F) * layout.FrontRate, 0,
            m_title.m_color.C);
        if (m_belt_size.Y > 0) DrawBelts(layout, view);
    }

    private void DrawMask(GmHudLayout layout, Vector2 view)
    {
        // The offset leaves zero only when the belts start to shrink to the middle, so it tells
        // the two phases apart.
        bool isClosed = m_belt_offset.Y != 0;
        // Once closed, the mask covers the whole view, with the same surplus in height as in
        // width. Before that it fills just the gap between the belts, one unit higher so that no
        // seam shows.
        Vector2 size = isClosed
            ? new Vector2(kWidth, SysScreen.kAppViewSize.Y + kWidth - SysScreen.kAppViewSize.X)
            : new Vector2(kWidth, SysScreen.kAppViewSize.Y + 1 - 2 * m_belt_size.Y);
        // The closed mask ignores m_mask_alpha, which goes to 0 at the end to fade the belts;
        // otherwise the screen would become bright again.
        float alpha = isClosed ? 1 : m_mask_alpha.F;
        VcgPrimitive.DrawRectangle2d(
            (SysScreen.kAppViewCenter - view) * layout.FrontRate, size * layout.FrontRate, 0, new Color4f(0f, kMaskAlpha * alpha));
    }

    private void DrawBelts(GmHudLayout layout, Vector2 view)
    {
        Color4f color = CmnAppearance.kTransitionBeltColor;
        color.a *= m_mask_alpha.F;
        float x = m_belt_offset.X + SysScreen.kAppViewCenter.X;
        // The centre of the upper belt; the lower one is mirrored. At the end the height is 0.5
        // and the offset is the view's centre, so the two lie 0.25 below and above it and form one
        // line.
        float y = m_belt_size.Y / 2 + m_belt_offset.Y;
        Vector2 size = m_belt_size.V * layout.FrontRate;
        VcgPrimitive.DrawRectangle2d((new Vector2(x, y) - view) * layout.FrontRate, size, 0, color);
        VcgPrimitive.DrawRectangle2d((new Vector2(x, SysScreen.kAppViewSize.Y - y) - view) * layout.FrontRate, size, 0, color);
    }

    /// <summary>It drops in, settles, flattens slowly, and is shaken away.</summary>
    private VclAction MakeTitleTrack()
    {
        VclActionFloat x = m_title.m_pos.XObj;
        VclActionFloat y = m_title.m_pos.YObj;
        // Lasts 6 + 1 + 1 + 3 + 100 + 5 = 116 steps, so the title is gone just as the belts start
        // to shrink. The first shake adds up to zero (10 - 16 + 6) and puts the title back at its
        // height.
        return VclAction.Sequence(
            VclAction.ActionToFloat(m_scale, 0.9f, 6),
            VclAction.ActionToFloat(m_scale, 1.2f, 1),
            VclAction.ActionToFloat(m_scale, 1, 1),
            Shake(y, 10, -16, 6),
            VclAction.Group(
                VclAction.ActionToFloat(m_scale, 0.25f, 100),
                VclAction.Sequence(VclAction.Wait(90), Shake(x, -3, 6, -6, 8, -10, 12, -12, 12, -18, 12))),
            VclAction.Group(VclAction.ActionToFloat(m_scale, 0, 5), Shake(x, -25, 50, -30, 20, -38)));
    }

    /// <summary>The belts meet and shrink to a line in the middle.</summary>
    private VclAction MakeBeltTrack()
    {
        VclActionFloat height = m_belt_size.YObj;
        // The height goes to 200, is shaken down by 25 to 175, grows to 255 and jumps to 285. That
        // takes 6 + 5 + 100 + 5 = 116 steps, as long as the title's track, before the last group
        // closes the belts in 5.
        return VclAction.Sequence(
            VclAction.ActionToFloat(height, 200, 6),
            Shake(height, -40, 30, -20, 15, -10),
            VclAction.ActionByFloat(height, 80, 100),
            VclAction.ActionToFloat(height, 285, 5),
            VclAction.Group(
                VclAction.ActionToFloat(height, 0.5f, 5),
                VclAction.ActionToFloat(m_belt_offset.YObj, SysScreen.kAppViewCenter.Y, 5)));
    }

    /// <summary>
    /// Fades out from step 120 to 125, while the belts become a line at 121, so the line is still
    /// seen for a moment.
    /// </summary>
    private VclAction MakeMaskTrack() => VclAction.Sequence(
        VclAction.Wait(2),
        VclAction.ActionToFloat(m_mask_alpha, 0.95f, 2),
        VclAction.ActionToFloat(m_mask_alpha, 1, 116),
        VclAction.ActionToFloat(m_mask_alpha, 0, 5));

    /// <summary>
    /// This wait comes on top of the one in the constructor.
    /// </summary>
    private static VclAction MakeMusicTrack() => VclAction.Sequence(
        VclAction.Wait(60), VclAction.ActionBlock(static () => VcgSoundMng.StopBgmWithFadeOut(kMusicFadeFrames, false)));

    /// <summary>One step a frame.</summary>
    private static VclAction Shake(VclActionFloat holder, params ReadOnlySpan<float> steps)
    {
        VclBuffer<VclAction> actions = VclAction.GetBuffer();
        // The steps are relative, so the holder ends up displaced by their sum; they must add up
        // to zero where it should return.
        foreach (float step in steps) actions.Add(VclAction.ActionByFloat(holder, step, 1));
        return VclAction.Sequence(actions);
    }
}
