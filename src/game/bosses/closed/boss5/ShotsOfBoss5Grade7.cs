using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// The last grade, scene by scene: weeds that sway in the sea, claws that tear the sky, rays of a setting sun, a storm, claws
/// again, and a galaxy.
/// </summary>
internal static class ShotsOfBoss5Grade7
{
    private const float kDown = 180f;
    private const float kRight = 90f;

    private static readonly BulletScriptTable s_scripts = new()
    {
        // The sea

        // Weeds: shots follow one another on winding ways, and the whole wood drifts. Sway with it.
        [GmBlaType.kBoss05_07_03] = s => s
            .Look(kCircle, kPurple)
            .Repeat(Weeds, blades => blades
                .Ring(WeedArms, speed: By(1f, 1.1f, 1.3f, 1.5f, 1.8f), At(11f + 360f / WeedArms / Weeds * (Expression)"$repeat"), Flights.Snake(70f, 60f))
                .Wait(kWeedFrames / Weeds)),

        [GmBlaType.kBoss05_07_04] = s => s
            .Wait(By(130f, 120f, 96f, 80f, 60f))
            .Look(kEllipse, kMagenta)
            .Arrow(By(3, 3, 3, 5, 5), spread: By(30f, 30f, 30f, 44f, 44f), speed: By(1.6f, 1.8f, 2.1f, 2.5f, 3f), slowest: By(1.4f, 1.5f, 1.8f, 2.1f, 2.5f)),

        // The claws

        [GmBlaType.kBoss05_07_00] = s => Claw(s, kDown),
        [GmBlaType.kBoss05_07_01] = s => Claw(s, kRight),
        [GmBlaType.kBoss05_07_02] = s => Claw(s, 215f),

        // The sunset

        // Rays that turn slowly around a sun outside the field.
        [GmBlaType.kBoss05_07_05] = s => Sun(s, from: 190f, to: 250f),
        [GmBlaType.kBoss05_07_06] = s => Sun(s, from: 170f, to: 110f),

        [GmBlaType.kBoss05_07_07] = s => s
            .Look(kCircle, kPurple)
            .OpenRing(By(12, 14, 18, 24, 30), gap: By(60f, 56f, 46f, 40f, 32f), speed: By(1f, 1.1f, 1.4f, 1.7f, 2.1f)),

        // Birds that go home.
        [GmBlaType.kBoss05_07_11] = s => s
            .Look(kEllipse, kMagenta)
            .Arrow(By(3, 3, 3, 5, 5), spread: By(36f, 36f, 36f, 50f, 50f), speed: By(1.6f, 1.8f, 2.1f, 2.5f, 3f), slowest: By(1.4f, 1.5f, 1.8f, 2.1f, 2.5f))
            .Wait(75f),

        [GmBlaType.kBoss05_07_10] = s => s
            .Look(kCircle, kPurple)
            .Repeat(3, ring => ring
                .OpenRing(By(10, 12, 16, 20, 26), gap: By(70f, 64f, 52f, 44f, 36f), speed: By(1f, 1.1f, 1.3f, 1.6f, 2f))
                .Wait(60f)),

        // The afterglow.
        [GmBlaType.kBoss05_07_09] = s => s
            .Look(kCircle, kPurple)
            .Spiral(By(3, 3, 5, 5, 6), shots: By(26, 30, 38, 48, 60), turn: By(8f, 8f, 7f, 6f, 5f), speed: By(1f, 1.1f, 1.3f, 1.5f, 1.8f), wait: By(18f, 16f, 12.5f, 10f, 8f), At(0f)),

        // The storm

        // A flower opens, hangs, and is blown away.
        [GmBlaType.kBoss05_07_12] = s => s
            .Look(kCircle2, kBlackRed)
            .Repeat(By(2, 3, 3, 4, 5), petals => petals
                .Ring(By(10, 12, 16, 20, 26), speed: 4f, At("$repeat * 9"), BlowAway(70f))
                .Wait(12f)),

        [GmBlaType.kBoss05_07_13] = s => s
            .Look(kCircle, kMagenta)
            .Ring(By(8, 10, 12, 16, 20), speed: 5f, At(0f), Flights.Hover(36f, 40f, By(1.3f, 1.5f, 1.8f, 2.2f, 2.7f))),

        // The whirlwind.
        [GmBlaType.kBoss05_07_15] = s => s
            .Look(kCircle, kBlackRed)
            .Spiral(By(5, 5, 5, 6, 7), shots: 10, turn: By(9f, 8f, 7f, 6f, 5f), speed: By(1f, 1.1f, 1.4f, 1.6f, 1.9f), wait: By(15f, 13f, 10f, 8f, 6.5f), Next(0f), Flights.Bend(20f, 80f, 100f)),

        // The claws and the core

        [GmBlaType.kBoss05_07_08] = s => s
            .Look(kCircle2, kBlackRed)
            .Repeat(By(2, 2, 3, 3, 4), ring => ring
                .OpenRing(By(12, 14, 18, 24, 30), gap: By(76f, 70f, 56f, 46f, 38f), speed: By(0.9f, 1f, 1.3f, 1.5f, 1.8f))
                .Wait(26f)),

        // The galaxy: great arms trail their stars, and it never stops turning.
        [GmBlaType.kBoss05_07_14] = s => s.Together(
            arms => arms
                .Look(kCircle2, kBlackRed)
                .Spiral(By(5, 5, 6, 6, 7), shots: 300, turn: By(3.6f, 3.4f, 2.9f, 2.6f, 2.2f), speed: By(1.1f, 1.2f, 1.5f, 1.7f, 2f), wait: By(13f, 11f, 8.5f, 7f, 6f), At(0f), Flights.Bend(30f, -50f, 120f)),
            stars => stars
                .Look(kCircle, kBlackRed)
                .Repeat(30, ring => ring
                    .Ring(By(8, 10, 14, 18, 22), speed: By(0.7f, 0.8f, 1f, 1.1f, 1.3f), At("$repeat * 11"))
                    .Wait(By(130f, 110f, 90f, 76f, 62f)))),
    };

