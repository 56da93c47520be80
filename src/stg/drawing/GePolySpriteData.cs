using Quorvane.Host;

namespace Quorvane.Stg;

/// <summary>The opaque pixels of a picture as dots about its centre; shared by all sprites that show it.</summary>
public sealed class GePolySpriteData(Vector2[] homes)
{
    private const int kBytesPerPixel = 4;
    private const int kAlphaByte = 3;

    /// <summary>Where each dot belongs, y downward.</summary>
    public readonly Vector2[] Homes = homes;

    /// <summary>One dot for each visible pixel between two corners, rows from the picture's bottom.</summary>
    public static GePolySpriteData FromImage(HostImage image, Vector2 corner, Vector2 opposite, float gridSize)
    {
        Vector2 half = (opposite - corner) * gridSize / 2f;
        var homes = new List<Vector2>();
        for (int row = (int)corner.Y; row < (int)opposite.Y; row++)
        {
            for (int column = (int)corner.X; column < (int)opposite.X; column++)
            {
                if (image.Pixels[(row * image.Width + column) * kBytesPerPixel + kAlphaByte] == 0) continue;
                homes.Add(new Vector2(
                    gridSize / 2f + (column - corner.X) * gridSize - half.X,
                    -(gridSize / 2f + (row - corner.Y) * gridSize - half.Y)));
            }
        }
        return new GePolySpriteData([.. homes]);
    }
}
