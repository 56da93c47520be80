/*
 * Covers the parts of the screen that the game's rectangle leaves free, and draws an edge around
 * that rectangle. Update only moves the bomb effect: its strength and the scrolling of the second
 * wallpaper. DrawWallpaper measures the rectangle anew, splits the free space into as many as four
 * bands and draws the pictures on them. DrawOutFrame reuses the corners and sides measured there,
 * so DrawWallpaper has to run first in a frame.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// Fills the screen around the game's rectangle with a wallpaper, through which another one glows while a bomb goes off,
/// and lines that rectangle.
/// </summary>
public sealed class GmHudFrame
{
    /// <summary>
    /// A gap of up to this many screen pixels doesn't count as free space, so it gets neither a
    /// band nor an edge.
    /// </summary>
    private const float kMargin = 2;
    private const float kThickness = 2;
    /// <summary>
    /// Steps from nothing to full strength, and below it from full to nothing. With an elapsed time
    /// of 1, a step adds 1/60 or takes away 1/15.
    /// </summary>
    private const float kBombFadeIn = 60;
    private const float kBombFadeOut = 15;
    private const uint kFrameColor = 0x80000000;

    private static readonly Vector2 s_bombScroll = new(0.0001f, -0.0005f);
    private static readonly Vector2 s_bombEndScroll = new(0.0001f, -0.001f);

    /// <summary>
    /// Both entities are requested from a pool and are given up in TearDown.
    /// </summary>
    private readonly StgDrawEntity m_wallpaper =
        CmnResource.Instance.GetHudDrawEntity(CmnHudResourceType.kWallPaper00, isFromPool: true);
    private readonly StgDrawEntity m_bomb_wallpaper =
        CmnResource.Instance.GetHudDrawEntity(CmnHudResourceType.kWallPaper01, isFromPool: true);
    /// <summary>
    /// One place for each side, which is the most that FollowWorld adds.
    /// </summary>
    private readonly Band[] m_bands = new Band[4];
    private int m_band_num;
    private Vector2 m_min;
    private Vector2 m_max;
    private Vector2 m_uv_offset;
    private float m_bomb_effect_rate;

    // Sides on which the screen reaches beyond the game
    private bool m_is_left;
    private bool m_is_right;
    private bool m_is_top;
    private bool m_is_bottom;

    public void TearDown()
    {
        m_wallpaper.TearDown();
        m_bomb_wallpaper.TearDown();
    }

    public void Update(float elapsed)
    {
        // While the game stands still, the glow and its scrolling freeze as well.
        if (StgKit.GetGameSpeed() == 0) return;
        if (ApMain.Instance.GraphicsQuality < ApGraphicsQuality.kHighest)
        {
            // DrawWallpaper skips the second picture at zero, so lower qualities never pay for it,
            // even if the setting changes during a bomb.
            m_bomb_effect_rate = 0;
        }
        else if (GmWorld.Instance.Player.IsBombing())
        {
            m_bomb_effect_rate = MathF.Min(m_bomb_effect_rate + elapsed / kBombFadeIn, 1);
            m_uv_offset += s_bombScroll * elapsed;
        }
        else if (m_bomb_effect_rate > 0)
        {
            m_bomb_effect_rate = MathF.Max(m_bomb_effect_rate - elapsed / kBombFadeOut, 0);
            m_uv_offset += s_bombEndScroll * elapsed;
        }
        // Keeps only the fraction, with its sign: -1.25 becomes -0.25. The offset stays small
        // however long the scrolling goes on, so it doesn't lose precision.
        m_uv_offset -= Vector2.Truncate(m_uv_offset);
    }

    /// <summary>Before the world's picture, with a camera of the app view over the whole screen.</summary>
    public void DrawWallpaper()
    {
        // Also sets the corners and sides for DrawOutFrame, so it must run even when there turns
        // out to be no band.
        FollowWorld();
        if (m_band_num == 0) return;
        Vector2 shake = StgKit.GetHudCameraShakeVal();
        Color4f color = GetWallpaperColor(shake);
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Blend = VcgBlendMode.kNone;
        // The first wallpaper replaces what is there; the second is then added on top, weighted by
        // the effect's strength.
        DrawBands(m_wallpaper, -shake / 2, Vector2.Zero, color);

        if (m_bomb_effect_rate <= 0) return;
        VcgDraw.Blend = VcgBlendMode.kAdd;
        DrawBands(m_bomb_wallpaper, -shake / 2, m_uv_offset, new Color4f(color, m_bomb_effect_rate));
    }

    /// <summary>Over the world's picture, in the space of the HUD.</summary>
    public void DrawOutFrame(GmHudLayout layout)
    {
        // The thickness goes through screen units, so that the edge matches the scale of the app
        // view and not that of the full screen.
        Vector2 thickness = SysScreen.ScreenToFullScreenAppViewVec(SysScreen.AppViewToScreenVec(new Vector2(kThickness)));
        Vector2 min = m_min * layout.FrontRate - layout.Camera.ViewPos;
        Vector2 max = m_max * layout.FrontRate - layout.Camera.ViewPos;
        // The left and right edges are lengthened to fill the corners, and the upper and lower
        // ones stop short of them, so no two edges overlap.
        float top = m_is_top ? min.Y - thickness.Y : min.Y;
        float bottom = m_is_bottom ? max.Y + thickness.Y : max.Y;
        VcgPrimitive.SetState();
        if (m_is_left) DrawEdge(new Vector2(min.X - thickness.X, top), new Vector2(min.X, bottom));
        if (m_is_right) DrawEdge(new Vector2(max.X, top), new Vector2(max.X + thickness.X, bottom));
        if (m_is_top) DrawEdge(new Vector2(min.X, top), new Vector2(max.X, min.Y));
        if (m_is_bottom) DrawEdge(new Vector2(min.X, max.Y), new Vector2(max.X, bottom));
    }

    private static void DrawEdge(Vector2 from, Vector2 to) => GmHudShape.Rect((from + to) / 2, to - from, kFrameColor);

    private void FollowWorld()
    {
        Rect4f world = ApScreen.Instance.GetGameWorldViewport(); // counts from the bottom
        Vector2 screen = VcgMain.GetScreenSize();
        // Turns the lower origin into an upper one: on a screen 1080 high, a world at y 100 with
        // height 900 starts 80 from the top.
        float top = screen.Y - world.y - world.h;
        m_min = SysScreen.ScreenToFullScreenAppViewPos(new Vector2(world.x, top));
        m_max = m_min + SysScreen.ScreenToFullScreenAppViewVec(new Vector2(world.w, world.h));
        m_is_left = world.x > kMargin;
        // The viewport's right end is compared with the screen's, so an uneven gap can give a band
        // on one side only.
        m_is_right = world.x + world.w < screen.X - kMargin;
        m_is_top = top > kMargin;
        m_is_bottom = world.y > kMargin;

        Vector2 view = SysScreen.kAppViewSize;
        // The side bands take the whole height, and the upper and lower ones only the width
        // between them, so no spot is covered twice. Without a side band they reach to the
        // screen's edge.
        float left = m_is_left ? m_min.X : 0;
        float right = m_is_right ? m_max.X : view.X;
        m_band_num = 0;
        if (m_is_left) AddBand(Vector2.Zero, new Vector2(left, view.Y));
        if (m_is_right) AddBand(new Vector2(right, 0), view);
        if (m_is_top) AddBand(new Vector2(left, 0), new Vector2(right, m_min.Y));
        if (m_is_bottom) AddBand(new Vector2(left, m_max.Y), new Vector2(right, view.Y));
    }

    private void AddBand(Vector2 min, Vector2 max) => m_bands[m_band_num++] = new Band(min, max);

    /// <summary>Each shows the part of the picture that lies under it.</summary>
    private void DrawBands(StgDrawEntity picture, Vector2 offset, Vector2 uvOffset, Color4f color)
    {
        VcgDraw.Texture = picture.m_texture_index;
        VcgDraw.ForceAppend = false;
        for (int i = 0; i < m_band_num; i++)
        {
            (Vector2 min, Vector2 max) = (m_bands[i].Min, m_bands[i].Max);
            // The offset moves the rectangle but not the texture coordinates, so the picture
            // itself shakes along.
            VcgVertexUtil.CalcRectVertices((min + max) / 2 + offset, max - min, VclVec2fWork.Array4);
            VcgDrawUtil.DrawRectVertex2dRectTex1(
                VclVec2fWork.Array4, 0, color, min / SysScreen.kAppViewSize + uvOffset, max / SysScreen.kAppViewSize + uvOffset);
        }
    }

    /// <summary>Brighter while the screen shakes.</summary>
    private static Color4f GetWallpaperColor(Vector2 shake)
    {
        if (GmWorld.Instance.IsTheWorldEffect) return Color4f.White;
        // The larger component of the shake counts: 3 gives 0.725 + 0.25 * 0.6 = 0.875. Rest or a
        // negative shake gives 0.725, and 5 or more gives 0.975.
        float brightness = 0.725f + 0.25f * VclMath.Clamp(0.2f * MathF.Max(shake.X, shake.Y), 0, 1);
        return new Color4f(0, brightness, brightness);
    }

    private readonly record struct Band(Vector2 Min, Vector2 Max);
}
