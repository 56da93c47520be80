/*
 * Defines how each type of effect behaves, as a Kind with optional delegates for setup, update and
 * the drawing steps; GetKind finds the Kind for a type. The delegates are static and receive the
 * effect, so one Kind serves all effects of its sort and must not hold the state of a single one.
 * For circles, rings and distortions, Setup leads to SetupSizes, which rolls life and radii for
 * the sized types. SetupLineCircle, SetupRing and SetupClosingRing then start the radii, and
 * FadeAndEnd adds colour and lifetime over the same life.
 */
namespace Quorvane.Game;

// What the kinds of effects have of their own.
public sealed partial class GmVfx
{
    // The usual colours of a growing circle, first and last
    public static readonly Color4f kLineCircleFromColor = new(0f, 1f, 1f, 0.5f);
    /// <summary>
    /// The alpha stops at 0.05 and not at zero, so it is the end of the lifetime that removes the
    /// last trace.
    /// </summary>
    public static readonly Color4f kLineCircleToColor = new(1f, 1f, 1f, 0.05f);

    private static readonly Kind s_line_circle = new(GmVfxDrawType.kCircle)
    {
        Setup = static vfx => vfx.SetupSizes(),
        Draw = static vfx => vfx.DrawCircle(),
        DrawBackGlow = static vfx => vfx.DrawBackGlowCircle(),
    };

    /// <summary>
    /// Has a glow only. Without a Setup, the maker has to supply scale, colour and life.
    /// </summary>
    private static readonly Kind s_fill_circle = new(GmVfxDrawType.kCircle)
    {
        DrawBackGlow = static vfx => vfx.DrawBackGlowCircle(),
    };

    private static readonly Kind s_reverse_ring = new(GmVfxDrawType.kCircleReverse)
    {
        Setup = static vfx => vfx.SetupSizes(),
        Draw = static vfx => vfx.DrawCircleReverse(),
        DrawBackGlow = static vfx => vfx.DrawBackGlowCircle(),
    };

    private static readonly Kind s_hexagon = new(GmVfxDrawType.kCircleReverse) { Draw = static vfx => vfx.DrawHexReverse() };

    private static readonly Kind s_score = new(GmVfxDrawType.kFont) { Draw = static vfx => vfx.DrawScore() };

    private static readonly Kind s_score_rank_up = new(GmVfxDrawType.kFont)
    {
        Draw = static vfx => vfx.DrawScoreRankRate(),
    };

    private static readonly Kind s_line = new(GmVfxDrawType.kTexture) { Draw = static vfx => vfx.DrawTexture() };

    /// <summary>
    /// Has no drawing delegate: what is seen of it are the particles that its Update emits.
    /// </summary>
    private static readonly Kind s_attract = new(GmVfxDrawType.kTexture)
    {
        Setup = static vfx => vfx.IsPrior = true,
        Update = static vfx => vfx.UpdateAttract(),
    };

    /// <summary>
    /// Draw fills the ripple's cell in the shared picture and DrawPostEffect reads that cell, so
    /// the first must be done for all ripples before the second begins.
    /// </summary>
    private static readonly Kind s_ripple = new(GmVfxDrawType.kPostEffectLv0)
    {
        Setup = static vfx => vfx.SetupRipple(),
        Update = static vfx => vfx.UpdateRipple(),
        Draw = static vfx => vfx.DrawRipple(),
        DrawPostEffect = static vfx => vfx.DrawRipple_PostEffect(),
    };

    /// <summary>
    /// Draw paints nothing here. It only widens the area of the world to be copied, and
    /// DrawPostEffect later bends that copy; a ring that skipped Draw could read a part that was
    /// not captured.
    /// </summary>
    private static readonly Kind s_distortion = new(GmVfxDrawType.kPostEffectLv1)
    {
        Setup = static vfx => vfx.SetupCircleDistortion(),
        Draw = static vfx => vfx.AskForWorldCapture(),
        DrawPostEffect = static vfx => vfx.DrawCircleDistortion_PostEffect(),
    };

    /// <summary>
    /// The arms are tried from top to bottom and the ranges rest on the order of the enum's values.
    /// A new value placed inside a range silently joins that kind, and one above
    /// kPostEffect_RippleHQ without an arm of its own becomes a distortion.
    /// </summary>
    private static Kind GetKind(GmVfxType type) => type switch
    {
        <= GmVfxType.kLineCircleCloseL => s_line_circle,
        GmVfxType.kFillCircle => s_fill_circle,
        <= GmVfxType.kCircleCloseReverseL => s_reverse_ring,
        GmVfxType.kHexReverse => s_hexagon,
        GmVfxType.kScore => s_score,
        GmVfxType.kScoreRankUp => s_score_rank_up,
        GmVfxType.kLine => s_line,
        GmVfxType.kAttract => s_attract,
        <= GmVfxType.kPostEffect_RippleHQ => s_ripple,
        _ => s_distortion,
    };

