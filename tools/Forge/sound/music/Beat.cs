/*
 * Holds drum patterns as text, one line per drum and one sign per unit, with '.' for a rest.
 * Drummer.Play walks the bars, and within each bar the lines in the order written, and makes a
 * Note of each sign that isn't a rest, with its strength from Section.Loudness. The text is a plan
 * and not the exact result: signs on the beat are kept, while those between may be dropped or a
 * soft stroke slipped in. The choices come from one seeded stream, so adding a line, reordering
 * lines or changing a sign also shifts the chances of the strokes that follow.
 */
using static Quorvane.Forge.Drums;

namespace Quorvane.Forge;

/// <summary>What the drums do together. The kick falls on the first and third beat, the snare on the second and fourth: the game moves to them.</summary>
internal sealed record Beat(params (Instrument Drum, string Rhythm)[] Lines)
{
    /// <summary>
    /// Drummer.Play reads the sign at (bar - from + unit) % length, so 16 signs repeat each bar and
    /// 32 spread over two. In Stalk's second bar, unit 10 reads sign 26, a kick the first bar
    /// lacks. A rhythm can't be empty, as its length is the divisor. In each fourth bar outside an
    /// ending, the Snare line's signs after the last beat give way to a fill; Light, Pulse, Tide,
    /// Press and Hush have no Snare line and so get none. Mixer ducks on Kick notes alone, so Hush
    /// makes no instrument give way.
    /// </summary>
    public static readonly Beat
        Light = new((Kick, "x.......x......."), (Rim, "....x.......x..."), (Hat, "..o...o...o...o.")),
        Walk = new((Kick, "x.......x......."), (Snare, "....x.......x..."), (Hat, "x.o.x.o.x.o.x.o.")),
        Run = new((Kick, "x.......x.x....."), (Snare, "....x.......x..."), (Hat, "x.xox.xox.xox.xo"), (OpenHat, "..............x.")),
        Drive = new((Kick, "x.....x.x.x....."), (Snare, "....x.......x..."), (Clap, "....x.......x..."), (Hat, "xoxoxoxoxoxoxoxo"),
            (OpenHat, "..x...x...x...x.")),
        Storm = new((Kick, "x..x..x.x..x..x."), (Snare, "....x..o.o..x..o"), (Clap, "....x.......x..."), (Ride, "x.x.x.x.x.x.x.x."),
            (Hat, "xoxoxoxoxoxoxoxo")),
        Cool = new((Kick, "x..x....x.x..x.."), (Snare, "....x..o.o..x..o"), (Ride, "x.x.x.x.x.x.x.x."), (Rim, "..x...x...x..x..")),
        Charge = new((Kick, "x.x...x.x.x...xx"), (Snare, "....x.......x..."), (Clap, "....x.......x..."), (Hat, "XoxoXoxoXoxoXoxo"),
            (Metal, "..x.......x.....")),
        Wander = new((Kick, "x.......x.....x.x.....x.x......."), (Snare, "....x.......x..."), (Rim, "..x..x....x..x....x..x...x..x..."),
            (Hat, "xo.xo.xo.xo.x.x.")), // in threes, like the arpeggio over it
        Haste = new((Kick, "x..x....x..x...."), (Snare, "....x..o....x.oo"), (Clap, "....x.......x..."), (Hat, "XooXooXooXooXoXo"),
            (Rim, "......x..x......")),
        Clank = new((Kick, "x..x....x..x...."), (Snare, "....x.......x..."), (Clap, "....x.......x..."), (Metal, "x..x..x.x..x..x."), (Hat, "..x...x...x...xo")),
        Stride = new((Kick, "x.......x......."), (Snare, "....x.......x.oo"), (Tom, "x.....x.x.......x.....x.x..x.x.x"), (Ride, "x...x...x...x...")),
        Surge = new((Kick, "x.....x.x.x....."), (Snare, "....x.oo....x.xx"), (Tom, "x..x......x.x..."), (Ride, "x.x.x.x.x.x.x.x."), (Clap, "....x.......x...")),
        Break = new((Kick, "x.........x....."), (Snare, "........x......."), (Hat, "x.o.x.o.x.o.x.oo")),
        Broken = new((Kick, "x..x....x.x..x.."), (Snare, "....x..o.o..x..."), (Hat, "x.xxo.x.x.xxo.xo"), (Metal, "......x.......x.")),
        March = new((Kick, "x.......x......."), (Tom, "x..x..x.x..x..xx"), (Snare, "....x.......x.xx")),
        Pulse = new((Kick, "x.......x......."), (Hat, "..o...o...o...o.")),

        // The true chapters: a way of drumming for each.
        Tumble = new((Kick, "x.x.....x.x...x.x.....x.x..x...."), (Snare, "....x..o.o..x..o....x..o.o..x.o."), (Hat, "x.xxx.x.x.xxx.x."),
            (OpenHat, "..............x.......x.........")),
        Tide = new((Kick, "x.....x.x......."), (Tom, "..x..x.o..xx.ox.x..x.o.x..x.xoxo"), (Rim, "....x.......x..."), (Clap, "....o.......x..."), (Hat, "..o.x.o...o.x.oo")),
        Press = new((Kick, "x...x...x...x..."), (Clap, "....x.......x..."), (Metal, "..x..x.x..x..x.."), (Hat, "..x...x...x...xo")),
        Skim = new((Kick, "x.........x.x...x..x......x....."), (Rim, "....x..x....x.x."), (Snare, "....o.......x..o"), (Ride, "x..xx.x.x..xx.x.")),
        Soar = new((Kick, "x.....x.x......."), (Snare, "....x.......x.xx"), (Ride, "x...x.x.x...x.x."), (OpenHat, "..x...x...x...x.")),

        // Bosses
        Stalk = new((Kick, "x..x............x..x......x....."), (Snare, "........x......."), (Tom, "......x.....x.xx"), (Ride, "x...x...x...x...")),
        Hunt = new((Kick, "x..x..x.x..x..x."), (Snare, "....x.......x..."), (Tom, "..x..x....x..x.x"), (Clap, "....x.......x..."), (Ride, "x.x.x.x.x.x.x.x.")),
        Blast = new((Kick, "x.x.x.x.x.x.x.x."), (Snare, "..o.x.o...o.x.oo"), (Clap, "....x.......x..."), (Hat, "xxxxxxxxxxxxxxxx"), (Crash, "x...............")),
        Hush = new((Tom, "x..o..x...o.x..."), (Rim, "....x.......x..."), (Hat, "..o...o...o..oo.")), // no kick at all

        // Endings lead into the next section.
        Turn = new((Kick, "x.......x......."), (Snare, "....x...o.x.x.xx"), (Hat, "x.x.x.x.........")),
        Roll = new((Kick, "x.......x......."), (Snare, "x.x.x.x.xxxxXXXX"), (Tom, "............x.x.")),
        Fall = new((Kick, "x.......x......x"), (Snare, "....x..........."), (Tom, "......x.x.xx.xxX")),
        Stop = new((Kick, "x.......x......."), (Snare, "....x.......X..."), (Crash, "............x..."));
}
