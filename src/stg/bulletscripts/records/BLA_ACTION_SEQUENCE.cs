/*
 * Bundles several steps under one id, so that one step stands for them.
 */
namespace Quorvane.Stg;

public sealed record BLA_ACTION_SEQUENCE
{
    public BLA_ACTION[] actions = [];
}
