using Quorvane.Game;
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
        Stage510.Fight(stage, TrueChapters[4], static help => help.Mirror(static side => side.Bearer(x: 70f)));
        // Then light, and not one shot.
        s_day.Write(stage, over: StageScore.kBar);
        stage.CollectItems();
        stage.Bar(7).End();
    }
}
