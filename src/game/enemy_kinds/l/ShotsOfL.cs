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

        /// Two thin threads, as long as it lives high up.
        [GmBlaType.kL01_01] = s => s
            .Look(kEllipse, kPurple)
            .Repeat(By(5, 6, 9, 13, 18), turn => turn.Ring(2, speed: "1.2 + 0.7 * $rank", Turned(0f)).Wait(By(26f, 22f, 15f, 10f, 7f))),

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
            .Repeat(By(4, 5, 7, 9, 11), sail => sail.Ring(5, speed: "1.1 + 0.8 * $rank", Turned(0f)).Wait(By(9f, 8f, 6f, 5f, 4f)))
            .Wait(By(30f, 26f, 22f, 18f, 18f)),

        /// What is left of the sails.
        [GmBlaType.kL02_00] = s => s
            .Look(kEllipse, kPurple)
            .Ring(By(5, 10, 10, 15, 20), speed: "1.2 + $rank"),

        [GmBlaType.kL03_01_0] = s => Bars(s, door: 0.22f),
        [GmBlaType.kL03_01_1] = s => Bars(s, door: 0.78f),
        [GmBlaType.kL03_01_2] = s => Bars(s, door: 0.5f),
    };

    /// <summary>
    /// Shots run out to both sides like a blind that is drawn, stop in their places from edge to edge, and fall together.
    /// One place, a part of the width, stays free.
    /// </summary>
    private static BulletScript Bars(BulletScript script, float door)
    {
        const string post = "(v1 - 25)"; // its enemy tells how far it is from the left edge, and 25 more
        const int places = 20;
        const float drawFrames = 40f;
        float doorWidth = By(0.2f, 0.17f, 0.14f, 0.11f, 0.09f);
        return script.Repeat(By(2, 3, 3, 4, 5), bar =>
        {
            for (int i = 0; i < places; i++)
            {
                float place = (i + 0.5f) / places;
                if (MathF.Abs(place - door) < doorWidth / 2f) continue;
                Expression way = SysScreen.kGameWorldMainSize.X * place - (Expression)post;
                bar.Fire(At(90f), way * (2f / drawFrames), Fall);
            }
            bar.Wait(By(80f, 56f, 50f, 38f, 30f));
        });

        static void Fall(BulletScript shot) => shot.Speed(0f, drawFrames).TurnTo(180f).Speed("1.1 + 0.9 * $rank", 30f);
    }
}
