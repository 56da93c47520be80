using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>
/// The player's backup: one file in their own folder, which they can carry to the same folder of another machine. Every
/// request runs on the main thread before the next frame; who asked watches <see cref="IsProcessing"/>.
/// </summary>
public sealed class MnBackupData : VclSingleton<MnBackupData>
{
    public const string kSaveFileName = "user_save";

    private MnBackupArchive? m_archive; // the file as it was read or written last

    public static string FilePath => Path.Combine(VclFile.GetPlayerPath(), kSaveFileName);

    public bool IsProcessing { get; private set; }

    /// <summary>The last request failed, and the player was told why.</summary>
    public bool IsError { get; private set; }

    public bool IsAvailableCloudData() => m_archive != null;

    public string GetAppVersionString() => m_archive?.AppVersion ?? CmnLocalization.kMissing;

    public string GetTimeStampString() => m_archive?.TimeStamp ?? CmnLocalization.kMissing;

    public string GetPlayTimeString() => m_archive == null
        ? CmnLocalization.kMissing
        : GeNumericUtil.GetFrameToHourStrWithSymbol(m_archive.PlayTime, new VclString(0)).ToString();

    /// <summary>0 without a backup.</summary>
    public ulong GetPlayTimeOnCloud() => m_archive?.PlayTime ?? 0;

    /// <summary>Reads the file, if there is one.</summary>
    public void Open() => Post(() => !File.Exists(FilePath) ? null : Read());

    public void Save() => Post(() =>
    {
        MnBackupArchive archive = MnBackupArchive.Make();
        bool isWritten = VclFile.CreateDirectory(VclFile.GetPlayerPath()) && VclFile.WriteFile(FilePath, archive.GetFile());
        return isWritten ? archive : Fail("Others_Backup_SaveError", m_archive);
    });

    /// <summary>Reads the file anew. Whatever is wrong with it, the present data then stay as they are.</summary>
    public void Restore() => Post(() =>
    {
        MnBackupArchive? archive = Read();
        if (archive == null) return null;
        if (!archive.Apply()) return Fail("Others_Backup_RestoreError", archive);
        MnCommon.OnRestoreFromCloud();
        return archive;
    });

    private void Post(Func<MnBackupArchive?> work)
    {
        IsProcessing = true; // from now on, else who asked would take the request for done
        IsError = false;
        GeCoroutine.RunOnMainThread(() =>
        {
            try
            {
                m_archive = work();
            }
            finally
            {
                IsProcessing = false;
            }
        });
    }

    private MnBackupArchive? Read()
    {
        if (VclFile.ReadFile(FilePath) is not { } file) return Fail("Others_Backup_OpenError", null);
        return MnBackupArchive.Read(file) ?? Fail("Others_Backup_Damaged", null);
    }

    private MnBackupArchive? Fail(string text, MnBackupArchive? archive)
    {
        IsError = true;
        SysUISystemAlert.ShowAlert(CmnLocalization.GetStringMenu("Others_BackupDialog"), CmnLocalization.GetStringMenu(text));
        return archive;
    }
}
