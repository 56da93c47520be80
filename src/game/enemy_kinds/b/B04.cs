using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_B;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Comes from the side. Each wing draws a slow spiral, then the nose fires as B02 does.</summary>
internal static class B04
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kB04] = Middle(Look.kB, life: 300, trueLife: 440).Drops(4, 3),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_B04 = new(
        SlideIn, GrowAndFollowShip, SetupNormal, FollowShip, FallApart, Explode);

    private static void SetupNormal(GmEnemy enemy)
    {
        Timeline timeline = Timeline.Of(enemy)
            .Wait(20f)
            .Fire(GmBlaType.kB04_00, muzzle: new Vector2(80f, 0f))
            .Fire(GmBlaType.kB04_00, muzzle: new Vector2(-80f, 0f))
            .Wait(60f);
        if (Difficulty >= ApDifficulty.kNormal) timeline = FireNose(timeline);
        FireNose(timeline.Wait(60f)).Wait(60f).Do(LeaveToSide).Run();
    }

    private static Timeline FireNose(Timeline timeline) => GmEmySpec_B.FireNose(timeline, GmBlaType.kB02_00);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Each wing draws a slow spiral. They open away from each other, and their shots wind.
        [GmBlaType.kB04_00] = s => s
            .Look(kCircle, kPurple)
            .Spiral(By(1, 1, 2, 2, 3), shots: By(8, 11, 14, 16, 16), turn: 17f, speed: "1.4 + 0.8 * $rank", wait: 7.5f, Aim(), Flights.Snake(60f, 60f)),
    };
}
