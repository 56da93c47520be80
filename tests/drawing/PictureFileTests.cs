/*
 * Checks the way of pictures between files, textures and render targets. Graphics calls go through
 * canvas.Run to the thread that owns the window, while decoding a finished file stays on the
 * test's own thread. Each test writes into its own temporary folder, which Dispose deletes.
 * TextureFromFile answers a damaged file with null, while a texture on demand throws only when its
 * pixels are loaded.
 */
using Quorvane.Framework;
using Quorvane.Host;

namespace Quorvane.Tests.Drawing;

[Collection(Canvas.kName)]
public sealed class PictureFileTests(Canvas canvas) : IDisposable
{
    private readonly string m_folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(m_folder, recursive: true);

    /// <summary>A part of a target, its y counted from the bottom, comes back upright and in the size asked for.</summary>
    [DisplayTheory]
    [InlineData(true, 0)]
    [InlineData(false, 255)]
    public void TargetsBecomePictures(bool alpha, int clearAlpha)
    {
        string path = Path.Combine(m_folder, "img", "shot.png"); // the folder is made as needed
        canvas.Run(() =>
        {
            VcgRenderTexture target = new(320, 568);
            VcgDraw.Flip();
            target.SetRenderTarget(isClear: true);
            // Covers rows 368 to 467 from the top. The rectangle below reaches 200 up from the
            // bottom, which is rows 368 to 567, so red fills its upper half and, at half size,
            // rows 0 to 49 of the picture.
            Shapes.Quad(0f, 368f, 200f, 100f, 0f, Color4f.Red);
            VcgDraw.Flip();
            VcgDraw.Replay();
            Rect4f lowerLeft = new(0f, 0f, 200f, 200f);
            Assert.True(VcgTextureUtil.WriteRenderTextureToPngFile(target, lowerLeft, new Vector2(100f, 100f), path, alpha));
            Rect4f outside = new(400f, 0f, 10f, 10f);
            // This rectangle starts beyond the width of 320, so nothing is written, and the first
            // picture must still be in the file when it is decoded below.
            Assert.False(VcgTextureUtil.WriteRenderTextureToPngFile(target, outside, new Vector2(10f, 10f), path, alpha));
            target.Dispose();
        });
        HostImage picture = HostImage.Decode(File.ReadAllBytes(path))!;
        Assert.Equal((100, 100), (picture.Width, picture.Height));
        Shapes.AssertNear(picture[50, 20], 255, 0, 0);
        Shapes.AssertNear(picture[50, 80], 0, 0, 0, clearAlpha);
    }

    /// <summary>A picture of the game is loaded when it is first drawn, and then stops the game when it is damaged.</summary>
    [DisplayFact]
    public void PicturesOfTheGameWaitForTheirFirstUse()
    {
        string path = Path.Combine(m_folder, "waiting.png");
        var picture = new HostImage(3, 2);
        picture.Pixels.AsSpan().Fill(byte.MaxValue);
        byte[] file = picture.ToPng(alpha: true)!;
        canvas.Run(() =>
        {
            // The cut takes PNG's 12-byte end chunk and some of what stands before it. The header
            // stays, so the size is known although the pixels can't be decoded.
            File.WriteAllBytes(path, file[..^20]);
            using VcgTexture damaged = VcgTexture.TextureOnDemand(path)!;
            Assert.Equal(new Vector2(3f, 2f), damaged.Size);
            Assert.Throws<HostException>(VcgGraphics.LoadPendingTextures);

            File.WriteAllBytes(path, file);
            using VcgTexture whole = VcgTexture.TextureOnDemand(path)!;
            Assert.NotEqual(0u, VcgGraphics.TextureId(whole.Index));
            VcgGraphics.LoadPendingTextures(); // nothing is left to load

            using VcgTexture ahead = VcgTexture.TextureOnDemand(path)!;
            VcgGraphics.LoadPendingTextureAhead();
            // Waiting for the image here lets the next call pick it up without depending on
            // timing.
            VcgImageAhead.Begin(path).Wait();
            VcgGraphics.LoadPendingTextureAhead();
            Assert.False(VcgImageAhead.Take(path, out _)); // the texture has it
        });
    }

    [DisplayFact]
    public void DamagedPicturesGiveNoTexture()
    {
        string path = Path.Combine(m_folder, "damaged.png");
        // A PNG signature with no whole chunk after it.
        File.WriteAllBytes(path, [0x89, 0x50, 0x4E, 0x47, 13, 10, 26, 10, 1, 2, 3]);
        canvas.Run(() =>
        {
            Assert.Null(VcgTexture.TextureFromFile(path));
            Assert.Null(VcgTexture.TextureFromFile(Path.Combine(m_folder, "missing.png")));
        });
    }
}
