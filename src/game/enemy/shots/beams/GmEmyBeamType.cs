/*
 * Picks a beam's core picture and how its strip repeats and crawls.
 */
namespace Quorvane.Game;

public enum GmEmyBeamType
{
    kLine = 0,
    kChain = 1,
}
