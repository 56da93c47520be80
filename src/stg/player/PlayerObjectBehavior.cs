namespace Quorvane.Stg;

/// <summary>
/// Flies the player's ship in, lets the player steer it, and brings it back after its destruction while ships are left.
/// </summary>
public class PlayerObjectBehavior : StgObjBehavior
{
    private const float kRebirthTime = 30f;
    private const float kDeadTime = 300f; // in which the player may decide to continue

    // A touch's path is smoothed from where the ship is, where the touch wants it, and where it wanted it before.
    private const float kFilterCurrent = 0.2f;
    private const float kFilterMiddle = 0.5f;
    private const float kFilterOld = 0.3f;

    public IPlayerObjectBehaviorDelegate? Delegate;

    /// <summary>Smooths movement by touch.</summary>
    public bool EnableMoveFilter;

    protected readonly PlayerObject m_player_obj;
    protected readonly PlayerObjectInput m_input = new();
    protected Vector2 m_move_target_pos; // where the input wants the ship
    private Vector2 m_move_target_pos_old;
    private Vector2 m_move_target_pos_older;

    public PlayerObjectBehavior(PlayerObject obj) : base(obj) => m_player_obj = obj;

    public PlayerObjectInput Input => m_input;

    public bool IsFiring() => m_state == StgObjBehaviorStateType.kNormal && m_input.IsFiring();

    protected override void SetupAppear()
    {
        PlayerObject.PlayerSpec spec = m_player_obj.GetPlayerSpec();
        m_player_obj.JumpTo(spec.m_appear_pos);
        RunAction(m_player_obj.ActionMoveTo(
            spec.m_default_pos, spec.m_appear_frame, VclActionTimingMode.kEaseInEaseOut));
        m_player_obj.OnAppear();
    }

    protected override bool UpdateAppear(float elapsed) => IsEndAction();

    protected override void SetupNormal()
    {
        m_player_obj.OnNormal();
        m_move_target_pos = m_player_obj.GetGlobalPos2f();
        m_move_target_pos_old = m_move_target_pos;
        m_move_target_pos_older = m_move_target_pos;
    }

    protected override bool UpdateNormal(float elapsed)
    {
        UpdateUserInput(elapsed);
        m_player_obj.SetSlowMove(false);
        if (!m_input.IsControl()) m_player_obj.NoControl();
        UpdateByInput(elapsed);
        return false;
    }

    protected override void SetupDead() => m_player_obj.OnDead();

    protected override bool UpdateDead(float elapsed)
    {
        if (m_player_obj.Rest >= 1)
        {
            if (m_state_time >= kRebirthTime) m_player_obj.OnRebirth();
            return false;
        }
        if (IsBetweenTime(kRebirthTime)) Delegate?.ContinueProposal();
        return m_state_time >= kDeadTime;
    }

    protected virtual void UpdateUserInput(float elapsed) => m_input.Update(elapsed);

    /// <summary>Moves the ship towards where the input wants it.</summary>
    protected virtual void UpdateByInput(float elapsed)
    {
        if (m_input.IsSlow()) m_player_obj.SetSlowMove(true);
        Vector2 cur = m_player_obj.GetGlobalPos2f();
        bool wasMoved = m_move_target_pos != m_move_target_pos_old;
        Vector2 move = m_input.GetMove();
        m_move_target_pos_older = m_move_target_pos_old;
        m_move_target_pos_old = m_move_target_pos;
        m_move_target_pos = AdjustInWorld(m_move_target_pos + move);
        if (elapsed <= 0f) return; // time stands still for the ship, but not for the player's finger

        bool isFiltered = EnableMoveFilter && m_input.IsMoveByScreen();
        Vector2 goal = isFiltered ? FilterGoal(cur, wasMoved, !move.IsZero()) : m_move_target_pos;
        m_player_obj.SetLocalPos2f(AdjustInWorld(m_input.CalcPos(cur, goal)));
    }

    private Vector2 FilterGoal(Vector2 cur, bool wasMoved, bool isMoved)
    {
        Vector2 middle = cur;
        if (wasMoved) middle = m_move_target_pos_old;
        else if (isMoved) middle = (cur + m_move_target_pos) * 0.5f;
        return cur * kFilterCurrent + middle * kFilterMiddle + m_move_target_pos_older * kFilterOld;
    }

    private Vector2 AdjustInWorld(Vector2 pos) => Delegate?.GetAdjustInWorld(pos) ?? pos;
}
