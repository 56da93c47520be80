/*
 * Drives one action update by update until it ends, then tears it down and returns a text that a
 * test can compare. Marks built here note their name with the number of the running update, and
 * tweens built here move the shared Value, so an action belongs on the stage that made it. Events
 * are not cleared between runs, so each run needs a new stage.
 */
using System.Globalization;

namespace Quorvane.Tests.Core.Actions;

/// <summary>Runs an action and writes down in which update what happened.</summary>
public sealed class ActionStage
{
    private const int kMaxUpdates = 1000;

    private readonly List<string> m_events = [];
    private int m_update;

    public VclActionFloat Value { get; } = new();

    public VclAction Mark(string name) => VclAction.ActionBlock(() => Note(name));

    public VclAction To(float to, float duration) => VclAction.ActionToFloat(Value, to, duration);

    public VclAction By(float by, float duration) => VclAction.ActionByFloat(Value, by, duration);

    /// <summary>Returns the events and the end, such as "shot@3 end@5".</summary>
    public string Run(VclAction action, float[] elapsed, int updates = kMaxUpdates)
    {
        bool isEnd = false;
        for (m_update = 1; m_update <= updates && !isEnd; m_update++)
        {
            // The last entry repeats: [0f, 1f] gives 0 in update 1 and 1 from then on.
            isEnd = action.Update(elapsed[Math.Min(m_update, elapsed.Length) - 1]);
            if (isEnd) Note("end");
        }
        action.TearDown();
        return string.Join(' ', m_events);
    }

    /// <summary>Returns the value after each update.</summary>
    public string RunValues(VclAction action, float[] elapsed)
    {
        var values = new List<string>();
        bool isEnd = false;
        // There is no limit here, so an action without an end would loop forever.
        for (int i = 0; !isEnd; i++)
        {
            isEnd = action.Update(elapsed[Math.Min(i, elapsed.Length - 1)]);
            values.Add(Value.F.ToString("0.##", CultureInfo.InvariantCulture));
        }
        action.TearDown();
        return string.Join(' ', values);
    }

    private void Note(string name) => m_events.Add($"{name}@{m_update}");
}
