namespace Quorvane.Content;

/// <summary>How stages with a boss end.</summary>
internal static class StageEnds
{
    /// <summary>One bar without a shot, in which all that the boss left flies to the ship.</summary>
    [LevelScript("stage_clear_wait")]
    public static void WaitForClear(StageScore stage)
    {
        stage.WaitUntilClear();
        stage.CollectItems();
        stage.Bar(2).End();
    }
}
