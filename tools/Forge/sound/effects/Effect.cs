using Quorvane.Audio;

namespace Quorvane.Forge;

/// <summary>One sound effect: how loud it is heard, in decibels against the greatest of all, and how it is made.</summary>
internal sealed record Effect(CmnSeType Type, double Level, Func<Clip> Make)
{
    private const double kLoudest = -8, kCeiling = 0.94;
    private const double kSilence = -66; // what is softer than that against the peak can't be heard at the end
    private const double kLoopBlend = 0.1; // of the loop

    private double m_loopFrom, m_loopSeconds;

    /// <summary>The file's name is that of the type, without its prefix.</summary>
    public string Name => Type.ToString()[1..];

    public int LoopStart => Clip.Samples(m_loopFrom);
    public int LoopEnd => Clip.Samples(m_loopFrom + m_loopSeconds);

    public static Effect Of(CmnSeType type, double level, params Layer[] layers) => new(type, level, () => Layer.Mix(layers));

    /// <summary>Repeats a part for ever. A tenth of it before its beginning must sound like its end already.</summary>
    public Effect Loop(double seconds, double from) => this with { m_loopFrom = from, m_loopSeconds = seconds };

    public Clip Render()
    {
        Clip clip = Make();
        clip = m_loopSeconds > 0
            ? clip.BlendLoop(LoopStart, LoopEnd, (int)((LoopEnd - LoopStart) * kLoopBlend)).Cut(0, LoopEnd)
            : clip.Trim(kSilence).FadeOut(0.004);
        return Limiter.Apply(clip.Scale(Clip.Amplitude(kLoudest + Level - Loudness.Most(clip))), kCeiling);
    }
}
