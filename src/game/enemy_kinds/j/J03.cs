using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_J;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Opens fire from its nose while it still comes down. Then walls fall from both its sides, step by step.</summary>
internal static class J03
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kJ03] = Large(Look.kJ, life: 640, trueLife: 920),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_J03 = new(
        SetupAppear, GrowIn, SetupNormal, null, FallApartWithAllShots, Explode);

    public static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        SinkIn(enemy)
            .Meanwhile.Then(Timeline.Of(enemy).Wait(60f).Fire(GmBlaType.kJ03_00, muzzle: new Vector2(0f, -110f)))
            .Run();
    }

    private static void SetupNormal(GmEnemy enemy) => FireWalls(enemy).Wait(480f).Do(Rise).Run();

    public static Timeline FireWalls(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(30f)
        .Fire(GmBlaType.kJ03_01_0, muzzle: new Vector2(-30f, 50f))
        .Fire(GmBlaType.kJ03_01_1, muzzle: new Vector2(30f, 50f));

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // The nose speaks before the ship has arrived.
        [GmBlaType.kJ03_00] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(2, 2, 3, 4, 5), word => word
                .Fan(By(1, 2, 3, 3, 5), spread: By(0f, 14f, 26f, 26f, 44f), speed: By(1.6f, 1.8f, 2.2f, 2.6f, 3.2f))
                .Wait(By(40f, 34f, 26f, 20f, 16f))),

        // Walls from both sides, like stairs: each falls a step, waits, and goes on. Climb when they stand.
        [GmBlaType.kJ03_01_0] = s => Stairs(s, side: 1f),
        [GmBlaType.kJ03_01_1] = s => Stairs(s, side: -1f),
    };

    /// <summary>Half a field wide, with a door that wanders outward. The other side is half a step late.</summary>
    private static BulletScript Stairs(BulletScript script, float side)
    {
        int walls = By(3, 3, 4, 5, 6);
        int shots = By(3, 4, 5, 6, 7);
        float gap = 150f / shots;
        float fall = By(60f, 56f, 46f, 40f, 32f);
        Action<BulletScript> step = Flights.Steps(speed: By(1.3f, 1.4f, 1.7f, 2f, 2.5f), fall, stand: fall);
        script.Look(kRectangle, kPurple).Wait(side > 0f ? 0f : fall);
        for (int wall = 0; wall < walls; wall++)
        {
            for (int i = 0; i < shots; i++)
            {
                if (i != wall % shots) script.From(-side * (gap * i - 14f), 0f).Fire(At(kDown), 0f, step);
            }
            script.Wait(2f * fall);
        }
        return script;
    }
}
