using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// A core that hangs on two lines between two balls. A ball moves by itself, or swings around the core at an angle and a
/// radius that the grade sets.
/// </summary>
public abstract class GmBoss01Core : GmBoss
{
    private const int kBallCount = (int)GmBoss01PartsType.kNum;
    private const int kFirstGradeWithFlash = 2;
    private const float kCoreScale = 1.5f;

    private readonly BallTethers m_tethers;

    protected GmBoss01Core() => m_tethers = new BallTethers(this, kBallCount);

    /// <summary>What hangs on the lines when it comes.</summary>
    protected abstract GmEnemyType FirstBallKind { get; }

    /// <summary>There is always one; a broken ball keeps its place until another takes it.</summary>
    public GmEnemy GetBall(GmBoss01PartsType parts) => GetParts((int)parts)!;

    public void SetDrawLine(bool is_draw_line, GmBoss01PartsType parts) => m_tethers.SetDrawLine(is_draw_line, (int)parts);

    public int GetBallAngle(GmBoss01PartsType parts) => m_tethers.Angle((int)parts);

    public void SetBallAngle(int angle, GmBoss01PartsType parts) => m_tethers.Angle((int)parts) = angle;

    public float GetBallRadius(GmBoss01PartsType parts) => m_tethers.Radius((int)parts);

    public void SetBallRadius(float radius, GmBoss01PartsType parts) => m_tethers.Radius((int)parts) = radius;

    public void SetBallControlByAngle(bool is_control, GmBoss01PartsType parts) =>
        m_tethers.SetControlByAngle(is_control, (int)parts);

    /// <summary>The line snaps, and the ball goes its own way.</summary>
    public void LetGo(GmBoss01PartsType parts)
    {
        SetDrawLine(false, parts);
        SetBallControlByAngle(false, parts);
    }

    public override int GetPartsCount() => kBallCount;

    /// <summary>The later grades begin with a flash that turns all colours round.</summary>
    public override void AdaptPartsState()
    {
        if (Grade < kFirstGradeWithFlash) return;
        GmDemo.Instance.BeginReverseBlend(GetGlobalPos2f());
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2_2);
    }

    public override void DrawBackGlow()
    {
        base.DrawBackGlow();
        for (GmBoss01PartsType ball = 0; ball < GmBoss01PartsType.kNum; ball++)
        {
            if (m_tethers.IsLineSeen((int)ball)) DrawLine(m_tethers.Line, ball);
        }
        PresetDrawBackGlow(); // for the glows that follow
    }

    public override bool TearDown()
    {
        if (!base.TearDown()) return false;
        m_tethers.TearDown();
        return true;
    }

    protected virtual void DrawLine(BossLine line, GmBoss01PartsType ball) =>
        line.Draw(GetGlobalPos2f(), GetBall(ball).GetGlobalPos2f());

    protected override StgObjBehavior CreateBehavior()
    {
        while (IsLeftOut(Grade)) SkipGrade();
        return CreateBehaviorOfGrade();
    }

    protected abstract StgObjBehavior CreateBehaviorOfGrade();

    protected abstract bool IsLeftOut(int grade);

    /// <summary>Each grade has a life of its own, so the one that is left out takes its life along.</summary>
    protected virtual void SkipGrade()
    {
        Grade++;
        m_rest--;
    }

    protected override void SetupDefault()
    {
        m_tethers.Load();
        base.SetupDefault();
        EnemyWords.SetSize(this, kCoreScale);
        ShowCoreWithVFX(is_vfx: true, is_begin_reverse_blend: false);
    }

    protected override void SetupParts()
    {
        for (int i = 0; i < kBallCount; i++)
        {
            GmEnemy ball = GmWorld.Instance.CreateEnemy(FirstBallKind, GetGlobalPos2f());
            AssignParts(ball, i);
            DressBall(ball, scale: 1f);
            ball.Update(0f);
        }
    }

    protected override void UpdateParts(float elapsed) => m_tethers.MoveBalls();
}
