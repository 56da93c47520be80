/*
 * Builds bursts out of single particles from GmWorld.CreateParticleAdd, which also puts them into
 * the world's list. A caller fills a parameter struct; the burst is then dir_num directions times
 * sequence_num particles, so 8 and 3 make 24. RandomAngle draws one angle for each direction, and
 * the private Create sets what both kinds of burst share. Nothing here keeps hold of the
 * particles: speed, life and alpha are set once, and GmParticle.Update does the rest.
 */
namespace Quorvane.Game;

/// <summary>Bursts of particles that fly away from a point, or meet in one.</summary>
public static class GmParticleHelper
{
    public struct RepulsionParam
    {
        public Vector2 pos;
        public float radius; // where they start
        public Vector2 size;
        /// <summary>
        /// Divides the turn into equal shares; at 0 no particle is made.
        /// </summary>
        public int dir_num;
        public int sequence_num; // in each direction
        public float speed_min;
        public float speed_max;
        /// <summary>
        /// Keep it above 0: a particle with a life of 0 or less has no limit.
        /// </summary>
        public float life_time_min;
        public float life_time_max;
        public Color4f color;
        public float alpha_from;
        public float alpha_to;
    }

    public struct AttractionParam
    {
        public Vector2 pos;
        /// <summary>
        /// The start lies between the two radii, drawn anew for each particle.
        /// </summary>
        public float radius_min;
        public float radius_max;
        public Vector2 size;
        public int dir_num;
        public int sequence_num;
        /// <summary>
        /// Must be above 0, as the speed is the distance divided by the life.
        /// </summary>
        public float life_time_min;
        public float life_time_max;
        public Color4f color;
        public float alpha_from;
        public float alpha_to;
    }

    /// <summary>A soft light that fades away.</summary>
    public static GmParticle CreateGlow(Vector2 pos, Color4f color, float size, float life, float alpha)
    {
        // A new particle has no speed, so the glow stays where it is while its alpha falls to 0
        // over its life.
        GmParticle glow = GmWorld.Instance.CreateParticleAdd(GmParticleType.kSphere, pos);
        glow.Color = color;
        glow.Size = Vec2f.New(size);
        glow.LifeTime = life;
        glow.SetAlpha(alpha, 0f);
        return glow;
    }

    public static void CreateRepulsion(in RepulsionParam param)
    {
        for (int k = 0; k < param.dir_num; k++)
        {
            int angle = RandomAngle(k, param.dir_num);
            Vector2 dir = VclMath.CosSin(angle);
            // These share one angle, and only their speeds and lives pull them apart along the
            // ray.
            for (int i = 0; i < param.sequence_num; i++)
            {
                float speed = VclRandom.RandfBound(param.speed_min, param.speed_max);
                GmParticle particle = Create(param.pos + dir * param.radius, angle, param.size, param.color);
                particle.Vel = dir * speed;
                particle.LifeTime = VclRandom.RandfBound(param.life_time_min, param.life_time_max);
                particle.SetAlpha(param.alpha_from, param.alpha_to);
            }
        }
    }

    /// <summary>Each arrives as its life ends.</summary>
    public static void CreateAttraction(in AttractionParam param)
    {
        for (int k = 0; k < param.dir_num; k++)
        {
            int angle = RandomAngle(k, param.dir_num);
            Vector2 dir = VclMath.CosSin(angle);
            for (int i = 0; i < param.sequence_num; i++)
            {
                Vector2 offset = dir * VclRandom.RandfBound(param.radius_min, param.radius_max);
                float life = VclRandom.RandfBound(param.life_time_min, param.life_time_max);
                GmParticle particle = Create(param.pos + offset, angle, param.size, param.color);
                // A particle 60 away with a life of 30 moves 2 a frame, straight back to the
                // centre.
                particle.Vel = -offset / life;
                particle.LifeTime = life;
                // A wide radius can start it outside the play-field, and it must live on there to
                // reach the point.
                particle.IsNotOutOfRange = true;
                particle.SetAlpha(param.alpha_from, param.alpha_to);
            }
        }
    }

    /// <summary>Somewhere in its share of the turn.</summary>
    private static int RandomAngle(int index, int count)
    {
        // With a count of 4 a step is a quarter turn, and index 1 falls between a quarter and a
        // half. A count of 0 would divide by zero, but the callers' loops don't run then.
        int step = VclMath.kAngle360 / count;
        return index * step + VclRandom.RandiBound(0, step);
    }

    private static GmParticle Create(Vector2 pos, int angle, Vector2 size, Color4f color)
    {
        GmParticle particle = GmWorld.Instance.CreateParticleAdd(GmParticleType.kSphere, pos);
        particle.Size = size;
        particle.Color = color;
        particle.Rotation = angle;
        return particle;
    }
}
