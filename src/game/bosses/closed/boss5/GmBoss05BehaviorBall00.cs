/*
 * Ends a ball on the spot: SetupDead shows two circles where it died, and EnemyWords.Burst then
 * decides, both for a dead ball and for one that disappears, when that state is over.
 */
using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A ball that bursts where it is, so that its place is soon free for another.</summary>
public sealed class GmBoss05BehaviorBall00 : GmBossBallBehavior
{
    public GmBoss05BehaviorBall00(StgObject obj) : base(obj) => IsDrawHexMaskOnVanishBullet = false;

    protected override void SetupDead()
    {
        base.SetupDead();
        Vector2 pos = m_enemy!.GetGlobalPos2f();
        GmWorld.Instance.CreateVfx(GmVfxType.kCircleReverseS, pos);
        GmWorld.Instance.CreateVfx(GmVfxType.kCircleCloseReverseS, pos);
        if (GmBoss05.IsChallenge) CmnSound.PlaySe(CmnSeType.kTone);
    }

    /// <summary>
    /// Empty, without a call to the base, so the base's preparations for a fall are left out.
    /// </summary>
    protected override void SetupFall()
    {
    }

    protected override bool UpdateDead(float elapsed) => EnemyWords.Burst(m_enemy!, elapsed);

    protected override bool UpdateDisappear(float elapsed) => EnemyWords.Burst(m_enemy!, elapsed);
}
