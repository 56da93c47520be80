using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>The maps from which stages lay out their ground, by name.</summary>
public static class LevelMaps
{
    private static readonly Dictionary<string, SMP_HEAD> s_maps = StaticTables
        .FindFields<LevelMapAttribute, SMP_HEAD>()
        .ToDictionary(static map => LevelScripts.kRootDir + map.Attribute.Name, static map => map.Value);

    public static SMP_HEAD? Find(string name) => s_maps.GetValueOrDefault(name);

    /// <summary>In the usual letters: + for a frame, # for a block, c for a crate.</summary>
    public static SMP_HEAD Draw(params string[] lines) => Draw(ToUsualChip, lines);

    /// <summary>
    /// A map as it would be seen from above: the ship flies in at its lowest line. Each letter stands for a chip, spaces
    /// for none.
    /// </summary>
    public static SMP_HEAD Draw(Func<char, GmMapChipType> chips, params string[] lines)
    {
        int cols = lines.Max(static line => line.Length);
        return new SMP_HEAD
        {
            cols = cols,
            rows = lines.Length,
            chip_types =
            [
                .. lines.Reverse().SelectMany(line => line.PadRight(cols))
                    .Select(letter => letter == ' ' ? (ushort)GmMapChipType.kDispNone : (ushort)chips(letter)),
            ],
        };
    }

    private static GmMapChipType ToUsualChip(char letter) => letter switch
    {
        '+' => GmMapChipType.kDispLineRect_FG,
        '#' => GmMapChipType.kDispFillAndLineRect_FG,
        'c' => GmMapChipType.kDispFillAndCrossLineRect_FG | (GmMapChipType)((int)GmMapChipType.kEnemyOC00 << 8),
        _ => GmMapChipType.kDispNone,
    };
}
