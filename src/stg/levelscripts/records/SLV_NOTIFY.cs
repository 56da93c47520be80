namespace Quorvane.Stg;

/// <summary>Tells the play something; what the values mean is up to the type.</summary>
public record struct SLV_NOTIFY
{
    public SLVNotifyType type;
    public SLVStageOpType stage_op_type;

    /// <summary>The parts of the background that are meant, a bit each.</summary>
    public ushort stage_draw_type;
    public float work0, work1, work2;
    public Color4f color0, color1;
}
