namespace Quorvane.Stg;

/// <summary>Changes a layer of the background. Only what has its bit in <see cref="flag"/> applies.</summary>
public record struct SLV_LAYER
{
    /// <summary>As the id: the cubes of the 3D background.</summary>
    public const byte kCube = 10;

    public SLVLayerParamOn flag;
    public byte id;
    public bool enable;
    public byte blend;
    public byte color_type0, color_type1;
    public byte texture;
    public byte scroll_type_x, scroll_type_y;
    public SLVLayerActionType layer_action_type;
    public Color4f color0, color1;
    public Vector2 speed;
    public Vector2 constant_speed;
    public Vector2 amplitude;
    public Vector2 offset;
    public Vector2 uvBias;

    /// <summary>In degrees.</summary>
    public float rot_z;

    /// <summary>Frames that the action and the changes take.</summary>
    public float work0;

    // Values of the action.
    public float work1, work2, work3;
}
