using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.App;

/// <summary>
/// Draw entities that any number of objects share. Tearing one down does nothing, so an object may treat it like its own.
/// </summary>
public static class CmnDrawEntityBuf
{
    private static readonly StgDrawEntity s_dummy = new();

    private static StgDrawEntity[] s_enemyShots = [];
    private static StgDrawEntity[] s_playerShots = [];
    private static StgDrawEntity[] s_particles = [];
    private static StgDrawEntity[] s_items = [];
    private static StgDrawEntity[] s_vfx = [];
    private static StgDrawEntity[] s_outlines = [];

    /// <summary>Main thread, once the pictures are loaded.</summary>
    public static void OnPostLoadCommon()
    {
        s_enemyShots = Make(CmnPictures.kEnemyShot);
        s_playerShots = Make(CmnPictures.kPlayerShot);
        s_particles = Make(CmnPictures.kParticle);
        s_items = Make(CmnPictures.kItem);
        s_vfx = Make(CmnPictures.kVfx);
        s_outlines = Make(CmnPictures.kOutline);
    }

    public static void OnTerminate() => s_enemyShots = s_playerShots = s_particles = s_items = s_vfx = s_outlines = [];

    /// <summary>For objects that show nothing.</summary>
    public static StgDrawEntity GetDrawEntity() => s_dummy;

    /// <summary>A shot's number is its colour plus five times its shape.</summary>
    public static StgDrawEntity GetDrawEntity(CmnEmyBltResourceType type) => Get(s_enemyShots, (int)type);

    public static StgDrawEntity GetDrawEntity(CmnPlyBltResourceType type) => Get(s_playerShots, (int)type);

    public static StgDrawEntity GetDrawEntity(CmnParticleResourceType type) => Get(s_particles, (int)type);

    public static StgDrawEntity GetDrawEntity(CmnItemResourceType type) => Get(s_items, (int)type);

    public static StgDrawEntity GetDrawEntity(CmnVfxResourceType type) => Get(s_vfx, (int)type);

    /// <summary>None for looks that have no outline.</summary>
    public static StgDrawEntity? GetEmyOutlineDrawEntity(GmEmyAppearanceType type)
    {
        StgDrawEntity outline = Get(s_outlines, (int)type);
        return outline.m_texture_index == 0 ? null : outline;
    }

    private static StgDrawEntity Get(StgDrawEntity[] entities, int type) =>
        (uint)type < (uint)entities.Length ? entities[type] : s_dummy;

    private static StgDrawEntity[] Make(CmnPicture[] pictures) =>
        Array.ConvertAll(pictures, CmnResource.Instance.MakeSharedEntity);
}
