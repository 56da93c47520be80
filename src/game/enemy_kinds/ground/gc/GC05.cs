/*
 * Runs a reactor that sends out rings with a single wandering gap and, outside the chapter modes,
 * repaints the landscape red. SetupNormal clears the ground, shows the body, and queues two blows
 * followed by the endless scripts. The repainting goes straight to the world's shared stage, and
 * this class does not put it back when the reactor dies.
 */
using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GC;

namespace Quorvane.Game;

/// <summary>
/// Ring after ring with one door, which wanders from side to side. Outside the chapters the landscape turns red with it.
/// </summary>
internal static class GC05
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGC05] = Reactor(life: 1000, trueLife: 1400),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GC05 = new(
        Hide, WaitInGround, SetupNormal, Breathe, BreakDown, BurnOut);

    private static void SetupNormal(GmEnemy enemy)
    {
        ClearAround(enemy, 10f);
        Show(enemy);
        // Keeps the pauses of ComeOut, 60 and 21, but uses the blows that can send a ring, so the
        // first script starts at 81.
        Timeline.Of(enemy)
            .Do(BreakGroundWithRing)
            .Wait(60f)
            .Do(BreakOutWithRing)
            .Wait(21f)
            .Fire(GmBlaType.kGC05_00, kEndless)
            .FireIf(Difficulty >= ApDifficulty.kNormal && Mode != ApGameMode.kChapter, GmBlaType.kGC05_01, kEndless)
            .Run();
        // Stands outside the timeline, so the color changes during setup and not with the first
        // shot. The test differs from the one above: kTrueChapter can have the thin shots but
        // keeps its landscape.
        if (Mode is not (ApGameMode.kChapter or ApGameMode.kTrueChapter)) TurnStageRed();
    }

    /// <summary>The solids glow and cool down again. They stay so until the stage changes them.</summary>
    private static void TurnStageRed()
    {
        const float atOnce = 0f;
        const float slowly = 2400f;
        GmStage stage = GmWorld.Instance.Stage;
        stage.ShowOnlySolids();
        stage.ChangeBgColor(new Color4f(0.55f, 0f, 0f, 1f), new Color4f(0.15f, 0f, 0f, 1f), atOnce, atOnce);
        // Holds the glow for 600, then fades over 1800. That ends at 2400, together with the slow
        // changes of the solids below.
        stage.ChangeBgColor(new Color4f(0.25f, 0.05f, 0.05f, 1f), new Color4f(0.02f, 0f, 0f, 1f), wait: 600f, duration: 1800f);
        stage.Map.IsDrawOpaque = false;

        GmStage3D art = stage.Stage3D;
        art.SetCubeArtSurfaceColor(new Color4f(0.5f, 0f, 0f, 0.75f), atOnce);
        // The call before it sets the color this fade starts from, so the order of such pairs
        // matters.
        art.SetCubeArtSurfaceColor(new Color4f(0.1f, 0f, 0f, 0.65f), slowly);
        art.SetCubeArtSurfaceTexture(GmStageTexture.kNone);
        art.SetLightColor(GmStage3dDrawType.kCubeArt, new Color4f(1f, 0.2f, 0.2f, 1f), atOnce);
        art.SetLightColor(GmStage3dDrawType.kCubeArt, new Color4f(0.5f, 0.1f, 0.1f, 1f), slowly);
        art.SetCubeArtGridColor(new Color4f(1f, 0.25f, 0.25f, 1f), atOnce);
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Rings whose door wanders from side to side.
        [GmBlaType.kGC05_00] = s => s
            .Look(kCircle, kPurple)
            .Doors(from: 140f, to: 220f)
            .Doors(from: 220f, to: 140f),

        // Thin shots through the door.
        [GmBlaType.kGC05_01] = s => s
            .Look(kEllipseThin, kMagenta)
            .Wait(By(100f, 100f, 90f, 70f, 56f))
            .Burst(By(0, 0, 2, 3, 4), speed: "2.2 + 1.4 * $rank", wait: 7f),
    };

    /// <summary>
    /// The script calls this with 140 to 220 and then 220 to 140. Each sweep starts where the other
    /// ended, so the endless loop has no jump; change both calls together.
    /// </summary>
    private static BulletScript Doors(this BulletScript script, float from, float to) => script.TurnDoor(
        rings: By(4, 5, 6, 8, 9), shots: By(10, 14, 20, 25, 29), gap: By(90f, 76f, 62f, 52f, 46f),
        speed: "1 + 0.6 * $rank", wait: By(60f, 50f, 38f, 28f, 23f), from, to);
}
