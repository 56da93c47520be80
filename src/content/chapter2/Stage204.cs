/*
 * Plays a street level from three recurring waves: Convoys for tanks from both sides, Battery for
 * guns at the kerbs, and Towers with hearts between them. Play lays the ground, then places these
 * waves and single ships bar by bar, with one change of mood in the middle. Convoys can put a core
 * at the crossing, which the later half of the level asks for more often under fire. The closing
 * wait is limited.
 */
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Columns of tanks drive toward each other under leaning towers. They aim low and slow; the air holds cruisers that sweep to
/// and fro like wipers. What stands at the crossings takes the tanks along when it ends.
/// </summary>
internal static class Stage204
{
    [LevelScript(Chapter2Levels.kFolder + "stage204_1")]
    public static void Play(StageScore stage)
    {
        Chapter2Moods.Boulevard.Write(stage);
        Chapter2Ground.Lay(stage, Chapter2Ground.kBoulevard, chipsPerBar: 1f);
        stage.Bar(1).Banner();
        Convoys(stage, "two columns meet: shoot along them");
        Battery(stage.Bar(4), "guns on the kerb, aiming low", x: 60f);
        stage.Wave("fans over them").One(kScout, x: 200f, y: 70f);
        Convoys(stage.Bar(6), "a crossing: end its core, and all tanks go with it", hasCore: true);
        stage.Bar(9).Wave("a wiper: wide below, narrow above. Walk under it").One(GmEnemyType.kD01, x: 160f, y: -90f);
        Convoys(stage.Bar(11), "tanks under the wiper: worth a bomb");
        stage.Wave("which somebody brings").Bearer(x: 250f, after: 4f);
        Convoys(stage.Bar(15), "the next crossing", hasCore: true);
        stage.Bar(18).Wave("garlands between the towers: breathe").Mirror(static side => side.Garland(x: 120f, count: 8, width: 30f));

        Chapter2Moods.Crossing.Write(stage.Bar(19), over: StageScore.kBar);
        Chapter2Moods.Crossing.Accent(stage.Bar(20));
        Towers(stage, "towers lean out over both kerbs, and a heart beats between them");
        Convoys(stage.Bar(22), "a column from each side street");
        Battery(stage.Bar(24), "guns behind them", x: 100f);
        Convoys(stage.Bar(26), "a crossing under fire", hasCore: true);
        stage.Wave("a bomb for it").Bearer(x: 80f);
        Towers(stage.Bar(28), "the last towers");
        Convoys(stage.Bar(30), "every tank that is left");
        Convoys(stage.Bar(33), "at the greatest crossing", hasCore: true);
        // The second wiper comes 4 beats, or one bar, after the first and starts higher up, so the
        // limit of the last wait has to leave time for it too.
        stage.Bar(35).Wave("two wipers have the street to themselves, one behind the other: walk with the near one")
            .One(GmEnemyType.kD01, x: 90f, y: -70f)
            .One(GmEnemyType.kD01, x: 230f, y: -120f, after: 4f);
        stage.Bar(38).WaitUntilClear(atMost: 6f * StageScore.kBar);
        stage.End();
    }

    private static void Convoys(StageScore stage, string idea, bool hasCore = false)
    {
        // The wave is held in a variable because the core is optional; One adds it in place, so
        // its result can be dropped. The core stands at 160, the middle, and isn't mirrored, or
        // there would be two of it.
        EnemyWave wave = stage.Wave(idea);
        if (hasCore) wave.One(GmEnemyType.kOI01, x: 160f, y: -60f);
        // On the lowest difficulty the first columns drive at 110, below the second ones at 90. On
        // the next step both use 90, and from the third on the first ones move up to 60.
        wave.Mirror(static side => side.Convoy(By(6, 8, 8, 10, 10), y: By(110f, 90f, 60f, 60f, 60f)))
            .Mirror(static side => side.Convoy(By(4, 6, 6, 10, 10), y: 90f, after: 5f));
    }

    /// <summary>
    /// Mirror doubles the guns: 2 a side make 4, 5 a side make 10. At 3 beats apart, the fifth
    /// comes after 12 beats, which is three bars.
    /// </summary>
    private static void Battery(StageScore stage, string idea, float x) => stage.Wave(idea).Mirror(side => side
        .Stream(GmEnemyType.kGE01, x, count: By(2, 2, 3, 4, 5), everyBeats: 3f, y: -30f));

    /// <summary>
    /// The towers stand at 30 and, mirrored, at 290, so the hearts between 110 and 210 stay clear
    /// of both.
    /// </summary>
    private static void Towers(StageScore stage, string idea) => stage.Wave(idea)
        .Mirror(static side => side.One(GmEnemyType.kOH00, x: 30f, y: -70f))
        .Row(kHeart, from: (110f, 20f), to: (210f, 20f), count: By(1, 2, 2, 3, 3), everyBeats: 2f);
}
