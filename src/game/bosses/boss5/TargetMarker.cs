using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// Sparks that tell what comes: they close in on the place where the ship was a moment ago, and there shots are going to
/// burst; or they close in on the core, which gathers its strength.
/// </summary>
internal struct TargetMarker
{
    private const float kIdle = -1f;
    private const float kFollowFrames = 30f;
    private const float kMarkFrames = 60f;
    private const float kSignFrames = 120f;
    private const float kAbove = 220f;

    private static readonly Color4f kMarkerColor = new(0.9f, 0.25f, 0.9f, 1f);
    private static readonly Color4f kSignColor = new(0.2f, 0.9f, 0.9f, 1f);

    private bool m_is_sign;
    private float m_time = kIdle;

    public TargetMarker()
    {
    }

    /// <summary>Of the last marked place.</summary>
    public Vector2 Pos { get; private set; }

    public void Mark() => Start(isSign: false);

    public void Sign() => Start(isSign: true);

    /// <param name="isNewFrame">Sparks come once a frame, however slowly time goes.</param>
    public void Update(GmEnemy core, float elapsed, bool isNewFrame)
    {
        if (m_time < 0f) return;
        m_time += elapsed;
        if (!m_is_sign && m_time <= kFollowFrames) Pos = FindPlace();
        if (isNewFrame) CreateSparks(core);
        if (m_time >= (m_is_sign ? kSignFrames : kMarkFrames)) m_time = kIdle;
    }

    private void Start(bool isSign)
    {
        m_is_sign = isSign;
        m_time = 0f;
    }

    /// <summary>In the plain chapters it stays well above the ship.</summary>
    private static Vector2 FindPlace()
    {
        Vector2 target = StgKit.GetEnemyTargetUnhittingPos2f();
        return GmBoss05Re.IsPlainChapter ? target - new Vector2(0f, kAbove) : target;
    }

    private readonly void CreateSparks(GmEnemy core)
    {
        GmParticleType type = GmEmyBehaviorFunctions.ChooseSpark();
        if (m_is_sign)
        {
            int from = VclMath.AngleNormalize((int)(m_time * 1075f));
            float radius = MathF.Max(60f, 240f - 1.5f * m_time);
            CreateCircle(type, core.GetGlobalPos2f(), radius, 4, from, 36f, 60f, kSignColor, life: 30f);
        }
        else
        {
            int from = (int)(VclTimingUtil.CalcEaseInEaseOutF(m_time, kMarkFrames) * 65535f);
            float radius = MathF.Max(40f, 160f - 4f * m_time);
            CreateCircle(type, Pos, radius, 2, from, 26f, 50f, kMarkerColor, life: 45f);
        }
    }

    private static void CreateCircle(
        GmParticleType type, Vector2 center, float radius, int count, int from, float sizeMin, float sizeMax,
        Color4f color, float life)
    {
        for (int i = 0; i < count; i++)
        {
            Vector2 way = StgObject.RotationToVec(from + i * VclMath.kAngle360 / count, radius);
            GmParticle spark = GmWorld.Instance.CreateParticleAdd(type, center + way);
            spark.Size = new Vector2(VclRandom.RandfBound(sizeMin, sizeMax), VclRandom.RandfBound(sizeMin, sizeMax));
            spark.Rotation = VclRandom.RandAngle();
            spark.RotationVel = VclRandom.RandiBound(-819, 819);
            spark.Color = color;
            spark.LifeTime = life;
            spark.SetAlpha(1f, 0f);
        }
    }
}
