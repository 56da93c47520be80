using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;

namespace Quorvane.Game;

/// <summary>
/// What the darts share: their two looks, and how they aim and charge. They are quick, light, and dangerous as bodies. They come
/// in numbers, so each fires little.
/// </summary>
internal static class GmEmySpec_C
{
    public const int kTurnStep = 1792;

    private static readonly Color4f kBaseColor = new(1f, 0.7f, 0.1f, 0.3f);
    private static readonly Color4f kRed = new(1f, 0f, 0f, 0.5f);
    private static readonly Color4f kSpreadColor = new(0.6698113f, 0.318863f, 0f, 1f);

    public static void SetupLook(GmEnemy enemy)
    {
        enemy.Color = kBaseColor;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = kSpreadColor;
        enemy.BackGlowAlpha = 0.25f;
    }

    public static void SetupRedLook(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.Color = kRed;
        enemy.BackGlowAlpha = 0.75f;
    }

    /// <summary>Thickens out of a faint shape of its own colours.</summary>
    public static VclAction Condense(GmEnemy enemy, float scaleFrom)
    {
        return GetScaleAndColorActionInAppear(
            enemy, scaleFrom, 0.45f, Thin(enemy.Color), enemy.Color, Thin(enemy.SubColor), enemy.SubColor, 14f);

        static Color4f Thin(Color4f color) => new(color, color.a * 0.25f);
    }

    // Aim

    public static void FaceTarget(GmEnemy enemy) =>
        enemy.Rotation = StgKit.CalcToEnemyTargetAngle(enemy.GetGlobalPos2f());

    /// <summary>Never quite up the screen.</summary>
    public static bool LookAtTarget(GmEnemy enemy, float elapsed, float rate)
    {
        const int margin = 2048;
        AimBetween(enemy, elapsed, kTurnStep, margin, VclMath.kAngle360 - margin, rate);
        return false;
    }

    public static void KeepHeading(GmEnemy enemy) => ((GmEmyBehaviorSimple)enemy.Behavior!).SetUpdateFunction(null);

    // Those that take shape near the ship and charge. Their order's second value asks for a trail.

    private static readonly Color4f kFaint = new(1f, 1f, 0f, 0.05f);
    private static readonly Color4f kSubFaint = new(1f, 1f, 0f, 0.25f);

    public static void TakeShape(GmEnemy enemy, Vector2 scale) => Timeline.Of(enemy)
        .Then(GetScaleAndColorActionInAppear(enemy, 0.75f, scale, kFaint, enemy.Color, kSubFaint, enemy.SubColor, 30f))
        .Run();

    public static void ChargeAhead(GmEnemy enemy, float acceleration, GmBlaType trail)
    {
        Vector2 dir = enemy.GetDir();
        enemy.SetVelAndAcc(dir, dir * acceleration);
        if (enemy.m_create_spec.m_work1 != 0f && Difficulty >= ApDifficulty.kNormal) enemy.RunBltEmitterBLA(trail, repeat: 1);
    }
}
