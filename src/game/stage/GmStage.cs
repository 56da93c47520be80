using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>The scrolling background of a stage.</summary>
public sealed class GmStage(ApStage stage, bool isMenu)
{
    private const float kDepth = 20000f;

    private readonly ApStage m_stage = stage;
    private readonly bool m_is_menu = isMenu;

    public float ScrollSpeed { get; set; }

    public Color4f GlowColor { get; private set; } = new(0.5f, 0.1f, 0.1f, 1f);

    public Color4f BgColorTop { get; private set; } = Color4f.White;

    public Color4f BgColorBottom { get; private set; } = Color4f.White;

    public GmStage3D Stage3D { get; } = new();

    public bool GridAlphaFlat { get; set; }

    public float ParticleEmitRate { get; set; } = 2f;

    public void Update(float elapsed)
    {
    }

    public void UpdateMusicBeat(bool enable, bool isOnBeat)
    {
    }

    public void Draw(bool isSimple)
    {
        VcgDraw.Program = VcgShaderProgram.kPrimitive;
        VcgDraw.Blend = VcgBlendMode.kNone;
        VcgDraw.Texture = 0;
        VcgDraw.ForceAppend = false;
        VcgVertexUtil.CalcRectVertices(StgEnvironment.WorldCenter, StgEnvironment.WorldSize, VclVec2fWork.Array4);
        VcgDrawUtil.DrawRectVertex2dColor2(VclVec2fWork.Array4, kDepth, BgColorTop, BgColorBottom);
        GmWorld.Instance.DrawGameInfoOnBG();
    }

    /// <summary>The layer above the objects.</summary>
    public void DrawFront()
    {
    }

    public void TearDown()
    {
    }

    public void SetLayerTexture(GmStageLayerType layer, int texture)
    {
    }

    public void SetLayerColor(GmStageLayerType layer, Color4f color)
    {
    }

    // Changes of the look, after a wait and over a duration

    public void ChangeBgColor(Color4f top, Color4f bottom, float wait, float duration) =>
        (BgColorTop, BgColorBottom) = (top, bottom);

    public void StoreBgColor()
    {
    }

    public void RestoreBgColor(float wait, float duration)
    {
    }

    public void SetDrawType(GmStageDrawTypeFlag type, float wait)
    {
    }

    public void ChangeGridColor(Color4f color, float wait, float duration, GmStageDrawTypeFlag grids)
    {
    }

    public void ChangeGridAlpha(float alpha, float wait, float duration, GmStageDrawTypeFlag grids)
    {
    }

    public void StoreGridColor(GmStageDrawTypeFlag grids)
    {
    }

    public void RestoreGridColor(float wait, float duration, GmStageDrawTypeFlag grids)
    {
    }
}
