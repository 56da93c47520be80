using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>A target that looks like the first, but fires a few single shots, with time to look at each.</summary>
internal static class Tutorial02
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kTutorial02] = Small(Look.kTutorial, life: 12, trueLife: 12),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_Tutorial02 = new(
        Tutorial00.SetupAppear, GrowIn, SetupNormal, update_dead: Burst);

    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(30f)
        .Fire(GmBlaType.kTutorial02_00, repeat: 6)
        .Wait(Tutorial00.kPatience)
        .Do(Tutorial00.Leave)
        .Run();

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // One shot, and time to look where it goes.
        [GmBlaType.kTutorial02_00] = s => s
            .Look(kKome, kMagenta)
            .Fire(Aim(), speed: "1.4 + 1.5 * $rank")
            .Wait(80f),
    };
}
