using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Game;

/// <summary>
/// The first boss as the chapters show it: its lines can bend at a joint, and which grades it fights depends on where it is
/// met. The fewest are three of the five with an attack.
/// </summary>
public sealed class GmBoss01Re : GmBoss01Core
{
    public const int kLastGrade = 5;

    private const float kJointScale = 0.15f;

    private readonly bool[] m_is_ball_joint = new bool[(int)GmBoss01PartsType.kNum];
    private readonly Vector2[] m_ball_joint = new Vector2[(int)GmBoss01PartsType.kNum];

    /// <summary>The one after this; the last follows itself.</summary>
    public int NextGrade
    {
        get
        {
            int next = Grade + 1;
            while (IsLeftOut(next)) next++;
            return Math.Min(next, kLastGrade);
        }
    }

    protected override GmEnemyType FirstBallKind => GmEnemyType.kBoss01ReBall;

    private bool IsOfChapter => GetEnemyType() == GmEnemyType.kBoss01ReCoreChapter;

    public void EnableJoint(bool is_joint, GmBoss01PartsType parts) => m_is_ball_joint[(int)parts] = is_joint;

    public bool IsJoint(GmBoss01PartsType parts) => m_is_ball_joint[(int)parts];

    public Vector2 GetJointPos(GmBoss01PartsType parts) => m_ball_joint[(int)parts];

    public void SetJointPos(Vector2 pos, GmBoss01PartsType parts) => m_ball_joint[(int)parts] = pos;

    protected override StgObjBehavior CreateBehaviorOfGrade() => Grade switch
    {
        0 => new GmBoss01Behavior_0(this),
        1 => new GmBoss01ReBehavior_1(this),
        2 => new GmBoss01ReBehavior_2(this),
        3 => new GmBoss01ReBehavior_3(this),
        4 => new GmBoss01ReBehavior_4(this),
        5 => new GmBoss01ReBehavior_5(this),
        _ => new GmBoss01Behavior(this),
    };

    /// <summary>Elsewhere than in the chapters the order's first value chooses, or else the difficulty.</summary>
    protected override bool IsLeftOut(int grade) => (IsOfChapter, (int)m_create_spec.m_work0) switch
    {
        (true, _) => grade == 2,
        (_, KindsOfBoss1Re.kPursuing) => grade is 2 or 3,
        (_, KindsOfBoss1Re.kWalking) => grade is 2 or 4,
        _ => grade is 2 or 4 && Difficulty <= ApDifficulty.kNormal,
    };

    /// <summary>The core of the chapters has no life for the grade that it never fights.</summary>
    protected override void SkipGrade()
    {
        if (IsOfChapter) Grade++;
        else base.SkipGrade();
    }

    protected override void DrawLine(BossLine line, GmBoss01PartsType ball)
    {
        if (!IsJoint(ball))
        {
            base.DrawLine(line, ball);
            return;
        }
        Vector2 joint = GetJointPos(ball);
        line.Draw(GetGlobalPos2f(), joint);
        line.Draw(GetBall(ball).GetGlobalPos2f(), joint);
        StgDrawEntity picture = GetBall(ball).DrawEntity!;
        picture.PresetDraw(VcgBlendMode.kNormal);
        picture.Draw(new Point3f(joint, 0f), Vec2f.New(kJointScale), 0, uint.MaxValue);
    }
}
