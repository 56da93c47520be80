/*
 * Supplies the handlers that fortress kinds put into their behaviour tables. StandOnGround
 * prepares one, and HoldGround then runs while it lives, beside the timeline that each kind starts
 * for its shots. On death GoUp or GoUpWithBomb runs once, and then one of the blasts destroys
 * enemies in a growing circle. Fortresses caught in it die in turn and start blasts of their own,
 * which makes the chain.
 */
using Quorvane.Audio;
using Quorvane.Content;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// What fortresses share. They fight while they pass and take their time before they fire, are silent low on the screen, and go
/// up in a blast that tears along whatever is near: a chain of them burns from one end to the other.
/// </summary>
internal static class GmEmySpec_OI
{
    public const int kEndless = BulletEmitterBLA.kEndless;

    private static readonly Color4f kBaseColor = new(1f, 0.5f, 0.8f, 0.6f); // dim enough for shots over it

    public static EnemyKind Fortress(int life, int trueLife) => Middle(Look.kOI, life, trueLife)
        .In(GmEmyDrawingPriority.kLowest).With(GmEmySpecFlag.kPlaceItemOnGround);

    public static void StandOnGround(GmEnemy enemy)
    {
        enemy.Color = kBaseColor;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = Color4f.White;
        SetSize(enemy, 0.5f);
        PutOnGround(enemy);
        enemy.BackGlowSize = Vec2f.New(270f);
        enemy.SetupLifeInChapter();
        SoftenForBeginners(enemy);
    }

    /// <summary>
    /// Returning false means it never ends this state itself. The glow rises with StateTime, half
    /// at 15 and full from 30 on.
    /// </summary>
    public static bool HoldGround(GmEnemy enemy, float elapsed)
    {
        const float glowFrames = 30f;
        const float lowestToFire = 330f;
        enemy.BackGlowAlpha = MathF.Min(enemy.Behavior!.StateTime / glowFrames, 1f);
        ReleaseFromGround(enemy);
        // Y grows downwards, so this is the low part of the screen. Emitters are removed, not
        // paused, and this repeats on each update, so one that the timeline starts later is
        // removed as well.
        if (enemy.GetGlobalPos2f().Y > lowestToFire) enemy.RemoveBltEmitterAll();
        return false;
    }

    // The blast

    public static void GoUp(GmEnemy enemy)
    {
        CreateVfxOnGround(enemy, GmVfxType.kCircleReverseL);
        CreateVfxOnGround(enemy, GmVfxType.kCircleCloseReverseM);
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
    }

    public static void GoUpWithBomb(GmEnemy enemy)
    {
        GoUp(enemy);
        enemy.CreateBombItem();
    }

    /// <summary>
    /// The three public forms differ only in radius and have the signature that the behaviour table
    /// takes.
    /// </summary>
    public static bool Blast(GmEnemy enemy, float elapsed) => Blast(enemy, elapsed, radius: 100f);

    public static bool BlastWide(GmEnemy enemy, float elapsed) => Blast(enemy, elapsed, radius: 200f);

    public static bool BlastNarrow(GmEnemy enemy, float elapsed) => Blast(enemy, elapsed, radius: 50f);

    private static bool Blast(GmEnemy enemy, float elapsed, float radius)
    {
        const float frames = 15f;
        StgObjBehavior behavior = enemy.Behavior!;
        float rate = MathF.Min(behavior.StateTime / frames, 1f);
        // The circle grows with the rate: with radius 100 it reaches 40 at StateTime 6 and its
        // full size at 15, so near enemies go before far ones.
        StgKit.DestroyEnemyAllInCircle(enemy.GetGlobalPos2f(), rate * radius);
        if (behavior.IsBetweenTime(2f)) HoldTime();
        if (behavior.IsBetweenTime(3f)) Shake(enemy);
        if (behavior.IsBetweenTime(14f)) CmnSound.PlaySe(CmnSeType.kEnemyDestroyedL);
        // SwellAway decides when the blast is over, so its result has to be passed on.
        return SwellAway(enemy, elapsed);
    }

    private static void Shake(GmEnemy enemy)
    {
        CmnSound.PlaySe(CmnSeType.kEnemyDestroyedM2);
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeM, 40f, isHudShake: false);
        CreateVfxOnGround(enemy, GmVfxType.kCircleReverseM);
        // GoUp has already turned the shots into items; this removes those that are there a few
        // frames later.
        StgKit.VanishEnemyBulletAll(isForce: true);
    }
}
