/*
 * Scores a level in which battleships pass at the edges and the small waves fill the water that is
 * left. Settings gives the look, and Play has three sections: a ship on the left, one on the
 * right, then two that pass each other. Turn leads into the second and third. Harvest, Guard and
 * Turners build waves that come back in each section, and their x is chosen to suit the ship that
 * is passing. A wave without a Bar joins the one before it.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.Chapter3Waves;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>Battleships pass on both sides, and the ship flies between the broadsides: between two volleys, or where a gun is gone.</summary>
internal static class Stage307
{
    /// <summary>
    /// Negative y lies above the field, so a ship placed here comes in from ahead.
    /// </summary>
    private const float kBowAhead = -200f; // the bow shows first
    /// <summary>
    /// Used with heading 0, which points up, for the one ship that overtakes from behind.
    /// </summary>
    private const float kAstern = 700f; // all of the hull is below the field
    private const float kPassing = 0.8f;
    /// <summary>
    /// Mirrors kStarboard about the middle line, as 45 + 275 = 320. Move both together to keep the
    /// fleets even.
    /// </summary>
    private const float kPort = 45f;
    private const float kStarboard = 275f;

    [LevelScript(Chapter3Levels.kFolder + "stage307_0")]
    public static void Settings(StageScore stage) => Chapter3Moods.Indigo.Write(stage.Settings());

    [LevelScript(Chapter3Levels.kFolder + "stage307_1")]
    public static void Play(StageScore stage)
    {
        stage.ScrollSpeed(1.5f);
        stage.Bar(1).Banner();
        Pilots(stage, "pilots of the first ship", x: 260f);
        // Given no orders, so it sails by its type's own defaults; Sail is used only for the pair
        // at bar 36.
        stage.Bar(2).Wave("a battleship far left: pass between two volleys").One(GmEnemyType.kGD00, kPort, kBowAhead);
        Drones(stage.Bar(3), "its drones: every one of them counts", x: 120f);
        Fans(stage.Bar(5), "fans beside the hull", x: 230f);
        Turners(stage.Bar(6), "they turn back in the middle", x: 200f);
        // Shares bar 6 with the turners. Below normal Guard adds no enemy, so the turners come
        // alone.
        Guard(stage, "and a gunship guards the free side", x: 240f);
        Drones(stage.Bar(7), "more drones along the hull", x: 140f);
        Harvest(stage.Bar(8), "a heart beside the hull: a harvest", x: 200f);
        Fans(stage.Bar(9), "somebody fans from the free side", x: 260f);
        Rails(stage.Bar(10), "patrols in the open water: shoot from between their rails", x: 230f);
        Drones(stage.Bar(11), "the last of this ship", x: 100f);

        Pilots(stage.Bar(13), "pilots fly before the next ship", x: 120f);
        Turn(stage, bar: 14, Chapter3Moods.Rose, Chapter3Views.Beside);
        // The ship is now on the right, so the waves from here to bar 24 are given an x of 150 or
        // less.
        stage.Wave("the other ship, from the right").One(GmEnemyType.kGD00, kStarboard, kBowAhead);
        Drones(stage.Bar(15), "its drones", x: 150f);
        Fans(stage.Bar(17), "fans on the free side", x: 50f);
        Turners(stage.Bar(18), "and those that turn back", x: 100f);
        Guard(stage, "a gunship again", x: 80f);
        Drones(stage.Bar(19), "more of them", x: 110f);
        // Harvest's row always spans x = 40 to 280; only the heart and the red one follow this x.
        // Its counts don't rise with difficulty as others here do: the third of the five, 6, is
        // the largest.
        Harvest(stage.Bar(20), "a heart on the free side", x: 150f);
        stage.Bar(22).Wave("a cage between the fleets: it is calm inside").One(GmEnemyType.kH02, x: 130f, y: -100f);
        Drones(stage.Bar(23), "the last of that ship", x: 140f);
        stage.Bar(24).Wave("double rings over the free water").One(kWeaver, x: 60f);
        stage.Bar(27).Wave("garlands between two fleets: breathe")
            .Mirror(side => side.Garland(x: 110f, count: 10, width: 30f));

        Pilots(stage.Bar(28), "pilots of two ships", x: 190f);
        Turn(stage, bar: 29, Chapter3Moods.Deep, Chapter3Views.Along);
        Rails(stage, "patrols run ahead of both", x: 130f);
        Drones(stage.Bar(30), "all drones start", x: 130f);
        Harvest(stage.Bar(31), "a heart on open water", x: 160f);
        stage.Bar(34).Wave("a wheel of light rolls over it").One(kLightWheel, x: 120f, y: -60f);
        // Both ships stand 10 further out than before, at 35 and 285, which widens the way between
        // them from 230 to 250. They start 900 apart and sail at the same speed toward each other,
        // so they draw level halfway, at y = 250.
        stage.Bar(36).Wave("two ships pass each other, one from ahead and one from astern: the way leads between them")
            .One(GmEnemyType.kGD00, kPort - 10f, kBowAhead, orders: GmEmySpec_GD.Sail(speed: kPassing))
            .One(GmEnemyType.kGD00, kStarboard + 10f, kAstern, orders: GmEmySpec_GD.Sail(heading: 0f, speed: kPassing));
        Drones(stage.Bar(37), "everything that flies: worth a bomb", x: 140f);
        Fans(stage.Bar(38), "fans ahead", x: 150f);
        Turners(stage.Bar(39), "they turn back between the ships", x: 140f);
        Drones(stage.Bar(40), "drones along both hulls: take the line between the guns", x: 110f);
        // With x = 160 both ends of Guard's row fall together, so its rockets come down one column
        // in the middle.
        Guard(stage.Bar(41), "one who stands in the way between them", x: 160f);
        Fans(stage.Bar(42), "fans between the sterns", x: 150f);
        // The same bar as the fans above, so both waves start together.
        Drones(stage.Bar(42), "the last drones follow their ships", x: 90f);
        // Three bars at most, so a hull that is still passing can't keep the level from ending.
        stage.Bar(44).WaitUntilClear(atMost: 3f * StageScore.kBar);
        stage.CollectItems();
        stage.End();
    }

    /// <summary>
    /// All that the small ones fire comes to the ship: lead it to one side with little steps, or stand behind a barrier. A heart
    /// beats beside them, and a red one hangs among them that ends it all.
    /// </summary>
    private static void Harvest(StageScore stage, string idea, float x) => stage.Wave(idea)
        .Row(GmEnemyType.kA05, (40f, 60f), (280f, 90f), count: By(2, 2, 6, 3, 2), everyBeats: 0.5f)
        .One(kHeart, x)
        .One(kRedOne, x, after: 6f);

    /// <summary>From normal on open water is no rest.</summary>
    private static void Guard(StageScore stage, string idea, float x) => stage.Wave(idea)
        .From(ApDifficulty.kNormal, more => more.One(kGunship, x, after: 2f).Row(GmEnemyType.kI00, (x, -40f), (160f, -40f), count: 3, everyBeats: 2f, after: 4f));

    /// <summary>
    /// The row spans 40 to the right of x. At half a beat apart the largest count, 10, takes 4.5
    /// beats from first to last, the smallest, 3, just one.
    /// </summary>
    private static void Turners(StageScore stage, string idea, float x) => stage.Wave(idea)
        .Row(GmEnemyType.kI04, (x, -40f), (x + 40f, -40f), count: By(3, 4, 6, 8, 10), everyBeats: 0.5f);
}
