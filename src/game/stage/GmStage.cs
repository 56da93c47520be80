using Quorvane.App;

namespace Quorvane.Game;

/// <summary>The scrolling background of a stage.</summary>
public sealed class GmStage(ApStage stage, bool isMenu)
{
    private readonly ApStage m_stage = stage;
    private readonly bool m_is_menu = isMenu;

    public float ScrollSpeed { get; set; }

    public Color4f GlowColor { get; private set; } = new(0.5f, 0.1f, 0.1f, 1f);

    public Color4f BgColorTop { get; private set; } = Color4f.White;

    public Color4f BgColorBottom { get; private set; } = Color4f.White;

    public GmStage3D Stage3D { get; } = new();

    public void Update(float elapsed)
    {
    }

    public void UpdateMusicBeat(bool enable, bool isOnBeat)
    {
    }

    public void Draw(bool isSimple)
    {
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
}
