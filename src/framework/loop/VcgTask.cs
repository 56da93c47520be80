namespace Quorvane.Framework;

/// <summary>One unit of every frame's work on the update thread. Lower priorities run first.</summary>
public abstract class VcgTask(uint priority, VcgTaskAttr attr, string name)
{
    public uint Priority { get; } = priority;

    public VcgTaskAttr Attr { get; } = attr;

    public string Name { get; } = name;

    /// <summary>A dead task never runs again and leaves the list after the frame; a paused one is skipped.</summary>
    public VcgTaskState State;

    public abstract void Task();
}
