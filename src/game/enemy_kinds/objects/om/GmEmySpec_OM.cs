/*
 * Gives heavy mines their defaults, their course and their reaction to hits. SetCourse belongs in
 * the appear step: it works out a usual and a slowed velocity and stores both in the enemy's work
 * data. SlowUnderFire, as the normal update, then only chooses between them.
 */
using Quorvane.Audio;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>What heavy mines share: nothing turns them, and only fire slows them.</summary>
internal static class GmEmySpec_OM
{
    private const int kSpin = 128;

    private static readonly Color4f kBaseColor = new(0.6f, 0f, 0.3f, 1f);
    private static readonly Color4f kSpreadColor = new(0.04538983f, 0.5091985f, 0.5660378f, 1f);

    public static EnemyKind HeavyMine(Look look, int life, int trueLife) =>
        Small(look, life, trueLife).Sounds(CmnSeType.kNone).In(GmEmyDrawingPriority.kLow).Usually(Plod());

    /// <summary>Along a heading; 180 is down. OM00 has a speed of its own.</summary>
    public static EnemyOrders Plod(float heading = 180f, float speed = 1.5f) => EnemyOrders.Heading(heading, speed);

    /// <summary>
    /// Takes just the heading from the orders; the speed comes from the caller. With heading 180
    /// and OM00's speed of 2, the stored velocities are (0, 2) and (0, 0.4).
    /// </summary>
    public static void SetCourse(GmEnemy enemy, float speed)
    {
        const float slowedByFire = 0.2f;
        enemy.Color = kBaseColor;
        enemy.SubColor = Color4f.White;
        enemy.SpreadColor = kSpreadColor;
        enemy.RotationVel = kSpin;
        enemy.BackGlowAlpha = 1f;
        enemy.SetupLifeInChapter();
        int heading = VclMath.Deg2Ang(enemy.m_create_spec.m_work0);
        Vector2 vel = StgObject.RotationToVec(heading, speed);
        UsualVel(enemy) = vel;
        SlowedVel(enemy) = vel * slowedByFire;
        enemy.Vel = vel;
        enemy.Rotation = heading;
    }

    /// <summary>
    /// Sets colour, velocity and spin anew at each call, so the mine takes up its course again at
    /// the first update without a hit. For the same reason a velocity set elsewhere does not last.
    /// </summary>
    public static bool SlowUnderFire(GmEnemy enemy, float elapsed)
    {
        const float shiver = 3f;
        bool isHit = enemy.HasAttr(StgObject.Attribute.kAttacked);
        enemy.Color = isHit ? Color4f.Red : kBaseColor;
        enemy.Vel = isHit ? SlowedVel(enemy) : UsualVel(enemy);
        enemy.RotationVel = isHit ? kSpin / 2 : kSpin;
        // Cleared first, so that the shiver ends with the fire and does not add up.
        enemy.OffsetPos = Vector2.Zero;
        if (isHit)
        {
            float x = GmRandom.RandfBound(-shiver, shiver); // x first, for replays
            enemy.OffsetPos = new Vector2(x, GmRandom.RandfBound(-shiver, shiver));
        }
        ParticleForBombEnemy(enemy, new Vector2(120f, 120f), false);
        return false;
    }

    /// <summary>
    /// This and SlowedVel live in the enemy's work data, so code for a heavy mine must not use
    /// these two slots for anything else.
    /// </summary>
    private static ref Vector2 UsualVel(GmEnemy enemy) => ref enemy.GetWork().m_data_p2f_0;

    private static ref Vector2 SlowedVel(GmEnemy enemy) => ref enemy.GetWork().m_data_p2f_1;
}
