/*
 * Checks the text that StageTable writes from reports of play, above all the marks on stages that
 * differ from the rest of their chapter.
 */
using Quorvane.Playtest;

namespace Quorvane.Tests.Playtest;

public class StageTableTests
{
    private const int kNormal = 2;
    private const int kMinute = 3600;

    [Fact]
    public void StagesThatFallOutOfTheirChapterAreMarked()
    {
        var table = new StageTable([kNormal]);
        // Each report lasts a minute, so hits and hits per minute are the same number. Chapter 1
        // has 16 hits in four minutes, hence 4.00; against that 0 gets a minus, 12 a plus, and 2
        // no mark.
        foreach ((int stage, int hits) in ((int, int)[])[(21, 2), (22, 2), (23, 0), (24, 12), (31, 12)])
            table.Add(stage, kNormal, Play(hits));
        var text = new StringWriter();
        table.Write(text);
        string[] rows = text.ToString().Split('\n');

        // Demands exactly one row with this beginning, so a missing or doubled row fails too.
        string find(string name) => Assert.Single(rows, row => row.StartsWith(name, StringComparison.Ordinal));
        Assert.Contains(" 2.0  |", find("21 1-1"));
        Assert.Contains(" 0.0- |", find("23 1-3"));
        Assert.Contains(" 12.0+ |", find("24 1-4"));
        Assert.Contains(" 12.0  |", find("31 2-1")); // its chapter has no other
        Assert.Contains(" 4.00  |", find("chapter 1"));
        // Hits alternate between 24 and 25 frames, and only the 24 counts as too soon: 8 of 16 are
        // 50 percent.
        Assert.Contains("50", find("chapter 1").Split("frames:")[1]);
    }

    /// <summary>A minute long. Every other hit comes too soon after its shot.</summary>
    private static PlaytestReport Play(int hits) => new()
    {
        End = PlaytestReport.kClear, Frames = kMinute, ShotsMedian = 30,
        Hits = [.. Enumerable.Range(0, hits).Select(static i => new ShipHit("shot", "A05", i % 2 == 0 ? 24 : 25, 90, i, "1"))],
    };
}
