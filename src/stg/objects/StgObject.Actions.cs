/*
 * Lets actions animate an object's position, size, scale, colours and rotation over time. An
 * action is made by one of the Action methods with the number of the first cell it moves, and
 * reaches the field behind that number through FloatCell or IntCell. It does nothing until
 * RunAction puts it in m_actions; from then on UpdateActions steps it and lets go of it once it
 * has ended. The list owns one reference to each action in it, which is given back by TearDown on
 * whichever path the action leaves.
 */
namespace Quorvane.Stg;

public abstract partial class StgObject
{
    // The numbers that actions move, in the order of their cells.
    private const int kPosCell = 0;
    /// <summary>
    /// Each start is the one before plus its number of values: position fills 0 to 2, so size
    /// begins at 3 and scale at 5. A new value in between shifts those behind it.
    /// </summary>
    private const int kSizeCell = 3;
    private const int kScaleCell = 5;
    private const int kColorCell = 7;
    /// <summary>
    /// Follows red, green and blue directly, so a colour of four values that begins at cell 7 ends
    /// here at 10.
    /// </summary>
    private const int kAlphaCell = 10;
    private const int kSubColorCell = 11;
    private const int kSubAlphaCell = 14;
    private const int kRotationCell = 0; // of the whole numbers

    /// <summary>
    /// Can hold several actions at once, even on the same cell; they are updated in the order they
    /// were added.
    /// </summary>
    private readonly List<VclAction> m_actions = new(kActionCapacity);

    /// <summary>
    /// Hands out the field itself, not its value, so what an action writes is at once the object's.
    /// The cases must match the cell constants above.
    /// </summary>
    ref float IVclActionCells.FloatCell(int index)
    {
        switch (index)
        {
            // Actions move the local position, not m_pos, which drawing and collision read.
            case kPosCell: return ref m_local_pos.x;
            case kPosCell + 1: return ref m_local_pos.y;
            case kPosCell + 2: return ref m_local_pos.z;
            case kSizeCell: return ref m_size.X;
            case kSizeCell + 1: return ref m_size.Y;
            case kScaleCell: return ref m_scale.X;
            case kScaleCell + 1: return ref m_scale.Y;
            case kColorCell: return ref m_color.r;
            case kColorCell + 1: return ref m_color.g;
            case kColorCell + 2: return ref m_color.b;
            case kAlphaCell: return ref m_color.a;
            case kSubColorCell: return ref m_sub_color.r;
            case kSubColorCell + 1: return ref m_sub_color.g;
            case kSubColorCell + 2: return ref m_sub_color.b;
            case kSubAlphaCell: return ref m_sub_color.a;
            default: throw new ArgumentOutOfRangeException(nameof(index));
        }
    }

    /// <summary>
    /// Rotation is the one whole number, so the index isn't looked at.
    /// </summary>
    ref int IVclActionCells.IntCell(int index) => ref m_rotation;

    /// <summary>Runs an action beside those that run already, and takes over the caller's reference.</summary>
    public void RunAction(VclAction? action)
    {
        // No reference is added here: a caller that keeps the action, as StgObjBehavior does, adds
        // its own first. Null is ignored.
        if (action != null) m_actions.Add(action);
    }

    /// <summary>
    /// Gives back the reference only if the action was still listed; one that has ended and been
    /// swept out already is not torn down twice.
    /// </summary>
    public void RemoveAction(VclAction action)
    {
        if (m_actions.Remove(action)) action.TearDown();
    }

    public void RemoveActionAll()
    {
        // The references go back first, since Clear only empties the list.
        for (int i = 0; i < m_actions.Count; i++) m_actions[i].TearDown();
        m_actions.Clear();
    }

    /// <summary>
    /// Ended actions leave the list in UpdateActions, so an empty list means that none is running;
    /// it is also true before the first one.
    /// </summary>
    public bool IsEndAction() => m_actions.Count == 0;

    // The following make an action without starting it. "To" moves a value there, "by" adds to it.

    public virtual VclAction ActionMoveTo(Vector2 to, float duration) =>
        VclAction.ActionToVec2f(this, kPosCell, to, duration);

    public virtual VclAction ActionMoveTo(Vector2 to, float duration, VclActionTimingMode timing) =>
        WithTiming(VclAction.ActionToVec2f(this, kPosCell, to, duration), timing);

