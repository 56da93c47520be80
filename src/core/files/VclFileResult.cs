/*
 * Combinable outcomes of file calls: kNotFound | kFromBackup means a backup stood in.
 */
namespace Quorvane.Core;

[Flags]
public enum VclFileResult : uint
{
    kNone = 0,
    kNotFound = 1,
    kReadError = 2,
    kInvalid = 4,
    kFromBackup = 8,
    kNoData = 0x10,
    kWriteError = 0x20,
    kBackupError = 0x40,
}
