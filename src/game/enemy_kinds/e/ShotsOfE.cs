using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>What the bombers fire.</summary>
internal static class ShotsOfE
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        /// Long ribbons wind down the sky: fly inside a bend, not across it. They are torn here and there.
        [GmBlaType.kE00_00] = s => s
            .Look(kCircle, kPurple)
            .Wait(30f)
            .Repeat(3, ribbon => ribbon
                .Repeat(By(12, 14, 20, 26, 34), shot => shot
                    .Fan(By(1, 1, 2, 2, 2), spread: By(0f, 0f, 60f, 70f, 80f), speed: "1.2 + 0.5 * $rank", Turned(0f), Flights.Snake(130f, By(84f, 84f, 76f, 76f, 64f)))
                    .Wait(By(11f, 10f, 7.5f, 5f, 4f)))
                .Wait(By(40f, 38f, 32f, 30f, 24f))),

        /// The wings aim between the ribbons.
        [GmBlaType.kE00_01] = s => s
            .Look(kEllipseThin, kMagenta)
            .Repeat(6, burst => burst.Wait(70f).Burst(By(1, 2, 2, 3, 5), speed: "2 + 1.3 * $rank", wait: 5f)),

        /// A farewell with a door where the ship is.
        [GmBlaType.kE00_02] = s => s
            .Look(kCircle, kPurple)
            .OpenRing(By(8, 12, 16, 22, 30), gap: By(100f, 80f, 60f, 50f, 40f), speed: "1.4 + 0.9 * $rank"),

        /// A flock: the leader aims. Half a second later two more come from the wings and close the flanks.
        [GmBlaType.kE01_00] = s => s.Flock(By(3, 5, 7, 9, 11)),
        [GmBlaType.kE01_00_1] = s => s.Wait(30f).Flock(By(3, 3, 5, 5, 7)),

        /// A feather: one quick quill drops slow barbs to both sides. Follow it, don't cross behind it.
        [GmBlaType.kE02_00] = s => s
            .Look(kTriangle, kMagenta)
            .Fire(Aim(), speed: "2.2 + 1.4 * $rank", flight: quill => Flights.Shed(
                By(4, 5, 6, 7, 9), every: By(12f, 10f, 7f, 6f, 4f), speed: "0.6 + 0.6 * $rank", degrees: 50f)(quill.Look(kMini, kPurple)))
            .Wait(By(50f, 46f, 30f, 26f, 22f)),

        /// A carpet that comes to rest as wide as its bomber, lanes included, and then drifts down.
        [GmBlaType.kE04_00_0] = s => s
            .Look(kCircle, kPurple)
            .Wait(60f)
            .Carpet(shot => shot.Speed(0f, 40f).Wait(By(70f, 60f, 50f, 40f, 30f)).Speed("0.7 + 0.7 * $rank", 60f)),

        /// A carpet that waits, row after row, and darts at the ship.
        [GmBlaType.kE04_00_1] = s => s
            .Look(kTriangle, kMagenta)
            .Wait(60f)
            .Carpet(Flights.Hover(40f, By(70f, 60f, 50f, 40f, 30f), "1.6 + 1.2 * $rank")),

        /// Triangles with one open corner, and that one comes to the ship.
        [GmBlaType.kE05_00] = s => s
            .Look(kCircle, kPurple)
            .Polygon(3, By(4, 5, 7, 8, 10), speed: By(2f, 2.2f, 2.7f, 3.2f, 4f), Aim(), open: By(1, 1, 2, 2, 2))
            .Wait(By(70f, 60f, 44f, 36f, 28f)),

        /// Tongs of curved lasers, now to one side, now to the other. Between their jaws there is room.
        [GmBlaType.kE06_00] = s => s
            .Look(kEllipse, kPurple)
            .Wait(50f)
            .Repeat(By(2, 2, 2, 2, 3), tongs => tongs
                .Tongs(-By(8f, 10f, 14f, 16f, 16f)).Wait(By(110f, 105f, 100f, 98f, 70f))
                .Tongs(By(8f, 10f, 14f, 16f, 16f)).Wait(By(110f, 105f, 100f, 98f, 70f))),

        /// As it backs away, a wide fan.
        [GmBlaType.kE06_01] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(1, 1, 2, 2, 3), fan => fan.Fan(By(3, 5, 7, 9, 13), spread: By(40f, 50f, 70f, 80f, 100f), speed: "1.8 + 1.2 * $rank").Wait(20f)),
    };

    private static BulletScript Flock(this BulletScript script, int birds) => script
        .Look(kV, kMagenta)
        .Arrow(birds, spread: 9f * (birds - 1), speed: By(1.9f, 2.1f, 2.6f, 2.9f, 3.6f), slowest: By(1.5f, 1.6f, 1.9f, 2.1f, 2.5f));

    private static BulletScript Tongs(this BulletScript script, float aside) => script.CurvedVolley(
        By(1, 1, 2, 3, 4), spread: By(110f, 120f, 160f, 190f, 210f), bend: By(90f, 100f, 120f, 130f, 140f), bendFrames: 100f,
        speed: "1.9 + 0.9 * $rank", width: 14f, nodes: 64, Turned(aside));

    /// <summary>The first row flies farthest.</summary>
    private static BulletScript Carpet(this BulletScript script, Action<BulletScript> flight)
    {
        float step = By(1.9f, 1.7f, 1.5f, 1.4f, 1.3f);
        int rows = By(2, 2, 3, 4, 5);
        script.With(GmBlaAttrFlag.kNotFireVfx); // a row of flashes would hide the nose
        for (int row = rows; row > 0; row--)
            script.Wall(By(3, 3, 4, 4, 5), gap: By(38f, 36f, 30f, 28f, 24f), speed: step * row, Turned(0f), flight).Wait(6f);
        return script;
    }
}
