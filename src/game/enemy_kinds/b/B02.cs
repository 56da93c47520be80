using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_B;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Crosses the screen from the side. From its nose come two short lines of shots that meet where the ship was.</summary>
internal static class B02
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kB02] = Middle(Look.kB, life: 260, trueLife: 380).Drops(4, 3),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_B02 = new(
        SlideIn, GrowAndFollowShip, SetupNormal, FollowShip, FallApart, Explode);

    private static void SetupNormal(GmEnemy enemy)
    {
        Timeline timeline = FireNose(FireNose(Timeline.Of(enemy).Wait(20f)).Wait(60f));
        if (Difficulty >= ApDifficulty.kNormal) timeline = FireNose(timeline.Wait(60f));
        timeline.Wait(60f).Do(LeaveToSide).Run();
    }

    private static Timeline FireNose(Timeline timeline) => GmEmySpec_B.FireNose(timeline, GmBlaType.kB02_00);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Two short lines at once. They meet where the ship was.
        [GmBlaType.kB02_00] = s => s
            .Look(kEllipseThin, kMagenta)
            .Burst(By(1, 2, 4, 5, 7), speed: "2 + 1.6 * $rank", wait: 7f),
    };
}
