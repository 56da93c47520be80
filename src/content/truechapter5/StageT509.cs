/*
 * Writes the four parts of one stage, 0 to 3, which kStages lists in that order: a departure, an
 * opening on fixed bars, a set of called waves and a boss. Each part only writes onto the score it
 * is given and shares no field with the others. Ribbon and Blind fix the enemy kind and its
 * orders, so that a wave chooses only place, direction or door, and delay.
 */
using Quorvane.Game;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// The plain remembers. Blinds stand in the sky, and ribbons are drawn through them from both sides: slip through a slat
/// where a ribbon has already passed.
/// </summary>
internal static class StageT509
{
    [LevelScript(TrueChapter5Levels.kFolder + "stageT509_0")]
    public static void Depart(StageScore stage)
    {
        JourneyStages.Depart(stage, TrueChapter5Memories.Plain, TrueChapter5Settings.kMusic, scrollSpeed: 2f);
        // The line of sight falls 64 in y over 58 in z (from -28 to 30), about 48 degrees below
        // level.
        stage.Camera(GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 64f, -28f), lookAt: new Point3f(0f, 0f, 30f));
    }

    [LevelScript(TrueChapter5Levels.kFolder + "stageT509_1")]
    public static void Arrive(StageScore stage)
    {
        stage.Bar(1).Banner();
        stage.Wave("drones over white grass").Breakers(x: 60f).Bearer(x: 160f, after: 1f);
        // A delay counts from the start of the wave, not from the call before it. Company adds its
        // enemy only from kVeryHard on, so the wave must work without it.
        stage.Bar(3).Wave("a ribbon from the left: stay inside the bend").Ribbon(x: 70f, heading: 165f).Breakers(x: 110f, after: 3f)
            .Company(GmEnemyType.kL02, x: 230f, after: 3f).Help(x: 160f, after: 6f);
        stage.Bar(6).Wave("a blind that stands: one slat is missing").Blind(x: 90f, BarDoor.kLeft).Breakers(x: 50f, after: 2f);
        // Mirrors the wave of bar 6 about x 160: the blind moves from 90 to 230, and its door from
        // left to right.
        stage.Bar(8).Wave("another, whose slat is on the right").Blind(x: 230f, BarDoor.kRight).Breakers(x: 100f, after: 2f).Bearer(x: 60f, after: 3f);
        // PlainAtNoon differs from Plain only in its colours, so the place stays as it was. The
        // change takes one bar and is complete when the accent falls on bar 11.
        TrueChapter5Memories.PlainAtNoon.Write(stage.Bar(10), over: StageScore.kBar);
        TrueChapter5Memories.PlainAtNoon.Accent(stage.Bar(11));
        stage.End();
    }

    /// <summary>
    /// The third wave mirrors the first about x 160: blind 90 and 230, ribbon 60 and 260, heading
    /// 170 and 190. Change them together, door included.
    /// </summary>
    [LevelScript(TrueChapter5Levels.kFolder + "stageT509_2")]
    public static void DrawRibbons(StageScore stage) => JourneyStages.CallWaves(
        stage,
        static wave => wave.Wave("a ribbon through the left slat")
            .Blind(x: 90f, BarDoor.kLeft).Ribbon(x: 60f, heading: 170f, after: 2f).Help(x: 250f, after: 1f).Bearer(x: 160f, after: 6f)
            .Company(GmEnemyType.kL02, x: 230f, after: 4f),
        static wave => wave.Wave("a crowd on the grass: strike what bounces")
            .Swarm(rows: 5).One(GmEnemyType.kOL00, x: 90f, after: 4f)
            .Mirror(static side => side.One(kFlower, x: 60f, after: 1f, orders: A03.Glide()))
            .Help(x: 160f, after: 3f).Company(kGunship, x: 230f, after: 3f),
        static wave => wave.Wave("now the right one")
            .Blind(x: 230f, BarDoor.kRight).Ribbon(x: 260f, heading: 190f, after: 2f).Help(x: 60f, after: 3f)
            .Company(GmEnemyType.kL02, x: 90f, after: 4f).Bearer(x: 120f, after: 7f),
        static wave => wave.Wave("they fall, and come back lower")
            .Mirror(static side => side.One(GmEnemyType.kE05, x: 90f, y: -20f)).One(kFlower, x: 160f, after: 1f, orders: A03.Glide())
            .Help(x: 160f, after: 4f).Company(kGunship, x: 250f, after: 3f).Bearer(x: 70f, after: 6f),
        static wave => wave.Wave("ribbons from both sides, and a blind across them")
            .Ribbon(x: 50f, heading: 165f).Blind(x: 160f, BarDoor.kMiddle, after: 3f).Ribbon(x: 270f, heading: 195f, after: 8f)
            .Help(x: 120f, after: 2f).Bearer(x: 230f, after: 6f).Company(GmEnemyType.kL02, x: 230f, after: 5f),
        static wave => wave.Wave("a red one in a full sky")
            .One(kRedOne, x: 160f, after: 2f).Swarm(rows: 4).Breakers(x: 40f).Company(kGunship, x: 240f, after: 6f));

    /// <summary>
    /// Sixteen lanterns at nine bars each stretch over 144 bars of the fight.
    /// </summary>
    [LevelScript(TrueChapter5Levels.kFolder + "stageT509_3")]
    public static void MeetLandShip(StageScore stage) => JourneyStages.MeetBoss(
        stage, GmEnemyType.kBoss04ReCore, EnemyOrders.None, static escort => escort.Swarm(rows: 4)
            .Mirror(static side => side.Help(x: 90f)), lanterns: 16,
        static company => company.Help(x: 160f).Company(kGunship, x: 90f), barsPerLantern: 9f);

    /// <summary>
    /// Headings lean to either side of 180: 165 from x 50 and 195 from x 270 are mirror images,
    /// both 110 away from the middle.
    /// </summary>
    private static EnemyWave Ribbon(this EnemyWave wave, float x, float heading, float after = 0f) =>
        wave.One(GmEnemyType.kE00, x, y: -60f, after, E00.Come(heading));

    /// <summary>The ground takes it along, so the ship meets it, and not the other way round.</summary>
    private static EnemyWave Blind(this EnemyWave wave, float x, BarDoor door, float after = 0f) =>
        wave.One(GmEnemyType.kL03, x, after: after, orders: L03.DrawBars(door, isOnGround: true));
}
