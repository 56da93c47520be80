/*
 * Draws one sample picture with a series of shader settings, then with a ripple and two ring
 * distortions. Each Draw renders the sample first, because what follows reads its target as a
 * texture. The table s_programs fills the first grid cells, DrawRipple takes the next one, and
 * DrawDistortions uses the lower part of the page. Ripple and left ring go through prepared draw
 * actions, while the right ring sets its state directly.
 */
using Quorvane.Framework;

namespace Quorvane.Playtest;

/// <summary>One picture through every program that changes pictures.</summary>
public sealed class ProgramsPage : GalleryPage
{
    private const int kColumns = 4;
    private const float kSide = 70f;

    private static readonly float[] s_blur = [0.3f, 0.25f, 0.2f, 0.15f, 0.1f];

    /// <summary>
    /// The position in this table decides the cell, and the ripple follows the last entry. With 11
    /// entries it gets index 11, at (279, 266); a further row of entries would move towards the
    /// distortions.
    /// </summary>
    private static readonly (string Name, Action Set)[] s_programs =
    [
        ("texture", () => VcgDraw.Program = VcgShaderProgram.kTexture0),
        ("fade to blue", () => VcgShaderHelper.SetFade(new Color4f(0f, 0f, 1f, 0.5f))),
        ("saturation 0.3", () => VcgShaderHelper.SetSaturation(0.3f)),
        ("saturation 2", () => VcgShaderHelper.SetSaturation(2f)),
        ("grey", () => VcgShaderHelper.SetMono(1f)),
        ("negative", () => VcgShaderHelper.SetMonoNegaposi(1f)),
        ("grey outside", () => VcgShaderHelper.SetMonoGradation(new Vector2(0.5f), Vector2.One, 1f, 2.5f)),
        ("mosaic 12", () => VcgShaderHelper.SetMosaic(12f, 12f)),
        ("radial blur", () => VcgShaderHelper.SetRadialBlur(new Vector2(0.5f), Vector2.One, 0.08f, s_blur, 1f)),
        ("glitch", () => VcgShaderHelper.SetGlitch0(0.15f)),
        ("three bands", () => VcgShaderHelper.SetThreshold3(
            0.3f, 0.6f, new Color4f(0.1f, 0f, 0.3f), new Color4f(0.9f, 0.2f, 0.4f), new Color4f(1f, 0.95f, 0.7f))),
    ];

    private readonly VcgDrawAction m_ripples;
    private readonly VcgDrawAction m_distortions;
    private GallerySample m_sample = null!;

    /// <summary>
    /// The actions are built once but read m_sample only when they run, so they find the sample
    /// that Setup creates later.
    /// </summary>
    public ProgramsPage()
    {
        m_ripples = _ => GeGraphicsUtilDirect.DrawRippleDirectAll(0, VcgBlendMode.kNormal, m_sample.Target.Texture);
        m_distortions = _ => GeGraphicsUtilDirect.DrawCircleDistortionDirectAll(VcgBlendMode.kNone, m_sample.Target.Texture);
    }

    public override string Title => "Shader programs";

    public override void Setup() => m_sample = new GallerySample();

    public override void TearDown() => m_sample.Dispose();

    public override void Draw(GalleryLabels labels, int frame)
    {
        m_sample.Draw();
        VcgDraw.ForceAppend = false;
        for (int i = 0; i < s_programs.Length; i++)
        {
            Vector2 at = Place(i);
            s_programs[i].Set();
            // Set after the entry's own action, so each cell is blended alike whatever that action
            // changes.
            VcgDraw.Blend = VcgBlendMode.kNormal;
            m_sample.Target.DrawAs(at, new Vector2(kSide), Color4f.White);
            labels.AddCentered(at.X, at.Y + kSide / 2f + 8f, s_programs[i].Name);
        }
        DrawRipple(labels, Place(s_programs.Length), frame);
        DrawDistortions(labels, frame);
    }

    private void DrawRipple(GalleryLabels labels, Vector2 at, int frame)
    {
        // The ripple's data is handed over before the action that draws it is set. One argument
        // follows the frame, which keeps the waves moving.
        GeGraphicsUtilDirect.DrawRipple(
            32, at, kSide / 2f, kSide / 2f, Color4f.White, 0, new Vector2(kSide), Vector2.Zero, Vector2.One, frame * 0.2f, 20.5f, 0.1f);
        VcgDraw.SetAction(m_ripples, 0);
        labels.AddCentered(at.X, at.Y + kSide / 2f + 8f, "ripple");
    }

    /// <summary>Both distortions bend the picture behind them, which covers the whole view here.</summary>
    private void DrawDistortions(GalleryLabels labels, int frame)
    {
        var view = new Vector2(150f, 150f);
        // The ring starts at 30 and gains half a unit per frame. At frame 90 it reaches 75, the
        // distance from the middle of the view to its edge.
        float radius = 30f + frame * 0.5f;
        var area = new Rect4f(0f, 0f, view.X, view.Y);
        GeGraphicsUtilDirect.DrawCircleDistortion(
            64, new Vector2(75f, 75f), radius * 0.5f, radius, new Color4f(0.4f, 1f, 1f, 0.3f), 0, area, MathF.PI, 0.05f);

        var left = new Vector2(82f, 440f);
        var right = new Vector2(238f, 440f);
        // Both undistorted pictures go down first, and the rings are then drawn over them.
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        m_sample.Target.DrawAs(left, view, Color4f.White);
        m_sample.Target.DrawAs(right, view, Color4f.White);

        VcgDraw.PushMatrix();
        // The ring is given in coordinates from 0 to 150, so the matrix moves that origin to the
        // picture's corner: (82, 440) - (75, 75) = (7, 365).
        VcgDraw.MultMatrix(Move(left - view / 2f));
        VcgDraw.SetAction(m_distortions, 0);
        VcgDraw.PopMatrix();

        VcgDraw.PushMatrix();
        VcgDraw.MultMatrix(Move(right - view / 2f));
        // Program, blend and texture are set by hand here, whereas the left ring's action passes
        // blend and texture as arguments.
        VcgDraw.Program = VcgShaderProgram.kTexture0_CircleDistortionSimple;
        VcgDraw.Blend = VcgBlendMode.kNone;
        VcgDraw.Texture = m_sample.Target.Texture;
        GeGraphicsUtilDirect.DrawDonutTexture(
            64, new Vector2(75f, 75f), radius * 0.5f, radius, new Color4f(0.4f, 1f, 1f, 0.3f), 0, area);
        VcgDraw.PopMatrix();
        labels.AddCentered(left.X, 526f, "ring distortion");
        labels.AddCentered(right.X, 526f, "simple ring distortion");
    }

    /// <summary>
    /// The offset stands in the fourth column. Matrix4x4.CreateTranslation puts it in the fourth
    /// row, so it can't simply replace this.
    /// </summary>
    private static Matrix4x4 Move(Vector2 by) => new(1, 0, 0, by.X, 0, 1, 0, by.Y, 0, 0, 1, 0, 0, 0, 0, 1);

    /// <summary>
    /// Index 5 is column 1 of row 1, which gives (121, 170).
    /// </summary>
    private static Vector2 Place(int index) => new(42f + index % kColumns * 79f, 74f + index / kColumns * 96f);
}
