using Quorvane.Audio;

namespace Quorvane.Game;

/// <summary>What an enemy of a kind is like during one of its lives.</summary>
public sealed class GMS_ENEMY_SPEC
{
    public GmEmyAppearanceType m_appearance_type;
    public int[] m_life = new int[2];
    public uint m_score;
    public float m_score_rank_max_time;
    public float m_score_rank_sustain_time;
    public float m_score_rank_min;
    public float m_score_rank_max;

    /// <summary>By <see cref="GmItemType"/>.</summary>
    public float[] m_drop_item_count = new float[4];
    public CmnSeType m_destroyed_se;
    public int m_exist_frame;
    public GmEmyDrawingPriority m_drawing_priority;
    public GmEmySpecFlag m_flag;
    public string m_behavior_class_name = "";
}
