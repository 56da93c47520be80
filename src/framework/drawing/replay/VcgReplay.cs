/*
 * Plays a recorded frame back in the order of its commands. Run has VcgGeometry upload all
 * vertices, resets the state and then executes command by command: draws set up the shader and
 * draw their range, while the others change the target, viewport, scissor, depth, matrices or
 * parameters for those that follow. That state lives in static fields, with Mvp, ViewportSize and
 * LineWidth open to other code. It is reset again at the end, so nothing carries over into the
 * next frame.
 */
using System.Diagnostics;
using Quorvane.Host;

namespace Quorvane.Framework;

/// <summary>Draws a recorded frame on the graphics card, command by command (main thread).</summary>
internal static class VcgReplay
{
    private const float kLinesPerHeight = 1136f; // a line is half a unit of the 568 units high view

    private static readonly VcgCamera s_wholeView = new(Vector2.Zero, new Vector2(320f, 568f));
    private static readonly Stack<Matrix4x4> s_projections = new();
    private static readonly Stack<Matrix4x4> s_matrices = new();

    /// <summary>
    /// Starts without room and grows in Upload; SetupSystem only spares it the growing.
    /// </summary>
    private static VcgGeometry s_geometry = new(0, 0, 0);
    private static Matrix4x4 s_projection;
    private static Matrix4x4 s_matrix;
    /// <summary>
    /// Kept because Clear sets the scissor again.
    /// </summary>
    private static Vector4 s_scissor;
    private static VcgGraphicsFuncType s_depthFunc;
    private static bool s_isDepthWritten;
    private static uint s_frameBuffer;

    /// <summary>Measures the frames that are drawn while there is one. For tools.</summary>
    public static VcgPassMeter? Meter { get; set; }

    /// <summary>From drawn vertices to the viewport.</summary>
    public static Matrix4x4 Mvp { get; private set; }

    public static Vector2 ViewportSize { get; private set; }

    /// <summary>
    /// In whole pixels and at least 1: a viewport 2272 high gives 2, one 568 high gives 0.5 and so
    /// 1.
    /// </summary>
    public static float LineWidth => MathF.Max(1f, MathF.Round(ViewportSize.Y / kLinesPerHeight));

    public static void SetupSystem(int corners, int rects, int lineEnds) =>
        s_geometry = new VcgGeometry(corners, rects, lineEnds);

    public static void TearDownSystem()
    {
        s_geometry.Dispose();
        VcgImmediate.TearDownSystem();
    }

    public static void Run(VcgDrawList list)
    {
        // Has to come before the loop, because it rewrites First and Count of the draws to the
        // ranges that s_geometry.Draw expects.
        s_geometry.Upload(list);
        VcgImmediate.StartFrame();
        ResetState();
        Meter?.StartFrame();
        for (int i = 0; i < list.Commands.Count; i++)
        {
            ref readonly VcgDrawCommand command = ref list.Commands.Array[i];
            Meter?.Begin();
            Execute(list, command);
            // Comes after Execute, so a command that binds a target is already counted with the
            // new one.
            Meter?.End(command, s_frameBuffer);
        }
        ResetState(); // whoever reads or draws outside a frame finds the screen
    }

    /// <summary>A target that is sampled while it is drawn into shows garbage on some machines.</summary>
    [Conditional("DEBUG")]
    public static void CheckTexture(uint texture) => Debug.Assert(
        texture == 0 || VcgRenderTexture.TextureOf(s_frameBuffer) != texture, "A render target is drawn into itself.");

    private static void ResetState()
    {
        // Pushes that were never popped end here and can't reach the next frame.
        s_projections.Clear();
        s_matrices.Clear();
        s_projection = s_wholeView.ViewProjection;
        s_matrix = Matrix4x4.Identity;
        Mvp = s_projection;

        BindFrameBuffer(0);
        SetViewport(new Vector4(Vector2.Zero, HostWindow.RenderSize.X, HostWindow.RenderSize.Y));
        // A scissor without size means none, see SetScissor.
        SetScissor(default);
        HostGraphics.ShowBothFaces();
        s_depthFunc = VcgGraphicsFuncType.kDisabled;
        s_isDepthWritten = false;
        ApplyDepth();
    }

