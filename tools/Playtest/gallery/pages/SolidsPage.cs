/*
 * Draws three rows of turning cubes on a grid of lines, seen through a rolling perspective camera.
 * Setup builds the cube mesh once, and each Draw renders the sample texture, places the camera and
 * switches depth testing on. It then sets a light program per row and a draw action whose number
 * tells DrawCubes which row to draw. The turn travels through m_turn, because the action carries
 * only that number. Depth is switched off again before the page's view returns.
 */
using Quorvane.Framework;

namespace Quorvane.Playtest;

/// <summary>Solids under light, on a floor drawn with lines, through cameras that roll and move.</summary>
public sealed class SolidsPage : GalleryPage
{
    private static readonly Color4f s_light = new(1f, 0.95f, 0.85f);
    private static readonly Vector3 s_lightDirection = new(0.4f, -0.8f, 0.5f);

    private readonly VcgCamera m_camera = new();
    private readonly VcgDrawAction m_drawCubes;
    private GallerySample m_sample = null!;
    private VcgMesh m_cube = null!;
    private float m_turn;

    public SolidsPage() => m_drawCubes = DrawCubes;

    public override string Title => "Solids and cameras in depth";

    public override void Setup()
    {
        m_sample = new GallerySample();
        m_cube = MakeCube();
        m_camera.Perspective(60f, 320f / 568f, 0.01f, 5000f);
    }

    public override void TearDown()
    {
        m_sample.Dispose();
        m_cube.Dispose();
    }

    public override void Draw(GalleryLabels labels, int frame)
    {
        m_sample.Draw();
        m_turn = frame * 0.02f;
        // Set anew on each frame before the roll, so that the roll starts from an upright camera
        // and doesn't add up.
        m_camera.SetLookAt(new Vector3(0f, 69f, -20f), new Vector3(0f, 0f, 30f), Vector3.UnitY);
        // Swings between -8 and 8, with one full swing in about 126 frames.
        m_camera.Rotate(0f, 0f, MathF.Sin(frame * 0.05f) * 8f);
        m_camera.UpdateAndApply();
        VcgDraw.SetDepthFunc(VcgGraphicsFuncType.kLEqual);
        VcgDraw.SetDepthWrite(true);
        DrawFloor();
        VcgDraw.ForceAppend = false;
        VcgDraw.Texture = m_sample.Target.Texture;
        VcgDraw.Blend = VcgBlendMode.kNone;
        VcgShaderHelper.SetPrimitiveDirLight(s_light, s_lightDirection, 0.13f, isInverseZ: true);
        // The number 0 reaches DrawCubes as its row. The program for a row must be set before its
        // action.
        VcgDraw.SetAction(m_drawCubes, 0);
        VcgShaderHelper.SetTexture0DirLight(s_light, s_lightDirection, 0.13f, isInverseZ: true);
        VcgDraw.SetAction(m_drawCubes, 1);
        VcgShaderHelper.SetTexture0DirLight(s_light, s_lightDirection, 0.13f, isInverseZ: true, fade: 0.6f);
        VcgDraw.SetAction(m_drawCubes, 2);
        // Later flat drawing should neither be hidden by the cubes nor write depth, so both
        // settings are undone here.
        VcgDraw.SetDepthFunc(VcgGraphicsFuncType.kDisabled);
        VcgDraw.SetDepthWrite(false);
        m_sample.ReturnToPage();
        labels.AddCentered(160f, 540f, "from below: lit, lit texture, texture faded to white; the camera rolls");
    }

    private static void DrawFloor()
    {
        VcgDraw.Program = VcgShaderProgram.kPrimitive;
        VcgDraw.Blend = VcgBlendMode.kNormal;
        VcgDraw.Texture = 0;
        var color = new Color4f(0.3f, 0.9f, 1f, 0.5f);
        // Nine lines run each way, 10 apart: x goes from -40 to 40, and z from -10 to 70.
        for (int i = -4; i <= 4; i++)
        {
            AddLine(new Vector3(i * 10f, 0f, -10f), new Vector3(i * 10f, 0f, 80f), color);
            AddLine(new Vector3(-40f, 0f, 30f + i * 10f), new Vector3(40f, 0f, 30f + i * 10f), color);
        }
    }

    /// <summary>
    /// The colour is taken as uint, the form the vertex buffer stores, so the caller's Color4f
    /// converts on the call.
    /// </summary>
    private static void AddLine(Vector3 from, Vector3 to, uint color)
    {
        // Room is reserved before the write position is read, and both vertices are filled before
        // Draw2dLine counts them.
        VcgVertexBuffer.ReserveLine(2);
        int at = VcgVertexBuffer.UseVertices2dLine;
        (VcgVertexBuffer.Pos2dLine[at], VcgVertexBuffer.Pos2dLine[at + 1]) = (from, to);
        VcgVertexBuffer.Color2dLine[at] = VcgVertexBuffer.Color2dLine[at + 1] = color;
        VcgDraw.Draw2dLine(2);
    }

    private void DrawCubes(int row)
    {
        for (int column = -1; column <= 1; column++)
        {
            (float sin, float cos) = MathF.SinCos(m_turn + column);
            // A height of 5 equals half the cube's side, so it rests on the floor at y = 0. Rows
            // 0, 1 and 2 stand at z = 8, 30 and 52. The column also shifts the turn by one radian.
            var at = new Vector3(column * 18f, 5f, 8f + row * 22f);
            // A turn about y whose third row, normally -sin, 0, cos, z, has every sign flipped.
            m_cube.Draw(new Matrix4x4(
                cos, 0f, sin, at.X,
                0f, 1f, 0f, at.Y,
                sin, 0f, -cos, -at.Z, // mesh transforms negate z
                0f, 0f, 0f, 1f));
        }
    }

    /// <summary>
    /// Gives each face four corners of its own, 24 in all, because a corner shared between faces
    /// could hold only one normal.
    /// </summary>
    private static VcgMesh MakeCube()
    {
        var positions = new List<Vector3>();
        var normals = new List<Vector3>();
        var uv = new List<Vector2>();
        var indices = new List<int>();
        Vector3[] faces = [Vector3.UnitX, -Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY, Vector3.UnitZ, -Vector3.UnitZ];
        foreach (Vector3 normal in faces)
        {
            // Shifting the parts of an axis vector gives another axis, so side is at right angles
            // to the normal: (1, 0, 0) becomes (0, 0, 1), and up is then (0, -1, 0).
            var side = new Vector3(normal.Y, normal.Z, normal.X);
            Vector3 up = Vector3.Cross(normal, side);
            int first = positions.Count;
            foreach ((float x, float y) in new[] { (-1f, -1f), (1f, -1f), (1f, 1f), (-1f, 1f) })
            {
                // For the first face, corner (-1, -1) becomes (5, 5, -5) with UV (0, 0).
                positions.Add((normal + side * x + up * y) * 5f);
                normals.Add(normal);
                uv.Add(new Vector2(x + 1f, y + 1f) / 2f);
            }
            // The rectangle's indices count from 0, so they are moved to this face's first vertex:
            // 4 for the second face.
            foreach (int corner in VcgDrawUtil.kRectIndices) indices.Add(first + corner);
        }
        return new VcgMesh { Positions = [.. positions], Normals = [.. normals], UV = [.. uv], Indices = [.. indices] };
    }
}
