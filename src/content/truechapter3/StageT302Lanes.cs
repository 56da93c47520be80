using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>Which lanes of the belt fire in which bar. Light enters each with its rockets, and arrives when they are gone.</summary>
internal static class StageT302Lanes
{
    public const string kName = "stageT302_lanes";

    private const int kLitBars = 2;

    private static readonly Dictionary<int, int[]> s_salvos = new()
    {
        [3] = [2],
        [5] = [1],
        [6] = [0],
        [7] = [4],
        [13] = [0, 4],
        [15] = [1, 3],
        [21] = [0],
        [22] = [1],
        [23] = [2],
        [24] = [3],
        [25] = [4],
        [30] = [0, 1, 3, 4],
        [32] = [1, 2, 3, 4],
        [34] = [0, 1, 2, 3],
    };

    [LevelMap(TrueChapter3Levels.kFolder + kName)]
    public static readonly SMP_HEAD Map = Stage302Lanes.Paint(s_salvos.SelectMany(static salvo =>
        salvo.Value.Select(lane => new Stage302Lanes.Lane(salvo.Key, kLitBars, lane))));

    public static int[] FiringAt(int bar) => s_salvos[bar];
}
