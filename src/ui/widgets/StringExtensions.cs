namespace Quorvane.Ui;

public static class StringExtensions
{
    public const char kNewLine = '\n';

    private const string kHexPrefix = "0x";

    public static int GetLineCount(this string text) => 1 + text.AsSpan().Count(kNewLine);

    /// <summary>Empty lines stay.</summary>
    public static string[] SplitByNewLine(this string text) => text.Split(kNewLine);

    /// <summary>Each word begins with a capital and goes on in small letters.</summary>
    public static string CapitalizedString(this string text) => string.Join(' ', text.ToLowerInvariant()
        .Split((char[]?)null)
        .Select(word => word.Length == 0 ? word : char.ToUpperInvariant(word[0]) + word[1..]));

    /// <summary>A decimal number, or a hexadecimal one after "0x". What is no figure counts as 0.</summary>
    public static uint ToUInt32(this string text)
    {
        bool isHex = text.StartsWith(kHexPrefix, StringComparison.Ordinal);
        uint value = 0;
        foreach (char figure in isHex ? text.AsSpan(kHexPrefix.Length) : text)
        {
            bool isFigure = isHex ? char.IsAsciiHexDigit(figure) : char.IsAsciiDigit(figure);
            value = value * (isHex ? 16u : 10u) + (isFigure ? (uint)Convert.ToInt32(figure.ToString(), 16) : 0);
        }
        return value;
    }
}
