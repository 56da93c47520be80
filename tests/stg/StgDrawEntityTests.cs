/*
 * Checks the corners that a StgDrawEntity computes for its quad, and that tearing it down returns
 * both the entity and its sprite to their pools.
 */
using Quorvane.Stg;

namespace Quorvane.Tests.Stg;

public class StgDrawEntityTests
{
    [Theory]
    [InlineData(0f, 0, 84, 46, 116, 54)]
    [InlineData(0f, VclMath.kAngle90, 104, 34, 96, 66)]
    [InlineData(4f, 0, 76, 46, 108, 54)] // the scale applies to the offset as well
    public void TheQuadIsScaledAndTurnedAboutItsPlace(float offset, int angle, float x1, float y1, float x3, float y3)
    {
        var entity = new StgDrawEntity { m_size = new Vector2(16, 8), m_offset = new Vector2(offset, 0) };
        // The size (16, 8) scaled by (2, 1) reaches 16 and 4 from the centre, so corner 0 is (84,
        // 46). A quarter turn takes (-16, -4) to (4, -16), hence (104, 34).
        entity.CalcRectVertices(new Vector2(100, 50), new Vector2(2, 1), angle, VclVec2fWork.Array4);
        Assert.Equal(new Vector2(x1, y1), VclVec2fWork.Array4[0]);
        Assert.Equal(new Vector2(x3, y3), VclVec2fWork.Array4[2]);
    }

    [Fact]
    public void TearingDownGivesBackTheEntityAndItsSprite()
    {
        var entities = new VclObjectNormalPool<StgDrawEntity>(1);
        var sprites = new VclObjectNormalPool<GePolySprite>(1);
        StgDrawEntity? entity = entities.GetObj();
        entity.m_poly_sprite = sprites.GetObj();
        StgDrawEntity.SafeTearDown(ref entity);
        // The first call has set the reference to null, and a second must do nothing.
        StgDrawEntity.SafeTearDown(ref entity);
        Assert.Equal((0, 0), (entities.UsedCount, sprites.UsedCount));
        Assert.Null(entity);
    }
}
