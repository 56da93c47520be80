/*
 * Answers questions about the play by reading the player and the object lists at the moment of the
 * call, and stores nothing itself. Aim queries use two points of the ship: the CalcToPlayer ones
 * its unhitting center, the CalcToEnemyTarget ones its targeted position. Plain counts take the
 * Count of a list, which includes objects that have ended until the list update drops them; the
 * others walk the buffer and filter.
 */
using Quorvane.Stg;

namespace Quorvane.Game;

// What the engine and the objects ask about the play, the ship and how many there are.
public sealed partial class GmWorld : IStgKit
{
    public int GetDifficulty() => (int)m_spec.m_difficulty;

    public float GetRank() => GmMain.Instance.Rank;

    public StgObject GetPlayer() => m_player;

    public Vector2 GetPlayerPos2f() => m_player.GetGlobalPos2f();

    public Vector2 GetPlayerUnhittingPos2f() => m_player.GetUnhittingCenter();

    public Vector2 GetEnemyTargetUnhittingPos2f() => m_player.GetTargetedPos();

    public Vector2 CalcToPlayerDir(Vector2 pos) => Vec2f.Dir(pos, GetPlayerUnhittingPos2f());

    /// <summary>
    /// Points from pos to the ship and keeps the distance: from (100, 50) to a ship at (160, 350)
    /// it is (60, 300).
    /// </summary>
    public Vector2 CalcToPlayerVector(Vector2 pos) => GetPlayerUnhittingPos2f() - pos;

    public int CalcToEnemyTargetAngle(Vector2 pos) => StgObject.DirToRotation(CalcToEnemyTargetVector(pos));

    public Vector2 CalcToEnemyTargetDir(Vector2 pos) => Vec2f.Dir(pos, GetEnemyTargetUnhittingPos2f());

    public Vector2 CalcToEnemyTargetVector(Vector2 pos) => GetEnemyTargetUnhittingPos2f() - pos;

    public int GetEnemyNum() => m_enemy_array.Count;

    /// <summary>
    /// Dead enemies still in the list count here, unlike in GetAliveEnemyNum, as long as they
    /// aren't in their disappear state.
    /// </summary>
    public int GetEnemyNumWithoutStageObj()
    {
        int num = 0;
        VclBuffer<GmEnemy> enemies = m_enemy_array.Buffer;
        for (int i = 0; i < enemies.Count; i++)
        {
            if (!enemies[i].IsStageObj && !IsDisappearing(enemies[i])) num++;
        }
        return num;
    }

    public int GetAliveEnemyNum()
    {
        int num = 0;
        VclBuffer<GmEnemy> enemies = m_enemy_array.Buffer;
        for (int i = 0; i < enemies.Count; i++)
        {
            if (enemies[i].IsAlive && !enemies[i].IsStageObj && !IsDisappearing(enemies[i])) num++;
        }
        return num;
    }

    /// <summary>
    /// Stage objects count too when their id matches; the overload without an id leaves them out.
    /// </summary>
    public int GetAliveEnemyNum(int id)
    {
        int num = 0;
        VclBuffer<GmEnemy> enemies = m_enemy_array.Buffer;
        for (int i = 0; i < enemies.Count; i++)
        {
            if (enemies[i].EnemyId == id && enemies[i].IsAlive && !IsDisappearing(enemies[i])) num++;
        }
        return num;
    }

    public int GetEnemyBulletNum() => m_enemy_bullet_array.Count;

    public int GetEnemyLaserNum() => m_enemy_laser_array.Count;

    public int GetEnemyLaserCurveNum() => m_enemy_laser_c_array.Count;

    public int GetEnemyBeamNum() => m_enemy_beam_array.Count;

    public int GetEnemyBulletTotalNum() =>
        GetEnemyBulletNum() + GetEnemyLaserNum() + GetEnemyLaserCurveNum() + GetEnemyBeamNum();

    /// <summary>
    /// Bullets and explosions are kept in two lists, and both count. Homing lasers have a third
    /// list that isn't part of this number.
    /// </summary>
    public int GetPlayerBulletNum() => m_ply_blt_array.Count + m_ply_blt_exp_array.Count;

    public int GetPlayerBulletNum(StgObject owner) =>
        CountShotsOf(m_ply_blt_array.Buffer, owner) + CountShotsOf(m_ply_blt_exp_array.Buffer, owner);

    public int GetItemNum() => m_item_array.Count;

    /// <summary>
    /// Goes by type alone, so dead or disappearing items are included while they are listed.
    /// </summary>
    public int GetItemNum(GmItemType type)
    {
        int num = 0;
        VclBuffer<GmItem> items = m_item_array.Buffer;
        for (int i = 0; i < items.Count; i++)
        {
            if (items[i].ItemType == type) num++;
        }
        return num;
    }

    /// <summary>
    /// Particles have their own array and aren't in this sum.
    /// </summary>
    public int GetVfxNum() =>
        m_vfx_circle_array.Count + m_vfx_circle_rev_array.Count + m_vfx_tex_array.Count + m_vfx_font_array.Count +
        m_vfx_post_effect_lv0_array.Count + m_vfx_post_effect_lv1_array.Count + m_vfx_front_array.Count;

    private static int CountShotsOf(VclBuffer<GmPlyBlt> shots, StgObject owner)
    {
        int num = 0;
        for (int i = 0; i < shots.Count; i++)
        {
            if (shots[i].Owner == owner) num++;
        }
        return num;
    }

    /// <summary>
    /// False for an object without a behavior, because the pattern doesn't match null. Callers use
    /// it to leave alone what is already on its way out.
    /// </summary>
    internal static bool IsDisappearing(StgObject obj) => obj.Behavior is { State: StgObjBehaviorStateType.kDisappear };
}
