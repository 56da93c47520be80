namespace Quorvane.Game;

/// <summary>Tells how to create one enemy.</summary>
public struct GMS_ENEMY_CREATE_SPEC
{
    public GmEnemyType m_type;

    /// <summary>In the frame of the parent, when there is one.</summary>
    public Vector2 m_pos;

    public GmEmyCreateSpecFlag m_flag;

    /// <summary>Enemies that belong together share one.</summary>
    public int m_id;

    public GmEnemyCreateSpecWork m_work;

    // The same eight numbers by short names
    public float m_work0 { readonly get => m_work.m_f0; set => m_work.m_f0 = value; }
    public float m_work1 { readonly get => m_work.m_f1; set => m_work.m_f1 = value; }
    public float m_work2 { readonly get => m_work.m_f2; set => m_work.m_f2 = value; }
    public float m_work3 { readonly get => m_work.m_f3; set => m_work.m_f3 = value; }
    public float m_work4 { readonly get => m_work.m_f4; set => m_work.m_f4 = value; }
    public float m_work5 { readonly get => m_work.m_f5; set => m_work.m_f5 = value; }
    public float m_work6 { readonly get => m_work.m_f6; set => m_work.m_f6 = value; }
    public float m_work7 { readonly get => m_work.m_f7; set => m_work.m_f7 = value; }
}
