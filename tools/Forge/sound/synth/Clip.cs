namespace Quorvane.Forge;

/// <summary>Stereo samples, and what can be done to a finished recording.</summary>
internal sealed class Clip(int length)
{
    public const int kRate = 44100;

    public readonly float[] Left = new float[length];
    public readonly float[] Right = new float[length];

    public int Length => Left.Length;

    public static int Samples(double seconds) => (int)Math.Round(seconds * kRate);

    public static double Amplitude(double decibels) => Math.Pow(10, decibels / 20);

    public static double Decibels(double amplitude) => 20 * Math.Log10(Math.Max(amplitude, 1e-9));

    /// <summary>Adds another clip at a place; what stands out at either end is left off.</summary>
    public void Add(Clip other, int start, double left = 1, double right = 1)
    {
        var first = Math.Max(0, -start);
        var end = Math.Min(other.Length, Length - start);
        var (l, r) = ((float)left, (float)right);
        for (int i = first; i < end; i++)
        {
            Left[start + i] += other.Left[i] * l;
            Right[start + i] += other.Right[i] * r;
        }
    }

    public Clip Scale(double factor)
    {
        foreach (var side in Sides)
            for (int i = 0; i < side.Length; i++) side[i] = (float)(side[i] * factor);
        return this;
    }

    public Clip Cut(int start, int newLength)
    {
        var cut = new Clip(newLength);
        cut.Add(this, -start);
        return cut;
    }

    /// <summary>Leaves off the end once it stays that much softer than the peak.</summary>
    public Clip Trim(double decibels)
    {
        double least = Peak() * Amplitude(decibels);
        int end = Length;
        while (end > 1 && Math.Abs(Left[end - 1]) < least && Math.Abs(Right[end - 1]) < least) end--;
        return Cut(0, end);
    }

    public Clip Reverse()
    {
        Array.Reverse(Left);
        Array.Reverse(Right);
        return this;
    }

    /// <summary>Changes the level over time.</summary>
    public Clip Follow(Curve level)
    {
        for (int i = 0; i < Length; i++)
        {
            float now = (float)level.At((double)i / kRate);
            Left[i] *= now;
            Right[i] *= now;
        }
        return this;
    }

    /// <summary>Goes softly to silence over the last seconds.</summary>
    public Clip FadeOut(double seconds)
    {
        var count = Math.Min(Length, Samples(seconds));
        foreach (var side in Sides)
        {
            for (int i = 0; i < count; i++)
                side[Length - 1 - i] *= (float)(0.5 - 0.5 * Math.Cos(Math.PI * i / count));
        }
        return this;
    }

    public Clip Through(FilterKind kind, double hertz, double resonance = 0.7)
    {
        foreach (var side in Sides)
        {
            var filter = new Filter();
            filter.Set(hertz, resonance);
            for (int i = 0; i < side.Length; i++) side[i] = (float)filter.Next(side[i], kind);
        }
        return this;
    }

    /// <summary>Bends loud parts round, which makes them denser and rougher.</summary>
    public Clip Drive(double amount)
    {
        foreach (var side in Sides)
        {
            var shaper = new Shaper();
            for (int i = 0; i < side.Length; i++) side[i] = (float)(shaper.Next(side[i] * amount) / Math.Tanh(Math.Max(1, amount)));
        }
        return this;
    }

    /// <summary>Lets a part repeat for ever: its end is blended into what comes before its beginning.</summary>
    public Clip BlendLoop(int loopStart, int loopEnd, int blend)
    {
        foreach (float[] side in Sides)
        {
            for (int i = 1; i <= blend; i++)
            {
                float share = 1 - (float)i / (blend + 1);
                side[loopEnd - i] += (side[loopStart - i] - side[loopEnd - i]) * share;
            }
        }
        return this;
    }

    /// <summary>Puts the sound into a room; the clip grows by its echo.</summary>
    public Clip InRoom(double decibels, double seconds, double dullness = 0.35)
    {
        Clip longer = Cut(0, Length + Samples(seconds * 0.8));
        longer.Add(new Room(seconds, dullness).Answer(longer), 0, Amplitude(decibels), Amplitude(decibels));
        return longer;
    }

    /// <summary>Repeats the sound from side to side, each time softer.</summary>
    public Clip Echo(double decibels, double seconds, int times = 3)
    {
        var longer = Cut(0, Length + Samples(seconds * times));
        for (int i = 1; i <= times; i++)
        {
            double gain = Amplitude(decibels * i), side = i % 2 == 0 ? 0.45 : 1;
            longer.Add(this, Samples(seconds * i), gain * side, gain * (1.45 - side));
        }
        return longer;
    }

    public double Peak()
    {
        var peak = 0f;
        foreach (var side in Sides)
            foreach (var value in side) peak = Math.Max(peak, Math.Abs(value));
        return peak;
    }

    public IEnumerable<float[]> Sides
    {
        get
        {
            yield return Left;
            yield return Right;
        }
    }
}
