using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.Chapter3Waves;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Content;

/// <summary>
/// A station opens a cage of orbiters, and the ship is welcome inside: close to it shots are slow, outside the net aims.
/// </summary>
internal static class Stage303
{
    private const float kFall = 250f; // by which the station comes in

    [LevelScript(Chapter3Levels.kFolder + "stage303_1")]
    public static void Play(StageScore stage)
    {
        stage.Bar(1).Banner();
        stage.Wave("keepers without a cage")
            .One(GmEnemyType.kA02, x: 230f, y: 70f)
            .One(GmEnemyType.kA02, x: 90f, y: 110f, after: 2f);
        Cage(stage.Bar(3), "a cage opens: enter between two bars of it", x: 160f, y: 150f);
        Sparks(stage.Bar(6), "small ones outside: one more reason to be inside", x: 40f);
        stage.Bar(8).Wave("hearts outside the cage: a harvest").Harvest(lantern: 160f);
        stage.Bar(10).Wave("whirls in the corners: the middle is calm")
            .Mirror(side => side.One(GmEnemyType.kG04, x: 50f, y: 70f))
            .With(GmEmyCreateSpecFlag.kCreateBombItem).One(GmEnemyType.kA20, x: 160f, after: 4f);
        Sparks(stage.Bar(12), "a swarm between the whirls", x: 120f);

        Cage(stage.Bar(14), "a cage at the side: leave it when it floats up", x: 95f, y: 170f);
        stage.Bar(16).Wave("the other half is theirs")
            .One(GmEnemyType.kA18, x: 260f, y: 70f)
            .One(GmEnemyType.kA20, x: 250f, after: 5f);
        Sparks(stage.Bar(18), "and theirs", x: 50f);
        stage.Bar(19).Wave("hearts beside the second").Harvest(lantern: 60f);
        Hearts(stage.Bar(20), "hearts over the open cage", x: 230f);
        stage.Bar(22).Wave("garlands: breathe, the belt closes")
            .Mirror(side => side.Garland(x: 110f, count: 10, width: 30f));

        CloseBelt(stage);
        stage.Bar(24).Wave("whirls at different heights: weave between them")
            .One(GmEnemyType.kG04, x: 60f, y: 150f)
            .One(GmEnemyType.kG04, x: 250f, y: 60f, after: 2f)
            .One(GmEnemyType.kB01, x: 160f, after: 4f);
        Sparks(stage.Bar(27), "a swarm down the tunnel", x: 100f);
        stage.Bar(29).Wave("hearts in the tunnel").Harvest(lantern: 160f);

        Chapter3Moods.Rose.Accent(stage.Bar(31));
        Cage(stage, "the last cage stands in the middle", x: 160f, y: 160f);
        stage.Bar(32).Wave("in a ring of flowers: the way in is between two petals")
            .Mirror(side => side.One(GmEnemyType.kA03, x: 40f, orders: KindsOfA.Glide()))
            .Mirror(side => side.One(GmEnemyType.kA03, x: 90f, after: 6f, orders: KindsOfA.Glide(isOtherWay: true)));
        Sparks(stage.Bar(35), "everybody comes to see it: worth a bomb", x: 40f);
        Sparks(stage.Bar(36), "everybody", x: 110f);
        stage.Bar(38).Wave("a red one ends it").One(GmEnemyType.kA10, x: 160f);
        stage.Bar(41).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.End();
    }

    /// <summary>Below normal the station brings no orbiters, so they come with it.</summary>
    private static void Cage(StageScore stage, string idea, float x, float y)
    {
        const int bars = 3;
        const float loopFrames = 49f;
        EnemyWave wave = stage.Wave(idea).One(GmEnemyType.kH02, x, y - kFall);
        if (Difficulty >= ApDifficulty.kNormal) return;
        for (int i = 0; i < bars; i++)
            wave.One(GmEnemyType.kG03, x, y, after: 4f, orders: KindsOfG.FireAfter(i * loopFrames / bars));
    }

    /// <summary>Wires close round the way, and the ship flies on in a tunnel.</summary>
    private static void CloseBelt(StageScore stage)
    {
        StageLook tunnel = Chapter3Moods.Rose with { Kinds = GmStageDrawTypeFlag.kCube3D | GmStageDrawTypeFlag.kTubeLine3D };
        tunnel.Write(stage.Bar(23), over: StageScore.kBar);
        tunnel.Accent(stage.Bar(24));
        stage.ScrollSpeed(3f, over: StageScore.kBar);
        Chapter3Views.Through.Write(stage, over: 2f * StageScore.kBar);
    }
}
