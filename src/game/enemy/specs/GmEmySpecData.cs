using System.Runtime.CompilerServices;
using Quorvane.Content;

namespace Quorvane.Game;

/// <summary>
/// What every ordinary kind does: its functions, by <see cref="GmEnemyType"/>. They are found by name: the functions of
/// kA00 are the field kEnemyBehavior_A00 of any static class. Bosses and most of their parts have none: they run behaviour
/// classes.
/// </summary>
public static class GmEmySpecData
{
    private const string kFieldPrefix = "kEnemyBehavior_";

    private static readonly GMS_ENEMY_FUNCTIONS s_nothing = new();

    private static readonly Dictionary<GmEnemyType, GmEnemyType> s_same_as = new()
    {
        [GmEnemyType.kE07] = GmEnemyType.kE06,
    };

    public static readonly GMS_ENEMY_FUNCTIONS[] kEnemyBehaviorFunctions = Collect();

    /// <summary>Has the table built before a play needs it.</summary>
    public static void OnBoot() => RuntimeHelpers.RunClassConstructor(typeof(GmEmySpecData).TypeHandle);

    public static bool HasFunctions(GmEnemyType type) => kEnemyBehaviorFunctions[(int)type] != s_nothing;

    private static GMS_ENEMY_FUNCTIONS[] Collect()
    {
        Dictionary<string, GMS_ENEMY_FUNCTIONS> byName = StaticTables.FindNamed<GMS_ENEMY_FUNCTIONS>()
            .Where(static functions => functions.Name.StartsWith(kFieldPrefix, StringComparison.Ordinal))
            .ToDictionary(static functions => functions.Name, static functions => functions.Value);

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
