/*
 * Switches the core's battle between two modes, held in m_is_triangle_attack. In the usual one the
 * balls guard the core and fire as Arm sets them up; once all three are broken,
 * BeginTriangleAttack places new ones, joins them by beams and changes the core's fire. Each
 * update then keeps the beams stretched between the balls until one ball is broken, and
 * EndTriangleAttack goes back to the usual mode. UpdateNormal never ends the state by its result;
 * the time limit kills the core instead.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;
using static Quorvane.Game.GmBoss02PartsType;

namespace Quorvane.Game;

/// <summary>
/// The core behind its balls. Who has all three destroyed at once provokes the triangle: three new balls, joined by beams,
/// which turn through the whole field or stretch between its corners until one of them breaks. With its whole fleet it also does
/// so by itself, after a while.
/// </summary>
public sealed class GmBoss02ReBehavior_5(StgObject obj) : GmBoss02BehaviorCore(obj)
{
    private const int kAttackNum = 4;
    private const int kTurn = 51;
    private const int kThird = 21845;
    private const GmBlaAttrFlag kBeamAttr =
        GmBlaAttrFlag.kNotVanish | GmBlaAttrFlag.kBeamParentSyncVanish | GmBlaAttrFlag.kBeamTypeChain |
        GmBlaAttrFlag.kBeamDrawHighPriority;

    private readonly GmEmyBeam?[] m_beam = new GmEmyBeam?[kBallNum]; // each from its ball to the next
    private bool m_is_triangle_attack;
    /// <summary>
    /// Goes 0, 1, 2, 3 and round again, from -1 so that the first attack gets 0: turning,
    /// stretching from the left, turning the other way, stretching from the right.
    /// </summary>
    private int m_triangle_attack_no = -1;
    private float m_triangle_attack_0_time; // of a turning one
    /// <summary>
    /// Counted in IsTimeForTriangle alone, which UpdateNormal doesn't reach during a triangle, so
    /// the 900 frames start only after the last one has ended.
    /// </summary>
    private float m_time_without_triangle;

    protected override GmEnemyType BallKind => GmEnemyType.kBoss02ReBall;

    private bool IsFleet => ((GmBoss02Re)m_boss).IsFleet;

    /// <summary>Every second triangle turns, the others stretch.</summary>
    private bool IsTurning => m_triangle_attack_no % 2 == 0;

    public override void TearDown()
    {
        base.TearDown();
        ReleaseBeams();
    }

    protected override void SetupAppear()
    {
        base.SetupAppear();
        ComeOut(after: 60f, frames: 90f).Run();
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        m_boss.SetupLifeInChapter();
        Announce(GeCameraEffectType.kRandomShakeM, 10f);
        m_boss.RunBltEmitterBLA(kBoss02Re_05_00, kEndless);
    }

    protected override bool UpdateNormal(float elapsed)
    {
        Bob(elapsed, 0.25f, 300f);
        int broken = CountBrokenBalls();
        // The order matters, as one branch runs per update. BreakBalls only breaks the balls; a
        // later update finds all of them broken and begins the triangle.
        if (m_is_triangle_attack && broken > 0) EndTriangleAttack();
        else if (m_is_triangle_attack) UpdateTriangleAttack(elapsed);
        else if (broken == kBallNum) BeginTriangleAttack();
        else if (IsTimeForTriangle(elapsed)) BreakBalls();
        else UpdateRespawn(elapsed);
        if (m_state_time > kLifeTime) m_boss.Suicide();
        return false;
    }

    protected override void SetupDead()
    {
        StgKit.DisappearEnemyAll();
        base.SetupDead();
    }

    protected override void Arm(GmEnemy ball, int index)
    {
        ball.SetupLifeInChapter();
        if (m_is_triangle_attack)
        {
            if (Difficulty >= ApDifficulty.kHard)
                ball.RunAction(Timeline.Of(ball).Wait(10f * index).Fire(kBoss02Re_05_04, kEndless));
            return;
        }
        // From hard on every ball gets the extra script, on normal only the last one, below that
        // none.
        bool isAiming = Difficulty >= ApDifficulty.kHard || (Difficulty == ApDifficulty.kNormal && index == kBallNum - 1);
        if (isAiming) ball.RunBltEmitterBLA(kBoss02Re_05_01, kEndless);
        // Rank 0 gives 3 and rank 1 gives 6; a one winged ship stays at 3.
        float arms = ((GmBoss02Re)m_boss).IsOneWinged ? 3f : 3f + 3f * EnemyWords.Rank;
        ball.RunBltEmitterBLA(kBoss02Re_05_02, kEndless)?.Engine!.SetVariable(0, arms);
    }

    private int CountBrokenBalls()
    {
        int broken = 0;
        for (int i = 0; i < kBallNum; i++)
        {
            if (Ship.IsPartsDead(GetBall(i))) broken++;
        }
        return broken;
    }

    // The triangle

    private bool IsTimeForTriangle(float elapsed)
    {
        const float longest = 900f;
        m_time_without_triangle += elapsed;
        return IsFleet && m_time_without_triangle > longest;
    }

    private void BreakBalls()
    {
        for (int i = 0; i < kBallNum; i++)
        {
            GmEnemy ball = Ship.GetParts(GetBall(i))!;
            ball.Damage(ball.LifeMax);
        }
    }

    private void BeginTriangleAttack()
    {
        // The flag, the number and the clock come first, as Arm, IsTurning and CalcTurningPos read
        // them. The places must be filled before RespawnAll and Join, and Join needs the new balls
        // to hang the beams on.
        m_is_triangle_attack = true;
        m_triangle_attack_no = (m_triangle_attack_no + 1) % kAttackNum;
        m_triangle_attack_0_time = 0f;
        m_time_without_triangle = 0f;
        for (int i = 0; i < kBallNum; i++) m_ball_respawn_pos[i] = IsTurning ? CalcTurningPos(i) : GetCorner(i);
        RespawnAll();
        if (!IsTurning) SwingLowerCorner(isFromLeft: m_triangle_attack_no == 1);
        for (int i = 0; i < kBallNum; i++) Join(i);
        ChangeFire(kBoss02Re_05_03);
        if (IsFleet) m_boss.RunBltEmitterBLA(kBoss02Re_05_00, kEndless);
    }

    private void UpdateTriangleAttack(float elapsed)
    {
        // The clock stands at 0 until the first ball has come in, so the turn goes on from the
        // very places where the balls appeared.
        bool isInPlace = Ship.GetParts(kBall00)!.Behavior!.State != StgObjBehaviorStateType.kAppear;
        if (IsTurning && isInPlace)
        {
            m_triangle_attack_0_time += elapsed;
            for (int i = 0; i < kBallNum; i++) Ship.GetParts(GetBall(i))!.SetLocalPos2f(CalcTurningPos(i));
        }
        for (int i = 0; i < kBallNum; i++) StretchBeam(i);
    }

    /// <summary>One ball is broken, and so is the attack: the others burst as well, and new ones guard the core.</summary>
    private void EndTriangleAttack()
    {
        // Cleared before RespawnAll, so that Arm gives the new balls their usual fire again.
        m_is_triangle_attack = false;
        GmStats.Instance.NotifyDefeatBoss02ReTriangleAttack();
        PlaceAroundCore();
        BreakBalls();
        RespawnAll();
        ReleaseBeams();
        ChangeFire(kBoss02Re_05_00);
        if (IsFleet) m_boss.RunBltEmitterBLA(kBoss02Re_05_03, kEndless); // from now on both
    }

    private void ChangeFire(GmBlaType script)
    {
        // Takes all emitters away, so a fleet's second script has to be started after this method,
        // not before.
        m_boss.RemoveBltEmitterAll();
        m_boss.RunBltEmitterBLA(script, kEndless);
    }

    private static Vector2 GetCorner(int index) => index switch
    {
        0 => new Vector2(30f, 30f),
        1 => new Vector2(Width - 30f, 30f),
        _ => new Vector2(CenterX, 480f),
    };

    /// <summary>On an ellipse as wide as the field.</summary>
    private Vector2 CalcTurningPos(int index)
    {
        // One turn takes 65536 / 51, about 1285 frames. At time 0 the balls are at about (160,
        // 170), (299, 440) and (21, 440); the third attack negates the angle, which swaps the last
        // two and reverses the turn.
        int angle = (int)(kTurn * m_triangle_attack_0_time) + kThird * index;
        if (m_triangle_attack_no == 2) angle = -angle;
        return new Vector2(160f, 350f) + new Vector2(160f, 180f) * VclMath.CosSin(angle - VclMath.kAngle90);
    }

    private void SwingLowerCorner(bool isFromLeft)
    {
        const float y = 480f;
        const float margin = 30f;
        // From the right, near is Width - 30 and far is 30. One round of the loop takes 120 + 600
        // + 120 + 600 = 1440 frames.
        float near = isFromLeft ? margin : Width - margin;
        float far = Width - near;
        GmEnemy ball = Ship.GetParts(kBall02)!;
        ball.RunAction(Timeline.Of(ball)
            .Wait(180f)
            .MoveTo(near, y, 300f, kSmooth)
            .Forever(Timeline.Of(ball)
                .Wait(120f).MoveTo(far, y, 600f, kSmooth)
                .Wait(120f).MoveTo(near, y, 600f, kSmooth)));
    }

    private void Join(int index)
    {
        // The remainder closes the triangle: ball 2 is joined to ball 0.
        Vector2 way = m_ball_respawn_pos[(index + 1) % kBallNum] - m_ball_respawn_pos[index];
        float length = way.Length();
        int look = GmEmyBlt.MakeAppearance(
            GmEmyBltAppearanceType.kRectangle, IsTurning ? GmEmyBltColorType.kBlackRed : GmEmyBltColorType.kBlackGreen);
        GmEmyBeam beam = GmWorld.Instance.CreateEmyBeam(
            Ship.GetParts(GetBall(index)), Vec2f.Zero, StgObject.DirToRotation(way), new Vector2(100f, length),
            new Vector2(40f, length), new Vector2(1f, 3f), ready: 120f, delay: 90f, lifeSpan: -1f, look, kBeamAttr);
        StgObject.AssignStrongReference(ref m_beam[index], beam);
    }

    private void StretchBeam(int index)
    {
        if (m_beam[index] is not { } beam) return;
        Vector2 way = Ship.GetParts(GetBall((index + 1) % kBallNum))!.GetGlobalPos2f() -
            Ship.GetParts(GetBall(index))!.GetGlobalPos2f();
        beam.Rotation = StgObject.DirToRotation(way);
        // Only the length follows the balls; the beam keeps its current width.
        beam.Size = new Vector2(beam.Size.X, way.Length());
    }

    private void ReleaseBeams()
    {
        // TearDown needs this as well, for a triangle may still be running when the behaviour
        // goes.
        for (int i = 0; i < kBallNum; i++) StgObject.AssignStrongReference(ref m_beam[i], null);
    }
}
