namespace Quorvane.Stg;

/// <summary>
/// Runs one bullet script, or the steps of one shot, for one shooter. The engine decides when and with which numbers;
/// what a shot, a sound or a notification becomes is the delegate's business.
/// </summary>
public sealed partial class BulletEngine : VclObjectPoolItem
{
    private const int kFireContextMax = 10;
    private const int kVariablesMax = 16;
    private const int kGlobalVarTotal = 20;

    private static readonly float[] s_global_variables = new float[kGlobalVarTotal];
    private static uint s_difficulty_flag;

    /// <summary>What steps wait for. With a holder it is rewritten in each update.</summary>
    public uint WaitFlag;

    /// <summary>Set by a script that ends the life of the bullet it runs on.</summary>
    public bool RequestKill;

    internal float m_direction; // degrees
    internal float m_speed;
    internal uint m_repeat_count;

    private readonly BE_FIRE_CONTEXT[] m_fire_context = new BE_FIRE_CONTEXT[kFireContextMax];
    private readonly float[] m_variables = new float[kVariablesMax];
    private float m_rotation;
    private BLA_HEAD? m_bla;
    private WaitFlagHolder? m_wait_flag_holder;
    private VclAction? m_action;

    public IBulletEngineDelegate Delegate { get; private set; } = null!;

    public float Direction => m_direction;

    /// <summary>Of who carries the engine, in degrees.</summary>
    public float Rotation => m_rotation;

    public float Speed => m_speed;

    public uint RepeatCount => m_repeat_count;

    public BLA_HEAD? Bla => m_bla;

    /// <summary>A word that several engines wait for. Setting it takes a reference.</summary>
    public WaitFlagHolder? WaitFlagHolderObj
    {
        get => m_wait_flag_holder;
        set
        {
            value?.AddReference();
            m_wait_flag_holder?.TearDown();
            m_wait_flag_holder = value;
        }
    }

    /// <summary>Begins a play.</summary>
    public static void PrepareSystem(uint difficultyFlag)
    {
        SetDifficulty(difficultyFlag);
        Array.Clear(s_global_variables);
    }

    /// <summary>One bit. Scripts that run already stay as they are.</summary>
    public static void SetDifficulty(uint difficultyFlag) => s_difficulty_flag = difficultyFlag;

    public static float GetGlobalVariable(uint id) => s_global_variables[id];

    public static void SetGlobalVariable(uint id, float value) => s_global_variables[id] = value;

    public static BulletEngine Create(IBulletEngineDelegate engineDelegate)
    {
        BulletEngine engine = (s_pool_engine ??= new(kDefaultPoolSize)).GetObj();
        engine.Delegate = engineDelegate;
        engine.Restart();
        Array.Clear(engine.m_variables);
        return engine;
    }

    public void TearDown()
    {
        WaitFlagHolderObj = null;
        m_bla = null;
        VclAction.SafeClear(ref m_action);
        ReturnToPool();
    }

    public void RunBLA(BLA_HEAD? bla)
    {
        if (bla != null) RunBLAAction(bla, bla.actions);
    }

    /// <summary>Runs steps out of a script instead of those that run.</summary>
    public void RunBLAAction(BLA_HEAD bla, BLA_ACTION[] actions)
    {
        m_bla = bla;
        if (actions.Length > 0) VclAction.SafeAssign(ref m_action, MakeSequence(actions));
    }

    /// <summary>True when the script has ended, which one without steps has from the start.</summary>
    public bool Update(float elapsed)
    {
        if (m_wait_flag_holder != null) WaitFlag = m_wait_flag_holder.m_wait_flag;
        m_direction = Normalize(m_direction);
        return m_action == null || m_action.Update(elapsed);
    }

    /// <summary>Back to the first step. Only local variables stay.</summary>
    public void Restart()
    {
        m_action?.Restart();
        m_direction = 0f;
        m_rotation = 0f;
        m_speed = 0f;
        m_repeat_count = 0;
        RequestKill = false;
        WaitFlag = 0;
        Array.Fill(m_fire_context, new BE_FIRE_CONTEXT { m_appearance = -1 });
    }

    /// <summary>Lets a bullet's own script go on from how the bullet flies.</summary>
    public void SetSpeed(float speed, float dir, float rotation)
    {
        m_speed = speed;
        SetDirection(dir, rotation);
        for (int i = 0; i < m_fire_context.Length; i++) m_fire_context[i].m_fire_dir = dir;
    }

    public void SetDirection(float dir, float rotation)
    {
        m_direction = dir;
        m_rotation = rotation;
    }

    public float GetVariable(uint id) => m_variables[id];

    public void SetVariable(uint id, float value) => m_variables[id] = value;

    public void CopyVariablesFrom(BulletEngine src) => src.m_variables.CopyTo(m_variables, 0);

    public void Assign(BLA_ACTION_ASSIGN assign)
    {
        float value = GetNumber(assign.var_value);
        if ((assign.flag & BLA_ACTION_ASSIGN_FLAG.kGLOBAL) != 0) SetGlobalVariable(assign.var_id, value);
        else SetVariable(assign.var_id, value);
    }

    internal float GetNumber(BLAValue? value) => BLAValueParser.GetNumber(value, Delegate);

    /// <summary>Into 0..360, both of which are left as they are.</summary>
    private static float Normalize(float degrees)
    {
        if (degrees > 360f) return degrees - 360 * ((int)degrees / 360);
        return degrees < 0f ? degrees - 360 * ((int)degrees / 360 - 1) : degrees;
    }
}
