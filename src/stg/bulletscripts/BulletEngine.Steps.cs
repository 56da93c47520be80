/*
 * Builds the tree of actions that a script runs as. MakeActions filters a list of steps and
 * MakeAction turns each into an action; groups, sequences and repeats lead back to MakeActions for
 * their own lists. The whole tree is expanded at once, so m_bla must be set beforehand and no list
 * may contain itself.
 */
namespace Quorvane.Stg;

/// <summary>
/// Turns the steps of a script into actions. All of them are made when the script starts, so the difficulty of that
/// moment decides about every one.
/// </summary>
public sealed partial class BulletEngine
{
    private const int kLongList = 32;

    private VclAction MakeSequence(BLA_ACTION[] steps) => VclAction.Sequence(MakeActions(steps));

    private VclAction MakeGroup(BLA_ACTION[] steps) => VclAction.Group(MakeActions(steps));

    private VclBuffer<VclAction> MakeActions(BLA_ACTION[] steps)
    {
        // Chosen by the unfiltered length: 31 steps take the normal buffer, 32 the large one, even
        // if the difficulty drops some.
        VclBuffer<VclAction> actions = steps.Length < kLongList ? VclAction.GetBuffer() : VclAction.GetLargeBuffer();
        foreach (BLA_ACTION step in steps)
        {
            // One shared bit is enough: flags 0101 run at difficulty 0100, but not at 0010. The
            // test comes first, so a skipped step takes no action from a pool.
            if ((step.difficulty_flag & s_difficulty_flag) != 0 && MakeAction(step) is { } action) actions.Add(action);
        }
        return actions;
    }

    /// <summary>
    /// The id counts within the table of its type: id 3 is wait[3] for kWait, but fire[3] for
    /// kFire. Unknown types give null, which MakeActions leaves out.
    /// </summary>
    private VclAction? MakeAction(BLA_ACTION step) => step.type switch
    {
        BLAActionType.kWait => BulletEngineActionWait.GetObj().Setup(this, m_bla!.wait[step.id]),
        BLAActionType.kWaitFlag => BulletEngineActionWaitFlag.GetObj().Setup(this, m_bla!.wait_flag[step.id]),
        BLAActionType.kSpeed => BulletEngineActionSpeedTo.GetObj().Setup(this, m_bla!.speed[step.id]),
        BLAActionType.kDirection => MakeTurn(m_bla!.dir[step.id]),
        BLAActionType.kFire => BulletEngineActionFire.GetObj().Setup(this, m_bla!.fire[step.id]),
        BLAActionType.kSE => BulletEngineActionSound.GetObj().Setup(this, m_bla!.se[step.id]),
        BLAActionType.kNotify => BulletEngineActionNotify.GetObj().Setup(this, m_bla!.notify[step.id]),
        BLAActionType.kAssign => BulletEngineActionAssign.GetObj().Setup(this, m_bla!.assign[step.id]),
        BLAActionType.kRepeat => MakeRepeat(m_bla!.repeat[step.id]),
        BLAActionType.kGroup => MakeGroup(m_bla!.group[step.id].actions),
        BLAActionType.kSequence => MakeSequence(m_bla!.seq[step.id].actions),
        _ => null,
    };

    private BulletEngineActionRepeat MakeRepeat(BLA_ACTION_REPEAT repeat) =>
        BulletEngineActionRepeat.GetObj().Setup(this, MakeSequence(repeat.actions), repeat.count);

    /// <summary>
    /// Only these three types can turn a flying shot; a step with another is dropped from its list.
    /// </summary>
    private VclAction? MakeTurn(BLA_ACTION_DIR dir) => dir.type switch
    {
        BLADirType.kAim => BulletEngineActionDirectionAim.GetObj().Setup(this, dir),
        BLADirType.kAbsolute => BulletEngineActionDirectionTo.GetObj().Setup(this, dir),
        BLADirType.kSequence => BulletEngineActionDirectionBy.GetObj().Setup(this, dir),
        _ => null,
    };
}
