/*
 * Runs one stage of a boss fight in phases. SetupAppear raises the boss into the field,
 * SetupNormal builds one long timeline, and UpdateNormal drops wreckage beside it on each update
 * and reports when the gun is dead. Charge, DashThreeTimes and HangAndFire each take a timeline
 * and return it longer, so one unbroken chain carries the whole fight. Timeline and update share
 * isCreateOB, which starts the late drops, and the flags of Top, which say when it can be hit.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;
using static Quorvane.Game.GmBoss02PartsType;

namespace Quorvane.Game;

/// <summary>
/// Only the bow is left, with its long gun. It rises from below and charges, dashes through the field three times, and at
/// last hangs head down from the upper edge, while wreckage falls.
/// </summary>
public sealed class GmBoss02Behavior_3(StgObject obj) : GmBoss02Behavior(obj)
{
    private const float kLifeTime = 4200f;
    /// <summary>
    /// The waits alone start the vanish at 30 + 60 + 300 = 390, and its longest branch takes 60 +
    /// 60 = 120 more, so the early drops stop shortly after the boss has gone.
    /// </summary>
    private const float kEarlyFallFrames = 540f;

    private static readonly Color4f kSubColor = new(1f, 1f, 0.5f, 0.95f);

    /// <summary>
    /// Where the next kOA02 falls from. DropEarly moves X along and wraps it, while Y stays 200
    /// above the field.
    /// </summary>
    private Vector2 m_oa_pos;

    /// <summary>Wreckage falls without end once the dashes are over.</summary>
    public bool isCreateOB { get; private set; }

    private static bool IsHardOrHarder => Difficulty >= ApDifficulty.kHard;

    /// <summary>
    /// The null-forgiving mark means that the code counts on this part being there in every phase
    /// that reads it.
    /// </summary>
    private GmEnemy Top => Ship.GetParts(kBatteryTop)!;

    protected override void SetupAppear()
    {
        base.SetupAppear();
        m_oa_pos = new Vector2(CenterX, -200f);
        Ship.SetupForDefaultPartsAll();
        Body.Rotation = 0;
        m_boss.SetLocalPos2f(CenterX, Height + 300f);
        Timeline.Of(m_boss).MoveTo(CenterX, Height - 100f, 200f, kSmooth).Run();
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        ArmBody();
        ActivateParts(kBatteryTop, kBatteryTop);
        Announce(GeCameraEffectType.kRandomShakeS, 10f);
        // Read from the inside out: the wait, the charge, the dashes, then the hanging. Run comes
        // last, when the chain is complete.
        HangAndFire(DashThreeTimes(Charge(Timeline.OfMany(m_boss).Wait(30f)))).Run();
    }

    protected override bool UpdateNormal(float elapsed)
    {
        ScaleDots();
        if (m_state_time < kEarlyFallFrames) DropEarly();
        if (isCreateOB) DropLate();
        Bob(elapsed, 0.25f, 300f);
        if (Top.IsDead) return true;
        // Running out of time kills the gun instead of returning true, so the end is seen by the
        // IsDead test of a later update and takes the same way as a kill by the player.
        if (m_state_time > kLifeTime) Top.Suicide();
        return false;
    }

    protected override void SetupDisappear()
    {
        base.SetupDisappear();
        LeaveWreckOf(Top, rise: 180f, calm: 90f, flare: 60f);
    }

    protected override bool UpdateDisappear(float elapsed)
    {
        Rumble(elapsed, 240f);
        return base.UpdateDisappear(elapsed);
    }

    /// <summary>It shrinks to a bright sign and is gone upward.</summary>
    private Timeline Charge(Timeline timeline)
    {
        const float farAway = 0.25f;
        // One target serves body and boss alike: with a body whose original scale is 1, both
        // shrink to 0.25.
        float scale = farAway * Body.ScaleOrigin.X;
        timeline = timeline
            .Wait(60f)
            .Fire(kBoss02_03_00)
            .Wait(300f)
            .Do(_ => Protect(true));
        Timeline vanish = Timeline.Of(m_boss)
            .Then(Timeline.Of(m_boss).Wait(60f).MoveTo(CenterX, -100f, 60f, VclActionTimingMode.kEaseIn))
            .Meanwhile.Then(Scale(Body, scale, 120f))
            .Meanwhile.Then(Scale(m_boss, scale, 120f));
        // This loop runs while SetupNormal builds the timeline, not when the vanish begins. The
        // parts to fade are therefore chosen early, and empty slots and parts already being
        // removed are passed over.
        for (int i = 0; i < m_boss.GetPartsCount(); i++)
        {
            if (m_boss.GetParts(i) is not { IsRemoving: false } parts) continue;
            vanish = vanish
                .Meanwhile.Then(parts.ActionAlphaTo(0f, 90f))
                .Meanwhile.Then(parts.ActionSubColorTo(kSubColor, 90f));
        }
        return timeline.Then(vanish).Wait(120f).Do(_ => WakeTop());
    }

    /// <summary>
    /// Every start and end lies outside the field, so the jump from one dash to the next happens
    /// out of view. The second starts at the side where the first left, at x = -200, and the third
    /// likewise at Width + 200.
    /// </summary>
    private Timeline DashThreeTimes(Timeline timeline)
    {
        timeline = Dash(timeline, new Vector2(Width + 100f, -200f), new Vector2(-200f, Height - 300f)).Wait(120f);
        timeline = Dash(timeline, new Vector2(-200f, 100f), new Vector2(Width + 200f, 100f)).Wait(90f);
        return Dash(timeline, new Vector2(Width + 200f, Height + 200f), new Vector2(50f, -200f)).Wait(120f);
    }

    /// <summary>The gun leads. Who stands aside can hit it; between two dashes nobody can.</summary>
    private Timeline Dash(Timeline timeline, Vector2 from, Vector2 to)
    {
        int heading = StgObject.DirToRotation(to - from);
        return timeline
            .Fire(kBoss02_03_01, IsHardOrHarder ? 10 : 4)
            .Do(core =>
            {
                core.SetLocalPos2f(from);
                Body.Rotation = heading;
                Body.Attr &= ~StgObject.Attribute.kNotDraw;
                Top.IsHarmless = true;
                Top.IsInvincible = false;
                CmnSound.PlaySe(CmnSeType.kEnemyChargeEnd);
            })
            .MoveTo(to.X, to.Y, 60f)
            .Do(_ =>
            {
                Top.IsHarmless = true;
                Top.IsInvincible = true;
                Body.Attr |= StgObject.Attribute.kNotDraw;
            });
    }

    private Timeline HangAndFire(Timeline timeline)
    {
        timeline = timeline
            .Do(TurnOver)
            .MoveTo(CenterX, -50f, 120f, kSmooth)
            .Do(_ => BeginLastStand())
            .Fire(kBoss02_03_02)
            .Wait(220f);
        // Only the shot depends on the difficulty. The waits stand outside the conditions, so the
        // later steps come at the same time for everyone.
        if (IsHardOrHarder) timeline = timeline.FireFrom(Top, kBoss02_03_03, muzzle: new Vector2(-150f, 0f));
        timeline = timeline.Wait(120f);
        if (IsHardOrHarder) timeline = timeline.FireFrom(Top, kBoss02_03_03, muzzle: new Vector2(150f, 0f));
        timeline = timeline
            .Wait(120f)
            .Fire(kBoss02_03_02)
            .Wait(240f)
            .FireFrom(Top, kBoss02_03_04, kEndless, new Vector2(0f, -50f))
            .Wait(60f);
        if (IsHardOrHarder) timeline = timeline.FireFrom(Top, kBoss02_03_05, kEndless);
        return timeline.Wait(120f).FireIf(IsHardOrHarder, kBoss02_03_02, kEndless);
    }

    /// <summary>
    /// Not symmetric: switching on covers gun and body, switching off frees the gun alone. The body
    /// stays invincible, which leaves the gun as the target.
    /// </summary>
    private void Protect(bool isOn)
    {
        Top.IsHarmless = Top.IsInvincible = isOn;
        if (isOn) Body.IsHarmless = Body.IsInvincible = true;
    }

    private void WakeTop()
    {
        Ship.SetupForDefaultPartsAll();
        // Undoes the shrinking of m_boss in Charge before the first dash shows it again.
        m_boss.Scale = m_boss.ScaleOrigin;
        ActivateParts((int)kBatteryTop, is_harmless: false, is_reset_score_rank_frame: false);
    }

    /// <summary>
    /// Takes the boss above the field and lifts the kNotDraw that the last dash left behind. The
    /// gun remains invincible on the way down, until BeginLastStand.
    /// </summary>
    private void TurnOver(GmEnemy core)
    {
        core.SetLocalPos2f(CenterX, -250f);
        Body.Attr &= ~StgObject.Attribute.kNotDraw;
        Body.Rotation = VclMath.kAngle180;
    }

    private void BeginLastStand()
    {
        Protect(false);
        isCreateOB = true;
    }

    /// <summary>The draws come in this order, also when nothing is made: replays repeat them.</summary>
    private void DropEarly()
    {
        const float laneHalf = 70f;
        if (IsBetweenMultipleTime(60))
        {
            float y = m_oa_pos.Y + GmRandom.RandfBound(-20f, 20f);
            // Below hard only a lane around the middle is used. Starting from CenterX, the offsets
            // 0 and 50 spawn one, and 100 is already outside the 70.
            if (IsHardOrHarder || MathF.Abs(m_oa_pos.X - CenterX) < laneHalf)
                EnemyWords.Spawn(GmEnemyType.kOA02, new Vector2(m_oa_pos.X, y));
            m_oa_pos.X += 50f;
            // Taking off Width instead of going back to zero keeps the remainder, so the next pass
            // is shifted unless Width is a multiple of 50.
            if (m_oa_pos.X > Width) m_oa_pos.X -= Width;
        }
        if (IsBetweenMultipleTime(4)) DropDebris(GmEnemyType.kOB00);
    }

    private void DropLate()
    {
        if (IsBetweenMultipleTime(8)) DropDebris(GmEnemyType.kOB00);
        // In 240 frames this makes four from hard on and two below it.
        if (IsBetweenMultipleTime(IsHardOrHarder ? 60 : 120)) EnemyWords.Spawn(GmEnemyType.kOA00, DrawPlaceAbove());
    }
}
