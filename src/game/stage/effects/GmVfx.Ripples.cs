using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

// A ripple lets the picture behind it run in waves. A picture can't be read and written at once, so all ripples share
// another one, in which each has a cell. Large ripples wave on their way into the cell and are put back as they are;
// small ones are copied as they are and wave on their way back. Either way the waves are drawn on the smaller side.
public sealed partial class GmVfx
{
    private const float kPeRtSize = 2048f; // a boss waves in its cell all the time, and must stay as sharp as the rest
    private const float kPeRtGridSize = kPeRtSize / 16f;
    private const float kPeRtHQGridSize = kPeRtSize / 4f;
    private const int kRipplesIntoCells = 0; // layers of the queued shapes
    private const int kRipplesIntoWorld = 1;
    private const float kRippleSpeed = 0.2f;
    private const float kRipplePhase = 20.5f;
    private const float kRippleAmp_Cell = 0.1f;
    private const float kRippleAmp = 0.01f;
    private const float kRippleAmp_HQ = 0.04f;

    // The left half of the shared picture, and the right one
    private static readonly GmVfxRippleCells s_ripple_cells = new(columns: 8, rows: 16, kPeRtGridSize / kPeRtSize, left: 0f);
    private static readonly GmVfxRippleCells s_ripple_hq_cells =
        new(columns: 2, rows: 4, kPeRtHQGridSize / kPeRtSize, left: 0.5f);

    private static readonly VcgCamera s_post_effect_camera = new(Vec2f.Zero, Vec2f.One);
    private static readonly VcgDrawAction s_draw_ripples_into_cells = static worldTexture =>
        GeGraphicsUtilDirect.DrawRippleDirectAll(kRipplesIntoCells, VcgBlendMode.kPremultipliedAlpha, (uint)worldTexture);
    private static readonly VcgDrawAction s_draw_ripples_into_world = static cellsTexture =>
        GeGraphicsUtilDirect.DrawRippleDirectAll(kRipplesIntoWorld, VcgBlendMode.kPremultipliedAlpha, (uint)cellsTexture);

    private static VcgRenderTexture? s_post_effect_rt;
    private static bool s_is_rt_post_effect;

    private _VFX_RIPPLE_WORK? m_ripple_work;

    internal enum RippleTiming
    {
        kNone,
        kIntoCell,
        kIntoWorld,
    }

    private GmVfxRippleCells RippleCells => m_vfx_type == GmVfxType.kPostEffect_RippleHQ ? s_ripple_hq_cells : s_ripple_cells;

    /// <summary>Turns with the parent or not; the function places it, else it lies on the effect itself.</summary>
    public void SetRippleParam(bool parentSyncRotate, GmVfxRippleCalcPosAndSizeFunc? func)
    {
        if (m_ripple_work == null) return;
        m_ripple_work.m_is_parent_sync_rotate = parentSyncRotate;
        m_ripple_work.m_calc_func = func;
    }

    // The steps of the world's drawing: all ripples into their cells, then all cells into the world

    public static void BeginPreDrawPostEffectLevel0()
    {
        s_is_rt_post_effect = s_ripple_cells.IsUsed || s_ripple_hq_cells.IsUsed;
        if (!s_is_rt_post_effect) return;
        s_post_effect_rt!.SetRenderTarget(isClear: true, Color4f.BlackA0);
        s_post_effect_camera.UpdateAndApply();
        GeGraphicsUtilDirect.SetDrawRippleLayer(kRipplesIntoCells);
    }

    public static void EndPreDrawPostEffectLevel0()
    {
        if (s_is_rt_post_effect)
            DrawQueued(s_draw_ripples_into_cells, GmMain.Instance.GetWorldRenderTexture());
    }

    public static void BeginPostDrawPostEffectLevel0()
    {
        if (s_is_rt_post_effect) GeGraphicsUtilDirect.SetDrawRippleLayer(kRipplesIntoWorld);
    }

    public static void EndPostDrawPostEffectLevel0()
    {
        if (s_is_rt_post_effect) DrawQueued(s_draw_ripples_into_world, s_post_effect_rt!);
    }

    private static void CreatePostEffectTarget() => s_post_effect_rt = new VcgRenderTexture(kPeRtSize, kPeRtSize);

    private static void DisposePostEffectTarget()
    {
        s_post_effect_rt?.Dispose();
        s_post_effect_rt = null;
    }

    /// <summary>Without a free cell it lives unseen.</summary>
    private void SetupRipple()
    {
        _VFX_RIPPLE_WORK work = m_ripple_work = CmnPool.VfxRippleWorkPool.GetObj();
        work.m_index = RippleCells.Take();
        work.m_offset_time = Rand(0f, 600f);
        work.m_timing = RippleTiming.kNone;
        work.m_is_parent_sync_rotate = false;
        work.m_calc_func = null;
        if (work.m_index == GmVfxRippleCells.kNone) return;
        work.m_uv1 = RippleCells.GetUpperLeft(work.m_index);
        work.m_uv2 = work.m_uv1 + Vec2f.New(RippleCells.Size);
    }

