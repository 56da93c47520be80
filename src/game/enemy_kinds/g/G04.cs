/*
 * Drives a sprayer by way of kEnemyBehavior_G04: SetupAppear gives it look and spin, then
 * SetupNormal queues its fire and its way out. The shots take their direction from the enemy's
 * rotation, so the spin set at the start shapes the pattern fired later.
 */
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_G;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Bursts out of nothing, spins fast, and for long sprays shots that its spin bends into a whirl.</summary>
internal static class G04
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kG04] = Small(Look.kG, life: 130, trueLife: 190).Drops(3, 2),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_G04 = new(
        SetupAppear, GrowIn, SetupNormal, update_dead: Burst);

    private const int kFastSpin = 1937;

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        // Colour and spin must come after SetupLook, which sets green and a slower 1425.
        enemy.Color = Color4f.Red;
        enemy.RotationVel = kFastSpin;
        // SetupLook lets it live outside the field; unless that is undone here, it would not go
        // once Escape carries it out.
        LetGo(enemy);
        GmVfxHelper.CreateCircleReverseAndDistortion(
            enemy.GetGlobalPos2f(), 45f, 40f, 200f, 20f, 200f, 0, withHexMask: false, isPrior: false);
        Timeline.Of(enemy).FadeIn(1f, 0.55f, 10f).Run();
    }

    /// <summary>
    /// The endless fire doesn't hold up the timeline: with m_work0 at 60 it starts after 60 frames,
    /// and Escape comes at 1260.
    /// </summary>
    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(enemy.m_create_spec.m_work0)
        .Fire(GmBlaType.kG04_00, BulletEmitterBLA.kEndless)
        .Wait(1200f)
        .Do(Escape)
        .Run();

    /// <summary>
    /// From rest it gathers speed upward, since Y grows downward.
    /// </summary>
    private static void Escape(GmEnemy enemy) => enemy.SetVelAndAcc(0f, 0f, 0f, -0.1f);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Arms that its spin bends into a whirl: go round with them.
        [GmBlaType.kG04_00] = s => s
            .Look(kTriangle, kPurple)
            .Wait(By(19f, 15f, 11f, 8f, 5f))
            .Ring(By(1, 2, 2, 3, 3), speed: "1 + 0.8 * $rank", Turned(0f)),
    };
}
