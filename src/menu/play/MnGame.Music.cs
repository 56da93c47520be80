using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Game;

namespace Quorvane.Menu;

// The music of a chapter runs on between menus and plays: softly while the screen is closed.
public sealed partial class MnGame
{
    private const float kPercent = 100;
    private const float kSoftly = 0.15f;
    private const int kSoftFadeFrames = 30;
    private const int kFullFadeFrames = 60;

    private bool m_is_resume_bgm;
    private float m_resume_bgm_vol;

    private static bool IsChapterMusic(GmSpec spec) => spec.m_is_extra || ApDefinition.IsChapterModeSeries(spec.GameMode);

    /// <summary>The end of the chapters, true or not.</summary>
    private static bool IsLastOfAll(ApStage stage) =>
        stage == ApDefinition.GetLastStage(ApGameMode.kChapter) || stage == ApDefinition.GetLastStage(ApGameMode.kTrueChapter);

    /// <summary>The pause menu silenced the music of a play that was left in it.</summary>
    private void RememberPausedMusic()
    {
        if (m_end_type is not (GmGameEndType.kQuit or GmGameEndType.kRestart)) return;
        if (!IsChapterMusic(GmMain.Instance.GetSpec()) || !VcgSoundMng.IsPausedBgm()) return;
        m_is_resume_bgm = true;
        m_resume_bgm_vol = VcgSoundMng.GetBgm() is { } bgm
            ? CmnSound.GetBgmDefaultVolFromFname(bgm.GetKeyName()) / kPercent
            : 1;
    }

    private void ResumeMusicSoftly()
    {
        m_is_resume_bgm &= m_is_506_509 || MnSound.Instance.IsTargetedMainBGM();
        if (!m_is_resume_bgm) return;
        VcgSoundMng.SetVolBgm(0);
        VcgSoundMng.ResumeBgm();
        VcgSoundMng.FadeBgm(kSoftFadeFrames, m_resume_bgm_vol * kSoftly);
    }

    /// <summary>After a play that has a result, its screen decides.</summary>
    private void HandOverMusic(GmSpec? spec)
    {
        VcgSoundMng.CancelFadeBgm();
        VcgSoundMng.StopAllChannel();
        VcgSoundMng.StopAllSe();
        if (m_is_resume_bgm)
        {
            VcgSoundMng.FadeBgm(kFullFadeFrames, m_resume_bgm_vol);
            return;
        }
        if (m_end_type is not (GmGameEndType.kGameOver or GmGameEndType.kQuit or GmGameEndType.kRestart)) return;
        if (spec == null || IsLastOfAll(spec.m_stage) || !IsChapterMusic(spec)) StopMusic(spec);
        else if (!m_is_506_509) MnSound.Instance.PlayMainBGMAndStopOthers();
    }

    private void StopMusic(GmSpec? spec)
    {
        VcgSoundMng.SetVolBgm(0);
        VcgSoundMng.StopBgmAll();
        if (m_end_type != GmGameEndType.kRestart) return;
        ApMain.Instance.ResetAllProgress();
        MnSound.Instance.PreloadGameBGMOnBackGround(
            is_release_others: true, is_release_playing: true, spec?.m_start_stage ?? ApMain.Instance.StartStage);
    }
}
