namespace Quorvane.Framework;

/// <summary>
/// Records drawing on the update thread; the main thread replays it one frame later while the next frame is
/// being recorded. Draws with equal state from the same stream join into one command.
/// </summary>
public static partial class VcgDraw
{
    private static VcgDrawList s_recording = new(0, 0, 0, 0, 0);
    private static VcgDrawList s_recorded = new(0, 0, 0, 0, 0);

    /// <summary>The shader program of the following draws.</summary>
    public static VcgShaderProgram Program;

    public static VcgBlendMode Blend;

    /// <summary>Texture slot of the following draws; 0 is none.</summary>
    public static uint Texture;

    /// <summary>Joins the next draws to the previous one whatever their state, as long as the stream is the same.</summary>
    public static bool ForceAppend;

    internal static VcgDrawList Recording => s_recording;

    /// <summary>Makes the streams and command lists, and what replaying needs of the graphics card. Main thread.</summary>
    public static void SetupSystem(int lines, int prims, int textured, int rects, int commands)
    {
        s_recording = new VcgDrawList(lines, prims, textured, rects, commands);
        s_recorded = new VcgDrawList(lines, prims, textured, rects, commands);
        ResetState();
        VcgShader.SetupSystem();
        VcgReplay.SetupSystem(prims + textured, rects, lines);
    }

    /// <summary>Frees everything of the drawing system, also what still waits to be disposed. Main thread.</summary>
    public static void TearDownSystem()
    {
        s_recording.Clear();
        s_recorded.Clear();
        VcgDisposal.Flip();
        VcgDisposal.Run();
        VcgReplay.TearDownSystem();
        VcgShader.TearDownSystem();
    }

    /// <summary>Hands the recorded frame to the replay and starts an empty one. Main thread, while nobody records.</summary>
    public static void Flip()
    {
        (s_recording, s_recorded) = (s_recorded, s_recording);
        s_recording.Clear();
        VcgDisposal.Flip();
        ResetState();
    }

    /// <summary>Draws the frame that the last flip handed over, then frees what was disposed before. Main thread.</summary>
    public static void Replay(bool isShown = true)
    {
        if (isShown) VcgReplay.Run(s_recorded);
        VcgDisposal.Run();
    }

    private static void ResetState()
    {
        Program = VcgShaderProgram.kPrimitive;
        Blend = VcgBlendMode.kNormal;
        Texture = 0;
        ForceAppend = false;
        s_boundTexture = 0;
        ForgetParameters();
    }
}
