/*
 * Draws a beam in layers from shapes that Update has made beforehand. CalcShape lays out the
 * corners of both strips, the far end and the bounds, and UpdateLook then scrolls the pictures and
 * makes the balls flicker. Each preset method sets the state of one pass, and the draw method of
 * the same name relies on it, so the two must be called in that order. The pictures are shared by
 * the beams and come in through OnStartGame, which has to run before a beam is created.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// The beam's passes: its outer strip, the balls at both ends, its core, their cores, and a dark star over them. Both
/// strips stay with the far end while the beam grows, and crawl along it.
/// </summary>
public sealed partial class GmEmyBeam
{
    private const float kPictureSize = 100f; // of the balls
    private const float kFlicker = 9011f; // angle per frame
    private const float kFlashSpin = 563f;
    private const int kFlashEvery = 4;
    private const float kFlashSize = 2.5f;
    /// <summary>
    /// Tint goes this far from the beam's colour to the asked one: white over (0.75, 0, 0) gives
    /// about (0.89, 0.55, 0.55).
    /// </summary>
    private const float kWhiteness = 0.55f;
    private const float kSlowCrawl = 0.65f; // while it doesn't burn

    /// <summary>
    /// Create indexes this with the number of the colour type, so a further type needs a further
    /// entry, in the order of the enum.
    /// </summary>
    private static readonly Color4f[] kBaseColor = // by colour
    [
        new(0.6f, 0f, 0.34f, 1f), new(0f, 0.11f, 0.7f, 1f), new(0.75f, 0f, 0f, 1f), new(0f, 0.56f, 0.28f, 1f),
        new(0.55f, 0f, 0.88f, 1f),
    ];

    private static StgDrawEntity s_line_base_draw_entity = null!;
    private static StgDrawEntity s_root_draw_entity = null!;
    private static StgDrawEntity s_head_draw_entity = null!;
    private static StgDrawEntity s_over_draw_entity = null!;
    private static float s_line_base_scale_x;

    // Set by the behaviour
    public float BallBaseAlpha;
    public float LineBaseAlpha;
    public Color4f BallCoreColor;
    public float BallBaseScale;
    public float BallCoreScale;
    public float LineBaseScaleW;

    /// <summary>Set by the world's first pass for the ones after it.</summary>
    public bool IsNotDraw;

    private readonly Vector2[] m_vec_core = new Vector2[4]; // far left, far right, near right, near left
    private readonly Vector2[] m_vec_base = new Vector2[4];
    /// <summary>
    /// Neither strip may become readonly: Update would then change a copy, and the picture would
    /// stand still.
    /// </summary>
    private Strip m_core;
    private Strip m_base;
    private Vector2 m_ball_base_scale;
    private Vector2 m_ball_core_scale;
    private Color4f m_base_color;

    /// <summary>How a picture repeats along the beam.</summary>
    private struct Strip(float length, float scroll)
    {
        private readonly float m_length = length; // covered by one picture
        private readonly float m_scroll = scroll; // pictures in a frame

        public Vector2 Uv1 = Vec2f.Zero;
        public Vector2 Uv2 = Vec2f.One;

        public void Update(float elapsed, float growth, float beamLength)
        {
            // Growth pulls the near end back by as much as the span gets longer, which keeps the
            // far end's picture in place. With 600 to a picture, growing from 300 to 360 takes 0.1
            // off Uv1 while the span goes from 0.5 to 0.6, so Uv2 moves by the scroll alone.
            Uv1.Y += m_scroll * elapsed - growth / m_length;
            // Floor also works below zero, where growth may push the value: -0.1 becomes 0.9. Uv2
            // is derived afterwards, so both ends jump by the same whole number of pictures.
            Uv1.Y -= MathF.Floor(Uv1.Y); // stays exact however long the beam burns
            Uv2.Y = Uv1.Y + beamLength / m_length;
        }
    }

    private bool IsActive => m_emy_beam_behavior.State == StgObjBehaviorStateType.kNormal;

    /// <summary>
    /// The core adds light only in the burning state; while it charges, opens or fades it is
    /// blended normally.
    /// </summary>
    private VcgBlendMode CoreBlend => IsActive ? VcgBlendMode.kAdd : VcgBlendMode.kNormal;

    public static void OnStartGame(
        StgDrawEntity line_base_draw_entity, StgDrawEntity root_draw_entity, StgDrawEntity head_draw_entity,
        StgDrawEntity over_draw_entity)
    {
        s_line_base_draw_entity = line_base_draw_entity;
        s_root_draw_entity = root_draw_entity;
        s_head_draw_entity = head_draw_entity;
        s_over_draw_entity = over_draw_entity;
        s_line_base_scale_x = line_base_draw_entity.m_size.X / over_draw_entity.m_original_size.X;
        GmEmyBeamBehavior.OnStartGame();
    }

    /// <summary>
    /// Empty because corners, scales and bounds are already made in Update.
    /// </summary>
    public override void ApplyDrawing()
    {
    }

    public override bool PresetDrawBackGlow() => Preset(s_line_base_draw_entity, VcgBlendMode.kNormal);

    public override void DrawBackGlow()
    {
        uint color = new Color4f(m_base_color, LineBaseAlpha).ToU32();
        GeGraphicsUtil.DrawTextureAltUVScrollAs(
            m_vec_base, m_pos.z, color, m_base.Uv1, m_base.Uv2, s_line_base_draw_entity.m_uv1, s_line_base_draw_entity.m_uv2);
        VcgDraw.ForceAppend = true;
    }

    public override bool PresetDrawLayer1() => Preset(s_root_draw_entity, VcgBlendMode.kNormal);

    /// <summary>
    /// The pass sets the root entity's texture alone, though the far ball comes from the head
    /// entity, so both pictures are expected in one texture.
    /// </summary>
    public override void DrawLayer1() => DrawBalls(m_ball_base_scale, new Color4f(m_base_color, BallBaseAlpha));

    public override bool PresetDraw() => Preset(m_draw_entity!, CoreBlend);

    public override void Draw()
    {
        GeGraphicsUtil.DrawTextureAltUVScrollAs(
            m_vec_core, m_pos.z, Tint(m_color).ToU32(), m_core.Uv1, m_core.Uv2, m_draw_entity!.m_uv1, m_draw_entity.m_uv2);
        VcgDraw.ForceAppend = true;
    }

    public override bool PresetDrawFrontGlow() => Preset(s_root_draw_entity, CoreBlend);

    public override void DrawFrontGlow()
    {
        DrawBalls(m_ball_core_scale, Tint(BallCoreColor));
        // The flash is left out unless the beam burns, and then comes only every fourth frame:
        // both balls once more, 2.5 times as large and turned further by the beam's age.
        if (!IsActive || !m_emy_beam_behavior.IsBetweenMultipleTime(kFlashEvery)) return;
        int angle = m_sync_rotation + (int)(m_time * kFlashSpin);
        uint color = new Color4f(m_base_color, BallBaseAlpha * 0.75f).ToU32();
        s_root_draw_entity.Draw(m_pos, m_ball_base_scale * kFlashSize, angle, color);
        s_root_draw_entity.Draw(m_head_pos, m_ball_base_scale * kFlashSize, angle, color);
    }

    public override bool PresetDrawFrontGlowLayer1() => Preset(s_over_draw_entity, VcgBlendMode.kSub);

    public override void DrawFrontGlowLayer1()
    {
        uint color = new Color4f(m_base_color.GetReverseNegaPosi(), BallBaseAlpha * 0.3f).ToU32();
        s_over_draw_entity.Draw(m_head_pos, m_ball_base_scale, m_sync_rotation, color);
        s_over_draw_entity.Draw(m_pos, m_ball_base_scale, m_sync_rotation, color);
        VcgDraw.ForceAppend = true;
    }

    protected override StgDrawEntity CreateDrawEntity() => CmnDrawEntityBuf.GetDrawEntity(
        m_beam_type == GmEmyBeamType.kChain ? CmnEmyBltResourceType.kBeamCoreChain : CmnEmyBltResourceType.kBeamCore);

    /// <summary>
    /// Clears ForceAppend for the new state; the draw methods set it again once they have drawn.
    /// The result is true in every case, so no pass is skipped from here.
    /// </summary>
    private static bool Preset(StgDrawEntity entity, VcgBlendMode blend)
    {
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Texture = entity.m_texture_index;
        VcgDraw.Blend = blend;
        VcgDraw.ForceAppend = false;
        return true;
    }

    /// <summary>White light would swallow the ship and the shots in it, above all where beams cross.</summary>
    private Color4f Tint(Color4f color) => new(Color4f.Lerp(m_base_color, color, kWhiteness), color.a);

    private void DrawBalls(Vector2 scale, Color4f color)
    {
        s_root_draw_entity.Draw(m_pos, scale, m_sync_rotation, color.ToU32());
        s_head_draw_entity.Draw(m_head_pos, scale, m_sync_rotation, color.ToU32());
        VcgDraw.ForceAppend = true;
    }

    private void SetupTextures()
    {
        // Speed is picture length times scroll: 600 * 0.03 makes 18 units a frame, the chain's 300
        // * 0.017 only 5.1. Fresh strips also drop the scroll that a pooled beam had before.
        m_base = new Strip(600f, 0.03f);
        m_core = m_beam_type == GmEmyBeamType.kChain ? new Strip(300f, 0.017f) : new Strip(600f, 0.03f);
    }

    private void UpdateLook(float elapsed, float growth)
    {
        float crawl = IsActive ? elapsed : elapsed * kSlowCrawl;
        m_core.Update(crawl, growth, m_size.Y);
        m_base.Update(crawl, growth, m_size.Y);
        VclMath.CosSin((int)(m_time * kFlicker), out float cos, out float sin);
        // The wave gives a factor between 1.015 and 1.045: a beam 80 wide with a scale of 1 gets
        // balls scaled from 0.812 to 0.836. One ball takes the sine and the other the cosine, so
        // they don't swell together.
        m_ball_base_scale = Vec2f.New(m_size.X * BallBaseScale / kPictureSize * ((sin * 0.5f + 1f) * 0.03f + 1f));
        m_ball_core_scale = Vec2f.New(m_size.X * BallCoreScale / kPictureSize * ((cos * 0.5f + 1f) * 0.03f + 1f));
    }

    /// <summary>
    /// The core's width follows m_scale and the outer strip's follows LineBaseScaleW, which lets
    /// the behaviour open and close them separately. The far end is the middle of the core's far
    /// corners, so the core must be laid out before m_head_pos, and that before the bounds.
    /// </summary>
    private void CalcShape()
    {
        float coreScale = m_draw_entity!.m_size.X / m_draw_entity.m_original_size.X;
        CalcStrip(m_vec_core, m_size.X * m_scale.X * coreScale, m_size.Y * m_scale.Y);
        CalcStrip(m_vec_base, m_size.X * LineBaseScaleW * s_line_base_scale_x, m_size.Y);
        m_head_pos = new Point3f((m_vec_core[0] + m_vec_core[1]) / 2f, m_pos.z);
        // Half the width of the larger ball, put around both ends: width 100 and a scale of 1 add
        // 50 on each side.
        var radius = new Vector2(MathF.Max(BallBaseScale, BallCoreScale) * m_size.X / 2f);
        m_rect = Rect4f.MakeFromCorners(
            Vector2.Min(m_pos.P2f, m_head_pos.P2f) - radius, Vector2.Max(m_pos.P2f, m_head_pos.P2f) + radius);
    }

    /// <summary>
    /// Angle 0 points to negative Y. From (0, 0) with width 20 and length 300, the near corners are
    /// (-10, 0) and (10, 0), the far ones (-10, -300) and (10, -300).
    /// </summary>
    private void CalcStrip(Vector2[] corners, float width, float length)
    {
        VclMath.CosSin(m_sync_rotation, out float cos, out float sin);
        Vector2 side = new Vector2(cos, sin) * (width / 2f);
        Vector2 ahead = new Vector2(sin, -cos) * length;
        corners[3] = m_pos.P2f - side;
        corners[2] = m_pos.P2f + side;
        corners[0] = corners[3] + ahead;
        corners[1] = corners[2] + ahead;
    }
}
