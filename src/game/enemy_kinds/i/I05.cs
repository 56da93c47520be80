/*
 * Runs a small blue enemy that crosses the field along a heading given when it is created, and
 * fires as it goes. Fly makes the order for that heading, and the kind table uses its default of
 * 180 for enemies without one. SetupAppear turns the heading into rotation and velocity,
 * SetupNormal plans one or two launches of the same script, and SetupDead turns shots into items.
 */
using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_I;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Blue. It flies straight across the field and fires at the ship as it goes.</summary>
internal static class I05
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kI05] = Small(Look.kI04, life: 8, trueLife: 12).Usually(Fly()),
    };

    /// <summary>Along a heading; 180 is down.</summary>
    public static EnemyOrders Fly(float heading = 180f) => EnemyOrders.Heading(heading);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_I05 = new(
        SetupAppear, GrowIn, SetupNormal, UpdateNormal, SetupDead, Burst);

    private static readonly Color4f kColor = new(0f, 0.5f, 1f, 1f);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        // Replaces the red that SetupLook has just set, so it has to follow that call.
        enemy.Color = kColor;
        // The heading is in degrees and is converted to the engine's angle unit here. The velocity
        // below is taken from the rotation, so this must be set first.
        enemy.Rotation = VclMath.Deg2Ang(enemy.m_create_spec.m_work0);
        enemy.Vel = StgObject.RotationToVec(enemy.Rotation, 8f);
        Timeline.Of(enemy).FadeIn(0.25f, 0.25f, 10f).Run();
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        Timeline timeline = Timeline.Of(enemy);
        // Below normal it waits 3 and fires once. Normal waits 3, fires, waits 15 and fires again.
        // From hard on the first launch comes at once and the second after 15.
        if (Difficulty < ApDifficulty.kHard) timeline = timeline.Wait(3f);
        timeline = timeline.Fire(GmBlaType.kI05_00);
        if (Difficulty >= ApDifficulty.kNormal) timeline = timeline.Wait(15f).Fire(GmBlaType.kI05_00);
        timeline.Run();
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        ParticleForBombEnemy(enemy, new Vector2(120f, 120f), false);
        return false;
    }

    /// <summary>
    /// Passes false for isAll in every game mode, unlike I01, which asks for all in challenge mode.
    /// </summary>
    private static void SetupDead(GmEnemy enemy) => TurnShotsIntoItems(enemy, isAll: false, withFlash: false);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        [GmBlaType.kI05_00] = s => s
            .Look(kEllipseThin, kMagenta)
            .Column(By(1, 2, 2, 3, 4), slowest: By(2f, 1.9f, 2.2f, 2.6f, 2.8f), fastest: By(2f, 2.3f, 2.7f, 3.6f, 4.2f)),
    };
}
