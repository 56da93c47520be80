using Quorvane.App;

namespace Quorvane.Tests.App;

/// <summary>An empty documents folder, and what the application needs to read and write progress in it.</summary>
public sealed class SaveFolder : IDisposable
{
    public SaveFolder()
    {
        SysSave.WaitForBackground(); // or what an earlier test still writes would land here
        Folder = Directory.CreateTempSubdirectory("quorvane-test-").FullName;
        VclFile.SetupSystem(documents: Folder);
        VclAppSpec.Setup("", "", "", "");
        SysSave.Load();
    }

    public string Folder { get; }

    public string PathOf(string name) => Path.Combine(Folder, name);

    public void Dispose()
    {
        SysSave.WaitForBackground();
        if (Directory.Exists(Folder)) Directory.Delete(Folder, recursive: true);
    }
}
