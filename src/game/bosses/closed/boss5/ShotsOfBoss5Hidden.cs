using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>While the core hides: a pinwheel, then ripples on a pond.</summary>
internal static class ShotsOfBoss5Hidden
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        // The pinwheel blows one way, rests, and blows the other way.
        [GmBlaType.kBoss05_01_00] = s => Blow(Blow(s, turn: 7f), turn: -7f),

        // A stone falls into the pond, each time at another place.
        [GmBlaType.kBoss05_02_01] = s => s
            .Look(kCircle, kPurple)
            .Ring(By(10, 12, 16, 20, 26), speed: By(0.9f, 1f, 1.2f, 1.45f, 1.8f), At("$repeat * 5"))
            .Wait(By(66f, 58f, 44f, 36f, 28f)),

        // Birds over the water.
        [GmBlaType.kBoss05_02_02] = s => s
            .Look(kEllipse, kMagenta)
            .Arrow(By(3, 3, 5, 5, 7), spread: By(34f, 34f, 46f, 46f, 54f), speed: By(1.6f, 1.8f, 2.2f, 2.6f, 3.1f), slowest: By(1.4f, 1.5f, 1.8f, 2.1f, 2.5f))
            .Wait(By(130f, 116f, 90f, 74f, 58f)),

        // The last ball stirs the whole pond.
        [GmBlaType.kBoss05_02_00] = s => s
            .Look(kCircle, kPurple)
            .Spiral(By(3, 3, 5, 5, 6), shots: 12, turn: By(9f, 8f, 7f, 6f, 5f), speed: By(0.9f, 1f, 1.2f, 1.45f, 1.8f), wait: By(12f, 10f, 9f, 7f, 6f), Next(0f)),
    };

    private static BulletScript Blow(BulletScript s, float turn) => s
        .Look(kCircle, kPurple)
        .Spiral(By(5, 5, 5, 6, 6), shots: By(8, 10, 14, 18, 24), turn, speed: By(1f, 1.1f, 1.3f, 1.6f, 1.9f), wait: By(11f, 9f, 7f, 6f, 4.5f), At(0f), Flights.Bend(30f, 8f * turn, 80f))
        .Look(kEllipse, kMagenta)
        .Arrow(By(3, 3, 5, 5, 7), spread: By(30f, 30f, 44f, 44f, 54f), speed: By(1.7f, 1.9f, 2.3f, 2.7f, 3.3f), slowest: By(1.5f, 1.6f, 1.9f, 2.2f, 2.7f))
        .Wait(By(40f, 34f, 26f, 22f, 16f));
}
