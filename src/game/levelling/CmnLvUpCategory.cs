/*
 * Numbers the item categories; CmnLvUpTypeFunc indexes kCategoryName with these values.
 */
namespace Quorvane.Game;

public enum CmnLvUpCategory
{
    kPlayer = 0,
    kOption = 1,
    kBomb = 2,
    kSp = 3,
    kOthers = 4,
    kNum = 6,
}
