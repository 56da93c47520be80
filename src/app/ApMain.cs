using Quorvane.Game.Play;

namespace Quorvane.App;

/// <summary>
/// The application: what the next play starts from, and the front for everything that is saved. Menus change the
/// settings through its properties and then call <see cref="WriteSaveData()"/>.
/// </summary>
public sealed partial class ApMain : VclSimpleSingleton<ApMain>
{
    // The next play. Held in memory only.
    public ApGameMode GameMode { get; set; } = ApGameMode.kChapter;
    public ApStage StartStage { get; set; } = ApStage.kFirst_Chapter01;
    public ApDifficulty Difficulty { get; set; } = ApDifficulty.kNormal;

    /// <summary>0 to 50; only the extra modes look at it.</summary>
    public int InitialRank { get; set; }
    public bool IsUseAutoBomb { get; set; } = true;
    public StgReplayMode ReplayMode { get; set; }

    /// <summary>The chapter chosen in the chapter select.</summary>
    public int Chapter;

    /// <summary>Continues used so far in the run through all challenges.</summary>
    public int AllContinueUsedCount;

    /// <summary>Whether the screen is cleared before each frame. A play, which covers it, switches this off.</summary>
    public bool IsClearBuffer = true;

    public Color4f ClearColor { get; set; } = kBootClearColor;

    private static readonly Color4f kBootClearColor = new(0.1886792f, 0.1886792f, 0.1886792f, 1);

    private uint m_uptimeFrame;

    /// <summary>Frames since the application started.</summary>
    public uint GetUptimeFrame() => m_uptimeFrame;
}
