using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.Blocks;
using static Quorvane.Game.GmEmySpec_OG;
using static Quorvane.Game.GroundObjects;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// The clock crate. As it breaks, time stands still for a moment and all shots are gone; from normal on it answers.
/// </summary>
internal static class OG02
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kOG02] = Obstacle(Look.kOG, life: 260, trueLife: 380).Drops(4, 2),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OG02 = new(
        SetupCrate, update_normal: LieOnGround, setup_dead: SetupDead);

    private static void SetupDead(GmEnemy enemy)
    {
        const float lowestToAnswer = 330f;
        bool isAnswering = Difficulty >= ApDifficulty.kNormal && enemy.GetGlobalPos2f().Y < lowestToAnswer;
        Timeline.Of(enemy).Wait(kBreakFrames).Do(_ => HoldTime()).DoIf(isAnswering, Answer).Run();
        Shatter(enemy, shakeFrames: 20f);
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
    }

    private static void Answer(GmEnemy enemy) => FireAtOnce(enemy, GmBlaType.kOG02_00, frames: 1f);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A broken clock: two rings with the ship in a gap of both. They come out of the standstill.
        [GmBlaType.kOG02_00] = s => s
            .Look(kMini, kPurple)
            .Ring(By(8, 8, 12, 18, 24), speed: "1.2 + 0.8 * $rank", Aim(By(22.5f, 22.5f, 15f, 10f, 7.5f)))
            .Ring(By(0, 0, 12, 18, 24), speed: "1.7 + 1.1 * $rank", Aim(By(0f, 0f, 15f, 10f, 7.5f))),
    };
}
