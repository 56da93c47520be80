namespace Quorvane.Game;

/// <summary>
/// Balls around a core, which may hang on lines. Each moves by itself, or swings around the core at an angle and a radius
/// that the grade sets.
/// </summary>
public sealed class BallTethers(GmBoss core, int count)
{
    private readonly BossLine m_line = new();
    private readonly Tether[] m_tethers = new Tether[count];

    private struct Tether
    {
        public bool IsDrawLine;
        public bool IsControlByAngle;
        public int Angle; // 0: to the right, a quarter: down
        public float Radius;
    }

    public void Load() => m_line.Load();

    public void TearDown() => m_line.TearDown();

    public void SetDrawLine(bool is_draw_line, int ball) => m_tethers[ball].IsDrawLine = is_draw_line;

    public ref int Angle(int ball) => ref m_tethers[ball].Angle;

    public ref float Radius(int ball) => ref m_tethers[ball].Radius;

    /// <summary>A ball that comes under control stays where it is; from there on its angle and radius move it.</summary>
    public void SetControlByAngle(bool is_control, int ball)
    {
        ref Tether tether = ref m_tethers[ball];
        if (is_control && !tether.IsControlByAngle)
        {
            Vector2 toBall = core.GetParts(ball)!.GetGlobalPos2f() - core.GetGlobalPos2f();
            tether.Angle = toBall.CalcAngle();
            tether.Radius = toBall.Length();
        }
        tether.IsControlByAngle = is_control;
    }

    /// <summary>Once a frame.</summary>
    public void MoveBalls()
    {
        for (int i = 0; i < m_tethers.Length; i++)
        {
            ref readonly Tether tether = ref m_tethers[i];
            if (tether.IsControlByAngle)
                core.GetParts(i)!.SetLocalPos2f(core.GetGlobalPos2f() + Vec2f.MakeVector(tether.Angle, tether.Radius));
        }
    }

    /// <summary>A ball that is gone has no line.</summary>
    public bool IsLineSeen(int ball) => m_tethers[ball].IsDrawLine && !core.GetParts(ball)!.IsRemoving;

    public BossLine Line => m_line;

    public void DrawLine(int ball) => m_line.Draw(core.GetGlobalPos2f(), core.GetParts(ball)!.GetGlobalPos2f());
}
