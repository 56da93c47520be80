using Quorvane.Stg;
using static Quorvane.Game.EnemyWords;

namespace Quorvane.Game;

/// <summary>
/// What the bombers share. They come along a heading or from a side, fire for some seconds from nose and wings, and drift away;
/// their wrecks cross the field.
/// </summary>
internal static class GmEmySpec_E
{
    public const int kFacingDown = VclMath.kAngle180;
    public const float kGlow = 0.85f;
    public const float kLowestToFire = 280f;

    public static readonly Vector2 kNose = new(0f, -110f);
    public static readonly Vector2 kBow = new(0f, -40f);

    private static readonly Color4f kBaseColor = new(0.1f, 1f, 0.25f, 0.3f);
    private static readonly Color4f kSpreadColor = new(0.014f, 0.4339623f, 0.014f, 1f);

    public static void SetupLook(GmEnemy enemy)
    {
        enemy.Color = kBaseColor;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = kSpreadColor;
        enemy.Rotation = kFacingDown;
        enemy.BackGlowAlpha = kGlow;
        enemy.BackGlowAngle = 0;
    }

    // Ways in and out

    public static Timeline MoveAhead(Timeline timeline, GmEnemy enemy, float distance)
    {
        Vector2 way = StgObject.RotationToVec(enemy.Rotation, distance);
        return timeline.Meanwhile.MoveBy(way.X, way.Y, 60f, VclActionTimingMode.kEaseOut);
    }

    public static void SlideIn(GmEnemy enemy, float x, float y)
    {
        const float preChapterLife = 20f;
        if (IsPreChapter) enemy.ReviveWithLife(preChapterLife, preChapterLife);
        SetupLook(enemy);
        Timeline.Of(enemy)
            .FlashIn(1f, 0.65f, 60f)
            .Meanwhile.MoveBy(x * Side(enemy), y, 60f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    /// <summary>Faster and faster to the nearer side.</summary>
    public static void DriftOut(GmEnemy enemy, float accX, float accY)
    {
        bool isLeft = enemy.GetGlobalPos2f().X < StgEnvironment.WorldCenterX;
        enemy.Acc = new Vector2(isLeft ? -accX : accX, accY);
    }

    public static Timeline FireWings(Timeline timeline, GmBlaType script) => timeline
        .Fire(script, muzzle: new Vector2(62.5f, -60f))
        .Fire(script, muzzle: new Vector2(-62.5f, -60f));

    // Their ends

    public static void FallAcross(GmEnemy enemy)
    {
        const int spin = 8;
        enemy.Attr &= ~StgObject.Attribute.kRotateDir;
        enemy.RotationVel = (int)(spin * Side(enemy));
        enemy.Acc = new Vector2(0.005f * Side(enemy), 0.007f);
    }

    public static void FallWithAllShots(GmEnemy enemy)
    {
        FallAcross(enemy);
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
    }

    /// <summary>A wreck that has fallen out of sight is gone.</summary>
    public static bool ExplodeInSight(GmEnemy enemy, float elapsed)
    {
        const float lowest = 768f;
        return enemy.GetGlobalPos2f().Y > lowest || Explode(enemy, elapsed);
    }
}
