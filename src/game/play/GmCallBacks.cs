using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>Where the game joins the life of the application.</summary>
public static partial class GmCallBacks
{
    private const string kLevelScriptFolder = "SLV/";

    /// <summary>Once, before anything is loaded.</summary>
    public static void OnBoot()
    {
        StgLevelContents.RootDir = kLevelScriptFolder;
        StgLevelContents.LoadScript = LevelScripts.Find;
        GmBlaCollection.OnBoot();
        GmEmySpecData.OnBoot();
        GmEnemySpecData.Data = EnemyKinds.Load();
        GmEnemyAppSpecData.Data = EnemyLooks.Load();
        GmEnemyBodies.OnBoot();
    }

    /// <summary>Once, after the common resources and sounds are loaded.</summary>
    public static void OnPostLoadCommon()
    {
        StgObject.SetupStgObjectSystem();
        StgObjectBulletEmitters.OnPostLoadCommon(CmnPool.EmitterBlaPool);
        BulletObjectBase.SetupSystem(CmnPool.EmitterBlaPool);
        CmnLocalization.SetupSystem();
        CmnDrawEntityBuf.OnPostLoadCommon();
        GmItemRenderer.OnPostLoadCommon();
        GmVfx.OnPostLoadCommon();
        CmnLvUp.CreateInstance();
        GmBulletEmitterDelegate.CreateInstance();
    }

    /// <summary>Once, at the end.</summary>
    public static void OnTerminate()
    {
        GmVfx.OnTerminate();
        CmnDrawEntityBuf.OnTerminate();
        CmnLvUp.ReleaseInstance();
        GmBulletEmitterDelegate.ReleaseInstance();
        GmBlaCollection.OnTerminate();
        GmEnemyBodies.OnTerminate();
        StgObjectBulletEmitters.OnTerminate();
        BulletObjectBase.TearDownSystem();
        StgObject.TearDownStgObjectSystem();
    }
}
