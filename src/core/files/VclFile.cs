using System.Security;

namespace Quorvane.Core;

/// <summary>
/// Whole files in three folders: documents, where the application keeps its own, the player's, where they look for files to
/// take along, and packaged, which came with the application.
/// Nothing here throws for what a disk can do: a failure is a result.
/// </summary>
public static partial class VclFile
{
    private const string kApplicationName = "Quorvane";
    private const string kPackagedFolder = "assets";
    private const string kPlayerFolder = "player";
    private const string kTemporaryName = "~temp";

    private static readonly string s_temporaryName = $"{kTemporaryName}-{Environment.ProcessId}";
    private static readonly Lock s_lock = new(); // each process has one temporary file in each folder

    private static string? s_documentPath;
    private static string? s_playerPath;
    private static string? s_packagedPath;

    /// <summary>Sets the folders; one that is left out gets its usual place. The player's moves along with the documents.</summary>
    public static void SetupSystem(string? documents = null, string? packaged = null)
    {
        Unlock();
        s_playerPath = documents == null ? null : Path.Combine(documents, kPlayerFolder);
        s_documentPath = Prepare(documents ?? DefaultDocumentPath());
        s_packagedPath = Path.GetFullPath(packaged ?? DefaultPackagedPath());
    }

    public static string GetDocumentPath() => s_documentPath ??= Prepare(DefaultDocumentPath());

    /// <summary>In the documents of the system's user. It needn't exist yet.</summary>
    public static string GetPlayerPath() => s_playerPath ??= DefaultPlayerPath();

    public static string GetPackagedPath() => s_packagedPath ??= DefaultPackagedPath();

    public static bool FileExistsAtPath(string path) => File.Exists(path);

    /// <summary>Makes the folder with its parents. True when it exists afterwards.</summary>
    public static bool CreateDirectory(string path) => Try(() => Directory.CreateDirectory(path));

    /// <summary>The whole file, or none when it is missing or unreadable.</summary>
    public static byte[]? ReadFile(string path) => TryRead(path, out byte[]? bytes) ? bytes : null;

    /// <summary>A file that came with the application, by its name below the packaged folder.</summary>
    public static byte[]? ReadPackagedFile(string name) =>
        IsInside(name) ? ReadFile(Path.Combine(GetPackagedPath(), name)) : null;

    public static bool PackagedFileExists(string name) => IsInside(name) && File.Exists(Path.Combine(GetPackagedPath(), name));

    /// <summary>
    /// Writes the whole file or leaves the old one as it was. The folder must exist.
    /// </summary>
    public static bool WriteFile(string path, byte[] bytes)
    {
        lock (s_lock) return !IsLockedOut && WriteTemporary(path, bytes) && ReplaceWithTemporary(path);
    }

    /// <summary>Copies over whatever stands at the destination.</summary>
    public static bool CopyFile(string source, string destination) =>
        TryRead(source, out byte[]? bytes) && WriteFile(destination, bytes!);

    /// <summary>False when there was nothing to delete, too.</summary>
    public static bool DeleteFile(string path) => !IsLockedOut && File.Exists(path) && Try(() => File.Delete(path));

    /// <summary>Deletes a file by its path below the documents folder, and none outside it.</summary>
    public static bool DeleteFileFromDocumentFile(string path) =>
        IsInside(path) && DeleteFile(Path.Combine(GetDocumentPath(), path));

    private static string DefaultDocumentPath()
    {
        const Environment.SpecialFolder kFolder = Environment.SpecialFolder.ApplicationData;
        // By default the runtime hides a folder that doesn't exist yet, as in a fresh home.
        return Path.Combine(Environment.GetFolderPath(kFolder, Environment.SpecialFolderOption.DoNotVerify), kApplicationName);
    }

    private static string DefaultPlayerPath() => Path.Combine(Environment.GetFolderPath(
        Environment.SpecialFolder.MyDocuments, Environment.SpecialFolderOption.DoNotVerify), kApplicationName);

    private static string DefaultPackagedPath() => Path.Combine(AppContext.BaseDirectory, kPackagedFolder);

    private static string Prepare(string path)
    {
        CreateDirectory(path);
        return Path.GetFullPath(path);
    }

    private static bool IsInside(string path) =>
        !Path.IsPathRooted(path) && !path.Split('/', '\\').Contains("..");

    private static string TemporaryFor(string path) =>
        Path.Combine(Path.GetDirectoryName(path) ?? "", s_temporaryName);

    private static bool WriteTemporary(string path, byte[] bytes) => Try(() =>
    {
        using var file = new FileStream(TemporaryFor(path), FileMode.Create, FileAccess.Write);
        file.Write(bytes);
        file.Flush(flushToDisk: true); // else a power cut could leave the new name on an empty file
    });

    private static bool ReplaceWithTemporary(string path)
    {
        string temporary = TemporaryFor(path);
        if (Try(() => File.Move(temporary, path, overwrite: true))) return true;
        Try(() => File.Delete(temporary));
        return false;
    }

    private static bool TryRead(string path, out byte[]? bytes)
    {
        byte[]? content = null;
        bool isRead = Try(() => content = File.ReadAllBytes(path));
        bytes = content;
        return isRead;
    }

    private static bool Try(Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or SecurityException
            or ArgumentException or NotSupportedException)
        {
            return false;
        }
    }
}
