/*
 * Writes three scores around one wistful tune: the looping chapter, a darker version led by a
 * fiddle, and a practice piece. Each public method creates a Score, adds its sections in the order
 * they are heard and returns it. Chorus, Solo, Tide, Rising, Chase and Light append a ready
 * eight-bar section and hand it back, so that a caller can vary a repeat by chaining another voice
 * or figure. Tunes and chords from Themes come in matching pairs, and a section has to use both
 * halves of a pair.
 */
using static Quorvane.Forge.Band;
using static Quorvane.Forge.Drums;
using static Quorvane.Forge.Themes;

namespace Quorvane.Forge;

/// <summary>Second chapter: a wistful tune over a pulse that keeps running.</summary>
internal static class Remember
{
    /// <summary>
    /// The loop comes back to bar 17, after 1 + 8 + 8 bars of intro, and the whole runs to 175
    /// bars. The bar numbers at the ends of the lines are kept by hand, so a section that is
    /// inserted or resized makes the later ones wrong, and before bar 17 loopStart too.
    /// </summary>
    public static Score Chapter()
    {
        var s = new Score("bgm_04", Scale.Minor, loopStart: 17) { Tonic = Tonic.B, Balance = { [Strings] = 3, [Keys] = 2, [Pluck] = 3, [Kick] = -1, [Stack] = -2 } };
        s.Section(1, "7").Play(Pad, Figure.Held).Rise(Cymbal, 1);
        s.Section(8, RememberChords).Hit(Boom).Play(Pluck, Figure.Threes, gain: 4).Play(Pad, Figure.Held, gain: 4)
            .Play(Deep, Figure.Root, gain: 3).Beat(Beat.Pulse, Beat.Turn).Open(600, 8000, Pluck);
        s.Section(8, RememberChords).Hit(Crash).Sing(Bell, RememberTune).Play(Pluck, Figure.Threes, gain: 2).Play(Bass, Figure.Octaves, gain: 2)
            .Play(Pad, Figure.Held, gain: 3).Beat(Beat.Wander, Beat.Turn);

        // The first argument sets the length, not the chord text: the same verse and chords serve
        // sections of eight bars further down, but here they cover bars 17 to 32.
        s.Section(16, RememberVerseChords).Hit(Crash).Sing(Keys, RememberVerse).Play(Pad, Figure.Held).Play(Pluck, Figure.Threes, gain: -2)
            .Play(Bass, Figure.Octaves).Beat(Beat.Wander, Beat.Turn); // 17: calm where it comes back after a boss
        Chorus(s, Reed); // 33
        Chorus(s, Horn).Play(Strings, Figure.Held);
        s.Section(16, RememberVerseChords).Hit(Crash).Sing(Reed, RememberVerse).Sing(Bell, "5':16 | 6' | 5' | 4' | 3' | 6' | 4' | 2'")
            .Play(Arp, Figure.Threes).Play(Stack, Figure.Chops).Play(Bass, Figure.Eighths).Beat(Beat.Wander, Beat.Roll); // 49
        Chorus(s, Horn).Play(Strings, Figure.Held).Play(Stack, Figure.Stabs); // 65
        Chorus(s, Horn).Sing(Bell, RememberTune, gain: -3).Play(Choir, Figure.Held).Play(Stack, Figure.Stabs);

        s.Section(4, "6 7 1 1").Hit(Boom).Play(Choir, Figure.Held).Play(Deep, Figure.Root).Play(Pluck, Figure.Threes).Beat(Beat.Pulse, Beat.Roll)
            .Rise(Riser); // 81
        Solo(s);
        s.Section(8, RememberVerseChords).Hit(Crash).Sing(Lead, RememberVerse).Play(Strings, Figure.Held).Play(Bass, Figure.Octaves)
            .Play(Arp, Figure.Threes).Beat(Beat.Wander, Beat.Turn);
        Chorus(s, Horn).Play(Stack, Figure.Stabs);
        Chorus(s, Horn).Sing(Reed, RememberAbove, gain: -3).Play(Strings, Figure.Held).Play(Stack, Figure.Stabs);

        s.Section(1, "7").Hit(Boom).Play(Strings, Figure.Held).Sing(Bell, "4':4 2' 7 2'"); // 117: everything holds its breath
        // Nine chords and nine bars of tune, one longer than usual. With the single bar before it
        // the passage takes ten, from 117 to 126, so the next Chorus falls on 127. The lone rest
        // lasts a full bar, because the 16 of the note before it carries over.
        s.Section(9, "6 7 1 1 6 7 3 1 7").Sing(Keys, "1':8 3' | 4':12 2':4 | 1':16 | - | 1':8 3' | 4':8 5' | 3':16 | 3':8 1' | 2':8 7")
            .Play(Pad, Figure.Held).Play(Deep, Figure.Root).Play(Pluck, Figure.Threes).Beat(Beat.Light, Beat.Roll).Rise(Riser, 4);
        Chorus(s, Horn).Play(Choir, Figure.Held).Play(Stack, Figure.Stabs); // 127
        Solo(s);
        Chorus(s, Reed).Play(Strings, Figure.Held);
        s.Section(8, RememberVerseChords).Hit(Crash).Sing(Lead, RememberVerse).Play(Stack, Figure.Chops).Play(Bass, Figure.Eighths)
            .Play(Arp, Figure.Threes).Beat(Beat.Wander, Beat.Roll);
        Chorus(s, Horn).Sing(Bell, RememberTune, gain: -3).Play(Stack, Figure.Stabs).Play(Strings, Figure.Held);
        s.Section(8, RememberChords).Hit(Crash).Play(Pluck, Figure.Threes).Play(Pad, Figure.Held).Play(Bass, Figure.Octaves)
            .Sing(Bell, "1':16 | 7 | 5 | 1'").Beat(Beat.Wander, Beat.Turn);
        return s;
    }

