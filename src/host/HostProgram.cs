using System.Text;
using Raylib_cs;

namespace Quorvane.Host;

/// <summary>A shader program on the graphics card. Values can be set only while it is in use.</summary>
public sealed class HostProgram : IDisposable
{
    private const int kVertexShader = 0x8B31;
    private const int kFragmentShader = 0x8B30;

    private uint m_id;

    /// <summary>Compiles both parts; the name tells which one failed.</summary>
    public HostProgram(string name, string vertexSource, string fragmentSource)
    {
        uint vertex = Compile(vertexSource, kVertexShader);
        uint fragment = Compile(fragmentSource, kFragmentShader);
        if (vertex != 0 && fragment != 0) m_id = Rlgl.LoadShaderProgram(vertex, fragment);
        if (m_id == 0) throw new HostException($"The graphics card refuses the shader program {name}.");
    }

    /// <summary>Where a value of the program is set; -1 when the program has none of that name.</summary>
    public unsafe int Find(string name)
    {
        fixed (byte* text = Encoding.ASCII.GetBytes(name + '\0')) return Rlgl.GetLocationUniform(m_id, (sbyte*)text);
    }

    public void Use() => Rlgl.EnableShader(m_id);

    public static unsafe void Set(int place, float value) => Rlgl.SetUniform(place, &value, 0, 1);

    /// <summary>Which of the bound textures a sampler reads.</summary>
    public static unsafe void SetTextureUnit(int place, int unit) =>
        Rlgl.SetUniform(place, &unit, (int)ShaderUniformDataType.Sampler2D, 1);

    public static unsafe void Set(int place, Vector2 value) => Rlgl.SetUniform(place, &value, 1, 1);

    public static unsafe void Set(int place, Vector3 value) => Rlgl.SetUniform(place, &value, 2, 1);

    public static unsafe void Set(int place, Vector4 value) => Rlgl.SetUniform(place, &value, 3, 1);

    /// <summary>The matrix acts on column vectors: the translation stands in M14, M24, M34.</summary>
    public static void Set(int place, in Matrix4x4 value) => Rlgl.SetUniformMatrix(place, value);

    public void Dispose()
    {
        if (m_id != 0) Rlgl.UnloadShaderProgram(m_id);
        m_id = 0;
    }

    private static unsafe uint Compile(string source, int type)
    {
        fixed (byte* text = Encoding.ASCII.GetBytes(source + '\0')) return Rlgl.CompileShader((sbyte*)text, type);
    }
}
