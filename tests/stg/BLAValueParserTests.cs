/*
 * Checks the parser that turns a formula into nodes and the evaluation of those nodes. Nodes stand
 * in postfix order, operands before their operator, with ~ for a leading minus. Parse gives such a
 * list, or null for a broken text, and GetNumber works it out on a stack with values asked from an
 * IBLASpecialValue. The lists are therefore tested by their order, their length and their result.
 */
using System.Globalization;
using Quorvane.Stg;

namespace Quorvane.Tests.Stg;

public class BLAValueParserTests
{
    private static readonly string[] s_globals = ["stage", "both"];
    private static readonly string[] s_variables = ["x", "both"];

    [Theory]
    [InlineData("a-b-c", "a b - c -")] // equals go from left to right
    [InlineData("a-b*c", "a b c * -")]
    [InlineData("-a*b", "a ~ b *")]
    [InlineData("a*-b", "a b ~ *")]
    [InlineData("a/(b+c)/d", "a b c + / d /")]
    [InlineData("(a+b)*(c-d)", "a b + c d - *")]
    [InlineData("+a - -b", "a b ~ -")]
    public void OperatorsBindAsInSchool(string text, string expected)
    {
        string[] names = ["a", "b", "c", "d"];
        // The last argument is false here, so the nodes stay as written; with true, constant parts
        // are merged. A leading plus leaves no node behind.
        BLAValue value = BLAValueParser.Parse(text, [], names, false)!;
        Assert.Equal(expected, string.Join(' ', value.nodes.Select(
            node => node.type == NodeType.kOperator ? node.operator_ch.ToString() : names[node.var_id])));
    }

    /// <summary>
    /// "(1 + 2) * x" becomes 3, x and *, so three nodes, and x is 10. "x * 2 * 3" keeps five,
    /// because from left to right each product contains x and nothing constant is left to merge.
    /// </summary>
    [Theory]
    [InlineData("2*-3", 1, -6f)]
    [InlineData("1 / 3 * 3", 1, 1f)]
    [InlineData("(1 + 2) * x", 3, 30f)]
    [InlineData("x * 2 * 3", 5, 60f)]
    [InlineData("both", 1, 7f)] // the global one wins
    [InlineData("$dir + $aim * $speed", 5, 203f)]
    [InlineData("((4))", 1, 0f)] // only one pair goes: the rest is no number
    [InlineData("nonsense", 1, 0f)]
    public void ConstantsAreWorkedOutBeforehand(string text, int nodes, float result)
    {
        BLAValue value = BLAValueParser.Parse(text, s_globals, s_variables, true)!;
        Assert.Equal(nodes, value.nodes.Length);
        Assert.Equal(result, BLAValueParser.GetNumber(value, new Numbers()));
    }

    [Theory]
    [InlineData("(1+2")]
    [InlineData("*3")]
    [InlineData("2+*3")]
    public void BrokenTextsAreRefused(string text) => Assert.Null(BLAValueParser.Parse(text, [], [], true));

    /// <summary>
    /// Null means that every name is known. A text cut short, such as "3 *", gives something other
    /// than null although it names nothing.
    /// </summary>
    [Theory]
    [InlineData("x + 2 * $rank - stage", null)]
    [InlineData("x + $rnak", "$rnak")]
    [InlineData("3 *", "")]
    public void UnknownNamesAreFound(string text, string? expected) =>
        Assert.Equal(expected, BLAValueParser.FindUnknownName(text, s_globals, s_variables));

    [Theory]
    [InlineData("1 2", 1f)] // the bottom of the stack
    [InlineData("1 -", 0f)]
    [InlineData("~", 0f)]
    [InlineData("3 4 -", -1f)]
    [InlineData("5 ~", -5f)]
    [InlineData("5 6 ?", 0f)]
    [InlineData("", 0f)]
    public void NothingMalformedBreaksTheRun(string nodes, float expected)
    {
        // Builds the list without Parse, which would refuse most of these. A number is tried
        // first, so a lone - becomes an operator. "3 4 -" gives 3 - 4 = -1.
        var value = new BLAValue([.. nodes.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(text =>
            float.TryParse(text, CultureInfo.InvariantCulture, out float number)
                ? BLAValueNode.Number(number)
                : BLAValueNode.Operator(text[0]))]);
        Assert.Equal(expected, BLAValueParser.GetNumber(value, new Numbers()));
    }

    /// <summary>
    /// The values differ, so a result shows where it came from: "both" has id 1 in either list, and
    /// is 7 as a global but would be 11 as a variable.
    /// </summary>
    private sealed class Numbers : IBLASpecialValue
    {
        public float BLA_GetRand() => 0.25f;
        public float BLA_GetRank() => 0.5f;
        public float BLA_GetGlobalVariable(uint id) => 6f + id;
        public float BLA_GetVariable(uint id) => 10f + id;
        public float BLA_GetDirection() => 3f;
        public float BLA_GetAimDirection() => 100f;
        public float BLA_GetSpeed() => 2f;
        public uint BLA_GetRepeat() => 4;
    }
}
