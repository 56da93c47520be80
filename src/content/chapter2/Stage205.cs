using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Content;

/// <summary>
/// The two wings of a gate throw walls of shots that close like scissors: through the hinge, then out along the edge. Behind
/// it the lights of the town go out, and something turns a fountain over the ship.
/// </summary>
internal static class Stage205
{
    [LevelScript(Chapter2Levels.kFolder + "stage205_1")]
    public static void Approach(StageScore stage)
    {
        Chapter2Moods.Gate.Write(stage);
        stage.Bar(1).Banner();
        Rubble(stage, "what falls off the gate answers high up: let it come down", from: 60f, to: 260f);
        stage.Bar(3).Wave("one wing: go through the hinge, then out along the edge").One(GmEnemyType.kD02, x: 160f, y: -80f);
        SideStreets(stage.Bar(5), "tanks below the wing");
        Rubble(stage.Bar(8), "more of the gate", from: 280f, to: 50f);
        stage.Bar(10).Wave("a left wing, and a right one half a bar later")
            .One(GmEnemyType.kD02, x: 90f, y: -70f)
            .One(GmEnemyType.kD02, x: 230f, y: -110f, after: 4f);
        SideStreets(stage.Bar(12), "tanks from both streets");
        stage.Wave("one that brings a bomb").Courier(x: 160f);
        Rubble(stage.Bar(15), "the gate breaks", from: 40f, to: 280f);
        stage.Bar(17).Wave("garlands in the gap: breathe").Mirror(static side => side.Garland(x: 110f, count: 8));

        Chapter2Moods.Crossing.Write(stage.Bar(18), over: StageScore.kBar);
        Chapter2Moods.Crossing.Accent(stage.Bar(19));
        stage.ScrollSpeed(4f, over: StageScore.kBeat);
        stage.Wave("the inner gate closes lower, and its hinge turns after you")
            .One(GmEnemyType.kD02, x: 230f, y: -40f)
            .One(GmEnemyType.kD02, x: 90f, y: -90f, after: 4f)
            .Cruisers(after: 10f);
        SideStreets(stage.Bar(21), "the garrison");
        Rubble(stage.Bar(23), "and the last stones", from: 270f, to: 50f);
        stage.Wave("with a bomb among them").Courier(x: 70f, after: 2f);
        stage.Bar(25).Wave("towers of the wall, and a wing between them: what falls here takes all shots along")
            .Mirror(static side => side.One(GmEnemyType.kOH00, x: 30f, y: -70f))
            .One(GmEnemyType.kD02, x: 160f, y: -60f, after: 2f)
            .One(GmEnemyType.kA10, x: 160f, after: 6f);
        Rubble(stage.Bar(27), "the wall breaks", from: 50f, to: 250f);
        SideStreets(stage.Bar(29), "the last of the garrison");
        Rubble(stage.Bar(31), "and breaks on", from: 260f, to: 60f);
        SideStreets(stage.Bar(33), "whoever was under it");
        Rubble(stage.Bar(35), "and is gone", from: 40f, to: 280f);
        stage.Bar(38).WaitUntilClear(atMost: 3f * StageScore.kBar);
        stage.End();
    }

    [LevelScript(Chapter2Levels.kFolder + "stage205_2")]
    public static void Fight(StageScore stage)
    {
        Chapter2Moods.Blackout.Write(stage, over: StageScore.kBar);
        stage.CollectItems();
        stage.Bar(1, beat: 3f).ScrollSpeed(6f, over: StageScore.kBar);
        stage.Wave("the fountain flies over you: its water comes down at both sides").One(GmEnemyType.kF00, x: 160f, y: -200f);
        stage.Bar(3).Wave("while it can't be hurt")
            .Mirror(static side => side.Bow(x: 60f, count: 8, width: 30f).One(GmEnemyType.kA18, x: 90f, y: 70f));
        Rubble(stage.Bar(5), "its spray", from: 40f, to: 280f);
        stage.Bar(7).Wave("red ones under its arcs: danger pays").Mirror(static side => side.One(GmEnemyType.kA10, x: 60f));
        Rubble(stage.Bar(8), "and more of it", from: 280f, to: 40f);
        SideStreets(stage.Bar(10), "tanks come back for it");
        Rubble(stage.Bar(11), "under the last arc", from: 60f, to: 260f);
        stage.Bar(13).WaitUntilClear();
        Chapter2Moods.Town.Write(stage, over: StageScore.kBar);
        stage.CollectItems();
        stage.Bar(14).End();
    }

    private static void Rubble(StageScore stage, string idea, float from, float to) => stage.Wave(idea)
        .Row(GmEnemyType.kOA04, from: (from, -40f), to: (to, -40f), count: By(4, 5, 6, 9, 13), everyBeats: 0.5f)
        .One(GmEnemyType.kA18, x: to, y: 80f, after: 1f)
        .Reds(count: 3, after: 2f)
        .Lantern(x: 160f, after: 6f);

    private static void SideStreets(StageScore stage, string idea) => stage.Wave(idea)
        .Mirror(static side => side.Convoy(By(4, 5, 6, 8, 10)))
        .Reds(count: 3, after: 3f)
        .From(ApDifficulty.kHard, more => more.Mirror(static side => side.One(GmEnemyType.kD03, x: 60f, y: -110f, after: 2f)));
}
