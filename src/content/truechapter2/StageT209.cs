/*
 * Scores three levels that share one set of waves. Pit is the long one, with a large enemy in each
 * half; Press and WhiteHeat are short and lead up to one large enemy each, for which they wait
 * without a limit. Sparks, Hammers, Slag, Clinker and Shift each open a wave on the stage they are
 * given and scale it with the difficulty, so a change to one of them is felt in more than one
 * level. No state passes between the levels.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// The works cool down. What the pit throws stays in the air as slag, a curtain falls through it, and at last something white
/// hot weaves green threads: they are slowest in its own knot.
/// </summary>
internal static class StageT209
{
    private const float kMiddle = 160f;

    /// <summary>
    /// The argument of an attribute has to be a constant, so kFolder must stay a const for these
    /// names to build.
    /// </summary>
    [LevelScript(TrueChapter2Levels.kFolder + "stageT209_1")]
    public static void Pit(StageScore stage)
    {
        stage.Bar(1).Banner();
        Sparks(stage, "every hit comes back: few and well aimed", from: 70f, to: 250f);
        Slag(stage.Bar(3), "slag hangs in the air: each piece lets its ring go when it breaks", y: 110f);
        Shift(stage.Bar(5), "a shift goes home", x: 60f);
        Clinker(stage.Bar(7), "clinker splits, and splits again: break it high", x: 90f);
        Hammers(stage.Bar(8), "these answer at the end", from: 260f, to: 60f);
        Slag(stage.Bar(9), "more slag, higher", y: 80f);
        Sparks(stage.Bar(11), "sparks between it", from: 280f, to: 40f);
        stage.Wave("and a bomb").Bearer(x: 100f, after: 2f);
        Shift(stage.Bar(13), "the next shift", x: 110f);
        // On bar 13 together with the shift, as it names no bar of its own.
        Clinker(stage, "and its clinker: worth a bomb", x: 70f);
        Hammers(stage.Bar(14), "with its hammers", from: 50f, to: 270f);

        stage.Bar(16).Wave("the caster: each drop becomes a ring with a door").One(GmEnemyType.kD05, kMiddle, y: -80f)
            .One(kLantern, x: 250f, after: 18f);
        Clinker(stage.Bar(18), "clinker beside it", x: 50f);
        Shift(stage.Bar(22), "and everybody runs", x: 90f);

        // The ground has come to rest by bar 27, before something breaks out on bar 28 at a fixed
        // place on the screen. With the ground still moving it would slide over the pit.
        stage.Bar(26).ScrollSpeed(0f, over: StageScore.kBar);
        stage.Wave("garlands over the pit: breathe").Mirror(static side => side.Garland(x: 60f, count: 7, width: 20f));
        stage.Bar(28).Wave("its drops split at the rim: stand where the first have burst")
            .One(GmEnemyType.kGC02, kMiddle, y: 130f, orders: GmEmySpec_GC.AtOnce())
            .One(kLantern, x: 270f, after: 14f);
        Clinker(stage.Bar(30), "clinker from the rim", x: 50f);
        stage.Wave("a bomb for the pit").Bearer(x: 40f, after: 2f);
        // At y 200 the row runs from 200 on the left up to 160 on the right, and so below the rim
        // at 130.
        Slag(stage.Bar(31), "and some of them stay", y: 200f);
        stage.Bar(34).WaitUntilClear(atMost: 10f * StageScore.kBar);
        stage.End();
    }

    [LevelScript(TrueChapter2Levels.kFolder + "stageT209_2")]
    public static void Press(StageScore stage)
    {
        TrueChapter2Moods.Cooled.Write(stage, over: StageScore.kBar);
        stage.ScrollSpeed(3f, over: StageScore.kBar);
        stage.CollectItems();
        Hammers(stage, "steam, and hammers in it", from: 70f, to: 250f);
        stage.Wave("a bomb, before the press comes").Bearer(x: 160f, after: 4f);
        // The mood needs the first bar to change, so its accent waits for the second.
        TrueChapter2Moods.Cooled.Accent(stage.Bar(2));
        Slag(stage.Bar(3), "slag that nobody has cleared away", y: 150f);
        stage.Bar(4).Wave("a curtain falls through it, and its door wanders").One(GmEnemyType.kF02, kMiddle, y: -200f)
            .One(kLantern, x: 50f, after: 26f);
        Clinker(stage, "clinker before the press", x: 60f);
        Shift(stage.Bar(5), "the last shift, while the press can't be hurt", x: 80f);
        Slag(stage.Bar(9), "slag in the door, and what takes it along", y: 190f);
        stage.Wave("a second lantern").One(kLantern, x: 270f, after: 2f);
        stage.Wave("and a bomb for whoever is stuck in it").Bearer(x: 240f);
        Clinker(stage.Bar(11), "and clinker behind it", x: 70f);
        // Without atMost, because the level is over when the press is gone and not before.
        stage.Bar(13).WaitUntilClear();
        stage.End();
    }

    [LevelScript(TrueChapter2Levels.kFolder + "stageT209_3")]
    public static void WhiteHeat(StageScore stage)
    {
        TrueChapter2Moods.WhiteHot.Write(stage, over: StageScore.kBar);
        stage.CollectItems();
        Sparks(stage, "the last sparks", from: 60f, to: 260f);
        stage.Wave("and a bomb for the last shift").Bearer(x: 110f, after: 3f);
        // Side by side and together on the first three difficulties. On the fourth the right one
        // comes 4 later, on the fifth 14, so they can be taken one at a time.
        stage.Bar(3).Wave("two cruisers guard what still glows")
            .One(GmEnemyType.kD00, x: 70f, y: -100f)
            .One(GmEnemyType.kD00, x: 250f, y: -100f, after: By(0f, 0f, 0f, 4f, 14f));
        Clinker(stage.Bar(5), "clinker between them, and a bomb", x: 110f);
        stage.Wave("here it is").Bearer(x: 160f);
        // The cruisers get four bars at most; after that the last enemy comes even if they are
        // still there.
        stage.Bar(7).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.Bar(8).ScrollSpeed(7f, over: StageScore.kBar);
        // The mood was written at the start of the level, but its accent is kept for this
        // entrance.
        TrueChapter2Moods.WhiteHot.Accent(stage);
        stage.Wave("green threads: stay in the knot, where they are slowest").One(GmEnemyType.kD06, kMiddle, y: 150f)
            .One(kLantern, x: 270f, after: 16f);
        // The plain bearer comes at 6. From kVeryHard on a second one, carrying a lantern, comes
        // at 14, just before the free lantern at 16.
        stage.Wave("and a bomb").Bearer(x: 60f, after: 6f).From(ApDifficulty.kVeryHard, static more => more.Bearer(kLantern, x: 50f, after: 14f));
        Clinker(stage.Bar(10), "the last clinker", x: 50f);
        stage.Bar(12).WaitUntilClear();
        // Behind the wait, so that it also takes what the last enemy has left.
        stage.CollectItems();
        stage.Bar(13).End();
    }

    /// <summary>
    /// Fewer on the harder levels, down from 5 to 3, but 3 at two beats apart take 4 beats, just
    /// like 5 at one beat. Beginners get a weaver where the row ends.
    /// </summary>
    private static void Sparks(StageScore stage, string idea, float from, float to) => stage.Wave(idea)
        .Row(GmEnemyType.kA26, from: (from, -40f), to: (to, -40f), count: By(5, 5, 4, 4, 3), everyBeats: By(1f, 1f, 1f, 1f, 2f))
        .ForBeginners(more => more.Weaver(to, after: 1f));

    /// <summary>
    /// Six hammers half a beat apart take 2.5 beats, five take 2. The lookout comes where the row
    /// begins, so behind its first hammers.
    /// </summary>
    private static void Hammers(StageScore stage, string idea, float from, float to) => stage.Wave(idea)
        .Row(GmEnemyType.kA27, from: (from, -40f), to: (to, -40f), count: By(6, 6, 6, 5, 5), everyBeats: 0.5f)
        .RoofLookout(from, after: 1f);

    /// <summary>
    /// The row is placed on the screen and climbs by 40 from left to right: y 110 ends at 70. Keep
    /// y well above 40, or the right end leaves the screen.
    /// </summary>
    private static void Slag(StageScore stage, string idea, float y) => stage.Wave(idea)
        .Row(kBud, from: (50f, y), to: (270f, y - 40f), count: By(4, 4, 3, 3, 2), everyBeats: 0.5f, orders: A14.Hover());

    /// <summary>
    /// The Mirror makes two streams, so x 90 also gives 230, and 3 become 6. Three at 3 beats and
    /// two at 6 both end 6 beats after the first. Near x 160 the two streams would fall into one.
    /// </summary>
    private static void Clinker(StageScore stage, string idea, float x) => stage.Wave(idea).Mirror(side => side
        .Stream(GmEnemyType.kA12, x, count: By(3, 3, 3, 3, 2), everyBeats: By(3f, 3f, 3f, 3f, 6f), y: -20f));

    /// <summary>
    /// Both sides send a bow, so 10 to 16 become 20 to 32 in the air. The heart comes down the
    /// middle between them.
    /// </summary>
    private static void Shift(StageScore stage, string idea, float x) => stage.Wave(idea)
        .Mirror(side => side.Bow(x, count: By(10, 10, 10, 12, 16), width: 50f))
        .SlowHeart(x: 160f, after: 2f);
}
