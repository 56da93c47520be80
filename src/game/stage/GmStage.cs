using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// The scrolling background behind everything that flies: a gradient, grids of lines, textured layers, the map's chips,
/// drifting particles, and the solid art. Level scripts, bosses and the play change it as they go.
/// </summary>
public sealed partial class GmStage
{
    private const float kGridSpeedMin = 0.5f; // grids move on when the stage stands still
    private const float kGridSize = 55f;
    private const int kFirstChallengeLandscape = 141; // so that challenges 143 to 145 show the third to fifth one

    private readonly StgDrawEntity?[] m_draw_entity = new StgDrawEntity[(int)CmnStageResourceType.kNum];
    private float m_time;
    private float m_scroll_pos;

    /// <summary>The backdrop of the menus uses only the particles and the lines.</summary>
    public GmStage(ApStage stage, bool isMenu)
    {
        m_apply_draw_type_func = () => SwapDrawType(m_draw_type_flag_req);
        for (int i = 0; i < m_grid_data.Length; i++) m_grid_data[i] = new GmStageGridData();
        for (int i = 0; i < m_layer.Length; i++) m_layer[i] = new GmStageLayer();
        for (int i = 0; i < m_draw_entity.Length; i++)
            m_draw_entity[i] = CmnResource.Instance.GetStageDrawEntity((CmnStageResourceType)i, isFromPool: true);
        Map = new GmStageMap(this);
        m_particle_tex.SetTexture(GetDrawEntity(CmnStageResourceType.kHex).m_texture_index);
        s_line_particle_pos_x = kFirstLineX;
        Stage3D = MakeStage3D(stage, isMenu);
    }

    /// <summary>In units a frame, from the owner in every frame.</summary>
    public float ScrollSpeed { get; set; }

    /// <summary>Light that the stage throws on the objects.</summary>
    public Color4f GlowColor { get; private set; } = new(0.5f, 0.1f, 0.1f, 1f);

    public GmStageMap Map { get; }

    public GmStage3D Stage3D { get; }

    public StgDrawEntity GetDrawEntity(CmnStageResourceType type) => m_draw_entity[(int)type]!;

    public void Update(float elapsed)
    {
        int frame = (int)m_time;
        m_time += elapsed;
        m_scroll_pos += ScrollSpeed * elapsed;
        UpdateGrids(elapsed);
        Map.Update(m_scroll_pos);
        m_particle_tex.Update(elapsed, ScrollSpeed);
        if ((int)m_time != frame) EmitParticle();

        m_actions.Update(elapsed);
        m_actions_bg_color.Update(elapsed);
        foreach (GmStageGridData grid in m_grid_data) grid.Update(elapsed);
        UpdateLayers(elapsed);
        UpdateMapTextures(GmMain.Instance?.GetWorldReductionRenderTexture());
        Update3D(elapsed);
    }

    public void TearDown()
    {
        Map.TearDown();
        for (int i = 0; i < m_draw_entity.Length; i++) StgDrawEntity.SafeTearDown(ref m_draw_entity[i]);
        m_particle_tex.TearDown();
        foreach (GmStageLayer layer in m_layer) layer.TearDown();
        m_actions.Clear();
        m_actions_bg_color.Clear();
        foreach (GmStageGridData grid in m_grid_data) grid.TearDown();
        Stage3D.TearDown();
    }

    private void Update3D(float elapsed)
    {
        GmStage3dDrawTypeFlag arts = GmStage3dDrawTypeFlag.kNone;
        if (IsDrawn(GmStageDrawTypeFlag.kGrid3D))
        {
            arts |= GmStage3dDrawTypeFlag.kGridArt;
            Stage3D.SetColor(GmStage3dDrawType.kGridArt, CalcGridColor(GetGridColor(GmStageDrawType.kGrid3D)));
        }
        if (IsDrawn(GmStageDrawTypeFlag.kTubeLine3D))
        {
            arts |= GmStage3dDrawTypeFlag.kTubeArt;
            Stage3D.SetColor(GmStage3dDrawType.kTubeArt, CalcGridColor(GetGridColor(GmStageDrawType.kTubeLine3D)));
        }
        if (IsDrawn(GmStageDrawTypeFlag.kCube3D)) arts |= GmStage3dDrawTypeFlag.kCubeArt;
        if (IsDrawn(GmStageDrawTypeFlag.kHexRing3D)) arts |= GmStage3dDrawTypeFlag.kHexRingArt;
        Stage3D.DrawTypeFlag = arts;
        Stage3D.Update(elapsed, ScrollSpeed);
    }

    // Each chapter has a landscape of its own.
    private GmStage3D MakeStage3D(ApStage stage, bool isMenu)
    {
        if (isMenu) return new GmStage3D(this, GmStage3DModelType.kNone, stage, isDrawIcosphere: false, isHexRing: false, isMenu: true);
        bool isChapter = ApDefinition.IsChapterModeSeries(ApDefinition.GetGameModeFromStage(stage));
        int landscape = isChapter ? ApDefinition.GetChapterFromStage(stage) : (int)stage - kFirstChallengeLandscape;
        GmStage3DModelType model = landscape switch
        {
            2 => GmStage3DModelType.kHexBelt,
            3 => GmStage3DModelType.kPlane,
            4 => GmStage3DModelType.kStairs,
            _ => GmStage3DModelType.kCube,
        };
        bool isLast = model == GmStage3DModelType.kStairs;
        bool isUnderSun = ApDefinition.GetGameModeFromStage(stage) == ApGameMode.kTrueChapter;
        return new GmStage3D(this, model, stage, isDrawIcosphere: isUnderSun || isLast, isHexRing: isLast, isMenu: false);
    }
}
