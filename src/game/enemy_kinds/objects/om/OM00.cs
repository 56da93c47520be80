/*
 * Completes the heavy mine with a life and a death of its own. SetupAppear sets the course that
 * SlowUnderFire follows at each update, and SetupDead decides whether the shots are cleared and
 * whether a ring is fired back. Both ask HasBomb, which reads the flag given when the mine was
 * created.
 */
using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_OM;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// A heavy mine that keeps its course. One with a bomb lasts twice as long; outside the chapters its death takes all shots, but
/// answers.
/// </summary>
internal static class OM00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kOM00] = HeavyMine(Look.kOM, life: 240, trueLife: 350).Drops(4, 2),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OM00 = new(
        SetupAppear, GrowIn, update_normal: SlowUnderFire, setup_dead: SetupDead, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetCourse(enemy, speed: 2f);
        Timeline.Of(enemy).FadeIn(1f, 0.5f, 20f).Run();
        // Must follow SetCourse, which sets up the life that is doubled here: a LifeMax of 240
        // becomes 480.
        if (HasBomb(enemy)) enemy.ReviveWithLife(enemy.LifeMax * 2f, enemy.LifeMax * 2f);
    }

    private static void SetupDead(GmEnemy enemy)
    {
        PlayQuantizedDestroyedLSe();
        if (!HasBomb(enemy) || GmMain.Instance.GetSpec().GameMode == ApGameMode.kChapter) return;
        // Comes before the ring below, so that the answer is not cleared along with the other
        // shots.
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
        // Y grows downward, so only a mine that dies high enough answers: at rank 0.5 the limit is
        // 280. It also bounds the field from below, which isInField leaves out.
        float lowestToAnswer = 180f + 200f * Rank;
        Vector2 pos = enemy.GetGlobalPos2f();
        bool isInField = pos.X >= 0f && pos.X <= StgEnvironment.WorldSizeW && pos.Y >= 0f;
        if (Difficulty < ApDifficulty.kNormal || !isInField || pos.Y > lowestToAnswer) return;
        // Grows with rank: at 0.5 it passes 20 and 2.5, at 0 it passes 8 and 1.5.
        FireAimedRing(enemy, (int)(Rank * 24f) + 8, 0, 2f * Rank + 1.5f, kTriangle, kPurple);
    }

    private static bool HasBomb(GmEnemy enemy) => (enemy.m_create_spec.m_flag & GmEmyCreateSpecFlag.kCreateBombItem) != 0;
}
