/*
 * Two separate entry points write audio below the given assets folder. Run gathers the effects of
 * four tables, stops before any rendering if a type has none, then writes one WAV file each and a
 * table of their loop points. RunMusic builds, mixes and saves each chosen piece, with a spec file
 * beside it that holds tempo and loop.
 */
using Quorvane.Audio;

namespace Quorvane.Forge;

/// <summary>Makes the game's sounds and music.</summary>
internal static class Sound
{
    private const int kPiecesAtOnce = 4; // each takes up to a gigabyte of memory

    public static void Run(string assets)
    {
        string folder = Directory.CreateDirectory(Path.Combine(assets, "Sound", "SE")).FullName;
        Effect[] effects = [.. SystemEffects.All, .. EnemyEffects.All, .. ShipEffects.All, .. ItemEffects.All];
        // The check relies on the enum running from 0 up to kNum, so a new type without an effect
        // stops the run here.
        var missing = Enumerable.Range(0, (int)CmnSeType.kNum).Select(i => (CmnSeType)i).Except(effects.Select(e => e.Type)).ToArray();
        if (missing.Length > 0) throw new InvalidOperationException($"No sound for {string.Join(", ", missing)}.");

        Parallel.ForEach(effects, effect => WaveFile.Save(Path.Combine(folder, effect.Name + ".wav"), effect.Render()));
        // An effect without a loop gets the same number in both columns.
        File.WriteAllLines(Path.Combine(folder, "effects.tsv"), effects.OrderBy(e => e.Type).Select(e => $"{e.Name}\t{e.LoopStart}\t{e.LoopEnd}"));
    }

    /// <summary>Makes all music, or only the pieces with these keys.</summary>
    public static void RunMusic(string assets, params string[] keys)
    {
        string folder = Directory.CreateDirectory(Path.Combine(assets, "Sound", "BGM")).FullName;
        var wanted = Repertoire.All.Where(piece => keys.Length == 0 || keys.Contains(piece.Key));
        Parallel.ForEach(wanted, new ParallelOptions { MaxDegreeOfParallelism = kPiecesAtOnce }, piece =>
        {
            Score score = piece.Value();
            OggFile.Save(Path.Combine(folder, score.Key + ".ogg"), Mixer.Mix(score));
            File.WriteAllLines(Path.Combine(folder, score.Key + ".spec"),
            [
                $"tempo={score.Tempo}", "beats_per_bar=4", "units_per_beat=4", "offset_samples=0",
                $"loop_start={score.SampleAt(score.LoopStart * Score.kUnitsPerBar)}", $"loop_end={score.SampleAt(score.BarNum * Score.kUnitsPerBar)}",
            ]);
        });
    }
}
