/*
 * Loads, starts, fades and releases music through VcgSoundMng, whose playback calls act on its
 * current target, so the target usually has to be set first. m_preload_bgm_fname holds the tracks
 * of a stage or of the next play, main track first, and protects them from release when other
 * music goes. PlayChapterBGM fills it, drops other music and starts the main track unless that
 * runs already. Going to the title music empties it.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Game;

namespace Quorvane.Menu;

/// <summary>
/// Decides what plays while the menus are shown: the title music, or the music of the chapter at hand, which then runs on
/// into the play and back. Most calls change the sound manager's current music.
/// </summary>
public sealed class MnSound : VclSimpleSingleton<MnSound>
{
    public const string kBgmTitleFname = "bgm_title";

    private const int kTitleFadeFrames = 60;
    private const float kTitleFadeFrom = 0.5f;
    /// <summary>
    /// Marks an omitted stage; a default argument has to be a constant, so the real stage is looked
    /// up when the call runs.
    /// </summary>
    private const ApStage kNextPlay = (ApStage)(-1);

    /// <summary>What the stage at hand needs, its main track first.</summary>
    private readonly List<string> m_preload_bgm_fname = new(4);
    /// <summary>
    /// Scratch space for the names of tracks, refilled through GetFnamesBgm before it is walked.
    /// </summary>
    private readonly VclBuffer<string> m_bgm_fnames = new(8);

    private string? MainTrack => m_preload_bgm_fname.Count > 0 ? m_preload_bgm_fname[0] : null;

    public static bool IsMenuBGM(VcgSound bgm) => bgm.GetKeyName() == kBgmTitleFname;

    // The title music

    /// <summary>All other music goes.</summary>
    public void LoadMenuBGMAndPlay()
    {
        ReleaseWhere(static fname => fname != kBgmTitleFname);
        m_preload_bgm_fname.Clear();
        VcgSoundMng.LoadBgmOnBackground(kBgmTitleFname);
        // ReleaseWhere may have left the target on the last track it released, so it has to be set
        // again.
        VcgSoundMng.SetTargetBgm(kBgmTitleFname);
        if (VcgSoundMng.IsEndBgm()) VcgSoundMng.SetVolBgm(1);
        // A title track that still plays isn't restarted; otherwise it fades in over 60 frames
        // from 0.5.
        if (!VcgSoundMng.IsPlayingBgm()) VcgSoundMng.PlayBgmWithFadeIn(kTitleFadeFrames, kTitleFadeFrom);
    }

    public void FadeOutMenuBGM(int frame, bool is_release)
    {
        if (!VcgSoundMng.IsExistBgm(kBgmTitleFname)) return;
        VcgSoundMng.SetTargetBgm(kBgmTitleFname);
        VcgSoundMng.StopBgmWithFadeOut(frame, is_release);
    }

    // The music of stages

    /// <summary>Music that the next play needs stays loaded in any case.</summary>
    public void FadeOutBGM(VcgSound? bgm, int frame, bool is_release)
    {
        if (bgm == null) return;
        VcgSoundMng.SetTargetBgm(bgm.GetKeyName());
        // A track in the preload list fades out but isn't released, even when is_release is true.
        VcgSoundMng.StopBgmWithFadeOut(frame, is_release && !IsContainsPreloadGameBGM(bgm));
    }

    public bool IsContainsPreloadGameBGM(VcgSound? sound) =>
        sound != null && m_preload_bgm_fname.Contains(sound.GetKeyName());

    /// <summary>Those of the next play.</summary>
    public List<string> GetPreloadGameBGMFileNameList()
    {
        // The list returned is the field itself, not a copy: the next call refills it, and changes
        // by the caller would alter what is protected.
        m_preload_bgm_fname.Clear();
        ApMain.Instance.GetGameBgmFileNameList(m_preload_bgm_fname);
        return m_preload_bgm_fname;
    }

    /// <summary>Music that plays already runs on. Without a stage the chapter is the one chosen in the menus.</summary>
    public void PlayChapterBGM(ApStage stage = kNextPlay)
    {
        if (stage == kNextPlay) stage = ApDefinition.GetFirstStageInChapter(ApMain.Instance.Chapter, ApMain.Instance.GameMode);
        PreloadGameBGMOnBackGround(is_release_others: true, is_release_playing: true, stage);
        if (MainTrack is not { } track) return;
        VcgSoundMng.SetTargetBgm(track);
        // Playing in the sound manager isn't enough: unless Music reports playing too, everything
        // is stopped and the track starts anew with isToMusicEngine on.
        if (VcgSoundMng.IsPlayingBgm())
        {
            if (Music.IsPlaying) return;
            VcgSoundMng.StopBgmAll();
        }
        PlayFromStart();
    }

    /// <summary>Without a stage the music is that of the next play.</summary>
    public void PreloadGameBGMOnBackGround(bool is_release_others, bool is_release_playing, ApStage stage = kNextPlay)
    {
        if (stage == kNextPlay) GetPreloadGameBGMFileNameList();
        else FillPreloadList(stage);

        if (is_release_others)
        {
            // The track to keep is read before ReleaseWhere, which changes the target. It stays
            // null when playing music may go too, and then the list alone decides.
            string? kept = !is_release_playing && VcgSoundMng.IsPlayingBgm() ? VcgSoundMng.GetBgm()?.GetKeyName() : null;
            ReleaseWhere(fname => fname != kept && !m_preload_bgm_fname.Contains(fname));
        }
        foreach (string fname in m_preload_bgm_fname) VcgSoundMng.LoadBgmOnBackground(fname);
    }

    public void PlayMainBGMAndStopOthers()
    {
        if (MainTrack is not { } track) return;
        VcgSoundMng.GetFnamesBgm(m_bgm_fnames);
        for (int i = 0; i < m_bgm_fnames.Count; i++)
        {
            // Other tracks are stopped but stay loaded.
            if (m_bgm_fnames[i] == track) continue;
            VcgSoundMng.SetTargetBgm(m_bgm_fnames[i]);
            VcgSoundMng.StopBgm();
        }
        VcgSoundMng.SetTargetBgm(track);
        if (!VcgSoundMng.IsPlayingBgm()) PlayFromStart();
    }

    public bool IsTargetedMainBGM() => VcgSoundMng.GetBgm() is { } bgm && bgm.GetKeyName() == MainTrack;

    public void ReleaseGameBGM(bool is_release_playing_bgm)
    {
        foreach (string fname in m_preload_bgm_fname)
        {
            if (!VcgSoundMng.IsExistBgm(fname)) continue;
            VcgSoundMng.SetTargetBgm(fname);
            // IsPlayingBgm asks about the target set just above. Tracks spared here stay loaded,
            // but leave the list with the rest and so lose its protection.
            if (is_release_playing_bgm || !VcgSoundMng.IsPlayingBgm()) Release(fname);
        }
        m_preload_bgm_fname.Clear();
    }

    public void LoadCreditBGMAndPlay()
    {
        VcgSoundMng.StopBgmAll();
        VcgSoundMng.ReleaseBgmAll();
        FillPreloadList(ApStage.kFirst_Chapter01);
        // Everything was released before, and of the stage's tracks just the main one is loaded.
        // It plays with isToMusicEngine off, unlike in PlayFromStart.
        VcgSoundMng.LoadBgmOnBackground(m_preload_bgm_fname[0]);
        VcgSoundMng.SetVolBgm(1);
        VcgSoundMng.PlayBgm(isToMusicEngine: false);
    }

    private void FillPreloadList(ApStage stage)
    {
        m_preload_bgm_fname.Clear();
        GmSound.GetBgmFnameInStage(stage, m_preload_bgm_fname);
    }

    private static void PlayFromStart()
    {
        // A fade still running could go on changing the volume, so it is cancelled before the
        // volume is set to full.
        VcgSoundMng.CancelFadeBgm();
        VcgSoundMng.SetVolBgm(1);
        VcgSoundMng.PlayBgm(isToMusicEngine: true);
    }

    private void ReleaseWhere(Func<string, bool> isUnwanted)
    {
        // The names are gathered first, so releasing tracks doesn't disturb the walk through them.
        VcgSoundMng.GetFnamesBgm(m_bgm_fnames);
        for (int i = 0; i < m_bgm_fnames.Count; i++)
        {
            if (isUnwanted(m_bgm_fnames[i])) Release(m_bgm_fnames[i]);
        }
    }

    private static void Release(string fname)
    {
        VcgSoundMng.SetTargetBgm(fname);
        VcgSoundMng.StopBgm();
        VcgSoundMng.ReleaseBgm();
    }
}
