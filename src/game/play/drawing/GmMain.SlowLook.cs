using Quorvane.Framework;

namespace Quorvane.Game;

/// <summary>
/// Slow motion paints the world in three flat colours. The ship, enemy shots and all that lies above them are drawn after
/// that, as they always are: this is when the player has time to read them.
/// </summary>
public sealed partial class GmMain
{
    // Brightness at which one colour changes to the next
    private const float kThreshold0 = 0.1f;
    private const float kThreshold1 = 0.6f;

    // Darker than any shot, so that its pale core stands out
    private static readonly Color4f[] kShieldEffectColor =
        [new(0.12f, 0f, 0.02f, 1f), new(0.4f, 0.03f, 0.08f, 1f), new(0.84f, 0.1f, 0.2f, 1f)];

    private static readonly Color4f[] kSlowEffectColor = [Color4f.Black, new(0f, 0.24f, 0.36f, 1f), new(0f, 0.61f, 0.78f, 1f)];

    private void TintSlowWorld()
    {
        if (!IsSlowEffect()) return;
        VcgRenderTexture world = GetWorldRenderTexture();
        FlipWorldRenderTexture();
        SetWorldRenderTarget(Color4f.Black);
        m_camera.UpdateAndApply();
        Color4f[] colors = m_broken_shield_effect_time > 0f ? kShieldEffectColor : kSlowEffectColor;
        VcgShaderHelper.SetThreshold3(kThreshold0, kThreshold1, colors[0], colors[1], colors[2]);
        VcgDraw.Blend = VcgBlendMode.kNone;
        VcgDraw.ForceAppend = false;
        DrawOverField(world, Color4f.White, Vec2f.Zero, Vec2f.One);
    }
}
