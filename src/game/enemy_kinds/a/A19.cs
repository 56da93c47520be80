/*
 * Runs a weaver that fires two volleys of aimed fans. SetupSinMove prepares the motion that
 * UpdateSinMove carries on in both phases, and the volleys come from a timeline beside it. A20
 * uses UpdateAppear and UpdateNormal too, so changes to them reach that kind as well.
 */
using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_A;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Weaves along its way and fires two double fans at the ship, unless it is low on the screen.</summary>
internal static class A19
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA19] = Small(Look.kA, life: 36, trueLife: 54).Drops(2).Usually(EnemyOrders.Weave(speed: 1.5f, amplitude: 40f, rate: 700f)),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A19 = new(
        SetupAppear, UpdateAppear, SetupNormal, UpdateNormal, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupSinMove(enemy);
        SetupLook(enemy);
        // Comes after SetupLook so that this size is the one that stays.
        SetSize(enemy, 0.28f);
    }

    public static bool UpdateAppear(GmEnemy enemy, float elapsed)
    {
        if (GrowIn(enemy, elapsed)) return true;
        UpdateSinMove(enemy, elapsed);
        return false;
    }

    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy).Wait(40f).Do(Fire).Wait(40f).Do(Fire).Run();

    public static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        // Moves first, so that the check for being low sees this frame's position.
        UpdateSinMove(enemy, elapsed);
        FallSilentWhenLow(enemy);
        return false;
    }

    private static void Fire(GmEnemy enemy)
    {
        // These fans are fired directly, so the pause is checked here by hand. A volley skipped
        // this way is not made up later.
        if (enemy.PauseBltEmitter) return;
        int shots = By(3, 3, 5, 7, 7);
        float speed = 3f + Rank;
        // Both fans share count and speed and differ only in the third argument. Each volley thus
        // has 6 to 14 shots.
        FireAimedFan(enemy, shots, 2048, speed, kTriangle, kMagenta);
        FireAimedFan(enemy, shots, 1792, speed, kTriangle, kMagenta);
    }
}
