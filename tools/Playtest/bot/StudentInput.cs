/*
 * Turns the state of a running tutorial into the keys or touches of one frame. Play keeps count of
 * the mission, then either Read answers an open dialog or Act plays. Act settles a deed and a side
 * and hands both to UseKeys or UseMouse. A deed lasts over many frames as m_deed and its age: each
 * press, hold and pull is a window of that age, which therefore has to rise once in each frame
 * that is played.
 */
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Host;
using Quorvane.Menu;
using Quorvane.Stg;
using static Quorvane.Menu.MnTutorial._MissionType;

namespace Quorvane.Playtest;

/// <summary>
/// Does what a lesson asks for, with the keyboard alone or with the mouse alone. A lazy one does nothing when a mission is set for
/// the first time.
/// </summary>
public sealed class StudentInput(bool hasMouse, bool isLazy)
{
    private const int kReadFrames = 50;
    /// <summary>
    /// Longer than kPullFrames, so that one deed has ended before the next can start.
    /// </summary>
    private const int kDeedFrames = 45; // from one press to the next
    private const int kPressFrames = 5;
    private const int kHoldFrames = 12;
    private const int kPullFrames = 20;
    private const float kPull = 8f; // a frame
    private const float kSpeed = 4f;
    /// <summary>
    /// More than kSpeed, so that a step of the finger cannot jump across this range from one side
    /// of an enemy to the other.
    /// </summary>
    private const float kAimed = 6f;
    private const int kCollectPeriod = 480;
    private const int kShootFrames = 240;
    private const int kManyShots = 60;
    private const int kManyEnemies = 5;

    private static readonly Vector2 s_firstTouch = new(160f, 300f);
    private static readonly Vector2 s_switchButton = new(46f, 522f);

    /// <summary>
    /// Counted when the mission changes, not in each frame. At 1 the lazy student stands idle; from
    /// 2 on it acts.
    /// </summary>
    private readonly Dictionary<MnTutorial._MissionType, int> m_tries = [];
    private MnTutorial._MissionType m_mission;
    private int m_frame;
    private int m_deed_age = kDeedFrames;
    private MnControl m_deed;
    private Vector2 m_finger = s_firstTouch;

    public void Play(HostInputState state)
    {
        // Comes before every return, so that a frame without a lesson or without a press is an
        // idle one.
        PlaytestInput.Idle(state);
        if (VcgSceneMng.Scene is not MnTutorial lesson || GmMain.Instance is not { } play || !play.IsStart()) return;
        m_frame++;
        if (lesson.Mission != m_mission)
        {
            m_mission = lesson.Mission;
            m_tries[m_mission] = m_tries.GetValueOrDefault(m_mission) + 1;
        }
        if (lesson.Dialog is { } dialog) Read(dialog.GetButton(0).Pos.P2f, state);
        else if (!isLazy || m_tries.GetValueOrDefault(m_mission) != 1) Act(state);
    }

    /// <summary>Then pushes OK.</summary>
    private void Read(Vector2 button, HostInputState state)
    {
        m_finger = s_firstTouch;
        // As if the last deed were long over, so that the first frame of Act after the dialog may
        // already start one.
        m_deed_age = kDeedFrames;
        // Below 0 in the first 45 of every 50 frames, then 0 to 4 while pressed. The counter runs
        // on between dialogs, so one may open at any point of this round.
        int age = m_frame % kReadFrames - (kReadFrames - kPressFrames);
        if (hasMouse) state.Pointer = PlaytestInput.ToPixels(button);
        if (age < 0) return;
        if (hasMouse) state.Touches[0] = new HostTouchState(true, age == 0, false);
        else Press(HostButton.kA, state);
    }

    private void Act(HostInputState state)
    {
        if (m_mission == kAutoCollect && m_frame % kCollectPeriod > kShootFrames) return; // lets go
        // ChooseDeed is asked only once the pause is over. While it answers kNone the age goes on
        // rising, so it is asked again in each frame and the deed starts in the first one that is
        // worth it.
        if (++m_deed_age >= kDeedFrames && ChooseDeed() is var deed and not MnControl.kNone) (m_deed, m_deed_age) = (deed, 0);
        float side = ChooseSide();
        if (hasMouse) UseMouse(side, state);
        else UseKeys(side, state);
    }

