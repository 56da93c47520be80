/*
 * Holds three level scripts set in one place: Works is the way in, Pit a fight over standing
 * ground, and Press a cruiser followed by the boss. Works is built from Sparks, Hammers and
 * Drones, while the other two use Drones beside their big enemies. Works and Pit go on after
 * limited waits; Press limits the wait for its first enemy, but not the one for its last. Pit and
 * Press write their own moods and set the scroll speed they need.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Rings of molten light swell and split over a works that never stops. Everybody here answers, and everybody leaves by
/// himself: whoever hurts nobody meets less.
/// </summary>
internal static class Stage209
{
    [LevelScript(Chapter2Levels.kFolder + "stage209_1")]
    public static void Works(StageScore stage)
    {
        stage.Bar(1).Banner();
        Sparks(stage, "every hit comes back: shoot them high, or leave them alone", from: 60f, to: 260f);
        Drones(stage.Bar(3), "drones of the works", x: 70f);
        // From normal on Hammers uses from alone and leaves out to: 270 gives a row from 270 to
        // 130, and 4 beats later its mirror image from 50 to 190. Up to easy it is one quick row
        // from 270 to 50, with a scout where it starts.
        Hammers(stage.Bar(5), "these answer when they end", from: 270f, to: 50f);
        Drones(stage.Bar(7), "more of them: one flies the wrong way", x: 120f);
        // This bearer starts at y 560, below the others, and flies against them, so it needs a
        // type and orders of its own.
        stage.Wave("it hides a bomb")
            .Bearer(GmEnemyType.kG00, x: 250f, y: 560f, after: 2f, G00.Fly(heading: 0f, speed: 2f));
        Sparks(stage.Bar(9), "sparks in pairs", from: 280f, to: 40f);
        Hammers(stage.Bar(11), "and hammers between", from: 60f, to: 260f);
        stage.Wave("the works are guarded").Cruiser(x: 220f, after: 2f);
        stage.Wave("a bomb, in the open").Bearer(x: 100f);
        Drones(stage.Bar(13), "a shift of drones", x: 90f);
        Sparks(stage.Bar(15), "all sparks", from: 40f, to: 280f);
        Hammers(stage.Bar(17), "all hammers", from: 280f, to: 40f);
        stage.Wave("a lantern against them").One(kLantern, x: 110f, after: 2f);
        Drones(stage.Bar(18), "and all drones", x: 140f);
        stage.Bar(21).WaitUntilClear(atMost: 2f * StageScore.kBar);
        stage.End();
    }

    [LevelScript(Chapter2Levels.kFolder + "stage209_2")]
    public static void Pit(StageScore stage)
    {
        // The fight may take up to 14 bars, yet the script goes on with bar 6: bar numbers here
        // don't count the time spent waiting.
        const float fightBars = 14f;
        Chapter2Moods.Molten.Write(stage, over: StageScore.kBar);
        // The ground stops before the pit opens at bar 3, because the enemy stands at a fixed
        // place on it. Scrolling starts again only after the wait.
        stage.ScrollSpeed(0f, over: StageScore.kBar);
        stage.Wave("garlands over the pit: breathe").Mirror(static side => side.Garland(x: 60f, count: 8, width: 20f));
        Chapter2Moods.Molten.Accent(stage.Bar(2));
        stage.Bar(3).Wave("the pit opens: its drops split at the rim").One(GmEnemyType.kGC02, x: 160f, y: 130f, orders: GmEmySpec_GC.AtOnce());
        stage.Bar(4).WaitUntilClear(atMost: fightBars * StageScore.kBar);
        stage.ScrollSpeed(4f, over: StageScore.kBar);
        Drones(stage, "drones leave the pit, and one has a bomb", x: 60f);
        stage.Wave("which it brings").Bearer(x: 200f, after: 2f);
        stage.Bar(6).End();
    }

    [LevelScript(Chapter2Levels.kFolder + "stage209_3")]
    public static void Press(StageScore stage)
    {
        Chapter2Moods.Foundry.Write(stage, over: StageScore.kBar);
        stage.Wave("the caster: each drop becomes a ring with a door where you are").One(GmEnemyType.kD05, x: 160f, y: -80f);
        stage.Wave("and a bomb").Bearer(x: 60f, after: 4f);
        Drones(stage.Bar(3), "its drones", x: 50f);
        stage.Bar(5).Wave("a lantern, once the air is full").One(kLantern, x: 240f);
        stage.Bar(6).Wave("and a guard").Cruiser(x: 70f);
        Drones(stage.Bar(7), "and again", x: 100f);
        // The limit keeps a caster that isn't beaten from holding up the boss: after at most 4
        // bars the mood changes and the press comes.
        stage.Bar(10).WaitUntilClear(atMost: 4f * StageScore.kBar);
        Chapter2Moods.Molten.Write(stage, over: StageScore.kBar);
        stage.Bar(11).ScrollSpeed(6f, over: StageScore.kBar);
        Chapter2Moods.Molten.Accent(stage);
        stage.Wave("the press lets curtains fall: follow the door").One(GmEnemyType.kF02, x: 160f, y: -200f);
        stage.Wave("its foremen come first").Mirror(static side => side.One(kScout, x: 60f, y: 90f));
        Drones(stage, "the last shift, while it can't be hurt", x: 80f);
        // No limit is given for the boss, so items and End come only after the field is clear.
        stage.Bar(15).WaitUntilClear();
        stage.CollectItems();
        stage.Bar(16).End();
    }

    /// <summary>
    /// The lantern comes at beat 4. Three sparks, one beat apart, are all in by beat 2, but eight
    /// take 7 beats, so on the highest difficulty some arrive after it. The scout up to easy stands
    /// where the row ends.
    /// </summary>
    private static void Sparks(StageScore stage, string idea, float from, float to) => stage.Wave(idea)
        .Row(GmEnemyType.kA26, from: (from, -40f), to: (to, -40f), count: By(3, 4, 5, 6, 8), everyBeats: 1f)
        .One(kLantern, x: 160f, after: 4f)
        .Until(ApDifficulty.kEasy, more => more.One(kScout, x: to, y: 60f))
        .Glances(after: 2f);

    /// <summary>From normal on they dive from one side, then from the other.</summary>
    private static void Hammers(StageScore stage, string idea, float from, float to) => stage.Wave(idea)
        .Until(ApDifficulty.kEasy, few => few
            .Row(GmEnemyType.kA27, from: (from, -40f), to: (to, -40f), count: By(4, 5, 5, 5, 5), everyBeats: 0.5f)
            .One(kScout, x: from, y: 60f, after: 1f))
        .From(ApDifficulty.kNormal, more => more
            .Row(GmEnemyType.kA27, from: (from, -40f), to: (130f, -40f), count: By(3, 3, 3, 4, 5), everyBeats: 1f)
            .Row(GmEnemyType.kA27, from: (320f - from, -40f), to: (190f, -40f), count: By(3, 3, 3, 4, 5), everyBeats: 1f, after: 4f)
            .Trickle(count: 4, after: 3f));

    /// <summary>
    /// Up to easy one heart beats at 90, and from hard on a second follows at 230, 3 beats later.
    /// Normal has none, so a change to the hearts has to be made in both branches.
    /// </summary>
    private static void Drones(StageScore stage, string idea, float x) => stage.Wave(idea)
        .Mirror(side => side.Bow(x, count: 12, width: 50f))
        .Until(ApDifficulty.kEasy, static few => few.One(kHeart, x: 90f, y: 10f, after: 2f))
        .Trickle(count: 2, after: 2f)
        .From(ApDifficulty.kHard, static more => more
            .One(kHeart, x: 90f, y: 10f, after: 2f)
            .One(kHeart, x: 230f, y: 30f, after: 5f));
}
