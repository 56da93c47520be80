/*
 * Walks up from the current directory, then from the program's own, to the first folder with the
 * solution file, and returns the full path of its assets folder, which is made if missing.
 */
namespace Quorvane.Forge;

/// <summary>Finds the repository's "assets" folder, from wherever the tool is started.</summary>
internal static class AssetFolder
{
    private const string kRootMark = "Quorvane.slnx";

    public static string Find()
    {
        foreach (string start in new[] { Directory.GetCurrentDirectory(), AppContext.BaseDirectory })
            for (var folder = new DirectoryInfo(start); folder != null; folder = folder.Parent)
                if (File.Exists(Path.Combine(folder.FullName, kRootMark)))
                    return Directory.CreateDirectory(Path.Combine(folder.FullName, "assets")).FullName;
        throw new DirectoryNotFoundException($"No folder above this one holds {kRootMark}.");
    }
}
