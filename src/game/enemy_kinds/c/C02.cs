/*
 * Flies an enemy in from one side, through a half turn and back out at a constant speed of 10,
 * firing on a timer. SetupAppear keeps the signed speed in the enemy's work data, and UpdateNormal
 * rebuilds the velocity from it on each update, so both must use the same slot.
 */
using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_C;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Shoots in from the side, swings down, and flies back to where it came from. It fires at the turn.</summary>
internal static class C02
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kC02] = Small(Look.kC, life: 5, trueLife: 8),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_C02 = new(
        SetupAppear, GrowIn, SetupNormal, UpdateNormal, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        ref float speed = ref enemy.GetWork().m_data_f32_0;
        speed = 10f * Side(enemy);
        enemy.Vel = new Vector2(speed, 0f);
        enemy.Attr |= StgObject.Attribute.kRotateDir;
        SetupLook(enemy);
        Timeline.Of(enemy).FlashIn(0.75f, 0.45f, 5f).Run();
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        Timeline timeline = Timeline.Of(enemy).Wait(7f).Do(Fire);
        // The waits add up: this shot comes at about frame 24, with 144 degrees turned, against 42
        // degrees at frame 7.
        if (Difficulty >= ApDifficulty.kHard) timeline = timeline.Wait(17f).Do(Fire);
        timeline.Run();
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        const float swingFrames = 30f;
        float speed = enemy.GetWork().m_data_f32_0;
        // Frame 15 gives 90 degrees. From frame 30 on the cap holds 180, and the enemy flies
        // straight back.
        int turned = (int)(MathF.Min(enemy.Behavior!.StateTime / swingFrames, 1f) * VclMath.kAngle180);
        // Flipping the sign of both angle and speed mirrors only the sideways part, so enemies
        // from either side swing down.
        enemy.Vel = Vec2f.MakeVector(speed < 0f ? -turned : turned, speed);
        return false;
    }

    private static void Fire(GmEnemy enemy)
    {
        float speed = Difficulty <= ApDifficulty.kEasy ? 1.75f : 2f + 3f * Rank;
        FireAimed(enemy, speed, kMini, kMagenta);
        if (Difficulty >= ApDifficulty.kHard) FireAimed(enemy, speed + 0.15f, kMini, kMagenta);
    }
}
