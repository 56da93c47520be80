/*
 * Checks what an object hands over for drawing: the flight of its dots when it bursts, its glow
 * and the rectangles it records. DotDummy draws a sprite with a single dot, so that the first
 * runtime entry tells the whole result. The recording test compares with a static vertex counter
 * and therefore works with differences, not with totals.
 */
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Tests.Stg;

public class StgObjectDrawingTests
{
    /// <summary>
    /// After the type come the place of the dot and the bounds of its velocity in x and y. Equal
    /// bounds ask for an exact value, as with kQuarter, where the dot (2, -20) flies at (2, -1.5).
    /// </summary>
    [Theory]
    [InlineData(StgPolySpriteSpreadType.kQuarter, 2, -20, 2, 2, -1.5f, -1.5f)]
    [InlineData(StgPolySpriteSpreadType.kSplitVertical, 0, 5, -8, -2, 0, 0)]
    [InlineData(StgPolySpriteSpreadType.kSplitVerticalRev, 0, 5, 2, 8, 0, 0)]
    [InlineData(StgPolySpriteSpreadType.kTearHorizontal, 0, 5, 2, 8, 0, 0)]
    [InlineData(StgPolySpriteSpreadType.kOutY, 10, 0, 0.5f, 1, -1.5f, -1)]
    public void ObjectsBurstInManyWays(
        StgPolySpriteSpreadType type, float x, float y, float minX, float maxX, float minY, float maxY)
    {
        var dummy = new DotDummy(new Vector2(x, y));
        dummy.SetupPolySpriteSpread(type);
        Vector2 vel = dummy.Sprite.GetRuntimeData()[0].m_vel;
        Assert.InRange(vel.X, minX, maxX);
        Assert.InRange(vel.Y, minY, maxY);
        dummy.SetupPolySpriteSpread(type); // what flies already is gone
        Assert.Equal(0f, dummy.Sprite.GetRuntimeData()[0].m_alpha_rate);
    }

    [Fact]
    public void TheGlowTellsHowAnObjectFares()
    {
        StgObject.SetCommonParam(Color4f.White, Color4f.White);
        // The damage color differs from the common white, so the checks can tell which of the two
        // was used.
        var dummy = new DotDummy(Vec2f.Zero) { DamageColor = new Color4f(1f, 0.5f, 0.5f, 1f) };
        Assert.Equal(0.25f, dummy.CalcGlow().a);
        dummy.Attr |= StgObject.Attribute.kDamageColor;
        // The glow stays white at a lower alpha, while the object itself is drawn in its damage
        // color.
        Assert.Equal(new Color4f(1f, 1f, 1f, 0.2f), dummy.CalcGlow());
        Assert.Equal(dummy.DamageColor, dummy.DrawColor);
        dummy.Suicide();
        // Suicide is only a request; this update carries it out, and the glow falls to 0.05.
        dummy.Update(1f);
        Assert.Equal(0.05f, dummy.CalcGlow().a);
        dummy.SetupPolySpriteSpread(StgPolySpriteSpreadType.kOut);
        Assert.Equal(0.8f, dummy.CalcGlow().a);
        StgObject.SetupStgObjectSystem();
    }

    [Fact]
    public void HiddenAndTransparentObjectsRecordNothing()
    {
        Dummy dummy = Dummy.Make();
        dummy.Attr |= StgObject.Attribute.kDrawTexture;
        dummy.ApplyDrawing();
        int before = VcgVertexBuffer.UseVertices2dRectTex1;
        Assert.True(dummy.PresetDraw());
        dummy.Draw();
        // One rectangle was recorded for one Draw.
        Assert.Equal(before + 1, VcgVertexBuffer.UseVertices2dRectTex1);
        Assert.True(VcgDraw.ForceAppend); // the next object of the list joins

        dummy.Attr |= StgObject.Attribute.kNotDraw;
        Assert.True(dummy.PresetDraw()); // its state serves the objects after it
        dummy.Draw();
        dummy.Attr &= ~StgObject.Attribute.kNotDraw;
        dummy.Alpha = 0.001f;
        // The new alpha has to be applied before it can decide about the drawing.
        dummy.ApplyDrawing();
        dummy.Draw();
        // Still the same count, so neither the hidden nor the transparent Draw has added anything.
        Assert.Equal(before + 1, VcgVertexBuffer.UseVertices2dRectTex1);
        Assert.False(VcgDraw.ForceAppend);
        VcgDraw.Flip();
    }

    private sealed class DotDummy : StgObject
    {
        private readonly GePolySpriteData m_data;

        public DotDummy(Vector2 dot)
        {
            // Must be set before Create, which asks CreateDrawEntity for the sprite made from this
            // data.
            m_data = new GePolySpriteData([dot]);
            Create(Point3f.Zero);
        }

        public GePolySprite Sprite => m_draw_entity!.m_poly_sprite!;

        public Color4f CalcGlow()
        {
            // The glow is worked out while the drawing is applied; without this call the sprite
            // would show an older one.
            ApplyDrawing();
            return Sprite.GlowColor;
        }

        protected override StgDrawEntity CreateDrawEntity()
        {
            var entity = new StgDrawEntity { m_poly_sprite = new GePolySprite() };
            entity.m_poly_sprite.Create(m_data, 3f, 1f, 1f);
            return entity;
        }
    }
}
