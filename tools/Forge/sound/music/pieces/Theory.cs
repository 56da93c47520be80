/*
 * Composes two scores in which a tune is answered by itself: a looping chapter and a colder organ
 * version. Voices, Canon and Turned give the same tune to two instruments and start the second one
 * kCanon bars late, so one text yields both parts. Turn and CanonTurn bring the contrasting tune
 * in a single voice. The helpers append eight bars and return the section, on which the public
 * methods stack further layers.
 */
using static Quorvane.Forge.Band;
using static Quorvane.Forge.Drums;
using static Quorvane.Forge.Themes;

namespace Quorvane.Forge;

/// <summary>Fourth chapter: cool and intricate. The tune is a canon, whose second voice comes two bars late.</summary>
internal static class Theory
{
    /// <summary>
    /// In bars. The tune has to fit against itself at this distance, so another value needs the
    /// harmony checked anew, in the upright tune and the turned one.
    /// </summary>
    private const int kCanon = 2;

    public static Score Chapter()
    {
        // The opening bar and two Lattices make 1 + 8 + 8 = 17, the bar loopStart names.
        var s = new Score("bgm_02", Scale.Dorian, loopStart: 17) { Tonic = Tonic.E, Balance = { [Pluck] = 4, [Bell] = 2, [Rim] = 2, [Ride] = 2 } };
        s.Section(1, "1").Play(Pluck, Figure.Threes).Rise(Cymbal, 1);
        Lattice(s).Beat(Beat.Pulse, Beat.Turn).Open(600, 7000, Pluck, Arp);
        Lattice(s).Sing(Bell, TheoryTune).Play(Bass, kWalk).Beat(Beat.Run, Beat.Turn);

        Voices(s, Reed, Keys); // 17
        Voices(s, Keys, Reed).Play(Stack, Figure.Chops);
        Turn(s, Lead);
        Voices(s, Reed, Bell).Play(Stack, Figure.Stabs);
        Lattice(s).Play(Bass, kWalk).Sing(Chip, TheoryVerse).Beat(Beat.Drive, Beat.Turn);
        Turn(s, Reed).Play(Strings, Figure.Held); // 57
        Voices(s, Keys, Reed).Play(Strings, Figure.Held).Play(Stack, Figure.Stabs);

        Lattice(s).Play(Deep, Figure.Root).Sing(Keys, TheoryVerse).Beat(Beat.Light, Beat.Turn); // 73
        Voices(s, Keys, Bell);
        Turn(s, Lead).Play(Arp, Figure.Threes);
        Voices(s, Lead, Chip).Play(Stack, Figure.Stabs);
        Turn(s, Lead).Play(Choir, Figure.Held);

        s.Section(4, "b6M b6M 7 7").Hit(Boom).Play(Choir, Figure.Held).Play(Pluck, Figure.Threes).Play(Deep, Figure.Root).Beat(Beat.Pulse, Beat.Roll)
            .Rise(Riser, 4); // 113
        // Four bars long, so that bars 113 to 120 make up one usual eight together with the
        // section before.
        s.Section(4, "1 4").Hit(Crash, Boom).Play(Stack, "x-.x-.x-x-..x-x-").Play(Bass, Figure.Gallop).Play(Arp, Figure.Ripple)
            .Sing(Lead, TheoryVerse).Beat(Beat.Drive, Beat.Turn); // 117: the way back in after a boss, without any fade
        Voices(s, Keys, Reed).Play(Stack, Figure.Stabs).Play(Arp, Figure.Threes);
        Turn(s, Lead).Play(Strings, Figure.Held);
        Voices(s, Reed, Bell).Play(Choir, Figure.Held).Play(Stack, Figure.Stabs);
        return s;
    }

