using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A square of the ground. It may bring an enemy along, and may be a window that opens when that enemy is gone.</summary>
public sealed class GmStageMapChip : VclObjectPoolItem
{
    /// <summary>What is drawn of a chip.</summary>
    [Flags]
    internal enum Look
    {
        kNone = 0,
        kFill = 1,
        kWorld = 2, // the play itself
        kLine = 4,
        kBackFill = 8,
        kBackLine = 16,
        kRunningLight = 32,
    }

    private const float kWideningPerUnit = 0.1f; // windows far from the middle show more
    private const int kWobbleSpeed = 385;

    private static readonly Vector2 s_size = new(GmStageMapData.kChipSize, GmStageMapData.kChipSize);

    private readonly Vector2[] m_vec = new Vector2[4];
    private Look m_look;
    private bool m_is_window;
    private bool m_is_crossed;
    private Vector2 m_pos; // the middle of the lower edge
    private float m_origin; // the scroll at which that edge is at the top of the screen
    private float m_time;
    private GmEnemy? m_enemy;

    internal bool IsBelowScreen => m_pos.Y - s_size.Y >= StgEnvironment.WorldSizeH;

    /// <summary>The scroll at which the chip above this one comes into view.</summary>
    internal float NextOrigin => m_origin + s_size.Y;

    private Vector2 Center => m_pos with { Y = m_pos.Y - s_size.Y / 2f };

    internal void Setup(GmMapChipType code, float x, float origin, float scrollPos)
    {
        GmMapChipType disp = GmStageMapData.GetDisp(code);
        m_look = GetLook(disp);
        m_is_window = disp == GmMapChipType.kDispWorldTexture_FG;
        m_is_crossed = disp is GmMapChipType.kDispCrossLineRect_FG or GmMapChipType.kDispFillAndCrossLineRect_FG
            or GmMapChipType.kDispCrossLineRect_BG or GmMapChipType.kDispFillAndCrossLineRect_BG;
        m_origin = origin;
        m_pos = new Vector2(x, scrollPos - origin);
        m_time = 0f;
        m_enemy = null;
        StgObject.AssignStrongReference(ref m_enemy, GmStageMapEnemies.Create(GmStageMapData.GetEnemy(code), Center));
    }

    internal void Update(float scrollPos)
    {
        m_time += 1f; // a wobble, whatever the speed of the play
        m_pos.Y = scrollPos - m_origin;
        VcgVertexUtil.CalcRectVertices(Center, s_size, m_vec);
        if (m_enemy is { IsRemoving: true }) StgObject.AssignStrongReference(ref m_enemy, null);
        if (m_is_window) m_look = Look.kLine | (m_enemy is { IsAlive: true } ? Look.kFill : Look.kWorld);
    }

    internal bool Has(Look look) => (m_look & look) != 0;

    /// <summary>Shows what lies behind it in the picture, and a little more on each side.</summary>
    internal void DrawWindow(in GmStageMapTextureInfo info)
    {
        Vector2 away = Vector2.Abs(m_pos - StgEnvironment.WorldCenter) * kWideningPerUnit;
        float widening = away.X + away.Y + VclMath.Sin((int)(m_time * kWobbleSpeed));
        Vector2 part = info.m_uv2 - info.m_uv1;
        Vector2 uv1 = info.m_uv1 + part * (m_vec[0] - Vec2f.New(widening)) / StgEnvironment.WorldSize;
        Vector2 uv2 = info.m_uv1 + part * (m_vec[2] + Vec2f.New(widening)) / StgEnvironment.WorldSize;
        Color4f color = info.m_color1.GetLerp(info.m_color2, VclMath.Clamp(m_pos.Y / StgEnvironment.WorldSizeH, 0f, 1f));
        VcgDrawUtil.DrawRectVertex2dRectTex1(m_vec, GmStageDefinition.kDepth_MapForeground, color, uv1, uv2);
        VcgDraw.ForceAppend = true;
    }

    internal void DrawFill(float depth, uint color)
    {
        VcgDrawUtil.DrawRectVertex2d(m_vec, depth, color);
        VcgDraw.ForceAppend = true;
    }

    internal void DrawRunningLight(in GmStageMapTextureInfo info) => GmStageMapLight.Draw(m_pos, m_pos.Y + m_origin, info);

    internal void DrawLines(float depth, uint color)
    {
        for (int i = 0; i < m_vec.Length; i++) DrawLine(i, (i + 1) % m_vec.Length, depth, color);
        if (!m_is_crossed) return;
        DrawLine(0, 2, depth, color);
        DrawLine(1, 3, depth, color);
    }

    internal void TearDown()
    {
        StgObject.AssignStrongReference(ref m_enemy, null);
        ReturnToPool();
    }

    private void DrawLine(int from, int to, float depth, uint color)
    {
        VcgDrawUtil.DrawLineVertex2d(m_vec[from], m_vec[to], depth, color);
        VcgDraw.ForceAppend = true;
    }

    private static Look GetLook(GmMapChipType disp) => disp switch
    {
        GmMapChipType.kDispFillRect_FG => Look.kFill,
        GmMapChipType.kDispLineRect_FG or GmMapChipType.kDispCrossLineRect_FG => Look.kLine,
        GmMapChipType.kDispFillAndLineRect_FG or GmMapChipType.kDispFillAndCrossLineRect_FG
            or GmMapChipType.kDispWorldTexture_FG => Look.kFill | Look.kLine,
        GmMapChipType.kDispRunningLight_FG => Look.kRunningLight,
        GmMapChipType.kDispFillRect_BG => Look.kBackFill,
        GmMapChipType.kDispLineRect_BG or GmMapChipType.kDispCrossLineRect_BG => Look.kBackLine,
        GmMapChipType.kDispFillAndLineRect_BG or GmMapChipType.kDispFillAndCrossLineRect_BG =>
            Look.kBackFill | Look.kBackLine,
        _ => Look.kNone,
    };
}
