namespace Quorvane.Forge;

/// <summary>
/// The tunes of the game in steps of a scale. Chapter, true chapter and training sing the same tune in another light;
/// the true chapter also turns it upside down, and the boss answers it.
/// Each has a rhythm of its own, by which it is known before its second bar.
/// </summary>
internal static class Themes
{
    // Waking: a call that climbs, and climbs higher. Then the game's own theme, which climbs back each time it sinks.
    public const string WakeCallChords = "1 5 4 1 6 3 4 5",
        WakeCall = "5:2 1' 2':4 3':8 | 2':4 1' 5:8 | 5:2 1' 2':4 4':8 | 3':4 2' 1':8 | 5:2 1' 2':4 3':8 | 5':4 3' 7:8 | 6:2 1' 2':4 4':8 | 3':4 1' 2':8",
        WakeTurnedChords = "3 1 6 7 3 1 4 1",
        WakeTurned = "5':2 2' 1':4 7:8 | 1':4 2' 5':8 | 5':2 2' 1':4 6:8 | 7:4 1' 2':8 | 5':2 2' 1':4 7:8 | 1':4 2' 5':8 | 5':2 2' 1':4 6:8 | 7:4 2' 1':8";

    public const string WakeChords = "4 5 3 6 4 5 1 1",
        WakeTune = "3':3 2' 1':2 2':4 5 | 2':3 3' 2':2 7:4 5 | 7:3 1' 2':2 3':4 5' | 3':6 1':2 6:4 1' | 4':3 3' 1':2 3':4 6 | 3':3 2' 7:2 2':4 5 | 5':6 3':2 2' 3' 1':4 | 1':12 -:4",
        WakeBelow = "1':8 6 | 7:8 5 | 5:8 7 | 6:8 3' | 6:8 1' | 7:8 2' | 1':8 5 | 5:16", // a second voice
        WakeVerseChords = "6 4 1 5 6 4 1 5",
        WakeVerse = "6:6 1':2 7:4 6 | 6:4 5:2 4 5:8 | 5:6 1':2 7:4 5 | 5:4 4:2 3 2:8 | 6:6 1':2 2':4 3' | 3':4 2':2 1' 6:8 | 5:4 1' 2' 3' | 2':12 -:4",
        WakeBridgeChords = "2 3 4 5 2 3 4 5",
        WakeBridge = "2':6 4':2 3':4 2' | 3':6 5':2 4':4 3' | 4':6 6':2 5':4 4' | 5':8 2' | 2':4 4' 6':8 | 5':4 3' 7:8 | 6:4 1' 4':8 | 3':4 2' 5':8";

    // Remembering: a sigh that falls a step with every bar.
    public const string RememberChords = "4 7 3 6 4 5 1 1",
        RememberTune = "5':6 4':2 1':8 | 4':6 3':2 7:8 | 3':6 2':2 5:8 | 3':4 2' 1':8 | 1':4 2' 3' 4' | 5':6 3':2 4' 3' 2':4 | 1':12 7:4 | 1':8 -",
        RememberTurnedChords = "1 4 7 3 1 4 7 5",
        RememberTurned = "1:6 2:2 5:8 | 2:6 3:2 6:8 | 3:6 4:2 7:8 | 5:4 6 7:8 | 1':6 2':2 5':8 | 2':6 3':2 6':8 | 4':6 3':2 7:8 | 7:4 1' 2':8",
        RememberAbove = "1'':16 | 7':16 | 5':8 1'' | 6':16 | 6':8 4' | 7':8 5' | 5':12 3':4 | 5':16",
        RememberVerseChords = "1 6 3 7 1 6 7 7",
        RememberVerse = "1:2 3 5 1' 7:4 5 | 6:2 1' 3' 4' 3':8 | 3:2 5 7 3' 2':4 7 | 7:2 2' 4' 5' 4':4 2' | 5':4 3' 1' 5 | 6:2 1' 3' 5' 4':4 3' | 2':6 3':2 4':4 2' | 2':8 -";

