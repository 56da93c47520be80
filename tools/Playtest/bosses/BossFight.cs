using Quorvane.App;
using Quorvane.Content;
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Playtest;

/// <summary>
/// A boss alone in a stage. To begin with a later grade, the earlier ones are played with a fire that nothing survives:
/// so rests, parts and scenery are those that the grade really begins with. Call <see cref="Watch"/> after every step.
/// </summary>
public sealed class BossFight(GmEnemyType core, int firstGrade = 0)
{
    private const int kEntryBar = 2;

    private readonly List<BossGrade> m_grades = [];
    private uint m_step;

    /// <summary>Those fought from the first asked one on.</summary>
    public IReadOnlyList<BossGrade> Grades => m_grades;

    /// <summary>None before it comes and once it is gone.</summary>
    public GmBoss? Boss { get; private set; }

    /// <summary>Earlier grades are on the way.</summary>
    public bool IsPassing => m_grades.Count == 0;

    /// <summary>From now on nothing but the boss is in that stage.</summary>
    public void TakeStage(ApStage stage, EnemyOrders orders)
    {
        string first = StgLevelContents.RootDir + GmLevelSpecData.GetLevelSpec(stage).m_levels[0].m_fname;
        SLV_HEAD script = LevelScripts.Write(score => Write(score, orders));
        SLV_HEAD empty = LevelScripts.Write(static _ => { });
        StgLevelContents.LoadScript = name => name == first ? script : empty;
    }

    public void Watch()
    {
        uint step = GmStats.Instance.GetFrame();
        if (step == m_step) return;
        m_step = step;
        Boss = FindBoss();
        if (Boss == null) EndGrade();
        else if (Boss.Grade < firstGrade) DestroyAll();
        else CountStep(Boss.Grade);
    }

    /// <summary>A fire that nothing survives.</summary>
    public static void DestroyAll()
    {
        GmWorld.Instance.Player.IsInvincible = true;
        VclBuffer<GmEnemy> enemies = GmWorld.Instance.Enemies;
        for (int i = 0; i < enemies.Count; i++) enemies[i].Damage(enemies[i].Life);
    }

    private void Write(StageScore stage, EnemyOrders orders)
    {
        StageLooks.Chapters[0].Write(stage); // glows are for dark ground
        stage.Bar(kEntryBar).Wave("the boss").One(core, SysScreen.kGameWorldMainCenter.X, 0f, orders: orders);
        stage.WaitUntilClear();
    }

    private GmBoss? FindBoss()
    {
        VclBuffer<GmEnemy> enemies = GmWorld.Instance.Enemies;
        for (int i = 0; i < enemies.Count; i++)
        {
            if (enemies[i] is GmBoss boss && boss.GetEnemyType() == core) return boss;
        }
        return null;
    }

    private void CountStep(int grade)
    {
        if (IsPassing) GmWorld.Instance.Player.IsInvincible = false;
        if (IsPassing || m_grades[^1].Grade != grade)
        {
            EndGrade();
            m_grades.Add(new BossGrade(grade));
        }
        m_grades[^1].Frames++;
    }

    private void EndGrade()
    {
        if (m_grades.Count > 0) m_grades[^1].IsEnded = true;
    }
}
