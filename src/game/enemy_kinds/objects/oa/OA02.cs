using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_OA;

namespace Quorvane.Game;

/// <summary>A red mine that throws stars while it falls.</summary>
internal static class OA02
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kOA02] = Mine(life: 60, trueLife: 90),
    };

    /// <summary>It comes down by a quarter of the field, catches on something there, and throws stars until it gets free.</summary>
    public static EnemyOrders Catch(float frames) => EnemyOrders.Values(frames);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OA02 = new(
        SetupAppear, GrowIn, SetupNormal, UpdateNormal, Bang, Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        Tumble(enemy);
        enemy.Color = new Color4f(1f, 0f, 0f, 0.75f);
        enemy.Attr |= StgObject.Attribute.kNotOutOfRange;
        Timeline.Of(enemy).FlashIn(1.25f, 0.75f, 20f).Run();
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        float caughtFrames = enemy.m_create_spec.m_work0;
        enemy.RunBltEmitterBLA(GmBlaType.kOA02, repeat: caughtFrames > 0f ? BulletEmitterBLA.kEndless : 1);
        if (caughtFrames > 0f) CatchFor(enemy, caughtFrames);
    }

    private static void CatchFor(GmEnemy enemy, float frames)
    {
        enemy.Vel = Vector2.Zero;
        Timeline.Of(enemy).MoveBy(0f, 150f, 60f, VclActionTimingMode.kEaseOut).Wait(frames).Do(FallOn).Run();
    }

    private static void FallOn(GmEnemy enemy) => enemy.Vel = new Vector2(0f, 3f);

    /// <summary>Thrown in from far above, it keeps its shots until it can be seen, and beside the ship.</summary>
    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        const float leastDistance = 80f;
        bool isInView = enemy.GetGlobalPos2f().Y >= 0f;
        enemy.PauseBltEmitter = !isInView || IsShipWithin(enemy, leastDistance);
        if (isInView) enemy.Attr &= ~StgObject.Attribute.kNotOutOfRange;
        return false;
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Stars that turn as it tumbles. They must be faster than its fall, or they would hide before it.
        [GmBlaType.kOA02] = s => s
            .Look(kTriangle, kBlackRed)
            .Repeat(By(2, 3, 5, 7, 10), star => star
                .Ring(By(5, 6, 8, 10, 12), speed: "2 + 0.8 * $rank", Turned(0f))
                .Wait(By(80f, 65f, 50f, 38f, 28f))),
    };
}
