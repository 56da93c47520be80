/*
 * Runs the death of a boss along its state time, with explosion_time1 as the break and
 * explosion_time2 as the burst. UpdateDeadBossExplosion is called each frame, lets SwellBoss size
 * the body and starts each step when its moment passes. The steps hand effects, focus lines, blur
 * and sounds to controllers that the whole game shares. Their order matters: opacity lowered at
 * the beginning is raised by later steps, and sound effects are muted by one line and released by
 * another. Smoulder, SwellAndFade, Scatter and DropItems also serve the smaller explosions.
 */
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

public static partial class GmEmyBehaviorFunctions
{
    /// <summary>
    /// Both line layers are shared by the whole screen, so an action is run on them only after
    /// CoverScreen has returned true.
    /// </summary>
    private static SysFocusLinesController DarkLines => SysGraphicsController.FocusLines0;

    private static SysFocusLinesController BrightLines => SysGraphicsController.FocusLines1;

    /// <summary>
    /// The end of a boss: it burns, light falls into it, all sounds stop, it breaks up in slow motion and bursts.
    /// </summary>
    public static bool UpdateDeadBossExplosion(GmEnemy enemy, float elapsed, float explosion_time1, float explosion_time2)
    {
        StgObjBehavior behavior = enemy.Behavior!;
        // Comes before the steps, so that the opacity which the break and the burst set to 1 isn't
        // faded again in the same frame.
        SwellBoss(enemy, explosion_time1, explosion_time2);
        if (elapsed != 0f)
        {
            // With times of 240 and 300, the rings start at 40, the cymbal at 162, the closing
            // lines at 220, silence at 222, the break at 240, slow motion at 244, the burst at 300
            // and the music at 355; the state ends at 360. The first time has to lie above 200, or
            // the moment of the rings falls before the state begins.
            if (behavior.StateCount == 1) BeginBossExplosion(enemy);
            if (behavior.StateTime < explosion_time1 - 60f && behavior.IsBetweenMultipleTime(8)) BurnBoss(enemy);
            // The rings live for 180 frames, so they are gone 20 frames before the break, just as
            // the lines begin to close.
            if (behavior.IsBetweenTime(explosion_time1 - 200f)) DrawLightIn(enemy);
            if (behavior.IsBetweenTime(explosion_time1 - 78f)) CmnSound.PlaySe(CmnSeType.kRevCymbal);
            if (behavior.IsBetweenTime(explosion_time1 - 20f)) CloseLines(enemy);
            if (behavior.IsBetweenTime(explosion_time1 - 18f)) GmWorld.Instance.Moods.SilentSe = true;
            // The gap between the times plus one frame, 61 for 240 and 300, so that the particles
            // of the break last into the burst.
            if (behavior.IsBetweenTime(explosion_time1)) BreakBoss(enemy, explosion_time2 - explosion_time1 + 1f);
            if (behavior.IsBetweenTime(explosion_time1 + 4f)) StgKit.SetTimeRate(0.25f, 50f, player: true);
            // Sound has to return before the burst, which plays two explosion sounds. Keep this
            // above ScatterBoss, because one long frame can pass both moments.
            if (behavior.IsBetweenTime(explosion_time2 - 1f)) GmWorld.Instance.Moods.SilentSe = false;
            if (behavior.IsBetweenTime(explosion_time2)) ScatterBoss(enemy);
            if (behavior.IsBetweenTime(explosion_time2 + 5f)) OpenLines(enemy);
            if (behavior.IsBetweenTime(explosion_time2 + 55f)) GmSound.PlayBGMAfterDestroyedBoss();
        }
        return behavior.StateTime >= explosion_time2 + kAfterExplosion;
    }

    private static void BeginBossExplosion(GmEnemy enemy)
    {
        Vector2 pos = enemy.GetGlobalPos2f();
        Smoulder(enemy);
        GmWorld.Instance.CreateVfx(GmVfxType.kCircleReverseL, pos);
        GmWorld.Instance.CreateVfx(GmVfxType.kCircleDistortionL, pos);
        CmnSound.PlaySe(CmnSeType.kEnemyDestroyedM1);
        Shake(GeCameraEffectType.kRandomShakeL, 20f, withHud: true);
        if (BeginBossBlur(pos)) ScreenBursts.RunLastingBlur(BossBlurPeak(), ScreenBursts.BlurTo(1.05f, 0.002f, 35f));
        BurstLines(DarkLines, 90, 6000);
        BurstLines(BrightLines, 8, 400);

        void BurstLines(SysFocusLinesController lines, int num, int range)
        {
            // When the lines can't be had, no action may run on them, as it would move lines that
            // something else is showing.
            if (!ScreenBursts.CoverScreen(lines, 30f, num, pos, 30f, -1f, range, Color4f.White, Color4f.White, isLock: true)) return;
            // The inner radius opens to 500 in 10 frames and the end action then closes the
            // effect, well within the 30 frames asked for.
            lines.RunAction(VclAction.Sequence(VclAction.ActionToFloat(lines.VarRadiusIn, 500f, 10f), lines.GetEndAction()));
        }
    }

