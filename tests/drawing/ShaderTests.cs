/*
 * Checks the shader effects by drawing a small texture over the whole view and reading single
 * pixels. A table maps the name of a look to the action that sets it. DrawTexture makes the
 * texture on the canvas's thread, runs that action while the frame is recorded, draws the quad and
 * disposes the texture after the replay. The last test leaves this path and draws a lit mesh and a
 * line through a camera.
 */
using Quorvane.Framework;
using Quorvane.Host;

namespace Quorvane.Tests.Drawing;

[Collection(Canvas.kName)]
public class ShaderTests(Canvas canvas)
{
    private const uint kTexel = 0xFF3264C8; // (200, 100, 50), of brightness 124
    private static readonly Vector2 s_view = new(320f, 568f);

    /// <summary>
    /// These are actions rather than values because they set drawing state, which has to happen
    /// while the frame is recorded.
    /// </summary>
    private static readonly Dictionary<string, Action> s_looks = new()
    {
        ["plain"] = () => VcgDraw.Program = VcgShaderProgram.kTexture0,
        ["a free slot"] = () => VcgDraw.Program = VcgShaderProgram.kDUMMY_06,
        ["half grey"] = () => VcgShaderHelper.SetMono(0.5f),
        ["negative"] = () => VcgShaderHelper.SetMonoNegaposi(1f),
        ["without saturation"] = () => VcgShaderHelper.SetSaturation(0f),
        ["saturated"] = () => VcgShaderHelper.SetSaturation(2f),
        ["half faded to blue"] = () => VcgShaderHelper.SetFade(new Color4f(0f, 0f, 1f, 0.5f)),
        ["three bands"] = () => VcgShaderHelper.SetThreshold3(0.1f, 0.6f, Color4f.Red, Color4f.Green, Color4f.Blue),
        ["blurred"] = () => VcgShaderHelper.SetRadialBlur(s_view / 2f, s_view, 0.1f, [0.4f, 0.3f, 0.2f, 0.1f, 0f], 1f),
        ["grey far from the centre"] = () => VcgShaderHelper.SetMonoGradation(Vector2.Zero, s_view, 1f, 100f),
        ["unchanged in the centre"] = () => VcgShaderHelper.SetMonoGradation(new Vector2(160.5f, 284.5f), s_view, 1f, 1f),
    };

    /// <summary>
    /// Grey is the brightness 124, so "half grey" gives (200 + 124) / 2 = 162. "saturated" doubles
    /// the distance from grey: 124 + 2 * 76 = 276 is cut to 255, 124 - 2 * 24 is 76, and 124 - 2 *
    /// 74 is cut to 0. "three bands" gives green because 124 / 255 = 0.49 lies between 0.1 and 0.6.
    /// </summary>
    [DisplayTheory]
    [InlineData("plain", 200, 100, 50)]
    [InlineData("a free slot", 200, 100, 50)]
    [InlineData("half grey", 162, 112, 87)]
    [InlineData("negative", 131, 131, 131)]
    [InlineData("without saturation", 124, 124, 124)]
    [InlineData("saturated", 255, 76, 0)]
    [InlineData("half faded to blue", 100, 50, 152)]
    [InlineData("three bands", 0, 255, 0)]
    [InlineData("blurred", 200, 100, 50)]
    [InlineData("grey far from the centre", 124, 124, 124)]
    [InlineData("unchanged in the centre", 200, 100, 50)]
    public void ProgramsColourTheirTexture(string look, int r, int g, int b)
    {
        HostImage image = DrawTexture(s_looks[look], 1, kTexel);
        Shapes.AssertNear(image[160, 284], r, g, b, tolerance: 2);
    }

    [DisplayFact]
    public void MosaicShowsTheMiddleOfEachCell()
    {
        // Without the mosaic, column 10 would show the red texel and column 310 the blue one. One
        // cell spans the view here, so both show the middle texel.
        HostImage image = DrawTexture(() => VcgShaderHelper.SetMosaic(1f, 0f), 3, 0xFF0000FF, kTexel, 0xFFFF0000);
        Shapes.AssertNear(image[10, 284], 200, 100, 50);
        Shapes.AssertNear(image[310, 284], 200, 100, 50);
    }

