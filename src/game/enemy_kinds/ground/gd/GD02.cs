using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GD;

namespace Quorvane.Game;

/// <summary>
/// The flagship. It rushes in and crawls on; all its guns turn to the ship, and the hull fires ahead. In the end it speeds away.
/// </summary>
internal static class GD02
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGD02] = Ship(life: 950, trueLife: 1350).Drops(5, 8).Usually(Sail(speed: 0.2f)),
    };

    // What it does; its guns are GG04 and GH02

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GD02 = new(
        SetupAppear, null, SetupNormal, null, BreakUp, BurnOut);

    private static void SetupAppear(GmEnemy enemy)
    {
        Launch(enemy, GmEnemyType.kGG04, GmEnemyType.kGH02);
        Vector2 way = StgObject.RotationToVec(enemy.Rotation, 400f);
        Timeline.Of(enemy).MoveBy(way.X, way.Y, 120f, VclActionTimingMode.kEaseOut).Run();
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        enemy.RunBltEmitterBLA(GmBlaType.kGD02_00, BulletEmitterBLA.kEndless);
        Timeline.Of(enemy)
            .Wait(120f).FireIf(Difficulty >= ApDifficulty.kHard, GmBlaType.kGD02_01, BulletEmitterBLA.kEndless)
            .Wait(480f).Do(SpeedAway)
            .Run();
    }

    private static void SpeedAway(GmEnemy enemy) => enemy.Acc = StgObject.RotationToVec(enemy.Rotation, 0.1f);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A slow fan ahead; every second one stands in the gaps of the first.
        [GmBlaType.kGD02_00] = s => s
            .Look(kCircle2, kPurple)
            .Fan(By(4, 5, 7, 9, 11), spread: By(120f, 120f, 130f, 136f, 140f), speed: "1 + 0.6 * $rank", Turned(0f))
            .Wait(By(100f, 86f, 72f, 58f, 46f))
            .Fan(By(3, 4, 6, 8, 10), spread: By(80f, 90f, 108f, 119f, 126f), speed: "1 + 0.6 * $rank", Turned(0f))
            .Wait(By(100f, 86f, 72f, 58f, 46f)),

        // Two rails beside the bow.
        [GmBlaType.kGD02_01] = s => s
            .Look(kRectangle, kPurple)
            .Repeat(By(0, 0, 0, 5, 8), row => row.From(-30f, 0f).Fire(Turned(0f), 2.6f).From(30f, 0f).Fire(Turned(0f), 2.6f).Wait(8f))
            .Wait(90f),
    };
}
