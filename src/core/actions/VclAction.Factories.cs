namespace Quorvane.Core;

public abstract partial class VclAction
{
    /// <summary>Releases a held action and clears the variable.</summary>
    public static void SafeClear(ref VclAction? action)
    {
        VclAction? held = action;
        action = null;
        held?.TearDown();
    }

    /// <summary>Releases a held action and holds another, with the reference of the caller.</summary>
    public static void SafeAssign(ref VclAction? action, VclAction? next)
    {
        if (ReferenceEquals(action, next)) return;
        VclAction? held = action;
        action = next;
        held?.TearDown();
    }

    /// <summary>Lets frames pass. It ends when more than <paramref name="duration"/> are over, a tween already at that number.</summary>
    public static VclAction Wait(float duration) =>
        Start(VclActionWait.GetObj(), MathF.Max(duration, 0f));

    public static VclAction ActionBlock(Action callback) => VclActionBlock.GetObj().Setup(callback);

    public static VclAction ActionBlockTarget<T>(VclActionBlockType<T> block, T target) where T : class =>
        VclActionBlockTarget<T>.GetObj().Setup(block, target);

    // To a value: writes it, whatever else moves it.

    public static VclAction ActionToFloat(VclActionFloat holder, float to, float duration) =>
        ActionToFloat(holder, 0, to, duration);

    public static VclAction ActionToFloat(IVclActionCells cells, int cell, float to, float duration) =>
        VclActionToFloats.GetObj().Setup(cells, cell, 1, new Vector4(to, 0f, 0f, 0f), duration);

    public static VclAction ActionToVec2f(VclActionVec2f holder, Vector2 to, float duration) =>
        ActionToVec2f(holder, 0, to, duration);

    public static VclAction ActionToVec2f(VclActionVec2f holder, float x, float y, float duration) =>
        ActionToVec2f(holder, 0, new Vector2(x, y), duration);

    public static VclAction ActionToVec2f(IVclActionCells cells, int firstCell, Vector2 to, float duration) =>
        VclActionToFloats.GetObj().Setup(cells, firstCell, 2, new Vector4(to, 0f, 0f), duration);

    public static VclAction ActionToPoint3f(VclActionPoint3f holder, Point3f to, float duration) =>
        ActionToPoint3f(holder, 0, to, duration);

    public static VclAction ActionToPoint3f(VclActionPoint3f holder, float x, float y, float z, float duration) =>
        ActionToPoint3f(holder, 0, new Point3f(x, y, z), duration);

    public static VclAction ActionToPoint3f(IVclActionCells cells, int firstCell, Point3f to, float duration) =>
        VclActionToFloats.GetObj().Setup(cells, firstCell, 3, new Vector4(to.x, to.y, to.z, 0f), duration);

    public static VclAction ActionToColor4f(VclActionColor4f holder, Color4f to, float duration) =>
        ActionToColor4f(holder, 0, to, duration);

    public static VclAction ActionToColor4f(
        VclActionColor4f holder, float r, float g, float b, float a, float duration) =>
        ActionToColor4f(holder, 0, new Color4f(r, g, b, a), duration);

    public static VclAction ActionToColor4f(IVclActionCells cells, int firstCell, Color4f to, float duration) =>
        VclActionToFloats.GetObj().Setup(cells, firstCell, 4, new Vector4(to.r, to.g, to.b, to.a), duration);

    public static VclAction ActionToInt(VclActionInt holder, int to, float duration) =>
        ActionToInt(holder, 0, to, duration);

    /// <summary>Takes no shortest way: an angle turns as far as the numbers say.</summary>
    public static VclAction ActionToInt(IVclActionCells cells, int cell, int to, float duration) =>
        VclActionToInt.GetObj().Setup(cells, cell, to, duration);

    // By an amount: adds it, so that several of them add up.

    public static VclAction ActionByFloat(VclActionFloat holder, float by, float duration) =>
        ActionByFloat(holder, 0, by, duration);

    public static VclAction ActionByFloat(IVclActionCells cells, int cell, float by, float duration) =>
        VclActionByFloats.GetObj().Setup(cells, cell, 1, new Vector4(by, 0f, 0f, 0f), duration);

    public static VclAction ActionByVec2f(VclActionVec2f holder, float x, float y, float duration) =>
        ActionByVec2f(holder, 0, new Vector2(x, y), duration);

    public static VclAction ActionByVec2f(IVclActionCells cells, int firstCell, Vector2 by, float duration) =>
        VclActionByFloats.GetObj().Setup(cells, firstCell, 2, new Vector4(by, 0f, 0f), duration);

    public static VclAction ActionByInt(VclActionInt holder, int by, float duration) =>
        ActionByInt(holder, 0, by, duration);

    public static VclAction ActionByInt(IVclActionCells cells, int cell, int by, float duration) =>
        VclActionByInt.GetObj().Setup(cells, cell, by, duration);

    // Compositions. They take over their members; set a timing mode on those, since it does nothing here.

    /// <summary>One after another; what a member leaves of its last frame goes to the next.</summary>
    public static VclAction Sequence(params ReadOnlySpan<VclAction?> members) => Sequence(Collect(members));

    public static VclAction Sequence(VclBuffer<VclAction> members)
    {
        if (members.Count != 1) return VclActionSequence.GetObj().Setup(members);
        VclAction only = members[0];
        members.Clear();
        members.ReturnToPool();
        return only;
    }

    public static VclAction SequenceParams(params ReadOnlySpan<VclAction?> members) => Sequence(Collect(members));

    /// <summary>All at once, until the longest has ended.</summary>
    public static VclAction Group(params ReadOnlySpan<VclAction?> members) => Group(Collect(members));

    public static VclAction Group(VclBuffer<VclAction> members) => VclActionGroup.GetObj().Setup(members);

    /// <summary>Again and again, without end.</summary>
    public static VclAction Repeat(VclAction body) => Repeat(body, VclActionRepeat.kEndless);

    public static VclAction Repeat(VclAction body, int count) => VclActionRepeat.GetObj().Setup(body, count);

    private static VclAction Start(VclAction action, float duration)
    {
        action.Setup(duration);
        return action;
    }

    private static VclBuffer<VclAction> Collect(ReadOnlySpan<VclAction?> members)
    {
        VclBuffer<VclAction> list = GetBuffer();
        foreach (VclAction? member in members)
        {
            if (member != null) list.Add(member);
        }
        return list;
    }
}
