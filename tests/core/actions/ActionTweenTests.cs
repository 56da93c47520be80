/*
 * Checks the values that tweens write. The table entries and the timing curves run on a fresh
 * stage with one frame per update, and the value is compared after each update. The other tests
 * call Update themselves on holders of whole numbers, points and colours, and tear each action
 * down afterwards.
 */
using static Quorvane.Core.VclAction;

namespace Quorvane.Tests.Core.Actions;

public class ActionTweenTests
{
    private readonly int m_usedBefore = UsedCount;

    /// <summary>
    /// A group updates its members in order, also those that have ended, so a later To overwrites
    /// an earlier one: in "also when it has ended" update 4 brings 15 from the first member and
    /// then 10 again from the second. A By that has ended adds nothing more.
    /// </summary>
    private static readonly Dictionary<string, (Func<ActionStage, VclAction> Make, string Expected)> s_tweens = new()
    {
        ["one after another"] = (s => Sequence(s.To(-160, 0), s.To(120, 3), s.To(90, 2), s.To(100, 1)),
            "-66.67 26.67 120 105 90 100"),
        ["amounts add up"] = (s => Group(s.By(10, 4), s.By(-4, 2)), "0.5 1 3.5 6"),
        ["the last member of a group wins"] = (s => Group(s.To(10, 2), Sequence(Wait(3), s.To(20, 2))),
            "5 10 10 15 20"),
        ["also when it has ended"] = (s => Group(Sequence(Wait(3), s.To(20, 2)), s.To(10, 2)), "5 10 10 10 10"),
        ["start values are read late"] = (s => Repeat(Sequence(s.To(4, 2), s.To(0, 2)), 2), "2 4 2 0 2 4 2 0"),
        ["an amount of no duration adds once"] = (s => Group(s.By(3, 0), Wait(3)), "3 3 3 3"),
    };

    public static TheoryData<string> Tweens => [.. s_tweens.Keys];

    [Theory]
    [MemberData(nameof(Tweens))]
    public void ValuesMove(string tween)
    {
        (Func<ActionStage, VclAction> make, string expected) = s_tweens[tween];
        var stage = new ActionStage();
        Assert.Equal(expected, stage.RunValues(make(stage), [1f]));
        Assert.Equal(m_usedBefore, UsedCount);
    }

    /// <summary>
    /// The curves are quadratic: after a quarter of the time, ease-in gives 8 * 0.25 * 0.25 = 0.5
    /// and ease-out 8 * (1 - 0.75 * 0.75) = 3.5.
    /// </summary>
    [Theory]
    [InlineData(VclActionTimingMode.kLinear, "2 4 6 8")]
    [InlineData(VclActionTimingMode.kEaseIn, "0.5 2 4.5 8")]
    [InlineData(VclActionTimingMode.kEaseOut, "3.5 6 7.5 8")]
    [InlineData(VclActionTimingMode.kEaseInEaseOut, "1 4 7 8")]
    public void TimingCurves(VclActionTimingMode mode, string expected)
    {
        var stage = new ActionStage();
        VclAction tween = stage.To(8, 4);
        tween.TimingMode = mode;
        Assert.Equal(expected, stage.RunValues(tween, [1f]));
    }

    [Fact]
    public void WholeNumbersAreCutAndTurnTheLongWay()
    {
        var number = new VclActionInt(100);
        VclAction tween = ActionToInt(number, 93, 3);
        tween.Update(1f);
        // The change is cut towards zero before it is added to the start: -7 / 3 = -2.33 becomes
        // -2 and gives 98, where cutting the sum 97.67 would give 97.
        Assert.Equal(98, number.I);
        tween.Update(1f);
        Assert.Equal(96, number.I);
        tween.TearDown();

        var rotation = new VclActionInt(63488);
        VclAction turn = ActionToInt(rotation, 92160, 4);
        for (int i = 0; !turn.Update(1f); i++)
        {
            // Steps count from the start value that the tween has kept, not from the wrapped one:
            // 70656 becomes 5120 below, yet the next update writes 77824.
            Assert.Equal(63488 + 7168 * (i + 1), rotation.I);
            rotation.I &= 0xFFFF; // an object wraps its rotation every frame
        }
        Assert.Equal(92160, rotation.I);
        turn.TearDown();
    }

    [Fact]
    public void CompoundHoldersConsistOfTheirComponents()
    {
        var place = new VclActionPoint3f(1, 2, 3);
        var color = new VclActionColor4f(Color4f.BlackA0);
        // A part writes through to its whole, so moving only Y must show in P3f.
        Finish(ActionToFloat(place.P2fObj.YObj, 7, 0));
        Assert.Equal(new Point3f(1, 7, 3), place.P3f);
        Finish(ActionToPoint3f(place, 4, 5, 6, 0));
        Assert.Equal(new Point3f(4, 5, 6), place.P3f);
        Finish(ActionByVec2f(place.P2fObj, 10, 20, 0));
        Assert.Equal(new Vector2(14, 25), place.P2f);
        Finish(ActionToColor4f(color, 0.1f, 0.2f, 0.3f, 0.4f, 0));
        Assert.Equal(new Color4f(0.1f, 0.2f, 0.3f, 0.4f), color.C);
        Assert.Equal(0.4f, color.AObj.F);
    }

    private static void Finish(VclAction action)
    {
        Assert.True(action.Update(1f));
        action.TearDown();
    }
}