    private static void Execute(VcgDrawList list, in VcgDrawCommand command)
    {
        switch (command.Type)
        {
            case VcgDrawCommandType.kLine:
                VcgShader.SetLineState(command.Blend);
                s_geometry.Draw(command);
                break;
            case VcgDrawCommandType.kPrim or VcgDrawCommandType.kTex1 or VcgDrawCommandType.kRectTex1:
                VcgShader.SetState(command.Program, command.Blend, command.Texture);
                s_geometry.Draw(command);
                break;
            case VcgDrawCommandType.kAction:
                // The state is set before the callback runs, so the callback finds the recorded
                // program, blend and texture. First is its place in Actions, and Count is handed
                // to it as the argument.
                VcgShader.SetState(command.Program, command.Blend, command.Texture);
                list.Actions[command.First](command.Count);
                break;
            case VcgDrawCommandType.kParameter:
                // Count names the parameter here and First is the place of its value.
                VcgShader.SetParameter(command.Program, (VcgShaderUniform)command.Count, list.Values[command.First]);
                break;
            case VcgDrawCommandType.kClear:
                // Count holds the bits of what to clear, First the place of the colour.
                Clear(command.Count, list.Values[command.First]);
                break;
            case VcgDrawCommandType.kBindFrameBuffer: BindFrameBuffer((uint)command.First); break;
            case VcgDrawCommandType.kViewport: SetViewport(list.Values[command.First]); break;
            case VcgDrawCommandType.kScissor: SetScissor(list.Values[command.First]); break;
            case VcgDrawCommandType.kTextureWrap:
                VcgGraphics.BindTexture(command.Texture);
                VcgGraphics.SetTextureWrap((VcgTextureWrap)command.First, (VcgTextureWrap)command.Count);
                break;
            case VcgDrawCommandType.kDepthFunc:
                s_depthFunc = (VcgGraphicsFuncType)command.First;
                ApplyDepth();
                break;
            case VcgDrawCommandType.kDepthWrite:
                s_isDepthWritten = command.First != 0;
                ApplyDepth();
                break;
            // Everything not handled above has to be a matrix command; ChangeMatrix throws for any
            // other type.
            default:
                ChangeMatrix(command, list.Matrices);
                // Worked out once here, after each matrix command, so draws can read Mvp as it is.
                Mvp = s_projection * s_matrix;
                break;
        }
    }

    /// <summary>
    /// Projection and matrix have a stack each. A pop needs an earlier push of its own kind in the
    /// same frame, as Stack.Pop throws when empty.
    /// </summary>
    private static void ChangeMatrix(in VcgDrawCommand command, VclBuffer<Matrix4x4> matrices)
    {
        switch (command.Type)
        {
            case VcgDrawCommandType.kSetProjection: s_projection = matrices[command.First]; break;
            case VcgDrawCommandType.kPushProjection: s_projections.Push(s_projection); break;
            case VcgDrawCommandType.kPopProjection: s_projection = s_projections.Pop(); break;
            // Multiplies from the right, the side on which s_matrix stands in Mvp, so the order of
            // recording matters.
            case VcgDrawCommandType.kMultMatrix: s_matrix *= matrices[command.First]; break;
            case VcgDrawCommandType.kPushMatrix: s_matrices.Push(s_matrix); break;
            case VcgDrawCommandType.kPopMatrix: s_matrix = s_matrices.Pop(); break;
            default: throw new UnreachableException($"{command.Type} changes no matrix.");
        }
    }

    private static void BindFrameBuffer(uint slot)
    {
        // Keeps the slot, not the id of the graphics card, because CheckTexture and the meter look
        // up the render texture by slot.
        s_frameBuffer = slot;
        HostGraphics.BindFrameBuffer(VcgRenderTexture.FrameBufferId(slot));
    }

    private static void SetViewport(Vector4 v)
    {
        // Rounded down before it is stored, so ViewportSize and the LineWidth made from it match
        // the pixels really set.
        int width = (int)MathF.Floor(v.Z);
        int height = (int)MathF.Floor(v.W);
        ViewportSize = new Vector2(width, height);
        HostGraphics.SetViewport((int)MathF.Floor(v.X), (int)MathF.Floor(v.Y), width, height);
    }

    private static void SetScissor(Vector4 v)
    {
        s_scissor = v;
        // A width or height of zero or less turns the scissor off; it does not hide everything.
        if (v.Z > 0f && v.W > 0f)
            HostGraphics.SetScissor(
                (int)MathF.Floor(v.X), (int)MathF.Floor(v.Y), (int)MathF.Floor(v.Z), (int)MathF.Floor(v.W));
        else HostGraphics.ClearScissor();
    }

    /// <summary>
    /// The card writes depth only while it tests. Whoever writes without testing does so first after a clear
    /// or from back to front, where the test always passes.
    /// </summary>
    private static void ApplyDepth()
    {
        // kAlways counts as not testing, since it lets everything pass. With writing on, the test
        // is switched on all the same: kDisabled and writing give (true, true), kAlways without
        // writing gives (false, false).
        bool isTesting = s_depthFunc is not (VcgGraphicsFuncType.kDisabled or VcgGraphicsFuncType.kAlways);
        HostGraphics.SetDepth(isTesting || s_isDepthWritten, s_isDepthWritten);
    }

    private static void Clear(int what, Vector4 color)
    {
        Color32 c = new Color4f(color.X, color.Y, color.Z, color.W).ToColor32();
        HostGraphics.Clear(
            (what & VcgDraw.kClearColor) != 0, (what & VcgDraw.kClearDepth) != 0,
            (c.r, c.g, c.b, c.a));
        // Scissor and depth are set again from the kept fields, so the next draws don't depend on
        // the state in which HostGraphics.Clear leaves them.
        SetScissor(s_scissor);
        ApplyDepth();
    }
}
