/*
 * Runs a small enemy that flies a weave and never shoots. SetupAppear prepares the movement that
 * both updates then advance, so it must run first. UpdateAppear lasts until GrowIn reports true,
 * UpdateNormal never ends its own state, and Burst handles death.
 */
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmySpec_G;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>The smallest of all. It comes in streams, straight or weaving, and never fires.</summary>
internal static class G00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kG00] = Small(Look.kG, life: 4, trueLife: 6).Usually(Fly()),
    };

    /// <summary>Along a heading (180 is down), straight or weaving, perhaps on the ground that passes.</summary>
    public static EnemyOrders Fly(
        float heading = 180f, float speed = 2.5f, float amplitude = 0f, float rate = 1000f, bool isOnGround = false) =>
        EnemyOrders.Weave(heading, speed, amplitude, rate).And(isOnGround ? 1f : 0f);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_G00 = new(
        SetupAppear, UpdateAppear, null, UpdateNormal, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupSinMove(enemy);
        SetupLook(enemy);
        SpareShipBeside(enemy);
        Timeline.Of(enemy).FlashIn(0.55f, 0.4f, 5f).Run();
    }

    public static bool UpdateAppear(GmEnemy enemy, float elapsed)
    {
        // Tested before this frame's move, and not at time zero. Nothing records the call, so
        // LetGo must bear being called again on later frames.
        if (enemy.Behavior!.StateTime > 0f && IsSeen(enemy)) LetGo(enemy);
        // The frame that ends the growth returns before the move.
        if (GrowIn(enemy, elapsed)) return true;
        UpdateSinMove(enemy, elapsed);
        return false;
    }

    public static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        // Counted in StateTime: from 180 on LetGo is called even if the enemy has never been seen.
        const float longestWay = 180f;
        UpdateSinMove(enemy, elapsed);
        if (enemy.Behavior!.StateTime >= longestWay || IsSeen(enemy)) LetGo(enemy);
        return false;
    }

    private static bool IsSeen(GmEnemy enemy) => !GmWorldDefinition.IsOutOfWorldRange(StgEnvironment.WorldSize, enemy.Rect);
}
