/*
 * Steers an item through its states: it pops up, falls, may be called and fly to the ship, and
 * vanishes when taken. Each setup method prepares a state, and the update methods return true once
 * their state is finished. GmItem.Update runs this before its actions and its move, so a velocity
 * set here already counts in the same frame. The target, its position and the beat are shared by
 * all items and must be set through GmItem.SetCommonParam before items are updated.
 */
using Quorvane.Stg;

namespace Quorvane.Game;

public sealed partial class GmItem
{
    /// <summary>Stays with its item for all the item's lives.</summary>
    private sealed class GmItemBehavior(GmItem item) : StgObjBehavior(item)
    {
        private const int kAngleInAutoCollect = 2097;
        private const float kAutoCollectWait = 30f;
        private const float kApproach = 30f; // frames until a called item has its flying size
        private const float kFlyingScale = 0.75f;
        private const float kTakenTime = 8f;

        // By type
        private static readonly int[] kAngleInAppear = [4403, 2434, 4403, 4147];
        /// <summary>
        /// Indexed by the number of the item type, like the tables beside it and kItemSpec, so a
        /// new type needs an entry in each.
        /// </summary>
        private static readonly int[] kAngleInNormal = [419, 243, 912, 832];
        private static readonly float[] kVelInAppear = [0f, -2f, -3f, -2f]; // upward
        /// <summary>
        /// Speed over acceleration gives the time to the top of the bow: 3 / 0.05 is 60 frames, at
        /// a height of 90. The first type has no upward speed and drops at once.
        /// </summary>
        private static readonly float[] kAccInAppear = [0.052f, 0.05f, 0.05f, 0.025f];

        private readonly GmItem m_item = item;
        private Vector2 m_scale_from;
        private float m_scale_rate_ac;

        private bool IsGround => m_item.HasAttr(Attribute.kBackGround);

        /// <summary>Pops up and flies a bow.</summary>
        protected override void SetupAppear()
        {
            m_item.Scale = Vec2f.Zero;
            RunAction(m_item.ItemType switch
            {
                GmItemType.kScore_00 => Pop(3f, 8f, 4f, 2f),
                GmItemType.kScore_01 => Pop(2f, 6f, 3f, 0f),
                _ => Pop(3f, 8f, 4f, 60f),
            });
            // A ground item gets no speed of its own; GmItem.Move carries it along with the
            // scroll.
            if (IsGround) return;
            int type = (int)m_item.ItemType;
            m_item.RotationVel = kAngleInAppear[type];
            m_item.SetVelAndAcc(0f, kVelInAppear[type], 0f, kAccInAppear[type]);
            // Without this, an item that pops up above the field would be removed before it could
            // fall into it.
            m_item.Attr |= Attribute.kNotOutOfRange;
        }

        protected override void SetupNormal()
        {
            if (IsGround)
            {
                m_item.SetLook();
                m_item.RotationVel = 0;
                m_item.SetVelAndAcc(Vec2f.Zero, Vec2f.Zero);
                return;
            }
            m_item.RotationVel = kAngleInNormal[(int)m_item.ItemType];
            // An item still on its bow keeps its speed. One that lost the ship arrives with zero
            // speed and needs a new fall.
            if (m_item.Vel.IsZero()) Fall();
        }

        protected override bool UpdateNormal(float elapsed)
        {
            if (m_item.m_pos.y >= 0f) m_item.Attr &= ~Attribute.kNotOutOfRange;
            // Waits for the last action to end; otherwise Pulse would take a swollen scale as the
            // resting one and the item would grow beat by beat.
            if (s_is_music_beat && IsEndAction()) Pulse();
            return false;
        }

        /// <summary>Called: shrinks to a point, flashes up and waits.</summary>
        protected override void SetupAutoCollectStart()
        {
            const float pull = 0.05f;
            const float bonusScale = 1.75f;
            m_item.RotationVel = kAngleInAutoCollect;
            m_item.Scale = Vec2f.Zero;
            // The direction is taken once, so during the wait the item drifts towards where the
            // ship was when the call came.
            m_item.SetVelAndAcc(Vec2f.Zero, Vec2f.Dir(m_item.m_pos, s_target!.GetUnhittingCenter()) * pull);
            if (m_item.ItemType == GmItemType.kBomb) m_item.Attr |= Attribute.kNotOutOfRange;
            // Scales the whole flash: a bonus item peaks at 2.5 * 1.75 = 4.375, though drawing
            // limits it to the crowd's largest scale.
            m_scale_rate_ac = m_item.IsSpGaugeBonus && m_item.m_spec.IsAutoCollectColor ? bonusScale : 1f;
            m_item.SetAutoCollectLook();
        }

