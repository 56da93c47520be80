using Quorvane.App;

namespace Quorvane.Playtest;

/// <summary>
/// The neighbourhood of the ship in each frame of the next second, as cells a frame's move wide. Whoever sees a danger
/// marks where it will be; from the last frame back to the first, each cell then learns what the best way on from it costs.
/// </summary>
public sealed class DangerMap
{
    public const int kFrames = 60;

    private const float kCell = 4f; // how far the ship moves in a frame
    private const int kRadius = 30;
    private const int kSide = 2 * kRadius + 1;
    private const int kCells = kSide * kSide;
    private const float kHit = 1000f;
    private const float kCertainty = 0.93f; // of what is seen, per frame
    private const int kCorneredFrames = 6;
    private const float kWall = 1e6f;
    private const float kShipRadius = 7f; // how near it comes to the edge of the field
    private const float kDistanceCost = 0.0005f;

    /// <summary>Staying is the first choice.</summary>
    private static readonly (int X, int Y)[] s_steps =
        [(0, 0), (0, 1), (-1, 0), (1, 0), (0, -1), (-1, 1), (1, 1), (-1, -1), (1, -1)];

    private static readonly float[] s_hitCosts =
        [.. Enumerable.Range(0, kFrames).Select(frame => kHit * MathF.Pow(kCertainty, frame))];

    private readonly float[] m_costs = new float[kFrames * kCells];
    private readonly float[] m_ways = new float[kCells];
    private readonly float[] m_rows = new float[kCells];
    private Vector2 m_corner;

    /// <summary>Forgets all dangers. Between two safe ways the one nearer to home is better.</summary>
    public void Begin(Vector2 ship, Vector2 home)
    {
        m_corner = ship - new Vector2(kRadius * kCell);
        Vector2 last = SysScreen.kGameWorldMainSize - new Vector2(kShipRadius);
        for (int i = 0; i < kCells; i++)
        {
            Vector2 pos = m_corner + new Vector2(i % kSide, i / kSide) * kCell;
            bool isInside = pos.X >= kShipRadius && pos.Y >= kShipRadius && pos.X <= last.X && pos.Y <= last.Y;
            m_ways[i] = isInside ? kDistanceCost * (MathF.Abs(pos.X - home.X) + MathF.Abs(pos.Y - home.Y)) : kWall;
        }
        for (int frame = 0; frame < kFrames; frame++) m_ways.CopyTo(m_costs, frame * kCells);
    }

    /// <summary>The ship must not be in this rectangle in this frame, counted from 0 for the next.</summary>
    public void Mark(int frame, Vector2 center, Vector2 half, float weight = 1f)
    {
        Vector2 from = (center - half - m_corner) / kCell;
        Vector2 to = (center + half - m_corner) / kCell;
        int left = Math.Max((int)MathF.Ceiling(from.X), 0);
        int right = Math.Min((int)MathF.Floor(to.X), kSide - 1);
        int top = Math.Max((int)MathF.Ceiling(from.Y), 0);
        int bottom = Math.Min((int)MathF.Floor(to.Y), kSide - 1);
        float cost = s_hitCosts[frame] * weight;
        for (int y = top; y <= bottom; y++)
        {
            int row = frame * kCells + y * kSide;
            for (int x = left; x <= right; x++) m_costs[row + x] = MathF.Max(m_costs[row + x], cost);
        }
    }

    /// <summary>The first steps of the best way. Cornered is who is hit on each of them, and soon.</summary>
    public void Plan(Span<Vector2> steps, out bool isCornered)
    {
        for (int frame = kFrames - 1; frame > 0; frame--) AddBestWayOn(frame);

        int cell = kRadius * kSide + kRadius;
        isCornered = false;
        for (int frame = 0; frame < steps.Length; frame++)
        {
            (int X, int Y) step = ChooseStep(frame, cell);
            cell += step.Y * kSide + step.X;
            steps[frame] = new Vector2(step.X, step.Y) * kCell;
            if (frame == 0) isCornered = m_costs[cell] >= s_hitCosts[kCorneredFrames];
        }
    }

    private (int X, int Y) ChooseStep(int frame, int cell)
    {
        ReadOnlySpan<float> costs = m_costs.AsSpan(frame * kCells, kCells);
        (int X, int Y) best = s_steps[0];
        foreach ((int x, int y) in s_steps)
        {
            if (costs[cell + y * kSide + x] < costs[cell + best.Y * kSide + best.X]) best = (x, y);
        }
        return best;
    }

    /// <summary>To the costs of the frame before, each cell adds the best that it can reach in this one.</summary>
    private void AddBestWayOn(int frame)
    {
        m_costs.AsSpan(frame * kCells, kCells).CopyTo(m_ways);
        SpreadBest();
        int first = (frame - 1) * kCells;
        int i = 0;
        for (; i <= kCells - Vector<float>.Count; i += Vector<float>.Count)
            (new Vector<float>(m_ways, i) + new Vector<float>(m_costs, first + i)).CopyTo(m_costs, first + i);
        for (; i < kCells; i++) m_costs[first + i] += m_ways[i];
    }

    /// <summary>Each cell takes the best of itself and its eight neighbours: first along the rows, then across them.</summary>
    private void SpreadBest()
    {
        TakeBest(m_ways, m_rows, 1);
        TakeBest(m_rows, m_ways, kSide);
    }

    /// <summary>Rows run into each other at their ends, too far from the ship to matter.</summary>
    private static void TakeBest(float[] source, float[] best, int distance)
    {
        int end = kCells - distance;
        source.AsSpan(0, distance).CopyTo(best);
        source.AsSpan(end).CopyTo(best.AsSpan(end));
        int i = distance;
        for (; i <= end - Vector<float>.Count; i += Vector<float>.Count)
        {
            Vector<float> sides = Vector.Min(new Vector<float>(source, i - distance), new Vector<float>(source, i + distance));
            Vector.Min(sides, new Vector<float>(source, i)).CopyTo(best, i);
        }
        for (; i < end; i++) best[i] = MathF.Min(source[i], MathF.Min(source[i - distance], source[i + distance]));
    }
}
