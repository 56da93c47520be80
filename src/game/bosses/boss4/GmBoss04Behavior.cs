using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Game.GmBoss04PartsType;

namespace Quorvane.Game;

/// <summary>
/// What all grades of the land fortress share, in its first form and in its remix. By itself it is a grade without an
/// attack, which ends at once: so a core with a life too many can't stay for ever.
/// </summary>
public class GmBoss04Behavior(StgObject obj) : GmBossBehavior(obj)
{
    protected const int kEndless = BulletEmitterBLA.kEndless;
    protected const int kBallNum = 5;

    /// <summary>Ball by ball the points of a star, each turned to the next.</summary>
    protected static readonly Vector2[] kBallPos =
        [new(30f, 138f), new(290f, 138f), new(80f, 290f), new(160f, 45f), new(240f, 290f)];

    protected static readonly float[] kBallDegree = [90f, 234f, 18f, 162f, 306f];

    private const float kBallScale = 0.75f;
    private const float kBallFlight = 120f;
    private const int kBodyTumble = 3;
    private const int kMostTumble = 48;
    private const int kBackTurn = 499;
    private const float kBackRate = 0.25f;

    private static readonly int kBackL_From = VclMath.Deg2Ang(0f);
    private static readonly int kBackL_To = VclMath.Deg2Ang(190f);
    private static readonly int kBackR_From = VclMath.Deg2Ang(170f);
    private static readonly int kBackR_To = VclMath.Deg2Ang(360f);

    private static readonly Color4f kColor = new(1f, 0f, 0f, 1f);
    private static readonly Color4f kSpreadColor = new(0.762f, 0.154f, 0f, 1f);

    protected static float CenterX => StgEnvironment.WorldCenterX;

    protected Fortress Fort => (Fortress)m_boss;

    /// <summary>A part wakes: it glows red, and it can be hit.</summary>
    public override void ActivateParts(int parts_index, bool is_harmless, bool is_reset_score_rank_frame)
    {
        base.ActivateParts(parts_index, is_harmless, is_reset_score_rank_frame);
        if (m_boss.GetParts(parts_index) is not { } parts) return;
        parts.Color = kColor;
        parts.SubColor = Fort.AwakeSubColor;
        parts.SpreadColor = kSpreadColor;
        parts.BackGlowAlpha = 1f;
        parts.DrawingPriority = Fort.Seats[parts_index].Priority;
    }

    protected override void SetupAppear()
    {
        base.SetupAppear();
        Stop(m_boss);
        m_boss.Color = GmBoss.kBodyColor;
        m_boss.SubColor = GmEmySpecDef.kGmEmySubColor;
    }

    protected override bool UpdateNormal(float elapsed)
    {
        m_boss.Suicide();
        return false;
    }

    /// <summary>Nothing outlives the core.</summary>
    protected override void SetupDead()
    {
        SendAwayAll();
        StgKit.DestroyEnemyAll(isSuicide: true);
        base.SetupDead();
    }

    protected override bool UpdateDead(float elapsed)
    {
        TurnAllShotsIntoItems(withFlash: false);
        return base.UpdateDead(elapsed);
    }

    // What its grades are made of

    /// <summary>All colours turn into their opposites.</summary>
    protected static void Flash(GmEnemy core)
    {
        GmDemo.Instance.BeginReverseBlend(core.GetGlobalPos2f());
        Announce(core);
    }

    /// <summary>Only its parts fight.</summary>
    protected void HideCore()
    {
        m_boss.IsHarmless = true;
        m_boss.IsInvincible = true;
    }

    protected void Activate(GmBoss04PartsType first, GmBoss04PartsType last, bool isHarmless = true)
    {
        for (GmBoss04PartsType parts = first; parts <= last; parts++)
            ActivateParts((int)parts, isHarmless, is_reset_score_rank_frame: true);
    }

    protected void Suicide(GmBoss04PartsType parts) => Fort.GetParts(parts)?.Suicide();

    /// <summary>All whose turn it was burn out with the grade.</summary>
    protected void BurnOutAwakeParts()
    {
        for (int slot = 0; slot < m_boss.GetPartsCount(); slot++)
        {
            if (m_boss.GetParts(slot) is { IsInvincible: false } parts) BurnOut(parts);
        }
    }

    protected static void BurnOut(GmEnemy? parts)
    {
        if (parts is null or { IsDead: true } or { IsRemoving: true }) return;
        SendAway(parts);
        parts.SubColor = parts.DamageColor;
    }

