/*
 * Runs the battle against the great gun, kBatteryTop, while body and core are harmless and
 * invincible. SetupNormal builds the whole course as one Timeline, from the rise to the last place
 * above. Taking damage and doing harm are switched apart: ComeIn clears IsInvincible, BecomeSolid
 * clears IsHarmless, and Protect sets both before the gun leaves. The Timeline only asks for
 * solidity through m_is_hardening, and UpdateNormal grants it once the player's ship is clear. The
 * battle is over when the gun is dead, through the player or the time limit.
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
/// The great gun at the bow rises into the field from below, then from one of the lower corners, and at last it hangs from
/// above. Each time it throws a star ahead of it, and blocks fall.
/// </summary>
public sealed class GmBoss02ReBehavior_4(StgObject obj) : GmBoss02Behavior(obj)
{
    private const float kLifeTime = 2100f;
    private const int kAngle_BotLeft = 6134;
    private const int kAngle_BotRight = -6134;
    /// <summary>
    /// Together with kWayIn this makes the core stop 280 - 254 = 26 short of the corner.
    /// </summary>
    private const float kHidden = 280f; // from the corner to the core, out of sight
    private const float kWayIn = 254f;

    // Ahead of the gun's middle
    private const float kTip = 72f;
    private const float kStar = 310f;
    private const float kNearStar = 202f; // from above: well over the player's ship
    private const float kFarAway = 620f;

    /// <summary>
    /// They start above the field in two rows. None starts between x 110 and 210, and at speed 2
    /// the row at -100 comes 25 frames after the one at -50.
    /// </summary>
    private static readonly Vector2[] kBlocks =
    [
        new(30f, -50f), new(70f, -50f), new(110f, -50f), new(290f, -50f), new(250f, -50f), new(210f, -50f),
        new(50f, -100f), new(90f, -100f), new(270f, -100f), new(230f, -100f),
    ];

    private const float kGhostAlpha = 0.5f;

    /// <summary>
    /// Shapes of this gun's own, put in by SetupAppear. UpdateNormal writes the gun's rotation into
    /// both, so the collision data has to keep these very objects.
    /// </summary>
    private readonly GeCollisionRect m_unhitting_rect = new();
    private readonly GeCollisionRect m_hitting_rect = new();

    /// <summary>
    /// Set by Harden, cleared by BecomeSolid or Protect. Below normal it stays false, so the gun
    /// remains a harmless ghost for the whole battle.
    /// </summary>
    private bool m_is_hardening;

    private GmEnemy Top => Ship.GetParts(kBatteryTop)!;

    protected override void SetupAppear()
    {
        base.SetupAppear();
        Top.UnhittingCol = MakeTurning(Top.UnhittingCol!, m_unhitting_rect);
        Top.HittingCol = MakeTurning(Top.HittingCol!, m_hitting_rect);
        Ship.SetupForDefaultPartsAll();
        Body.Rotation = 0;
        m_boss.SetLocalPos2f(CenterX, Height + 300f);
        Timeline.Of(m_boss).MoveTo(CenterX, Height - 50f, 150f, kSmooth).Run();
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        Body.IsHarmless = Body.IsInvincible = true;
        m_boss.IsHarmless = m_boss.IsInvincible = true;
        ActivateParts((int)kBatteryTop, is_harmless: true, is_reset_score_rank_frame: true);
        ShowSolid(false);
        Announce(GeCameraEffectType.kRandomShakeM, 30f);
        bool isLeft = GmRandom.Randb(); // before all other chances of this grade, for replays
        Timeline fight = RiseFromBelow(Timeline.OfMany(m_boss).Wait(30f));
        HangFromAbove(ComeFromCorner(fight, isLeft)).Run();
    }

    protected override bool UpdateNormal(float elapsed)
    {
        Bob(elapsed, 0.25f, 300f);
        m_unhitting_rect.angle = m_hitting_rect.angle = Top.Rotation;
        if (IsBetweenMultipleTime(24))
        {
            DropDebris(GmEnemyType.kOB01);
            DropDebris(GmEnemyType.kOB00);
        }
        if (Top.IsDead) return true;
        if (m_is_hardening && !IsShipInside()) BecomeSolid();
        // Ends the battle by way of the IsDead check above, in a later update.
        if (m_state_time > kLifeTime) Top.Suicide();
        return false;
    }

    protected override void SetupDisappear()
    {
        base.SetupDisappear();
        LeaveWreckOf(Top, rise: 150f, calm: 60f, flare: 30f);
    }

    protected override bool UpdateDisappear(float elapsed)
    {
        const float burnFrames = 270f;
        if (m_state_time < burnFrames) Rumble(elapsed, 240f);
        return base.UpdateDisappear(elapsed);
    }

    private Timeline RiseFromBelow(Timeline fight)
    {
        fight = Harden(ThrowStar(fight, kStar)).Wait(60f);
        // Protect comes before the move out, so the gun is a harmless ghost again while it leaves.
        return Burst(fight, kBoss02Re_04_02_0, kBoss02Re_04_01_0, kStar)
            .Wait(270f).Do(_ => Protect())
            .MoveBy(0f, 350f, 90f, VclActionTimingMode.kEaseIn);
    }

    private Timeline ComeFromCorner(Timeline fight, bool isLeft)
    {
        int angle = isLeft ? kAngle_BotLeft : kAngle_BotRight;
        Vector2 ahead = StgObject.RotationToVec(angle, 1f);
        // Counts back from the corner along the gun's heading, so the same lines serve both sides.
        // The shown place lies 254 further on that line, and the way out leads back to the hidden
        // one.
        Vector2 hidden = new Vector2(isLeft ? 0f : 320f, 480f) - kHidden * ahead;
        Vector2 shown = hidden + kWayIn * ahead;
        fight = ComeIn(fight.Wait(30f), hidden, angle, shown, kStar);
        return Burst(fight, isLeft ? kBoss02Re_04_02_1 : kBoss02Re_04_02_2, kBoss02Re_04_01_0, kStar)
            .Wait(270f).Do(_ => Protect())
            .MoveTo(hidden.X, hidden.Y, 90f, VclActionTimingMode.kEaseIn);
    }

    /// <summary>
    /// There is no Protect at the end: the gun stays in this last place until it is dead or
    /// kLifeTime runs out.
    /// </summary>
    private Timeline HangFromAbove(Timeline fight)
    {
        fight = ComeIn(fight.Wait(30f), new Vector2(160f, -250f), VclMath.kAngle180, new Vector2(160f, -70f), kNearStar);
        fight = Burst(fight, kBoss02Re_04_02_3, kBoss02Re_04_01_1, kNearStar).Wait(240f);
        fight = ThrowStar(fight, kNearStar).Wait(120f);
        return Burst(fight, kBoss02Re_04_02_3, kBoss02Re_04_01_1, kNearStar);
    }

    private Timeline ComeIn(Timeline fight, Vector2 from, int angle, Vector2 to, float star)
    {
        Timeline charge = ThrowStar(Timeline.Of(m_boss).Wait(60f), star);
        fight = fight
            .Do(core =>
            {
                core.SetLocalPos2f(from);
                Body.Rotation = angle;
                CmnSound.PlaySe(CmnSeType.kEnemyAppear2);
                Shake(GeCameraEffectType.kRandomShakeM, 30f);
            })
            .MoveTo(to.X, to.Y, 120f, VclActionTimingMode.kEaseOut).Meanwhile.Then(charge)
            .Do(_ => Top.IsInvincible = false);
        return Harden(fight);
    }

    /// <summary>It can be hit at once, but stays a ghost until who stood over it as it came has left. Beginners may stay.</summary>
    private Timeline Harden(Timeline fight) =>
        fight.Wait(60f).DoIf(Difficulty >= ApDifficulty.kNormal, _ => m_is_hardening = true);

    private void BecomeSolid()
    {
        m_is_hardening = false;
        Top.IsHarmless = false;
        ShowSolid(true);
    }

    private bool IsShipInside()
    {
        const float halfWidth = 45f;
        const float halfLength = 100f;
        Vector2 way = StgKit.CalcToPlayerVector(Top.GetGlobalPos2f());
        Vector2 ahead = Top.GetDir();
        // This is the distance across the gun, and the dot product is the one along it. For a gun
        // that points up, (0, -1), a ship 30 to the right and 80 above gives -30 and 80, so it is
        // inside; 50 to the right is outside.
        float aside = way.X * ahead.Y - way.Y * ahead.X;
        return MathF.Abs(aside) < halfWidth && MathF.Abs(Vector2.Dot(way, ahead)) < halfLength;
    }

    private void ShowSolid(bool isSolid) => Top.Alpha = Top.SubAlpha = isSolid ? 1f : kGhostAlpha;

    /// <summary>The script asks how far.</summary>
    private Timeline ThrowStar(Timeline fight, float star)
    {
        GmActionEmyBLA fire = GmAction.EmyBLA(Top, kBoss02Re_04_00, repeat: 1, appearance: -1, new Vector2(0f, -kTip));
        // The star starts at the tip, so its way is counted from there: 310 - 72 = 238, or 202 -
        // 72 = 130 from above.
        fire.EmitterBLA.Engine!.SetVariable(0, star - kTip);
        return fight.Then(fire);
    }

    /// <summary>Rain from behind the star, then the star itself, and blocks.</summary>
    private Timeline Burst(Timeline fight, GmBlaType rain, GmBlaType burst, float star)
    {
        fight = Fire(fight, rain, kFarAway).Wait(30f).Do(static _ => DropBlocks());
        return Fire(Fire(fight, burst, star), kBoss02Re_04_03, star);
    }

    private Timeline Fire(Timeline timeline, GmBlaType script, float ahead) =>
        timeline.FireFrom(Top, script, muzzle: new Vector2(0f, -ahead));

    private void Protect()
    {
        // Without this a gun still waiting for the ship to move could turn solid while it leaves.
        m_is_hardening = false;
        Top.IsHarmless = Top.IsInvincible = true;
        ShowSolid(false);
    }

    private static void DropBlocks()
    {
        const float down = 180f;
        const float speed = 2f;
        foreach (Vector2 pos in kBlocks) EnemyWords.Spawn(GmEnemyType.kOM01, pos, new GmEnemyCreateSpecWork(down, speed));
    }

    /// <summary>The gun lies across the field, so its shape has to turn with it. All others of its kind keep theirs.</summary>
    private static GeCollisionData MakeTurning(GeCollisionData shape, GeCollisionRect turning)
    {
        // Needs a shape that has a rect. Only the size is taken over; the angle is left to
        // UpdateNormal.
        turning.size = shape.rect!.size;
        return new GeCollisionData(GeCollisionType.kRect, shape.offset, turning);
    }
}
