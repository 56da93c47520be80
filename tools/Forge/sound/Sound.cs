using Quorvane.Audio;

namespace Quorvane.Forge;

/// <summary>Makes the game's sounds and music.</summary>
internal static class Sound
{
    public static void Run(string assets)
    {
        string folder = Directory.CreateDirectory(Path.Combine(assets, "Sound", "SE")).FullName;
        Effect[] effects = [.. SystemEffects.All, .. EnemyEffects.All, .. ShipEffects.All, .. ItemEffects.All];
        var missing = Enumerable.Range(0, (int)CmnSeType.kNum).Select(i => (CmnSeType)i).Except(effects.Select(e => e.Type)).ToArray();
        if (missing.Length > 0) throw new InvalidOperationException($"No sound for {string.Join(", ", missing)}.");

        Parallel.ForEach(effects, effect => WaveFile.Save(Path.Combine(folder, effect.Name + ".wav"), effect.Render()));
        File.WriteAllLines(Path.Combine(folder, "effects.tsv"), effects.OrderBy(e => e.Type).Select(e => $"{e.Name}\t{e.LoopStart}\t{e.LoopEnd}"));
    }

    public static void RunMusic(string assets) { }
}
