/*
 * Writes a level of swaying walls, closed rooms and streets of drones, as one run of bars in Play.
 * The private helpers each add one kind of enemy to a wave and return it, so a line of Play reads
 * as one scene. Turn divides the level into three parts, and at each the blocks of the background
 * slide to another offset. Waves without a Bar share the one before them, so moving a line can
 * move its neighbours in time as well.
 */
using Quorvane.Game;
using static Quorvane.Content.Chapter3Waves;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// The walls do not wait above any more: they sway over the way of the ship, and nests fill the streets between them with
/// drones. Break blocks on the side where the drones are.
/// </summary>
internal static class StageT304
{
    /// <summary>
    /// Walls are created whole, so they need a start high enough that no block of them appears
    /// inside the field. A room gets 50 more than a swaying wall.
    /// </summary>
    private const float kAbove = -120f; // all of a wall is still outside
    private const float kRoomAbove = -170f;
    /// <summary>
    /// Used with both signs: Swaying picks the direction from the half of the field in which the
    /// wall hangs.
    /// </summary>
    private const float kTurn = 0.6f; // degrees a frame
    private const float kAside = 10f; // where the yard was, a wall stands

    [LevelScript(TrueChapter3Levels.kFolder + "stageT304_1")]
    public static void Play(StageScore stage)
    {
        TrueChapter3Moods.Frost.Write(stage);
        // No Over here, so the offset is there from the start. The two later parts slide it to the
        // other side and then back to zero, each time over eight bars.
        stage.Cubes(static cubes => cubes.Offset(-kAside, 0f));
        stage.Bar(1).Banner();
        stage.Wave("hearts before the first wall").Mirror(static side => side.One(kHeart, x: 100f));
        stage.Bar(2).Wave("a wall that follows: it sways over the middle").Swaying(x: 160f)
            .Walkers(x: 250f, after: 3f).LightHearts(x: 60f, after: 4f);
        stage.Bar(4).Wave("nests behind it fill the street").Mirror(static side => side.Nest(x: 50f)).Street(after: 1f);
        stage.Bar(5).Wave("a room closes the street: open the side where drones are").Room(x: 100f).One(kHeart, x: 240f, after: 1f);
        stage.Bar(7).Wave("a wheel whose wreck draws a spiral: let it fall beside the room").One(GmEnemyType.kL01, x: 290f)
            .Bearer(x: 230f, after: 3f).LightHearts(x: 80f, after: 4f);
        stage.Bar(8).Wave("the next street").Nest(x: 260f).Street(after: 1f);
        // Mirrored keeps only the reflected side, where Mirror gives both. The room written at 100
        // therefore hangs at 220.
        stage.Bar(9).Wave("and a room on the right").Mirrored(static side => side.Room(x: 100f));
        stage.Wave("with fans over the left").Walkers(x: 50f, after: 2f).LightHearts(x: 110f, after: 3f);
        // These two lie on different sides of 160, so Swaying gives them opposite turns: 0.6 for
        // the wall at 90 and -0.6 for the one at 230. The second follows six beats later.
        stage.Bar(12).Wave("two walls sway together: go with them").Swaying(x: 90f).Swaying(x: 230f, after: 6f).LightHearts(x: 60f, after: 2f);
        stage.Bar(14).Wave("hearts at the wall").One(kHeart, x: 40f).One(kHeart, x: 280f, after: 2f);
        stage.Bar(16).Wave("a gunship over the last street").Nest(x: 160f).One(kGunship, x: 160f, after: 2f).LightHearts(x: 60f, after: 3f);
        stage.Bar(17).Wave("walkers at the wall").Walkers(x: 40f);
        Sparks(stage, "and sparks", x: 130f);
        stage.Bar(19).Wave("garlands where no wall is: breathe")
            .Mirror(static side => side.Garland(x: 100f, count: 10, width: 36f)).Street(after: 5f);

        // Turn moves the score to bar 22, and the offset, the speed and the first wave below rely
        // on that, having no Bar of their own.
        Turn(stage, bar: 22, TrueChapter3Moods.Halo, Chapter3Views.Beside);
        stage.Cubes(static cubes => cubes.Offset(kAside, 0f).Over(8f * StageScore.kBar));
        stage.ScrollSpeed(2f, over: StageScore.kBar);
        stage.Wave("rooms on both sides, and a street behind each").Room(x: 80f).One(kHeart, x: 160f).LightHearts(x: 40f, after: 3f);
        stage.Bar(24).Wave("the left one").Nest(x: 60f).One(GmEnemyType.kL01, x: 250f, after: 2f).LightHearts(x: 60f);
        stage.Bar(25).Wave("the right one").Room(x: 240f).Nest(x: 260f, after: 8f);
        stage.Bar(28).Wave("a wall sways across the street").Swaying(x: 160f).Mirror(static side => side.One(kHeart, x: 50f, after: 2f));
        stage.Bar(30).Wave("nests at both kerbs").Mirror(static side => side.Nest(x: 50f)).Bearer(x: 150f, after: 2f).LightHearts(x: 110f);
        stage.Bar(31).Wave("a gunship at each end").One(kGunship, x: 70f).One(kGunship, x: 250f, after: 4f);
        Sparks(stage.Bar(32), "sparks down the street", x: 100f);
        stage.Wave("and drones across it").Street(after: 3f);

        Turn(stage, bar: 34, TrueChapter3Moods.White, Chapter3Views.Through);
        stage.Cubes(static cubes => cubes.Offset(0f, 0f).Over(8f * StageScore.kBar));
        // Swaying sees x = 0 and so chooses the positive turn. The wall on the other side is left
        // to Mirror, which makes the pair a gate.
        stage.Wave("two walls are a gate, which opens and shuts").Mirror(static side => side.Swaying(x: 0f));
        stage.Bar(36).Wave("a nest behind it, and hearts over the gap").Nest(x: 160f).Street(after: 1f)
            .Mirror(static side => side.One(kHeart, x: 110f)).LightHearts(x: 50f, after: 3f);
        stage.Bar(38).Wave("one more wall").Swaying(x: 160f).Bearer(x: 150f, after: 2f);
        stage.Bar(40).Wave("the richest nests: worth a bomb").Mirror(static side => side.Nest(x: 60f)).Street(after: 1f).Walkers(x: 40f, after: 3f);
        // Written as a Row and not with Swaying, because both walls must get the same orders:
        // Swaying would turn the one at 256 the other way, and they would no longer move as one.
        // With everyBeats at zero they appear together.
        stage.Bar(42).Wave("they close the way: two walls sway as one, and only at one edge is a gap")
            .Row(GmEnemyType.kOJ01, (64f, kAbove), (256f, kAbove), count: 2, everyBeats: 0f, orders: GmEmySpec_OJ.Wall(BlockWall.kRing));
        stage.Bar(44).Wave("behind them are the last nests, and a gunship").Nest(x: 60f).Nest(x: 260f, after: 3f).Street(after: 5f).One(kGunship, x: 160f, after: 2f);
        // Three bars at most are given to what is left. Items are collected after that wait and
        // before End.
        stage.Bar(47).WaitUntilClear(atMost: 3f * StageScore.kBar);
        stage.CollectItems();
        stage.End();
    }

