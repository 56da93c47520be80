namespace Quorvane.Content;

/// <summary>The field holds the map of this name. Scripts find it in their own folder.</summary>
[AttributeUsage(AttributeTargets.Field)]
internal sealed class LevelMapAttribute(string name) : Attribute
{
    public string Name => name;
}
