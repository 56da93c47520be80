using Quorvane.Host;

namespace Quorvane.Core;

/// <summary>
/// Sharing where no share sheet exists: the text goes to the clipboard and the picture into a folder that opens, from
/// where the player takes both wherever they like. Main thread.
/// </summary>
public static class VclShare
{
    private const string kFolder = "shared_files";

    /// <summary>The picture is copied, because its owner may delete it at any time.</summary>
    public static void Show(string? url, string text, string? imagePath)
    {
        HostWindow.Clipboard = string.IsNullOrEmpty(url) ? text : $"{text}\n{url}";
        if (string.IsNullOrEmpty(imagePath)) return;

        string folder = Path.Combine(VclFile.GetDocumentPath(), kFolder);
        string copy = Path.Combine(folder, $"share_{DateTime.Now:yyyyMMdd_HHmmss}{Path.GetExtension(imagePath)}");
        if (VclFile.CreateDirectory(folder) && VclFile.CopyFile(imagePath, copy)) HostSystem.OpenFolder(folder);
    }

    /// <summary>A replay that another program handed over. Here they come as files instead, so there is never one.</summary>
    public static byte[]? ImportRPL() => null;
}
