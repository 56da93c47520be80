namespace Quorvane.Audio;

/// <summary>
/// Counts the music that was started for it in bars, beats and units. The values named Safe stand still
/// from one frame start to the next, so that the game may read them while it runs.
/// </summary>
public static class Music
{
    /// <summary>Further off than this the music has jumped, and so does its time.</summary>
    private const double kJumpSeconds = 0.1;

    /// <summary>The mixer goes on in steps longer than a frame. Only this share of the difference is taken over each frame.</summary>
    private const double kCorrection = 0.05;

    private const double kSecPerFrame = 1 / 60.0;

    private static VcgMusic? s_music;
    private static VcgMusicSpec s_spec = VcgMusicSpec.Default;
    private static bool s_is_queue_paused;

    public static bool IsInitialized { get; private set; }
    public static bool IsPlaying => s_music is { IsHeard: true };
    public static bool IsPlayingSafe { get; private set; }
    public static string MusicNameSafe { get; private set; } = "";

    /// <summary>Units since bar 0.</summary>
    public static float MusicalTimeSafe { get; private set; }

    /// <summary>The unit that was reached.</summary>
    public static Timing JustSafe { get; private set; }
    public static bool IsJustChangedSafe { get; private set; }

    /// <summary>The unit that is nearest, so half a unit earlier.</summary>
    public static Timing NearSafe { get; private set; }
    public static bool IsNearChangedSafe { get; private set; }

    /// <summary>In the frame of every other beat.</summary>
    public static bool IsOddBeatSafe => IsPlayingSafe && IsNearChangedSafe && NearSafe.Unit == 0 && NearSafe.Beat % 2 != 0;

    public static double SecPerBar => s_spec.SecPerBar;
    public static double SecPerBeat => s_spec.SecPerBeat;
    public static float Tempo => s_spec.Tempo;
    public static int UnitPerBar => s_spec.UnitPerBar;

    /// <summary>What is heard of the music, without the steps of the mixer.</summary>
    internal static double Seconds { get; private set; }

    /// <summary>Whether effects that wait for the music have to wait on.</summary>
    internal static bool IsHeld => s_is_queue_paused || s_music is { IsPaused: true };

    internal static void Setup() => IsInitialized = true;

    internal static void TearDown()
    {
        Follow(null);
        Update(0);
        s_is_queue_paused = false;
        IsInitialized = false;
    }

    internal static void Follow(VcgMusic? music) => s_music = music;
    internal static bool IsFollowing(VcgMusic music) => s_music == music;
    internal static void HoldQueue(bool isHeld) => s_is_queue_paused = isHeld;

    /// <summary>Main thread, once the sounds were read back.</summary>
    internal static void Update(double elapsed)
    {
        bool wasPlaying = IsPlayingSafe;
        if (s_music is { IsStopped: true }) s_music = null;
        s_spec = s_music?.Spec ?? VcgMusicSpec.Default;
        MusicNameSafe = s_music?.GetKeyName() ?? "";
        IsPlayingSafe = IsPlaying;
        IsJustChangedSafe = IsNearChangedSafe = false;
        if (!IsPlayingSafe) return;

        if (!wasPlaying) Seconds = s_music!.Source!.HeardSeconds - elapsed;
        bool hasJumped = !AdvanceSeconds(s_music!, elapsed) || !wasPlaying;
        Timing just = GetTiming(GetUnits(Seconds));
        Timing near = GetTiming(GetUnits(WrapIntoLoop(s_music!, Seconds, Seconds + s_spec.SecPerUnit / 2)));
        IsJustChangedSafe = hasJumped || just != JustSafe;
        IsNearChangedSafe = hasJumped || near != NearSafe;
        MusicalTimeSafe = (float)GetUnits(Seconds);
        JustSafe = just;
        NearSafe = near;
    }

    /// <summary>The mixer's clock when the music will be there; none while it doesn't play.</summary>
    internal static double? GetClock(double seconds)
    {
        if (s_music is not { IsHeard: true, Pitch: > 0 } music) return null;
        (double now, double clock) = music.Source!.GetSecondsAndClock();
        return clock + GetShortWay(music, seconds - now) / music.Pitch;
    }

    /// <summary>The time at which the next unit or beat begins, and further ones later; none without music.</summary>
    internal static double? GetNextSeconds(VcgSEPlayType playType, int interval)
    {
        if (playType == VcgSEPlayType.kNormal || s_music is not { IsStopped: false, Source: { } source }) return null;
        double step = playType == VcgSEPlayType.kQuantize ? s_spec.SecPerUnit : s_spec.SecPerBeat;
        double reached = source.Seconds + kSecPerFrame; // the order is passed on at the next frame start
        double steps = Math.Floor((reached - s_spec.OffsetSeconds) / step) + 1 + Math.Max(interval, 0);
        return s_spec.OffsetSeconds + steps * step;
    }

    /// <summary>False when the music was somewhere else than expected.</summary>
    private static bool AdvanceSeconds(VcgMusic music, double elapsed)
    {
        double before = Seconds;
        double expected = before + elapsed * music.Pitch;
        double heard = music.Source!.HeardSeconds;
        double error = GetShortWay(music, heard - expected);
        if (Math.Abs(error) > kJumpSeconds)
        {
            Seconds = heard;
            return false;
        }

        Seconds = WrapIntoLoop(music, before, expected + error * kCorrection);
        return true;
    }

    /// <summary>Where one comes out who goes from one time to another. What begins behind the loop doesn't come back.</summary>
    private static double WrapIntoLoop(VcgMusic music, double from, double to)
    {
        double loopEnd = music.Clip!.LoopEnd;
        bool isWrapped = music.Source!.IsLooping && from < loopEnd && to >= loopEnd;
        return isWrapped ? to - (loopEnd - music.Clip.LoopStart) : to;
    }

    /// <summary>A difference of two times of the music, across the end of its loop when that is nearer.</summary>
    private static double GetShortWay(VcgMusic music, double difference)
    {
        if (!music.Source!.IsLooping) return difference;
        double loop = music.Clip!.LoopEnd - music.Clip.LoopStart;
        if (difference > loop / 2) return difference - loop;
        return difference < -loop / 2 ? difference + loop : difference;
    }

    private static double GetUnits(double seconds) => (seconds - s_spec.OffsetSeconds) / s_spec.SecPerUnit;

    private static Timing GetTiming(double units)
    {
        int unit = (int)Math.Floor(units);
        int bar = (int)Math.Floor((double)unit / s_spec.UnitPerBar);
        int rest = unit - bar * s_spec.UnitPerBar;
        return new Timing(bar, rest / s_spec.UnitPerBeat, rest % s_spec.UnitPerBeat);
    }
}
