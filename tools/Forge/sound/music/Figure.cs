namespace Quorvane.Forge;

/// <summary>Rhythms that accompany: one sign a unit, as <see cref="Section.Play(Instrument, string, int, double)"/> reads them.</summary>
internal static class Figure
{
    public const string
        // Chords
        Held = "x---------------", Stabs = "x--x--x-..x--.x-", Halves = "x-------x-------", Thirds = "x-----x-----x---", Chops = "x-....x-....x-..",
            Ticks = "x..x..x..x..x.x.", Offbeats = "..x-..x-..x-..x-",
        // Basses and guitars
        Root = "0---------------", Eighths = "0.0.0.0.0.0.3.0.", Gallop = "0.000.000.000.30", Between = "..0...0...0...0.",
            Steps = "0-----0-----0-3-", Rush = "0000000000000303", Chug = "0.00..00.00.0.00", Slide = "0--0--0-0---0---",
            Octaves = "0.3.0.3.0.3.0.3.",
        // Broken chords
        Ripple = "0235432023543203", Fall = "5432432054323201", Wave = "0.2.3.5.4.3.2.3.", Threes = "0.2.4.0.2.4.0.2.4.0.2.4.0.2.4.2.",
            Drops = "2.3.4.3.2.3.4.5.", Clock = "3..3..3..3..3.3.";
}
