/*
 * Composes the two boss pieces, Boss on A and the harder TrueBoss on D. Each writes a one-bar
 * opening and then 28 sections of four bars, 113 bars in all, and loops from bar 1. The private
 * helpers append a section with its chords, accompaniment and drums and return it, so that the
 * caller can lay more voices over the same bars. Tunes are tied to chord lines: DuelTune and
 * DuelBelow go with DuelChords; HuntTune, HuntAnswer and HuntAbove go with HuntChords.
 */
using static Quorvane.Forge.Band;
using static Quorvane.Forge.Drums;
using static Quorvane.Forge.Themes;

namespace Quorvane.Forge;

/// <summary>
/// Bosses: fast, dark and relentless, in sections of four bars that can each be followed by a higher one. The first half is
/// the duel, the second the hunt: a theme of its own, a break in which even the kick falls silent, and the climax.
/// </summary>
internal static class Duel
{
    private const double kLevel = 2; // a boss stands out from the stage before it

    public static Score Boss()
    {
        // A lies under D, so LowestBass is 9 here: Play starts no chord tone search below B,
        // whatever the instrument's own lowest tone is.
        var s = new Score("bgm_boss", Scale.Minor) { Tonic = Tonic.A, Level = kLevel, Balance = { [Guitar] = 3, [Bass] = 1, [Acid] = 3 } };
        // Beat.Roll is given without an ending and so fills the bar; an ending would take the only
        // bar there is.
        s.Section(1, "5M").Play(Strings, "x--x--x--x--xxxx").Beat(Beat.Roll).Rise(Cymbal, 1);
        Riff(s); // 1
        Riff(s).Play(Strings, Figure.Held).Rise(Riser);
        Theme(s, Lead);
        Theme(s, Lead).Sing(Reed, DuelBelow, gain: -2);
        // The horn sings the first and third bar, the blade the second and fourth. The helper sets
        // AnswerChords, so a tune on other chords needs a section written out.
        Talk(s, Horn, WakeAnswer);
        Talk(s, Horn, RememberAnswer).Play(Choir, Figure.Held).Rise(Cymbal, 1);
        Theme(s, Blade).Play(Arp, Figure.Fall);
        Theme(s, Blade).Play(Arp, Figure.Fall).Play(Choir, Figure.Held, gain: -2);
        Breath(s);
        Breath(s).Play(Choir, Figure.Held).Rise(Riser);
        Talk(s, Reed, TheoryAnswer).Play(Arp, Figure.Fall);
        Answer(s, Lead).Play(Arp, Figure.Fall).Rise(Riser);
        Theme(s, Lead).Play(Choir, Figure.Held, gain: -2);
        Theme(s, Lead).Sing(Bell, DuelTune, gain: -2).Play(Arp, Figure.Fall).Rise(Cymbal, 1);

        // The opening and 14 sections of four bars lead here: 1 + 14 * 4 = 57. The second half
        // keeps this place only while the first keeps its length.
        Stalk(s); // 57
        Stalk(s).Sing(Horn, HuntTune, gain: -2);
        Hunt(s, Horn, HuntTune);
        Hunt(s, Horn, HuntAnswer).Play(Strings, Figure.Held);
        Hush(s).Sing(Bell, HuntTune); // 73
        // Four bars of riser are the whole section (64 - 64 = 0), so it starts with the first bar;
        // a longer one would begin inside the section before.
        Hush(s).Sing(Choir, HuntAbove).Play(Strings, "x-x-x-x-x-x-xxxx").Rise(Riser, 4);
        Hunt(s, Blade, HuntTune).Play(Arp, Figure.Ripple);
        Hunt(s, Blade, HuntAnswer).Play(Arp, Figure.Ripple).Play(Strings, Figure.Held).Rise(Cymbal, 1);
        Riff(s);
        Riff(s).Play(Stack, Figure.Ticks).Rise(Riser, 4);
        Climax(s, HuntTune); // 97
        // HuntAnswer and HuntTune can sound at once because both last four bars over the same
        // chords.
        Climax(s, HuntAnswer).Sing(Horn, HuntTune, gain: -2);
        Theme(s, Blade).Sing(Horn, DuelBelow).Play(Choir, Figure.Held);
        Climax(s, HuntAnswer).Sing(Bell, HuntAbove).Rise(Cymbal, 1);
        return s;
    }

