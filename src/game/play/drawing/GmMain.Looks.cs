using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

// Which look the world has in this frame.
public sealed partial class GmMain
{
    private const float kSlowEffectSpeed = 0.25f;

    /// <summary>Slow motion may tint the screen.</summary>
    public bool EnableSlowEffect = true;

    /// <summary>Bombs and the hyper special may change the stage's colours.</summary>
    public bool EnableTempColor = true;

    public Color4f OnlyShadowClearColor = new(0.8f, 0.9f, 0.9f, 1f);
    public uint OnlyShadowColor = 0xFF8C5A41;

    /// <summary>Objects throw a shadow on the stage.</summary>
    public bool IsDrawShadow() => GmWorld.Instance is { IsShadow: true, IsTheWorldEffect: false };

    /// <summary>Nothing but the shadow is seen of the objects, except during a bomb.</summary>
    public bool IsDrawOnlyShadow() =>
        GmWorld.Instance is { IsShadow: false, IsTheWorldEffect: false, OnlyShadow: true } && !IsBombInFullForce();

    public bool IsSlowEffect()
    {
        if (m_broken_shield_effect_time > 0f) return true;
        return EnableSlowEffect && StgKit.GetGameSpeed() is > 0f and < kSlowEffectSpeed && IsHighQuality;
    }

    private static bool IsHighQuality => ApMain.Instance.GraphicsQuality > ApGraphicsQuality.kMedium;

    private static bool IsLowestQuality => ApMain.Instance.GraphicsQuality == ApGraphicsQuality.kLowest;

    private static bool IsBombInFullForce() => GmWorld.Instance.Player is { m_is_bombing: true, m_is_bomb_ending: false };
}
