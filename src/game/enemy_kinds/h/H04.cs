/*
 * Runs a middle-sized carrier whose attack is the enemies it releases, not shots of its own.
 * SetupAppear marks it as part of the background, and UpdateNormal then calls LetGo in pairs at a
 * fixed interval while it is high enough on the field.
 */
using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmySpec_H;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Passes with the ground and lets go small ones to both sides until it is low.</summary>
internal static class H04
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kH04] = Middle(Look.kH, life: 240, trueLife: 360).Drops(4, 3),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_H04 = new(
        SetupAppear, GrowIn, null, UpdateNormal, FallApartWithAllShots, Explode);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.RotationVel = 48;
        enemy.Attr |= StgObject.Attribute.kBackGround;
        Timeline.Of(enemy).FadeIn(0.5f, 0.5f, 15f).Run();
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        const float lowest = 480f;
        const int pause = 21;
        // The height is tested first, so from y = 480 on nothing more is released, even when the
        // interval comes round.
        if (enemy.GetGlobalPos2f().Y >= lowest || !enemy.Behavior!.IsBetweenMultipleTime(pause)) return false;
        LetGo(enemy, 1f);
        LetGo(enemy, -1f);
        return false;
    }

    /// <summary>
    /// The side is 1 or -1 and mirrors both offset and speed: a carrier at x = 100 releases at 130
    /// and 70, moving apart at 2 each.
    /// </summary>
    private static void LetGo(GmEnemy enemy, float side)
    {
        GmEnemyType kind = Difficulty >= ApDifficulty.kHard ? GmEnemyType.kG01 : GmEnemyType.kG00;
        GmEnemy drone = Spawn(kind, enemy.GetGlobalPos2f() + new Vector2(30f * side, 0f));
        drone.Vel = new Vector2(2f * side, 0f);
        drone.Attr |= StgObject.Attribute.kBackGround;
    }
}
