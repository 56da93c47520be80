using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// Where an enemy hits and is hit. Kinds share a look but show it at sizes of their own, so the shapes of the look grow and
/// shrink with the enemy. A kind that sets a shape itself keeps it, and so do the parts of bosses.
/// </summary>
public partial class GmEnemy
{
    private readonly GeCollisionData m_fitted_hitting_col = new(GeCollisionType.kRect, new GeCollisionRect());
    private readonly GeCollisionData m_fitted_unhitting_col = new(GeCollisionType.kRect, new GeCollisionRect());

    private void FitShapes()
    {
        Vector2 rate = m_scale / m_app_spec.m_shape_scale;
        m_hitting_col = Fit(m_hitting_col, m_app_spec.m_hitting_col, m_fitted_hitting_col, rate);
        m_unhitting_col = Fit(m_unhitting_col, m_app_spec.m_unhitting_col, m_fitted_unhitting_col, rate);
    }

    private static GeCollisionData? Fit(GeCollisionData? current, GeCollisionData look, GeCollisionData fitted, Vector2 rate)
    {
        if (current != look && current != fitted) return current;
        fitted.rect!.size = look.rect!.size * rate;
        return fitted;
    }
}
