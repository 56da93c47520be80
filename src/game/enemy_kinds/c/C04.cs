/*
 * Moves an enemy down in two eased steps, then lets it accelerate off downward, with shots timed
 * along the way. SetupAppear makes the first step; SetupNormal lays out everything after it on one
 * timeline. UpdateNormal turns the enemy toward its target meanwhile, and since shots leave along
 * its current rotation, that turning is what aims them.
 */
using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_C;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>A red one. It drops in by two steps, shoots straight ahead after each, and falls away.</summary>
internal static class C04
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kC04] = Small(Look.kC, life: 14, trueLife: 20).Drops(2),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_C04 = new(
        SetupAppear, GrowIn, SetupNormal, UpdateNormal, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupRedLook(enemy);
        FaceTarget(enemy);
        enemy.Vel = new Vector2(0f, 1f);
        Timeline.Of(enemy)
            .FlashIn(0.75f, 0.45f, 15f).Meanwhile.MoveBy(0f, 150f, 15f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    /// <summary>
    /// From normal on it fires at about frames 0, 50 and 90, and starts to fall at 80. Below normal
    /// only the shot at 50 remains, because that one has no condition.
    /// </summary>
    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy)
        .DoIf(Difficulty >= ApDifficulty.kNormal, FireFirst)
        .MoveBy(0f, 170f, 50f, VclActionTimingMode.kEaseInEaseOut)
        .Meanwhile.Then(Timeline.Of(enemy).Wait(50f).Do(Fire))
        .Wait(30f)
        .Do(FallAway)
        .Wait(10f)
        .DoIf(Difficulty >= ApDifficulty.kNormal, Fire)
        .Run();

    private static bool UpdateNormal(GmEnemy enemy, float elapsed) => LookAtTarget(enemy, elapsed, rate: 0.5f);

    private static void FireFirst(GmEnemy enemy) => FireAhead(enemy, isDouble: Difficulty >= ApDifficulty.kHard);

    /// <summary>
    /// The later shots double one difficulty later than the first, so on hard only the opening one
    /// is a pair.
    /// </summary>
    private static void Fire(GmEnemy enemy) => FireAhead(enemy, isDouble: Difficulty >= ApDifficulty.kVeryHard);

    private static void FireAhead(GmEnemy enemy, bool isDouble)
    {
        // At rank 0.4 the shots have speeds 4 and 3, so a pair draws apart in flight.
        FireOne(2f + 5f * Rank);
        if (isDouble) FireOne(1f + 5f * Rank);

        void FireOne(float speed) => FireFan(enemy, 1, enemy.Rotation, 0, speed, isAimed: false, kEllipse, kMagenta);
    }

    private static void FallAway(GmEnemy enemy) => enemy.Acc = new Vector2(0f, 0.2f);
}
