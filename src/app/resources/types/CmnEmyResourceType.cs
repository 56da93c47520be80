/*
 * Holds the single index 76, with kNum one past it.
 */
namespace Quorvane.App;

public enum CmnEmyResourceType
{
    kBoss01Line = 76,
    kNum = 77,
}
