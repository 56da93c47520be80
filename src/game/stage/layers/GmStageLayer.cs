/*
 * Keeps the state of one textured layer and draws it as a whole rectangle or as two wings. Update
 * moves the running actions and the scroll, then works out the texture coordinates and the two
 * packed colours. Draw only reads these, so a change shows after the next Update. Most animation
 * methods just put an action on the alpha, the angle or m_left_top, and Update carries it on.
 * Which axis of m_left_top is off zero decides how Draw splits the rectangle.
 */
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// A repeating texture over the whole play-field, one texel to a unit. It scrolls with the stage, fades, turns, and opens
/// and closes like a door with two wings.
/// </summary>
public sealed class GmStageLayer
{
    // The wings are out of sight before they stop.
    private const float kOpenX = -210f;
    /// <summary>
    /// Both targets have to lie beyond minus half the field, or IsOpen would stay false and an
    /// opened layer would never switch itself off.
    /// </summary>
    private const float kOpenY = -334f;

    private readonly VclActionFloat m_alpha = new(1f);
    private readonly VclActionVec2f m_left_top = new(); // how far the wings stand apart; 0 is closed
    private readonly VclActionInt m_angle = new();
    private readonly VclActionVec2f m_uv_bias = new();
    private readonly GmStageActions m_actions = new(4);
    /// <summary>
    /// Held apart from m_actions, so that a running widening neither makes IsFilling false nor
    /// delays the switching off of an open layer.
    /// </summary>
    private VclAction? m_action_uv_bias;
    private Vector2 m_scroll;
    private Vector2 m_pivot; // from the middle of a wing

    public bool Enable { get; set; }

    public VcgBlendMode Blend { get; set; } = VcgBlendMode.kNormal;

    /// <summary>At the upper edge.</summary>
    public Color4f Color { get; set; } = Color4f.White;

    /// <summary>At the lower edge.</summary>
    public Color4f Color2 { get; set; } = Color4f.White;

    public float Alpha
    {
        get => m_alpha.F;
        set => m_alpha.F = value;
    }

    public VcgTexture? Texture { get; set; }

    /// <summary>As a part of the stage's own speed.</summary>
    public Vector2 Speed { get; set; }

    /// <summary>
    /// Added for each unit of elapsed even while the stage stands still.
    /// </summary>
    public Vector2 ConstantSpeed { get; set; }

    /// <summary>Of the sine scroll.</summary>
    public Vector2 Amplitude { get; set; }

    /// <summary>
    /// In texels, added before the division by the texture size.
    /// </summary>
    public Vector2 Offset { get; set; }

    public GmStageLayerScrollType ScrollTypeX { get; set; }

    public GmStageLayerScrollType ScrollTypeY { get; set; }

    /// <summary>Widens the shown part of the texture on each side.</summary>
    public Vector2 UVBias
    {
        get => m_uv_bias.V;
        set => m_uv_bias.V = value;
    }

    // What shows in this frame

    public Vector2 Uv1 { get; private set; }

    public Vector2 Uv2 { get; private set; }

    public uint DrawingColor { get; private set; }

    public uint DrawingColor2 { get; private set; }

    /// <summary>
    /// The left wing is half a field wide and its inner edge lies at WorldCenterX + m_left_top.X,
    /// so an upright wing is outside once that sum is below 0. The upper wing follows the same rule
    /// in Y.
    /// </summary>
    private bool IsOpen => m_left_top.X < -StgEnvironment.WorldCenterX || m_left_top.Y < -StgEnvironment.WorldCenterY;

    public void Update(float elapsed, float scrollSpeed)
    {
        if (!Enable) return;
        m_actions.Update(elapsed);
        if (m_action_uv_bias?.Update(elapsed) == true) VclAction.SafeClear(ref m_action_uv_bias);
        // With elapsed 1, scrollSpeed 2, Speed.Y 0.5 and ConstantSpeed.Y 1 the scroll grows by 2
        // in Y.
        m_scroll += elapsed * (scrollSpeed * Speed + ConstantSpeed);
        // The wings stay apart after this. Setting Enable alone would be undone here in the next
        // Update; FadeIn and the Close methods show the layer again because they close it through
        // Reset.
        if (m_actions.Count == 0 && IsOpen) Enable = false;
        // Without a texture there is no size to divide by. The colours of a layer that never had
        // one are still 0, so Draw returns early.
        if (Texture == null) return;
        DrawingColor = Color with { a = Color.a * Alpha };
        DrawingColor2 = Color2 with { a = Color2.a * Alpha };
        UpdateUv(Texture.Size);
    }

