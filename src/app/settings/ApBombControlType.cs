/*
 * Numbers the two ways to drop a bomb from 0.
 */
namespace Quorvane.App;

public enum ApBombControlType
{
    kSecondTap = 0,
    kButton = 1,
}
