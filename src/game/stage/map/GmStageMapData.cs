using Quorvane.Content;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>The grid of chips that a level script names. Without a name, or without such a grid, it is empty.</summary>
public sealed class GmStageMapData
{
    public const float kChipSize = 64f;

    private readonly SMP_HEAD? m_smp;

    public GmStageMapData()
    {
    }

    public GmStageMapData(string path) => m_smp = LevelMaps.Find(path);

    public GmStageMapData(SMP_HEAD smp) => m_smp = smp;

    public int RowNum => m_smp?.rows ?? 0;

    public int ColNum => m_smp?.cols ?? 0;

    public bool IsEmpty() => RowNum == 0;

    public GmMapChipType GetChipType(int row, int col) => (GmMapChipType)m_smp!.GetType(row, col);

    public static GmMapChipType GetDisp(GmMapChipType code) => code & GmMapChipType.kMask_Disp;

    public static GmMapChipType GetEnemy(GmMapChipType code) => (GmMapChipType)((int)(code & GmMapChipType.kMask_Enemy) >> 8);
}
