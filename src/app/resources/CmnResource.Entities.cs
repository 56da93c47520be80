/*
 * Makes draw entities from the picture tables. Each public getter picks a table and passes its
 * enum value as the index to Get, which takes a new or pooled entity, lets Fill copy the stored
 * picture into it and adds dots where the picture has a layout. The pictures must be loaded
 * before. Dot layouts must be too if dots are to show, as AddDots skips one that is not there.
 */
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.App;

// The caller owns what it gets and gives it back with StgDrawEntity.TearDown or SafeTearDown.
public sealed partial class CmnResource
{
    public StgDrawEntity GetPlyDrawEntity(CmnPlayerResourceType type, bool isFromPool) =>
        Get(CmnPictures.kPlayer, (int)type, isFromPool);

    public StgDrawEntity GetPlyOptionDrawEntity(bool isFromPool) =>
        GetPlyDrawEntity(CmnPlayerResourceType.kOption, isFromPool);

    public StgDrawEntity GetPlyBltDrawEntity(CmnPlyBltResourceType type, bool isFromPool) =>
        Get(CmnPictures.kPlayerShot, (int)type, isFromPool);

    public StgDrawEntity GetGameCmnDrawEntity(CmnGameCmnResourceType type, bool isFromPool) =>
        Get(CmnPictures.kGameCommon, (int)type, isFromPool);

    public StgDrawEntity GetEmyDrawEntity(GmEmyAppearanceType type, bool isFromPool) =>
        Get(CmnPictures.kEnemy, (int)type, isFromPool);

    /// <summary>
    /// Reads the same table as the overload for looks, so equal numbers give the same picture.
    /// </summary>
    public StgDrawEntity GetEmyDrawEntity(CmnEmyResourceType type, bool isFromPool) =>
        Get(CmnPictures.kEnemy, (int)type, isFromPool);

    public StgDrawEntity GetStageDrawEntity(CmnStageResourceType type, bool isFromPool) =>
        Get(CmnPictures.kStage, (int)type, isFromPool);

    public StgDrawEntity GetHudDrawEntity(CmnHudResourceType type, bool isFromPool) =>
        Get(CmnPictures.kHud, (int)type, isFromPool);

    public StgDrawEntity GetMenuDrawEntity(CmnMenuResourceType type, bool isFromPool) =>
        Get(CmnPictures.kMenu, (int)type, isFromPool);

    /// <summary>An entity for many users: without dots and outside any pool, so that nobody can give it away.</summary>
    internal StgDrawEntity MakeSharedEntity(CmnPicture picture)
    {
        var entity = new StgDrawEntity();
        Fill(entity, picture);
        return entity;
    }

    /// <summary>
    /// The type must lie inside the table: unlike CmnDrawEntityBuf, this has no dummy to fall back
    /// on and throws.
    /// </summary>
    private StgDrawEntity Get(CmnPicture[] table, int type, bool isFromPool)
    {
        StgDrawEntity entity = isFromPool ? m_entityPool.GetObj() : new StgDrawEntity();
        CmnPicture picture = table[type];
        Fill(entity, picture);
        // Only after Fill, because AddDots reads the texture, coordinates and size from the
        // entity.
        if (picture.DotLayout != CmnPicture.kNoDots) AddDots(entity, picture.DotLayout);
        return entity;
    }

    private void Fill(StgDrawEntity entity, CmnPicture picture)
    {
        CmnStoredPicture stored = m_pictures.Find(picture);
        // Comes first, as a pooled entity may still hold values of its last user.
        entity.ResetFields();
        entity.m_texture = stored.Texture;
        // Index 0 means no texture; GetEmyOutlineDrawEntity tests for it.
        entity.m_texture_index = stored.Texture?.Index ?? 0;
        entity.m_uv1 = stored.Uv1;
        entity.m_uv2 = stored.Uv2;
        // A size in the table wins over the pixels: the option is 88 by 88 units in any case.
        entity.m_size = entity.m_original_size = picture.Size ?? stored.Size;
        entity.SetInk(stored.Ink);
        entity.m_size_inv = new Vector2(Invert(entity.m_size.X), Invert(entity.m_size.Y));
    }

    /// <summary>
    /// A picture with neither source nor size measures 0, and its inverse stays 0 instead of
    /// becoming infinite. A size of 32 gives 0.03125.
    /// </summary>
    private static float Invert(float size) => size == 0f ? 0f : 1f / size;
}
