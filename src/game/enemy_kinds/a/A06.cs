/*
 * The enemy's place is worked out anew in each update as a moving centre plus a turning offset.
 * SetupAppear stores the centre in the work data and starts the only script, and UpdateNormal then
 * carries the centre along by the velocity. UpdateAppear calls UpdateNormal too, so the whirling
 * begins during the fade-in, and the normal state needs no set-up.
 */
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_A;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// A black one that whirls about a point, and the point homes in on the ship. It fires turning stars, but none while it is
/// low on the screen.
/// </summary>
internal static class A06
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA06] = Small(Look.kA, life: 60, trueLife: 90).Drops(3, 1).Exists(900),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A06 = new(
        SetupAppear, UpdateAppear, null, UpdateNormal, update_dead: Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        // The first centre; it has to be stored before an update adds the velocity to it.
        enemy.GetWork().m_data_p2f_0 = enemy.GetGlobalPos2f();
        SetupLook(enemy);
        enemy.RotationVel = kFastSpin;
        enemy.Vel = new Vector2(0f, 2f);
        // Set before FadeIn is built, because FadeIn reads SubColor as the colour to end on.
        enemy.SubColor = Color4f.Black;
        enemy.DamageColor = Color4f.Black;
        enemy.DamageSubColor = kDarkRed;
        Timeline.Of(enemy).FadeIn(0.8f, 0.6f, 30f).Run();
        enemy.RunBltEmitterBLA(GmBlaType.kA06_00, repeat: 1);
    }

    /// <summary>
    /// UpdateNormal returns false, so the result is GrowIn's alone; once GrowIn returns true, that
    /// call skips the movement.
    /// </summary>
    private static bool UpdateAppear(GmEnemy enemy, float elapsed) => GrowIn(enemy, elapsed) || UpdateNormal(enemy, elapsed);

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        const float lowestToFire = 360f;
        // A reference, so that the sum below is kept in the work data for the next update; a copy
        // would lose it.
        ref Vector2 center = ref enemy.GetWork().m_data_p2f_0;
        center += enemy.Vel * elapsed;
        // The angle follows TotalTime and the radius is 20, so the velocity moves the centre and
        // not the enemy itself.
        Vector2 pos = center + Vec2f.MakeVector((int)(1587f * enemy.Behavior!.TotalTime), 20f);
        enemy.SetLocalPos2f(pos);
        // Tested on the enemy and not on the centre: with the centre at 350, Y swings between 330
        // and 370, and firing stops and resumes within each circle.
        enemy.PauseBltEmitter = pos.Y > lowestToFire;
        // Comes after the move, so a change of course shows from the next update on.
        if (enemy.Behavior.StateTime <= 180f) Home(enemy, elapsed, 2f);
        return false;
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A turning star while it circles.
        [GmBlaType.kA06_00] = s => s
            .Look(kTriangle, kBlackRed)
            .Wait(30f)
            .Repeat(By(6, 8, 12, 16, 20), star => star
                .Ring(By(3, 4, 5, 6, 6), speed: "1.5 + $rank", Turned(0f))
                .Wait(By(40f, 32f, 24f, 20f, 16f))),
    };
}