    // Reality goes on: a machine that stumbles and doesn't stop.
    public const string RealityChords = "1 1 2 1 1 7 2 1",
        RealityTune = "1':3 1' 5:2 1':3 2' 1':2 | 7:3 5 7:2 1':8 | 2':3 2' 6:2 2':3 4' 2':2 | 3':3 2' 1':2 5:8 | 5':3 5' 1':2 5':3 4' 3':2 | 4':3 2' 4':2 7:8 | 2':3 4' 6':2 5':3 4' 2':2 | 1':8 -",
        RealityTurnedChords = "4 2:8 1:8 3:16 4 4 2:8 1:8 3:16 1",
        RealityTurned = "1':3 1' 4':2 1':3 7 1':2 | 2':3 4' 2':2 1':8 | 7:3 7 3':2 7:3 5 7:2 | 6:3 7 1':2 4':8 | "
            + "1':3 1' 4':2 1':3 7 1':2 | 2':3 4' 2':2 1':8 | 7:3 7 3':2 7:3 5 7:2 | 5:3 7 1':2 5':8",
        RealityVerse = "1:1 - 1 5 - 1 - 3 1 - 1 5 - 4 3 - | 1:1 - 1 5 - 1 - 7 6 - 5 - 3 - 2 -",
        RealityLiftChords = "4 4 7 7 3 3 1 1",
        RealityLift = "4':6 6':2 1'':8 | 6':6 5':2 4':8 | 4':6 7':2 4':4 2' | 2':16 | 3':6 5':2 7':8 | 5':6 4':2 3':8 | 5':6 3':2 1':4 3' | 5':16",
        MachineTune = "5':3 5' 6':2 5':3 3' 1':2 | 4':3 4' 6':2 4':3 2' 6:2 | 5':3 5' 6':2 5':3 1'' 5':2 | 4':3 2' 7:2 2':8";

    // Redundant theory: a canon, each voice right and each too late.
    public const string TheoryChords = "17 47",
        TheoryTune = "5:2 -:1 5 6:2 1' 7:4 5:2 - | 6:2 -:1 6 1':2 2' 6:4 4:2 - | 5:2 -:1 1' 2':2 3' 5':4 3':2 - | 4':2 3' 2' 1' 6:4 - | 3':2 -:1 3' 2':2 1' 7:4 5:2 - | 6:2 1' 2' 4' 3':4 2' | 5':6 4':2 3' 1' 7 5 | 6:8 -",
        TheoryTurnedChords = "1 4 3 4",
        TheoryTurned = "5':2 -:1 5' 4':2 2' 3':4 5':2 - | 4':2 -:1 4' 2':2 1' 4':4 6':2 - | 5':2 -:1 2' 1':2 7 5:4 7:2 - | 6:2 7 1' 2' 4':4 -",
        TheoryVerse = "1':4 7:2 5 -:2 5 7:4 | 6:4 4:2 2 -:2 4 6:4",
        TheoryTurnChords = "3 7 1 1 3 4 5 5",
        TheoryTurn = "5':6 7':2 5':4 3' | 4':6 5':2 4':4 2' | 3':6 2':2 1':8 | 1':4 3' 5':8 | 7':6 5':2 3':4 5' | 6':6 4':2 1':4 4' | 2':4 5' 7':8 | 5':8 2'";

    // Advance to the black: long steps upward over a bass that climbs with them.
    public const string AdvanceChords = "1 3 4 5 6 7 1 5M", OpenAdvanceChords = "1 3 4 5 6 7 1 5", AdvanceMajorChords = "1 3 4 5 6 2 1 5",
        AdvanceTune = "1:8 5 | 5:4 6 7:8 | 1':8 7:4 6 | 7:8 5 | 1':8 3' | 2':4 3' 4':8 | 5':12 4':4 | 2':8 5",
        AdvanceTurnedChords = "1 4 5 6 1 2 1 4",
        AdvanceTurned = "5':8 1' | 1':4 7 6:8 | 5:8 6:4 7 | 6:8 1' | 5:8 3 | 4:4 3 2:8 | 1:12 2:4 | 4:8 1'",
        AdvanceVerseChords = "1 6 4 5M", AdvanceVerse = "1':12 7:4 | 6:8 3' | 4':6 3':2 2':4 1' | #7:8 2'";

