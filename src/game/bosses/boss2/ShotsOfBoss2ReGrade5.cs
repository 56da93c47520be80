using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// Everything in threes: the core sends triangles with an open corner through its three whirling balls. In the great triangle it
/// falls nearly silent, for the beams are enough.
/// </summary>
internal static class ShotsOfBoss2ReGrade5
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        // A triangle grows, its open corner at the ship. The next one comes with a side ahead: cross over to a corner.
        [GmBlaType.kBoss02Re_05_00] = s => s
            .Look(kCircle2, kPurple)
            .Triangle(Aim())
            .Wait(By(190f, 160f, 100f, 84f, 60f))
            .Triangle(Aim(60f))
            .Wait(By(190f, 160f, 100f, 84f, 60f)),

        [GmBlaType.kBoss02Re_05_01] = s => s
            .Wait(By(100f, 100f, 80f, 70f, 54f))
            .Look(kEllipse, kMagenta)
            .Column(By(2, 2, 1, 3, 4), slowest: By(1.8f, 1.8f, 3f, 1.8f, 1.8f), fastest: By(2.2f, 2.2f, 3.3f, 3.3f, 3.6f), flight: By(null, null, Flights.Unfold(9, 80f, 3f, slowing: 40f), null, null))
            .Wait(30f),

        // A whirl turns with its ball. It has v0 arms more than one.
        [GmBlaType.kBoss02Re_05_02] = s => s
            .Look(kTriangle, kPurple)
            .Point(Turned(0f))
            .Repeat("v0 + 1", arm => arm.Fire(Then("360 / (v0 + 1)"), speed: By(1f, 1.1f, 1.8f, 1.8f, 2f)))
            .Wait(By(120f, 90f, 58f, 38f, 26f)),

        // During the triangle.
        [GmBlaType.kBoss02Re_05_03] = s => s
            .Look(kEllipse, kMagenta)
            .Fan(By(1, 2, 3, 3, 5), spread: By(0f, 30f, 50f, 50f, 70f), speed: By(1.5f, 1.7f, 2.65f, 2.65f, 2.9f))
            .Wait(By(130f, 110f, 90f, 70f, 50f)),

        [GmBlaType.kBoss02Re_05_04] = s => s
            .Look(kTriangle, kPurple)
            .Fire(Aim(), speed: By(1.2f, 1.2f, 1.8f, 1.8f, 2f))
            .Wait(By(90f, 90f, 80f, 66f, 48f)),
    };

    private static BulletScript Triangle(this BulletScript script, Direction corner) => script.Polygon(
        3, shotsPerSide: By(5, 7, 12, 10, 12), speed: By(1.4f, 1.6f, 2.65f, 2.65f, 2.9f), corner, open: By(1, 1, 2, 2, 2));
}
