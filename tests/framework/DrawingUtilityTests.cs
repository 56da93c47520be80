/*
 * Tests corner calculation, the cutting of scrolling textures and the life of a hexagon mask. The
 * drawing tests read the vertex buffers back through Recorded. These buffers are static, so the
 * class joins the SharedState collection, whose tests do not run side by side, and each drawing
 * test clears them right before the draw it inspects.
 */
using Quorvane.Framework;
using Quorvane.Tests.House;

namespace Quorvane.Tests.Framework;

[Collection(SharedState.kName)]
public class DrawingUtilityTests
{
    /// <summary>
    /// 16384 is a quarter turn. The offset is subtracted before turning: the corner (-16, -4) less
    /// (10, 0) is (-26, -4), which turns to (4, -26) and lands at (104, 24).
    /// </summary>
    public static TheoryData<int, float, float, float[]> Rectangles => new()
    {
        { 0, 0f, 0f, [84, 46, 116, 46, 116, 54, 84, 54] },
        { 16384, 0f, 0f, [104, 34, 104, 66, 96, 66, 96, 34] }, // clockwise
        { 16384, 10f, 0f, [104, 24, 104, 56, 96, 56, 96, 24] }, // the offset turns too
    };

    [Theory]
    [MemberData(nameof(Rectangles))]
    public void CornersFollowAngleAndOffset(int angle, float offsetX, float offsetY, float[] expected)
    {
        var corners = new Vector2[4];
        VcgVertexUtil.CalcRectVertices(
            new Vector2(100, 50), new Vector2(32, 8), angle, new Vector2(offsetX, offsetY), corners);
        float[] actual = [.. corners.SelectMany(c => new[] { c.X, c.Y })];
        for (int i = 0; i < 8; i++) Assert.Equal(expected[i], actual[i], 0.001f);
    }

    [Theory]
    [InlineData(0.4f, 2.6f, new[] { 0.4f, 1f, 0f, 1f, 0f, 0.6f })] // starts anew at each whole number
    [InlineData(5f, 6f, new[] { 0f, 1f })]
    [InlineData(-0.25f, 0.5f, new[] { 0.75f, 1f, 0f, 0.5f })]
    public void AScrollingQuadIsCutWhereThePictureBeginsAnew(float v1, float v2, float[] expected)
    {
        Recorded.Clear();
        Vector2[] quad = [new(0, 0), new(10, 0), new(10, 100), new(0, 100)];
        // The last two arguments confine the picture to u 0.5 to 1 and v 0 to 0.5 of the texture.
        // That is why the v values read back are doubled before they are compared.
        GeGraphicsUtil.DrawTextureAltUVScrollAs(
            quad, 0f, uint.MaxValue, new Vector2(0, v1), new Vector2(1, v2), new Vector2(0.5f, 0f), new Vector2(1f, 0.5f));

        float[] actual = [.. Recorded.RectUvs().SelectMany(uv => new[] { uv.Y * 2f, uv.W * 2f })];
        Assert.Equal(expected.Length, actual.Length);
        for (int i = 0; i < expected.Length; i++) Assert.Equal(expected[i], actual[i], 0.0001f);
        Assert.All(Recorded.RectUvs(), uv => Assert.Equal((0.5f, 1f), (uv.X, uv.Z)));
    }

    [Theory]
    [InlineData(2f, new[] { 5f, 15f, 15f, 15f, 7f, 0f })]
    [InlineData(0f, new[] { 5f, 15f, 7f, 0f })]
    public void AHexagonOpensStaysClosesAndNeverComesBack(float stayTime, float[] expectedRadii)
    {
        var mask = new GeHexMask { StayTime = stayTime };
        mask.SetDrawRangeCircle(160f, 284f, 350f);
        // Two more frames at radius 0 show that a closed cell does not open again.
        foreach (float radius in expectedRadii.Concat([0f, 0f]))
        {
            mask.Update(1f);
            Recorded.Clear();
            mask.Draw();
            Assert.Equal(radius, Recorded.FirstCircleRadius(), 0.01f);
        }
    }

    [Fact]
    public void AnEndingMaskLetsItsCellsFinishAndOpensNoOthers()
    {
        var mask = new GeHexMask();
        mask.SetDrawRangeCircle(160f, 284f, 1f);
        mask.Update(1f);
        mask.End();
        mask.Update(1f);
        Recorded.Clear();
        mask.Draw();
        // Taken before the next Clear empties the buffer. Without this count the final check for 0
        // would also pass for a mask that had drawn nothing at all.
        int vertices = VcgVertexBuffer.UseVertices2dPrim;
        // The cell still grows from 5 to its full 15 in the update after End.
        Assert.Equal(15f, Recorded.FirstCircleRadius(), 0.01f);

        for (int i = 0; i < 5; i++) mask.Update(1f);
        Recorded.Clear();
        mask.Draw();
        Assert.True(vertices > 0);
        Assert.Equal(0, VcgVertexBuffer.UseVertices2dPrim);
    }
}
