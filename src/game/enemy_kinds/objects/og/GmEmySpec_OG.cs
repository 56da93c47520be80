/*
 * Holds the common steps of the crates: SetupCrate serves as their appear handler, and Shatter is
 * the heavy break that OG02 and OG06 call as they die.
 */
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GroundObjects;

namespace Quorvane.Game;

/// <summary>What crates share.</summary>
internal static class GmEmySpec_OG
{
    /// <summary>From the last hit until something comes out.</summary>
    public const float kBreakFrames = 5f;

    public static void SetupCrate(GmEnemy enemy)
    {
        PaintAsGround(enemy);
        // OG06 calls SetupCrate first and then sets its own smaller size, so its order of calls
        // matters.
        SetSize(enemy, 0.51f);
        PutOnGround(enemy);
        enemy.SetupLifeInChapter();
        SoftenForBeginners(enemy);
    }

    public static void Shatter(GmEnemy enemy, float shakeFrames)
    {
        CreateVfxOnGround(enemy, GmVfxType.kCircleReverseL);
        CreateVfxOnGround(enemy, GmVfxType.kCircleReverseM);
        GmVfxHelper.CreateHitHexVfx(enemy.GetGlobalPos2f());
        PlayQuantizedDestroyedLSe();
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeM, shakeFrames, isHudShake: false);
    }
}
