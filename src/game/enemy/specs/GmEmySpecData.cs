using System.Reflection;
using System.Runtime.CompilerServices;

namespace Quorvane.Game;

/// <summary>
/// What every ordinary kind does: its functions, by <see cref="GmEnemyType"/>. They are found by name: the functions of
/// kA00 are the field kEnemyBehavior_A00 of any class whose name begins with GmEmySpec. Bosses and most of their parts
/// have none: they run behaviour classes.
/// </summary>
public static class GmEmySpecData
{
    private const string kFieldPrefix = "kEnemyBehavior_";

    private static readonly GMS_ENEMY_FUNCTIONS s_nothing = new();

    private static readonly Dictionary<GmEnemyType, GmEnemyType> s_same_as = new()
    {
        [GmEnemyType.kOG03] = GmEnemyType.kOG00,
        [GmEnemyType.kOI03] = GmEnemyType.kOI01,
        [GmEnemyType.kOI04] = GmEnemyType.kOI01,
        [GmEnemyType.kOK03] = GmEnemyType.kOF00,
        [GmEnemyType.kE07] = GmEnemyType.kE06,
    };

    public static readonly GMS_ENEMY_FUNCTIONS[] kEnemyBehaviorFunctions = Collect();

    /// <summary>Has the table built before a play needs it.</summary>
    public static void OnBoot() => RuntimeHelpers.RunClassConstructor(typeof(GmEmySpecData).TypeHandle);

    public static bool HasFunctions(GmEnemyType type) => kEnemyBehaviorFunctions[(int)type] != s_nothing;

    private static GMS_ENEMY_FUNCTIONS[] Collect()
    {
        Dictionary<string, GMS_ENEMY_FUNCTIONS> byName = typeof(GmEmySpecData).Assembly.GetTypes()
            .Where(type => type.Name.StartsWith("GmEmySpec", StringComparison.Ordinal))
            .SelectMany(type => type.GetFields(BindingFlags.Static | BindingFlags.Public))
            .Where(field => field.FieldType == typeof(GMS_ENEMY_FUNCTIONS))
            .ToDictionary(field => field.Name, field => (GMS_ENEMY_FUNCTIONS)field.GetValue(null)!);

        var functions = new GMS_ENEMY_FUNCTIONS[(int)GmEnemyType.kNum];
        for (GmEnemyType type = 0; type < GmEnemyType.kNum; type++)
        {
            string name = s_same_as.GetValueOrDefault(type, type).ToString();
            string kind = name[(name.IndexOf('k') + 1)..]; // retired kinds have more than the k before it
            functions[(int)type] = byName.GetValueOrDefault(kFieldPrefix + kind, s_nothing);
        }
        return functions;
    }
}
