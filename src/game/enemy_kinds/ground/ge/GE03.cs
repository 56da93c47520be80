/*
 * Runs a tank through rounds of waiting, firing and resting. SetupNormal starts a timeline that
 * fires once, and UpdateNormal watches it; when it ends, UpdateBreak takes over, lets the bullets
 * finish, counts BreakLeft down and starts the next round. Low on the field the rounds end and
 * only UpdateTrail goes on.
 */
using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GE;

namespace Quorvane.Game;

/// <summary>
/// The large green tank. It drives to its place and fires long bursts or fans, with long breaks between them.
/// </summary>
internal static class GE03
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGE03] = Tank(life: 110, trueLife: 165).Drops(3, 1),
    };

    /// <summary>Along a heading for so many frames. The longer it drives, the longer are its breaks.</summary>
    public static EnemyOrders Drive(float heading, float speed, float frames, bool hasFans = false) =>
        EnemyOrders.Heading(heading, speed, frames, hasFans ? 1f : 0f);

    public static EnemyOrders StandWithFans() => Drive(180f, 0f, 0f, hasFans: true);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GE03 = new(
        SetupAppear, null, SetupNormal, UpdateNormal, null, UpdateDead);

    private static readonly Vector2 kLongMuzzle = new(0f, -35f);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.BackGlowAlpha = 1f;
        enemy.Color = new Color4f(0f, 0.5f, 0f, 1f);
        SetSize(enemy, 0.8f);
        // StandWithFans gives speed 0 and time 0, so that tank takes the other branch and faces
        // the ship at once.
        if (enemy.m_create_spec.m_work1 != 0f && enemy.m_create_spec.m_work2 > 0f) SetOff(enemy);
        else FaceShip(enemy);
    }

    /// <summary>Also begins each further burst.</summary>
    private static void SetupNormal(GmEnemy enemy)
    {
        // 190 at Rank 0, 90 at Rank 1; UpdateBreak uses it up, so each round has to refill it.
        BreakLeft(enemy) = 190f - 100f * Rank;
        // The drive time is waited out in every round, not only the first: a drive of 100 puts 120
        // before each burst, even after the tank has stopped.
        Timeline.Of(enemy).Wait(enemy.m_create_spec.m_work2 + 20f).Do(Fire).Wait(90f).Run();
    }

    private static void Fire(GmEnemy enemy)
    {
        if (IsShipOver(enemy)) return;
        GmBlaType script = enemy.m_create_spec.m_work3 == 0f ? GmBlaType.kGE03_0 : GmBlaType.kGE03_1;
        enemy.RunBltEmitterBLA(script, 1, kLongMuzzle);
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        UpdateTrail(enemy, elapsed);
        if (enemy.GetGlobalPos2f().Y >= 380f - 140f * (1f - Rank))
        {
            // Past the limit, 240 at Rank 0 and 380 at Rank 1, removing the action drops a shot
            // still waiting in the timeline, and UpdateTrail never starts another round.
            GoOnWith(enemy, UpdateTrail);
            enemy.Behavior!.RemoveAction();
            return false;
        }
        StopAtEndOfDrive(enemy);
        // Turns to the ship only while standing, so a rolling tank isn't turned here.
        if (enemy.Vel.IsZero()) enemy.Rotation = RotateToPlayer(enemy, elapsed, kAimStep);
        if (enemy.Behavior!.IsEndAction()) GoOnWith(enemy, UpdateBreak);
        return false;
    }

    private static bool UpdateBreak(GmEnemy enemy, float elapsed)
    {
        UpdateTrail(enemy, elapsed);
        // The break counts from the end of the burst, not from its start.
        if (!enemy.IsFinishedBulletEmitter()) return false;
        BreakLeft(enemy) -= elapsed;
        if (BreakLeft(enemy) > 0f) return false;
        // SetupNormal has to go with this switch: without a new timeline UpdateNormal would find
        // the old one ended and go straight back to the break.
        GoOnWith(enemy, UpdateNormal);
        SetupNormal(enemy);
        return false;
    }

    private static bool UpdateTrail(GmEnemy enemy, float elapsed)
    {
        ParticleForBombEnemy(enemy, Vec2f.New(120f), false);
        return false;
    }

    private static bool UpdateDead(GmEnemy enemy, float elapsed) => UpdateDeadExplosionSmall(enemy, elapsed, 25f, 45f);

    /// <summary>
    /// Swaps only the update step and runs no setup. The behavior must be a GmEmyBehaviorSimple, or
    /// the cast throws.
    /// </summary>
    private static void GoOnWith(GmEnemy enemy, GmEmyBehaviorUpdateFunc update) =>
        ((GmEmyBehaviorSimple)enemy.Behavior!).SetUpdateFunction(update);

    private static ref float BreakLeft(GmEnemy enemy) => ref enemy.GetWork().m_data_f32_0;

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A long burst at where the ship was: one step aside, and the lane is shut for a while.
        [GmBlaType.kGE03_0] = s => s
            .Look(kEllipse, kMagenta)
            .Burst(By(4, 6, 8, 10, 12), speed: "1.8 + 1.6 * $rank", wait: By(10f, 9f, 8f, 7f, 6f)),

        // Fans, each in the gaps of the last.
        [GmBlaType.kGE03_1] = s => s
            .Look(kEllipse, kMagenta)
            .Fan(By(3, 3, 5, 6, 8), spread: By(50f, 44f, 60f, 60f, 70f), speed: "1.6 + 1.3 * $rank").Wait(20f)
            .Fan(By(2, 2, 4, 5, 7), spread: By(25f, 22f, 45f, 48f, 60f), speed: "1.6 + 1.3 * $rank").Wait(20f)
            .Fan(By(0, 3, 5, 6, 8), spread: By(0f, 44f, 60f, 60f, 70f), speed: "1.6 + 1.3 * $rank"),
    };
}
