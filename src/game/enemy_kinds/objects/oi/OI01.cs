using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_OI;

namespace Quorvane.Game;

/// <summary>
/// A fortress that fires one fan at a time, if it is high enough when it begins. OI03 and OI04 are weaker ones.
/// </summary>
internal static class OI01
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [GmEnemyType.kOI01] = Fortress(life: 480, trueLife: 680),
        [GmEnemyType.kOI03] = Fortress(life: 420, trueLife: 600),
        [GmEnemyType.kOI04] = Fortress(life: 420, trueLife: 600),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OI01 = new(
        StandOnGround, null, SetupNormal, HoldGround, GoUp, Blast);

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OI03 = kEnemyBehavior_OI01;
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OI04 = kEnemyBehavior_OI01;

    private static void SetupNormal(GmEnemy enemy)
    {
        const float lowestToBegin = 300f;
        float wait = 300f - (IsExtraMode ? 280f : 250f) * Rank;
        if (GmMain.Instance.GetSpec().GameMode == ApGameMode.kChallenge) wait = 150f - 130f * Rank;
        Timeline.Of(enemy)
            .Wait(wait)
            .FireIf(enemy.GetGlobalPos2f().Y <= lowestToBegin, GmBlaType.kOI01_00, kEndless)
            .Run();
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // One fan at a time, and a breath.
        [GmBlaType.kOI01_00] = s => s
            .Look(kEllipse, kMagenta)
            .Fan(By(3, 3, 5, 5, 7), spread: By(44f, 44f, 60f, 56f, 66f), speed: "1.4 + 1.1 * $rank")
            .Wait(By(110f, 95f, 72f, 54f, 38f)),
    };
}
