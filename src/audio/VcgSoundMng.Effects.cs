using Quorvane.Host;

namespace Quorvane.Audio;

// Each effect has a channel of its own. Effects that may overlap themselves play on free channels instead.
public static partial class VcgSoundMng
{
    private const int kFreeChannelNum = 24;
    private const int kOwnedSoundNum = 32;

    private struct FreeChannel
    {
        public VcgSound Sound;
        public VcgSound? Effect; // whose clip it plays
        public int Order;
    }

    private static readonly VcgSound s_silence = new();
    private static readonly List<VcgSound> s_fixed = [];
    private static readonly List<AudioClip> s_clips = [];
    private static readonly FreeChannel[] s_free = new FreeChannel[kFreeChannelNum];
    private static readonly VcgSound[] s_owned = new VcgSound[kOwnedSoundNum];
    private static readonly bool[] s_is_taken = new bool[kOwnedSoundNum];
    private static int s_order;

    /// <summary>The volume of effects that start from now on.</summary>
    internal static float StartVolSe { get; set; } = 1;

    /// <summary>Takes back a sound that a caller owned.</summary>
    public static void ReleaseSeSound(VcgSound? sound)
    {
        int index = Array.IndexOf(s_owned, sound);
        if (sound == null || index < 0) return;
        sound.Stop();
        s_is_taken[index] = false;
    }

    /// <summary>Pauses what sounds or was just asked to. Effects asked for afterwards are heard.</summary>
    public static void PauseSeAll()
    {
        foreach (VcgSound sound in s_fixed) sound.PauseWithAll();
        foreach (VcgSound sound in s_owned) sound?.PauseWithAll();
        foreach (ref FreeChannel channel in s_free.AsSpan()) channel.Sound?.PauseWithAll();
    }

    /// <summary>Resumes what <see cref="PauseSeAll"/> paused, and nothing that was paused singly.</summary>
    public static void ResumeSeAll()
    {
        foreach (VcgSound sound in s_fixed) sound.ResumeWithAll();
        foreach (VcgSound sound in s_owned) sound?.ResumeWithAll();
        foreach (ref FreeChannel channel in s_free.AsSpan()) channel.Sound?.ResumeWithAll();
    }

    /// <summary>Stops all effects but those on sounds that callers own.</summary>
    public static void StopAllChannel()
    {
        foreach (VcgSound sound in s_fixed) sound.Stop();
        foreach (ref FreeChannel channel in s_free.AsSpan()) channel.Sound?.Stop();
    }

    public static void StopAllSe()
    {
        StopAllChannel();
        foreach (VcgSound sound in s_owned) sound?.Stop();
    }

    public static void ResumeQuantizedSeProc() => Music.HoldQueue(false);

