using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// No ground fire and no surprise, nothing but figures in clean air: two sweeps that cross, a pulse, and tongs of light. Each
/// is shown alone, then in time with the music, and at last all three in one calm order. Between them hang the last stars, and
/// a lantern sweeps the air clean again. It is large, so it sinks below the figures and beside them.
/// </summary>
internal static class Stage404
{
    private static readonly string[] s_ring =
    [
        "  * * *  ",
        "*       *",
        "*       *",
        "*       *",
        "  *   o  ",
    ];

    private static readonly string[] s_wings =
    [
        "* *   * *",
        "* *   * *",
        "  *   *  ",
        "  *   *  ",
        "  o     *",
    ];

    private static readonly string[] s_crown =
    [
        "*   *   *",
        "* *   * *",
        "  *   *  ",
        "*       *",
        " * *  o  ",
    ];

    /// <summary>Room for the rings of a pulse.</summary>
    private static readonly string[] s_corners =
    [
        "* *   * *",
        "         ",
        "*       *",
        "  o      ",
    ];

    [LevelScript(Chapter4Levels.kFolder + "stage404_1")]
    public static void Play(StageScore stage)
    {
        Chapter4Settings.LookDown(stage);
        stage.Bar(1).Banner();
        stage.Wave("the last stars hang still: break the lantern among them, and they are yours")
            .Constellation(
                "  *   *  ",
                "* *   o *",
                "  *   *  ");
        Sweeps(stage.Bar(2), "the first figure: two rails, then sweeps that cross");
        stage.Bar(6).Wave("stars about it").Constellation(s_ring);
        stage.Bar(7).Wave("the second: a pulse, slow and round").One(GmEnemyType.kJ01, x: -60f, y: 60f);
        stage.Bar(10).Wave("stars on both sides of it").Constellation(s_corners);
        stage.Bar(12).Wave("the third: tongs close far below, so stay between their jaws").One(GmEnemyType.kE06, x: 160f, y: -30f);
        stage.Bar(14).Wave("stars over the jaws").Constellation(s_crown);

        Sweeps(stage.Bar(15), "the same again, in time with the music: sweeps");
        Brighten(stage.Bar(17), Chapter4Moods.Morning);
        stage.Wave("the clock: it circles far out, and counts")
            .One(GmEnemyType.kOK02, x: 160f, y: 110f, orders: OK02.Circle(radius: 110f));
        stage.Bar(18).Wave("stars, on every third bar from here on").Constellation(s_ring);
        Sweeps(stage.Bar(19), "the next before the last have gone");
        Stars(stage.Bar(21), s_wings);
        stage.Bar(22).Wave("a pulse from the other side").One(GmEnemyType.kJ01, x: 380f, y: 40f);
        Stars(stage.Bar(25), s_corners);
        stage.Bar(27).Wave("tongs").One(GmEnemyType.kE06, x: 160f, y: -30f);
        Stars(stage.Bar(28), s_ring);
        Stars(stage.Bar(31), s_wings);

        Sweeps(stage.Bar(32), "now all three in one calm order: sweeps");
        Brighten(stage.Bar(34), Chapter4Moods.Day);
        Stars(stage.Bar(35), s_crown);
        stage.Bar(36).Wave("pulse").One(GmEnemyType.kJ01, x: -60f, y: 50f);
        Stars(stage.Bar(39), s_corners);
        stage.Bar(41).Wave("tongs").One(GmEnemyType.kE06, x: 160f, y: -30f);
        Stars(stage.Bar(42), s_wings);
        Sweeps(stage.Bar(43), "sweeps");
        Stars(stage.Bar(45), s_crown);
        stage.Bar(46).Wave("pulse").One(GmEnemyType.kJ01, x: 380f, y: 50f);
        Stars(stage.Bar(48), s_corners);
        stage.Bar(49).Wave("tongs").One(GmEnemyType.kE06, x: 160f, y: -30f);
        Stars(stage.Bar(51), s_wings);
        stage.Bar(54).Wave("the whole sky, and its sun")
            .Constellation(
                "* *   * *",
                "  *   *  ",
                "*       *",
                "  * o *  ",
                "* *   * *");
        stage.Bar(55, beat: 4f).WaitUntilClear(atMost: 6f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(56).End();
    }

    /// <summary>The horizon gets a little brighter each time.</summary>
    private static void Brighten(StageScore stage, StageLook mood)
    {
        mood.Write(stage, over: StageScore.kBar);
        mood.Accent(stage);
    }

    private static void Stars(StageScore stage, string[] sky) =>
        stage.Wave("stars about the figure: leave them alone, and break the lantern").Constellation(sky);

    private static void Sweeps(StageScore stage, string idea) => stage.Wave(idea)
        .One(GmEnemyType.kJ00, x: 160f, y: -110f)
        .From(ApDifficulty.kHard, more => more.One(GmEnemyType.kJ00, x: 60f, y: -160f, after: 2f));

    /// <summary>
    /// A drawing of the sky, a line a row: buds hang where they are (*), and a yellow lantern sinks between
    /// them (o). Whoever breaks the lantern first has all their shots as items; whoever shoots a bud sets its own free.
    /// </summary>
    private static EnemyWave Constellation(this EnemyWave wave, params ReadOnlySpan<string> sky)
    {
        const float left = 32f;
        const float top = 80f;
        const float columnWidth = 32f;
        const float rowHeight = 48f;
        int everyStar = By(2, 2, 1, 2, 3); // each has more and more petals
        int stars = 0;
        for (int row = 0; row < sky.Length; row++)
        {
            for (int column = 0; column < sky[row].Length; column++)
            {
                (float x, float y) = (left + column * columnWidth, top + row * rowHeight);
                if (sky[row][column] == 'o') wave.One(kLantern, x, y);
                if (sky[row][column] == '*' && stars++ % everyStar == 0) wave.One(kBud, x, y, after: 0.5f * row, A14.Hover());
            }
        }
        return wave;
    }
}
