/*
 * Turns enemy shots into score items with a timed, growing circle. ChangeEnemyBulletIntoItem marks
 * the shots as waiting and sets center, clock and owner; UpdateChangeEnemyBullet then moves the
 * clock and changes each waiting shot that the circle reaches. The last step takes all that still
 * wait, and EndChangeEnemyBullet lets go of the owner and the mask. There is one set of wave
 * fields, so a call during a wave starts it over, unless the hex mask is up and the new call
 * doesn't ask for it: then its shots just join.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>
/// When something big dies, its shots stop where they are, wait a moment, and become items in a wave that spreads from
/// it over the whole play-field.
/// </summary>
public sealed partial class GmWorld
{
    private const float kChangeEmyBltIntoItemTime = 20f;
    private const float kChangeEmyBltIntoItemWaitTime = 10f;
    /// <summary>
    /// Compared with the whole clock, wait included: at 21 the progress is (11 / 20) squared, about
    /// 0.3, and the radius about 202.
    /// </summary>
    private const float kChangeFocusLinesTime = 21f;
    private const float kChangeRadiusMax = 668f; // more than the diagonal of the play-field
    private const float kChangeOwnerRadiusRate = 0.35f;
    private const float kChangeSlowRate = 0.5f;
    private const float kChangeSlowTime = 10f;

    private static readonly Vector2 kMainAreaCenter = new(160f, kMainAreaHeight / 2f);

    private bool m_is_updating_change_emy_blt;
    private bool m_change_emy_blt_focus_line; // yet to be shown
    private bool m_is_draw_hex_mask;
    private Vector2 m_change_emy_blt_center;
    private float m_change_emy_blt_time;
    private StgObject? m_change_emy_blt_owner;

    /// <summary>The items are always small ones that come by themselves, whatever is asked for.</summary>
    public void ChangeEnemyBulletIntoItem(
        StgObject? owner, bool isAll, bool isAutoCollect, int itemType, uint userData)
    {
        // Null lets the shots of anyone through, so isAll drops the owner here. Without an owner
        // the filter is open even when isAll is false.
        StgObject? shotsOf = isAll ? null : owner;
        LetWait(m_enemy_bullet_array.Buffer, shotsOf);
        LetWait(m_enemy_laser_array.Buffer, shotsOf);
        LetWait(m_enemy_laser_c_array.Buffer, shotsOf);
        AddScreenShotGauge();

        HexMask.Color = GmVfx.kGlassInversion;
        HexMask.IsFill = true;
        if ((userData & (uint)GmWorldChangeEnemyBulletIntoItemUserData.kDrawHexMask) != 0)
        {
            // Stays set until the wave ends, which is how a later call knows that a masked wave is
            // running.
            m_is_draw_hex_mask = true;
            HexMask.Reset();
            SetTimeRate(kChangeSlowRate, kChangeSlowTime, player: true);
        }
        else if (m_is_draw_hex_mask)
        {
            return; // the shots join the wave that runs
        }

        m_is_updating_change_emy_blt = true;
        m_change_emy_blt_focus_line = true;
        m_change_emy_blt_center = owner?.GetGlobalPos2f() ?? kMainAreaCenter;
        // With isAll the full wait of 10 comes first. Otherwise the clock starts at 20, past the
        // wait: time is (20 - 10) / 20 = 0.5, progress 0.25, and the circle begins at a radius of
        // about 167, with 10 left to run.
        m_change_emy_blt_time = isAll ? 0f : kChangeEmyBltIntoItemTime;
        // The wave asks the owner for its size and color until the end, so it holds a strong
        // reference that EndChangeEnemyBullet gives back.
        StgObject.AssignStrongReference(ref m_change_emy_blt_owner, owner);
    }

    /// <summary>
    /// Only marks the shots; they stay in their lists until IsReached picks them. Dead shots, those
    /// that may not vanish and those with kSuicide are left as they are.
    /// </summary>
    private static void LetWait<T>(VclBuffer<T> shots, StgObject? owner) where T : BulletObjectBase
    {
        for (int i = 0; i < shots.Count; i++)
        {
            T shot = shots[i];
            if (owner != null && shot.Owner != owner) continue;
            if (shot.IsAlive && !shot.IsNotVanish && !shot.HasAttr(StgObject.Attribute.kSuicide)) shot.ToWaitChangeItem();
        }
    }

    /// <summary>The more there is on the screen, the more it deserves a picture.</summary>
    private void AddScreenShotGauge()
    {
        const int crowd = 100;
        // Items weigh a quarter, enemies and lasers double: 60 bullets, 40 items, 5 enemies and 5
        // lasers make 60 + 10 + 10 + 10 = 90.
        int num = m_enemy_bullet_array.Count + (int)(m_item_array.Count * 0.25f) + 2 * m_enemy_array.Count +
            2 * (m_enemy_laser_array.Count + m_enemy_laser_c_array.Count);
        // This can lift the number over the crowd mark: 90 becomes 135.
        if (IsJamSlow()) num = (int)(num * 1.5f);
        float least = 0f;
        // Below the crowd mark the upper bound grows evenly and the lower one stays 0: 90 gives
        // 4.5.
        float most = num / (float)crowd * 5f;
        float delayMax = 12.5f;
        if (num >= crowd)
        {
            // From 100 to 400 the upper bound goes from 1 to 10 and then stays: 250 gives 5.5,
            // with a lower bound of 1.375.
            most = VclMath.Lerp(1f, 10f, VclMath.Clamp((num - crowd) / 300f, 0f, 1f));
            least = most * 0.25f;
            delayMax = 20f;
        }
        float gauge = VclRandom.RandfBound(least, most);
        GmMain.Instance.AddScreenShotGauge(gauge, VclRandom.RandfBound(0f, delayMax));
    }

    private void UpdateChangeEnemyBullet(float elapsed)
    {
        if (!m_is_updating_change_emy_blt) return;
        StgObject? owner = m_change_emy_blt_owner;
        float ownerRadius = owner == null ? 0f : owner.Size.X * kChangeOwnerRadiusRate * owner.ScaleOrigin.X;
        m_change_emy_blt_time += elapsed;
        if (m_change_emy_blt_time < kChangeEmyBltIntoItemWaitTime)
        {
            if (m_is_draw_hex_mask) ShowWaitingHexes(ownerRadius);
            return;
        }

        // The clamp makes time end at exactly 1 however long the last frame was, so isLast is sure
        // to come. Squaring lets the circle start slowly: at half the time it has a quarter of its
        // radius.
        double time = Math.Clamp(m_change_emy_blt_time - kChangeEmyBltIntoItemWaitTime, 0f, kChangeEmyBltIntoItemTime) /
            kChangeEmyBltIntoItemTime;
        double progress = time * time;
        float radius = (float)(progress * kChangeRadiusMax);
        // The hexes are never drawn smaller than the owner's own circle, but shots are tested
        // against the plain radius.
        if (m_is_draw_hex_mask) SpreadHexes(MathF.Max(ownerRadius, radius));

        bool isLast = progress >= 1;
        // A laser counts as one here, however many items it leaves.
        int num = ChangeWaitingBullets(radius, isLast) +
            ChangeWaitingLasers(m_enemy_laser_array.Buffer, radius, isLast) +
            ChangeWaitingLasers(m_enemy_laser_c_array.Buffer, radius, isLast);
        GmStats.Instance.NotifyBulletCancel(num, GmStatsBulletCancelType.kOthers);
        if (isLast) EndChangeEnemyBullet();
    }

    private void EndChangeEnemyBullet()
    {
        StgObject.AssignStrongReference(ref m_change_emy_blt_owner, null);
        m_is_draw_hex_mask = false;
        m_is_updating_change_emy_blt = false;
        HexMask.End();
    }

    private int ChangeWaitingBullets(float radius, bool isLast)
    {
        int num = 0;
        VclBuffer<GmEmyBlt> bullets = m_enemy_bullet_array.Buffer;
        for (int i = 0; i < bullets.Count; i++)
        {
            GmEmyBlt bullet = bullets[i];
            if (!IsReached(bullet, radius, isLast)) continue;
            bullet.Vanish();
            LeaveItem(bullet.GetGlobalPos2f(), isAutoCollect: true);
            num++;
        }
        return num;
    }

    private int ChangeWaitingLasers<T>(VclBuffer<T> lasers, float radius, bool isLast) where T : BulletObjectBase
    {
        int num = 0;
        for (int i = 0; i < lasers.Count; i++)
        {
            if (!IsReached(lasers[i], radius, isLast)) continue;
            ChangeLaserIntoItems(lasers[i], isAutoCollect: true);
            num++;
        }
        return num;
    }

    /// <summary>
    /// The last step takes waiting shots wherever they are, so none is left behind outside the
    /// circle.
    /// </summary>
    private bool IsReached(BulletObjectBase shot, float radius, bool isLast) =>
        shot.WaitChangeItem && (isLast || shot.IsHitCircle(m_change_emy_blt_center, radius));

    /// <summary>
    /// Runs in each frame of the wait and holds the mask paused; SpreadHexes lets it go on.
    /// </summary>
    private void ShowWaitingHexes(float radius)
    {
        HexMask.SetDrawRangeCircle(m_change_emy_blt_center, radius);
        HexMask.SetHexStateToStay(kChangeEmyBltIntoItemWaitTime);
        HexMask.Pause = true;
    }

    private void SpreadHexes(float radius)
    {
        HexMask.SetDrawRangeCircle(m_change_emy_blt_center, radius);
        HexMask.Pause = false;
        if (!m_change_emy_blt_focus_line || m_change_emy_blt_time < kChangeFocusLinesTime) return;
        // Cleared before the lines are tried, so they get one chance in a wave, even if Start
        // refuses.
        m_change_emy_blt_focus_line = false;
        ShowChangeFocusLines();
    }

    private void ShowChangeFocusLines()
    {
        const float duration = 10f;
        const float growTime = 5f;
        SysFocusLinesController lines = SysGraphicsController.FocusLines0;
        if (!lines.Start(duration, SysFocusLinesController.LayerType.kWorld, isLock: false)) return;
        Color4f color = m_change_emy_blt_owner?.SpreadColor ?? Color4f.White;
        lines.Set(
            50, m_change_emy_blt_center, 30f, -1f, 60, new Color4f(color, 0.7f), new Color4f(color, 0.1f),
            VcgBlendMode.kNormal);
        // Radius and number of lines change side by side over 5, and the end action waits for
        // both.
        lines.RunAction(VclAction.Sequence(
            VclAction.Group(
                VclAction.ActionToFloat(lines.VarRadiusIn, 500f, growTime), VclAction.ActionToInt(lines.VarNum, 8, growTime)),
            lines.GetEndAction()));
    }
}
