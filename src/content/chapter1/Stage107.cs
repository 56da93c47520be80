/*
 * Writes a level over a field of lids that repeats itself with each bar. LaySilos sets music,
 * player, look and lid height, and Play relies on these, as it only adds map, speed and waves.
 * Most waves come from a few helpers, Watch, Guards, Flowers, Fan and Across, which each open a
 * wave at the place where the score stands. The latter two are built on Silo, which lets a lid
 * enter one row above its mark, so that the scroll brings it there a bar later.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>Lids open in the ground, and red darts leave them: first down past the ship, then across its way.</summary>
internal static class Stage107
{
    // Where the lids lie on a bar's first beat.
    private const float kLeft = 32f;
    private const float kMiddle = 160f;
    /// <summary>
    /// A lid enters at 88 - 560 / 3, about -98.7, above the top edge. The field moves one row in a
    /// bar, so after a bar the lid lies at 88. Row, speed and this height have to be changed
    /// together.
    /// </summary>
    private const float kHigh = 88f;
    /// <summary>
    /// Guards uses this height as it is, without taking off a row as Silo does for kHigh.
    /// </summary>
    private const float kAbove = -104f;

    private const float kLids = 6f; // their height
    /// <summary>
    /// One bar brings the lid to 88. The eighth of a bar on top moves it about 23 further, to 111.
    /// </summary>
    private const float kGlow = 1.125f * StageScore.kBar; // so that a lid is seen below the score before it opens

    [LevelScript(Chapter1Levels.kFolder + "stage107_0")]
    public static void LaySilos(StageScore stage)
    {
        stage.Settings().Music("CHAPTER_01").PlayerIn();
        Chapter1Moods.Silos.Write(stage);
        Chapter1Settings.LookDown(stage, kLids);
    }

    [LevelScript(Chapter1Levels.kFolder + "stage107_1")]
    public static void Play(StageScore stage)
    {
        stage.Map(Stage107Ground.kName);
        stage.ScrollSpeed(Stage107Ground.kScrollSpeed);
        stage.Bar(1).Banner();
        // Watch sends one row from x 60 to 260, here at y 90 to 120, from beat 4 a second one back
        // from 240 to 80 at y 140 to 70, and after six beats a single one in the middle at y 90.
        Watch(stage, "the watch of the field: keep moving, and the trickle stays behind", y: 90f);
        stage.Bar(2).Wave("one lid: what it throws falls straight").Silo(kMiddle, 180f);
        // Guards puts guns at x 32 and 288 and a crate between them. From hard on a second pair of
        // guns follows a bar later.
        Guards(stage.Bar(4), "guns beside the lids");
        // On the left 170 leans a little to the right, and its mirror image is 190, so the two
        // lines of darts lean towards each other.
        stage.Wave("two lids: stay between").Mirror(static side => side.Silo(kLeft, 170f));
        Watch(stage.Bar(6), "a trickle, and nowhere to run but between the darts", y: 70f);
        Flowers(stage.Bar(7), "a flower: its petals bend into the lanes of the darts");
        Fan(stage, "three lids make a fan: it is wide where you are");
        Guards(stage.Bar(9), "guns under the fan");
        // Only the single last one carries the bomb: the flag is set after both rows have been
        // written.
        Watch(stage.Bar(10), "a crowd, worth a bomb", y: 110f, hasBomb: true);

        stage.Bar(12).Wave("a gunship sets posts, and its darts come between them").One(GmEnemyType.kB06, kMiddle, y: 20f);
        // Only on the middle level do the lids wait, for four beats. That is one bar, so they
        // still meet the field's rows.
        stage.Wave("and two lids under it").Mirror(static side => side.Silo(kLeft, 150f, after: By(0f, 0f, 4f, 0f, 0f)));
        Guards(stage.Bar(14), "guns behind the posts");
        Watch(stage.Bar(15), "late watchmen, and one of them carries a bomb", y: 80f, hasBomb: true);
        Flowers(stage, "and the flower that they watched");
        stage.Bar(17).Wave("garlands over the crates: breathe").Mirror(static side => side.Garland(x: 110f, count: 8));

        Across(stage.Bar(18), "lids at the edges throw across: up, or down, but not along", isFromLeft: true);
        Watch(stage.Bar(19), "watchmen above the crossing", y: 60f);
        Across(stage.Bar(20), "and back", isFromLeft: false);
        Flowers(stage.Bar(21), "a flower over the crossing");

        Fan(stage.Bar(22), "the fan again, quicker to be left");
        // Burn goes back to bar 22, where the fan has just been placed, and leaves the score on
        // bar 23. The next call names its own bar.
        Burn(stage);
        Watch(stage.Bar(24), "the second watch", y: 100f);
        Guards(stage.Bar(25), "crates that answer, beside guns");
        Flowers(stage, "and a flower behind them");
        // Flowers and lids share bar 25 with the guards, since neither call moves the score.
        Across(stage, "down and across: two rows in turn", isFromLeft: true);
        Fan(stage.Bar(27), "into the same street");
        Watch(stage.Bar(28), "the last crowd, and the last bomb", y: 80f, hasBomb: true);

        // Until and From divide the levels between them: up to normal there is one gunship in the
        // middle, from hard on there are two at the sides.
        stage.Bar(30).Wave("a second gunship, and from hard on two, one low and one high: their posts make a corridor")
            .Until(ApDifficulty.kNormal, more => more.One(GmEnemyType.kB06, kMiddle, y: 40f))
            .From(ApDifficulty.kHard, more => more
                .One(GmEnemyType.kB06, x: 90f, y: 40f)
                .One(GmEnemyType.kB06, x: 230f, y: -40f, after: 4f));
        // A plain condition is needed because Across opens a wave of its own and can't stand
        // inside From. When it is skipped, Bar(31) is skipped too, which does no harm as the next
        // line sets bar 33.
        if (Difficulty >= ApDifficulty.kHard) Across(stage.Bar(31), "through the corridor", isFromLeft: false);
        Guards(stage.Bar(33), "guns at its sides");
        Fan(stage, "and a fan over it");
        Watch(stage.Bar(35), "whoever is left", y: 70f);
        Flowers(stage.Bar(36), "the last flower");
        Across(stage, "all lids", isFromLeft: true);
        Fan(stage.Bar(37, beat: 3f), "one after the other");
        Watch(stage.Bar(39), "and all watchmen", y: 100f);
        stage.Bar(40).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.End();
    }

    /// <summary>On the beat the lines between the silos begin to burn.</summary>
    private static void Burn(StageScore stage)
    {
        Chapter1Moods.Furnace.Write(stage.Bar(22), over: StageScore.kBar);
        Chapter1Moods.Furnace.Accent(stage.Bar(23));
    }

    /// <summary>
    /// The three lids open together, with headings of 160 on the left, 180 in the middle and 200 on
    /// the right.
    /// </summary>
    private static void Fan(StageScore stage, string idea) => stage.Wave(idea)
        .Silo(kMiddle, 180f)
        .Mirror(static side => side.Silo(kLeft, 160f));

    /// <summary>
    /// The first lid throws at 110 and the opposite one answers at 100, seen from its own side.
    /// From the left that makes 110 and then 260. From the right it is 250 first, and the inner
    /// Mirrored turns the answer back to the left, where it is 100.
    /// </summary>
    private static void Across(StageScore stage, string idea, bool isFromLeft)
    {
        // The calls below add to this wave itself, so what they return can be dropped.
        EnemyWave wave = stage.Wave(idea);
        // Six beats are a bar and a half. On the two upper levels the answer comes after one bar.
        float answer = By(6f, 6f, 6f, 4f, 4f); // beats until the other side throws
        if (isFromLeft) wave.Silo(kLeft, 110f).Mirrored(side => side.Silo(kLeft, 100f, after: answer));
        else wave.Mirrored(side => side.Silo(kLeft, 110f).Mirrored(other => other.Silo(kLeft, 100f, after: answer)));
    }

    /// <summary>A lid glows on its way down. Then darts gather over it and fly off one by one.</summary>
    private static EnemyWave Silo(this EnemyWave wave, float x, float heading, float after = 0f) => wave.One(
        GmEnemyType.kEmC01, x, kHigh - Stage107Ground.kRow, after,
        Spawners.Throw(
            every: StageScore.kBeat / 2f, count: By(3, 3, 3, 7, 8), heading: heading, after: By(46f, 44f, 44f, 24f, 18f), isOnGround: true, glow: kGlow));

    /// <summary>A gun on each outer lid, and a crate that answers in the middle.</summary>
    private static void Guards(StageScore stage, string idea) => stage.Wave(idea)
        .Mirror(static side => side.One(GmEnemyType.kGE00, kLeft, kAbove))
        .One(GmEnemyType.kOC01, kMiddle, kAbove)
        .From(ApDifficulty.kHard, static more => more.Mirror(static side => side.One(GmEnemyType.kGE00, kLeft, kAbove, after: 4f)));

    /// <summary>Petals that bend, while the darts fly straight.</summary>
    private static void Flowers(StageScore stage, string idea) => stage.Wave(idea)
        .Row(kFlower, from: (90f, -40f), to: (230f, -10f), count: By(1, 1, 1, 1, 2), everyBeats: 2f, after: 1f);

    /// <summary>They take shape one after the other, at two heights.</summary>
    private static void Watch(StageScore stage, string idea, float y, bool hasBomb = false) => stage.Wave(idea)
        .Row(GmEnemyType.kA05, from: (60f, y), to: (260f, y + 30f), count: By(3, 3, 2, 5, 7), everyBeats: By(0.5f, 0.5f, 1f, 0.5f, 0.5f))
        .Row(GmEnemyType.kA05, from: (240f, y + 50f), to: (80f, y - 20f), count: By(2, 2, 2, 4, 5), everyBeats: 0.5f, after: 4f)
        .With(hasBomb ? GmEmyCreateSpecFlag.kCreateBombItem : 0).One(GmEnemyType.kA05, kMiddle, y, after: 6f);
}
