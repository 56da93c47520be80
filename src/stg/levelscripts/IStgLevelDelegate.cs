namespace Quorvane.Stg;

/// <summary>How level scripts reach the game.</summary>
public interface IStgLevelDelegate
{
    /// <summary>0 to 4.</summary>
    int GetDifficulty();

    void RegisterEnemy(in SLV_ENEMY data);

    void ExecuteNotify(in SLV_NOTIFY data);

    /// <summary>Whether a wait still holds after so many frames.</summary>
    bool IsWaiting(in SLV_WAIT data, float waitingTime);

    void ExecuteLayer(in SLV_LAYER data);

    void ExecuteLight(in SLV_LIGHT data);

    void ExecuteCamera(in SLV_CAMERA data);

    /// <summary>
    /// Called once for every part of the stages, in their order, with the path of its map grid, none or empty when it
    /// has none.
    /// </summary>
    void SetMapFile(string? fname);

    /// <summary>A part of the stages begins, by its number over all of them.</summary>
    void DidMapChanged(int index);

    void DidLevelRepeat();

    // Music goes by readable keys in scripts, and by file names once they are loaded.

    string GetBgmFileName(string key);

    float GetBgmStartSec(string key);

    int GetBgmDefaultVol(string key);

    int GetBgmDefaultVolFromFname(string fname);

    /// <summary>Whether a music that a stage leaves behind may be given up.</summary>
    bool IsReleaseBgm(string fname);
}
