/*
 * Runs a reactor that fires two interleaved, winding halves of a cloud, with sparks from kNormal
 * upward, and changes the landscape when it bursts. SetupNormal leaves the entrance to ComeOut and
 * only adds the scripts. UpdateDead watches for the shared burst time, calls CalmStage there, and
 * hands the rest of the death to BurnOutAndClear. The new look is written to the world's stage and
 * outlives the reactor.
 */
using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GC;

namespace Quorvane.Game;

/// <summary>
/// A green cloud winds out of it, with sparks between. When it has burst, the whole landscape turns grey and still.
/// </summary>
internal static class GC09
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGC09] = Reactor(life: 1100, trueLife: 1600),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GC09 = new(
        Hide, WaitInGround, SetupNormal, Breathe, BreakDown, UpdateDead);

    private static void SetupNormal(GmEnemy enemy) => ComeOut(enemy)
        .FireIf(Difficulty >= ApDifficulty.kNormal, GmBlaType.kGC09_02, kEndless)
        .Fire(GmBlaType.kGC09_00, kEndless)
        .Fire(GmBlaType.kGC09_01, kEndless)
        .Run();

    private static bool UpdateDead(GmEnemy enemy, float elapsed)
    {
        // Uses the same kBurstTime as the shared burning out, so the landscape changes in the same
        // update in which the burst clears its surroundings.
        if (enemy.Behavior!.IsBetweenTime(kBurstTime)) CalmStage();
        // The result comes from the shared explosion, which decides when this state is over.
        return BurnOutAndClear(enemy, elapsed, radius: 180f);
    }

    /// <summary>Seen from low above the ground. It stays so until the stage changes it.</summary>
    private static void CalmStage()
    {
        const float atOnce = 0f;
        const float slowly = 2400f;
        const GmStage3dDrawType solids = GmStage3dDrawType.kCubeArt;
        var lines = Color4f.FromBytes(152, 139, 66, 255);
        GmStage stage = GmWorld.Instance.Stage;
        GmStage3D art = stage.Stage3D;
        stage.ShowOnlySolids();
        // Chapters get a grey look that holds. Elsewhere the solids start dark blue and drift on
        // to dark red.
        if (Mode is ApGameMode.kChapter or ApGameMode.kTrueChapter)
        {
            art.SetCubeArtSurfaceColor(new Color4f(0.5f, 0.5f, 0.5f, 0.5f), atOnce);
            art.SetCubeArtGridColor(new Color4f(0.5f, 0.5f, 0.5f, 1f), atOnce);
            art.SetLightColor(solids, Color4f.FromBytes(24, 24, 24, 255), atOnce);
            art.SetCubeArtSurfaceTexture(GmStageTexture.kClouds);
        }
        else
        {
            art.SetCubeArtSurfaceColor(Color4f.FromBytes(23, 35, 48, 128), atOnce);
            // Starts from the color set just above, roughly (0.09, 0.14, 0.19) at half alpha, and
            // needs 2400 to reach this one.
            art.SetCubeArtSurfaceColor(new Color4f(0.1f, 0f, 0f, 0.65f), slowly);
            art.SetCubeArtGridColor(lines, atOnce);
            art.SetLightColor(solids, Color4f.FromBytes(0, 94, 82, 255), atOnce);
            art.SetCubeArtSurfaceTexture(GmStageTexture.kNone);
        }
        // Applies in the chapters too: their cube art grid was set to grey above, while this call
        // still passes the yellowish lines color.
        stage.ChangeGridColor(lines, atOnce, atOnce, GmStageDrawTypeFlag.kAll);
        stage.Map.IsDrawOpaque = false;
        art.SetCubeArtFadeCube(1f, atOnce);
        // Eye and target together give the view direction (0, -34, 31), about 48 degrees down from
        // the Z axis. Move both, or the angle changes. With no duration the camera cuts instead of
        // gliding.
        art.SetCameraEye(solids, new Point3f(0f, 34f, -1f), atOnce);
        art.SetCameraLookAt(solids, new Point3f(0f, 0f, 30f), atOnce);
        art.SetCameraRoll(solids, 0f, atOnce);
        art.ChangeCubeArtTexture(isWorld: false);
        GmWorld.Instance.ApplyShadow(false, Vec2f.Zero);
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A green cloud that winds slowly outward.
        [GmBlaType.kGC09_00] = s => s
            .Look(kCircle, kBlackGreen)
            .Ring(By(7, 9, 12, 14, 15), speed: "0.9 + 0.5 * $rank", Turned(0f), Flights.Snake(60f, 50f))
            .Wait(By(76f, 64f, 50f, 40f, 32f)),

        // Its other half winds the other way.
        [GmBlaType.kGC09_01] = s => s
            .Look(kCircle, kBlackGreen)
            .Wait(By(38f, 32f, 25f, 20f, 16f))
            .Ring(By(7, 9, 12, 14, 15), speed: "0.9 + 0.5 * $rank", Turned(180f / By(7, 9, 12, 14, 15)), Flights.Snake(-60f, 50f))
            .Wait(By(38f, 32f, 25f, 20f, 16f)),

        // Sparks out of the cloud.
        [GmBlaType.kGC09_02] = s => s
            .Look(kEllipse, kMagenta)
            .Wait(By(120f, 120f, 100f, 80f, 62f))
            .Fan(By(0, 0, 3, 3, 5), spread: By(0f, 0f, 40f, 36f, 50f), speed: "1.8 + 1.2 * $rank"),
    };
}
