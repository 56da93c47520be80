/*
 * Checks that a backup file restores what was saved, and that a missing or altered file is refused
 * with an alert and changes nothing. The tests change the program's real state, so Run takes an
 * archive of it first and applies that again afterwards, even when a test fails. Ask issues a
 * request and then runs the coroutines once, so the result can be checked on the next line.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Menu;
using Quorvane.Tests.Drawing;
using Quorvane.Tests.Game;
using Quorvane.Ui;

namespace Quorvane.Tests.Menu;

[Collection(PlayRoom.kName)]
public sealed class BackupTests(PlayRoom room)
{
    private const ulong kPlayTime = 123456;

    [DisplayFact]
    public void ABackupBringsBackWhatWasSaved() => Run(data =>
    {
        int ap = CmnLvUp.Instance.GetAp();
        ApMain.Instance.PlayTime = kPlayTime;
        Ask(data.Save);
        // 123456 frames are 2057.6 seconds, or 34 minutes and 17 whole seconds.
        Assert.Equal("00h34m17s", data.GetPlayTimeString());

        // Both values are moved away from the saved ones, so that only a working restore can bring
        // them back.
        ApMain.Instance.PlayTime = 5;
        CmnLvUp.Instance.AddAp(500);
        Ask(data.Restore);
        Assert.False(data.IsError);
        Assert.Equal((kPlayTime, ap), (ApMain.Instance.PlayTime, CmnLvUp.Instance.GetAp()));
        // Loading the save shows that the restored values were also stored, and not only set in
        // memory.
        SysSave.Load();
        Assert.Equal(kPlayTime, ApMain.Instance.PlayTime);
    });

    [DisplayTheory]
    [InlineData("missing")]
    [InlineData("empty")]
    [InlineData("cut")]
    [InlineData("longer")]
    [InlineData("foreign")]
    [InlineData("a save file")]
    public void AnythingElseChangesNothingAndIsReported(string kind) => Run(data =>
    {
        Ask(data.Save);
        byte[] file = File.ReadAllBytes(MnBackupData.FilePath);
        // The genuine file must go first, or the missing case would still find it.
        File.Delete(MnBackupData.FilePath);
        // The damage ranges from obvious to slight: one extra byte at the end must be enough for a
        // refusal, and so must a real save file that isn't a backup.
        byte[]? other = kind switch
        {
            "missing" => null,
            "empty" => [],
            "cut" => file[..^1000],
            "longer" => [.. file, 0],
            "foreign" => File.ReadAllBytes(typeof(BackupTests).Assembly.Location),
            _ => ApMain.Instance.GetArchivedData(SysSaveDataType.kSystem),
        };
        if (other != null) File.WriteAllBytes(MnBackupData.FilePath, other);

        // Set after the save, so that a refused file which was applied all the same would
        // overwrite it.
        ApMain.Instance.PlayTime = kPlayTime;
        int alerts = SysUISystemAlert.Count;
        Ask(data.Restore);
        Assert.True(data.IsError);
        Assert.Equal(alerts + 1, SysUISystemAlert.Count);
        Assert.Equal(kPlayTime, ApMain.Instance.PlayTime);
    });

    [DisplayFact]
    public void NoChangedByteGoesUnnoticed() => room.Run(() =>
    {
        byte[] file = MnBackupArchive.Make().GetFile();
        Assert.NotNull(MnBackupArchive.Read(file));
        for (int i = 0; i < file.Length; i++)
        {
            // Flips one bit. The second flip below restores the byte, so the file differs in one
            // place at a time.
            file[i] ^= 0x10;
            Assert.Null(MnBackupArchive.Read(file));
            file[i] ^= 0x10;
        }
    });

    private static void Ask(Action request)
    {
        request();
        GeCoroutine.RunPreMainLoop();
    }

    private void Run(Action<MnBackupData> test) => room.Run(() =>
    {
        MnBackupArchive before = MnBackupArchive.Make();
        try
        {
            test(MnBackupData.Instance);
        }
        finally
        {
            // Restores the state for the tests that follow, as they share these singletons.
            Assert.True(before.Apply());
            File.Delete(MnBackupData.FilePath);
        }
    });
}
