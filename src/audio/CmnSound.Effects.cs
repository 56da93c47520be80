/*
 * Plays the sound effects by their type, with one table each for the sounds, their voices, their
 * thinning and their transposition, all indexed by CmnSeType. LoadSe reads the sounds from the
 * package. Requests that sound at once end in Play, which applies the thinning and chooses the
 * channel; those that wait for the music go straight to VcgSoundMng, without thinning.
 * UpdateTransposeTimer must be given the elapsed frames so that rising effects fall back to their
 * own pitch.
 */
namespace Quorvane.Audio;

public static partial class CmnSound
{
    private const int kEffectNum = (int)CmnSeType.kNum;
    private const int kTransposeMax = 12;
    private const float kTransposeFrames = 60;

    /// <summary>
    /// Handed out for types outside the table, so that callers of GetSound needn't check for null.
    /// </summary>
    private static readonly VcgSound s_silence = new();
    private static readonly VcgSound[] s_effects = MakeEffects();
    private static readonly byte[] s_voices = MakeVoices();
    /// <summary>
    /// Null for effects whose requests are all let through.
    /// </summary>
    private static readonly SeThinning?[] s_thinnings = MakeThinnings();
    /// <summary>
    /// The semitones that the next rising play of each effect takes, 0 to kTransposeMax.
    /// </summary>
    private static readonly int[] s_transpose = new int[kEffectNum];
    /// <summary>
    /// Frames left until the step returns to 0; it only runs while the step is above 0.
    /// </summary>
    private static readonly float[] s_transpose_timer = new float[kEffectNum];

    /// <summary>Reads all effects. Those that are missing stay silent.</summary>
    public static void LoadSe()
    {
        string folder = Path.Combine(VclFile.GetPackagedPath(), "Sound", "SE");
        // Read in full before the parallel loop, whose threads then only look things up in it.
        Dictionary<string, (int Start, int End)> loops = ReadLoops(Path.Combine(folder, "effects.tsv"));
        int missing = 0;
        Parallel.ForEach(s_effects, effect =>
        {
            // An effect without a line gets 0 for both ends, which means no loop.
            loops.TryGetValue(effect.GetKeyName(), out (int Start, int End) loop);
            string path = Path.Combine(folder, effect.GetKeyName() + ".wav");
            // Several threads count here, so a plain increment could lose some. A missing effect
            // doesn't stop the others.
            if (!VcgSoundMng.LoadEffect(effect, path, loop.Start, loop.End)) Interlocked.Increment(ref missing);
        });
        if (missing > 0) Console.Error.WriteLine($"{missing} of {kEffectNum} sound effects can't be played from {folder}.");
    }

    public static void PlaySe(CmnSeType type) => PlaySe(type, 1);

    public static void PlaySe(CmnSeType type, float vol) => Play(type, vol, 1);

    /// <summary>Waits for the music's next unit or beat, and <paramref name="interval"/> further ones.</summary>
    public static void PlaySe(CmnSeType type, VcgSEPlayType playType, int interval)
    {
        // There is no time to wait for when the play type is kNormal or no music plays; the effect
        // then sounds at once. With interval 0 it comes on the next beat, with 2 two beats after
        // that.
        if (Music.GetNextSeconds(playType, interval) is not { } seconds) PlaySe(type);
        else if (CanPlay(type))
            VcgSoundMng.PlayOnFreeChannel(GetSound(type), s_voices[(int)type], VcgSoundMng.StartVolSe, 1, seconds);
    }

    /// <summary>Plays only while fewer than <paramref name="limit"/> effects sound.</summary>
    public static void PlaySeWithLimit(CmnSeType type, int limit)
    {
        if (VcgSoundMng.CountPlayingSe() < limit) PlaySe(type);
    }

