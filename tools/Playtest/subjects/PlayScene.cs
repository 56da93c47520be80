/*
 * Drives one play through GmMain and keeps its outcome. Setup hooks up the callbacks before it
 * starts the play; the end callback only notes the end type, and the next Update turns the
 * statistics into Result. EndType and Result outlive TearDown, so PlaySubject can still read them.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;

namespace Quorvane.Playtest;

/// <summary>Runs a play as the screens of the game do: prepare, start, wait for the end, release.</summary>
public sealed class PlayScene(string? recordFile, HitLog hits) : IVcgScene
{
    private GmMain? m_play;

    /// <summary>None while the play goes on.</summary>
    public GmGameEndType EndType { get; private set; }

    /// <summary>What the finished play came to.</summary>
    public ApResultData? Result { get; private set; }

    public void Setup()
    {
        ApMain.Instance.PrepareForGame();
        m_play = GmMain.Instance;
        m_play.OnGameEndProc = () => EndType = m_play.GetGameEndType();
        m_play.OnPlayerHitProc = hits.Add;
        m_play.Start();
    }

    public void Update()
    {
        // Result doubles as the mark that the end has been handled, so the play is ended and
        // recorded only once.
        if (EndType == GmGameEndType.kNone || Result != null) return;
        GmStats stats = GmStats.Instance;
        // Has to come before the statistics are read into Result.
        m_play!.ApplyStatsAtEnd();
        Result = new ApResultData
        {
            m_is_clear = EndType is GmGameEndType.kClear or GmGameEndType.kReport,
            m_score = stats.GetScore(),
            m_stage_score = stats.GetStageScore(),
            m_score_multi = stats.GetScoreMulti(),
            m_items = stats.GetItemCountAll(),
            m_death_count = stats.GetPlayerDeadCount(),
            m_use_bomb_count = stats.GetUseBombCount(),
        };
        m_play.End(Result);
        // The replay comes from the spec, so it must be written before TearDown releases the play.
        if (recordFile != null) File.WriteAllBytes(recordFile, m_play.GetSpec().m_replay!.ToBytes(null));
    }

    public void TearDown()
    {
        GmMain.ReleaseInstance();
        m_play = null;
    }
}