    /// <summary>
    /// Goes through the virtual overload, so a class that overrides the move by vector changes this
    /// one too.
    /// </summary>
    public VclAction ActionMoveTo(float x, float y, float duration) => ActionMoveTo(new Vector2(x, y), duration);

    public VclAction ActionMoveTo(float x, float y, float duration, VclActionTimingMode timing) =>
        ActionMoveTo(new Vector2(x, y), duration, timing);

    public VclAction ActionMoveBy(Vector2 by, float duration) =>
        VclAction.ActionByVec2f(this, kPosCell, by, duration);

    public VclAction ActionMoveBy(Vector2 by, float duration, VclActionTimingMode timing) =>
        WithTiming(ActionMoveBy(by, duration), timing);

    public VclAction ActionMoveBy(float x, float y, float duration) => ActionMoveBy(new Vector2(x, y), duration);

    public VclAction ActionMoveBy(float x, float y, float duration, VclActionTimingMode timing) =>
        ActionMoveBy(new Vector2(x, y), duration, timing);

    /// <summary>
    /// Whole steps of m_rotation, in the unit that the field has.
    /// </summary>
    public VclAction ActionRotateBy(int by, float duration) =>
        VclAction.ActionByInt(this, kRotationCell, by, duration);

    public VclAction ActionRotateTo(int to, float duration) =>
        VclAction.ActionToInt(this, kRotationCell, to, duration);

    public VclAction ActionAlphaTo(float to, float duration) =>
        VclAction.ActionToFloat(this, kAlphaCell, to, duration);

    public VclAction ActionColorTo(Color4f to, float duration) =>
        VclAction.ActionToColor4f(this, kColorCell, to, duration);

    public VclAction ActionSubColorAlphaTo(float to, float duration) =>
        VclAction.ActionToFloat(this, kSubAlphaCell, to, duration);

    public VclAction ActionSubColorTo(Color4f to, float duration) =>
        VclAction.ActionToColor4f(this, kSubColorCell, to, duration);

    /// <summary>
    /// Moves the alpha of both colours as one action, so a caller has a single thing to run, wait
    /// for or remove.
    /// </summary>
    public VclAction ActionAllAlphaTo(float to, float duration) =>
        VclAction.Group(ActionAlphaTo(to, duration), ActionSubColorAlphaTo(to, duration));

    public VclAction ActionSizeWTo(float to, float duration) =>
        VclAction.ActionToFloat(this, kSizeCell, to, duration);

    public VclAction ActionSizeHTo(float to, float duration) =>
        VclAction.ActionToFloat(this, kSizeCell + 1, to, duration);

    public VclAction ActionScaleTo(Vector2 to, float duration) =>
        VclAction.ActionToVec2f(this, kScaleCell, to, duration);

    public VclAction ActionScaleTo(float x, float y, float duration) => ActionScaleTo(new Vector2(x, y), duration);

    public VclAction ActionScaleXTo(float to, float duration) =>
        VclAction.ActionToFloat(this, kScaleCell, to, duration);

    public VclAction ActionScaleYTo(float to, float duration) =>
        VclAction.ActionToFloat(this, kScaleCell + 1, to, duration);

    public VclAction ActionScaleToXY(float to, float duration) => ActionScaleTo(Vec2f.New(to), duration);

    public VclAction ActionSuicide() => VclAction.ActionBlock(m_suicide_action);

    /// <summary>
    /// Returns the same action it was given, with the timing set before anyone runs it.
    /// </summary>
    private static VclAction WithTiming(VclAction action, VclActionTimingMode timing)
    {
        action.TimingMode = timing;
        return action;
    }

    /// <summary>
    /// Steps the actions first and removes the ended ones in a second pass, so the list isn't
    /// shortened by this method while it is being stepped.
    /// </summary>
    protected void UpdateActions(float e)
    {
        bool hasEnded = false;
        // The |= still calls Update when hasEnded is already true; a || would skip the remaining
        // actions for this frame.
        for (int i = 0; i < m_actions.Count; i++) hasEnded |= m_actions[i].Update(e);
        if (!hasEnded) return;
        // Backwards, so that RemoveAt shifts only entries already looked at: with 1 and 3 of four
        // ended, 3 goes first and 1 keeps its index.
        for (int i = m_actions.Count - 1; i >= 0; i--)
        {
            VclAction action = m_actions[i];
            if (!action.IsEnd()) continue;
            m_actions.RemoveAt(i);
            action.TearDown();
        }
    }
}
