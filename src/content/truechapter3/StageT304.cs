using Quorvane.Game;
using static Quorvane.Content.Chapter3Waves;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// The walls do not wait above any more: they sway over the way of the ship, and make rooms that nests fill with drones.
/// Break blocks on the side where the drones are.
/// </summary>
internal static class StageT304
{
    private const float kAbove = -120f; // all of a wall is still outside
    private const float kTurn = 0.6f; // degrees a frame
    private const float kAside = 10f; // where the yard was, a wall stands

    [LevelScript(TrueChapter3Levels.kFolder + "stageT304_1")]
    public static void Play(StageScore stage)
    {
        TrueChapter3Moods.Frost.Write(stage);
        stage.Cubes(static cubes => cubes.Offset(-kAside, 0f));
        stage.Bar(1).Banner();
        stage.Wave("hearts before the first wall").Mirror(static side => side.One(kHeart, x: 100f));
        stage.Bar(2).Wave("a wall that follows: it sways over the middle").Swaying(x: 160f)
            .Nest(x: 60f, after: 2f).Walkers(x: 250f, after: 3f).LightHearts(x: 60f, after: 4f);
        stage.Bar(5).Wave("a room with a nest inside: open its side").Room(x: 100f).Nest(x: 100f, after: 1f).One(kHeart, x: 240f, after: 1f);
        stage.Bar(7).Wave("double rings from the free half").One(kWeaver, x: 250f).Bearer(x: 230f, after: 3f).LightHearts(x: 80f, after: 4f);
        stage.Bar(9).Wave("the same on the right").Mirrored(static side => side.Room(x: 100f).Nest(x: 100f, after: 1f));
        stage.Wave("and fans over the left").Walkers(x: 50f, after: 2f).LightHearts(x: 110f, after: 3f);
        stage.Bar(11).Wave("two walls sway together: go with them").Swaying(x: 90f).Swaying(x: 230f, after: 4f).LightHearts(x: 60f, after: 2f);
        stage.Bar(13).Wave("nests run down between").Nest(x: 160f).One(kHeart, x: 40f, after: 2f).One(kHeart, x: 280f, after: 4f);
        stage.Bar(15).Wave("a gunship over the walls").One(kGunship, x: 160f).Nest(x: 280f, after: 2f).LightHearts(x: 60f, after: 3f);
        stage.Bar(17).Wave("walkers at the wall").Walkers(x: 40f);
        Sparks(stage, "and sparks", x: 130f);
        stage.Bar(19).Wave("garlands where no wall is: breathe")
            .Mirror(static side => side.Garland(x: 100f, count: 10, width: 36f));

        Turn(stage, bar: 22, TrueChapter3Moods.Halo, Chapter3Views.Beside);
        stage.Cubes(static cubes => cubes.Offset(kAside, 0f).Over(8f * StageScore.kBar));
        stage.ScrollSpeed(2f, over: StageScore.kBar);
        stage.Wave("a street of rooms, and a nest in each")
            .Room(x: 80f).Nest(x: 80f, after: 1f)
            .Room(x: 240f, after: 6f).Nest(x: 240f, after: 7f).One(kHeart, x: 160f).LightHearts(x: 40f, after: 3f);
        stage.Bar(24).Wave("double rings down the street").One(kWeaver, x: 160f).LightHearts(x: 60f);
        stage.Bar(26).Wave("a wall sways across the street").Swaying(x: 160f).Mirror(static side => side.One(kHeart, x: 50f, after: 2f));
        stage.Bar(28).Wave("nests at both kerbs").Mirror(static side => side.Nest(x: 50f)).Bearer(x: 150f, after: 2f).LightHearts(x: 110f);
        stage.Bar(30).Wave("a gunship at each end").One(kGunship, x: 70f).One(kGunship, x: 250f, after: 4f);
        Sparks(stage.Bar(32), "sparks down the street", x: 100f);

        Turn(stage, bar: 34, TrueChapter3Moods.White, Chapter3Views.Through);
        stage.Cubes(static cubes => cubes.Offset(0f, 0f).Over(8f * StageScore.kBar));
        stage.Wave("walls sway against each other: pass where they part")
            .Mirror(static side => side.Swaying(x: 75f)).Nest(x: 160f, after: 2f);
        stage.Bar(36).Wave("hearts over the gap").Mirror(static side => side.One(kHeart, x: 110f)).LightHearts(x: 50f, after: 3f);
        stage.Bar(38).Wave("and once more, with nests on the outside")
            .Swaying(x: 160f).Mirror(static side => side.Nest(x: 40f, after: 1f)).Bearer(x: 150f, after: 2f);
        stage.Bar(40).Wave("the richest nests: worth a bomb").Mirror(static side => side.Nest(x: 100f)).Walkers(x: 40f, after: 3f);
        stage.Bar(43).Wave("they have closed the way: three walls sway as one, from edge to edge")
            .Swaying(x: 50f).Swaying(x: 155f).Mirrored(static side => side.One(
                GmEnemyType.kOJ01, x: 60f, kAbove, orders: GmEmySpec_OJ.Wall(BlockWall.kRing, turn: -kTurn, isLeftFirst: true)));
        stage.Bar(44).Wave("break in where their nests are, one after the other").Nest(x: 60f).Nest(x: 260f, after: 2f).Nest(x: 160f, after: 4f);
        stage.Bar(47).WaitUntilClear(atMost: 3f * StageScore.kBar);
        stage.CollectItems();
        stage.End();
    }

    private static EnemyWave Swaying(this EnemyWave wave, float x, float after = 0f) => wave.One(
        GmEnemyType.kOJ01, x, kAbove, after, GmEmySpec_OJ.Wall(BlockWall.kRing, turn: x > 160f ? -kTurn : kTurn, isLeftFirst: x > 160f));

    private static EnemyWave Room(this EnemyWave wave, float x, float after = 0f) =>
        wave.One(GmEnemyType.kOJ00, x, kAbove, after, GmEmySpec_OJ.Wall(BlockWall.kRoom, degrees: 180f));

    private static EnemyWave Nest(this EnemyWave wave, float x, float after = 0f) => wave.One(GmEnemyType.kH04, x, after: after);
}
