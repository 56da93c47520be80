/*
 * Checks the reader of text tables, the shipped English and Japanese tables against each other,
 * and the switch between the languages. The tables and the font are read from the assets beside
 * the test program, so a mistake in a translation fails here without starting the game. Only the
 * last test goes through CmnLocalization, whose language is set for the whole process.
 */
using System.Text.RegularExpressions;
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Tests.House;

namespace Quorvane.Tests.App;

[Collection(SharedState.kName)]
public partial class TextTests
{
    private static readonly string s_folder = Path.Combine(AppContext.BaseDirectory, "assets", "Localization");

    private static readonly GeFontData s_font =
        GeFontData.Read(File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "assets", "Font", "unicode.fnt")))!;

    /// <summary>
    /// The names come from the English folder alone; a table without a Japanese partner fails when
    /// it is read.
    /// </summary>
    public static TheoryData<string> TableNames =>
        [.. Directory.GetFiles(Path.Combine(s_folder, "Base", "Text")).Select(file => Path.GetFileName(file))];

    [Fact]
    public void TablesReadWhatTheyCanAndTellTheRest()
    {
        var broken = new List<int>();
        CmnStringTable table = CmnStringTable.Read("""
            /* menu
               texts */
            "Start" = "GO"; // old
            "Start"="Say \"go\"\nnow \\";
            "Half" = "no end;
            Bare = "no key";
            "%0->%1" = "{0}; {1}";
            "Last" = "cut
            """, broken.Add);
        Assert.Equal("Say \"go\"\nnow \\", table.Texts["Start"]);
        Assert.Equal("{0}; {1}", table.Texts["%0->%1"]);
        Assert.Equal(2, table.Texts.Count);
        // Lines are counted from 1, with the comment's two lines included: 5 lacks its closing
        // quote, 6 has a bare key, and 8 is cut off. Of the two entries for "Start" the later one
        // stands.
        Assert.Equal([5, 6, 8], broken);
    }

    /// <summary>A translator's slip would show as a wrong number, a missing text or an empty box.</summary>
    [Theory]
    [MemberData(nameof(TableNames))]
    public void BothLanguagesSayTheSame(string name)
    {
        IReadOnlyDictionary<string, string> english = Load("Base", name);
        IReadOnlyDictionary<string, string> japanese = Load("ja", name);
        Assert.Equal(english.Keys.Order(), japanese.Keys.Order());
        // Placeholders are compared sorted, since word order differs between the languages, but
        // each must occur equally often.
        Assert.All(english, text => Assert.Equal(Placeholders(text.Value), Placeholders(japanese[text.Key])));
        // FindGlyph gives 0 for a character the font lacks. A line break needs no glyph.
        Assert.All(japanese, text => Assert.DoesNotContain(text.Value, c => c != '\n' && s_font.FindGlyph(c) == 0));
        Assert.All(english, text => Assert.True(text.Value.All(c => c == '\n' || c is >= ' ' and <= '~'), text.Key));
    }

    [Fact]
    public void TextsFollowTheLanguage()
    {
        VclFile.SetupSystem(documents: Path.GetTempPath());
        // The language outlives the test, so it is put back even if an assertion fails.
        bool wasJapanese = VclDevice.IsJapaneseLanguage();
        try
        {
            VclDevice.SetLanguage((int)ApLanguageType.kEnglish);
            CmnLocalization.SetupSystem();
            Assert.Equal("Resume", CmnLocalization.GetStringGame("Paused_Resume"), ignoreCase: true);
            VclDevice.SetLanguage((int)ApLanguageType.kJapanese);
            CmnLocalization.SetupSystem();
            // A character beyond '~' can't come from the English table, which is held to plain
            // ASCII above.
            Assert.Contains(CmnLocalization.GetStringGame("Paused_Resume"), c => c > '~');
            Assert.Equal("---", CmnLocalization.GetStringGame("Nope"));
            Assert.Equal("---", CmnLocalization.GetStringMenu(null));
        }
        finally
        {
            VclDevice.SetLanguage(wasJapanese ? 1 : 0);
        }
    }

    /// <summary>
    /// A line that can't be read fails the test at once with its number, so no entry drops out
    /// unnoticed.
    /// </summary>
    private static IReadOnlyDictionary<string, string> Load(string language, string name) => CmnStringTable.Read(
        File.ReadAllText(Path.Combine(s_folder, language, "Text", name)),
        line => Assert.Fail($"{language} {name}, line {line}")).Texts;

    private static IEnumerable<string> Placeholders(string text) =>
        Placeholder().Matches(text).Select(match => match.Value).Order();

    [GeneratedRegex(@"\{\d\}|\[\d%u\]")]
    private static partial Regex Placeholder();
}
