using Quorvane.Audio;

namespace Quorvane.Game;

/// <summary>What an enemy of a kind is like during one of its lives.</summary>
public sealed class GMS_ENEMY_SPEC
{
    /// <summary>Life values: the usual one, and the one of true chapters and challenges.</summary>
    public const int kGmEnemySpecLifeNum = 2;

    public GmEmyAppearanceType m_appearance_type;
    public int[] m_life = new int[kGmEnemySpecLifeNum];
    public uint m_score;

    // Who destroys it soon gets the most: the whole award for a time, then less and less down to the least.
    public float m_score_rank_max_time;
    public float m_score_rank_sustain_time;
    public float m_score_rank_min;
    public float m_score_rank_max;

    /// <summary>By <see cref="GmItemType"/>.</summary>
    public float[] m_drop_item_count = new float[4];

    public CmnSeType m_destroyed_se = CmnSeType.kNone;

    /// <summary>It dies by itself after so many frames; not above 0: never.</summary>
    public int m_exist_frame;

    public GmEmyDrawingPriority m_drawing_priority;
    public GmEmySpecFlag m_flag;

    /// <summary>Empty: none.</summary>
    public string m_behavior_class_name = "";
}
