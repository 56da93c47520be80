using Quorvane.App;

namespace Quorvane.Game;

/// <summary>
/// What the levelling of the ship amounts to in one play. Arrays are indexed by ship type; nobody writes them once
/// <see cref="GmPlySpec"/> has built them. Times are in frames, attacks of lasers and bombs are per frame.
/// </summary>
public sealed class GmPlyParam
{
    public const int kShipNum = 6;

    // Main shot. A shot's attack moves from the first value to the second in its first frames.
    public readonly float[] m_shot_attack_src = new float[kShipNum];
    public readonly float[] m_shot_attack_dest = new float[kShipNum];
    public readonly float[] m_shot_attack_rate = new float[kShipNum];
    public readonly Vector2[] m_shot_scale = new Vector2[kShipNum];
    public readonly float[] m_shot_rapid = new float[kShipNum];
    public readonly int[] m_shot_num = new int[kShipNum]; // chooses the bullet script

    // What some ships fire beside it: the aimed shot, the missile and its explosion
    public readonly float[] m_shot_attack_src2 = new float[kShipNum];
    public readonly float[] m_shot_attack_dest2 = new float[kShipNum];
    public readonly float[] m_shot_attack_rate2 = new float[kShipNum];
    public readonly Vector2[] m_shot_scale2 = new Vector2[kShipNum];
    public readonly float[] m_shot_rapid2 = new float[kShipNum];
    public float m_homing_shot_explode_time;
    public float m_homing_shot_explosion_duration;
    public Vector2 m_homing_shot_explosion_rect;
    public Vector2 m_homing_shot_explosion_size;

    // Items
    public readonly float[] m_item_collect_range = new float[kShipNum];

    /// <summary>Frames without control after which items come by themselves; below 0 they never do.</summary>
    public readonly float[] m_item_auto_collect_begin_frame = new float[kShipNum];

    // Options
    public readonly int[] m_option_num = new int[kShipNum];
    public readonly float[] m_option_shot_attack_src = new float[kShipNum];
    public readonly float[] m_option_shot_attack_dest = new float[kShipNum];
    public readonly float[] m_option_shot_attack_rate = new float[kShipNum];
    public readonly Vector2[] m_option_shot_scale = new Vector2[kShipNum];
    public readonly float[] m_option_shot_rapid = new float[kShipNum];
    public readonly int[] m_option_shot_num = new int[kShipNum];
    public bool m_option_laser_penetrate;
    public float m_option_laser_width;
    public float m_option_lock_on_move_rate;
    public float m_option_lock_on_search_range;
    public float m_option_homing_shot_explosion_duration;
    public Vector2 m_option_homing_shot_explosion_rect;
    public Vector2 m_option_homing_shot_explosion_size;
    public float m_option_homing_shot_aim_by;
    public float m_option_search_rate;
    public float m_option_search_shot_speed;

    // Bombs. The Search ship's attack is the number of its homing lasers.
    public readonly float[] m_bomb_attack = new float[kShipNum];
    public readonly int[] m_bomb_shot_num = new int[kShipNum];
    public readonly float[] m_bomb_cancel_range = new float[kShipNum];
    public readonly float[] m_bomb_duration = new float[kShipNum];

    /// <summary>Items made of cancelled shots come by themselves, and so do all while the ship is invincible after it.</summary>
    public readonly bool[] m_can_item_auto_collect_in_bomb = new bool[kShipNum];
    public float m_bomb_laser_move_max;
    public Vector2 m_bomb_lock_on_shot_scale;
    public float m_bomb_lock_on_shot_rapid;
    public float m_bomb_shield_broken_invincible_frame;
    public float m_bomb_shield_broken_cancel_radius;
    public bool m_bomb_shield_plus;
    public float m_bomb_homing_explode_time;
    public float m_bomb_homing_explosion_duration;
    public Vector2 m_bomb_homing_explosion_rect;
    public Vector2 m_bomb_homing_explosion_size;

    // Specials; the one called spark is Hyper.
    public float m_sp_spark_attack;
    public float m_sp_spark_cancel_range;
    public float m_sp_spark_duration;
    public float m_sp_spark_gauge_speed;
    public bool m_sp_spark_item_auto_collect;
    public float m_sp_barrier_cancel_range_min;
    public float m_sp_barrier_cancel_range_max;
    public float m_sp_barrier_duration;
    public float m_sp_barrier_gauge_speed;
    public float m_sp_homing_laser_attack;
    public int m_sp_homing_laser_num;
    public float m_sp_homing_laser_gauge_speed;
    public float m_sp_blade_impact_attack;
    public float m_sp_blade_attack;
    public float m_sp_blade_range;
    public float m_sp_blade_gauge_speed;
    public float m_sp_time_cancel_range;
    public float m_sp_time_duration;
    public float m_sp_time_gauge_speed;
    public float m_sp_decoy_duration;
    public float m_sp_decoy_gauge_speed;

    // Everything else
    public int m_rest;
    public int m_bomb_stock;
    public bool m_can_switch_player_type;

    /// <summary>Bombs that must be left for one of them to save the ship by itself; below 1 none does.</summary>
    public int m_bomb_count_in_auto_bomb;
    public bool m_homing_laser_at_auto_bomb;
    public bool m_blade_at_auto_bomb;
    public bool m_spark_at_auto_bomb;

    /// <summary>The two ship types on board; the second may be none.</summary>
    public readonly ApPlayerType[] m_switch_order = new ApPlayerType[2];
    public readonly GmPlySpecialType[] m_sp_type = new GmPlySpecialType[4];
}
