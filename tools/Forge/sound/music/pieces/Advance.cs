/*
 * Composes three pieces on one climbing tune: Chapter in minor, LastFight in minor on E with the
 * boss's answer in between, and True in major with the game's own theme woven in. Each writes a
 * one-bar opening and then 14 sections of eight bars, 113 in all, and loops from bar 1. The
 * private helpers append a section and return it: calls chained to it add layers over the same
 * bars, while the next section moves on in time. The order of statements is therefore the order of
 * the music.
 */
using static Quorvane.Forge.Band;
using static Quorvane.Forge.Drums;
using static Quorvane.Forge.Themes;

namespace Quorvane.Forge;

/// <summary>Fifth chapter: vast and solemn, climbing towards the black, through it and out into the light.</summary>
internal static class Advance
{
    public static Score Chapter()
    {
        // Balance without "new" fills the dictionary that the score has already made. No Tonic is
        // set, so it stays 0, which is D.
        var s = new Score("bgm_00", Scale.Minor) { Balance = { [Choir] = 2, [Strings] = 3, [Tom] = 3, [Boom] = 2, [Hat] = -2 } };
        // Bar 0 is heard once, as the loop starts after it. The tom's strokes crowd towards the
        // first climb: units 0, 4, 8, 10, then 12 to 15.
        s.Section(1, "5M").Play(Choir, Figure.Held).Play(Tom, "x...x...x.x.xxxx");
        Ascent(s, Choir, Beat.March);
        Ascent(s, Strings, Beat.March).Play(Arp, Figure.Wave);
        Plain(s, Reed, Beat.Stride);
        Ascent(s, Horn, Beat.Stride).Play(Arp, Figure.Ripple);
        Ascent(s, Horn, Beat.Stride).Play(Arp, Figure.Ripple).Play(Choir, Figure.Held).Play(Stack, Figure.Thirds);
        Plain(s, Choir, Beat.Light);
        Plain(s, Horn, Beat.Stride).Rise(Riser); // 49
        // Bars count from 0, so the opening and seven sections put this one at 1 + 7 * 8 = 57. A
        // section added, dropped or resized above moves it, and also changes the number from which
        // each later section's drummer is made.
        s.Section(8, AdvanceChords).Hit(Boom).Sing(Keys, AdvanceTune).Play(Pad, Figure.Held).Play(Deep, Figure.Root).Play(Pluck, Figure.Wave)
            .Beat(Beat.Light, Beat.Roll); // 57: soft where it comes back after a boss
        Ascent(s, Reed, Beat.March).Play(Pluck, Figure.Wave);
        Ascent(s, Horn, Beat.Surge).Play(Stack, Figure.Stabs);
        Plain(s, Horn, Beat.Surge).Play(Arp, Figure.Ripple);
        // Four bars of riser fill the second half of the eight, units 64 to 127, and end where the
        // next climb strikes in.
        Plain(s, Reed, Beat.March).Rise(Riser, 4);
        Ascent(s, Horn, Beat.Surge).Play(Choir, Figure.Held).Play(Stack, Figure.Stabs);
        Ascent(s, Horn, Beat.Surge).Sing(Bell, AdvanceTune).Play(Choir, Figure.Held).Play(Arp, Figure.Ripple).Rise(Cymbal, 1);
        return s;
    }

