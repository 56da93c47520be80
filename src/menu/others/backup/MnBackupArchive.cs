using System.Globalization;
using System.Text;
using Quorvane.App;

namespace Quorvane.Menu;

/// <summary>
/// A backup in memory: the three save files, and for the player when and with what it was made. It ends with a digest of
/// itself, so that not a single changed byte goes unnoticed.
/// </summary>
public sealed class MnBackupArchive
{
    private const string kBuildNo = "0";
    private const int kDigestSize = 16;

    private readonly VclBind m_bind;

    private MnBackupArchive(VclBind bind) => m_bind = bind;

    private enum _BindItem
    {
        kAppVersion,
        kBuildNo,
        kTimeStamp,
        kPlayTime,
        kSystemData,
        kPlayData,
        kLvUpData,
        kDigest,
        kNum,
    }

    public string AppVersion => GetText(_BindItem.kAppVersion);

    public string TimeStamp => GetText(_BindItem.kTimeStamp);

    /// <summary>Frames.</summary>
    public ulong PlayTime =>
        ulong.TryParse(GetText(_BindItem.kPlayTime), NumberStyles.None, CultureInfo.InvariantCulture, out ulong time) ? time : 0;

    /// <summary>Of everything as it stands now.</summary>
    public static MnBackupArchive Make()
    {
        ApMain app = ApMain.Instance;
        VclBind bind = VclBind.Pack(
        [
            Encoding.ASCII.GetBytes(VclAppSpec.GetFullAppVersionName()),
            Encoding.ASCII.GetBytes(kBuildNo),
            Encoding.ASCII.GetBytes(DateTime.Now.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture)),
            Encoding.ASCII.GetBytes(app.PlayTime.ToString(CultureInfo.InvariantCulture)),
            app.GetArchivedData(SysSaveDataType.kSystem),
            app.GetArchivedData(SysSaveDataType.kPlay),
            app.GetArchivedData(SysSaveDataType.kLvUp),
            new byte[kDigestSize],
        ]);
        byte[] file = bind.GetArchive();
        FileDigest.Compute(file, file.Length - kDigestSize).CopyTo(file, file.Length - kDigestSize);
        return new MnBackupArchive(bind);
    }

    /// <summary>None for anything but a whole backup whose three save files this version can read.</summary>
    public static MnBackupArchive? Read(byte[] file)
    {
        if (file.Length < kDigestSize || VclBind.Split(file) is not { Count: (int)_BindItem.kNum } bind) return null;
        int digestAt = file.Length - kDigestSize;
        if (!FileDigest.Compute(file, digestAt).AsSpan().SequenceEqual(file.AsSpan(digestAt))) return null;
        var archive = new MnBackupArchive(bind);
        for (SysSaveDataType type = 0; type < SysSaveDataType.kNum; type++)
            if (!SysSave.Validate(type, archive.GetImage(type))) return null;
        return archive;
    }

    public byte[] GetFile() => m_bind.GetArchive();

    /// <summary>Puts its save files in place of the present ones: all, or none when one can't be written.</summary>
    public bool Apply()
    {
        MnBackupArchive present = Make();
        if (ApplyAll()) return true;
        present.ApplyAll();
        return false;
    }

    private bool ApplyAll()
    {
        bool isWritten = true;
        for (SysSaveDataType type = 0; type < SysSaveDataType.kNum; type++)
            isWritten &= ApMain.Instance.RestoreArchivedData(type, GetImage(type));
        return isWritten;
    }

    private byte[] GetImage(SysSaveDataType type) => m_bind.GetItem((int)_BindItem.kSystemData + (int)type)!;

    private string GetText(_BindItem item) => Encoding.ASCII.GetString(m_bind.GetItem((int)item)!);
}
