/*
 * Checks that EnemyChecker refuses impossible enemy kinds and that the game's own tables are
 * complete. Kinds are described with the EnemyKind builder, turned into a spec table by Make and
 * then checked. The last test demands that a written kind has either a behaviour class other than
 * the default or functions of its own.
 */
using Quorvane.Content;
using Quorvane.Game;
using static Quorvane.Content.EnemyKind;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Tests.Content;

public class EnemyKindsTests
{
    /// <summary>
    /// Pairs a kind having one fault with a part of the expected finding. The last entry hides its
    /// fault in the following form, so the checker has to look beyond the first.
    /// </summary>
    public static TheoryData<EnemyKind, string> Impossible => new()
    {
        { Small(Look.kA, 1, 1).Awards(0f, 5f, 0f, 0f), "least award is 0" },
        { Small(Look.kA, 1, 1).Awards(6f, 5f, 0f, 0f), "the greater one" },
        { Small((Look)99, 1, 1), "no look" },
        { Small(Look.kA, 1, 1).Behaves("Game.GmNobody"), "no behaviour" },
        { Small(Look.kA, 1, 1).ThenAs(Small((Look)99, 1, 1)), "no look" },
    };

    [Theory]
    [MemberData(nameof(Impossible))]
    public void AnImpossibleKindIsRefused(EnemyKind kind, string finding) =>
        Assert.Contains(EnemyChecker.Check(kind.Make()), found => found.Contains(finding));

    [Fact]
    public void EveryLifeMustBeWritten() =>
        Assert.NotEmpty(EnemyChecker.Check(new GMS_ENEMY_SPEC_TABLE(2, Small(Look.kA, 1, 1).Make().m_spec)));

    [Fact]
    public void AllKindsAndLooksOfTheGamePass()
    {
        // One entry for each enum value, as the arrays are indexed by it.
        Assert.Equal((int)GmEnemyType.kNum, EnemyKinds.Load().Length);
        Assert.Equal((int)Look.kNum, EnemyLooks.Load().Length);
    }

    /// <summary>Else it would hang where it came in.</summary>
    [Fact]
    public void EveryWrittenKindKnowsWhatToDo() => Assert.All(
        Enum.GetValues<GmEnemyType>().Where(EnemyKinds.IsWritten),
        kind => Assert.True(EnemyKinds.Find(kind).Make().m_spec[0].m_behavior_class_name != GmEnemy.kDefaultBehaviorName
            || GmEmySpecData.HasFunctions(kind), kind.ToString()));
}
