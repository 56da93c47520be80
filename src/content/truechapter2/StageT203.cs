/*
 * Scores one level of climbing in two halves, with a new mood and a lower camera where they meet.
 * Play puts the large obstacles on their bars with Patrol, Ferry or a plain One, and Rungs sends
 * rows of small enemies in between. Patrol and Ferry add to an open wave and hand it back, so they
 * can be chained; Rungs opens a wave and fills it by itself. Play gives the height at which a
 * patrol is wanted, and Patrol turns it into a starting place above the screen.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Patrols lie across the lanes at three heights, and their rails make ladders. One rung at a time is the way up; on the next
/// one sits a ferry that has to be worn down first.
/// </summary>
internal static class StageT203
{
    [LevelScript(TrueChapter2Levels.kFolder + "stageT203_1")]
    public static void Play(StageScore stage)
    {
        TrueChapter2Moods.Harbour.Write(stage);
        Chapter2Ground.Lay(stage, TrueChapter2Ground.kHarbour, chipsPerBar: 1.5f);
        stage.Bar(1).Banner();
        stage.Wave("a patrol high on the left: its rails are the first side of a ladder").Patrol(x: 80f, height: 60f);
        Rungs(stage.Bar(2), "and these are its rungs: one at a time", from: 200f, to: 290f);
        stage.Bar(4).Wave("a low one on the right: climb over its rails").Patrol(x: 240f, height: 130f);
        Rungs(stage.Bar(5), "rungs from the other side", from: 40f, to: 130f);
        stage.Bar(7).Wave("a ferry sits on the next rung: wear it down")
            .Ferry(x: 90f, heading: 160f)
            .Until(ApDifficulty.kHard, static more => more.Patrol(x: 200f, height: 90f, after: 2f));
        Rungs(stage.Bar(9), "up, past the ferry", from: 60f, to: 260f);
        stage.Bar(11).Wave("a cruiser lies in the lane that is free").Bearer(x: 70f)
            .One(GmEnemyType.kD00, x: 160f, y: -90f, after: 1f);
        Rungs(stage.Bar(13), "its guard", from: 270f, to: 80f);
        stage.Bar(15).Wave("one more lookout").RoofLookout(x: 230f);
        stage.Bar(16).Wave("garlands between the piers: breathe").Mirror(static side => side.Garland(x: 110f, count: 8));

        TrueChapter2Moods.Quay.Write(stage.Bar(17), over: StageScore.kBar);
        TrueChapter2Moods.Quay.Accent(stage.Bar(18));
        // Two bars from bar 18 bring the camera to rest on bar 20, just as the rungs to climb come
        // in.
        stage.Camera(
            GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 44f, -40f), lookAt: new Point3f(0f, 0f, 30f), over: (ushort)(2f * StageScore.kBar));
        // Each after counts from the start of the wave, not from the line above. The heights 140,
        // 90 and 50 make steps that rise from left to right.
        stage.Wave("three heights: a ladder over the whole harbour")
            .Patrol(x: 60f, height: 140f)
            .Patrol(x: 160f, height: 90f, after: 3f)
            .Patrol(x: 260f, height: 50f, after: By(6f, 6f, 6f, 8f, 12f))
            .One(kLantern, x: 110f, after: 8f);
        Rungs(stage.Bar(20), "climb", from: 50f, to: 270f);
        // A heading of 180 is straight down. 155 and 205 lean 25 degrees to either side of it, so
        // from x 60 and x 260 the two lanes cross.
        stage.Bar(22).Wave("ferries cross, one high and one low, and a bomb between them")
            .Ferry(x: 60f, heading: 155f)
            .Ferry(x: 260f, heading: 205f, after: 4f)
            .Bearer(x: 160f, after: 2f);
        Rungs(stage.Bar(24), "their guard", from: 250f, to: 70f);
        // The second cruiser comes at 8 and so before the lantern at 15, but on the fifth
        // difficulty at 20 and so after it.
        stage.Bar(26).Wave("two cruisers at the ends of a ladder")
            .One(GmEnemyType.kD00, x: 90f, y: -60f)
            .Patrol(x: 240f, height: 120f, after: 2f)
            .One(GmEnemyType.kD00, x: 210f, y: -110f, after: By(8f, 8f, 8f, 10f, 20f))
            .One(kLantern, x: 150f, after: 15f);
        Rungs(stage.Bar(29), "the whole patrol", from: 40f, to: 280f);
        stage.Bar(31).Wave("and the last ladder").Patrol(x: 250f, height: 60f)
            .Until(ApDifficulty.kHard, static more => more.Patrol(x: 70f, height: 110f, after: 9f));
        Rungs(stage.Bar(32), "up and out", from: 280f, to: 60f);
        stage.Bar(35).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.End();
    }

    private static EnemyWave Patrol(this EnemyWave wave, float x, float height, float after = 0f)
    {
        // A patrol wanted at height 60 starts at 60 - 200 = -140, one at 140 starts at -60. A
        // height above 200 would put the start inside the screen.
        const float comesDownBy = 200f;
        return wave.One(GmEnemyType.kD03, x, y: height - comesDownBy, after);
    }

    /// <summary>
    /// No y is given, so the ferry comes in at the default height of One; after needs its name
    /// because y is skipped.
    /// </summary>
    private static EnemyWave Ferry(this EnemyWave wave, float x, float heading, float after = 0f) =>
        wave.One(GmEnemyType.kOM00, x, after: after, orders: GmEmySpec_OM.Plod(heading));

    private static void Rungs(StageScore stage, string idea, float from, float to)
    {
        float above = By(-60f, -60f, -60f, -70f, -130f); // the harder they fire, the more time to see it
        // The second row is the first reflected about x 160, with its slope turned round. For 200
        // to 290 it runs from 320 - 290 = 30 to 320 - 200 = 120, and sinks by 30 where the first
        // rises by 40.
        stage.Wave(idea)
            .Row(GmEnemyType.kA24, from: (from, above), to: (to, above - 40f), count: By(5, 5, 5, 5, 2), everyBeats: 0.5f)
            .Until(ApDifficulty.kHard, more => more
                .Row(GmEnemyType.kA24, from: (320f - to, above - 30f), to: (320f - from, above), count: By(5, 5, 5, 4, 4), everyBeats: 0.5f, after: 4f)
                .RoofLookout(from, after: 2f))
            .SlowHeart(to, after: 3f);
    }
}
