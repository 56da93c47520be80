/*
 * Runs a small bomb that does not steer: it speeds up along the Vel it already has and bursts
 * after a wait of 50. SetupNormal sets both the push and the countdown, and GoOff hands the cross
 * to BurstInto, which also removes the bomb.
 */
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_K;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Speeds on as it was thrown, or hangs where it was placed, and bursts into a cross.</summary>
internal static class K01
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kK01] = Small(Look.kK, life: 20, trueLife: 30).Drops(2).With(GmEmySpecFlag.kNotCountDestructionRate),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_K01 = new(
        SetupAppear, GrowIn, SetupNormal, null, null, Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        Timeline.Of(enemy).FlashIn(0.02f, 0.4f, 15f).Run();
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        // Taken once from Vel, so the push points the same way: (0, 2) gives (0, 0.2). A bomb
        // without speed gets no push and stays put.
        enemy.Acc = 0.1f * enemy.Vel;
        Timeline.Of(enemy).Wait(50f).Do(GoOff).Run();
    }

    private static void GoOff(GmEnemy enemy) => BurstInto(enemy, GmBlaType.kK01_00);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A cross that stretches. Its corners stay free.
        [GmBlaType.kK01_00] = s =>
        {
            s.Look(kEllipse, kPurple);
            // Arms at 0, 90, 180 and 270. The bound leaves out 360, which would lay a second
            // column over the first.
            for (float arm = 0f; arm < 360f; arm += 90f)
                s.Column(By(2, 3, 3, 4, 5), slowest: By(1f, 1f, 1f, 1.1f, 1.2f), fastest: By(1.5f, 1.8f, 2.3f, 2.8f, 3.1f), At(arm));
        },
    };
}
