namespace Quorvane.Core;

// Files too dear to lose keep their older selves beside them: "name.1" is the last one, "name.2" the one before.
public static partial class VclFile
{
    /// <summary>
    /// Reads the file, or else the newest backup, that <paramref name="isValid"/> accepts. The result tells what was
    /// wrong with the file itself, and <see cref="VclFileResult.kReadError"/> also that a backup could not be read.
    /// </summary>
    public static VclFileResult ReadWithBackups(string path, int count, Func<byte[], bool> isValid, out byte[]? bytes)
    {
        VclFileResult result = ReadValid(path, isValid, out bytes);
        if (bytes != null) return result;

        for (int number = 1; number <= count; number++)
        {
            result |= ReadValid(BackupPath(path, number), isValid, out bytes) & VclFileResult.kReadError;
            if (bytes != null) return result | VclFileResult.kFromBackup;
        }
        return result | VclFileResult.kNoData;
    }

    /// <summary>
    /// Replaces the file and keeps the old one as its first backup. At every moment the file or that backup is whole,
    /// and a damaged file never pushes out a good backup.
    /// </summary>
    public static VclFileResult WriteWithBackups(string path, byte[] bytes, int count, Func<byte[], bool> isValid)
    {
        lock (s_lock)
        {
            if (IsLockedOut) return VclFileResult.kWriteError;
            VclFileResult result = BackUp(path, count, isValid);
            bool isWritten = WriteTemporary(path, bytes) && ReplaceWithTemporary(path);
            return isWritten ? result : result | VclFileResult.kWriteError;
        }
    }

    private static VclFileResult BackUp(string path, int count, Func<byte[], bool> isValid)
    {
        if (count <= 0) return VclFileResult.kNone;
        VclFileResult found = ReadValid(path, isValid, out byte[]? present);
        if (present == null)
            return found == VclFileResult.kReadError ? VclFileResult.kBackupError : VclFileResult.kNone;

        bool isKept = true;
        for (int number = count; number > 1; number--)
            isKept &= MoveIfPresent(BackupPath(path, number - 1), BackupPath(path, number));
        string newest = BackupPath(path, 1);
        isKept &= WriteTemporary(newest, present) && ReplaceWithTemporary(newest);
        return isKept ? VclFileResult.kNone : VclFileResult.kBackupError;
    }

    private static VclFileResult ReadValid(string path, Func<byte[], bool> isValid, out byte[]? bytes)
    {
        bytes = null;
        if (!File.Exists(path)) return VclFileResult.kNotFound;
        if (!TryRead(path, out byte[]? content)) return VclFileResult.kReadError;
        if (!isValid(content!)) return VclFileResult.kInvalid;
        bytes = content;
        return VclFileResult.kNone;
    }

    private static bool MoveIfPresent(string source, string destination) =>
        !File.Exists(source) || Try(() => File.Move(source, destination, overwrite: true));

    private static string BackupPath(string path, int number) => $"{path}.{number}";
}
