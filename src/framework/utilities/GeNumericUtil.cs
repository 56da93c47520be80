namespace Quorvane.Framework;

/// <summary>Scores and play times as the player reads them.</summary>
public static class GeNumericUtil
{
    private const int kMostDigits = 20;
    private const int kGroup = 3;
    private const int kLongestGrouped = kMostDigits + kMostDigits / kGroup;

    private const int kFramesPerSecond = 60;
    private const int kFramesPerMinute = 60 * kFramesPerSecond;
    private const int kFramesPerHour = 60 * kFramesPerMinute;

    /// <summary>
    /// The number in groups of three digits, such as "1 234 567". One with more than <paramref name="digits"/> digits
    /// shows as all nines.
    /// </summary>
    public static string GetGroupingNumber(ulong number, bool fillZero, int digits)
    {
        Span<char> text = stackalloc char[kLongestGrouped];
        return Group(number, fillZero, digits, text).ToString();
    }

    public static VclString GetGroupingNumber(ulong number, VclString result, bool isClearStr, bool fillZero, int digits)
    {
        if (isClearStr) result.Clear();
        Span<char> text = stackalloc char[kLongestGrouped];
        return result.Append(Group(number, fillZero, digits, text));
    }

    /// <summary>Minutes and seconds, such as "02:05", or "02:05.50" with decimals.</summary>
    public static VclString GetFrameToMinStr(int frames, bool hasDecimals, VclString result)
    {
        frames = Math.Max(frames, 0);
        result.Clear();
        AppendTwoDigits(result, frames / kFramesPerMinute).Append(':');
        AppendTwoDigits(result, frames / kFramesPerSecond % 60);
        return hasDecimals
            ? AppendTwoDigits(result.Append('.'), frames % kFramesPerSecond * 100 / kFramesPerSecond)
            : result;
    }

    /// <summary>Hours, minutes and seconds, such as "01h02m03s".</summary>
    public static VclString GetFrameToHourStrWithSymbol(ulong frame, VclString result)
    {
        result.Clear();
        AppendTwoDigits(result, frame / kFramesPerHour).Append('h');
        AppendTwoDigits(result, frame / kFramesPerMinute % 60).Append('m');
        return AppendTwoDigits(result, frame / kFramesPerSecond % 60).Append('s');
    }

    /// <summary>Writes from the right end of <paramref name="text"/> and returns the part that was needed.</summary>
    private static ReadOnlySpan<char> Group(ulong number, bool fillZero, int digits, Span<char> text)
    {
        digits = Math.Clamp(digits, 1, kMostDigits);
        number = Math.Min(number, LargestOf(digits));
        int at = text.Length;
        for (int count = 0; count == 0 || number > 0 || (fillZero && count < digits); count++)
        {
            if (count > 0 && count % kGroup == 0) text[--at] = ' ';
            text[--at] = (char)('0' + number % 10);
            number /= 10;
        }
        return text[at..];
    }

    private static ulong LargestOf(int digits)
    {
        if (digits == kMostDigits) return ulong.MaxValue;
        ulong limit = 1;
        for (int i = 0; i < digits; i++) limit *= 10;
        return limit - 1;
    }

    private static VclString AppendTwoDigits(VclString text, ulong number)
    {
        if (number < 10) text.Append('0');
        return text.Append(number);
    }

    private static VclString AppendTwoDigits(VclString text, int number) => AppendTwoDigits(text, (ulong)number);
}
