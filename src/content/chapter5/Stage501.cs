/*
 * Scripts stage 5-1 from bar 1 to bar 42: a climb, a rest on a landing, and a second climb. Play
 * places its waves in rising order of bars. Its helpers write on the same StageScore, so a call
 * without Bar lands where the last Bar left the score. Land stops the scrolling and turns the
 * camera to the side, and Leave takes both back after the wait at bar 26. Rockets is a phrase that
 * returns in both climbs, and the extensions of Chapter5Waves add company, much of it only from
 * normal on.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>Frigates stand over the great stair, and their shots wait on each step. Climb when they stand.</summary>
internal static class Stage501
{
    [LevelScript(Chapter5Levels.kFolder + "stage501_1")]
    public static void Play(StageScore stage)
    {
        stage.Bar(1).Banner();
        stage.Wave("two sentries on two steps: slip between their fans")
            .One(kSentry, x: 90f, y: 110f)
            .One(kScout, x: 230f, y: 70f, after: 3f);
        // Without arguments the row runs from x 40 to 200 with a drone every half beat. At the
        // largest count, 10, the last one starts 4.5 beats after the first.
        stage.Bar(2, beat: 3f).Wave("drones come down like a flight of steps").Steps();
        stage.Bar(4).Wave("the first frigate, alone: its walls fall, wait, and go on")
            .One(GmEnemyType.kJ03, x: 160f, y: -80f)
            .Swoop(y: 20f, after: 6f);
        // The first flight starts between x 30 and 130. Mirrored adds only the other side, 190 to
        // 290, so no drone of these rows starts in the middle under the frigate.
        stage.Bar(7).Wave("drones on the steps that it leaves free")
            .Steps(from: 30f, to: 130f)
            .Mirrored(static side => side.Steps(from: 30f, to: 130f, after: 4f))
            .Rings(x: 160f, after: 1f)
            .Bursts(x: 80f, after: 4f)
            .From(ApDifficulty.kNormal, static more => more.One(kGunship, x: 230f, y: -70f, after: 5f))
            .Plungers(x: 40f, after: 6f);
        // With x 60 the row runs from (60, 30) to (140, 90), and the scout stands opposite at 300
        // - 60 = 240.
        Rockets(stage.Bar(10), "rockets along the steps: stay where the last one passed", x: 60f);
        // Rockets does not move the score, so this wave shares bar 10 with it.
        stage.Wave("and somebody who crosses them").Mirrored(static side => side.Swoop(y: 40f, after: 3f)).Rings(x: 90f, after: 2f);

        stage.Bar(12).Wave("flowers on both banisters")
            .One(kFlower, x: 60f, orders: A03.Glide())
            .One(kFlower, x: 260f, y: -100f, orders: A03.Glide(isOtherWay: true))
            .From(ApDifficulty.kNormal, static more => more.One(kLightWheel, x: -30f, y: 60f, after: 2f))
            .Bearer(x: 160f, after: 4f);
        stage.Bar(14).Wave("a frigate at the side: its walls still span the stair, and marksmen hold the free half")
            .One(GmEnemyType.kJ03, x: 90f, y: -110f)
            .Marksmen(from: 290f, to: 190f, after: 7f)
            .Swoop(y: 60f, after: 5f)
            .Mirrored(static side => side.Steps(from: 30f, to: 150f, after: 6f));
        // Here x is 180, which turns the sides round: rockets from 180 to 260, and the scout at
        // 120.
        Rockets(stage.Bar(17), "climb between walls and rockets", x: 180f);
        stage.Bar(19).Wave("garlands up to the landing: breathe")
            .Mirror(static side => side.Garland(x: 100f, count: 8));

        // Land sets bars 20 and 21 itself, so it has to stay between the waves of bars 19 and 23.
        Land(stage);
        stage.Bar(23).Wave("scouts left and right of the wheel")
            .One(kScout, x: 60f, y: 80f)
            .One(kScout, x: 270f, y: 40f, after: 4f);
        stage.Bar(24, beat: 3f).Wave("drones cross the landing, marksmen line up over it")
            .Steps(from: 40f, to: 280f)
            .Marksmen(from: 40f, to: 160f, after: 3f)
            .Rings(x: 230f, after: 2f)
            .From(ApDifficulty.kNormal, static more => more.One(kGunship, x: 90f, y: -60f, after: 5f))
            .Bursts(x: 60f, after: 1f);
        // The cap lets the stage go on after four bars even if somebody on the landing is still
        // alive.
        stage.Bar(26).WaitUntilClear(atMost: 4f * StageScore.kBar);
        Leave(stage);

        // Leave sets no bar, so these rockets share bar 26 with the camera's way back, which takes
        // two bars and is over when the frigates come at 28.
        Rockets(stage, "the stair goes on, and so do they", x: 80f);
        stage.Bar(28).Wave("two frigates on two steps: the upper walls arrive where the lower ones have stood")
            .One(GmEnemyType.kJ03, x: 85f, y: -50f)
            .One(GmEnemyType.kJ03, x: 235f, y: -130f, after: 4f)
            .Swoop(y: 20f, after: 8f);
        stage.Bar(31).Wave("drones between all the walls").Steps(from: 30f, to: 290f).Bearer(x: 160f, after: 5f)
            .Bursts(x: 100f, after: 4f)
            .Rings(x: 240f, after: 2f)
            .From(ApDifficulty.kNormal, static more => more.One(kGunship, x: 160f, y: -80f, after: 6f))
            .Plungers(x: 40f, after: 3f);
        // One in the middle for everybody. On hard Mirror adds two more, at x 60 and 260, which
        // makes three.
        stage.Bar(33).Wave("and a red one for whoever wants to end it all")
            .One(kRedOne, x: 160f)
            .From(ApDifficulty.kHard, static more => more.Mirror(static side => side.One(kRedOne, x: 60f, after: 2f)));
        Rockets(stage.Bar(35), "rockets down the last flight", x: 60f);
        stage.Bar(36).Wave("the guard at the top")
            .One(GmEnemyType.kJ03, x: 160f, y: -90f)
            .Mirror(static side => side.One(kFlower, x: 50f, after: 3f, orders: A03.Glide()));
        stage.Bar(39).Wave("its last drones").Mirror(static side => side.Steps(from: 30f, to: 140f)).Mirror(static side => side.Swoop(y: 30f, after: 2f)).Rings(x: 160f, after: 1f);
        stage.Bar(41).WaitUntilClear(atMost: 5f * StageScore.kBar);
        // After the wait and before End, so that what the last enemies drop is gathered too.
        stage.CollectItems();
        stage.Bar(42).End();
    }

    /// <summary>The ship rests on a landing. For once the stair is seen from its side, with the sun behind it.</summary>
    private static void Land(StageScore stage)
    {
        // Bar(20) moves the score before the look is written, so the scrolling and the wheel below
        // start at bar 20 as well.
        Chapter5Moods.Backlight.Write(stage.Bar(20), over: StageScore.kBar);
        stage.ScrollSpeed(0f, over: StageScore.kBar);
        stage.Wave("a small dense wheel blocks the landing: go round with it")
            .One(GmEnemyType.kGC08, x: 160f, y: 130f, orders: GmEmySpec_GC.AtOnce());
        // The light and the stop each take one bar from 20, so the accent falls when both are
        // done.
        Chapter5Moods.Backlight.Accent(stage.Bar(21));
        // Two bars from 21 bring the camera to rest at 23, when the scouts arrive. The cast is
        // needed because the product is a float; it cuts off fractions, and the result has to stay
        // within 65,535.
        stage.Camera(
            GmStage3dDrawType.kCubeArt, eye: new Point3f(-52f, 46f, -8f), lookAt: new Point3f(0f, 0f, 30f),
            over: (ushort)(2f * StageScore.kBar));
    }

    private static void Leave(StageScore stage)
    {
        // Faster than the 1.5 of Chapter5Settings.Climb. No look is written here, so the light
        // that Land set stays for the second climb.
        stage.ScrollSpeed(2.5f, over: StageScore.kBar);
        stage.Camera(
            GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 52f, -34f), lookAt: new Point3f(0f, 0f, 34f),
            over: (ushort)(2f * StageScore.kBar));
    }

    /// <summary>They start from rest, one step below the other, straight at the ship.</summary>
    private static void Rockets(StageScore stage, string idea, float x) => stage.Wave(idea)
        .Row(GmEnemyType.kI06, (x, 30f), (x + 80f, 90f), count: By(4, 5, 6, 7, 8), everyBeats: 1f)
        .One(kScout, x: 300f - x, y: 70f, after: 2f)
        .Trickle(count: 2, after: 5f);
}
