/*
 * Ends the play in order: pause menu, sound and tasks, then the graphics and the world that the
 * tasks use, and last the pools.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

public sealed partial class GmMain
{
    /// <summary>Gives back everything, the world before the pools that its objects return to.</summary>
    protected override void TearDownSingleton()
    {
        ClosePauseMenu();
        RestoreSound();
        // WaitForStage turned this off while the play covered the screen.
        ApMain.Instance.IsClearBuffer = true;
        VcgMain.KillTaskAll();

        SysGraphicsController.TearDown();
        GmWorld.ReleaseInstance();
        GePolySprite.TearDownSystem();
        StgDrawEntity.SafeTearDown(ref m_draw_entity_poly_sprite);
        CmnResource.Instance.disablePolySpriteTexture = false;
        StgKit.Imp = null;
        m_hud.TearDown();
        DisposeRenderTargets();

        GmCallBacks.OnExitGame();
        CmnPool.TearDownGame();
    }

    /// <summary>
    /// CmnSound is static and outlives the play, so a mute or a lowered volume would last into the
    /// next scene.
    /// </summary>
    private void RestoreSound()
    {
        const int full = 100;
        CmnSound.EnableSe = true;
        CmnSound.SetAndApplyLocalVolSe(full);
        CmnSound.SetAndApplyLocalVolBgm(full);
        VcgSoundMng.ResumeQuantizedSeProc();
        m_sound.ResetEffect();
    }
}
