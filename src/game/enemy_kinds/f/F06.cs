/*
 * Clears the field as it enters, then fights with scripts that F04 and F05 define. It has no shot
 * table of its own, so a change to those scripts changes this fight as well.
 */
using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmySpec_F;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Sweeps the middle of the field clean as it comes. Then it fires what F04 and F05 do.</summary>
internal static class F06
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kF06] = Mothership(Look.kF, life: 1300, trueLife: 1900),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_F06 = new(
        SetupAppear, GrowIn, SetupNormal, FaceShip, SinkAsWreck, ExplodeLate);

    /// <summary>
    /// Takes the place of BeginEntry in the behaviour table, so it must call it itself. Enemies are
    /// destroyed only within 150 of the centre, while the shots are turned into items without that
    /// circle.
    /// </summary>
    private static void SetupAppear(GmEnemy enemy)
    {
        BeginEntry(enemy);
        GmWorld.Instance.CreateVfx(GmVfxType.kCircleReverseL, SysScreen.kGameWorldCenter);
        StgKit.DestroyEnemyAllInCircle(SysScreen.kGameWorldCenter, 150f);
        TurnShotsIntoItems(null, isAll: true, withFlash: true);
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        const GmBlaType sweep = GmBlaType.kF04_03;
        var nose = new Vector2(0f, -120f);
        // Both chest halves leave one muzzle together, where F05 fires them from opposite sides,
        // 60 apart.
        Enter(enemy)
            .Wait(20f).Fire(GmBlaType.kF05_01_0, muzzle: nose).Fire(GmBlaType.kF05_01_1, muzzle: nose)
            .Wait(120f).FireIf(Difficulty >= ApDifficulty.kNormal, GmBlaType.kF04_04, muzzle: new Vector2(0f, -90f))
            .Wait(120f).Fire(sweep, kEndless, kTopL)
            .Wait(120f).Fire(sweep, kEndless, kTopR)
            .Wait(700f).Do(Escape)
            .Run();
    }
}
