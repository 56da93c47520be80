/*
 * Checks that a save cut off between its files is completed from the note, whatever fails, is lost
 * or is replaced before the next start. Each case sets up the same broken state in a fresh folder,
 * runs its own steps, and then starts twice to compare plays, AP and notice. Reach and Images make
 * the contents by changing the loaded data of SysSave, which is static and shared, so the steps of
 * a case normally load before they go on. Unwritable and Unreadable block one file only while
 * their steps run.
 */
using Quorvane.App;
using Quorvane.Tests.House;
using static Quorvane.App.SysSaveNotice;

namespace Quorvane.Tests.App;

/// <summary>
/// Each case begins where the program was killed while it saved a second play: the clear is in its file, the AP only in the note.
/// </summary>
[Collection(SharedState.kName)]
public sealed class SysSavePendingTests : IDisposable
{
    private const string kSystemFile = "sysdata.dat";
    private const string kPlayFile = "sysdata2.dat";
    private const string kApFile = "sysdata3.dat";
    private const string kNote = "sysdata.new";

    /// <summary>
    /// The order must follow the values of SysSaveDataType: Images turns the index into a type, and
    /// Put finds a file's image by its index here.
    /// </summary>
    private static readonly string[] s_files = [kSystemFile, kPlayFile, kApFile];

    /// <summary>What happens then, and what the next usual start finds and tells.</summary>
    private static readonly Dictionary<string, (Action Happen, uint Plays, uint Ap, SysSaveNotice Told)> s_cases = new()
    {
        ["a start can't write the AP"] = (() => Unwritable(kApFile, () => Start(kNotWritten)), 2, 416, kNone),
        ["and the game goes on"] = (() => Unwritable(kApFile, StartPlayAndClose), 3, 700, kNone),
        ["and the note can't be written either"] =
            (() => Unwritable(kApFile, SysSave.Load, () => Unwritable(kNote, PlayAndClose)), 2, 416, kNone),
        ["neither the settings nor the note can be written"] =
            (() => Unwritable(kSystemFile, SysSave.Load, () => Unwritable(kNote, PlayAndClose)), 3, 700, kNone),
        ["a later play can't write its AP"] = (() => { SysSave.Load(); Unwritable(kApFile, PlayAndClose); }, 3, 700, kNone),
        ["a start can't read the AP"] = (() => Unreadable(kApFile, StartPlayAndClose), 3, 700, kNone),
        ["a later start can't read the AP"] = (() => { SysSave.Load(); Unreadable(kApFile, StartPlayAndClose); }, 3, 416, kNone),
        ["a start can't read the note"] = (() => Unreadable(kNote, SysSave.Load, Close), 2, 416, kNone),
        ["a backup is restored while the AP are owed"] =
            (() => { Unwritable(kApFile, SysSave.Load); RestoreFirstPlay(); }, 1, 102, kNone),
        ["a backup is restored beside an unread note"] = (() => { Unreadable(kNote, SysSave.Load); RestoreFirstPlay(); }, 1, 102, kNone),

        ["files with more plays and fewer AP are brought"] = (() => Put(Images(plays: 95, ap: 50), s_files), 95, 50, kNone),
        ["files with one play of a later stage are brought"] =
            (() => Put(Images(plays: 1, ap: 50, ApStage.kFirst_Chapter01 + 9), s_files), 1, 50, kNone),
        ["only a file with more AP is brought"] = (() => Put(Images(plays: 95, ap: 9000), kApFile), 2, 9000, kNone),

        ["a file is lost with all its copies"] = (() => Delete(kPlayFile + "*"), 2, 416, kRecovered),
        ["only the note is left"] = (() => Delete("*.dat*"), 2, 416, kRecovered),
        ["the note is broken, too"] = (() => { Delete(kApFile + "*"); File.WriteAllBytes(PathOf(kNote), [1]); }, 2, 0, kLost),
    };

    /// <summary>
    /// The test framework makes a new instance for each case, so each begins in its own folder with
    /// freshly loaded data.
    /// </summary>
    private readonly SaveFolder m_folder = new();

    public static TheoryData<string> Cases => [.. s_cases.Keys];

    public void Dispose() => m_folder.Dispose();

