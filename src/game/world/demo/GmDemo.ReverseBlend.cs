/*
 * Inverts the colours of the play-field with a growing disc and turns them back with a second one.
 * BeginReverseBlend makes the first and holds it; EndReverseBlend lays the other over it and
 * starts a wait, after which UpdateReverseBlend removes both. Update calls that before it looks at
 * m_is_playing, so the effect lasts across scenes and needs none. Distortion, blur and focus lines
 * only accompany the discs and aren't held here.
 */
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>
/// A circle that grows over the play-field and leaves all colours inverted, until another one from elsewhere turns them
/// back.
/// </summary>
public sealed partial class GmDemo
{
    /// <summary>
    /// Stands for a life without end; the disc goes only when RemoveReverseBlendVfxAll asks for it.
    /// </summary>
    private const float kEndless = 9999999f;
    private const float kReverseBeyondCorner = 20f;
    private const float kReverseMaskEndWait = 100f;
    /// <summary>
    /// Any negative wait means that no removal is due.
    /// </summary>
    private const float kNotCounting = -1f;

    private GmVfx? m_vfx_reverse_blend_begin;
    private GmVfx? m_vfx_reverse_blend_end;
    private float m_reverse_mask_end_wait = kNotCounting;

    /// <summary>
    /// False as soon as the second disc is made, although both stay until the wait is over.
    /// </summary>
    public bool IsReverseBlend() => m_vfx_reverse_blend_begin != null && m_vfx_reverse_blend_end == null;

    public void BeginReverseBlend(Vector2 center)
    {
        // Clears both discs and the wait, so a second beginning starts afresh instead of inverting
        // what is already inverted.
        RemoveReverseBlendVfxAll();
        float radius = CalcReverseBlendRadius(center);
        GmVfx ring = CreateReverseRing(center, 40f, radius, wait: 0f);
        ring.SetLifeTime(kEndless);
        ring.WithHexMask();
        StgObject.AssignStrongReference(ref m_vfx_reverse_blend_begin, ring);
        // The life of 42 is the 36 of growth plus the 6 by which the inner edge starts late.
        CreateDistortion(center, 36f, radius, outWait: 0f, inWait: 6f).SetLifeTime(42f);

        if (StartBlur(center, intensity: 1f, power: 0f))
        {
            // The blast is weaker and later for a ship that is far away.
            float far = VclMath.Clamp((Vec2f.CalcDist(center, StgKit.GetPlayerPos2f()) - 50f) / 250f, 0f, 1f);
            // At a distance of 50 or less the blast comes at once with power 0.1, at 300 or more
            // after 25 with 0.01; at 175 it waits 12.5 and has 0.055.
            RunBlur(VclAction.Sequence(
                VclAction.Wait(VclMath.Lerp(0f, 25f, far)), BlurTo(1.15f, VclMath.Lerp(0.1f, 0.01f, far), 3f),
                BlurTo(1f, 0f, 12f, VclActionTimingMode.kEaseOut)));
        }
        ShowReverseLines(center, 17f, radiusOut: 10f, toIn: 50f, toOut: 300f, darkNum: 80, darkRange: 5000, lightNum: 8);
    }

    /// <summary>Nothing without a beginning.</summary>
    public void EndReverseBlend(StgObject obj, bool withHexMask)
    {
        if (m_vfx_reverse_blend_begin == null) return;
        // A repeated call replaces the second disc and starts the wait over, while the first disc
        // stays.
        Remove(ref m_vfx_reverse_blend_end);
        Vector2 center = obj.GetGlobalPos2f();
        float radius = CalcReverseBlendRadius(center);
        // Far longer than the disc needs, with its delay of 3 and growth of 25, so the field is
        // covered before both are removed.
        m_reverse_mask_end_wait = kReverseMaskEndWait;
        GmVfx ring = CreateReverseRing(center, 25f, radius, wait: 3f);
        ring.SetLifeTime(999f);
        if (withHexMask) ring.WithHexMask();
        StgObject.AssignStrongReference(ref m_vfx_reverse_blend_end, ring);
        CreateDistortion(center, 21f, radius, outWait: 8f, inWait: 12f).SetLifeTime(33f);

        if (StartBlur(center, intensity: 1.5f, power: 0.1f))
        {
            RunBlur(VclAction.Sequence(
                BlurTo(1.75f, 0.2f, 3f), BlurTo(1f, 0f, 80f, VclActionTimingMode.kEaseOut)));
        }
        ShowReverseLines(center, 15f, radiusOut: 100f, toIn: 1f, toOut: 600f, darkNum: 5, darkRange: 1500, lightNum: 5);
    }

