using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>What orbiters and sprayers fire.</summary>
internal static class ShotsOfG
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        /// One slow shot at the ship now and then. Six orbiters make a net of them.
        [GmBlaType.kG03_00] = s => s
            .Look(kMini, kMagenta)
            .Wait(By(150f, 120f, 90f, 66f, 48f))
            .Fire(Aim(), speed: "1.1 + $rank"),

        /// Arms that its spin bends into a whirl: go round with them.
        [GmBlaType.kG04_00] = s => s
            .Look(kTriangle, kPurple)
            .Wait(By(19f, 15f, 11f, 8f, 5f))
            .Ring(By(1, 2, 2, 3, 3), speed: "1 + 0.8 * $rank", Turned(0f)),
    };
}
