namespace Quorvane.App;

/// <summary>
/// The three save files. Scenes and tasks never run at the same time, and use the records in memory freely. The background writes
/// copies of them, one after another; whatever else touches the files waits for it first.
/// </summary>
public static class SysSave
{
    /// <summary>Lies there until the first start has made all files. Who kills it before has lost nothing.</summary>
    private const string kFirstStartName = "first-start";

    public static SysSaveData<SYS_SAVE_DATA_SYSTEM_RAW> SystemData { get; private set; } = new();

    public static SysSaveData<SYS_SAVE_DATA_PLAY_RAW> PlayData { get; private set; } = new();

    public static SysSaveData<SYS_SAVE_DATA_LVUP_RAW> LvUpData { get; private set; } = new();

    private static SysSaveData<SYS_SAVE_DATA_SYSTEM_RAW> s_defaultSystem = new();
    private static readonly SysSaveData<SYS_SAVE_DATA_LVUP_RAW> s_defaultLvUp = new();
    private static Task s_background = Task.CompletedTask;
    private static bool s_isUnfinished; // a file is still owed, or the note still lies there
    private static volatile SysSaveNotice s_notice;
    private static SysSaveNotice s_told;

    /// <summary>Only for reading.</summary>
    public static SysSaveData<SYS_SAVE_DATA_SYSTEM_RAW> GetDefaultSystemData() => s_defaultSystem;

    /// <summary>Only for reading.</summary>
    public static SysSaveData<SYS_SAVE_DATA_LVUP_RAW> GetDefaultLvUpData() => s_defaultLvUp;

    /// <summary>Reads all files. Called once the screen is known, because some defaults depend on its shape.</summary>
    public static void Load()
    {
        WaitForBackground();
        s_defaultSystem = new SysSaveData<SYS_SAVE_DATA_SYSTEM_RAW>();
        s_notice = s_told = SysSaveNotice.kNone;
        string mark = Path.Combine(VclFile.GetDocumentPath(), kFirstStartName);
        bool isFirstStart = !VclFile.HasDocuments() || VclFile.FileExistsAtPath(mark);
        if (isFirstStart) VclFile.WriteFile(mark, []);

        SysSaveFile[] files = CreateFiles();
        foreach (SysSaveFile file in files) file.Load(isFirstStart);
        s_isUnfinished = TakePending(files);
        if (s_isUnfinished) WriteTogether(SystemData.Raw.m_play_time);
        else foreach (SysSaveFile file in files) file.WriteBack();
        foreach (SysSaveFile file in files) Report(file.LoadNotice);
        if (isFirstStart) VclFile.DeleteFile(mark);
    }

    /// <summary>
    /// Writes the file if its record changed. True when the file then holds the record. While a save is unfinished, this goes
    /// for all three: none may get ahead of the note.
    /// </summary>
    public static bool Write(SysSaveDataType type)
    {
        WaitForBackground();
        foreach (SysSaveFile file in GetFiles()) file.Take();
        ulong playTime = SystemData.Raw.m_play_time;
        return s_isUnfinished ? WriteTogether(playTime) : WriteTaken(type, playTime);
    }

    /// <summary>Writes all files with what their records hold now. Meanwhile the game goes on, however slow the disk is.</summary>
    public static void WriteInBackground()
    {
        var (system, play, lvUp) = (SystemData.Raw, PlayData.Raw, LvUpData.Raw);
        s_background = s_background.ContinueWith(_ =>
        {
            SystemData.Take(system);
            PlayData.Take(play);
            LvUpData.Take(lvUp);
            // What stands in for a file that can't be read must not reach that file by way of a note.
            bool isAllKnown = GetFiles().All(static file => file.LoadNotice != SysSaveNotice.kUnreadable);
            if (isAllKnown || s_isUnfinished) WriteTogether(system.m_play_time);
            else for (SysSaveDataType type = 0; type < SysSaveDataType.kNum; type++) WriteTaken(type, system.m_play_time);
        }, TaskScheduler.Default);
    }

    public static void WaitForBackground() => s_background.Wait();

    public static byte[] GetImage(SysSaveDataType type)
    {
        WaitForBackground();
        GetFile(type).Take();
        return GetFile(type).GetImage();
    }

    public static bool Validate(SysSaveDataType type, byte[] image) => GetFile(type).Validate(image);

    /// <summary>Replaces a record by that of another image of its file. False, and no change, for anything else.</summary>
    public static bool Restore(SysSaveDataType type, byte[] image)
    {
        WaitForBackground();
        s_isUnfinished |= SysSavePending.Exists; // even one that could not be read or deleted would undo this at the next start
        return GetFile(type).Restore(image);
    }

    /// <summary>The gravest thing that happened to the files and was not yet told; afterwards none. Never waits.</summary>
    public static SysSaveNotice TakeNotice()
    {
        SysSaveNotice notice = s_notice;
        return notice <= s_told ? SysSaveNotice.kNone : s_told = notice;
    }

    /// <summary>Takes from the note of an unfinished save what the files lack. False without a note that counts.</summary>
    private static bool TakePending(SysSaveFile[] files)
    {
        if (SysSavePending.Read(files) is not { } images) return false;
        if (PlayData.IsAheadOf(images[(int)SysSaveDataType.kPlay]))
        {
            SysSavePending.Forget(); // the files know of plays that it doesn't: they were brought here after it
            return false;
        }
        for (int i = 0; i < files.Length; i++) files[i].CatchUpWith(images[i]);
        return true;
    }

    /// <summary>
    /// Notes what was taken from the records, writes it, and lets the note go once all files hold it. True when they do and no
    /// older note is left.
    /// </summary>
    private static bool WriteTogether(ulong playTime)
    {
        bool isNoted = SysSavePending.Note(GetFiles());
        bool isSystemWritten = WriteTaken(SysSaveDataType.kSystem, playTime);
        bool isApWritten = WriteTaken(SysSaveDataType.kLvUp, playTime);
        // The plays come last, and only once their AP are safe somewhere: a note that they have passed no longer counts.
        bool isPlayWritten = (isApWritten || isNoted) && WriteTaken(SysSaveDataType.kPlay, playTime);
        bool isWritten = isSystemWritten && isApWritten && isPlayWritten;
        if (isWritten) SysSavePending.Forget();
        s_isUnfinished = !isWritten || SysSavePending.Exists;
        return isWritten && (isNoted || !s_isUnfinished);
    }

    private static bool WriteTaken(SysSaveDataType type, ulong playTime)
    {
        bool isWritten = GetFile(type).Write(playTime);
        if (!isWritten) Report(SysSaveNotice.kNotWritten);
        return isWritten;
    }

    private static void Report(SysSaveNotice notice)
    {
        if (notice > s_notice) s_notice = notice;
    }

    private static SysSaveFile[] CreateFiles()
    {
        SystemData = new SysSaveData<SYS_SAVE_DATA_SYSTEM_RAW>();
        PlayData = new SysSaveData<SYS_SAVE_DATA_PLAY_RAW>();
        LvUpData = new SysSaveData<SYS_SAVE_DATA_LVUP_RAW>();
        return GetFiles();
    }

    /// <summary>In the order of <see cref="SysSaveDataType"/>.</summary>
    private static SysSaveFile[] GetFiles() => [SystemData, PlayData, LvUpData];

    private static SysSaveFile GetFile(SysSaveDataType type) => GetFiles()[(int)type];
}
