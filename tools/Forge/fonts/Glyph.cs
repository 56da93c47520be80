namespace Quorvane.Forge;

/// <summary>One letter: its rectangle on the page, where the rectangle stands in the line, and the way to the next letter, in pixels.</summary>
internal readonly record struct Glyph(int Letter, int X, int Y, int Width, int Height, int OffsetX, int OffsetY, int Advance);
