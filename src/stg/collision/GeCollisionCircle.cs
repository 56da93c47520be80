namespace Quorvane.Stg;

/// <summary>A circle about its centre. Several shapes may share one.</summary>
public sealed class GeCollisionCircle
{
    public GeCollisionCircle(float r = 0f) => SetRadius(r);

    public float r { get; private set; }

    /// <summary>The radius squared.</summary>
    public float r2 { get; private set; }

    public void SetRadius(float radius)
    {
        r = radius;
        r2 = radius * radius;
    }
}