    private void ReleaseRippleWork()
    {
        if (m_ripple_work == null) return;
        RippleCells.GiveBack(m_ripple_work.m_index);
        m_ripple_work.m_calc_func = null;
        m_ripple_work.ReturnToPool();
        m_ripple_work = null;
    }

    private void UpdateRipple()
    {
        _VFX_RIPPLE_WORK work = m_ripple_work!;
        work.m_timing = RippleTiming.kNone;
        if (m_color.a < kFaintestColor || work.m_index == GmVfxRippleCells.kNone) return;
        if (work.m_calc_func != null) work.m_calc_func(this, out work.m_pos, out work.m_size);
        else (work.m_pos, work.m_size) = (m_pos, m_size * m_scale);
        if (GmWorldDefinition.IsOutOfWorldRange(StgEnvironment.WorldSize, Rect4f.MakeFromCenter(work.m_pos, work.m_size))) return;
        work.m_timing = IsPrior || IsSmallerThanCell(work.m_size) ? RippleTiming.kIntoWorld : RippleTiming.kIntoCell;
        if (work.m_is_parent_sync_rotate && m_parent_obj != null) m_rotation = m_parent_obj.Rotation;
    }

    private bool IsSmallerThanCell(Vector2 size)
    {
        Vector2 pixels = size / StgEnvironment.WorldSize * GmMain.Instance.GetWorldRenderTexture().Size;
        float cell = RippleCells.Size * kPeRtSize;
        return pixels.X * pixels.Y < cell * cell;
    }

    private void DrawRipple()
    {
        _VFX_RIPPLE_WORK work = m_ripple_work!;
        if (work.m_timing == RippleTiming.kNone) return;
        Vector2 center = (work.m_uv1 + work.m_uv2) / 2f;
        Vector2 size = work.m_uv2 - work.m_uv1;
        GmShadowWindows windows = new(GmWorld.Instance.ShadowOffset);
        Vector2 half = Vec2f.New(MathF.Min(work.m_size.X, work.m_size.Y) / 2f);
        Vector2 from = windows.MapToImage((work.m_pos - half) / StgEnvironment.WorldSize);
        Vector2 to = windows.MapToImage((work.m_pos + half) / StgEnvironment.WorldSize);
        VcgRenderTexture world = GmMain.Instance.GetWorldRenderTexture();
        if (work.m_timing == RippleTiming.kIntoWorld)
        {
            PresetPicture(VcgBlendMode.kNone);
            world.DrawAs(center, size, Color4f.White, uv1: from, uv2: to);
            return;
        }
        Vector2 radii = size / 2f;
        GeGraphicsUtilDirect.DrawRipple(
            CalcDiv(radii.X), center, radii.X, radii.Y, Color4f.White, CalcTurn(), size,
            world.MapToTexture(from), world.MapToTexture(to), CalcRippleTime(), kRipplePhase, kRippleAmp_Cell);
    }

    private void DrawRipple_PostEffect()
    {
        _VFX_RIPPLE_WORK work = m_ripple_work!;
        if (work.m_timing == RippleTiming.kNone) return;
        if (work.m_timing == RippleTiming.kIntoCell)
        {
            PresetPicture(VcgBlendMode.kPremultipliedAlpha);
            s_post_effect_rt!.DrawAs(work.m_pos, work.m_size, CalcPictureColor(), m_rotation, work.m_uv1, work.m_uv2);
            return;
        }
        Vector2 radii = work.m_size / 2f;
        GeGraphicsUtilDirect.DrawRipple(
            CalcDiv(MathF.Max(radii.X, radii.Y)), work.m_pos, radii.X, radii.Y, CalcPictureColor(), CalcTurn(), work.m_size,
            work.m_uv1, work.m_uv2, CalcRippleTime(), kRipplePhase,
            m_vfx_type == GmVfxType.kPostEffect_RippleHQ ? kRippleAmp_HQ : kRippleAmp);
    }

    /// <summary>Objects may lie on nothing in the world's picture, so its colours are premultiplied, and this one too.</summary>
    private Color4f CalcPictureColor() => new(m_color.r * m_color.a, m_color.g * m_color.a, m_color.b * m_color.a, m_color.a);

    private float CalcRippleTime() => m_ripple_work!.m_offset_time + m_time * kRippleSpeed;

    /// <summary>The callback is told the picture that this frame's shapes bend.</summary>
    private static void DrawQueued(VcgDrawAction action, VcgRenderTexture picture)
    {
        VcgDraw.Texture = picture.Texture;
        VcgDraw.SetAction(action, (int)picture.Texture);
    }

    private static void PresetPicture(VcgBlendMode blend)
    {
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Blend = blend;
        VcgDraw.ForceAppend = false;
    }

    /// <summary>What a ripple remembers.</summary>
    public sealed class _VFX_RIPPLE_WORK : VclObjectPoolItem
    {
        internal int m_index;
        internal float m_offset_time;
        internal RippleTiming m_timing;
        internal Vector2 m_pos;
        internal Vector2 m_size;
        internal Vector2 m_uv1;
        internal Vector2 m_uv2;
        internal bool m_is_parent_sync_rotate;
        internal GmVfxRippleCalcPosAndSizeFunc? m_calc_func;
    }
}
