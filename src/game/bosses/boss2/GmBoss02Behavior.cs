using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// What all grades of the battleship share, in its first form and in its remix. By itself it is a grade without an attack,
/// which ends at once: so a core with a life too many can't stay for ever.
/// </summary>
public class GmBoss02Behavior(StgObject obj) : GmBossBehavior(obj)
{
    protected const int kEndless = BulletEmitterBLA.kEndless;

    private static readonly Color4f kColor = new(1f, 1f, 0f, 1f);
    private static readonly Color4f kSpreadColor = new(0.762f, 0.154f, 0f, 1f);

    protected static float CenterX => StgEnvironment.WorldCenterX;

    protected static float CenterY => StgEnvironment.WorldCenterY;

    protected static float Width => StgEnvironment.WorldSizeW;

    protected static float Height => StgEnvironment.WorldSizeH;

    protected Battleship Ship => (Battleship)m_boss;

    protected GmEnemy Body => Ship.Body;

    /// <summary>A part wakes: it shines, and it can be hit.</summary>
    public override void ActivateParts(int parts_index, bool is_harmless, bool is_reset_score_rank_frame)
    {
        base.ActivateParts(parts_index, is_harmless, is_reset_score_rank_frame);
        if (m_boss.GetParts(parts_index) is not { } parts) return;
        parts.Color = kColor;
        parts.SubColor = Color4f.White;
        parts.SpreadColor = kSpreadColor;
        parts.BackGlowAlpha = 1f;
        GmEmyDrawingPriority priority = parts.GetEnemySpec().m_drawing_priority;
        parts.DrawingPriority = priority == GmEmyDrawingPriority.kMiddle ? GmEmyDrawingPriority.kHigh : priority;
    }

    protected override void SetupAppear()
    {
        base.SetupAppear();
        Stop(m_boss);
        m_boss.Color = GmBoss.kBodyColor;
        m_boss.SubColor = Color4f.White;
    }

    protected override bool UpdateAppear(float elapsed)
    {
        ScaleDots();
        return base.UpdateAppear(elapsed);
    }

    protected override bool UpdateNormal(float elapsed)
    {
        m_boss.Suicide();
        return false;
    }

    // What its grades are made of

    /// <summary>The hull hurts who touches it, and nothing hurts the hull.</summary>
    protected void ArmBody()
    {
        Body.IsHarmless = false;
        Body.IsInvincible = true;
        m_boss.IsHarmless = true;
        m_boss.IsInvincible = true;
    }

    protected void ActivateParts(GmBoss02PartsType first, GmBoss02PartsType last)
    {
        for (GmBoss02PartsType parts = first; parts <= last; parts++)
            ActivateParts((int)parts, is_harmless: false, is_reset_score_rank_frame: true);
    }

    protected void SuicideParts(GmBoss02PartsType first, GmBoss02PartsType last)
    {
        for (GmBoss02PartsType parts = first; parts <= last; parts++) Ship.GetParts(parts)!.Suicide();
    }

    protected void SendAway(GmBoss02PartsType type)
    {
        if (Ship.GetParts(type) is { } parts) SendAway(parts);
    }

    protected void SendAwayAll()
    {
        for (GmBoss02PartsType parts = 0; parts < GmBoss02PartsType.kNum; parts++) SendAway(parts);
    }

    /// <summary>All that could still be hit bursts.</summary>
    protected void BreakOffBatteries()
    {
        for (GmBoss02PartsType type = 0; type < GmBoss02PartsType.kNum; type++)
        {
            if (Ship.GetParts(type) is not { IsInvincible: false, IsDead: false, IsRemoving: false } parts) continue;
            SendAway(type);
            parts.SubColor = parts.DamageColor;
        }
    }

    /// <summary>The core goes on without its ship.</summary>
    protected void LeaveShip(float frames)
    {
        Ship.SetFree();
        Timeline.Of(m_boss)
            .MoveTo(CenterX, CenterY - 100f, frames, kSmooth)
            .Meanwhile.Then(Timeline.Of(m_boss).Wait(120f).Do(static core => core.CreateBombItem()))
            .Run();
    }

    /// <summary>The last part is lost: the core climbs away from the wreck, is calm for a moment, and flares up.</summary>
    protected void LeaveWreckOf(GmEnemy parts, float rise, float calm, float flare)
    {
        Body.Suicide();
        Ship.SetFree();
        Timeline.Of(m_boss)
            .MoveTo(CenterX, CenterY - 100f, rise, kSmooth)
            .Do(core => core.CreateBombItem(parts.GetGlobalPos2f()))
            .Wait(calm)
            .Do(Flare)
            .Wait(flare)
            .Run();
    }

