using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_L;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>A windmill. It turns five sails of shots and speeds down.</summary>
internal static class L02
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kL02] = Middle(Look.kL, life: 190, trueLife: 280),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_L02 = new(
        L01.SetupAppear, GrowIn, SetupNormal, Roll, SetupDead, Explode);

    private const float kLowestToFire = 330f;
    private const float kLeastDistance = 120f;

    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy)
        .Fire(GmBlaType.kL02_01, repeat: By(2, 2, 3, 3, BulletEmitterBLA.kEndless))
        .Wait(120f)
        .Do(SpeedDown)
        .Run();

    /// <summary>Its sails spring open too quickly for whoever is near, and from below nobody expects them.</summary>
    private static bool Roll(GmEnemy enemy, float elapsed)
    {
        const float topSpeed = 3.4f;
        enemy.PauseBltEmitter |= enemy.GetGlobalPos2f().Y > kLowestToFire || IsShipWithin(enemy, kLeastDistance);
        if (enemy.Vel.Y >= topSpeed) enemy.Acc = default;
        return false;
    }

    /// <summary>Who shoots at it stands in its way, so it rolls a little aside, and never too fast to be left.</summary>
    private static void SpeedDown(GmEnemy enemy)
    {
        const float aside = 0.9f;
        float toShip = StgKit.CalcToEnemyTargetDir(enemy.GetGlobalPos2f()).X;
        enemy.Vel = new Vector2(toShip > 0f ? -aside : aside, enemy.Vel.Y);
        enemy.Acc = new Vector2(0f, 0.1f);
    }

    private static void SetupDead(GmEnemy enemy)
    {
        Fall(enemy);
        if (enemy.GetGlobalPos2f().Y <= 280f + 140f * Rank && !IsShipWithin(enemy, kLeastDistance)) FireAtOnce(enemy, GmBlaType.kL02_00, frames: 0f);
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Five sails: slip from one to the next on the same side.
        [GmBlaType.kL02_01] = s => s
            .Look(kEllipse, kPurple)
            .Sails(rows: By(2, 2, 3, 3, 3), speed: By(1f, 1.1f, 1.3f, 1.6f, 1.8f))
            .Wait(By(110f, 84f, 60f, 50f, 42f)),

        // What is left of the sails.
        [GmBlaType.kL02_00] = s => s
            .Look(kEllipse, kPurple)
            .Ring(By(5, 10, 10, 15, 20), speed: "1.2 + $rank"),
    };

    /// <summary>
    /// Narrow at the wheel and wide outside. They spring open at once, so that no shot lies over another, and turn a little on
    /// their way.
    /// </summary>
    private static BulletScript Sails(this BulletScript script, int rows, float speed)
    {
        const int sails = 5;
        const float widening = 13f;
        const float opening = 2f; // each row is so much faster than the last, until the sail is open
        const float openFrames = 16f;
        for (int sail = 0; sail < sails; sail++)
        {
            for (int row = 0; row < rows; row++)
                script.Fan(row + 1, widening * row, speed + opening * row, Turned(sail * 360f / sails),
                    shot => shot.Speed(speed, openFrames).Turn(-60f, 90f));
        }
        return script;
    }
}
