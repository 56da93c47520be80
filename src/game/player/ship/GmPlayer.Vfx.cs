/*
 * Builds the short-lived pictures that mark events of the ship: a change of type, a charge, the
 * first shot of a burst and protection by a scene. Each event has a method that goes through small
 * helpers, which place objects in GmWorld and set their colour, size and life. CreateAttachedVfx
 * makes what follows the ship, CreateRing what stays where it was made, and CreateHexBurst loose
 * sparks. No reference to them is kept here, so the life set at creation has to end them.
 * GatherDots differs: it moves the dots of the ship's own picture.
 */
using Quorvane.App;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

// Rings, flashes and sparks around the ship. None of them matters to the play.
public sealed partial class GmPlayer
{
    private const int kHexCorners = 6;
    private const int kHexStep = VclMath.kAngle360 / kHexCorners;
    private const float kHexRadius = 70f;

    private static readonly Color4f kFromColor = CmnAppearance.M_kPlayerObjectSubColorA(0.5f);
    private static readonly Color4f kInvincibleParticleColor = new(0.11f, 0.36f, 0.51f, 1f);
    private static readonly Color4f kPaleCyan = new(0.5f, 1f, 1f, 1f);

    private void CreateChangeTypeVfx()
    {
        const int lines = 5;
        for (int i = 0; i < lines; i++) GmVfxHelper.CreateLineVfx(GetGlobalPos2f());
        // Life and scaling run apart. The cyan hexagon reaches size 47 after 8 frames and stays
        // for 2 more; the pale one lives 7 of its 10 frames of growth and is gone before it
        // reaches 45.
        CreateHexVfx(Color4f.Cyan, life: 10f, from: 150f, to: 47f, duration: 8f);
        CreateHexVfx(kPaleCyan, life: 7f, from: 35f, to: 45f, duration: 10f);
    }

    private void CreateHexVfx(Color4f color, float life, float from, float to, float duration)
    {
        GmVfx hex = CreateAttachedVfx(GmVfxType.kHexReverse);
        hex.Color = color;
        hex.SetLifeTime(life);
        hex.SetScale(from, to, duration);
    }

    /// <summary>The dots of the new picture come together from a scatter.</summary>
    private void GatherDots()
    {
        if (m_draw_entity!.m_poly_sprite is not { } sprite) return;
        sprite.ResetWithPos(m_pos);
        // The span ends at the pixel count, since the data may hold more entries than there are
        // dots. Its elements are reached by reference, so the loop below changes the sprite's own
        // data.
        Span<GePolySpritePixelRuntime> dots = sprite.GetRuntimeData().AsSpan(0, sprite.GetPixelCnt());
        // A dot with m_pos 10 is pushed 10 to 15 further the same way, so the scatter keeps the
        // rough shape of the picture.
        for (int i = 0; i < dots.Length; i++) dots[i].m_draw_pos += dots[i].m_pos * VclRandom.RandfBound(1f, 1.5f);
    }

    private void CreateFirstShotVfx()
    {
        CreateFirstShotRing(190f, 80f);
        CreateFirstShotRing(150f, 70f);

        // The end size comes first here, while SetScale takes the start first: the rings grow from
        // 80 to 190 and from 70 to 150.
        void CreateFirstShotRing(float to, float from)
        {
            const float life = 5f;
            GmVfx ring = CreateAttachedVfx(GmVfxType.kLineCircle);
            ring.SetColor(Color4f.Cyan, Color4f.CyanA0, life);
            ring.SetScale(from, to, life);
            ring.SetLifeTime(life);
        }
    }

    private void CreateChargeBeginVfx()
    {
        CreateRing(GmVfx.kLineCircleFromColor, life: 20f, from: 150f, to: 0f, fade: 20f);
        // The outer ring has faded after 15 of its 20 frames, so it is out of sight before it
        // closes on the ship.
        CreateRing(GmVfx.kLineCircleFromColor, life: 20f, from: 200f, to: 0f, fade: 15f);
    }

    private void CreateChargePulseVfx()
    {
        CreateRing(GmVfx.kLineCircleFromColor, life: 30f, from: 150f, to: 50f, fade: 30f);
        CreateRing(kFromColor, life: 30f, from: 50f, to: 100f, fade: 30f);
    }

