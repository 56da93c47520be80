using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>All bullet scripts: every table of them in this namespace, wherever it stands.</summary>
public static class BulletScripts
{
    private static readonly BulletScriptTable[] s_tables = [.. StaticTables.Find<BulletScriptTable>()];

    /// <summary>By number; none where nothing is written yet.</summary>
    public static BLA_HEAD?[] Load()
    {
        var scripts = new BLA_HEAD?[(int)GmBlaType.kNum];
        foreach (BulletScriptTable table in s_tables)
        {
            foreach ((GmBlaType name, Action<BulletScript> write) in table) scripts[(int)name] = Make(name, write);
        }
        return scripts;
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
