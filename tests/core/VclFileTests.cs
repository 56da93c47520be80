/*
 * Tries out VclFile in a temporary folder of its own for each test: plain writes, names that point
 * outside, backups and the lock on the documents. Write and Read use the same file, two backups
 * and the same check, so the tests compare results and the single byte that serves as version.
 * VclFile keeps its folders and its lock in static state, which is why the class belongs to the
 * SharedState collection.
 */
using Quorvane.Tests.House;
using static Quorvane.Core.VclFileResult;

namespace Quorvane.Tests.Core;

[Collection(SharedState.kName)]
public sealed class VclFileTests : IDisposable
{
    private readonly string m_folder = Directory.CreateTempSubdirectory("quorvane").FullName;

    private string SavePath => Path.Combine(m_folder, "save.dat");

    public void Dispose()
    {
        // Must come before the deletion, since it also gives back a lock that a test has taken.
        VclFile.SetupSystem(documents: m_folder); // others still need the packaged files
        Directory.Delete(m_folder, recursive: true);
    }

    [Fact]
    public void AFileIsWrittenWholeAndReplaced()
    {
        Assert.True(VclFile.WriteFile(SavePath, [1, 2, 3]));
        Assert.True(VclFile.WriteFile(SavePath, [4]));
        Assert.True(VclFile.CopyFile(SavePath, SavePath + "~"));
        Assert.Equal([4], VclFile.ReadFile(SavePath + "~")!);
        Assert.True(VclFile.DeleteFile(SavePath));
        Assert.False(VclFile.DeleteFile(SavePath));
        // The list of all files also shows that no temporary file is left over.
        Assert.Equal(["save.dat~"], FileNames());
    }

    [Fact]
    public void AWriteThatCannotWorkFailsAndLeavesNothing()
    {
        // A missing parent folder is not created on the way. Next, a folder takes the place of the
        // file, which makes both writing and reading fail.
        Assert.False(VclFile.WriteFile(Path.Combine(m_folder, "missing", "a"), [1]));
        Directory.CreateDirectory(SavePath);
        Assert.False(VclFile.WriteFile(SavePath, [1]));
        Assert.False(VclFile.CreateDirectory(""));
        Assert.Null(VclFile.ReadFile(SavePath));
        Assert.Empty(FileNames());
        Assert.False(Directory.Exists(Path.Combine(m_folder, "missing")));
    }

    [Fact]
    public void NamesCannotLeaveTheirFolder()
    {
        string documents = Path.Combine(m_folder, "documents");
        // Creates the folder too, which the write of "inside" relies on. Both roots are the same
        // here, and the file to protect lies one level above.
        VclFile.SetupSystem(documents, packaged: documents);
        File.WriteAllBytes(SavePath, [1]);
        File.WriteAllBytes(Path.Combine(documents, "inside"), [2]);

        Assert.Null(VclFile.ReadPackagedFile("../save.dat"));
        Assert.False(VclFile.DeleteFileFromDocumentFile("../save.dat"));
        Assert.False(VclFile.DeleteFileFromDocumentFile(SavePath));
        Assert.True(File.Exists(SavePath));
        // The same calls work for a name inside, so the refusals above come from the path.
        Assert.Equal([2], VclFile.ReadPackagedFile("inside")!);
        Assert.True(VclFile.DeleteFileFromDocumentFile("inside"));
    }

    [Fact]
    public void EachWritePushesTheOldFilesDown()
    {
        // With two backups, the fourth write drops version 1.
        for (byte version = 1; version <= 4; version++) Assert.Equal(kNone, Write(version));
        Assert.Equal([4, 3, 2], ReadAllVersions());
        Assert.Equal(3, FileNames().Length);
    }

