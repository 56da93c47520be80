/*
 * Builds four scores from one stock of machine-like themes: a long looping chapter, a harsher
 * version, a boss piece and a practice piece. A score is written in playing order, since Section
 * puts the next stretch of bars after the last one and the chained calls layer voices, drums and
 * effects on that stretch. The private helpers hold the recurring layouts; they add a section to
 * the score they are given and return it, so the caller can layer more on top. Changing the length
 * of a section therefore moves whatever follows it.
 */
using static Quorvane.Forge.Band;
using static Quorvane.Forge.Drums;
using static Quorvane.Forge.Themes;

namespace Quorvane.Forge;

/// <summary>Third chapter: restless and mechanical. Now and then a bar too many lets the machine stumble.</summary>
internal static class Reality
{
    /// <summary>
    /// Both texts fill one bar of sixteen steps. In kStumble the length 1 carries over to the later
    /// notes and rests, which puts notes on steps 0, 2, 5, 8, 12 and 14. Its leading bar sign lets
    /// it be joined straight onto a tune, and the explicit :1 keeps it from inheriting the length
    /// of the tune's last note.
    /// </summary>
    private const string kStumble = " | 1':1 - 1' - - 1' - - 1' - - - 1' - 1' -", kEngine = "0.00.0.00.00.0.3";

    /// <summary>
    /// Bars count from 0, as do the numbers at the ends of the lines. The intro takes 1 + 8 + 9 + 8
    /// = 26 bars, so the first Tune falls on bar 26, the one loopStart names. If the intro grows or
    /// shrinks, loopStart has to move with it.
    /// </summary>
    public static Score Chapter()
    {
        // The braces after Balance set entries in the table the Score already holds and do not
        // assign a new one, so it has to exist once the constructor is done.
        var s = new Score("bgm_03", Scale.Dorian, loopStart: 26) { Tonic = Tonic.A, Balance = { [Acid] = 5, [Chip] = 2, [Metal] = 4, [Pad] = -3 } };
        s.Section(1, "1").Play(Acid, kEngine).Beat(Beat.Pulse);
        Engine(s, 8).Open(400, 6000, Acid);
        Engine(s, 9).Play(Stack, Figure.Ticks);
        Engine(s, 8).Sing(Chip, RealityTune, gain: -2).Play(Stack, Figure.Ticks).Play(Arp, Figure.Ripple).Rise(Riser);

        Tune(s, 8, Chip); // 26
        Tune(s, 8, Lead).Play(Pad, Figure.Held);
        Lift(s, Reed);
        Tune(s, 8, Lead).Play(Stack, Figure.Stabs);
        Engine(s, 8).Sing(Bell, "5':12 4':4 | 5':16 | 6':12 4':4 | 5':16");
        Tune(s, 9, Chip).Play(Stack, Figure.Stabs); // 66
        Lift(s, Lead).Play(Strings, Figure.Held);

        Quiet(s); // 83
        Tune(s, 8, Chip).Play(Arp, Figure.Ripple);
        Lift(s, Lead);
        Tune(s, 8, Lead).Play(Stack, Figure.Stabs).Play(Choir, Figure.Held);
        Engine(s, 8).Play(Stack, Figure.Thirds).Play(Chip, Figure.Threes, gain: -4);
        Tune(s, 9, Chip).Play(Stack, Figure.Thirds).Play(Chip, Figure.Threes, gain: -4); // 123
        Quiet(s, 9);

        Lift(s, Reed); // 141
        Lift(s, Lead).Play(Strings, Figure.Held);
        Tune(s, 8, Lead).Play(Stack, Figure.Stabs).Play(Choir, Figure.Held);
        Tune(s, 9, Lead).Play(Stack, Figure.Stabs).Play(Arp, Figure.Ripple);
        Engine(s, 8).Play(Arp, Figure.Ripple).Rise(Cymbal, 1);
        return s;
    }