    /// <summary>The canon on an organ over a skimming ride, colder and faster.</summary>
    public static Score True()
    {
        // Tonic is not set here, so the score keeps the one its constructor gives it.
        var s = new Score("bgm_02_black", Scale.Minor) { Balance = { [Organ] = 2, [Ride] = 4, [Rim] = 3, [Arp] = 1, [Deep] = -5 } };
        s.Section(1, "5M").Play(Organ, "x--x--x-x---x-x-").Beat(Beat.Skim);
        Canon(s, Bell);
        Turned(s, Keys);
        // One bar plus the seven of the next section make eight. Organ and Bass strike on the same
        // steps: 0, 4, 8, 10 and 12 to 15.
        s.Section(1, "1").Hit(Crash, Boom).Play(Organ, "x-..x-..x.x.xxxx").Play(Bass, "0-..0-..0.0.0000").Beat(Beat.Stop); // 17
        s.Section(7, "1 1 4 4 6 7 5M").Hit(Crash).Play(Bass, kWalk).Play(Arp, Figure.Threes).Sing(Organ, "5':2 3' - 1' - 1' 3':4")
            .Beat(Beat.Skim, Beat.Roll);
        CanonTurn(s);
        Canon(s, Keys).Play(Pad, Figure.Held);
        CanonTurn(s).Play(Arp, Figure.Threes);
        s.Section(4, TheoryTurnedChords).Sing(Keys, TheoryTurned, gain: -9).Play(Pad, Figure.Held, gain: -7).Play(Deep, Figure.Root); // 49: nothing is struck
        // Repeats the four bars before it a step louder, Keys from -9 to -8 and Pad from -7 to -6.
        // It starts on bar 53, so Bell enters on 55. The beat is built on the spot: Rim on steps 4
        // and 12, the second and fourth quarters of the bar.
        s.Section(4, TheoryTurnedChords).Sing(Keys, TheoryTurned, gain: -8).Sing(Bell, TheoryTurned, gain: -8, late: kCanon).Play(Pad, Figure.Held, gain: -6)
            .Play(Deep, Figure.Root).Play(Pluck, Figure.Clock, gain: -10).Beat(new Beat((Rim, "....o.......o...")), Beat.Roll).Rise(Riser, 1);
        Turned(s, Chip).Play(Stack, Figure.Chops);
        Canon(s, Organ).Play(Pad, Figure.Held);
        CanonTurn(s).Play(Arp, Figure.Threes);
        s.Section(8, "1 1 4 4 6 7 1 5M").Hit(Crash, Boom).Play(Organ, Figure.Ticks, gain: -2).Play(Bass, Figure.Gallop).Play(Acid, "0.31.40.31.40.32")
            .Beat(Beat.Skim, Beat.Fall);
        Canon(s, Bell).Play(Pluck, Figure.Threes);
        CanonTurn(s).Play(Pad, Figure.Held);
        Canon(s, Organ).Play(Stack, Figure.Stabs).Play(Arp, Figure.Threes);
        return s;
    }

    /// <summary>
    /// One bar of sixteen steps with notes on 0, 3, 6, 8, 11, 13 and 15, the digits choosing
    /// between three pitches.
    /// </summary>
    private const string kWalk = "0..0..3.0..0.2.3";

    /// <summary>
    /// Sets no beat and no bass, which leaves both to the caller; the four calls above each add a
    /// beat.
    /// </summary>
    private static Section Lattice(Score s) =>
        s.Section(8, TheoryChords).Hit(Crash).Play(Pluck, Figure.Threes).Play(Arp, "3..4..5..3..4.5.").Play(Pad, Figure.Held);

    private static Section Voices(Score s, Instrument first, Instrument second) => s.Section(8, TheoryChords).Hit(Crash)
        .Sing(first, TheoryTune).Sing(second, TheoryTune, gain: -3, late: kCanon).Play(Pluck, Figure.Threes, gain: -2).Play(Pad, Figure.Held)
            .Play(Bass, kWalk).Beat(Beat.Cool, Beat.Turn);

    private static Section Turn(Score s, Instrument voice) => s.Section(8, TheoryTurnChords).Hit(Crash, Boom)
        .Sing(voice, TheoryTurn).Play(Stack, Figure.Thirds).Play(Pad, Figure.Held).Play(Bass, Figure.Octaves).Beat(Beat.Drive, Beat.Roll).Rise(Riser);

    /// <summary>
    /// Organ may also be asked for as the second voice. The third argument then becomes 1 instead
    /// of 0, so that the answer differs from the first voice in more than loudness and delay.
    /// </summary>
    private static Section Canon(Score s, Instrument second) => s.Section(8, "1 4").Hit(Crash)
        .Sing(Organ, TheoryTune).Sing(second, TheoryTune, second == Organ ? 1 : 0, -4, kCanon).Play(Bass, kWalk).Play(Pluck, Figure.Clock, gain: -3)
            .Beat(Beat.Skim, Beat.Turn);

    /// <summary>The canon upside down.</summary>
    private static Section Turned(Score s, Instrument second) => s.Section(8, TheoryTurnedChords).Hit(Crash)
        .Sing(Organ, TheoryTurned).Sing(second, TheoryTurned, gain: -4, late: kCanon).Play(Bass, kWalk).Play(Pluck, Figure.Clock, gain: -3)
            .Beat(Beat.Skim, Beat.Turn);

    private static Section CanonTurn(Score s) => s.Section(8, TheoryTurnChords).Hit(Crash, Boom)
        .Sing(Organ, TheoryTurn).Play(Stack, Figure.Thirds, gain: -2).Play(Bass, Figure.Octaves).Beat(Beat.Skim, Beat.Roll);
}
