/*
 * Runs one player shot through three phases, each a Setup method followed by updates whose true
 * result ends the phase. The normal phase shrinks the shot from an enlarged start while its attack
 * ramps up, the disappearing phase fades it and leaves an explosion, and the dead phase ends in a
 * spark or a quick fade. SetShot has to come before the first normal update, which reads its
 * values. Subclasses replace single phases and share the kind, attack and bomb fields.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>An ordinary shot: it pops out, finds its full strength within a few frames, and dies with a spark.</summary>
public class GmPlyBltBehavior : BulletObjectNormalBehavior
{
    private const float kAttackChangeTime = 10f;
    private const float kFollowRate = 0.25f;
    private const float kPopTime = 8f;
    private const float kFadeTime = 5f;
    private const float kMissFadeTime = 4f;
    private const float kSparkTime = 2f;

    private static readonly Color4f kColor_setupDead = new(0f, 0.61f, 0.78f, 1f);

    /// <summary>
    /// While true, SetupNormal records the launch of a shot that has an owner. Passing false to
    /// IsFirstShot stops the recording but keeps the last answer; passing true clears it.
    /// </summary>
    private static bool s_is_first_shot = true;
    private static bool s_is_fired_first_shot;

    protected GmPlyBltType m_blt_type;
    protected float m_attack_src;
    protected float m_attack_dest;
    protected bool m_is_bomb;

    protected GmPlyBlt Shot => (GmPlyBlt)m_obj;

    /// <summary>Asks to be told of the next shot that leaves.</summary>
    public static void IsFirstShot(bool isFirst)
    {
        s_is_first_shot = isFirst;
        if (isFirst) s_is_fired_first_shot = false;
    }

    public static bool IsFiredFirstShot() => s_is_fired_first_shot;

    public void SetShot(GmPlyBltType type, float attackSrc, float attackDest, bool isBomb)
    {
        m_blt_type = type;
        m_attack_src = attackSrc;
        m_attack_dest = attackDest;
        m_is_bomb = isBomb;
    }

    /// <summary>
    /// Scales both ends so that the ramp keeps its proportions. Calls multiply: 2 and then 1.5 make
    /// 3.
    /// </summary>
    public void ScaleAttack(float rate)
    {
        m_attack_src *= rate;
        m_attack_dest *= rate;
    }

    protected override void SetupNormal()
    {
        if (s_is_first_shot && Shot.Owner != null) s_is_fired_first_shot = true;
        Vector2 scale = m_obj.Scale;
        // The goal is the present scale, so it has to be taken before the shot is enlarged below.
        VclAction pop = m_obj.ActionScaleTo(scale, kPopTime);
        pop.TimingMode = VclActionTimingMode.kEaseInEaseOut;
        m_obj.Scale = m_blt_type == GmPlyBltType.kSearchPly ? scale * 1.5f : new Vector2(scale.X * 2f, scale.Y);
        RunAction(pop);
    }

    protected override bool UpdateNormal(float elapsed)
    {
        if (Shot.IsPenetration)
        {
            // A penetrating shot hurts in every frame, so its attack is a share of the elapsed
            // time: 8 becomes 4 when elapsed is 0.5.
            m_obj.Attack = m_attack_dest * elapsed;
            return false;
        }
        // With 10 as source and 20 as goal, the attack is 15 at time 5 and exactly 20 at time 10,
        // so nothing jumps when the ramp ends.
        bool isChanging = m_state_time <= kAttackChangeTime;
        m_obj.Attack = isChanging
            ? m_attack_src + (m_attack_dest - m_attack_src) * m_state_time / kAttackChangeTime
            : m_attack_dest;
        if (isChanging && m_blt_type == GmPlyBltType.kLaserPly) FollowShip(elapsed);
        return false;
    }

    /// <summary>A missile that has hit stops and makes room for its explosion.</summary>
    protected override void SetupDisappear()
    {
        m_obj.IsHarmless = true;
        m_obj.SetVelAndAcc(Vec2f.Zero, Vec2f.Zero);
        Shot.RemoveEmitter();
        RunAction(m_obj.ActionAllAlphaTo(0f, kFadeTime));
    }

    protected override bool UpdateDisappear(float elapsed)
    {
        // The fade takes several updates; this condition keeps the explosion from being made in
        // each of them.
        if (IsBetweenTime(1f))
        {
            GmWorld.Instance.CreatePlayerBullet(
                Shot.Owner, m_obj.GetGlobalPos2f(), speed: 0f, angle: 0,
                m_is_bomb ? GmPlyBltType.kExplosionBomb : GmPlyBltType.kExplosion, Shot.PlyType,
                Shot.IsHyper ? GmPlyBltFlag.kHyper : 0);
        }
        return IsEndAction();
    }

    protected override void SetupDead()
    {
        // A shot that touched something sparks; one that missed drops to half its alpha and fades
        // out.
        if (Shot.IsContacted)
        {
            Spark();
            return;
        }
        m_obj.Alpha *= 0.5f;
        m_obj.SubAlpha *= 0.5f;
        RunAction(m_obj.ActionAllAlphaTo(0f, kMissFadeTime));
    }

    protected override bool UpdateDead(float elapsed) => IsEndAction();

    /// <summary>The ray bends with the ship.</summary>
    private void FollowShip(float elapsed)
    {
        Vector2 pos = m_obj.GetLocalPos2f();
        float shipX = StgKit.GetPlayerPos2f().X;
        m_obj.SetLocalPos2f(GeUtility.InterpolationRateInFrameFloat(pos.X, shipX, kFollowRate, elapsed), pos.Y);
    }

    private void Spark()
    {
        m_obj.Vel *= 0.1f;
        m_obj.Color = new Color4f(kColor_setupDead, m_obj.Alpha);
        bool isThin = Shot.PlyType == ApPlayerType.kSearch;
        float width = isThin ? GmRandom.RandfBound(0.5f, 1f) : GmRandom.RandfBound(1.5f, 3f);
        float height = GmRandom.RandfBound(-1.5f, 1f);
        Vector2 scale = m_obj.Scale;
        // The random height may be negative: a scale of 1 with -1.5 would give -0.5, so it stops
        // at 0.
        RunAction(m_obj.ActionScaleTo(scale.X + width, MathF.Max(scale.Y + height, 0f), kSparkTime));
    }
}
