using System.Text;

namespace Quorvane.App;

/// <summary>
/// The texts of the game by key, in the player's language. A text that is missing there is shown in English, and
/// one that is missing everywhere as <see cref="kMissing"/>: visible, but no reason to stop.
/// </summary>
public static class CmnLocalization
{
    public const string kMissing = "---";

    private const string kBaseFolder = "Localization/Base/Text/";
    private const string kJapaneseFolder = "Localization/ja/Text/";

    private static readonly string[] kTableNames =
    [
        "Localizable_Menu", "Localizable_Game", "Localizable_Mission", "Localizable_LvUp",
        "Localizable_Tips", "Localizable_Tutorial", "Localizable_PrivacyPolicy",
    ];

    private static Dictionary<string, string>[] s_tables = [];

    private enum Table
    {
        kMenu,
        kGame,
        kMission,
        kLvUp,
        kTips,
        kTutorial,
        kPrivacyPolicy,
    }

    public static string GetStringMenu(string? key) => Find(Table.kMenu, key);

    public static string GetStringGame(string? key) => Find(Table.kGame, key);

    public static string GetStringMission(string? key) => Find(Table.kMission, key);

    public static string GetStringLvUp(string? key) => Find(Table.kLvUp, key);

    public static string GetStringTips(string? key) => Find(Table.kTips, key);

    public static string GetStringTutorial(string? key) => Find(Table.kTutorial, key);

    public static string GetStringPrivacyPolicy(string? key) => Find(Table.kPrivacyPolicy, key);

    /// <summary>Loads all texts of the language that is set now. Main thread; again after each change of language.</summary>
    public static void SetupSystem()
    {
        var tables = new Dictionary<string, string>[kTableNames.Length];
        for (int i = 0; i < tables.Length; i++)
        {
            tables[i] = [];
            AddFile(tables[i], kBaseFolder + kTableNames[i]);
            if (VclDevice.IsJapaneseLanguage()) AddFile(tables[i], kJapaneseFolder + kTableNames[i]);
        }
        s_tables = tables;
    }

    private static string Find(Table table, string? key)
    {
        Dictionary<string, string>[] tables = s_tables;
        return !string.IsNullOrEmpty(key) && tables.Length > 0 && tables[(int)table].TryGetValue(key, out string? text)
            ? text
            : kMissing;
    }

    private static void AddFile(Dictionary<string, string> texts, string name)
    {
        string path = name + ".strings";
        if (VclFile.ReadPackagedFile(path) is not { } bytes)
        {
            Console.Error.WriteLine($"The texts {path} are missing.");
            return;
        }
        var table = CmnStringTable.Read(
            Encoding.UTF8.GetString(bytes), line => Console.Error.WriteLine($"{path}, line {line}: not a text."));
        foreach ((string key, string text) in table.Texts) texts[key] = text;
    }
}
