using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>
/// The rails of the belt, and the ways between them. One lights up from its far end, a bar later rockets come down exactly there, and behind the
/// last of them it goes out.
/// </summary>
internal static class Stage302Lanes
{
    public const string kName = "stage302_lanes";
    public const float kScrollSpeed = kRowsPerBar * GmStageMapData.kChipSize / StageScore.kBar;

    private const float kRails = 9f; // their height
    private const int kRowsPerBar = 3;
    private const int kBars = 48;
    private const int kColumns = 5;

    /// <summary>Lit from this bar on for so many bars.</summary>
    internal readonly record struct Lane(int Bar, int Bars, int Column)
    {
        public bool IsEdge => Column is 0 or kColumns - 1;

        public float X => (Column + 0.5f) * GmStageMapData.kChipSize;
    }

    public static readonly Lane First = new(3, 4, Column: 2);
    public static readonly Lane Left = new(9, 3, Column: 1);
    public static readonly Lane Right = new(12, 3, Column: 3);
    public static readonly Lane[] Edges = [new(19, 5, Column: 0), new(21, 5, Column: 4)];
    public static readonly Lane[] All = [new(28, 7, Column: 1), new(29, 7, Column: 3), new(31, 5, Column: 0), new(32, 4, Column: 4)];

    [LevelMap(Chapter3Levels.kFolder + kName)]
    public static readonly SMP_HEAD Map = Paint([First, Left, Right, .. Edges, .. All]);

    /// <summary>
    /// For a level script, which names its map itself and keeps to <see cref="kScrollSpeed"/>. Only from straight above the light
    /// lies on the rails, wherever those are lifted to.
    /// </summary>
    public static void Show(StageScore stage, Color4f far, Color4f near, float lift = 0f)
    {
        Chapter1Settings.LookDown(stage, kRails + lift);
        stage.ScrollSpeed(kScrollSpeed);
        stage.Layer(GmStageLayerType.kMap, layer => layer
            .Enable().Texture(GmStageTexture.kPlain).Blend(VcgBlendMode.kAdd).Speed(y: 1f).Colors(far, near));
    }

    public static SMP_HEAD Paint(IEnumerable<Lane> lanes)
    {
        var chips = new ushort[kBars * kRowsPerBar * kColumns];
        foreach (Lane lane in lanes)
        {
            int firstRow = (lane.Bar - 1) * kRowsPerBar;
            for (int row = firstRow; row < firstRow + lane.Bars * kRowsPerBar; row++)
                chips[row * kColumns + lane.Column] = (ushort)GmMapChipType.kDispFillRect_FG;
        }
        return new SMP_HEAD { cols = kColumns, rows = kBars * kRowsPerBar, chip_types = chips };
    }
}
