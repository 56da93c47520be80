using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// The sword fight. From the upper corners the balls strike across the field in turn. A blade is a line of shots that grows
/// longer as it flies: wait beside it, and go through behind it.
/// </summary>
internal static class ShotsOfBoss1ReGrade1
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        // The base of the higher difficulties: a slow wheel behind the blades.
        [GmBlaType.kBoss01Re_01_00] = s => s
            .Look(kCircle, kPurple)
            .Spiral(By(2, 2, 2, 2, 3), shots: 12, turn: 13f, speed: By(1f, 1f, 1.2f, 1.4f, 1.8f), wait: By(24f, 24f, 22f, 20f, 16f)),

        // The salute: rings in step. The core turns on, so each comes in the gaps of the last.
        [GmBlaType.kBoss01Re_01_01_0] = s => s
            .Look(kCircle, kPurple)
            .Repeat(By(3, 3, 4, 3, 3), ring => ring
                .Ring(By(10, 13, 18, 22, 28), speed: RingSpeed, Turned(0f))
                .Wait(By(54f, 50f, 38f, 30f, 26f))),

        // Nothing holds the core any more: it whirls its own blades about.
        [GmBlaType.kBoss01Re_01_01_1] = s => Whirl(s, arms: By(2, 3, 3, 3, 3)),
        [GmBlaType.kBoss01Re_01_01_2] = s => Whirl(s, arms: By(3, 3, 4, 4, 5)),

        // Both strike at once, and then thrust at the ship.
        [GmBlaType.kBoss01Re_01_02] = s => s
            .Slash(blades: By(2, 3, 3, 4, 5), way: 1f)
            .Wait(By(50f, 44f, 36f, 30f, 24f))
            .Look(kEllipseThin, kMagenta)
            .Column(By(3, 3, 4, 5, 6), slowest: By(1.4f, 1.6f, 1.9f, 2.3f, 2.8f), fastest: By(1.9f, 2.2f, 2.8f, 3.4f, 4f)),

        // The strokes, one from each side.
        [GmBlaType.kBoss01Re_01_03] = s => Stroke(s, way: -1f),
        [GmBlaType.kBoss01Re_01_06] = s => Stroke(s, way: 1f),

        [GmBlaType.kBoss01Re_01_04] = s => s
            .Look(kEllipseThin, kMagenta)
            .Burst(By(1, 2, 3, 4, 5), speed: By(1.6f, 1.9f, 2.4f, 2.9f, 3.5f), wait: 7f)
            .Wait(By(130f, 110f, 90f, 70f, 54f)),

        [GmBlaType.kBoss01Re_01_05] = s => s
            .Look(kCircle, kPurple)
            .OpenRing(By(10, 13, 16, 20, 26), gap: By(90f, 76f, 62f, 54f, 44f), speed: RingSpeed)
            .Wait(By(120f, 112f, 104f, 98f, 90f)),

        // The parry goes to both sides of the ship.
        [GmBlaType.kBoss01Re_01_07] = s => s
            .Look(kEllipse, kMagenta)
            .Fan(By(2, 2, 4, 4, 6), spread: By(30f, 30f, 66f, 60f, 80f), speed: By(1.4f, 1.6f, 2f, 2.4f, 2.9f))
            .Wait(By(150f, 130f, 110f, 90f, 72f)),

        [GmBlaType.kBoss01Re_01_08] = s => s
            .Look(kBigCircle, kMagenta)
            .Wait(By(360f, 360f, 330f, 280f, 220f))
            .Fire(Aim(), speed: By(1f, 1.1f, 1.3f, 1.6f, 2f)),
    };

    private static float RingSpeed => By(1f, 1.15f, 1.35f, 1.6f, 2f);

    private static void Stroke(BulletScript script, float way) => script
        .Slash(blades: By(3, 4, 5, 6, 6), way)
        .Wait(By(130f, 110f, 90f, 86f, 76f));

    /// <summary>Blade after blade, a little further each time, over the place where the ship was.</summary>
    private static BulletScript Slash(this BulletScript script, int blades, float way)
    {
        float step = way * By(24f, 20f, 16f, 14f, 12.5f);
        return script
            .Look(kEllipse, kPurple)
            .Point(Aim() - step * (blades - 1) / 2f)
            .Repeat(blades, blade => Blade(blade).Point(Next(step)).Wait(By(15f, 12f, 10f, 8f, 6f)));
    }

    private static void Whirl(BulletScript script, int arms) => script
        .Look(kEllipse, kPurple)
        .Point(At(0f))
        .Repeat(9, turn =>
        {
            for (int i = 0; i < arms; i++) Blade(turn).Point(Next(360f / arms));
            turn.Point(Next(13f)).Wait(By(26f, 22f, 18f, 15f, 12f));
        });

    private static BulletScript Blade(BulletScript script)
    {
        int shots = By(4, 5, 5, 5, 6);
        for (int i = 0; i < shots; i++) script.Fire(Next(0f), By(0.9f, 1f, 1.2f, 1.4f, 1.8f) * (1f + 0.065f * i));
        return script;
    }
}
