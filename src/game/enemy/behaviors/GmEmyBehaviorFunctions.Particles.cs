/*
 * Makes particles from the dots of an enemy's poly sprite, and sparks around enemies. The methods
 * that break up a sprite walk its runtime pixels and let CreateDot place, size and color a
 * particle for each chosen one; ThrowDot adds flight and life for pieces that fly off. The ring,
 * the cloud and the sparks drawn inward share ChooseSpark and SetupSpark instead, and set velocity
 * and alpha themselves. Counts depend on the graphics quality, which is read anew at each call.
 */
using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>The dots of an enemy as particles. All of this is only to be seen: it never changes what a replay repeats.</summary>
public static partial class GmEmyBehaviorFunctions
{
    /// <summary>
    /// A dot must be above this alpha rate to become a particle; at exactly 0.25 it is skipped.
    /// </summary>
    private const float kFaintestDot = 0.25f;
    /// <summary>
    /// Bounds of the random spin, to either side: fast for what flies off, slow for what stays on
    /// the enemy.
    /// </summary>
    private const int kFastSpin = 4096;
    private const int kSlowSpin = 1024;

    /// <summary>
    /// Unlike kSpreadTypeTable, this one includes kQuarter.
    /// </summary>
    private static readonly StgPolySpriteSpreadType[] kExplosionSpreadTypeTable =
    [
        StgPolySpriteSpreadType.kOut, StgPolySpriteSpreadType.kOutY, StgPolySpriteSpreadType.kSplitHorizontal,
        StgPolySpriteSpreadType.kSplitVertical, StgPolySpriteSpreadType.kTearVertical,
        StgPolySpriteSpreadType.kTearVerticalRev, StgPolySpriteSpreadType.kTearHorizontal,
        StgPolySpriteSpreadType.kTearHorizontalRev, StgPolySpriteSpreadType.kQuarter,
    ];

    /// <summary>All but <see cref="StgPolySpriteSpreadType.kQuarter"/>.</summary>
    private static readonly StgPolySpriteSpreadType[] kSpreadTypeTable =
        Enumerable.Range(0, (int)StgPolySpriteSpreadType.kQuarter).Select(type => (StgPolySpriteSpreadType)type).ToArray();

    private static readonly Color4f kBombParticleColor = new(0.7f, 0.01f, 0.08f, 1f);

    /// <summary>
    /// Shared by all enemies: CreateRepulsionParticle overwrites position, radius and color before
    /// each use, and the values set here stay.
    /// </summary>
    private static GmParticleHelper.RepulsionParam s_repulsion_param = new()
    {
        size = new Vector2(50f, 2f),
        dir_num = 5,
        sequence_num = 3,
        alpha_from = 0.7f,
        speed_min = 0.5f,
        speed_max = 4f,
        life_time_min = 25f,
        life_time_max = 30f,
    };

    private static bool HasManyParticles => ApMain.Instance.GraphicsQuality >= ApGraphicsQuality.kHigh;

    /// <summary>Marks an enemy that carries a bomb.</summary>
    public static void ParticleForBombEnemy(GmEnemy enemy, Vector2 size, bool flag)
    {
        // The flag forces the mark; without it, the creation order must ask for a bomb item.
        if (!flag && (enemy.m_create_spec.m_flag & GmEmyCreateSpecFlag.kCreateBombItem) == 0) return;
        int every = ApMain.Instance.GraphicsQuality <= ApGraphicsQuality.kLow ? 2 : 1;
        if (!enemy.Behavior!.IsBetweenMultipleTime(every)) return;
        GmParticle particle = GmWorld.Instance.CreateParticleAdd(GmParticleType.kSphere, enemy.GetGlobalPos2f());
        particle.Color = kBombParticleColor;
        particle.LifeTime = 5f;
        particle.SetAlpha(1f, 0.25f);
        particle.Size = size;
    }

    /// <summary>A ring that tightens over time.</summary>
    public static void CircleParticle(
        StgObject obj, float frame, Color4f color, int count, float radius_min, float radius_max, float radius_duration)
    {
        // At frame 0 the sparks come at once, without asking the behavior's clock; later the clock
        // decides.
        if (frame > 0f && !obj.Behavior!.IsBetweenMultipleTime(1)) return;
        // From 200 to 100 in 50 frames, frame 25 gives 150, and from frame 50 on it stays at 100.
        // The duration must be above 0.
        float radius = radius_max - (radius_max - radius_min) * MathF.Min(1f, frame / radius_duration);
        GmParticleType type = ChooseSpark();
        // Rounds down: 5 becomes 2, and 1 becomes none.
        if (!HasManyParticles) count /= 2;
        for (int i = 0; i < count; i++)
        {
            Vector2 dir = VclMath.CosSin(VclRandom.RandAngle());
            // Only the outer quarter is filled: for a radius of 100, from 75 to 100.
            float distance = VclRandom.RandfBound(0.75f * radius, radius);
            GmParticle particle = GmWorld.Instance.CreateParticleAdd(type, obj.GetGlobalPos2f() + dir * distance);
            particle.Vel = dir * 1.5f;
            SetupSpark(particle, color);
            particle.SetAlpha(1f, 0f);
        }
    }

