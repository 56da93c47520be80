namespace Quorvane.Menu;

// Replay files, none of which ever replaces another.
public static partial class MnCommon
{
    private const int kTriesMax = 20;

    /// <summary>
    /// Copies a replay without ever replacing another: a taken name gets a mark, and another. The name that was tried last
    /// comes back; callers begin with no tries.
    /// </summary>
    public static bool CopyRPL(string source, string dest, out string copiedName, int tries)
    {
        copiedName = "error";
        if (source.Length == 0 || dest.Length == 0) return false;
        return FindFreeName(dest, "~", out copiedName, tries) && VclFile.CopyFile(source, copiedName);
    }

    /// <summary>The same for a replay in memory. The folder is made when it is missing.</summary>
    public static bool SaveRPL(byte[]? data, string dest, out string savedName, int tries)
    {
        savedName = "error";
        if (data is not { Length: > 0 } || dest.Length == 0) return false;
        VclFile.CreateDirectory(Path.GetDirectoryName(dest) ?? "");
        return FindFreeName(dest, "_", out savedName, tries) && VclFile.WriteFile(savedName, data);
    }

    public static bool DeleteRPL(string path) => VclFile.DeleteFile(path);

    private static bool FindFreeName(string path, string mark, out string free, int tries)
    {
        free = path;
        for (; tries < kTriesMax; tries++)
        {
            if (!VclFile.FileExistsAtPath(free)) return true;
            if (tries + 1 < kTriesMax) free = AddMark(free, mark);
        }
        return false;
    }

    private static string AddMark(string path, string mark) => Path.Combine(
        Path.GetDirectoryName(path) ?? "", Path.GetFileNameWithoutExtension(path) + mark + Path.GetExtension(path));
}
