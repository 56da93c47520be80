/*
 * Checks the form of the save files on disk and what loading and writing do when files are
 * damaged, missing, blocked or only partly written. A test sets fields in the static data of
 * SysSave, writes them, harms the files in its own folder, loads again and compares the data and
 * the notice. TakeNotice hands a notice out once, so the order of these calls matters.
 * WritePlayCount and WriteAll make recognisable generations of files, and Damage spoils one in a
 * named way.
 */
using System.Buffers.Binary;
using System.Collections.Concurrent;
using System.Security.Cryptography;
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Tests.House;

namespace Quorvane.Tests.App;

/// <summary>
/// SysSave and VclFile hold static state, so these tests mustn't run beside others that use it;
/// tests of one collection run one after another.
/// </summary>
[Collection(SharedState.kName)]
public sealed class SysSaveTests : IDisposable
{
    private const string kPlayFile = "sysdata2.dat";
    private static readonly string[] s_files = ["sysdata.dat", kPlayFile, "sysdata3.dat"];

    /// <summary>
    /// Its constructor points the documents folder to a new place and loads, so each test starts
    /// from fresh data.
    /// </summary>
    private readonly SaveFolder m_folder = new();

    public void Dispose() => m_folder.Dispose();

    [Theory] // these bytes lie on players' disks: they must not change
    [InlineData(SysSaveDataType.kSystem, 1088, "SDSY", null)]
    [InlineData(SysSaveDataType.kPlay, 15792, "SDPL", "adfbb1dfd37f25a635d1b819e8064cb4")]
    [InlineData(SysSaveDataType.kLvUp, 2112, "SDLV", "3d4b9c66c3692dec16af3bd98e4a2527")]
    public void FreshFilesHaveTheirFixedForm(SysSaveDataType type, int size, string signature, string? digest)
    {
        // The signature lies at 4 and the digest at 32, 16 bytes long. The system row gives no
        // digest, so only its size and signature are compared.
        byte[] image = SysSave.GetImage(type);
        Assert.Equal(size, image.Length);
        Assert.Equal(signature, System.Text.Encoding.ASCII.GetString(image, 4, 4));
        if (digest != null) Assert.Equal(digest, Convert.ToHexStringLower(image.AsSpan(32, 16)));
    }

    [Fact]
    public void FieldsLieAtTheirPlacesInTheFile()
    {
        ref SYS_SAVE_DATA_SYSTEM_RAW settings = ref SysSave.SystemData.Raw;
        settings.m_lv_up_new_flag[16] = 128;
        settings.m_view_scale.Y = 75;
        settings.m_level_up_ply_type = 5;
        SysSave.PlayData.Raw.GetStage((ApStage)151, ApDifficulty.kHard).m_play_count = 7;

        byte[] system = SysSave.GetImage(SysSaveDataType.kSystem);
        // The data begins behind a head of 64 bytes, so this flag lies at 88 within it.
        Assert.Equal(128, system[152]);
        Assert.Equal(75f, BinaryPrimitives.ReadSingleLittleEndian(system.AsSpan(64 + 156)));
        Assert.Equal(5, system[64 + 240]);
        // The stage's entry is number 28 (5 * 5 + 3) of 64 bytes each, and its count lies at 32
        // within it: 64 + 10288 + 1792 + 32 = 12176. The count is 7, so its lowest byte is enough
        // to compare.
        Assert.Equal(7, SysSave.GetImage(SysSaveDataType.kPlay)[64 + 10288 + (5 * 5 + 3) * 64 + 32]);
    }

    [Theory]
    [InlineData("cut short")]
    [InlineData("a flipped bit")]
    [InlineData("too long")]
    [InlineData("a newer version")]
    [InlineData("empty")]
    [InlineData("missing")]
    public void TheNewestGoodCopyTakesThePlaceOfADamagedFile(string damage)
    {
        // Each write keeps the file before it as a copy. With 3 in the damaged file, the newest
        // good copy holds 2.
        WritePlayCount(1);
        WritePlayCount(2);
        WritePlayCount(3);
        Damage(m_folder.PathOf(kPlayFile), damage);

        SysSave.Load();
        Assert.Equal(2u, SysSave.PlayData.Raw.m_total_play_count);
        Assert.Equal(SysSaveNotice.kRecovered, SysSave.TakeNotice());
        Assert.Equal(SysSaveNotice.kNone, SysSave.TakeNotice()); // the player is told once
        // The damaged file is kept under another name; a missing one leaves nothing to keep.
        Assert.Equal(damage != "missing", File.Exists(m_folder.PathOf(kPlayFile + ".damaged")));

        // The first load has put the good copy in place, so a second finds nothing wrong.
        SysSave.Load();
        Assert.Equal(2u, SysSave.PlayData.Raw.m_total_play_count);
        Assert.Equal(SysSaveNotice.kNone, SysSave.TakeNotice());
    }

