/*
 * Single bits that combine in one uint; 1, 2 and 0x800 have no name here, so the values are not
 * consecutive.
 */
namespace Quorvane.App;

[Flags]
public enum ApOthersSaveFlag : uint
{
    kTutorialEnd = 4,
    kNotConfirmLvUp = 8,
    kDispShareBonusOnTitle = 0x10,
    kGotShareBonusOnTitle = 0x20,
    kSelectedPlyTypeOnLevelUp = 0x40,
    kSelectedPlyTypeOnGameSettings = 0x80,
    kSelectedSpTypeOnGameSettings = 0x100,
    kSelectedAutoBombOnGameSettings = 0x200,
    kHideNewCredit = 0x400,
    kHideNewOST = 0x1000,
    kShowedTrueChapterCredit = 0x2000,
}
