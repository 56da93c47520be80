using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_L;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>A red wheel with thin threads of shots. Its wreck draws a spiral as it falls, so it matters where it is shot.</summary>
internal static class L01
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kL01] = Middle(Look.kL, life: 160, trueLife: 240),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_L01 = new(
        SetupAppear, GrowIn, SetupNormal, null, SetupDead, UpdateDead);

    private const float kLowestToAnswer = 230f;
    private const float kFallFrames = 90f;
    private const float kBurstFrames = 110f;

    private static readonly Color4f kRed = new(1f, 0f, 0f, 0.3f);

    public static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.Vel = new Vector2(0f, kSinkSpeed);
        enemy.Color = kRed;
        enemy.Rotation = 0;
        enemy.BackGlowAlpha = 1f;
        Timeline.Of(enemy).FlashIn(0.02f, 0.6f, 5f).Run();
    }

    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy).Wait(30f).Fire(GmBlaType.kL01_01).Run();

    private static void SetupDead(GmEnemy enemy)
    {
        Fall(enemy);
        if (enemy.GetGlobalPos2f().Y > kLowestToAnswer) return;
        enemy.UserData = enemy.RunBltEmitterBLA(GmBlaType.kL01_00, repeat: 1);
        enemy.OnTearDown += GmEnemy.SimpleOnTearDown;
    }

    private static bool UpdateDead(GmEnemy enemy, float elapsed)
    {
        StgObjBehavior behavior = enemy.Behavior!;
        if (behavior.StateTime < kFallFrames) (enemy.UserData as BulletEmitterBLA)?.Update(elapsed);
        if (Difficulty >= ApDifficulty.kNormal && enemy.GetGlobalPos2f().Y <= kLowestToAnswer
            && (behavior.IsBetweenTime(kFallFrames) || behavior.IsBetweenTime(kBurstFrames)))
            FireAtOnce(enemy, GmBlaType.kL01_02, frames: 1f);
        return Explode(enemy, elapsed);
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Thin threads, as long as it is high up. The wreck is what counts.
        [GmBlaType.kL01_01] = s => s
            .Look(kEllipse, kPurple)
            .Repeat(By(4, 5, 7, 10, 14), turn => turn.Ring(3, speed: "1.2 + 0.7 * $rank", Turned(0f)).Wait(By(32f, 26f, 18f, 12f, 9f))),

        // The wreck draws a spiral while it falls: where it was shot decides where that stands.
        [GmBlaType.kL01_00] = s => s
            .Look(kTriangle, kPurple)
            .Spiral(By(1, 2, 2, 3, 3), shots: By(10, 11, 13, 14, 16), turn: By(31f, 23f, 19f, 13f, 11f), speed: "1.1 + 0.8 * $rank",
                wait: By(8f, 8f, 7f, 6.5f, 6f)),

        [GmBlaType.kL01_02] = s => s
            .Look(kTriangle, kPurple)
            .Ring(By(6, 8, 12, 16, 20), speed: "1.3 + 0.9 * $rank"),
    };
}