    public void Draw()
    {
        if (!Enable || IsOpen) return;
        if (ColorU32.AlphaU8(DrawingColor) == 0 && ColorU32.AlphaU8(DrawingColor2) == 0) return;
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Blend = Blend;
        VcgDraw.Texture = Texture!.Index;
        VcgDraw.ForceAppend = false;
        // Should both axes be off zero, only the sideways opening shows.
        if (m_left_top.X != 0f) DrawSideWings();
        else if (m_left_top.Y != 0f) DrawUpperAndLowerWing();
        else DrawPart(StgEnvironment.WorldCenter, StgEnvironment.WorldSize, m_angle.I, m_pivot, Uv1, Uv2);
    }

    /// <summary>Whether nothing behind it can be seen.</summary>
    public bool IsFilling() => Enable && m_actions.Count == 0 &&
        (Blend == VcgBlendMode.kNone || (Blend == VcgBlendMode.kNormal && IsOpaque()));

    /// <summary>
    /// Not the opposite of IsFilling: both are false for a disabled layer, and for an opaque one
    /// while an action runs.
    /// </summary>
    public bool IsTransparent() => Enable && Blend != VcgBlendMode.kNone && !IsOpaque();

    // Animations, in frames

    public void Fade(float alpha, float duration)
    {
        // Wakes a disabled layer, even when the target is 0.
        Enable = true;
        if (duration <= 0f) Alpha = alpha;
        else m_actions.Add(VclAction.ActionToFloat(m_alpha, alpha, duration));
    }

    public void FadeIn(float duration)
    {
        Reset();
        // Has to follow Reset, which sets the alpha to 1.
        Alpha = 0f;
        Fade(1f, duration);
    }

    /// <summary>
    /// Unlike Fade it leaves a disabled layer alone. Reaching 0 does not clear Enable; Draw skips
    /// the layer because both packed alphas are 0.
    /// </summary>
    public void FadeOut(float duration)
    {
        if (Enable) m_actions.Add(VclAction.ActionToFloat(m_alpha, 0f, duration));
    }

    /// <summary>The wings go left and right.</summary>
    public void OpenVertically(float duration) => Open(m_left_top.XObj, kOpenX, duration);

    /// <summary>The wings go up and down.</summary>
    public void OpenHorizontally(float duration) => Open(m_left_top.YObj, kOpenY, duration);

    public void CloseVertically(float duration) => Close(m_left_top.XObj, kOpenX, duration);

    public void CloseHorizontally(float duration) => Close(m_left_top.YObj, kOpenY, duration);

    /// <summary>Always begins upright.</summary>
    public void RotateTo(int angle, Vector2 pivot, float duration)
    {
        Enable = true;
        m_angle.I = 0;
        // Stays in force after the turn has ended, until Reset or the next turn.
        m_pivot = pivot;
        m_actions.Add(VclAction.ActionToInt(m_angle, angle, duration));
    }

    public void UVBiasAction(Vector2 bias, float duration)
    {
        // Dropped before either branch, or the old action would go on writing over the new bias in
        // the next Update.
        VclAction.SafeClear(ref m_action_uv_bias);
        if (duration <= 0f)
        {
            UVBias = bias;
            return;
        }
        m_action_uv_bias = VclAction.ActionToVec2f(m_uv_bias, bias, duration);
        m_action_uv_bias.TimingMode = VclActionTimingMode.kEaseOut;
    }

    /// <summary>Closed, upright and visible; what runs goes on.</summary>
    public void Reset()
    {
        // The scroll goes back as well, so the texture jumps to its Offset. UVBias, the colours
        // and Enable keep their values.
        m_scroll = m_pivot = m_left_top.V = Vec2f.Zero;
        m_angle.I = 0;
        Alpha = 1f;
    }

    public void ResetActions()
    {
        m_actions.Clear();
        VclAction.SafeClear(ref m_action_uv_bias);
    }

    public void TearDown() => ResetActions();

