/*
 * Runs the deaths of middling and large enemies and holds the helpers that the boss explosion
 * shares. An update function is called each frame with the same two times, the first before the
 * second; it sizes the body, starts the begin, break and scatter steps as their moments pass, and
 * returns true when the state is over. Progress is read from the behaviour's state time, so
 * nothing is stored here. Looks do carry over on the enemy: Smoulder dims its colours, and the
 * break and scatter steps raise the opacity again.
 */
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>
/// Explosions in three sizes. Each smoulders until its first time, breaks up there, and scatters into its dots at its
/// second time; the state is over 60 frames later. A frame in which time stands still does nothing.
/// </summary>
public static partial class GmEmyBehaviorFunctions
{
    /// <summary>
    /// Leaves room after the scatter for whatever still runs, such as the 40 frames in which the
    /// dots cool. A longer effect needs a longer wait, or the state ends under it.
    /// </summary>
    private const float kAfterExplosion = 60f;
    /// <summary>
    /// Added to 1, not multiplied, so a full rate of 1 gives a scale of three times the original.
    /// </summary>
    private const float kBurstGrowth = 2f;
    private const SysRadialBlurController.LayerType kPartialWorld = SysRadialBlurController.LayerType.kPartialWorld;

    /// <summary>The end of a middling enemy.</summary>
    public static bool UpdateDeadExplosionSmall(GmEnemy enemy, float elapsed, float explosion_time1, float explosion_time2)
    {
        StgObjBehavior behavior = enemy.Behavior!;
        // Has to precede BreakSmall, which sets SubAlpha to full; the fade then works from there
        // in the next frames.
        SwellAndFade(enemy, explosion_time1, growFrames: 10f);
        if (elapsed != 0f)
        {
            if (behavior.StateCount == 1) BeginSmallExplosion(enemy);
            // With times of 30 and 50, one circle comes at 16, the break at 30, its second sound
            // at 34, the scatter at 50, and the state ends at 110.
            if (behavior.StateTime < explosion_time1 && behavior.IsBetweenMultipleTime(16))
                GmEnemy.CreateVfxRandomInRect(enemy, GmVfxType.kLineCircleS, 1);
            if (behavior.IsBetweenTime(explosion_time1)) BreakSmall(enemy);
            if (behavior.IsBetweenTime(explosion_time1 + 4f)) CmnSound.PlaySe(CmnSeType.kEnemyDestroyedM1);
            if (behavior.IsBetweenTime(explosion_time2)) ScatterSmall(enemy);
        }
        return behavior.StateTime >= explosion_time2 + kAfterExplosion;
    }

    /// <summary>The end of a large enemy, and of the parts of bosses.</summary>
    public static bool UpdateDeadExplosion(GmEnemy enemy, float elapsed, float explosion_time1, float explosion_time2)
    {
        StgObjBehavior behavior = enemy.Behavior!;
        SwellAndFade(enemy, explosion_time1, growFrames: 10f);
        if (elapsed != 0f)
        {
            if (behavior.StateCount == 1) BeginLargeExplosion(enemy);
            // The break itself is left out: with a first time of 40, effects and items come at 8,
            // 16, 24 and 32, but not at 40.
            if (behavior.StateTime < explosion_time1 && behavior.IsBetweenMultipleTime(8))
            {
                // The state time is cut to whole eighths and bit 2 tested: 8 gives 1 and false, 16
                // and 24 give 2 and 3 and true, 32 gives 4 and false again. The two looks
                // therefore alternate in pairs.
                bool isLine = IsOddPair(behavior);
                GmEnemy.CreateVfxRandomInRect(enemy, isLine ? GmVfxType.kLineCircleS : GmVfxType.kCircleReverseS, 1);
                enemy.CreateItem(GmItemType.kScore_00, 1, isAutoCollect: false);
            }
            // One frame more than the gap, so that the particles standing in for the dots don't
            // run out before the scatter.
            if (behavior.IsBetweenTime(explosion_time1)) BreakLarge(enemy, explosion_time2 - explosion_time1 + 1f);
            if (behavior.IsBetweenTime(explosion_time2)) ScatterLarge(enemy);
        }
        return behavior.StateTime >= explosion_time2 + kAfterExplosion;
    }

