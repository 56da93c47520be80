/*
 * Wraps a compiled shader program, looks up the places of its uniforms once and holds back
 * parameter values until the program is used. SetParameter only stores a value and marks it as
 * changed; Use makes the program current and uploads what is marked. SetMatrices and SetLine write
 * at once and belong after Use, because the static setters are told only a place and not a
 * program.
 */
using Quorvane.Host;

namespace Quorvane.Framework;

/// <summary>One compiled program with the parameters it keeps until they are set again.</summary>
internal sealed class VcgProgram : IDisposable
{
    /// <summary>
    /// A VcgShaderUniform is used as the index into these names, and so into m_places and m_values;
    /// their order must stay the same.
    /// </summary>
    private static readonly string[] s_names =
        ["_Param_Vec4_0", "_Param_Vec4_1", "_Param_Vec4_2", "_Param_Float0", "_Param_Pos0"];

    private readonly HostProgram m_program;
    private readonly int m_mvp;
    private readonly int m_model;
    private readonly int m_premul;
    private readonly int m_line;
    private readonly int m_under;
    private readonly int[] m_places;
    private readonly Vector4[] m_values = new Vector4[s_names.Length];
    private int m_changed; // a bit for each value

    public VcgProgram(string name, string vertex, string fragment)
    {
        m_program = new HostProgram(name, vertex, fragment);
        m_mvp = m_program.Find("uMvp");
        m_model = m_program.Find("uModel");
        m_premul = m_program.Find("uPremul");
        m_line = m_program.Find("uLine");
        m_under = m_program.Find("uUnder");
        m_places = Array.ConvertAll(s_names, m_program.Find);
    }

    /// <summary>
    /// Works while another program is in use, as nothing is sent yet. Of several values set before
    /// the next Use only the last is uploaded.
    /// </summary>
    public void SetParameter(VcgShaderUniform uniform, Vector4 value)
    {
        m_values[(int)uniform] = value;
        m_changed |= 1 << (int)uniform;
    }

    public void Use(bool isPremultiplying)
    {
        m_program.Use();
        if (m_under >= 0) HostProgram.SetTextureUnit(m_under, HostGraphics.kUnderTextureUnit);
        HostProgram.Set(m_premul, isPremultiplying ? 1f : 0f);
        // Shifts the marks out bit by bit: with values 0 and 3 changed the mask is 9, and uploads
        // happen at i = 0 and i = 3. It ends at zero, so unchanged values aren't sent again.
        for (int i = 0; m_changed != 0; i++, m_changed >>= 1)
            if ((m_changed & 1) != 0) Upload((VcgShaderUniform)i);
    }

    public void SetMatrices(in Matrix4x4 mvp, in Matrix4x4 model)
    {
        HostProgram.Set(m_mvp, mvp);
        if (m_model >= 0) HostProgram.Set(m_model, model);
    }

    /// <summary>Viewport and line width in pixels; only the line program asks.</summary>
    public void SetLine(Vector2 viewport, float width) => HostProgram.Set(m_line, new Vector3(viewport, width));

    public void Dispose() => m_program.Dispose();

    private void Upload(VcgShaderUniform uniform)
    {
        int place = m_places[(int)uniform];
        Vector4 value = m_values[(int)uniform];
        // A negative place means that this program has no such uniform; the value is passed over.
        if (place < 0) return;
        // Values are stored as four numbers, but these two uniforms take only one and two of them.
        if (uniform == VcgShaderUniform.kParamFloat0) HostProgram.Set(place, value.X);
        else if (uniform == VcgShaderUniform.kParamPos0) HostProgram.Set(place, new Vector2(value.X, value.Y));
        else HostProgram.Set(place, value);
    }
}
