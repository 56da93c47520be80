using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_A;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>An A04 in a hurry: it drops in, fires a handful of lines and leaves.</summary>
internal static class A24
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA24] = Small(Look.kA, life: 14, trueLife: 20),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A24 = new(
        A04.SetupAppear, GrowIn, SetupNormal, A04.UpdateNormal, update_dead: Burst);

    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(By(20f, 20f, 0f, 0f, 0f))
        .Fire(IsEarly ? GmBlaType.kA24_01 : GmBlaType.kA24_00)
        .Wait(By(10f, 10f, 30f, 30f, 30f))
        .LeaveUp()
        .Run();

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A handful before it turns back: lines beside the ship first, then one at it.
        [GmBlaType.kA24_00] = s => s
            .Look(kEllipseThin, kMagenta)
            .Pincer(By(1, 1, 2, 3, 3), gap: 22f, step: 8f, speed: "2 + 1.4 * $rank").Wait(10f)
            .Column(By(1, 2, 3, 4, 6), slowest: By(1.6f, 1.7f, 2f, 2.3f, 2.8f), fastest: By(1.6f, 2f, 2.6f, 3.2f, 4f)),

        // In the early chapters only the lines beside it.
        [GmBlaType.kA24_01] = s => s
            .Look(kEllipseThin, kMagenta)
            .Pincer(By(1, 1, 2, 3, 4), gap: 22f, step: 8f, speed: By(1.6f, 1.7f, 2.2f, 2.6f, 3.2f)),
    };
}
