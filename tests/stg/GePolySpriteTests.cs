/*
 * Checks sprites that are drawn as a cloud of dots, one for each visible pixel of an image. Image
 * makes an opaque picture, Layout turns it into home positions, and Sprite creates a sprite whose
 * dots Update moves and fades. Draw then writes the dots as quads into a static vertex buffer, so
 * that test compares the buffer's counter with its value before drawing.
 */
using Quorvane.Framework;
using Quorvane.Host;
using Quorvane.Stg;

namespace Quorvane.Tests.Stg;

public class GePolySpriteTests
{
    private static readonly StgDrawEntity s_dot = new() { m_size = new Vector2(8, 8), m_original_size = new Vector2(8, 8) };

    [Fact]
    public void EveryVisiblePixelBecomesADotFromTheBottomRowUp()
    {
        HostImage image = Image(2, 2);
        // With y pointing down, the bottom row is the one at y = 2. Grid steps of 4 around the
        // centre put the dots at -2 and 2.
        Assert.Equal([new(-2, 2), new(2, 2), new(-2, -2), new(2, -2)], Layout(image, 4).Homes);

        image.Pixels[3] = 0; // the alpha of the lower left pixel
        Assert.Equal([new(2, 2), new(-2, -2), new(2, -2)], Layout(image, 4).Homes);
        Assert.Empty(Layout(new HostImage(3, 3), 4).Homes);
        Assert.Null(GePolySprite.PolySpriteWithFname("Image/no_such_picture", 4));
    }

    [Fact]
    public void DotsFollowTheirSpriteAndStayWhole()
    {
        GePolySprite sprite = Sprite(lerp: 0.5f);
        sprite.ResetWithPos(100, 50, 7);
        sprite.Update(1, isUpdateDot: true);
        Assert.Equal(new Vector2(98, 52), Dot(sprite).m_draw_pos);

        sprite.Pos = new Point3f(104, 50, 7);
        sprite.Update(1, isUpdateDot: true);
        // The home has moved from 98 to 102, and a lerp of 0.5 covers half of that in one update.
        Assert.Equal(new Vector2(100, 52), Dot(sprite).m_draw_pos);
        Assert.Equal(1f, Dot(sprite).m_alpha_rate);
    }

    [Fact]
    public void ADotFarFromHomeFadesAndIsGone()
    {
        GePolySprite sprite = Sprite(lerp: 1f);
        Dot(sprite).m_vel = new Vector2(5, 0);
        sprite.Update(1, isUpdateDot: true); // 5 of 20 units away, at a dot size of 2
        // A quarter of the way out gives 1 - 0.25 * 0.25 = 0.9375, and the rate is the square of
        // that.
        Assert.Equal(0.9375f * 0.9375f, Dot(sprite).m_alpha_rate);
        sprite.Update(1, isUpdateDot: true); // alphas rest every second time
        Assert.Equal(0.9375f * 0.9375f, Dot(sprite).m_alpha_rate);

        // The dot passes 20 units in an update that leaves alphas alone, so it vanishes only at 25
        // and from then on stays there.
        for (int i = 0; i < 10; i++) sprite.Update(1, isUpdateDot: true);
        Assert.Equal(0f, Dot(sprite).m_alpha_rate);
        Assert.Equal(new Vector2(-2 + 25, 2), Dot(sprite).m_draw_pos);
        // A reset moves the sprite but does not bring back dots that are gone.
        sprite.ResetWithPos(0, 0, 0);
        Assert.Equal(0f, Dot(sprite).m_alpha_rate);
    }

    [Fact]
    public void DotsAreWrittenTurnedAboutTheSprite()
    {
        GePolySprite.SetupSystem(VcgBlendMode.kAdd, VcgBlendMode.kAdd, VcgBlendMode.kNormal, s_dot);
        GePolySprite sprite = Sprite(lerp: 1f);
        sprite.ResetWithPos(100, 50, 7);
        sprite.Update(1, isUpdateDot: true);
        // A dot with no alpha gets no quad, so four dots add only three.
        sprite.GetRuntimeData()[1].m_alpha_rate = 0f;
        sprite.Rotation = VclMath.kAngle90;

        int first = VcgVertexBuffer.UseVertices2dRectTex1;
        sprite.PresetDraw();
        sprite.Draw();
        Assert.Equal(first + 3, VcgVertexBuffer.UseVertices2dRectTex1);
        // The lower left dot (98, 52) has come to the upper left, and its own upper left corner to the upper right.
        Assert.Equal(new Vector3(99, 47, 7), VcgVertexBuffer.Pos2dRectTex1[first * 4]);

        sprite.Color.a = 0f;
        sprite.Draw();
        Assert.Equal(first + 3, VcgVertexBuffer.UseVertices2dRectTex1);
    }

    [Fact]
    public void ASpriteFromThePoolInheritsNothing()
    {
        GePolySprite sprite = Sprite(lerp: 1f);
        sprite.SetDrawEntity(new StgDrawEntity());
        sprite.TearDown();
        Assert.Equal(0, sprite.GetPixelCnt());
        // Without dots, Update and Draw must still run through, as a sprite may be called between
        // TearDown and Create.
        sprite.Update(1, isUpdateDot: true);
        sprite.Draw();

        sprite.Create(new GePolySpriteData([Vector2.Zero]), 2, 1, 1);
        Assert.Equal(1, sprite.GetPixelCnt());
        Assert.Equal(Vector2.Zero, Dot(sprite).m_draw_pos);
    }

    /// <summary>Four dots of size 2, the first at (-2, 2).</summary>
    private static GePolySprite Sprite(float lerp)
    {
        var sprite = new GePolySprite();
        sprite.Create(Layout(Image(2, 2), 4), 2, lerp, lerp);
        return sprite;
    }

    /// <summary>
    /// Returns a reference, so that tests can set a dot's velocity or alpha in the sprite's own
    /// data.
    /// </summary>
    private static ref GePolySpritePixelRuntime Dot(GePolySprite sprite) => ref sprite.GetRuntimeData()[0];

    private static GePolySpriteData Layout(HostImage image, float gridSize) =>
        GePolySprite.PolySpriteWithImageUV(image, Vector2.Zero, Vector2.One, gridSize)!;

    private static HostImage Image(int width, int height)
    {
        // Filling all bytes with 255 also sets the alphas, without which Layout would find no
        // dots.
        var image = new HostImage(width, height);
        Array.Fill(image.Pixels, (byte)255);
        return image;
    }
}
