using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_F;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Weaves a net from its heart that never ends. One barrel after the other joins in, with lances and beads.</summary>
internal static class F01
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kF01] = Mothership(Look.kF01, life: 1600, trueLife: 2300),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_F01 = new(
        BeginEntry, GrowIn, SetupNormal, FaceShip, SinkAsWreck, ExplodeLate);

    private static void SetupNormal(GmEnemy enemy)
    {
        bool isNormal = Difficulty >= ApDifficulty.kNormal;
        GmBlaType side = Difficulty >= ApDifficulty.kHard ? GmBlaType.kF01_03 : GmBlaType.kF01_01;
        Enter(enemy)
            .Wait(20f).Fire(GmBlaType.kF01_00, kEndless)
            .Wait(300f).Fire(side, kEndless, kSideR)
            .Wait(120f).FireIf(isNormal, side, kEndless, kSideL)
            .Wait(120f).FireIf(isNormal, GmBlaType.kF01_02, kEndless, kTopL)
            .Wait(120f).FireIf(isNormal, GmBlaType.kF01_02, kEndless, kTopR)
            .Wait(1200f).Do(Escape)
            .Run();
    }

    // What it fires

    private const float kLanceFrames = 240f; // until the last has left the field

    private static readonly BulletScriptTable s_shots = new()
    {
        // A net that is always being woven: move with its meshes.
        [GmBlaType.kF01_00] = s => s
            .Look(kCircle, kPurple)
            .Weave(By(1, 2, 3, 4, 5), shots: 24, turn: By(17f, 13f, 11f, 9f, 7.5f), speed: By(1f, 1.1f, 1.25f, 1.4f, 1.8f), wait: By(13f, 14f, 13f, 11f, 8f))
            .Wait(By(60f, 50f, 40f, 30f, 20f)),

        // Lances from the sides: the thin line tells where, half a second before.
        [GmBlaType.kF01_01] = s => s
            .AtMuzzle(kLanceFrames, muzzle => muzzle
                .Look(kMini, kMagenta)
                .Lances(By(1, 1, 2, 3, 3), spread: 24f, width: 9f, length: 110f, speed: By(4f, 4.5f, 5f, 6f, 7f), warning: By(60f, 55f, 48f, 42f, 40f)))
            .Wait(By(210f, 190f, 160f, 130f, 120f)),

        // Beads beside the nose, on the way that the lances leave free.
        [GmBlaType.kF01_02] = s => s
            .Look(kCircle2, kPurple)
            .Wait(By(90f, 90f, 90f, 70f, 50f))
            .Sweep(By(3, 3, 5, 7, 9), spread: By(60f, 60f, 70f, 80f, 90f), speed: By(1f, 1.1f, 1.3f, 1.5f, 1.9f), wait: 8f, At(kDown)),

        // The same lances, two volleys one after the other.
        [GmBlaType.kF01_03] = s => s
            .Repeat(2f, volley => volley
                .AtMuzzle(kLanceFrames, muzzle => muzzle
                    .Look(kMini, kMagenta)
                    .Lances(By(3, 3, 3, 3, 5), spread: By(30f, 30f, 30f, 30f, 56f), width: 9f, length: 120f, speed: By(6f, 6f, 6f, 6.5f, 7.5f), warning: 40f))
                .Wait(60f))
            .Wait(By(90f, 90f, 90f, 80f, 60f)),
    };
}
