using Quorvane.Audio;
using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Content;

/// <summary>
/// Writes a bullet script, step by step, in the order in which things happen. Times are frames, directions degrees,
/// speeds units a frame.
/// </summary>
public sealed partial class BulletScript
{
    private const int kContextMax = 10;

    private readonly BulletScriptRecords m_records;
    private readonly BulletScript m_engine; // the script whose engine runs these steps
    private readonly short m_context;
    private readonly List<BLA_ACTION> m_steps = [];
    private short m_contextCount = 1;

    private BulletScript(BulletScriptRecords records, BulletScript? engine, short context)
    {
        m_records = records;
        m_engine = engine ?? this;
        m_context = context;
    }

    public static BLA_HEAD Make(Action<BulletScript> write)
    {
        var records = new BulletScriptRecords();
        var versions = new BLA_ACTION[(int)ApDifficulty.kNum][];
        WriteForEach(difficulty =>
        {
            var script = new BulletScript(records, null, 0);
            write(script);
            versions[(int)difficulty] = records.Share(script.m_steps);
        });
        return records.ToScript(Merge(versions, records));
    }

    public BulletScript Wait(Expression frames) =>
        Add(BLAActionType.kWait, new BLA_ACTION_WAIT { duration = Number(frames) });

    /// <summary>Until the enemy's code sets these bits.</summary>
    public BulletScript WaitFor(uint flag) => Add(BLAActionType.kWaitFlag, new BLA_ACTION_WAIT_FLAG { flag = flag });

    public BulletScript Repeat(Expression count, Action<BulletScript> body) =>
        Add(BLAActionType.kRepeat, new BLA_ACTION_REPEAT { count = Number(count), actions = MakeSteps(body) });

    public BulletScript RepeatForever(Action<BulletScript> body) => Repeat(-1f, body);

    /// <summary>Side by side. Each part keeps its own last direction.</summary>
    public BulletScript Together(params Action<BulletScript>[] parts)
    {
        var steps = new List<BLA_ACTION>();
        for (int i = 0; i < parts.Length; i++)
        {
            short context = i == 0 ? m_context : m_engine.m_contextCount++;
            if (context >= kContextMax) throw new FormatException($"More than {kContextMax} parts fire side by side.");
            BLA_ACTION[] part = MakeSteps(parts[i], context);
            steps.Add(m_records.Add(BLAActionType.kSequence, new BLA_ACTION_SEQUENCE { actions = part }));
        }
        return Add(BLAActionType.kGroup, new BLA_ACTION_GROUP { actions = m_records.Share(steps) });
    }

    /// <summary>Sets a variable: v0 to v15 belong to the script and what it fires, g0 to g19 to the whole play.</summary>
    public BulletScript Set(string variable, Expression value)
    {
        int id = BulletScriptRecords.FindVariable(variable, out bool isGlobal);
        return Add(BLAActionType.kAssign, new BLA_ACTION_ASSIGN
        {
            var_id = (uint)id,
            flag = isGlobal ? BLA_ACTION_ASSIGN_FLAG.kGLOBAL : 0,
            var_value = Number(value),
        });
    }

    /// <param name="semitones">0 to 14 higher.</param>
    public BulletScript Sound(CmnSeType sound, int semitones = 0)
    {
        var transpose = (BLA_ACTION_SE_FLAG)(semitones << (int)BLA_ACTION_SE_FLAG.kTRANSPOSE_SHIFT);
        return AddSound(sound, BLA_ACTION_SE_FLAG.kPLAY | transpose);
    }

    /// <summary>Each time a step higher than the last.</summary>
    public BulletScript RisingSound(CmnSeType sound) =>
        AddSound(sound, BLA_ACTION_SE_FLAG.kPLAY | BLA_ACTION_SE_FLAG.kTRANSPOSE_AUTO);

    public BulletScript StopSound(CmnSeType sound) => AddSound(sound, BLA_ACTION_SE_FLAG.kSTOP);

    // For what the script runs on, a shot in most cases:

    /// <summary>Evenly to a speed.</summary>
    public BulletScript Speed(Expression to, Expression? over = null) =>
        Add(BLAActionType.kSpeed, new BLA_ACTION_SPEED { speed = Number(to), duration = Number(over ?? 0f) });

    /// <summary>Turns by some degrees, clockwise.</summary>
    public BulletScript Turn(Expression by, Expression? over = null) =>
        AddTurn(new BLA_ACTION_DIR { type = BLADirType.kSequence, direction = Number(by), duration = Number(over ?? 0f) });

    /// <summary>Turns to a direction, and not always the short way: it counts from one to the other.</summary>
    public BulletScript TurnTo(Expression degrees, Expression? over = null) => AddTurn(
        new BLA_ACTION_DIR { type = BLADirType.kAbsolute, direction = Number(degrees), duration = Number(over ?? 0f) });

    /// <summary>Turns after the target for some frames, so many degrees a frame at most.</summary>
    public BulletScript Chase(Expression frames, Expression perFrame, Expression? beside = null) =>
        AddTurn(MakeChase(frames, perFrame, beside, 0));

    /// <summary>The same, but goes on as soon as it points there.</summary>
    public BulletScript Face(Expression atMost, Expression perFrame, Expression? beside = null) =>
        AddTurn(MakeChase(atMost, perFrame, beside, BLA_ACTION_DIR_FLAG.kAimEndAtTo));

    /// <summary>Ends the shot that runs the steps.</summary>
    public BulletScript Vanish() =>
        Add(BLAActionType.kNotify, new BLA_ACTION_NOTIFY { flag = BLA_ACTION_NOTIFY_FLAG.kKILL });

    /// <summary>What all difficulties share runs as it is; where they differ, each has a sequence of its own.</summary>
    private static BLA_ACTION[] Merge(BLA_ACTION[][] versions, BulletScriptRecords records)
    {
        if (versions.All(version => version == versions[0])) return versions[0];
        return
        [
            .. versions.Distinct().Where(version => version.Length > 0).Select(version =>
            {
                BLA_ACTION step = records.Add(BLAActionType.kSequence, new BLA_ACTION_SEQUENCE { actions = version });
                return step with { difficulty_flag = GetMask(versions, version) };
            }),
        ];
    }

    private static ushort GetMask(BLA_ACTION[][] versions, BLA_ACTION[] version) =>
        (ushort)versions.Select((other, difficulty) => other == version ? 1 << difficulty : 0).Sum();

    private BLA_ACTION_DIR MakeChase(
        Expression frames, Expression perFrame, Expression? beside, BLA_ACTION_DIR_FLAG flag) => new()
        {
            type = BLADirType.kAim,
            direction = Number(beside ?? 0f),
            duration = Number(frames),
            aim_by = Number(perFrame),
            flag = flag,
        };

    private BulletScript AddTurn(BLA_ACTION_DIR turn) => Add(BLAActionType.kDirection, turn);

    private BulletScript AddSound(CmnSeType sound, BLA_ACTION_SE_FLAG flag) =>
        Add(BLAActionType.kSE, new BLA_ACTION_SE { se_id = (ushort)sound, flag = flag });

    private BulletScript Add(BLAActionType type, object record)
    {
        m_steps.Add(m_records.Add(type, record));
        return this;
    }

    private BLAValue Number(Expression expression) => m_records.Compile(expression);

    private BLA_ACTION[] MakeSteps(Action<BulletScript> write, short? context = null)
    {
        var steps = new BulletScript(m_records, m_engine, context ?? m_context) { m_shot = m_shot };
        write(steps);
        return m_records.Share(steps.m_steps);
    }
}
