using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>An image of the ship that enemies aim at. It borrows the ship's pictures.</summary>
public sealed class GmPlyDecoy(StgDrawEntity drawEntity, StgDrawEntity[] backGlow)
{
    private readonly StgDrawEntity m_draw_entity = drawEntity;
    private readonly StgDrawEntity[] m_draw_entity_back_glow = backGlow;

    public bool IsDrawBody { get; set; }

    public bool IsActive => false;

    public Vector2 Pos => Vec2f.Zero;

    public void Start(Point3f pos, float duration)
    {
    }

    public void Update(float elapsed)
    {
    }

    public void Cancel()
    {
    }

    public void Draw(int backGlowAngle, bool isShadowOnly)
    {
    }

    public void TearDown()
    {
    }
}
