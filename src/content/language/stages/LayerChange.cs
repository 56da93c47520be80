using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>Says what changes about a layer of the background; all else stays. One animation can run with it.</summary>
public sealed class LayerChange
{
    private SLV_LAYER m_record;

    internal LayerChange(byte id) => m_record.id = id;

    internal SLV_LAYER Record => m_record;

    public LayerChange Enable(bool isEnabled = true)
    {
        m_record.enable = isEnabled;
        return Set(SLVLayerParamOn.kEnable);
    }

    public LayerChange Blend(VcgBlendMode blend)
    {
        m_record.blend = (byte)blend;
        return Set(SLVLayerParamOn.kBlend);
    }

    /// <summary>The layer's own colours, above and below; for cubes those of their faces and edges.</summary>
    public LayerChange Colors(Color4f first, Color4f second)
    {
        m_record.color0 = first;
        m_record.color1 = second;
        return Set(SLVLayerParamOn.kColor0 | SLVLayerParamOn.kColor1);
    }

    /// <summary>Where the layer's colours come from.</summary>
    public LayerChange Colors(GmStageLayerColorType first, GmStageLayerColorType second)
    {
        m_record.color_type0 = (byte)first;
        m_record.color_type1 = (byte)second;
        return Set(SLVLayerParamOn.kColorType0 | SLVLayerParamOn.kColorType1);
    }

    /// <summary>Counted among the loops of the stage's art.</summary>
    public LayerChange Texture(byte number)
    {
        m_record.texture = number;
        return Set(SLVLayerParamOn.kTexture);
    }

    public LayerChange Scroll(GmStageLayerScrollType x, GmStageLayerScrollType y)
    {
        m_record.scroll_type_x = (byte)x;
        m_record.scroll_type_y = (byte)y;
        return Set(SLVLayerParamOn.kScrollTypeX | SLVLayerParamOn.kScrollTypeY);
    }

    /// <summary>As a part of the stage's own speed.</summary>
    public LayerChange Speed(float? x = null, float? y = null) =>
        Set(ref m_record.speed, x, y, SLVLayerParamOn.kSpeedX, SLVLayerParamOn.kSpeedY);

    public LayerChange ConstantSpeed(float? x = null, float? y = null) =>
        Set(ref m_record.constant_speed, x, y, SLVLayerParamOn.kConstantSpeedX, SLVLayerParamOn.kConstantSpeedY);

    public LayerChange Amplitude(float? x = null, float? y = null) =>
        Set(ref m_record.amplitude, x, y, SLVLayerParamOn.kAmplitudeX, SLVLayerParamOn.kAmplitudeY);

    public LayerChange Offset(float? x = null, float? y = null) =>
        Set(ref m_record.offset, x, y, SLVLayerParamOn.kOffsetX, SLVLayerParamOn.kOffsetY);

    public LayerChange Bias(float? u = null, float? v = null) =>
        Set(ref m_record.uvBias, u, v, SLVLayerParamOn.kBiasU, SLVLayerParamOn.kBiasV);

    /// <summary>For cubes only.</summary>
    public LayerChange Turn(float degrees)
    {
        m_record.rot_z = degrees;
        return Set(SLVLayerParamOn.kRotZ);
    }

    /// <summary>How long changes of cubes take.</summary>
    public LayerChange Over(float frames)
    {
        m_record.work0 = frames;
        return this;
    }

    // Animations

    public LayerChange Fade(float to, float frames) => Act(SLVLayerActionType.kFade, frames, to);

    public LayerChange FadeIn(float frames) => Act(SLVLayerActionType.kFadeIn, frames);

    public LayerChange FadeOut(float frames) => Act(SLVLayerActionType.kFadeOut, frames);

    public LayerChange Open(float frames, bool isVertical = true) =>
        Act(isVertical ? SLVLayerActionType.kOpenV : SLVLayerActionType.kOpenH, frames);

    public LayerChange Close(float frames, bool isVertical = true) =>
        Act(isVertical ? SLVLayerActionType.kCloseV : SLVLayerActionType.kCloseH, frames);

    public LayerChange Rotate(float toDegrees, float frames, Vector2 pivot) =>
        Act(SLVLayerActionType.kRotate, frames, toDegrees, pivot.X, pivot.Y);

    public LayerChange Slide(float u, float v, float frames) => Act(SLVLayerActionType.kUVBias, frames, u, v);

    public LayerChange FadeCubes(float to, float frames) => Act(SLVLayerActionType.kFadeCube, frames, to);

    public LayerChange FadeSurfaces(float to, float frames) => Act(SLVLayerActionType.kFadeSurface, frames, to);

    public LayerChange Hold() => Act(SLVLayerActionType.kResetAction, 0f);

    private LayerChange Act(SLVLayerActionType type, float frames, float work1 = 0f, float work2 = 0f, float work3 = 0f)
    {
        m_record.layer_action_type = type;
        (m_record.work0, m_record.work1, m_record.work2, m_record.work3) = (frames, work1, work2, work3);
        return this;
    }

    private LayerChange Set(ref Vector2 field, float? x, float? y, SLVLayerParamOn flagX, SLVLayerParamOn flagY)
    {
        field = new Vector2(x ?? 0f, y ?? 0f);
        return Set((x == null ? 0 : flagX) | (y == null ? 0 : flagY));
    }

    private LayerChange Set(SLVLayerParamOn flag)
    {
        m_record.flag |= flag;
        return this;
    }
}
