using Quorvane.App;
using Quorvane.Game;
using Quorvane.Host;
using Quorvane.Stg;

namespace Quorvane.Playtest;

/// <summary>
/// A simple player. One finger draws the ship through the gaps and below the enemies, which also makes it fire; a key
/// throws a bomb when no way out is left. It sees what a player could see, as late as a player would, and it changes its
/// mind no oftener than hands can.
/// </summary>
public sealed class BotInput(BotSkill skill, uint seed)
{
    private const float kHomeY = 390f;
    private const float kSide = 30f; // no player likes to be in a corner
    private const float kFiringDistance = 40f;
    private const float kOutside = 4f;
    private const float kPercent = 0.01f;

    private static readonly Vector2 s_firstTouch = new(160f, 284f); // no button lies there

    private readonly DangerMap m_map = new();
    private readonly BotEyes m_eyes = new(skill, seed);
    private readonly Random m_hand = new((int)seed);
    private readonly Vector2[] m_plan = new Vector2[skill.PlanFrames];
    private int m_step = skill.PlanFrames;
    private int m_corneredPlans;
    private Vector2 m_finger;
    private float m_aimX = SysScreen.kGameWorldMainCenter.X;
    private bool m_isTouching;

    public void Play(HostInputState state)
    {
        PlaytestInput.Idle(state);
        // The ship can fly while the stage still loads, which takes no set time: then no two plays would be alike.
        bool hasBegun = GmMain.Instance is { } play && play.IsStart() && !play.IsPaused();
        GmPlayer? player = hasBegun ? GmWorld.Instance.Player : null;
        bool isFlying = player?.Behavior is { State: StgObjBehaviorStateType.kNormal };
        if (!isFlying) m_isTouching = false;
        else if (m_isTouching) Fly(player!, state);
        else BeginTouch();

        state.Pointer = m_finger;
        state.Touches[0] = new HostTouchState(m_isTouching, false, false);
    }

    private void BeginTouch()
    {
        m_isTouching = true;
        m_finger = PlaytestInput.ToPixels(s_firstTouch);
    }

    private void Fly(GmPlayer player, HostInputState state)
    {
        bool isGivingUp = false;
        if (m_step == m_plan.Length) Decide(player, out isGivingUp);
        Vector2 sensitivity = SysScreen.ScreenToGameWorldVec(Vector2.One) * (ApMain.Instance.TouchSensitivity * kPercent);
        m_finger += m_plan[m_step++] * GetPace() / sensitivity;

        bool canBomb = isGivingUp && player.GetBombStock() > 0 && player.CanUseBomb() && !player.IsPlayerInvincible();
        if (canBomb) state.Controllers[0].Buttons |= 1u << (int)HostButton.kR1;
    }

    private void Decide(GmPlayer player, out bool isGivingUp)
    {
        Vector2 ship = player.GetGlobalPos2f();
        m_map.Begin(ship, new Vector2(ChooseAim(ship), kHomeY));
        m_eyes.Look(m_map, ship, player.UnhittingCol!.rect!.size / 2f, m_plan.Length);
        m_map.Plan(m_plan, out bool isCornered);
        m_step = 0;
        m_corneredPlans = isCornered ? m_corneredPlans + 1 : 0;
        isGivingUp = m_corneredPlans >= skill.PlansBeforeBomb;
    }

    private float GetPace() => skill.Pace * (1f + skill.Tremor * (2f * m_hand.NextSingle() - 1f));

    /// <summary>Below the enemy that takes the shortest way.</summary>
    private float ChooseAim(Vector2 ship)
    {
        VclBuffer<GmEnemy> enemies = GmWorld.Instance.Enemies;
        float nearest = float.MaxValue;
        for (int i = 0; i < enemies.Count; i++)
        {
            GmEnemy enemy = enemies[i];
            Vector2 pos = enemy.GetGlobalPos2f();
            bool isTarget = !enemy.IsInvalidUnhit() && pos.Y > kOutside && pos.Y < ship.Y - kFiringDistance
                && pos.X > kOutside && pos.X < SysScreen.kGameWorldMainSize.X - kOutside;
            float distance = MathF.Abs(pos.X - ship.X);
            if (!isTarget || distance >= nearest) continue;
            nearest = distance;
            m_aimX = Math.Clamp(pos.X, kSide, SysScreen.kGameWorldMainSize.X - kSide);
        }
        return m_aimX;
    }
}