    /// <summary>The memory turned bitter: a fiddle alone over rolling toms, and a flat second.</summary>
    public static Score True()
    {
        // One bar and fourteen sections of eight give 113 bars, the same as the practice score.
        var s = new Score("bgm_04_black", Scale.Minor) { Tonic = Tonic.FSharp, Balance = { [Fiddle] = 2, [Tom] = 4, [Strings] = 2, [Arp] = 2, [Hat] = 5 } };
        // Strings and Tom start apart but strike together in the second half of the bar, on steps
        // 8, 10 and 12 to 15.
        s.Section(1, "7").Play(Strings, "x--x--x-x.x.xxxx").Play(Tom, "x...x...x.x.xxxx");
        Tide(s); // 1
        Rising(s).Play(Strings, Figure.Held);
        Chase(s);
        Chase(s).Play(Arp, Figure.Threes);
        Tide(s).Play(Arp, Figure.Threes);
        // The flat second has to stand in both texts. The chord b2M holds b2, 4 and 6, and the
        // fiddle's last two bars use just these notes; a plain 2 there would rub against the
        // chord.
        s.Section(8, "1 1 b2M b2M").Hit(Boom).Play(Strings, Figure.Stabs).Play(Bass, Figure.Slide).Play(Pluck, Figure.Threes)
            .Sing(Fiddle, "5':12 4':4 | 5':16 | 6':12 4':4 | b2':16").Beat(Beat.Tide, Beat.Fall);
        Tide(s).Sing(Keys, RememberAbove, gain: -2);
        s.Section(8, "6 7 1 1 6 7 4 5").Hit(Boom).Sing(Fiddle, "3':8 1' | 4':8 2' | 5':16 | 5' | 3':8 1' | 4':8 2' | 4':16 | 5':8 2'", gain: -2)
            .Play(Deep, Figure.Root).Play(Pluck, Figure.Threes).Beat(Beat.Hush, Beat.Roll).Rise(Riser, 4);
        Tide(s).Play(Strings, Figure.Stabs);
        Chase(s).Play(Arp, Figure.Threes);
        Rising(s).Play(Pad, Figure.Held);
        Tide(s).Play(Strings, Figure.Held, 1);
        s.Section(8, RememberChords).Hit(Crash, Boom).Play(Strings, Figure.Stabs).Play(Bass, Figure.Gallop).Sing(Fiddle, RememberAbove)
            .Play(Arp, Figure.Fall).Beat(Beat.Tide, Beat.Roll).Rise(Riser);
        Tide(s).Sing(Keys, RememberTune, gain: -4).Play(Strings, Figure.Held);
        return s;
    }