    private void Open(VclActionFloat side, float to, float duration)
    {
        if (!Enable) return;
        // Clears the other axis too, so that a leftover there cannot make Draw choose the wrong
        // pair of wings.
        m_left_top.V = Vec2f.Zero;
        m_actions.Add(VclAction.ActionToFloat(side, to, duration));
    }

    private void Close(VclActionFloat side, float from, float duration)
    {
        Reset();
        Enable = true;
        // Has to come after Reset, which sets both axes to 0; the action then brings this one from
        // its open place back to 0.
        side.F = from;
        m_actions.Add(VclAction.ActionToFloat(side, 0f, duration));
    }

    /// <summary>
    /// Tests the packed colours of the last Update, not Color and Alpha as they are now.
    /// </summary>
    private bool IsOpaque() =>
        ColorU32.AlphaU8(DrawingColor) == byte.MaxValue && ColorU32.AlphaU8(DrawingColor2) == byte.MaxValue;

    /// <summary>
    /// Y subtracts the scroll, so the picture moves down as it grows. Only the fraction is kept,
    /// since whole repeats look alike: a scroll of 320 on a texture 256 wide gives 1.25 and leaves
    /// 0.25.
    /// </summary>
    private void UpdateUv(Vector2 size)
    {
        float x = (Offset.X + CalcScroll(ScrollTypeX, m_scroll.X, Amplitude.X)) / size.X;
        float y = (Offset.Y - CalcScroll(ScrollTypeY, m_scroll.Y, Amplitude.Y)) / size.Y;
        var place = new Vector2(x - MathF.Truncate(x), y - MathF.Truncate(y));
        Uv1 = place - UVBias;
        Uv2 = place + StgEnvironment.WorldSize / size + UVBias;
    }

    /// <summary>
    /// For the sine the scroll is an angle, cut to a whole number, and the amplitude is in texels.
    /// The plain scroll ignores the amplitude.
    /// </summary>
    private static float CalcScroll(GmStageLayerScrollType type, float scroll, float amplitude) =>
        type == GmStageLayerScrollType.kSin ? VclMath.Sin((int)scroll) * amplitude : scroll;

    private void DrawSideWings()
    {
        Vector2 center = StgEnvironment.WorldCenter;
        var size = new Vector2(center.X, StgEnvironment.WorldSizeH);
        float seam = (Uv1.X + Uv2.X) / 2f;
        // With a center.X of 100 and m_left_top.X at -20 this is 70: the wings have their middles
        // at 30 and 170, cover -20 to 80 and 120 to 220, and leave a gap of 40.
        float way = center.X / 2f - m_left_top.X;
        DrawPart(center with { X = center.X - way }, size, m_angle.I, m_pivot, Uv1, Uv2 with { X = seam });
        DrawPart(
            center with { X = center.X + way }, size, m_angle.I, m_pivot with { Y = -m_pivot.Y }, Uv1 with { X = seam }, Uv2);
    }

    private void DrawUpperAndLowerWing()
    {
        Vector2 center = StgEnvironment.WorldCenter;
        var size = new Vector2(StgEnvironment.WorldSizeW, center.Y);
        // Each wing keeps its own half of the picture up to the seam, so the picture parts with
        // the wings instead of sliding under them.
        float seam = (Uv1.Y + Uv2.Y) / 2f;
        float way = center.Y / 2f - m_left_top.Y;
        DrawPart(center with { Y = center.Y - way }, size, m_angle.I, m_pivot, Uv1, Uv2 with { Y = seam });
        DrawPart(
            center with { Y = center.Y + way }, size, -m_angle.I, m_pivot with { X = -m_pivot.X }, Uv1 with { Y = seam }, Uv2);
    }

    private void DrawPart(Vector2 center, Vector2 size, int angle, Vector2 pivot, Vector2 uv1, Vector2 uv2)
    {
        // Array4 is a shared work array: it has to be used up before anything else fills it, here
        // by the very next call.
        VcgVertexUtil.CalcRectVerticesAO(center, size, angle, pivot, VclVec2fWork.Array4);
        VcgDrawUtil.DrawRectVertex2dTex1Color2(
            VclVec2fWork.Array4, GmStageDefinition.kDepth_Layer, DrawingColor, DrawingColor2, uv1, uv2);
    }
}
