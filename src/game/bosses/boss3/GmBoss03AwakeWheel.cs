using Quorvane.Stg;
using static Quorvane.Game.GmBlaType;
using static Quorvane.Game.GmEnemyType;

namespace Quorvane.Game;

/// <summary>
/// The blocks close around the core and turn on the beat, now twice as fast. This time the core fires through their two doors:
/// where it can be hit, it hits.
/// </summary>
public sealed class GmBoss03AwakeWheel(StgObject obj) : GmBoss03AwakeBehavior(obj)
{
    private const float kLifeTime = 1500f;
    private const float kLife = 1500f;
    private const float kHeight = 130f;
    private const float kRadius = 106f;
    private const float kRadiusBefore = 330f;
    private const float kCloseFrames = 70f;
    private const int kPlaces = 10;
    private const int kPlace = VclMath.kAngle360 / kPlaces;
    private const int kDoor = 2; // places
    private const int kClock = 3; // the block in the middle of each half: it ends all shots
    private const int kStepsToTurn = 12; // then it goes back

    private int m_step;

    protected override float LifeTime => kLifeTime;

    protected override float BeatFrames => kBar / 2f;

    protected override void SetupAppear()
    {
        base.SetupAppear();
        m_boss.ReviveWithLife(kLife, kLife);
        for (int place = 0; place < kPlaces; place++)
        {
            if (place % (kPlaces / 2) < kDoor) continue;
            GmEnemy block = PlaceLooseGuard(place % (kPlaces / 2) == kClock ? kOG02 : kOG05, m_boss.GetGlobalPos2f() - new Vector2(0f, kRadiusBefore));
            block.GetWork().m_data_u32_0 = (uint)place;
        }
        Timeline.Of(m_boss).MoveTo(StgEnvironment.WorldCenterX, kHeight, kCloseFrames, kSmooth).Wait(20f).Run();
    }

    protected override bool UpdateAppear(float elapsed)
    {
        float closed = MathF.Min(m_state_time / kCloseFrames, 1f);
        PlaceBlocks(0f, VclMath.Lerp(kRadiusBefore, kRadius, closed));
        return base.UpdateAppear(elapsed);
    }

    protected override bool UpdateNormal(float elapsed)
    {
        bool isOver = base.UpdateNormal(elapsed);
        float moved = MathF.Min(m_state_time % BeatFrames / kStepFrames, 1f);
        PlaceBlocks(VclMath.Lerp(GetTurn(m_step - 1), GetTurn(m_step), moved), kRadius);
        return isOver;
    }

    protected override void OnBeat(int beat)
    {
        const float quarter = 90f; // a script counts from above, the wheel from the right
        m_step = beat;
        float door = (GetTurn(beat) + (kDoor - 1) / 2f) * 360f / kPlaces;
        Fire(kBoss03Awake_Jets, door + quarter);
        if (beat % 4 == 2) Fire(kBoss03Awake_Needles);
    }

    /// <summary>In places.</summary>
    private static int GetTurn(int step)
    {
        int turn = Math.Max(step, 0) % (2 * kStepsToTurn);
        return Math.Min(turn, 2 * kStepsToTurn - turn);
    }

    private void PlaceBlocks(float turn, float radius)
    {
        VclBuffer<GmEnemy> enemies = GmWorld.Instance.Enemies;
        for (int i = 0; i < enemies.Count; i++)
        {
            GmEnemy block = enemies[i];
            if (block.EnemyId != kGuardId) continue;
            int angle = (int)((block.GetWork().m_data_u32_0 + turn) * kPlace);
            block.Rotation = angle;
            block.SetLocalPos2f(m_boss.GetGlobalPos2f() + radius * VclMath.CosSin(angle));
        }
    }
}
