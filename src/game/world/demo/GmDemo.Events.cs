/*
 * Starts and runs the scenes that levels and bosses ask for by type. NotifyEvent remembers the
 * type and either switches the reverse blend at once or begins an event scene through ChangeDemo;
 * UpdateEvent then chooses the update by the remembered type. The updates take their steps at set
 * values of m_time, with IsBetweenTime marking single moments. Several of them set up the ship or
 * stage for what follows, and those changes outlast the scene.
 */
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

// Scenes that levels and bosses ask for.
public sealed partial class GmDemo
{
    /// <summary>
    /// Serves the mask of Stage506Begin as well, so a change here alters both scenes.
    /// </summary>
    private static readonly Color4f _PreBoss05ReBegin_MaskColor = new(0.95f, 0.95f, 0.95f, 1f);
    private static readonly Color4f kRosySubColor = new(1f, 0.25f, 0.25f, 1f);
    private static readonly Color4f kPaleSubColor = new(0.75f, 0.75f, 0.75f, 1f);

    private GmDemoEventType m_event_type;

    /// <summary>Takes the place of a scene that plays. Numbers without a meaning do nothing.</summary>
    public void NotifyEvent(GmDemoEventType type)
    {
        m_event_type = type;
        switch (type)
        {
            case GmDemoEventType.kBeginReverseBlend:
                BeginReverseBlend(StgEnvironment.WorldCenter);
                CmnSound.PlaySe(CmnSeType.kEnemyAppear2);
                break;
            case GmDemoEventType.kEndReverseBlend:
                EndReverseBlend(GmWorld.Instance.Player, withHexMask: true);
                CmnSound.PlaySe(CmnSeType.kEnemyChargeEnd);
                break;
            case GmDemoEventType.kPreBoss05ReBegin:
                ChangeDemo(_GmDemoType.kEvent, isPlayable: false);
                ShowMask(fadeIn: 120f);
                break;
            case GmDemoEventType.kStage506Begin:
                ChangeDemo(_GmDemoType.kEvent, isPlayable: true);
                // A fade of 0 puts the full colour up at once, since ChangeMaskColor then starts
                // no action.
                ShowMask(fadeIn: 0f);
                break;
            // These need no preparation here; their work is done at set times in their updates.
            case GmDemoEventType.kBoss05ReDestroyed or GmDemoEventType.kBossTrueReBegin or GmDemoEventType.kStage510Begin:
                ChangeDemo(_GmDemoType.kEvent, isPlayable: true);
                break;
        }
    }

    private void UpdateEvent()
    {
        switch (m_event_type)
        {
            case GmDemoEventType.kPreBoss05ReBegin:
                UpdatePreBoss05ReBegin();
                break;
            case GmDemoEventType.kBoss05ReDestroyed:
                UpdateBoss05ReDestroyed();
                break;
            case GmDemoEventType.kBossTrueReBegin:
                UpdateBossTrueReBegin();
                break;
            case GmDemoEventType.kStage506Begin:
                UpdateStage506Begin();
                break;
            case GmDemoEventType.kStage510Begin:
                UpdateStage510Begin();
                break;
        }
    }

    /// <summary>The fight is over: the ship drifts in a red glow that goes with the music. It never ends.</summary>
    private void UpdateBoss05ReDestroyed()
    {
        GmPlayer player = GmWorld.Instance.Player;
        if (IsBetweenTime(1f))
        {
            GmMain.Instance.NotifyPlayerGoToDefaultPos();
            player.RunAction(player.ActionSubColorTo(kRosySubColor, 360f));
        }
        // Asked again at each update until 460, so items that appear late are collected as well.
        if (m_time < 460f) StgKit.AutoCollectItemAll();
        // True when m_time passes a multiple of 8, whatever the size of the step: from 15.5 to
        // 16.2 the quotient goes from 1 to 2, from 14 to 15 it stays at 1. A step across several
        // multiples still makes only one pair of effects.
        if ((int)(m_pre_time / 8f) != (int)(m_time / 8f))
        {
            CreateVfxNear(player, GmVfxType.kCircleReverseS);
            CreateVfxNear(player, GmVfxType.kLineCircleS);
        }
        if (IsBetweenTime(360f)) player.EndInvincibleInDemo(-1f);
        if (IsBetweenTime(480f)) player.RunAction(MakePulse(player));
        // Leaves the ship with no collecting range; UpdateBossTrueReBegin gives it back from the
        // ship's spec.
        if (IsBetweenTime(600f)) player.ItemCollectRange = 0f;
    }

