using static Quorvane.Forge.Band;
using static Quorvane.Forge.Drums;
using static Quorvane.Forge.Themes;

namespace Quorvane.Forge;

/// <summary>Bosses: fast, dark and relentless, in sections of four bars that can each be followed by a higher one.</summary>
internal static class Duel
{
    public static Score Boss()
    {
        var s = new Score("bgm_boss", Scale.Minor) { Balance = { [Guitar] = 3, [Bass] = 1, [Acid] = 3 } };
        s.Section(1, "5M").Play(Strings, "x--x--x--x--xxxx").Beat(Beat.Roll).Rise(Cymbal, 1);
        for (int round = 0; round < 2; round++)
        {
            Instrument voice = round == 0 ? Lead : Blade;
            Riff(s); // 1, 57
            Riff(s).Play(Strings, Figure.Held).Rise(Riser);
            Theme(s, Lead);
            Theme(s, Lead).Sing(Reed, DuelBelow, gain: -2);
            Answer(s, voice);
            Answer(s, voice).Play(Choir, Figure.Held).Rise(Cymbal, 1);
            Theme(s, voice).Play(Arp, Figure.Fall);
            Theme(s, voice).Play(Arp, Figure.Fall).Play(Choir, Figure.Held, gain: -2);
            Breath(s);
            Breath(s).Play(Choir, Figure.Held).Rise(Riser);
            Answer(s, Reed).Play(Arp, Figure.Fall);
            Answer(s, Lead).Play(Arp, Figure.Fall).Rise(Riser);
            Theme(s, Lead).Play(Choir, Figure.Held, gain: -2);
            Theme(s, Lead).Sing(Bell, DuelTune, gain: -2).Play(Arp, Figure.Fall).Rise(Cymbal, 1);
        }
        return s;
    }

    /// <summary>The same form, harder: it opens with the tune and leaves no air.</summary>
    public static Score TrueBoss()
    {
        var s = new Score("bgm_boss_black", Scale.Minor) { Balance = { [Guitar] = 3, [Growl] = 2, [Choir] = 1 } };
        s.Section(1, "5M").Play(Guitar, "0--0--0-0.0.0000").Beat(Beat.Roll).Rise(Cymbal, 1);
        for (int round = 0; round < 2; round++)
        {
            Harsh(s, Blade);
            Harsh(s, Blade).Play(Choir, Figure.Held);
            Grind(s);
            Grind(s).Sing(Bell, "5':8 4' | 5':16 | 6':8 4' | b2':16").Rise(Riser);
            Harsh(s, Blade).Sing(Reed, DuelBelow, gain: -2);
            Harsh(s, Blade).Play(Arp, Figure.Fall);
            HarshAnswer(s, round == 0 ? Reed : Lead);
            HarshAnswer(s, Blade).Play(Choir, Figure.Held).Rise(Cymbal, 1);
            s.Section(4, "6 7 1 5M").Hit(Boom).Play(Choir, Figure.Held).Play(Growl, "0-----0---0-----").Play(Arp, Figure.Ripple)
                .Beat(Beat.Break, Beat.Fall);
            s.Section(4, "6 7 1 5M").Hit(Boom).Play(Choir, Figure.Held).Play(Growl, Figure.Eighths).Play(Arp, Figure.Ripple)
                .Play(Strings, Figure.Held, 1).Beat(Beat.March, Beat.Roll).Rise(Riser, 4);
            Harsh(s, Blade).Play(Choir, Figure.Held).Play(Arp, Figure.Fall);
            Harsh(s, Blade).Sing(Bell, DuelTune, gain: -2).Play(Choir, Figure.Held);
            HarshAnswer(s, Blade).Play(Arp, Figure.Fall);
            HarshAnswer(s, Blade).Play(Arp, Figure.Fall).Play(Choir, Figure.Held).Rise(Cymbal, 1);
        }
        return s;
    }

    private static Section Riff(Score s) => s.Section(4, "1").Hit(Crash, Boom)
        .Sing(Acid, DuelRiff, -1).Sing(Blade, DuelRiff, gain: -2).Play(Guitar, "0-.00-.00-.00.0-").Play(Bass, Figure.Rush)
            .Beat(Beat.Charge, Beat.Fall);

    private static Section Theme(Score s, Instrument voice) => s.Section(4, DuelChords).Hit(Crash)
        .Sing(voice, DuelTune).Play(Stack, Figure.Stabs).Play(Bass, Figure.Rush).Play(Guitar, Figure.Slide, gain: -2).Beat(Beat.Charge, Beat.Turn);

    private static Section Answer(Score s, Instrument voice) => s.Section(4, DuelAnswerChords).Hit(Crash)
        .Sing(voice, DuelAnswer).Play(Strings, Figure.Held).Play(Guitar, Figure.Chug, gain: -2).Play(Bass, Figure.Chug).Beat(Beat.Storm, Beat.Roll);

    private static Section Breath(Score s) => s.Section(4, "1 1 b2M b2M").Hit(Crash, Boom)
        .Sing(Bell, "5':3 4' 5':2 3':8 | 5':3 4' 5':2 1':8 | 4':3 3' 4':2 b2':8 | 6':3 4' b2':2 6:8").Play(Acid, "0.10.10.0.10.2.1")
            .Play(Bass, "0-----0---0-----").Play(Strings, Figure.Held).Beat(Beat.Break, Beat.Roll);

    private static Section Harsh(Score s, Instrument voice) => s.Section(4, DuelChords).Hit(Crash, Boom)
        .Sing(voice, DuelTune).Play(Guitar, Figure.Slide).Play(Growl, Figure.Rush).Play(Stack, Figure.Stabs).Beat(Beat.Storm, Beat.Fall);

    private static Section HarshAnswer(Score s, Instrument voice) => s.Section(4, DuelAnswerChords).Hit(Crash)
        .Sing(voice, DuelAnswer).Play(Guitar, Figure.Chug).Play(Growl, Figure.Chug).Play(Strings, Figure.Held).Beat(Beat.Storm, Beat.Roll);

    private static Section Grind(Score s) => s.Section(4, "1 1 b2M b2M").Hit(Crash, Boom)
        .Play(Guitar, Figure.Chug).Play(Growl, Figure.Chug).Play(Acid, "0.31.40.31.40.32").Beat(Beat.Broken, Beat.Fall);
}