    /// <summary>
    /// Gives 1 for right, -1 for left and 0 for staying. Enemies are compared by their sideways
    /// distance alone; when none is alive, nearest keeps its MaxValue and the ship stays.
    /// </summary>
    private float ChooseSide()
    {
        if (m_mission is kBarrierCancel or kBladeCancel) return 0f; // shots are to come
        // Forty frames right, then forty left: frame 30 gives 1, frame 50 gives -1.
        if (m_mission == kMoveShip) return m_frame / 40 % 2 == 0 ? 1f : -1f;
        float ship = GmWorld.Instance.Player.GetGlobalPos2f().X;
        float way = 0f, nearest = float.MaxValue;
        VclBuffer<GmEnemy> enemies = GmWorld.Instance.Enemies;
        for (int i = 0; i < enemies.Count; i++)
        {
            float x = enemies[i].GetGlobalPos2f().X - ship;
            if (enemies[i].IsDead || MathF.Abs(x) >= nearest) continue;
            (nearest, way) = (MathF.Abs(x), x);
        }
        return nearest < kAimed || nearest == float.MaxValue ? 0f : MathF.Sign(way);
    }

    /// <summary>Uses the weapon of the lesson as soon as it is worth it.</summary>
    private MnControl ChooseDeed()
    {
        int enemies = StgKit.GetAliveEnemyNum(), shots = StgKit.GetEnemyBulletTotalNum();
        bool isTime = m_mission switch
        {
            kCancelByBomb => shots > kManyShots,
            kBarrierCancel or kBladeCancel => AreShotsNear(),
            kDestroyByBomb or kSparkDestruction or kTimeDestruction => enemies >= kManyEnemies,
            kHLaserDestruction => enemies >= kManyEnemies - 2,
            _ => true,
        };
        // These three missions need no weapon and get kNone, although the default above calls it
        // time.
        return isTime && m_mission is not (kMoveShip or kDestroyEnemy or kAutoCollect) ? MnTutorial.GetControl(m_mission) : MnControl.kNone;
    }

    private static bool AreShotsNear()
    {
        const float near = 55f;
        const int several = 4;
        Vector2 ship = GmWorld.Instance.Player.GetGlobalPos2f();
        VclBuffer<GmEmyBlt> shots = GmWorld.Instance.EnemyBullets;
        int count = 0;
        for (int i = 0; i < shots.Count; i++) count += (shots[i].GetGlobalPos2f() - ship).Length() < near ? 1 : 0;
        return count >= several;
    }

    private void UseKeys(float side, HostInputState state)
    {
        // Held in all missions but this one, where ChooseDeed waits until five enemies are alive
        // together.
        if (m_mission != kDestroyByBomb) Press(HostButton.kA, state);
        if (side != 0f) Press(side > 0f ? HostButton.kPadRight : HostButton.kPadLeft, state);
        if (m_deed_age >= kPressFrames) return;
        Press(m_deed switch { MnControl.kBomb => HostButton.kR1, MnControl.kSwitch => HostButton.kL1, _ => HostButton.kB }, state);
    }

    private void UseMouse(float side, HostInputState state)
    {
        bool isDoing = m_deed_age < kPullFrames;
        if (isDoing && m_deed == MnControl.kSwitch)
        {
            state.Pointer = PlaytestInput.ToPixels(s_switchButton);
            // The pointer rests on the button in frames 0 to 5, then the touch is held from 6 to
            // 11. m_finger is left alone, so it goes on from its old place afterwards.
            bool isHeld = m_deed_age is > kPressFrames and < kHoldFrames;
            state.Touches[0] = new HostTouchState(isHeld, m_deed_age == kPressFrames + 1, false);
            return;
        }
        m_finger.X += side * kSpeed;
        // While the second touch is held for 20 frames, frames 13 to 19 lower Y by 7 * 8 = 56.
        // Afterwards 2 a frame bring it back, which takes 28 frames when no new deed cuts in.
        if (isDoing && m_deed == MnControl.kSpecial && m_deed_age > kHoldFrames) m_finger.Y -= kPull;
        else if (!isDoing && m_finger.Y < s_firstTouch.Y) m_finger.Y += 2f;
        state.Pointer = PlaytestInput.ToPixels(m_finger);
        state.Touches[0] = new HostTouchState(true, false, false);
        bool isRight = m_deed == MnControl.kSpecial ? isDoing : m_deed_age < kPressFrames;
        state.Touches[1] = new HostTouchState(isRight, isRight && m_deed_age == 0, false);
    }

    /// <summary>
    /// Adds its bit to the others, so that fire, a direction and a deed can be down in one frame.
    /// </summary>
    private static void Press(HostButton button, HostInputState state) => state.Controllers[0].Buttons |= 1u << (int)button;
}
