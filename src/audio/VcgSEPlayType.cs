/*
 * Numbers the play types from 0, so an unset value is kNormal.
 */
namespace Quorvane.Audio;

public enum VcgSEPlayType
{
    kNormal = 0,
    kQuantize = 1,
    kOnBeatQuantize = 2,
}