    /// <summary>The same form, harder: it opens with the tune and leaves no air but once.</summary>
    public static Score TrueBoss()
    {
        // Without a Tonic the piece stands on D, so LowestBass is 0 and the low instruments may go
        // deeper than in Boss.
        var s = new Score("bgm_boss_black", Scale.Minor) { Level = kLevel, Balance = { [Guitar] = 3, [Growl] = 2, [Choir] = 1 } };
        // The guitar's strokes last 3, 3, 2, 1 and 1 units, then four single units run into bar 1.
        s.Section(1, "5M").Play(Guitar, "0--0--0-0.0.0000").Beat(Beat.Roll).Rise(Cymbal, 1);
        Harsh(s, Blade); // 1
        Harsh(s, Blade).Play(Choir, Figure.Held);
        Grind(s);
        Grind(s).Sing(Bell, "5':8 4' | 5':16 | 6':8 4' | b2':16").Rise(Riser);
        Harsh(s, Blade).Sing(Reed, DuelBelow, gain: -2);
        Harsh(s, Blade).Play(Arp, Figure.Fall);
        // TrueWakeAnswer has chords of its own, so the section is written out instead of using the
        // Talk helper, which would put AnswerChords under it.
        s.Section(4, TrueWakeAnswerChords).Hit(Crash).Talk(Siren, Blade, TrueWakeAnswer).Play(Guitar, Figure.Chug).Play(Growl, Figure.Chug)
            .Play(Strings, Figure.Held).Beat(Beat.Storm, Beat.Roll);
        HarshAnswer(s, Blade).Play(Choir, Figure.Held).Rise(Cymbal, 1);
        s.Section(4, "6 7 1 5M").Hit(Boom).Play(Choir, Figure.Held).Play(Growl, "0-----0---0-----").Play(Arp, Figure.Ripple)
            .Beat(Beat.Break, Beat.Fall);
        // The 1 after Figure.Held is the octave, not the gain: it lifts the lowest tone allowed to
        // the strings by 12 semitones.
        s.Section(4, "6 7 1 5M").Hit(Boom).Play(Choir, Figure.Held).Play(Growl, Figure.Eighths).Play(Arp, Figure.Ripple)
            .Play(Strings, Figure.Held, 1).Beat(Beat.March, Beat.Roll).Rise(Riser, 4);
        Harsh(s, Blade).Play(Choir, Figure.Held).Play(Arp, Figure.Fall);
        Harsh(s, Blade).Sing(Bell, DuelTune, gain: -2).Play(Choir, Figure.Held);
        HarshAnswer(s, Blade).Play(Arp, Figure.Fall);
        HarshAnswer(s, Blade).Play(Arp, Figure.Fall).Play(Choir, Figure.Held).Rise(Cymbal, 1);

        // From here HarshHunt grows by its beat: Stalk twice, then Hunt, and Blast from bar 97,
        // while guitar and growl keep their rhythm.
        HarshHunt(s, Choir, HuntTune, Beat.Stalk); // 57
        HarshHunt(s, Blade, HuntTune, Beat.Stalk);
        HarshHunt(s, Blade, HuntAnswer, Beat.Hunt).Play(Strings, Figure.Held);
        // Guitar and growl rest in units 8 to 11, and the metal strikes at 8 and 11, the edges of
        // that hole. Change the three rhythms together.
        s.Section(4, "1 b2M 1 5M").Hit(Crash, Boom).Play(Guitar, "0--0--0-....0000").Play(Growl, "0--0--0-....0000").Play(Metal, "........x..x....")
            .Beat(Beat.Stalk, Beat.Fall);
        // With no ending the quiet beat runs through all four bars; the next section breaks it
        // with a roll in its last.
        s.Section(4, HuntChords).Hit(Boom).Sing(Bell, HuntAbove).Play(Deep, Figure.Root).Play(Pluck, Figure.Ripple).Beat(Beat.Hush); // 73
        s.Section(4, HuntChords).Sing(Choir, HuntTune).Play(Deep, Figure.Root).Play(Pluck, Figure.Ripple).Play(Strings, Figure.Held)
            .Beat(Beat.Hush, Beat.Roll).Rise(Riser, 4);
        HarshHunt(s, Blade, HuntTune, Beat.Hunt).Play(Arp, Figure.Ripple);
        HarshHunt(s, Blade, HuntAnswer, Beat.Hunt).Play(Arp, Figure.Ripple).Rise(Cymbal, 1);
        Grind(s).Sing(Blade, DuelRiff, gain: -1);
        Grind(s).Play(Stack, Figure.Ticks).Rise(Riser, 4);
        HarshHunt(s, Blade, HuntTune, Beat.Blast).Play(Choir, Figure.Held).Play(Stack, Figure.Stabs); // 97
        HarshHunt(s, Blade, HuntAnswer, Beat.Blast).Play(Choir, Figure.Held).Sing(Bell, HuntAbove);
        Harsh(s, Blade).Sing(Horn, DuelBelow);
        HarshHunt(s, Blade, HuntAnswer, Beat.Blast).Sing(Reed, HuntTune).Play(Choir, Figure.Held, 1).Rise(Cymbal, 1);
        return s;
    }

