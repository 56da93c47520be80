/*
 * Drops an enemy until it reaches the ship's height, stops it, turns it to the ship's side and
 * sends it off sideways. UpdateNormal watches the fall and then hands over to DashSideways by
 * swapping the behavior's update function; DashSideways waits for the turn, launches once and
 * unhooks itself. SetupDead may add an aimed shot when the enemy dies.
 */
using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_C;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// Drops to the height of the ship, turns red, and darts sideways. At high difficulties it answers with a last shot.
/// </summary>
internal static class C07
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kC07] = Small(Look.kC, life: 8, trueLife: 12),
    };

    /// <summary>Its last shot is quick: nearer than this nobody could see it in time.</summary>
    private const float kFairDistance = 170f;

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_C07 = new(
        SetupAppear, GrowIn, null, UpdateNormal, SetupDead, Burst);

    private static readonly GmEmyBehaviorUpdateFunc s_dashSideways = DashSideways;

    private static readonly GeCollisionData s_slimBody = new(GeCollisionType.kRect, new GeCollisionRect(16f, 16f, 0));

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.SetVelAndAcc(0f, 4f, 0f, 0.1f);
        enemy.Rotation = VclMath.kAngle180;
        enemy.BackGlowAlpha = 1f;
        Timeline.Of(enemy).Then(Condense(enemy, 0.4875f)).Run();
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        Vector2 pos = enemy.GetHittingCenter();
        Vector2 target = StgKit.GetEnemyTargetUnhittingPos2f();
        // Looks one step ahead so that the fall doesn't overshoot: at y 300 with speed 6, a target
        // at 305 already counts as reached.
        if (pos.Y + enemy.Vel.Y < target.Y) return false;

        ((GmEmyBehaviorSimple)enemy.Behavior!).SetUpdateFunction(s_dashSideways);
        enemy.SetVelAndAcc(Vec2f.Zero, Vec2f.Zero);
        enemy.Color = Color4f.Red;
        // Snaps down to the exact height. If the ship is already higher, the enemy stays where it
        // is instead of jumping back up.
        if (target.Y >= pos.Y) enemy.SetLocalPos2f(pos.X, target.Y);
        Timeline.Of(enemy).RotateTo(target.X < pos.X ? VclMath.kAngle270 : VclMath.kAngle90, By(10f, 10f, 14f, 18f, 24f)).Run();
        return false;
    }

    private static bool DashSideways(GmEnemy enemy, float elapsed)
    {
        if (!enemy.Behavior!.IsEndAction()) return false;
        // The side was chosen when the turn began and is read back from the rotation, so a ship
        // that crosses over meanwhile doesn't change it.
        float side = enemy.Rotation == VclMath.kAngle270 ? -1f : 1f;
        enemy.SetVelAndAcc(2.5f * side, 0f, By(0f, 0.1f, 0.2f, 0.2f, 0.18f) * side, 0f);
        enemy.HittingCol = s_slimBody;
        KeepHeading(enemy);
        return false;
    }

    private static void SetupDead(GmEnemy enemy)
    {
        Vector2 pos = enemy.GetGlobalPos2f();
        if (Difficulty < ApDifficulty.kHard || pos.X < 0f || pos.X > StgEnvironment.WorldSizeW) return;
        float reachUp = Difficulty == ApDifficulty.kHard ? 120f : 200f;
        Vector2 player = StgKit.GetPlayerPos2f();
        if (Vector2.Distance(player, pos) < kFairDistance) return;
        // Y grows downward, so this spares a ship too far above. For a death at y 300 on hard, a
        // ship at 180 is still fired at and one at 170 is not; above hard the limit is 100.
        if (player.Y >= pos.Y - reachUp) FireAimed(enemy, 4f + 3f * Rank, kEllipse, kPurple);
    }
}
