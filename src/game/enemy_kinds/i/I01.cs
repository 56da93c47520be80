using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_I;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Dives like I00, swerves to the middle and breaks back to the side on which it is by then.</summary>
internal static class I01
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kI01] = Small(Look.kI, life: 28, trueLife: 28).Drops(3, 1).Sounds(CmnSeType.kNone),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_I01 = new(
        Dive, GrowIn, SetupNormal, FaceShip, SetupDead, ExplodeSoon);

    private static void SetupNormal(GmEnemy enemy)
    {
        enemy.Acc = new Vector2(0.3f * Side(enemy), 0f);
        Timeline.Of(enemy).Fire(GmBlaType.kI01_00, muzzle: kNose).Wait(25f).Do(BreakBack).Run();
    }

    private static void BreakBack(GmEnemy enemy) => enemy.Acc = new Vector2(-0.4f * Side(enemy), 0f);

    private static void SetupDead(GmEnemy enemy)
    {
        FallAside(enemy, 8, 0.005f, 0.007f);
        TurnShotsIntoItems(enemy, isAll: GmMain.Instance.GetSpec().GameMode == ApGameMode.kChallenge, withFlash: false);
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // To both sides of a ship that stands still.
        [GmBlaType.kI01_00] = s => s
            .Look(kEllipseThin, kMagenta)
            .Pincer(By(1, 1, 2, 3, 4), gap: By(28f, 26f, 22f, 20f, 16f), step: 9f, speed: "2.2 + 1.8 * $rank"),
    };
}
