using Quorvane.App;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.App;

[Collection(Canvas.kName)]
public class CmnResourceTests(Canvas canvas)
{
    /// <summary>Also shows that no picture of the tables is missing in the assets: the start would fail.</summary>
    [DisplayFact]
    public void EntitiesFitTheirPictures() => WithResources(resource =>
    {
        StgDrawEntity ship = resource.GetPlyDrawEntity(CmnPlayerResourceType.kLaser, isFromPool: true);
        Assert.Equal(new Vector2(256, 256), ship.m_size);
        Assert.Equal(ship.m_size, ship.m_poly_sprite!.TextureSize); // not the size of the page
        Assert.Equal(3.5f, ship.m_poly_sprite_rect_size);
        ship.TearDown();

        resource.disablePolySpriteTexture = true;
        StgDrawEntity enemy = resource.GetEmyDrawEntity(GmEmyAppearanceType.kA, isFromPool: true);
        Assert.True(enemy.m_poly_sprite!.GetPixelCnt() > 0);
        enemy.TearDown();

        // Purple is the last colour of each shape.
        StgDrawEntity star = CmnDrawEntityBuf.GetDrawEntity((CmnEmyBltResourceType)34);
        Assert.Equal(new Vector2(32, 32), star.m_size);
        Assert.Same(star, CmnDrawEntityBuf.GetDrawEntity((CmnEmyBltResourceType)(GmEmyBltColorType.kPurple + 5 * (int)GmEmyBltAppearanceType.kKome)));
        Assert.Null(CmnDrawEntityBuf.GetEmyOutlineDrawEntity(GmEmyAppearanceType.kDummy));
    });

    [DisplayFact]
    public void NobodyCanTakeASharedEntityAway() => WithResources(_ =>
    {
        StgDrawEntity? beam = CmnDrawEntityBuf.GetDrawEntity(CmnEmyBltResourceType.kBeamBase);
        uint texture = beam.m_texture_index;
        StgDrawEntity.SafeTearDown(ref beam);
        beam = CmnDrawEntityBuf.GetDrawEntity(CmnEmyBltResourceType.kBeamBase);
        Assert.Null(beam.m_poly_sprite); // dots are renewed from play to play
        Assert.NotEqual(0u, texture);
        Assert.Equal(texture, beam.m_texture_index);
    });

    private void WithResources(Action<CmnResource> test) => canvas.Run(() =>
    {
        CmnResource.CreateInstance();
        try
        {
            CmnResource.Instance.LoadPolySpriteData(isReduced: false);
            CmnDrawEntityBuf.OnPostLoadCommon();
            test(CmnResource.Instance);
        }
        finally
        {
            CmnDrawEntityBuf.OnTerminate();
            CmnResource.ReleaseInstance();
        }
    });
}
