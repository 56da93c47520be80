/*
 * Measures each command of a replayed frame and sums up neighbouring draws that differ only in
 * their cost. VcgReplay calls StartFrame once, then Begin and End around each command. End turns a
 * draw, an action or a clear into a Pass and joins it to the last one if they are alike, so the
 * list keeps the order of drawing.
 */
using Quorvane.Host;

namespace Quorvane.Framework;

/// <summary>Lists where the time of a frame goes: neighbouring draws of one kind into one target are a pass. For tools.</summary>
public sealed class VcgPassMeter
{
    private readonly HostGraphicsMeter m_meter = new();
    private readonly List<Pass> m_passes = [];

    /// <summary>Of the last frame.</summary>
    public IReadOnlyList<Pass> Passes => m_passes;

    internal void StartFrame() => m_passes.Clear();

    internal void Begin() => m_meter.Begin();

    internal void End(in VcgDrawCommand command, uint frameBuffer)
    {
        (uint pixels, TimeSpan time) = m_meter.End();
        bool isClear = command.Type == VcgDrawCommandType.kClear;
        // Relies on the order of the enum: what stands after kAction only changes state, except
        // kClear. The meter has been ended by then, so each Begin has its End.
        if (command.Type > VcgDrawCommandType.kAction && !isClear) return;
        var pass = new Pass(
            VcgRenderTexture.UsedSizeOf(frameBuffer), frameBuffer, command.Type.ToString(),
            isClear ? "" : command.Program.ToString(), isClear ? "" : command.Blend.ToString(), command.Texture, 1, pixels, time);
        if (m_passes.Count > 0 && m_passes[^1].IsLike(pass)) m_passes[^1] = m_passes[^1].Join(pass);
        else m_passes.Add(pass);
    }

    public sealed record Pass(
        Vector2 Target, uint FrameBuffer, string Type, string Program, string Blend, uint Texture,
        int Draws, long Pixels, TimeSpan Time)
    {
        /// <summary>
        /// Gives the other pass this one's draws, pixels and time, so that the record's equality
        /// compares just target, type, program, blend and texture.
        /// </summary>
        internal bool IsLike(Pass other) =>
            other with { Draws = Draws, Pixels = Pixels, Time = Time } == this;

        internal Pass Join(Pass other) =>
            this with { Draws = Draws + other.Draws, Pixels = Pixels + other.Pixels, Time = Time + other.Time };

        /// <summary>The area is in parts of the target.</summary>
        public override string ToString() =>
            $"{FrameBuffer,2} {Target.X,4}x{Target.Y,-4} {Time.TotalMilliseconds,7:0.00} ms {Pixels / (Target.X * Target.Y),6:0.00} " +
            $"{Draws,3} {Type[1..],-9} {Program,-28} {Blend,-20} {Texture}";
    }
}
