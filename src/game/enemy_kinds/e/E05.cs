/*
 * Runs an enemy that comes back by spawning a fresh copy of itself from its death setup. The
 * behaviour table pairs a setup with an update for appearing, fighting and dying. Two numbers in
 * the create spec's work fields link one life to the next: how often it has returned, and whether
 * it still owes a bomb item. SetupDead hands both to the copy, and the other steps read them to
 * choose fade, fall and ending.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_E;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// Fires triangles with one open corner, and returns twice from its own wreck. A bomb, a special or the third blow ends it
/// for good.
/// </summary>
internal static class E05
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kE05] = Middle(Look.kE05, life: 90, trueLife: 135),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_E05 = new(
        SetupAppear, GrowIn, SetupNormal, UpdateNormal, SetupDead, UpdateDead);

    private const float kLastReturn = 2f;

    /// <summary>
    /// 0 in the first life, then 1 and 2; at kLastReturn the chain stops. It returns a ref, so a
    /// write goes straight into the enemy's create spec.
    /// </summary>
    private static ref float Returns(GmEnemy enemy) => ref enemy.m_create_spec.m_work.m_f0;

    private static ref float CarriesBomb(GmEnemy enemy) => ref enemy.m_create_spec.m_work.m_f1;

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        SpareShipBeside(enemy);
        enemy.BackGlowAlpha = 0.1f;
        enemy.SetVelAndAcc(0f, 1f, 0f, 0.005f);
        // The debt moves from the flag into the work field, which SetupDead passes on, so the item
        // drops only at the final end.
        if ((enemy.m_create_spec.m_flag & GmEmyCreateSpecFlag.kCreateBombItem) != 0)
        {
            enemy.m_create_spec.m_flag &= ~GmEmyCreateSpecFlag.kCreateBombItem; // else it would drop one each time
            CarriesBomb(enemy) = 1f;
        }
        bool isBack = Returns(enemy) > 0f;
        Timeline.Of(enemy).FadeIn(isBack ? 0.3f : 0.1f, 0.45f, isBack ? 15f : 60f).Run();
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        enemy.BackGlowAlpha = kGlow;
        Timeline timeline = Timeline.Of(enemy);
        if (Difficulty < ApDifficulty.kNormal) timeline = timeline.Wait(30f);
        // The repeat is endless, so UpdateNormal has to remove the emitter once the enemy is below
        // kLowestToFire.
        timeline.Fire(GmBlaType.kE05_00, BulletEmitterBLA.kEndless, kBow).Run();
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        EndSparing(enemy);
        // Setting the pause flag inside also keeps this block from running again while the flag
        // stays set.
        if (!enemy.PauseBltEmitter && enemy.GetGlobalPos2f().Y > kLowestToFire)
        {
            enemy.PauseBltEmitter = true;
            enemy.RemoveBltEmitterAll();
            enemy.Acc = new Vector2(0f, Returns(enemy) > 0f ? 0.02f : 0.1f); // what rises right before the ship gives it time
        }
        if (CarriesBomb(enemy) != 0f) ParticleForBombEnemy(enemy, new Vector2(200f, 200f), flag: true);
        return false;
    }

    private static void SetupDead(GmEnemy enemy)
    {
        if (IsEndedForGood(enemy))
        {
            FallWithAllShots(enemy);
            if (CarriesBomb(enemy) != 0f) enemy.CreateBombItem();
            return;
        }
        CmnSound.PlaySe(CmnSeType.kEnemyDestroyedH);
        TurnShotsIntoItems(enemy, isAll: false, withFlash: false);
        float returns = Returns(enemy) + 1f;
        // The argument order must match the fields that Returns and CarriesBomb read.
        var order = new GmEnemyCreateSpecWork(returns, CarriesBomb(enemy));
        // The first return (1 < 2) gets a score rate of 1.5, the second 5.
        Spawn(GmEnemyType.kE05, enemy.GetGlobalPos2f(), order).ScoreRankRate = returns < kLastReturn ? 1.5f : 5f;
    }

    /// <summary>
    /// The last wreck falls, so it may also end by dropping out of sight; earlier ones burst.
    /// </summary>
    private static bool UpdateDead(GmEnemy enemy, float elapsed) =>
        Returns(enemy) >= kLastReturn ? ExplodeInSight(enemy, elapsed) : Burst(enemy, elapsed);

    /// <summary>
    /// One true test is enough: even at a count of 0, nothing is spawned and a carried bomb item
    /// drops at once.
    /// </summary>
    private static bool IsEndedForGood(GmEnemy enemy) =>
        Returns(enemy) >= kLastReturn || enemy.IsKilledByBomb || enemy.IsAttackedByBonus() ||
        GmWorld.Instance.Player.IsSpHyper() || GmWorld.Instance.IsTheWorld();

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Triangles with one open corner, and that one comes to the ship.
        [GmBlaType.kE05_00] = s => s
            .Look(kCircle, kPurple)
            .Polygon(3, By(4, 5, 7, 8, 10), speed: By(2f, 2.2f, 2.7f, 3.2f, 4f), Aim(), open: By(1, 1, 2, 2, 2))
            .Wait(By(70f, 60f, 44f, 36f, 28f)),
    };
}
