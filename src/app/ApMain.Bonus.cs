/*
 * Works out and pays the AP for time played, for watching a video and for sharing. Each bonus has
 * a Get method that tells the amount, 0 if none is due, and an Obtain method that first records
 * the bonus as taken and then pays through ObtainAp. That order matters because ObtainAp ends by
 * writing the save data, which must already hold the new count, time or flag.
 */
using Quorvane.Game;
using Quorvane.Menu;

namespace Quorvane.App;

// AP that the player gets outside the plays.
public partial class ApMain
{
    /// <summary>
    /// 60 frames x 60 seconds x 60 minutes.
    /// </summary>
    private const ulong kPlayTimeBonusInterval = 216000; // an hour, in frames
    private const int kActionApFrames = 30;
    private const int kShareBonusMax = 50;
    private const int kShareBonusStep = 10;

    private static readonly int[] kPlayTimeBonus = [1000, 1500, 2000, 3000, 5000];
    private static readonly int[] kAdsBonus = [200, 300, 400, 500, 500]; // by the latest playable chapter

    public int GetPlayTimeBonusCount() => Settings.m_play_time_bonus_count;

    /// <summary>0 while no bonus is due.</summary>
    public int GetPlayTimeBonusAp()
    {
        int count = GetPlayTimeBonusCount();
        // Bonus number count falls due after count + 1 hours: the first at 216000 frames, the
        // third at 648000. Only one is offered at a time, so a player who is behind collects them
        // one after another. After the fifth there are no more.
        bool isDue = count < kPlayTimeBonus.Length && PlayTime >= (ulong)(count + 1) * kPlayTimeBonusInterval;
        return isDue ? kPlayTimeBonus[count] : 0;
    }

    public void ObtainPlayTimeBonus(int ap)
    {
        if (ap < 1) return;
        Settings.m_play_time_bonus_count++;
        ObtainAp(ap);
    }

    /// <summary>
    /// The chapter is used as an index from 0, so it must stay below the five entries of the table.
    /// </summary>
    public int GetAdsBonusApOnTitle() => kAdsBonus[GetLatestPlayableChapter(ApGameMode.kChapter)];

    /// <summary>Frames until the title offers its video bonus again.</summary>
    public ulong GetAdsBonusApTimeOnTitle() =>
        Settings.m_ads_bonus_time > PlayTime ? Settings.m_ads_bonus_time - PlayTime : 0;

    public void ObtainAdsBonusApOnTitle(int ap)
    {
        if (ap < 1) return;
        Settings.m_ads_bonus_time = PlayTime + SYS_SAVE_DATA_SYSTEM_RAW.kAdsBonusInterval;
        ObtainAp(ap);
    }

    public int GetShareBonusApOnTitle()
    {
        if (!IsOthersSaveFlag(ApOthersSaveFlag.kDispShareBonusOnTitle)) return 0;
        int ap = kShareBonusStep;
        for (int c = 0; c < ApDefinition.GetChapterNum(ApGameMode.kChapter); c++)
        {
            if (IsClearedChapter(c, ApGameMode.kChapter)) ap += kShareBonusStep;
        }
        // Starts at 10 and adds 10 for each cleared chapter: two cleared give 30, and from four on
        // the cap of 50 holds.
        return Math.Min(ap, kShareBonusMax);
    }

    public void ObtainShareBonusApOnTitle()
    {
        // Has to be read before the flag is cleared below, since without the flag the amount is 0.
        int ap = GetShareBonusApOnTitle();
        if (ap < 1) return;
        SetOthersSaveFlag(ApOthersSaveFlag.kDispShareBonusOnTitle, false);
        SetOthersSaveFlag(ApOthersSaveFlag.kGotShareBonusOnTitle, true);
        ObtainAp(ap);
    }

    private void ObtainAp(int ap)
    {
        MnBackground.Instance.ActionAP(ap, kActionApFrames);
        CmnLvUp.Instance.AddAp(ap);
        WriteSaveData();
    }
}
