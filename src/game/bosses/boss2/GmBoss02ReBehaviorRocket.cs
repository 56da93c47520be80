using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Game;

/// <summary>A rocket. From hard on its wreck bursts into a ring, unless it is low or near the player's ship.</summary>
public sealed class GmBoss02ReBehaviorRocket(StgObject obj) : GmBoss02ReBehaviorParts(obj)
{
    private const float kLowestToAnswer = 280f;
    private const float kLeastDistance = 100f;

    protected override bool UpdateDead(float elapsed)
    {
        if (IsBetweenTime(DeadExplosionTime2) && MayAnswer()) Answer();
        return base.UpdateDead(elapsed);
    }

    private bool MayAnswer() => Difficulty >= ApDifficulty.kHard && m_enemy!.GetGlobalPos2f().Y <= kLowestToAnswer &&
        !EnemyWords.IsShipWithin(m_enemy, kLeastDistance);

    private void Answer() => EnemyWords.FireRing(
        m_enemy!, (int)(32f * EnemyWords.Rank) + 16, 0, 1.5f, GmEmyBltAppearanceType.kTriangle, GmEmyBltColorType.kPurple);
}
