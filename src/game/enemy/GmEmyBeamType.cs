/*
 * Numbers the kinds of enemy beam: line and chain.
 */
namespace Quorvane.Game.Enemy;

public enum GmEmyBeamType
{
    kLine = 0,
    kChain = 1,
}
