/*
 * Numbers the information dialogs from 0 without gaps, so that kNum is their count.
 */
namespace Quorvane.App;

public enum ApInfoDialogType
{
    kFrameRateDrop = 0,
    kSelectPlyType = 1,
    kSwitchPlyType = 2,
    kSelectSp = 3,
    kDifficulty = 4,
    kAutoBomb = 5,
    kTrueChapter = 6,
    kNum = 7,
}
