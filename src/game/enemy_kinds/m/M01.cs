/*
 * Takes a middle-sized carrier through one pass over the field. SetupAppear gives it its look,
 * guns and entry move, and UpdateAppear grows it in and turns the nose. SetupNormal then queues
 * the two fans of s_shots and ends with Leave, while UpdateNormal goes on turning the nose, five
 * times less eagerly.
 */
using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_M;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Crosses to the far side, following the ship with its nose, and leaves over the nearer edge.</summary>
internal static class M01
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kM01] = Middle(Look.kM, life: 340, trueLife: 500).Drops(4, 3),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_M01 = new(
        SetupAppear, UpdateAppear, SetupNormal, UpdateNormal, FallApartWithAllShots, ExplodeSmall);

    private static void SetupAppear(GmEnemy enemy)
    {
        float side = Side(enemy);
        SetupLook(enemy);
        MountPair(enemy, GmEnemyType.kGG03);
        enemy.Vel = new Vector2(0.1f * side, 0.1f);
        Timeline.Of(enemy)
            .FlashIn(0.1f, 0.65f, 120f).Meanwhile.MoveBy(400f * side, 70f, 120f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    /// <summary>
    /// GrowIn is asked first and cuts the expression short when it returns true, so the nose turns
    /// just in the frames where it returns false.
    /// </summary>
    private static bool UpdateAppear(GmEnemy enemy, float elapsed) =>
        GrowIn(enemy, elapsed) || TurnNose(enemy, elapsed, rate: 0.25f);

    /// <summary>
    /// The waits add up to 60 + 150 = 210 before Leave sets the acceleration.
    /// </summary>
    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy)
        .Fire(GmBlaType.kM01_00)
        .Wait(60f)
        .Fire(GmBlaType.kM01_01)
        .Wait(150f)
        .Do(Leave)
        .Run();

    private static bool UpdateNormal(GmEnemy enemy, float elapsed) => TurnNose(enemy, elapsed, rate: 0.05f);

    private static bool TurnNose(GmEnemy enemy, float elapsed, float rate) => AimWithin(enemy, elapsed, 1536, 6144, rate);

    /// <summary>
    /// Side is read again here, not kept from SetupAppear, so the push goes by its value at
    /// departure. A Side of 1 gives (-0.2, -0.05), a Side of -1 gives (0.2, -0.05).
    /// </summary>
    private static void Leave(GmEnemy enemy) => enemy.Acc = new Vector2(-0.2f * Side(enemy), -0.05f);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A fan on its way in.
        [GmBlaType.kM01_00] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(1, 1, 2, 2, 3), fan => fan
                .Fan(By(3, 4, 5, 7, 9), spread: By(60f, 60f, 66f, 78f, 90f), speed: "1.6 + 1.2 * $rank")
                .Wait(18f)),

        // Then a wider one whose middle is free.
        [GmBlaType.kM01_01] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(1, 2, 3, 4, 5), fan => fan
                .Fan(By(4, 4, 6, 8, 10), spread: By(110f, 100f, 110f, 120f, 126f), speed: "1.6 + 1.2 * $rank")
                .Wait(24f)),
    };
}
