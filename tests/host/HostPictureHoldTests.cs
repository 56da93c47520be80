/*
 * Checks that a picture kept from the screen can be laid over whatever was drawn since, by keeping
 * red, clearing to blue and laying the red back in.
 */
using Quorvane.Host;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Host;

[Collection(Canvas.kName)]
public class HostPictureHoldTests(Canvas canvas)
{
    [DisplayFact]
    public void KeptPictureComesBackWhole() => canvas.Run(() =>
    {
        (byte, byte, byte, byte) red = (200, 10, 20, 255);
        var hold = new HostPictureHold();
        HostGraphics.BindFrameBuffer(0);
        HostGraphics.Clear(isColor: true, isDepth: true, red);
        hold.Keep();
        HostGraphics.Clear(isColor: true, isDepth: true, (0, 0, 255, 255));
        hold.LayIn();

        HostImage screen = HostImage.FromScreen();
        // Opposite corners are compared, so a picture that came back too small would show the
        // blue.
        Assert.Equal((red, red), (screen[0, 0], screen[screen.Width - 1, screen.Height - 1]));
    });
}
