/*
 * Brings a small enemy to an ordered place, lets it fire once and sends it off. The appear state
 * runs two things together: a timeline moves and colours the enemy, while UpdateAppear pulses its
 * scale. Both read m_work2 of the order as the length of the glide, which is how the pulse knows
 * when to give way to the timeline's final growth. The normal state is then timeline only.
 */
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_A;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Glides to its place, pulsing, fires one flock of shots at the ship and is gone.</summary>
internal static class A22
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA22] = Small(Look.kA, life: 12, trueLife: 18).Usually(GlideTo(160f, 120f)),
    };

    /// <summary>To a place in the field.</summary>
    public static EnemyOrders GlideTo(float x, float y, float frames = 40f) => EnemyOrders.GoTo(x, y, frames);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A22 = new(
        SetupAppear, UpdateAppear, SetupNormal, update_dead: Burst);

    /// <summary>
    /// A passing grey for the glide; the last six frames of the appear timeline replace it with the
    /// usual sub colour.
    /// </summary>
    private static readonly Color4f kSubColor = new(0.5f, 0.5f, 0.5f, 1f);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.BackGlowAlpha = 0f;
        enemy.ScaleOrigin = Vec2f.New(0.32f);
        enemy.Scale = Vec2f.New(0.2f);
        ScalePolySprite(enemy, 0.2f);
        enemy.Color = enemy.SubColor = Color4f.YellowA0;

        Vector2 place = OrderedPlace(enemy);
        // The colours and the move run together. ScaleTo has no Meanwhile before it, so the growth
        // to 0.32 starts only after them.
        Timeline.Of(enemy)
            .Then(enemy.ActionColorTo(GmEmySpecDef.kGmEmyBaseColor, 25f))
            .Meanwhile.Then(enemy.ActionSubColorTo(kSubColor, 25f))
            .Meanwhile.MoveTo(place.X, place.Y, enemy.m_create_spec.m_work2)
            .ScaleTo(0.32f, 6f)
            .Meanwhile.Then(enemy.ActionSubColorTo(GmEmySpecDef.kGmEmySubColor, 6f))
            .Run();
    }

    private static bool UpdateAppear(GmEnemy enemy, float elapsed)
    {
        float time = enemy.Behavior!.StateTime;
        // The cosine swings the scale between 0.16 and 0.2, starting at the 0.2 that SetupAppear
        // set. It must stop when the glide ends, or it would overwrite ScaleTo on each update.
        if (time < enemy.m_create_spec.m_work2)
            enemy.Scale = Vec2f.New(0.16f + 0.04f * (VclMath.Cos((int)(1622f * time)) + 1f) / 2f);
        return GrowIn(enemy, elapsed);
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        enemy.BackGlowAlpha = 0.5f;
        // From the start of this state to departure takes 10 + 20 = 30 frames at the two lowest
        // difficulties and 16 at the others.
        Timeline.Of(enemy)
            .Wait(By(10f, 10f, 0f, 0f, 0f))
            .Fire(IsEarly ? GmBlaType.kA22_01 : GmBlaType.kA22_00)
            .Wait(By(20f, 20f, 16f, 16f, 16f))
            .Do(FlyOff)
            .Run();
    }

    /// <summary>
    /// Leaves by the side it is already on, away from the centre line; exactly on the line it goes
    /// right.
    /// </summary>
    private static void FlyOff(GmEnemy enemy) =>
        Leave(enemy, enemy.GetGlobalPos2f().X < StgEnvironment.WorldCenterX ? -0.35f : 0.35f, -0.025f);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // One glance and gone: a flock with its leader at the ship.
        [GmBlaType.kA22_00] = s => s
            .Look(kTriangle, kMagenta)
            .Arrow(By(1, 3, 5, 7, 9), spread: By(0f, 24f, 36f, 48f, 60f), speed: By(1.8f, 2f, 2.6f, 3.2f, 4f), slowest: By(1.8f, 1.8f, 2.1f, 2.5f, 3f)),

        // The milder glance of the early chapters.
        [GmBlaType.kA22_01] = s => s
            .Look(kTriangle, kMagenta)
            .Fan(By(1, 1, 3, 5, 7), spread: By(0f, 0f, 28f, 40f, 54f), speed: "1.6 + 1.4 * $rank"),
    };
}
