namespace Quorvane.App;

/// <summary>
/// Notes what all save files are about to hold, until they do. Progress and AP lie in two of them, and who kills the program
/// between the two keeps both.
/// </summary>
internal static class SysSavePending
{
    private const string kFileName = "sysdata.new";

    private static string FilePath => Path.Combine(VclFile.GetDocumentPath(), kFileName);

    public static bool Exists => VclFile.FileExistsAtPath(FilePath);

    /// <summary>After a failure the note before it still lies there, if there was one.</summary>
    public static bool Note(SysSaveFile[] files) =>
        VclFile.WriteFile(FilePath, [.. files.SelectMany(static file => file.GetImage())]);

    public static void Forget() => VclFile.DeleteFile(FilePath);

    /// <summary>An image for each file, if a whole note was left. A broken one is deleted; one that can't be read now stays.</summary>
    public static byte[][]? Read(SysSaveFile[] files)
    {
        if (VclFile.ReadFile(FilePath) is not { } note) return null;
        byte[][]? images = Split(note, files);
        if (images == null) Forget();
        return images;
    }

    private static byte[][]? Split(byte[] note, SysSaveFile[] files)
    {
        var images = new byte[files.Length][];
        int start = 0;
        for (int i = 0; i < files.Length; i++)
        {
            int end = Math.Min(start + files[i].GetImage().Length, note.Length);
            images[i] = note[start..end];
            if (!files[i].Validate(images[i])) return null;
            start = end;
        }
        return images;
    }
}
