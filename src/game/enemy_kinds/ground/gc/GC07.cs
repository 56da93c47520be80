using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GC;

namespace Quorvane.Game;

/// <summary>Swarms gather round it, hang in the air, and start together at the ship.</summary>
internal static class GC07
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGC07] = Reactor(life: 900, trueLife: 1300),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GC07 = new(
        Hide, WaitInGround, SetupNormal, Breathe, BreakDown, BurnOut);

    private static void SetupNormal(GmEnemy enemy)
    {
        Show(enemy);
        Timeline.Of(enemy)
            .Do(BreakGroundWithRing)
            .Fire(GmBlaType.kGC07_00, kEndless)
            .Fire(GmBlaType.kGC07_01, kEndless)
            .Wait(60f)
            .Do(BreakOutWithRing)
            .Run();
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Swarms gather round the reactor, hang, and start together at where the ship is then.
        [GmBlaType.kGC07_00] = s => s.Swarm(rings: By(2, 2, 3, 4, 5), shots: By(4, 5, 7, 9, 12)),

        // Slow shots all round keep it company.
        [GmBlaType.kGC07_01] = s => s
            .Look(kCircle, kPurple)
            .Ring(By(6, 8, 10, 14, 18), speed: "0.9 + 0.5 * $rank", Turned(0f))
            .Wait(By(120f, 100f, 80f, 62f, 50f)),
    };

    private static BulletScript Swarm(this BulletScript script, int rings, int shots)
    {
        const float every = 24f;
        script.Look(kTriangle, kMagenta);
        for (int i = 0; i < rings; i++)
        {
            float reach = By(1.6f, 1.8f, 2f, 2.2f, 2.4f) + 0.5f * i;
            script
                .Ring(shots, reach, Turned(180f * i / shots), Flights.Hover(brake: 50f, hang: 30f + every * (rings - i), "1.5 + 1.2 * $rank"))
                .Wait(every);
        }
        return script.Wait(By(190f, 170f, 150f, 130f, 110f));
    }
}
