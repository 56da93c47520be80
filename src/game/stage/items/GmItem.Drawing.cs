using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

// A flat core, and with good graphics a glassy cube that turns around it.
public sealed partial class GmItem
{
    private const byte kCoreAlphaInShadow = 16;
    private const float kPulseInHeight = 0.25f; // the share of the beat that stretches the cube

    private const float kFew = 10f;
    private const float kMany = 60f;
    private const float kLargestScale = 5f;
    private const float kCrowdScale = 0.8f;

    // A picture's size times the item's size is what is drawn, hence the small numbers.
    private static readonly Vector2 kCoreScale = new(1f / 45f, 1f / 50f);
    private static readonly Vector2 kCoreScale_AC = new(1f / 40f, 1f / 45f);
    private static readonly Vector2 kCoreScale_Bomb = Vec2f.New(1f / 60f);
    private static readonly Vector2 kCoreScale_SpMax = Vec2f.New(1f / 65f);

    private static readonly ColorSpec kBombColor = new(0xFF2020FF, 0x800000A0);
    private static readonly ColorSpec kSpMaxColor = new(0xFFFF5A00, 0x80A03700);

    private static byte s_core_alpha = byte.MaxValue;

    /// <summary>A crowd that pops up or is called at once would cover the fight: the more there are, the less each swells.</summary>
    private static float s_largest_scale;

    /// <summary>Keeps the cubes of neighbours apart in depth.</summary>
    public float OffsetZ;

    /// <summary>Out of view in this frame.</summary>
    public bool IsNotDraw;

    private StgDrawEntity m_core_draw_entity = null!;
    private ColorSpec m_color_spec;
    private Vector2 m_core_scale;

    /// <summary>Two packed colours, red in the lowest byte.</summary>
    public readonly struct ColorSpec(uint core, uint poly)
    {
        public readonly uint m_core_color = core;
        public readonly uint m_poly_color = poly;
    }

    public void SetItemColor(ColorSpec color) => m_color_spec = color;

    public static void SetCrowd(int count) =>
        s_largest_scale = VclMath.Lerp(kLargestScale, kCrowdScale, VclMath.Clamp((count - kFew) / (kMany - kFew), 0f, 1f));

    /// <summary>The state of all cores: both pictures lie in one texture.</summary>
    public static void ItemPresetDrawLayer1()
    {
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Blend = GmPlyBlt.FireBlend; // no shadow either
        VcgDraw.Texture = CmnDrawEntityBuf.GetDrawEntity(CmnItemResourceType.kCore).m_texture_index;
        VcgDraw.ForceAppend = false;
    }

    /// <summary>The core.</summary>
    public override void DrawLayer1() => m_core_draw_entity.Draw(
        m_pos, m_size * m_core_scale * SeenScale, m_rotation, ColorU32.SetAlpha(m_color_spec.m_core_color, s_core_alpha));

    public override bool PresetDraw() => true;

    /// <summary>The cube.</summary>
    public override void Draw()
    {
        Vector2 scale = SeenScale;
        float width = m_size.X * scale.X;
        var size = new Vector3(width, ((scale.Y - 1f) * kPulseInHeight + 1f) * m_size.Y, width);
        GmItemCubeRenderer.DrawCube(new Vector3(m_pos, m_pos.z + OffsetZ), size, m_rotation, m_color_spec.m_poly_color);
    }

    private Vector2 SeenScale => Vector2.Min(m_scale, new Vector2(s_largest_scale));

    private void SetCore(bool isBonus) => m_core_draw_entity =
        CmnDrawEntityBuf.GetDrawEntity(isBonus ? CmnItemResourceType.kCoreBonus : CmnItemResourceType.kCore);

    /// <summary>As it looks while nobody calls it.</summary>
    private void SetLook()
    {
        (m_color_spec, m_core_scale, DrawingPriority) = ItemType switch
        {
            GmItemType.kBomb => (kBombColor, kCoreScale_Bomb, GmItemDrawingPriority.kTop),
            GmItemType.kSpMax => (kSpMaxColor, kCoreScale_SpMax, GmItemDrawingPriority.kTop),
            _ when HasAttr(Attribute.kBackGround) => (ItemGroundColor, kCoreScale, GmItemDrawingPriority.kGround),
            _ => (ItemColor, kCoreScale, GmItemDrawingPriority.kSky),
        };
    }

    private void SetAutoCollectLook()
    {
        m_core_scale = kCoreScale_AC;
        m_attr &= ~Attribute.kBackGround;
        if (!m_spec.IsAutoCollectColor) return;
        m_color_spec = IsSpGaugeBonus ? ItemSpBonusColor : ItemAutoCollectColor;
        DrawingPriority = GmItemDrawingPriority.kSky;
    }
}
