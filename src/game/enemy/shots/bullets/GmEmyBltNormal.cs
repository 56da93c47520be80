namespace Quorvane.Game;

/// <summary>An enemy bullet that can run steps of its own and turns to where it flies.</summary>
public sealed class GmEmyBltNormal : GmEmyBlt
{
    public override bool Update(float elapsed)
    {
        if (!UpdateLife(elapsed)) return false;
        PostUpdateActions();
        Fly(elapsed);
        if (!HasAttr(Attribute.kRotateDir)) Spin(elapsed);
        else if (m_vel != m_post_vel && !m_vel.IsZero()) m_rotation = DirToRotation(m_vel);
        m_post_vel = m_vel;
        return true;
    }
}
