using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>
/// The stairs stand still between four towers. Whoever keeps a watch hovers over one place of the screen, and the view sinks
/// until the roof of the lit tower lies there and reaches out under him: so all that he fires comes from it.
/// </summary>
internal static class TowerView
{
    // Of the ground that Forge builds
    private const float kYard = 105f; // the second one; nothing lies behind the first when it rests
    private const float kAside = 15f;
    private const float kAhead = 18f;
    private const float kRoof = 12f;
    private const float kRoofWidth = 21f;

    private const float kDown = 60f; // degrees
    private const float kUnit = 492f; // of the screen, for what is as wide as it is far away

    private const float kScreenMiddle = 284f;

    /// <summary>All of them.</summary>
    public static void LookOver(StageScore stage, float over = 0f) => stage.Camera(
        GmStage3dDrawType.kCubeArt, new Point3f(0f, 100f, kYard - 58f), lookAt: new Point3f(0f, 0f, kYard - 4f), over: (ushort)over);

    /// <summary>The roof of this tower, so wide on the screen.</summary>
    public static void LookAt(StageScore stage, Tower tower, float y, float width, float over)
    {
        Vector2 roof = GetPlace(tower);
        float axis = kDown * MathF.PI / 180f;
        float above = MathF.Atan((kScreenMiddle - y) / kUnit), ray = axis - above;
        float distance = kUnit * kRoofWidth / width / MathF.Cos(above);
        float height = kRoof + distance * MathF.Sin(ray), back = roof.Y - distance * MathF.Cos(ray);
        stage.Camera(
            GmStage3dDrawType.kCubeArt, new Point3f(roof.X, height, back),
            lookAt: new Point3f(roof.X, 0f, back + height / MathF.Tan(axis)), over: (ushort)over);
    }

    private static Vector2 GetPlace(Tower tower) => tower switch
    {
        Tower.kFarLeft => new(-kAside, kYard + kAhead),
        Tower.kFarRight => new(kAside, kYard + kAhead),
        Tower.kNearRight => new(kAside, kYard - kAhead),
        _ => new(-kAside, kYard - kAhead),
    };
}
