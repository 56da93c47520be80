using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// A core that lets its balls fight first, one, then two. Only then it shows itself, and each of its lives has another
/// company: balls on lines, balls that burst, runners along the edges, a snake.
/// </summary>
public sealed class GmBoss05 : GmBoss05Core
{
    private const float kCoreScale = 1.5f;
    private const int kFirstGradeWithCore = 3;
    private const int kFirstGradeWithFlash = 4;
    private const int kSnakeGrade = 6;
    private const int kLastGrade = 7;
    private const int kFewerLives = 2; // for beginners

    private readonly BallTethers m_tethers;

    public GmBoss05() : base(kCoreScale) => m_tethers = new BallTethers(this, GetPartsCount());

    public static bool IsChallenge => GmMain.Instance.GetSpec().GameMode == ApGameMode.kChallenge;

    public override int GetPartsCount() => (int)GmBoss05PartsType.kNum;

    /// <summary>None before the first took the place; a broken one keeps it until another comes.</summary>
    public GmEnemy? GetBall(GmBoss05PartsType parts) => GetParts((int)parts);

    /// <summary>The ball hangs on a line, and its angle and radius say where it is; at first that is where it was.</summary>
    public void Tie(GmBoss05PartsType parts)
    {
        m_tethers.SetDrawLine(true, (int)parts);
        m_tethers.SetControlByAngle(true, (int)parts);
    }

    /// <summary>It goes its own way, but the line still shows.</summary>
    public void LetGo(GmBoss05PartsType parts) => m_tethers.SetControlByAngle(false, (int)parts);

    public void CutLine(GmBoss05PartsType parts) => m_tethers.SetDrawLine(false, (int)parts);

    public int GetBallAngle(GmBoss05PartsType parts) => m_tethers.Angle((int)parts);

    public void SetBallAngle(int angle, GmBoss05PartsType parts) => m_tethers.Angle((int)parts) = angle;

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
        for (int i = 0; i < GetPartsCount(); i++)
        {
            if (m_tethers.IsLineSeen(i)) m_tethers.DrawLine(i);
        }
        PresetDrawBackGlow(); // for the glows that follow
    }

    public override bool TearDown()
    {
        if (!base.TearDown()) return false;
        m_tethers.TearDown();
        return true;
    }

    protected override void SetupDefault()
    {
        m_tethers.Load();
        base.SetupDefault();
    }

    protected override void UpdateParts(float elapsed) => m_tethers.MoveBalls();

    protected override StgObjBehavior CreateBehavior()
    {
        GmSpec spec = GmMain.Instance.GetSpec();
        if (Grade == 0 && spec.m_difficulty <= ApDifficulty.kEasy) TakeLives();
        if (Grade == kSnakeGrade && spec.m_difficulty <= ApDifficulty.kNormal) SkipSnake();
        if (Grade < kFirstGradeWithCore && spec.m_is_extra) Grade = kFirstGradeWithCore;
        return Grade switch
        {
            0 => new GmBoss05Behavior_0(this),
            2 => new GmBoss05Behavior_2(this),
            kFirstGradeWithCore => new GmBoss05Behavior_3(this),
            4 => new GmBoss05Behavior_4(this),
            5 => new GmBoss05Behavior_5(this),
            kSnakeGrade => new GmBoss05Behavior_6(this),
            kLastGrade => new GmBoss05Behavior_7(this),
            _ => new GmBoss05Behavior_1(this),
        };
    }

    /// <summary>The fight ends earlier, but each grade keeps the life that is meant for it.</summary>
    private void TakeLives()
    {
        m_rest_max -= kFewerLives;
        m_rest -= kFewerLives;
    }

    private void SkipSnake()
    {
        Grade = kLastGrade;
        m_rest--;
    }
}
