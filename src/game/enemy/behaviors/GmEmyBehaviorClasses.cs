using System.Runtime.CompilerServices;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// The behaviour classes that the enemy tables name: those of the parts of bosses. Any behaviour class of the game that
/// is made from its object alone can be named, with or without the namespaces that the tables write before it.
/// </summary>
public static class GmEmyBehaviorClasses
{
    private static readonly Dictionary<string, Type> s_classes = typeof(GmEmyBehaviorClasses).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(StgObjBehavior)) && !type.IsAbstract)
        .Where(type => type.Namespace == typeof(GmEmyBehaviorClasses).Namespace && type.GetConstructor([typeof(StgObject)]) != null)
        .ToDictionary(type => type.Name);

    /// <summary>Has the classes found before a play needs them.</summary>
    public static void OnBoot() => RuntimeHelpers.RunClassConstructor(typeof(GmEmyBehaviorClasses).TypeHandle);

    public static bool Has(string name) => Find(name) != null;

    /// <summary>None for a name that no class has; the enemy then does nothing.</summary>
    public static StgObjBehavior? Create(string name, StgObject obj) =>
        Find(name) is { } type ? (StgObjBehavior)Activator.CreateInstance(type, obj)! : null;

    private static Type? Find(string name) => s_classes.GetValueOrDefault(name[(name.LastIndexOf('.') + 1)..]);
}