    /// <summary>Wreckage falls in from above, twice as fast as usual.</summary>
    protected static void DropDebris(GmEnemyType type)
    {
        GmEnemy debris = EnemyWords.Spawn(type, DrawPlaceAbove());
        debris.Vel *= new Vector2(1f, 2f);
    }

    protected static Vector2 DrawPlaceAbove() => new(GmRandom.RandfBound(0f, Width), -50f);

    /// <summary>The dots of the whole ship are as large as their bodies, which timelines scale.</summary>
    protected void ScaleDots()
    {
        GmEmyBehaviorFunctions.ScalePolySprite(m_boss, m_boss.Scale.X);
        for (int i = 0; i < m_boss.GetPartsCount(); i++)
        {
            if (m_boss.GetParts(i) is { IsRemoving: false } parts)
                GmEmyBehaviorFunctions.ScalePolySprite(parts, parts.Scale.X);
        }
    }

    protected VclAction TurnBody(int angle, float frames, VclActionTimingMode timing = kSmooth)
    {
        VclAction turn = Body.ActionRotateTo(angle, frames);
        turn.TimingMode = timing;
        return turn;
    }

    protected static VclAction Scale(GmEnemy enemy, float scale, float frames)
    {
        VclAction grow = enemy.ActionScaleToXY(scale, frames);
        grow.TimingMode = kSmooth;
        return grow;
    }

    /// <summary>The ship swings to the side on which its bow is, shoots off along it, and falls back out of sight.</summary>
    protected void SwingAway()
    {
        bool isRight = Body.Rotation <= VclMath.kAngle180;
        Timeline.Of(m_boss)
            .Do(Shudder)
            .MoveBy(isRight ? -150f : 150f, 150f, 240f, kSmooth)
            .Meanwhile.Then(Timeline.Of(m_boss).Wait(3f).Then(TurnBody(isRight ? 14336 : 51200, 237f)))
            .Meanwhile.Then(Timeline.Of(m_boss).Wait(156f).Do(Charge))
            .Do(core => LungeAlong(core, 10f, new Vector2(0.12f, 0.1f)))
            .Wait(30f)
            .Do(static core => core.Acc = new Vector2(core.Acc.X, 0.1f))
            .Then(TurnBody(isRight ? 22528 : 43008, 30f))
            .Run();
    }

    /// <summary>Every frame of that: it burns, and at last it blazes up.</summary>
    protected void BurnAway(float elapsed)
    {
        const float burnFrames = 270f;
        if (m_state_time >= burnFrames) return;
        Rumble(elapsed, 180f);
        if (m_state_time >= burnFrames - 30f) Blaze();
    }

    protected void Blaze()
    {
        if (ApMain.Instance.GraphicsQuality < ApGraphicsQuality.kHigh || !IsBetweenMultipleTime(3)) return;
        GmParticleHelper.CreateGlow(m_boss.GetGlobalPos2f(), Color4f.Red, size: 400f, life: 30f, alpha: 0.5f);
    }

    /// <summary>A ring that bends and inverts what it runs over.</summary>
    protected static void OpenRing(GmEnemy enemy, float frames, (float From, float To) outer, (float From, float To) inner) =>
        GmVfxHelper.CreateCircleReverseAndDistortion(
            enemy.GetGlobalPos2f(), frames, outer.From, outer.To, inner.From, inner.To, 0, withHexMask: false, isPrior: false);

    /// <summary>Off where the bow points.</summary>
    protected void LungeAlong(GmEnemy core, float speed, Vector2 acc)
    {
        Ring(core);
        CmnSound.PlaySe(CmnSeType.kEnemyChargeEnd);
        Vector2 ahead = Body.GetDir();
        core.SetVelAndAcc(speed * ahead, acc * ahead);
    }

    private static void Flare(GmEnemy core)
    {
        Ring(core);
        Shake(GeCameraEffectType.kRandomShakeL, 60f);
        CmnSound.PlaySe(CmnSeType.kEnemyChargeEnd);
    }

    private static void Shudder(GmEnemy core)
    {
        Ring(core);
        Shake(GeCameraEffectType.kRandomShakeL, 150f);
    }

    private static void Charge(GmEnemy core)
    {
        Ring(core);
        Shake(GeCameraEffectType.kRandomShakeL, 60f);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2);
        core.CreateBombItem();
    }
}
