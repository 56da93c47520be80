/*
 * Scores one level of the chapter as a run through a StageScore, from the banner to End. Bar moves
 * the score to a bar, and calls that give no bar go on from there, so the order of the statements
 * counts as much as the numbers. Cage and RedHarvest add the set pieces that come back, and
 * CloseBelt changes look, speed and view for the second half. Enemies inside From join at the
 * named difficulty and above, so some waves are thinner or empty below it.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.Chapter3Waves;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// A station opens a cage of orbiters, and the ship is welcome inside: close to it shots are slow, outside the net aims.
/// </summary>
internal static class Stage303
{
    /// <summary>
    /// Cage subtracts this from the height it is given: with y = 150 the station starts at -100,
    /// above the field.
    /// </summary>
    private const float kFall = 250f; // by which the station comes in

    [LevelScript(Chapter3Levels.kFolder + "stage303_1")]
    public static void Play(StageScore stage)
    {
        stage.Bar(1).Banner();
        stage.Wave("keepers without a cage")
            .One(kSentry, x: 230f, y: 70f)
            .One(kSentry, x: 90f, y: 110f, after: 2f);
        Cage(stage.Bar(3), "a cage opens: enter between two bars of it", x: 160f, y: 150f);
        Sparks(stage.Bar(6), "small ones outside: one more reason to be inside", x: 40f);
        // All of this wave sits in From, so below normal it has an idea but no enemies.
        stage.Wave("and fans").From(ApDifficulty.kNormal, more => more.Mirror(side => side.One(kScout, x: 40f, y: 60f)));
        Rails(stage.Bar(8), "patrols outside: whoever falls takes his rails with him", x: 60f);
        stage.Wave("and a red one above them").One(kRedOne, x: 160f, after: 2f);
        stage.Bar(10).Wave("whirls in the corners: the middle is calm")
            .Mirror(side => side.One(GmEnemyType.kG04, x: 50f, y: 70f))
            .Bearer(kWeaver, x: 160f, after: 4f);
        stage.Bar(12).Wave("a red one between the whirls")
            .From(ApDifficulty.kNormal, more => more.One(kRedOne, x: 160f, after: 2f));

        Cage(stage.Bar(14), "a cage at the side: leave it when it floats up", x: 95f, y: 170f);
        stage.Bar(16).Wave("the other half is a patrol's, and a gunship's")
            .From(ApDifficulty.kNormal, more => more.One(kGunship, x: 230f, after: 3f))
            .One(GmEnemyType.kD03, x: 250f)
            .From(ApDifficulty.kNormal, more => more.One(GmEnemyType.kD03, x: 210f, after: 7f));
        RedHarvest(stage.Bar(19), "a harvest beside the second cage", x: 90f);
        stage.Bar(22).Wave("garlands: breathe, the belt closes")
            .Mirror(side => side.Garland(x: 110f, count: 10, width: 30f));

        // Leaves the score at bar 24, the bar on which the whirls start, so the tunnel and its
        // first wave begin together.
        CloseBelt(stage);
        stage.Bar(24).Wave("whirls at different heights: weave between them")
            .One(GmEnemyType.kG04, x: 60f, y: 150f)
            .One(GmEnemyType.kG04, x: 250f, y: 60f, after: 2f)
            .From(ApDifficulty.kNormal, more => more.One(kWeaver, x: 160f, after: 4f));
        Rails(stage.Bar(26), "rails along its wires", x: 60f);
        stage.Wave("rockets down the tunnel").From(ApDifficulty.kNormal, more => more
            .Row(GmEnemyType.kI00, (110f, -40f), (210f, -40f), count: 4, everyBeats: 2f));
        RedHarvest(stage.Bar(28), "a harvest in the tunnel", x: 70f);

        // Accents the look that CloseBelt wrote. Whoever changes the look there has to change it
        // here as well.
        Chapter3Moods.Wires.Accent(stage.Bar(31));
        RedHarvest(stage, "the keepers of the last cage", x: 70f);
        Sparks(stage.Bar(32), "and everybody else", x: 110f);
        stage.Bar(35).Wave("the last cage is a flower: the way in is between two petals")
            .Mirror(side => side.One(kFlower, x: 40f, y: 60f, orders: A03.Glide()).One(kFlower, x: 30f, y: -60f, after: 4f, orders: A03.Glide()));
        // Gives no bar of its own, so the cage starts with the flowers of bar 35. Its station
        // begins at 190 - 250 = -60.
        Cage(stage, "it opens in the middle", x: 160f, y: 190f);
        // The wait is capped at nine bars, so survivors can't hold the level for longer. Items are
        // collected after it, and End comes last.
        stage.Bar(37).WaitUntilClear(atMost: 9f * StageScore.kBar);
        stage.CollectItems();
        stage.End();
    }

    /// <summary>Red rings from both sides: let them meet, then break the red one between them. Below normal from one side only.</summary>
    private static void RedHarvest(StageScore stage, string idea, float x) => stage.Wave(idea)
        .One(kWeaver, x)
        .From(ApDifficulty.kNormal, more => more.One(kWeaver, 320f - x, after: 2f))
        .One(kRedOne, x: 160f, after: 5f);

    /// <summary>Below normal the station brings no orbiters, so they come with it.</summary>
    private static void Cage(StageScore stage, string idea, float x, float y)
    {
        const int bars = 3;
        const float loopFrames = 49f;
        EnemyWave wave = stage.Wave(idea).One(GmEnemyType.kH02, x, y - kFall);
        // From normal on the wave keeps the station alone: it brings its own orbiters, and these
        // would come on top of them.
        if (Difficulty >= ApDifficulty.kNormal) return;
        // Shares one loop out evenly: the three wait 0, 16.3 and 32.7 frames, so that they don't
        // fire together. The product is a float before it is divided, so nothing is cut off. They
        // are placed at the height the station is to reach, not where it starts.
        for (int i = 0; i < bars; i++)
            wave.One(GmEnemyType.kG03, x, y, after: 4f, orders: G03.FireAfter(i * loopFrames / bars));
    }

    /// <summary>Wires close round the way, and the ship flies on in a tunnel.</summary>
    private static void CloseBelt(StageScore stage)
    {
        StageLook tunnel = Chapter3Moods.Wires;
        // The look takes all of bar 23 to come in, so it is complete when the accent falls on bar
        // 24.
        tunnel.Write(stage.Bar(23), over: StageScore.kBar);
        tunnel.WriteWires(stage);
        tunnel.Accent(stage.Bar(24));
        // Speed and view both start at bar 24, but the view takes two bars and settles one bar
        // after the speed.
        stage.ScrollSpeed(3f, over: StageScore.kBar);
        Chapter3Views.Low.Write(stage, over: 2f * StageScore.kBar);
    }
}
