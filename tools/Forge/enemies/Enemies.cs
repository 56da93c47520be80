namespace Quorvane.Forge;

/// <summary>Every look of an enemy, and the pictures of their bodies and outlines. Names are those of the game's appearance types.</summary>
internal static class Enemies
{
    private const int kEmpty = 4;

    public static readonly Craft[] All =
        [Targets.Practice, .. StageObjects.All, .. LightCraft.All, .. HeavyCraft.All, .. GroundForces.All, .. Boss1.All, .. Boss2.All, .. Boss4.All, Boss5.Core];

    public static IEnumerable<Picture> Bodies =>
    [
        .. All.Select(e => new Picture(e.Name, e.Width, e.Height, e.DrawBody)),
        Picture.Square("kDummy", kEmpty, _ => { }),
        Picture.Square("kEm", kEmpty, _ => { }),
        new("kBoss01Line", 16, 128, Boss1.DrawLine),
    ];

    public static IEnumerable<Picture> Outlines => All.Select(e => new Picture(e.Name, e.Width, e.Height, e.DrawOutline));
}