    protected void SendAwayAll()
    {
        for (int slot = 0; slot < m_boss.GetPartsCount(); slot++)
        {
            if (m_boss.GetParts(slot) is { } parts) SendAway(parts);
        }
    }

    /// <summary>Its barrel fires.</summary>
    protected Timeline Fire(Timeline timeline, GmBoss04PartsType gun, GmBlaType script, int repeat = 1) =>
        Fort.GetParts(gun) is { } parts ? timeline.FireFrom(parts, script, repeat, Fort.GetMuzzle((int)gun)) : timeline;

    protected Timeline FirePair(Timeline timeline, GmBoss04PartsType left, GmBlaType script, int repeat = 1) =>
        Fire(Fire(timeline, left, script, repeat), left + 1, script, repeat);

    /// <summary>The small guns to both sides of the bow, pair by pair.</summary>
    protected Timeline FireSmallBatteries(Timeline timeline, GmBlaType script, float wait, int repeat = 1)
    {
        for (int pair = 0; pair < 3; pair++)
        {
            timeline = Fire(timeline, kBatterySmallL0 + pair, script, repeat);
            timeline = Fire(timeline, kBatterySmallR0 + pair, script, repeat);
            if (wait > 0f) timeline = timeline.Wait(wait);
        }
        return timeline;
    }

    /// <summary>A gun answers the loss of another.</summary>
    protected void Answer(GmBoss04PartsType gun, GmBlaType script) =>
        Fort.GetParts(gun)!.RunBltEmitterBLA(script, kEndless, Fort.GetMuzzle((int)gun));

    /// <summary>Whether it still fights, and so aims by itself.</summary>
    protected bool IsFighting(GmBoss04PartsType gun) =>
        Fort.GetParts(gun) is { IsDead: false, Behavior.State: StgObjBehaviorStateType.kNormal };

    protected void AimAtPlayer(GmBoss04PartsType type, int turn, float elapsed)
    {
        if (!IsFighting(type)) return;
        GmEnemy gun = Fort.GetParts(type)!;
        gun.Rotation = GmEmyBehaviorFunctions.RotateToPlayer(gun, elapsed, turn);
    }

    /// <summary>Each of the two guns at the stern guards its own side.</summary>
    protected void AimBackBatteries(float elapsed)
    {
        AimBackBattery(kBatteryBackL, kBackL_From, kBackL_To, elapsed);
        AimBackBattery(kBatteryBackR, kBackR_From, kBackR_To, elapsed);
    }

    /// <summary>The hull falls apart: the body sinks, everything else tumbles off.</summary>
    protected void ScatterHull(GmEnemy core)
    {
        for (int slot = 0; slot < Fort.Seats.Length; slot++)
        {
            if (m_boss.GetParts(slot) is not { IsRemoving: false } parts) continue;
            if (!parts.HasAttr(StgObject.Attribute.kParentSyncMove)) continue;
            EnemyWords.LeaveCarrier(parts);
            bool isBody = slot == (int)kBody;
            parts.RotationVel = isBody ? kBodyTumble : GmRandom.RandiBound(-kMostTumble, kMostTumble);
            parts.Acc = isBody ? new Vector2(0f, 0.002f) : new Vector2(0.002f, 0.003f);
        }
    }

    /// <summary>A ball leaves the core for its point of the star.</summary>
    protected GmEnemy ReleaseBall(int slot, int ball, GmEnemyType kind)
    {
        GmEnemy released = RevivalBall(slot, kind, kBallPos[ball], kBallFlight, kBallScale);
        released.SpreadColor = GmBoss.kBodyColor;
        return released;
    }

    /// <summary>It stops spinning and points to the next.</summary>
    protected void PointBall(int slot, int ball)
    {
        if (m_boss.GetParts(slot) is not { IsDead: false } pointed) return;
        pointed.Rotation = VclMath.Deg2Ang(kBallDegree[ball]);
        pointed.RotationVel = 0;
    }

    private void AimBackBattery(GmBoss04PartsType type, int from, int to, float elapsed)
    {
        if (!IsFighting(type)) return;
        GmEnemy gun = Fort.GetParts(type)!;
        int target = GmEmyBehaviorFunctions.RotateToPlayerWithinRange(gun, from, to, elapsed, kBackTurn);
        gun.Rotation = (int)GeUtility.InterpolationRateInFrameFloat(gun.Rotation, target, kBackRate, elapsed);
    }
}
