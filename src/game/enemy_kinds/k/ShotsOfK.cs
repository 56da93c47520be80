using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>What flying bombs burst into. All of it leaves in one frame, because then the bomb is gone.</summary>
internal static class ShotsOfK
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        [GmBlaType.kK00_00] = s => s
            .Look(kTriangle, kPurple)
            .Ring(By(6, 8, 12, 16, 22), speed: "1.4 + 1.2 * $rank"),

        /// A cross that stretches. Its corners stay free.
        [GmBlaType.kK01_00] = s =>
        {
            s.Look(kEllipse, kPurple);
            for (float arm = 0f; arm < 360f; arm += 90f)
                s.Column(By(2, 3, 4, 6, 7), slowest: By(1f, 1f, 1f, 1.1f, 1.2f), fastest: By(1.5f, 1.8f, 2.3f, 2.8f, 3.1f), At(arm));
        },

        /// A slow ring and a quick one: pass between them.
        [GmBlaType.kK02_00] = s => s
            .Look(kCircle, kPurple)
            .Rings(2, By(6, 8, 12, 15, 20), slowest: By(1f, 1f, 1.1f, 1.2f, 1.3f), fastest: By(1.8f, 2f, 2.4f, 2.8f, 3.2f)),

        /// Out of the middle of both, at the ship.
        [GmBlaType.kK02_01] = s => s
            .Look(kTriangle, kMagenta)
            .Fan(By(3, 3, 3, 5, 7), spread: By(40f, 40f, 40f, 50f, 56f), speed: "2.4 + 1.6 * $rank"),
    };
}
