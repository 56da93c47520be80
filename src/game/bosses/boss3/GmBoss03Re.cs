using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// The remix. Where it ends a chapter, it first hides behind a formation on the ground, and then among guards.
/// </summary>
public sealed class GmBoss03Re : GmBoss03Core
{
    private const int kGradesBeforeEntrance = 2;

    public bool IsChapterForm => GetEnemyType() == GmEnemyType.kBoss03ReCoreChapter;

    protected override StgObjBehavior CreateBehavior() => (IsChapterForm ? Grade : Grade + kGradesBeforeEntrance) switch
    {
        0 => new GmBoss03ReBehavior_C0(this),
        1 => new GmBoss03ReBehavior_C1(this),
        2 => new GmBoss03ReBehavior_0(this),
        3 => new GmBoss03ReBehavior_1(this),
        _ => new GmBoss03ReBehavior(this),
    };
}