    /// <summary>The last fight: the climb at full run, with everything that the band has.</summary>
    public static Score LastFight()
    {
        // On E the seventh step is 10 + 2 = 12 semitones over D, a D again; raised, it would be 13
        // and rub against the pickups' D and E. So the chords and tunes here must be those without
        // #7. Level is a number of its own and doesn't follow kLevel in Duel.
        var s = new Score("bgm_00_black", Scale.Minor) { Tonic = Tonic.E, Level = 2, Balance = { [Choir] = 3, [Strings] = 2, [Guitar] = 2, [Boom] = 2 } };
        s.Section(1, "5s").Play(Choir, Figure.Held).Play(Guitar, "0--0--0-0.0.0000").Beat(Beat.Roll).Rise(Cymbal, 1);
        Assault(s, Choir);
        Assault(s, Blade);
        Storm(s, Blade).Play(Arp, Figure.Fall);
        Assault(s, Blade).Play(Choir, Figure.Held).Play(Arp, Figure.Ripple);
        // Talk gives the first bar and every other one after it to the horn, the rest to the
        // blade, and fills the gaps with rests of sixteen units. That length carries on, so each
        // bar of such a tune must state its first length, as 6':4 does.
        s.Section(8, AdvanceAnswerChords).Hit(Crash, Boom).Talk(Horn, Blade, AdvanceAnswer).Play(Guitar, Figure.Slide).Play(Growl, Figure.Gallop)
            .Play(Stack, Figure.Stabs).Beat(Beat.Storm, Beat.Fall);
        Storm(s, Blade).Play(Choir, Figure.Held);
        // Four chords and a four-bar tune go round twice in the eight bars. b2' is step 2 lowered:
        // 2 - 1 = 1 semitone above the scale's root, octaves aside.
        s.Section(8, "1 1 b2M b2M").Hit(Crash, Boom).Play(Choir, Figure.Held).Play(Guitar, Figure.Chug).Play(Growl, Figure.Chug)
            .Sing(Bell, "5':8 3' | 1':16 | 6':8 4' | b2':16").Beat(Beat.Broken, Beat.Roll);
        s.Section(8, OpenAdvanceChords).Hit(Boom).Sing(Choir, AdvanceTune).Play(Strings, Figure.Held).Play(Deep, Figure.Root).Play(Pluck, Figure.Wave)
            .Beat(Beat.March, Beat.Roll).Rise(Riser, 4); // 57
        // The gain has to be named: the third place is the octave, so a bare -2 would drop the
        // bell by two octaves instead of 2 decibels.
        Assault(s, Blade).Sing(Bell, AdvanceTune, gain: -2);
        Assault(s, Blade).Play(Choir, Figure.Held).Play(Stack, Figure.Stabs);
        Storm(s, Reed).Play(Arp, Figure.Fall);
        s.Section(8, AdvanceAnswerChords).Hit(Crash, Boom).Talk(Horn, Blade, AdvanceAnswer).Play(Choir, Figure.Held).Play(Guitar, Figure.Slide)
            .Play(Growl, Figure.Gallop).Beat(Beat.Storm, Beat.Roll);
        Assault(s, Blade).Play(Choir, Figure.Held).Play(Arp, Figure.Ripple);
        // A step without a length keeps the one before it, so 1'' lasts sixteen units like 5':16.
        // After 6':8 the length must be set to 16 again, or the tune would no longer fill eight
        // bars.
        Assault(s, Blade).Sing(Reed, "5':16 | 1'' | 6':8 1'' | 5':16 | 6' | 7' | 5':8 1'' | 7':16", gain: -3).Play(Choir, Figure.Held)
            .Play(Stack, Figure.Stabs).Rise(Cymbal, 1);
        return s;
    }

    /// <summary>True chapter: the same climb in major, light through the black, in the voice of the game's own theme.</summary>
    public static Score True()
    {
        // The tunes are written in steps, so the scale alone brightens them: step 3 is 4 semitones
        // up instead of 3, step 6 is 9 instead of 8, step 7 is 11 instead of 10.
        var s = new Score("bgm_00_true", Scale.Major) { Balance = { [Strings] = 3, [Choir] = 2, [Keys] = 1 } };
        s.Section(1, "5s").Play(Strings, Figure.Held).Rise(Cymbal, 1);
        Light(s, Keys, Beat.Light);
        Descent(s, Horn).Play(Pluck, Figure.Wave);
        Light(s, Lead, Beat.Soar).Play(Arp, Figure.Ripple);
        s.Section(8, WakeVerseChords).Hit(Crash).Sing(Lead, WakeVerse).Play(Strings, Figure.Held).Play(Pluck, Figure.Drops).Play(Bass, Figure.Eighths)
            .Beat(Beat.Soar, Beat.Roll).Rise(Riser); // 25
        Light(s, Lead, Beat.Soar).Play(Stack, Figure.Stabs).Play(Choir, Figure.Held); // 33: where it comes back after a boss
        Light(s, Lead, Beat.Soar).Play(Stack, Figure.Stabs).Sing(Bell, AdvanceTune, gain: -2);
        s.Section(8, WakeBridgeChords).Hit(Crash).Sing(Lead, WakeBridge).Play(Strings, Figure.Held).Play(Arp, Figure.Ripple).Play(Bass, Figure.Steps)
            .Beat(Beat.Soar, Beat.Roll).Rise(Riser);
        s.Section(8, WakeChords).Hit(Crash, Boom).Sing(Lead, WakeTune).Play(Choir, Figure.Held).Play(Stack, Figure.Stabs).Play(Bass, Figure.Gallop)
            .Beat(Beat.Soar, Beat.Turn); // 57: the game's theme comes home
        s.Section(8, WakeVerseChords).Hit(Boom).Sing(Keys, WakeVerse).Play(Pad, Figure.Held).Play(Deep, Figure.Root).Play(Pluck, Figure.Wave)
            .Beat(Beat.Light, Beat.Turn);
        Descent(s, Lead).Play(Pluck, Figure.Wave).Rise(Riser, 4);
        Light(s, Lead, Beat.Soar).Play(Stack, Figure.Stabs).Play(Arp, Figure.Ripple);
        Light(s, Lead, Beat.Soar).Play(Choir, Figure.Held).Play(Stack, Figure.Stabs);
        // WakeBelow is as long as WakeTune and starts with it, so the two voices move bar by bar
        // together; 3 decibels less keep it under the lead.
        s.Section(8, WakeChords).Hit(Crash, Boom).Sing(Lead, WakeTune).Sing(Reed, WakeBelow, gain: -3).Play(Strings, Figure.Held)
            .Play(Stack, Figure.Stabs).Play(Bass, Figure.Gallop).Beat(Beat.Soar, Beat.Roll);
        Light(s, Lead, Beat.Soar).Play(Arp, Figure.Ripple).Rise(Cymbal, 1);
        return s;
    }

