/*
 * Scripts a stage of bombers in formation, with swarms, drones and a gun carrier between them.
 * Play holds the running order, while Wedge, Ambush and Crossing each write one formation at the
 * place the score has reached. They do not move the score themselves, so the Bar in the caller's
 * argument decides when they come. TurnWind changes the look from bar 21 on. Formations can run on
 * past the bar they start in, so neighbouring entries may share the sky.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>Wedges fly over and lay carpets of shots, which lie exactly as the wedge flew, lanes included.</summary>
internal static class Stage402
{
    [LevelScript(Chapter4Levels.kFolder + "stage402_1")]
    public static void Play(StageScore stage)
    {
        Chapter4Moods.Wind.Write(stage);
        stage.Bar(1).Banner();
        // On the third of the five difficulties the outer two start at 40 and 280, 120 from the
        // leader; on the others at 60 and 260, 100 from it.
        stage.Wave("a small wedge: see where it leaves lanes")
            .One(GmEnemyType.kE04, x: 160f, y: 20f)
            .Mirror(side => side.One(GmEnemyType.kE04, x: By(60f, 60f, 40f, 60f, 60f), y: -30f, after: 1f));
        stage.Bar(4).Wave("drones behind the carpet").Swarm(rows: 2);
        Wedge(stage.Bar(6), "the whole wedge, its leader first");
        stage.Bar(8).Wave("a swarm behind it: worth a bomb").Swarm(rows: 6).Hearts();
        Ambush(stage.Bar(9), "carpets that wait, and dart at the ship: draw them to one side");

        stage.Bar(11).Wave("a gun carrier holds one side: leave its rails in time")
            .One(GmEnemyType.kM00, x: 90f, y: -170f)
            .From(ApDifficulty.kHard, more => more.One(GmEnemyType.kM00, x: 230f, y: -210f, after: 6f))
            .One(kScout, x: 250f, y: 80f, after: 4f);
        Crossing(stage.Bar(14), "a wedge from the left, across the carrier's rails");
        Crossing(stage.Bar(17), "and one from the right: the lanes cross too", isFromRight: true);
        Ambush(stage.Bar(19), "an ambush behind the lanes");

        stage.Bar(20).Wave("garlands over the grass: breathe")
            .Mirror(side => side.Garland(x: 120f, count: 8));
        TurnWind(stage.Bar(21));
        stage.Wave("three arms sweep in turn: follow the one that has just stopped")
            .One(GmEnemyType.kH03, x: 160f, y: -170f);
        // TurnWind began this mood in bar 21 over one bar, so the accent falls as the change is
        // done. The next wave waits until bar 26, five bars after the arms came.
        Chapter4Moods.Morning.Accent(stage.Bar(22));
        stage.Bar(26).Wave("drones between the arms").Bows().Hearts();
        stage.Bar(27).Wave("a wheel of flowers takes over")
            .Mirror(side => side.One(kFlower, x: 60f, orders: A03.Glide()))
            .One(kRedOne, x: 160f, after: 3f);
        Ambush(stage.Bar(29), "two ranks in ambush behind the flowers", ranks: 2);
        stage.Bar(30).Wave("a swarm in the wind: worth another").Swarm(rows: 7);

        // Its last pair comes six beats after the leader, at bar 34 and a half, so the arms of bar
        // 34 arrive before the wedge is complete.
        Wedge(stage.Bar(33), "the wedge again");
        stage.Bar(34).Wave("and the arms over its carpet")
            .Bearer(GmEnemyType.kH03, x: 160f, y: -190f);
        stage.Bar(37).Wave("the last swarm flies through everything").Swarm(rows: 6).Hearts();
        Ambush(stage.Bar(38), "the last ambush", ranks: 2);
        Crossing(stage.Bar(39), "the rear guard lays its carpet slantwise");
        stage.Bar(41).Wave("scouts close the rear").Mirror(side => side.One(kScout, x: 60f, y: 80f));
        stage.Bar(42).WaitUntilClear(atMost: 6f * StageScore.kBar);
        stage.CollectItems();
        stage.End();
    }

    /// <summary>Grass and lines lie over to one side, and stay so.</summary>
    private static void TurnWind(StageScore stage)
    {
        // Cubes and camera share one length so that both stop leaning together; the camera takes a
        // ushort, hence the cast below. The mood is there in half that time.
        const float turnFrames = 2f * StageScore.kBar;
        stage.Cubes(static cubes => cubes.Turn(-14f).Over(turnFrames));
        Chapter4Moods.Morning.Write(stage, over: StageScore.kBar);
        stage.Camera(GmStage3dDrawType.kCubeArt, roll: -7f, over: (ushort)turnFrames);
    }

    /// <summary>Three carpets side by side with a lane between two of them, and then two more, which lie on the lanes.</summary>
    private static void Wedge(StageScore stage, string idea) => stage.Wave(idea)
        .One(GmEnemyType.kE04, x: 160f, y: 30f)
        .Mirror(static side => side
            .One(GmEnemyType.kE04, x: 40f, y: -10f, after: 0.5f)
            .One(GmEnemyType.kE04, x: 100f, y: 0f, after: 6f)
            .From(ApDifficulty.kHard, static more => more.One(kScout, x: 40f, y: 130f, after: 4f)))
        .From(ApDifficulty.kHard, static more => more.One(kWeaver, x: 160f, after: 3f));

    /// <summary>What they lay hangs in the air for a breath, row after row, and then comes to the ship.</summary>
    private static void Ambush(StageScore stage, string idea, int ranks = 1)
    {
        EnemyWave wave = stage.Wave(idea);
        for (int rank = 0; rank < ranks; rank++)
        {
            // All ranks go into one wave, so their beats count from the same start. With four
            // bombers the first rank takes beats 0 to 3 and the second 5 to 8, with one beat free
            // between them; with three it takes 5 to 7, with two beats free.
            wave.Row(
                GmEnemyType.kE04, (40f, 0f), (280f, 0f), count: By(3, 3, 4, 4, 4), everyBeats: 1f, after: 5f * rank,
                orders: E04.LayCarpet(isHovering: true));
        }
    }

    /// <summary>They come in slantwise from the upper corner, and leave over the far edge.</summary>
    private static void Crossing(StageScore stage, string idea, bool isFromRight = false)
    {
        EnemyOrders slantwise = E04.LayCarpet(heading: 140f, exit: 60f);
        EnemyWave wave = stage.Wave(idea);
        // Mirrored flies the other side alone, where Mirror would fly both. Fly knows just the
        // left-hand places, so 110, 20 and 150 become 210, 300 and 170, and a change to the
        // formation reaches both directions.
        if (isFromRight) wave.Mirrored(Fly);
        else Fly(wave);

        void Fly(EnemyWave side) => side
            .One(GmEnemyType.kE04, x: 110f, y: 50f, orders: slantwise)
            .One(GmEnemyType.kE04, x: 20f, y: 30f, after: 1f, orders: slantwise)
            .One(GmEnemyType.kE04, x: 150f, y: -40f, after: 1f, orders: slantwise);
    }
}
