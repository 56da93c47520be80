using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Game.GmBlaType;
using static Quorvane.Game.GmEnemyType;

namespace Quorvane.Game;

/// <summary>
/// Two rows of blocks with a door. On each beat the block beside it steps into it, so that the door wanders. The rain that
/// falls from them is open where the door is going to be: who stays below it is safe, and hits the core.
/// </summary>
public sealed class GmBoss03AwakeDoors(StgObject obj) : GmBoss03AwakeBehavior(obj)
{
    private const float kLifeTime = 1500f;
    private const float kBlock = 64f;
    private const float kFirstRow = 186f;
    private const float kFall = 340f; // from above the field
    private const float kFallFrames = 60f;
    private const int kColumns = 5;
    private const int kRows = 2;

    /// <summary>One column a beat, there and back.</summary>
    private static readonly int[] s_doors = [2, 3, 4, 3, 2, 1, 0, 1];

    protected override float LifeTime => kLifeTime;

    protected override void SetupAppear()
    {
        base.SetupAppear();
        for (int row = 0; row < kRows; row++)
        {
            for (int column = 0; column < kColumns; column++)
            {
                if (column != s_doors[0]) DropBlock(row, column);
            }
        }
        Timeline.Of(m_boss).Wait(kFallFrames + 30f).Run();
    }

    protected override void OnBeat(int beat)
    {
        if (beat > 0) MoveDoor(from: GetDoor(beat - 1), to: GetDoor(beat));
        Fire(kBoss03Awake_Rain, GetColumn(GetDoor(beat + 1)) - m_boss.GetGlobalPos2f().X);
        if (beat % 2 == 1) Fire(kBoss03Awake_Needles);
    }

    private static int GetDoor(int beat) => s_doors[beat % s_doors.Length];

    private static float GetColumn(int column) => (column + 0.5f) * kBlock;

    private static void DropBlock(int row, int column)
    {
        bool isClock = row == kRows - 1 && column % 2 == 1; // it ends all shots
        GmEnemyType type = isClock ? kOG02 : (row + column) % 2 == 0 ? kOG04 : kOG05;
        GmEnemy block = PlaceLooseGuard(type, new Vector2(GetColumn(column), kFirstRow + row * kBlock - kFall));
        block.RunAction(block.ActionMoveBy(0f, kFall, kFallFrames, VclActionTimingMode.kEaseIn));
    }

    private static void MoveDoor(int from, int to)
    {
        VclBuffer<GmEnemy> enemies = GmWorld.Instance.Enemies;
        for (int i = 0; i < enemies.Count; i++)
        {
            GmEnemy block = enemies[i];
            if (block.EnemyId != kGuardId || MathF.Abs(block.GetLocalPos2f().X - GetColumn(to)) > kBlock / 2f) continue;
            block.RunAction(block.ActionMoveBy(GetColumn(from) - GetColumn(to), 0f, kStepFrames, kSmooth));
        }
        Shake(GeCameraEffectType.kRandomShakeS, 6f);
    }
}
