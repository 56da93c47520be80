/*
 * Shows one enemy's life as two bars, white for what is left over red for what is lost. SetTarget
 * picks the enemy and restarts a countdown, Update copies its life and lets go of it once it dies,
 * leaves or is removed, and Draw works from the copied numbers alone. The bars can therefore
 * outlast the enemy until the countdown ends.
 */
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>The life of the enemy that was hit last, above the field and again near its lower edge.</summary>
public sealed class GmHudEnemyLife
{
    private const float kHidingEnemyLifeTime = 180;
    private const float kWidth = 290;
    private const float kLifeOfWholeBar = 300; // weaker enemies have a shorter one
    private const float kShortestBar = 2;

    private static readonly Vector2 kPos = new(160, 68);
    private static readonly Vector2 kPosBottom = new(160, -91);
    private static readonly Color4f kBaseColor = new(0f, 0.25f);
    private static readonly Color4f kLostColor = new(0.8f, 0.1f, 0);

    /// <summary>
    /// A strong reference, so it has to be given back through Forget.
    /// </summary>
    private StgObject? m_target;
    private float m_life_max;
    private float m_life;
    private float m_wait_hiding;

    public bool IsShown => m_wait_hiding > 0;

    /// <summary>0 to 1.</summary>
    public float Rate => m_life / m_life_max;

    public void TearDown() => Forget();

    /// <summary>A part shows the life of the body that takes its damage.</summary>
    public void SetTarget(StgObject? obj)
    {
        // An enemy with a negative maximum is ignored, and the former target stays. Null doesn't
        // match the pattern and goes on.
        if (obj is { LifeMax: < 0 }) return;
        obj = obj?.DamageObject ?? obj;
        StgObject.AssignStrongReference(ref m_target, obj);
        // Null only releases the target; the bar keeps its last values until the countdown runs
        // out.
        if (obj == null) return;
        m_life_max = obj.LifeMax;
        m_wait_hiding = kHidingEnemyLifeTime;
        if (obj.LifeMax > 0 && obj.Life <= 0) Empty();
    }

    public void Update(float elapsed)
    {
        // Runs without a target too, which is what finally hides the bar of a dead enemy.
        if (m_wait_hiding > 0) m_wait_hiding -= elapsed;
        if (m_target == null) return;
        m_life = m_target.Life;
        // A removed enemy leaves the bar at the life just read, while a dead or leaving one
        // empties it.
        if (m_target.IsRemoving || m_wait_hiding <= 0) Forget();
        else if (m_target.IsDead || IsLeaving(m_target)) Empty();
    }

    public void Draw(GmHudLayout layout)
    {
        if (!IsShown) return;
        VcgPrimitive.SetState();
        float upperRate = layout.Spec.m_is_inside ? layout.InWorldRate.X : layout.FrontRate.X;
        DrawBar(layout.CalcCenterComponentPos(kPos), kWidth * upperRate);
        DrawBar(layout.CalcInWorldPos(kPosBottom), kWidth * layout.InWorldRate.X);
    }

    private void DrawBar(Vector2 pos, float width)
    {
        // A maximum of 150 is measured against 300, so its red part is 145 of 290 units; a maximum
        // of 600 is its own whole and fills all 290.
        float whole = MathF.Max(m_life_max, kLifeOfWholeBar);
        GmHudShape.Rect(pos, new Vector2(width + 2, 3), kBaseColor);
        DrawPart(pos, width, MathF.Max(m_life_max / whole * width, kShortestBar), kLostColor);
        DrawPart(pos, width, VclMath.Clamp(m_life, 0, whole) / whole * width, Color4f.White);
    }

    /// <summary>
    /// Keeps the left ends together: a length of 145 in 290 is moved by -72.5.
    /// </summary>
    private static void DrawPart(Vector2 pos, float width, float length, Color4f color) =>
        GmHudShape.Rect(pos + new Vector2((length - width) / 2, 0), new Vector2(length, 1), color);

    private static bool IsLeaving(StgObject obj) =>
        obj.GetBehavior<StgObjBehavior>() is { State: StgObjBehaviorStateType.kDisappear };

    /// <summary>
    /// The countdown isn't touched, so the empty bar stays visible for a while.
    /// </summary>
    private void Empty()
    {
        m_life = 0;
        Forget();
    }

    private void Forget() => StgObject.AssignStrongReference(ref m_target, null);
}
