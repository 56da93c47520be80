/*
 * Plays three short scripts in a row, in the order that TestFlightLevels.kStages gives. Crowds has
 * to come first: it alone writes the look, the shadow and the scroll speed and brings the player
 * in, and the other two build on that. Each script counts its bars from the start again. Counts
 * are plain numbers instead of a choice by difficulty, as only one is flown.
 */
using Quorvane.Game;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Forty seconds in which every ship finds what it is good at: a crowd that spreads, something thick that stays, and both. It is
/// flown at one difficulty only.
/// </summary>
internal static class TestFlight
{
    /// <summary>
    /// The float factor comes first, so the division keeps its fraction.
    /// </summary>
    private const float kScrollSpeed = 2f * GmStageMapData.kChipSize / StageScore.kBar; // two chips a bar

    [LevelScript(TestFlightLevels.kFolder + "testflight00_0")]
    public static void Crowds(StageScore stage)
    {
        PreChapter1Moods.ClearNight.Write(stage);
        stage.Shadow(true).ScrollSpeed(kScrollSpeed);
        stage.PlayerIn();
        // Nine, a quarter beat apart: the whole row is out two beats after the first.
        stage.Bar(2).Wave("a broad row: wide shots take it at once")
            .Row(kArcher, from: (30f, -40f), to: (290f, -40f), count: 9, everyBeats: 0.25f);
        stage.Bar(3, beat: 3f).Wave("hooks from both sides: let the options find them")
            .Mirror(side => side.Stream(GmEnemyType.kC02, x: -40f, y: 80f, count: 8, everyBeats: 0.5f));
        stage.Bar(5).Wave("two rows at two heights")
            .Row(kArcher, from: (290f, -40f), to: (30f, -40f), count: 9, everyBeats: 0.25f)
            .Row(kScout, from: (80f, 100f), to: (240f, 100f), count: 3, everyBeats: 1f, after: 2f);
        // Twelve in the garland and eight divers a side make 28.
        stage.Bar(7).Wave("a swarm in the middle: worth a bomb")
            .Garland(x: 160f, count: 12, width: 80f)
            .Mirror(side => side.Stream(kDiver, x: 70f, count: 8, everyBeats: 0.5f));
        // Ends without a wait for stragglers; only Both, the last script, waits and collects.
        stage.Bar(9).End();
    }

    [LevelScript(TestFlightLevels.kFolder + "testflight00_1")]
    public static void Thick(StageScore stage)
    {
        stage.Map(TestFlightGround.kName);
        stage.Bar(1).Wave("a thick one between the crates: keep all shots on it")
            .One(kGunship, x: 160f);
        stage.Bar(3).Wave("and those who come to its help")
            .Mirror(side => side.Stream(kDiver, x: 60f, count: 4, everyBeats: 1f))
            .Row(kScout, from: (90f, 80f), to: (230f, 80f), count: 2, everyBeats: 2f, after: 2f);
        stage.Bar(5).Wave("one more, so that there is always something to aim at")
            .One(kSentry, x: 160f, y: 90f);
        stage.Bar(7).End();
    }

    [LevelScript(TestFlightLevels.kFolder + "testflight00_2")]
    public static void Both(StageScore stage)
    {
        stage.Map(TestFlightGround.kName);
        // The row starts at beat 4, so the gunships are alone at first, and its ninth archer comes
        // at beat 8.
        stage.Bar(1).Wave("thick ones, and a crowd around them")
            .Mirror(side => side.One(kGunship, x: 90f))
            .Row(kArcher, from: (30f, -40f), to: (290f, -40f), count: 9, everyBeats: 0.5f, after: 4f);
        stage.Bar(4).Wave("hooks below them")
            .Mirror(side => side.Stream(GmEnemyType.kC02, x: -40f, y: 110f, count: 8, everyBeats: 0.5f));
        stage.Bar(6).Wave("red ones: all shots become items")
            .Row(kRedOne, from: (70f, -40f), to: (250f, -40f), count: 3, everyBeats: 1f);
        stage.Bar(9).WaitUntilClear(atMost: 3f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(10).End();
    }
}
