using static Quorvane.Menu.MnTutorial._MissionType;

namespace Quorvane.Menu;

// What each step of each lesson shows and asks for. The level scripts call the steps by their numbers.
public sealed partial class MnTutorial
{
    private const string kMoving = "tutorial_1_1.png";
    private const string kBombing = "tutorial_1_4.png";
    private const string kSwitching = "tutorial_4_1.png";

    /// <summary>From the middle of a picture to where it has left room for the control that it is about.</summary>
    private static readonly Dictionary<string, Vector2> kControlPos = new()
    {
        [kBombing] = new Vector2(-92, 0),
        [kSwitching] = new Vector2(0, 58),
    };

    private static readonly _StepInfo[][] kStepInfo =
    [
        [ // the ship
            new("Text_1_0"),
            new("Text_1_1", "Title_1_1", kMoving, kMoveShip, "Mission_1_1"),
            new("Text_1_1_1", null, kMoving),
            new("Text_1_2", null, null, kDestroyEnemy, "Mission_1_2"),
            new("Text_1_3", "Title_1_3"),
            new("Text_1_4", null, kBombing, kUseBomb, "Mission_1_4", Lower: 35),
            new("Text_1_5", "Title_1_5", "tutorial_1_5.png"),
            new("Text_1_6", "Title_1_6", "tutorial_1_6.png", Lower: 20, IsList: true),
            new("Text_1_99"),
        ],
        [ // bombs and score
            new("Text_2_0"),
            new("Text_2_1", "Title_2_1", null, kCancelByBomb, "Mission_2_1"),
            new("Text_2_2", "Title_2_2", "tutorial_2_1.png", Lower: 35),
            new("Text_2_3", null, "tutorial_2_3.png", kDestroyByBomb, "Mission_2_3", Lower: 35),
            new("Text_2_99"),
        ],
        [ // items that come by themselves
            new("Text_3_0"),
            new("Text_3_1", "Title_3_1", null, kAutoCollect, "Mission_3_1"),
            new("Text_3_99"),
        ],
        [ // two ships
            new("Text_4_0"),
            new("Text_4_1", "Title_4_1", kSwitching, kSwitchPlyType, "Mission_4_1", Lower: 35),
            new("Text_4_2"),
            new("Text_4_99"),
        ],
        [ // Spark
            new("Text_5_0"),
            new("Cmn_Text_0", "Cmn_Title_0", null, kUseSpark, "Mission_5_1"),
            new("Text_5_2", "Title_5_2"),
            new("Text_5_3", null, "tutorial_5_3.png", Lower: 30),
            new("Text_5_4", null, null, kUseSparkN, "Mission_5_4"),
            new("Text_5_5", null, null, kSparkDestruction, "Mission_5_5"),
            new("Cmn_Text_1"),
            new("Text_5_99"),
        ],
        ChosenSpecial(6, kUseBarrier, kBarrierCancel),
        SwitchedSpecial(7, kUseHLaser, kHLaserDestruction),
        SwitchedSpecial(8, kUseBlade, kBladeCancel),
        ChosenSpecial(9, kUseTime, kTimeDestruction),
        ChosenSpecial(10, kUseDecoy, kUseDecoy),
    ];

    /// <summary>A special with a button of its own.</summary>
    private static _StepInfo[] ChosenSpecial(int lesson, _MissionType use, _MissionType goal) => Special(
        lesson, goal,
        new _StepInfo("Cmn_Text_0", "Cmn_Title_0", null, use, $"Mission_{lesson}_1"),
        new _StepInfo("Cmn_Text_1"));

    /// <summary>A special that comes with another ship.</summary>
    private static _StepInfo[] SwitchedSpecial(int lesson, _MissionType use, _MissionType goal) => Special(
        lesson, goal,
        new _StepInfo($"Text_{lesson}_1", "Cmn_Title_0", kSwitching, use, $"Mission_{lesson}_1", Lower: 45),
        new _StepInfo("Cmn_Text_2", "Cmn_Title_2"));

    private static _StepInfo[] Special(int lesson, _MissionType goal, _StepInfo howTo, _StepInfo whereFrom) =>
    [
        new($"Text_{lesson}_0"),
        howTo,
        new($"Text_{lesson}_2", $"Title_{lesson}_2"),
        new($"Text_{lesson}_3", null, $"tutorial_{lesson}_3.png", Lower: 30),
        new($"Text_{lesson}_4", null, null, goal, $"Mission_{lesson}_4"),
        whereFrom,
        new($"Text_{lesson}_99"),
    ];

    /// <summary>
    /// Texts are keys of the tutorial's table. A window above a picture stands higher than others, but so much lower than that.
    /// </summary>
    private sealed record _StepInfo(
        string Text, string? Title = null, string? Image = null, _MissionType Mission = kNone, string? MissionText = null,
        float Lower = 0, bool IsList = false);
}
