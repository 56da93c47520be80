using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GE;

namespace Quorvane.Game;

/// <summary>A tank that stands and fires at the ship again and again.</summary>
internal static class GE01
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGE01] = Tank(life: 30, trueLife: 45),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GE01 = new(
        GE00.SetupAppear, null, SetupNormal, GE00.UpdateNormal, update_dead: Burst);

    private static void SetupNormal(GmEnemy enemy) =>
        Timeline.Of(enemy).Fire(GmBlaType.kGE01, BulletEmitterBLA.kEndless, kMuzzle).Run();

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // One shot without end; from hard on pairs that leave as one.
        [GmBlaType.kGE01] = s => s
            .Look(kEllipse, kMagenta)
            .Wait(20f)
            .Column(By(1, 1, 1, 2, 3), slowest: By(1.4f, 1.6f, 2f, 2.1f, 2.4f), fastest: By(1.4f, 1.6f, 2f, 2.5f, 3.2f))
            .Wait(By(110f, 94f, 76f, 60f, 48f)),
    };
}
