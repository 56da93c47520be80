using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GC;

namespace Quorvane.Game;

/// <summary>The first reactor: a wheel of three arms. Go round with it.</summary>
internal static class GC00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGC00] = Reactor(life: 700, trueLife: 1000),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GC00 = new(
        Hide, WaitInGround, SetupNormal, Breathe, BreakDown, BurnOut);

    private static void SetupNormal(GmEnemy enemy)
    {
        bool isStrong = Mode == ApGameMode.kChallenge || (IsExtraMode && Difficulty >= ApDifficulty.kNormal);
        ComeOut(enemy)
            .FireIf(isStrong && Difficulty >= ApDifficulty.kHard, GmBlaType.kGC00_01, kEndless)
            .Fire(isStrong ? GmBlaType.kGC00_02 : GmBlaType.kGC00_00, kEndless)
            .Run();
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Three arms: go round with them. From hard on a slower one leaves with each, and bends away from it.
        [GmBlaType.kGC00_00] = s => s
            .Look(kCircle, kPurple)
            .Together(
                fast => fast.Arms(3, ArmShots, speed: "1.2 + 0.7 * $rank", ArmWait),
                slow => slow.Arms(By(0, 0, 0, 3, 3), ArmShots, speed: "0.6 + 0.5 * $rank", ArmWait)),

        // Slow rings under the arms.
        [GmBlaType.kGC00_01] = s => s
            .Look(kCircle2, kMagenta)
            .Ring(By(0, 0, 0, 12, 16), speed: "0.9 + 0.4 * $rank", Turned(0f))
            .Wait(By(100f, 100f, 100f, 90f, 70f)),

        // Five arms.
        [GmBlaType.kGC00_02] = s => s
            .Look(kCircle, kPurple)
            .Arms(5, shots: By(12, 14, 18, 24, 30), speed: "1.3 + 0.8 * $rank", wait: By(22f, 17f, 12f, 8f, 6f)),
    };

    private static int ArmShots => By(16, 20, 30, 36, 40);

    private static float ArmWait => By(24f, 17f, 10f, 8f, 6f);
}
