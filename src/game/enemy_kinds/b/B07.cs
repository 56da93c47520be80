/*
 * Moves its enemy to the ordered place by timeline, while the update functions turn it to the ship
 * frame by frame. The cannon is not on the timeline: UpdateNormal starts it once, as soon as the
 * aim is close enough, and remembers that in HasFired. The timeline of SetupNormal only limits the
 * stay. SetupAppear must run first, as it clears that flag.
 */
using Quorvane.App;
using Quorvane.Content;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_B;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// Flies to a post in the field, turns to the ship, and from then on its cannon fires without end: pairs of shots that open like
/// a stair.
/// </summary>
internal static class B07
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kB07] = Middle(Look.kB07, life: 280, trueLife: 420).Drops(4, 3).Usually(Post(160f, 120f)),
    };

    /// <summary>To a place in the field; perhaps with another life than usual.</summary>
    public static EnemyOrders Post(float x, float y, float life = 0f) => EnemyOrders.GoTo(x, y, life);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_B07 = new(
        SetupAppear, UpdateAppear, SetupNormal, UpdateNormal, FallApart, Explode);

    private static readonly Color4f kSubColor = new(0.5f, 0.5f, 0.5f, 1f);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        float life = enemy.m_create_spec.m_work2;
        // A life in the order replaces the one from the kind table; 0, the default of Post, leaves
        // it alone.
        if (life > 0f) enemy.ReviveWithLife(life, life);
        enemy.SubColor = kSubColor;
        enemy.BackGlowAlpha = 0.1f;
        // Overrides the downward rotation from SetupLook, so it already faces the ship when it
        // appears.
        enemy.Rotation = StgKit.CalcToEnemyTargetAngle(enemy.GetGlobalPos2f());
        HasFired(enemy) = 0;
        enemy.ScaleOrigin = Vec2f.New(0.6f);
        enemy.Scale = Vec2f.New(0.8f);
        ScalePolySprite(enemy, 0.8f);

        (float alpha, float subAlpha) = (enemy.Alpha, enemy.SubAlpha);
        // The values to fade to were saved above, before this overwrites them; the timeline brings
        // both back over 60 frames.
        enemy.Alpha = enemy.SubAlpha = 0.5f;
        Vector2 post = OrderedPlace(enemy);
        // Both fades and the flight share the first 60 frames. Then, in 10 more, it shrinks from
        // 0.8 to 0.6 and its sub colour changes from grey to the usual one.
        Timeline.Of(enemy)
            .Then(enemy.ActionAlphaTo(alpha, 60f))
            .Meanwhile.Then(enemy.ActionSubColorAlphaTo(subAlpha, 60f))
            .Meanwhile.MoveTo(post.X, post.Y, 60f, VclActionTimingMode.kEaseInEaseOut)
            .ScaleTo(0.6f, 10f)
            .Meanwhile.Then(enemy.ActionSubColorTo(GmEmySpecDef.kGmEmySubColor, 10f))
            .Run();
    }

    private static bool UpdateAppear(GmEnemy enemy, float elapsed)
    {
        // GrowIn decides when the appearance is over; until then it turns with a step five times
        // that of UpdateNormal.
        if (GrowIn(enemy, elapsed)) return true;
        TurnToShip(enemy, elapsed, 10240);
        return false;
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        enemy.BackGlowAlpha = kGlow;
        // The stay is counted from here, not from the first shot, so a late aim shortens the time
        // it fires.
        Timeline.Of(enemy).Wait(300f).Do(Leave).HoldFire().Run();
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        const int straightEnough = 2048;
        TurnToShip(enemy, elapsed, 2048);
        if (HasFired(enemy) != 0) return false;
        // Wrapped to within half a turn, so that a small difference across the zero angle does not
        // look like nearly a full circle. The sign only tells the side, hence the Abs below.
        int away = VclMath.AngleToWithin180(StgKit.CalcToEnemyTargetAngle(enemy.GetGlobalPos2f()) - enemy.Rotation);
        if (VclMath.Abs(away) >= straightEnough) return false;
        HasFired(enemy) = 1;
        // An endless emitter must be started only once: without the flag set just before, each
        // further frame on target would add another.
        enemy.RunBltEmitterBLA(GmBlaType.kB07_00, BulletEmitterBLA.kEndless, new Vector2(0f, -40f));
        return false;
    }

    private static void TurnToShip(GmEnemy enemy, float elapsed, int step)
    {
        // Damped twice: RotateToPlayer limits the turn by step, and the interpolation then covers
        // only a part of it, at rate 0.1. The cannon therefore lags behind a moving ship.
        float rotation = GeUtility.InterpolationRateInFrameFloat(
            enemy.Rotation, RotateToPlayer(enemy, elapsed, step), 0.1f, elapsed);
        enemy.Rotation = VclMath.AngleNormalize((int)rotation);
    }

    /// <summary>
    /// Sideways against Side, the direction in which SlideIn enters. Vertically it heads for the
    /// nearer edge: down from the lower half, up from the upper half or the exact middle.
    /// </summary>
    private static void Leave(GmEnemy enemy) => enemy.Acc = new Vector2(
        -0.1f * Side(enemy), enemy.GetGlobalPos2f().Y > SysScreen.kGameWorldMainSize.Y / 2f ? 0.05f : -0.05f);

    /// <summary>
    /// The class is static, so the flag lives in the enemy's own work data. Returning a reference
    /// lets callers assign to it as well as read it.
    /// </summary>
    private static ref uint HasFired(GmEnemy enemy) => ref enemy.GetWork().m_data_u32_0;

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Its cannon: pairs that open like a stair. The ship stays safe in the middle, unless it rests right below the cannon, where the last ones fall.
        [GmBlaType.kB07_00] = s => s
            .Look(kEllipse, kMagenta)
            .Pincer(By(1, 1, 2, 3, 4), gap: 24f, step: 9f, speed: "2 + 1.4 * $rank").Wait(16f)
            .Burst(By(1, 1, 2, 3, 4), speed: "2 + 1.4 * $rank", wait: 7f, At(180f))
            .Wait(By(90f, 70f, 44f, 34f, 26f)),
    };
}
