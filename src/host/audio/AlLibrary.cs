using System.Runtime.InteropServices;
using Silk.NET.Core.Contexts;
using Silk.NET.OpenAL;

namespace Quorvane.Host;

/// <summary>
/// The sound library that came with the game. By its name alone the system's own would be found first, and that may be
/// too old for what the game needs.
/// </summary>
internal static class AlLibrary
{
    private static readonly string[] s_names = ["libopenal.so", "openal.dll", "libopenal.dylib"];

    public static AL OpenSources() => Find() is { } path ? new AL(new DefaultNativeContext(path)) : AL.GetApi();

    public static ALContext OpenDevices() => Find() is { } path ? new ALContext(new DefaultNativeContext(path)) : ALContext.GetApi();

    private static string? Find()
    {
        string folders = AppContext.GetData("NATIVE_DLL_SEARCH_DIRECTORIES") as string ?? "";
        return folders.Split(Path.PathSeparator, StringSplitOptions.RemoveEmptyEntries)
            .Append(AppContext.BaseDirectory)
            .SelectMany(static folder => s_names.Select(name => Path.Combine(folder, name)))
            .FirstOrDefault(static path => File.Exists(path) && NativeLibrary.TryLoad(path, out _));
    }
}
