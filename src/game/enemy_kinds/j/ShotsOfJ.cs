using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>What the frigates fire.</summary>
internal static class ShotsOfJ
{
    private const float kDown = 180f;

    private static readonly BulletScriptTable s_scripts = new()
    {
        /// Two rails straight down. Between them it is quiet, beside them too.
        [GmBlaType.kJ00_00] = s => s
            .Look(kRectangle, kPurple)
            .Burst(By(5, 6, 9, 12, 16), speed: By(1.5f, 1.6f, 2f, 2.4f, 3f), wait: By(12f, 11f, 8f, 6f, 5f), At(kDown))
            .Wait(By(40f, 36f, 30f, 24f, 16f)),

        /// Two sweeps from both sides. They cross below the ship: wait outside, then slip through behind them.
        [GmBlaType.kJ00_01] = s => CrossingSweep(s, side: 1f),
        [GmBlaType.kJ00_02] = s => CrossingSweep(s, side: -1f),

        /// A slow pulse.
        [GmBlaType.kJ01_00] = s => s
            .Look(kCircle, kPurple)
            .Repeat(2f, pulse => pulse
                .Rings(By(1, 1, 2, 2, 3), By(7, 10, 12, 13, 14), slowest: By(0.9f, 1f, 1.1f, 1.2f, 1.5f), fastest: By(0.9f, 1f, 1.4f, 1.6f, 2.1f), Aim(By(25.7f, 18f, 0f, 0f, 0f)))
                .Wait(By(84f, 78f, 66f, 60f, 50f))),

        /// Tongs: curved lasers that open to the sides and close in below.
        [GmBlaType.kJ02_00] = s => Tongs(s, pairs: By(1, 1, 2, 2, 3), spread: By(90f, 96f, 110f, 120f, 130f)),

        /// The same, opened wider, with shots down the middle.
        [GmBlaType.kJ02_01] = s => Tongs(s, pairs: By(1, 2, 2, 3, 4), spread: By(140f, 150f, 170f, 180f, 190f))
            .Look(kEllipse, kMagenta)
            .Burst(By(1, 2, 3, 4, 5), speed: By(1.6f, 1.8f, 2.3f, 2.7f, 3.4f), wait: 7f),

        /// The nose speaks before the ship has arrived.
        [GmBlaType.kJ03_00] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(2, 2, 3, 4, 5), word => word
                .Fan(By(1, 2, 3, 3, 5), spread: By(0f, 14f, 26f, 26f, 44f), speed: By(1.6f, 1.8f, 2.2f, 2.6f, 3.2f))
                .Wait(By(40f, 34f, 26f, 20f, 16f))),

        /// Walls from both sides, like stairs: each falls a step, waits, and goes on. Climb when they stand.
        [GmBlaType.kJ03_01_0] = s => Stairs(s, side: 1f),
        [GmBlaType.kJ03_01_1] = s => Stairs(s, side: -1f),

        /// A curtain whose door wanders.
        [GmBlaType.kJ04_00] = s => s
            .Look(kCircle, kPurple)
            .Curtain(rows: By(12, 14, 18, 20, 24), shots: By(7, 9, 12, 13, 15), gap: By(48f, 38f, 28f, 26f, 22f), doorWidth: By(1, 2, 3, 3, 3),
                speed: By(1f, 1.1f, 1.3f, 1.5f, 1.9f), wait: By(84f, 66f, 44f, 34f, 27f)),

        /// What comes through the door with the ship.
        [GmBlaType.kJ04_01] = s => s
            .Look(kEllipse, kMagenta)
            .Wait(By(120f, 110f, 90f, 66f, 46f))
            .Burst(By(1, 1, 2, 3, 4), speed: By(1.6f, 1.8f, 2.2f, 2.6f, 3.2f), wait: 7f),

        /// Triangles, each turned against the last. Their corners are quick, their sides slow.
        [GmBlaType.kJ04_02] = s => s
            .Look(kTriangle, kBlackRed)
            .Repeat(By(2, 2, 3, 4, 5), figure => figure
                .Polygon(3, By(5, 6, 8, 10, 12), speed: By(1.6f, 1.8f, 2.2f, 2.5f, 3.2f), At("180 + 60 * $repeat"))
                .Wait(By(80f, 70f, 50f, 40f, 32f))),
    };

    private static BulletScript CrossingSweep(BulletScript script, float side) => script
        .Look(kEllipse, kPurple)
        .Repeat(By(1, 1, 2, 2, 3), sweep => sweep
            .Sweep(By(6, 8, 11, 14, 18), spread: -90f * side, speed: By(1.3f, 1.4f, 1.7f, 2f, 2.5f), wait: By(9f, 8f, 6f, 5f, 3f), At(kDown + 15f * side))
            .Wait(By(30f, 30f, 20f, 16f, 10f)));

    private static BulletScript Tongs(BulletScript script, int pairs, float spread) => script
        .Look(kMini, kPurple)
        .CurvedVolley(pairs, spread, bend: spread * 0.95f, bendFrames: By(130f, 120f, 100f, 86f, 68f), speed: By(1.8f, 2f, 2.4f, 2.8f, 3.5f), width: 15f, nodes: 64, At(kDown))
        .Wait(By(110f, 100f, 90f, 76f, 66f));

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
