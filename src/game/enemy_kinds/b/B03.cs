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

/// <summary>The street lamp. It comes down like the great gunship, and flowers of shots pulse from its wing tips.</summary>
internal static class B03
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kB03] = Large(Look.kB, life: 520, trueLife: 580),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_B03 = new(
        B00.SetupAppear, GrowIn, SetupNormal, FaceShip, FallApart, Explode);

    private static void SetupNormal(GmEnemy enemy)
    {
        Timeline timeline = FireWings(Timeline.Of(enemy).Wait(20f)).Wait(220f - 120f * Rank).Do(SinkOn);
        if (Difficulty >= ApDifficulty.kNormal) timeline = FireWings(timeline);
        timeline.Wait(150f).Do(SpeedDown).Run();
    }

    private static Timeline FireWings(Timeline timeline)
    {
        timeline = timeline
            .Fire(GmBlaType.kB03_00, kCircle, kMagenta, muzzle: new Vector2(60f, 10f))
            .Fire(GmBlaType.kB03_00, kCircle, kMagenta, muzzle: new Vector2(-60f, 10f));
        return Difficulty >= ApDifficulty.kNormal ? timeline.Fire(GmBlaType.kB03_00, kTriangle, kMagenta) : timeline;
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        /// A pulse of small flowers. The enemy dresses the shots: round ones from the wings, sharp ones from the middle.
        [GmBlaType.kB03_00] = s => s
            .Repeat(By(2, 2, 3, 4, 5), flower => flower
                .Ring(By(5, 7, 10, 12, 14), speed: "1.2 + 0.7 * $rank", Aim())
                .Wait(By(44f, 36f, 28f, 24f, 20f))),
    };
}
