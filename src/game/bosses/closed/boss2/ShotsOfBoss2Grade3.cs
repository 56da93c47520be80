using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>The wake. What the bow drops as it dashes hangs like a string of lanterns, then dives at the ship, one after another: keep walking.</summary>
internal static class ShotsOfBoss2Grade3
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        // It gathers itself: rings whose door wanders over the bow from left to right.
        [GmBlaType.kBoss02_03_00] = s => s
            .Look(kCircle, kPurple)
            .TurnDoor(rings: By(5, 6, 7, 9, 11), shots: By(13, 16, 20, 26, 34), gap: By(90f, 80f, 66f, 54f, 44f),
                speed: "1 + 0.8 * $rank", wait: By(54f, 45f, 38f, 30f, 24f), from: -75f, to: 75f),

        // The wake.
        [GmBlaType.kBoss02_03_01] = s => s
            .Look(kEllipse, kPurple)
            .With(GmBlaAttrFlag.kNotFireSe)
            .Repeat(By(3, 3, 3, 2, 2), lantern => lantern
                .Fire(Aim(), 0.1f, Flights.Hover(10f, hang: By(50f, 45f, 40f, 30f, 24f), speed: "1.6 + 1.4 * $rank"))
                .Wait(By(4f, 4f, 4f, 2.5f, 2.5f))),

        // Rings from the upper edge.
        [GmBlaType.kBoss02_03_02] = s => s
            .Look(kCircle, kPurple)
            .Repeat(3f, ring => ring
                .Ring(By(14, 18, 24, 30, 38), speed: "1.2 + $rank", Aim(180f / By(14, 18, 24, 30, 38)))
                .Wait(By(50f, 46f, 40f, 34f, 28f)))
            .Wait(60f),

        // A curtain at one side, then at the other.
        [GmBlaType.kBoss02_03_03] = s => s
            .Look(kEllipseThin, kMagenta)
            .Sweep(By(8, 8, 8, 12, 18), spread: 60f, speed: "2 + $rank", wait: 6f, At(180f)),

        // The long gun wipes to and fro: walk behind it.
        [GmBlaType.kBoss02_03_04] = s => s
            .Look(kEllipse, kMagenta)
            .Pendulum(By(10, 12, 15, 18, 22), spread: 110f, speed: "2 + 1.4 * $rank", wait: By(9f, 8f, 7f, 6f, 5f), Turned(0f))
            .Wait(By(40f, 30f, 20f, 14f, 8f)),

        // Large slow ones fill the room that it leaves.
        [GmBlaType.kBoss02_03_05] = s => s
            .Look(kCircle2, kPurple)
            .Fan(By(3, 3, 3, 5, 7), spread: By(90f, 90f, 90f, 110f, 120f), speed: "0.9 + 0.6 * $rank", Turned(0f))
            .Wait(By(90f, 90f, 90f, 70f, 54f)),
    };
}
