namespace Quorvane.Game;

/// <summary>The depths of everything in the background, from the back to the front.</summary>
public static class GmStageDefinition
{
    public const float kDepth_Background = 20000f;
    public const float kDepth_Layer = 15000f;
    public const float kDepth_Grid = 14000f;
    public const float kDepth_MapBackground = 13001f;
    public const float kDepth_MapLineBackground = 13000f;
    public const float kDepth_MapForeground = 12001f;
    public const float kDepth_MapLineForeground = 12000f;
    public const float kDepth_Particle = 11000f;
}
