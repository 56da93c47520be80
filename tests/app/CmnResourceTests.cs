using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Host;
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

    /// <summary>Only the middle of a slender shot is drawn, so nothing may be painted beside it.</summary>
    [DisplayFact]
    public void SlenderShotsLoseNoInk() => WithResources(resource =>
    {
        const int faintest = 2;
        HostImage page = VcgTexture.ImageFromFile("Image/Game/ply_blts.atlasc/ply_blts")!;
        var size = new Vector2(page.Width, page.Height);
        for (CmnPlyBltResourceType type = 0; type < CmnPlyBltResourceType.kNum; type++)
        {
            StgDrawEntity shot = resource.GetPlyBltDrawEntity(type, isFromPool: false);
            (Vector2 from, Vector2 to) = (shot.m_uv1 * size, shot.m_uv2 * size);
            float middle = (from.X + to.X) / 2f, reach = (to.X - from.X) / 2f * shot.m_ink_width;
            for (int y = (int)from.Y; y < (int)to.Y; y++)
                for (int x = (int)from.X; x < (int)to.X; x++)
                    Assert.True(
                        MathF.Abs(x + 0.5f - middle) < reach || page[x, y].A <= faintest, $"{type} is painted at {x}, {y}.");
        }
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
