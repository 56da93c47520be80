/*
 * Draws the beam as two textured bands, with a light at its root and another at its head. Update
 * moves the texture through Scroll; ApplyDrawing then fixes the corners and the alpha that
 * DrawLine uses, so it has to run after Update and before DrawLine. The root picture is shared by
 * the beams and is there only between OnStartGame and OnExitGame, and the calls that draw head and
 * root rely on it.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

// A band whose picture runs up the beam, in a slightly wider one, with a light at either end.
public sealed partial class GmPlyLaser
{
    private const uint kHeadColor32 = 0xFFFFF897;
    private const uint kHeadColor32Hit = 0xFFD6A411;
    private const float kScrollSpeed = 0.06f;
    /// <summary>
    /// Gives 0.06 * 0.6 = 0.036 of a texture for each unit of elapsed.
    /// </summary>
    private const float kScrollSpeedFree = 0.6f; // of that, while it touches nobody
    private const float kTextureLength = 300f;
    private const float kAlphaInShadow = 0.05f;
    private const float kHighestHead = -15f;

    private static readonly Color4f kRectColorHitHL = new(1f, 1f, 0.1f, 1f);
    private static readonly Vector2 kRootScale = new(0.5f, 1f);
    private static readonly Vector2 kHeadScale = new(0.2f, 0.5f);
    private static readonly Vector2 kHeadScaleHyper = new(0.45f, 0.7f);
    private const float kHeadScaleOnHit = 0.35f;
    private const float kHeadScaleHyperOnHit = 0.85f;

    private static StgDrawEntity? s_root_draw_entity;

    private readonly Vector2[] m_vec = new Vector2[4];
    private readonly Vector2[] m_vec2 = new Vector2[4];
    private float m_alpha = 1f;
    private Vector2 m_uv1_core;
    private Vector2 m_uv2_core = Vec2f.One;

    private static StgDrawEntity Core => CmnDrawEntityBuf.GetDrawEntity(CmnPlyBltResourceType.kOptLaserLine);

    public static void OnStartGame() =>
        s_root_draw_entity = CmnResource.Instance.GetPlyDrawEntity(CmnPlayerResourceType.kFiringBase, isFromPool: true);

    public static void OnExitGame() => StgDrawEntity.SafeTearDown(ref s_root_draw_entity);

    public void ApplyDrawing(bool isShadowOnly)
    {
        if (!Enable) return;
        SetCorners(m_vec, m_width / 2f);
        // One unit more on each side: a width of 10 gives half widths of 5 and 6, which leaves a
        // rim around the inner band.
        SetCorners(m_vec2, m_width / 2f + 1f);
        m_alpha = isShadowOnly ? kAlphaInShadow : 1f;
    }

    public static void PresetDrawLine() => Core.PresetDraw(GmPlyBlt.FireBlend);

    public void DrawLine()
    {
        if (!Enable) return;
        StgDrawEntity picture = m_owner.IsSpHyper()
            ? CmnDrawEntityBuf.GetDrawEntity(CmnPlyBltResourceType.kOptLaserLineBold)
            : Core;
        // The wider band goes first, so that the inner one lies over it and only its rim keeps the
        // line color.
        DrawBand(picture, m_vec2, m_line_color);
        DrawBand(picture, m_vec, GetInnerColor());
    }

    public static void PresetDrawHeadAndRoot() => s_root_draw_entity!.PresetDraw(GmPlyBlt.FireBlend);

    public void DrawHeadAndRoot()
    {
        if (!Enable || ApMain.Instance.GraphicsQuality <= ApGraphicsQuality.kLow) return;
        s_root_draw_entity!.Draw(StartPos, 0f, kRootScale, 0, GetInnerColor().ToU32());
        VcgDraw.ForceAppend = true;
        // A free beam climbs to Y -100, so above -15 its head gets no light.
        if (m_hit_pos.Y < kHighestHead) return;
        (Vector2 scale, uint color) = GetHeadLook(m_owner.IsSpHyper());
        CmnDrawEntityBuf.GetDrawEntity(CmnPlyBltResourceType.kOptLaserHead).Draw(m_hit_pos, 0f, scale, 0, color);
    }

    private (Vector2 Scale, uint Color) GetHeadLook(bool isHyper)
    {
        if (!IsContacting()) return isHyper ? (kHeadScaleHyper, m_line_color.ToU32()) : (kHeadScale, kHeadColor32);
        // Swings by a tenth either way with the beat timer: 0.315 to 0.385 normally, 0.765 to
        // 0.935 in hyper.
        float width = (1f + 0.1f * VclMath.Cos((int)(s_effect_timer * 16435f)))
            * (isHyper ? kHeadScaleHyperOnHit : kHeadScaleOnHit);
        return (new Vector2(width, 1.25f * width), kHeadColor32Hit);
    }

    private void Scroll(float elapsed, float previousHead)
    {
        float speed = IsContacting() ? kScrollSpeed : kScrollSpeed * kScrollSpeedFree;
        // Taking off the head's own movement keeps the picture still on the beam while its end
        // moves. A climb of 50 subtracts 50 / 300, about 0.167, which offsets the same gain in
        // length below; only elapsed * speed scrolls it.
        m_uv1_core.Y += elapsed * speed - (previousHead - m_hit_pos.Y) / kTextureLength;
        m_uv1_core.Y -= MathF.Floor(m_uv1_core.Y); // stays exact however long the beam burns
        // Derived after the wrap, so both ends shift together and the picture isn't stretched. A
        // beam 450 long spans 1.5 textures.
        m_uv2_core.Y = m_uv1_core.Y + (StartPos.Y - m_hit_pos.Y) / kTextureLength;
    }

    /// <summary>
    /// The timer peaks at 30, so on the beat the color is halfway to the highlight, and at 0 it is
    /// plain m_rect_color.
    /// </summary>
    private Color4f GetInnerColor() => IsContacting()
        ? Color4f.Lerp(kRectColorHitHL, m_rect_color, 1f - s_effect_timer / 60f)
        : m_rect_color;

    private void SetCorners(Vector2[] corners, float half)
    {
        // The head's two corners come first, then the root's, going round the band. m_uv1_core
        // belongs to the head and m_uv2_core to the root, so a new order would turn the picture.
        corners[0] = new Vector2(m_hit_pos.X - half, m_hit_pos.Y);
        corners[1] = new Vector2(m_hit_pos.X + half, m_hit_pos.Y);
        corners[2] = new Vector2(StartPos.X + half, StartPos.Y);
        corners[3] = new Vector2(StartPos.X - half, StartPos.Y);
    }

    private void DrawBand(StgDrawEntity picture, Vector2[] corners, Color4f color)
    {
        color.a *= m_alpha;
        GeGraphicsUtil.DrawTextureAltUVScrollAs(
            corners, 0f, color.ToU32(), m_uv1_core, m_uv2_core, picture.m_uv1, picture.m_uv2);
        VcgDraw.ForceAppend = true;
    }
}
