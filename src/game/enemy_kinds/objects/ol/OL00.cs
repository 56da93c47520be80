/*
 * Runs the bomb carrier from its fall to its death. SetupAppear sends it down, and each normal
 * update either ends it, once the player is in the disappear state, or lets Bounce steer it.
 * Bounce keeps no state of its own: the sign of the vertical velocity tells whether the carrier is
 * still falling or already climbing. On death SetupDead clears the shots, and Burst does the rest.
 */
using Quorvane.Audio;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// The carrier of a bomb. It falls in, bounces off the floor and climbs away from wall to wall. All shots go with it, and it goes
/// when the ship is lost.
/// </summary>
internal static class OL00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kOL00] = Small(Look.kOL, life: 90, trueLife: 130).Drops(0, bombs: 1).Sounds(CmnSeType.kNone)
            .With(GmEmySpecFlag.kNotCountDestructionRate),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OL00 = new(
        SetupAppear, GrowIn, update_normal: UpdateNormal, setup_dead: SetupDead, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        const int spin = 256;
        enemy.Color = new Color4f(0f, 1f, 1f, 0.6f);
        enemy.SubColor = Color4f.White;
        enemy.SpreadColor = Color4f.Red;
        enemy.RotationVel = GmEmySpec_OA.DrawSpin(spin, spin);
        enemy.BackGlowAlpha = 0.1f;
        enemy.BackGlowSize = Vec2f.New(170f);
        // Read after the spin is drawn, so that the glow turns against the body at the same rate.
        enemy.BackGlowAngleVel = -enemy.RotationVel;
        enemy.IsHarmless = true;
        // It has to point down, since Bounce looks for the floor only while the vertical velocity
        // is positive.
        enemy.Vel = new Vector2(0f, 1.1f);
        enemy.RunAction(enemy.ActionMoveBy(0f, 190f, 30f, VclActionTimingMode.kEaseOut));
        Timeline.Of(enemy).FlashIn(1f, 0.5f, 30f).Run();
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        if (GmWorld.Instance.Player.Behavior!.State == StgObjBehaviorStateType.kDisappear) enemy.Suicide();
        else Bounce(enemy);
        return false;
    }

    /// <summary>
    /// Changes the direction but not the speed. Walls count only after the floor has been hit, and
    /// nothing turns it back at the top, so it climbs out of the field.
    /// </summary>
    private static void Bounce(GmEnemy enemy)
    {
        const float floor = 480f;
        Vector2 pos = enemy.GetGlobalPos2f();
        Vector2 half = enemy.Size * enemy.Scale * 0.5f;
        Vector2 vel = enemy.Vel;
        if (vel.Y > 0f)
        {
            bool isRight = pos.X >= StgEnvironment.WorldCenterX;
            // From the right half it leaves up and to the left, from the left half up and to the
            // right, towards the farther wall. A fall of (0, 1.1) on the right becomes about
            // (-0.78, -0.78).
            if (pos.Y + half.Y > floor) vel = StgObject.RotationToVec(isRight ? -VclMath.kAngle45 : VclMath.kAngle45, vel.Length());
        }
        else if (pos.X - half.X < 0f)
        {
            // Setting the sign, rather than flipping it, keeps it heading inward even if it is
            // still past the wall at the next update.
            vel.X = MathF.Abs(vel.X);
        }
        else if (pos.X + half.X > StgEnvironment.WorldSizeW)
        {
            vel.X = -MathF.Abs(vel.X);
        }
        enemy.Vel = vel;
    }

    private static void SetupDead(GmEnemy enemy)
    {
        PlayQuantizedDestroyedLSe();
        CmnSound.PlayTransposeSe(CmnSeType.kBombAppear, -1, 0);
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
    }
}