    private static void BurnBoss(GmEnemy enemy)
    {
        GmEnemy.CreateVfxRandomInRect(enemy, GmVfxType.kLineCircleS, 1);
        GmEnemy.CreateVfxRandomInRect(enemy, GmVfxType.kCircleReverseS, 1);
        // True for two calls and false for the next two, so the distortion comes with about half
        // of the burns.
        if (IsOddPair(enemy.Behavior!)) GmEnemy.CreateVfxRandomInRect(enemy, GmVfxType.kCircleDistortionS, 1);
        CmnSound.PlaySe(CmnSeType.kEnemyExplosionS);
        enemy.CreateItem(GmItemType.kScore_00, 2, isAutoCollect: false);
        GmParticle flame = GmWorld.Instance.CreateParticleAdd(
            GmParticleType.kSphere, enemy.GetGlobalPos2f() + RandomVector(-50f, 50f));
        flame.Color = Color4f.Red;
        flame.LifeTime = 20f;
        flame.SetAlpha(1f, 0.25f);
        flame.Size = RandomVector(120f, 160f);
    }

    /// <summary>Two rings close in on the boss.</summary>
    private static void DrawLightIn(GmEnemy enemy)
    {
        CloseRing(GmVfxType.kCircleDistortion, 400f, 370f);
        CloseRing(GmVfxType.kCircleReverse, 395f, 375f).Color = Color4f.WhiteA0;

        GmVfx CloseRing(GmVfxType type, float outer, float inner)
        {
            const float frames = 180f;
            GmVfx ring = GmWorld.Instance.CreateVfx(type, Vec2f.Zero, enemy);
            // Both radii shrink to 0 over the whole life of the ring: the first ring begins 30
            // wide, from 370 to 400, and closes to a point.
            ring.SetDonutRadius(outer, 0f, inner, 0f, frames, frames, 0f, 0f);
            ring.SetLifeTime(frames);
            // The ring is a child at offset zero and moves with the boss, so it still closes on
            // the middle if the boss drifts.
            ring.Attr |= StgObject.Attribute.kParentSyncMove;
            return ring;
        }
    }

    private static void CloseLines(GmEnemy enemy)
    {
        const float frames = 20f;
        Close(DarkLines, 40, 6000, Color4f.WhiteA0);
        Close(BrightLines, 8, 400, Color4f.White);

        void Close(SysFocusLinesController lines, int num, int range, Color4f from)
        {
            if (!ScreenBursts.CoverScreen(
                    lines, frames, num, enemy.GetGlobalPos2f(), 200f, 610f, range, from, Color4f.WhiteA0)) return;
            // Radii and colour run side by side for the same 20 frames, so the lines are narrowest
            // and white exactly at the break.
            lines.RunAction(VclAction.Group(
                ScreenBursts.RadiiTo(lines, 1f, 2f, frames, VclActionTimingMode.kEaseIn),
                VclAction.ActionToColor4f(lines.VarColorIn, Color4f.White, frames)));
        }
    }

