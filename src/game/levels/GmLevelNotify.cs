/*
 * Carries out the notices of level scripts, which are a type and a few loose numbers. Execute
 * offers a notice to the play, then to the world, and last to the stage; the first two return true
 * for the types they know, which ends the search. What work0, work1 and work2 mean depends on the
 * type: a switch, a number to cast, a volume, a duration. A new type needs a case in just one of
 * the three, since an earlier match hides a later one.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>What level scripts say to the play, its world and its scenery. Numbers without a meaning are passed over.</summary>
public static class GmLevelNotify
{
    // True chapters have a low sun; elsewhere the shadow lies close by.
    private static readonly Vector2 kShadowOffset = new(6f, 9f);
    /// <summary>
    /// Used only while the game mode is kTrueChapter; GetShadowOffset checks that anew at each
    /// shadow notice.
    /// </summary>
    private static readonly Vector2 kShadowOffsetInTrueChapter = new(20f, 10f);

    /// <summary>
    /// The right side of &amp;&amp; runs only when the play did not take the notice, so no notice
    /// is acted on twice.
    /// </summary>
    public static void Execute(in SLV_NOTIFY data)
    {
        if (!TellPlay(data) && !TellWorld(GmWorld.Instance, data)) TellStage(GmWorld.Instance.Stage, data);
    }

    /// <summary>
    /// Any number but zero means on, negative ones included.
    /// </summary>
    private static bool IsOn(in SLV_NOTIFY data) => data.work0 != 0f;

    /// <summary>Returns whether the notice was meant for the play.</summary>
    private static bool TellPlay(in SLV_NOTIFY data)
    {
        GmMain play = GmMain.Instance;
        switch (data.type)
        {
            // Only a work1 of exactly 1 stops the sound; any other value plays it.
            case SLVNotifyType.kSysSe: PlayOrStopSe((CmnSeType)(int)data.work0, isStop: data.work1 == 1f); break;
            case SLVNotifyType.kSysDisablePolySpriteTexture: CmnResource.Instance.disablePolySpriteTexture = IsOn(data); break;
            case SLVNotifyType.kSysNotifyDemo: GmDemo.Instance.NotifyEvent((GmDemoEventType)(int)data.work0); break;
            case SLVNotifyType.kSysQuickOnPlayerDead: GmDemo.Instance.IsQuickOnPlayerDead = IsOn(data); break;
            case SLVNotifyType.kSysTempColor: play.EnableTempColor = IsOn(data); break;
            // The switch is turned round: work0 of 0 makes the enemy bullets vanish, any other
            // value spares them. kPlayerOut below does the same with the camera.
            case SLVNotifyType.kHudStart: play.NotifyHudStageStart(isVanishEmyBlt: !IsOn(data), stayTime: data.work1); break;
            case SLVNotifyType.kHudWarning: play.NotifyHudWarning(isSimple: IsOn(data)); break;
            case SLVNotifyType.kPlayerIn: play.NotifyPlayerIn(); break;
            case SLVNotifyType.kPlayerOut: play.NotifyPlayerOut(withCamera: !IsOn(data)); break;
            // Without a tutorial nothing happens, yet the notice still counts as taken.
            case SLVNotifyType.kTutorial: GmLevelDelegate.Tutorial?.Notify((int)data.work0); break;
            default: return false;
        }
        return true;
    }

    private static bool TellWorld(GmWorld world, in SLV_NOTIFY data)
    {
        switch (data.type)
        {
            case SLVNotifyType.kSysJamSlow: StgKit.EnableJamSlow(IsOn(data)); break;
            case SLVNotifyType.kSysAutoCollectItemAll: StgKit.AutoCollectItemAll(); break;
            case SLVNotifyType.kSysDisappearEnemyAll: ClearField(world); break;
            case SLVNotifyType.kSysRestrictiveSe: RestrictSe(world, IsOn(data)); break;
            case SLVNotifyType.kSysRestrictiveSeVol: world.Moods.ChangeRestrictiveSeVolTo(data.work0, data.work1); break;
            case SLVNotifyType.kSysDispRepeatTime: DispRepeatTime(world, data); break;
            case SLVNotifyType.kStageScrollSpeed: world.Moods.ChangeScrollSpeed(data.work0, data.work1); break;
            case SLVNotifyType.kStageShadow: world.ApplyShadow(IsOn(data), GetShadowOffset()); break;
            default: return false;
        }
        return true;
    }

    private static void TellStage(GmStage stage, in SLV_NOTIFY data)
    {
        switch (data.type)
        {
            case SLVNotifyType.kStageBgColor: ChangeBgColor(stage, data); break;
            case SLVNotifyType.kStageGridColor: ChangeGridColor(stage, data, (GmStageDrawTypeFlag)data.stage_draw_type); break;
            // The float goes through long so that a negative number keeps its bit pattern: -1
            // becomes a mask with all 32 bits set, whereas a direct cast from a negative float to
            // uint has no defined result.
            case SLVNotifyType.kStageDrawType: stage.SetDrawType((GmStageDrawTypeFlag)(uint)(long)data.work0, data.work1); break;
            case SLVNotifyType.kStageFlatGrid: stage.GridAlphaFlat = IsOn(data); break;
            case SLVNotifyType.kStageParticleEmitRate: stage.ParticleEmitRate = data.work0; break;
        }
    }

    private static void PlayOrStopSe(CmnSeType type, bool isStop)
    {
        if (isStop) CmnSound.StopSe(type);
        else CmnSound.PlaySe(type);
    }

    /// <summary>
    /// Removes the enemies first and then their bullets, the latter starting from the centre of the
    /// game world.
    /// </summary>
    private static void ClearField(GmWorld world)
    {
        world.DisappearEnemyAll();
        GmDemo.VanishEmyBlt(SysScreen.kGameWorldMainCenter);
    }

    private static void RestrictSe(GmWorld world, bool isOn)
    {
        world.Moods.RestrictiveSe = isOn;
        // Sets the volume to 0 at once, whether switched on or off. A script that wants another
        // volume must therefore send kSysRestrictiveSeVol after this notice, not before.
        world.Moods.ChangeRestrictiveSeVolTo(0f, 0f);
    }

    private static Vector2 GetShadowOffset() => GmMain.Instance.GetSpec().GameMode == ApGameMode.kTrueChapter
        ? kShadowOffsetInTrueChapter
        : kShadowOffset;

    private static void DispRepeatTime(GmWorld world, in SLV_NOTIFY data)
    {
        // A positive work0 starts the display with that time, counting down if work1 is not 0.
        // Otherwise work1 alone decides: 0 ends the display, 1 starts the countdown, anything else
        // stops it. So (300, 0) shows 300 without a countdown, and (0, 2) stops one.
        if (data.work0 > 0f) world.GameInfo.StartDispRepeatTime(data.work0, isCountDown: data.work1 != 0f);
        else if (data.work1 == 0f) world.GameInfo.EndDispRepeatTime();
        else if (data.work1 == 1f) world.GameInfo.StartCountDown();
        else world.GameInfo.StopCountDown();
    }

    // Changes take work0 frames after a wait of work1.

    private static void ChangeBgColor(GmStage stage, in SLV_NOTIFY data)
    {
        // The wait, work1, is handed over before the length, work0, the reverse of their order in
        // the notice. Storing takes no time and uses neither.
        if (data.stage_op_type == SLVStageOpType.kColor)
            stage.ChangeBgColor(data.color0, data.color1, data.work1, data.work0);
        else if (data.stage_op_type == SLVStageOpType.kStore) stage.StoreBgColor();
        else if (data.stage_op_type == SLVStageOpType.kRestore) stage.RestoreBgColor(data.work1, data.work0);
    }

    /// <summary>
    /// The mask in grids limits the change to the chosen kinds of grid, and storing and restoring
    /// take it too.
    /// </summary>
    private static void ChangeGridColor(GmStage stage, in SLV_NOTIFY data, GmStageDrawTypeFlag grids)
    {
        switch (data.stage_op_type)
        {
            case SLVStageOpType.kColor:
                stage.ChangeGridColor(data.color0, data.work1, data.work0, grids);
                break;
            case SLVStageOpType.kAlpha:
                // The new alpha comes from work2, because work0 and work1 already hold the length
                // and the wait.
                stage.ChangeGridAlpha(data.work2, data.work1, data.work0, grids);
                break;
            case SLVStageOpType.kStore:
                stage.StoreGridColor(grids);
                break;
            case SLVStageOpType.kRestore:
                stage.RestoreGridColor(data.work1, data.work0, grids);
                break;
        }
    }
}