    private const float kWeedFrames = 330f;

    private static float Weeds => By(18f, 24f, 34f, 40f, 50f);

    private static int WeedArms => By(8, 9, 11, 13, 16);

    /// <summary>
    /// Three claws show at the edge and then race over the field. The wounds they leave stay for a moment, and then they
    /// gape: be between two of them.
    /// </summary>
    private static void Claw(BulletScript s, float toward)
    {
        const int claws = 3;
        float gap = By(96f, 90f, 80f, 72f, 64f);
        float speed = By(4f, 4.5f, 5.5f, 6f, 7f);
        float every = By(44f, 38f, 30f, 25f, 20f) / speed;
        float gape = By(0.6f, 0.7f, 0.9f, 1.1f, 1.4f);
        s.Look(kEllipseThin, kMagenta)
            .Wall(claws, gap, speed: 0.6f, At(toward), claw => claw
                .Look(kCircle, kPurple)
                .With(GmBlaAttrFlag.kNotFireSe | GmBlaAttrFlag.kNotFireVfx)
                .Wait(36f)
                .Speed(speed, 8f)
                .RepeatForever(wound => wound
                    .Wait(every).Fire(Ahead(90f), speed: 0f, Gape(gape))
                    .Wait(every).Fire(Ahead(-90f), speed: 0f, Gape(gape))));
    }

    private static Action<BulletScript> Gape(float speed) => drop => drop.Wait(50f).Speed(speed, 50f);

    private static void Sun(BulletScript s, float from, float to)
    {
        const float sunset = 1120f;
        float shots = By(44f, 54f, 80f, 90f, 110f);
        s.Look(kCircle2, kPurple).Repeat(shots, ray => ray
            .Fan(By(3, 4, 5, 5, 6), spread: By(60f, 72f, 80f, 80f, 90f), speed: By(1.2f, 1.3f, 1.6f, 1.8f, 2.2f), At(from + (to - from) / shots * (Expression)"$repeat"))
            .Wait(sunset / shots));
    }

    private static Action<BulletScript> BlowAway(float turn) => petal => petal
        .Speed(0f, 36f)
        .Wait(30f)
        .Turn(turn, 30f)
        .Speed(By(0.9f, 1f, 1.3f, 1.6f, 2f), 40f);
}
