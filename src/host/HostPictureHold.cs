using System.Runtime.InteropServices;
using Raylib_cs;

namespace Quorvane.Host;

/// <summary>
/// Shows one drawn picture for several pictures of a fast display. Each swap waits for the display but leaves an
/// old picture behind, so the new one is kept aside and laid in again.
/// </summary>
public sealed class HostPictureHold
{
    // OpenGL's names.
    private const uint kReadFrameBuffer = 0x8CA8;
    private const uint kDrawFrameBuffer = 0x8CA9;
    private const int kColorBuffer = 0x4000;

    private uint m_copy;

    public void Show(int pictures)
    {
        if (pictures > 1) Keep();
        HostWindow.Swap();
        for (int i = 1; i < pictures; i++)
        {
            LayIn();
            HostWindow.Swap();
        }
    }

    internal void Keep() => Copy(from: 0, to: CopyBuffer());

    internal void LayIn() => Copy(from: m_copy, to: 0);

    private uint CopyBuffer()
    {
        if (m_copy != 0) return m_copy;
        Vector2 size = HostWindow.RenderSize;
        m_copy = Raylib.LoadRenderTexture((int)size.X, (int)size.Y).Id;
        return m_copy;
    }

    private static void Copy(uint from, uint to)
    {
        Vector2 size = HostWindow.RenderSize;
        Rlgl.BindFramebuffer(kReadFrameBuffer, from);
        Rlgl.BindFramebuffer(kDrawFrameBuffer, to);
        BlitFramebuffer(0, 0, (int)size.X, (int)size.Y, 0, 0, (int)size.X, (int)size.Y, kColorBuffer);
        Rlgl.DisableFramebuffer();
    }

    // The binding's own declaration lacks the parameters.
    [DllImport("raylib", EntryPoint = "rlBlitFramebuffer", CallingConvention = CallingConvention.Cdecl)]
    private static extern void BlitFramebuffer(
        int sourceX, int sourceY, int sourceWidth, int sourceHeight,
        int targetX, int targetY, int targetWidth, int targetHeight, int buffers);
}
