/*
 * Flies a dart to its ordered place in five frames, turns it toward the ship, then sends it off in
 * a straight line. SetupNormal starts the countdown that ends in Charge, while UpdateNormal keeps
 * turning the enemy. Once that timeline is over, UpdateNormal unhooks itself, so the heading set
 * by Charge stays.
 */
using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_C;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Streaks to its place in the field, takes aim, and charges at the ship.</summary>
internal static class C00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kC00] = Small(Look.kC, life: 12, trueLife: 18).Usually(ChargeFrom(160f, 120f)),
    };

    /// <summary>From a place in the field.</summary>
    public static EnemyOrders ChargeFrom(float x, float y) => EnemyOrders.GoTo(x, y);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_C00 = new(
        SetupAppear, GrowIn, SetupNormal, UpdateNormal, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        // Shared by the flash, the move and the speed lines, so that the lines let go just as the
        // enemy arrives.
        const float frames = 5f;
        Vector2 place = OrderedPlace(enemy);
        SetupLook(enemy);
        enemy.Rotation = StgObject.DirToRotation(place - enemy.GetGlobalPos2f());
        Timeline.Of(enemy).FlashIn(0.75f, 0.45f, frames).Meanwhile.MoveTo(place.X, place.Y, frames).Run();
        enemy.Scale = new Vector2(0.075f, 0.75f); // a streak that widens
        if (ApMain.Instance.GraphicsQuality < ApGraphicsQuality.kHigh) return;
        DrawSpeedLine(enemy, VclRandom.RandfBound(-3f, 3f), VclRandom.RandfBound(-50f, -20f), frames);
        DrawSpeedLine(enemy, VclRandom.RandfBound(10f, 30f), VclRandom.RandfBound(-30f, -20f), frames);
        // The minus sign puts this line at x from -30 to -10, opposite the one before it.
        DrawSpeedLine(enemy, -VclRandom.RandfBound(10f, 30f), VclRandom.RandfBound(-30f, -20f), frames);
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        if (Difficulty >= ApDifficulty.kHard) FireAimed(enemy, 3f + 3f * Rank, kEllipse, kMagenta);
        // A higher rank leaves less time to dodge: 40 frames at rank 0, 30 at 0.5.
        Timeline.Of(enemy).Wait(40f - 20f * Rank).Do(Charge).Run();
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        // Charge is the last step of the timeline, so by now it has set the final heading. Turning
        // further would pull the nose off the line of flight.
        if (enemy.Behavior!.IsEndAction()) KeepHeading(enemy);
        else enemy.Rotation = RotateToPlayer(enemy, elapsed, kTurnStep);
        return false;
    }

    private static void Charge(GmEnemy enemy)
    {
        Vector2 dir = StgKit.CalcToEnemyTargetDir(enemy.GetGlobalPos2f());
        // Without a direction both speed and acceleration would be zero, and the enemy would never
        // leave.
        if (dir.IsZero()) dir = Vec2f.Up;
        enemy.SetVelAndAcc(dir, dir * 0.15f);
        enemy.Rotation = StgObject.DirToRotation(dir);
    }

    private static void DrawSpeedLine(GmEnemy enemy, float x, float y, float frames)
    {
        GmVfx line = GmWorld.Instance.CreateVfx(GmVfxType.kLine, new Vector2(x, y), enemy);
        line.Attr |= StgObject.Attribute.kParentSyncMove | StgObject.Attribute.kNotOutOfRange;
        line.ForceDrawInOutOfRange = true;
        line.Color = new Color4f(1f, 1f, 1f, 0.75f);
        line.Rotation = enemy.Rotation + VclMath.kAngle90;
        line.Vel = new Vector2(0f, 25f);
        line.Scale = new Vector2(3f, 1.5f);
        // Lives 10 frames and is let go after 5, so it hangs behind for the other 5 while it
        // fades.
        line.SetLifeTime(frames + 5f);
        line.RunAction(line.ActionScaleTo(6f, 0.25f, frames));
        line.RunAction(line.ActionAlphaTo(0.125f, frames + 5f));
        line.RunAction(VclAction.Sequence(VclAction.Wait(frames), GmAction.StgObjBlock(s_letGoOfLine, line)));
    }

    private static readonly VclActionBlockType<StgObject> s_letGoOfLine = line =>
    {
        // The global position has to be read while the line still follows the enemy, before the
        // flag is cleared.
        line.SetLocalPos(line.GetGlobalPos());
        line.Attr &= ~StgObject.Attribute.kParentSyncMove;
        line.Vel = Vec2f.Zero;
    };
}