    /// <summary>
    /// Right of the middle both the turn and the side that goes first are reversed: 230 gives -0.6
    /// and left first, 90 gives 0.6 and not left first. A wall at exactly 160 counts as left. Both
    /// conditions must stay the same, or a wall on the right would not be the counterpart of one on
    /// the left.
    /// </summary>
    private static EnemyWave Swaying(this EnemyWave wave, float x, float after = 0f) => wave.One(
        GmEnemyType.kOJ01, x, kAbove, after, GmEmySpec_OJ.Wall(BlockWall.kRing, turn: x > 160f ? -kTurn : kTurn, isLeftFirst: x > 160f));

    /// <summary>
    /// A room is a block wall of another shape, set at 180 degrees and without a turn. It starts at
    /// kRoomAbove instead of kAbove, so the two heights should not be exchanged.
    /// </summary>
    private static EnemyWave Room(this EnemyWave wave, float x, float after = 0f) =>
        wave.One(GmEnemyType.kOJ00, x, kRoomAbove, after, GmEmySpec_OJ.Wall(BlockWall.kRoom, degrees: 180f));

    /// <summary>A long row of drones between two walls. It passes with the ground, so each begins lower than the last.</summary>
    private static EnemyWave Street(this EnemyWave wave, float after = 0f)
    {
        const int count = 13;
        const float everyBeats = 0.5f;
        // Thirteen drones have twelve intervals between them, hence count - 1. One interval is
        // half a beat, in which the ground is taken to move 1.5 times that length, so the last
        // drone begins nine beat lengths below the first. Change count or everyBeats and this
        // follows by itself.
        const float way = 1.5f * everyBeats * StageScore.kBeat * (count - 1);
        // The row has one x for both ends, just outside the left wall, and heading 90 sends the
        // drones to the right. With isOnGround they also move down with the ground, which the
        // growing start height makes up for.
        return wave.Row(
            GmEnemyType.kG00, (-20f, -40f), (-20f, -40f + way), count, everyBeats, after,
            G00.Fly(heading: 90f, speed: 3f, isOnGround: true));
    }

    /// <summary>
    /// Its drones fly to both sides, so it comes two bars after a wall and one before the next: over blocks they would hide
    /// the gaps.
    /// </summary>
    private static EnemyWave Nest(this EnemyWave wave, float x, float after = 0f) => wave.One(GmEnemyType.kH04, x, after: after);
}
