using Quorvane.App;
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
        Rockets(stage, "rockets come down beside you, and break off", x: 110f);
        stage.Bar(2, beat: 3f).Wave("two glasses: pull their lanes to one side before they shut").Glasses(left: 80f, right: 240f)
            .One(kLantern, x: 160f, after: 8f);
        Guns(stage.Bar(4), "long bursts across the shade");
        Rockets(stage.Bar(6), "rockets beside the strip", x: 230f);
        stage.Bar(8).Wave("chasers in the shade: lead them out, they burst by themselves").Chasers(x: 160f);
        Rockets(stage.Bar(10), "and rockets", x: 220f);
        stage.Bar(11).Wave("a bomb").Bearer(x: 100f);
        stage.Bar(12).Wave("a pair that stands closer: the strip is narrow").Glasses(left: 110f, right: 210f)
            .One(kLantern, x: 160f, after: 8f);
        Guns(stage.Bar(14), "guns on both kerbs");
        Rockets(stage.Bar(16), "down the middle", x: 140f);
        stage.Bar(18).Wave("chasers").Mirror(static side => side.Chasers(x: 70f));
        stage.Bar(19).Wave("garlands under the awnings: breathe").Mirror(static side => side.Garland(x: 110f, count: 7));

        TrueChapter2Moods.Glare.Write(stage.Bar(20), over: StageScore.kBar);
        TrueChapter2Moods.Glare.Accent(stage.Bar(21));
        stage.ScrollSpeed(3f, over: StageScore.kBeat);
        Rockets(stage, "no awning any more", x: 90f);
        stage.Wave("and a bomb for what follows").Bearer(x: 230f, after: 1f);
        stage.Bar(23).Wave("a pair, and a third that crosses it: one corner is free")
            .Glasses(left: 70f, right: 250f)
            .One(GmEnemyType.kD04, x: 160f, y: -130f, after: By(8f, 8f, 8f, 16f, 18f))
            .One(kLantern, x: 110f, after: 7f)
            .One(kLantern, x: 210f, after: 15f);
        Guns(stage.Bar(25), "guns fire into the corner");
        Rockets(stage.Bar(27), "rockets with them", x: 200f);
        stage.Bar(28).Wave("and a bomb").Bearer(x: 60f).Chasers(x: 160f, after: 2f);
        Rockets(stage.Bar(30), "the last of them", x: 120f);
        stage.Bar(32).WaitUntilClear(atMost: 5f * StageScore.kBar);
        stage.End();
    }

    private static EnemyWave Glasses(this EnemyWave wave, float left, float right) => wave
        .One(GmEnemyType.kD04, left, y: -100f)
        .One(GmEnemyType.kD04, right, y: -120f, after: 1f);

    /// <summary>Too fast for anybody to catch them all.</summary>
    private static void Rockets(StageScore stage, string idea, float x) => stage.Wave(idea)
        .With(GmEmyCreateSpecFlag.kNotCountDestructionRate)
        .Row(GmEnemyType.kI00, from: (x - 50f, -40f), to: (x + 50f, -40f), count: By(3, 3, 3, 4, 1), everyBeats: By(1f, 1f, 1f, 1f, 2f))
        .Row(GmEnemyType.kI01, from: (320f - x, -40f), to: (x, -40f), count: By(2, 2, 3, 3, 2), everyBeats: By(1f, 1f, 1f, 1f, 2f), after: By(4f, 4f, 4f, 4f, 6f))
        .With(0)
        .SlowHeart(x, after: 3f)
        .ForBeginners(more => more.RoofLookout(320f - x, after: 1f));

    private static void Guns(StageScore stage, string idea) => stage.Wave(idea)
        .One(GmEnemyType.kGE03, x: 40f, y: -40f, orders: GE03.StandWithFans())
        .Until(ApDifficulty.kHard, static more => more.One(GmEnemyType.kGE03, x: 280f, y: -40f, orders: GE03.StandWithFans()))
        .SlowHeart(x: 230f, after: 2f)
        .ForBeginners(static more => more.NoonMoth(x: 90f, after: 3f));

    private static EnemyWave Chasers(this EnemyWave wave, float x, float after = 0f) =>
        wave.Stream(GmEnemyType.kK00, x, count: By(2, 2, 2, 3, 3), everyBeats: 2f, after: after);
}