    /// <summary>Small, medium and large ones that live by themselves; the plain kinds wait for what their maker says.</summary>
    private void SetupSizes()
    {
        switch (m_vfx_type)
        {
            case GmVfxType.kLineCircleS:
                SetupLineCircle(Rand(60f, 80f), Rand(20f, 30f), Rand(30f, 100f));
                // Has to follow SetupLineCircle, which sets the full lifetime that is halved here.
                // With a life of 70 the effect ends at 35, while scale and colour are still timed
                // for 70.
                SetLifeTime(m_time_max * 0.5f); // never gets there
                break;
            case GmVfxType.kLineCircleM: SetupLineCircle(Rand(60f, 70f), Rand(40f, 50f), 250f); break;
            case GmVfxType.kLineCircleL: SetupLineCircle(Rand(90f, 100f), Rand(12f, 15f), 1000f); break;
            case GmVfxType.kLineCircleCloseS: SetupLineCircle(Rand(60f, 80f), Rand(80f, 110f), 0f); break;
            case GmVfxType.kLineCircleCloseM: SetupLineCircle(Rand(110f, 120f), Rand(250f, 270f), 0f); break;
            case GmVfxType.kLineCircleCloseL: SetupLineCircle(Rand(90f, 100f), Rand(630f, 700f), 0f); break;

            case GmVfxType.kCircleReverseS: SetupRing(Rand(30f, 40f), Rand(20f, 30f), Rand(30f, 100f), 0.8f, 0f); break;
            case GmVfxType.kCircleReverseM: SetupRing(Rand(60f, 70f), Rand(15f, 20f), 250f, 0.7f, 0f); break;
            case GmVfxType.kCircleReverseL: SetupRing(Rand(50f, 55f), Rand(15f, 20f), 500f, 0.5f, 0f); break;
            case GmVfxType.kCircleCloseReverseS: SetupClosingRing(Rand(30f, 40f), Rand(80f, 110f), 0.92f, 1f); break;
            case GmVfxType.kCircleCloseReverseM: SetupClosingRing(Rand(50f, 60f), Rand(250f, 270f), 0.975f, 1f); break;
            case GmVfxType.kCircleCloseReverseL: SetupClosingRing(Rand(120f, 150f), Rand(450f, 500f), 0.975f, 0.975f); break;

            case GmVfxType.kCircleDistortionS or GmVfxType.kCircleDistortionSimpleS:
                SetupRing(Rand(30f, 40f), Rand(20f, 30f), Rand(30f, 100f), 0.5f, 2f);
                break;
            case GmVfxType.kCircleDistortionM or GmVfxType.kCircleDistortionSimpleM:
                SetupRing(Rand(30f, 40f), Rand(15f, 20f), 250f, 0.75f, 2f);
                break;
            case GmVfxType.kCircleDistortionL or GmVfxType.kCircleDistortionSimpleL:
                SetupRing(Rand(47f, 52f), Rand(15f, 20f), 500f, 0.08f, 5f);
                break;
            case GmVfxType.kCircleDistortionCloseS or GmVfxType.kCircleDistortionCloseSimpleS:
                SetupClosingRing(Rand(30f, 40f), Rand(80f, 110f), 0.92f, 0.95f);
                break;
            case GmVfxType.kCircleDistortionCloseM or GmVfxType.kCircleDistortionCloseSimpleM:
                SetupClosingRing(Rand(50f, 60f), Rand(250f, 270f), 0.975f, 0.95f);
                break;
            case GmVfxType.kCircleDistortionCloseL or GmVfxType.kCircleDistortionCloseSimpleL:
                // With a rate of 1 both edges start on the same radius, so the ring has no width
                // until the inner edge, with its shorter life, pulls ahead.
                SetupClosingRing(Rand(120f, 150f), Rand(450f, 500f), 1f, 0.95f);
                break;
        }
    }

    private void SetupLineCircle(float life, float from, float to)
    {
        SetScale(from, to, life);
        FadeAndEnd(life);
    }

    /// <summary>The inner edge sets out later and catches up.</summary>
    private void SetupRing(float life, float from, float to, float innerRate, float innerWait)
    {
        // The wait is taken off the inner edge's running time, so both edges arrive at the same
        // moment and the ring closes to nothing. With a life of 50, a start of 20, a rate of 0.08
        // and a wait of 5, the inner edge starts at 1.6, rests for 5 and runs for 45.
        SetDonutRadius(from, to, from * innerRate, to, life, life - innerWait, 0f, innerWait);
        FadeAndEnd(life);
    }

    private void SetupClosingRing(float life, float from, float innerRate, float innerLifeRate)
    {
        // Rates of at most 1 keep the inner edge from arriving after the outer one. With a life of
        // 60 and a rate of 0.95 it reaches the centre at 57, and a full disc shrinks for the last
        // 3.
        SetDonutRadius(from, 0f, from * innerRate, 0f, life, life * innerLifeRate, 0f, 0f);
        FadeAndEnd(life);
    }

    private void FadeAndEnd(float life)
    {
        // Inverting rings are drawn in white, so for them this colour shows in the glow alone.
        SetColor(kLineCircleFromColor, kLineCircleToColor, life);
        SetLifeTime(life);
    }

    private static float Rand(float min, float max) => VclRandom.RandfBound(min, max);

    private sealed class Kind(GmVfxDrawType drawType)
    {
        public GmVfxDrawType DrawType { get; } = drawType;

        /// <summary>Before the maker says what it wants.</summary>
        public Action<GmVfx>? Setup { get; init; }

        /// <summary>After the update that all objects have.</summary>
        public Action<GmVfx>? Update { get; init; }
        /// <summary>
        /// Left null by kinds with nothing to show in the normal pass, such as the filled circle
        /// and the charge.
        /// </summary>
        public Action<GmVfx>? Draw { get; init; }
        public Action<GmVfx>? DrawBackGlow { get; init; }

        /// <summary>When the picture below is complete.</summary>
        public Action<GmVfx>? DrawPostEffect { get; init; }
    }
}
