namespace Quorvane.Stg;

/// <summary>
/// One shot. What has no flag is left as the context's last shot had it; an appearance below 0 and a kind below 0 too.
/// </summary>
public sealed record BLA_ACTION_FIRE
{
    public BLA_ACTION_FIRE_FLAG flag;
    public short context;
    public BLAValue? speed;
    public BLAValue? direction; // degrees, applied as the type says
    public BLADirType type;
    public int appearance = -1;
    public uint attr;
    public BLAValue? offset_pos_x; // of the muzzle, turned with the shot
    public BLAValue? offset_pos_y;
    public Vector2 init_size;
    public BLAValue? size_w;
    public BLAValue? size_h;
    public Vector2 size_vel; // growth a frame
    public BLAValue? ready;
    public BLAValue? delay;
    public BLAValue? life_span;
    public ushort node_count;
    public BLAActionFireType blt_type;
    public BLA_ACTION[]? actions; // that the shot runs itself

    public bool IsFlag(BLA_ACTION_FIRE_FLAG any) => (flag & any) != 0;
}
