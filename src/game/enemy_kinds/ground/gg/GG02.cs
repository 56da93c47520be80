/*
 * Runs a gun that copies its carrier's scale and rotation both while it appears and while it
 * fires. UpdateAppear waits until the carrier has left its own appearing states, SetupNormal then
 * starts one endless script, and UpdateNormal later silences it through the pause flag. GG03
 * borrows SetupAppear, UpdateAppear and UpdateNormal, so a change to them reaches that gun too.
 */
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GG;

namespace Quorvane.Game;

/// <summary>A gun that turns and shrinks with its carrier. Once that has arrived, it lays rails for a while.</summary>
internal static class GG02
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGG02] = Gun(life: 60, trueLife: 90),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GG02 = new(
        SetupAppear, UpdateAppear, SetupNormal, UpdateNormal, BreakOff, ExplodeSoon, FadeAway, UpdateDeadPatternAlpha);

    public static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.Color = new Color4f(1f, 0.5f, 0f, 0.5f);
        enemy.SubColor = new Color4f(1f, 1f, 0.25f, 1f);
        // SetupLook leaves the emitter paused and neither update here lifts that, so this must
        // come after it or the gun stays silent.
        enemy.PauseBltEmitter = false;
    }

    public static bool UpdateAppear(GmEnemy enemy, float elapsed)
    {
        const float longestWait = 300f;
        FollowCarrier(enemy, elapsed);
        // Without a carrier this is false, and only the limit of 300 on StateTime ends the wait.
        bool hasArrived = enemy.ParentObj is { } carrier &&
            carrier.Behavior!.State is not (StgObjBehaviorStateType.kWaitAppear or StgObjBehaviorStateType.kAppear);
        return hasArrived || enemy.Behavior!.StateTime >= longestWait;
    }

    private static void SetupNormal(GmEnemy enemy) =>
        Timeline.Of(enemy).Wait(5f).Fire(GmBlaType.kGG02_00, kEndless, new Vector2(0f, -34f)).Run();

    public static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        const float fireFrames = 300f;
        // No later step here clears the flag, so the endless script stays silent while the gun
        // goes on following its carrier.
        if (enemy.Behavior!.IsBetweenTime(fireFrames)) enemy.PauseBltEmitter = true;
        return FollowCarrier(enemy, elapsed);
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Rails to both sides of the ship, with doors between the rows.
        [GmBlaType.kGG02_00] = s => s
            .Look(kCircle, kPurple)
            .Burst(By(2, 3, 5, 7, 9), speed: "1.5 + 1.1 * $rank", wait: By(14f, 12f, 9f, 7f, 6f), Turned(0f))
            .Wait(By(70f, 56f, 44f, 34f, 28f)),
    };
}
