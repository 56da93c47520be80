namespace Quorvane.Stg;

/// <summary>Creates an enemy.</summary>
public record struct SLV_ENEMY
{
    public short type;
    public ushort flag;

    /// <summary>Waits can ask for enemies by it.</summary>
    public int id;
    public Vector2 pos;

    // What they mean is up to the kind of enemy.
    public float work0, work1, work2, work3, work4, work5, work6, work7;
}