    [Theory]
    [MemberData(nameof(Cases))]
    public void TheNoteLosesNothingAndTakesNothingBack(string name)
    {
        // Play 2 is in the first two files, while the AP file still has the 102 of play 1. The
        // note holds all three images of play 2 one after another, with 416 AP.
        byte[][] second = Images(plays: 2, ap: 416);
        Put(Images(plays: 1, ap: 102), kApFile);
        Put(second, kSystemFile, kPlayFile);
        File.WriteAllBytes(PathOf(kNote), [.. second.SelectMany(static image => image)]);

        (Action happen, uint plays, uint ap, SysSaveNotice told) = s_cases[name];
        // If the AP file can't be written at first, the next start must still arrive at 2 plays
        // and 416 AP, which only the note can supply.
        happen();
        // The first start may have something to tell; the second must find the same figures, no
        // note and nothing to tell, which shows that the first one settled the matter on disk.
        foreach (SysSaveNotice notice in (SysSaveNotice[])[told, kNone])
        {
            Start(notice);
            Assert.Equal((plays, ap), (SysSave.PlayData.Raw.m_total_play_count, SysSave.LvUpData.Raw.m_ap));
            Assert.False(File.Exists(PathOf(kNote)));
        }
    }

    private static void Start(SysSaveNotice told)
    {
        SysSave.Load();
        Assert.Equal(told, SysSave.TakeNotice());
    }

    private static void StartPlayAndClose()
    {
        SysSave.Load();
        PlayAndClose();
    }

    /// <summary>
    /// The background write is waited for, so it meets the file while it is still blocked. Close
    /// then tries again.
    /// </summary>
    private static void PlayAndClose()
    {
        Reach(plays: 3, ap: 700, ApStage.kFirst_Chapter01);
        SysSave.WriteInBackground();
        SysSave.WaitForBackground();
        Close();
    }

    private static void Close()
    {
        // The play time changes so that the settings differ from those written before. Results are
        // ignored, as some cases want these writes to fail.
        SysSave.SystemData.Raw.m_play_time++;
        for (SysSaveDataType type = 0; type < SysSaveDataType.kNum; type++) SysSave.Write(type);
    }

    private static void RestoreFirstPlay()
    {
        byte[][] backup = Images(plays: 1, ap: 102);
        // A refused image isn't written, and either failure fails the case.
        for (SysSaveDataType type = 0; type < SysSaveDataType.kNum; type++)
            Assert.True(SysSave.Restore(type, backup[(int)type]) && SysSave.Write(type));
    }

    private static void Reach(uint plays, uint ap, ApStage stage)
    {
        SysSave.SystemData.Raw.m_play_time = plays * 1000;
        // The play data is replaced as a whole, so no stage keeps a count from an earlier call,
        // and the total agrees with the one stage played.
        SysSave.PlayData.Raw = new SYS_SAVE_DATA_PLAY_RAW { m_total_play_count = plays };
        SysSave.PlayData.Raw.GetStage(stage, ApDifficulty.kNum).m_play_count = plays;
        SysSave.LvUpData.Raw.m_ap = ap;
    }

    /// <summary>
    /// This changes the loaded data and leaves it changed; the images are copies of that state in
    /// the order of s_files.
    /// </summary>
    private static byte[][] Images(uint plays, uint ap, ApStage stage = ApStage.kFirst_Chapter01)
    {
        Reach(plays, ap, stage);
        return [.. s_files.Select(static (_, i) => SysSave.GetImage((SysSaveDataType)i))];
    }

    private static void Put(byte[][] images, params string[] files)
    {
        foreach (string file in files) File.WriteAllBytes(PathOf(file), images[Array.IndexOf(s_files, file)]);
    }

    private static void Delete(string pattern)
    {
        foreach (string file in Directory.GetFiles(VclFile.GetDocumentPath(), pattern)) File.Delete(file);
    }

    /// <summary>No file can replace a folder, whoever runs the tests.</summary>
    private static void Unwritable(string file, params Action[] steps)
    {
        // The file must exist, or the move throws. Where the note is blocked after a load, this
        // also shows that the load left the note in place. The folder has to be empty again at the
        // end to be deleted.
        string path = PathOf(file);
        File.Move(path, PathOf("aside-" + file));
        Directory.CreateDirectory(path);
        foreach (Action step in steps) step();
        Directory.Delete(path);
        File.Move(PathOf("aside-" + file), path);
    }

    private static void Unreadable(string file, params Action[] steps)
    {
        // Sharing nothing makes other attempts to open the file fail until the holder is disposed,
        // after the last step.
        using var holder = new FileStream(PathOf(file), FileMode.Open, FileAccess.ReadWrite, FileShare.None);
        foreach (Action step in steps) step();
    }

    /// <summary>
    /// The path is asked for when a step runs, because the cases are static and know nothing of the
    /// folder of the current test.
    /// </summary>
    private static string PathOf(string file) => Path.Combine(VclFile.GetDocumentPath(), file);
}