    private static void CreateVfxNear(GmPlayer player, GmVfxType type)
    {
        const float reach = 40f;
        // Each axis is drawn on its own, so the effects fill a square around the ship and may lie
        // up to about 57 away at its corners.
        var offset = new Vector2(VclRandom.RandfBound(-reach, reach), VclRandom.RandfBound(-reach, reach));
        GmWorld.Instance.CreateVfx(type, player.GetGlobalPos2f() + offset);
    }

    /// <summary>
    /// Starts with the pale colour because the ship is already rosy from the earlier fade, then
    /// swings between the two without end.
    /// </summary>
    private static VclAction MakePulse(GmPlayer player)
    {
        const double beatsPerMinute = 168;
        const double framesPerSecond = 60;
        // Turns the tempo into frames; at 168 beats a minute one beat is about 21.4 frames. Both
        // halves of the pulse share this length, so a new tempo keeps them even.
        float duration = (float)(VcgSoundMisc.CalcSeconds(beatsPerMinute, 2) * framesPerSecond);
        VclAction pale = player.ActionSubColorTo(kPaleSubColor, duration);
        VclAction rosy = player.ActionSubColorTo(kRosySubColor, duration);
        pale.TimingMode = rosy.TimingMode = VclActionTimingMode.kEaseInEaseOut;
        return VclAction.Repeat(VclAction.Sequence(pale, rosy));
    }

    private void UpdateBossTrueReBegin()
    {
        // The whole scene happens in one update: everything below runs once and the last line ends
        // it.
        if (!IsBetweenTime(1f)) return;
        GmPlayer player = GmWorld.Instance.Player;
        Vector2 pos = player.GetGlobalPos2f();
        player.ItemCollectRange = player.GetPlayerSpec().m_item_collect_range;
        // Takes for granted that the ship has a behavior by now; without one this would throw.
        player.Behavior!.ChangeState(StgObjBehaviorStateType.kNormal);
        player.SetSpRecoverFlagAll(true);
        GmVfxHelper.CreateCircleReverseAndDistortion(
            pos, 120f, 50f, 400f, 1f, 400f, attr: 0, withHexMask: false, isPrior: false);
        GmVfxHelper.CreateCircleReverseAndDistortion(
            pos, 60f, 400f, 1f, 350f, 1f, attr: 0, withHexMask: false, isPrior: false);
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeL, 10f, isHudShake: true);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2_2);
        // Lets the play time be counted from here on; while the flag is off, GmWorldSpeed reports
        // no elapsed time to the statistics.
        GmWorld.Instance.Speed.SetUpdatingStatsGameTime(true);
        player.IsPlaySpReadySE(true);
        m_is_playing = false;
    }

    private void UpdateStage506Begin()
    {
        // The fade begins at 30 and lasts 150, which matches the end of the scene at 180. Change
        // these numbers together, or the scene ends before or after its fade.
        if (IsBetweenTime(30f)) FadeMask(150f);
        if (m_time >= 180f) m_is_playing = false;
    }

    private void UpdateStage510Begin()
    {
        if (!IsBetweenTime(1f)) return;
        GmStage3D stage = GmWorld.Instance.Stage.Stage3D;
        // Passes the present x back in, so only the other values are chosen here.
        stage.SetCubeArtIcosphereTranslate(stage.GetCubeArtIcosphereTranslate().x, 48.6f, 30f);
        stage.SetCubeArtIcosphereScale(0.45f);
        GmMain.Instance.SpTimeSoundEffect = false;
        // Stays set when the scene ends on the next line, so it governs what happens after it.
        IsQuickOnPlayerDead = true;
        m_is_playing = false;
    }

    /// <summary>
    /// Needs both steps: the flag turns the drawing of the mask on, and the colour gives it
    /// something to show. The flag is added to the others, which stay as they are.
    /// </summary>
    private static void ShowMask(float fadeIn)
    {
        GmWorld.Instance.DrawFlag |= GmWorldDrawFlag.kMask;
        GmWorld.Instance.Moods.ChangeMaskColor(_PreBoss05ReBegin_MaskColor, fadeIn);
    }

    /// <summary>
    /// Goes to the same colour with an alpha of 0, so the mask thins out without changing its tint.
    /// </summary>
    private static void FadeMask(float duration) =>
        GmWorld.Instance.Moods.ChangeMaskColor(new Color4f(_PreBoss05ReBegin_MaskColor, 0f), duration);
}
