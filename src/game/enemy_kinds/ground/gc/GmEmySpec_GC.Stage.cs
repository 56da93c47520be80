/*
 * Gives the landscape one of two lasting looks, a red glow or a grey calm. Both begin with
 * ShowSolids, which strips the stage down and returns it, and then write colors, light and
 * textures to the stage and its 3D art. Where a color is set twice, the first call gives the
 * starting value at once and the second fades away from it, so their order must stay.
 */
using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Game.GmStage3dDrawType;

namespace Quorvane.Game;

// What reactors do to the landscape. It stays so until the stage changes it.
public static partial class GmEmySpec_GC
{
    private const float kAtOnce = 0f;
    private const float kSlowly = 2400f;
    /// <summary>
    /// Differs from 0, which the chapter look below passes as a texture of its own.
    /// </summary>
    private const int kNoTexture = -1;

    /// <summary>
    /// The surface on which both looks settle outside the chapters. The red one comes down to it
    /// from 0.5 red and 0.75 alpha, the calm one rises to it from about half alpha.
    /// </summary>
    private static readonly Color4f kDarkSurface = new(0.1f, 0f, 0f, 0.65f);

    /// <summary>The solids glow and cool down again.</summary>
    private static void TurnStageRed()
    {
        GmStage stage = ShowSolids();
        stage.ChangeBgColor(new Color4f(0.55f, 0f, 0f, 1f), new Color4f(0.15f, 0f, 0f, 1f), kAtOnce, kAtOnce);
        // Waits 600 and fades for 1800, so the background arrives at 2400, just when the kSlowly
        // fades end.
        stage.ChangeBgColor(new Color4f(0.25f, 0.05f, 0.05f, 1f), new Color4f(0.02f, 0f, 0f, 1f), wait: 600f, duration: 1800f);
        stage.Map.IsDrawOpaque = false;

        GmStage3D art = stage.Stage3D;
        art.SetCubeArtSurfaceColor(new Color4f(0.5f, 0f, 0f, 0.75f), kAtOnce);
        art.SetCubeArtSurfaceColor(kDarkSurface, kSlowly);
        art.SetCubeArtSurfaceTexture(kNoTexture);
        art.SetLightColor(kCubeArt, new Color4f(1f, 0.2f, 0.2f, 1f), kAtOnce);
        art.SetLightColor(kCubeArt, new Color4f(0.5f, 0.1f, 0.1f, 1f), kSlowly);
        art.SetCubeArtGridColor(new Color4f(1f, 0.25f, 0.25f, 1f), kAtOnce);
    }

    /// <summary>Grey and still, seen from low above the ground.</summary>
    private static void CalmStage()
    {
        var lines = Color4f.FromBytes(152, 139, 66, 255);
        GmStage stage = ShowSolids();
        GmStage3D art = stage.Stage3D;
        // Only the solids' colors, light and texture depend on the mode. Grid lines, camera and
        // shadow below are set alike for both.
        if (Mode is ApGameMode.kChapter or ApGameMode.kTrueChapter)
        {
            art.SetCubeArtSurfaceColor(new Color4f(0.5f, 0.5f, 0.5f, 0.5f), kAtOnce);
            art.SetCubeArtGridColor(new Color4f(0.5f, 0.5f, 0.5f, 1f), kAtOnce);
            art.SetLightColor(kCubeArt, Color4f.FromBytes(24, 24, 24, 255), kAtOnce);
            art.SetCubeArtSurfaceTexture(0);
        }
        else
        {
            art.SetCubeArtSurfaceColor(Color4f.FromBytes(23, 35, 48, 128), kAtOnce);
            art.SetCubeArtSurfaceColor(kDarkSurface, kSlowly);
            art.SetCubeArtGridColor(lines, kAtOnce);
            art.SetLightColor(kCubeArt, Color4f.FromBytes(0, 94, 82, 255), kAtOnce);
            art.SetCubeArtSurfaceTexture(kNoTexture);
        }
        stage.ChangeGridColor(lines, kAtOnce, kAtOnce, GmStageDrawTypeFlag.kAll);
        stage.Map.IsDrawOpaque = false;
        art.SetCubeArtFadeCube(1f, kAtOnce);
        art.SetCameraEye(kCubeArt, new Point3f(0f, 34f, -1f), kAtOnce);
        art.SetCameraLookAt(kCubeArt, new Point3f(0f, 0f, 30f), kAtOnce);
        art.SetCameraRoll(kCubeArt, 0f, kAtOnce);
        art.ChangeCubeArtTexture(isWorld: false);
        GmWorld.Instance.ApplyShadow(false, Vec2f.Zero);
    }

    /// <summary>Nothing else lies before them.</summary>
    private static GmStage ShowSolids()
    {
        // Looked up anew on each call and not kept, so the change goes to the stage that is
        // current then.
        GmStage stage = GmWorld.Instance.Stage;
        stage.ShowOnlySolids();
        return stage;
    }
}
