/*
 * Creates visual effects and files each one into a list chosen by its draw type. Both CreateVfx
 * overloads end in AddVfx, which picks the list together with its limit for the current graphics
 * quality, asks an old effect to leave if the list is full, and then adds the new one.
 * CreateFrontVfx goes straight to the front list and takes no part in that check.
 */
using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>The better the graphics, the more effects there may be. A new one is never refused: an old one leaves.</summary>
public sealed partial class GmWorld
{
    // By graphics quality
    private static readonly int[] kCircleVfxLimitCount = [25, 50, 75, 100, 128];
    /// <summary>
    /// The limit tables are indexed by the number behind the graphics quality, so one more quality
    /// level needs one more entry in each of them.
    /// </summary>
    private static readonly int[] kCircleRevLimitCount = [16, 24, 32, 50, 64];
    private static readonly int[] kTexVfxLimitCount = [16, 16, 32, 48, 64];
    private static readonly int[] kFontVfxLimitCount = [32, 64, 128, 192, 256];
    /// <summary>
    /// Shared by the two post effect lists, but each is counted alone: at the last entry they may
    /// hold 128 each.
    /// </summary>
    private static readonly int[] kPostEffectVfxLimitCount = [8, 16, 32, 64, 128];

    public GmVfx CreateVfx(GmVfxType type, Vector2 pos) =>
        AddVfx(GmVfx.Create(type, new Point3f(pos, GmWorldDefinition.kZOrder_Vfx)));

    /// <summary>With a parent the position is one in the parent's frame.</summary>
    public GmVfx CreateVfx(GmVfxType type, Vector2 pos, StgObject? parent) => parent == null
        ? CreateVfx(type, pos)
        : AddVfx(GmVfx.CreateAsChild(parent, type, new Point3f(pos, GmWorldDefinition.kZOrder_Vfx)));

    /// <summary>Above everything else, and never too many.</summary>
    public GmVfx CreateFrontVfx(GmVfxType type, Vector2 pos, StgObject? parent = null)
    {
        var pos3 = new Point3f(pos, GmWorldDefinition.kZOrder_VfxFront);
        GmVfx vfx = parent == null ? GmVfx.Create(type, pos3) : GmVfx.CreateAsChild(parent, type, pos3);
        m_vfx_front_array.Add(vfx);
        return vfx;
    }

    public int GetVfxNum() =>
        m_vfx_circle_array.Count + m_vfx_circle_rev_array.Count + m_vfx_tex_array.Count + m_vfx_font_array.Count +
        m_vfx_post_effect_lv0_array.Count + m_vfx_post_effect_lv1_array.Count + m_vfx_front_array.Count;

    private GmVfx AddVfx(GmVfx vfx)
    {
        (GeFlipArray<GmVfx> list, int[] limits) = vfx.m_vfx_draw_type switch
        {
            GmVfxDrawType.kCircle => (m_vfx_circle_array, kCircleVfxLimitCount),
            GmVfxDrawType.kCircleReverse => (m_vfx_circle_rev_array, kCircleRevLimitCount),
            GmVfxDrawType.kFont => (m_vfx_font_array, kFontVfxLimitCount),
            GmVfxDrawType.kPostEffectLv0 => (m_vfx_post_effect_lv0_array, kPostEffectVfxLimitCount),
            GmVfxDrawType.kPostEffectLv1 => (m_vfx_post_effect_lv1_array, kPostEffectVfxLimitCount),
            _ => (m_vfx_tex_array, kTexVfxLimitCount),
        };
        // Makes room before adding. An effect asked to leave can still be in the list and still
        // counts, so at a limit of 25 the list may hold 26 for a while.
        if (list.Count >= limits[(int)ApMain.Instance.GraphicsQuality]) RemoveOldestVfx(list.Buffer);
        list.Add(vfx);
        return vfx;
    }

    /// <summary>
    /// Asks at most one effect to leave, searching from the front, where the earliest additions
    /// stand. If every effect is prior or already leaving, none is asked and the caller adds the
    /// new one all the same.
    /// </summary>
    private static void RemoveOldestVfx(VclBuffer<GmVfx> list)
    {
        for (int i = 0; i < list.Count; i++)
        {
            GmVfx vfx = list[i];
            // Without the IsRemoving test, several calls in a row would ask the same effect again
            // while the list grew.
            if (vfx.IsRemoving || vfx.IsPrior) continue;
            vfx.RequestRemove();
            return;
        }
    }
}
