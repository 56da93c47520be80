using Quorvane.App;
using Quorvane.Framework;

namespace Quorvane.Game;

/// <summary>
/// The pictures that the world is drawn into. Two take turns, so that one can be drawn into the other; three of half the
/// size hold copies for effects, for the stage and for surfaces that show the world; a small one holds soft shadows.
/// </summary>
public sealed partial class GmMain
{
    private readonly VcgRenderTexture[] m_world_rt = new VcgRenderTexture[2];
    private int m_world_rt_flip;
    private VcgRenderTexture m_world_capture_rt = null!;
    private VcgRenderTexture m_world_reduction_rt = null!;
    private VcgRenderTexture m_world_focus_rt = null!;
    private VcgRenderTexture m_shadow_rt = null!;
    private VcgRenderTexture m_stage_rt = null!; // at lower quality

    /// <summary>Stage art sets it during the world's update to get the focus picture of this frame.</summary>
    public bool ReqRenderFocusRT { get; set; }

    public VcgRenderTexture GetWorldRenderTexture() => m_world_rt[m_world_rt_flip];

    public VcgRenderTexture GetCaptureRenderTexture() => m_world_capture_rt;

    public VcgRenderTexture GetWorldReductionRenderTexture() => m_world_reduction_rt;

    public VcgRenderTexture GetWorldFocusRenderTexture() => m_world_focus_rt;

    public void FlipWorldRenderTexture() => m_world_rt_flip = 1 - m_world_rt_flip;

    public void SetWorldRenderTarget() => GetWorldRenderTexture().SetRenderTarget(isClear: false);

    public void SetWorldRenderTarget(Color4f clearColor) =>
        GetWorldRenderTexture().SetRenderTarget(isClear: true, clearColor);

    /// <summary>
    /// The lowest quality paints the world on a smaller canvas, but for stopped time, which is all lines. Those above do so while
    /// a bomb burns: its light lies on the whole field many times over, and shows no fine edges.
    /// </summary>
    private void ChooseFineness()
    {
        const float lowest = 0.5f;
        const float inBomb = 0.75f;
        bool isBombing = !IsHighQuality && GmWorld.Instance.Player.IsBombing();
        bool isSmall = IsLowestQuality && !GmWorld.Instance.IsTheWorldEffect;
        m_stage_rt.ResolutionFactor = isBombing ? inBomb : 1f;
        foreach (VcgRenderTexture target in m_world_rt)
            target.ResolutionFactor = isSmall ? lowest : isBombing ? inBomb : 1f;
    }

    private void CreateRenderTargets()
    {
        Vector2 size = ApScreen.Instance.GetGameWorldRenderTextureSize();
        for (int i = 0; i < m_world_rt.Length; i++)
            m_world_rt[i] = new VcgRenderTexture(size, isAlpha: true, VcgRenderTextureDepth.k24);
        m_world_capture_rt = new VcgRenderTexture(size / 2f);
        m_world_reduction_rt = new VcgRenderTexture(size / 2f);
        m_world_focus_rt = new VcgRenderTexture(size / 2f);
        m_shadow_rt = new VcgRenderTexture(size / 4f);
        m_stage_rt = new VcgRenderTexture(size / 2f, isAlpha: true, VcgRenderTextureDepth.k24);
    }

    private void DisposeRenderTargets()
    {
        foreach (VcgRenderTexture target in m_world_rt) target.Dispose();
        m_world_capture_rt.Dispose();
        m_world_reduction_rt.Dispose();
        m_world_focus_rt.Dispose();
        m_shadow_rt.Dispose();
        m_stage_rt.Dispose();
    }
}
