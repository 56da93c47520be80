using Quorvane.Framework;

namespace Quorvane.App;

/// <summary>
/// A loaded picture's place: texture, corners counted from its top, size in pixels, and the share of both sides, around the
/// middle, outside which it is clear.
/// </summary>
internal readonly record struct CmnStoredPicture(VcgTexture? Texture, Vector2 Uv1, Vector2 Uv2, Vector2 Size, Vector2 Ink);
