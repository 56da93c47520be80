/*
 * Turns percentages and times into text in a buffer that the caller passes in. Each string method
 * gets the whole number and its fraction as two integers from a Decimal method, which leaves the
 * cutting to Split, and then appends them, padded with zeros where the width should hold. The
 * Decimal methods also serve callers that want the two numbers themselves.
 */
namespace Quorvane.Ui;

// Numbers as the HUD and the results show them: never rounded up, always with a full stop. Each text replaces what the
// caller's buffer held, so that a value may change in every frame without making garbage.
public sealed partial class CmnAppearance
{
    private const int kSecondsPerMinute = 60;
    private const int kSecondsMax = 9999;

    /// <summary>"012.3%"</summary>
    public static VclString GetScoreMultiRateString(float percent, VclString out_str)
    {
        GetScoreMultiRateDecimal(percent, out int number, out int tenths);
        return AppendPadded(out_str.Set(""), number, 3).Append('.').Append(tenths).Append('%');
    }

    public static void GetScoreMultiRateDecimal(float percent, out int number, out int decimal_number) =>
        Split(percent, 10, out number, out decimal_number);

    /// <summary>"12.3%"</summary>
    public static VclString GetDestructionRateString(float percent, VclString out_str)
    {
        GetDestructionRateDecimal(percent, out int number, out int tenths);
        return out_str.Set(number).Append('.').Append(tenths).Append('%');
    }

    public static void GetDestructionRateDecimal(float percent, out int number, out int decimal_number) =>
        Split(percent, 10, out number, out decimal_number);

    /// <summary>Seconds and hundredths: 012"34</summary>
    public static VclString GetElapsedGameTimeString(float time_sec, VclString out_str)
    {
        GetElapsedGameTimeDecimal(time_sec, out int seconds, out int hundredths);
        // The hundredths are capped too, so that a longer time stands still at 9999"99 instead of
        // counting on behind the mark.
        if (seconds > kSecondsMax) (seconds, hundredths) = (kSecondsMax, 99);
        return AppendPadded(AppendPadded(out_str.Set(""), seconds, 3).Append('"'), hundredths, 2);
    }

    /// <summary>Minutes, seconds and hundredths: 2'05"37</summary>
    public static VclString GetElapsedGameTimeStringWithMinutes(float time_sec, VclString out_str)
    {
        GetElapsedGameTimeDecimal(time_sec, out int seconds, out int hundredths);
        out_str.Set(seconds / kSecondsPerMinute).Append('\'');
        return AppendPadded(AppendPadded(out_str, seconds % kSecondsPerMinute, 2).Append('"'), hundredths, 2);
    }

    public static void GetElapsedGameTimeDecimal(float time_sec, out int number, out int decimal_number) =>
        Split(time_sec, 100, out number, out decimal_number);

    /// <summary>
    /// Both casts cut off: 12.39 in 10 parts gives 12 and 3, and in 100 parts a fraction of 0.5
    /// gives 50. Meant for zero and above.
    /// </summary>
    private static void Split(float value, float parts, out int whole, out int part)
    {
        whole = (int)value;
        part = (int)((value - whole) * parts);
    }

    /// <summary>
    /// Takes 2 or 3 digits: 7 becomes 07 or 007, and 42 becomes 42 or 042. A longer number is
    /// written in full, not cut.
    /// </summary>
    private static VclString AppendPadded(VclString text, int number, int digits)
    {
        if (digits > 2 && number < 100) text.Append('0');
        if (number < 10) text.Append('0');
        return text.Append(number);
    }
}
