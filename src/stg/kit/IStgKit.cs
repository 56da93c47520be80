using Quorvane.Framework;

namespace Quorvane.Stg;

/// <summary>
/// How objects reach the world they live in. Positions are units of the play-field with y downward, times are frames,
/// angles are 65536 to a turn with 0 upward. Enemy shots are bullets, lasers, curved lasers and beams.
/// </summary>
public interface IStgKit
{
    /// <summary>0 to 4, easiest to hardest.</summary>
    int GetDifficulty();
    float GetRank();
    float GetGameSpeed();

    // Time

    /// <summary>Time runs at a rate for some frames; <paramref name="player"/> says whether the ship is slowed too.</summary>
    void SetTimeRate(float rate, float time, bool player);
    void ResetTimeRate();
    void StopTime(float time);
    bool IsTimeStop();
    float GetTimeRateRemaining();

    /// <summary>The slow-down that dense fire brings about.</summary>
    bool IsJamSlow();
    void EnableJamSlow(bool enable);

    // The player ship

    StgObject GetPlayer();
    Vector2 GetPlayerPos2f();

    /// <summary>The centre of the ship's vulnerable shape.</summary>
    Vector2 GetPlayerUnhittingPos2f();

    /// <summary>The point that enemies aim at, which a decoy can be.</summary>
    Vector2 GetEnemyTargetUnhittingPos2f();
    Vector2 CalcToPlayerDir(Vector2 pos);
    Vector2 CalcToPlayerVector(Vector2 pos);
    int CalcToEnemyTargetAngle(Vector2 pos);
    Vector2 CalcToEnemyTargetDir(Vector2 pos);

    // Enemy shots

    /// <summary>Removes the shots that may be removed, or all by force.</summary>
    void VanishEnemyBulletAll(bool isForce);

    /// <summary>The same for the shots of one owner; none stands for every owner.</summary>
    void VanishEnemyBulletAll(StgObject? owner, bool isForce);

    /// <summary>Returns how many shots went. <paramref name="type"/> says which statistic counts them.</summary>
    int VanishEnemyBulletByBomb(Vector2 center, float radius, int type);
    int VanishEnemyBulletByBomb(Vector2 center, Vector2 size, int type);
    void ChangeEnemyBulletIntoItem(StgObject? owner, bool isAll, bool isAutoCollect, int itemType, uint userData);

    // Enemies and items

    /// <summary>Every enemy leaves without being destroyed.</summary>
    void DisappearEnemyAll();
    void DestroyEnemyAll(bool isSuicide);
    void DestroyEnemyAllInCircle(Vector2 center, float radius);

    /// <summary>Of two at the same distance the one that came first.</summary>
    StgObject? FindNearestEnemy(Vector2 pos, IStgKitObjectCondition condition);
    void AutoCollectItemAll();

    // Cameras

    void ResetCamera();
    void SetCameraEffect(GeCameraEffectType type, float time, bool isHudShake);
    void SetCameraSpringShake(GeCameraEffectType type, float time, Vector2 dir, bool isHudShake);
    void ZoomCamera(Vector2 scale, Vector2 pivot);
    bool IsCameraShaking();
    Vector2 GetHudCameraShakeVal();

    // Counts

    int GetEnemyNum();
    int GetEnemyNumWithoutStageObj();
    int GetAliveEnemyNum();
    int GetAliveEnemyNum(int id);

    /// <summary>Shots of all four kinds.</summary>
    int GetEnemyBulletTotalNum();
    int GetItemNum();
}
