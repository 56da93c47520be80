using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>
/// The rails of the belt, and the ways between them. Light runs down one of them, and when it has reached the ship's height
/// rockets come down exactly there: its arrows say leave. When the far end is dark again, the last of them are on their way.
/// </summary>
internal static class Stage302Lanes
{
    public const string kName = "stage302_lanes";
    public const float kScrollSpeed = kRowsPerBar * GmStageMapData.kChipSize / StageScore.kBar;

    private const float kRails = 9f; // their height
    private const int kRowsPerBar = 3;
    private const int kBars = 48;
    private const int kRowsInView = 9; // the map begins at the ship's end
    private const int kColumns = 5;

    /// <summary>Lit from this bar on for so many bars, at its far end.</summary>
    internal readonly record struct Lane(int Bar, int Bars, int Column)
    {
        private const int kWarningBars = 2;

        public bool IsEdge => Column is 0 or kColumns - 1;

        public int FirstRocketBar => Bar + kWarningBars;

        public float X => (Column + 0.5f) * GmStageMapData.kChipSize;
    }

    public static readonly Lane First = new(2, 4, Column: 2);
    public static readonly Lane Left = new(8, 3, Column: 1);
    public static readonly Lane Right = new(11, 3, Column: 3);
    public static readonly Lane[] Edges = [new(18, 5, Column: 0), new(20, 5, Column: 4)];
    public static readonly Lane[] All = [new(27, 7, Column: 1), new(28, 7, Column: 3), new(30, 5, Column: 0), new(31, 4, Column: 4)];

    [LevelMap(Chapter3Levels.kFolder + kName)]
    public static readonly SMP_HEAD Map = Paint(
        [First, Left, Right, .. Edges, .. All], GmMapChipType.kDispRunningLight_FG);

    /// <summary>
    /// For a level script, which names its map itself and keeps to <see cref="kScrollSpeed"/>. Only from straight above the light
    /// lies on the rails, wherever those are lifted to.
    /// </summary>
    public static void Show(StageScore stage, Color4f far, Color4f near, float lift = 0f)
    {
        Chapter1Settings.LookDown(stage, kRails + lift);
        stage.ScrollSpeed(kScrollSpeed);
        stage.Layer(GmStageLayerType.kMap, layer => layer
            .Enable().Texture(GmStageTexture.kPlain).Speed(y: 1f).Colors(far, near));
    }

    public static SMP_HEAD Paint(IEnumerable<Lane> lanes, GmMapChipType light = GmMapChipType.kDispFillRect_FG)
    {
        const int rows = kBars * kRowsPerBar + kRowsInView;
        var chips = new ushort[rows * kColumns];
        foreach (Lane lane in lanes)
        {
            int firstRow = (lane.Bar - 1) * kRowsPerBar + kRowsInView;
            for (int row = firstRow; row < firstRow + lane.Bars * kRowsPerBar; row++)
                chips[row * kColumns + lane.Column] = (ushort)light;
        }
        return new SMP_HEAD { cols = kColumns, rows = rows, chip_types = chips };
    }
}
