/*
 * Checks that texts fit the room they have, in English and Japanese. One test lets a ScreenWalk go
 * through a scene and collects the faults it meets. The other reads the packaged string tables
 * directly and measures the lines with the system font, without opening a window. The walk changes
 * the save data and the language, so both are set back afterwards.
 */
using System.Text;
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Menu;
using Quorvane.Tests.Drawing;
using Quorvane.Tests.Game;

namespace Quorvane.Tests.Menu;

[Collection(PlayRoom.kName)]
public sealed class TextLayoutTests(PlayRoom room)
{
    private const int kBootScene = 0;

    /// <summary>
    /// Two rows for each scene of the table, one per language. The boot scene at index 0 is left
    /// out by starting at 1.
    /// </summary>
    public static TheoryData<int, ApLanguageType> Screens
    {
        get
        {
            var screens = new TheoryData<int, ApLanguageType>();
            for (int scene = kBootScene + 1; scene < SysSceneDef.kTable.Length; scene++)
            {
                screens.Add(scene, ApLanguageType.kEnglish);
                screens.Add(scene, ApLanguageType.kJapanese);
            }
            return screens;
        }
    }

    /// <summary>Also in every window that can be opened from there.</summary>
    [DisplayTheory]
    [MemberData(nameof(Screens))]
    public void EveryTextOfAScreenFitsItsPlace(int scene, ApLanguageType language) => room.RunRoad(() =>
    {
        MnBackupArchive before = MnBackupArchive.Make(); // the walk pushes everything
        var walk = new ScreenWalk(scene, language);
        try
        {
            walk.Run();
            // A walk that saw no view would have no faults either, and would pass without this.
            Assert.NotEqual(0, walk.Views);
            Assert.True(walk.Faults.Count == 0, string.Join('\n', walk.Faults));
        }
        finally
        {
            Assert.True(before.Apply());
            // The language is set first, since the texts are then set up again for it.
            VclDevice.SetLanguage((int)ApLanguageType.kEnglish);
            CmnLocalization.SetupSystem();
        }
    });

    /// <summary>Many messages come up so rarely that nobody would meet them by walking.</summary>
    [DisplayTheory]
    [InlineData("Base", "Menu")]
    [InlineData("ja", "Menu")]
    [InlineData("Base", "Tips")]
    [InlineData("ja", "Tips")]
    [InlineData("Base", "Tutorial")]
    [InlineData("ja", "Tutorial")]
    public void EveryLineOfAMessageFitsItsWindow(string language, string table) => room.Run(() =>
    {
        const int widest = 236; // a usual window without its edges
        const int widestAlert = 276;
        // Keys with these beginnings are measured as alerts: smaller letters, 15 instead of 17,
        // and 276 units of room instead of 236.
        string[] alerts = ["Save_", "Replay_", "Stage_", "Others_Backup_"];
        GeFontUnicode font = CmnResource.Instance.CreateSysFontUnicode(1);
        byte[] file = VclFile.ReadPackagedFile($"Localization/{language}/Text/Localizable_{table}.strings")!;
        foreach ((string key, string text) in CmnStringTable.Read(Encoding.UTF8.GetString(file), _ => { }).Texts)
        {
            if (!text.Contains('\n')) continue; // labels are checked where they stand
            bool isAlert = alerts.Any(key.StartsWith);
            font.SetHeight(isAlert ? 15 : 17, 0);
            // Each line is measured by itself, because the breaks are already in the text and the
            // widest line decides.
            Assert.All(text.Split('\n'), line => Assert.InRange(font.CalcWidth(line), 0, isAlert ? widestAlert : widest));
        }
    });
}
