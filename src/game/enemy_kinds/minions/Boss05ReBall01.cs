/*
 * Holds a ball inside fixed bounds however it is carried: UpdateAppear and UpdateNormal both clamp
 * its position, and death and disappearance share Fall and Explode.
 */
using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmySpec_Boss05ReBall;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>A ball that the last boss carries about, but never out of the field.</summary>
internal static class Boss05ReBall01
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kBoss05ReBall01] = Small(Look.kBoss01Ball, life: 160, trueLife: 230).Drops(3, 2),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_Boss05ReBall01 = new(
        SetupAppear, UpdateAppear, null, UpdateNormal, Fall, Explode, Fall, Explode);

    /// <summary>
    /// The last two numbers are width and height, so x stays within 10 to 310 and y within 10 to
    /// 470.
    /// </summary>
    private static readonly Rect4f kBounds = new(10f, 10f, 300f, 460f);

    private static void SetupAppear(GmEnemy enemy)
    {
        enemy.BackGlowAngleVel = 307;
        Condense(enemy, 1.5f, 0.6f, 90f);
    }

    private static bool UpdateAppear(GmEnemy enemy, float elapsed)
    {
        // The bounds must hold while the ball still grows. The false returned here is dropped, so
        // GrowIn alone decides the result.
        UpdateNormal(enemy, elapsed);
        return GrowIn(enemy, elapsed);
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        enemy.SetLocalPos2f(Confine(enemy.GetLocalPos2f(), kBounds));
        return false;
    }
}
