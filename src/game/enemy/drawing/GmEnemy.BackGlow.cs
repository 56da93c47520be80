/*
 * Draws the additive light quads behind an enemy. PresetDrawBackGlow writes blend, texture and
 * program into the shared VcgDraw state, so it has to run before DrawBackGlow, which sets none of
 * these. DrawBackGlow then derives size, alpha, position and angle from the enemy's own scale,
 * colours and rotation, and issues one or two quads through the static overload. ResetBackGlow
 * puts the tunable values back to their defaults.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>The light behind an enemy: one or two layers of rays that breathe, or beat with the music.</summary>
public partial class GmEnemy
{
    private const float kGlowPulse = 1073f; // angle per frame
    private const float kGlowGrowth = 4f;
    private const float kGlowGrowthOnBeat = 14f;
    private const float kGlowMargin = 8f;
    private const float kGlowOfBody = 1.2f;
    private const float kSaturationOnBeat = 0.5f;
    /// <summary>
    /// 30 degrees, so the rays of the second layer don't lie on those of the first.
    /// </summary>
    private const int kSecondLayerAngle = VclMath.kAngle360 / 12;

    /// <summary>
    /// These four must be assigned before the first draw; the L pair replaces the plain pair at the
    /// highest graphics quality.
    /// </summary>
    private static StgDrawEntity s_back_glow_draw_entity_1 = null!;
    private static StgDrawEntity s_back_glow_draw_entity_2 = null!;
    private static StgDrawEntity s_back_glow_draw_entity_1L = null!;
    private static StgDrawEntity s_back_glow_draw_entity_2L = null!;

    /// <summary>Before scaling; without width it follows from the body.</summary>
    public Vector2 BackGlowSize;

    /// <summary>Turns and scales with the enemy.</summary>
    public Vector2 BackGlowOffsetPos;

    /// <summary>
    /// A factor on the final alpha; at zero or below nothing is drawn.
    /// </summary>
    public float BackGlowAlpha;

    /// <summary>Beyond the enemy's own rotation.</summary>
    public int BackGlowAngle;

    public int BackGlowAngleVel;

    /// <summary>Also when the graphics leave out the others.</summary>
    public bool AlwaysDrawBackGlow;

    private bool IsDrawnMono => IsMono && DrawingPriority > GmEmyDrawingPriority.kHighest;

    public override bool PresetDrawBackGlow()
    {
        VcgDraw.Blend = VcgBlendMode.kAdd;
        VcgDraw.Texture = s_back_glow_draw_entity_1.m_texture_index;
        // The first quad after a change of state must not join the batch before it; the overload
        // that draws sets this again after each quad.
        VcgDraw.ForceAppend = false;
        // Mono wins over the beat. A beat rate of 0.5 gives a saturation of 1.25, a rate of 1
        // gives 1.5.
        if (IsDrawnMono) SysMonochromeController.Instance.Apply();
        else if (s_beat_timer_rate > 0f) VcgShaderHelper.SetSaturation(1f + kSaturationOnBeat * s_beat_timer_rate);
        else VcgDraw.Program = VcgShaderProgram.kTexture0;
        return true;
    }

    public override void DrawBackGlow()
    {
        if (HasAttr(Attribute.kNotDraw) || IsDead || !HasFlag(GmEmySpecFlag.kMask_DispBackGlow) || BackGlowAlpha <= 0f) return;
        // The cosine is moved from -1..1 to 0..1, so that growth never shrinks the glow below its
        // margin.
        float pulse = s_enable_music_beat ? s_beat_timer_rate : 0.5f * VclMath.Cos((int)(kGlowPulse * m_time)) + 0.5f;
        float growth = (s_enable_music_beat ? kGlowGrowthOnBeat : kGlowGrowth) * pulse;
        Vector2 size = CalcBackGlowSize() + new Vector2(growth + kGlowMargin);
        // Alpha breathes between 75% and 100% of its full value, then is clamped because
        // BackGlowAlpha may exceed 1.
        float alpha = VclMath.Clamp((0.25f * pulse + 0.75f) * m_sub_color.a * BackGlowAlpha, 0f, 1f);
        uint color = new Color4f(m_color, alpha).ToU32();
        Point3f pos = CalcBackGlowPos();
        int angle = BackGlowAngle + m_rotation;

        bool isFine = ApMain.Instance.GraphicsQuality == ApGraphicsQuality.kHighest;
        bool isFineFirst = isFine && !HasFlag(GmEmySpecFlag.kDispBackGlow1);
        DrawBackGlow(isFineFirst ? s_back_glow_draw_entity_1L : s_back_glow_draw_entity_1, pos, size, angle, color);
        if (!HasFlag(GmEmySpecFlag.kDispBackGlow2 | GmEmySpecFlag.kDispBackGlow2L)) return;
        // An enemy with kDispBackGlow2 keeps the plain picture even at the highest quality.
        bool isFineSecond = isFine && !HasFlag(GmEmySpecFlag.kDispBackGlow2);
        DrawBackGlow(
            isFineSecond ? s_back_glow_draw_entity_2L : s_back_glow_draw_entity_2, pos, size, angle + kSecondLayerAngle, color);
    }

    private static void DrawBackGlow(StgDrawEntity entity, Point3f pos, Vector2 size, int angle, uint color)
    {
        // Draw takes a scale, not a size: a glow of 128 with an inverse width of 1/64 is drawn at
        // 2. Both axes use the inverse of the width.
        entity.Draw(pos, size * entity.m_size_inv.X, angle, color);
        VcgDraw.ForceAppend = true; // all glows share a texture
    }

    private Vector2 CalcBackGlowSize()
    {
        // X alone decides, so a size with only Y set is ignored.
        if (BackGlowSize.X > 0f) return BackGlowSize * m_scale;
        Vector2 body = m_draw_entity!.m_size * m_scale;
        // The longer side counts for both axes: a body of 40 by 60 gets a glow of 72 by 72.
        return new Vector2(kGlowOfBody * MathF.Max(body.X, body.Y));
    }

    private Point3f CalcBackGlowPos()
    {
        if (BackGlowOffsetPos.IsZero()) return m_draw_pos;
        Vector2 offset = BackGlowOffsetPos * m_scale;
        VclMath.CosSin(m_rotation, out float cos, out float sin);
        // An ordinary rotation about the enemy: at 90 degrees an offset of (10, 0) becomes (0,
        // 10). Depth stays that of the body.
        return new Point3f(
            m_draw_pos.x + cos * offset.X - sin * offset.Y, m_draw_pos.y + sin * offset.X + cos * offset.Y, m_draw_pos.z);
    }

    private void ResetBackGlow()
    {
        BackGlowSize = Vec2f.Zero;
        BackGlowOffsetPos = Vec2f.Zero;
        // One, not zero, since zero would hide the glow.
        BackGlowAlpha = 1f;
        BackGlowAngle = 0;
        BackGlowAngleVel = 0;
    }
}
