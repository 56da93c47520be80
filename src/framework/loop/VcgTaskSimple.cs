namespace Quorvane.Framework;

/// <summary>A task that runs a callback. Screens change their phase by exchanging it.</summary>
public sealed class VcgTaskSimple(uint priority, VcgTaskAttr attr, string name, Action? method)
    : VcgTask(priority, attr, name)
{
    private Action? m_method = method;

    /// <summary>Counts from the next run on. None makes the task do nothing.</summary>
    public void SetMethod(Action? method) => m_method = method;

    public override void Task() => m_method?.Invoke();
}