    // Bosses: the same stroke thrown down four stairs.
    public const string DuelChords = "1 7 6 5M",
        DuelTune = "5':1 5' 5':2 4' 5' 3':4 1' | 4':1 4' 4':2 3' 4' 2':4 7 | 3':1 3' 3':2 2' 3' 1':4 6 | 2':1 2' 2':2 3' 2' #7:4 5",
        DuelBelow = "3':8 1' | 2':8 7 | 1':8 6 | 2':8 #7", // a second voice
        DuelAnswerChords = "1 6 4 5M", DuelAnswer = "1':6 #7:2 1':4 2' | 3':6 2':2 3':4 5' | 4':6 3':2 4':4 6' | 5':8 #7:4 2'",
        OpenDuelAnswerChords = "1 6 4 5", OpenDuelAnswer = "1':6 7:2 1':4 2' | 3':6 2':2 3':4 5' | 4':6 3':2 4':4 6' | 5':8 7:4 2'", // where it has no leading tone
        HuntChords = "6 7 1 3", // the second half: a long line uphill where the first threw strokes down
        HuntTune = "3':6 4' 6':4 | 5':6 4':2 2':8 | 1':6 2' 3':4 | 5':6 4':2 3':8",
        HuntAnswer = "6':6 5' 3':4 | 4':6 5':2 7':8 | 1'':6 7' 5':4 | 7':6 6':2 5':8",
        HuntAbove = "3'':16 | 2'' | 1'' | 7':8 5'", // a second voice
        PistonChords = "1 7 6 2", // the machine's second half: two strokes and a lift
        PistonTune = "1':2 - 1' - 3':4 2' | 7:2 - 7 - 2':4 1' | 6:2 - 6 - 1':4 3' | 2':8 6':4 4'",
        PistonAnswer = "5':6 3' 1':4 | 4':6 2' 7:4 | 3':6 6' 1'':4 | 2'':8 6'",
        // What they say to the chapters: a bar of the chapter's tune, a bar of theirs.
        AnswerChords = "1 6 7 5M",
        WakeAnswer = "5:2 1' 2':4 3':8 | 6':2 5' 3':4 1':8 | 5:2 1' 2':4 4':8 | 5':2 4' 2':4 #7:8",
        RememberAnswer = "5':6 4':2 1':8 | 1':2 3' 5':4 6':8 | 4':6 3':2 7:8 | #7:2 2' 4':4 5':8",
        TheoryAnswer = "5:2 -:1 5 6:2 1' 7:4 5:2 - | 6':2 -:1 6' 5':2 3' 1':4 6:2 - | 5:2 -:1 5 7:2 2' 4':4 2':2 - | 5':2 -:1 5' 4':2 2' #7:4 5:2 -",
        TrueWakeAnswerChords = "3 1 6 5M",
        TrueWakeAnswer = "5':2 2' 1':4 7:8 | 1':2 3' 4':4 5':8 | 5':2 2' 1':4 6:8 | #7:2 2' 4':4 5':8",
        RealityAnswerChords = "1 2 1 7",
        RealityAnswer = "1':3 1' 5:2 1':3 2' 1':2 | 6':3 6' 2':2 4':8 | 1':3 1' 5:2 1':3 2' 3':2 | 4':3 4' 7:2 2':8",
        AdvanceAnswerChords = "1 6 3 5 4 7 1 5",
        AdvanceAnswer = "1:8 5 | 6':4 5' 3':8 | 5:4 6 7:8 | 7':4 5' 2':8 | 1':8 7:4 6 | 7':4 4' 2':8 | 1':8 3' | 2':4 5' 7':8",
        DuelRiff = "1:2 1:1 1 b2:2 1 3 1 b2 1 | 1:2 1:1 1 b2:2 1 5 4 3 b2";
}
