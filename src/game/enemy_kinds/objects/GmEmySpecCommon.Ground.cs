/*
 * Gives the OC, OD, OE and OF kinds their behaviors. PaintAsGround gives them common colors, and
 * the setups add size, glow or a place on the ground. OC01 may answer its death with a ring. An OF
 * block reads its create order when the normal state begins and builds a timeline that starts the
 * slide and perhaps stops it; its own death update then fades and shrinks it in place of Burst.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

// What lies on the ground.
public static partial class GmEmySpecCommon
{
    // OC00, OD00 and OE00 only lie there.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OC00 = new(
        SetupAppear_OC00, setup_dead: SetupDead_OC00, update_dead: Burst);

    /// <summary>
    /// Needs no setup of its own: PaintAsGround has the right shape to be passed directly, and the
    /// size stays as it was.
    /// </summary>
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OD00 = new(PaintAsGround, update_dead: Burst);

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OE00 = new(SetupAppear_OC00, update_dead: Burst);

    private static void SetupAppear_OC00(GmEnemy enemy)
    {
        PaintAsGround(enemy);
        SetSize(enemy, 0.5f);
    }

    private static void SetupDead_OC00(GmEnemy enemy) => CreateVfxOnGround(enemy, GmVfxType.kLineCircleM);

    // OC01 is loaded: from hard on it bursts into a ring, unless the ship is near.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OC01 = new(
        SetupAppear_OC01, GrowIn, setup_dead: SetupDead_OC01, update_dead: Burst);

    private static void SetupAppear_OC01(GmEnemy enemy)
    {
        PaintAsGround(enemy);
        enemy.Color = Color4f.Red;
        enemy.BackGlowAlpha = 1f;
        Timeline.Of(enemy).FadeIn(0.5f, 0.5f, 15f).Run();
    }

    private static void SetupDead_OC01(GmEnemy enemy)
    {
        const float lowestToAnswer = 300f;
        // Comes before the test, so the circle shows whether or not a ring follows.
        SetupDead_OC00(enemy);
        // The distance that silences it shrinks with rank: 155 at Rank 0.5.
        if (Difficulty < ApDifficulty.kHard || enemy.GetGlobalPos2f().Y > lowestToAnswer || IsShipWithin(enemy, 200f - 90f * Rank)) return;
        // The two parts are cut to whole numbers separately, so joining them would change the
        // count: Rank 0.3 gives 3 + 2 + 3 = 8, not 9.
        int shots = (int)(Rank * 12f) + (int)(Rank * 8f) + 3;
        FireAimedRing(enemy, shots, 0, Rank * 3f + 2f, kCircle2, kPurple);
    }

    // OF00 to OF02 are blocks. Their order can make them slide: heading in degrees, speed, frames before and during the
    // slide, and how long the ground shakes as it begins and ends.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OF00 = new(
        SetupAppear_OF00, null, SetupNormal_OF00, UpdateNormal_OF00, SetupDead_OF00, UpdateDead_OF00);

    /// <summary>
    /// Static fields are set in the order they are written, so these two must stay below OF00 or
    /// they would take an unset value.
    /// </summary>
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OF01 = kEnemyBehavior_OF00;
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OF02 = kEnemyBehavior_OF00;

    private static void SetupAppear_OF00(GmEnemy enemy)
    {
        PaintAsGround(enemy);
        SetSize(enemy, 0.53f);
        PutOnGround(enemy);
    }

    private static void SetupNormal_OF00(GmEnemy enemy)
    {
        ref GMS_ENEMY_CREATE_SPEC order = ref enemy.m_create_spec;
        // Whether it slides is settled here, while BeginSlide_OF00 reads heading and speed from
        // the order when the wait is over.
        Timeline timeline = Timeline.Of(enemy).Wait(order.m_work2).DoIf(order.m_work1 != 0f, BeginSlide_OF00);
        // Without a duration no end is planned, and the slide goes on.
        if (order.m_work3 > 0f) timeline = timeline.Wait(order.m_work3).Do(EndSlide_OF00);
        timeline.Run();
    }

    private static bool UpdateNormal_OF00(GmEnemy enemy, float elapsed)
    {
        ReleaseFromGround(enemy);
        GmEmyBehaviorFunctions.ParticleForBombEnemy(enemy, new Vector2(150f, 150f), false);
        return false;
    }

    private static void BeginSlide_OF00(GmEnemy enemy)
    {
        enemy.Vel = StgObject.RotationToVec(VclMath.Deg2Ang(enemy.m_create_spec.m_work0), enemy.m_create_spec.m_work1);
        ShakeGround(enemy, CmnSeType.kEnemyChargeEnd);
    }

    private static void EndSlide_OF00(GmEnemy enemy)
    {
        enemy.Vel = Vec2f.Zero;
        ShakeGround(enemy, CmnSeType.kEnemyImpact);
    }

    private static void ShakeGround(GmEnemy enemy, CmnSeType sound)
    {
        float frames = enemy.m_create_spec.m_work4;
        // Without shake frames the sound is left out too, so such a slide is silent.
        if (frames <= 0f) return;
        StgKit.SetCameraSpringShake(GeCameraEffectType.kSpringShakeM, frames, new Vector2(1f, 0f), isHudShake: false);
        CmnSound.PlaySe(sound);
    }

    private static void SetupDead_OF00(GmEnemy enemy)
    {
        CreateVfxOnGround(enemy, GmVfxType.kCircleReverseS);
        LeaveCarrier(enemy);
        enemy.Color = new Color4f(0.5f, 1f, 1f, 1f);
    }

    private static bool UpdateDead_OF00(GmEnemy enemy, float elapsed)
    {
        const float fadeFrames = 15f;
        // Capped at 1, so a late step cannot make alpha or scale negative. After 3 of the 15
        // frames the rate is 0.2, which leaves alpha and scale at 80 percent.
        float rate = MathF.Min(enemy.Behavior!.StateTime / fadeFrames, 1f);
        enemy.Alpha = enemy.SubAlpha = 1f - rate;
        // Worked out from ScaleOrigin, because shrinking the current Scale would compound from
        // step to step.
        enemy.Scale = enemy.ScaleOrigin * (1f - rate);
        // True reports that the fade is complete.
        return rate >= 1f;
    }

    // What several of them do

    private static void PaintAsGround(GmEnemy enemy) => Paint(
        enemy, CmnAppearance.kGameObjectBaseColorGround, CmnAppearance.kGameObjectSubColorGround,
        CmnAppearance.kGameObjectSpreadColorGround);
}
