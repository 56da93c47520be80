/*
 * Times rockets to light that is painted into a map. Play names that map, lets Stage302Lanes.Show
 * set camera, speed and colours, and then adds the waves bar by bar. For each lane Launch reads
 * bar, length and column from the same Lane value that the map was painted from, so moving a lane
 * moves its light and its rockets together. Launch also moves the score to the lane's first rocket
 * bar, and a wave without a Bar of its own starts there.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.Chapter3Waves;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>A lane lights up, and rockets come down exactly there. They break off half way: stand where neither goes.</summary>
internal static class Stage302
{
    private static readonly Color4f s_laneFar = StageLooks.Rgb(0xFF8418, 0.66f);
    private static readonly Color4f s_laneNear = StageLooks.Rgb(0xFF7814, 0.6f);

    [LevelScript(Chapter3Levels.kFolder + "stage302_1")]
    public static void Play(StageScore stage)
    {
        stage.Map(Stage302Lanes.kName);
        // Show sets the scroll speed at which three rows of the map pass in a bar. Another speed
        // later on would put the light out of step with the rockets.
        Stage302Lanes.Show(stage, s_laneFar, s_laneNear);
        Chapter3Moods.Indigo.Write(stage);
        stage.Bar(1).Banner();
        stage.Wave("watchmen on both sides of the first lane")
            .One(kSentry, x: 70f, y: 80f)
            .One(kSentry, x: 250f, y: 120f, after: 3f);
        Launch(stage, Stage302Lanes.First, GmEnemyType.kI00, "one lane: leave it, and mind the far side");
        Fans(stage, "and whoever stands beside it is fanned", x: 80f);
        stage.Bar(6).Wave("a pair steps beside it")
            .Trickle(count: 4, after: 4f)
            .Mirror(side => side.One(GmEnemyType.kA25, x: 60f, y: 60f))
            .One(kWeaver, x: 160f, after: 6f);

        Launch(stage, Stage302Lanes.Left, GmEnemyType.kI01, "the left lane: these come back to their own side");
        Fans(stage, "fans over the free half", x: 250f);
        stage.Bar(11).Wave("and a gunship, under a heart that beats in the dark half")
            .One(kGunship, x: 240f)
            .From(ApDifficulty.kNormal, more => more.One(kHeart, x: 260f, after: 2f));
        // The left lane sends its rockets in bars 10 and 11, this one from bar 13 on. Bar 12 is
        // the time to change sides.
        Launch(stage, Stage302Lanes.Right, GmEnemyType.kI01, "then the right one: change sides with the light");
        Fans(stage, "fans over the other half", x: 70f);
        stage.Bar(14).Wave("and a gunship with a bomb")
            .Trickle(count: 4, after: 4f)
            .Bearer(kGunship, x: 80f);
        stage.Bar(16).Wave("garlands over a dark belt: breathe")
            .Mirror(side => side.Garland(x: 110f, count: 10, width: 30f));

        // No view is given here or at bar 28: the light lies on the rails only from straight
        // above.
        Turn(stage, bar: 18, Chapter3Moods.Deep);
        stage.CollectItems();
        stage.Wave("a wheel in the middle")
            .One(GmEnemyType.kL00, x: 130f).One(GmEnemyType.kL00, x: 190f, after: 2f)
            .One(kLightWheel, x: 140f, y: -60f, after: 2f);
        Launch(stage, Stage302Lanes.Edges[0], GmEnemyType.kI00, "both edges: rockets cross to the other one");
        Launch(stage, Stage302Lanes.Edges[1], GmEnemyType.kI00, "and meet under the wheel of light");
        stage.Bar(24).Wave("two that walk with their fans")
            .Trickle(count: 4, after: 6f)
            .One(kScout, x: 100f, y: 70f)
            .One(kScout, x: 230f, y: 110f, after: 3f)
            .From(ApDifficulty.kNormal, more => more.Mirror(side => side.One(kHeart, x: 40f, after: 2f)))
            .Mirror(side => side.Stream(GmEnemyType.kA13, x: 130f, count: By(5, 6, 8, 10, 12), everyBeats: 0.5f));

        Turn(stage, bar: 28, Chapter3Moods.Indigo);
        Rails(stage, "patrols draw lanes of their own", x: 110f);
        // The four lanes fire from bars 29, 30, 32 and 33, and the wheels at bar 31 are written
        // between them to keep the order. Columns 1, 3, 0 and 4 are taken, which leaves the middle
        // one for the wheels.
        Launch(stage, Stage302Lanes.All[0], GmEnemyType.kI01, "lane after lane lights up");
        Launch(stage, Stage302Lanes.All[1], GmEnemyType.kI01, "only the middle stays dark");
        stage.Bar(31).Wave("wheels spin in the lane that is left: shoot them close by")
            .Stream(GmEnemyType.kL00, x: 160f, count: By(2, 3, 3, 5, 6), everyBeats: 4f)
            .Bearer(kWeaver, x: 160f, after: 6f);
        Launch(stage, Stage302Lanes.All[2], GmEnemyType.kI01, "the outer ones too: the dark one is the way out");
        Launch(stage, Stage302Lanes.All[3], GmEnemyType.kI01, "until the last one goes out");
        Fans(stage, "fans from behind the lanes", x: 120f);
        stage.Wave("and a heart in each that has gone out")
            .From(ApDifficulty.kNormal, more => more.Mirror(side => side.One(kHeart, x: 70f)));
        stage.Bar(35).Wave("the one that lit the lanes: its beams are the last lane, be in it").One(GmEnemyType.kD04, x: 160f, y: -90f);
        stage.Bar(38).WaitUntilClear(atMost: 5f * StageScore.kBar);
        stage.CollectItems();
        stage.End();
    }

    /// <summary>
    /// Rockets, from when the lane is lit as far as the ship. Those at the edges start higher, so that they cross the
    /// middle above the ship.
    /// </summary>
    private static void Launch(StageScore stage, Stage302Lanes.Lane lane, GmEnemyType rocket, string idea)
    {
        float height = lane.IsEdge ? -200f : -40f;
        float every = By(4f, 3f, 2f, 1.5f, 1f);
        // A late start also shortens the stream below, so it ends when it would have ended anyway.
        float late = lane == Stage302Lanes.First ? By(0f, 0f, 4f, 0f, 0f) : 0f; // nobody knows yet what a light means
        // Rockets fall for one bar less than the lane is lit, and the cast drops a part of a
        // rocket. The left lane, lit for 3 bars, has 8 beats: one every 3 beats makes 2 rockets,
        // one every 1.5 makes 5. The first lane has 12 beats, and with 4 of them waited out, one
        // every 2 beats makes 4.
        stage.Bar(lane.FirstRocketBar).Wave(idea)
            .Stream(rocket, lane.X, count: (int)(((lane.Bars - 1) * 4f - late) / every), everyBeats: every, height, late);
    }
}
