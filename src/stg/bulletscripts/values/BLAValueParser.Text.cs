/*
 * Compiles expression text into the reverse-Polish nodes of a BLAValue. Parse strips blanks and
 * has MakeNode split the text, again and again, at the operator that is worked out last, which
 * builds a tree of Node. Fold may collapse constant branches on the way up, and Collect then
 * visits operands before their operator, so 2+3*$rank comes out as 2 3 $rank * +. FindUnknownName
 * walks the same tree unfolded to check the names.
 */
using System.Globalization;

namespace Quorvane.Stg;

public static partial class BLAValueParser
{
    /// <summary>
    /// The higher rank binds tighter; only the order of the three matters.
    /// </summary>
    private const int kSumRank = 2;
    private const int kProductRank = 3;
    private const int kSignRank = 4;

    private static readonly (string Name, NodeType Type)[] s_specials =
    [
        ("$rank", NodeType.kRank), ("$rand", NodeType.kRand), ("$dir", NodeType.kDirection),
        ("$aim", NodeType.kAimDirection), ("$speed", NodeType.kSpeed), ("$repeat", NodeType.kRepeat),
    ];

    /// <summary>
    /// Compiles a text like "2 + 0.5 * $rank". A variable's index among the names becomes its number; global ones win.
    /// None for brackets without partner and for operators without operand. A name that nobody knows reads as 0:
    /// <see cref="FindUnknownName"/> tells. <paramref name="pre_calc"/> works out beforehand what is constant.
    /// </summary>
    public static BLAValue? Parse(string exp, string[] global_variables, string[] variables, bool pre_calc)
    {
        Node? root = ParseTree(exp, pre_calc);
        if (root == null) return null;
        var nodes = new List<BLAValueNode>();
        Collect(root, node => nodes.Add(ToValueNode(node, global_variables, variables)));
        return new BLAValue([.. nodes]);
    }

    /// <summary>The first operand of a text that is neither a number nor a known name; none when all is well.</summary>
    public static string? FindUnknownName(string exp, string[] global_variables, string[] variables)
    {
        string? unknown = null;
        // A text that gives no tree has nothing to visit and yields none as well, so Parse's
        // result has to be checked too.
        Collect(ParseTree(exp, false), node =>
        {
            bool isKnown = node.Number != null || node.Operator != null ||
                s_specials.Any(special => special.Name == node.Text) ||
                global_variables.Contains(node.Text) || variables.Contains(node.Text);
            if (!isKnown) unknown ??= node.Text;
        });
        return unknown;
    }

    private static Node? ParseTree(string exp, bool isFolding)
    {
        if (exp.Count(ch => ch == '(') != exp.Count(ch => ch == ')')) return null;
        // Blanks must go first, because GetRank looks at the character right before a sign, as in
        // 2 * -3.
        return MakeNode(exp.Replace(" ", "").Replace("\t", ""), isFolding);
    }

    private static Node? MakeNode(string text, bool isFolding)
    {
        if (IsEnclosed(text)) text = text[1..^1];
        int split = FindSplit(text);
        if (split < 0) return new Node(text);

        Node? right = MakeNode(text[(split + 1)..], isFolding);
        if (right == null) return null;
        if (split > 0)
        {
            Node? left = MakeNode(text[..split], isFolding);
            return left == null ? null : Fold(new Node(text[split].ToString(), left, right), isFolding);
        }
        // The operator stands first, so it can only be a sign. Plus vanishes, minus becomes the
        // one-operand ~, and a leading * or / fails the whole text.
        return text[0] switch
        {
            '+' => right,
            '-' => Fold(new Node("~", null, right), isFolding),
            _ => null,
        };
    }

    /// <summary>Whether the first bracket closes with the last character.</summary>
    internal static bool IsEnclosed(string text)
    {
        if (!text.StartsWith('(') || !text.EndsWith(')')) return false;
        int depth = 0;
        // Stops short of the last character: depth 0 before it means that the first bracket closed
        // earlier, as in (1+2)*(3+4) at index 4.
        for (int i = 0; i < text.Length - 1; i++)
        {
            depth += BracketStep(text[i]);
            if (depth == 0) return false;
        }
        return true;
    }

    /// <summary>The operator that is worked out last: the weakest, and of equals the rightmost. -1: an operand.</summary>
    private static int FindSplit(string text)
    {
        int split = -1;
        int weakest = int.MaxValue;
        int depth = 0;
        for (int i = 0; i < text.Length; i++)
        {
            depth += BracketStep(text[i]);
            if (depth != 0 || !IsBinary(text[i])) continue;
            int rank = GetRank(text, i);
            // An equal rank replaces the earlier one, so 1-2-3 splits at the second minus and
            // means (1-2)-3.
            if (rank > weakest) continue;
            weakest = rank;
            split = i;
        }
        return split;
    }

    private static int BracketStep(char ch) => ch == '(' ? 1 : ch == ')' ? -1 : 0;

    private static int GetRank(string text, int index)
    {
        if (text[index] is '*' or '/') return kProductRank;
        // In 2*-3 the minus follows an operator and ranks 4, so the split falls on the star with
        // 3.
        bool isSign = index == 0 || IsBinary(text[index - 1]);
        return isSign ? kSignRank : kSumRank;
    }

    private static Node Fold(Node node, bool isFolding)
    {
        // Children are folded before their parent: 2*3+$rank shrinks to 6 $rank +, but $rank+2+3
        // stays as it is, since its left side, $rank+2, is no number.
        if (!isFolding || node.Right!.Number is not { } right) return node;
        if (node.Left == null) return new Node(-right);
        return node.Left.Number is { } left ? new Node(Calculate(left, node.Operator!.Value, right)) : node;
    }

    private static void Collect(Node? node, Action<Node> visit)
    {
        if (node == null) return;
        Collect(node.Left, visit);
        Collect(node.Right, visit);
        visit(node);
    }

    private static BLAValueNode ToValueNode(Node node, string[] globalVariables, string[] variables)
    {
        if (node.Operator is { } ch) return BLAValueNode.Operator(ch);
        foreach ((string name, NodeType type) in s_specials)
        {
            if (name == node.Text) return new BLAValueNode { type = type };
        }
        // The order settles equal names: specials, then globals, then locals. Only what matches
        // none of them is taken as a number.
        int id = Array.IndexOf(globalVariables, node.Text);
        if (id >= 0) return BLAValueNode.Variable(NodeType.kGlobalVariable, id);
        id = Array.IndexOf(variables, node.Text);
        if (id >= 0) return BLAValueNode.Variable(NodeType.kVariable, id);
        return BLAValueNode.Number(node.Number ?? 0f);
    }

    private sealed class Node
    {
        public readonly string Text;
        public readonly Node? Left;
        public readonly Node? Right;
        public readonly float? Number;

        public Node(string text, Node? left = null, Node? right = null)
        {
            (Text, Left, Right) = (text, left, right);
            // The invariant culture keeps the point as decimal sign on every system.
            if (float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float number)) Number = number;
        }

        public Node(float number) => (Text, Number) = ("", number);

        /// <summary>
        /// The sign ~ has a right child only, so that side tells operators from operands.
        /// </summary>
        public char? Operator => Right != null ? Text[0] : null;
    }
}
