/*
 * Evaluates expressions stored as arrays of nodes in postfix order, where operands come before
 * their operator. GetNumber answers null and single numbers at once and leaves the rest to
 * Evaluate, which pushes operands on a small stack and lets each operator replace its operands by
 * the result. Values known only while a script runs come from the IBLASpecialValue that the caller
 * passes in.
 */
namespace Quorvane.Stg;

/// <summary>Works out expressions, and makes them from text.</summary>
public static partial class BLAValueParser
{
    /// <summary>
    /// The deepest stack an expression may need; one operand more makes the whole result 0.
    /// </summary>
    private const int kStackMax = 32;

    public static float GetNumber(BLAValue? value, IBLASpecialValue special)
    {
        if (value == null) return 0f;
        BLAValueNode[] nodes = value.nodes;
        if (nodes.Length == 1 && nodes[0].type == NodeType.kNumber) return nodes[0].number; // most of them
        return Evaluate(nodes, special);
    }

    /// <summary>The result is the bottom of the stack. What is malformed gives 0.</summary>
    private static float Evaluate(BLAValueNode[] nodes, IBLASpecialValue special)
    {
        Span<float> stack = stackalloc float[kStackMax];
        int depth = 0;
        foreach (ref readonly BLAValueNode node in nodes.AsSpan())
        {
            if (node.type != NodeType.kOperator)
            {
                // Types above kOperator must be refused here, since GetOperand would take them for
                // variables.
                if (node.type > NodeType.kOperator || depth == kStackMax) return 0f;
                stack[depth++] = GetOperand(node, special);
            }
            else if (node.operator_ch == '~')
            {
                // Negation takes one operand, so it has a sign of its own apart from the binary
                // '-'.
                if (depth < 1) return 0f;
                stack[depth - 1] = -stack[depth - 1];
            }
            else
            {
                if (depth < 2 || !IsBinary(node.operator_ch)) return 0f;
                // The right operand is on top: for 5 3 - the depth falls from 2 to 1 and stack[0]
                // becomes 5 - 3 = 2.
                depth--;
                stack[depth - 1] = Calculate(stack[depth - 1], node.operator_ch, stack[depth]);
            }
        }
        return stack[0];
    }

    private static float GetOperand(in BLAValueNode node, IBLASpecialValue special) => node.type switch
    {
        NodeType.kNumber => node.number,
        NodeType.kRand => special.BLA_GetRand(),
        NodeType.kRank => special.BLA_GetRank(),
        NodeType.kDirection => special.BLA_GetDirection(),
        NodeType.kAimDirection => special.BLA_GetAimDirection(),
        NodeType.kSpeed => special.BLA_GetSpeed(),
        NodeType.kRepeat => special.BLA_GetRepeat(),
        NodeType.kGlobalVariable => special.BLA_GetGlobalVariable(node.var_id),
        _ => special.BLA_GetVariable(node.var_id),
    };

    private static bool IsBinary(char ch) => ch is '+' or '-' or '*' or '/';

    /// <summary>
    /// IsBinary has let only four signs through, so the last arm is division; dividing by 0 gives
    /// an infinity or NaN and doesn't throw.
    /// </summary>
    private static float Calculate(float left, char ch, float right) => ch switch
    {
        '+' => left + right,
        '-' => left - right,
        '*' => left * right,
        _ => left / right,
    };
}
