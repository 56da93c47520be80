using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>Where the game joins the life of the application.</summary>
public static class GmCallBacks
{
    /// <summary>Once, before anything is loaded.</summary>
    public static void OnBoot()
    {
    }

    /// <summary>Once, after the common resources and sounds are loaded.</summary>
    public static void OnPostLoadCommon()
    {
        StgObject.SetupStgObjectSystem();
        StgObjectBulletEmitters.OnPostLoadCommon(CmnPool.EmitterBlaPool);
        CmnLocalization.SetupSystem();
        CmnDrawEntityBuf.OnPostLoadCommon();
        CmnLvUp.CreateInstance();
    }

    /// <summary>Once, at the end.</summary>
    public static void OnTerminate()
    {
        CmnDrawEntityBuf.OnTerminate();
        CmnLvUp.ReleaseInstance();
        StgObjectBulletEmitters.OnTerminate();
        StgObject.TearDownStgObjectSystem();
    }
}
