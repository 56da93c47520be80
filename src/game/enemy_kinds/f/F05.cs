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

/// <summary>The skeleton. Ribs of shots spread from its spine and close about the ship.</summary>
internal static class F05
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kF05] = Mothership(Look.kF, life: 1300, trueLife: 1900),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_F05 = new(
        BeginEntry, GrowIn, SetupNormal, FaceShip, SinkAsWreck, ExplodeLate);

    private static void SetupNormal(GmEnemy enemy)
    {
        const GmBlaType ribs = GmBlaType.kF05_00;
        const GmBlaType nose = GmBlaType.kF05_03;
        bool isNormal = Difficulty >= ApDifficulty.kNormal;
        bool isHard = Difficulty >= ApDifficulty.kHard;
        Enter(enemy)
            .Wait(20f).Fire(GmBlaType.kF05_01_0, muzzle: kSideR)
            .Wait(60f).Fire(GmBlaType.kF05_01_1, muzzle: kSideL)
            .Wait(30f).Fire(ribs, muzzle: kSideR)
            .Wait(30f).Fire(GmBlaType.kF05_02, kEndless)
            .Wait(30f).Fire(ribs, muzzle: kSideL)
            .Wait(30f).FireIf(isNormal, ribs, muzzle: kSideR).FireIf(isNormal, ribs, muzzle: kSideL)
            .Wait(30f).FireIf(isHard, nose, muzzle: kTopR).FireIf(isHard, nose, muzzle: kTopL)
            .Wait(210f).FireIf(isHard, nose, kEndless, kTopR).FireIf(isHard, nose, kEndless, kTopL)
            .Wait(30f).Fire(ribs, kEndless, kSideR)
            .Wait(30f).Fire(ribs, kEndless, kSideL)
            .Wait(900f).Do(Escape)
            .Run();
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A few ribs: they spread from the spine and close about the ship. Stay in the middle, or be far outside.
        [GmBlaType.kF05_00] = s => s
            .Look(kEllipse, kMagenta)
            .Ribs(By(1, 1, 2, 3, 4), spread: By(70f, 80f, 100f, 120f, 140f), speed: By(1.3f, 1.4f, 1.7f, 2f, 2.5f))
            .Wait(By(88f, 80f, 60f, 46f, 34f)),

        // The left half of a chest, rib by rib from above; the other half comes from the other side.
        [GmBlaType.kF05_01_0] = s => HalfChest(s, side: 1f),
        [GmBlaType.kF05_01_1] = s => HalfChest(s, side: -1f),

        // It breathes: ribs out of the heart, wide and slow.
        [GmBlaType.kF05_02] = s => s
            .Look(kCircle, kPurple)
            .Ribs(By(2, 2, 3, 4, 6), spread: By(160f, 170f, 190f, 210f, 230f), speed: By(1.1f, 1.2f, 1.4f, 1.6f, 2f), At(kDown))
            .Wait(By(120f, 96f, 70f, 52f, 36f)),

        // The sting between the ribs.
        [GmBlaType.kF05_03] = s => s
            .Look(kEllipseThin, kMagenta)
            .Repeat(3f, sting => sting
                .Column(By(1, 1, 2, 3, 4), slowest: By(2f, 2f, 2f, 2.2f, 2.6f), fastest: By(2f, 2f, 2.5f, 2.8f, 3.5f))
                .Wait(70f)),
    };

    private static BulletScript HalfChest(BulletScript script, float side) => script
        .Look(kCircle, kPurple)
        .Repeat(By(3, 4, 6, 7, 9), rib => rib
            .Column(By(1, 2, 2, 3, 4), slowest: By(1.1f, 1.1f, 1.3f, 1.5f, 1.8f), fastest: By(1.1f, 1.3f, 1.6f, 1.9f, 2.4f), At(kDown + 60f * side),
                Flights.Bend(after: By(30f, 28f, 24f, 20f, 16f), -95f * side, frames: By(90f, 84f, 72f, 62f, 50f)))
            .Wait(By(26f, 20f, 13f, 11f, 8f)));
}
