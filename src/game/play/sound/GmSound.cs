using Quorvane.App;
using Quorvane.Audio;

namespace Quorvane.Game;

/// <summary>
/// What the play does with its music beyond the level scripts: it comes back after a boss, rises by a semitone at a bar
/// that suits the piece, and sinks under a low-pass filter during the time special.
/// </summary>
public sealed partial class GmSound
{
    private readonly GmSoundSpTime m_sp_time = new();

    /// <summary>Once a frame, also while the play is paused.</summary>
    public void PreUpdate()
    {
        m_sp_time.Update();
        UpdateBgmPitch();
    }

    public void StartSpTimeEffect() => m_sp_time.Start();

    public void EndSpTimeEffect() => m_sp_time.End();

    public void ResetEffect()
    {
        m_sp_time.Reset();
        ResetBgmPitch();
    }

    /// <summary>
    /// Resumes the stage's music after its boss, from a place where it picks up well. Does nothing where the story wants
    /// silence, or when music plays already.
    /// </summary>
    public static void PlayBGMAfterDestroyedBoss()
    {
        GmSpec spec = GmMain.Instance.GetSpec();
        if (IsSilentAfterBoss(spec.m_stage) || GetResumption(spec) is not { } resumption) return;
        if (!VcgSoundMng.IsExistBgm(resumption.Music)) return;

        VcgSoundMng.SetTargetBgm(resumption.Music);
        if (VcgSoundMng.IsPlayingBgm()) return;
        const float percent = 0.01f;
        VcgSoundMng.SetVolBgm(CmnSound.GetBgmDefaultVolFromFname(resumption.Music) * percent);
        VcgSoundMng.SetTimeBgm(VcgSoundMisc.CalcSeconds(kTempo, resumption.At.Beats));
        VcgSoundMng.PlayBgmWithFadeIn(resumption.At.FadeFrames, isToMusicEngine: true);
    }

    private static bool IsSilentAfterBoss(ApStage stage) =>
        stage == ApDefinition.GetLastStage(ApGameMode.kChallenge) || ApDefinition.Is506_509(stage) ||
        (stage == ApDefinition.GetLastStage(ApGameMode.kChapter) && !ApMain.Instance.IsUnlockedTrueChapterMode());

    private static (string Music, Resumption At)? GetResumption(GmSpec spec)
    {
        int chapter = ApDefinition.GetChapterFromStage(spec.m_stage);
        int challenge = Math.Max(ApDefinition.GetChallengeFromStage(spec.m_stage), 0);
        return spec.GameMode switch
        {
            ApGameMode.kChapter => (kInitialBgmFnamesInChapter[chapter], kAfterDestroyedBoss[chapter]),
            ApGameMode.kTrueChapter => (kInitialBgmFnamesInTrueChapter[chapter], kAfterDestroyedBoss_Black[chapter]),
            ApGameMode.kChallenge => (kInitialBgmFnamesInChallenge[challenge][0], kAfterDestroyedBoss_Black[challenge]),
            _ => null,
        };
    }
}
