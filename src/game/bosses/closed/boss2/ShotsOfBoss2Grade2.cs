using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// Rails. Each side gun sets two rows of shots to both sides of where it looks: between them it is quiet, and they follow
/// the ship no faster than the gun can turn.
/// </summary>
internal static class ShotsOfBoss2Grade2
{
    private const float kToBarrel = 40f; // back from where the rails begin

    private static readonly BulletScriptTable s_scripts = new()
    {
        // The rails.
        [GmBlaType.kBoss02_02_00] = s => s
            .Look(kRectangle, kBlackRed)
            .Repeat(By(6, 8, 10, 14, 18), sleeper => sleeper
                .Wall(2, gap: By(76f, 68f, 58f, 48f, 42f), speed: "2 + 1.4 * $rank", Turned(0f))
                .Wait(By(13f, 11f, 9f, 7f, 6f)))
            .Wait(By(90f, 70f, 50f, 40f, 30f)),

        // What comes along them.
        [GmBlaType.kBoss02_02_01] = s => s
            .Look(kEllipse, kMagenta)
            .From(0f, kToBarrel)
            .Volley(By(1, 1, 2, 2, 3), shots: By(1, 2, 2, 3, 3), spread: By(0f, 12f, 12f, 20f, 18f), slowest: 2.2f,
                fastest: By(2.2f, 2.4f, 2.8f, 3.4f, 4f))
            .Wait(By(130f, 110f, 90f, 76f, 60f)),

        // The small guns never aim: their shots only say where the ship's edge is going to be.
        [GmBlaType.kBoss02_02_02] = s => s
            .Look(kCircle, kBlackRed)
            .Fan(By(1, 1, 1, 2, 3), spread: 24f, speed: "1.2 + 0.8 * $rank", Turned(0f))
            .Wait(By(100f, 100f, 84f, 66f, 50f)),

        // The great gun lobs a star, and it bursts half way.
        [GmBlaType.kBoss02_02_03] = s => s
            .Look(kBigCircle, kMagenta)
            .Fire(Aim(), 2.4f, star => star
                .Speed(0.8f, 60f)
                .Look(kEllipse, kMagenta)
                .Ring(By(8, 10, 14, 18, 24), speed: "1.3 + 1.1 * $rank", Ahead(180f / By(8, 10, 14, 18, 24)))
                .Vanish())
            .Wait(By(200f, 180f, 160f, 140f, 110f)),
    };
}
