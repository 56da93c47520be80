/*
 * Keeps one slow downward velocity from its appearance on, while a timeline alternates between
 * column shots from the wings and stacks of darts. FireWings and ReleaseDarts run as timeline
 * actions, so they read the difficulty and the enemy's position at the moment they fire. It has no
 * update function in the normal phase and so does not turn to the ship.
 */
using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_B;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Sinks slowly and builds a fence of falling columns. Between its posts a stack of darts comes down, twice.</summary>
internal static class B06
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kB06] = Large(Look.kB, life: 560, trueLife: 700),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_B06 = new(
        SetupAppear, GrowIn, SetupNormal, null, FallApart, Explode);

    /// <summary>
    /// Headings in degrees, 180 being down: 20 apart and up to 40 to either side.
    /// </summary>
    private static readonly float[] kFiveDarts = [140f, 160f, 180f, 200f, 220f];

    private static void SetupAppear(GmEnemy enemy)
    {
        enemy.SetupLifeInChapter();
        SetupLook(enemy);
        // Nothing else here changes this velocity; it carries on through both attacks until
        // SpeedDown adds its acceleration.
        enemy.Vel = new Vector2(0f, 0.5f);
        Timeline.Of(enemy)
            .FadeIn(0.65f, 0.55f, 60f).Meanwhile.MoveBy(0f, 50f, 60f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    /// <summary>
    /// Each stack is five releases, 4 frames apart. With the five headings of kFiveDarts that makes
    /// 25 darts, with the six of kNarrowFan 30. As the enemy sinks meanwhile, each release starts a
    /// little lower than the last.
    /// </summary>
    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(20f)
        .Do(FireWings)
        .Wait(60f)
        .Repeat(5, Timeline.Of(enemy).Do(ReleaseDarts).Wait(4f))
        .Wait(60f)
        .Do(FireWings)
        .Wait(60f)
        .Repeat(5, Timeline.Of(enemy).Do(ReleaseDarts).Wait(4f))
        .Wait(120f)
        .Do(SpeedDown)
        .Run();

    private static void FireWings(GmEnemy enemy)
    {
        FireFromBothSides(110f, 5f);
        // The inner pair, further up on the body, joins from kNormal on: two muzzles become four,
        // at x = -110, -31, 31 and 110.
        if (Difficulty >= ApDifficulty.kNormal) FireFromBothSides(31f, -80f);

        void FireFromBothSides(float x, float y)
        {
            enemy.RunBltEmitterBLA(GmBlaType.kB06_00, 1, new Vector2(x, y));
            enemy.RunBltEmitterBLA(GmBlaType.kB06_00, 1, new Vector2(-x, y));
        }
    }

    /// <summary>
    /// Narrow fan only above kNormal; kNormal itself still gets the wide one.
    /// </summary>
    private static void ReleaseDarts(GmEnemy enemy) =>
        GmEmySpec_B.ReleaseDarts(enemy, Difficulty > ApDifficulty.kNormal ? kNarrowFan : kFiveDarts);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Columns that fall straight and stretch: up to four muzzles make a fence. Between its posts the darts come.
        [GmBlaType.kB06_00] = s => s
            .Look(kEllipse, kBlackRed)
            .Repeat(By(1, 2, 2, 3, 4), post => post
                .Column(By(2, 3, 4, 5, 6), slowest: By(1.6f, 1.8f, 2.2f, 2.7f, 3.2f), fastest: By(1.8f, 2f, 2.5f, 3f, 3.6f), Turned(0f), pause: 6f)
                .Wait(By(30f, 24f, 20f, 16f, 14f))),
    };
}