    /// <summary>A change of the fade between two draws must not reach the first one.</summary>
    [DisplayFact]
    public void EachDrawKeepsItsParameters()
    {
        HostImage image = DrawTexture(() =>
        {
            VcgShaderHelper.SetFade(Color4f.Red);
            Shapes.TexturedQuad(0f, 0f, 320f, 284f);
            VcgShaderHelper.SetFade(Color4f.Green);
            Shapes.TexturedQuad(0f, 284f, 320f, 284f);
            // DrawTexture draws its own quad over the whole view after this, so blue is added to
            // both halves: red becomes (255, 0, 255) and green (0, 255, 255).
            VcgShaderHelper.SetFade(Color4f.Blue);
            VcgDraw.Blend = VcgBlendMode.kAdd;
        }, 1, kTexel);
        Shapes.AssertNear(image[160, 100], 255, 0, 255);
        Shapes.AssertNear(image[160, 400], 0, 255, 255);
    }

    /// <summary>Solids stand on the floor that the streams draw, and light falls from where it was put.</summary>
    [DisplayFact]
    public void SolidsMeetTheFloorAndTheLight()
    {
        VcgMesh mesh = new()
        {
            Positions = [new(14f, 0f, -1f), new(16f, 0f, -1f), new(16f, 0f, 1f), new(14f, 0f, 1f)],
            Normals = [Vector3.UnitY, Vector3.UnitY, Vector3.UnitY, Vector3.UnitY],
            Indices = [0, 1, 2, 2, 3, 0],
        };
        Matrix4x4 place = new(1, 0, 0, 0, 0, 1, 0, 0, 0, 0, -1, -30, 0, 0, 0, 1); // callers negate z
        HostImage image = canvas.Draw(() =>
        {
            VcgCamera camera = new();
            camera.Perspective(60f, 320f / 568f, 1f, 1000f);
            camera.SetLookAt(new Vector3(0f, 69f, -20f), new Vector3(0f, 0f, 30f), Vector3.UnitY);
            camera.UpdateAndApply();
            // The mesh faces up and the light falls with a y of -0.6, so it gets 0.6 * 255 = 153;
            // the 0.13 adds nothing to that.
            VcgShaderHelper.SetPrimitiveDirLight(Color4f.White, new Vector3(0f, -0.6f, 0.8f), 0.13f, isInverseZ: true);
            VcgDraw.Blend = VcgBlendMode.kNone;
            VcgDraw.SetAction(_ => mesh.Draw(place), 0);
            VcgDraw.Program = VcgShaderProgram.kPrimitive;
            VcgDraw.Draw2dLine([new(15f, 0f, 20f, 0xFF0000FF), new(15f, 0f, 40f, 0xFF0000FF)], 2);
        });
        Shapes.AssertNear(image[243, 284], 153, 153, 153, tolerance: 2); // beside the line through the solid's middle
        Shapes.AssertNear(image[249, 284], 153, 153, 153, tolerance: 2);
        // The camera is about 85 away from x = 15, which lands near column 246, while the solid's
        // edges at 14 and 16 land near 241 and 252.
        Assert.Contains(Enumerable.Range(245, 3), x => image[x, 284].R > 200 && image[x, 284].G < 100);
        canvas.Run(mesh.Dispose);
    }

    private HostImage DrawTexture(Action setLook, int width, params uint[] pixels)
    {
        VcgTexture? texture = null;
        canvas.Run(() => texture = Shapes.Texture(width, pixels));
        HostImage image = canvas.Draw(() =>
        {
            VcgDraw.Texture = texture!.Index;
            // Runs after the texture is set and before the full quad, so a look can also record
            // draws of its own beneath it.
            setLook();
            Shapes.TexturedQuad(0f, 0f, Canvas.kWidth, Canvas.kHeight);
        });
        canvas.Run(texture!.Dispose);
        return image;
    }
}
