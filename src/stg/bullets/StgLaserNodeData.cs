namespace Quorvane.Stg;

/// <summary>A point of a curved laser's way.</summary>
public struct StgLaserNodeData
{
    public Vector2 m_pos;
    public int m_rotation; // from the next node to this one
    public float m_dist; // between them
}
