/*
 * Runs a broad gun that uses a single script twice: once while it grows, through GG06.GrowFiring,
 * and endlessly after a wait in the normal phase. Its death is GG06.SetupDead, so changes to
 * either method there act on this gun as well.
 */
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GG;

namespace Quorvane.Game;

/// <summary>A broad gun like GG06 that sends thin streams straight ahead.</summary>
internal static class GG08
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGG08] = Gun(life: 160, trueLife: 240).Drops(4, 2),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GG08 = new(
        SetupAppear, GrowIn, SetupNormal, FollowCarrier, GG06.SetupDead, ExplodeSoon, FadeAway, UpdateDeadPatternAlpha);

    /// <summary>
    /// Both phases fire from this point, so the stream doesn't jump when the endless run takes
    /// over.
    /// </summary>
    private static readonly Vector2 kMuzzle = new(0f, -40f);

    private static void SetupAppear(GmEnemy enemy) => GG06.GrowFiring(enemy, GmBlaType.kGG08_00, kMuzzle);

    /// <summary>
    /// The 360 frames count from the start of the normal phase. The emitter was already released in
    /// GrowFiring, so nothing has to clear the pause here.
    /// </summary>
    private static void SetupNormal(GmEnemy enemy) =>
        Timeline.Of(enemy).Wait(360f).Fire(GmBlaType.kGG08_00, kEndless, kMuzzle).Run();

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A thin stream straight ahead.
        [GmBlaType.kGG08_00] = s => s
            .Look(kRectangle, kPurple)
            .Burst(By(3, 4, 5, 7, 9), speed: "1.8 + 1.3 * $rank", wait: 7f, Turned(0f))
            .Wait(By(110f, 96f, 80f, 64f, 50f)),
    };
}
