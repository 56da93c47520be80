/*
 * Deaths, bombs, specials, items, cancelled shots and idle time of the player are gathered here
 * from Notify calls and read back through getters. Most calls add to a counter, while the idle
 * times keep a maximum and the bomb stock keeps the last value given. A death or a bomb of either
 * kind also clears the shared flag m_is_repeat_time_no_miss_no_bomb. Idle time without input is
 * passed on to the boss record during the fight with the fourth boss's remix.
 */
namespace Quorvane.Game;

// What the player did.
public sealed partial class GmStats
{
    private int m_player_dead_count;
    private int m_bomb_used_count;
    private int m_auto_bomb_used_count;
    private int m_bomb_stock_at_end;
    /// <summary>
    /// One slot for each special type, with kNum as the length; a type must therefore lie below
    /// kNum to be a valid index.
    /// </summary>
    private readonly int[] m_sp_used_count = new int[(int)GmPlySpecialType.kNum];
    private int m_switch_ply_type_count;
    private int m_auto_collect_item_count;
    private int m_bullet_cancel_count_all;
    private int m_bullet_cancel_count_by_bomb;
    private int m_bullet_cancel_count_by_barrier;
    private int m_bullet_cancel_count_by_blade;

    // The longest stretches, in frames
    private float m_no_control_frame_max;
    private float m_no_move_frame_max;

    public void NotifyPlayerDead()
    {
        m_player_dead_count++;
        m_is_repeat_time_no_miss_no_bomb = false;
    }

    public int GetPlayerDeadCount() => m_player_dead_count;

    // Bombs

    public void NotifyUseBomb()
    {
        m_bomb_used_count++;
        m_is_repeat_time_no_miss_no_bomb = false;
    }

    public void NotifyUseAutoBomb()
    {
        // Counted apart from m_bomb_used_count, so all bombs used are the sum of both.
        m_auto_bomb_used_count++;
        m_is_repeat_time_no_miss_no_bomb = false;
    }

    public int GetUseBombCount() => m_bomb_used_count;

    public int GetUseAutoBombCount() => m_auto_bomb_used_count;

    /// <summary>
    /// Overwrites instead of adding, so the last call decides.
    /// </summary>
    public void NotifyBombStockAtEnd(int stock) => m_bomb_stock_at_end = stock;

    public int GetBombStockAtEnd() => m_bomb_stock_at_end;

    // Specials, ship types, items

    public void NotifyUseSp(GmPlySpecialType type) => m_sp_used_count[(int)type]++;

    public int GetUseSpCount(GmPlySpecialType type) => m_sp_used_count[(int)type];

    public int GetUseSpCount()
    {
        int sum = 0;
        foreach (int count in m_sp_used_count) sum += count;
        return sum;
    }

    public void NotifySwitchPlyType() => m_switch_ply_type_count++;

    public int GetSwitchPlyTypeCount() => m_switch_ply_type_count;

    public void NotifyAutoCollectItem() => m_auto_collect_item_count++;

    public int GetAutoCollectItemCount() => m_auto_collect_item_count;

    // Cancelled enemy shots

    public void NotifyBulletCancel(int count, GmStatsBulletCancelType type)
    {
        // Every cancelled shot counts here first. A type without a case below raises this total
        // alone, so the three separate counts may add up to less.
        m_bullet_cancel_count_all += count;
        switch (type)
        {
            case GmStatsBulletCancelType.kBomb: m_bullet_cancel_count_by_bomb += count; break;
            case GmStatsBulletCancelType.kBarrier: m_bullet_cancel_count_by_barrier += count; break;
            case GmStatsBulletCancelType.kBlade: m_bullet_cancel_count_by_blade += count; break;
        }
    }

    public int GetBulletCancelCountAll() => m_bullet_cancel_count_all;

    public int GetBulletCancelCountByBomb() => m_bullet_cancel_count_by_bomb;

    public int GetBulletCancelCountByBarrier() => m_bullet_cancel_count_by_barrier;

    public int GetBulletCancelCountByBlade() => m_bullet_cancel_count_by_blade;

    // Keeping still

    /// <summary>How many frames the player has given no input by now.</summary>
    public void NotifyNoControlFrame(float frames)
    {
        // The caller passes the running length of the stretch, not the frames since the last call,
        // so the maximum is enough: 10, 11, 12, 1 leaves 12.
        m_no_control_frame_max = MathF.Max(m_no_control_frame_max, frames);
        // Gets the raw length, not the maximum, because only a drop in it shows that a new stretch
        // began.
        if (m_is_boss04re_battle) NotifyNoControlFrameInBoss04Re(frames);
    }

    public float GetNoControlFrame() => m_no_control_frame_max;

    public void NotifyNoMoveFrame(float frames) => m_no_move_frame_max = MathF.Max(m_no_move_frame_max, frames);

    public float GetNoMoveFrame() => m_no_move_frame_max;
}
