/*
 * Keeps the colours of gradient and grids, the kinds of background being drawn, and the pulse that
 * music gives them. Changes either take effect at once or are handed to action lists that carry
 * them out over time. Store and Restore work with a single remembered state, so they do not nest.
 * UpdateMusicBeat has to run once a frame, since the pulse is computed from its countdown whenever
 * a colour is asked for.
 */
namespace Quorvane.Game;

// What the background consists of and which colours it has. Changes begin after a wait and take a duration, in frames.
public sealed partial class GmStage
{
    private const int kMusicBeatDuration = 171;
    private const float kBeatOnBackground = 0.15f;
    /// <summary>
    /// The share of its alpha that a line keeps at the height of the pulse. A pulse of 0 leaves the
    /// alpha whole, 0.5 gives 0.625 of it and 1 gives 0.25.
    /// </summary>
    private const float kBeatAlphaMin = 0.25f;

    /// <summary>
    /// Takes no argument, which is why SetDrawType leaves the wanted kinds in m_draw_type_flag_req.
    /// </summary>
    private readonly Action m_apply_draw_type_func;
    private readonly GmStageActions m_actions = new(8);
    private readonly GmStageActions m_actions_bg_color = new(4);
    /// <summary>
    /// Indexed by GmStageDrawType; the same number is the bit of that kind in a flag.
    /// </summary>
    private readonly GmStageGridData[] m_grid_data = new GmStageGridData[(int)GmStageDrawType.kNum];
    private readonly VclActionColor4f m_bg_color_top = new(Color4f.White);
    private readonly VclActionColor4f m_bg_color_bottom = new(Color4f.White);
    private Color4f m_pre_bg_color_top = Color4f.White;
    private Color4f m_pre_bg_color_bottom = Color4f.White;
    private GmStageDrawTypeFlag m_draw_type_flag;
    private GmStageDrawTypeFlag m_draw_type_flag_old;
    private GmStageDrawTypeFlag m_draw_type_flag_req;
    private bool m_enable_music_beat;
    private float m_beat_timer;
    private float m_beat_timer_rate;

    public Color4f BgColorTop => m_bg_color_top.C;

    public Color4f BgColorBottom => m_bg_color_bottom.C;

    /// <summary>Grids keep one alpha instead of fading toward the top.</summary>
    public bool GridAlphaFlat { get; set; }

    /// <summary>Lines and gradient pulse with the music while it plays. Once a frame.</summary>
    public void UpdateMusicBeat(bool enable, bool isOnBeat)
    {
        m_enable_music_beat = enable;
        // Counts calls, not elapsed time. Without a new beat it runs on below 0, so the rate is
        // held at 0 and the pulse rests. Halfway, at 85.5, the pulse is at its highest.
        m_beat_timer = isOnBeat ? kMusicBeatDuration : m_beat_timer - 1f;
        m_beat_timer_rate = MathF.Max(m_beat_timer / kMusicBeatDuration, 0f);
    }

    /// <summary>How a line of this colour looks in the present moment of the beat.</summary>
    public Color4f CalcGridColor(Color4f gridColor) => m_enable_music_beat
        ? gridColor with { a = gridColor.a * ((1f - GetPulse()) * (1f - kBeatAlphaMin) + kBeatAlphaMin) }
        : gridColor;

    /// <summary><see cref="GmStageDrawTypeFlag.kRestore"/> alone returns to the kinds before the last change.</summary>
    public void SetDrawType(GmStageDrawTypeFlag type, float wait)
    {
        if (wait <= 0f)
        {
            SwapDrawType(type);
            return;
        }
        // The field holds one request at a time, so a later delayed call replaces what an earlier
        // one left there.
        m_draw_type_flag_req = type;
        m_actions.Add(VclAction.Sequence(VclAction.Wait(wait), VclAction.ActionBlock(m_apply_draw_type_func)));
    }

    /// <summary>At once, and no layer lies before them.</summary>
    public void ShowOnlySolids()
    {
        SwapDrawType(GmStageDrawTypeFlag.kCube3D);
        GetLayer(GmStageLayerType.kNormal0)!.Enable = false;
        GetLayer(GmStageLayerType.kNormal1)!.Enable = false;
    }