    [Fact]
    public void TheBackupFolderIsTheLastResortBeforeANewStart()
    {
        // At a play time of 107999 there is no backup yet. At 108000 the file with count 2 goes
        // into the folder, and the write with 3 just after it doesn't replace that backup.
        SysSave.SystemData.Raw.m_play_time = 107999;
        WritePlayCount(1);
        Assert.False(File.Exists(m_folder.PathOf("Backup/" + kPlayFile)));
        SysSave.SystemData.Raw.m_play_time = 108000;
        WritePlayCount(2);
        SysSave.SystemData.Raw.m_play_time++;
        WritePlayCount(3);
        // The pattern takes in the file and its copies, but only in the folder itself, so the one
        // in Backup stays whole.
        foreach (string file in Directory.GetFiles(m_folder.Folder, kPlayFile + "*")) Damage(file, "cut short");

        SysSave.Load();
        Assert.Equal(2u, SysSave.PlayData.Raw.m_total_play_count);
        Assert.Equal(SysSaveNotice.kRecovered, SysSave.TakeNotice());

        File.Delete(m_folder.PathOf("Backup/" + kPlayFile));
        // The load before wrote good files again, so they have to be spoiled once more. With the
        // backup gone as well, the count starts from 0 and the loss is told.
        foreach (string file in Directory.GetFiles(m_folder.Folder, kPlayFile + "*")) Damage(file, "cut short");
        SysSave.Load();
        Assert.Equal(0u, SysSave.PlayData.Raw.m_total_play_count);
        Assert.Equal(SysSaveNotice.kLost, SysSave.TakeNotice());
    }

    [Theory] // also before anything was played: each start leaves all files behind
    [InlineData(kPlayFile + "*", SysSaveNotice.kLost)]
    [InlineData("sysdata*", SysSaveNotice.kLost)]
    [InlineData("*", SysSaveNotice.kNone)]
    public void OnlyTheFirstStartMissesNoFile(string missing, SysSaveNotice expected)
    {
        // The replay folder is a sign of earlier use: while it is there, missing saves count as
        // lost even if no save file is left. Only with it gone, too, does the start count as the
        // first.
        Directory.CreateDirectory(m_folder.PathOf("Replay"));
        foreach (string file in Directory.GetFiles(m_folder.Folder, missing)) File.Delete(file);
        if (missing == "*") Directory.Delete(m_folder.PathOf("Replay"));

        SysSave.Load();
        Assert.Equal(expected, SysSave.TakeNotice());
        SysSave.Load();
        Assert.Equal(SysSaveNotice.kNone, SysSave.TakeNotice());
    }

    /// <summary>Killed after whichever file, it leaves nothing behind that the next start would miss.</summary>
    [Fact]
    public void TheFirstStartCanBeCutOff()
    {
        // The watcher reports from other threads, hence the concurrent queue. The order of the
        // names is the order in which the files came into being.
        var made = new ConcurrentQueue<string>();
        using (var watcher = new FileSystemWatcher(m_folder.Folder))
        {
            DeleteAll();
            watcher.Renamed += (_, file) => made.Enqueue(file.Name!); // each is written under another name
            watcher.EnableRaisingEvents = true;
            SysSave.Load();
            // Reports can arrive after Load has returned, so the test waits for the one of
            // sysdata3.dat, but no longer than ten seconds.
            Assert.True(SpinWait.SpinUntil(() => made.Contains("sysdata3.dat"), TimeSpan.FromSeconds(10)));
        }
        // A name that came up twice would throw here. If reading gives null, the file counts as
        // empty.
        Dictionary<string, byte[]> files = made.ToDictionary(name => name, name => VclFile.ReadFile(m_folder.PathOf(name)) ?? []);
        // A count of 0 stands for a kill before the first file, the full count for one after the
        // last; each round leaves just that many files, in the order they were made.
        for (int count = 0; count <= made.Count; count++)
        {
            DeleteAll();
            foreach (string name in made.Take(count)) File.WriteAllBytes(m_folder.PathOf(name), files[name]);
            SysSave.Load();
            Assert.Equal(SysSaveNotice.kNone, SysSave.TakeNotice());
        }
    }