    [Fact]
    public void ADamagedFileIsReadFromItsBackupAndNeverBecomesOne()
    {
        Write(1);
        Write(2);
        // An empty file fails IsValid, as a torn one would. The next write must not push it down,
        // or it would take the place of the good version 1: hence 3 and 1 afterwards, without a
        // gap.
        File.WriteAllBytes(SavePath, []);

        Assert.Equal(kInvalid | kFromBackup, Read(out byte[]? bytes));
        Assert.Equal([1], bytes!);
        Assert.Equal(kNone, Write(3));
        Assert.Equal([3, 1], ReadAllVersions());

        File.Delete(SavePath);
        Assert.Equal(kNotFound | kFromBackup, Read(out bytes));
    }

    [Fact]
    public void WhatCannotBeReadOrWrittenIsToldApart()
    {
        // The flags tell why the main file failed and where the data came from; without any usable
        // backup there is none.
        Assert.Equal(kNotFound | kNoData, Read(out byte[]? bytes));
        Assert.Null(bytes);
        Assert.Equal(kWriteError, VclFile.WriteWithBackups(Path.Combine(m_folder, "missing", "a"), [1], 2, IsValid));

        Write(1);
        Directory.CreateDirectory(SavePath + ".1"); // stands in the way of the backup
        // A failed backup is reported but does not stop the write: version 2 is there afterwards.
        Assert.Equal(kBackupError, Write(2));
        Assert.Equal(kNone, Read(out bytes));
        Assert.Equal([2], bytes!);
    }

    /// <summary>The system lets go of the lock when its process ends, so that a file that lies there means nothing.</summary>
    [Fact]
    public void OneProcessAloneWritesTheDocuments()
    {
        VclFile.SetupSystem(documents: m_folder);
        Assert.True(VclFile.LockDocuments());
        string lockFile = Assert.Single(Directory.GetFiles(m_folder));
        // The lock is a file held open, so even this process cannot open it a second time. It does
        // not count as a document either.
        Assert.Throws<IOException>(() => OpenAlone(lockFile));
        Assert.False(VclFile.HasDocuments());
        Write(1);
        string leftover = Path.Combine(m_folder, "Replay", "~temp-1");
        Directory.CreateDirectory(Path.GetDirectoryName(leftover)!);
        File.WriteAllBytes(leftover, [1]);

        VclFile.SetupSystem(documents: m_folder); // gives it back
        // Holding the file open plays the other process. As long as it does, nothing may be
        // written, deleted or tidied up.
        using (OpenAlone(lockFile))
        {
            Assert.False(VclFile.LockDocuments());
            Assert.Equal(kWriteError, Write(2));
            Assert.False(VclFile.WriteFile(SavePath, [2]) || VclFile.DeleteFile(SavePath));
            Assert.True(File.Exists(leftover)); // the other one may be writing it
        }
        // Whoever gets the lock clears away leftover temporary files, in subfolders too, as nobody
        // else can be writing them now.
        Assert.True(VclFile.LockDocuments());
        Assert.False(File.Exists(leftover));
        Assert.Equal(kNone, Read(out byte[]? bytes));
        Assert.Equal([1], bytes!);
    }

    private static FileStream OpenAlone(string path) => new(path, FileMode.Open, FileAccess.ReadWrite, FileShare.None);

    private VclFileResult Write(byte version) => VclFile.WriteWithBackups(SavePath, [version], 2, IsValid);

    private VclFileResult Read(out byte[]? bytes) => VclFile.ReadWithBackups(SavePath, 2, IsValid, out bytes);

    private static bool IsValid(byte[] bytes) => bytes.Length == 1;

    /// <summary>
    /// Sorted by name, the main file comes before its numbered backups, so the newest version is
    /// first.
    /// </summary>
    private byte[] ReadAllVersions() => FileNames().Order().Select(name => File.ReadAllBytes(Path.Combine(m_folder, name))[0]).ToArray();

    private string[] FileNames() => Directory.GetFiles(m_folder).Select(path => Path.GetFileName(path)).ToArray();
}
