namespace Quorvane.App;

/// <summary>The life of one save file on disk, whatever its record is.</summary>
public abstract class SysSaveFile
{
    private const int kBackupNum = 2;
    private const ulong kBackupInterval = 108000; // half an hour of play, in frames
    private const string kBackupFolder = "Backup";
    private const string kDamagedExtension = ".damaged";

    private bool m_isWriteBlocked;

    public abstract string FileName { get; }

    /// <summary>What the player should know about where the record came from.</summary>
    internal SysSaveNotice LoadNotice { get; private set; }

    private string Path => System.IO.Path.Combine(VclFile.GetDocumentPath(), FileName);

    private string BackupPath => System.IO.Path.Combine(VclFile.GetDocumentPath(), kBackupFolder, FileName);

    /// <summary>Lets the file hold the present record from the next write on.</summary>
    internal abstract void Take();

    /// <summary>The whole file, as a write would store it now.</summary>
    public abstract byte[] GetImage();

    /// <summary>Whether these are the bytes of this file, undamaged.</summary>
    public abstract bool Validate(byte[] image);

    /// <summary>Whether the record holds progress that a valid image lacks.</summary>
    internal abstract bool IsAheadOf(byte[] image);

    protected abstract bool IsChanged { get; }

    protected abstract ulong BackupTime { get; set; }

    /// <summary>Takes the record out of a valid image. True when nothing in it had to be repaired.</summary>
    protected abstract bool TakeImage(byte[] image);

    protected abstract void TakeDefaults();

    /// <summary>Remembers that the file holds the record that was taken.</summary>
    protected abstract void NoteWritten();

    /// <summary>Reads the newest good copy; without any the record starts anew, which is a loss except at the first start.</summary>
    internal void Load(bool isFirstStart)
    {
        VclFileResult result = VclFile.ReadWithBackups(Path, kBackupNum, Validate, out byte[]? image);
        bool isFallback = (result & (VclFileResult.kFromBackup | VclFileResult.kNoData)) != 0;
        if (image == null)
        {
            byte[]? backup = VclFile.ReadFile(BackupPath);
            if (backup != null && Validate(backup)) image = backup;
        }

        // What could not be seen must not be overwritten.
        m_isWriteBlocked = (result & VclFileResult.kReadError) != 0;
        bool isDamaged = (result & VclFileResult.kInvalid) != 0;
        if (isDamaged) VclFile.CopyFile(Path, Path + kDamagedExtension);

        bool isSound = false;
        if (image == null) TakeDefaults();
        else isSound = TakeImage(image);
        if (isSound && !isFallback) NoteWritten();

        if (m_isWriteBlocked) LoadNotice = SysSaveNotice.kUnreadable;
        else if (image != null && isFallback) LoadNotice = SysSaveNotice.kRecovered;
        else if (image == null && !isFirstStart) LoadNotice = SysSaveNotice.kLost;
    }

    /// <summary>Takes the record that an unfinished save meant for this file, unless the loaded one has come further.</summary>
    internal void CatchUpWith(byte[] image)
    {
        if (LoadNotice != SysSaveNotice.kLost && IsAheadOf(image)) return;
        TakeImage(image);
        if (LoadNotice == SysSaveNotice.kLost) LoadNotice = SysSaveNotice.kRecovered;
        if (LoadNotice == SysSaveNotice.kUnreadable) LoadNotice = SysSaveNotice.kNone; // it stays owed, and the note keeps the progress
    }

    /// <summary>Writes what loading had to repair, replace or begin anew, so that a file that is missing at the next start was lost.</summary>
    internal void WriteBack() => Write(BackupTime);

    /// <summary>Writes the record that was taken if it differs from the last one. After a failure the next call tries again.</summary>
    internal bool Write(ulong playTime)
    {
        if (!IsChanged) return true;
        if (m_isWriteBlocked) return false;

        // An older save that was restored lies behind the backup's time.
        ulong oldBackupTime = BackupTime;
        bool isBackupDue = playTime < oldBackupTime || playTime - oldBackupTime >= kBackupInterval;
        if (isBackupDue) BackupTime = playTime;

        VclFileResult result = VclFile.WriteWithBackups(Path, GetImage(), kBackupNum, Validate);
        if ((result & VclFileResult.kWriteError) != 0)
        {
            BackupTime = oldBackupTime;
            return false;
        }
        NoteWritten();
        if (isBackupDue) CopyToBackupFolder();
        return true;
    }

    /// <summary>Replaces the record by that of another image, or refuses and changes nothing.</summary>
    internal bool Restore(byte[] image)
    {
        if (!Validate(image)) return false;
        TakeImage(image);
        return true;
    }

    private void CopyToBackupFolder()
    {
        // A missing copy costs nothing now, and half an hour later the next one is due.
        if (VclFile.CreateDirectory(System.IO.Path.GetDirectoryName(BackupPath)!)) VclFile.CopyFile(Path, BackupPath);
    }
}