    /// <summary>Killed between two files, or while it noted what they were to hold, it never leaves a half of each.</summary>
    [Fact]
    public void AllFilesAreWrittenOrNone()
    {
        WriteAll(1);
        byte[][] old = ReadAll();
        WriteAll(2);
        byte[][] written = ReadAll();
        // The note is the three new files joined in the order of s_files.
        byte[] pending = [.. written.SelectMany(static file => file)];

        // With a count of 1, for example, only sysdata.dat is new and the other two are old, yet
        // both values must be 2. The second load shows that this holds on disk as well.
        for (int count = 0; count <= s_files.Length; count++)
        {
            Leave([.. written.Take(count), .. old.Skip(count)], pending);
            Assert.Equal((2u, 2), Load());
            Assert.Equal((2u, 2), Load());
        }
        // A note short of one byte must not be used at all, so the old files stand.
        Leave(old, pending[..^1]);
        Assert.Equal(1u, Load().Plays);

        // Once a load has used the note, a later save must win: the note's 2 may not come back
        // over 3.
        Leave(old, pending);
        SysSave.Load();
        WriteAll(3);
        Assert.Equal((3u, 3), Load());

        void Leave(byte[][] files, byte[] next)
        {
            for (int i = 0; i < s_files.Length; i++) File.WriteAllBytes(m_folder.PathOf(s_files[i]), files[i]);
            File.WriteAllBytes(m_folder.PathOf("sysdata.new"), next);
        }

        byte[][] ReadAll() => [.. s_files.Select(file => File.ReadAllBytes(m_folder.PathOf(file)))];
    }

    [Fact]
    public void AWriteThatFailsIsReportedAndTriedAgain()
    {
        WritePlayCount(1);
        // With its folder gone the write has nowhere to go. The count of 2 stays in memory, and
        // the same call succeeds once the folder is back.
        string away = m_folder.Folder + "-away";
        Directory.Move(m_folder.Folder, away);
        SysSave.PlayData.Raw.m_total_play_count = 2;
        Assert.False(SysSave.Write(SysSaveDataType.kPlay));
        Assert.Equal(SysSaveNotice.kNotWritten, SysSave.TakeNotice());

        Directory.Move(away, m_folder.Folder);
        Assert.True(SysSave.Write(SysSaveDataType.kPlay));
        SysSave.Load();
        Assert.Equal(2u, SysSave.PlayData.Raw.m_total_play_count);
    }

    [Fact]
    public void AFileThatCannotBeReadIsNeverOverwritten()
    {
        WritePlayCount(5);
        byte[] before = File.ReadAllBytes(m_folder.PathOf(kPlayFile));
        // The file is blocked only during the load and free again afterwards. The write must be
        // refused all the same, since the data in memory never came from that file.
        using (new FileStream(m_folder.PathOf(kPlayFile), FileMode.Open, FileAccess.ReadWrite, FileShare.None)) SysSave.Load();

        SysSave.PlayData.Raw.m_total_play_count = 1;
        Assert.False(SysSave.Write(SysSaveDataType.kPlay));
        Assert.Equal(SysSaveNotice.kUnreadable, SysSave.TakeNotice());
        Assert.Equal(before, File.ReadAllBytes(m_folder.PathOf(kPlayFile)));
    }

