namespace Quorvane.Core;

// Two programs that keep their progress in one folder would overwrite each other's, so the first one has it to itself.
public static partial class VclFile
{
    private const string kLockName = "in-use.lock";

    // How the systems say that another process holds a file.
    private const int kWindowsSharingViolation = unchecked((int)0x80070020);
    private const int kLinuxWouldBlock = 11;
    private const int kMacWouldBlock = 35;

    private static FileStream? s_documentsLock; // the system lets go of it however the process ends

    /// <summary>Another process holds the documents: whatever would write or delete a file here fails.</summary>
    public static bool IsLockedOut { get; private set; }

    /// <summary>Takes the documents for this process as long as it lives. False when another one has them.</summary>
    public static bool LockDocuments()
    {
        Unlock();
        Try(() => s_documentsLock = OpenLock());
        if (!IsLockedOut) DeleteLeftovers();
        return !IsLockedOut;
    }

    /// <summary>Whether anything was ever kept in the documents.</summary>
    public static bool HasDocuments()
    {
        bool isFound = false;
        Try(() => isFound = Directory.EnumerateFileSystemEntries(GetDocumentPath())
            .Any(static path => Path.GetFileName(path) != kLockName));
        return isFound;
    }

    private static FileStream? OpenLock()
    {
        try
        {
            string path = Path.Combine(GetDocumentPath(), kLockName);
            return new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException e) when (e.HResult == HeldByAnother)
        {
            IsLockedOut = true;
            return null;
        }
    }

    private static int HeldByAnother => OperatingSystem.IsWindows() ? kWindowsSharingViolation
        : OperatingSystem.IsMacOS() ? kMacWouldBlock
        : kLinuxWouldBlock;

    private static void Unlock()
    {
        s_documentsLock?.Dispose();
        s_documentsLock = null;
        IsLockedOut = false;
    }

    /// <summary>Processes that were killed while they wrote left their temporary files.</summary>
    private static void DeleteLeftovers()
    {
        foreach (string folder in (string[])[GetDocumentPath(), GetPlayerPath()])
        {
            if (!Directory.Exists(folder)) continue;
            Try(() =>
            {
                foreach (string file in Directory.GetFiles(folder, kTemporaryName + "*", SearchOption.AllDirectories)) File.Delete(file);
            });
        }
    }
}
