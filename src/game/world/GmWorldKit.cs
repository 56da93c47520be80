/*
 * Passes each question or order on to the part of the world that owns the matter: Speed for time,
 * Player for positions, ShotRemover and ShotWave for enemy shots, and the world itself for
 * enemies, items and cameras. Difficulty and rank come from GmMain instead. It keeps nothing but
 * the world it is given, so an answer holds for the moment of the call. Some of the counts walk
 * the enemy list anew each time to filter it.
 */
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>What the engine and the objects ask of the world, whichever of its parts knows the answer.</summary>
public sealed class GmWorldKit(GmWorld world) : IStgKit
{
    public int GetDifficulty() => (int)GmMain.Instance.GetSpec().m_difficulty;

    public float GetRank() => GmMain.Instance.Rank;

    // Time

    public float GetGameSpeed() => world.Speed.GetGameSpeed();

    /// <summary>
    /// The rate falls back to 1 once the time has run out. With player false the ship gets the
    /// whole elapsed time, which frees it from the jam slow-down as well as from this rate.
    /// </summary>
    public void SetTimeRate(float rate, float time, bool player) => world.Speed.SetTimeRate(rate, time, player);

    public void ResetTimeRate() => world.Speed.ResetTimeRate();

    /// <summary>
    /// Sets a rate of 0 for world and ship alike. The countdown runs on unscaled time; on scaled
    /// time a stop would never end.
    /// </summary>
    public void StopTime(float time) => world.Speed.StopTime(time);

    public bool IsTimeStop() => world.Speed.IsTimeStop();

    public float GetTimeRateRemaining() => world.Speed.GetTimeRateRemaining();

    /// <summary>
    /// Tells whether the jam's countdown runs, not whether the speed is normal. After it the rate
    /// still climbs by 0.015 an update, so the way from 0.5 back to 1 takes 34 updates.
    /// </summary>
    public bool IsJamSlow() => world.Speed.IsJamSlow();

    /// <summary>
    /// Turning it off only keeps dense fire from starting or prolonging a jam; one that already
    /// runs lasts until its time is up.
    /// </summary>
    public void EnableJamSlow(bool enable) => world.Speed.EnableJam = enable;

    // The player ship

    public StgObject GetPlayer() => world.Player;

    public Vector2 GetPlayerPos2f() => world.Player.GetGlobalPos2f();

    public Vector2 GetPlayerUnhittingPos2f() => world.Player.GetUnhittingCenter();

    public Vector2 GetEnemyTargetUnhittingPos2f() => world.Player.GetTargetedPos();

    public Vector2 CalcToPlayerDir(Vector2 pos) => Vec2f.Dir(pos, GetPlayerUnhittingPos2f());

    /// <summary>
    /// Not a direction: its length is the distance to the ship.
    /// </summary>
    public Vector2 CalcToPlayerVector(Vector2 pos) => GetPlayerUnhittingPos2f() - pos;

    /// <summary>
    /// Aims at the player's GetTargetedPos, whereas CalcToPlayerDir and CalcToPlayerVector use the
    /// unhitting centre. The two points are asked for separately, so choose by purpose.
    /// </summary>
    public int CalcToEnemyTargetAngle(Vector2 pos) => StgObject.DirToRotation(GetEnemyTargetUnhittingPos2f() - pos);

    public Vector2 CalcToEnemyTargetDir(Vector2 pos) => Vec2f.Dir(pos, GetEnemyTargetUnhittingPos2f());

    // Enemy shots

    public void VanishEnemyBulletAll(bool isForce) => world.ShotRemover.RemoveAll(null, isForce);

    /// <summary>
    /// A null owner makes the same call as the overload without one.
    /// </summary>
    public void VanishEnemyBulletAll(StgObject? owner, bool isForce) => world.ShotRemover.RemoveAll(owner, isForce);

    public int VanishEnemyBulletByBomb(Vector2 center, float radius, int type) =>
        world.ShotRemover.RemoveByBomb(center, radius, type);

    public int VanishEnemyBulletByBomb(Vector2 center, Vector2 size, int type) =>
        world.ShotRemover.RemoveByBomb(center, size, type);

    /// <summary>The items are always small ones that come by themselves, whatever is asked for.</summary>
    public void ChangeEnemyBulletIntoItem(
        StgObject? owner, bool isAll, bool isAutoCollect, int itemType, uint userData) =>
        world.ShotWave.Start(owner, isAll, userData);

    // Enemies and items

    public void DisappearEnemyAll() => world.DisappearEnemyAll();

    public void DestroyEnemyAll(bool isSuicide) => world.DestroyEnemyAll(isSuicide);

    public void DestroyEnemyAllInCircle(Vector2 center, float radius) => world.DestroyEnemyAllInCircle(center, radius);

    public StgObject? FindNearestEnemy(Vector2 pos, IStgKitObjectCondition condition) =>
        world.FindNearestEnemy(pos, condition);

    public void AutoCollectItemAll() => world.AutoCollectItemAll();

    // Cameras

    public void ResetCamera() => world.ResetCamera();

    public void SetCameraEffect(GeCameraEffectType type, float time, bool isHudShake) =>
        world.SetCameraEffect(type, time, isHudShake);

    public void SetCameraSpringShake(GeCameraEffectType type, float time, Vector2 dir, bool isHudShake) =>
        world.SetCameraSpringShake(type, time, dir, isHudShake);

    public void ZoomCamera(Vector2 scale, Vector2 pivot) => world.ZoomCamera(scale, pivot);

    public bool IsCameraShaking() => world.IsCameraShaking();

    public Vector2 GetHudCameraShakeVal() => world.GetHudCameraShakeVal();

    // Counts

    public int GetEnemyNum() => world.Enemies.Count;

    /// <summary>
    /// Leaves out stage objects and enemies that are disappearing, but not those that are merely no
    /// longer alive. Of five enemies with one stage object and one disappearing, it counts 3.
    /// </summary>
    public int GetEnemyNumWithoutStageObj()
    {
        int num = 0;
        VclBuffer<GmEnemy> enemies = world.Enemies;
        for (int i = 0; i < enemies.Count; i++)
        {
            if (!enemies[i].IsStageObj && !GmWorld.IsDisappearing(enemies[i])) num++;
        }
        return num;
    }

    public int GetAliveEnemyNum()
    {
        int num = 0;
        VclBuffer<GmEnemy> enemies = world.Enemies;
        for (int i = 0; i < enemies.Count; i++)
        {
            if (enemies[i].IsAlive && !enemies[i].IsStageObj && !GmWorld.IsDisappearing(enemies[i])) num++;
        }
        return num;
    }

    /// <summary>
    /// Unlike the overload without an id, this one counts stage objects too, as long as they carry
    /// the id.
    /// </summary>
    public int GetAliveEnemyNum(int id)
    {
        int num = 0;
        VclBuffer<GmEnemy> enemies = world.Enemies;
        for (int i = 0; i < enemies.Count; i++)
        {
            if (enemies[i].EnemyId == id && enemies[i].IsAlive && !GmWorld.IsDisappearing(enemies[i])) num++;
        }
        return num;
    }

    /// <summary>
    /// A laser or beam adds one to the sum just as a single bullet does, whatever its length.
    /// </summary>
    public int GetEnemyBulletTotalNum() =>
        world.EnemyBullets.Count + world.EnemyLasers.Count + world.EnemyCurvedLasers.Count + world.EnemyBeams.Count;

    public int GetItemNum() => world.Items.Count;
}
