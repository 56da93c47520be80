/*
 * Lets a tire break off and roll away, firing as it goes when the mode allows it. Both ways of
 * ending, dead and disappearing, do the same: a fan at the start and a ring at the second
 * explosion time. MayFire guards both shots.
 */
using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Game;

/// <summary>
/// A tire of the land fortress: it comes off and rolls down the field. Outside the chapters it fires as it breaks and, from
/// normal on, once more as it bursts.
/// </summary>
public sealed class GmBoss04ReBehaviorTire(StgObject obj) : GmBossFallingPartsBehavior(obj)
{
    private const int kRoll = -568;
    private const float kFallSpeed = 0.5f;
    private const float kFallAcc = 0.007f;
    private const float kLowestShot = 430f;
    private const float kLeastDistance = 100f;

    protected override void SetupDead()
    {
        base.SetupDead();
        FireBreaking();
    }

    protected override void SetupDisappear()
    {
        base.SetupDisappear();
        FireBreaking();
    }

    protected override bool UpdateDead(float elapsed)
    {
        FireBursting(DeadExplosionTime2);
        return base.UpdateDead(elapsed);
    }

    protected override bool UpdateDisappear(float elapsed)
    {
        FireBursting(DisappearExplosionTime2);
        return base.UpdateDisappear(elapsed);
    }

    protected override void SetupFall()
    {
        GmEnemy tire = m_enemy!;
        // The tire leaves the fortress first, so that the fall set below is its own and no longer
        // follows the hull.
        EnemyWords.LeaveCarrier(tire);
        tire.DrawingPriority = GmEmyDrawingPriority.kHighest;
        tire.SetVelAndAcc(0f, kFallSpeed, 0f, kFallAcc);
        // The side decides the sign, so left and right tires roll in opposite directions.
        tire.RotationVel = (int)(kRoll * EnemyWords.Side(tire));
    }

    private void FireBreaking()
    {
        const int spacing = 2048;
        if (!MayFire()) return;
        // Five shots whose speed grows with the rank: 2 at rank 0, 4 at rank 0.5.
        EnemyWords.FireAimedFan(
            m_enemy!, 5, spacing, 2f + 4f * EnemyWords.Rank, GmEmyBltAppearanceType.kTriangle, GmEmyBltColorType.kPurple);
    }

    private void FireBursting(float time)
    {
        // IsBetweenTime picks the moment out of the running updates; without it the ring would be
        // fired again on every one.
        if (Difficulty < ApDifficulty.kNormal || !IsBetweenTime(time) || !MayFire()) return;
        // Rank 0 gives 16 shots and rank 0.5 gives 24; the cast drops any fraction.
        int shots = (int)(16f + 16f * EnemyWords.Rank);
        EnemyWords.FireRing(m_enemy!, shots, 0, 1f, GmEmyBltAppearanceType.kMini, GmEmyBltColorType.kPurple);
    }

    /// <summary>Neither from the lower edge nor point-blank.</summary>
    private bool MayFire() =>
        GmMain.Instance.GetSpec().GameMode != ApGameMode.kChapter &&
        m_enemy!.GetGlobalPos2f().Y <= kLowestShot && !EnemyWords.IsShipWithin(m_enemy, kLeastDistance);
}
