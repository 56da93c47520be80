using System.Globalization;

namespace Quorvane.Framework;

/// <summary>Numbers as texts, made once and kept, so that a score on the screen makes no garbage.</summary>
public static class GeStringBuf
{
    private const int kReadyCount = 9999;
    private const int kMostKept = 65536; // a score that counts up for hours must not fill the memory

    private static readonly string[] s_ready = MakeReady();
    private static readonly Dictionary<uint, string> s_kept = [];

    public static string UIntToString(int number) =>
        number >= 0 ? UIntToString((uint)number) : number.ToString(CultureInfo.InvariantCulture);

    public static string UIntToString(uint number)
    {
        if (number < kReadyCount) return s_ready[number];
        if (s_kept.TryGetValue(number, out string? text)) return text;
        if (s_kept.Count >= kMostKept) s_kept.Clear();
        return s_kept[number] = ToText(number);
    }

    private static string[] MakeReady()
    {
        var texts = new string[kReadyCount];
        for (uint i = 0; i < kReadyCount; i++) texts[i] = ToText(i);
        return texts;
    }

    private static string ToText(uint number) => number.ToString(CultureInfo.InvariantCulture);
}
