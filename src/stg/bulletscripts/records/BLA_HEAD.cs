namespace Quorvane.Stg;

/// <summary>
/// A bullet script: what a shooter does over time. The steps run one after another; each names its record by kind and
/// index. Scripts are only read, by any number of engines at once.
/// </summary>
public sealed class BLA_HEAD
{
    public BLA_ACTION[] actions = [];
    public BLA_ACTION_WAIT[] wait = [];
    public BLA_ACTION_WAIT_FLAG[] wait_flag = [];
    public BLA_ACTION_SPEED[] speed = [];
    public BLA_ACTION_DIR[] dir = [];
    public BLA_ACTION_FIRE[] fire = [];
    public BLA_ACTION_SE[] se = [];
    public BLA_ACTION_NOTIFY[] notify = [];
    public BLA_ACTION_ASSIGN[] assign = [];
    public BLA_ACTION_REPEAT[] repeat = [];
    public BLA_ACTION_GROUP[] group = [];
    public BLA_ACTION_SEQUENCE[] seq = [];
}
