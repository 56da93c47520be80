/*
 * Plays the first stage of the fifth true chapter in one script. Play sets the waves bar by bar on
 * the StageScore and hands over to TurnRound and GuardLastLanding where light and speed change.
 * Both helpers move the bar position of that same score, so what Play writes after them goes on
 * from bars 22 and 44, and neither can be called elsewhere without new bar numbers. Frigate wraps
 * an enemy that sinks by 200, so its y is where it starts and not where its walls will stand.
 */
using Quorvane.Game;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Down the great stair. Frigates wait low on its steps, so their walls are already near: pass a wall while it stands, and
/// meet the next from above.
/// </summary>
internal static class StageT501
{
    [LevelScript(TrueChapter5Levels.kFolder + "stageT501_1")]
    public static void Play(StageScore stage)
    {
        stage.Bar(1).Banner();
        // Starts at 25 and sinks by 200, so it comes to stand at 225.
        stage.Wave("a frigate low on the steps: pass its walls while they stand")
            .Frigate(x: 160f, y: 25f)
            .Scouts();
        stage.Bar(3).Wave("drones hop down beside it").Steps(from: 30f, to: 130f).Gunners(from: 290f, to: 200f, after: 2f)
            .Bearer(x: 250f, after: 5f);
        stage.Bar(5).Wave("rockets from the left landing, then from the right: aside, not back")
            .Rockets(x: 30f)
            .Mirrored(static side => side.Rockets(x: 30f, after: 6f))
            .Help(x: 160f, after: 2f);
        // The first goes from 30 to 230 and the second from -90 to 110, so they end 120 apart, one
        // above the other. A change to either y moves the gap between their walls by as much.
        stage.Bar(7, beat: 3f).Wave("a frigate below and one above: the upper wall arrives when the lower one stands")
            .Frigate(x: 90f, y: 30f)
            .Frigate(x: 230f, y: -90f, after: 3f);
        stage.Bar(10).Wave("gunners down the banister").Gunners(from: 30f, to: 150f).One(kFlower, x: 230f, after: 2f, orders: A03.Glide())
            .Company(GmEnemyType.kB05, x: 110f, after: 3f);
        stage.Bar(12).Wave("rockets between the walls").Rockets(x: 20f, after: 1f)
            .One(kRedOne, x: 160f);
        stage.Bar(14).Wave("posts on both banisters, and somebody who carries a bomb")
            .Posts(y: 90f)
            .Help(x: 160f, after: 2f)
            .Steps(from: 60f, to: 260f, after: 4f)
            .Company(kGunship, x: 90f, after: 5f);
        stage.Bar(17).Wave("a frigate at the very foot of the flight: over its walls, under its guards")
            .Frigate(x: 160f, y: -10f)
            .One(kFlower, x: 50f, after: 5f, orders: A03.Glide());
        stage.Bar(20).Wave("garlands into the shade: breathe").Mirror(static side => side.Garland(x: 100f, count: 8));

        // Leaves the score at bar 22, and the frigates that follow take their start from there,
        // while the camera is still turning.
        TurnRound(stage);
        // With the 200 added they stand at 100, 180 and 230, from left to right, so the three form
        // a stair of their own.
        stage.Wave("frigates on every other step, each lower than the last")
            .Frigate(x: 80f, y: -100f)
            .Frigate(x: 160f, y: -20f, after: 4f)
            .Frigate(x: 240f, y: 30f, after: 10f);
        stage.Bar(26).Wave("drones down the steps that they leave free")
            .Steps(from: 30f, to: 290f)
            .Mirrored(static side => side.Steps(from: 30f, to: 290f, after: 4f))
            .Company(GmEnemyType.kB05, x: 160f, after: 2f);
        stage.Bar(28).Wave("rockets from both landings at once").Rockets(x: 30f).Mirrored(static side => side.Rockets(x: 30f, after: 4f))
            .One(kFlower, x: 250f, after: 1f, orders: A03.Glide());
        stage.Bar(30).Wave("a red one beside a flower: let it open first")
            .One(kFlower, x: 60f, orders: A03.Glide())
            .One(kRedOne, x: 160f, after: 4f)
            .Bearer(x: 80f, after: 6f);

        // Writes bars 33 to 44 and ends with a wait, so the two calls behind it take effect when
        // the field is clear or the wait has run out.
        GuardLastLanding(stage);
        // The new speed is reached after one bar, just at bar 45, where the script ends; an
        // earlier end would cut the change short.
        stage.ScrollSpeed(3f, over: StageScore.kBar).CollectItems();
        stage.Bar(45).End();
    }

    /// <summary>The stair turns, and the ship with it: from here on it flies in the shade of the upper flight.</summary>
    private static void TurnRound(StageScore stage)
    {
        // Light and scroll both change through bar 21, since the speed is written before the
        // accent moves the score to 22. The camera comes after that and turns from bar 22 to 24.
        TrueChapter5Moods.Shade.Write(stage.Bar(21), over: StageScore.kBar);
        stage.ScrollSpeed(3.5f, over: StageScore.kBar);
        TrueChapter5Moods.Shade.Accent(stage.Bar(22));
        stage.Camera(
            GmStage3dDrawType.kCubeArt, eye: new Point3f(40f, 56f, -12f), lookAt: new Point3f(0f, 0f, 30f),
            over: (ushort)(2f * StageScore.kBar));
    }

    /// <summary>A small dense wheel, and behind it everybody who was passed on the way.</summary>
    private static void GuardLastLanding(StageScore stage)
    {
        TrueChapter5Moods.Noon.Write(stage.Bar(33), over: StageScore.kBar);
        // The ground stands still for the whole fight round the wheel; Play sets it moving again
        // after the wait.
        stage.ScrollSpeed(0f, over: StageScore.kBar);
        TrueChapter5Moods.Noon.Accent(stage.Bar(34));
        stage.Wave("the last landing: go round with the wheel")
            .One(GmEnemyType.kGC08, x: 160f, y: 150f, orders: GmEmySpec_GC.AtOnce());
        stage.Bar(36).Wave("rockets through it").Mirror(static side => side.Rockets(x: 20f, after: 2f));
        // The same enemy that Frigate places, at 70 and 250: from -90 they sink to 110 and so stay
        // above the wheel at 150.
        stage.Bar(38).Wave("the guard of the stair: walls from above, and the wheel below them")
            .Mirror(static side => side.One(GmEnemyType.kJ03, x: 70f, y: -90f))
            .Scouts(after: 6f).Help(x: 160f, after: 4f);
        stage.Bar(41).Wave("its last drones").Mirror(static side => side.Steps(from: 30f, to: 140f));
        stage.Bar(42).Wave("and whoever still stands on a step").Gunners(from: 280f, to: 40f).Scouts(after: 3f);
        stage.Bar(44).WaitUntilClear(atMost: 6f * StageScore.kBar);
    }

    /// <summary>It comes down by 200 from there.</summary>
    private static EnemyWave Frigate(this EnemyWave wave, float x, float y, float after = 0f) =>
        wave.One(GmEnemyType.kJ03, x, y, after);
}
