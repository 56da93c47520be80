using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>Where the game joins the life of the application.</summary>
public static partial class GmCallBacks
{
    private static Task? s_content;

    /// <summary>
    /// Begins to read the tables of scripts and enemies on another thread. Call it as early as possible; without it
    /// <see cref="OnBoot"/> takes longer.
    /// </summary>
    public static void LoadAhead() => s_content = Task.Run(LoadContent);

    /// <summary>Once, before anything is loaded.</summary>
    public static void OnBoot()
    {
        StgLevelContents.RootDir = LevelScripts.kRootDir;
        StgLevelContents.LoadScript = LevelScripts.Find;
        if (s_content == null) LoadContent();
        else s_content.GetAwaiter().GetResult();
        s_content = null;
        GmEnemyBodies.OnBoot();
        StgReplay.ContentId = new Lazy<uint>(CalcContentId);
    }

    private static void LoadContent()
    {
        GmBlaCollection.OnBoot();
        GmEmySpecData.OnBoot();
        GmEmyBehaviorClasses.OnBoot();
        GmEnemySpecData.Data = EnemyKinds.Load();
        GmEnemyAppSpecData.Data = EnemyLooks.Load();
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
        GmAction.OnPostLoadCommon();
        CmnLvUp.CreateInstance();
    }

    /// <summary>Once, at the end.</summary>
    public static void OnTerminate()
    {
        GmVfx.OnTerminate();
        CmnDrawEntityBuf.OnTerminate();
        CmnLvUp.ReleaseInstance();
        GmBlaCollection.OnTerminate();
        GmEnemyBodies.OnTerminate();
        StgObjectBulletEmitters.OnTerminate();
        BulletObjectBase.TearDownSystem();
    }

    /// <summary>Another script or enemy would make another play of the same input.</summary>
    private static uint CalcContentId() => ContentDigest.Calc(
        GmBlaCollection.Scripts, GmEnemySpecData.Data, GmEnemyAppSpecData.Data,
        LevelScripts.Names.Order(StringComparer.Ordinal).Select(LevelScripts.Find));
}