    /// <summary>
    /// Placed in the world without a parent, so the ship can fly out of the ring. The size changes
    /// over the whole life, the colour over its own time.
    /// </summary>
    private void CreateRing(Color4f color, float life, float from, float to, float fade)
    {
        GmVfx ring = GmWorld.Instance.CreateVfx(GmVfxType.kLineCircle, GetGlobalPos2f());
        ring.SetColor(color, Color4f.BlackA0, fade);
        ring.SetLifeTime(life);
        ring.SetScale(from, to, life);
    }

    /// <summary>A scene protects the ship: rings open and close, and a hexagon of sparks flies apart.</summary>
    private void CreateInvincibleVfx()
    {
        const float duration = 43f;
        const Attribute follow = Attribute.kParentSyncMove;
        GmVfxHelper.CreateCircleReverseAndDistortion(
            Vec2f.Zero, this, duration, 30f, 300f, 0f, 300f, follow, withHexMask: false, isPrior: true);
        GmVfxHelper.CreateCircleReverseAndDistortion(
            Vec2f.Zero, this, duration, 250f, 0f, 220f, 0f, follow, withHexMask: false, isPrior: true);
        // The burst takes a world position, as its sparks don't follow the ship the way the rings
        // above do.
        CreateHexBurst(GetGlobalPos2f(), kHexRadius, kInvincibleParticleColor);
    }

    /// <summary>Sparks from the edges of a hexagon that turns with the ship's glow. Nothing below high quality.</summary>
    public void CreateHexBurst(Vector2 center, float radius, Color4f color)
    {
        const int sparksByQuality = 50;
        ApGraphicsQuality quality = ApMain.Instance.GraphicsQuality;
        if (quality < ApGraphicsQuality.kHigh) return;
        // The count grows with the number behind the quality level: a level of value 2 would give
        // 100 sparks.
        for (int i = 0; i < (int)quality * sparksByQuality; i++) CreateHexSpark(center, radius, color);
    }

    private void CreateHexSpark(Vector2 center, float radius, Color4f color)
    {
        GmParticleType type = VclRandom.Randf() switch
        {
            <= 0.6f => GmParticleType.kSphere,
            <= 0.8f => GmParticleType.kRectangle,
            _ => GmParticleType.kTriangle,
        };
        // Picks one of six edges by its first corner. For corner 5 the other end is corner 6, a
        // full turn on and so the same direction as corner 0.
        int corner = VclRandom.RandiBound(0, kHexCorners - 1);
        float rate = VclRandom.RandfBound(-0.2f, 1.2f);
        // A mix of two corner directions lies on the straight edge between them, not on a circle:
        // halfway its length is about 0.87, so with radius 70 the spark starts about 61 out. Don't
        // normalize it. The speed below uses the same vector, so the sparks keep the hexagon's
        // shape as they fly. Rates under 0 and over 1 reach past the corners.
        Vector2 dir = Vec2f.Lerp(GetHexDir(corner), GetHexDir(corner + 1), rate);
        GmParticle spark = GmWorld.Instance.CreateParticleAdd(type, center + dir * radius);
        spark.Vel = dir * VclRandom.RandfBound(0.5f, 1f);
        spark.Size = new Vector2(VclRandom.RandfBound(25f, 50f), VclRandom.RandfBound(25f, 50f));
        spark.Rotation = VclRandom.RandAngle();
        spark.RotationVel = VclRandom.RandiBound(-1024, 1024);
        spark.Color = color;
        spark.LifeTime = VclRandom.RandfBound(30f, 40f);
        spark.SetAlpha(0.4f, 0f); // hundreds lie over each other
    }

    /// <summary>
    /// The half step puts the corners 30 degrees to either side of the glow's angle, so the middle
    /// of an edge points along it.
    /// </summary>
    private Vector2 GetHexDir(int corner) => VclMath.CosSin(m_back_glow_angle + kHexStep / 2 + corner * kHexStep);

    private GmVfx CreateAttachedVfx(GmVfxType type)
    {
        GmVfx vfx = GmWorld.Instance.CreateVfx(type, Vec2f.Zero, this);
        vfx.Attr |= Attribute.kParentSyncMove;
        return vfx;
    }
}
