/*
 * Numbers the two ways to switch the player type from 0.
 */
namespace Quorvane.App;

public enum ApPlayerTypeSwitchType
{
    kDTap = 0,
    kButton = 1,
}
