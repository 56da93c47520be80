/*
 * Plays a level over a square with wells, where scroll speed, camera and waves have to agree on
 * where the wells are. Play scrolls in the first part, stops for the fight over the middle well,
 * and then scrolls on at the old speed. Bows, Wells, Hearts and Ring build the recurring waves,
 * and See moves the camera along the square. Ring takes its circle from Arc, which works out the
 * angles.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>Drones rise from wells and cross the square in bows. Ride one bow to the next well, until the middle one erupts.</summary>
internal static class Stage206
{
    /// <summary>
    /// Speed, well position and the bars of the Wells calls depend on each other. If one of them
    /// changes, drones may rise beside the painted wells.
    /// </summary>
    private const float kChipsPerBar = 2.75f; // two of the wells are in sight whenever drones leave them
    /// <summary>
    /// Mirror puts the other well at 320 - 26 = 294.
    /// </summary>
    private const float kWellX = 26f;
    private const float kWellY = 88f;

    [LevelScript(Chapter2Levels.kFolder + "stage206_1")]
    public static void Play(StageScore stage)
    {
        stage.ScrollSpeed(kChipsPerBar * Chapter2Ground.kChipPerBar);
        stage.Bar(1).Banner();
        Bows(stage, "two bows: ride one to the next well", x: 80f);
        stage.Wave("somebody who doesn't want it").One(kScout, x: 160f, y: 80f);
        Hearts(stage.Bar(2), "a heart beats over the square: pass where its ring is open", x: 110f);
        Bows(stage.Bar(4), "they cross", x: 130f);
        Wells(stage.Bar(6), "straight out of the wells, and these answer");
        Hearts(stage.Bar(7), "two hearts, never together", x: 220f);
        Bows(stage.Bar(9), "a crowd: worth a bomb", x: 60f);
        stage.Wave("here it is").Bearer(x: 230f, after: 2f);
        Wells(stage.Bar(11), "wells on both sides");
        Hearts(stage.Bar(12), "one more heart", x: 160f);
        Bows(stage.Bar(14), "over the whole square", x: 110f);

        // The ground has to stop before the boss can stay over its well. Scrolling ends after one
        // bar, while mood and camera take two, and all of it is done when the accent falls at bar
        // 18.
        stage.Bar(16).ScrollSpeed(0f, over: StageScore.kBar);
        Chapter2Moods.Eruption.Write(stage, over: 2f * StageScore.kBar);
        See(stage, ahead: 32f); // the middle well
        stage.Wave("the middle well trembles, and stops over the square").One(GmEnemyType.kGC00, x: 160f, y: 60f);
        Bows(stage.Bar(17), "and drones flee from it", x: 40f);
        Hearts(stage, "hearts beat faster over it", x: 90f);
        Chapter2Moods.Eruption.Accent(stage.Bar(18));
        Ring(stage.Bar(20), "a ring closes round you: leave by its thin side");
        Bows(stage.Bar(22), "bows beside the arms", x: 50f);
        // The fight may hold the score for up to 9 bars, yet the next bar named is 24. Only after
        // it do camera and scrolling go back; sooner, the ground would slide away under the boss.
        stage.Bar(23).WaitUntilClear(atMost: 9f * StageScore.kBar);

        Chapter2Moods.Square.Write(stage, over: StageScore.kBar);
        See(stage, ahead: 0f);
        stage.ScrollSpeed(kChipsPerBar * Chapter2Ground.kChipPerBar, over: StageScore.kBar);
        stage.Wave("garlands over a quiet square: breathe").Mirror(static side => side.Garland(x: 110f, count: 8));
        stage.Wave("one is left behind").One(kScout, x: 160f, y: 90f);
        Hearts(stage, "its echo: hearts in the silence", x: 120f);
        stage.Bar(24).Wave("a fort at the edge: its blast takes the drones along").One(GmEnemyType.kOI00, x: 160f, y: -60f);
        Bows(stage, "bows over the fort", x: 90f);
        Wells(stage.Bar(28), "all wells");
        stage.Wave("and a bomb").Bearer(x: 90f);
        Hearts(stage.Bar(29), "hearts over them", x: 90f);
        Ring(stage.Bar(31), "another ring");
        Bows(stage.Bar(32), "the last drones", x: 130f);
        Wells(stage.Bar(34), "the last wells");
        Bows(stage.Bar(35), "and all at once", x: 60f);
        Ring(stage, "the tightest ring");
        stage.Bar(38).WaitUntilClear(atMost: 3f * StageScore.kBar);
        stage.End();
    }

    /// <summary>
    /// Eye and target move together, so the angle stays the same: ahead 32 puts them at 20 and 44,
    /// ahead 0 at -12 and 12. The cast cuts off the fraction, and the time must fit into a ushort.
    /// </summary>
    private static void See(StageScore stage, float ahead) => stage.Camera(
        GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 74f, ahead - 12f), lookAt: new Point3f(0f, 0f, ahead + 12f),
        over: (ushort)(2f * StageScore.kBar));

    /// <summary>
    /// Only the first pair of bows follows x. The second comes from outside the field, at -20 and
    /// 340, one bar later.
    /// </summary>
    private static void Bows(StageScore stage, string idea, float x) => stage.Wave(idea)
        .Mirror(side => side.Bow(x, count: 10, width: 70f))
        .Mirror(side => side.Bow(x: -20f, count: 8, y: 60f, heading: 110f, width: 30f, after: 4f));

    private static void Wells(StageScore stage, string idea) => stage.Wave(idea).Mirror(static side => side
        .One(
            GmEnemyType.kEmG01, kWellX, kWellY,
            orders: Spawners.Release(every: 8f, count: 10, heading: 130f, isOnGround: true))
        .One(kScout, x: 90f, y: 60f, after: 2f)
        .From(ApDifficulty.kNormal, static more => more.One(GmEnemyType.kA19, x: 50f, after: 3f)));

    /// <summary>
    /// The second heart is set at 320 - x: 110 gives 210, and 160 puts both in the middle, at
    /// different heights and 3 beats apart.
    /// </summary>
    private static void Hearts(StageScore stage, string idea, float x) => stage.Wave(idea)
        .One(kHeart, x, y: 30f)
        .One(kHeart, x: 320f - x, y: 10f, after: 3f)
        .Glances(after: 5f)
        .From(ApDifficulty.kHard, more => more.One(kHeart, x: 50f, y: 0f, after: 5f));

    /// <summary>Dense on one side, and open on the other. From normal on a second one turns against it, open elsewhere.</summary>
    private static void Ring(StageScore stage, string idea) => stage.Wave(idea)
        .Arc(radius: 200f)
        .From(ApDifficulty.kNormal, static more => more.Mirrored(static other => other.Arc(radius: 270f, life: 16f)));

    private static EnemyWave Arc(this EnemyWave wave, float radius, float life = 0f)
    {
        // The count is read once, since it sets both the number of drones and the angle between
        // them.
        int count = By(8, 9, 10, 12, 14);
        // Dividing by count, not count - 1, keeps the last drone short of 270 degrees. With 8 they
        // stand 33.75 apart, the last at 236.25, which leaves a gap of 123.75 to escape through.
        // No delay is given, so that the arc closes as one.
        for (int i = 0; i < count; i++)
            wave.One(GmEnemyType.kA23, x: 160f, y: 200f, orders: A23.CloseIn(degrees: 270f * i / count, radius, life: life));
        return wave;
    }
}
