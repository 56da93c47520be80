/*
 * Defines the plain tower and lends its parts to OH01, which uses the same Tower kind and
 * SetupDead and adds a glow after SetupAppear. The lean is worked out once, on appearing. On death
 * the shots turn into items, and Explode follows.
 */
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>A tower that leans out to the side on which it stands.</summary>
internal static class OH00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kOH00] = Tower(life: 220, trueLife: 320),
    };

    public static EnemyKind Tower(int life, int trueLife) =>
        Middle(Look.kOH, life, trueLife).In(GmEmyDrawingPriority.kLowest).With(GmEmySpecFlag.kPlaceItemOnGround);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OH00 = new(
        SetupAppear, GrowIn, setup_dead: SetupDead, update_dead: Explode);

    public static void SetupAppear(GmEnemy enemy)
    {
        const int leanOfWidth = VclMath.kAngle45 / 2;
        enemy.Color = new Color4f(0.1f, 0.25f, 0.75f, 0.5f);
        enemy.SubColor = Color4f.White;
        enemy.SpreadColor = new Color4f(0.03070487f, 0.1253827f, 0.4339623f, 1f);
        float beside = enemy.GetGlobalPos2f().X - StgEnvironment.WorldCenterX;
        // The sign follows the side: left of the centre is negative. Half a world width to the
        // right gives a quarter of kAngle45, and the cast drops the fraction.
        enemy.Rotation = (int)(beside / StgEnvironment.WorldSizeW * leanOfWidth);
        SoftenForBeginners(enemy);
        Timeline.Of(enemy).FadeIn(0.5f, 0.5f, 5f).Run();
    }

    public static void SetupDead(GmEnemy enemy) => TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
}
