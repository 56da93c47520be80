using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// No ground fire and no surprise, nothing but figures in clean air: two sweeps that cross, a pulse, and tongs of light. Each
/// is shown alone, then in time with the music, and at last all three in one calm order. Beside them hang the last stars, few
/// and great, and a lantern sweeps the air clean again. The middle of the sky belongs to the figure.
/// </summary>
internal static class Stage404
{
    private static readonly string[] s_gate =
    [
        "*       *",
        "         ",
        "*       *",
        "         ",
        " o       ",
    ];

    private static readonly string[] s_arch =
    [
        "         ",
        "*       *",
        "         ",
        "*       *",
        "       o ",
    ];

    /// <summary>For a pulse that drifts to the right; what comes from the other side sees it in a mirror.</summary>
    private static readonly string[] s_chain =
    [
        "*        ",
        "         ",
        "*        ",
        "         ",
        "*      o ",
    ];

    [LevelScript(Chapter4Levels.kFolder + "stage404_1")]
    public static void Play(StageScore stage)
    {
        Chapter4Settings.LookDown(stage);
        stage.Bar(1).Banner();
        stage.Wave("the last stars hang still: break the lantern among them, and they are yours").Sky(s_arch);
        Sweeps(stage.Bar(2), "the first figure: two rails, then sweeps that cross");
        Stars(stage.Bar(5), s_gate);
        Pulse(stage.Bar(7), "the second: a pulse, slow and round");
        Stars(stage.Bar(10), s_chain);
        Tongs(stage.Bar(12), "the third: they close far below, so stay between their jaws");
        Stars(stage.Bar(14), s_arch);

        Sweeps(stage.Bar(16), "the same again, in time with the music: sweeps").Watched(x: 90f, y: 110f, after: 3f);
        Brighten(stage.Bar(18), Chapter4Moods.Morning);
        stage.Wave("the clock: it circles far out, and counts")
            .One(GmEnemyType.kOK02, x: 160f, y: 110f, orders: OK02.Circle(radius: 110f));
        Stars(stage.Bar(20), s_gate);
        Pulse(stage.Bar(22), "a pulse from the other side", isFromRight: true).Watched(x: 70f, y: 90f, after: 3f);
        Stars(stage.Bar(24), s_chain, isMirrored: true);
        Tongs(stage.Bar(27), "tongs").Watched(x: 230f, y: 100f, after: 3f);
        Stars(stage.Bar(29), s_gate);

        Sweeps(stage.Bar(32), "now all three in one calm order, four bars for each: sweeps").Watched(x: 230f, y: 110f, after: 3f);
        Brighten(stage.Bar(34), Chapter4Moods.Day);
        Stars(stage, s_arch);
        Pulse(stage.Bar(36), "pulse").Watched(x: 250f, y: 90f, after: 3f);
        Stars(stage.Bar(38), s_chain);
        Tongs(stage.Bar(40), "tongs").Watched(x: 90f, y: 100f, after: 3f);
        Stars(stage.Bar(42), s_gate);
        Sweeps(stage.Bar(44), "sweeps").Watched(x: 90f, y: 110f, after: 3f);
        Stars(stage.Bar(46), s_arch);
        Pulse(stage.Bar(48), "pulse", isFromRight: true).Watched(x: 70f, y: 90f, after: 3f);
        Stars(stage.Bar(50), s_chain, isMirrored: true);
        Tongs(stage.Bar(52), "tongs").Watched(x: 230f, y: 100f, after: 3f);
        Stars(stage.Bar(54), s_gate);
        stage.Bar(57).Wave("the whole sky, and its sun")
            .Sky(
                "*   *   *",
                "         ",
                "*       *",
                "    o    ",
                "*       *");
        stage.Bar(58, beat: 4f).WaitUntilClear(atMost: 6f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(59).End();
    }

    /// <summary>The horizon gets a little brighter each time.</summary>
    private static void Brighten(StageScore stage, StageLook mood)
    {
        mood.Write(stage, over: StageScore.kBar);
        mood.Accent(stage);
    }

    private static EnemyWave Sweeps(StageScore stage, string idea) => stage.Wave(idea)
        .One(GmEnemyType.kJ00, x: 160f, y: -110f)
        .From(ApDifficulty.kHard, more => more.One(GmEnemyType.kJ00, x: 60f, y: -160f, after: 2f));

    private static EnemyWave Pulse(StageScore stage, string idea, bool isFromRight = false) =>
        stage.Wave(idea).One(GmEnemyType.kJ01, isFromRight ? 380f : -60f, y: 55f);

    private static EnemyWave Tongs(StageScore stage, string idea) => stage.Wave(idea).One(GmEnemyType.kE06, x: 160f, y: -30f)
        .Trickle(count: 1, after: 5f);

    private static void Stars(StageScore stage, string[] sky, bool isMirrored = false)
    {
        EnemyWave wave = stage.Wave("stars about the figure: leave them alone, and break the lantern");
        if (isMirrored) wave.Mirrored(side => side.Sky(sky));
        else wave.Sky(sky);
    }

    /// <summary>
    /// A drawing of the sky, a line a row: great stars hang where they are (*), and a yellow lantern sinks between
    /// them (o). Whoever breaks the lantern first has all their rays as items; whoever shoots a star sets its own free,
    /// and whoever leaves them all sees them fall.
    /// </summary>
    private static EnemyWave Sky(this EnemyWave wave, params ReadOnlySpan<string> rows)
    {
        const int moreRings = 3;
        const float left = 40f;
        const float top = 90f;
        const float columnWidth = 30f;
        const float rowHeight = 48f;
        for (int row = 0; row < rows.Length; row++)
        {
            for (int column = 0; column < rows[row].Length; column++)
            {
                (float x, float y) = (left + column * columnWidth, top + row * rowHeight);
                if (rows[row][column] == 'o') wave.One(kLantern, x, y);
                if (rows[row][column] == '*') wave.One(kBud, x, y, after: 0.5f * row, A14.Hover(moreRings));
            }
        }
        return wave;
    }
}
