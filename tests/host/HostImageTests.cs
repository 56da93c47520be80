/*
 * Stores a made-up picture as PNG and reads it back, expecting equal size and bytes, and nothing
 * from a file that was cut.
 */
using Quorvane.Host;

namespace Quorvane.Tests.Host;

public sealed class HostImageTests
{
    /// <summary>Flat, smooth and random rows are each stored in another way, and narrow pictures have no long rows.</summary>
    [Theory]
    [InlineData(1, 3)]
    [InlineData(67, 50)]
    public void PicturesComeBackAsTheyWereStored(int width, int height)
    {
        // The fixed seed gives the same picture in each run.
        var random = new Random(5);
        var picture = new HostImage(width, height);
        for (int i = 0; i < picture.Pixels.Length; i++)
        {
            // A pixel has four bytes. The pattern changes every ten rows, so 50 rows show all
            // five, while the picture of three rows has only the flat one.
            int row = i / 4 / width, column = i / 4 % width;
            // The cast keeps the low byte, so column * row wraps around, as in 66 * 39 = 2574,
            // which becomes 14.
            picture.Pixels[i] = (byte)((row / 10 % 5) switch
            {
                0 => 200,
                1 => column * 3,
                2 => row * 7,
                3 => column * row,
                _ => random.Next(),
            });
        }

        byte[] file = picture.ToPng(alpha: true)!;
        HostImage stored = HostImage.Decode(file)!;
        Assert.Equal((width, height), (stored.Width, stored.Height));
        Assert.Equal(picture.Pixels, stored.Pixels);
        Assert.Null(HostImage.Decode(file[..^30])); // cut short
    }
}
