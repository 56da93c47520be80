namespace Quorvane.Stg;

public partial class PlayerObject
{
    [Flags]
    public enum PlayerAttr : uint
    {
        /// <summary>Invincible and blinking after an automatic bomb.</summary>
        kDamage = 1,
        kDrawUnhitting = 2,
        kDisableDrawBombGauge = 4,
        kNoControl = 8,
        kSlowMove = 16,

        /// <summary>The next appearance opens a play or follows a continue.</summary>
        kPreAppearFirst = 32,
        kNotAddBombGaugeOnAppear = 64,
        kDUMMY_07 = 128,

        // A hit asks for an automatic bomb; the update after it is the moment in which it goes off.
        kAutoBombRequest = 256,
        kAutoBombMoment = 512,
        kAutoBombFiring = 1024,
        kDUMMY_11 = 2048,
    }

    /// <summary>What the ship is like. Changes count from <see cref="RegisterParam"/> or the next appearance on.</summary>
    public sealed class PlayerSpec
    {
        private const float kFarAway = -500f;
        private const float kUnhittingSize = 4f;

        public Color4f m_default_color = Color4f.White;
        public Color4f m_default_sub_color = Color4f.White;

        // The ship flies in from one place to the other.
        public Vector2 m_appear_pos = Vec2f.New(kFarAway);
        public Vector2 m_default_pos = Vec2f.New(kFarAway);
        public float m_appear_frame = 15f;

        public GeCollisionData m_unhitting_col =
            new(GeCollisionType.kRect, new GeCollisionRect(Vec2f.New(kUnhittingSize), 0));
        public float m_item_collect_range = 70f;

        public float m_life_max = 1f;
        public float m_life_default = 1f;
        public int m_rest_max = 5;
        public int m_rest_default = 3;

        public float m_bomb_gauge_max = 100f;
        public float m_bomb_gauge_default = 100f;
        public float m_bomb_gauge_respawn = 100f;

        /// <summary>What a bomb needs, the extra gauge included.</summary>
        public float m_bomb_gauge_usage_min = 100f;

        /// <summary>A later appearance adds to the gauge instead of setting it.</summary>
        public bool m_bomb_is_add_gauge_on_appear;
        public float m_bomb_gauge_add_on_appear = 100f;

        /// <summary>With each update.</summary>
        public float m_bomb_gauge_auto_recovery;

        public float m_invincible_in_appear_frame = 300f;
        public float m_invincible_in_bomb_frame = 30f;
        public float m_invincible_in_auto_bomb_frame = 180f;

        // Spent before the ordinary ones.
        public int m_ex_rest;
        public float m_ex_bomb_gauge;

        public StgObjBehaviorStateType m_first_behavior_state = StgObjBehaviorStateType.kWaitAppear;
    }
}
