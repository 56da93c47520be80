using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>What the grades of the remix share: the scenery plays along, and circles of light tell what comes.</summary>
public abstract class GmBoss05ReBehavior(StgObject obj) : GmBoss05Behavior(obj)
{
    protected GmBoss05Re Core => (GmBoss05Re)m_boss;

    protected static GmStage3D Scenery => GmWorld.Instance.Stage.Stage3D;

    protected void SetupNormalEffect() => SetupNormalEffect(GeCameraEffectType.kRandomShakeM);

    protected void JoinBattle()
    {
        m_boss.IsHarmless = false;
        m_boss.IsInvincible = false;
        m_boss.ResetScoreRankFrame();
    }

    protected override void ShowRecovery(GmEnemy core)
    {
        ShowCircle(core.GetGlobalPos2f(), 60f, 50f, 150f, 1f, 150f);
        AttachVfx(core, GmVfxType.kCircleCloseReverseM);
    }

    /// <summary>They harm nobody: something to shoot and to gather while the core appears and can't be hit.</summary>
    protected void ReleaseSparks()
    {
        const float lastAt = 240f; // it has passed before the first shots
        const int everyFrames = 20;
        const float fromEdge = 70f;
        const float wide = 45f;
        if (!GmBoss05Re.IsPlainChapter || m_state_time >= lastAt || !IsBetweenMultipleTime(everyFrames)) return;
        ReleaseSpark(fromEdge, wide);
        ReleaseSpark(StgEnvironment.WorldSizeW - fromEdge, -wide);
    }

    private static void ReleaseSpark(float x, float amplitude)
    {
        const float above = -40f;
        EnemyWords.Spawn(GmEnemyType.kC03, new Vector2(x, above), new GmEnemyCreateSpecWork(180f, 3f, amplitude, 1000f));
    }

    // Steps of timelines

    protected static void ShowCircle(Vector2 pos, float frames, float outFrom, float outTo, float inFrom, float inTo) =>
        GmVfxHelper.CreateCircleReverseAndDistortion(
            pos, frames, outFrom, outTo, inFrom, inTo, 0, withHexMask: false, isPrior: false);

    /// <summary>The ship feels it too.</summary>
    protected static void Quake(GeCameraEffectType type, float frames) =>
        StgKit.SetCameraEffect(type, frames, isHudShake: true);

    protected static void VanishShots(GmEnemy core) => GmDemo.VanishEmyBlt(core.GetGlobalPos2f());

    /// <summary>The whole world blurs away from a place and calms down within a second.</summary>
    protected static void BlurWorld(Vector2 pos, float powerFrom, float power)
    {
        if (!ScreenBursts.BeginBlur(SysRadialBlurController.LayerType.kWholeWorld, pos, 1.2f, powerFrom)) return;
        ScreenBursts.RunBlur(ScreenBursts.BlurTo(1.5f, power, 3f), ScreenBursts.BlurTo(1.05f, 0.002f, 60f));
    }

    protected static void RunLines(SysFocusLinesController lines, float radiusIn, float radiusOut, float frames) =>
        lines.RunAction(VclAction.Sequence(
            ScreenBursts.RadiiTo(lines, radiusIn, radiusOut, frames, VclActionTimingMode.kEaseIn), lines.GetEndAction()));
}
