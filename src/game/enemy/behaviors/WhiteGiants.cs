using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>How the white-hot giants (D06 and H05) show themselves: they burst into the field and stand in a ring of light.</summary>
internal static class WhiteGiants
{
    // Embers: many sparks add up, and what burnt to pink and white would hide the shots
    private static readonly Color4f kRingColor = new(0.24f, 0.09f, 0.03f, 0.75f);
    private static readonly Color4f kLineColor = new(1f, 0.63f, 1f, 0.75f);
    private static readonly Color4f kLineEndColor = new(0.96f, 0.18f, 1f, 0f);

    public static void BurstIn(GmEnemy enemy, CmnSeType sound)
    {
        const float frames = 10f;
        Vector2 pos = enemy.GetGlobalPos2f();
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeL, 20f, isHudShake: true);
        CmnSound.PlaySe(sound);
        GmVfxHelper.CreateCircleReverseAndDistortion(
            pos, 45f, 70f, 500f, 1f, 500f, attr: 0, withHexMask: false, isPrior: false);

        SysFocusLinesController lines = SysGraphicsController.FocusLines0;
        if (!lines.Start(frames, SysFocusLinesController.LayerType.kWorld, isLock: false)) return;
        lines.Set(20, pos, 1f, 160f, 1800, kLineColor, kLineEndColor, VcgBlendMode.kAdd);
        VclAction inner = VclAction.ActionToFloat(lines.VarRadiusIn, 30f, frames);
        inner.TimingMode = VclActionTimingMode.kEaseIn;
        lines.RunAction(VclAction.Group(inner, VclAction.ActionToFloat(lines.VarRadiusOut, 600f, frames)));
    }

    /// <summary>Every frame.</summary>
    public static void DrawRing(GmEnemy enemy) => GmEmyBehaviorFunctions.CircleParticle(
        enemy, enemy.Behavior!.TotalTime, kRingColor, count: 16, radius_min: 90f, radius_max: 220f, radius_duration: 90f);
}
