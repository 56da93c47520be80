using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>All bullet scripts: every table of them in the program, wherever it stands.</summary>
public static class BulletScripts
{
    private static readonly BulletScriptTable[] s_tables = [.. StaticTables.Find<BulletScriptTable>()];

    /// <summary>By number.</summary>
    public static BLA_HEAD[] Load() => Load(s_tables);

    /// <summary>Every number must have its script, or somebody would hold fire and nobody would notice.</summary>
    internal static BLA_HEAD[] Load(IEnumerable<BulletScriptTable> tables)
    {
        var scripts = new BLA_HEAD[(int)GmBlaType.kNum];
        foreach (BulletScriptTable table in tables)
        {
            foreach ((GmBlaType name, Action<BulletScript> write) in table)
            {
                if (scripts[(int)name] != null) throw new FormatException($"{name} is written twice.");
                scripts[(int)name] = Make(name, write);
            }
        }
        int gap = Array.IndexOf(scripts, null);
        return gap < 0 ? scripts : throw new FormatException($"Nobody has written {(GmBlaType)gap}.");
    }

    private static BLA_HEAD Make(GmBlaType name, Action<BulletScript> write)
    {
        try
        {
            return BulletScript.Make(write);
        }
        catch (FormatException error)
        {
            throw new FormatException($"{write.Method.DeclaringType?.DeclaringType?.Name}, {name}: {error.Message}", error);
        }
    }
}
