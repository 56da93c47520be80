/*
 * Lays out the last stage of the first pre-chapter, from bar 1 to bar 34, without a ground map.
 * Known enemies come first, then gunships and flowers, and a dark pause before the heavy enemy of
 * bar 26. Three looks carry this: Haze from the start, DarkYard from bar 24 and Embers from bar
 * 26. The pause depends on no wave being laid between bars 24 and 26.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>It gets tighter with every wave. That is what bombs are for.</summary>
internal static class StageP103
{
    [LevelScript(PreChapter1Levels.kFolder + "stageP103_1")]
    public static void Play(StageScore stage)
    {
        PreChapter1Moods.Haze.Write(stage);
        stage.Bar(1).Banner();
        // With 6 archers the row is out by beat 2.5 and the stream follows at beat 4; with 12 it
        // lasts until beat 5.5 and the two overlap.
        stage.Bar(2).Wave("all that is known: a row, a stream")
            .Row(kArcher, from: (40f, -40f), to: (280f, -40f), count: By(6, 6, 8, 10, 12), everyBeats: 0.5f)
            .Stream(kDiver, x: 70f, count: By(4, 5, 6, 8, 10), everyBeats: 0.5f, after: 4f)
            .From(ApDifficulty.kHard, more => more.One(kScout, x: 250f, y: 80f, after: 4f));
        stage.Bar(4).Wave("a red one fills the air, until it ends")
            .One(kRedOne, x: 100f)
            .One(kScout, x: 240f, y: 80f, after: 2f);
        // The row stays between x 110 and 210, inside the two red ones at 60 and 260.
        stage.Bar(6).Wave("two of them, with company")
            .Mirror(side => side.One(kRedOne, x: 60f))
            .Row(kArcher, from: (110f, -40f), to: (210f, -40f), count: By(3, 4, 5, 6, 7), everyBeats: 1f, after: 2f);
        // These start beyond the side edges, at x -40 and its mirror image, where most waves start
        // above the top.
        stage.Bar(8).Wave("hooks from both sides")
            .Mirror(side => side.Stream(GmEnemyType.kC02, x: -40f, y: 70f, count: By(4, 5, 6, 8, 10), everyBeats: 0.5f))
            .From(ApDifficulty.kNormal, more => more.One(kSentry, x: 160f, y: 90f, after: 1f));

        stage.Bar(10).Wave("a gunship: the way is between its fans")
            .One(kGunship, x: 160f)
            .Mirror(side => side.Row(kArcher, from: (30f, -40f), to: (70f, -40f), count: 2, everyBeats: 1f, after: 6f));
        // Nothing here depends on the difficulty, so everybody gets the same chance at the bomb
        // before the heavy one comes.
        stage.Bar(13).Wave("two gunships, and a fighter with a bomb to take along")
            .Mirror(side => side.One(kGunship, x: 80f))
            
            .Bearer(GmEnemyType.kA04, x: 160f, after: 2f);
        stage.Bar(16).Wave("garlands: breathe")
            .Mirror(side => side.Garland(x: 90f, count: 9));

        PreChapter1Moods.Haze.Accent(stage.Bar(18));
        // The flowers are laid one by one and not with Mirror, because the second comes four beats
        // later and has to glide the other way.
        stage.Wave("flowers on both sides: wait for their gaps")
            .One(kFlower, x: 80f, orders: A03.Glide())
            .One(kFlower, x: 240f, after: 4f, orders: A03.Glide(isOtherWay: true))
            .Stream(kDiver, x: 160f, count: By(3, 4, 6, 8, 10), everyBeats: 1f, after: 4f);
        stage.Bar(21).Wave("a row below the flowers")
            .Row(kArcher, from: (280f, -40f), to: (40f, -40f), count: By(5, 6, 8, 10, 12), everyBeats: 0.5f)
            .From(ApDifficulty.kHard, more => more.Mirror(side => side.One(kScout, x: 60f, y: 80f)));
        stage.Bar(23).Wave("the sky says what the heavy one will need")
            .Pictures(SkyPictures.Bomb);

        // The fade fills bar 24, so bar 25 is fully dark before Embers begins.
        PreChapter1Moods.DarkYard.Write(stage.Bar(24), over: StageScore.kBar); // a bar in which nothing comes
        // Unlike the other changes of light, this one has no bar to itself: accent and wave share
        // bar 26 with it, so the light rises while the heavy one comes in.
        PreChapter1Moods.Embers.Write(stage.Bar(26), over: StageScore.kBar);
        PreChapter1Moods.Embers.Accent(stage);
        // The red ones wait until beat 7, which leaves the first beats to the heavy one alone.
        stage.Wave("too much for one ship: throw a bomb")
            .One(GmEnemyType.kB00, x: 160f)
            .One(kRedOne, x: 50f, after: 7f)
            .From(ApDifficulty.kNormal, more => more.One(kRedOne, x: 270f, after: 7f));
        stage.Bar(30).Wave("its escort comes late")
            .One(GmEnemyType.kB02, x: -300f, y: 0f)
            .Mirrored(side => side.One(GmEnemyType.kB02, x: -300f, y: 70f, after: 4f))
            .Stream(kDiver, x: 160f, count: By(4, 6, 8, 10, 14), everyBeats: 0.5f, after: 4f);
        stage.Bar(33).WaitUntilClear();
        stage.CollectItems();
        stage.Bar(34).End();
    }
}
