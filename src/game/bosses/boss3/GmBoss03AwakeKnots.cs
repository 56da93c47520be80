using Quorvane.Stg;
using static Quorvane.Game.GmBlaType;

namespace Quorvane.Game;

/// <summary>
/// The balls fly out and home again in two beats, and tie a knot of shots that hang in the air. As they are home, the heart
/// beats, and the knot flies apart. Each is tied in another way.
/// </summary>
public sealed class GmBoss03AwakeKnots(StgObject obj) : GmBoss03AwakeBehavior(obj)
{
    /// <summary>What the shots of a knot wait for.</summary>
    public const uint kHome = 1;

    private const float kLifeTime = 2400f;
    private const float kHeight = 130f;
    private const float kBallLife = 800f; // they cross the ship's fire again and again
    private const int kBeatsPerKnot = 2;
    private const int kBetweenBalls = VclMath.kAngle360 / (int)GmBoss03PartsType.kNum;

    private static readonly Knot[] s_knots =
    [
        new(Reach: new Vector2(120f, 130f), Swing: 35f, Turn: 45f), // a clover
        new(Reach: new Vector2(135f, 110f), Swing: 80f, Turn: 0f), // its leaves cross
        new(Reach: new Vector2(100f, 150f), Swing: -35f, Turn: 20f),
        new(Reach: new Vector2(135f, 130f), Swing: -100f, Turn: 45f), // a wreath
    ];

    private int m_knot;
    private float m_since_home;

    /// <param name="Swing">Degrees to both sides of a ball's way, out on one and home on the other.</param>
    private readonly record struct Knot(Vector2 Reach, float Swing, float Turn);

    protected override float LifeTime => kLifeTime;

    protected override void SetupAppear()
    {
        base.SetupAppear();
        Timeline.Of(m_boss).MoveTo(StgEnvironment.WorldCenterX, kHeight, 60f, kSmooth).Wait(20f).Run();
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        for (GmBoss03PartsType ball = 0; ball < GmBoss03PartsType.kNum; ball++)
        {
            Core.GetBall(ball).PauseBltEmitter = false;
            Core.GetBall(ball).ReviveWithLife(kBallLife, kBallLife);
            GmBoss03Core.Release(Core.GetBall(ball));
        }
    }

    protected override bool UpdateNormal(float elapsed)
    {
        m_since_home += elapsed;
        bool isOver = base.UpdateNormal(elapsed);
        for (GmBoss03PartsType ball = 0; ball < GmBoss03PartsType.kNum; ball++)
        {
            if (Core.GetBall(ball).IsAlive) MoveBall((int)ball);
        }
        return isOver;
    }

    protected override void OnBeat(int beat)
    {
        const int loneliness = 2; // balls: with no more the core joins in
        int balls = Core.CountLivingBalls();
        if (balls == 0 || (balls <= loneliness && beat % kBeatsPerKnot == 0)) Fire(kBoss03Awake_Fever);
        if (balls == 0) return;
        if (beat % kBeatsPerKnot != 0)
        {
            Fire(kBoss03Awake_Pulse);
            return;
        }
        m_knot = beat / kBeatsPerKnot % s_knots.Length;
        m_since_home = 0f;
        GmWorld.Instance.SetAllEnemyBulletWaitFlag(kHome);
        if (beat > 0) Fire(kBoss03Awake_Needles);
        for (GmBoss03PartsType ball = 0; ball < GmBoss03PartsType.kNum; ball++)
        {
            if (Core.GetBall(ball).IsAlive) Core.GetBall(ball).RunBltEmitterBLA(kBoss03Awake_Knot, repeat: 1);
        }
    }

    private void MoveBall(int index)
    {
        Knot knot = s_knots[m_knot];
        int way = (int)(VclMath.kAngle180 * MathF.Min(m_since_home / (kBeatsPerKnot * BeatFrames), 1f));
        int angle = kBetweenBalls * index + VclMath.Deg2Ang(knot.Turn + knot.Swing * VclMath.Cos(way));
        Vector2 offset = VclMath.Sin(way) * knot.Reach * VclMath.CosSin(angle);
        GmEnemy ball = Core.GetBall((GmBoss03PartsType)index);
        ball.Rotation = VclMath.AngleNormalize(angle + VclMath.kAngle90); // away from the core
        ball.SetLocalPos2f(m_boss.GetGlobalPos2f() + offset);
    }
}
