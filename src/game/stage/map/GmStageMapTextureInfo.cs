using Quorvane.Framework;

namespace Quorvane.Game;

/// <summary>
/// A picture that chips are windows onto. The colours are those at the top and at the bottom of the play-field, the texture
/// coordinates those of its corners.
/// </summary>
public readonly record struct GmStageMapTextureInfo(
    uint m_texture, VcgBlendMode m_blend, Color4f m_color1, Color4f m_color2, Vector2 m_uv1, Vector2 m_uv2);