    /// <summary>
    /// The given beat runs for seven bars and Beat.Roll takes the eighth. If the voice is Strings,
    /// one instrument carries both tune and chords, and the 2 decibels keep the tune in front.
    /// </summary>
    private static Section Ascent(Score s, Instrument voice, Beat beat) => s.Section(8, AdvanceChords).Hit(Crash, Boom)
        .Sing(voice, AdvanceTune).Play(Strings, Figure.Held, gain: -2).Play(Pad, Figure.Held).Play(Bass, Figure.Octaves).Beat(beat, Beat.Roll);

    /// <summary>
    /// AdvanceVerse and its chords last four bars and go round twice, but the closing Beat.Turn
    /// comes only in the eighth.
    /// </summary>
    private static Section Plain(Score s, Instrument voice, Beat beat) => s.Section(8, AdvanceVerseChords).Hit(Crash)
        .Sing(voice, AdvanceVerse).Play(Pad, Figure.Held).Play(Pluck, Figure.Wave).Play(Bass, Figure.Eighths).Beat(beat, Beat.Turn);

    private static Section Assault(Score s, Instrument voice) => s.Section(8, OpenAdvanceChords).Hit(Crash, Boom)
        .Sing(voice, AdvanceTune).Play(Strings, Figure.Held).Play(Guitar, Figure.Chug).Play(Growl, Figure.Gallop).Beat(Beat.Storm, Beat.Roll);

    /// <summary>
    /// The boss's answer in its open form, four bars sung twice, fits a piece without the raised
    /// seventh.
    /// </summary>
    private static Section Storm(Score s, Instrument voice) => s.Section(8, OpenDuelAnswerChords).Hit(Crash)
        .Sing(voice, OpenDuelAnswer).Play(Guitar, Figure.Slide).Play(Growl, Figure.Chug).Play(Strings, Figure.Held).Beat(Beat.Drive, Beat.Fall);

    /// <summary>The climb upside down: out of the light, so that the next climb begins deep.</summary>
    private static Section Descent(Score s, Instrument voice) => s.Section(8, AdvanceTurnedChords).Hit(Crash)
        .Sing(voice, AdvanceTurned).Play(Pad, Figure.Held).Play(Strings, Figure.Held, gain: -2).Play(Bass, Figure.Steps).Beat(Beat.Light, Beat.Roll);

    /// <summary>
    /// The sixth bar stands on 2 where the minor climb has 7: thirds stacked on step 7 of the major
    /// scale give 11, 14 and 17, a diminished chord.
    /// </summary>
    private static Section Light(Score s, Instrument voice, Beat beat) => s.Section(8, AdvanceMajorChords).Hit(Crash)
        .Sing(voice, AdvanceTune).Play(Pad, Figure.Held).Play(Strings, Figure.Held, gain: -2).Play(Bass, Figure.Octaves).Beat(beat, Beat.Turn);
}
