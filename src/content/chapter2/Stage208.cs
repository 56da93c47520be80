/*
 * Plays a level in the dark around searchlights, which Play sets one by one while the helpers fill
 * the lanes between them. Crowd brings the masses, Patrol the guns, and Chasers adds to a wave
 * that is already begun, so it can stand in a chain or inside a Mirror. Lanterns are timed to
 * follow the lights or crowds they belong to. At bar 15 the mood changes and the lights begin to
 * come in pairs or to persist.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Two beams enclose the ship and leave it a lit lane. They aim first and hold then: pull the lane to the side before it
/// shuts, and use it.
/// </summary>
internal static class Stage208
{
    [LevelScript(Chapter2Levels.kFolder + "stage208_1")]
    public static void Play(StageScore stage)
    {
        stage.Bar(1).Banner();
        Crowd(stage, "a crowd in the dark", x: 70f);
        stage.Bar(2).Wave("the first searchlight: pull it aside before it holds").One(GmEnemyType.kD04, x: 160f, y: -100f);
        Crowd(stage.Bar(4), "more of them than a ship can count: a time for sparks", x: 110f);
        stage.Wave("what the lights guard: its end takes all shots").One(kLantern, x: 160f, y: 140f, after: 4f);
        Patrol(stage.Bar(6), "long bursts across the lane");
        Crowd(stage.Bar(8), "they come down the lane", x: 130f);
        stage.Bar(9).Wave("chasers: lead them away, they burst by themselves").Mirror(static side => side.Chasers(x: 60f));
        stage.Bar(10).Wave("a light from the left, with a bomb below it").One(GmEnemyType.kD04, x: 90f, y: -100f).Bearer(x: 250f);
        Patrol(stage.Bar(12), "guns beside it");
        Crowd(stage.Bar(14), "the crowd again", x: 90f);
        stage.Wave("and a lantern that lights up before the guns").One(kLantern, x: 100f, y: 140f, after: 4f);

        Chapter2Moods.Found.Write(stage.Bar(15), over: StageScore.kBar);
        Chapter2Moods.Found.Accent(stage.Bar(16));
        stage.ScrollSpeed(5f, over: StageScore.kBeat);
        // The second light comes 5 beats later and from higher up, so the lanes don't shut at the
        // same moment.
        stage.Wave("they have found you: two lanes cross, and one corner is free")
            .One(GmEnemyType.kD04, x: 80f, y: -100f)
            .One(GmEnemyType.kD04, x: 240f, y: -130f, after: 5f);
        stage.Bar(17).Wave("another lantern").One(kLantern, x: 80f, y: 140f, after: 4f);
        Crowd(stage.Bar(18), "a crowd between the lights", x: 140f);
        stage.Bar(20).Wave("chasers, and a bomb against them").Chasers(x: 160f).Bearer(x: 70f);
        Patrol(stage.Bar(21), "guns on the last street");
        Crowd(stage.Bar(23), "the second time for sparks", x: 60f);
        // This light persists, so its lantern waits 18 beats instead of the usual 4: four and a
        // half bars after bar 23. The long limit of the last wait allows for the same thing.
        stage.Wave("the last light doesn't give up: put it out")
            .One(GmEnemyType.kD04, x: 160f, y: -80f, orders: D04.Persist(times: 2))
            .One(kLantern, x: 160f, y: 140f, after: 18f);
        // Three scouts 4 beats apart start at bars 25, 26 and 27, one a bar.
        stage.Bar(25).Wave("fans walk across its lane, and chasers come down it: lead them out")
            .Row(kScout, from: (50f, 80f), to: (270f, 60f), count: 3, everyBeats: 4f)
            .Mirror(static side => side.Chasers(x: 50f));
        Crowd(stage.Bar(26), "and whoever hides behind it", x: 100f);
        stage.Bar(29).WaitUntilClear(atMost: 10f * StageScore.kBar);
        stage.End();
    }

    /// <summary>
    /// The scouts cross against x: 70 gives a row from 250 to 70. Up to easy there are three, one
    /// after another; from hard on two, with a heart as well; on normal none of them.
    /// </summary>
    private static void Crowd(StageScore stage, string idea, float x) => stage.Wave(idea)
        .Mirror(side => side.Bow(x, count: 10, width: 30f))
        .Until(ApDifficulty.kEasy, few => few.Row(kScout, from: (320f - x, 60f), to: (x, 40f), count: 3, everyBeats: 2f, after: 2f))
        .Reds(count: 2, after: 2f)
        .Trickle(count: 5, after: 3f)
        .From(ApDifficulty.kHard, more => more
            .Row(kScout, from: (320f - x, 60f), to: (x, 60f), count: 2, after: 2f)
            .One(kHeart, x: 320f - x, y: 0f, after: 5f));

    /// <summary>
    /// The outer guns get orders of their own and come first, at 40 and 280. The middle one keeps
    /// its default orders and follows after 3 beats.
    /// </summary>
    private static void Patrol(StageScore stage, string idea) => stage.Wave(idea)
        .Mirror(static side => side.One(GmEnemyType.kGE03, x: 40f, y: -40f, orders: GE03.StandWithFans()))
        .One(GmEnemyType.kGE03, x: 160f, y: -40f, after: 3f)
        .Trickle(count: 4, after: 4f);

    /// <summary>
    /// The count holds for one side. Inside a Mirror it doubles, so 3 on the highest difficulty
    /// become 6, and the last pair comes at beat 6.
    /// </summary>
    private static EnemyWave Chasers(this EnemyWave wave, float x) =>
        wave.Stream(GmEnemyType.kK00, x, count: By(1, 1, 2, 2, 3), everyBeats: 3f);
}
