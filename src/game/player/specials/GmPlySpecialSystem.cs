/*
 * Holds static state and drawing helpers that the special weapons have in common. Setup has to run
 * before anything is drawn, and TearDown lets go of the draw entity it fetched. ResetHexMask
 * starts a wave of hexagons, which Update then widens frame by frame until it reaches its last
 * radius and ends the mask. DrawTime and DrawNumberLine draw the two parts of the clock at offsets
 * from the same position, and DrawTime stretches its figures on the beat that Update has read.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>What the special weapons share: the wave of hexagons of a use, and the clock beside one that runs.</summary>
public static class GmPlySpecialSystem
{
    private const uint kLineNumberColor = 0xFFF0D333;
    private const float kFirstMaskRadius = 10f;
    private const float kMaskSpeed = 6f;
    /// <summary>
    /// The wave grows from 10 to 70 by 6 a frame, so it lasts ten updates with an elapsed of 1.
    /// </summary>
    private const float kLastMaskRadius = 70f;
    private const uint kPulse = 64; // the figures stretch on the beat, and at least so often

    // By level
    public static readonly GmPlySpecialType[] kSupportingSpecial =
        [GmPlySpecialType.kBlade, GmPlySpecialType.kDecoy, GmPlySpecialType.kBarrier];
    /// <summary>
    /// Between them the two lists hold each of the six types once. Each has three entries, so an
    /// index must lie within 0 to 2.
    /// </summary>
    public static readonly GmPlySpecialType[] kOffensiveSpecial =
        [GmPlySpecialType.kHomingLaser, GmPlySpecialType.kHyper, GmPlySpecialType.kTime];

    /// <summary>
    /// Taken from the colour of the line, so that figures and line stay alike.
    /// </summary>
    private static readonly Color4f kFontColor = Color4f.FromU32(kLineNumberColor);
    private static readonly Color4f kFontColorShadow = new(0f, 0f, 0.37f, 1f);
    private static readonly Vector2 kFontSize = new(8f, 12f);
    private static readonly Vector2 kTimeOffset = new(22f, 25f);
    /// <summary>
    /// Puts the line at x 29, between the first digit at 22 and the second at 30. It has to move
    /// along if kTimeOffset or the font width changes.
    /// </summary>
    private static readonly Vector2 kLineOffset = new(29f, 25f);
    private static readonly Vector2[] kShadowOffsets = [new(1f, 0f), new(-1f, 0f), new(0f, 1f), new(0f, -1f)];

    private static StgDrawEntity? s_draw_entity_line;
    private static bool s_use_hex_mask;
    private static Vector2 s_hex_mask_center;
    private static float s_hex_mask_radius;
    private static bool s_is_music_beat;

    public static bool IsPlayReadySE { get; set; } = true;

    public static void Setup()
    {
        s_draw_entity_line = CmnResource.Instance.GetGameCmnDrawEntity(CmnGameCmnResourceType.kSpNumLine, isFromPool: true);
        // Static fields outlive a play, so a wave that was cut off must not go on in the next one.
        s_use_hex_mask = false;
        IsPlayReadySE = true;
    }

    public static void TearDown() => StgDrawEntity.SafeTearDown(ref s_draw_entity_line);

    public static void Update(float elapsed)
    {
        // Read once here, before the early return, so that clocks drawn until the next update
        // agree on the beat even when no wave runs.
        s_is_music_beat = Music.IsOddBeatSafe;
        if (!s_use_hex_mask) return;
        GeHexMask mask = GmWorld.Instance.HexMaskSub;
        s_hex_mask_radius += kMaskSpeed * elapsed;
        mask.SetDrawRangeCircle(s_hex_mask_center, s_hex_mask_radius);
        // The last, widest circle is still set before the mask ends.
        if (s_hex_mask_radius < kLastMaskRadius) return;
        s_use_hex_mask = false;
        mask.End();
    }

    /// <summary>The wave begins anew around a place, and leaves the ship itself out.</summary>
    public static void ResetHexMask(Vector2 center)
    {
        // A wave that is still running is simply taken over: centre and radius start again.
        s_use_hex_mask = true;
        s_hex_mask_center = center;
        s_hex_mask_radius = kFirstMaskRadius;
        GeHexMask mask = GmPlyWeaponVfx.ResetHexMask();
        mask.SetDrawRangeCircle(center, s_hex_mask_radius);
        mask.SetHexStateToDone();
    }

    /// <summary>Stands for the decimal point too.</summary>
    public static void DrawNumberLine(Vector2 pos)
    {
        s_draw_entity_line!.PresetDraw(VcgBlendMode.kNormal);
        s_draw_entity_line.Draw(pos + kLineOffset, 0f, 0.5f, 0, kLineNumberColor);
    }

    /// <summary>A second and three more digits.</summary>
    public static void DrawTime(Vector2 pos, float sec, uint counter)
    {
        Span<char> digits = stackalloc char[4];
        // There is room for one digit before the point, so sec must be at least 0 and below 10.
        digits[0] = (char)('0' + (int)sec);
        float rest = sec - (int)sec;
        for (int i = 1; i < digits.Length; i++)
        {
            // Digits are cut off, not rounded. For 3.25 the rest grows to 2.5, 25 and 250, whose
            // last whole digits 2, 5 and 0 give 3250.
            rest *= 10f;
            digits[i] = (char)('0' + (int)rest % 10);
        }
        GeFont font = GmWorld.Instance.FontLayer1;
        // Without a beat, the figures stretch at one count in 64, when the remainder is 32.
        bool isStretched = counter % kPulse == kPulse / 2 || s_is_music_beat;
        font.Angle = 0;
        // Only the height doubles, from 12 to 24; Cat steps by the width, so the digits stay in
        // their places.
        font.Size = isStretched ? kFontSize with { Y = 2f * kFontSize.Y } : kFontSize;
        font.Color = kFontColorShadow;
        // The shadow goes first, one unit to each of four sides, so that the coloured figures lie
        // on top of their outline.
        foreach (Vector2 offset in kShadowOffsets) Cat(font, pos + kTimeOffset + offset, digits);
        font.Color = kFontColor;
        Cat(font, pos + kTimeOffset, digits);
    }

    private static void Cat(GeFont font, Vector2 pos, ReadOnlySpan<char> digits)
    {
        for (int i = 0; i < digits.Length; i++) font.Cat(pos + new Vector2(i * kFontSize.X, 0f), digits[i]);
    }
}
