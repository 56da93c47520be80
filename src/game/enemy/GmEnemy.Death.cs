/*
 * OnDead settles a kill: it stops and recolours the enemy, finds out what killed it, removes its
 * emitters and actions, and then pays out. GiveAward turns the speed of the kill into a score
 * multiplier, and the award it returns also sets the number of score items and decides whether
 * GmMain hears of the death. The marks it reads were left by the contact methods. m_rest counts
 * the remaining lives and falls by one here.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>What a destroyed enemy leaves: its award, its score, its items, a sound and some light.</summary>
public partial class GmEnemy
{
    private const float kScoreRankHyperBonusRate = 1.5f;
    private const float kScoreRankBombBonusRate = 2f;
    /// <summary>
    /// Equals the product of the two rates above, but stands by itself: changing one of them
    /// doesn't change it.
    /// </summary>
    private const float kScoreRankHyperAndBombBonusRate = 3f;
    private const float kLeastRankedAward = 0.1f;
    private const float kSmallScoreBoost = 1.5f;
    private const float kLargeScoreBoost = 2f;
    private const float kShakeFrames = 2f;
    private const float kHexVfxLife = 3f;

    private static readonly Color4f kOnDeadBaseColor = new(1f, 0f, 0f, 1f);
    private static readonly Color4f kOnDeadSubColor = new(1f, 0f, 0f, 0.75f);
    private static readonly Color4f kOnDeadBaseColorGround = new(1f, 0.3f, 0.8f, 1f);
    private static readonly Color4f kOnDeadSubColorGround = new(1f, 0.25f, 0.25f, 0.9f);
    private static readonly Color4f kHexVfxColor = new(1f, 0f, 0.5f, 1f);
    private static readonly Vector2 kLongerPos = new(160f, 224f);
    /// <summary>
    /// ShowDeath uses the quality's number as the index, so a quality numbered above 4 would throw.
    /// </summary>
    private static readonly int[] kLineVfxCount = [0, 0, 1, 1, 2]; // by graphics quality

    /// <summary>Once in each life, as the enemy's behaviour enters its dead state.</summary>
    public void OnDead()
    {
        GmPlayer player = GmWorld.Instance.Player;
        SetVelAndAcc(Vec2f.Zero, Vec2f.Zero);
        m_rotation_vel = 0;
        m_color = IsGround ? kOnDeadBaseColorGround : kOnDeadBaseColor;
        m_sub_color = IsGround ? kOnDeadSubColorGround : kOnDeadSubColor;
        WakeDots();

        // A bomb in progress counts even if it never touched this enemy.
        IsKilledByBomb = HasAttr(Attribute.kAttackedByBomb) || player.IsBombing();
        bool isBombed = IsKilledByBomb || IsAttackedByBonus();
        bool isHyper = player.IsSpHyper();
        RemoveBltEmitterAll();
        RemoveActionAll();

        // Has to come before DropItems, which needs the award with its bonus already in it.
        float award = GiveAward(isBombed, isHyper);
        GmMain.Instance.AddScore(m_score, isMulti: true);
        // A bomb or special kill collects the items by itself; hyper alone does so only if the
        // player's parameters allow it.
        DropItems(award, isBombed || (isHyper && player.PlyParam.m_sp_spark_item_auto_collect));
        ShowDeath(isBombed);

        // With two lives left, m_rest goes to 1 and nothing is reported; from 1 it goes to 0 and
        // GmMain is told. An enemy that ended by itself has no award, so it is never reported.
        m_rest--;
        if (award > 0f && m_rest == 0) GmMain.Instance.NotifyEnemyDestroyed(this, FindCause(player, isHyper));
    }

    private float GiveAward(bool isBombed, bool isHyper)
    {
        float award = CalcAward();
        bool isLonger = HasFlag(GmEmySpecFlag.kDispScoreRankLonger);
        if (award > 0f)
        {
            (float bonus, GmVfx.ScoreRankType type) = (isBombed, isHyper) switch
            {
                (true, true) => (kScoreRankHyperAndBombBonusRate, GmVfx.ScoreRankType.kHyperBomb),
                (true, false) => (kScoreRankBombBonusRate, GmVfx.ScoreRankType.kBomb),
                (false, true) => (kScoreRankHyperBonusRate, GmVfx.ScoreRankType.kHyper),
                _ => (1f, GmVfx.ScoreRankType.kNormal),
            };
            award *= bonus;
            GmVfx popUp = GmWorld.Instance.CreateVfx(GmVfxType.kScoreRankUp, isLonger ? kLongerPos : m_pos.P2f);
            popUp.SetupScoreRankRate(award, isLonger, type);
        }
        // Reached with an award of zero too; only the pop-up is left out then.
        if (isLonger) GmMain.Instance.AddScoreMultiWithAnimation(award);
        else GmMain.Instance.AddScoreMulti(award);
        return award;
    }

    /// <summary>Nothing for an enemy that ended by itself.</summary>
    private float CalcAward()
    {
        if (m_state is State.kDeadByTime or State.kDeadBySuicide || m_spec.m_score_rank_max <= 0f) return 0f;
        float award = CalcAwardByTime(m_spec, m_score_rank_frame) * ScoreRankRate;
        // Only while the life index is negative does the rank scale the award, and then it can't
        // fall below 0.1: an award of 0.5 at a rank of 0.1 would be 0.05 and becomes 0.1. An award
        // of zero stays zero.
        return award > 0f && s_enemy_spec_life_index < 0 ? MathF.Max(award * s_rank, kLeastRankedAward) : award;
    }

    /// <summary>
    /// Full award up to the max time, then a straight fall to the least over the sustain time. With
    /// a max time of 60, a sustain time of 120 and awards from 1 to 3, frame 90 is 30 late, the
    /// rate is 0.75 and the award 2.5; from frame 180 on it is 1.
    /// </summary>
    internal static float CalcAwardByTime(GMS_ENEMY_SPEC spec, float frame)
    {
        float late = frame - spec.m_score_rank_max_time;
        if (late <= 0f) return spec.m_score_rank_max;
        // Also guards the division below: with a sustain time of zero, anything late returns here.
        if (late >= spec.m_score_rank_sustain_time) return spec.m_score_rank_min;
        float rate = 1f - late / spec.m_score_rank_sustain_time;
        return spec.m_score_rank_min + (spec.m_score_rank_max - spec.m_score_rank_min) * rate;
    }

    /// <summary>A quick kill leaves more score items.</summary>
    private void DropItems(float award, bool isAutoCollect)
    {
        // The share of the best award, zero for a kind that has none. The bonuses are in it, so it
        // can exceed 1.
        float boost = m_spec.m_score_rank_max > 0f ? award / m_spec.m_score_rank_max : 0f;
        for (int i = 0; i < m_spec.m_drop_item_count.Length; i++)
        {
            int count = CountDrops((GmItemType)i, m_spec.m_drop_item_count[i], boost);
            CreateItem((GmItemType)i, count, isAutoCollect);
        }
        if ((m_create_spec.m_flag & GmEmyCreateSpecFlag.kCreateBombItem) != 0) CreateBombItem();
    }

    /// <summary>
    /// Only the two score items grow with the boost. A count of 4 at a boost of 1 gives 4 + 1.5 * 4
    /// = 10 of the first and 4 + 2 * 4 = 12 of the second; other items stay at 4. The cast drops
    /// fractions, so 0.5 without a boost leaves nothing.
    /// </summary>
    internal static int CountDrops(GmItemType type, float count, float boost) => type switch
    {
        GmItemType.kScore_00 => (int)(count + kSmallScoreBoost * boost * count),
        GmItemType.kScore_01 => (int)(count + kLargeScoreBoost * boost * count),
        _ => (int)count,
    };

    private void ShowDeath(bool isBombed)
    {
        if (m_spec.m_destroyed_se != CmnSeType.kNone) CmnSound.PlaySe(m_spec.m_destroyed_se);
        if (HasFlag(GmEmySpecFlag.kCameraShakeSAtDead))
            StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeS, kShakeFrames, isHudShake: false);
        ApGraphicsQuality quality = ApMain.Instance.GraphicsQuality;
        for (int i = 0; i < kLineVfxCount[(int)quality]; i++) GmVfxHelper.CreateLineVfx(m_pos.P2f);
        // The hexagon is kept for bomb and special kills at the highest quality.
        if (!isBombed || quality != ApGraphicsQuality.kHighest) return;
        GmVfx hex = GmWorld.Instance.CreateVfx(GmVfxType.kHexReverse, m_pos.P2f);
        hex.Color = kHexVfxColor;
        hex.Scale = Vec2f.New(VclRandom.RandfBound(60f, 70f));
        hex.SetLifeTime(kHexVfxLife);
    }

    /// <summary>
    /// Causes add up, so one kill can carry several flags. Some come from marks on the enemy,
    /// others from what the player is doing at this moment, whether or not that did the damage.
    /// </summary>
    private GmStatsDestroyFlag FindCause(GmPlayer player, bool isHyper)
    {
        GmStatsDestroyFlag cause = 0;
        if (IsKilledByBomb) cause |= GmStatsDestroyFlag.kBomb;
        if (player.IsAutoBombFiring()) cause |= GmStatsDestroyFlag.kAutoBomb;
        if (isHyper) cause |= GmStatsDestroyFlag.kSpark;
        if ((m_emy_attr & EmyAttr.kAttackedBySpBlade) != 0) cause |= GmStatsDestroyFlag.kBlade;
        if ((m_emy_attr & EmyAttr.kAttackedBySpHomingLaser) != 0) cause |= GmStatsDestroyFlag.kHomingLaser;
        if (player.IsSpTime()) cause |= GmStatsDestroyFlag.kTime;
        return cause;
    }
}
