using Quorvane.App;
using Quorvane.Framework;

namespace Quorvane.Game;

// Layers scroll over the gradient. One lies over the game, one is seen only through the map's chips.
public sealed partial class GmStage
{
    private const int kLayerNum = (int)GmStageLayerType.kTop + 1;

    private static readonly Color4f kWorldChipColor = new(0.31f, 0.44f, 0.125f, 1f);
    private const float kWorldChipShift = 0.2f; // chips show what lies beside them

    private readonly GmStageLayer[] m_layer = new GmStageLayer[kLayerNum];
    private readonly LayerColor[] m_layer_color = NewLayerColors();
    private readonly LayerColor[] m_layer_color2 = NewLayerColors();

    /// <summary>None for a layer that doesn't exist.</summary>
    public GmStageLayer? GetLayer(GmStageLayerType type) => (uint)type < kLayerNum ? m_layer[(int)type] : null;

    /// <summary>The textures count from the first repeating one of the stage's pictures.</summary>
    public void SetLayerTexture(GmStageLayerType type, int textureIndex) =>
        m_layer[(int)type].Texture = GetDrawEntity(CmnStageResourceType.kLoopHead + textureIndex).m_texture;

    // The first colour is that of the upper edge, the second that of the lower one.

    public void SetLayerColor(GmStageLayerType type, Color4f color) => m_layer_color[(int)type].Color = color;

    public void SetLayerColor2(GmStageLayerType type, Color4f color) => m_layer_color2[(int)type].Color = color;

    public void SetLayerColorType(GmStageLayerType type, GmStageLayerColorType colorType) =>
        m_layer_color[(int)type].Type = colorType;

    public void SetLayerColorType2(GmStageLayerType type, GmStageLayerColorType colorType) =>
        m_layer_color2[(int)type].Type = colorType;

    private void UpdateLayers(float elapsed)
    {
        for (int i = 0; i < m_layer.Length; i++)
        {
            m_layer[i].Color = m_layer_color[i].Mix(BgColorTop, BgColorBottom);
            m_layer[i].Color2 = m_layer_color2[i].Mix(BgColorTop, BgColorBottom);
            m_layer[i].Update(elapsed, ScrollSpeed);
        }
    }

    /// <summary>Chips are windows onto a layer, and onto the play itself where their enemy is gone.</summary>
    private void UpdateMapTextures(VcgRenderTexture? world)
    {
        GmStageLayer layer = m_layer[(int)GmStageLayerType.kMap];
        float used = world?.ResolutionFactor ?? 1f;
        Map.SetTextureInfo(
            new GmStageMapTextureInfo(
                layer.Texture?.Index ?? 0, layer.Blend, Color4f.FromU32(layer.DrawingColor),
                Color4f.FromU32(layer.DrawingColor2), layer.Uv1, layer.Uv2),
            new GmStageMapTextureInfo(
                world?.Texture ?? 0, VcgBlendMode.kNone, kWorldChipColor, kWorldChipColor,
                new Vector2(-kWorldChipShift, 1f - used), new Vector2(used, 1f + kWorldChipShift)));
    }

    private static LayerColor[] NewLayerColors()
    {
        var colors = new LayerColor[kLayerNum];
        Array.Fill(colors, new LayerColor { Color = Color4f.White });
        return colors;
    }

    private struct LayerColor
    {
        public GmStageLayerColorType Type;
        public Color4f Color;

        public readonly Color4f Mix(Color4f top, Color4f bottom) => Type switch
        {
            GmStageLayerColorType.kBgTop => Color4f.Mul(Color, top),
            GmStageLayerColorType.kBgBtm => Color4f.Mul(Color, bottom),
            _ => Color,
        };
    }
}
