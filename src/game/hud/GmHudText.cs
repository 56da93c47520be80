/*
 * Holds the three fonts that HUD components share. Left, Center and Right set the size and queue a
 * text, and DrawAndClear flushes what is still waiting. Components may also flush a font early to
 * give their text its own state, which draws whatever else is queued in it at that moment.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>The fonts of the HUD. Components queue their texts, which are drawn together above everything else.</summary>
public sealed class GmHudText
{
    private const int kLatinCapacity = 128;
    private const int kUnicodeCapacity = 16;

    public static readonly Color4f kFront = Color4f.White;
    public static readonly Color4f kBack = Color4f.Black;
    public static readonly Color4f kNew = Color4f.Cyan;
    public static readonly Color4f kDone = Color4f.FromU32(0xFF30C0FF);

    public GeFont Number { get; } = CmnResource.Instance.CreateSysFontNumber(kLatinCapacity);

    public GeFont Latin { get; } = CmnResource.Instance.CreateSysFont1(kLatinCapacity);

    public GeFontUnicode Unicode { get; } = CmnResource.Instance.CreateSysFontUnicode(kUnicodeCapacity);

    /// <summary>
    /// The state other components rely on: code that turns it off has to turn it on again.
    /// </summary>
    public GmHudText() => Latin.IsProportional = true;

    // A colour without alpha leaves out the text or its shadow.

    public static void Left(GeFont font, ReadOnlySpan<char> text, Vector2 pos, Vector2 size, Color4f color, Color4f back)
    {
        font.Size = size;
        CmnAppearance.DrawStringLeft(font, pos, text, color, back);
    }

    public static void Center(GeFont font, ReadOnlySpan<char> text, Vector2 pos, Vector2 size, Color4f color, Color4f back)
    {
        font.Size = size;
        CmnAppearance.DrawString(font, pos, text, color, back);
    }

    public static void Right(GeFont font, ReadOnlySpan<char> text, Vector2 pos, Vector2 size, Color4f color, Color4f back)
    {
        font.Size = size;
        CmnAppearance.DrawStringRight(font, pos, text, color, back);
    }

    /// <summary>
    /// SetHeight must come first, because the scale is multiplied onto the values it leaves.
    /// </summary>
    public void SetUnicodeHeight(float height, Vector2 scale)
    {
        Unicode.SetHeight(height, 0);
        Unicode.ScaleX *= scale.X;
        Unicode.Height *= scale.Y;
    }

    /// <summary>
    /// The order decides what lies on top where texts overlap: Unicode above Latin, and Latin above
    /// the numbers.
    /// </summary>
    public void DrawAndClear()
    {
        Number.DrawAndClear(VcgBlendMode.kNormal);
        Latin.DrawAndClear(VcgBlendMode.kNormal);
        Unicode.DrawAndClear();
    }
}
