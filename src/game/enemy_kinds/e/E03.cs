using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmySpec_E;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// An E02 that comes out of something else, and stays for one handful of feathers. It holds its fire when it is low on the
/// screen.
/// </summary>
internal static class E03
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kE03] = Middle(Look.kE, life: 180, trueLife: 260),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_E03 = new(
        SetupAppear, GrowIn, SetupNormal, E02.UpdateNormal, FallWithAllShots, ExplodeInSight);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        SpareShipBeside(enemy);
        DriftOut(enemy, 0.005f, 0.004f);
        Timeline.Of(enemy).FlashIn(0.2f, 0.75f, 5f).Run();
    }

    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy).Wait(60f).Do(Fire).Wait(100f).Do(Leave).Run();

    private static void Fire(GmEnemy enemy)
    {
        if (enemy.GetGlobalPos2f().Y <= kLowestToFire) enemy.RunBltEmitterBLA(GmBlaType.kE02_00, By(1, 1, 2, 3, 4), kBow);
    }

    private static void Leave(GmEnemy enemy) => DriftOut(enemy, 0.01f, -0.025f);
}
