/*
 * Turns enemy shots into items in a growing circle. Start marks the shots as waiting and sets the
 * centre and clock; Update, called with the elapsed time, first lets them wait, then widens the
 * circle and changes the waiting shots it reaches through GmShotRemover. The hex mask and focus
 * lines are shown only for waves started with kDrawHexMask. The owner is held by a strong
 * reference until End, at the close of the wave, or TearDown gives it back.
 */
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>
/// When something big dies, its shots stop where they are, wait a moment, and become items in a wave that spreads from
/// it over the whole play-field.
/// </summary>
public sealed class GmShotWave(GmWorld world, GmShotRemover remover)
{
    private const float kSpreadTime = 20f;
    private const float kWaitTime = 10f;
    /// <summary>
    /// Counted from the start of the wave, waiting included: 21 is 11 into the spread, where the
    /// radius is (11 / 20)² * 668, about 202.
    /// </summary>
    private const float kFocusLinesTime = 21f;
    private const float kRadiusMax = 668f; // more than the diagonal of the play-field
    private const float kOwnerRadiusRate = 0.35f;
    private const float kSlowRate = 0.5f;
    private const float kSlowTime = 10f;

    private static readonly Vector2 kMainAreaCenter = new(160f, GmWorld.kMainAreaHeight / 2f);

    private bool m_is_updating;
    private bool m_is_focus_line_due;
    /// <summary>
    /// Also tells Start that a wave with hexes is running, since only End clears it.
    /// </summary>
    private bool m_is_draw_hex_mask;
    private Vector2 m_center;
    private float m_time;
    private StgObject? m_owner;

    /// <summary>Takes the shots of everybody, or only those of the owner, around whom the wave begins.</summary>
    public void Start(StgObject? owner, bool isAll, uint userData)
    {
        StgObject? shotsOf = isAll ? null : owner;
        // Beams aren't made to wait, so a wave never changes them.
        LetWait(world.EnemyBullets, shotsOf);
        LetWait(world.EnemyLasers, shotsOf);
        LetWait(world.EnemyCurvedLasers, shotsOf);
        AddScreenShotGauge();

        world.HexMask.Color = GmVfx.kGlassInversion;
        world.HexMask.IsFill = false; // filled, it would cover the burst
        if ((userData & (uint)GmWorldChangeEnemyBulletIntoItemUserData.kDrawHexMask) != 0)
        {
            m_is_draw_hex_mask = true;
            world.HexMask.Reset();
            world.Speed.SetTimeRate(kSlowRate, kSlowTime, player: true);
        }
        else if (m_is_draw_hex_mask)
        {
            // Centre, clock and owner of the running wave stay as they are. A start with
            // kDrawHexMask doesn't come here; it begins the wave anew.
            return; // the shots join the wave that runs
        }

        m_is_updating = true;
        m_is_focus_line_due = true;
        // Copied once: the wave stays in this place even if the owner moves on.
        m_center = owner?.GetGlobalPos2f() ?? kMainAreaCenter;
        // A wave for one owner skips the wait and starts within the spread: (20 - 10) / 20 = 0.5,
        // squared 0.25, so its radius is at least 0.25 * 668 = 167 from the first update.
        m_time = isAll ? 0f : kSpreadTime;
        StgObject.AssignStrongReference(ref m_owner, owner);
    }

    public void Update(float elapsed)
    {
        if (!m_is_updating) return;
        StgObject? owner = m_owner;
        // Used for the hexes only, so that they cover at least the owner's body. Shots are reached
        // by the plain radius.
        float ownerRadius = owner == null ? 0f : owner.Size.X * kOwnerRadiusRate * owner.ScaleOrigin.X;
        m_time += elapsed;
        if (m_time < kWaitTime)
        {
            if (m_is_draw_hex_mask) ShowWaitingHexes(ownerRadius);
            return;
        }

        double time = Math.Clamp(m_time - kWaitTime, 0f, kSpreadTime) / kSpreadTime;
        // Squaring makes the circle grow slowly at first and faster towards the end.
        double progress = time * time;
        float radius = (float)(progress * kRadiusMax);
        if (m_is_draw_hex_mask) SpreadHexes(MathF.Max(ownerRadius, radius));

        // The clamp above makes this exactly 1 once m_time reaches 30. The last step takes all
        // waiting shots, however far away, so none is left waiting.
        bool isLast = progress >= 1;
        int num = ChangeWaitingBullets(radius, isLast) +
            ChangeWaitingLasers(world.EnemyLasers, radius, isLast) +
            ChangeWaitingLasers(world.EnemyCurvedLasers, radius, isLast);
        GmStats.Instance.NotifyBulletCancel(num, GmStatsBulletCancelType.kOthers);
        if (isLast) End();
    }

    /// <summary>
    /// Gives back only the reference to the owner; the flags and the hex mask aren't touched.
    /// </summary>
    public void TearDown() => StgObject.AssignStrongReference(ref m_owner, null);

