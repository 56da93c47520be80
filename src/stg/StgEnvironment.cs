namespace Quorvane.Stg;

/// <summary>Tells the engine about the play-field. The game derives its own and installs it once.</summary>
public class StgEnvironment
{
    private static StgEnvironment? s_shared_obj;

    /// <summary>What an environment said stays known after it was taken away.</summary>
    public static StgEnvironment? Instance
    {
        get => s_shared_obj;
        set
        {
            s_shared_obj = value;
            if (value == null) return;
            ScrollType = value.GetScrollType();
            WorldSize = value.GetWorldSize();
            WorldCenter = value.GetWorldCenter();
        }
    }

    public static StgEnvScrollType ScrollType { get; private set; }

    public static Vector2 WorldSize { get; private set; }

    public static float WorldSizeW => WorldSize.X;

    public static float WorldSizeH => WorldSize.Y;

    public static Vector2 WorldCenter { get; private set; }

    public static float WorldCenterX => WorldCenter.X;

    public static float WorldCenterY => WorldCenter.Y;

    protected virtual StgEnvScrollType GetScrollType() => ScrollType;

    protected virtual Vector2 GetWorldSize() => WorldSize;

    protected virtual Vector2 GetWorldCenter() => WorldCenter;
}
