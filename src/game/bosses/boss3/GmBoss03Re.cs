using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// The remix. Where it ends a chapter, it first hides behind a formation on the ground, and then among guards. Awake it does
/// neither, and fights with each of its lives in a new way.
/// </summary>
public sealed class GmBoss03Re : GmBoss03Core
{
    private const int kGradesBeforeEntrance = 2;

    public bool IsChapterForm => GetEnemyType() == GmEnemyType.kBoss03ReCoreChapter;

    private bool IsAwake => IsChapterForm && (int)m_create_spec.m_work0 == KindsOfBoss3Re.kAwake;

    protected override StgObjBehavior CreateBehavior()
    {
        if (IsAwake) return CreateAwakeBehavior();
        if (IsChapterForm && Grade == 0) LeaveOutLastLife();
        return (IsChapterForm ? Grade : Grade + kGradesBeforeEntrance) switch
        {
            0 => new GmBoss03ReBehavior_C0(this),
            1 => new GmBoss03ReBehavior_C1(this),
            2 => new GmBoss03ReBehavior_0(this),
            3 => new GmBoss03ReBehavior_1(this),
            _ => new GmBoss03ReBehavior(this),
        };
    }

    private StgObjBehavior CreateAwakeBehavior() => Grade switch
    {
        0 => new GmBoss03AwakeDoors(this),
        1 => new GmBoss03AwakeWheel(this),
        2 => new GmBoss03AwakeKnots(this),
        _ => new GmBoss03ReBehavior(this),
    };

    private void LeaveOutLastLife()
    {
        m_rest_max--;
        m_rest--;
    }
}