    private static void BreakBoss(GmEnemy enemy, float particleFrames)
    {
        Vector2 pos = enemy.GetGlobalPos2f();
        // Smoulder left this layer at 0.75; the fade of a boss with dots starts from full here.
        enemy.SubAlpha = 1f;
        GmEnemy.CreateVfxRandomInRect(enemy, GmVfxType.kLineCircleS, 4);
        GmEnemy.CreateVfxRandomInRect(enemy, GmVfxType.kCircleDistortionS, 1);
        GmEnemy.CreateVfxRandomInRect(enemy, GmVfxType.kCircleReverseS, 3);
        GmEnemy.CreateVfxRandomInRect(enemy, GmVfxType.kLineCircleM, 4);
        GmEnemy.CreateVfxRandomInRect(enemy, GmVfxType.kCircleDistortionM, 1);
        GmEnemy.CreateVfxRandomInRect(enemy, GmVfxType.kCircleReverseM, 2);
        DropItems(enemy, small: 15, large: 10);
        Shake(GeCameraEffectType.kRandomShakeL, 8f, withHud: true);
        GmDemo.Instance.BossExplosion(pos);
        KnockOutDots(enemy, 0.4f);
        if (BeginBossBlur(pos)) ScreenBursts.RunBlur(BossBlurPeak(), ScreenBursts.BlurTo(1.05f, 0.002f, 60f));
        if (ScreenBursts.CoverScreen(DarkLines, 5f, 16, pos, 1f, -1f, 500, Color4f.White, Color4f.WhiteA0))
            DarkLines.RunAction(VclAction.ActionToColor4f(DarkLines.VarColorIn, Color4f.WhiteA0, 5f));
        ScreenBursts.CoverScreen(BrightLines, 5f, 8, pos, 1f, -1f, 300, Color4f.White, Color4f.WhiteA0);
        // The dots stay visible under their particles, unlike in BreakLarge, because the boss is
        // still to be seen until the burst.
        CreateParticleOnPolySprite(enemy, particleFrames, is_hide_polysprite: false);
    }

    private static void ScatterBoss(GmEnemy enemy)
    {
        Vector2 pos = enemy.GetGlobalPos2f();
        // A boss without dots fades from this value on, since SwellBoss multiplies Alpha down in
        // the frames that follow.
        enemy.Alpha = 1f;
        CmnSound.PlaySe(CmnSeType.kEnemyDestroyedM1);
        CmnSound.PlaySe(CmnSeType.kEnemyDestroyedL);
        Shake(GeCameraEffectType.kRandomShakeL, 90f, withHud: true);
        StgKit.SetTimeRate(0.125f, 60f, player: true);
        // Particles come whatever HasManyParticles says; only the smaller explosions depend on it.
        Scatter(enemy, withParticles: true);
        for (int i = 0; i < 32; i++) CreateEmber(pos, enemy.SpreadColor);
        GmDemo.Instance.BossExplosion(pos);
        GmDemo.Instance.EndReverseBlend(enemy, withHexMask: true);
    }

    private static void CreateEmber(Vector2 pos, Color4f color)
    {
        GmParticle ember = GmWorld.Instance.CreateParticleAdd(GmParticleType.kSphere, pos);
        ember.Acc = RandomVector(-0.05f, 0.05f);
        ember.Size = new Vector2(60f);
        ember.Color = color;
        ember.LifeTime = 10f;
        ember.SetAlpha(1f, 0.1f);
    }

    private static void OpenLines(GmEnemy enemy)
    {
        Open(DarkLines, 64, 3000);
        Open(BrightLines, 8, 300);

        void Open(SysFocusLinesController lines, int num, int range)
        {
            // The 99 frames are only an upper bound: the sequence below takes 10 + 15 = 25 frames
            // and then ends the lines itself.
            if (!ScreenBursts.CoverScreen(
                    lines, 99f, num, enemy.GetGlobalPos2f(), 1f, 50f, range, Color4f.White, Color4f.WhiteA0)) return;
            lines.RunAction(VclAction.Sequence(
                ScreenBursts.RadiiTo(lines, 5f, 70f, 10f), ScreenBursts.RadiiTo(lines, 400f, 600f, 15f),
                lines.GetEndAction()));
        }
    }

    /// <summary>A boss that shows no dots keeps its size until it bursts.</summary>
    private static void SwellBoss(GmEnemy enemy, float breakTime, float burstTime)
    {
        const float growFrames = 20f;
        if (enemy.HasAttr(StgObject.Attribute.kDrawPolySprite))
        {
            SwellAndFade(enemy, breakTime, growFrames);
            return;
        }
        // Counted from the burst, not from the break as for a boss with dots. Ten frames after it
        // the rate is 0.5 and the scale twice the original; from 20 frames on it stays at three
        // times.
        float time = enemy.Behavior!.StateTime - burstTime;
        if (time < 0f) return;
        float rate = MathF.Min(time / growFrames, 1f);
        enemy.Alpha *= 1f - rate;
        enemy.Scale = enemy.ScaleOrigin * (1f + kBurstGrowth * rate);
    }

    private static bool BeginBossBlur(Vector2 pos) =>
        ScreenBursts.BeginBlur(SysRadialBlurController.LayerType.kWholeWorld, pos, intensity: 1.2f, power: 0.05f);

    private static VclAction BossBlurPeak() => ScreenBursts.BlurTo(1.5f, 0.1f, 3f);
}
