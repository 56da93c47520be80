/*
 * Gives OH00, OH01 and OK02 their behaviors. OH01 builds on the setup of OH00 and adds an emitter,
 * which its update pauses or removes. OK02 keeps its angle and the center of its circle in the
 * work data: the setup fills them in, and the update moves both and steers toward the point they
 * give. Its attacks run on a timeline that is built once, when the normal state begins.
 */
using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;

namespace Quorvane.Game;

// Towers, and what circles over the ground.
public static partial class GmEmySpecCommon
{
    private static readonly Color4f kBaseColor_OH00 = new(0.1f, 0.25f, 0.75f, 0.5f);
    private static readonly Color4f kSpreadColor_OH00 = new(0.03070487f, 0.1253827f, 0.4339623f, 1f);

    // OH00 leans out to the side on which it stands.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OH00 = new(
        SetupAppear_OH00, GrowIn, setup_dead: SetupDead_OH00, update_dead: Explode);

    private static void SetupAppear_OH00(GmEnemy enemy)
    {
        const int leanOfWidth = VclMath.kAngle45 / 2;
        Paint(enemy, kBaseColor_OH00, Color4f.White, kSpreadColor_OH00);
        float beside = enemy.GetGlobalPos2f().X - StgEnvironment.WorldCenterX;
        // The offset from the center is at most half the width while it stands on screen, so the
        // lean reaches 11.25 degrees at either edge and is zero in the middle.
        enemy.Rotation = (int)(beside / StgEnvironment.WorldSizeW * leanOfWidth);
        SoftenForBeginners(enemy);
        Timeline.Of(enemy).FadeIn(0.5f, 0.5f, 5f).Run();
    }

    /// <summary>
    /// OH01 clears shots on death through this too.
    /// </summary>
    private static void SetupDead_OH00(GmEnemy enemy) => TurnShotsIntoItems(enemy, isAll: true, withFlash: true);

    // OH01 is armed from hard on, and silent while the ship is over it or beside it.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OH01 = new(
        SetupAppear_OH01, GrowIn, SetupNormal_OH01, UpdateNormal_OH01, SetupDead_OH00, Explode);

    private static void SetupAppear_OH01(GmEnemy enemy)
    {
        SetupAppear_OH00(enemy);
        enemy.BackGlowAlpha = 1f;
    }

    private static void SetupNormal_OH01(GmEnemy enemy)
    {
        // Below hard no emitter is started, so the pausing and removing in the update have nothing
        // to act on.
        if (Difficulty >= ApDifficulty.kHard) enemy.RunBltEmitterBLA(GmBlaType.kOH01_00, repeat: 1);
    }

    private static bool UpdateNormal_OH01(GmEnemy enemy, float elapsed)
    {
        GmEmyBehaviorFunctions.ParticleForBombEnemy(enemy, new Vector2(150f, 150f), false);
        // Past this height the emitters are removed for good, since the setup that starts them
        // does not run again. Above it the pause is decided anew at each step. At Rank 0.5 the
        // limit is 305.
        if (enemy.GetGlobalPos2f().Y >= 230f + 150f * Rank) enemy.RemoveBltEmitterAll();
        else enemy.PauseBltEmitter = GmEmyBehaviorFunctions.IsSealBullet(enemy, radius: 0f);
        return false;
    }

    // OK02 circles a place on the ground. Its order gives where on the circle it begins, how wide that is, and one of two
    // ways round, each with its own attacks.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OK02 = new(
        SetupAppear_OK02, null, SetupNormal_OK02, UpdateNormal_OK02);

    private static void SetupAppear_OK02(GmEnemy enemy)
    {
        SetupAppear_OK00(enemy);
        enemy.Attr &= ~StgObject.Attribute.kBackGround; // the circle scrolls instead
        int angle = VclMath.Deg2Ang((int)enemy.m_create_spec.m_work0);
        ref GmEnemyWork work = ref enemy.GetWork();
        work.m_data_f32_0 = angle;
        // The center must be kept before PlaceAt moves the enemy out onto the circle, or the
        // circle would lie around the wrong point.
        work.m_data_p2f_1 = enemy.GetLocalPos2f();
        // m_work1 is the radius. The update uses it again, so the order must stay unchanged during
        // the flight.
        PlaceAt(enemy, work.m_data_p2f_1 + StgObject.RotationToVec(angle, enemy.m_create_spec.m_work1));
        enemy.Rotation = angle;
    }

    private static void SetupNormal_OK02(GmEnemy enemy)
    {
        // The waits add up. One way round has attacks after 60 and 570 frames; the other after 79
        // and 540, and a last one later by a twelfth of the starting degrees. A start at 90 adds
        // 7.5 frames. Below the difficulty asked for, the first attack is left out but its wait
        // remains, so the later ones keep their time.
        Timeline timeline = Timeline.Of(enemy).Wait(60f);
        if (IsOtherWay_OK02(enemy))
        {
            timeline = timeline.Wait(19f);
            if (Difficulty >= ApDifficulty.kHard) timeline = timeline.Fire(GmBlaType.kOK02_01);
            timeline = timeline.Wait(461f).Fire(GmBlaType.kOK02_00)
                .Wait(enemy.m_create_spec.m_work0 / 12f).Fire(GmBlaType.kOK02_03); // so that a whole circle fires in turn
        }
        else
        {
            if (Difficulty >= ApDifficulty.kNormal) timeline = timeline.Fire(GmBlaType.kOK02_01);
            timeline = timeline.Wait(510f).Fire(GmBlaType.kOK02_02);
        }
        timeline.Run();
    }

    private static bool UpdateNormal_OK02(GmEnemy enemy, float elapsed)
    {
        const float lowest = 480f;
        const float longestToFire = 1240f;
        const float turn = 80f;
        const float fastest = 5f;
        if (enemy.GetGlobalPos2f().Y > lowest) enemy.Attr &= ~StgObject.Attribute.kNotOutOfRange;
        // StateTime keeps growing, so this pause lasts for the rest of the state.
        if (enemy.Behavior!.StateTime > longestToFire) enemy.PauseBltEmitter = true;
        ref GmEnemyWork work = ref enemy.GetWork();
        // Kept as a float, so that small steps add up. It is cut to a whole angle just for use
        // below.
        work.m_data_f32_0 += (IsOtherWay_OK02(enemy) ? -turn : turn) * elapsed;
        // The center travels with the scroll, which keeps the circle fixed to the ground.
        work.m_data_p2f_1 += StgObject.Scroll * elapsed;
        int angle = (int)work.m_data_f32_0;
        Vector2 target = work.m_data_p2f_1 + StgObject.RotationToVec(angle, enemy.m_create_spec.m_work1);
        // It is led to the moving point by velocity, with 5 as the limit, and not put there
        // directly.
        enemy.Vel = Vec2f.CalcVector(enemy.GetGlobalPos2f(), target, fastest);
        enemy.Rotation = angle;
        return false;
    }

    /// <summary>
    /// Zero in m_work2 means one way round, and whatever else it holds means the other.
    /// </summary>
    private static bool IsOtherWay_OK02(GmEnemy enemy) => enemy.m_create_spec.m_work2 != 0f;
}
