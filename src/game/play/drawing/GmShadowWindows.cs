using Quorvane.App;

namespace Quorvane.Game;

/// <summary>
/// The world's cameras see more than the play-field by the offset of its drop shadow. These are the parts of such a
/// picture to show: the objects where they are, and their shadow where it falls.
/// </summary>
public readonly struct GmShadowWindows
{
    public readonly Vector2 ImageUV1;
    public readonly Vector2 ImageUV2;
    public readonly Vector2 ShadowUV1;
    public readonly Vector2 ShadowUV2;

    public GmShadowWindows(Vector2 offset)
    {
        Vector2 seen = SysScreen.kGameWorldSize + Vector2.Abs(offset);
        Vector2 before = Vector2.Max(offset, Vec2f.Zero) / seen;
        Vector2 after = Vector2.Max(-offset, Vec2f.Zero) / seen;
        Vector2 field = SysScreen.kGameWorldSize / seen;
        (ImageUV1, ImageUV2) = (before, before + field);
        (ShadowUV1, ShadowUV2) = (after, after + field);
    }

    /// <summary>From the play-field, 0 to 1, to the picture.</summary>
    public Vector2 MapToImage(Vector2 uv) => ImageUV1 + (ImageUV2 - ImageUV1) * uv;
}
