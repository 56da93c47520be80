/*
 * Sets one theme four ways: as a looping chapter, in harsh minor, as a practice piece and as a
 * slow title without drums. The public methods create a Score, append its sections from first to
 * last and return it. Verse, Bridge, Chorus, Calm and Solo serve the chapter, Turned and the Harsh
 * helpers the minor version, Light the practice piece and Glow the title. A helper returns the
 * section it has added, so further calls in the chain enrich that one place and leave the other
 * uses of the helper alone.
 */
using static Quorvane.Forge.Band;
using static Quorvane.Forge.Drums;
using static Quorvane.Forge.Themes;

namespace Quorvane.Forge;

/// <summary>The game's theme: the first chapter wakes up with it, bright and driving, and the title remembers it.</summary>
internal static class Wake
{
    private const double kTitleTempo = 84;

    /// <summary>
    /// One bar and two statements of the call take up bars 0 to 16, so the first Verse is bar 17
    /// and has to stay in step with loopStart. The sections after it bring the total to 177 bars.
    /// </summary>
    public static Score Chapter()
    {
        var s = new Score("bgm_01", Scale.Major, loopStart: 17) { Tonic = Tonic.G };
        s.Section(1, "5s").Play(Pad, Figure.Held).Rise(Riser, 1).Beat(Beat.Roll);

        s.Section(8, WakeCallChords).Hit(Crash, Boom).Play(Arp, Figure.Ripple, gain: 5).Play(Pad, Figure.Held, gain: 4)
            .Play(Bass, Figure.Between, gain: 4).Sing(Bell, WakeCall, gain: 2).Beat(Beat.Walk, Beat.Turn).Open(700, 9000, Arp);
        s.Section(8, WakeCallChords).Hit(Crash).Sing(Reed, WakeCall).Play(Arp, Figure.Ripple, gain: 3).Play(Stack, Figure.Stabs, gain: 3)
            .Play(Bass, Figure.Eighths, gain: 3).Beat(Beat.Run, Beat.Roll).Rise(Cymbal, 1);

        Verse(s, Reed); // 17
        Verse(s, Lead).Play(Strings, Figure.Held);
        Bridge(s);
        Chorus(s);
        s.Section(8, WakeCallChords).Hit(Crash).Sing(Lead, WakeCall).Play(Arp, Figure.Ripple).Play(Stack, Figure.Stabs)
            .Play(Bass, Figure.Gallop)
            .Beat(Beat.Drive, Beat.Roll).Rise(Riser); // 49: its last bar leads back in after a boss

        Verse(s, Lead).Play(Stack, Figure.Chops, gain: -2); // 57
        Chorus(s).Sing(Bell, WakeTune, gain: -3);
        Calm(s);
        // Open is given two instruments that Bridge has already set playing, Stack and Bass; if
        // Bridge changes its instruments, this list has to follow.
        Bridge(s).Open(600, 12000, Stack, Bass);
        Chorus(s).Play(Strings, Figure.Held, 1);
        Solo(s);

        Calm(s).Play(Choir, Figure.Held); // 105
        Verse(s, Reed).Play(Strings, Figure.Halves);
        Bridge(s);
        Chorus(s);
        Chorus(s).Sing(Reed, WakeBelow, gain: -3).Play(Strings, Figure.Held);

        Solo(s); // 145
        Verse(s, Lead).Play(Strings, Figure.Held);
        Chorus(s).Sing(Bell, WakeTune, gain: -3);
        s.Section(8, WakeCallChords).Hit(Crash).Sing(Reed, WakeCall).Play(Arp, Figure.Ripple)
            .Play(Stack, Figure.Stabs)
            .Play(Bass, Figure.Eighths).Beat(Beat.Run, Beat.Turn).Rise(Cymbal, 1);
        return s;
    }