    public void ChangeBgColor(Color4f top, Color4f bottom, float wait, float duration)
    {
        // Both conditions are needed: with no wait but a duration of 30, the change still has to
        // run as an action.
        if (wait <= 0f && duration == 0f)
        {
            // A change under way would otherwise go on and write over the colours set here.
            m_actions_bg_color.Clear();
            (m_bg_color_top.C, m_bg_color_bottom.C) = (top, bottom);
            return;
        }
        // Grouped, so that top and bottom start together after one wait.
        VclAction change = VclAction.Group(
            VclAction.ActionToColor4f(m_bg_color_top, top, duration),
            VclAction.ActionToColor4f(m_bg_color_bottom, bottom, duration));
        m_actions_bg_color.Start(change, wait);
    }

    /// <summary>
    /// Takes the colours as they are now, so in the middle of a change the shades in between are
    /// stored. A second call replaces the first.
    /// </summary>
    public void StoreBgColor() => (m_pre_bg_color_top, m_pre_bg_color_bottom) = (BgColorTop, BgColorBottom);

    public void RestoreBgColor(float wait, float duration)
    {
        // Drops a running or waiting change at once, even if the way back has a wait of its own.
        m_actions_bg_color.Clear();
        ChangeBgColor(m_pre_bg_color_top, m_pre_bg_color_bottom, wait, duration);
    }

    // One kind of grid, or every kind whose bit is set.

    public void ChangeGridColor(GmStageDrawType type, Color4f color, float wait, float duration) =>
        m_grid_data[(int)type].ChangeColor(color, wait, duration);

    public void ChangeGridColor(Color4f color, float wait, float duration, GmStageDrawTypeFlag flag)
    {
        for (int i = 0; i < m_grid_data.Length; i++)
            if (IsIn(flag, i)) m_grid_data[i].ChangeColor(color, wait, duration);
    }

    public void ChangeGridAlpha(float alpha, float wait, float duration, GmStageDrawTypeFlag flag)
    {
        for (int i = 0; i < m_grid_data.Length; i++)
            if (IsIn(flag, i)) m_grid_data[i].ChangeAlpha(alpha, wait, duration);
    }

    public void StoreGridColor(GmStageDrawTypeFlag flag)
    {
        for (int i = 0; i < m_grid_data.Length; i++)
            if (IsIn(flag, i)) m_grid_data[i].Store();
    }

    public void RestoreGridColor(float wait, float duration, GmStageDrawTypeFlag flag)
    {
        for (int i = 0; i < m_grid_data.Length; i++)
            if (IsIn(flag, i)) m_grid_data[i].Restore(wait, duration);
    }

    /// <summary>
    /// The shift binds before the mask. For a flag with the bits 0 and 2 set, type 2 gives 1 and
    /// type 1 gives 0.
    /// </summary>
    private static bool IsIn(GmStageDrawTypeFlag flag, int type) => ((uint)flag >> type & 1) != 0;

    private bool IsDrawn(GmStageDrawTypeFlag type) => (m_draw_type_flag & type) != 0;

    private Color4f GetGridColor(GmStageDrawType type) => m_grid_data[(int)type].Color;

    private void SwapDrawType(GmStageDrawTypeFlag type)
    {
        // Must be read before the old kinds are overwritten. After a change from A to B, a restore
        // returns to A and remembers B, so a second restore goes to B again.
        GmStageDrawTypeFlag next = type == GmStageDrawTypeFlag.kRestore ? m_draw_type_flag_old : type;
        m_draw_type_flag_old = m_draw_type_flag;
        m_draw_type_flag = next;
    }

    /// <summary>Rises and falls once after each beat.</summary>
    private float GetPulse() => VclMath.Sin((int)(m_beat_timer_rate * VclMath.kAngle180));

    /// <summary>
    /// At the height of the pulse the top is 15 percent on its way to the bottom colour, which
    /// itself does not pulse.
    /// </summary>
    private Color4f GetPulsingTopColor() =>
        m_enable_music_beat ? BgColorTop.GetLerp(BgColorBottom, kBeatOnBackground * GetPulse()) : BgColorTop;
}
