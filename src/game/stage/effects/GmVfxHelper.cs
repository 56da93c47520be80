/*
 * Builds short-lived effects and sparks through GmWorld and sets their motion, colour and life at
 * once, so a caller has nothing to run afterwards. Nothing is kept here between calls. Actions
 * that grow, stretch or fade an effect get the same length as its life, so the change ends just as
 * the effect does. The public hexagon makers differ only in the range of radii they pass to one
 * private method, and a burst joins a glow with one or two rings.
 */
using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>Effects that are always made together.</summary>
public static class GmVfxHelper
{
    private const float kHitHexLife = 1.5f; // is seen once

    private static readonly Color4f kHitVfxColor = new(0.6f, 1f, 0.8f, 1f);
    private static readonly Vector2 kHitParticleSize = new(50f, 3f);
    private static readonly Color4f kLineVfxColor = new(1f, 0.75f, 0.75f, 1f);
    private static readonly Vector2 kLineVfxScaleFrom = new(0.6f, 3f);
    private static readonly Vector2 kLineVfxScaleTo = new(0.6f, 7f);

    /// <summary>A ring that inverts what it covers, and one that bends it.</summary>
    public static void CreateCircleReverseAndDistortion(
        Vector2 pos, float duration, float outFrom, float outTo, float inFrom, float inTo, StgObject.Attribute attr,
        bool withHexMask, bool isPrior) => CreateCircleReverseAndDistortion(
            pos, null, duration, outFrom, outTo, inFrom, inTo, attr, withHexMask, isPrior);

    /// <summary>The same in the frame of an owner.</summary>
    public static void CreateCircleReverseAndDistortion(
        Vector2 pos, StgObject? owner, float duration, float outFrom, float outTo, float inFrom, float inTo,
        StgObject.Attribute attr, bool withHexMask, bool isPrior)
    {
        // Both rings get the same radii, duration and waits of zero, so the bend and the inversion
        // cover the same band throughout.
        MakeRing(GmVfxType.kCircleDistortion);
        GmVfx ring = MakeRing(GmVfxType.kCircleReverse);
        ring.Color = Color4f.WhiteA0; // no glow
        // The hexagon mask belongs to GmWorld and is reset here, so a second masked ring restarts
        // the wave of one still running.
        if (withHexMask) ring.WithHexMask();

        GmVfx MakeRing(GmVfxType type)
        {
            GmVfx vfx = GmWorld.Instance.CreateVfx(type, pos, owner);
            vfx.SetDonutRadius(outFrom, outTo, inFrom, inTo, duration, duration, 0f, 0f);
            vfx.SetLifeTime(duration);
            // Added to the attributes the effect already has, not put in their place.
            vfx.Attr |= attr;
            vfx.IsPrior = isPrior;
            return vfx;
        }
    }

    public static GmVfx CreateHitHexVfx(Vector2 pos) => CreateHitHexVfx(pos, VclRandom.RandfBound(50f, 60f));

    /// <summary>Where a shot becomes an item. Hundreds may do so at once, and large ones would cover the field.</summary>
    public static GmVfx CreateCancelHexVfx(Vector2 pos) => CreateHitHexVfx(pos, VclRandom.RandfBound(9f, 12f));

    public static GmVfx CreateSmallHitHexVfx(Vector2 pos) => CreateHitHexVfx(pos, VclRandom.RandfBound(35f, 45f));

    /// <summary>The flash of something small that bursts, and the thin rings that run out of it.</summary>
    public static void CreateBurst(Vector2 pos, Color4f color)
    {
        const float glowSize = 110f;
        GmParticle glow = GmWorld.Instance.CreateParticleAdd(GmParticleType.kSphere, pos);
        glow.Size = Vec2f.New(glowSize);
        glow.Color = Color4f.Lerp(color, Color4f.White, 0.35f);
        glow.LifeTime = 14f;
        glow.SetAlpha(0.8f, 0f);
        CreateBurstRing(pos, new Color4f(0f, 1f, 1f, 0.8f), 34f, 12f);
        // The wider, longer ring is left out below medium quality; the glow and the first ring are
        // made at any quality.
        if (ApMain.Instance.GraphicsQuality >= ApGraphicsQuality.kMedium)
            CreateBurstRing(pos, new Color4f(1f, 0.5f), 48f, 18f);
    }

    /// <summary>A spark that leaves along a vector's angle.</summary>
    public static GmParticle CreateHitParticle(Vector2 pos, Color4f color, int dir)
    {
        const float distance = 20f;
        Vector2 direction = VclMath.CosSin(dir);
        Vector2 vel = direction * VclRandom.RandfBound(5f, 20f);
        // Starts ahead of the hit by the fixed distance plus one step of its own speed: a speed of
        // 5 puts it 25 from the place, a speed of 20 puts it 40 away.
        GmParticle particle = GmWorld.Instance.CreateParticleAdd(GmParticleType.kSphere, pos + vel + direction * distance);
        particle.Vel = vel;
        particle.Size = kHitParticleSize;
        particle.Color = color;
        particle.LifeTime = VclRandom.RandfBound(5f, 10f);
        // The same angle gives flight and rotation, so the long thin picture keeps in line with
        // its path.
        particle.Rotation = dir;
        particle.SetAlpha(0.5f, 0f);
        return particle;
    }

    /// <summary>A streak that flashes away to any side.</summary>
    public static GmVfx CreateLineVfx(Vector2 pos)
    {
        const float life = 4f;
        const float speed = 12f;
        int angle = VclRandom.RandiBound(0, VclMath.kAngle360);
        GmVfx vfx = GmWorld.Instance.CreateVfx(GmVfxType.kLine, pos);
        vfx.Color = kLineVfxColor;
        vfx.Rotation = angle;
        vfx.Vel = StgObject.RotationToVec(angle, speed);
        vfx.Scale = kLineVfxScaleFrom;
        vfx.SetLifeTime(life);
        // Only the length changes, from 3 to 7, since both scales have the same width; at speed 12
        // the streak travels about 48 in its life of 4.
        vfx.RunAction(vfx.ActionScaleTo(kLineVfxScaleTo, life));
        vfx.RunAction(vfx.ActionAlphaTo(0.125f, life));
        return vfx;
    }

    private static void CreateBurstRing(Vector2 pos, Color4f color, float radius, float life)
    {
        GmVfx ring = GmWorld.Instance.CreateVfx(GmVfxType.kLineCircle, pos);
        ring.SetScale(8f, radius, life);
        // Fades to the same colour with no alpha, so the ring is already invisible when its life
        // ends and does not pop out.
        ring.SetColor(color, new Color4f(color, 0f), life);
        ring.SetLifeTime(life);
    }

    private static GmVfx CreateHitHexVfx(Vector2 pos, float radius)
    {
        GmVfx vfx = GmWorld.Instance.CreateVfx(GmVfxType.kHexReverse, pos);
        vfx.Color = kHitVfxColor;
        // The size stays as it is set here, because no action is started.
        vfx.Scale = Vec2f.New(radius);
        vfx.SetLifeTime(kHitHexLife);
        return vfx;
    }
}