    /// <summary>
    /// Sing doesn't regard LowestBass, only Play does. On A, step 1 is sung at 0 - 5 + 36 = 31 over
    /// D, and the acid, an octave down, at 19. The riff lasts two bars and is sung twice over a
    /// single chord.
    /// </summary>
    private static Section Riff(Score s) => s.Section(4, "1").Hit(Crash, Boom)
        .Sing(Acid, DuelRiff, -1).Sing(Blade, DuelRiff, gain: -2).Play(Guitar, "0-.00-.00-.00.0-").Play(Bass, Figure.Rush)
            .Beat(Beat.Charge, Beat.Fall);

    /// <summary>
    /// The tune's only raised step, #7, comes in the last bar, over 5M: 10 + 1 = 11 semitones above
    /// the root. Other chords under this tune would have to allow for it.
    /// </summary>
    private static Section Theme(Score s, Instrument voice) => s.Section(4, DuelChords).Hit(Crash)
        .Sing(voice, DuelTune).Play(Stack, Figure.Stabs).Play(Bass, Figure.Rush).Play(Guitar, Figure.Slide, gain: -2).Beat(Beat.Charge, Beat.Turn);

    private static Section Answer(Score s, Instrument voice) => s.Section(4, DuelAnswerChords).Hit(Crash)
        .Sing(voice, DuelAnswer).Play(Strings, Figure.Held).Play(Guitar, Figure.Chug, gain: -2).Play(Bass, Figure.Chug).Beat(Beat.Storm, Beat.Roll);

    /// <summary>A chapter's own tune, and what the boss has to say to it.</summary>
    private static Section Talk(Score s, Instrument caller, string tune) => s.Section(4, AnswerChords).Hit(Crash)
        .Talk(caller, Blade, tune).Play(Strings, Figure.Held).Play(Guitar, Figure.Chug, gain: -2).Play(Bass, Figure.Chug).Beat(Beat.Storm, Beat.Roll);

