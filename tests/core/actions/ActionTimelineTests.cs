/*
 * Checks in which update each step of a wait, tween, sequence, group or repeat runs. The table
 * maps a name to a factory and its expected log; the theory gets the name, builds the action on a
 * fresh stage and runs it with one frame per update. Time that a step leaves over goes to the next
 * step in the same update, and the expected numbers follow from that. Two further tests vary the
 * frame length and cut off repeats that have no end.
 */
using static Quorvane.Core.VclAction;

namespace Quorvane.Tests.Core.Actions;

/// <summary>
/// Every attack and every menu slide counts on these frames: a wait of n ends in update n + 1 and hands the frame too
/// many to the next step, a tween of n ends in update n.
/// </summary>
public class ActionTimelineTests
{
    /// <summary>
    /// xUnit makes a new instance for each test, so this count is taken before the test builds an
    /// action. Finding the same count after TearDown shows that the actions were given back.
    /// </summary>
    private readonly int m_usedBefore = UsedCount;

    /// <summary>
    /// A wait ends only when its time is exceeded, a tween as soon as its time is reached. In
    /// "wait, tween, wait" the first wait has had 3 of 2 in update 3 and passes 1 on, the tween is
    /// full in update 4 with nothing over, and the last wait counts 1, 2, 3 in updates 5 to 7.
    /// </summary>
    private static readonly Dictionary<string, (Func<ActionStage, VclAction> Make, string Expected)> s_timelines = new()
    {
        ["wait"] = (_ => Wait(3), "end@4"),
        ["wait of nothing"] = (_ => Wait(0), "end@1"),
        ["wait, tween, wait"] = (
            s => Sequence(Wait(2), s.To(10, 2), s.Mark("a"), Wait(2), s.Mark("b")), "a@4 b@7 end@7"),
        ["waits of nothing take no time"] = (s => Sequence(Wait(0), Wait(0), s.Mark("a")), "a@1 end@1"),
        ["but one after a tween has no frame left"] = (s => Sequence(s.To(1, 2), Wait(0), s.Mark("a")), "a@3 end@3"),
        ["negative waits of scripts are none"] = (s => Sequence(Wait(-5), Wait(2), s.Mark("a")), "a@3 end@3"),
        ["fractions add up"] = (
            s => Repeat(Sequence(s.Mark("a"), Wait(2.5f)), 4), "a@1 a@3 a@6 a@8 end@11"),
        ["fractional tween"] = (
            s => Sequence(s.To(1, 2.5f), s.Mark("a"), Wait(2), s.Mark("b")), "a@3 b@5 end@5"),
        ["repeated shots"] = (s => Repeat(Sequence(s.Mark("a"), Wait(5)), 3), "a@1 a@6 a@11 end@16"),
        ["repeated tweens"] = (
            s => Sequence(Repeat(Sequence(s.Mark("a"), s.To(1, 2)), 2), s.Mark("b")), "a@1 a@2 b@4 end@4"),
        ["repeat of no pass"] = (s => Sequence(Repeat(s.Mark("a"), 0), s.Mark("b")), "b@1 end@1"),
        ["group waits for its tween"] = (s => Sequence(Group(Wait(2), s.To(1, 4)), s.Mark("a")), "a@4 end@4"),
        ["group waits for its wait"] = (s => Sequence(Group(Wait(4), s.To(1, 4)), s.Mark("a")), "a@5 end@5"),
        ["group with a timeline"] = (
            s => Sequence(Group(Sequence(Wait(3), s.Mark("m")), s.To(1, 5)), s.Mark("n"), Wait(2), s.Mark("o")),
            "m@4 n@5 o@8 end@8"),
        ["blocks run once in a group that goes on"] = (s => Group(s.Mark("a"), s.Mark("b"), Wait(5)), "a@1 b@1 end@6"),
        ["empty compositions"] = (s => Sequence(Group(GetBuffer()), Sequence(GetBuffer()), s.Mark("a")), "a@1 end@1"),
        ["entry, then two rows of ten shots"] = (
            s => SequenceParams(
                s.To(1, 240), s.Mark("a"), Wait(60), Wait(20), Repeat(Sequence(s.Mark("b"), Wait(7)), 10),
                Wait(80), Repeat(Sequence(s.Mark("c"), Wait(7)), 10), Wait(90), s.Mark("d"), Wait(40), s.Mark("e")),
            $"a@240 {Row("b", 321)} {Row("c", 471)} d@631 e@671 end@671"),
        ["five moves, each with a shot"] = (
            s => SequenceParams(
                Wait(10), s.By(1, 5), s.Mark("a"), Repeat(Sequence(Wait(10), s.By(1, 5), s.Mark("b")), 4), Wait(60)),
            "a@15 b@30 b@45 b@60 b@75 end@136"),
        ["move, turn, two shots"] = (
            s => SequenceParams(
                s.To(1, 60), Wait(30), s.To(2, 25), Wait(5), s.Mark("a"), Wait(15), s.Mark("b"), Wait(86)),
            "a@121 b@136 end@222"),
    };

    public static TheoryData<string> Timelines => [.. s_timelines.Keys];

    [Theory]
    [MemberData(nameof(Timelines))]
    public void StepsRunInTheirFrames(string timeline)
    {
        (Func<ActionStage, VclAction> make, string expected) = s_timelines[timeline];
        var stage = new ActionStage();
        Assert.Equal(expected, stage.Run(make(stage), [1f]));
        Assert.Equal(m_usedBefore, UsedCount);
    }

    [Fact]
    public void OtherFrameLengthsKeepTheOrder()
    {
        var half = new ActionStage();
        // The wait stands at exactly 2 in update 4, which is not yet past it, and ends at 2.5 in
        // update 5.
        Assert.Equal("a@1 b@5 end@5", half.Run(Sequence(half.Mark("a"), Wait(2), half.Mark("b")), [0.5f]));

        var fastForward = new ActionStage();
        VclAction results = Sequence(
            Wait(5), fastForward.To(1, 3), fastForward.Mark("a"), Wait(7), fastForward.Mark("b"));
        // Update 1 brings 10: the wait takes 5, the tween 3, and the second wait starts with the 2
        // left, so b follows in update 2.
        Assert.Equal("a@1 b@2 end@2", fastForward.Run(results, [10f]));

        var newEnemy = new ActionStage(); // is updated once without time in the frame of its creator
        VclAction entry = SequenceParams(
            newEnemy.Mark("a"), newEnemy.To(10, 2), newEnemy.Mark("b"), Wait(1), newEnemy.Mark("c"));
        Assert.Equal("a@1 b@3 c@5 end@5", newEnemy.Run(entry, [0f, 1f]));
    }

    [Fact]
    public void EndlessRepeatsGoOn()
    {
        var spawner = new ActionStage();
        VclAction twoAtATime = Repeat(SequenceParams(
            spawner.Mark("a"), Wait(3), spawner.Mark("b"), Wait(3), Wait(5)));
        // A pass lasts 3 + 3 + 5 = 11, so a returns in updates 12 and 23; its next turn, in 34, is
        // beyond the limit of 30.
        Assert.Equal("a@1 b@4 a@12 b@15 a@23 b@26", spawner.Run(twoAtATime, [1f], updates: 30));

        var hasty = new ActionStage();
        // A pass that takes no time may run only once per update, or the repeat would never leave
        // its first one.
        Assert.Equal("a@1 a@2 a@3", hasty.Run(Repeat(hasty.Mark("a")), [1f], updates: 3));
    }

    private static string Row(string name, int first) =>
        string.Join(' ', Enumerable.Range(0, 10).Select(i => $"{name}@{first + 7 * i}"));
}