    /// <summary>A frame of the cloud around an enemy that moves with it.</summary>
    public static void CloudParticle(GmEnemy enemy, float radius, Color4f color)
    {
        // The positions below are relative to the enemy, so the radius is divided by its scale:
        // 100 at scale 2 becomes 50. A scale of 0 would divide by zero, so the radius then stays
        // as it is.
        if (enemy.Scale.X > 0f) radius /= enemy.Scale.X;
        GmParticleType type = ChooseSpark();
        int count = HasManyParticles ? 16 : 8;
        for (int i = 0; i < count; i++)
        {
            Vector2 pos = StgObject.RotationToVec(VclRandom.RandAngle(), VclRandom.RandfBound(0.75f * radius, radius));
            GmParticle particle = GmWorld.Instance.CreateParticleAdd(type, pos, enemy);
            // Outward, and faster the farther out it starts: 100 away gives a speed of 3.
            particle.Vel = pos * 0.03f;
            SetupSpark(particle, color);
            particle.SetAlpha(1f, 0f);
        }
    }

    /// <summary>Sparks that fall into an enemy from within an eighth of a turn beside an angle.</summary>
    public static void DrawInParticles(GmEnemy enemy, int offset_angle, Color4f color)
    {
        // Relative to the enemy, as in CloudParticle: at scale 2 the reach of 80 becomes 40.
        float reach = enemy.Scale.X > 0f ? 80f / enemy.Scale.X : 80f;
        GmParticleType type = ChooseSpark();
        int count = HasManyParticles ? 2 : 1;
        for (int i = 0; i < count; i++)
        {
            int angle = offset_angle + VclRandom.RandiBound(-VclMath.kAngle360 / 8, VclMath.kAngle360 / 8);
            Vector2 pos = StgObject.RotationToVec(angle, VclRandom.RandfBound(0.75f * reach, reach));
            GmParticle particle = GmWorld.Instance.CreateParticleAdd(type, pos, enemy);
            SetupSpark(particle, color);
            // Must follow SetupSpark, which draws the lifetime. The spark covers its whole way to
            // the center in that time: from 80 away with a lifetime of 16, at speed 5.
            particle.Vel = -pos / particle.LifeTime;
            particle.SetAlpha(0.75f, 1f);
        }
    }

    /// <summary>A round one in most cases.</summary>
    public static GmParticleType ChooseSpark() => ChooseType(0.8f, GmParticleType.kSphere, 0.9f);

    /// <summary>
    /// Leaves velocity and alpha to the caller. Setting the lifetime afterwards would break the
    /// speed that DrawInParticles derives from it.
    /// </summary>
    private static void SetupSpark(GmParticle particle, Color4f color)
    {
        particle.Size = RandomVector(26f, 50f);
        particle.Rotation = VclRandom.RandAngle();
        particle.RotationVel = VclRandom.RandiBound(-819, 819);
        particle.Color = color;
        particle.LifeTime = VclRandom.RandfBound(15f, 20f);
    }

    /// <summary>
    /// Needs a poly sprite and doesn't check for one; UpdateDeadPatternPolySpriteSpread has done so
    /// before it calls this.
    /// </summary>
    private static void CreateParticleExplosionSmall(GmEnemy enemy)
    {
        GePolySprite dots = enemy.DrawEntity!.m_poly_sprite!;
        VclMath.CosSin(dots.Rotation, out float cos, out float sin);
        for (int i = 0; i < dots.GetPixelCnt(); i++)
        {
            ref GePolySpritePixelRuntime dot = ref dots.GetRuntimeData()[i];
            // The dot's velocity is relative to the sprite, so it is turned by the sprite's
            // rotation before the scroll is added.
            if (dot.m_alpha_rate > kFaintestDot) ThrowDot(enemy, dots, dot, Turn(dot.m_vel, cos, sin) + GetScroll(enemy));
        }
        // The particles have taken the place of the dots, which would otherwise be seen twice.
        enemy.DisablePolySprite();
    }

