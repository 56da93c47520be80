/*
 * Writes the one script of this stage: bar by bar it alternates three wave shapes, Adrift, Loaded
 * and Bridge, with weavers and bomb bearers between them. At bars 14 and 15 the light changes and
 * the ground speeds up, which parts the calm canal from the weir. The end hangs on a single wreck,
 * marked with kCaught, and not on an empty screen.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Broken machines tumble down a canal, and their stars turn with them. What is loaded answers its end with a ring, but not
/// low on the screen: whoever lets it come down first has peace.
/// </summary>
internal static class Stage201
{
    private const int kCaught = 1; // nobody has to wait for the other wrecks

    [LevelScript(Chapter2Levels.kFolder + "stage201_1")]
    public static void Play(StageScore stage)
    {
        // The chapter's settings have already written Town and a speed; this look and the speed in
        // Lay replace both at once, before the banner.
        Chapter2Moods.Canal.Write(stage);
        Chapter2Ground.Lay(stage, Chapter2Ground.kCanal, chipsPerBar: 2f);
        stage.Bar(1).Banner();
        stage.Wave("one wreck turns, and its stars with it: step against its spin").One(GmEnemyType.kOA02, x: 130f);
        Adrift(stage.Bar(2), "two of them, and crates between", x: 70f);
        Loaded(stage.Bar(4), "these answer: let them come down first", from: 50f, to: 250f);
        Adrift(stage.Bar(5), "stars over the rings", x: 250f);
        stage.Wave("one has a bomb").Bearer(x: 100f, after: 4f);

        Bridge(stage.Bar(8), "they drop from the bridge: be where they don't look");
        Loaded(stage.Bar(10), "wrecks behind the bridge", from: 270f, to: 70f);
        Adrift(stage.Bar(11), "and stars", x: 100f);
        stage.Bar(13).Wave("garlands over still water: breathe").Mirror(static side => side.Garland(x: 110f, count: 7));

        // The fade fills bar 14, so the accent in bar 15 falls on the finished look.
        Chapter2Moods.Weir.Write(stage.Bar(14), over: StageScore.kBar);
        Chapter2Moods.Weir.Accent(stage.Bar(15));
        // Lay would set the map anew, so just the speed is written, in the same unit: from two
        // chips a bar to three within a beat.
        stage.ScrollSpeed(3f * Chapter2Ground.kChipPerBar, over: StageScore.kBeat);
        stage.Wave("one that is whole weaves through the wrecks").Weaver(x: 70f);
        Adrift(stage, "they fall faster now", x: 240f);
        Bridge(stage.Bar(17), "the second bridge");
        stage.Wave("a bomb for what follows").Bearer(x: 220f);
        Loaded(stage.Bar(19), "a whole load", from: 40f, to: 280f);
        Adrift(stage.Bar(20), "with stars", x: 80f);
        stage.Bar(21).Wave("two weavers, one high and one low: their rings cross")
            .Weaver(x: 60f)
            .Weaver(x: 260f, after: 4f);
        Adrift(stage.Bar(23), "in the worst of the current", x: 200f);
        Loaded(stage.Bar(24), "the last of them", from: 250f, to: 70f);
        // The Id must be the one that the wait below asks for. That wait has no cap, so the stage
        // lasts until this wreck is gone, whatever else still drifts about.
        stage.Bar(25).Wave("one has caught on the weir: it won't come down, so break it")
            .Id(kCaught).One(GmEnemyType.kOA02, x: 160f, orders: OA02.Catch(7f * StageScore.kBar));
        stage.Bar(26).WaitUntilGone(kCaught);
        stage.End();
    }

    /// <summary>
    /// Everything is laid out around the middle, 160: for x = 70 the second wreck comes at 320 - 70
    /// = 250, and the crates run from 70 to 250. An x above 160 turns the direction round; at 160
    /// itself the wrecks and crates would share one column.
    /// </summary>
    private static void Adrift(StageScore stage, string idea, float x) => stage.Wave(idea)
        .One(GmEnemyType.kOA02, x)
        .From(ApDifficulty.kEasy, more => more.One(GmEnemyType.kOA02, x: 320f - x, after: 3f))
        .Row(GmEnemyType.kOA00, from: (x, -40f), to: (320f - x, -40f), count: 3, everyBeats: 1f, after: 1f)
        .From(ApDifficulty.kHard, more => more
            .One(GmEnemyType.kOA02, x: 160f, after: 5f)
            .One(kScout, x, y: 60f, after: 2f));

    /// <summary>
    /// The ends are fixed, so more wrecks stand closer: from 50 to 250 five are 50 apart, seven
    /// about 33. With from above to they run right to left.
    /// </summary>
    private static void Loaded(StageScore stage, string idea, float from, float to) => stage.Wave(idea)
        .Row(GmEnemyType.kOA01, from: (from, -40f), to: (to, -40f), count: By(3, 4, 5, 6, 7), everyBeats: 1f);

    /// <summary>
    /// There and back: on normal six drop left to right within 2.5 beats, and at beat 4 five return
    /// through other columns. With eleven the first row lasts until beat 5, so both drop at once
    /// for a beat.
    /// </summary>
    private static void Bridge(StageScore stage, string idea) => stage.Wave(idea)
        .Row(GmEnemyType.kC04, from: (40f, -40f), to: (280f, -40f), count: By(3, 4, 6, 9, 11), everyBeats: 0.5f)
        .Row(GmEnemyType.kC04, from: (250f, -40f), to: (70f, -40f), count: By(3, 3, 5, 8, 10), everyBeats: 0.5f, after: 4f);
}
