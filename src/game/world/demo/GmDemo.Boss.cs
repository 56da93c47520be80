/*
 * Plays the two closing scenes of a boss. BossDestroyed stops time and starts the colours, blur
 * and lines, after which UpdateBossDestroyed holds a zoom on the boss and eases it back once the
 * stop is over. BossExplosion is a brief zoom with a shaking pivot. Both keep the place in
 * m_boss_pos for their updates, go by m_time, and end by clearing m_is_playing.
 */
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

// The end of a boss.
public sealed partial class GmDemo
{
    private const float kBossDestroyedStopTime = 120f;
    private const float kBossDestroyedBackDuration = 10f;
    private const int kStopDrawMargin = 10;

    private Vector2 m_boss_pos;

    /// <summary>Everything stops while the boss breaks, in colours turned inside out.</summary>
    public void BossDestroyed(Vector2 bossPos)
    {
        CancelAll();
        ChangeDemo(_GmDemoType.kBossDestroyed, isPlayable: true);
        m_boss_pos = bossPos;
        // The same constant times the stop, the held zoom, the focus lines and the wait before the
        // colours fade, so they move together if it changes. The waits of the blur are separate
        // numbers.
        StgKit.StopTime(kBossDestroyedStopTime);
        GmMain.Instance.SetStopDrawMarginCount(kStopDrawMargin);
        GmWorld.Instance.DrawFlag &= ~GmWorldDrawFlag.kItem;
        GmWorld.Instance.Player.StartInvincibleInDemo();
        float gauge = VclRandom.RandfBound(10f, 25f);
        GmMain.Instance.AddScreenShotGauge(gauge, VclRandom.RandfBound(0f, 5f));
        CmnSound.PlaySe(CmnSeType.kEnemyDestroyedM2);
        CmnSound.PlaySe(CmnSeType.kEnemyDestroyedL);
        GmWorld.Instance.SetEnableCameraNoShake(false);
        StgKit.SetCameraSpringShake(
            GeCameraEffectType.kSpringShakeLL, 10f, StgKit.CalcToPlayerDir(bossPos), isHudShake: false);
        ShowBossDestroyed(bossPos);
    }

    /// <summary>Nothing during another scene.</summary>
    public void BossExplosion(Vector2 bossPos)
    {
        // An explosion gives way to a running scene, whereas BossDestroyed cancels what plays and
        // takes over.
        if (m_is_playing) return;
        ChangeDemo(_GmDemoType.kBossExplosion, isPlayable: true);
        m_boss_pos = bossPos;
    }

    private static void ShowBossDestroyed(Vector2 pos)
    {
        SysMonochromeController mono = SysMonochromeController.Instance;
        mono.Halt();
        // Start reports whether it took hold; the blend is set and animated only then.
        if (mono.Start(
            -1f, isNegaposiReversal: true, SysMonochromeController.LayerType.kPartialWorld,
            SysMonochromeController.Priority.kBossDestroyed, isLock: true))
        {
            mono.Set(blend: 0.85f, black: 0f);
            // After the stop of 120 the blend takes 5 to fill, stays for 50 and fades over 60, 235
            // in all, before the end action runs.
            mono.RunAction(VclAction.Sequence(
                VclAction.Wait(kBossDestroyedStopTime), VclAction.ActionToFloat(mono.VarBlend, 1f, 5f), VclAction.Wait(50f),
                VclAction.ActionToFloat(mono.VarBlend, 0f, 60f), mono.GetEndAction()));
        }
        // The duration of 999 is far longer than needed, so the sequence below decides the course:
        // its growth of 5 and wait of 115 add up to the 120 of the time stop.
        if (StartBlur(pos, intensity: 0.85f, power: 0f, duration: 999f))
        {
            SysRadialBlurController blur = SysRadialBlurController.Instance;
            RunBlur(VclAction.Sequence(
                VclAction.Group(
                    VclAction.ActionToFloat(blur.VarIntensity, 1.1f, 3f),
                    VclAction.ActionToFloat(blur.VarBlurPower, 0.0075f, 5f)),
                VclAction.Wait(115f), BlurTo(1f, 0f, 33f)));
        }
        StartLines(
            SysGraphicsController.FocusLines0, kBossDestroyedStopTime, SysFocusLinesController.LayerType.kWorld, 128, pos,
            10f, 500f, 3500, 1f, VcgBlendMode.kNormal, isLock: true);
    }

    private void UpdateBossDestroyed()
    {
        // Repeated at each update, so a sound that starts during the scene is cut off too.
        SilenceWorld();
        // Three jolts of the zoom, 1.5, 2 and 1.25, in the first moments. From 2 until 120 no new
        // zoom is set.
        if (m_time <= 0f) Zoom(1.5f, m_boss_pos);
        else if (m_time <= 1f) Zoom(2f, m_boss_pos);
        else if (m_time <= 2f) Zoom(1.25f, m_boss_pos);
        if (m_time < kBossDestroyedStopTime) return;
        // Runs from 0 to 1 over the ten frames after the stop: at 125 it is 0.5 and the zoom
        // 1.125. The cap makes the last zoom exactly 1 before the scene ends.
        float back = MathF.Min((m_time - kBossDestroyedStopTime) / kBossDestroyedBackDuration, 1f);
        Zoom(VclMath.Lerp(1.25f, 1f, back), m_boss_pos);
        if (back >= 1f) m_is_playing = false;
    }

    private static void SilenceWorld()
    {
        CmnSound.StopSe(CmnSeType.kEnemyAppear);
        CmnSound.StopSe(CmnSeType.kPlySpHoldLoop);
        CmnSound.StopSe(CmnSeType.kPlySpHyperLoop);
        CmnSound.StopSe(CmnSeType.kPlySpTimeEnd);
        CmnSound.GetSound(CmnSeType.kEnemyBeamReady).Pause();
        CmnSound.GetSound(CmnSeType.kEnemyBeamLoop).Pause();
    }

    private void UpdateBossExplosion()
    {
        // Gives zooms of 1.4, then 1.08, then 1. The pivot is drawn afresh at each update, which
        // makes the picture shake until the scale is back at 1.
        float back = m_time <= 0f ? 0f : m_time <= 1f ? 0.8f : 1f;
        var jolt = new Vector2(VclRandom.RandfBound(-30f, 30f), VclRandom.RandfBound(-10f, 10f));
        Zoom(VclMath.Lerp(1.4f, 1f, back), m_boss_pos + jolt);
        if (back >= 1f) m_is_playing = false;
    }
}
