using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GC;

namespace Quorvane.Game;

/// <summary>The small reactor: a dense wheel of slow arms, with others turning against it.</summary>
internal static class GC08
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGC08] = Reactor(life: 450, trueLife: 650),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GC08 = new(
        SetupAppear, WaitInGround, SetupNormal, Breathe, BreakDown, BurnOut);

    private static void SetupAppear(GmEnemy enemy)
    {
        Hide(enemy);
        SetSize(enemy, 0.5f);
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        Show(enemy);
        Timeline.Of(enemy)
            .Do(BreakGroundWithRing)
            .Fire(GmBlaType.kGC08_00, kEndless)
            .Fire(GmBlaType.kGC08_01, kEndless)
            .Fire(GmBlaType.kGC08_02, kEndless)
            .Wait(60f)
            .Do(BreakOutWithRing)
            .Run();
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A small dense wheel: arms one way,
        [GmBlaType.kGC08_00] = s => s
            .Look(kCircle, kPurple)
            .Arms(3, shots: By(14, 16, 20, 24, 30), speed: "1 + 0.6 * $rank", wait: By(20f, 15f, 10f, 7f, 5f)),

        // others against it,
        [GmBlaType.kGC08_01] = s => s
            .Look(kCircle, kPurple)
            .Spiral(By(0, 2, 3, 3, 3), shots: 20, turn: -18f, speed: "1 + 0.6 * $rank", wait: By(20f, 20f, 14f, 10f, 8f), Turned(60f)),

        // and a shot at the ship between the spokes.
        [GmBlaType.kGC08_02] = s => s
            .Look(kEllipse, kMagenta)
            .Wait(By(140f, 120f, 96f, 76f, 60f))
            .Column(By(1, 1, 2, 3, 4), slowest: By(1.5f, 1.7f, 2f, 2.2f, 2.5f), fastest: By(1.5f, 1.7f, 2.4f, 2.9f, 3.6f)),
    };
}
