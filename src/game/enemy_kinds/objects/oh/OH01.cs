using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>A glowing tower. From hard on it fires at the ship, except while that is over it or beside it.</summary>
internal static class OH01
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kOH01] = OH00.Tower(life: 260, trueLife: 380),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OH01 = new(
        SetupAppear, GrowIn, SetupNormal, UpdateNormal, OH00.SetupDead, Explode);

    private static void SetupAppear(GmEnemy enemy)
    {
        OH00.SetupAppear(enemy);
        enemy.BackGlowAlpha = 1f;
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        if (Difficulty >= ApDifficulty.kHard) enemy.RunBltEmitterBLA(GmBlaType.kOH01_00, repeat: 1);
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        ParticleForBombEnemy(enemy, new Vector2(150f, 150f), false);
        if (enemy.GetGlobalPos2f().Y >= 230f + 150f * Rank) enemy.RemoveBltEmitterAll();
        else enemy.PauseBltEmitter = IsSealBullet(enemy, radius: 0f);
        return false;
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Single shots from afar, at last in pairs.
        [GmBlaType.kOH01_00] = s => s
            .Look(kEllipse, kMagenta)
            .RepeatForever(shot => shot
                .Wait(By(90f, 80f, 70f, 56f, 42f))
                .Column(By(1, 1, 1, 1, 2), slowest: 2.4f, fastest: By(2.4f, 2.4f, 2.4f, 2.6f, 3.2f))),
    };
}
