using System.Reflection;

namespace Quorvane.Content;

/// <summary>
/// Content is written in tables, one a file. The game finds them by their type, so that a new file needs no entry
/// anywhere else.
/// </summary>
internal static class StaticTables
{
    private const BindingFlags kAnyStatic = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>The static fields of a type, in the order of their classes.</summary>
    public static T[] Find<T>() => typeof(StaticTables).Assembly.GetTypes()
        .Where(type => type.Namespace == typeof(StaticTables).Namespace)
        .OrderBy(type => type.Name, StringComparer.Ordinal)
        .SelectMany(type => type.GetFields(kAnyStatic))
        .Where(field => field.FieldType == typeof(T))
        .Select(field => (T)field.GetValue(null)!)
        .ToArray();
}
