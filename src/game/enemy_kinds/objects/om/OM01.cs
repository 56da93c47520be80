using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_OM;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>A smaller heavy mine, as fast as it is told. From hard on it answers with a shot or two at the ship.</summary>
internal static class OM01
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kOM01] = HeavyMine(Look.kOM01, life: 110, trueLife: 160).Drops(3),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OM01 = new(
        SetupAppear, GrowIn, update_normal: SlowUnderFire, setup_dead: SetupDead, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetCourse(enemy, enemy.m_create_spec.m_work1);
        Timeline.Of(enemy).FadeIn(0.6f, 0.35f, 60f).Run();
    }

    private static void SetupDead(GmEnemy enemy)
    {
        const float lowestToAnswer = 320f;
        PlayQuantizedDestroyedLSe();
        if (Difficulty < ApDifficulty.kHard || enemy.GetGlobalPos2f().Y > lowestToAnswer || !MayAnswer(enemy)) return;
        float speed = 3f * Rank + 3f; // as fast as it can still be seen
        FireAimed(enemy, speed, kTriangle, kPurple);
        if (Difficulty >= ApDifficulty.kVeryHard) FireAimed(enemy, speed + 0.5f, kTriangle, kPurple);
    }
}
