/*
 * Keeps the chip sets in the order in which AddMapData brought them, and ChangeMap picks one by
 * that index. A set starts at the scroll position of the last Update, makes its chips and moves
 * them. The draw methods then go through the chips of all sets once for each look, so that one
 * render state serves many chips. The two texture infos, where texture 0 means no picture, decide
 * between windows and plain fills, so they have to be set before drawing.
 */
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>
/// The ground of a stage: grids of square chips, one for each level script. One runs at a time; what earlier ones left on
/// the screen scrolls out.
/// </summary>
public sealed class GmStageMap(GmStage stage)
{
    private static readonly Color4f kOverWorldTextureChips_Color = new(1f, 0.25f);

    private readonly List<GmStageMapChipSet> m_chip_set = new(16);
    /// <summary>
    /// True for an empty list as well, which keeps ChangeMap and DidRepeat from indexing into
    /// nothing. The first real map makes it false for good, until TearDown.
    /// </summary>
    private bool m_is_dummy_only = true;
    private int m_map_index;
    private float m_scroll_pos;
    private GmStageMapTextureInfo m_texture_info; // a layer
    private GmStageMapTextureInfo m_texture_info2; // the play itself

    /// <summary>
    /// Asked only by DrawOpaque; DrawTransparent goes on regardless.
    /// </summary>
    public bool IsDrawOpaque { get; set; } = true;

    /// <summary>A dummy stands for a script without a map. While there are only those, nothing happens here.</summary>
    public void AddMapData(GmStageMapData data, bool isDummy)
    {
        // Dummies are added too, so that the indices still match the scripts. The count is read
        // before the set is in the list, so only the first one gets isFirst.
        m_chip_set.Add(new GmStageMapChipSet(data, isFirst: m_chip_set.Count == 0));
        m_is_dummy_only &= isDummy;
    }

    public void ChangeMap(int index)
    {
        if (m_is_dummy_only) return;
        // Comes before the range check: an index outside the list ends the running map and starts
        // none. The cast turns -1 into a huge number, so one comparison covers both ends.
        m_chip_set[m_map_index].Changed();
        if ((uint)index >= m_chip_set.Count) return;
        m_map_index = index;
        m_chip_set[index].Start(m_scroll_pos);
    }

    /// <summary>The running map begins again.</summary>
    public void DidRepeat()
    {
        if (!m_is_dummy_only) m_chip_set[m_map_index].Start(m_scroll_pos);
    }

    public void Update(float scrollPos)
    {
        if (m_is_dummy_only) return;
        m_scroll_pos = scrollPos;
        // Not just the running set: chips of earlier ones still have to move down and be removed
        // below the screen.
        foreach (GmStageMapChipSet set in m_chip_set) set.Update(scrollPos);
    }

    /// <summary>
    /// Stays true after a map has ended, as long as one of its chips is left.
    /// </summary>
    public bool IsNeedDraw()
    {
        foreach (GmStageMapChipSet set in m_chip_set)
            if (set.IsNeedDraw()) return true;
        return false;
    }

    public void SetTextureInfo(in GmStageMapTextureInfo info, in GmStageMapTextureInfo info2) =>
        (m_texture_info, m_texture_info2) = (info, info2);

    /// <summary>Windows onto pictures that nothing shines through.</summary>
    public void DrawOpaque()
    {
        if (!IsDrawOpaque) return;
        if (m_texture_info2.m_texture != 0)
        {
            SetWrap(m_texture_info2.m_texture, VcgTextureWrap.kMirror); // chips show a little more than there is
            DrawWindows(GmStageMapChip.Look.kWorld, m_texture_info2);
            // Put back, so that later uses of the picture do not meet the mirror wrap.
            SetWrap(m_texture_info2.m_texture, VcgTextureWrap.kClamp);
        }
        // Without this picture the same chips get a plain colour in DrawTransparent instead.
        if (m_texture_info.m_texture != 0) DrawWindows(GmStageMapChip.Look.kFill, m_texture_info);
    }

