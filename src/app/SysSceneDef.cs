/*
 * Describes the screens as a graph that ApMain.Setup hands to VcgSceneMng together with the first
 * scene. Each row pairs a function that creates the scene with the numbers of the scenes that may
 * follow. MnChapterResult has three rows, so the same class can be reached with different exits.
 */
using Quorvane.Framework;
using Quorvane.Menu;

namespace Quorvane.App;

/// <summary>All screens and the ways between them. A screen chooses its successor by the place in its list.</summary>
public static class SysSceneDef
{
    public const int kFirstScene = 0;

    private static readonly Color4f kGrey = new(0.1886792f, 0.1886792f, 0.1886792f, 1);

    /// <summary>
    /// A row's position is its scene number, so inserting or moving a row means renumbering the
    /// successor lists. The order inside a list matters too: the interim result, row 8, has [2, 7],
    /// so its choice 0 leads to MnGame and choice 1 to the stage result.
    /// </summary>
    public static readonly VcgSceneInfo[] kTable =
    [
        Scene("SysBootScene", () => new SysBootScene(), [1], kGrey),
        Scene("MnTitle", () => new MnTitle(), [3, 4, 9, 1, 2, 5, 10], kGrey),
        Scene("MnGame", () => new MnGame(), [2, 4, 6, 7, 8, 1], Color4f.Black),
        Scene("MnChapterSelect", () => new MnChapterSelect(), [1, 4], Color4f.Black),
        Scene("MnStageSelect", () => new MnStageSelect(), [2, 1, 3, 4, 5, 10], Color4f.Black),
        Scene("MnLevelUp", () => new MnLevelUp(), [1, 4, 5, 11], Color4f.Black),
        Scene("MnChapterResult (chapter)", () => new MnChapterResult(), [4, 2, 5, 10, 12], Color4f.Black),
        Scene("MnChapterResult (stage)", () => new MnChapterResult(), [4, 2, 5], Color4f.Black),
        Scene("MnChapterResult (interim)", () => new MnChapterResult(), [2, 7], Color4f.Black),
        Scene("MnOthers", () => new MnOthers(), [1, 12, 9], Color4f.Black),
        Scene("MnTutorial", () => new MnTutorial(), [10, 4, 6], Color4f.Black),
        Scene("MnTestFlight", () => new MnTestFlight(), [5, 11], Color4f.Black),
        Scene("MnCredit", () => new MnCredit(), [1, 9], Color4f.White),
    ];

    private static VcgSceneInfo Scene(string name, Func<IVcgScene> create, int[] successors, Color4f clearColor) =>
        new(name, create, successors, VcgSceneFlag.kApplyClearColor, clearColor);
}
