namespace Quorvane.Stg;

/// <summary>Fires a fan of bullets at once.</summary>
public sealed class BulletEmitterNWay : BulletEmitter
{
    /// <param name="angle">The middle of the fan.</param>
    /// <param name="sequence">From bullet to bullet.</param>
    public void HelperSetupNWay(uint num, int angle, float sequence, float speed, bool is_aim)
    {
        CurAngle = angle;
        Times = (int)num;
        IsAim = is_aim;
        Sequence = (int)sequence;
        Speed = speed;
    }

    public void Fire()
    {
        Vector2 pos = GetFirePos();
        int angle = (int)(CurAngle + (Times - 1) * -0.5f * Sequence);
        if (IsAim) angle += m_delegate!.GetAimDirection(pos);
        for (int i = 0; i < Times; i++)
        {
            CreateBullet(pos, angle);
            angle += Sequence;
        }
        IsFinished = true;
    }

    public override bool Update(float elapsed)
    {
        if (!IsFinished) Fire();
        return true;
    }
}
