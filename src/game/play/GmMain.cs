using Quorvane.App;

namespace Quorvane.Game;

/// <summary>
/// One play of one stage, from its spec to its end type. A scene makes it, starts it, is told of its end and releases
/// it; the next stage gets a new one. Everything runs in the play's tasks on the update thread, except what the scene
/// calls and <see cref="RequestPause"/>.
/// </summary>
public sealed partial class GmMain : VclSimpleSingleton<GmMain>
{
    [Flags]
    public enum SysFlag : uint
    {
        kPaused = 1,
        kQuit = 2,
        kRestart = 4,
        kWaitStart = 0x10,
        kStart = 0x20,

        /// <summary>An offer to continue is on the screen.</summary>
        kProposalContinue = 0x40,
    }

    private GmSpec m_spec = null!;
    private ApStage m_stage;
    private SysFlag m_sys_flag;
    private float m_rank;

    private GmStats m_stats = null!;
    private GmSound m_sound = null!;

    /// <summary>The end of the run through all challenges at a high difficulty, whose last boss is harder.</summary>
    public bool IsTrueBoss { get; private set; }

    /// <summary>0 to 1.</summary>
    public float Rank => m_rank;

    /// <summary>The instance exists before its set-up runs, because the parts of the play ask it for the spec.</summary>
    public static void CreateInstanceWithSpec(GmSpec spec)
    {
        CreateInstance();
        Instance.SetupWithSpec(spec);
    }

    public GmSpec GetSpec() => m_spec;

    public GmSound GetGmSound() => m_sound;

    public GmHud GetHud() => m_hud;

    public bool IsStart() => IsFlag(SysFlag.kStart);

    public bool IsPaused() => IsFlag(SysFlag.kPaused);

    /// <summary>Lets the stage begin as soon as its world is ready.</summary>
    public void Start()
    {
        SetFlag(SysFlag.kWaitStart, false);
        m_stats.SetPlayerType(m_spec.m_player_type);
    }

    private bool IsFlag(SysFlag flag) => (m_sys_flag & flag) != 0;

    private void SetFlag(SysFlag flag, bool isOn) => m_sys_flag = isOn ? m_sys_flag | flag : m_sys_flag & ~flag;
}
