/*
 * Holds the single steps that the timelines of the last act call, each given the core when its
 * moment comes. Most put circles, shaking, sound and shots together; some also change state that
 * later steps need. MarkerOn sets the place at which MarkerFire shoots, and GatherStrength ends
 * the reversed colours that TurnColors starts. The growing effects are drawn at kDefaultPos, while
 * Crash and Pulse follow the core.
 */
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;
using static Quorvane.Game.GmBlaType;

namespace Quorvane.Game;

// The steps of its timelines.
public sealed partial class GmBoss05ReBehavior_3
{
    private static void Uncover(GmEnemy core) => core.IsInvincible = false;

    /// <summary>
    /// Removing the emitters belongs to it: scripts still running, above all endless ones, would
    /// otherwise fill the cleared field again.
    /// </summary>
    private static void VanishAll(GmEnemy core)
    {
        VanishShots(core);
        core.RemoveBltEmitterAll();
    }

    // It grows

    private static void AppearEffect00(GmEnemy core)
    {
        ShowCircle(kDefaultPos, 120f, 50f, 400f, 1f, 400f);
        ShowCircle(kDefaultPos, 60f, 400f, 1f, 350f, 1f);
        Quake(GeCameraEffectType.kRandomShakeL, 10f);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2);
        AppearFocusLines();
        BlurWorld(kDefaultPos, powerFrom: 0.05f, power: 0.1f);
    }

    private static void AppearEffect01(GmEnemy core)
    {
        GmWorld.Instance.CreateVfx(GmVfxType.kCircleReverseM, kDefaultPos);
        GmWorld.Instance.CreateVfx(GmVfxType.kCircleCloseReverseM, kDefaultPos);
        Quake(GeCameraEffectType.kRandomShakeM, 10f);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2);
    }

    private static void AppearEffect02(GmEnemy core)
    {
        AppearEffect01(core);
        AppearFocusLines();
    }

    private static void AppearFocusLines()
    {
        Rush(SysGraphicsController.FocusLines0, 64, 3000);
        Rush(SysGraphicsController.FocusLines1, 8, 300);

        // The lines run only if the controller accepts them. They close in, from radii of 400 and
        // 600 to 1 and 50 within 20 frames.
        static void Rush(SysFocusLinesController lines, int num, int range)
        {
            if (ScreenBursts.CoverScreen(lines, 99f, num, kDefaultPos, 400f, 600f, range, Color4f.White, Color4f.WhiteA0))
                RunLines(lines, 1f, 50f, 20f);
        }
    }

    // Rings that close in on the ship

    private static void SurroundWithMines(GmEnemy core)
    {
        float radius = GmBoss05Re.IsChapter ? 200f : 150f;
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2);
        for (int i = 0; i < 8; i++) SpawnMine(i * 45f, radius, isOtherWay: 0f);
        for (int i = 0; i < 8; i++) SpawnMine(i * 45f, radius + 50f, isOtherWay: 1f);

        static void SpawnMine(float degrees, float radius, float isOtherWay) => EnemyWords.Spawn(
            GmEnemyType.kA23, Vec2f.Zero, new GmEnemyCreateSpecWork(degrees, radius, isOtherWay, 819f, 40f));
    }

    private static void SurroundWithBlocks(GmEnemy core)
    {
        float distance = GmBoss05Re.IsChapter ? 300f : 250f;
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2);
        for (float degrees = 0f; degrees < 360f; degrees += 45f)
        {
            // The block stands opposite to its angle, so the angle handed over points from the
            // block back to the target. With 0 degrees it stands on the side of 180 degrees.
            Vector2 way = StgObject.RotationToVec(VclMath.Deg2Ang(degrees + 180f), distance);
            EnemyWords.Spawn(
                GmEnemyType.kOM01, StgKit.GetEnemyTargetUnhittingPos2f() + way, new GmEnemyCreateSpecWork(degrees, 2f));
        }
    }

    // The marker

    private void MarkerOn(GmEnemy core)
    {
        m_marker.Mark();
        Shake(GeCameraEffectType.kRandomShakeM, 10f);
        CmnSound.PlaySe(CmnSeType.kEnemyChargeEnd);
    }

    /// <summary>
    /// Shoots from the marked place, not from the core, so MarkerOn must have come before. Where
    /// the ship has gone since then doesn't matter here.
    /// </summary>
    private void MarkerFire(GmEnemy core)
    {
        Quake(GeCameraEffectType.kRandomShakeL, 12f);
        m_emitter0.Fire(GmBoss05Re.IsPlainChapter ? kBoss05Re_02_03_1 : kBoss05Re_02_03_0, m_marker.Pos);
    }

    // Bursts

    private void GatherStrength(GmEnemy core)
    {
        m_marker.Sign();
        CmnSound.PlaySe(CmnSeType.kTone);
        GmDemo.Instance.EndReverseBlend(core, withHexMask: true);
    }

    private static void BurstOut(GmEnemy core)
    {
        core.RunBltEmitterBLA(kBoss05Re_02_05, 1);
        TurnColors(core);
    }

    private static void TurnColors(GmEnemy core)
    {
        Quake(GeCameraEffectType.kRandomShakeL, 20f);
        GmDemo.Instance.BeginReverseBlend(core.GetGlobalPos2f());
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2_2);
    }

    private void FireFromBothBalls(GmEnemy core)
    {
        FireBall(GmBoss05RePartsType.kBall00, kBoss05Re_02_06_0);
        FireBall(GmBoss05RePartsType.kBall01, kBoss05Re_02_06_1);
    }

    /// <summary>
    /// A ball that is missing or already broken simply fires nothing, so the script of the other
    /// one isn't held up.
    /// </summary>
    private void FireBall(GmBoss05RePartsType type, GmBlaType script)
    {
        if (m_boss.GetParts((int)type) is { IsAlive: true } ball) ball.RunBltEmitterBLA(script, 1);
    }

    /// <summary>
    /// Reads the position when it runs, at the end of a dash, so circle and shots start at the edge
    /// just reached.
    /// </summary>
    private static void Crash(GmEnemy core)
    {
        ShowCircle(core.GetGlobalPos2f(), 30f, 50f, 200f, 1f, 200f);
        Quake(GeCameraEffectType.kRandomShakeM, 15f);
        core.RunBltEmitterBLA(kBoss05Re_02_14, 1);
    }

    /// <summary>
    /// One circle opens to 200 while a second one closes from there, both within 60 frames.
    /// </summary>
    private static void Pulse(GmEnemy core)
    {
        Vector2 pos = core.GetGlobalPos2f();
        ShowCircle(pos, 60f, 50f, 200f, 1f, 200f);
        ShowCircle(pos, 60f, 200f, 1f, 150f, 1f);
        Quake(GeCameraEffectType.kRandomShakeM, 15f);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2);
    }

    /// <summary>Items count only half from now on: there are so many.</summary>
    private static void Unleash(GmEnemy core)
    {
        TurnColors(core);
        // The rate is static and not bound to this boss, so it applies to items beyond this step
        // until it is set again.
        GmItem.ScoreRate = 0.5f;
    }
}
