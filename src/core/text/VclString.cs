/*
 * Collects characters in one array that grows but never shrinks, so rebuilding a text allocates
 * nothing once the array is large enough. Set is a Clear followed by an Append, and the Append
 * forms for strings and numbers end in the span form, which reserves room, copies and moves Length
 * on. Spans from AsSpan look into that array, so use them before the text changes again.
 */
using System.Globalization;

namespace Quorvane.Core;

/// <summary>A text that is rebuilt every frame in the same memory.</summary>
public sealed class VclString
{
    private const int kLongestNumber = 40; // digits and sign of the widest integer type

    public VclString(int capacity) => Buffer = new char[Math.Max(capacity, 0)];

    public VclString(string? text, int capacity) : this(capacity) => Append(text);

    /// <summary>The characters; those from <see cref="Length"/> on are left-overs.</summary>
    public char[] Buffer { get; private set; }

    public int Length { get; private set; }

    public static bool IsNullOrEmpty(VclString? text) => text == null || text.Length == 0;

    public void Clear() => Length = 0;

    public VclString Set(string? text)
    {
        Clear();
        return Append(text);
    }

    public VclString Set(VclString? text)
    {
        // Clearing first would set the source's own length to 0 and lose the text.
        if (text == this) return this;
        Clear();
        return Append(text);
    }

    public VclString Set(char character)
    {
        Clear();
        return Append(character);
    }

    public VclString Set<T>(T number) where T : struct, IBinaryInteger<T>
    {
        Clear();
        return Append(number);
    }

    public VclString Append(string? text) => Append(text.AsSpan());

    /// <summary>
    /// Appending a text to itself works: the span keeps its length and its array even when Reserve
    /// replaces the buffer.
    /// </summary>
    public VclString Append(VclString? text) => text == null ? this : Append(text.AsSpan());

    public VclString Append(ReadOnlySpan<char> text)
    {
        Reserve(text.Length);
        text.CopyTo(Buffer.AsSpan(Length));
        Length += text.Length;
        return this;
    }

    public VclString Append(char character)
    {
        Reserve(1);
        Buffer[Length++] = character;
        return this;
    }

    /// <summary>Appends an integer in decimal. The sum of a character and a number is an integer too: cast it.</summary>
    public VclString Append<T>(T number) where T : struct, IBinaryInteger<T>
    {
        Span<char> digits = stackalloc char[kLongestNumber];
        number.TryFormat(digits, out int count, default, CultureInfo.InvariantCulture);
        return Append(digits[..count]);
    }

    /// <summary>
    /// An empty text counts as one line, and a line break at the end starts another.
    /// </summary>
    public int GetLineCount() => 1 + AsSpan().Count('\n');

    public static implicit operator ReadOnlySpan<char>(VclString? text) => text == null ? default : text.AsSpan();

    public ReadOnlySpan<char> AsSpan() => Buffer.AsSpan(0, Length);

    public override string ToString() => new(Buffer, 0, Length);

    private void Reserve(int count)
    {
        if (Length + count <= Buffer.Length) return;
        // Ten characters plus 7 in an array of 16 need 17, which rounds up to 32.
        char[] grown = new char[VclMath.NextPowerOfTwo(Length + count)];
        AsSpan().CopyTo(grown);
        Buffer = grown;
    }
}
