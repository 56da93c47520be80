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

/// <summary>
/// A great carrier. It hangs in the field between its guns and goes through a list of figures: rings, lanes, and a curtain. At
/// their end it bursts.
/// </summary>
internal static class M02
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kM02] = Large(Look.kM, life: 2000, trueLife: 2800).Drops(5, 8),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_M02 = new(
        SetupAppear, UpdateGathering, SetupNormal, Hang, SinkAsWreck, ExplodeLate);

    private static void SetupAppear(GmEnemy enemy) => Gather(enemy, MountGuns);

    private static void MountGuns(GmEnemy enemy)
    {
        ShakeOnce();
        MountPair(enemy, GmEnemyType.kGG06);
        MountLargePair(enemy, GmEnemyType.kGG05, 180f, 100f, 0.5f);
        if (Difficulty >= ApDifficulty.kVeryHard) MountLargePair(enemy, GmEnemyType.kGG05, 120f, -100f, 0.4f);
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        var side = new Vector2(30f, -10f);
        bool isFull = Difficulty >= ApDifficulty.kNormal;
        Arrive();
        Timeline.Of(enemy)
            .FireIf(isFull, GmBlaType.kM01_00)
            .Wait(200f).Fire(GmBlaType.kM02_00, kPasses)
            .Wait(420f)
            .FireIf(isFull, GmBlaType.kM02_03, kEndless, side)
            .FireIf(isFull, GmBlaType.kM02_03, kEndless, side with { X = -side.X })
            .Wait(60f).Fire(GmBlaType.kM02_01, kPasses)
            .Wait(480f).Fire(GmBlaType.kM02_02, kEndless)
            .Wait(400f).FireIf(isFull, GmBlaType.kM02_04)
            .Wait(600f).Die()
            .Run();
    }

    // What it fires

    private const int kColumns = 11;
    private const float kColumnGap = 31f; // so many columns span the field

    private static readonly BulletScriptTable s_shots = new()
    {
        // Rings that follow each other, each in the gaps of the last.
        [GmBlaType.kM02_00] = s => s
            .Look(kCircle, kPurple)
            .Repeat(By(1, 2, 2, 3, 3), pair => pair
                .Ring(RingShots, speed: "1.1 + 0.7 * $rank", Turned(0f)).Wait(22f)
                .Ring(RingShots, speed: "1.1 + 0.7 * $rank", Turned(180f / RingShots)).Wait(22f)),

        // Fans at the ship, whose middle is free: whoever stays in the lane lives.
        [GmBlaType.kM02_01] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(1, 2, 2, 3, 4), fan => fan
                .Fan(By(2, 4, 6, 8, 10), spread: By(36f, 80f, 100f, 112f, 126f), speed: "1.6 + 1.1 * $rank")
                .Wait(By(110f, 70f, 60f, 44f, 34f))),

        // A ring that stops, hangs, and darts at the ship one after another.
        [GmBlaType.kM02_02] = s => s
            .Look(kCircle2, kPurple)
            .Ring(By(5, 6, 8, 11, 14), speed: By(2f, 2.1f, 2.3f, 2.5f, 2.7f), Turned(0f),
                Flights.Hover(brake: 40f, hang: "30 + 40 * $rand", speed: "1.4 + 1.2 * $rank"))
            .Wait(By(99f, 96f, 92f, 88f, 80f)),

        // Two thin lines that keep the ship in a lane, or out of it.
        [GmBlaType.kM02_03] = s => s
            .Look(kEllipseThin, kPurple)
            .Burst(By(0, 0, 6, 9, 12), speed: "2.2 + 1.6 * $rank", wait: 7f, Turned(0f))
            .Wait(50f),

        // A curtain whose door wanders from edge to edge.
        [GmBlaType.kM02_04] = s => s
            .Look(kCircle, kPurple)
            .Curtain(rows: By(7, 9, 12, 16, 20), shots: kColumns, gap: kColumnGap, doorWidth: By(5, 4, 3, 3, 2),
                speed: "1.1 + 0.8 * $rank", wait: By(75f, 58f, 44f, 33f, 27f)),
    };

    private static int RingShots => By(8, 11, 15, 20, 26);
}