    /// <summary>
    /// Raises the effect by semitones. A negative number takes the effect's own step, which rises with each play
    /// until none came for <paramref name="timerMax"/> frames (below 0: for a second).
    /// </summary>
    public static void PlayTransposeSe(CmnSeType type, int transpose, int timerMax = -1)
    {
        // Must come before TakeTranspose, which would index its tables with an invalid type, and
        // raise the step of an effect that isn't heard.
        if (!CanPlay(type)) return;
        // Repeated plays with -1 are raised by 0, 1, 2 and so on up to 12 semitones, where they
        // stay.
        Play(type, 1, VcgSoundMisc.GetPitch(transpose < 0 ? TakeTranspose((int)type, timerMax) : transpose));
    }

    public static void UpdateTransposeTimer(float elapsed)
    {
        if (elapsed <= 0) return;
        // The timer is only touched while a step is above 0. Once it has run out, the next play
        // starts at 0 again.
        for (int i = 0; i < s_transpose.Length; i++)
            if (s_transpose[i] > 0 && (s_transpose_timer[i] -= elapsed) <= 0) s_transpose[i] = 0;
    }

    /// <summary>
    /// The timers can keep their old values, because TakeTranspose sets them anew before they count
    /// again.
    /// </summary>
    public static void ResetTranspose() => Array.Clear(s_transpose);

    /// <summary>Stops the effect wherever it sounds or waits.</summary>
    public static void StopSe(CmnSeType type)
    {
        // An effect may sound in both places: Play uses its own channel when it has one voice,
        // while requests timed to the music take a free channel.
        VcgSound effect = GetSound(type);
        effect.Stop();
        VcgSoundMng.StopOnFreeChannels(effect);
    }

    /// <summary>The effect's own sound, which loops and counted requests use.</summary>
    public static VcgSound GetSound(CmnSeType type) => IsEffect(type) ? s_effects[(int)type] : s_silence;

    private static void Play(CmnSeType type, float vol, float pitch)
    {
        if (!CanPlay(type)) return;
        if (s_thinnings[(int)type] is { } thinning)
        {
            // Null means that this request is left out. Otherwise the result is a factor,
            // multiplied so that a transposition is kept.
            if (thinning.TakePitch(VcgSoundMng.FrameCount) is not { } step) return;
            pitch *= step;
        }
        VcgSound effect = s_effects[(int)type];
        int voices = s_voices[(int)type];
        // Clamped before the scene's share is applied, so a caller can't exceed the scene's
        // volume.
        vol = VclMath.Clamp(vol, 0f, 1f) * VcgSoundMng.StartVolSe;
        // Effects with several voices may overlap themselves; one with a single voice has its own
        // channel and starts again there.
        if (voices > 1) VcgSoundMng.PlayOnFreeChannel(effect, voices, vol, pitch, double.NaN);
        else VcgSoundMng.PlayOnOwnChannel(effect, vol, pitch);
    }

    /// <summary>
    /// The unsigned cast makes negative numbers fail the same comparison as those from kNum on.
    /// </summary>
    private static bool IsEffect(CmnSeType type) => (uint)type < kEffectNum;
    private static bool CanPlay(CmnSeType type) => EnableSe && IsEffect(type);

    private static int TakeTranspose(int index, int timerMax)
    {
        // The step is read before it is raised, so the first play of a series keeps the effect's
        // own pitch.
        int transpose = s_transpose[index];
        s_transpose[index] = Math.Min(transpose + 1, kTransposeMax);
        // Every play starts the wait afresh, so a series goes on as long as its plays come close
        // enough.
        s_transpose_timer[index] = timerMax < 0 ? kTransposeFrames : timerMax;
        return transpose;
    }

    private static VcgSound[] MakeEffects()
    {
        var effects = new VcgSound[kEffectNum];
        // The name without its leading k is also the file name and the key in the loop table:
        // kBombAppear reads BombAppear.wav. Renaming a member means renaming both.
        for (int i = 0; i < effects.Length; i++) effects[i] = new VcgSound(((CmnSeType)i).ToString()[1..]);
        return effects;
    }

