using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_M;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>The greatest carrier, with six guns. It is made to last for its minute, and its list of figures, some from M02, is the longest.</summary>
internal static class M03
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kM03] = Large(Look.kM, life: 7000, trueLife: 9000).Drops(5, 12),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_M03 = new(
        SetupAppear, UpdateGathering, SetupNormal, Hang, SinkAsWreck, ExplodeLate);

    private static void SetupAppear(GmEnemy enemy) => Gather(enemy, MountGuns);

    private static void MountGuns(GmEnemy enemy)
    {
        ShakeOnce();
        MountPair(enemy, GmEnemyType.kGG08);
        MountLargePair(enemy, GmEnemyType.kGG07, 180f, 100f, 0.5f, waitRight: 30f, waitLeft: 20f);
        MountLargePair(enemy, GmEnemyType.kGG07, 120f, -100f, 0.4f, waitRight: 10f);
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        bool isFull = Difficulty >= ApDifficulty.kNormal;
        Arrive();
        Timeline.OfMany(enemy)
            .Wait(200f).Fire(GmBlaType.kM03_00)
            .Wait(320f).Fire(GmBlaType.kM03_01)
            .Wait(200f).Fire(GmBlaType.kM03_00)
            .Wait(400f).Fire(GmBlaType.kM03_01, kPasses)
            .Wait(240f).Fire(GmBlaType.kM02_02, kPasses)
            .Wait(300f).Fire(GmBlaType.kM02_04)
            .Wait(120f).Fire(GmBlaType.kM03_00, kPasses)
            .Wait(480f).Fire(GmBlaType.kM03_00)
            .Wait(120f).FireIf(isFull, GmBlaType.kM03_02)
            .Wait(60f).Fire(GmBlaType.kM03_00, kPasses)
            .Wait(300f).FireIf(isFull, GmBlaType.kM03_03)
            .Wait(120f).Fire(GmBlaType.kM03_00).Fire(GmBlaType.kM02_04)
            .Wait(200f).Fire(GmBlaType.kM03_03, kEndless)
            .Wait(180f).FireIf(isFull, GmBlaType.kM03_00, kPasses)
            .Wait(480f).Die()
            .Run();
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // It writes at the ship, line by line.
        [GmBlaType.kM03_00] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(2, 3, 5, 9, 14), line => line
                .Burst(By(2, 3, 4, 5, 6), speed: "1.7 + 1.5 * $rank", wait: By(9f, 9f, 8f, 8f, 7f))
                .Wait(By(50f, 40f, 22f, 12f, 6f))),

        // Slow rings with a wide door where the ship is.
        [GmBlaType.kM03_01] = s => s
            .Look(kCircle, kPurple)
            .Repeat(By(1, 2, 4, 6, 9), ring => ring
                .OpenRing(By(9, 13, 19, 26, 34), gap: By(100f, 80f, 60f, 46f, 36f), speed: "1.1 + 0.6 * $rank")
                .Wait(By(74f, 70f, 36f, 34f, 24f))),

        // A handful of everything, once.
        [GmBlaType.kM03_02] = s => s
            .Look(kCircle2, kPurple)
            .Shotgun(By(0, 0, 14, 22, 34), spread: 130f, slowest: 1f, fastest: By(1.5f, 1.5f, 2.2f, 2.7f, 3.2f), At(180f)),

        // The last seconds: dense rings whose lane turns like the hand of a clock. Go with it.
        [GmBlaType.kM03_03] = s => s
            .Look(kCircle, kPurple)
            .TurnLane(from: 150f, to: 210f)
            .TurnLane(from: 210f, to: 150f),
    };

    private static BulletScript TurnLane(this BulletScript script, float from, float to) => script.TurnDoor(
        rings: By(7, 8, 9, 10, 11), shots: By(10, 13, 17, 22, 28), gap: By(90f, 76f, 60f, 50f, 42f),
        speed: "1.2 + 0.6 * $rank", wait: By(44f, 40f, 34f, 30f, 26f), from, to);
}