    private static void BeginSmallExplosion(GmEnemy enemy)
    {
        Vector2 pos = enemy.GetGlobalPos2f();
        Smoulder(enemy);
        GmWorld.Instance.CreateVfx(GmVfxType.kLineCircleL, pos);
        PlayQuantizedDestroyedMSe();
        Shake(GeCameraEffectType.kRandomShakeS, 3f);
        // The blur is played only if BeginBlur could start it. It climbs for 3 frames and falls to
        // nothing in 10, so it needs no clean-up later.
        if (ScreenBursts.BeginBlur(kPartialWorld, pos, 0.35f, 0.01f))
            ScreenBursts.RunBlur(ScreenBursts.BlurTo(0.5f, 0.03f, 3f), ScreenBursts.BlurTo(0f, 0f, 10f));
        ScreenBursts.RushLines(pos, enemy.SpreadColor, frames: 1f, 50f, 200f);
    }

    private static void BreakSmall(GmEnemy enemy)
    {
        enemy.SubAlpha = 1f;
        GmEnemy.CreateVfxRandomInRect(enemy, GmVfxType.kLineCircleS, 2);
        GmEnemy.CreateVfxRandomInRect(enemy, GmVfxType.kCircleDistortionS, 1);
        CmnSound.PlaySe(CmnSeType.kEnemyDestroyedM1);
        Shake(GeCameraEffectType.kRandomShakeS, 3f);
    }

    private static void ScatterSmall(GmEnemy enemy)
    {
        enemy.Alpha = 1f;
        GmWorld.Instance.CreateVfx(GmVfxType.kLineCircleM, enemy.GetGlobalPos2f());
        GmWorld.Instance.CreateVfx(GmVfxType.kCircleDistortionM, enemy.GetGlobalPos2f());
        CmnSound.PlaySe(CmnSeType.kEnemyDestroyedM1);
        // The two small items are spread over the body, while the single large one lies at the
        // enemy's position unless the kind puts items on the ground.
        DropItems(enemy, small: 2, large: 1);
        Shake(GeCameraEffectType.kRandomShakeS, 3f);
        Scatter(enemy, HasManyParticles);
    }

    private static void BeginLargeExplosion(GmEnemy enemy)
    {
        Vector2 pos = enemy.GetGlobalPos2f();
        Smoulder(enemy);
        GmWorld.Instance.CreateVfx(GmVfxType.kCircleReverseL, pos);
        GmWorld.Instance.CreateVfx(GmVfxType.kCircleDistortionL, pos);
        PlayQuantizedDestroyedMSe();
        Shake(GeCameraEffectType.kRandomShakeM, 6f);
        if (ScreenBursts.BeginBlur(kPartialWorld, pos, 0.35f, 0.01f))
            ScreenBursts.RunBlur(ScreenBursts.BlurTo(0.4f, 0.05f, 3f), ScreenBursts.BlurTo(0f, 0f, 15f));
        ScreenBursts.RushLines(pos, enemy.SpreadColor, frames: 3f, 50f, 320f, toRadiusIn: 100f, toRadiusOut: 500f);
    }

    private static void BreakLarge(GmEnemy enemy, float particleFrames)
    {
        enemy.SubAlpha = 1f;
        GmEnemy.CreateVfxRandomInRect(enemy, GmVfxType.kLineCircleS, 2);
        GmEnemy.CreateVfxRandomInRect(enemy, GmVfxType.kCircleReverseS, 2);
        GmEnemy.CreateVfxRandomInRect(enemy, GmVfxType.kCircleDistortionS, 2);
        CmnSound.PlaySe(CmnSeType.kEnemyDestroyedM1);
        Shake(GeCameraEffectType.kRandomShakeS, 3f);
        // Knocking out dots and laying particles over them hang on the same condition; where
        // particles are sparse, the dots stay whole until the scatter.
        if (HasManyParticles) KnockOutDots(enemy, 0.2f);
        if (ScreenBursts.BeginBlur(kPartialWorld, enemy.GetGlobalPos2f(), 0.35f, 0.1f))
            ScreenBursts.RunBlur(ScreenBursts.BlurTo(0f, 0f, 5f));
        // Hides the dots while particles take their place. Without the condition above, the body
        // would vanish with little to show for it.
        if (HasManyParticles) CreateParticleOnPolySprite(enemy, particleFrames, is_hide_polysprite: true);
    }