    /// <summary>The same tune in minor: a siren over tumbling drums, the places of the first chapter in a harsher light.</summary>
    public static Score True()
    {
        // Runs for 113 bars, one and then fourteen times eight, as the practice score does.
        var s = new Score("bgm_01_black", Scale.Minor) { Tonic = Tonic.E, Balance = { [Siren] = 1, [Acid] = 2, [Hat] = 1 } };
        s.Section(1, "7").Play(Stack, "x--x--x-x---x-x-").Beat(Beat.Roll).Rise(Cymbal, 1);
        HarshChorus(s); // at once: it starts here again after a boss
        Turned(s);
        HarshVerse(s).Play(Pad, Figure.Held).Play(Arp, Figure.Ripple);
        HarshBridge(s);
        HarshChorus(s).Play(Arp, Figure.Fall);
        // The Acid bar is a figure of six steps played twice and then cut to four, 6 + 6 + 4 = 16,
        // so it slides against the beat and comes right again at the bar line. In the Siren line
        // the 16 is written once and carries over, which makes the rests whole bars as well.
        s.Section(8, "1 1 b2M b2M 1 1 4 7").Hit(Crash, Boom).Play(Acid, "0.31.40.31.40.32").Play(Bass, Figure.Chug).Play(Stack, Figure.Ticks)
            .Sing(Siren, "5':16 | - | 6' | - | 5' | 3' | 1' | 2'").Beat(Beat.Tumble, Beat.Fall);
        HarshVerse(s).Play(Arp, Figure.Fall);
        HarshChorus(s).Sing(Bell, WakeTune, gain: -3);
        // The Siren holds one note a bar, and each lies in its chord: 3 in chord 6, 4 in chord 7,
        // 6 in chord 4.
        s.Section(8, "6 7 1 1 6 7 4 5").Hit(Boom).Play(Pad, Figure.Held).Play(Deep, Figure.Root).Play(Pluck, Figure.Wave)
            .Sing(Siren, "3':16 | 4' | 5' | 1' | 3' | 4' | 6' | 5'", gain: -5).Beat(Beat.Hush, Beat.Roll).Rise(Riser, 4); // 65
        HarshBridge(s);
        HarshChorus(s).Sing(Chip, WakeBelow, gain: -2);
        Turned(s).Play(Arp, Figure.Fall);
        HarshBridge(s).Play(Pad, Figure.Held);
        HarshChorus(s).Play(Pad, Figure.Held).Play(Arp, Figure.Ripple);
        return s;
    }

    /// <summary>For practice: few voices and a clear beat.</summary>
    public static Score Training()
    {
        var s = new Score("bgm_01_pre", Scale.Major) { Tonic = Tonic.G };
        s.Section(1, "5s").Play(Pluck, Figure.Wave).Beat(Beat.Pulse);
        for (int round = 0; round < 2; round++)
        {
            // Used for the verse and the bridge. The remaining sections name their instruments, so
            // the two rounds of seven sections differ in those three places alone.
            Instrument voice = round == 0 ? Keys : Reed;
            Light(s, WakeVerseChords, Beat.Light).Sing(voice, WakeVerse);
            Light(s, WakeVerseChords, Beat.Walk).Sing(voice, WakeVerse).Play(Pad, Figure.Held);
            Light(s, WakeChords, Beat.Walk).Sing(Chip, WakeTune).Play(Pad, Figure.Held);
            Light(s, WakeCallChords, Beat.Light).Sing(Bell, WakeCall);
            Light(s, WakeBridgeChords, Beat.Walk).Sing(voice, WakeBridge).Play(Pad, Figure.Halves);
            Light(s, WakeChords, Beat.Run).Sing(Chip, WakeTune).Sing(Keys, WakeBelow, gain: -2).Play(Pad, Figure.Held);
            Light(s, WakeVerseChords, Beat.Pulse).Sing(Bell, "6:8 1' | 1':8 6 | 5:8 3' | 2':8 -").Play(Pad, Figure.Held);
        }
        return s;
    }

