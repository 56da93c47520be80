namespace Quorvane.Content;

/// <summary>The method writes the level script of this name, which counts from the folder of all level scripts.</summary>
[AttributeUsage(AttributeTargets.Method)]
internal sealed class LevelScriptAttribute(string name) : Attribute
{
    public string Name => name;
}