    /// <summary>The same machine without its casing: bare wire, and a press that never misses a beat.</summary>
    public static Score True()
    {
        // The opening bar and fourteen sections of eight make 113 bars, as long as the boss and
        // practice scores below.
        var s = new Score("bgm_03_black", Scale.Phrygian) { Tonic = Tonic.CSharp, Balance = { [Acid] = 4, [Metal] = 4, [Wire] = 1 } };
        s.Section(1, "1").Play(Acid, "0.0...0.0...0000").Play(Metal, "x..x..x.x..x..xx").Beat(Beat.Roll);
        Press(s); // 1
        Grind(s).Rise(Riser); // 9: comes back with a beat and a quarter before it
        Turned(s).Play(Stack, Figure.Ticks);
        Press(s).Play(Pad, Figure.Held).Play(Arp, Figure.Ripple);
        Grind(s).Play(Arp, Figure.Fall);
        Loom(s);
        Loom(s).Play(Stack, Figure.Offbeats);
        Turned(s).Play(Arp, Figure.Ripple);
        s.Section(8, "1 1 2 2 1 1 7 2").Hit(Boom).Play(Pad, Figure.Held).Play(Acid, kEngine).Play(Deep, Figure.Root).Beat(Beat.Hush, Beat.Roll)
            .Open(300, 7000, Acid).Rise(Riser, 4);
        Press(s).Play(Stack, Figure.Stabs);
        Grind(s).Sing(Wire, "5':12 4':4 | 5':16 | 6':12 4':4 | 5':16", gain: -2);
        Loom(s).Play(Arp, Figure.Fall);
        Press(s).Sing(Chip, RealityTune, 1, -5);
        Press(s).Play(Stack, Figure.Stabs).Play(Arp, Figure.Ripple);
        return s;
    }

    /// <summary>The third boss: the machine itself, bent and limping in threes; then two strokes and a lift, ever faster.</summary>
    public static Score Boss()
    {
        // One bar of sixteen steps each, with a digit for a struck note. kLimp goes in threes and
        // fills up with twos, 3+3+3+3+2+2 = 16. kHammer strikes on steps 0, 3, 6, 7, 10, 13 and
        // 15, kPiston on 0, 2, 6, 8, 10, 14 and 15.
        const string kLimp = "0--0--0--0--0-0-", kHammer = "0..0..00..0..0.0", kPiston = "0-0-..0-0-0-..00";
        // Cut to the chords 4 4 2 2: the first two bars use 4, 6 and 1, the last two 2, 4 and 6,
        // so other chords would clash with it. A length holds until a new one is given, which
        // makes the first bar 3+3+2+3+3+2 = 16.
        const string kCry = "4':3 6' 4':2 1':3 4' 6':2 | 1'':6 6':2 4':8 | 4':3 6' 4':2 2':3 4' 6':2 | 2'':6 6':2 4':8";
        // Fits the chords 1 1 6 7 in the same way, with 1 and 3 over chord 6 and 4 and 2 over
        // chord 7.
        const string kCall = "5':8 3' | 1':12 3':4 | 1':8 3' | 4':8 2'";
        var s = new Score("bgm_boss3_black", Scale.Phrygian) { Tonic = Tonic.E, Level = 2, Balance = { [Guitar] = 3, [Metal] = 5, [Acid] = 3 } };
        s.Section(1, "2").Play(Guitar, "0--0--0--0--0000").Beat(Beat.Roll).Rise(Cymbal, 1);
        Machine(kHammer, "1").Sing(Acid, DuelRiff, -1).Sing(Blade, DuelRiff, gain: -2); // 1
        Machine(kHammer, "1").Sing(Acid, DuelRiff, -1).Sing(Blade, DuelRiff, gain: -2).Play(Stack, Figure.Ticks).Rise(Riser);
        Machine(kLimp, RealityAnswerChords).Talk(Chip, Blade, RealityAnswer);
        Machine(kLimp, "1 2 1 7").Sing(Blade, MachineTune).Play(Choir, Figure.Held);
        Machine(kHammer, "4 4 2 2").Sing(Chip, kCry).Play(Strings, Figure.Held);
        Machine(kHammer, "4 4 2 2").Sing(Blade, kCry).Play(Strings, Figure.Held).Rise(Riser);
        Machine(kLimp, "1 2 1 7").Sing(Blade, MachineTune).Play(Arp, Figure.Fall);
        s.Section(4, "1 1 2 2").Hit(Crash, Boom).Play(Metal, "x..x..x.x..x..xx").Play(Growl, "0.....0...0.....").Play(Choir, Figure.Held)
            .Beat(Beat.Break, Beat.Fall);
        s.Section(4, "1 1 2 2").Hit(Boom).Play(Metal, "x..x..x.x..x..xx").Play(Growl, kHammer).Play(Choir, Figure.Held).Play(Arp, Figure.Ripple)
            .Beat(Beat.Break, Beat.Roll).Rise(Riser, 4);
        Machine(kHammer, "1 1 6 7").Sing(Reed, kCall).Play(Strings, Figure.Held);
        Machine(kHammer, "1 1 6 7").Sing(Blade, kCall).Play(Strings, Figure.Held).Play(Arp, Figure.Fall);
        Machine(kLimp, RealityAnswerChords).Talk(Reed, Blade, RealityAnswer).Play(Stack, Figure.Stabs);
        Machine(kLimp, "1 2 1 7").Sing(Blade, MachineTune).Sing(Bell, MachineTune, gain: -2).Play(Choir, Figure.Held);
        Machine(kLimp, "1 2 1 7").Sing(Blade, MachineTune).Play(Choir, Figure.Held).Play(Arp, Figure.Fall).Rise(Cymbal, 1);

        Piston(Beat.Stalk).Play(Acid, kEngine); // 57
        Piston(Beat.Stalk).Sing(Chip, PistonTune).Play(Acid, kEngine);
        Piston(Beat.Hunt).Sing(Blade, PistonTune);
        Piston(Beat.Hunt).Sing(Blade, PistonAnswer).Play(Strings, Figure.Held).Rise(Cymbal, 1);
        s.Section(4, PistonChords).Hit(Boom).Play(Metal, "x..x....x.x.....").Play(Acid, "0.....1.....0...").Play(Deep, Figure.Root).Beat(Beat.Hush); // 73
        s.Section(4, PistonChords).Sing(Choir, PistonAnswer).Play(Acid, kEngine).Play(Deep, Figure.Root).Play(Metal, "x..x..x.x.x.x.xx")
            .Beat(Beat.Hush, Beat.Roll).Open(300, 7000, Acid).Rise(Riser, 4);
        Piston(Beat.Hunt).Sing(Blade, PistonTune).Play(Arp, Figure.Ripple);
        Piston(Beat.Hunt).Sing(Blade, PistonAnswer).Play(Arp, Figure.Ripple).Play(Strings, Figure.Held);
        Machine(kHammer, "4 4 2 2").Sing(Reed, kCry).Play(Acid, kEngine);
        Machine(kHammer, "1 1 6 7").Sing(Acid, DuelRiff, -1).Play(Stack, Figure.Ticks).Rise(Riser, 4);
        Piston(Beat.Blast).Sing(Blade, PistonTune).Play(Choir, Figure.Held).Play(Stack, Figure.Stabs); // 97
        Piston(Beat.Blast).Sing(Blade, PistonAnswer).Play(Choir, Figure.Held).Sing(Bell, PistonTune, gain: -2);
        Machine(kLimp, "1 2 1 7").Sing(Blade, MachineTune).Sing(Reed, "5':16 | 6' | 5' | 4'").Play(Choir, Figure.Held);
        Piston(Beat.Blast).Sing(Blade, PistonAnswer).Play(Choir, Figure.Held).Play(Arp, Figure.Fall).Rise(Cymbal, 1);
        return s;

        // A local function is a declaration, so it can stand after the return and still be called
        // from above. It adds to the s of this method and gives Guitar and Growl the same rhythm,
        // so a new rhythm changes both.
        Section Machine(string rhythm, string chords) =>
            s.Section(4, chords).Hit(Crash, Boom).Play(Guitar, rhythm).Play(Growl, rhythm).Beat(Beat.Broken, Beat.Fall);

        Section Piston(Beat beat) =>
            s.Section(4, PistonChords).Hit(Crash, Boom).Play(Guitar, kPiston).Play(Growl, kPiston).Beat(beat, Beat.Fall);
    }