    /// <summary>Gives an effect its clip and its own channel. False, and a silent sound, when the file can't be played.</summary>
    internal static bool LoadEffect(VcgSound effect, string path, int loopStart, int loopEnd)
    {
        if (s_device == null) return true;
        try
        {
            AudioClip clip = AudioClip.Load(s_device, path, loopStart, loopEnd, CancellationToken.None);
            lock (s_clips) // effects are read side by side
            {
                s_clips.Add(clip);
                effect.Stop(); // whatever was asked of it while there was no sound
                effect.Open(s_device.CreateSource(), clip, loopEnd > 0);
                s_fixed.Add(effect);
            }
            return true;
        }
        catch (Exception e) when (e is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    /// <summary>Equal starts of one frame are one, as loud as the loudest.</summary>
    internal static void PlayOnOwnChannel(VcgSound effect, float vol, float pitch)
    {
        if (effect.IsStartingLike(pitch, double.NaN)) effect.RaiseVol(vol);
        else effect.Play(vol, pitch, double.NaN);
    }

    /// <summary>Plays beside what already sounds of the effect, up to <paramref name="voices"/> at a time.</summary>
    internal static void PlayOnFreeChannel(VcgSound effect, int voices, float vol, float pitch, double musicSeconds)
    {
        if (effect.Clip == null) return; // a silent effect takes no channel from others
        foreach (ref FreeChannel channel in s_free.AsSpan())
        {
            if (channel.Effect != effect || !channel.Sound.IsStartingLike(pitch, musicSeconds)) continue;
            channel.Sound.RaiseVol(vol);
            return;
        }

        ref FreeChannel free = ref s_free[ChooseFreeChannel(effect, voices)];
        free.Effect = effect;
        free.Order = ++s_order;
        free.Sound.Stop();
        free.Sound.UseClipOf(effect);
        free.Sound.Play(vol, pitch, musicSeconds);
    }

    internal static void StopOnFreeChannels(VcgSound effect)
    {
        foreach (ref FreeChannel channel in s_free.AsSpan())
            if (channel.Effect == effect) channel.Sound.Stop();
    }

    internal static int CountPlayingSe()
    {
        int count = 0;
        foreach (VcgSound sound in s_fixed) count += sound.IsAlive ? 1 : 0;
        foreach (ref FreeChannel channel in s_free.AsSpan()) count += channel.Sound is { IsAlive: true } ? 1 : 0;
        return count;
    }

    internal static VcgSound TakeOwnedSound(VcgSound? effect)
    {
        int index = Array.IndexOf(s_is_taken, false);
        if (effect?.Clip == null || index < 0) return s_silence;
        s_is_taken[index] = true;
        s_owned[index].UseClipOf(effect);
        return s_owned[index];
    }

    /// <summary>The effect's oldest channel when it has all its voices, else a silent one, else the oldest of all.</summary>
    private static int ChooseFreeChannel(VcgSound effect, int voices)
    {
        int silent = -1, oldest = 0, oldestOfEffect = -1, count = 0;
        for (int i = 0; i < s_free.Length; i++)
        {
            if (s_free[i].Sound.IsStopped)
            {
                silent = i;
                continue;
            }
            if (GetAge(i) > GetAge(oldest)) oldest = i;
            if (s_free[i].Effect != effect) continue;
            count++;
            if (oldestOfEffect < 0 || GetAge(i) > GetAge(oldestOfEffect)) oldestOfEffect = i;
        }
        if (count >= voices) return oldestOfEffect;
        return silent >= 0 ? silent : oldest;
    }

    /// <summary>Paused ones count as oldest: nobody misses them before the game goes on.</summary>
    private static int GetAge(int index) =>
        s_free[index].Sound.IsPaused ? int.MaxValue : s_order - s_free[index].Order;

    private static void SetupChannels()
    {
        for (int i = 0; i < s_free.Length; i++) s_free[i] = new FreeChannel { Sound = MakeSound() };
        for (int i = 0; i < s_owned.Length; i++) s_owned[i] = MakeSound();
    }

    private static VcgSound MakeSound()
    {
        var sound = new VcgSound();
        sound.Open(s_device?.CreateSource(), null, false);
        return sound;
    }

    private static void TearDownChannels()
    {
        foreach (VcgSound sound in s_fixed) sound.Close();
        foreach (VcgSound sound in s_owned) sound?.Close();
        foreach (ref FreeChannel channel in s_free.AsSpan()) channel.Sound?.Close();
        foreach (AudioClip clip in s_clips) clip.Dispose();
        s_fixed.Clear();
        s_clips.Clear();
        Array.Clear(s_is_taken);
        StartVolSe = 1;
    }

    private static void ApplyChannels()
    {
        foreach (VcgSound sound in s_fixed) sound.Apply(s_master_vol_se);
        foreach (VcgSound sound in s_owned) sound.Apply(s_master_vol_se);
        foreach (ref FreeChannel channel in s_free.AsSpan()) channel.Sound.Apply(s_master_vol_se);
    }
}
