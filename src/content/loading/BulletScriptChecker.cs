/*
 * Walks the tree of steps in a bullet script and gathers what it finds as text instead of
 * throwing. A step holds only a type and a number, so GetRecords and GetSteps turn it into its
 * record and the steps inside. CheckList and CheckStep call each other down the tree, and
 * FindFault judges one record on the way. The findings collect in one list, which belongs to the
 * checker that Check makes for a single script.
 */
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>
/// Finds what would spoil a script in play: nothing to run, loops that take no time, steps and variables that don't
/// exist. Each finding names the way to its step, like "2 > 0: ...".
/// </summary>
public sealed class BulletScriptChecker
{
    private const int kContextMax = 10;
    private const int kLocalMax = 16;
    private const int kGlobalMax = 20;
    private const int kDepthMax = 32; // of steps in steps, so that one that holds itself is found too

    private readonly List<string> m_findings = [];
    private readonly BLA_HEAD m_script;

    private BulletScriptChecker(BLA_HEAD script) => m_script = script;

    public static IReadOnlyList<string> Check(BLA_HEAD? script)
    {
        if (script == null) return ["There is no such script."];
        if (script.actions.Length == 0) return ["The script is empty."];
        var checker = new BulletScriptChecker(script);
        checker.CheckList(script.actions, "", 0);
        return checker.m_findings;
    }

    /// <summary>
    /// Lists at depths 0 to 31 are walked. A group that holds itself comes back here one deeper
    /// each time, until depth 32 ends the walk with a finding.
    /// </summary>
    private void CheckList(BLA_ACTION[] steps, string path, int depth)
    {
        if (depth == kDepthMax)
        {
            m_findings.Add($"{path}: the step holds itself.");
            return;
        }
        for (int i = 0; i < steps.Length; i++) CheckStep(steps[i], path.Length == 0 ? $"{i}" : $"{path} > {i}", depth);
    }

    private void CheckStep(BLA_ACTION step, string path, int depth)
    {
        // This must come before GetValue, which would throw for a number past the end. A type
        // without a table gets an empty array and so ends here too.
        if (step.id >= GetRecords(step.type).Length)
        {
            m_findings.Add($"{path}: there is no {step.type} {step.id}.");
            return;
        }
        // Unlike a missing record, this doesn't end the check: the record and its inner steps are
        // still looked at.
        if (step.difficulty_flag == 0) m_findings.Add($"{path}: the step runs at no difficulty.");
        object record = GetRecords(step.type).GetValue(step.id)!;
        if (FindFault(record) is { } fault) m_findings.Add($"{path}: {fault}");
        CheckList(GetSteps(record), path, depth + 1);
    }

    /// <summary>
    /// Gives at most one fault for a record. A negative constant count means a loop without end.
    /// The cast to uint turns a context of -1 into 4294967295, so one comparison refuses both
    /// negative numbers and those from 10 up. Variables run from 0 to 15 when the flag is 0,
    /// otherwise from 0 to 19.
    /// </summary>
    private string? FindFault(object record) => record switch
    {
        BLA_ACTION_REPEAT repeat when IsConstant(repeat.count, count => count < 0f) && !repeat.actions.Any(TakesTime) =>
            "this repeats for ever without taking time.",
        BLA_ACTION_FIRE fire when (uint)fire.context >= kContextMax => $"there is no context {fire.context}.",
        BLA_ACTION_ASSIGN assign when assign.var_id >= (assign.flag == 0 ? kLocalMax : kGlobalMax) =>
            $"there is no variable {assign.var_id}.",
        _ => null,
    };

    /// <summary>What is worked out in play may well be more than 0.</summary>
    private bool TakesTime(BLA_ACTION step)
    {
        // Counting a missing record as time keeps the loop around it from being blamed as well.
        if (step.id >= GetRecords(step.type).Length) return true; // found elsewhere
        return GetRecords(step.type).GetValue(step.id) switch
        {
            BLA_ACTION_WAIT wait => !IsConstant(wait.duration, frames => frames <= 0f),
            BLA_ACTION_WAIT_FLAG => true,
            BLA_ACTION_SPEED speed => !IsConstant(speed.duration, frames => frames <= 0f),
            BLA_ACTION_DIR dir => !IsConstant(dir.duration, frames => frames <= 0f),
            BLA_ACTION_REPEAT repeat => !IsConstant(repeat.count, count => count == 0f) && repeat.actions.Any(TakesTime),
            BLA_ACTION_FIRE => false, // its steps run elsewhere
            var record => GetSteps(record!).Any(TakesTime),
        };
    }

    /// <summary>
    /// A missing value counts as 0, so a wait without a duration takes no time and a repeat without
    /// a count isn't endless. Only a single number node is constant: anything worked out gives
    /// false, whatever the condition, and so passes as taking time.
    /// </summary>
    private static bool IsConstant(BLAValue? value, Func<float, bool> condition) =>
        value == null ? condition(0f)
        : value.nodes is [{ type: NodeType.kNumber } node] && condition(node.number);

    private static BLA_ACTION[] GetSteps(object record) => record switch
    {
        BLA_ACTION_REPEAT repeat => repeat.actions,
        BLA_ACTION_GROUP group => group.actions,
        BLA_ACTION_SEQUENCE sequence => sequence.actions,
        BLA_ACTION_FIRE fire => fire.actions ?? [],
        _ => [],
    };

    /// <summary>
    /// The number of a step is its index in the array returned here, so a new type of step needs
    /// its line here before its records can be checked.
    /// </summary>
    private Array GetRecords(BLAActionType type) => type switch
    {
        BLAActionType.kWait => m_script.wait,
        BLAActionType.kWaitFlag => m_script.wait_flag,
        BLAActionType.kSpeed => m_script.speed,
        BLAActionType.kDirection => m_script.dir,
        BLAActionType.kFire => m_script.fire,
        BLAActionType.kSE => m_script.se,
        BLAActionType.kNotify => m_script.notify,
        BLAActionType.kAssign => m_script.assign,
        BLAActionType.kRepeat => m_script.repeat,
        BLAActionType.kGroup => m_script.group,
        BLAActionType.kSequence => m_script.seq,
        _ => Array.Empty<object>(),
    };
}