    private static void ScatterLarge(GmEnemy enemy)
    {
        Vector2 pos = enemy.GetGlobalPos2f();
        enemy.Alpha = 1f;
        GmWorld.Instance.CreateVfx(GmVfxType.kCircleReverseL, pos);
        GmWorld.Instance.CreateVfx(GmVfxType.kCircleDistortionL, pos);
        CmnSound.PlaySe(CmnSeType.kEnemyDestroyedM1);
        DropItems(enemy, small: 3, large: 2);
        // The jolt has a direction, from the explosion towards the player, so it can't go through
        // Shake, which takes none.
        StgKit.SetCameraSpringShake(GeCameraEffectType.kSpringShakeM, 3f, StgKit.CalcToPlayerDir(pos), isHudShake: false);
        if (ScreenBursts.BeginBlur(kPartialWorld, pos, 0.3f, 0.2f))
            ScreenBursts.RunBlur(ScreenBursts.BlurTo(0.4f, 0.05f, 2f), ScreenBursts.BlurTo(0f, 0f, 10f));
        ScreenBursts.RushLines(pos, enemy.SpreadColor, frames: 2f, 100f, 200f, toRadiusIn: 100f, toRadiusOut: 400f);
        Scatter(enemy, HasManyParticles);
    }

    private static void Smoulder(GmEnemy enemy)
    {
        // Both layers take the kind's spread colour but stay partly clear, at 0.75 and 0.5, until
        // the break sets SubAlpha and the scatter sets Alpha to 1.
        enemy.SubColor = new Color4f(enemy.SpreadColor, 0.75f);
        enemy.Color = new Color4f(enemy.SpreadColor, 0.5f);
    }

    /// <summary>To three times the size, while the body fades.</summary>
    private static void SwellAndFade(GmEnemy enemy, float from, float growFrames)
    {
        float time = enemy.Behavior!.StateTime - from;
        // Before its start time the body is left as it is, so callers can call this in every frame
        // of the state.
        if (time < 0f) return;
        float rate = MathF.Min(time / growFrames, 1f);
        // Worked out from ScaleOrigin each time, so it doesn't build up: with a start of 30 and 10
        // frames of growth, the scale is twice the original at 35 and three times from 40 on.
        enemy.Scale = enemy.ScaleOrigin * (1f + kBurstGrowth * rate);
        // This does build up, as each frame multiplies what the last one left: rates of 0.1 and
        // 0.2 give 0.9 and then 0.72. The fade is thus faster than the growth and reaches 0 when
        // the rate is 1.
        enemy.SubAlpha *= 1f - rate;
    }

    private static void Scatter(GmEnemy enemy, bool withParticles)
    {
        const float coolingFrames = 40f;
        enemy.SetupPolySpriteSpread(GetExplosionSpreadType());
        // Shorter than kAfterExplosion, so the dots have cooled before the state ends.
        CoolDots(enemy, coolingFrames);
        // The dots spread and cool in either case; only the extra particles are left out.
        if (!withParticles) return;
        CreateParticleExplosion(enemy);
        CreateRepulsionParticle(enemy);
    }

    private static void DropItems(GmEnemy enemy, int small, int large)
    {
        // A count of 0 is allowed and drops nothing, as CreateItem returns at once below 1.
        enemy.CreateItem(GmItemType.kScore_00, small, isAutoCollect: false);
        enemy.CreateItem(GmItemType.kScore_01, large, isAutoCollect: false);
    }

    /// <summary>
    /// The HUD keeps still by default; the boss steps ask for it to shake too.
    /// </summary>
    private static void Shake(GeCameraEffectType type, float frames, bool withHud = false) =>
        StgKit.SetCameraEffect(type, frames, withHud);

    /// <summary>Changes every second time that 8 frames have passed.</summary>
    private static bool IsOddPair(StgObjBehavior behavior) => ((int)behavior.StateTime / 8 & 2) != 0;
}
