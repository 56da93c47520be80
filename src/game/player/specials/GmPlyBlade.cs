using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>The blade that turns round the ship.</summary>
public sealed class GmPlyBlade(GmPlayer owner)
{
    private readonly GmPlayer m_owner = owner;

    public bool Enable { get; set; }

    public void Start(bool isWeakened, bool isAutoBomb)
    {
    }

    /// <summary>The position is the one that the ship is drawn at.</summary>
    public void Update(float elapsed, Point3f pos)
    {
    }

    public void Draw()
    {
    }

    public void DrawFront()
    {
    }

    public void OnDead() => Enable = false;

    public void TearDown()
    {
    }
}
