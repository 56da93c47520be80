/*
 * Handles the music of a level script: loading it ahead of a stage, carrying out its entries
 * during play and releasing it on leaving. PreExecuteOnStageChange starts the loads,
 * IsReadyToStageChange tells when they are complete, and ExecuteBgm acts once the timeline reaches
 * a music entry. The sound manager's play, fade and release calls take no name and work on the
 * track chosen by SetTargetBgm, so that choice has to come first. m_target_bgm keeps the last
 * named track for entries that give no name.
 */
using Quorvane.Audio;

namespace Quorvane.Stg;

public sealed partial class StgLevelContents
{
    private const float kPercent = 100f;

    /// <summary>Begins to load the music that the script plays.</summary>
    public void PreExecuteOnStageChange()
    {
        foreach (string fname in FindPlayedBgm())
        {
            if (!VcgSoundMng.IsExistBgm(fname)) VcgSoundMng.LoadBgmOnBackground(fname);
        }
    }

    /// <summary>
    /// Stops at the first music still loading and leaves it as the sound manager's target. A script
    /// that plays none is ready at once.
    /// </summary>
    public bool IsReadyToStageChange()
    {
        foreach (string fname in FindPlayedBgm())
        {
            VcgSoundMng.SetTargetBgm(fname);
            if (!VcgSoundMng.IsLoadCompletedBgm()) return false;
        }
        return true;
    }

    /// <summary>Gives up the music that nobody needs any more.</summary>
    public void ExecuteOnExitStage()
    {
        foreach (SLV_OBJECT entry in m_slv.root)
        {
            // Stop and fade entries that name a music count here too, unlike in FindPlayedBgm.
            if (entry.type != SLVObjectType.kBgm || m_slv.bgm[entry.id].fname is not { Length: > 0 } fname) continue;
            if (!LevelDelegate.IsReleaseBgm(fname) || !VcgSoundMng.IsExistBgm(fname)) continue;
            VcgSoundMng.SetTargetBgm(fname);
            VcgSoundMng.ReleaseBgm();
        }
    }

    public bool IsExistPlayBgm(string fname) => FindPlayedBgm().Contains(fname);

    /// <summary>Every music that the script plays, as often as it does. None without one.</summary>
    public List<string>? GetBgmFiles()
    {
        List<string> files = [.. FindPlayedBgm()];
        return files.Count > 0 ? files : null;
    }

    /// <summary>
    /// Ignores difficulty_flag, so music is also loaded for entries that the current difficulty
    /// skips.
    /// </summary>
    private IEnumerable<string> FindPlayedBgm()
    {
        foreach (SLV_OBJECT entry in m_slv.root)
        {
            if (entry.type != SLVObjectType.kBgm) continue;
            SLV_BGM bgm = m_slv.bgm[entry.id];
            if (bgm is { type: SLVBgmType.kPlay, fname.Length: > 0 }) yield return bgm.fname;
        }
    }

    private void ExecuteBgm(in SLV_BGM bgm)
    {
        switch (bgm.type)
        {
            case SLVBgmType.kPlay: PlayBgm(bgm); break;
            case SLVBgmType.kStop: StopBgm(bgm); break;
            case SLVBgmType.kFade: FadeBgm(bgm); break;
        }
    }

    private void PlayBgm(in SLV_BGM bgm)
    {
        TargetNamedBgm(bgm.fname);
        // Music already running goes on untouched, without a new volume or start position.
        if (VcgSoundMng.IsPlayingBgm()) return;
        VcgSoundMng.SetVolBgm(bgm.vol / kPercent);
        VcgSoundMng.PlayBgmWithFadeIn(bgm.fade, fromVol: 0f, bgm.loop, isToMusicEngine: true);
        if (bgm.start_sec > 0f) VcgSoundMng.SetTimeBgm(bgm.start_sec);
    }

    private void StopBgm(in SLV_BGM bgm)
    {
        if (bgm.fname == SLV_BGM.kAll)
        {
            VcgSoundMng.StopBgmAll();
            return;
        }
        // Kept so that a stop naming a track that is not playing can put the target back.
        string? current = VcgSoundMng.GetBgm()?.GetKeyName();
        bool isNamed = TargetNamedBgm(bgm.fname);
        if (!isNamed || VcgSoundMng.IsPlayingBgm()) VcgSoundMng.StopBgmWithFadeOut(bgm.fade, isRelease: false);
        else if (current != null) VcgSoundMng.SetTargetBgm(current);
    }

    private void FadeBgm(in SLV_BGM bgm)
    {
        TargetNamedBgm(bgm.fname);
        if (!VcgSoundMng.IsPlayingBgm()) return;
        int vol = bgm.vol;
        // Loading fills in the default volume only for entries with a name; a nameless one still
        // carries the marker, so the target's file name supplies it.
        if (vol == SLV_BGM.kDefaultVol)
            vol = LevelDelegate.GetBgmDefaultVolFromFname(VcgSoundMng.GetBgm()!.GetKeyName());
        VcgSoundMng.FadeBgm(bgm.fade, vol / kPercent);
    }

    /// <summary>Turns to a music, or without a name to the one last used. False when no name was given.</summary>
    private bool TargetNamedBgm(string? fname)
    {
        bool isNamed = !string.IsNullOrEmpty(fname);
        if (isNamed) m_target_bgm = fname;
        VcgSoundMng.SetTargetBgm(m_target_bgm ?? "");
        return isNamed;
    }
}