    public static Score Training()
    {
        var s = new Score("bgm_04_pre", Scale.Minor) { Tonic = Tonic.B };
        s.Section(1, "7").Play(Pluck, Figure.Threes).Beat(Beat.Pulse);
        for (int round = 0; round < 2; round++)
        {
            // This choice is what sets the rounds apart. It reaches the second and fifth sections,
            // while the others name their instruments outright and sound the same both times.
            Instrument voice = round == 0 ? Keys : Chip;
            Light(s, RememberVerseChords, Beat.Light).Sing(Keys, RememberVerse);
            Light(s, RememberChords, Beat.Walk).Sing(voice, RememberTune).Play(Pad, Figure.Held);
            Light(s, RememberChords, Beat.Walk).Sing(Reed, RememberTune).Play(Pad, Figure.Held);
            Light(s, RememberVerseChords, Beat.Pulse).Sing(Bell, "5':16 | 6' | 5' | 4' | 3' | 6' | 4' | 2'").Play(Pad, Figure.Held);
            Light(s, RememberVerseChords, Beat.Run).Sing(voice, RememberVerse);
            Light(s, RememberChords, Beat.Run).Sing(Reed, RememberTune).Sing(Keys, RememberAbove, gain: -3);
            // The ninebar passage of the chapter cut to the eight bars that Light makes: the chord
            // 1 before the last 7 is gone, and the tune drops the bar over it and ends on a long
            // 2.
            Light(s, "6 7 1 1 6 7 3 7", Beat.Light).Play(Pad, Figure.Held)
                .Sing(Keys, "1':8 3' | 4':12 2':4 | 1':16 | - | 1':8 3' | 4':8 5' | 3':16 | 2'");
        }
        return s;
    }

    private static Section Chorus(Score s, Instrument voice) => s.Section(8, RememberChords).Hit(Crash, Boom)
        .Sing(voice, RememberTune).Play(Pad, Figure.Held).Play(Arp, Figure.Threes).Play(Bass, Figure.Octaves).Beat(Beat.Wander, Beat.Turn);

    /// <summary>
    /// Eight bars in two joined texts; the first ends with a bar sign, so the second must not begin
    /// with one. Runs fill the bar as eight single steps and four doubles, 8 * 1 + 4 * 2 = 16, and
    /// the last bar is a note of 12 and a rest of 4.
    /// </summary>
    private static Section Solo(Score s) => s.Section(8, RememberChords).Hit(Crash)
        .Sing(Chip, "1':1 4' 6' 4' 1' 4' 6' 1'' 6':2 4' 1' 4' | 2':1 4' 7' 4' 2' 4' 7' 2'' 7':2 4' 2' 7 | 3':1 5' 1'' 5' 3' 5' 1'' 3'' 1'':2 5' 3' 5' | 1':1 3' 6' 3' 1' 3' 6' 1'' 6':4 3' | "
            + "4':1 6' 1'' 6' 4' 6' 1'' 4'' 1'':2 6' 4' 1' | 3':1 5' 7' 5' 3' 5' 7' 3'' 7':2 5' 3' 7 | 1'':6 5':2 3':4 5' | 1':12 -:4")
        .Play(Stack, Figure.Stabs).Play(Strings, Figure.Held).Play(Bass, Figure.Gallop).Beat(Beat.Haste, Beat.Roll);

    /// <summary>
    /// Shares its Pluck, Bass and first beat with Rising, so the two can follow each other with a
    /// change of tune, chords and closing beat. A change to one of these layers belongs in both.
    /// </summary>
    private static Section Tide(Score s) => s.Section(8, RememberChords).Hit(Boom)
        .Sing(Fiddle, RememberTune).Play(Pluck, Figure.Threes, gain: -2).Play(Bass, Figure.Octaves).Beat(Beat.Tide, Beat.Fall);

    /// <summary>The chapter's sighs upside down: each bar grasps higher.</summary>
    private static Section Rising(Score s) => s.Section(8, RememberTurnedChords).Hit(Crash, Boom)
        .Sing(Fiddle, RememberTurned).Play(Pluck, Figure.Threes, gain: -2).Play(Bass, Figure.Octaves).Beat(Beat.Tide, Beat.Roll);

    private static Section Chase(Score s) => s.Section(8, RememberVerseChords).Hit(Crash)
        .Sing(Fiddle, RememberVerse).Play(Strings, Figure.Ticks, gain: -2).Play(Bass, Figure.Gallop).Beat(Beat.Tide, Beat.Roll);

    /// <summary>
    /// Holds just the accompaniment, a plucked figure, two long bass notes a bar and a beat. The
    /// tune and any pad come from the caller.
    /// </summary>
    private static Section Light(Score s, string chords, Beat beat) =>
        s.Section(8, chords).Play(Pluck, Figure.Threes).Play(Bass, "0---....0---....").Beat(beat, Beat.Turn);
}