    /// <summary>
    /// One opening bar and two rounds of seven sections, 1 + 2 * 7 * 8 = 113 bars. The rounds
    /// differ in their third section alone, sung by Chip first and by Reed the second time.
    /// </summary>
    public static Score Training()
    {
        var s = new Score("bgm_03_pre", Scale.Dorian) { Tonic = Tonic.A };
        s.Section(1, "1").Play(Pluck, Figure.Clock).Beat(Beat.Pulse);
        for (int round = 0; round < 2; round++)
        {
            Light(s, RealityChords, Beat.Light).Sing(Acid, RealityVerse, -1, -3);
            Light(s, RealityChords, Beat.Walk).Sing(Chip, RealityTune);
            Light(s, RealityChords, Beat.Walk).Sing(round == 0 ? Chip : Reed, RealityTune).Play(Pad, Figure.Held);
            Light(s, RealityLiftChords, Beat.Run).Sing(Reed, RealityLift).Play(Pad, Figure.Held);
            Light(s, RealityLiftChords, Beat.Light).Sing(Keys, RealityLift).Play(Pad, Figure.Held);
            Light(s, RealityChords, Beat.Run).Sing(Chip, RealityTune).Play(Arp, Figure.Ripple);
            Light(s, RealityChords, Beat.Pulse).Sing(Bell, "5':16 | 3' | 4' | 5' | 3' | 4' | 4' | 1'").Play(Pad, Figure.Held);
        }
        return s;
    }

