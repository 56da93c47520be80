using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_C;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>A red one that takes shape beside the ship and charges at it.</summary>
internal static class C06
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kC06] = Small(Look.kC, life: 8, trueLife: 12),
    };

    /// <summary>Its place counts from the ship. Where that is outside the field, it comes in on the other side.</summary>
    public static EnemyOrders Charge(bool hasTrail = false) => EnemyOrders.Values(0f, hasTrail ? 1f : 0f);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_C06 = new(
        SetupAppear, GrowIn, SetupNormal, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        Vector2 pos = StgKit.GetEnemyTargetUnhittingPos2f() + enemy.GetGlobalPos2f();
        PlaceAt(enemy, new Vector2(Wrap(pos.X, 30f, 290f), Wrap(pos.Y, 80f, 400f)));
        SetupRedLook(enemy);
        FaceTarget(enemy);
        TakeShape(enemy, Vec2f.New(0.45f));
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        Timeline timeline = Timeline.Of(enemy);
        if (Difficulty <= ApDifficulty.kNormal) timeline = timeline.Wait(30f - 20f * Rank);
        timeline.Do(Rush).Run();
    }

    private static void Rush(GmEnemy enemy) => ChargeAhead(enemy, 0.1f, GmBlaType.kC06_00);

    private static float Wrap(float value, float min, float max)
    {
        if (value < min) return max - (min - value);
        return value > max ? value - max + min : value;
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Sparks that fall off to both sides of its charge and come to rest: the lane itself stays free.
        [GmBlaType.kC06_00] = s => s
            .Look(kMini, kPurple)
            .Repeat(By(0, 0, 4, 7, 10), spark => spark
                .Wait(By(0f, 0f, 10f, 7f, 5f))
                .Fire(Ahead(90f), speed: "0.6 + 0.6 * $rank")
                .Fire(Ahead(-90f), speed: "0.6 + 0.6 * $rank")),
    };
}
