namespace Quorvane.Stg;

/// <summary>Fires bullets in equal steps round the clock, one a wait or all at once.</summary>
public sealed class BulletEmitterRotate : BulletEmitter
{
    private const float kAllAtOnce = -1f;

    /// <param name="num">Bullets to a turn, at least 1.</param>
    /// <param name="repeat">Turns; a negative number turns the other way.</param>
    public void HelperSetup(uint num, int start_angle, float speed, float wait, float repeat)
    {
        Reset();
        Wait = wait;
        Speed = speed;
        Times = (int)(MathF.Abs(repeat) * num);
        Sequence = (int)((float)VclMath.kAngle360 / num);
        if (repeat < 0f) Sequence = -Sequence;
        CurAngle = start_angle;
        if (IsAim) CurAngle += m_delegate!.GetAimDirection(GetFirePos());
    }

    public void HelperSetupFireAll(uint num, int start_angle, float speed) =>
        HelperSetup(num, start_angle, speed, kAllAtOnce, 1f);

    /// <summary>Starts with the first bullet leaving now.</summary>
    public void Fire()
    {
        Start();
        CurWait = -1f;
        Update(0f);
    }

    public override bool Update(float elapsed)
    {
        if (IsFinished) return true;
        CurWait -= elapsed;
        while (CurWait < 0f)
        {
            FireOne();
            if (CurTimes < Times) continue;
            IsFinished = true;
            return true;
        }
        return false;
    }

    private void FireOne()
    {
        CreateBullet(GetFirePos(), CurAngle);
        CurAngle += Sequence;
        CurTimes++;
        CurWait += Wait;
    }
}
