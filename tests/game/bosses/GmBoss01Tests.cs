/*
 * Fights the first boss in a world stepped by hand and compares the sequence of its grades with
 * the one each difficulty should give. Fight does the work for both tests: it breaks the two balls
 * and the core at set times, counted from the start of each grade's normal state, and notes every
 * change of grade until the core is being removed.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Tests.Drawing;
using Quorvane.Tests.House;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public sealed class GmBoss01Tests(PlayRoom room)
{
    private const GmEnemyType kCore = GmEnemyType.kBoss01Core;
    /// <summary>
    /// 36000 steps, the limit for a whole fight.
    /// </summary>
    private const int kLongest = 60 * 60 * 10;

    /// <summary>Each difficulty leaves out other grades, and the lives must come out even. The balls may break in any order.</summary>
    [DisplayTheory]
    [InlineData(ApDifficulty.kNovice, 0, 0, "0 1 3 5")]
    [InlineData(ApDifficulty.kEasy, 10, 200, "0 1 3 5")]
    [InlineData(ApDifficulty.kNormal, 200, 10, "0 1 2 3 5")]
    [InlineData(ApDifficulty.kHard, 10, 10, "0 1 2 3 4 5")]
    [InlineData(ApDifficulty.kVeryHard, 10, 400, "0 1 2 3 4 5")]
    public void TheGradesFollowEachOther(ApDifficulty difficulty, int ball00Breaks, int ball01Breaks, string expected) =>
        PoolLedger.AssertFullAfter(() => room.Play(
            world =>
            {
                var boss = (GmBoss01)world.CreateEnemy(kCore, Vec2f.Zero);
                Assert.Equal(expected, string.Join(' ', Fight(world, boss, ball00Breaks, ball01Breaks)));
                // Every life must be used up when the last grade is over.
                Assert.Equal(0, boss.Rest);
            },
            spec => spec.m_difficulty = difficulty));

    [DisplayFact]
    public void ALifeTooManyDoesNotKeepTheCoreForEver() => room.Play(world =>
    {
        // Seven lives are one more than the six grades from 0 to 5, so the core has to go on past
        // its last grade and still be removed.
        using var trial = new BossOnTrial(kCore, () => new GmBoss01(), [.. Enumerable.Repeat(10, 7)]);
        var boss = (GmBoss01)world.CreateEnemy(kCore, Vec2f.Zero);
        Assert.True(Fight(world, boss, 10, 10).Count > 6);
    });

    /// <summary>The grades until the core is gone. A ball breaks so many frames after it joined the fight; 0: never.</summary>
    private static List<int> Fight(GmWorld world, GmBoss01 boss, int ball00Breaks, int ball01Breaks)
    {
        const float coreFalls = 600f;
        var grades = new List<int>();
        for (int i = 0; i < kLongest && !boss.IsRemoving; i++)
        {
            // Only a change is noted, so a grade that lasts many steps appears once.
            if (grades.Count == 0 || grades[^1] != boss.Grade) grades.Add(boss.Grade);
            world.Step();
            // Nothing is hit while a grade is still beginning or already ending.
            if (boss.Behavior is not { State: StgObjBehaviorStateType.kNormal } grade) continue;
            // With 10 and 200, the first ball is hit from just after frame 10 and the second from
            // just after 200. The core follows after 600, and the hits repeat each step until the
            // grade changes.
            if (ball00Breaks > 0 && grade.StateTime > ball00Breaks) Break(boss.GetBall(GmBoss01PartsType.kBall00));
            if (ball01Breaks > 0 && grade.StateTime > ball01Breaks) Break(boss.GetBall(GmBoss01PartsType.kBall01));
            if (grade.StateTime > coreFalls) Break(boss);
        }
        // The loop also stops at its limit, and this tells the two ends apart.
        Assert.True(boss.IsRemoving);
        return grades;
    }

    private static void Break(GmEnemy enemy) => enemy.Damage(enemy.Life);
}
