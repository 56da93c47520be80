using Quorvane.Audio;
using Quorvane.Game;
using Quorvane.Ui;

namespace Quorvane.App;

// Between the live values, the records in memory and the files.
public partial class ApMain
{
    /// <summary>Writes all files whose records changed. False when one could not be written.</summary>
    public bool WriteSaveData()
    {
        bool isWritten = true;
        for (SysSaveDataType type = 0; type < SysSaveDataType.kNum; type++) isWritten &= WriteSaveData(type);
        return isWritten;
    }

    public bool WriteSaveData(SysSaveDataType type)
    {
        ApplyToSaveData();
        return SysSave.Write(type);
    }

    /// <summary>Nobody waits for the disk, and nobody is told now whether it worked.</summary>
    public void WriteSaveDataInBackground()
    {
        ApplyToSaveData();
        SysSave.WriteInBackground();
    }

    /// <summary>The whole file as it would be written now, for a backup elsewhere.</summary>
    public byte[] GetArchivedData(SysSaveDataType type)
    {
        ApplyToSaveData();
        return SysSave.GetImage(type);
    }

    /// <summary>
    /// Takes the record of a file from a backup, applies and writes it. Anything but a sound file of this type is refused
    /// and changes nothing. Restore the levelling last: it reads the progress.
    /// </summary>
    public bool RestoreArchivedData(SysSaveDataType type, byte[]? data)
    {
        if (data == null || !SysSave.Restore(type, data)) return false;
        if (type == SysSaveDataType.kSystem) ApplyLoadedSystemData();
        if (type == SysSaveDataType.kLvUp) ApplyLoadedLvUpData();
        return SysSave.Write(type);
    }

    /// <summary>Copies the values that live elsewhere into the records.</summary>
    private void ApplyToSaveData()
    {
        ApScreen screen = ApScreen.Instance;
        Settings.m_aspect_type = (byte)screen.GameWorldAspectType;
        Settings.m_view_scale = screen.GameWorldScale;
        Settings.m_view_offset = screen.GameWorldOffsetPos;
        Settings.m_resolution_type = (byte)screen.ResolutionType;
        Settings.SetKeyConfig(m_keyConfig);
        Settings.m_bgm_vol = (byte)CmnSound.GlobalBgmVol;
        Settings.m_se_vol = (byte)CmnSound.GlobalSeVol;

        ref SYS_SAVE_DATA_LVUP_RAW lvUp = ref SysSave.LvUpData.Raw;
        lvUp.m_ap = (uint)CmnLvUp.Instance.GetAp();
        for (CmnLvUpType type = 0; type < CmnLvUpType.kNum; type++)
        {
            // The raw level: the other one is that in force, which can be higher.
            lvUp.SetLevel(type, (byte)CmnLvUp.Instance.ItemFor(type).GetLvRaw());
        }
    }

    private void ApplyLoadedSystemData()
    {
        ApScreen screen = ApScreen.Instance;
        screen.GameWorldAspectType = (ApAspectType)Settings.m_aspect_type;
        screen.GameWorldScale = Settings.m_view_scale;
        screen.GameWorldOffsetPos = Settings.m_view_offset;
        screen.ResolutionType = (ApResolutionType)Settings.m_resolution_type;
        screen.ApplyGameWorld();
        m_keyConfig = Settings.GetKeyConfig();
        SysGraphicsController.ApplyGraphicsQuality(GraphicsQuality);
        CmnSound.SetAndApplyGlobalVolBgm(Settings.m_bgm_vol);
        CmnSound.SetAndApplyGlobalVolSe(Settings.m_se_vol);
        VclDevice.SetLanguage(Settings.m_language);
    }

    private void ApplyLoadedLvUpData()
    {
        ref SYS_SAVE_DATA_LVUP_RAW lvUp = ref SysSave.LvUpData.Raw;
        CmnLvUp.Instance.SetupWithAp(
            (int)lvUp.m_ap, lvUp.Levels, GetLatestPlayableChapter(ApGameMode.kChapter), GetLvUpExUnlockFlag());
    }
}