        protected override bool UpdateAutoCollectStart(float elapsed)
        {
            // The pieces meet without a jump: up to 2.5 at 12, down to 0.3 at 15, back to 1 at 16,
            // then still until the wait is over.
            float scale = m_state_time switch
            {
                < 12f => m_state_time / 12f * 2.5f,
                < 15f => 2.5f - (m_state_time - 12f) / 3f * 2.2f,
                < 16f => 0.3f + (m_state_time - 15f) * 0.7f,
                _ => 1f,
            };
            m_item.Scale = Vec2f.New(scale * m_scale_rate_ac);
            return m_state_time >= kAutoCollectWait;
        }

        protected override void SetupAutoCollectNormal()
        {
            m_item.SetVelAndAcc(Vec2f.Zero, Vec2f.Zero);
            m_scale_from = m_item.Scale;
            m_item.SetAutoCollectLook();
        }

        /// <summary>Flies to the ship, faster and faster, until it is taken; lets itself fall when the ship is lost.</summary>
        protected override bool UpdateAutoCollectNormal(float elapsed)
        {
            if (s_target!.IsDead)
            {
                // Must be zero, or SetupNormal would keep the flying speed instead of calling
                // Fall.
                m_item.SetVelAndAcc(Vec2f.Zero, Vec2f.Zero);
                ChangeState(StgObjBehaviorStateType.kNormal);
                return false;
            }
            float rate = MathF.Min(m_state_time / kApproach, 1f);
            // Blends from the scale at the start of the flight: from 1.75 it is 1.25 after 15
            // frames and 0.75 from 30 on.
            m_item.Scale = Vec2f.New(m_scale_from.X + rate * (kFlyingScale - m_scale_from.X));
            float maxSpeed = 1f + 0.75f * m_state_time;
            // Worked out anew in each update, so the item follows a ship that moves; the limit is
            // 1 at first and 16 after 20 frames.
            m_item.Vel = Vec2f.CalcVector(m_item.m_pos, s_target.GetUnhittingCenter(), maxSpeed);
            return false;
        }

        /// <summary>Taken: vanishes into the ship.</summary>
        protected override void SetupDead()
        {
            // Left over speed would add to the move action and carry the item past its goal.
            m_item.SetVelAndAcc(Vec2f.Zero, Vec2f.Zero);
            m_item.m_color_spec = ItemAutoCollectColor;
            m_item.m_core_scale = kCoreScale_AC;
            RunAction(VclAction.Group(
                m_item.ActionScaleToXY(0f, kTakenTime), m_item.ActionMoveTo(s_player_pos, kTakenTime)));
            // ContactedWithPlayer stores the points awarded before it calls Suicide, so they are
            // known by now.
            GmItemScores.Add(m_item.m_score);
        }

        protected override bool UpdateDead(float elapsed)
        {
            // Holds back removal until the item has shrunk to nothing.
            if (!IsEndAction()) return false;
            RemoveAction();
            return true;
        }

        /// <summary>
        /// With a scale of 3 and times 8, 4 and 60 the item swells, settles at 1 by 12 and rests
        /// until 72; a wait of zero adds no third step.
        /// </summary>
        private VclAction Pop(float scale, float upTime, float downTime, float wait) => VclAction.Sequence(
            m_item.ActionScaleToXY(scale, upTime), m_item.ActionScaleToXY(1f, downTime),
            wait > 0f ? VclAction.Wait(wait) : null);

        private void Fall()
        {
            // Undoes the flying scale, and SetLook the colours and priority of a called item.
            m_item.Scale = Vec2f.One;
            m_item.SetLook();
            if (m_item.ItemType == GmItemType.kScore_00) m_item.SetVelAndAcc(0f, 0f, 0f, 0.052f);
            else m_item.SetVelAndAcc(0f, -2f, 0f, 0.05f);
        }

        private void Pulse()
        {
            const float time = 5f;
            Vector2 scale = m_item.Scale;
            m_item.Scale = scale * new Vector2(1.35f, 1.25f);
            RunAction(m_item.ActionScaleTo(scale, time));
        }
    }
}
