/*
 * Finds the root of the repository once, by climbing from the folder of the running tests to the
 * nearest one that holds Quorvane.slnx.
 */
namespace Quorvane.Tests.House;

internal static class Repository
{
    public static string Folder { get; } = Find();

    private static string Find()
    {
        string? folder = AppContext.BaseDirectory;
        while (folder != null && !File.Exists(Path.Combine(folder, "Quorvane.slnx"))) folder = Path.GetDirectoryName(folder);
        return folder ?? throw new DirectoryNotFoundException("The tests run outside the repository.");
    }
}
