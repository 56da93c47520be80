using System.Collections.Concurrent;
using Quorvane.Host;

namespace Quorvane.Framework;

/// <summary>
/// Decodes pictures on all processors while the program still does other things. Decoding them one by one, when their
/// textures are made, is most of the time from the start to the first picture.
/// </summary>
public static class VcgImageAhead
{
    private static readonly ConcurrentDictionary<string, Task<HostImage?>> s_images = new();

    /// <summary>Names as <see cref="VcgTexture.TextureFromFile"/> takes them. Each is kept until it is loaded once.</summary>
    public static void Begin(IEnumerable<string> names)
    {
        foreach (string name in names) _ = Begin(name);
    }

    /// <summary>The decoding under way, or a new one.</summary>
    internal static Task Begin(string name) =>
        s_images.GetOrAdd(name, static file => Task.Run(() => VcgTexture.DecodeFile(file)));

    /// <summary>False when nobody asked for the picture ahead.</summary>
    internal static bool Take(string name, out HostImage? image)
    {
        bool isFound = s_images.TryRemove(name, out Task<HostImage?>? decoding);
        image = decoding?.Result;
        return isFound;
    }
}
