/*
 * Lays out a stage over a ground map, from bar 1 to bar 33, with guns below and fighters above.
 * The guns stand at x 32, 96, 224 and 288, the middles of map columns, so a gun that is moved
 * should keep to such a column. Yards is the look until bar 17, when LitYards fades in and the
 * guns of the kGA01 kind join. The waves rely on the order of the Bar calls, since a Wave without
 * one lands where the last Bar left the score.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>The ground is worth a look: crates hold items, and guns watch over them.</summary>
internal static class StageP102
{
    [LevelScript(PreChapter1Levels.kFolder + "stageP102_1")]
    public static void Play(StageScore stage)
    {
        // The LevelMap attribute in StageP102Ground is built from the same constant, so renaming
        // the map there keeps both in step.
        stage.Map(StageP102Ground.kName);
        // Replaces ClearNight, which the colour script wrote before this stage.
        PreChapter1Moods.Yards.Write(stage);
        stage.Bar(1).Banner();
        stage.Bar(3).Wave("crates below, a few fighters above: what falls is yours")
            .Row(kArcher, from: (40f, -40f), to: (280f, -40f), count: By(4, 5, 6, 8, 10), everyBeats: 1f)
            .Guests();
        stage.Bar(5).Wave("something drifts by: it takes longer, and holds more")
            .One(GmEnemyType.kOA00, x: 90f)
            .One(GmEnemyType.kOA00, x: 230f, after: 4f)
            .One(kScout, x: 160f, y: 80f, after: 5f)
            .One(GmEnemyType.kOA00, x: 160f, after: 8f);
        stage.Bar(8).Wave("divers over the road")
            .Mirror(side => side.Stream(kDiver, x: 60f, count: By(4, 5, 6, 8, 10), everyBeats: 0.5f))
            .Guests();

        // The second gun comes four beats after the first, so the two sides do not start together.
        // The lower y moves all guests up by 20 from their usual places.
        stage.Bar(10).Wave("a gun fires straight ahead: cross between two bursts")
            .One(GmEnemyType.kGA00, x: 96f)
            .One(GmEnemyType.kGA00, x: 224f, after: 4f)
            .Guests(y: 70f);
        // The first stream sends its last diver at beat 1.5 with 4 of them, well before the other
        // side starts at beat 4; with 10 it is beat 4.5, so both sides dive for a moment.
        stage.Bar(12).Wave("while you cross, they dive")
            .Stream(kDiver, x: 40f, count: By(4, 5, 6, 8, 10), everyBeats: 0.5f)
            .Stream(kDiver, x: 280f, count: By(4, 5, 6, 8, 10), everyBeats: 0.5f, after: 4f)
            .Guests();
        // Mirror puts the guns in the two outer columns, and the row keeps between x 110 and 210,
        // away from both.
        stage.Bar(14).Wave("guns on both sides of the yard")
            .Mirror(side => side.One(GmEnemyType.kGA00, x: 32f))
            .Row(kArcher, from: (110f, -40f), to: (210f, -40f), count: By(3, 4, 5, 6, 8), everyBeats: 1f, after: 4f)
            .From(ApDifficulty.kHard, more => more.One(kRedOne, x: 160f));
        stage.Bar(16).Wave("garlands over the yard: breathe, and gather")
            .Mirror(side => side.Garland(x: 100f, count: 8));

        PreChapter1Moods.LitYards.Write(stage.Bar(17), over: StageScore.kBar);
        PreChapter1Moods.LitYards.Accent(stage.Bar(18));
        stage.Wave("these guns aim")
            .Mirror(side => side.One(GmEnemyType.kGA01, x: 96f))
            .Stream(kDiver, x: 160f, count: By(4, 5, 7, 9, 12), everyBeats: 0.5f, after: 3f)
            .Guests();
        // The arrivals are spread over the wave: beats 0, 2 and 4 for the ground and the drifter,
        // then the row from beat 5. With 10 archers the last one comes at beat 9.5.
        stage.Bar(20).Wave("one of each")
            .One(GmEnemyType.kGA01, x: 32f)
            .One(GmEnemyType.kGA00, x: 288f, after: 2f)
            .One(GmEnemyType.kOA00, x: 160f, after: 4f)
            .Row(kArcher, from: (280f, -40f), to: (40f, -40f), count: By(4, 5, 6, 8, 10), everyBeats: 0.5f, after: 5f)
            .From(ApDifficulty.kNormal, more => more.Mirror(side => side.One(kScout, x: 100f, y: 80f, after: 4f)));
        stage.Bar(23).Wave("crates in the sky: nothing is easier to gather")
            .Pictures(SkyPictures.Crate);

        // LitYards is in place since bar 17, so an accent is enough to mark the last yard.
        PreChapter1Moods.LitYards.Accent(stage.Bar(26));
        // The right outer column stays free until beat 10, when the ray takes it; the guns at x 96
        // and 224 are there from the start.
        stage.Wave("the last yard defends itself, and a ray closes its right lane")
            .Mirror(side => side.One(GmEnemyType.kGA00, x: 96f))
            .One(GmEnemyType.kGA01, x: 32f, after: 6f)
            .One(GmEnemyType.kGA03, x: 288f, after: 10f)
            .Row(kArcher, from: (60f, -40f), to: (260f, -40f), count: By(4, 5, 6, 8, 10), everyBeats: 0.5f, after: 5f)
            .From(ApDifficulty.kHard, more => more.Mirror(side => side.One(kSentry, x: 110f, y: 80f, after: 2f)));
        stage.Bar(29).Wave("red ones over the gate: all shots become items")
            .Mirror(side => side.One(kRedOne, x: 70f))
            .From(ApDifficulty.kNormal, more => more.One(kRedOne, x: 160f, after: 4f));
        stage.Bar(32).WaitUntilClear();
        stage.CollectItems();
        stage.Bar(33).End();
    }
}