    private void UpdateReverseBlend(float elapsed)
    {
        // Counts only while a second disc exists. The removal sets the wait back to kNotCounting.
        if (m_vfx_reverse_blend_end == null || m_reverse_mask_end_wait < 0f) return;
        m_reverse_mask_end_wait -= elapsed;
        // Both discs go in the same update, since either one left alone would keep the field
        // inverted.
        if (m_reverse_mask_end_wait <= 0f) RemoveReverseBlendVfxAll();
    }

    private void RemoveReverseBlendVfxAll()
    {
        m_reverse_mask_end_wait = kNotCounting;
        Remove(ref m_vfx_reverse_blend_begin);
        Remove(ref m_vfx_reverse_blend_end);
    }

    /// <summary>Many broad lines that darken, and a few thin ones that light up.</summary>
    private static void ShowReverseLines(
        Vector2 center, float duration, float radiusOut, float toIn, float toOut, int darkNum, int darkRange, int lightNum)
    {
        const SysFocusLinesController.LayerType screen = SysFocusLinesController.LayerType.kScreen;
        SysFocusLinesController dark = SysGraphicsController.FocusLines0;
        // Each controller can refuse to start on its own; its lines are then left as they are and
        // not animated.
        if (StartLines(dark, duration, screen, darkNum, center, 1f, radiusOut, darkRange, 1f, VcgBlendMode.kSub))
            SpreadAndFadeLines(dark, toIn, toOut, duration);
        SysFocusLinesController light = SysGraphicsController.FocusLines1;
        if (StartLines(light, duration, screen, lightNum, center, 1f, radiusOut, 500, 1f, VcgBlendMode.kAdd))
            SpreadLines(light, toIn, toOut, duration);
    }

    private static void Remove(ref GmVfx? vfx)
    {
        // Accepts an empty field. The reference is dropped through AssignStrongReference, the same
        // way it was taken, and not by plain assignment.
        vfx?.RequestRemove();
        StgObject.AssignStrongReference(ref vfx, null);
    }

    private static GmVfx CreateReverseRing(Vector2 center, float duration, float radius, float wait)
    {
        GmVfx ring = GmWorld.Instance.CreateFrontVfx(GmVfxType.kCircleReverse, center);
        ring.SetColor(GmVfx.kLineCircleFromColor, GmVfx.kLineCircleToColor, duration);
        // The inner radius stays 0, which makes a full disc and not a ring.
        ring.SetDonutRadius(0f, radius, 0f, 0f, duration, duration, wait, 0f);
        ring.IsPrior = true;
        ring.InvertFully();
        return ring;
    }

    private static GmVfx CreateDistortion(Vector2 center, float duration, float radius, float outWait, float inWait)
    {
        GmVfx ring = GmWorld.Instance.CreateVfx(GmVfxType.kCircleDistortion, center);
        ring.SetColor(GmVfx.kLineCircleFromColor, GmVfx.kLineCircleToColor, duration);
        // Both edges grow to the same radius, the inner one later by inWait less outWait, so the
        // band closes once the inner edge has caught up.
        ring.SetDonutRadius(5f, radius, 0f, radius, duration, duration, outWait, inWait);
        return ring;
    }

    /// <summary>Past the farthest corner of the play-field.</summary>
    private static float CalcReverseBlendRadius(Vector2 center)
    {
        // Takes the longer way to an edge on each axis. On a field of 400 by 600 with the centre
        // at (100, 200) that is (300, 400), so the length is 500 and the radius 520.
        Vector2 farthest = Vector2.Max(Vector2.Abs(center), Vector2.Abs(StgEnvironment.WorldSize - center));
        return farthest.Length() + kReverseBeyondCorner;
    }
}
