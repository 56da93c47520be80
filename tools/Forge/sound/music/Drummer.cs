namespace Quorvane.Forge;

/// <summary>
/// Plays a beat as somebody would who listens: no bar like the one before. The four beats stand, since the game moves to them.
/// Between them strokes are left out or slipped in, each fourth bar leads on, and every stroke has a strength, a moment and a sound of its own.
/// </summary>
internal sealed class Drummer(int seed)
{
    private const int kPhraseBars = 4, kTakeNum = 5, kLastBeat = Score.kUnitsPerBar - Score.kUnitsPerBeat;
    private const double kUneven = 0.9, kLoose = 2.2; // decibels, on the beats and between them
    private const double kLate = 0.05; // of a unit
    private const double kFreedomAtEnd = 0.4; // a roll has its shape

    /// <summary>How a fourth bar ends. The first stroke is the beat's own.</summary>
    private static readonly string[] s_fills = ["x.xx", "xo.x", "x.ox", "xoxx", "x..x", "xxox", "xx.x", "x.x."];

    private Randomness m_chance = new(seed);
    private int m_take;
    private double m_freedom;

    /// <summary>How often a stroke between the beats is left out, and how often a soft one is slipped in where this drum rests.</summary>
    private static (double Leave, double Slip, double Softness) Habit(Instrument drum) =>
        drum == Drums.Kick ? (0.16, 0.05, -3) :
        drum == Drums.Snare ? (0.25, 0.1, -11) :
        drum == Drums.Hat || drum == Drums.Ride ? (0.1, 0.08, -7) :
        drum == Drums.Rim || drum == Drums.Tom ? (0.2, 0.06, -6) : (0.15, 0, 0);

    /// <summary>Places count from the beginning of the section.</summary>
    public IEnumerable<Note> Play(Beat beat, int from, int to, bool isEnding)
    {
        m_freedom = isEnding ? kFreedomAtEnd : 1;
        for (int bar = from; bar < to; bar += Score.kUnitsPerBar)
        {
            bool hasFill = !isEnding && (bar / Score.kUnitsPerBar + 1) % kPhraseBars == 0;
            string fill = s_fills[Choose(s_fills.Length)];
            Instrument filled = m_chance.Next() < 0.4 ? Drums.Tom : Drums.Snare;
            foreach (var (drum, rhythm) in beat.Lines)
            {
                bool isFilling = hasFill && drum == Drums.Snare;
                for (int unit = 0; unit < Score.kUnitsPerBar; unit++)
                {
                    bool isFill = isFilling && unit > kLastBeat;
                    char sign = isFill ? fill[unit - kLastBeat] : Vary(drum, rhythm[(bar - from + unit) % rhythm.Length], unit);
                    if (sign != '.') yield return Strike(isFill ? filled : drum, bar + unit, sign);
                }
            }
        }
    }

    /// <summary>What is played for what is written; 's' is a stroke slipped in.</summary>
    private char Vary(Instrument drum, char sign, int unit)
    {
        if (unit % Score.kUnitsPerBeat == 0) return sign;
        var (leave, slip, _) = Habit(drum);
        double chance = m_chance.Next() / m_freedom;
        if (sign == '.') return chance < slip ? 's' : sign;
        return chance < leave ? '.' : sign;
    }

    private Note Strike(Instrument drum, int at, char sign)
    {
        bool isBeat = at % Score.kUnitsPerBeat == 0;
        double gain = sign == 's' ? Habit(drum).Softness : Section.Loudness(sign);
        gain += m_chance.NextSigned() * (isBeat ? kUneven : kLoose);
        m_take = (m_take + 1 + Choose(kTakeNum - 1)) % kTakeNum;
        return new(drum, at + (isBeat ? 0 : m_chance.Next() * kLate), 1, 0, gain, m_take - kTakeNum / 2);
    }

    private int Choose(int count) => Math.Min((int)(m_chance.Next() * count), count - 1);
}