    [Fact]
    public void LoadingRepairsEachFieldAloneAndWritesTheFileBack()
    {
        // Three settings are out of range and two are good (60 and the volume). The first three
        // must be replaced without touching the others.
        ref SYS_SAVE_DATA_SYSTEM_RAW settings = ref SysSave.SystemData.Raw;
        settings.m_hud_pause_scale = 300;
        settings.m_view_scale = new Vector2(float.NaN, 60);
        settings.m_player_type[1] = 9;
        settings.m_bgm_vol = 100;
        SysSave.Write(SysSaveDataType.kSystem);
        ref SYS_SAVE_DATA_STAGE stage = ref SysSave.PlayData.Raw.GetStage((ApStage)21, ApDifficulty.kNum);
        stage.m_high_score.m_score = 1000;
        stage.m_high_score.m_dest_rate = 101;
        stage.m_play_count = 4;
        SysSave.Write(SysSaveDataType.kPlay);

        SysSave.Load();
        // The reference is taken again so that it surely points to the data as loaded.
        settings = ref SysSave.SystemData.Raw;
        Assert.Equal(100, settings.m_hud_pause_scale);
        Assert.Equal(new Vector2(100, 60), settings.m_view_scale);
        Assert.Equal(-1, settings.m_player_type[1]);
        Assert.Equal(100, settings.m_bgm_vol);
        stage = ref SysSave.PlayData.Raw.GetStage((ApStage)21, ApDifficulty.kNum);
        // The rate of 101 is what's wrong, but the score of 1000 goes with it because both belong
        // to one run. The play count of 4 lies outside that run and stays.
        Assert.Equal(0u, stage.m_high_score.m_score); // half a best run would be a lie
        Assert.Equal(4u, stage.m_play_count);
        // The file equals the repaired data, so the repair was written and not only made in
        // memory.
        Assert.Equal(SysSave.GetImage(SysSaveDataType.kSystem), File.ReadAllBytes(m_folder.PathOf("sysdata.dat")));
    }

    [Fact]
    public void OnlyASoundImageOfTheSameFileIsRestored()
    {
        SysSave.LvUpData.Raw.SetLevel(CmnLvUpType.kLockOn_Option_OptionNum, 9);
        byte[] backup = SysSave.GetImage(SysSaveDataType.kLvUp);
        // The level now differs from the backup's 9, so the 1 found below shows that the two
        // refused images changed nothing.
        SysSave.LvUpData.Raw.SetLevel(CmnLvUpType.kLockOn_Option_OptionNum, 1);

        Assert.False(SysSave.Restore(SysSaveDataType.kLvUp, SysSave.GetImage(SysSaveDataType.kPlay)));
        Assert.False(SysSave.Restore(SysSaveDataType.kLvUp, backup[..^1]));
        Assert.Equal(1, SysSave.LvUpData.Raw.GetLevel(CmnLvUpType.kLockOn_Option_OptionNum));
        Assert.True(SysSave.Restore(SysSaveDataType.kLvUp, backup));
        Assert.Equal(9, SysSave.LvUpData.Raw.GetLevel(CmnLvUpType.kLockOn_Option_OptionNum));
    }

    private void DeleteAll()
    {
        foreach (string file in Directory.GetFiles(m_folder.Folder)) File.Delete(file);
    }

    /// <summary>
    /// The same value goes into the play and the level file, so a mixture of two saves shows as two
    /// different numbers. It must fit into a byte.
    /// </summary>
    private static void WriteAll(int value)
    {
        SysSave.PlayData.Raw.m_total_play_count = (uint)value;
        SysSave.LvUpData.Raw.SetLevel(CmnLvUpType.kLockOn_Option_OptionNum, (byte)value);
        for (SysSaveDataType type = 0; type < SysSaveDataType.kNum; type++) Assert.True(SysSave.Write(type));
    }

    private static (uint Plays, int Level) Load()
    {
        SysSave.Load();
        return (SysSave.PlayData.Raw.m_total_play_count, SysSave.LvUpData.Raw.GetLevel(CmnLvUpType.kLockOn_Option_OptionNum));
    }

    /// <summary>
    /// Each call makes one more generation of the play file, which the tests on copies count on.
    /// </summary>
    private static void WritePlayCount(uint count)
    {
        SysSave.PlayData.Raw.m_total_play_count = count;
        Assert.True(SysSave.Write(SysSaveDataType.kPlay));
    }

    private static void Damage(string path, string damage)
    {
        byte[] bytes = File.ReadAllBytes(path);
        switch (damage)
        {
            case "cut short": File.WriteAllBytes(path, bytes[..^100]); break;
            // Byte 5000 exists only in the play file of 15792 bytes, not in the two smaller ones.
            case "a flipped bit": bytes[5000] ^= 4; File.WriteAllBytes(path, bytes); break;
            case "too long": File.WriteAllBytes(path, [.. bytes, 0]); break;
            case "empty": File.WriteAllBytes(path, []); break;
            case "missing": File.Delete(path); break;
            case "a newer version":
                // The digest is made anew with its place cleared first, so that the version at 24
                // is the only thing wrong with the file.
                bytes[24] = 2;
                bytes.AsSpan(32, 16).Clear();
                MD5.HashData(bytes).CopyTo(bytes, 32);
                File.WriteAllBytes(path, bytes);
                break;
        }
    }
}
