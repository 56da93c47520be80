namespace Quorvane.Framework;

/// <summary>One step of a recorded frame.</summary>
internal struct VcgDrawCommand
{
    public VcgDrawCommandType Type;
    public VcgShaderProgram Program;
    public VcgBlendMode Blend;
    public uint Texture;
    public int First;
    public int Count;
}
