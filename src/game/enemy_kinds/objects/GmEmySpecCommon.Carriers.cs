/*
 * Gives OL00, OM00 and OM01 their behaviors, each a set of functions for the stages of a life: a
 * setup on appearing, GrowIn, an update for normal flight, a setup on death, and Burst. OL00
 * steers by its own position and velocity. Both OM take their course from SetCourse_OM, which
 * keeps a full and a slowed velocity in the work data. UpdateNormal_OM00 picks one of the two at
 * each step, so the course has to be set before it runs.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

// What brings bombs through the air.
public static partial class GmEmySpecCommon
{
    /// <summary>
    /// Turning speed of both OM while nothing hits them. UpdateNormal_OM00 halves it to 64 under
    /// fire.
    /// </summary>
    private const int kSpin_OM = 128;

    private static readonly Color4f kBaseColor_OL00 = new(0f, 1f, 1f, 0.6f);
    private static readonly Color4f kBaseColor_OM00 = new(0.6f, 0f, 0.3f, 1f);

    // OL00 falls in, bounces off the floor, and climbs away from wall to wall. It takes all shots with it, and goes when the
    // ship is lost.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OL00 = new(
        SetupAppear_OL00, GrowIn, update_normal: UpdateNormal_OL00, setup_dead: SetupDead_OL00, update_dead: Burst);

    private static void SetupAppear_OL00(GmEnemy enemy)
    {
        // Least and most are the same, so DrawSpin leaves just the direction to chance.
        const int spin = 256;
        Paint(enemy, kBaseColor_OL00, Color4f.White, Color4f.Red);
        enemy.RotationVel = DrawSpin(spin, spin);
        enemy.BackGlowAlpha = 0.1f;
        enemy.BackGlowSize = Vec2f.New(170f);
        enemy.BackGlowAngleVel = -enemy.RotationVel;
        enemy.IsHarmless = true;
        enemy.Vel = new Vector2(0f, 1.1f);
        // The quick drop of 190 comes on top of the steady fall of 1.1 set above. That velocity
        // remains when the action is over, and UpdateNormal_OL00 later turns it.
        enemy.RunAction(enemy.ActionMoveBy(0f, 190f, 30f, VclActionTimingMode.kEaseOut));
        Timeline.Of(enemy).FlashIn(1f, 0.5f, 30f).Run();
    }

    private static bool UpdateNormal_OL00(GmEnemy enemy, float elapsed)
    {
        const float floor = 480f;
        // With the ship gone it ends itself and returns at once, so no bounce is worked out in
        // that step.
        if (GmWorld.Instance.Player.Behavior!.State == StgObjBehaviorStateType.kDisappear)
        {
            enemy.Suicide();
            return false;
        }

        Vector2 pos = enemy.GetGlobalPos2f();
        // Scale is included, so floor and walls meet the edge as drawn, not the unscaled size.
        Vector2 half = enemy.Size * enemy.Scale * 0.5f;
        Vector2 vel = enemy.Vel;
        if (vel.Y > 0f)
        {
            // The turn leads away from the nearer wall: from the right half it heads left, from
            // the left half right. The length is kept, so a fall of 1.1 becomes about 0.78 along
            // each axis.
            bool isRight = pos.X >= StgEnvironment.WorldCenterX;
            if (pos.Y + half.Y > floor) vel = StgObject.RotationToVec(isRight ? -VclMath.kAngle45 : VclMath.kAngle45, vel.Length());
        }
        else if (pos.X - half.X < 0f)
        {
            // Walls count only when it is no longer falling. Abs sets the direction instead of
            // flipping it, so an edge that is still outside at the next step does not send it back
            // into the wall.
            vel.X = MathF.Abs(vel.X);
        }
        else if (pos.X + half.X > StgEnvironment.WorldSizeW)
        {
            vel.X = -MathF.Abs(vel.X);
        }
        enemy.Vel = vel;
        return false;
    }

    private static void SetupDead_OL00(GmEnemy enemy)
    {
        GmEmyBehaviorFunctions.PlayQuantizedDestroyedLSe();
        CmnSound.PlayTransposeSe(CmnSeType.kBombAppear, -1, 0);
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
    }

    // OM00 is heavy: it keeps its course, and only fire slows it. One with a bomb lasts twice as long, and its death takes
    // all shots, but answers.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OM00 = new(
        SetupAppear_OM00, GrowIn, update_normal: UpdateNormal_OM00, setup_dead: SetupDead_OM00, update_dead: Burst);

    private static void SetupAppear_OM00(GmEnemy enemy)
    {
        SetCourse_OM(enemy, speed: 2f);
        Timeline.Of(enemy).FadeIn(1f, 0.5f, 20f).Run();
        // SetCourse_OM has already run SetupLifeInChapter, so this doubles the life which that
        // call leaves.
        if (HasBomb(enemy)) enemy.ReviveWithLife(enemy.LifeMax * 2f, enemy.LifeMax * 2f);
    }

    /// <summary>
    /// OM01 uses this too. Color, velocity and spin are written anew at each step, so the full
    /// course returns as soon as the hits stop, and a velocity set elsewhere would not last.
    /// </summary>
    private static bool UpdateNormal_OM00(GmEnemy enemy, float elapsed)
    {
        const float shiver = 3f;
        ref GmEnemyWork work = ref enemy.GetWork();
        bool isHit = enemy.HasAttr(StgObject.Attribute.kAttacked);
        enemy.Color = isHit ? Color4f.Red : kBaseColor_OM00;
        enemy.Vel = isHit ? work.m_data_p2f_1 : work.m_data_p2f_0;
        enemy.RotationVel = isHit ? kSpin_OM / 2 : kSpin_OM;
        // Cleared first, so that the shiver ends with the hits and does not stay as a lasting
        // shift.
        enemy.OffsetPos = Vector2.Zero;
        if (isHit)
        {
            float x = GmRandom.RandfBound(-shiver, shiver); // x first, for replays
            enemy.OffsetPos = new Vector2(x, GmRandom.RandfBound(-shiver, shiver));
        }
        GmEmyBehaviorFunctions.ParticleForBombEnemy(enemy, new Vector2(120f, 120f), false);
        return false;
    }

    private static void SetupDead_OM00(GmEnemy enemy)
    {
        GmEmyBehaviorFunctions.PlayQuantizedDestroyedLSe();
        // Without a bomb, or in chapter mode, death brings the sound and no more: shots stay and
        // no ring follows.
        if (!HasBomb(enemy) || GmMain.Instance.GetSpec().GameMode == ApGameMode.kChapter) return;
        // Existing shots are turned before the ring is fired, so the ring is not swept up with
        // them.
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
        // Higher rank lets it answer from farther down: at Rank 0.5 the limit is 280.
        float lowestToAnswer = 180f + 200f * Rank;
        Vector2 pos = enemy.GetGlobalPos2f();
        // No lower edge is tested here, since lowestToAnswer already sets that bound.
        bool isInField = pos.X >= 0f && pos.X <= StgEnvironment.WorldSizeW && pos.Y >= 0f;
        if (Difficulty < ApDifficulty.kNormal || !isInField || pos.Y > lowestToAnswer) return;
        // At Rank 0.5 this makes 12 + 8 = 20 shots at speed 2.5. The cast drops fractions before
        // the 8 is added.
        FireAimedRing(enemy, (int)(Rank * 24f) + 8, 0, 2f * Rank + 1.5f, kTriangle, kPurple);
    }

    // OM01 is smaller, as fast as it is told, and answers from hard on.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OM01 = new(
        SetupAppear_OM01, GrowIn, update_normal: UpdateNormal_OM00, setup_dead: SetupDead_OM01, update_dead: Burst);

    private static void SetupAppear_OM01(GmEnemy enemy)
    {
        // The order gives the speed in m_work1, where OM00 has a fixed 2. SetCourse_OM reads the
        // heading from m_work0 for both.
        SetCourse_OM(enemy, enemy.m_create_spec.m_work1);
        Timeline.Of(enemy).FadeIn(0.6f, 0.35f, 60f).Run();
    }

    private static void SetupDead_OM01(GmEnemy enemy)
    {
        const float lowestToAnswer = 320f;
        GmEmyBehaviorFunctions.PlayQuantizedDestroyedLSe();
        // The class name is needed: this class has a MayAnswer of its own with another parameter
        // list, and that one hides the imported one.
        if (Difficulty < ApDifficulty.kHard || enemy.GetGlobalPos2f().Y > lowestToAnswer || !EnemyWords.MayAnswer(enemy)) return;
        // At Rank 0.5 the shot flies at 5.5. From very hard on a second one at 6 goes with it and
        // pulls ahead.
        float speed = 5f * Rank + 3f;
        FireAimed(enemy, speed, kTriangle, kPurple);
        if (Difficulty >= ApDifficulty.kVeryHard) FireAimed(enemy, speed + 0.5f, kTriangle, kPurple);
    }

    // What both OM do

    private static void SetCourse_OM(GmEnemy enemy, float speed)
    {
        const float slowedByFire = 0.2f;
        Paint(enemy, kBaseColor_OM00, Color4f.White, kSpreadColor_OA);
        enemy.RotationVel = kSpin_OM;
        enemy.BackGlowAlpha = 1f;
        enemy.SetupLifeInChapter();
        // The order holds degrees, while RotationToVec and Rotation take the game's angle units.
        int heading = VclMath.Deg2Ang(enemy.m_create_spec.m_work0);
        Vector2 vel = StgObject.RotationToVec(heading, speed);
        // Both velocities are worked out once, so being hit again and again cannot slow it
        // further. For OM00 they are 2 and 0.4.
        enemy.GetWork().m_data_p2f_0 = vel;
        enemy.GetWork().m_data_p2f_1 = vel * slowedByFire;
        enemy.Vel = vel;
        enemy.Rotation = heading;
    }

    private static bool HasBomb(GmEnemy enemy) => (enemy.m_create_spec.m_flag & GmEmyCreateSpecFlag.kCreateBombItem) != 0;
}
