/*
 * Gathers default values for the fields of GMS_ENEMY_SPEC, graded from ordinary enemies up to
 * bosses. Scores suit m_score, each pair of awards gives the bounds m_score_rank_min and
 * m_score_rank_max, and the drop arrays suit m_drop_item_count.
 */
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>The usual scores, awards, items and colours, from which the tables of the kinds are made.</summary>
public static class GmEmySpecDef
{
    public const uint kScoreDefault = 50;
    public const uint kScoreMidObjDefault = 250;
    public const uint kScoreHighObjDefault = 1500;
    public const uint kScoreEarlyBossDefault = 3000;
    public const uint kScoreBossCoreDefault = 20000;
    public const uint kScoreBossBallDefault = 5000;
    public const uint kScoreBossMainPartsDefault = 3000;
    public const uint kScoreBossMidPartsDefault = 1500;
    public const uint kScoreBossSmallPartsDefault = 500;

    // Awards: what the multiplier gains
    public const float kScoreRankMinDefault = 0.1f;
    /// <summary>
    /// The award for a quick kill, which sinks with time towards the Min of the same grade: from 2
    /// down to 0.1 here.
    /// </summary>
    public const float kScoreRankMaxDefault = 2f;
    public const float kScoreRankMinMidObjDefault = 3f;
    public const float kScoreRankMaxMidObjDefault = 10f;
    public const float kScoreRankMinHighObjDefault = 5f;
    public const float kScoreRankMaxHighObjDefault = 30f;
    public const float kScoreRankMinEarlyBossDefault = 15f;
    public const float kScoreRankMaxEarlyBossDefault = 50f;
    public const float kScoreRankMinBossDefault = 50f;
    public const float kScoreRankMaxBossDefault = 200f;

    // Items: small score, large score, bomb, full special gauge
    public static readonly float[] kItemDropDefault1 = [1f, 0f, 0f, 0f];
    /// <summary>
    /// Gives 3 small and 2 large score items. Only the reference is readonly: specs that are given
    /// this array share it, so writing to an element would change the drops of them all.
    /// </summary>
    public static readonly float[] kItemDropMidObjDefault = [3f, 2f, 0f, 0f];
    public static readonly float[] kItemDropHighObjDefault = [3f, 5f, 0f, 0f];
    public static readonly float[] kItemDropEarlyBossDefault = [5f, 10f, 0f, 0f];
    public static readonly float[] kItemDropBossDefault = [5f, 30f, 0f, 0f];

    public static readonly Color4f kGmEmyBaseColor = CmnAppearance.kGameObjectBaseColor;
    public static readonly Color4f kGmEmySubColor = CmnAppearance.kGameObjectSubColor;
}
