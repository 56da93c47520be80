/*
 * Gives game code static access to the running play: each method hands its arguments unchanged to
 * its namesake on the object in Imp and returns what that gives back. The only state here is that
 * one reference, so the installed IStgKit decides what a call does. Set-up has to assign Imp
 * before the first call; the ! merely silences the null warning, so a call while nothing is
 * installed throws NullReferenceException. A new operation has to be added to the interface as
 * well as here.
 */
using Quorvane.Framework;

namespace Quorvane.Stg;

/// <summary>The world of the running play. Code that also runs outside a play asks <see cref="IsAvailable"/> first.</summary>
public static class StgKit
{
    /// <summary>Installed from the play's set-up to its tear-down.</summary>
    public static IStgKit? Imp { get; set; }

    /// <summary>
    /// Reads Imp afresh each time, so an answer kept from before tear-down no longer holds
    /// afterwards.
    /// </summary>
    public static bool IsAvailable => Imp != null;

    public static int GetDifficulty() => Imp!.GetDifficulty();
    public static float GetRank() => Imp!.GetRank();
    public static float GetGameSpeed() => Imp!.GetGameSpeed();

    // Time

    public static void SetTimeRate(float rate, float time, bool player) => Imp!.SetTimeRate(rate, time, player);
    public static void ResetTimeRate() => Imp!.ResetTimeRate();
    public static void StopTime(float time) => Imp!.StopTime(time);
    public static bool IsTimeStop() => Imp!.IsTimeStop();
    public static float GetTimeRateRemaining() => Imp!.GetTimeRateRemaining();
    public static bool IsJamSlow() => Imp!.IsJamSlow();
    public static void EnableJamSlow(bool enable) => Imp!.EnableJamSlow(enable);

    // The player ship

    public static StgObject GetPlayer() => Imp!.GetPlayer();
    public static Vector2 GetPlayerPos2f() => Imp!.GetPlayerPos2f();
    public static Vector2 GetPlayerUnhittingPos2f() => Imp!.GetPlayerUnhittingPos2f();
    public static Vector2 GetEnemyTargetUnhittingPos2f() => Imp!.GetEnemyTargetUnhittingPos2f();
    public static Vector2 CalcToPlayerDir(Vector2 pos) => Imp!.CalcToPlayerDir(pos);
    public static Vector2 CalcToPlayerVector(Vector2 pos) => Imp!.CalcToPlayerVector(pos);
    /// <summary>
    /// Aims at the enemy target, so with a decoy about the result can differ from the direction
    /// that CalcToPlayerDir gives. A target straight below pos lies half a turn from 0, which is
    /// 32768 units.
    /// </summary>
    public static int CalcToEnemyTargetAngle(Vector2 pos) => Imp!.CalcToEnemyTargetAngle(pos);
    public static Vector2 CalcToEnemyTargetDir(Vector2 pos) => Imp!.CalcToEnemyTargetDir(pos);

    // Enemy shots

    public static void VanishEnemyBulletAll(bool isForce) => Imp!.VanishEnemyBulletAll(isForce);
    public static void VanishEnemyBulletAll(StgObject? owner, bool isForce) =>
        Imp!.VanishEnemyBulletAll(owner, isForce);
    public static int VanishEnemyBulletByBomb(Vector2 center, float radius, int type) =>
        Imp!.VanishEnemyBulletByBomb(center, radius, type);
    /// <summary>
    /// The type of the second argument picks the overload: a float is a radius, a Vector2 a size.
    /// </summary>
    public static int VanishEnemyBulletByBomb(Vector2 center, Vector2 size, int type) =>
        Imp!.VanishEnemyBulletByBomb(center, size, type);
    public static void ChangeEnemyBulletIntoItem(StgObject? owner, bool isAll, bool isAutoCollect, int itemType, uint userData) =>
        Imp!.ChangeEnemyBulletIntoItem(owner, isAll, isAutoCollect, itemType, userData);

    // Enemies and items

    public static void DisappearEnemyAll() => Imp!.DisappearEnemyAll();
    public static void DestroyEnemyAll(bool isSuicide) => Imp!.DestroyEnemyAll(isSuicide);
    public static void DestroyEnemyAllInCircle(Vector2 center, float radius) =>
        Imp!.DestroyEnemyAllInCircle(center, radius);
    /// <summary>
    /// The result can be null and has to be checked before use. The condition is handed a squared
    /// distance, so a limit of 100 units has to be compared as 10000.
    /// </summary>
    public static StgObject? FindNearestEnemy(Vector2 pos, IStgKitObjectCondition condition) =>
        Imp!.FindNearestEnemy(pos, condition);
    public static void AutoCollectItemAll() => Imp!.AutoCollectItemAll();

    // Cameras

    public static void ResetCamera() => Imp!.ResetCamera();
    public static void SetCameraEffect(GeCameraEffectType type, float time, bool isHudShake) =>
        Imp!.SetCameraEffect(type, time, isHudShake);
    public static void SetCameraSpringShake(GeCameraEffectType type, float time, Vector2 dir, bool isHudShake) =>
        Imp!.SetCameraSpringShake(type, time, dir, isHudShake);
    public static void ZoomCamera(Vector2 scale, Vector2 pivot) => Imp!.ZoomCamera(scale, pivot);
    public static bool IsCameraShaking() => Imp!.IsCameraShaking();
    public static Vector2 GetHudCameraShakeVal() => Imp!.GetHudCameraShakeVal();

    // Counts

    public static int GetEnemyNum() => Imp!.GetEnemyNum();
    public static int GetEnemyNumWithoutStageObj() => Imp!.GetEnemyNumWithoutStageObj();
    public static int GetAliveEnemyNum() => Imp!.GetAliveEnemyNum();
    /// <summary>
    /// With an id the count is narrowed by the implementation; the overload without one passes no
    /// filter.
    /// </summary>
    public static int GetAliveEnemyNum(int id) => Imp!.GetAliveEnemyNum(id);
    public static int GetEnemyBulletTotalNum() => Imp!.GetEnemyBulletTotalNum();
    public static int GetItemNum() => Imp!.GetItemNum();
}
