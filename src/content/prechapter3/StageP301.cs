/*
 * Puts the first stage of the chapter on a score of bars. The settings scripts that kStages lists
 * before it have already written the Haze look, the camera, the scroll speed and the music. Bar
 * moves the score to a place, and a call that names no bar goes on from there, so the order of
 * calls matters. Feathers and Escort each open one wave, and Rise parts the stage in two.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>Bombers write feathers into the haze: follow the quick quill, and don't cross behind it.</summary>
internal static class StageP301
{
    private const float kOutside = -150f; // far enough to stay near the edge, where the ship has to go on purpose

    [LevelScript(PreChapter3Levels.kFolder + "stageP301_1")]
    public static void Play(StageScore stage)
    {
        // The map is read from its end: 44 empty lines pass before the crates, which at two lines
        // a bar is 22 bars' worth of bare haze.
        stage.Map(StageP301Ground.kName);
        stage.Bar(1).Banner();
        Feathers(stage, "one feather: follow it", heights: [20f]);
        stage.Wave("somebody to shoot meanwhile").One(kSentry, x: 220f, y: 70f);
        Escort(stage.Bar(2, beat: 3f), "swarms in the haze", x: 220f);
        Feathers(stage.Bar(4), "another, higher", heights: [-40f, 40f], isFromBoth: true);
        stage.Bar(6).Wave("ribbons of light, and one who fans through them")
            .Mirror(side => side.Garland(x: 90f, count: 6))
            .One(kSentry, x: 160f, y: 90f)
            .Mirrored(side => side.One(GmEnemyType.kE02, x: kOutside, y: 40f, after: 2f));
        Feathers(stage.Bar(8), "from both sides: the quills cross where you stand", heights: [-30f, 30f], isFromBoth: true);
        Escort(stage.Bar(10), "between the feathers", x: 160f);
        stage.Bar(12).Wave("slow rings over the last feathers")
            .One(kRedOne, x: 90f)
            .One(kScout, x: 230f, y: 80f, after: 2f)
            .One(GmEnemyType.kE02, x: kOutside, y: 60f, after: 4f);
        Feathers(stage.Bar(14), "a pair, one after the other", heights: [0f, 60f], isFromBoth: true);
        Escort(stage.Bar(16), "the haze gets thin", x: 100f);
        stage.Bar(18).Wave("feathers in the sky: breathe, something rises")
            .Pictures(SkyPictures.Feather);

        Rise(stage);
        Feathers(stage, "over a road of rich crates: gather along the feathers", heights: [-30f, 20f, 50f]);
        Escort(stage.Bar(22), "guests on the road", x: 240f);
        Feathers(stage.Bar(24), "the road swings, and so do they", heights: [-40f, 30f], isFromBoth: true);
        stage.Bar(26).Wave("slow rings on both curbs, and a bomb between them")
            .Bearer(GmEnemyType.kA04, x: 160f)
            .Mirror(side => side.One(kRedOne, x: 60f));
        PreChapter3Moods.Risen.Accent(stage.Bar(29));
        Feathers(stage, "a whole wing: the quills open the way, the barbs close it", heights: [-50f, 0f, 50f], isFromBoth: true);
        Escort(stage.Bar(31), "the last ones", x: 160f);
        // At most four bars, so a foe that nobody shoots can't hold up the end.
        stage.Bar(34).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(35).End();
    }

    /// <summary>From the left, or by turns from both sides.</summary>
    private static void Feathers(StageScore stage, string idea, float[] heights, bool isFromBoth = false)
    {
        EnemyWave wave = stage.Wave(idea);
        for (int i = 0; i < heights.Length; i++)
        {
            // For heights 0 and 60 from both sides, left and right take turns: left at beats 0 and
            // 2, right at 1 and 3. y and after are locals of the loop body, so each lambda holds
            // its own pair.
            float y = heights[i];
            float after = 2f * i;
            wave.One(GmEnemyType.kE02, x: kOutside, y, after);
            if (isFromBoth) wave.Mirrored(side => side.One(GmEnemyType.kE02, x: kOutside, y, after + 1f));
        }
    }

    /// <summary>
    /// From kHard up, two sentries and a row of scouts join. The stream runs on both sides, so a
    /// count of 5 brings ten.
    /// </summary>
    private static void Escort(StageScore stage, string idea, float x) => stage.Wave(idea)
        .One(kScout, x, y: 100f)
        .From(ApDifficulty.kHard, more => more
            .Mirror(side => side.One(kSentry, x: 70f, y: 60f))
            .Row(kScout, from: (60f, 70f), to: (260f, 90f), count: By(1, 1, 1, 2, 4), everyBeats: 1f, after: 2f))
        .Mirror(side => side.Stream(GmEnemyType.kA05, x: 60f, count: By(2, 2, 3, 4, 5), everyBeats: 1f, after: 1f));

    /// <summary>The hexagons come up through the haze.</summary>
    private static void Rise(StageScore stage)
    {
        // The look changes during bar 19 and is complete for the accent on bar 20. The camera
        // starts to move there too, and so does the wave that Play adds next without naming a bar.
        PreChapter3Moods.Risen.Write(stage.Bar(19), over: StageScore.kBar);
        PreChapter3Moods.Risen.Accent(stage.Bar(20));
        stage.Camera(
            GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 58f, -32f), lookAt: new Point3f(0f, 0f, 34f),
            over: (ushort)(2f * StageScore.kBar));
    }
}
