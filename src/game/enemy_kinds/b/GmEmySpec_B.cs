using Quorvane.Stg;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;

namespace Quorvane.Game;

/// <summary>What the broad gunships share: their looks, their ways in and out, and the darts (C01) that some let go.</summary>
internal static class GmEmySpec_B
{
    public const int kFacingDown = VclMath.kAngle180;
    public const float kGlow = 0.85f;
    public const float kChapterPause = 180f;

    private const int kGlowAngle = VclMath.kAngle360 / 12;

    private static readonly Color4f kBaseColor = new(0.1f, 0.8f, 0.6f, 0.3f);
    private static readonly Color4f kSpreadColor = new(0f, 0.6792453f, 0.4847947f, 1f);

    /// <summary>For those that let go many darts at high difficulties.</summary>
    public static readonly float[] kNarrowFan = [155f, 205f, 185f, 195f, 165f, 175f];

    public static void SetupLook(GmEnemy enemy)
    {
        enemy.Color = kBaseColor;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = kSpreadColor;
        enemy.Rotation = kFacingDown;
        enemy.BackGlowAlpha = kGlow;
        enemy.BackGlowAngle = kGlowAngle;
    }

    // From above: facing the ship a little, until it speeds off below.

    public static bool FaceShip(GmEnemy enemy, float elapsed)
    {
        const int turn = 2048;
        AimBetween(enemy, elapsed, 1536, kFacingDown - turn, kFacingDown + turn, rate: 0.1f);
        NarrowWhenTurned(enemy, turn);
        return false;
    }

    public static void SinkOn(GmEnemy enemy) => enemy.Vel = new Vector2(0f, 1.25f);

    public static void SpeedDown(GmEnemy enemy) => enemy.Acc = new Vector2(0f, 0.075f);

    // From the side: the nose follows the ship, until they leave over the nearer upper corner.

    private static readonly Vector2 kNoseRight = new(20f, -40f);
    private static readonly Vector2 kNoseLeft = new(-20f, -40f);

    public static void SlideIn(GmEnemy enemy)
    {
        float side = Side(enemy);
        SetupLook(enemy);
        enemy.Vel = new Vector2(0.1f * side, 0.1f);
        Timeline.Of(enemy)
            .FlashIn(1f, 0.6f, 60f).Meanwhile.MoveBy(400f * side, 70f, 60f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    public static bool GrowAndFollowShip(GmEnemy enemy, float elapsed) => GrowIn(enemy, elapsed) || FollowShip(enemy, elapsed);

    public static bool FollowShip(GmEnemy enemy, float elapsed)
    {
        const int turn = 6144;
        AimBetween(enemy, elapsed, 1536, kFacingDown - turn, kFacingDown + turn, rate: 0.1f);
        return false;
    }

    public static Timeline FireNose(Timeline timeline, GmBlaType shots) =>
        timeline.Fire(shots, muzzle: kNoseRight).Fire(shots, muzzle: kNoseLeft);

    public static void LeaveToSide(GmEnemy enemy) => enemy.Acc = new Vector2(-0.2f * Side(enemy), -0.05f);

    /// <summary>So many at once need no shots: who sees them leave has only just the time to step aside.</summary>
    public static void ReleaseDarts(GmEnemy enemy, float[] headings)
    {
        const float speed = 0.5f;
        const float neverShoots = 1f;
        Vector2 middle = enemy.GetGlobalPos2f() + new Vector2(0f, 10f);
        foreach (float heading in headings)
        {
            Vector2 pos = middle + StgObject.RotationToVec(VclMath.Deg2Ang(heading), 30f);
            Spawn(GmEnemyType.kC01, pos, new GmEnemyCreateSpecWork(heading, 0f, speed, neverShoots));
        }
    }
}
