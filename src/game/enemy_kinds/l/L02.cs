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
        L01.SetupAppear, GrowIn, SetupNormal, null, SetupDead, Explode);

    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy)
        .Fire(GmBlaType.kL02_01, repeat: By(2, 2, 2, 2, BulletEmitterBLA.kEndless))
        .Wait(120f)
        .Do(SpeedDown)
        .Run();

    private static void SpeedDown(GmEnemy enemy) => enemy.Acc = new Vector2(0f, 0.1f);

    private static void SetupDead(GmEnemy enemy)
    {
        Fall(enemy);
        if (enemy.GetGlobalPos2f().Y <= 280f + 140f * Rank) FireAtOnce(enemy, GmBlaType.kL02_00, frames: 0f);
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        /// Five sails: slip from one to the next on the same side.
        [GmBlaType.kL02_01] = s => s
            .Look(kEllipse, kPurple)
            .Sails(rows: By(2, 2, 3, 3, 3), slowest: By(0.9f, 1f, 1.1f, 1.3f, 1.5f), apart: By(0.25f, 0.28f, 0.3f, 0.34f, 0.36f))
            .Wait(By(110f, 84f, 60f, 50f, 42f)),

        /// What is left of the sails.
        [GmBlaType.kL02_00] = s => s
            .Look(kEllipse, kPurple)
            .Ring(By(5, 10, 10, 15, 20), speed: "1.2 + $rank"),
    };

    /// <summary>Narrow at the wheel and wide outside, and they turn a little on their way.</summary>
    private static BulletScript Sails(this BulletScript script, int rows, float slowest, float apart)
    {
        const int sails = 5;
        const float widening = 8f;
        for (int sail = 0; sail < sails; sail++)
        {
            for (int row = 0; row < rows; row++)
                script.Fan(row + 1, widening * row, slowest + apart * row, Turned(sail * 360f / sails),
                    Flights.Bend(after: 10f, degrees: -60f, frames: 90f));
        }
        return script;
    }
}
