namespace Quorvane.Stg;

/// <summary>A level written in code, which runs beside a script's timeline.</summary>
public class StgLevelContentsProgram
{
    protected int m_index;
    protected float m_time;

    public virtual void TearDown()
    {
    }

    public virtual void Reset()
    {
        m_index = 0;
        m_time = 0f;
    }

    /// <summary>True when the program has ended.</summary>
    public virtual bool Update(float elapsed)
    {
        m_time += elapsed;
        return true;
    }

    public virtual bool Update(float elapsed, int difficulty, float rank) => Update(elapsed);
}
