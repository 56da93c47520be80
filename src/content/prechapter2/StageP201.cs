/*
 * Lays out a canal stage from bar 1 to bar 33 in which walls of shots alternate with boats and
 * tanks. Lock, Boats and Watch each lay one kind of wave at the place in the score that the caller
 * has set with Bar, and RaiseWater changes light and camera halfway. The locks at bars 3, 9, 15
 * and 27 go with those drawn in StageP201Ground, which are also six bars apart. A door or a bar
 * that changes here has to change in the map too.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>Posts on the quays draw walls of shots with a door in them, and the ship passes like a boat through locks.</summary>
internal static class StageP201
{
    private static readonly Color4f s_quayFar = StageLooks.Rgb(0x144C4C, 0.55f);
    private static readonly Color4f s_quayNear = StageLooks.Rgb(0x186058, 0.55f);

    [LevelScript(PreChapter2Levels.kFolder + "stageP201_1")]
    public static void Play(StageScore stage)
    {
        stage.Map(StageP201Ground.kName);
        stage.Layer(GmStageLayerType.kMap, layer => layer
            .Enable().Texture(GmStageTexture.kGreyMosaic).Blend(VcgBlendMode.kNormal).Speed(y: 1f).Colors(s_quayFar, s_quayNear));
        // The settings script has set two chips a bar. The map is drawn for three lines a bar, so
        // without this the locks on the ground would fall behind the walls.
        stage.ScrollSpeed(StageP201Ground.kScrollSpeed);
        stage.Bar(1).Banner();
        stage.Wave("the harbour watch")
            .Mirror(side => side.One(kScout, x: 80f, y: 90f));

        // The doors go middle, left, right and middle, as on the map. The map has one more lock
        // between the last two, at bar 21, for which no wall is drawn.
        Lock(stage.Bar(3), PreChapter2Moods.Canal, "the first lock: its door is in the middle", BarDoor.kMiddle);
        // The count is for each of the two rows, so 2 means four boats and 5 means ten.
        Boats(stage.Bar(5), "boats behind the lock", count: By(2, 2, 3, 4, 5));
        Watch(stage.Bar(7), "tanks on both quays aim at whoever rests");
        Lock(stage.Bar(9), PreChapter2Moods.Canal, "the door is on the left", BarDoor.kLeft);
        Boats(stage.Bar(11), "boats on their way home", count: By(1, 1, 4, 5, 6));
        Watch(stage.Bar(13), "tanks before the next lock");
        Lock(stage.Bar(15), PreChapter2Moods.Canal, "the door is on the right", BarDoor.kRight);
        stage.Bar(17).Wave("boats in the sky: breathe")
            .Pictures(SkyPictures.Boat);

        // Leaves the score at bar 19, which is where the wave after it lands.
        RaiseWater(stage);
        stage.Wave("a gunship on the upper water: the way is between its fans")
            .One(kGunship, x: 160f, y: -60f);
        Boats(stage.Bar(22), "boats from both banks", count: By(2, 2, 4, 5, 6));
        Watch(stage.Bar(25), "tanks on the upper quays");

        // LitCanal here, since RaiseWater has replaced Canal; an accent should be given the look
        // that is in place.
        Lock(stage.Bar(27), PreChapter2Moods.LitCanal, "the green gate: its door is in the middle", BarDoor.kMiddle);
        // Shares bar 27 with the lock, so the gunships come while the wall is being drawn.
        stage.Wave("and all that is left stands behind it: throw a bomb")
            .One(kGunship, x: 90f, y: -60f)
            .From(ApDifficulty.kNormal, more => more.One(kGunship, x: 230f, y: -60f))
            .One(kRedOne, x: 160f, after: 6f);
        stage.Bar(30).Wave("the lock keepers flee")
            .Mirror(side => side.Stream(kDiver, x: 50f, count: By(4, 5, 7, 9, 11), everyBeats: 0.5f))
            .One(kScout, x: 160f, y: 80f);
        // The wait ends after four bars at the latest, even if somebody is still there.
        stage.Bar(32).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(33).End();
    }

    /// <summary>A post on the left quay draws one wall, and green light runs along the water.</summary>
    private static void Lock(StageScore stage, StageLook light, string idea, BarDoor door)
    {
        light.Accent(stage);
        // The life of the bars grows with the difficulty, from 20 to 65, so higher ones leave less
        // time between one wall and the next wave.
        stage.Wave(idea).One(
            GmEnemyType.kL03, x: StageP201Ground.kQuay,
            orders: L03.DrawBars(door, isOnGround: true, life: By(20f, 24f, 45f, 55f, 65f)));
    }

    /// <summary>
    /// The rows run inward from both banks and stop at x 130 and 190, which leaves the middle open.
    /// With 2 boats a row the left is done at beat 1, before the right starts at beat 2; from 3 on
    /// they mix.
    /// </summary>
    private static void Boats(StageScore stage, string idea, int count) => stage.Wave(idea)
        .Row(GmEnemyType.kA05, from: (60f, -40f), to: (130f, -40f), count, everyBeats: 1f)
        .Row(GmEnemyType.kA05, from: (260f, -40f), to: (190f, -40f), count, everyBeats: 1f, after: 2f);

    /// <summary>
    /// Mirror serves both quays: one tank a side on the two lowest difficulties, otherwise three at
    /// beats 0, 2 and 4.
    /// </summary>
    private static void Watch(StageScore stage, string idea) => stage.Wave(idea)
        .Mirror(side => side.Stream(GmEnemyType.kGE00, StageP201Ground.kQuay, count: By(1, 1, 3, 3, 3), everyBeats: 2f))
        .From(ApDifficulty.kNormal, more => more.One(kScout, x: 160f, y: 80f));

    /// <summary>The ship comes up into the lit part of the town.</summary>
    private static void RaiseWater(StageScore stage)
    {
        PreChapter2Moods.LitCanal.Write(stage.Bar(18), over: StageScore.kBar);
        PreChapter2Moods.LitCanal.Accent(stage.Bar(19));
        // Runs from bar 19, set by the accent, to bar 21.
        stage.Camera(
            GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 50f, -40f), lookAt: new Point3f(0f, 0f, 34f),
            over: (ushort)(2f * StageScore.kBar));
    }
}