    /// <summary>
    /// The acid's digits choose tones of the current chord, so one figure moves by itself from 1 to
    /// b2M in the third bar, where the bell's tune turns to b2' as well.
    /// </summary>
    private static Section Breath(Score s) => s.Section(4, "1 1 b2M b2M").Hit(Crash, Boom)
        .Sing(Bell, "5':3 4' 5':2 3':8 | 5':3 4' 5':2 1':8 | 4':3 3' 4':2 b2':8 | 6':3 4' b2':2 6:8").Play(Acid, "0.10.10.0.10.2.1")
            .Play(Bass, "0-----0---0-----").Play(Strings, Figure.Held).Beat(Beat.Break, Beat.Roll);

    /// <summary>
    /// No voice sings here, so the caller may add one. The bass holds for 6, 6, 2 and 2 units; its
    /// 3 is the chord's fourth tone counted from 0.
    /// </summary>
    private static Section Stalk(Score s) => s.Section(4, HuntChords).Hit(Crash, Boom)
        .Play(Guitar, "0-----0-----0---").Play(Bass, "0-----0-----0-3-").Play(Acid, "0.10.10.0.10.2.1").Beat(Beat.Stalk, Beat.Fall);

    private static Section Hunt(Score s, Instrument voice, string tune) => s.Section(4, HuntChords).Hit(Crash)
        .Sing(voice, tune).Play(Guitar, Figure.Slide).Play(Bass, Figure.Gallop).Play(Stack, Figure.Thirds).Beat(Beat.Hunt, Beat.Turn);

    /// <summary>
    /// Beat.Hush is also the ending, so the pattern doesn't change, but the drummer is told that
    /// the last bar is an ending.
    /// </summary>
    private static Section Hush(Score s) => s.Section(4, HuntChords).Hit(Boom)
        .Play(Pluck, Figure.Ripple).Play(Deep, Figure.Root).Play(Pad, Figure.Held).Beat(Beat.Hush, Beat.Hush);

    private static Section Climax(Score s, string tune) => s.Section(4, HuntChords).Hit(Crash, Boom)
        .Sing(Blade, tune).Play(Choir, Figure.Held).Play(Stack, Figure.Stabs).Play(Guitar, Figure.Chug).Play(Bass, Figure.Rush)
            .Play(Arp, Figure.Ripple).Beat(Beat.Blast, Beat.Roll);

    /// <summary>
    /// Theme's tune and chords, with the growl in place of the bass and the guitar at its full
    /// gain.
    /// </summary>
    private static Section Harsh(Score s, Instrument voice) => s.Section(4, DuelChords).Hit(Crash, Boom)
        .Sing(voice, DuelTune).Play(Guitar, Figure.Slide).Play(Growl, Figure.Rush).Play(Stack, Figure.Stabs).Beat(Beat.Storm, Beat.Fall);

    private static Section HarshAnswer(Score s, Instrument voice) => s.Section(4, DuelAnswerChords).Hit(Crash)
        .Sing(voice, DuelAnswer).Play(Guitar, Figure.Chug).Play(Growl, Figure.Chug).Play(Strings, Figure.Held).Beat(Beat.Storm, Beat.Roll);

    /// <summary>
    /// The tune must be four bars over HuntChords. The beat given covers three bars, as Beat.Fall
    /// takes the fourth.
    /// </summary>
    private static Section HarshHunt(Score s, Instrument voice, string tune, Beat beat) => s.Section(4, HuntChords).Hit(Crash, Boom)
        .Sing(voice, tune).Play(Guitar, "0--0--0-0--0--00").Play(Growl, Figure.Gallop).Beat(beat, Beat.Fall);

    /// <summary>
    /// Four bars without a voice; a caller's tune has to suit the move to b2M in the third.
    /// </summary>
    private static Section Grind(Score s) => s.Section(4, "1 1 b2M b2M").Hit(Crash, Boom)
        .Play(Guitar, Figure.Chug).Play(Growl, Figure.Chug).Play(Acid, "0.31.40.31.40.32").Beat(Beat.Broken, Beat.Fall);
}
