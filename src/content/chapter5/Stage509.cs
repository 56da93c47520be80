/*
 * Writes a stage in which a wedge lays rows, a blind adds columns, and a BarDoor says which square
 * stays open. Arrive shows wedge and blind bars apart, so that each can be read by itself, and
 * PlayBoard then packs both into Square, with freer waves in between. MeetLandShip ends the stage
 * with the boss. Blind and Square take the score because they open waves of their own, while Wedge
 * adds to a wave that is already open.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Back on the plain. Carpets and blinds cut the sky into squares. One square is open each bar, and it moves like a knight.
/// What is red or bounces turns a full board into items.
/// </summary>
internal static class Stage509
{
    [LevelScript(Chapter5Levels.kFolder + "stage509_0")]
    public static void Depart(StageScore stage)
    {
        JourneyStages.Depart(stage, Chapter5Memories.Plain, "CHAPTER_05", scrollSpeed: 3f);
        stage.Camera(GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 64f, -28f), lookAt: new Point3f(0f, 0f, 30f));
    }

    [LevelScript(Chapter5Levels.kFolder + "stage509_1")]
    public static void Arrive(StageScore stage)
    {
        stage.Bar(1).Banner();
        stage.Wave("a small wedge: see where it leaves lanes").Wedge();
        // Bar 1 set the wedge, and the blind follows only at bar 4. Square leaves just 3 between
        // the same two.
        Blind(stage.Bar(4), "a blind over the carpet: the first square", BarDoor.kLeft);
        stage.Bar(5).Wave("drones sway over the board").Swarm(rows: 4).One(GmEnemyType.kJ00, x: 90f, y: -120f).Rings(x: 160f, after: 3f)
            .From(ApDifficulty.kNormal, static more => more.One(kGunship, x: 230f, y: -60f, after: 2f));
        // The other door also moves the blind itself, from x 90 to 230, its mirror place about the
        // middle at 160.
        Blind(stage.Bar(7), "the square is two to the right now", BarDoor.kRight);
        stage.Bar(8).Wave("a full board, and somebody who ends it").One(kRedOne, x: 160f);
        stage.Bar(9).Wave("a wedge with a bomb behind it, and ribbons over its carpet")
            .Wedge()
            .One(GmEnemyType.kE00, x: 230f, y: -60f, after: 2f)
            .Bearer(x: 160f, after: 3f);
        Chapter5Memories.PlainOnFire.Write(stage.Bar(11), over: StageScore.kBar);
        Chapter5Memories.PlainOnFire.Accent(stage.Bar(12));
        stage.End();
    }

    /// <summary>
    /// Every second entry is a board, opened left, then right, then in the middle. The entries
    /// between have no blind, so the player gets a rest from the columns before the door moves.
    /// </summary>
    [LevelScript(Chapter5Levels.kFolder + "stage509_2")]
    public static void PlayBoard(StageScore stage) => JourneyStages.CallWaves(
        stage,
        static wave => Square(wave, BarDoor.kLeft),
        static wave => wave.Wave("a swarm on the squares: strike what bounces, and all of it is yours")
            .Swarm(rows: 5)
            .Wrecks(x: 120f, after: 2f)
            .One(GmEnemyType.kJ02, x: 230f, y: -80f)
            .Marksmen(from: 40f, to: 130f, after: 3f)
            .From(ApDifficulty.kNormal, static more => more.One(GmEnemyType.kE00, x: 90f, y: -60f, after: 2f))
            .One(GmEnemyType.kOL00, x: 90f, after: 6f),
        static wave => Square(wave, BarDoor.kRight),
        static wave => wave.Wave("two come back from their own wrecks")
            .Mirror(static side => side.One(GmEnemyType.kE05, x: 90f, y: -20f))
            .One(kRedOne, x: 160f, after: 3f)
            .Mirror(static side => side.One(GmEnemyType.kE00, x: 70f, y: -60f, after: 2f))
            .Bursts(x: 110f, after: 5f)
            .Trickle(count: 3, after: 6f)
            .Bearer(x: 250f, after: 5f),
        static wave => Square(wave, BarDoor.kMiddle),
        static wave => wave.Wave("windmills turn on the board, and a swarm between their sails")
            .Mirror(static side => side.One(GmEnemyType.kL02, x: 80f))
            .Mirror(static side => side.One(GmEnemyType.kJ00, x: 120f, y: -120f))
            .Swarm(rows: 5, after: 2f)
            .From(ApDifficulty.kNormal, static more => more.Mirror(static side => side.One(kGunship, x: 60f, y: -70f, after: 3f)))
            .One(GmEnemyType.kOL00, x: 230f, after: 5f));

    [LevelScript(Chapter5Levels.kFolder + "stage509_3")]
    public static void MeetLandShip(StageScore stage) => JourneyStages.MeetBoss(
        stage, GmEnemyType.kBoss04ReCore, EnemyOrders.None, static escort => escort
            .Swarm(rows: 6).Garland(x: 160f, count: 16));

    /// <summary>
    /// No Bar lies between the three waves, so they share one start and the delays alone set the
    /// order: the wedge first, the blind at 3, the swarm at 4, the marksmen at 5 and the red one at
    /// 6. The red one has to stay last, since it is there to turn the full board into items. The
    /// marksmen start on the side of the blind, at 280 for the right door and at 40 for the left
    /// and the middle one.
    /// </summary>
    private static void Square(StageScore stage, BarDoor open)
    {
        stage.Wave("rows first").Wedge();
        Blind(stage, "then columns: one square is open", open, after: 3f);
        stage.Wave("whoever stands on the board, and who turns it into items").Swarm(rows: 3, after: 4f).One(kRedOne, x: 160f, after: 6f)
            .Marksmen(from: open == BarDoor.kRight ? 280f : 40f, to: 160f, after: 5f)
            .From(ApDifficulty.kNormal, static more => more.One(kGunship, x: 160f, y: -70f, after: 3f));
    }

    /// <summary>
    /// The point is at (160, 30). Each further pair stands 40 higher and comes 0.5 later, at 85 and
    /// 235, then at 30 and 290. The outer pair needs normal, so the wedge has three below that and
    /// five from there on.
    /// </summary>
    private static EnemyWave Wedge(this EnemyWave wave) => wave
        .One(GmEnemyType.kE04, x: 160f, y: 30f)
        .Mirror(static side => side
            .One(GmEnemyType.kE04, x: 85f, y: -10f, after: 0.5f)
            .From(ApDifficulty.kNormal, static more => more.One(GmEnemyType.kE04, x: 30f, y: -50f, after: 1f)));

    /// <summary>
    /// The door is used twice, for the place of the enemy and for the bars it draws. The middle
    /// door has no place of its own: the enemy stands at 90 as for the left one, and the bars alone
    /// differ.
    /// </summary>
    private static void Blind(StageScore stage, string idea, BarDoor door, float after = 0f) => stage.Wave(idea)
        .One(GmEnemyType.kL03, x: door == BarDoor.kRight ? 230f : 90f, after: after, orders: L03.DrawBars(door));
}
