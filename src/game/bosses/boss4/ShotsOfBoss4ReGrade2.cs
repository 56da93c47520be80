using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// The galley. A drum beats, and its rings go and stand in time. The oars dip on both sides, and from the bow come hooks that
/// close on the ship: stay inside the oars, and go forward between the hooks.
/// </summary>
internal static class ShotsOfBoss4ReGrade2
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        // Hooks.
        [GmBlaType.kBoss04Re_02_00] = s => s
            .Look(kRectangle, kMagenta)
            .CurvedVolley(By(1, 1, 2, 2, 3), spread: HookSpread, bend: HookSpread, bendFrames: 270f / HookSpeed, HookSpeed, width: 14f, nodes: 60, Turned(0f))
            .Wait(By(120f, 120f, 110f, 100f, 90f)),

        // The lookout throws spears.
        [GmBlaType.kBoss04Re_02_01] = s => s
            .Look(kEllipseThin, kMagenta)
            .Repeat(By(1, 1, 2, 2, 3), spear => spear
                .Column(By(3, 4, 4, 5, 6), slowest: By(1.4f, 1.6f, 2f, 2.4f, 2.9f), fastest: By(1.8f, 2.1f, 2.7f, 3.2f, 4f))
                .Wait(By(30f, 30f, 28f, 24f, 20f)))
            .Wait(By(170f, 150f, 90f, 84f, 76f)),

        // Each side dips two oars, again and again.
        [GmBlaType.kBoss04Re_02_02] = s => s
            .Look(kEllipse, kPurple)
            .Repeat(By(2, 2, 3, 3, 4), stroke => stroke
                .Column(By(2, 3, 3, 4, 5), slowest: By(1f, 1.15f, 1.4f, 1.7f, 2f), fastest: By(1.2f, 1.4f, 1.75f, 2.1f, 2.6f), Turned(-28f))
                .Column(By(2, 3, 3, 4, 5), slowest: By(1f, 1.15f, 1.4f, 1.7f, 2f), fastest: By(1.2f, 1.4f, 1.75f, 2.1f, 2.6f), Turned(28f))
                .Wait(By(50f, 46f, 40f, 34f, 28f)))
            .Wait(By(150f, 130f, 100f, 84f, 60f)),

        // The drum.
        [GmBlaType.kBoss04Re_02_03] = s => s
            .Look(kCircle2, kPurple)
            .Repeat(By(1, 1, 2, 2, 3), beat => beat
                .Ring(By(10, 13, 16, 22, 30), speed: By(1.8f, 2f, 2.3f, 2.7f, 3.2f), Aim(180f / By(10, 13, 16, 22, 30)), Flights.Steps(By(1.8f, 2f, 2.3f, 2.7f, 3.2f), fly: 14f, stand: 16f))
                .Wait(46f))
            .Wait(By(210f, 180f, 140f, 120f, 90f)),

        // Without its bow gun the ship rams its way through the water.
        [GmBlaType.kBoss04Re_02_04] = s => s
            .Look(kEllipse, kPurple)
            .Arrow(By(7, 7, 7, 9, 13), spread: By(140f, 140f, 140f, 144f, 150f), speed: By(1.4f, 1.6f, 1.9f, 2.3f, 2.8f), slowest: By(0.9f, 1f, 1.2f, 1.5f, 1.8f), Turned(0f))
            .Wait(By(110f, 96f, 80f, 66f, 48f)),

        [GmBlaType.kBoss04Re_02_05] = s => s
            .Look(kEllipseThin, kMagenta)
            .Burst(By(1, 1, 2, 3, 4), speed: By(1.7f, 2f, 2.9f, 3.2f, 3.7f), wait: 7f),
    };

    private static float HookSpread => By(110f, 110f, 130f, 140f, 150f);

    private static float HookSpeed => By(1.8f, 2f, 2.5f, 2.9f, 3.5f);
}
