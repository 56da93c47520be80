/*
 * Emits the particles of a charging effect, which itself draws nothing here. UpdateAttract derives
 * a distance and two alphas from the time in the current state and hands them to EmitShapes and
 * EmitSphere, and on high graphics quality also calls EmitStreaks. All three create their
 * particles through Emit, which sets the speed from the start offset and the life, and then adjust
 * size and alpha on the particle they get back.
 */
using Quorvane.App;

namespace Quorvane.Game;

// A charge: sparks run from a half-circle above into the centre, ever brighter and from farther away.
public sealed partial class GmVfx
{
    private const int kWidestAngle = VclMath.kAngle90;

    /// <summary>Every second frame, from the first on.</summary>
    private void UpdateAttract()
    {
        float time = m_vfx_behavior.StateTime;
        // Time zero is let through explicitly, so the first sparks don't wait for the two-frame
        // beat. A colour with zero alpha emits nothing, as both alphas below are multiplied by it.
        if (m_color.a == 0f || (time > 0f && !m_vfx_behavior.IsBetweenMultipleTime(2))) return;
        // The start alpha climbs from 0.05 to its cap of 0.25 at time 40, the end alpha from 0.1
        // to 1 at time 60, and the distance from 50 to 100 at time 100.
        float alphaFrom = MathF.Min(0.005f * time + 0.05f, 0.25f) * m_color.a;
        float alphaTo = MathF.Min(0.015f * time + 0.1f, 1f) * m_color.a;
        float distance = MathF.Min(80f, 0.5f * time + 30f) + 20f;
        EmitShapes(distance, alphaFrom, alphaTo);
        EmitSphere(distance, alphaFrom, alphaTo);
        if (ApMain.Instance.GraphicsQuality >= ApGraphicsQuality.kHigh) EmitStreaks(distance);
    }

    private void EmitShapes(float distance, float alphaFrom, float alphaTo)
    {
        // Rolled once per call, so the three shapes of one burst are of the same type.
        GmParticleType type = VclRandom.Randf() switch
        {
            <= 0.333f => GmParticleType.kSphere,
            <= 0.666f => GmParticleType.kRectangle,
            _ => GmParticleType.kTriangle,
        };
        for (int i = 0; i < 3; i++)
        {
            int angle = VclRandom.RandiBound(-kWidestAngle, kWidestAngle);
            Vector2 offset = RotationToVec(angle, Rand(distance * 0.75f, distance));
            GmParticle particle = Emit(type, offset, Rand(20f, 25f));
            float width = Rand(16f, 50f);
            particle.Size = new Vector2(width, Rand(16f, 50f));
            particle.Rotation = VclRandom.RandAngle();
            particle.RotationVel = VclRandom.RandiBound(-kTurnPerFrame, kTurnPerFrame);
            particle.SetAlpha(alphaFrom, alphaTo);
        }
    }

    private void EmitSphere(float distance, float alphaFrom, float alphaTo)
    {
        const int angleRange = 1587;
        int angle = VclRandom.RandiBound(-angleRange, angleRange);
        Vector2 offset = RotationToVec(angle, Rand(distance, distance * 1.25f));
        GmParticle particle = Emit(GmParticleType.kSphere, offset, Rand(30f, 35f));
        particle.Size = Vec2f.New(Rand(24f, 48f));
        particle.SetAlpha(alphaFrom, alphaTo);
    }

    /// <summary>Two on one way, one faster than the other.</summary>
    private void EmitStreaks(float distance)
    {
        int angle = VclRandom.RandiBound(-kWidestAngle, kWidestAngle) - VclMath.kAngle90;
        Vector2 offset = Vec2f.MakeVector(angle, distance * 1.25f);
        for (int i = 0; i < 2; i++)
        {
            // Both streaks share the offset, so the life alone makes their speeds differ: from 125
            // away, a life of 12 gives about 10.4 per frame and one of 20 gives 6.25.
            GmParticle particle = Emit(GmParticleType.kSphere, offset, Rand(12f, 20f));
            particle.Size = new Vector2(50f, 3f);
            particle.Rotation = angle + m_rotation;
            particle.IsNotOutOfRange = true;
            // Fades on the way in, while shapes and spheres brighten.
            particle.SetAlpha(0.5f, 0f);
        }
    }

    /// <summary>It reaches the centre as its life ends.</summary>
    private GmParticle Emit(GmParticleType type, Vector2 offset, float life)
    {
        GmParticle particle = GmWorld.Instance.CreateParticleAdd(type, offset, this);
        // An offset of (0, -50) with a life of 25 gives a speed of (0, 2), which covers the way
        // exactly. Life must be above zero.
        particle.Vel = -offset / life;
        particle.Color = m_color;
        particle.LifeTime = life;
        return particle;
    }
}
