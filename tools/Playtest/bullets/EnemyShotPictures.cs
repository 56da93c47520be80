using Quorvane.App;
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Playtest;

internal static class EnemyShotPictures
{
    /// <summary>An appearance is a shape and, 16 bits higher, a colour.</summary>
    public static StgDrawEntity Get(int appearance) =>
        CmnDrawEntityBuf.GetDrawEntity((CmnEmyBltResourceType)((appearance >> 16) + (appearance & 0xffff) * (int)GmEmyBltColorType.kNum));
}
