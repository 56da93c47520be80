using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>The beam of an option. It ends at the first enemy that stops it.</summary>
public sealed class GmPlyLaser
{
    private readonly GeCollisionData m_hitting_col = new(GeCollisionType.kRect, new GeCollisionRect());

    public bool Enable { get; set; }

    public Vector2 StartPos { get; private set; }

    /// <summary>The damage of this frame.</summary>
    public float Attack { get; private set; }

    /// <summary>Passes through enemies that let lasers pass.</summary>
    public bool CanPenetrate { get; private set; }

    public Vector2 GetCenter() => StartPos;

    public GeCollisionData GetHittingCol() => m_hitting_col;

    /// <summary>Cuts the beam where it hit.</summary>
    public void ContactedWithEnemy(GmEnemy enemy, Vector2 hitPos)
    {
    }
}
