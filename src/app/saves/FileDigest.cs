using System.Security.Cryptography;
using System.Text;

namespace Quorvane.App;

/// <summary>What the heads of save files and replays have in common.</summary>
internal static class FileDigest
{
    private const int kSize = 16;

    /// <summary>MD5 of a file that holds the digest itself: its own bytes count as zero.</summary>
    public static byte[] Compute(byte[] file, int digestOffset)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.MD5);
        hash.AppendData(file, 0, digestOffset);
        hash.AppendData(new byte[kSize]);
        hash.AppendData(file, digestOffset + kSize, file.Length - digestOffset - kSize);
        return hash.GetHashAndReset();
    }

    /// <summary>The application's version, cut so that at least one zero ends it.</summary>
    public static void WriteVersion(Span<byte> field)
    {
        field.Clear();
        string version = VclAppSpec.GetFullAppVersionName();
        Encoding.ASCII.GetBytes(version.AsSpan(0, Math.Min(version.Length, field.Length - 1)), field);
    }
}
