/*
 * Steers a small bomb at the ship with speed 2.5 until its timeline sets it off. SetupNormal
 * starts the countdown, while UpdateNormal steers and draws the wake. The update returns false
 * each time, so it does not end the state itself; GoOff does that through BurstInto.
 */
using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_K;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Homes in on the ship, rings in its wake, and bursts a second and a half later.</summary>
internal static class K00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kK00] = Small(Look.kK, life: 24, trueLife: 36).Drops(2).With(GmEmySpecFlag.kNotCountDestructionRate),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_K00 = new(
        SetupAppear, GrowInAhead, SetupNormal, UpdateNormal);

    private static readonly Color4f kWakeColor = new(1f, 0f, 0f, 0.5f);

    /// <summary>
    /// K02 calls this too and then puts its own heading over it, so a change here shows in both.
    /// </summary>
    public static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        Timeline.Of(enemy).FlashIn(0.02f, 0.5f, 15f).Run();
    }

    /// <summary>
    /// A higher Rank gives a longer chase: 90 at Rank 0, 100 at Rank 0.5.
    /// </summary>
    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy).Wait(90f + 20f * Rank).Do(GoOff).Run();

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        FollowShip(enemy, elapsed, 2.5f);
        if (enemy.Behavior!.IsBetweenMultipleTime(6)) DrawWake(enemy);
        return false;
    }

    private static void DrawWake(GmEnemy enemy)
    {
        const float frames = 15f;
        // Ten times Vel behind the bomb, so the gap grows with its speed: a Vel of (0, 2.5) puts
        // the ring 25 back.
        GmVfx ring = GmWorld.Instance.CreateVfx(GmVfxType.kLineCircle, enemy.GetGlobalPos2f() - 10f * enemy.Vel);
        ring.SetLifeTime(frames);
        ring.SetScale(15f, 20f, frames);
        ring.SetColor(kWakeColor, kWakeColor, frames);
    }

    private static void GoOff(GmEnemy enemy) => BurstInto(enemy, GmBlaType.kK00_00);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        [GmBlaType.kK00_00] = s => s
            .Look(kTriangle, kPurple)
            .Ring(By(6, 8, 12, 16, 22), speed: "1.4 + 1.2 * $rank"),
    };
}
