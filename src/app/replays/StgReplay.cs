using Quorvane.Stg;

namespace Quorvane.App;

/// <summary>
/// Records a play's input frame by frame, or gives it back. One replay holds up to five stages, as the run through all
/// challenges has them. The game step calls it on the update thread; set-up, load and save belong to the scenes.
/// </summary>
public sealed partial class StgReplay
{
    private const float kCompression = ReplayNumber.kOne;
    private const int kFrameCapacity = 16384;
    private const int kMaxGap = ushort.MaxValue; // a longer one would be lost in the 16 bits of a record's frame number
    private const uint kFrameDebugData = 1;

    /// <summary>Stands for the content that this program runs plays on. It takes a while to work out.</summary>
    public static Lazy<uint> ContentId { get; set; } = new(0u);

    private readonly RPL_STAGE[] m_stages = new RPL_STAGE[RPL_HEAD.kStageMax];
    private readonly VclBuffer<RPL_FRAME>?[] m_frames = new VclBuffer<RPL_FRAME>?[RPL_HEAD.kStageMax];

    /// <summary>In playback, by stage: the whole numbers of the frames, of which the records hold 16 bits.</summary>
    private readonly int[]?[] m_frameNumbers = new int[RPL_HEAD.kStageMax][];

    private RPL_HEAD m_head;
    private int m_stageIndex;
    private int m_lastFrame;

    public StgReplayMode Mode { get; private set; }

    public ref readonly RPL_HEAD Head => ref m_head;

    public void Reset()
    {
        Mode = StgReplayMode.kNone;
        m_head = default;
        m_stageIndex = 0;
        Array.Clear(m_stages);
        Array.Clear(m_frames);
        Array.Clear(m_frameNumbers);
    }

    /// <summary>A copy.</summary>
    public RPL GetRPL() => new(m_head, m_stages[..m_head.m_stage_count]);

    public bool HasFrameDebugData() => (m_head.flag & kFrameDebugData) != 0;
}
