/*
 * Holds each wall form as a grid of text and tells what stands in a given cell. AttachBlocks in
 * GmEmySpec_OJ walks the grid by kRows and kColumns, reads each mark with GetCell, compares it
 * with kNothing and kHardBlock, and then asks GetGunAngle whether a gun belongs on the block. The
 * plans are only read, so walls of the same form share them.
 */
namespace Quorvane.Game;

/// <summary>
/// Walls of blocks as plans. Each mark is a cell: # a block, ^ > v &lt; a block with a gun that looks that way, % a hard
/// block. The heart of the wall stands in the middle.
/// </summary>
internal static class BlockWalls
{
    public const char kNothing = '.';
    /// <summary>
    /// AttachBlocks leaves these cells open below normal, so the armored walls have gaps there on
    /// the easier difficulties.
    /// </summary>
    public const char kHardBlock = '%';
    /// <summary>
    /// Both counts are odd, so there is a true middle cell at row 3, column 2. The heart stands
    /// there, and each plan leaves that cell empty.
    /// </summary>
    public const int kRows = 7;
    public const int kColumns = 5;

    /// <summary>
    /// Each form needs exactly kRows strings of kColumns marks, because the lookup has no check: a
    /// missing form or a short row throws while the wall is being built. A mistyped mark does not
    /// throw but becomes a plain block without a gun. The two armored plans are mirror images, row
    /// by row, and GmEmySpec_OJ swaps them for mirrored orders, so change them together.
    /// </summary>
    private static readonly Dictionary<BlockWall, string[]> s_plans = new()
    {
        [BlockWall.kPylon] =
        [
            "..^..",
            "..#..",
            ".<#>.",
            ".<.>.",
            ".<#>.",
            "..#..",
            "..v..",
        ],
        [BlockWall.kHammer] =
        [
            ".^^^.",
            "..#..",
            ".###.",
            ".<.>.",
            ".vvv.",
            ".....",
            ".....",
        ],
        [BlockWall.kRoom] =
        [
            ".....",
            "#####",
            "#...#",
            "#...#",
            "#.#.#",
            "#####",
            ".....",
        ],
        [BlockWall.kComb] =
        [
            ".....",
            "^v^v^",
            ">.v.<",
            ">...<",
            ">...<",
            ".....",
            ".....",
        ],
        [BlockWall.kPinwheel] =
        [
            ".....",
            ".^^^.",
            "...>.",
            ".<.>.",
            ".<...",
            ".vvv.",
            ".....",
        ],
        [BlockWall.kArrow] =
        [
            ".....",
            "#...#",
            ".#^#.",
            ".<.>.",
            ".###.",
            "..#..",
            "..v..",
        ],
        [BlockWall.kStar] =
        [
            "..^..",
            ">...<",
            "..^..",
            ".<.>.",
            "..v..",
            ">...<",
            "..#..",
        ],
        [BlockWall.kTeeth] =
        [
            "v.vv.",
            "....#",
            ".#...",
            ".#.#.",
            ".#...",
            "^v^^.",
            ".....",
        ],
        [BlockWall.kCrown] =
        [
            ".....",
            "^.^.^",
            "#####",
            "v...v",
            "..#..",
            "..v..",
            ".....",
        ],
        [BlockWall.kCage] =
        [
            ".....",
            ".vvv.",
            ".....",
            ">...<",
            ".....",
            ".^^^.",
            ".....",
        ],
        [BlockWall.kRails] =
        [
            ".>.<.",
            ".>.<.",
            ".>.<.",
            ".>.<.",
            ".>.<.",
            ".>.<.",
            ".>.<.",
        ],
        [BlockWall.kArmoredRight] =
        [
            ".....",
            ".....",
            "#%%%.",
            "#%.%.",
            "##%%.",
            "%###.",
            ".....",
        ],
        [BlockWall.kArmoredLeft] =
        [
            ".....",
            ".....",
            ".%%%#",
            ".%.%#",
            ".%%##",
            ".###%",
            ".....",
        ],
        [BlockWall.kRing] =
        [
            ".....",
            ".....",
            ".###.",
            ".#.#.",
            ".###.",
            ".....",
            ".....",
        ],
    };

    /// <summary>
    /// Row 0 is the top and column 0 the left of a wall that is not turned: kPylon at row 0, column
    /// 2 gives '^'.
    /// </summary>
    public static char GetCell(BlockWall wall, int row, int column) => s_plans[wall][row][column];

    /// <summary>Where the cell's gun looks; none without one.</summary>
    public static int? GetGunAngle(char cell) => cell switch
    {
        '^' => 0,
        '>' => VclMath.kAngle90,
        'v' => VclMath.kAngle180,
        '<' => VclMath.kAngle270,
        _ => null,
    };
}
