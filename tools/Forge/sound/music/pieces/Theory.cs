using static Quorvane.Forge.Band;
using static Quorvane.Forge.Drums;
using static Quorvane.Forge.Themes;

namespace Quorvane.Forge;

/// <summary>Fourth chapter: cool and intricate. The tune is a canon, whose second voice comes two bars late.</summary>
internal static class Theory
{
    private const int kCanon = 2;

    public static Score Chapter()
    {
        var s = new Score("bgm_02", Scale.Dorian, loopStart: 17) { Balance = { [Pluck] = 4, [Bell] = 2, [Rim] = 2, [Ride] = 2 } };
        s.Section(1, "1").Play(Pluck, Figure.Threes).Rise(Cymbal, 1);
        Lattice(s).Beat(Beat.Pulse, Beat.Turn).Open(600, 7000, Pluck, Arp);
        Lattice(s).Play(Bass, kWalk).Beat(Beat.Run, Beat.Turn);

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
        s.Section(4, "1 4").Hit(Crash, Boom).Play(Stack, "x-.x-.x-x-..x-x-").Play(Bass, Figure.Gallop).Play(Arp, Figure.Ripple)
            .Sing(Lead, TheoryVerse).Beat(Beat.Drive, Beat.Turn); // 117: the way back in after a boss, without any fade
        Voices(s, Keys, Reed).Play(Stack, Figure.Stabs).Play(Arp, Figure.Threes);
        Turn(s, Lead).Play(Strings, Figure.Held);
        Voices(s, Reed, Bell).Play(Choir, Figure.Held).Play(Stack, Figure.Stabs);
        return s;
    }

    public static Score True()
    {
        var s = new Score("bgm_02_black", Scale.Minor) { Balance = { [Bell] = 2, [Arp] = 3 } };
        s.Section(1, "5M").Play(Guitar, "0--0--0-0---0-0-").Beat(Beat.Roll);
        Harsh(s, Blade, Bell);
        Harsh(s, Blade, Reed);
        s.Section(1, "1").Hit(Crash, Boom).Play(Guitar, "0-..0-..0.0.0000").Play(Growl, "0-..0-..0.0.0000").Beat(Beat.Stop); // 17
        s.Section(7, "1 1 4 4 6 7 5M").Hit(Crash, Boom).Play(Guitar, Figure.Chug).Play(Growl, Figure.Chug).Play(Arp, Figure.Threes)
            .Sing(Chip, "5':2 3' - 1' - 1' 3':4").Beat(Beat.Broken, Beat.Roll);
        HarshTurn(s, Blade);
        Harsh(s, Blade, Reed).Play(Strings, Figure.Held);
        HarshTurn(s, Blade).Play(Choir, Figure.Held);
        s.Section(8, "1 1 6 6 4 4 5M 5M").Hit(Boom).Play(Choir, Figure.Held).Play(Pluck, Figure.Threes).Play(Deep, Figure.Root)
            .Beat(Beat.Break, Beat.Roll).Rise(Riser, 4);
        Harsh(s, Blade, Chip).Play(Stack, Figure.Stabs);
        Harsh(s, Blade, Reed).Play(Choir, Figure.Held);
        HarshTurn(s, Reed).Play(Arp, Figure.Threes);
        s.Section(8, "1 1 4 4 6 7 1 5M").Hit(Crash, Boom).Play(Guitar, Figure.Chug).Play(Growl, Figure.Chug).Play(Acid, "0.31.40.31.40.32")
            .Beat(Beat.Broken, Beat.Fall);
        Harsh(s, Blade, Bell).Play(Strings, Figure.Held);
        HarshTurn(s, Blade).Play(Choir, Figure.Held);
        Harsh(s, Blade, Reed).Play(Choir, Figure.Held).Play(Stack, Figure.Stabs);
        return s;
    }

    private const string kWalk = "0..0..3.0..0.2.3";

    private static Section Lattice(Score s) =>
        s.Section(8, TheoryChords).Hit(Crash).Play(Pluck, Figure.Threes).Play(Arp, "3..4..5..3..4.5.").Play(Pad, Figure.Held);

    private static Section Voices(Score s, Instrument first, Instrument second) => s.Section(8, TheoryChords).Hit(Crash)
        .Sing(first, TheoryTune).Sing(second, TheoryTune, gain: -3, late: kCanon).Play(Pluck, Figure.Threes, gain: -2).Play(Pad, Figure.Held)
            .Play(Bass, kWalk).Beat(Beat.Cool, Beat.Turn);

    private static Section Turn(Score s, Instrument voice) => s.Section(8, TheoryTurnChords).Hit(Crash, Boom)
        .Sing(voice, TheoryTurn).Play(Stack, Figure.Thirds).Play(Pad, Figure.Held).Play(Bass, Figure.Octaves).Beat(Beat.Drive, Beat.Roll).Rise(Riser);

    private static Section Harsh(Score s, Instrument first, Instrument second) => s.Section(8, "1 4").Hit(Crash, Boom)
        .Sing(first, TheoryTune).Sing(second, TheoryTune, gain: -3, late: kCanon).Play(Guitar, Figure.Slide).Play(Growl, Figure.Gallop)
            .Beat(Beat.Storm, Beat.Fall);

    private static Section HarshTurn(Score s, Instrument voice) => s.Section(8, TheoryTurnChords).Hit(Crash)
        .Sing(voice, TheoryTurn).Play(Guitar, Figure.Chug).Play(Growl, Figure.Chug).Play(Strings, Figure.Held).Beat(Beat.Drive, Beat.Roll);
}
