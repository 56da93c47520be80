using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>What stands over and around the play-field: score, lives, gauges, banners and buttons.</summary>
public sealed class GmHud(ApStage stage, GmHudSpec spec, GmHudData data)
{
    private readonly ApStage m_stage = stage;
    private readonly GmHudSpec m_spec = spec;
    private readonly GmHudData m_hud_data = data;

    public bool IsNotDraw;

    public void TearDown()
    {
    }

    public void Update(float elapsed)
    {
    }

    // Events of the play

    public void EnableDrawFront(bool isEnabled)
    {
    }

    public void SetTargetObject(StgObject? obj)
    {
    }

    public void NotifyAddScoreMulti()
    {
    }

    public void NotifyScoreMultiAnimation(float add, float from)
    {
    }

    public void BeginStageStart(ApStage stage, float stayTime)
    {
    }

    public void BeginWarning(bool isSimple)
    {
    }

    public void BeginGameOver(bool isNoWait)
    {
    }

    public void SetDrawSpBar(bool isShow)
    {
    }

    // Buttons

    public bool IsPushPauseButton() => !GmMain.Instance.IsNotAllowPause() && SysGameControllerUtil.IsKeyPause();

    public void SwitchButtonEnable(bool isEnabled)
    {
    }

    public void BombButtonEnable(bool isEnabled)
    {
    }

    public void SPButtonEnable(bool isEnabled0, bool isEnabled1)
    {
    }

    public bool IsPushSwitchButton(out VcgEventMouse touchIndex)
    {
        touchIndex = VcgEventMouse.kLeft;
        return false;
    }

    public bool IsPushBombButton(out VcgEventMouse touchIndex) => IsPushSwitchButton(out touchIndex);

    public bool IsPushSP0Button(out VcgEventMouse touchIndex) => IsPushSwitchButton(out touchIndex);

    public bool IsPushSP1Button(out VcgEventMouse touchIndex) => IsPushSwitchButton(out touchIndex);

    // Drawing

    /// <summary>A banner lies over the world, which must be drawn even while it stands still.</summary>
    public bool IsDrawWorld() => false;

    public void Draw(bool isShowPauseButton)
    {
    }

    public void DrawBackground()
    {
    }

    public void DrawInWorldBack(VcgRenderTexture world)
    {
    }

    public void DrawInWorldFront()
    {
    }

    public void DrawSpLevelMeterBase()
    {
    }

    public void DrawSpLevelMeter()
    {
    }

    public void DrawSpLevelMeterAdd()
    {
    }

    public void DrawSpMaxFont()
    {
    }
}
