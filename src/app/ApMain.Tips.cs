namespace Quorvane.App;

// A tip is shown after the first play of its stage; the menu then offers it again.
public partial class ApMain
{
    private static readonly ApStage[] kTipsStages =
    [
        ApDefinition.ChapterStage(1, 1), ApDefinition.ChapterStage(1, 2), ApDefinition.ChapterStage(1, 3),
        ApDefinition.ChapterStage(1, 4), ApDefinition.ChapterStage(1, 6), ApDefinition.ChapterStage(1, 8),
        ApDefinition.ChapterStage(2, 1), ApDefinition.ChapterStage(2, 4), ApDefinition.ChapterStage(3, 1),
        ApDefinition.ChapterStage(4, 1), ApDefinition.ChapterStage(5, 1),
    ];

    /// <summary>-1 for a stage without a tip.</summary>
    public int GetTipsIndex(ApStage stage) => Array.IndexOf(kTipsStages, stage);

    public int GetShowedTipsCount()
    {
        int count = 0;
        foreach (ApStage stage in kTipsStages)
        {
            if (GetPlayCount(stage) > 0) count++;
        }
        return count;
    }

    /// <summary>The tip after this one, or the first after -1; from the last on to the first again. -1 without any.</summary>
    public int GetNextShowedTipsIndex(int index) => FindShowedTips(index, 1);

    public int GetPrevShowedTipsIndex(int index) => FindShowedTips(index, -1);

    private int FindShowedTips(int index, int step)
    {
        int num = kTipsStages.Length;
        if (index < 0 && step < 0) index = 0; // backwards from the end
        for (int i = 0; i < num; i++)
        {
            index = (index + step + num) % num;
            if (GetPlayCount(kTipsStages[index]) > 0) return index;
        }
        return -1;
    }
}
