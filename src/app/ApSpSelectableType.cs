namespace Quorvane.App;

public enum ApSpSelectableType
{
    kHyper = 0,
    kTime = 1,
    kDecoy = 2,
    kBarrier = 3,
    kNone = -1,
    kNum = 4,
}
