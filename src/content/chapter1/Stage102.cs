/*
 * Play writes a stage built around red enemies whose shots turn into items, so its waves weigh
 * killing early against waiting. It runs after the same settings scripts as the first stage and
 * replaces their night with lanterns, then brightens to the festival at bar 10. The closing steps
 * differ too: items are collected between the wait and the end.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>Red ones fill the air with shots, and whoever ends them has all those shots as items.</summary>
internal static class Stage102
{
    [LevelScript(Chapter1Levels.kFolder + "stage102_1")]
    public static void Play(StageScore stage)
    {
        // Without a duration this is the starting look, written over the Night that the colour
        // settings left.
        Chapter1Moods.Lanterns.Write(stage);
        stage.Bar(1).Banner();
        stage.Bar(2).Wave("one red one: end it, and its shots are yours")
            .One(kRedOne, x: 160f)
            .Mirror(side => side.Stream(kDiver, x: 40f, count: By(3, 4, 5, 7, 9), everyBeats: 0.5f, after: 4f));
        stage.Bar(4, beat: 3f).Wave("two of them: the longer they live, the more they leave")
            .Mirror(side => side.One(kRedOne, x: 105f))
            .Row(kArcher, from: (30f, -40f), to: (290f, -40f), count: By(4, 5, 6, 7, 8), everyBeats: 0.5f, after: 1f);
        // The red one is held back to 10 only from normal on, where the scouts' fans fill the
        // time. Novice and easy have no scouts, so there it comes at 2.
        stage.Bar(6).Wave("fans that nobody takes away, and the third comes late: hold out until then")
            .One(kRedOne, x: 160f, after: By(2f, 2f, 10f, 10f, 10f))
            .From(ApDifficulty.kNormal, more => more.Row(kScout, from: (80f, 120f), to: (240f, 150f), count: 3, everyBeats: 1f))
            .Mirror(side => side.Stream(GmEnemyType.kC02, x: -40f, y: 130f, count: By(4, 5, 7, 9, 11), everyBeats: 0.5f, after: 2f));

        stage.Bar(9).Wave("a wide garland: breathe")
            .Garland(x: 160f, count: 14, width: 100f);
        stage.Bar(10).Wave("a row that fires once, over a trickle that follows, and the light changes")
            .From(ApDifficulty.kNormal, more => more.Row(
                GmEnemyType.kA05, from: (50f, 115f), to: (270f, 90f), count: By(0, 0, 4, 7, 8), everyBeats: 0.5f))
            .Row(kArcher, from: (60f, -40f), to: (260f, -40f), count: By(3, 4, 5, 6, 7), everyBeats: 1f);
        // Bar 10 is named again so that the change starts along with the wave. Festival inherits
        // Bottom and Floor from Lanterns, so only Top, Light and Lines move.
        Chapter1Moods.Festival.Write(stage.Bar(10), over: StageScore.kBar);
        stage.ScrollSpeed(3f, over: StageScore.kBar);

        Chapter1Moods.Festival.Accent(stage.Bar(11));
        // Steeper than the first stage's view: 84 up and 26 ahead, against 52 and 68.
        stage.Camera(
            GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 84f, 4f), lookAt: new Point3f(0f, 0f, 30f),
            over: (ushort)(2f * StageScore.kBar));
        // The second flower follows the first by 2 on all five difficulties; normal merely shifts
        // the pair, to 2 and 4. Headings 200 and 160 lie equally far from 180, mirrored like the
        // two x.
        stage.Wave("two flowers: wait until they have opened, then take it all")
            .One(kFlower, x: 90f, after: By(0f, 0f, 2f, 0f, 0f), orders: A03.Glide(heading: By(200f, 200f, 180f, 180f, 180f)))
            .One(kFlower, x: 230f, after: By(2f, 2f, 4f, 2f, 2f), orders: A03.Glide(heading: By(160f, 160f, 180f, 180f, 180f), isOtherWay: true))
            .From(ApDifficulty.kNormal, more => more.One(kScout, x: 160f, y: 70f, after: 4f))
            .Mirror(side => side.Stream(kDiver, x: 30f, count: By(4, 5, 7, 9, 11), everyBeats: 1f, after: 4f));
        stage.Bar(14).Wave("a bud hangs frozen until its owner dies, and red ones over it")
            .One(kBud, x: 160f, orders: A14.Hover())
            .One(kRedOne, x: 60f, y: -90f)
            .From(ApDifficulty.kHard, more => more.One(kRedOne, x: 160f, y: -130f, after: 1f))
            .One(kRedOne, x: 260f, y: -50f, after: 2f)
            .Row(kArcher, from: (30f, -40f), to: (290f, -40f), count: By(4, 5, 6, 7, 8), everyBeats: 0.5f, after: 2f);
        // All of this wave is inside From, so novice and easy get nothing new here.
        stage.Bar(16).Wave("whoever comes when nothing red is left fires for himself")
            .From(ApDifficulty.kNormal, more => more
                .Mirror(side => side.One(kScout, x: 70f, y: 130f))
                .Row(GmEnemyType.kA05, from: (90f, 80f), to: (230f, 110f), count: By(0, 0, 3, 4, 5), everyBeats: 1f, after: 1f));
        stage.Bar(17).WaitUntilClear();
        // Placed after the wait, so that what the last enemies leave is included.
        stage.CollectItems();
        stage.Bar(18).End();
    }
}
