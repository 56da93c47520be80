using Quorvane.Game;
using static Quorvane.Content.EnemyNames;
using static Quorvane.Content.StageLooks;

namespace Quorvane.Content;

/// <summary>
/// What hung over the stairs was the sun of all true chapters. It goes dark, shadows vanish for the first time, and the last
/// one comes out of it.
/// </summary>
internal static class StageT510
{
    /// <summary>As it looks without that sun.</summary>
    private static readonly StageLook s_day = TrueChapters[4] with
    {
        Kinds = GmStageDrawTypeFlag.kHexRing3D,
        Top = Rgb(0xF0B890), Bottom = Rgb(0x5C3C58), Light = Rgb(0xFFF0E0), Floor = Rgb(0xA07080, 0.6f), Lines = Rgb(0xFFFFFF, 0.5f),
    };

    [LevelScript(TrueChapter5Levels.kFolder + "stageT510_1")]
    public static void Begin(StageScore stage)
    {
        Stage510.Fight(stage, TrueChapters[4], Help, lastHelp: 68);
        // Then light, and not one shot.
        s_day.Write(stage, over: StageScore.kBar);
        stage.CollectItems();
        stage.Bar(75).End();
    }

    /// <summary>A bomb from each side, and more for those who get as far as the ring and what comes out of it.</summary>
    private static void Help(EnemyWave help) => help
        .Mirror(static side => side.Bearer(x: 70f))
        .Bearer(kLantern, x: 50f, after: 110f)
        .Bearer(kLantern, x: 50f, after: 150f)
        .Mirror(static side => side.Bearer(kLantern, x: 70f, after: 215f))
        .Bearer(kLantern, x: 270f, after: 180f)
        .Company(kWeaver, x: 90f, after: 70f).Company(kWeaver, x: 230f, after: 140f).Company(kWeaver, x: 90f, after: 205f)
        .Mirror(static side => side.Bearer(kLantern, x: 50f, after: 250f));
}