    /// <summary>
    /// From back to front, since each part blends with what is already there: background, fills or
    /// windows, lights, and the lines on top.
    /// </summary>
    public void DrawTransparent()
    {
        DrawBackground();
        if (m_texture_info.m_texture == 0)
        {
            Color4f fill = stage.CalcGridColor(CmnAppearance.kGameMapChipForegroundFillColor);
            DrawFills(GmStageMapChip.Look.kFill, GmStageDefinition.kDepth_MapForeground, fill);
        }
        else
        {
            // Lays the layer's picture thinly over the windows that show the play. The copy keeps
            // texture and coordinates and changes only blend and colours; the field itself stays
            // as it is.
            DrawWindows(GmStageMapChip.Look.kWorld, m_texture_info with
            {
                m_blend = VcgBlendMode.kNormal,
                m_color1 = kOverWorldTextureChips_Color,
                m_color2 = kOverWorldTextureChips_Color,
            });
        }
        DrawRunningLights();
        Color4f line = stage.CalcGridColor(CmnAppearance.kGameMapChipForegroundLineColor);
        DrawLines(GmStageMapChip.Look.kLine, GmStageDefinition.kDepth_MapLineForeground, line);
    }

    public void TearDown()
    {
        // Has to run before the list is cleared: each set gives its chips back to the pool and
        // lets go of their enemies.
        foreach (GmStageMapChipSet set in m_chip_set) set.TearDown();
        m_chip_set.Clear();
        m_is_dummy_only = true;
    }

    private void DrawBackground()
    {
        Color4f fill = stage.CalcGridColor(CmnAppearance.kGameMapChipBackgroundFillColor);
        DrawFills(GmStageMapChip.Look.kBackFill, GmStageDefinition.kDepth_MapBackground, fill);
        Color4f line = stage.CalcGridColor(CmnAppearance.kGameMapChipBackgroundLineColor);
        DrawLines(GmStageMapChip.Look.kBackLine, GmStageDefinition.kDepth_MapLineBackground, line);
    }

    // One draw for all chips that have a part of their look in common.

    private void DrawWindows(GmStageMapChip.Look look, in GmStageMapTextureInfo info)
    {
        Begin(VcgShaderProgram.kTexture0, info.m_blend, info.m_texture);
        foreach (GmStageMapChipSet set in m_chip_set)
            foreach (GmStageMapChip chip in set.Chips)
                if (chip.Has(look)) chip.DrawWindow(info);
    }

    private void DrawFills(GmStageMapChip.Look look, float depth, uint color)
    {
        Begin(VcgShaderProgram.kPrimitive, VcgBlendMode.kNormal, 0);
        foreach (GmStageMapChipSet set in m_chip_set)
            foreach (GmStageMapChip chip in set.Chips)
                if (chip.Has(look)) chip.DrawFill(depth, color);
    }

    private void DrawRunningLights()
    {
        Begin(VcgShaderProgram.kPrimitive, VcgBlendMode.kNormal, 0);
        foreach (GmStageMapChipSet set in m_chip_set)
            foreach (GmStageMapChip chip in set.Chips)
                if (chip.Has(GmStageMapChip.Look.kRunningLight)) chip.DrawRunningLight(m_texture_info);
    }

    private void DrawLines(GmStageMapChip.Look look, float depth, uint color)
    {
        Begin(VcgShaderProgram.kPrimitive, VcgBlendMode.kNormal, 0);
        foreach (GmStageMapChipSet set in m_chip_set)
            foreach (GmStageMapChip chip in set.Chips)
                if (chip.Has(look)) chip.DrawLines(depth, color);
    }

    private static void Begin(VcgShaderProgram program, VcgBlendMode blend, uint texture)
    {
        VcgDraw.Program = program;
        VcgDraw.Blend = blend;
        VcgDraw.Texture = texture;
        // Chips set this to true after drawing, so that the next one joins them. It has to be
        // false again here, because a new look begins with another state.
        VcgDraw.ForceAppend = false;
    }

    private static void SetWrap(uint texture, VcgTextureWrap wrap)
    {
        // TextureWrap takes no texture and works on the bound one, so the binding comes first.
        VcgDraw.BindTexture(texture);
        VcgDraw.TextureWrap(wrap, wrap);
    }
}
