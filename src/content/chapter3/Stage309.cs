/*
 * Scripts a stage as four level scripts, each named by its attribute: the looks first, then the
 * bow, the keel and the stern of one great ship. Bar moves the stage's place in time, and a wave
 * written without a Bar of its own starts at the one set last, so the order of the lines is part
 * of the timing. The bow ends at a fixed bar, the keel waits with a limit, and the stern waits
 * with none. The waves are written out here or come from shared helpers, and Wrecks is the one
 * helper this stage keeps for itself.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.Chapter3Waves;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Under a hull that covers the sky. Shots are wide and slow, and everybody leaves by himself: whoever shoots nothing is
/// hardly seen.
/// </summary>
internal static class Stage309
{
    [LevelScript(Chapter3Levels.kFolder + "stage309_0")]
    public static void Settings(StageScore stage)
    {
        Chapter3Moods.Deep.Write(stage.Settings());
        Chapter3Views.Beside.Write(stage);
    }

    [LevelScript(Chapter3Levels.kFolder + "stage309_1")]
    public static void Flagship(StageScore stage)
    {
        stage.ScrollSpeed(1.5f);
        stage.Bar(1).Banner();
        stage.Wave("its pilots").Mirror(side => side.One(kSentry, x: 60f, y: 70f));
        stage.Bar(3).Wave("the flagship leads: its guns follow slowly").One(GmEnemyType.kGD02, x: 160f, y: -250f);
        Drones(stage.Bar(5), "boats at its sides", x: 40f);
        Fans(stage.Bar(6), "fans beside the bow", x: 40f);
        stage.Bar(7).Wave("and one that weaves in its shadow").From(ApDifficulty.kNormal, more => more.One(kWeaver, x: 250f));
        Wrecks(stage.Bar(8), "blue wrecks, and a red wreck with a secret", hasSecret: true);
        Drones(stage.Bar(11), "more boats", x: 60f);
        Fans(stage.Bar(12), "fans on the other side", x: 250f);
        // No bar is set here, so this heart comes with the fans of bar 12. Below normal nothing is
        // added.
        stage.Wave("and a heart on this one").From(ApDifficulty.kNormal, more => more.One(kHeart, x: 60f));
        stage.Bar(13).Wave("those that answer every hit: leave them alone").Mirror(side => side.One(GmEnemyType.kA26, x: 80f));
        Drones(stage.Bar(15), "the last boats of the bow", x: 30f);
        Feathers(stage, "feathers under the hull", y: -100f);
        stage.Bar(17).Wave("double rings under the stern").Mirror(side => side.One(kWeaver, x: 70f));
        stage.Bar(19).Wave("garlands under the hull: breathe")
            .Mirror(side => side.Garland(x: 110f, count: 8, width: 30f));
        stage.Bar(21).End();
    }

    [LevelScript(Chapter3Levels.kFolder + "stage309_2")]
    public static void Keel(StageScore stage)
    {
        // Colours and scrolling change together and take one bar from bar 1, so both are done when
        // the accent falls at bar 2.
        Chapter3Moods.Rose.Write(stage.Bar(1), over: StageScore.kBar);
        stage.ScrollSpeed(0f, over: StageScore.kBar);
        Fans(stage, "the keel is guarded", x: 50f);
        Chapter3Moods.Rose.Accent(stage.Bar(2));
        stage.Wave("the reactor in the keel: leave its polygons by a corner")
            .One(GmEnemyType.kGC03, x: 160f, y: 150f, orders: GmEmySpec_GC.AtOnce());
        stage.Bar(5).Wave("blocks that hold time: break one when it is needed")
            .Mirror(side => side.One(GmEnemyType.kOG02, x: 40f, y: 280f));
        Drones(stage.Bar(6), "boats around it: worth a bomb", x: 30f);
        stage.Bar(7).Wave("double rings from the corners").Mirror(side => side.One(kWeaver, x: 40f));
        Wrecks(stage.Bar(9), "wrecks fall past it", hasSecret: false);
        Fans(stage.Bar(10), "fans along the keel", x: 250f);
        stage.Bar(11).Wave("and a gunship at its end").One(kGunship, x: 60f);
        Hearts(stage, "and hearts beside it", x: 250f);
        // The limit of eight bars lets the script go on even while the reactor still stands. The
        // ground starts to move again only after this wait.
        stage.Bar(12).WaitUntilClear(atMost: 8f * StageScore.kBar);
        stage.ScrollSpeed(3f, over: StageScore.kBar);
        stage.Wave("garlands: breathe").Mirror(side => side.Garland(x: 110f, count: 8, width: 30f));
        stage.Bar(14).End();
    }

    [LevelScript(Chapter3Levels.kFolder + "stage309_3")]
    public static void Stern(StageScore stage)
    {
        // The next three waves set no bar, so they start wherever Turn leaves the stage.
        Turn(stage, bar: 2, Chapter3Moods.Forge, Chapter3Views.Along);
        stage.Wave("the guard of the stern: its lasers sweep, the middle is free").One(GmEnemyType.kF04, x: 160f, y: -230f);
        Sparks(stage, "its escort", x: 40f);
        Fans(stage, "fans beside its wings", x: 40f);
        Drones(stage.Bar(5), "boats that flee from it", x: 50f);
        Rails(stage.Bar(7), "patrols under its wings", x: 50f);
        Drones(stage.Bar(8), "and more", x: 30f);
        Hearts(stage.Bar(9), "hearts that stay with it to the end", x: 60f);
        // Unlike the wait in Keel, this one is given no limit. Items are collected after it, and
        // before the end.
        stage.Bar(10).WaitUntilClear();
        stage.CollectItems();
        stage.End();
    }

    private static void Wrecks(StageScore stage, string idea, bool hasSecret)
    {
        // By holds a count for each difficulty. At a beat apart, five wrecks take four beats from
        // first to last and eight take seven, so a harder wave also lasts longer.
        EnemyWave wave = stage.Wave(idea)
            .Row(GmEnemyType.kOA00, (40f, -40f), (280f, -40f), count: By(5, 5, 6, 7, 8), everyBeats: 1f);
        // It joins the same wave. The wrecks come on whole beats, so the half in 2.5 puts it
        // between two of them.
        if (hasSecret) wave.Bearer(GmEnemyType.kOA02, x: 180f, after: 2.5f);
    }
}
