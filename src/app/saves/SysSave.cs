namespace Quorvane.App;

/// <summary>
/// The three save files. Scenes, tasks and work in the background all write them, so whatever touches the disk takes the lock.
/// Reading and changing the records in memory needs none: scenes and tasks never run at the same time, and the background
/// writes what was taken from the records before.
/// </summary>
public static class SysSave
{
    /// <summary>Lies there until the first start has made all files. Who kills it before has lost nothing.</summary>
    private const string kFirstStartName = "first-start";

    private static readonly Lock s_lock = new();

    public static SysSaveData<SYS_SAVE_DATA_SYSTEM_RAW> SystemData { get; private set; } = new();

    public static SysSaveData<SYS_SAVE_DATA_PLAY_RAW> PlayData { get; private set; } = new();

    public static SysSaveData<SYS_SAVE_DATA_LVUP_RAW> LvUpData { get; private set; } = new();

    private static SysSaveData<SYS_SAVE_DATA_SYSTEM_RAW> s_defaultSystem = new();
    private static readonly SysSaveData<SYS_SAVE_DATA_LVUP_RAW> s_defaultLvUp = new();
    private static SysSaveNotice s_notice;
    private static SysSaveNotice s_told;

    /// <summary>Only for reading.</summary>
    public static SysSaveData<SYS_SAVE_DATA_SYSTEM_RAW> GetDefaultSystemData() => s_defaultSystem;

    /// <summary>Only for reading.</summary>
    public static SysSaveData<SYS_SAVE_DATA_LVUP_RAW> GetDefaultLvUpData() => s_defaultLvUp;

    /// <summary>Reads all files. Called once the screen is known, because some defaults depend on its shape.</summary>
    public static void Load()
    {
        lock (s_lock)
        {
            s_defaultSystem = new SysSaveData<SYS_SAVE_DATA_SYSTEM_RAW>();
            s_notice = s_told = SysSaveNotice.kNone;
            string mark = Path.Combine(VclFile.GetDocumentPath(), kFirstStartName);
            bool isFirstStart = !VclFile.HasDocuments() || VclFile.FileExistsAtPath(mark);
            if (isFirstStart) VclFile.WriteFile(mark, []);
            foreach (SysSaveFile file in CreateFiles()) Report(file.Load(isFirstStart));
            if (isFirstStart) VclFile.DeleteFile(mark);
            FinishPending();
        }
    }

    /// <summary>Writes the file if its record changed. True when the file then holds the record.</summary>
    public static bool Write(SysSaveDataType type)
    {
        lock (s_lock)
        {
            SysSavePending.Forget(); // it is older
            GetFile(type).Take();
            return WriteTaken(type, SystemData.Raw.m_play_time);
        }
    }

    /// <summary>Writes all files with what their records hold now. Meanwhile the game goes on, however slow the disk is.</summary>
    public static void WriteInBackground()
    {
        ulong playTime = SystemData.Raw.m_play_time;
        lock (s_lock)
        {
            for (SysSaveDataType type = 0; type < SysSaveDataType.kNum; type++) GetFile(type).Take();
        }
        Task.Run(() =>
        {
            lock (s_lock)
            {
                SysSavePending.Note(GetFiles());
                for (SysSaveDataType type = 0; type < SysSaveDataType.kNum; type++) WriteTaken(type, playTime);
                SysSavePending.Forget();
            }
        });
    }

    public static byte[] GetImage(SysSaveDataType type)
    {
        lock (s_lock)
        {
            GetFile(type).Take();
            return GetFile(type).GetImage();
        }
    }

    public static bool Validate(SysSaveDataType type, byte[] image) => GetFile(type).Validate(image);

    /// <summary>Replaces a record by that of another image of its file. False, and no change, for anything else.</summary>
    public static bool Restore(SysSaveDataType type, byte[] image)
    {
        lock (s_lock) return GetFile(type).Restore(image);
    }

    /// <summary>The gravest thing that happened to the files and was not yet told; afterwards none.</summary>
    public static SysSaveNotice TakeNotice()
    {
        lock (s_lock)
        {
            if (s_notice <= s_told) return SysSaveNotice.kNone;
            return s_told = s_notice;
        }
    }

    /// <summary>Writes again what a program that was killed had begun to write.</summary>
    private static void FinishPending()
    {
        if (SysSavePending.Read(GetFiles()) is { } images)
        {
            for (SysSaveDataType type = 0; type < SysSaveDataType.kNum; type++)
            {
                GetFile(type).Restore(images[(int)type]);
                WriteTaken(type, SystemData.Raw.m_play_time);
            }
        }
        SysSavePending.Forget();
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
