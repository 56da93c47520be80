/*
 * Answers the calls of the level script player by passing them on to the play, the world, the
 * stage map and the sound tables. Most members only translate script data into the game's own
 * types; the decisions made here are which enemies to leave out, how long a wait lasts and what
 * stands in for a missing map. The Map and IsFighting helpers look up the current singletons at
 * each use, so nothing is kept from one stage to the next except the static Tutorial.
 */
using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>Carries out what level scripts ask for.</summary>
public sealed class GmLevelDelegate : IStgLevelDelegate
{
    /// <summary>Set by the tutorial's screen while it runs.</summary>
    public static IGmTutorial? Tutorial { get; set; }

    public int GetDifficulty() => (int)GmMain.Instance.GetSpec().m_difficulty;

    public void RegisterEnemy(in SLV_ENEMY data)
    {
        var flag = (GmEmyCreateSpecFlag)data.flag;
        // An enemy marked this way is dropped, not delayed, when no boss is there at this moment.
        if ((flag & GmEmyCreateSpecFlag.kOnlyBesideBoss) != 0 && !GmMain.Instance.IsBoss()) return;
        GmWorld.Instance.CreateEnemy(new GMS_ENEMY_CREATE_SPEC
        {
            m_type = (GmEnemyType)data.type,
            m_pos = data.pos,
            m_flag = flag,
            m_id = data.id,
            m_work = new GmEnemyCreateSpecWork(
                data.work0, data.work1, data.work2, data.work3, data.work4, data.work5, data.work6, data.work7),
        });
    }

    public void ExecuteNotify(in SLV_NOTIFY data) => GmLevelNotify.Execute(data);

    public bool IsWaiting(in SLV_WAIT data, float waitingTime)
    {
        // Its meaning depends on the condition: an enemy id, a number of enemies or a time limit.
        int parameter = data.work_i32_0;
        // True keeps the script waiting. With a parameter of 300, kEnemyClearOrWait ends at 300 or
        // sooner if the field clears, while kTutorial lasts at least 300 and then until the
        // tutorial lets go; without a tutorial it ends at 300. An unknown condition does not wait.
        return data.cond_type switch
        {
            SLVWaitType.kEnemyClear => IsFighting,
            SLVWaitType.kEnemyIdClear => StgKit.GetAliveEnemyNum(parameter) > 0,
            SLVWaitType.kEnemyClearOrWait => waitingTime < parameter && IsFighting,
            SLVWaitType.kEnemyNum => StgKit.GetAliveEnemyNum() > parameter,
            SLVWaitType.kEnemyClearRaw => GmMain.Instance.IsBoss() || StgKit.GetEnemyNum() > 0,
            SLVWaitType.kTutorial => waitingTime < parameter || Tutorial?.IsWaiting() == true,
            _ => false,
        };
    }

    public void ExecuteLayer(in SLV_LAYER data) => GmLevelLayer.Execute(data);

    public void ExecuteLight(in SLV_LIGHT data) => GmLevelLight.Execute(data);

    public void ExecuteCamera(in SLV_CAMERA data) => GmLevelCamera.Execute(data);

    /// <summary>Every script has a place among the maps, so that both are counted alike.</summary>
    public void SetMapFile(string? fname)
    {
        bool isDummy = string.IsNullOrEmpty(fname);
        // A script without a map still adds an entry, marked as a dummy, so later indexes do not
        // shift.
        Map.AddMapData(isDummy ? new GmStageMapData() : new GmStageMapData(fname!), isDummy);
    }

    public void DidMapChanged(int index)
    {
        Map.ChangeMap(index);
        Map.IsDrawOpaque = true; // an enemy of the last script may have switched it off
    }

    public void DidLevelRepeat() => Map.DidRepeat();

    public string GetBgmFileName(string key) => CmnSound.GetBgmFileName(key);

    public float GetBgmStartSec(string key) => CmnSound.GetBgmStartSec(key);

    public int GetBgmDefaultVol(string key) => CmnSound.GetBgmDefaultVol(key);

    public int GetBgmDefaultVolFromFname(string fname) => CmnSound.GetBgmDefaultVolFromFname(fname);

    /// <summary>
    /// Music that the next stage plays again is held back from release.
    /// </summary>
    public bool IsReleaseBgm(string fname) => !GmWorld.Instance.Level.IsExistPlayBgmOnNextStage(fname);

    private static GmStageMap Map => GmWorld.Instance.Stage.Map;

    private static bool IsFighting => GmMain.Instance.IsBoss() || StgKit.GetAliveEnemyNum() > 0;
}
