namespace Quorvane.Game;

/// <summary>A field before the ship that cancels shots.</summary>
public sealed class GmPlyBarrier
{
    public bool IsActive { get; private set; }

    public Point3f Pos { get; private set; }

    public float GetTimeLeft() => 0f;

    public void Start(Point3f pos, float duration, float radiusMin, float radiusMax)
    {
    }

    public void Update(float elapsed)
    {
    }

    /// <summary>Lets it close, if it isn't closing yet.</summary>
    public void Cancel()
    {
    }

    public void Draw()
    {
    }

    public void DrawFront()
    {
    }

    public void DrawTopMost()
    {
    }

    public void TearDown()
    {
    }
}
