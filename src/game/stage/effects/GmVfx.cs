using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// A visual effect: a circle or ring that grows or closes, a flash, a figure, a source of sparks, or a place where the
/// picture bends. None ever matters to the rules, so how many there are may depend on the graphics quality. The scale
/// holds the radii: x the outer one, y the inner one of a ring.
/// </summary>
public sealed partial class GmVfx : StgObject
{
    /// <summary>Inverts red least, so that a flash over the dark ground stays cool and does not dazzle.</summary>
    public static readonly Color4f kGlassInversion = new(0.12f, 0.42f, 0.62f, 1f);

    private static readonly Color4f kHexMaskColor = new(0.4f, 1f, 0.6f, 1f);

    private static int s_circle_div = 32;
    private static Color4f s_glow_color;

    public GmVfxDrawType m_vfx_draw_type;

    /// <summary>Stays when there are too many effects. A ripple then always bends what is really there.</summary>
    public bool IsPrior;

    /// <summary>Drawn even when its place is outside the play-field.</summary>
    public bool ForceDrawInOutOfRange;

    private readonly GmVfxBehavior m_vfx_behavior;
    private GmVfxType m_vfx_type;
    private Kind m_kind = s_line_circle;
    private bool m_is_hex_mask;
    private bool m_is_full_inversion;
    private int m_circle_div; // 0: by size and graphics quality

    public GmVfx() => m_vfx_behavior = new GmVfxBehavior(this);

    public GmVfxType VfxType => m_vfx_type;

    public static void OnPostLoadCommon() => CreatePostEffectTarget();

    public static void OnTerminate() => DisposePostEffectTarget();

    public static void OnStartGame()
    {
        s_ripple_cells.Clear();
        s_ripple_hq_cells.Clear();
    }

    /// <summary>What all effects share in a frame.</summary>
    public static void SetCommonParam(Color4f glowColor, int circleDiv)
    {
        s_glow_color = glowColor;
        s_circle_div = circleDiv;
    }

    public static GmVfx Create(GmVfxType type, Point3f pos)
    {
        GmVfx vfx = Take(type);
        vfx.Create(pos);
        vfx.m_kind.Setup?.Invoke(vfx);
        return vfx;
    }

    public static GmVfx CreateAsChild(StgObject parent, GmVfxType type, Point3f pos)
    {
        GmVfx vfx = Take(type);
        vfx.CreateAsChild(parent, pos);
        vfx.m_kind.Setup?.Invoke(vfx);
        return vfx;
    }

    public override void ResetFields()
    {
        base.ResetFields();
        IsPrior = false;
        ForceDrawInOutOfRange = false;
        m_circle_div = 0;
        m_is_hex_mask = false;
        m_is_full_inversion = false;
    }

    public override bool TearDown()
    {
        if (!base.TearDown()) return false;
        ReleaseFontWork();
        ReleaseRippleWork();
        return true;
    }

    public override bool Update(float elapsed)
    {
        if (!base.Update(elapsed)) return false;
        m_kind.Update?.Invoke(this);
        return true;
    }

    // What makers of effects say about them

    /// <summary>So many corners, and no turning.</summary>
    /// <summary>A ring that stays turns all colours round; one that passes only flashes like glass.</summary>
    public void InvertFully() => m_is_full_inversion = true;

    public void SetCircleDiv(int div) => m_circle_div = div;

    public void SetLifeTime(float time) => m_time_max = time;

    public void SetScale(float from, float to, float duration)
    {
        m_scale = Vec2f.New(from);
        RunAction(ActionScaleToXY(to, duration));
    }

    public void SetColor(Color4f from, Color4f to, float duration)
    {
        m_color = from;
        RunAction(ActionColorTo(to, duration));
    }

    public void SetDonutRadius(
        float outFrom, float outTo, float inFrom, float inTo, float outDuration, float inDuration, float outWait,
        float inWait)
    {
        m_scale = new Vector2(outFrom, inFrom);
        RunAction(VclAction.Sequence(VclAction.Wait(outWait), ActionScaleXTo(outTo, outDuration)));
        RunAction(VclAction.Sequence(VclAction.Wait(inWait), ActionScaleYTo(inTo, inDuration)));
    }

    /// <summary>Lets a wave of hexagons run with the ring.</summary>
    public void WithHexMask()
    {
        m_is_hex_mask = true;
        GmWorld.Instance.HexMask.Reset();
        GmWorld.Instance.HexMask.IsFill = false; // filled, it would cover the ship
        GmWorld.Instance.HexMask.Color = kHexMaskColor;
    }

    protected override StgObjBehavior CreateBehavior() => m_vfx_behavior.Create(this);

    protected override StgDrawEntity CreateDrawEntity() => m_vfx_type == GmVfxType.kLine
        ? CmnDrawEntityBuf.GetDrawEntity(CmnVfxResourceType.kLine)
        : CmnDrawEntityBuf.GetDrawEntity();

    private static GmVfx Take(GmVfxType type)
    {
        GmVfx vfx = CmnPool.VfxPool.GetObj();
        vfx.m_vfx_type = type;
        vfx.m_kind = GetKind(type);
        vfx.m_vfx_draw_type = vfx.m_kind.DrawType;
        return vfx;
    }

    /// <summary>Seen from its first frame to its last.</summary>
    private sealed class GmVfxBehavior(GmVfx vfx) : StgObjBehavior(vfx)
    {
        protected override void SetupAppear()
        {
        }

        protected override bool UpdateAppear(float elapsed) => true;

        protected override void SetupDisappear()
        {
        }

        protected override void SetupDead()
        {
        }
    }
}
