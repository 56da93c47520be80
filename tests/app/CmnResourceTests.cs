/*
 * Loads the real pictures of the game and checks that the draw entities built from them have the
 * right sizes, sharing and contents. Every test body runs through the canvas, which the collection
 * supplies. Tests of entities go through WithResources, which sets up the resource singleton and
 * the entity buffer and takes both down again; the test of the atlases reads the pictures
 * directly.
 */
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
        // Entities asked for with isFromPool are torn down by whoever took them; those from
        // CmnDrawEntityBuf are shared and stay.
        ship.TearDown();

        // Set before the enemy is fetched, which must have its dots all the same. The flag belongs
        // to the instance that WithResources releases, so nobody has to reset it.
        resource.disablePolySpriteTexture = true;
        StgDrawEntity enemy = resource.GetEmyDrawEntity(GmEmyAppearanceType.kA, isFromPool: true);
        Assert.True(enemy.m_poly_sprite!.GetPixelCnt() > 0);
        enemy.TearDown();

        // Purple is the last colour of each shape.
        StgDrawEntity star = CmnDrawEntityBuf.GetDrawEntity((CmnEmyBltResourceType)34);
        Assert.Equal(new Vector2(32, 32), star.m_size);
        // Each shape takes five numbers, one for each colour, so 34 is 5 * 6 + 4. Same compares
        // references: both ways must lead to one shared entity.
        Assert.Same(star, CmnDrawEntityBuf.GetDrawEntity((CmnEmyBltResourceType)(GmEmyBltColorType.kPurple + 5 * (int)GmEmyBltAppearanceType.kKome)));
        Assert.Null(CmnDrawEntityBuf.GetEmyOutlineDrawEntity(GmEmyAppearanceType.kDummy));
    });

    [DisplayFact]
    public void NobodyCanTakeASharedEntityAway() => WithResources(_ =>
    {
        StgDrawEntity? beam = CmnDrawEntityBuf.GetDrawEntity(CmnEmyBltResourceType.kBeamBase);
        // Kept now, because the teardown works on the variable itself.
        uint texture = beam.m_texture_index;
        StgDrawEntity.SafeTearDown(ref beam);
        beam = CmnDrawEntityBuf.GetDrawEntity(CmnEmyBltResourceType.kBeamBase);
        Assert.Null(beam.m_poly_sprite); // dots are renewed from play to play
        // Without this, two missing textures would pass as equal below.
        Assert.NotEqual(0u, texture);
        Assert.Equal(texture, beam.m_texture_index);
    });

    /// <summary>Only the inked middle of a picture is drawn, so nothing may be painted beside it.</summary>
    [DisplayTheory]
    [InlineData("Image/Game/ply_blts")]
    [InlineData("Image/Game/emy_blts")]
    [InlineData("Image/Game/glows")]
    public void PicturesLoseNoInk(string name) => canvas.Run(() =>
    {
        // The highest alpha that still passes as unpainted.
        const int faintest = 4;
        using var atlas = new VcgTextureAtlas(name, mipmap: false);
        HostImage page = VcgTexture.ImageFromFile($"{name}.atlasc/{Path.GetFileName(name)}")!;
        var pageSize = new Vector2(page.Width, page.Height);
        foreach (string picture in atlas.ImageNames)
        {
            // Uv1 and Uv2 are fractions of the page, so the page size turns them into pixels. Ink
            // shrinks half the size around the middle: a picture from 0 to 100 with an ink of 0.8
            // has its middle at 50 and a reach of 40.
            VcgSubImage image = atlas.GetSubImageFromFname(picture)!;
            (Vector2 from, Vector2 to) = (image.Uv1 * pageSize, image.Uv2 * pageSize);
            (Vector2 middle, Vector2 reach) = ((from + to) / 2f, (to - from) / 2f * image.Ink);
            for (int y = (int)from.Y; y < (int)to.Y; y++)
                for (int x = (int)from.X; x < (int)to.X; x++)
                {
                    // Measures from the centre of the pixel. In that example pixel 10 is 39.5 away
                    // and may be painted; pixel 9 is 40.5 away and may not.
                    Vector2 away = Vector2.Abs(new Vector2(x + 0.5f, y + 0.5f) - middle);
                    bool isInked = away.X < reach.X && away.Y < reach.Y;
                    Assert.True(isInked || page[x, y].A <= faintest, $"{picture} is painted at {x}, {y}.");
                }
        }
    });

    /// <summary>
    /// Runs a test between setup and teardown on the canvas. The buffer is filled only after the
    /// sprite data is loaded, and emptied before the resource goes. The finally block does this for
    /// failed tests too, so that the next one can start afresh.
    /// </summary>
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