    /// <summary>
    /// Nine bars get a closing chord 1; any other count returns the list as it is. The callers pass
    /// 8 or 9, and a count of 10 would gain nothing.
    /// </summary>
    private static string Long(string chords, int bars) => bars == 9 ? chords + " 1" : chords;

    private static Section Engine(Score s, int bars) => s.Section(bars, Long(RealityChords, bars)).Hit(Crash, Boom)
        .Sing(Acid, RealityVerse, -1).Play(Bass, kEngine).Beat(Beat.Broken, bars == 9 ? Beat.Stop : Beat.Turn);

    /// <summary>
    /// The tests for 9 have to agree with the one in Long: kStumble adds a bar of 1s to the tune
    /// just where Long adds the chord 1 beneath it. The Acid pattern rests on steps 1, 4, 7, 10 and
    /// 13, a count of three that runs across the sixteen.
    /// </summary>
    private static Section Tune(Score s, int bars, Instrument voice) => s.Section(bars, Long(RealityChords, bars)).Hit(Crash)
        .Sing(voice, bars == 9 ? RealityTune + kStumble : RealityTune).Play(Acid, "0.03.00.30.03.05", gain: -2).Play(Bass, kEngine)
            .Beat(Beat.Clank, bars == 9 ? Beat.Stop : Beat.Turn);

    private static Section Lift(Score s, Instrument voice) => s.Section(8, RealityLiftChords).Hit(Crash, Boom)
        .Sing(voice, RealityLift).Play(Stack, Figure.Offbeats).Play(Pad, Figure.Held).Play(Bass, Figure.Octaves).Beat(Beat.Clank, Beat.Roll);

    /// <summary>
    /// The Keys line has eight written bars of chord notes, such as 4 and 6 over chord 4. A ninth
    /// bar lengthens the chords and swaps the second beat, but not this text.
    /// </summary>
    private static Section Quiet(Score s, int bars = 8) => s.Section(bars, Long("1 1 4 4 7 7 1 1", bars)).Hit(Boom)
        .Play(Pluck, Figure.Clock).Play(Pad, Figure.Held).Play(Deep, Figure.Root)
            .Sing(Keys, "5':8 3' | 1':16 | 4':8 6' | 4':16 | 4':8 2' | 7:16 | 1':8 3' | 5':16").Beat(Beat.Break, bars == 9 ? Beat.Stop : Beat.Roll)
            .Rise(Riser);

    private static Section Press(Score s) => s.Section(8, RealityChords).Hit(Crash)
        .Sing(Wire, RealityTune).Play(Acid, "0.03.00.30.03.05", gain: -2).Play(Bass, kEngine).Beat(Beat.Press, Beat.Stop);

    /// <summary>The machine runs backwards: its tune upside down.</summary>
    private static Section Turned(Score s) => s.Section(8, RealityTurnedChords).Hit(Crash, Boom)
        .Sing(Wire, RealityTurned).Play(Acid, "0.03.00.30.03.05", gain: -2).Play(Bass, kEngine).Beat(Beat.Press, Beat.Stop);

    private static Section Grind(Score s) => s.Section(8, RealityChords).Hit(Crash, Boom)
        .Sing(Acid, RealityVerse, -1).Play(Wire, "0-..0-..0-0-..0-", -1, -3).Play(Bass, kEngine).Beat(Beat.Press, Beat.Turn);

    /// <summary>
    /// Chords and tune belong together: 3, 1 and 6 lie in chord 6, while the short 5 after them
    /// steps down to the 4 of the next bar.
    /// </summary>
    private static Section Loom(Score s) => s.Section(8, "6 6 7 7 1 1 2 2").Hit(Crash)
        .Sing(Wire, "3':8 1' | 6':12 5':4 | 4':8 2' | 7':12 6':4 | 5':8 3' | 1'':16 | 6':8 4' | 2':16").Play(Pad, Figure.Held)
            .Play(Acid, kEngine).Play(Bass, Figure.Between).Beat(Beat.Press, Beat.Roll);

    private static Section Light(Score s, string chords, Beat beat) =>
        s.Section(8, chords).Play(Pluck, Figure.Clock).Play(Bass, "0..0..0.....0...").Beat(beat, Beat.Turn);
}
