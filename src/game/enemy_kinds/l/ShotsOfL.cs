using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>What wheels and their wrecks fire. A wreck doesn't turn its shots: those fly as the screen is turned.</summary>
internal static class ShotsOfL
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        /// A small pinwheel. It stops before the wheel is low.
        [GmBlaType.kL00_01] = s => s
            .Look(kTriangle, kPurple)
            .Repeat(By(8, 8, 9, 13, 18), turn => turn.Ring(3, speed: "1.2 + 0.9 * $rank", Turned(0f)).Wait(By(20f, 20f, 16f, 11f, 8f))),

        /// For those who shoot it from afar.
        [GmBlaType.kL00_00] = s => s
            .Look(kEllipse, kMagenta)
            .Fan(By(1, 2, 3, 5, 7), spread: By(0f, 24f, 36f, 50f, 60f), speed: "1.8 + 1.6 * $rank"),

        /// Thin threads, as long as it is high up. The wreck is what counts.
        [GmBlaType.kL01_01] = s => s
            .Look(kEllipse, kPurple)
            .Repeat(By(4, 5, 7, 10, 14), turn => turn.Ring(3, speed: "1.2 + 0.7 * $rank", Turned(0f)).Wait(By(32f, 26f, 18f, 12f, 9f))),

        /// The wreck draws a spiral while it falls: where it was shot decides where that stands.
        [GmBlaType.kL01_00] = s => s
            .Look(kTriangle, kPurple)
            .Spiral(By(1, 2, 2, 3, 3), shots: By(10, 11, 14, 17, 22), turn: By(31f, 23f, 19f, 13f, 11f), speed: "1.1 + 0.8 * $rank",
                wait: By(8f, 7f, 6f, 5f, 4f)),

        [GmBlaType.kL01_02] = s => s
            .Look(kTriangle, kPurple)
            .Ring(By(6, 8, 12, 16, 20), speed: "1.3 + 0.9 * $rank"),

        /// Five sails: slip from one to the next on the same side.
        [GmBlaType.kL02_01] = s => s
            .Look(kEllipse, kPurple)
            .Sails(rows: By(2, 2, 3, 3, 3), slowest: By(0.9f, 1f, 1.1f, 1.3f, 1.5f), apart: By(0.25f, 0.28f, 0.3f, 0.34f, 0.36f))
            .Wait(By(110f, 84f, 60f, 50f, 42f)),

        /// What is left of the sails.
        [GmBlaType.kL02_00] = s => s
            .Look(kEllipse, kPurple)
            .Ring(By(5, 10, 10, 15, 20), speed: "1.2 + $rank"),

        [GmBlaType.kL03_01_0] = s => Bars(s, door: 0.22f),
        [GmBlaType.kL03_01_1] = s => Bars(s, door: 0.78f),
        [GmBlaType.kL03_01_2] = s => Bars(s, door: 0.5f),
    };

    /// <summary>Narrow at the wheel and wide outside, and they turn a little on their way.</summary>
    private static BulletScript Sails(this BulletScript script, int rows, float slowest, float apart)
    {
        const int sails = 5;
        const float widening = 8f;
        for (int sail = 0; sail < sails; sail++)
        {
            for (int row = 0; row < rows; row++)
                script.Fan(row + 1, widening * row, slowest + apart * row, Turned(sail * 360f / sails),
                    Flights.Bend(after: 10f, degrees: -60f, frames: 90f));
        }
        return script;
    }

    /// <summary>
    /// Shots run out to both sides like a blind that is drawn, stop in their places from edge to edge, and fall together.
    /// One place, a part of the width, stays free. Their enemy tells how fast they fall (v2), and how much higher each is drawn
    /// than the last (v3).
    /// </summary>
    private static BulletScript Bars(BulletScript script, float door)
    {
        const string post = "(v1 - 25)"; // its enemy tells how far it is from the left edge, and 25 more
        const int places = 20;
        const float drawFrames = 40f;
        float doorWidth = By(0.2f, 0.2f, 0.17f, 0.14f, 0.12f);
        return script.Repeat(By(1, 1, 2, 4, 4), bar =>
        {
            bar.From("v3 * $repeat * -1", 0f);
            for (int i = 0; i < places; i++)
            {
                float place = (i + 0.5f) / places;
                if (MathF.Abs(place - door) < doorWidth / 2f) continue;
                Expression way = SysScreen.kGameWorldMainSize.X * place - (Expression)post;
                bar.Fire(At(90f), way * (1f / drawFrames), Fall);
            }
            bar.Wait(By(80f, 56f, 50f, 38f, 30f));
        });

        static void Fall(BulletScript shot) => shot.Wait(drawFrames).Speed(0f).TurnTo(180f).Speed("v2", 30f);
    }
}
