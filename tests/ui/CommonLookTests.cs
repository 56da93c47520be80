/*
 * Checks the number texts, text helpers, slide-in motion and widget colours that menus share. The
 * tests are independent, keep no state between them and need no screen or input, so this class
 * stands outside the shared collection.
 */
using Quorvane.Menu;
using Quorvane.Ui;

namespace Quorvane.Tests.Ui;

public class CommonLookTests
{
    /// <summary>
    /// Attributes take only constants, so the cases name a formatter by key and the test looks it
    /// up here.
    /// </summary>
    private static readonly Dictionary<string, Func<float, VclString, VclString>> s_formats = new()
    {
        ["multiplier"] = CmnAppearance.GetScoreMultiRateString,
        ["destruction"] = CmnAppearance.GetDestructionRateString,
        ["seconds"] = CmnAppearance.GetElapsedGameTimeString,
        ["minutes"] = CmnAppearance.GetElapsedGameTimeStringWithMinutes,
    };

    /// <summary>
    /// Digits beyond the form are cut off, and minutes run on without hours: 3725.5 is 62 * 60 +
    /// 5.5, hence 62'05"50. Plain seconds stop at 9999"99.
    /// </summary>
    [Theory]
    [InlineData("multiplier", 0f, "000.0%")]
    [InlineData("multiplier", 9.99f, "009.9%")] // nothing is rounded up
    [InlineData("multiplier", 10f, "010.0%")]
    [InlineData("multiplier", 1234.5f, "1234.5%")]
    [InlineData("destruction", 87.56f, "87.5%")]
    [InlineData("destruction", 0f, "0.0%")]
    [InlineData("seconds", 7.5f, "007\"50")]
    [InlineData("seconds", 59.999f, "059\"99")]
    [InlineData("seconds", 9999.5f, "9999\"50")]
    [InlineData("seconds", 10000f, "9999\"99")]
    [InlineData("minutes", 0f, "0'00\"00")]
    [InlineData("minutes", 125.37f, "2'05\"37")]
    [InlineData("minutes", 3725.5f, "62'05\"50")]
    public void NumbersHaveTheirForm(string kind, float value, string text) =>
        Assert.Equal(text, s_formats[kind](value, new VclString("old", 8)).ToString());

    /// <summary>
    /// A character that is no digit counts as 0 but keeps its place: "0x1G" is 1 * 16 + 0, and
    /// "1a2" is 100 + 0 + 2. Only a small x marks hexadecimal, so "0X10" is read as decimal 10.
    /// </summary>
    [Theory]
    [InlineData("0xff", 255)]
    [InlineData("0x1G", 16)]
    [InlineData("0x", 0)]
    [InlineData("1a2", 102)]
    [InlineData("0X10", 10)]
    public void NumbersAreReadFromTexts(string text, uint value) => Assert.Equal(value, text.ToUInt32());

    [Fact]
    public void WordsAndLinesAreFound()
    {
        Assert.Equal("Hello,  World", "hELLO,  wORLD".CapitalizedString());
        Assert.Equal(3, "one\ntwo\n".GetLineCount());
        Assert.Equal(["one", "two", ""], "one\ntwo\n".SplitByNewLine());
    }

    [Fact]
    public void ASlideOvershootsAndSettles()
    {
        var place = new VclActionVec2f(100, 50);
        VclAction slide = CmnAppearance.ActionItemFromLeft(place);
        // The place is noted before the first Update, so making the action must already have moved
        // it from 100 to -160. From here on, the index in the list is the frame number.
        List<float> way = [place.X];
        bool isEnd = false;
        for (int frame = 1; frame <= 6; frame++)
        {
            isEnd = slide.Update(1);
            way.Add(MathF.Round(place.X, 2));
        }
        slide.TearDown();
        Assert.True(isEnd);
        Assert.Equal([-160, 120, 90, 100], [way[0], way[3], way[5], way[6]]);
    }

    [Fact]
    public void DisabledWidgetsBehindADialogAreDarkest()
    {
        Color4f color = MnCommon.CalcEnableEventColor(enable_event: false, new Color4f(1, 0.5f, 0, 0.8f), is_background: true);
        // Red starts at 1, so 0.0775 is the whole darkening for being both disabled and in the
        // background. Alpha stays as it was.
        Assert.Equal(0.0775f, color.r, 1e-6f);
        Assert.Equal(0.8f, color.a);
    }
}
