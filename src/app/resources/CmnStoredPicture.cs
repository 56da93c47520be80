using Quorvane.Framework;

namespace Quorvane.App;

/// <summary>A loaded picture's place: texture, corners counted from its top, and size in pixels.</summary>
internal readonly record struct CmnStoredPicture(VcgTexture? Texture, Vector2 Uv1, Vector2 Uv2, Vector2 Size);
