namespace Quorvane.Game;

/// <summary>One kind of enemy: how many lives it has, and what it is like in each.</summary>
public sealed class GMS_ENEMY_SPEC_TABLE(int rest, GMS_ENEMY_SPEC[] param)
{
    public readonly int m_rest = rest;
    public readonly GMS_ENEMY_SPEC[] m_spec = param;
}