    /// <summary>How often an effect may sound beside itself. Those that aren't named start again instead.</summary>
    private static byte[] MakeVoices()
    {
        var voices = new byte[kEffectNum];
        // One voice is the rule; the calls below raise it for the effects they name.
        Array.Fill(voices, (byte)1);
        Allow(2, CmnSeType.kEnemyDestroyedH, CmnSeType.kEnemyDestroyedL, CmnSeType.kBombCarrierAppear,
            CmnSeType.kPlyBlade, CmnSeType.kPlyShotHit, CmnSeType.kPlyShotHitHyper, CmnSeType.kPlyDecoyEnd,
            CmnSeType.kItemScore, CmnSeType.kEnemyBeamEnd, CmnSeType.kEnemyFireSpecial,
            CmnSeType.kEnemyFireSpecialLight, CmnSeType.kEnemyAppear, CmnSeType.kEnemyAppear2,
            CmnSeType.kEnemyAppear2_2, CmnSeType.kEnemyChargeEnd);
        Allow(3, CmnSeType.kHudResult, CmnSeType.kEnemyDestroyedM2, CmnSeType.kPlyShotFire, CmnSeType.kPlyMissileFire,
            CmnSeType.kPlyMissileHit, CmnSeType.kPlyHomingLaserHit, CmnSeType.kEnemyLaser2, CmnSeType.kEnemyImpact);
        Allow(4, CmnSeType.kEnemyDestroyedS1, CmnSeType.kEnemyDestroyedS2, CmnSeType.kEnemyDestroyedM1,
            CmnSeType.kEnemyExplosionS, CmnSeType.kBombAppear, CmnSeType.kEnemyLaser);
        return voices;

        void Allow(byte number, params ReadOnlySpan<CmnSeType> types)
        {
            foreach (CmnSeType type in types) voices[(int)type] = number;
        }
    }

    /// <summary>Effects of noise swing around their pitch; those with a tone go through tones that all music has.</summary>
    private static SeThinning?[] MakeThinnings()
    {
        float[] swing = [1, 1.09f, 0.94f, 1.04f, 0.89f];
        // The effect's own tone, the one two semitones above and the one five below.
        float[] tones = [1, VcgSoundMisc.GetPitch(2), VcgSoundMisc.GetPitch(-5)];
        var thinnings = new SeThinning?[kEffectNum];
        thinnings[(int)CmnSeType.kPlyShotFire] = new SeThinning(4, swing);
        thinnings[(int)CmnSeType.kPlyShotHit] = new SeThinning(3, swing);
        thinnings[(int)CmnSeType.kPlyShotHitHyper] = new SeThinning(3, swing);
        thinnings[(int)CmnSeType.kPlyHomingLaserHit] = new SeThinning(5, swing);
        thinnings[(int)CmnSeType.kEnemyDestroyedS1] = new SeThinning(4, swing);
        thinnings[(int)CmnSeType.kItemScore] = new SeThinning(3, tones);
        thinnings[(int)CmnSeType.kSysCountUp] = new SeThinning(4, tones);
        return thinnings;
    }

    /// <summary>Reads lines of name, first sample of the loop and the one after its last. Effects without a loop have 0 or no line.</summary>
    private static Dictionary<string, (int Start, int End)> ReadLoops(string path)
    {
        var loops = new Dictionary<string, (int Start, int End)>();
        // Without the table the effects still load, only none of them loops.
        if (!File.Exists(path)) return loops;
        foreach (string line in File.ReadLines(path))
        {
            string[] parts = line.Split('\t');
            // Lines with too few columns or without numbers, such as a heading, are passed over.
            // Start 1000 and end 5000 make a loop of 4000 samples; negative values become 0.
            if (parts.Length >= 3 && int.TryParse(parts[1], out int start) && int.TryParse(parts[2], out int end))
                loops[parts[0]] = (Math.Max(start, 0), Math.Max(end, 0));
        }
        return loops;
    }
}
