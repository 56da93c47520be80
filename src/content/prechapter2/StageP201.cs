using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Content;

/// <summary>Posts on the quays draw walls of shots with a door in them, and the ship passes like a boat through locks.</summary>
internal static class StageP201
{
    private const byte kPaving = 5;

    private static readonly Color4f s_quayFar = StageLooks.Rgb(0x144C4C, 0.55f);
    private static readonly Color4f s_quayNear = StageLooks.Rgb(0x186058, 0.55f);

    [LevelScript(PreChapter2Levels.kFolder + "stageP201_1")]
    public static void Play(StageScore stage)
    {
        stage.Map(StageP201Ground.kName);
        stage.Layer(GmStageLayerType.kMap, layer => layer
            .Enable().Texture(kPaving).Blend(VcgBlendMode.kNormal).Speed(y: 1f).Colors(s_quayFar, s_quayNear));
        stage.Bar(1).Banner();
        stage.Wave("the harbour watch")
            .Mirror(side => side.One(GmEnemyType.kA18, x: 80f, y: 90f));

        Lock(stage.Bar(3), "the first lock: its door is in the middle", BarDoor.kMiddle);
        Boats(stage.Bar(5), "boats behind the lock", count: By(2, 2, 3, 4, 5));
        Lock(stage.Bar(7), "the door is on the left", BarDoor.kLeft);
        Watch(stage.Bar(9), "tanks on both quays aim at whoever rests");
        Lock(stage.Bar(11), "the door is on the right", BarDoor.kRight);
        Boats(stage.Bar(13), "boats on their way home", count: By(3, 3, 4, 5, 6));

        Lock(stage.Bar(15), "left, and at once", BarDoor.kLeft);
        Lock(stage.Bar(16, beat: 3f), "over to the right", BarDoor.kRight);
        stage.Bar(18).Wave("garlands over still water: breathe")
            .Mirror(side => side.Garland(x: 110f, count: 7, width: 30f));

        RaiseWater(stage);
        stage.Wave("a gunship waits behind the gate: its fans come through the door")
            .One(GmEnemyType.kB01, x: 160f, y: -60f);
        Lock(stage.Bar(20), "and the door is in the middle", BarDoor.kMiddle);
        Watch(stage.Bar(22), "tanks on the upper quays");
        Lock(stage.Bar(23), "out by the left", BarDoor.kLeft);
        Boats(stage.Bar(24, beat: 3f), "boats from both banks", count: By(3, 3, 4, 5, 6));

        PreChapter2Moods.LitCanal.Accent(stage.Bar(27));
        stage.Wave("the green gate, with all that is left behind it: throw a bomb")
            .Mirror(side => side.One(GmEnemyType.kB01, x: 90f, y: -60f))
            .One(GmEnemyType.kA10, x: 160f, after: 6f);
        Lock(stage, "it opens in the middle", BarDoor.kMiddle);
        stage.Bar(30).Wave("the lock keepers flee")
            .Mirror(side => side.Stream(GmEnemyType.kA00, x: 50f, count: By(4, 5, 7, 9, 11), everyBeats: 0.5f));
        stage.Bar(33).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(34).End();
    }

    /// <summary>A post on the left quay. Who shoots it soon meets one wall only.</summary>
    private static void Lock(StageScore stage, string idea, BarDoor door) => stage.Wave(idea).One(
        GmEnemyType.kL03, x: StageP201Ground.kQuay,
        orders: KindsOfL.DrawBars(door, isOnGround: true, life: By(30f, 35f, 45f, 55f, 65f)));

    private static void Boats(StageScore stage, string idea, int count) => stage.Wave(idea)
        .Row(GmEnemyType.kA05, from: (60f, -40f), to: (130f, -40f), count, everyBeats: 1f)
        .Row(GmEnemyType.kA05, from: (260f, -40f), to: (190f, -40f), count, everyBeats: 1f, after: 2f);

    private static void Watch(StageScore stage, string idea) => stage.Wave(idea)
        .Mirror(side => side.Stream(GmEnemyType.kGE00, StageP201Ground.kQuay, count: By(2, 2, 3, 3, 3), everyBeats: 2f))
        .One(GmEnemyType.kA18, x: 160f, y: 80f);

    /// <summary>The ship comes up into the lit part of the town.</summary>
    private static void RaiseWater(StageScore stage)
    {
        PreChapter2Moods.LitCanal.Write(stage.Bar(18), over: StageScore.kBar);
        PreChapter2Moods.LitCanal.Accent(stage.Bar(19));
        stage.Camera(
            GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 50f, -40f), lookAt: new Point3f(0f, 0f, 34f),
            over: (ushort)(2f * StageScore.kBar));
    }
}
