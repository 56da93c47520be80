using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// One grid of chips on its way down the screen. Rows are made as they come into view; chips keep their own place in the
/// scroll, so those of an earlier run go on undisturbed when the grid starts again.
/// </summary>
public sealed class GmStageMapChipSet(GmStageMapData mapData, bool isFirst)
{
    private readonly List<GmStageMapChip> m_chips = new(64);
    private bool m_is_end = true; // makes no more chips
    private float m_offset; // where in the scroll row 0 has its lower edge at the bottom of the screen
    private int m_next_row;

    internal List<GmStageMapChip> Chips => m_chips;

    public bool IsNeedDraw() => m_chips.Count > 0;

    /// <summary>
    /// The first grid of a stage fills the screen at once. Later ones come in from above, and one that is still on the screen
    /// follows itself without a gap.
    /// </summary>
    public void Start(float scrollPosOffset)
    {
        float top = m_chips.Count > 0 ? MathF.Max(scrollPosOffset, m_chips[^1].NextOrigin) : scrollPosOffset;
        m_offset = isFirst && m_chips.Count == 0 ? scrollPosOffset : top + StgEnvironment.WorldSizeH;
        m_next_row = 0;
        m_is_end = mapData.IsEmpty();
    }

    /// <summary>Another map begins.</summary>
    public void Changed() => m_is_end = true;

    public void Update(float scrollPos)
    {
        if (!m_is_end) MakeRows(scrollPos);
        for (int i = m_chips.Count - 1; i >= 0; i--)
        {
            m_chips[i].Update(scrollPos);
            if (m_chips[i].IsBelowScreen) Remove(i);
        }
    }

    public void TearDown()
    {
        for (int i = m_chips.Count - 1; i >= 0; i--) Remove(i);
    }

    private void MakeRows(float scrollPos)
    {
        float above = scrollPos - m_offset + StgEnvironment.WorldSizeH;
        int end = Math.Min((int)(above / GmStageMapData.kChipSize) + 1, mapData.RowNum);
        for (; above >= 0f && m_next_row < end; m_next_row++) MakeRow(m_next_row, scrollPos);
        m_is_end = m_next_row >= mapData.RowNum;
    }

    private void MakeRow(int row, float scrollPos)
    {
        float origin = m_offset + row * GmStageMapData.kChipSize - StgEnvironment.WorldSizeH;
        for (int col = 0; col < mapData.ColNum; col++)
        {
            GmMapChipType code = mapData.GetChipType(row, col);
            if (code == GmMapChipType.kDispNone) continue;
            GmStageMapChip chip = CmnPool.StageMapChipPool.GetObj();
            chip.Setup(code, (col + 0.5f) * GmStageMapData.kChipSize, origin, scrollPos);
            m_chips.Add(chip);
        }
    }

    private void Remove(int index)
    {
        m_chips[index].TearDown();
        m_chips.RemoveAt(index);
    }
}
