/*
 * Scores one level built round pairs of beams that leave a strip free between them. Glasses sets
 * up such a pair, and Gun, Chasers and Rockets fill the strip or the open sky between two pairs.
 * Glasses and Chasers add to an open wave, while Rockets and Gun open their own. Play goes from a
 * wide pair to a narrow one, then changes the mood and lets a third glass cross the last pair.
 */
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Two burning glasses hold their beams at once, and the strip that both leave free is the only shade. Say where it lies by
/// moving before they shut; everybody else comes down the same strip.
/// </summary>
internal static class StageT208
{
    [LevelScript(TrueChapter2Levels.kFolder + "stageT208_1")]
    public static void Play(StageScore stage)
    {
        stage.Bar(1).Banner();
        // In Rockets the flag set by With holds for what is added after it, and With(0) takes it
        // off again. Without that the slow heart and the lookout would also be left out of the
        // destruction rate. The first row spans x - 50 to x + 50, here 60 to 160, and the second
        // runs from 320 - 110 = 210 back to 110.
        Rockets(stage, "rockets come down beside you, and break off", x: 110f);
        stage.Bar(2, beat: 3f).Wave("two glasses: pull their lanes to one side before they shut").Glasses(left: 60f, right: 260f);
        // Gun starts at y -40 and drives straight down for 50 frames at 1.5, which is 75, so it
        // comes to y 35.
        Gun(stage.Bar(5), "a gun drives into the shade, and fires one fan in the gaps of the other", x: 40f);
        stage.Bar(7).Wave("chasers come down the same strip: lead them out as soon as it opens, they burst by themselves")
            .Chasers(x: 160f);
        stage.Bar(9, beat: 3f).Wave("the glasses leave rings behind, and a lantern that ends them").One(kLantern, x: 160f);
        Rockets(stage.Bar(10), "open sky: rockets", x: 220f);
        stage.Wave("and a bomb").Bearer(x: 100f, after: 2f);

        // 120 between the glasses instead of 200, and still centred on x 160.
        stage.Bar(12).Wave("a pair that stands closer: the strip is narrow").Glasses(left: 100f, right: 220f);
        Gun(stage.Bar(14, beat: 3f), "a gun on the other kerb", x: 280f);
        stage.Bar(17).Wave("chasers on both sides of the strip").Mirror(static side => side.Chasers(x: 70f));
        stage.Bar(19).Wave("garlands under the awnings, and a lantern: breathe")
            .One(kLantern, x: 160f)
            .Mirror(static side => side.Garland(x: 110f, count: 7));

        TrueChapter2Moods.Glare.Write(stage.Bar(20), over: StageScore.kBar);
        TrueChapter2Moods.Glare.Accent(stage.Bar(21));
        stage.ScrollSpeed(3f, over: StageScore.kBeat);
        Rockets(stage, "no awning any more", x: 90f);
        stage.Wave("and a bomb for what follows").Bearer(x: 230f, after: 1f);
        // The third glass waits for 8, but for 16 and 18 on the two hardest levels, so the pair
        // has the sky to itself for longer.
        stage.Bar(23).Wave("a pair, and a third that crosses it: one corner is free")
            .Glasses(left: 60f, right: 260f)
            .One(GmEnemyType.kD04, x: 160f, y: -130f, after: By(8f, 8f, 8f, 16f, 18f), D04.Alone());
        Gun(stage.Bar(25, beat: 3f), "a gun fires into the corner", x: 40f);
        stage.Bar(28).Wave("and a bomb").Bearer(x: 60f).Chasers(x: 160f, after: 2f);
        Rockets(stage.Bar(31), "the last of them", x: 210f);
        stage.Bar(32).WaitUntilClear(atMost: 5f * StageScore.kBar);
        stage.End();
    }

    /// <summary>
    /// The right glass starts 20 higher and 1 later than the left. Choose left and right so that
    /// their sum is 320, or the strip moves away from x 160, where chasers come down.
    /// </summary>
    private static EnemyWave Glasses(this EnemyWave wave, float left, float right) => wave
        .One(GmEnemyType.kD04, left, y: -100f, orders: D04.Alone())
        .One(GmEnemyType.kD04, right, y: -120f, after: 1f, D04.Alone());

    /// <summary>Too fast for anybody to catch them all.</summary>
    private static void Rockets(StageScore stage, string idea, float x) => stage.Wave(idea)
        .With(GmEmyCreateSpecFlag.kNotCountDestructionRate)
        .Row(GmEnemyType.kI00, from: (x - 50f, -40f), to: (x + 50f, -40f), count: By(3, 3, 3, 4, 4), everyBeats: 1f)
        .Row(GmEnemyType.kI01, from: (320f - x, -40f), to: (x, -40f), count: By(2, 2, 3, 3, 3), everyBeats: 1f, after: 4f)
        .With(0)
        .SlowHeart(x)
        .ForBeginners(more => more.RoofLookout(320f - x, after: 1f));

    /// <summary>It first drives out from under the glass, so that everybody sees whose fans these are.</summary>
    private static void Gun(StageScore stage, string idea, float x) => stage.Wave(idea)
        .One(GmEnemyType.kGE03, x, y: -40f, orders: GE03.Drive(heading: 180f, speed: 1.5f, frames: 50f, hasFans: true))
        .ForBeginners(more => more.NoonMoth(320f - x, after: 3f));

    /// <summary>
    /// Two beats apart, so the last comes 2 beats after the first, or 4 when there are three.
    /// Inside a Mirror the number doubles.
    /// </summary>
    private static EnemyWave Chasers(this EnemyWave wave, float x, float after = 0f) =>
        wave.Stream(GmEnemyType.kK00, x, count: By(2, 2, 2, 3, 3), everyBeats: 2f, after: after);
}