    /// <summary>
    /// Stronger than the small one: each piece gets a glowing spark, and the enemy itself is hidden
    /// at the end. Without a poly sprite nothing happens, and the enemy stays visible.
    /// </summary>
    private static void CreateParticleExplosion(GmEnemy enemy)
    {
        if (enemy.DrawEntity?.m_poly_sprite is not { } dots) return;
        VclMath.CosSin(dots.Rotation, out float cos, out float sin);
        for (int i = 0; i < dots.GetPixelCnt(); i++)
        {
            ref GePolySpritePixelRuntime dot = ref dots.GetRuntimeData()[i];
            if (dot.m_alpha_rate <= kFaintestDot) continue;
            // Only the dot's own velocity is halved, not the scroll, so pieces of a background
            // enemy keep up with the ground.
            Vector2 vel = Turn(dot.m_vel, cos, sin) * 0.5f + GetScroll(enemy);
            GmParticle piece = ThrowDot(enemy, dots, dot, vel);
            GmParticle spark = GmWorld.Instance.CreateParticleAdd(GmParticleType.kSphere, GetPos(dots, dot));
            // Same direction as the piece but ahead of it: without scroll, a dot velocity of 4
            // gives the piece 2 and the spark 3 to 6.
            spark.Vel = vel * VclRandom.RandfBound(1.5f, 3f);
            spark.Size = new Vector2(30f);
            spark.Color = enemy.SpreadColor;
            // The piece's lifetime is random; taking it over lets both vanish together.
            spark.LifeTime = piece.LifeTime;
            spark.SetAlpha(1f, 0.1f);
        }
        enemy.DisablePolySprite();
        enemy.SubAlpha = 0f;
        enemy.Attr |= StgObject.Attribute.kNotDraw;
    }

    /// <summary>Covers the enemy with particles that move with it.</summary>
    private static void CreateParticleOnPolySprite(GmEnemy enemy, float duration, bool is_hide_polysprite)
    {
        if (duration <= 0f || enemy.DrawEntity?.m_poly_sprite is not { } dots) return;
        if (is_hide_polysprite) enemy.DisablePolySprite();
        for (int i = 0; i < dots.GetPixelCnt(); i++)
        {
            ref GePolySpritePixelRuntime dot = ref dots.GetRuntimeData()[i];
            if (dot.m_alpha_rate <= kFaintestDot) continue;
            GmParticle particle = CreateDot(enemy, dots, dot, kSlowSpin);
            // The particles are not attached to the enemy. They copy its motion once, so they
            // cover it only as long as it doesn't change course in another way.
            particle.Vel = enemy.Vel + GetScroll(enemy);
            particle.Acc = enemy.Acc;
            particle.LifeTime = duration;
            particle.SetAlpha(1f, 0.25f);
        }
    }

    /// <summary>A part of the dots, chosen at random, flies off; some may be chosen twice.</summary>
    private static void KnockOutDots(GmEnemy enemy, float part)
    {
        // Without a poly sprite the count is 0, so no index is drawn and PolySpriteDotLack returns
        // at once.
        int count = enemy.DrawEntity?.m_poly_sprite?.GetPixelCnt() ?? 0;
        // Rounds down: 0.3 of 25 dots gives 7.
        int len = (int)(part * count);
        int[] indices = VclIntWork.GetIntBuffer(len);
        for (int i = 0; i < len; i++) indices[i] = (int)VclRandom.RandiUniform(count);
        PolySpriteDotLack(enemy, indices, len);
    }

    /// <summary>
    /// The first len indices must lie within the sprite's pixel count. An index that comes twice
    /// throws two splinters from the same place.
    /// </summary>
    private static void PolySpriteDotLack(GmEnemy enemy, int[] indices, int len)
    {
        if (enemy.DrawEntity?.m_poly_sprite is not { } dots) return;
        VclMath.CosSin(dots.Rotation, out float cos, out float sin);
        for (int i = 0; i < len; i++)
        {
            ref GePolySpritePixelRuntime dot = ref dots.GetRuntimeData()[indices[i]];
            // Besides hiding the dot, this puts it below kFaintestDot, so a later explosion makes
            // no piece of it.
            dot.m_alpha_rate = 0f;
            GmParticle splinter = GmWorld.Instance.CreateParticleAdd(GmParticleType.kLine, GetPos(dots, dot));
            // Away from the sprite's center, faster from the rim: a dot 40 out flies at 4.
            splinter.Vel = Turn(dot.m_pos, cos, sin) / 10f;
            splinter.Size = new Vector2(25.6f, 3f);
            splinter.Rotation = VclRandom.RandAngle();
            splinter.RotationVel = VclRandom.RandiBound(-kFastSpin, kFastSpin);
            splinter.Color = enemy.SpreadColor;
            splinter.LifeTime = 15f;
            splinter.SetAlpha(1f, 0.1f);
        }
    }