    /// <summary>The title: half as fast, without drums, glowing. It is heard longer than anything else.</summary>
    public static Score Title()
    {
        // The one score here that passes a tempo; the others take what the constructor provides.
        // It also sets no Tonic.
        var s = new Score("bgm_title", Scale.Major, tempo: kTitleTempo) { Level = -3 };
        s.Section(1, "29").Play(Pad, Figure.Held, gain: 4).Play(Deep, Figure.Root).Play(Strings, Figure.Held);
        // WakeCall is sung here over eight chords written out for the title, not over
        // WakeCallChords, and WakeVerse is treated likewise below. Nothing ties these texts to the
        // tunes, so a change to either tune means checking them by ear.
        Glow(s, "19 5s 49 1 6 3 49 5s").Sing(Bell, WakeCall, gain: 4)
            .Play(Pad, Figure.Held, gain: 2).Play(Deep, Figure.Root).Play(Strings, Figure.Held);
        Glow(s, WakeChords).Sing(Keys, WakeTune).Play(Deep, Figure.Root);
        Glow(s, "6 4 19 5s 6 4 1 5").Sing(Reed, WakeVerse, gain: -2).Play(Deep, Figure.Root).Play(Strings, Figure.Held);
        Glow(s, WakeBridgeChords).Sing(Keys, WakeBridge).Play(Deep, Figure.Root).Play(Choir, Figure.Held, gain: -3);
        Glow(s, WakeChords).Sing(Keys, WakeTune).Sing(Reed, WakeBelow, gain: -3).Play(Deep, Figure.Root).Play(Strings, Figure.Held);
        Glow(s, "49 49 69 69 29 29 5s 5").Sing(Bell, "3':8 6' | 5':16 | 3':8 5' | 1':16 | 4':8 3' | 1':16 | 2':8 5' | 2':16", gain: 3).Play(Deep, Figure.Root)
            .Play(Pad, Figure.Held, gain: 2).Play(Strings, Figure.Held, gain: -2);
        return s;
    }

    private static Section Verse(Score s, Instrument voice) => s.Section(8, WakeVerseChords).Hit(Crash)
        .Sing(voice, WakeVerse).Play(Pluck, Figure.Drops).Play(Pad, Figure.Held).Play(Bass, Figure.Eighths).Beat(Beat.Run, Beat.Turn);

    private static Section Bridge(Score s) => s.Section(8, WakeBridgeChords).Hit(Crash)
        .Sing(Lead, WakeBridge).Play(Stack, Figure.Thirds).Play(Bass, Figure.Steps).Play(Arp, Figure.Ripple).Beat(Beat.Walk, Beat.Roll).Rise(Riser);

    /// <summary>
    /// WakeBelow and the Bell's WakeTune are added to this section by some callers. They rely on
    /// WakeChords and on the tune in Lead, so all of these have to change together.
    /// </summary>
    private static Section Chorus(Score s) => s.Section(8, WakeChords).Hit(Crash, Boom)
        .Sing(Lead, WakeTune).Play(Stack, Figure.Stabs).Play(Pad, Figure.Held).Play(Arp, Figure.Ripple).Play(Bass, Figure.Gallop)
            .Beat(Beat.Drive, Beat.Turn);

    private static Section Calm(Score s) => s.Section(8, WakeVerseChords).Hit(Crash)
        .Sing(Keys, WakeVerse).Play(Pad, Figure.Held).Play(Pluck, Figure.Wave, gain: -2).Play(Deep, Figure.Root).Beat(Beat.Light, Beat.Turn)
            .Rise(Cymbal, 1);