    private static void LetWait<T>(VclBuffer<T> shots, StgObject? owner) where T : BulletObjectBase
    {
        for (int i = 0; i < shots.Count; i++)
        {
            T shot = shots[i];
            if (owner != null && shot.Owner != owner) continue;
            // Dead shots and those marked IsNotVanish or kSuicide never wait, so the wave passes
            // them by.
            if (shot.IsAlive && !shot.IsNotVanish && !shot.HasAttr(StgObject.Attribute.kSuicide)) shot.ToWaitChangeItem();
        }
    }

    /// <summary>The more there is on the screen, the more it deserves a picture.</summary>
    private void AddScreenShotGauge()
    {
        const int crowd = 100;
        // Items count a quarter, enemies and lasers double. 60 bullets, 40 items, 5 enemies and 2
        // lasers make 60 + 10 + 10 + 4 = 84, so most is 4.2 and least stays 0.
        int num = world.EnemyBullets.Count + (int)(world.Items.Count * 0.25f) + 2 * world.Enemies.Count +
            2 * (world.EnemyLasers.Count + world.EnemyCurvedLasers.Count);
        if (world.Speed.IsJamSlow()) num = (int)(num * 1.5f);
        float least = 0f;
        float most = num / (float)crowd * 5f;
        float delayMax = 12.5f;
        if (num >= crowd)
        {
            // Above the crowd limit the range moves with the number and stops growing at 400. 250
            // gives 150 / 300 = 0.5, so most is 5.5 and least 1.375.
            most = VclMath.Lerp(1f, 10f, VclMath.Clamp((num - crowd) / 300f, 0f, 1f));
            least = most * 0.25f;
            delayMax = 20f;
        }
        float gauge = VclRandom.RandfBound(least, most);
        GmMain.Instance.AddScreenShotGauge(gauge, VclRandom.RandfBound(0f, delayMax));
    }

    private void End()
    {
        StgObject.AssignStrongReference(ref m_owner, null);
        // Must be cleared, or the next Start without kDrawHexMask would return early and its shots
        // would wait with no wave to change them.
        m_is_draw_hex_mask = false;
        m_is_updating = false;
        world.HexMask.End();
    }

    private int ChangeWaitingBullets(float radius, bool isLast)
    {
        int num = 0;
        VclBuffer<GmEmyBlt> bullets = world.EnemyBullets;
        for (int i = 0; i < bullets.Count; i++)
        {
            GmEmyBlt bullet = bullets[i];
            if (!IsReached(bullet, radius, isLast)) continue;
            bullet.Vanish();
            // The item lies where the bullet stopped, without the lead that bombs and blades give,
            // and is always collected automatically.
            remover.LeaveItem(bullet.GetGlobalPos2f(), isAutoCollect: true);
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
            GmShotRemover.ChangeLaserIntoItems(lasers[i], isAutoCollect: true);
            num++;
        }
        return num;
    }

    /// <summary>
    /// The owner isn't asked: shots left waiting by an earlier Start are taken too, whoever fired
    /// them.
    /// </summary>
    private bool IsReached(BulletObjectBase shot, float radius, bool isLast) =>
        shot.WaitChangeItem && (isLast || shot.IsHitCircle(m_center, radius));

    private void ShowWaitingHexes(float radius)
    {
        world.HexMask.SetDrawRangeCircle(m_center, radius);
        // Runs in every update of the wait, so the time to stay is set afresh each time, and the
        // pause holds until SpreadHexes lifts it.
        world.HexMask.SetHexStateToStay(kWaitTime);
        world.HexMask.Pause = true;
    }

    private void SpreadHexes(float radius)
    {
        world.HexMask.SetDrawRangeCircle(m_center, radius);
        world.HexMask.Pause = false;
        if (!m_is_focus_line_due || m_time < kFocusLinesTime) return;
        // Cleared before the lines are tried: if the controller refuses to start them, this wave
        // doesn't ask again.
        m_is_focus_line_due = false;
        ShowFocusLines();
    }

    private void ShowFocusLines()
    {
        const float duration = 10f;
        const float growTime = 5f;
        SysFocusLinesController lines = SysGraphicsController.FocusLines0;
        if (!lines.Start(duration, SysFocusLinesController.LayerType.kWorld, isLock: false)) return;
        // The strong reference still holds the owner here, because Update calls End only after the
        // hexes. A wave without an owner gets white lines.
        Color4f color = m_owner?.SpreadColor ?? Color4f.White;
        lines.Set(
            50, m_center, 30f, -1f, 60, new Color4f(color, 0.7f), new Color4f(color, 0.1f),
            VcgBlendMode.kNormal);
        // The radius and the number of lines change side by side over 5; only when both are done
        // does the end action run.
        lines.RunAction(VclAction.Sequence(
            VclAction.Group(
                VclAction.ActionToFloat(lines.VarRadiusIn, 500f, growTime), VclAction.ActionToInt(lines.VarNum, 8, growTime)),
            lines.GetEndAction()));
    }
}
