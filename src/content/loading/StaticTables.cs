using System.Reflection;

namespace Quorvane.Content;

/// <summary>
/// Content stands in static classes, one a file. The game finds it there by its type or its attribute, so that a new file
/// needs no entry anywhere else.
/// </summary>
internal static class StaticTables
{
    private const BindingFlags kAnyStatic = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    private static readonly Type[] s_classes = [.. typeof(StaticTables).Assembly.GetTypes()
        .Where(static type => type is { IsAbstract: true, IsSealed: true })
        .OrderBy(static type => type.Name, StringComparer.Ordinal)];

    /// <summary>The static fields of a type, in the order of their classes.</summary>
    public static IEnumerable<T> Find<T>() => Fields.Where(static field => field.FieldType == typeof(T)).Select(Read<T>);

    /// <summary>The same with the names of the fields.</summary>
    public static IEnumerable<(string Name, T Value)> FindNamed<T>() =>
        Fields.Where(static field => field.FieldType == typeof(T)).Select(static field => (field.Name, Read<T>(field)));

    /// <summary>The static fields with an attribute.</summary>
    public static IEnumerable<(TAttribute Attribute, T Value)> FindFields<TAttribute, T>() where TAttribute : Attribute =>
        from field in Fields
        where field.FieldType == typeof(T)
        let attribute = field.GetCustomAttribute<TAttribute>()
        where attribute != null
        select (attribute, Read<T>(field));

    /// <summary>The static methods with an attribute.</summary>
    public static IEnumerable<(TAttribute Attribute, T Method)> FindMethods<TAttribute, T>()
        where TAttribute : Attribute where T : Delegate =>
        from type in s_classes
        from method in type.GetMethods(kAnyStatic)
        let attribute = method.GetCustomAttribute<TAttribute>()
        where attribute != null
        select (attribute, method.CreateDelegate<T>());

    private static IEnumerable<FieldInfo> Fields => s_classes.SelectMany(static type => type.GetFields(kAnyStatic));

    private static T Read<T>(FieldInfo field) => (T)field.GetValue(null)!;
}