    /// <summary>
    /// Eight bars in two texts, joined after the fourth, with the bar sign at the end of the first.
    /// A run is eight single steps and four doubles, 8 + 8 = 16; the fourth bar breaks it with
    /// 3+3+2+4+4 = 16. The rest of 4 at the very end leaves room before the next section.
    /// </summary>
    private static Section Solo(Score s) => s.Section(8, WakeChords).Hit(Crash)
        .Sing(Chip, "3':1 6' 3' 1' 6 1' 3' 6' 7':2 6' 3' 1' | 2':1 5' 2' 7 5 7 2' 5' 7':2 5' 3' 2' | 7:1 3' 5' 7' 5' 3' 7 3' 5':2 7' 5' 3' | 6':3 3' 1':2 6:4 1' | "
            + "4':1 6' 4' 1' 6 1' 4' 6' 1'':2 6' 4' 1' | 2':1 5' 2' 7 5 7 2' 5' 7':2 5' 2' 7 | 3':1 5' 1'' 5' 3' 5' 1'' 5' 3'':4 1'' | 5':12 -:4")
        .Play(Stack, Figure.Stabs).Play(Bass, Figure.Gallop).Play(Strings, Figure.Held).Beat(Beat.Drive, Beat.Roll);

    /// <summary>The chapter's call upside down: it falls where that climbed.</summary>
    private static Section Turned(Score s) => s.Section(8, WakeTurnedChords).Hit(Crash, Boom)
        .Sing(Siren, WakeTurned).Play(Acid, "0..3..0.0..3..5.", gain: -2).Play(Bass, Figure.Slide).Play(Stack, Figure.Thirds, gain: -2)
            .Beat(Beat.Tumble, Beat.Fall);

    /// <summary>
    /// Has the same Acid pattern as Turned: two halves of eight steps, alike but for their last
    /// note, a 0 and then a 5.
    /// </summary>
    private static Section HarshVerse(Score s) => s.Section(8, WakeVerseChords).Hit(Crash)
        .Sing(Siren, WakeVerse).Play(Acid, "0..3..0.0..3..5.", gain: -2).Play(Bass, Figure.Chug).Play(Stack, Figure.Chops, gain: -3)
            .Beat(Beat.Tumble, Beat.Fall);

    /// <summary>
    /// Does not use WakeBridge or its chords but has a tune and chords of its own, eight bars each.
    /// Whoever edits the bridge in Themes will not hear it here.
    /// </summary>
    private static Section HarshBridge(Score s) => s.Section(8, "6 7 1 1 6 7 4 5").Hit(Crash)
        .Sing(Siren, "3':6 4':2 3':4 1' | 4':6 5':2 4':4 2' | 5':6 7':2 5':4 3' | 5':8 1' | 1':4 3' 6':8 | 5':4 4' 2':8 | 4':4 2' 1':8 | 3':4 1' 5:8")
        .Play(Stack, Figure.Thirds).Play(Bass, Figure.Eighths).Beat(Beat.Tumble, Beat.Roll).Rise(Riser);

    /// <summary>
    /// Keeps WakeTune and WakeChords, so a change to the theme reaches the major and the minor
    /// version alike; the scale of the score makes the difference. The Acid bar is one figure of
    /// eight steps, played twice.
    /// </summary>
    private static Section HarshChorus(Score s) => s.Section(8, WakeChords).Hit(Crash, Boom)
        .Sing(Siren, WakeTune).Play(Stack, Figure.Stabs).Play(Acid, "0.03.05.0.03.05.", gain: -2).Play(Bass, Figure.Gallop)
            .Beat(Beat.Tumble, Beat.Roll);

    /// <summary>
    /// Just the accompaniment; the tune is up to the caller. The bass ends the bar with a short 3
    /// on step 14, which leads into the next one.
    /// </summary>
    private static Section Light(Score s, string chords, Beat beat) =>
        s.Section(8, chords).Play(Pluck, Figure.Wave).Play(Bass, "0---....0---..3-").Beat(beat, Beat.Turn);

    /// <summary>
    /// Sets neither Hit nor Beat, and the callers add none, which is what keeps the title free of
    /// drums.
    /// </summary>
    private static Section Glow(Score s, string chords) =>
        s.Section(8, chords).Play(Pad, Figure.Held).Play(Pluck, Figure.Wave, gain: -3).Open(1500, 5000, Pluck);
}
