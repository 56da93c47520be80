using Quorvane.Audio;
using Quorvane.Content;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;

namespace Quorvane.Game;

/// <summary>
/// What all blocks do: they lie on the ground until something breaks them. Some (OF00 to OF02, OG00, OG03 to OG05, OK03) can
/// slide over it.
/// </summary>
internal static class Blocks
{
    /// <summary>
    /// For a while; without <paramref name="frames"/> for ever. The ground shakes so many frames as the slide begins and ends.
    /// </summary>
    public static EnemyOrders Slide(float heading, float speed, float after, float frames, float shake = 0f) =>
        EnemyOrders.Heading(heading, speed, after, frames, shake);

    public static void SlideAsOrdered(GmEnemy enemy)
    {
        ref GMS_ENEMY_CREATE_SPEC order = ref enemy.m_create_spec;
        Timeline timeline = Timeline.Of(enemy).Wait(order.m_work2).DoIf(order.m_work1 != 0f, BeginSlide);
        if (order.m_work3 > 0f) timeline = timeline.Wait(order.m_work3).Do(EndSlide);
        timeline.Run();
    }

    private static void BeginSlide(GmEnemy enemy)
    {
        enemy.Vel = StgObject.RotationToVec(VclMath.Deg2Ang(enemy.m_create_spec.m_work0), enemy.m_create_spec.m_work1);
        ShakeGround(enemy, CmnSeType.kEnemyChargeEnd);
    }

    private static void EndSlide(GmEnemy enemy)
    {
        enemy.Vel = Vec2f.Zero;
        ShakeGround(enemy, CmnSeType.kEnemyImpact);
    }

    private static void ShakeGround(GmEnemy enemy, CmnSeType sound)
    {
        float frames = enemy.m_create_spec.m_work4;
        if (frames <= 0f) return;
        StgKit.SetCameraSpringShake(GeCameraEffectType.kSpringShakeM, frames, new Vector2(1f, 0f), isHudShake: false);
        CmnSound.PlaySe(sound);
    }

    /// <summary>One that holds a bomb sparkles.</summary>
    public static bool LieOnGround(GmEnemy enemy, float elapsed)
    {
        ReleaseFromGround(enemy);
        ParticleForBombEnemy(enemy, new Vector2(150f, 150f), false);
        return false;
    }
}
