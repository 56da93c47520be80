using Quorvane.Framework;

namespace Quorvane.Game;

/// <summary>
/// Copies of one solid under a light. The update thread places them; they are drawn on the main thread one frame later,
/// from what was copied while the update thread waited.
/// </summary>
internal sealed class GmStageSolid
{
    private const float kMinDiffuse = 0.13f;
    private const float kMirrored = 0.3f;
    private const float kHazeBegin = 65f;
    private const float kHazeEnd = 185f;

    /// <summary>Nothing is spent on what the nearer ones hide.</summary>
    private static readonly Comparison<Copy> s_nearestFirst = (a, b) => b.Place.M34.CompareTo(a.Place.M34);

    private readonly Action m_copy;
    private readonly VcgDrawAction m_draw;
    private readonly Copy[] m_copies;
    private readonly Copy[] m_copies_direct;
    private VcgMesh? m_mesh_direct;
    private uint m_texture_direct;

    public GmStageSolid(VcgMesh? mesh, int copies)
    {
        Mesh = mesh;
        m_copies = new Copy[copies];
        m_copies_direct = new Copy[copies];
        m_copy = CopyForDrawing;
        m_draw = DrawDirect;
        GeCoroutine.PreMainLoopAction.Add(m_copy);
    }

    public VcgMesh? Mesh { get; set; }

    public uint Texture { get; set; }

    /// <summary>The light on faces that show the play: as bright as it, they would hide it.</summary>
    public static Color4f Mirror(Color4f light) =>
        new(light.r * kMirrored, light.g * kMirrored, light.b * kMirrored, light.a);

    /// <summary>Turned by angles in degrees, about z, x and y, then enlarged and moved.</summary>
    public void Place(int copy, Vector3 rotation, float scale, Vector3 pos, Color4f light)
    {
        Matrix4x4 m = VcgCamera.MakeRotation(rotation.X, rotation.Y, rotation.Z);
        m_copies[copy] = new Copy(
            new Matrix4x4(
                scale * m.M11, scale * m.M12, scale * m.M13, pos.X,
                scale * m.M21, scale * m.M22, scale * m.M23, pos.Y,
                -scale * m.M31, -scale * m.M32, -scale * m.M33, -pos.Z, // solids are drawn with z negated
                0f, 0f, 0f, 1f),
            light);
    }

    /// <summary>A fade of 0 shows the texture, 1 the light alone. The direction is in degrees: down and around.</summary>
    public void Draw(float fade, Color4f light, Vector2 lightDir, Color4f haze, float leastLight = kMinDiffuse)
    {
        (float sinX, float cosX) = MathF.SinCos(lightDir.X * MathF.PI / 180f);
        (float sinY, float cosY) = MathF.SinCos(lightDir.Y * MathF.PI / 180f);
        var direction = new Vector3(cosX * sinY, -sinX, cosX * cosY);
        if (fade >= 1f || Texture == 0) VcgShaderHelper.SetPrimitiveDirLight(light, direction, leastLight, isInverseZ: true);
        else if (fade <= 0f) VcgShaderHelper.SetTexture0DirLight(light, direction, leastLight, isInverseZ: true);
        else VcgShaderHelper.SetTexture0DirLight(light, direction, leastLight, isInverseZ: true, fade);
        VcgShaderHelper.SetHaze(haze, kHazeBegin, kHazeEnd);
        VcgDraw.Blend = VcgBlendMode.kNone;
        VcgDraw.Texture = 0;
        VcgDraw.SetAction(m_draw, -1);
    }

    public void TearDown()
    {
        GeCoroutine.PreMainLoopAction.Remove(m_copy);
        Mesh = null;
    }

    private void CopyForDrawing()
    {
        m_mesh_direct = Mesh;
        m_texture_direct = Texture;
        m_copies.CopyTo(m_copies_direct, 0);
        Array.Sort(m_copies_direct, s_nearestFirst);
    }

    private void DrawDirect(int parameter)
    {
        if (m_mesh_direct == null) return;
        VcgShader.BindTexture(m_texture_direct);
        foreach (ref readonly Copy copy in m_copies_direct.AsSpan())
        {
            VcgShader.Uniform4f(VcgShaderUniform.kParamVec4_1, copy.Light);
            VcgShader.SetPass(0);
            m_mesh_direct.Draw(copy.Place);
        }
    }

    /// <summary>The light's alpha is the fade.</summary>
    private readonly record struct Copy(Matrix4x4 Place, Color4f Light);
}
