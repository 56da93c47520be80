using System.Globalization;
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>
/// A number of a bullet script: a plain one, or a text that is worked out while the script runs, like
/// "1.4 + 0.8 * $rank". It may name $rand (0 to 1), $rank, $repeat (passes that the innermost repeat around the step has
/// done), $aim and $dir (degrees), $speed, and the variables v0 to v15 and g0 to g19.
/// </summary>
public readonly record struct Expression(string Text)
{
    public static implicit operator Expression(float number) =>
        new(number.ToString("0.######", CultureInfo.InvariantCulture));

    public static implicit operator Expression(string text) => new(text);

    public static Expression operator +(Expression a, Expression b) => new($"{a.Text}+{b.AsOperand}");

    public static Expression operator -(Expression a, Expression b) => new($"{a.Text}-{b.AsOperand}");

    public static Expression operator *(Expression a, Expression b) => new($"{a.AsOperand}*{b.AsOperand}");

    private string AsOperand => Text.AsSpan().ContainsAny("+-*/") && !BLAValueParser.IsEnclosed(Text) ? $"({Text})" : Text;
}
