/*
 * Holds two level scripts: Approach leads up to the gate, and Fight is the boss behind it. Both
 * are built from the same three waves, Rubble, SideStreets and Tide, with wings or the boss set
 * between them by hand. Approach goes on after a limited wait, while Fight waits for a clear field
 * with no limit given. The scripts share no fields, so what one needs in mood or scroll speed it
 * sets itself.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// The two wings of a gate throw walls of shots that close like scissors: through the hinge, then out along the edge. Red ones
/// fill the air behind them, until a lantern takes it all. Behind the gate the lights of the town go out, and
/// something turns a fountain over the ship.
/// </summary>
internal static class Stage205
{
    [LevelScript(Chapter2Levels.kFolder + "stage205_1")]
    public static void Approach(StageScore stage)
    {
        Chapter2Moods.Gate.Write(stage);
        stage.Bar(1).Banner();
        Rubble(stage, "what falls off the gate answers high up: let it come down", from: 60f, to: 260f);
        stage.Bar(2).Wave("one wing: go through the hinge, then out along the edge").One(GmEnemyType.kD02, x: 160f, y: -80f);
        // Tide differs by difficulty in what flies beside its first red ones. Up to easy it adds
        // two hearts and a late red one at beat 6, from hard on a red one on each side, and on
        // normal neither. The lantern comes at beat 4 on all of them.
        Tide(stage.Bar(4), "red ones fill the air: a lantern ends it");

        SideStreets(stage.Bar(8), "tanks from both streets");
        // The second wing waits 8 beats, which is two bars, so it comes in at bar 11 together with
        // the next tide.
        stage.Bar(9).Wave("a left wing, and a right one two bars later")
            .One(GmEnemyType.kD02, x: 90f, y: -70f)
            .One(GmEnemyType.kD02, x: 230f, y: -110f, after: 8f);
        Tide(stage.Bar(11), "red ones over the wings", x: 90f);
        stage.Wave("one that brings a bomb").Bearer(x: 160f);

        stage.Bar(15).Wave("garlands in the gap: breathe").Mirror(static side => side.Garland(x: 110f, count: 6));
        stage.Wave("and a latecomer").One(kRedOne, x: 160f);
        Chapter2Moods.Crossing.Write(stage, over: StageScore.kBar);
        Chapter2Moods.Crossing.Accent(stage.Bar(16));
        stage.ScrollSpeed(4f, over: StageScore.kBeat);
        stage.Wave("the inner gate closes lower, and its hinge turns after you")
            .One(GmEnemyType.kD02, x: 230f, y: -40f)
            .One(GmEnemyType.kD02, x: 90f, y: -90f, after: 4f);
        Tide(stage.Bar(18), "red ones fill the gap", x: 230f);

        SideStreets(stage.Bar(22), "the garrison");
        stage.Wave("with a bomb among them").Bearer(x: 70f, after: 2f);
        Tide(stage.Bar(25), "all that is red");
        Rubble(stage.Bar(27), "the gate breaks", from: 270f, to: 50f);

        // Wing and towers must leave room for each other: the wing takes the middle at 160, the
        // mirrored towers 30 and 290.
        stage.Bar(29).Wave("towers of the wall, and a wing between them: what falls here takes all shots along")
            .Mirror(static side => side.One(GmEnemyType.kOH00, x: 30f, y: -70f))
            .One(GmEnemyType.kD02, x: 160f, y: -60f);
        SideStreets(stage.Bar(30), "the last of the garrison");
        Tide(stage.Bar(32), "the last tide");
        Rubble(stage.Bar(35), "the wall breaks", from: 40f, to: 280f);
        stage.Bar(38).WaitUntilClear(atMost: 3f * StageScore.kBar);
        stage.End();
    }

    [LevelScript(Chapter2Levels.kFolder + "stage205_2")]
    public static void Fight(StageScore stage)
    {
        Chapter2Moods.Blackout.Write(stage, over: StageScore.kBar);
        stage.CollectItems();
        stage.Bar(1, beat: 3f).ScrollSpeed(6f, over: StageScore.kBar);
        // The boss starts at y -200, far above the field, and needs time to come down. The waves
        // of bar 3 fill that time.
        stage.Wave("the fountain flies over you: its water comes down at both sides").One(GmEnemyType.kF00, x: 160f, y: -200f);
        stage.Bar(3).Wave("while it can't be hurt")
            .Mirror(static side => side.Bow(x: 60f, count: 8, width: 30f).One(kScout, x: 90f, y: 70f));
        // Here y moves the lantern alone, from 140 down to 240; the red ones and hearts keep their
        // places.
        Tide(stage.Bar(4), "red ones under its arcs: danger pays", y: 240f);
        Rubble(stage.Bar(8), "its spray", from: 280f, to: 40f);
        SideStreets(stage.Bar(10), "tanks come back for it");
        Tide(stage.Bar(12), "under the last arc", y: 240f);
        Rubble(stage.Bar(15), "the fountain dries up", from: 60f, to: 260f);
        // No limit is given, unlike at the end of Approach: mood, items and End have to wait until
        // the boss is gone.
        stage.Bar(17).WaitUntilClear();
        Chapter2Moods.Town.Write(stage, over: StageScore.kBar);
        stage.CollectItems();
        stage.Bar(18).End();
    }

    /// <summary>
    /// The scout comes at x: to, the end of the row, one beat after its start. So from and to also
    /// decide which side is guarded: 60 to 260 puts it on the right.
    /// </summary>
    private static void Rubble(StageScore stage, string idea, float from, float to) => stage.Wave(idea)
        .Row(GmEnemyType.kOA04, from: (from, -40f), to: (to, -40f), count: By(4, 5, 6, 9, 13), everyBeats: 0.5f)
        .One(kScout, x: to, y: 80f, after: 1f)
        .Reds(count: 2, after: 0f);

    /// <summary>
    /// The delays don't follow the order of the lines: from hard on the boats come at beat 2,
    /// before the trickle at beat 4, though they are written last.
    /// </summary>
    private static void SideStreets(StageScore stage, string idea) => stage.Wave(idea)
        .Mirror(static side => side.Convoy(By(4, 5, 6, 8, 10)))
        .Reds(count: 2, after: 0f)
        .Trickle(count: 4, after: 4f)
        .From(ApDifficulty.kHard, more => more.Mirror(static side => side.One(GmEnemyType.kD03, x: 60f, y: -110f, after: 2f)));

    /// <summary>Red ones fill the air, and a lantern in front of the guns ends it. Up to easy hearts beat instead.</summary>
    private static void Tide(StageScore stage, string idea, float x = 160f, float y = 140f) => stage.Wave(idea)
        .Reds(count: 3, after: 0f)
        .Until(ApDifficulty.kEasy, static fewer => fewer
            .Row(kHeart, from: (110f, 20f), to: (210f, 10f), count: 2, everyBeats: 2f)
            .One(kRedOne, x: 250f, after: 6f))
        .From(ApDifficulty.kHard, static more => more.Mirror(static side => side.One(kRedOne, x: 70f)))
        .One(kLantern, x, y, after: 4f);
}
