/*
 * Takes the player's ship through its appearance, normal play, departure and death. A Setup method
 * prepares each state, and an Update method, where there is one, runs it on the clock
 * m_state_time. GoToDisappear and GoToDefaultPos ask for a departure, and the flags they set
 * decide its path, its camera work and the length of the appearance that follows. The mark
 * m_after_disappear links the two: SetupDisappear sets it, SetupAppear reads it, and it is cleared
 * once the ship has arrived.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// Flies the ship as the player wants it: with this game's settings and buttons it moves, changes its type, and throws
/// bombs and specials. It also brings the ship on and off the play-field.
/// </summary>
public sealed partial class GmPlyBehavior : PlayerObjectBehavior, IPlayerObjectBehaviorDelegate
{
    private const float kVanishInvincible = 120f; // after the ship comes back from outside
    private const float kNormalInvincible = -1f; // as after each appearance
    /// <summary>
    /// Sets both the shortened appearance after a departure and the camera's way back in
    /// ZoomCamera, so a change here moves both.
    /// </summary>
    private const float kDisappearTime = 30f;
    private const float kZoomTime = 120f;
    /// <summary>
    /// Added to a zoom of 1, so the peak is 2.25.
    /// </summary>
    private const float kZoom = 1.25f;
    private const float kDeadShrinkTime = 10f;

    private static readonly Vector2 kAdjustSize = new(14f, 14f);

    private readonly GmPlayer m_player;
    private bool m_after_disappear;
    private bool m_wait_disappear;
    private bool m_disappear_with_camera;
    private bool m_go_to_default_pos;

    public GmPlyBehavior(GmPlayer player) : base(player)
    {
        m_player = player;
        Delegate = this;
        SetDefaultInput(m_input.GetSpec());
    }

    /// <summary>Leaves the play-field, as soon as the ship is there.</summary>
    public void GoToDisappear(bool withCamera)
    {
        m_disappear_with_camera = withCamera;
        // A ship that is appearing or dead can't leave yet, so the request is only noted. In a
        // state not named here nothing but the camera choice is kept.
        if (m_state is StgObjBehaviorStateType.kAppear or StgObjBehaviorStateType.kDead) m_wait_disappear = true;
        else if (m_state is StgObjBehaviorStateType.kNormal or StgObjBehaviorStateType.kDisappear)
            ChangeState(StgObjBehaviorStateType.kDisappear);
    }

    /// <summary>Leaves the player's hands but not the play-field.</summary>
    public void GoToDefaultPos()
    {
        // Set before the call, because the state change in it can lead to SetupDisappear, which
        // picks the path by this flag.
        m_go_to_default_pos = true;
        GoToDisappear(withCamera: false);
    }

    /// <summary>
    /// The margin is the smaller value on each axis: a size of (20, 10) gives (14, 10).
    /// </summary>
    public Vector2 GetAdjustInWorld(Vector2 pos) =>
        StgObject.GetAdjustInRect(SysScreen.kGameWorldMainSize, pos, Vector2.Min(m_player.Size, kAdjustSize));

    /// <summary>The game offers none.</summary>
    public void ContinueProposal()
    {
    }

    protected override void SetupAppear()
    {
        PlayerObject.PlayerSpec spec = m_player.GetPlayerSpec();
        float appearFrame = spec.m_appear_frame;
        if (m_after_disappear)
        {
            // The frame count in the spec is only borrowed: the base reads it during its setup,
            // and the old value goes back right after. The appearance lasts 30 frames with the
            // camera and 60 without.
            spec.m_appear_frame = m_disappear_with_camera ? kDisappearTime : 2f * kDisappearTime;
            m_player.SetNotAddBombGaugeOnAppear(true);
        }
        base.SetupAppear();
        spec.m_appear_frame = appearFrame;
        m_player.SetNotAddBombGaugeOnAppear(false);
        // Ends what SetupDisappear began. The mark must still be set here, or a returning ship
        // would get -1 in place of its 120 frames.
        m_player.EndInvincibleInDemo(m_after_disappear ? kVanishInvincible : kNormalInvincible);
        m_player.Scale = m_player.ScaleOrigin;
        if (m_player.VanishOnAppear) StgKit.VanishEnemyBulletAll(isForce: false);
    }

    protected override bool UpdateAppear(float elapsed)
    {
        if (!base.UpdateAppear(elapsed)) return false;
        m_player.Scale = m_player.ScaleOrigin;
        m_after_disappear = false;
        return true;
    }

    protected override void SetupNormal()
    {
        // Cleared here too, so that a normal state reached without a finished UpdateAppear leaves
        // no mark for the next appearance.
        m_after_disappear = false;
        base.SetupNormal();
        if (GmWorld.Instance != null)
        {
            GmVfxHelper.CreateCircleReverseAndDistortion(
                m_player.GetGlobalPos2f(), 15f, 60f, 200f, 0f, 200f, attr: 0, withHexMask: false, isPrior: false);
        }
        ResetPlyBullet();
        ResetInput();
    }

    protected override void SetupDisappear()
    {
        const float leaveTime = 120f;
        const float driftTime = 180f;
        m_after_disappear = true;
        CmnSound.StopSe(CmnSeType.kPlySpHoldLoop);
        m_player.StartInvincibleInDemo();
        // In the middle, 100 units past the height of the world.
        var outside = new Vector2(StgEnvironment.WorldCenterX, StgEnvironment.WorldSizeH + 100f);
        RunAction(m_go_to_default_pos
            ? m_player.ActionMoveTo(m_player.GetPlayerSpec().m_default_pos, driftTime, VclActionTimingMode.kEaseInEaseOut)
            : m_player.ActionMoveTo(outside, leaveTime, VclActionTimingMode.kEaseIn));
        m_player.RemoveBltEmitterAll();
    }

    /// <summary>The ship stays away until the play brings it back.</summary>
    protected override bool UpdateDisappear(float elapsed)
    {
        if (m_disappear_with_camera) ZoomCamera();
        return false;
    }

    protected override void SetupDead()
    {
        base.SetupDead();
        CmnSound.StopSe(CmnSeType.kPlySpHoldLoop);
    }

    protected override bool UpdateDead(float elapsed)
    {
        bool hasEnded = base.UpdateDead(elapsed);
        // The base may have changed the state in the call above; shrinking then would spoil the
        // scale and alpha of the next state.
        if (m_state != StgObjBehaviorStateType.kDead) return hasEnded;
        // After 4 of the 10 frames 0.6 is left, and from the tenth on 0.
        float rest = MathF.Max(1f - m_state_time / kDeadShrinkTime, 0f);
        m_player.Scale = m_player.ScaleOrigin * rest;
        m_player.SubAlpha = rest;
        return hasEnded;
    }

    /// <summary>Toward the leaving ship, and then back to the whole field.</summary>
    private void ZoomCamera()
    {
        // The zoom grows for 120 frames around the ship, then falls for 30 while the pivot slides
        // to the middle of the world. At 60 it is 1.625; at 135 it is 1.625 again, with the pivot
        // halfway; from 150 on it is 1.
        Vector2 pivot = m_player.GetGlobalPos2f();
        float zoom = 1f;
        if (m_state_time < kZoomTime)
        {
            zoom += kZoom * m_state_time / kZoomTime;
        }
        else if (m_state_time < kZoomTime + kDisappearTime)
        {
            float back = (m_state_time - kZoomTime) / kDisappearTime;
            zoom += kZoom * (1f - back);
            pivot = Vec2f.Lerp(pivot, StgEnvironment.WorldCenter, back);
        }
        StgKit.ZoomCamera(Vec2f.New(zoom), pivot);
    }
}
