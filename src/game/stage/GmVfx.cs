using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A visual effect.</summary>
public sealed class GmVfx : StgObject
{
    // The usual colours of a growing circle, first and last
    public static readonly Color4f kLineCircleFromColor = new(0f, 1f, 1f, 0.5f);
    public static readonly Color4f kLineCircleToColor = new(1f, 1f, 1f, 0.05f);

    public GmVfxDrawType m_vfx_draw_type;

    /// <summary>Stays when there are too many effects.</summary>
    public bool IsPrior;

    /// <summary>Drawn even when its place is outside the play-field.</summary>
    public bool ForceDrawInOutOfRange;

    /// <summary>What raised the multiplier.</summary>
    public enum ScoreRankType
    {
        kNormal = 0,
        kHyper = 1,
        kBomb = 2,
        kHyperBomb = 3,
    }

    /// <summary>What an effect made of letters remembers.</summary>
    public sealed class _VFX_FONT_WORK : VclObjectPoolItem;

    /// <summary>What a ripple remembers.</summary>
    public sealed class _VFX_RIPPLE_WORK : VclObjectPoolItem
    {
        public bool m_is_parent_sync_rotate;
        public GmVfxRippleCalcPosAndSizeFunc? m_calc_func;
    }

    /// <summary>None for all but ripples.</summary>
    public _VFX_RIPPLE_WORK? RippleWork => null;

    public GmVfxType VfxType { get; private set; }

    public static GmVfx Create(GmVfxType type, Point3f pos)
    {
        GmVfx vfx = CmnPool.VfxPool.GetObj();
        vfx.VfxType = type;
        vfx.Create(pos);
        return vfx;
    }

    public static GmVfx CreateAsChild(StgObject parent, GmVfxType type, Point3f pos)
    {
        GmVfx vfx = Create(type, pos);
        vfx.AssignParent(parent);
        return vfx;
    }

    /// <summary>What all effects share in a frame.</summary>
    public static void SetCommonParam(Color4f glowColor, int circleDiv, float scoreMulti)
    {
    }

    public void SetCircleDiv(int div)
    {
    }

    public void SetScale(float from, float to, float duration)
    {
    }

    public void SetColor(Color4f from, Color4f to, float duration)
    {
    }

    public void SetLifeTime(float time) => TimeMax = time;

    public void SetDonutRadius(
        float outFrom, float outTo, float inFrom, float inTo, float outDuration, float inDuration, float outWait,
        float inWait)
    {
    }

    public void SetupScoreRankRate(float rate, bool isLonger, ScoreRankType type)
    {
    }

    /// <summary>Lets a wave of hexagons run with the effect.</summary>
    public void WithHexMask()
    {
    }

    // Effects that bend what is drawn so far

    public void DrawPostEffect()
    {
    }

    public static void BeginPreDrawPostEffectLevel0()
    {
    }

    public static void EndPreDrawPostEffectLevel0()
    {
    }

    public static void BeginPostDrawPostEffectLevel0()
    {
    }

    public static void EndPostDrawPostEffectLevel0()
    {
    }

    public static void PreDrawPostEffectLevel1()
    {
    }

    public static void PostDrawPostEffectLevel1()
    {
    }

    protected override StgObjBehavior CreateBehavior() => new(this);
}
