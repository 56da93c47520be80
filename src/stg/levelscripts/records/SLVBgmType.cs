/*
 * Selects whether a music record starts, stops or fades a music.
 */
namespace Quorvane.Stg;

public enum SLVBgmType
{
    kPlay = 0,
    kStop = 1,
    kFade = 2,
    kNum = 3,
}