    private static void CreateRepulsionParticle(GmEnemy enemy)
    {
        s_repulsion_param.pos = enemy.GetGlobalPos2f();
        // Takes ScaleOrigin, not the current scale, so a running scale action doesn't change the
        // ring. A width of 100 at origin scale 2 gives 30.
        s_repulsion_param.radius = 0.15f * enemy.Size.X * enemy.ScaleOrigin.X;
        s_repulsion_param.color = enemy.SpreadColor;
        GmParticleHelper.CreateRepulsion(s_repulsion_param);
    }

    private static StgPolySpriteSpreadType GetExplosionSpreadType() =>
        kExplosionSpreadTypeTable[VclRandom.RandiUniform(kExplosionSpreadTypeTable.Length)];

    /// <summary>
    /// Starts at the dot's own alpha, so a half faded dot doesn't flash up. The piece is returned
    /// so that a caller can match its lifetime.
    /// </summary>
    private static GmParticle ThrowDot(
        GmEnemy enemy, GePolySprite dots, in GePolySpritePixelRuntime dot, Vector2 vel)
    {
        GmParticle particle = CreateDot(enemy, dots, dot, kFastSpin);
        particle.Vel = vel;
        particle.LifeTime = VclRandom.RandfBound(15f, 30f);
        particle.SetAlpha(dot.m_alpha_rate, 0.1f);
        return particle;
    }

    /// <summary>
    /// Sets place, shape, spin and color; the caller must still give velocity, lifetime and alpha.
    /// </summary>
    private static GmParticle CreateDot(GmEnemy enemy, GePolySprite dots, in GePolySpritePixelRuntime dot, int spin)
    {
        // One in five is a line, two in five are rectangles, two in five triangles.
        GmParticleType type = ChooseType(0.2f, GmParticleType.kLine, 0.6f);
        GmParticle particle = GmWorld.Instance.CreateParticleAdd(type, GetPos(dots, dot));
        float size = enemy.PolySpriteRectSize;
        if (type == GmParticleType.kLine)
        {
            particle.Size = new Vector2(size / 50f * 128f, 3f);
        }
        else
        {
            // A dot size of 20 gives a width of 64 and a height from 12.8 to 64.
            float width = size / 40f * 128f;
            particle.Size = new Vector2(width, VclRandom.RandfBound(0.2f * width, width));
        }
        particle.Rotation = VclRandom.RandAngle();
        particle.RotationVel = VclRandom.RandiBound(-spin, spin);
        particle.Color = enemy.SpreadColor;
        return particle;
    }

    /// <summary>One type up to a chance, rectangles up to another, else triangles.</summary>
    private static GmParticleType ChooseType(float firstUpTo, GmParticleType first, float rectangleUpTo)
    {
        // One draw decides, so the second limit counts from 0 and includes the first: 0.8 and 0.9
        // give 80% of the first type, 10% rectangles and 10% triangles.
        float chance = VclRandom.Randf();
        if (chance <= firstUpTo) return first;
        return chance <= rectangleUpTo ? GmParticleType.kRectangle : GmParticleType.kTriangle;
    }

    /// <summary>
    /// The dot's position is an offset from the sprite's, so it is turned with the sprite and then
    /// added to the sprite's position.
    /// </summary>
    private static Vector2 GetPos(GePolySprite dots, in GePolySpritePixelRuntime dot)
    {
        VclMath.CosSin(dots.Rotation, out float cos, out float sin);
        return dots.Pos.P2f + Turn(dot.m_pos, cos, sin);
    }

    /// <summary>
    /// Background enemies move with the scroll, so their particles need it too; others get zero.
    /// </summary>
    private static Vector2 GetScroll(GmEnemy enemy) =>
        enemy.HasAttr(StgObject.Attribute.kBackGround) ? StgObject.Scroll : Vec2f.Zero;

    /// <summary>
    /// Takes cosine and sine ready made, so a loop computes them once: (1, 0) with cos 0 and sin 1
    /// becomes (0, 1).
    /// </summary>
    private static Vector2 Turn(Vector2 v, float cos, float sin) => new(v.X * cos - v.Y * sin, v.X * sin + v.Y * cos);

    private static Vector2 RandomVector(float from, float to)
    {
        float x = VclRandom.RandfBound(from, to);
        return new Vector2(x, VclRandom.RandfBound(from, to));
    }
}
