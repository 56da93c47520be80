using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// The star. Five balls draw it with rays from point to point, and below its lowest points nobody is ever burnt. The core
/// throws smaller stars, whose notches are the ways out, and rings come out of the air, each announced by a thin line.
/// </summary>
internal static class ShotsOfBoss4Grade4
{
    private const float kEdge = 259f; // from each ball to the next
    private const float kAcross = 700f;
    private const float kLineFrames = 50f;

    private static readonly BulletScriptTable s_scripts = new()
    {
        // It opens like an eye: a ring that stops, looks, and goes on.
        [GmBlaType.kBoss04_04_00] = s => s
            .Look(kCircle2, kPurple)
            .Repeat(By(2, 2, 3, 4, 4), ring => ring
                .Ring(By(10, 13, 18, 24, 30), speed: By(1.8f, 2f, 2.3f, 2.6f, 3f), Next(5f), shot => shot
                    .Wait(20f).Speed(0.2f, 20f).Wait(25f).Speed(By(1.1f, 1.3f, 1.6f, 1.9f, 2.4f), 30f))
                .Wait(By(50f, 46f, 40f, 34f, 30f))),

        [GmBlaType.kBoss04_04_01] = s => Star(s.Look(kEllipse, kPurple), By(2, 2, 3, 4, 5), speed: By(1.5f, 1.7f, 2.1f, 2.5f, 3f))
            .Wait(By(230f, 190f, 150f, 125f, 96f)),

        // Out of the air.
        [GmBlaType.kBoss04_04_02] = s => s
            .Look(kRectangle, kMagenta)
            .With(GmBlaAttrFlag.kLaserSignBehavior)
            .Laser(At(90f), width: 2f, kAcross, kLineFrames, life: 0f)
            .Laser(At(270f), width: 2f, kAcross, kLineFrames, life: 0f)
            .Wait(kLineFrames)
            .With(0)
            .Look(kCircle, kMagenta)
            .Ring(By(6, 8, 12, 16, 22), speed: By(1f, 1.15f, 1.4f, 1.7f, 2.1f), At(90f))
            .Wait(By(360f, 320f, 280f, 240f, 190f)),

        // Two spirals against each other.
        [GmBlaType.kBoss04_04_03] = s => s
            .Look(kCircle, kPurple)
            .Weave(By(2, 2, 3, 4, 5), shots: By(6, 8, 11, 14, 18), turn: By(11f, 10f, 8f, 7f, 6f), speed: By(1.1f, 1.3f, 1.6f, 1.9f, 2.3f), wait: By(15f, 13f, 10f, 9f, 7f))
            .Wait(By(190f, 160f, 120f, 100f, 76f)),

        // The edges of the star.
        [GmBlaType.kBoss04_04_04] = s => s
            .Look(kRectangle, kMagenta)
            .Wait(60f)
            .Laser(Turned(0f), width: By(6f, 7f, 8f, 9f, 10f), kEdge, warning: By(70f, 64f, 56f, 50f, 44f), life: By(120f, 130f, 150f, 170f, 190f))
            .Wait(By(300f, 290f, 280f, 280f, 270f)),

        // Five fingers close on the ship: step aside.
        [GmBlaType.kBoss04_04_05] = s => s
            .Wait(By(160f, 140f, 110f, 80f, 50f))
            .Look(kEllipseThin, kMagenta)
            .Burst(By(1, 1, 2, 3, 4), speed: By(1.5f, 1.7f, 2.2f, 2.6f, 3.2f), wait: 6f)
            .Wait(By(200f, 180f, 150f, 130f, 110f)),
    };

    /// <summary>A star that keeps its shape as it grows. One of its points goes at the ship, so step into a notch.</summary>
    private static BulletScript Star(BulletScript script, int shotsPerEdge, float speed)
    {
        const int edges = 10;
        const float notch = 0.382f; // where the edges of a five-pointed star meet
        var tip = new Vector2(0f, speed);
        Vector2 inner = notch * speed * new Vector2(MathF.Sin(MathF.PI / 5f), MathF.Cos(MathF.PI / 5f));
        script.Point(Aim());
        for (int i = 0; i < edges * shotsPerEdge; i++)
        {
            float along = i % shotsPerEdge / (float)shotsPerEdge;
            int edge = i / shotsPerEdge;
            bool isInward = edge % 2 == 0;
            Vector2 vel = Vector2.Lerp(tip, inner, isInward ? along : 1f - along);
            float angle = float.RadiansToDegrees(MathF.Atan2(vel.X, vel.Y));
            script.Fire(Aim(72f * ((edge + 1) / 2) + (isInward ? angle : -angle)), vel.Length());
        }
        return script;
    }
}
