namespace Quorvane.Game;

/// <summary>
/// The core of the fifth boss, in its first form and in the remix. Nobody sees it before a grade calls
/// <see cref="GmBoss.ShowCoreWithVFX"/>, and its parts come and go with the grades.
/// </summary>
public abstract class GmBoss05Core(float coreScale) : GmBoss
{
    public const int kSpin = -400;

    protected override void SetupDefault()
    {
        EnemyWords.SetSize(this, coreScale);
        base.SetupDefault();
        m_rotation_vel = kSpin;
        m_attr |= Attribute.kNotDraw;
    }
}
