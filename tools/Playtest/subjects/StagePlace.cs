using Quorvane.Content;
using Quorvane.Game;

namespace Quorvane.Playtest;

/// <summary>
/// A bar of a stage as its file counts them: they stand still while the stage waits. A stage of several scripts counts anew
/// in each, so that 2:5 is the fifth bar of the second.
/// </summary>
/// <param name="Script">From 1; 0 for any that is so long.</param>
public readonly record struct StagePlace(int Script, int Bar)
{
    public static StagePlace Now
    {
        get
        {
            var level = GmWorld.Instance.Level;
            return new StagePlace(level.GetCurLevelIndex() + 1, (int)(level.GetCurContentsTime() / StageScore.kBar) + 1);
        }
    }

    /// <summary>Such as 12 or 2:5; none for anything else.</summary>
    public static StagePlace? Parse(string text) => text.Split(':') switch
    {
        [var bar] when int.TryParse(bar, out int number) => new StagePlace(0, number),
        [var script, var bar] when int.TryParse(script, out int first) && int.TryParse(bar, out int number) =>
            new StagePlace(first, number),
        _ => null,
    };

    public bool IsReached(StagePlace now) =>
        Script == 0 || Script == now.Script ? now.Bar >= Bar : now.Script > Script;

    public override string ToString() => Script <= 1 ? $"{Bar}" : $"{Script}:{Bar}";
}
