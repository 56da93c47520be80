namespace Quorvane.Framework;

public static partial class VcgDraw
{
    private const int kParametersPerProgram = (int)VcgShader.kFadeColor + 1;

    private static readonly Vector4[] s_parameters = new Vector4[(int)VcgShaderProgram.kNum * kParametersPerProgram];
    private static readonly bool[] s_isKnown = new bool[s_parameters.Length];

    /// <summary>
    /// Records a parameter of the current program, which keeps it until it is set again. The last value again
    /// records nothing, so equal draws still join.
    /// </summary>
    public static void SetParameter(VcgShaderUniform uniform, Vector4 value)
    {
        int index = (int)Program * kParametersPerProgram + (int)uniform;
        if (s_isKnown[index] && s_parameters[index] == value) return;
        s_isKnown[index] = true;
        s_parameters[index] = value;
        s_recording.Commands.Add(new VcgDrawCommand
        {
            Type = VcgDrawCommandType.kParameter,
            Program = Program,
            First = s_recording.Values.Count,
            Count = (int)uniform,
        });
        s_recording.Values.Add(value);
    }

    private static void ForgetParameters() => Array.Clear(s_isKnown);
}
