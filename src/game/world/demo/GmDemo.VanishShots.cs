/*
 * Clears the enemy shots and covers it with a shake, rings, blur and focus lines. It is static and
 * never calls ChangeDemo, so it works during any scene and neither ends one nor takes the
 * controls.
 */
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

public sealed partial class GmDemo
{
    /// <summary>A blast takes every enemy shot from the play-field.</summary>
    public static void VanishEmyBlt(Vector2 pos)
    {
        StgKit.VanishEnemyBulletAll(true);
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeL, 20f, isHudShake: true);
        CmnSound.PlaySe(CmnSeType.kVanishedEnemyBlt);
        GmVfxHelper.CreateCircleReverseAndDistortion(
            pos, 45f, 30f, 500f, 0f, 500f, attr: 0, withHexMask: true, isPrior: false);
        for (int i = 0; i < 2; i++) GmWorld.Instance.CreateVfx(GmVfxType.kLineCircleL, pos).Color = Color4f.WhiteA0;
        GmWorld.Instance.CreateVfx(GmVfxType.kCircleDistortionL, pos);

        // Rises for 3 and sinks for 24, after which RunBlur adds the end; skipped if the blur
        // can't start.
        if (StartBlur(pos, intensity: 1.2f, power: 0.05f))
            RunBlur(VclAction.Sequence(BlurTo(1.5f, 0.1f, 3f), BlurTo(1.05f, 0.002f, 24f)));
        ShowVanishLines(SysGraphicsController.FocusLines0, pos, num: 8, range: 3000, alpha: 0.75f);
        ShowVanishLines(SysGraphicsController.FocusLines1, pos, num: 4, range: 600, alpha: 1f);
    }

    private static void ShowVanishLines(SysFocusLinesController lines, Vector2 pos, int num, int range, float alpha)
    {
        const float duration = 32f;
        // Lines already running, such as those of a death on FocusLines0, keep their place and
        // aren't restarted by the blast.
        if (lines.Enable) return;
        const SysFocusLinesController.LayerType world = SysFocusLinesController.LayerType.kWorld;
        // The spread takes as long as the lines last, so they move until they go.
        if (StartLines(lines, duration, world, num, pos, 50f, 320f, range, alpha, VcgBlendMode.kSub))
            SpreadLines(lines, 100f, 500f, duration);
    }
}
