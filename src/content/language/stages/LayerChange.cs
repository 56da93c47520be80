using Quorvane.Framework;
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

    /// <summary>One of <see cref="Game.GmStageTexture"/>.</summary>
    public LayerChange Texture(byte texture)
    {
        m_record.texture = texture;
        return Set(SLVLayerParamOn.kTexture);
    }

    /// <summary>As a part of the stage's own speed.</summary>
    public LayerChange Speed(float? x = null, float? y = null) =>
        Set(ref m_record.speed, x, y, SLVLayerParamOn.kSpeedX, SLVLayerParamOn.kSpeedY);

    public LayerChange ConstantSpeed(float? x = null, float? y = null) =>
        Set(ref m_record.constant_speed, x, y, SLVLayerParamOn.kConstantSpeedX, SLVLayerParamOn.kConstantSpeedY);

    public LayerChange Offset(float? x = null, float? y = null) =>
        Set(ref m_record.offset, x, y, SLVLayerParamOn.kOffsetX, SLVLayerParamOn.kOffsetY);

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

    public LayerChange FadeCubes(float to, float frames) => Act(SLVLayerActionType.kFadeCube, frames, to);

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
