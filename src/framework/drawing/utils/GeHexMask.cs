/*
 * Runs a fixed grid of 300 hexagon cells through hidden, appearing, staying, disappearing and
 * done. The caller sets the circle, then calls Update with the elapsed time and Draw to show the
 * result. Both return at once while the circle's radius is zero or less, which is also how an
 * ended wave goes idle. The cells share the circle and the ending flag but keep their own radius
 * and timer, so each opens and closes by itself.
 */
namespace Quorvane.Framework;

/// <summary>
/// A wave of hexagons over the whole view. Cells that a growing circle touches open, stay and close again, once
/// each: a closed cell stays closed until <see cref="Reset"/>, even when the circle rests on it.
/// </summary>
public sealed class GeHexMask
{
    private const int kColumns = 12;
    private const int kRows = 25;
    private const int kCells = kColumns * kRows;
    private const int kSegments = 6;
    private const int kPointedTopAngle = 5461;
    private const float kRadius = 15f;
    private const float kFirstRadius = 5f;
    private const float kOpenSpeed = 10f;
    private const float kCloseSpeed = 8f;

    /// <summary>
    /// Centres under the same index as in m_cells, row by row with 12 to a row, so index 12 begins
    /// the second row.
    /// </summary>
    private static readonly Vector2[] kPositions = MakePositions();

    private readonly Cell[] m_cells = new Cell[kCells];
    private Vector2 m_center;
    private float m_rangeRadius;
    private bool m_isEnding;

    public GeHexMask() => Reset();

    private enum CellState : byte
    {
        /// <summary>
        /// Must stay the zero value: Reset clears the cells to zero and so returns them to this
        /// state.
        /// </summary>
        kHidden,
        kAppear,
        kStay,
        kDisappear,
        kDone,
    }

    public VcgBlendMode Blend { get; set; } = VcgBlendMode.kReverse;

    /// <summary>Filled, or outlines only.</summary>
    public bool IsFill { get; set; } = true;

    /// <summary>How long a cell stays open.</summary>
    public float StayTime { get; set; } = 2f;

    public Color4f Color { get; set; } = Color4f.White;

    /// <summary>Stops the cells where they are.</summary>
    public bool Pause { get; set; }

    public void Reset()
    {
        Array.Clear(m_cells);
        m_rangeRadius = 0f;
        m_isEnding = false;
        Pause = false;
    }

    /// <summary>Cells that touch the circle open from now on.</summary>
    public void SetDrawRangeCircle(Vector2 center, float radius)
    {
        m_center = center;
        m_rangeRadius = radius;
        // A new circle cancels End, so hidden cells can open again.
        m_isEnding = false;
    }

    public void SetDrawRangeCircle(float x, float y, float radius) => SetDrawRangeCircle(new Vector2(x, y), radius);

    /// <summary>Opens the touched cells at once, for a time of their own.</summary>
    public void SetHexStateToStay(float stayTime) =>
        SetTouchedCells(new Cell { State = CellState.kStay, Radius = kRadius, StayTime = stayTime });

    /// <summary>Keeps the touched cells from ever opening.</summary>
    public void SetHexStateToDone() => SetTouchedCells(new Cell { State = CellState.kDone });

    /// <summary>No further cell opens; the open ones run out.</summary>
    public void End() => m_isEnding = true;

    public void Update(float elapsed)
    {
        // A pause holds growth and timers only; Draw goes on showing the cells.
        if (Pause || m_rangeRadius <= 0f) return;
        bool isVisible = false;
        for (int i = 0; i < kCells; i++)
        {
            UpdateCell(i, elapsed);
            // Read after the step, so a cell that has just opened counts and one that has just
            // closed does not.
            isVisible |= m_cells[i].Radius > 0f;
        }
        // The radius is kept until the last open cell has closed, because Draw also stops at zero.
        if (m_isEnding && !isVisible) m_rangeRadius = 0f;
    }

    public void Draw()
    {
        if (m_rangeRadius <= 0f) return;
        VcgDraw.Program = VcgShaderProgram.kPrimitive;
        VcgDraw.Blend = Blend;
        VcgDraw.Texture = 0;
        VcgDraw.ForceAppend = false;
        uint color = Color.ToU32();
        for (int i = 0; i < kCells; i++)
        {
            float radius = m_cells[i].Radius;
            if (radius <= 0f) continue;
            var pos = new Point3f(kPositions[i], 0f);
            if (IsFill) GeGraphicsUtil.DrawCircleFillAs(kSegments, pos, radius, color, kPointedTopAngle);
            else GeGraphicsUtil.DrawCircleLineAs(kSegments, pos, radius, color, kPointedTopAngle);
            // Set only after a hexagon was really drawn, so the first visible one has false even
            // when hidden cells come before it.
            VcgDraw.ForceAppend = true;
        }
        VcgDraw.ForceAppend = false;
    }

    private void UpdateCell(int index, float elapsed)
    {
        ref Cell cell = ref m_cells[index];
        switch (cell.State)
        {
            case CellState.kHidden when !m_isEnding && IsTouched(index):
                // StayTime is copied here, so changing the property affects only cells that open
                // later. Growing from 5 to 15 at 10 per unit of elapsed then takes 1 unit.
                cell = new Cell { State = CellState.kAppear, Radius = kFirstRadius, StayTime = StayTime };
                break;
            case CellState.kAppear:
                cell.Radius += kOpenSpeed * elapsed;
                if (cell.Radius < kRadius) break;
                cell.Radius = kRadius;
                // With a stay time of zero or less the cell skips kStay and shrinks from the next
                // Update on.
                cell.State = cell.StayTime > 0f ? CellState.kStay : CellState.kDisappear;
                break;
            case CellState.kStay:
                cell.Time += elapsed;
                if (cell.Time >= cell.StayTime) cell.State = CellState.kDisappear;
                break;
            case CellState.kDisappear:
                cell.Radius -= kCloseSpeed * elapsed;
                // A fresh cell has radius 0, so an overshoot below zero is not kept. No case
                // handles kDone, which is why the cell stays closed.
                if (cell.Radius <= 0f) cell = new Cell { State = CellState.kDone };
                break;
        }
    }

    /// <summary>
    /// Works with the circle last set, so that must come first. Cells that have left kHidden keep
    /// their state, and End does not prevent the change.
    /// </summary>
    private void SetTouchedCells(Cell cell)
    {
        for (int i = 0; i < kCells; i++)
            if (m_cells[i].State == CellState.kHidden && IsTouched(i)) m_cells[i] = cell;
    }

    private bool IsTouched(int index)
    {
        // Adding a cell's full radius counts it as touched once the circle meets its outer circle.
        // A radius of 100 gives a reach of 115, so squared distances up to 13225 pass without a
        // square root.
        float reach = m_rangeRadius + kRadius;
        return Vec2f.CalcDist2(kPositions[index], m_center) <= reach * reach;
    }

    private static Vector2[] MakePositions()
    {
        const float columnStep = 80f / 3f;
        const float rowStep = 22.72f;
        const float rowShift = columnStep / 4f; // odd rows stand in the gaps of the even ones
        var positions = new Vector2[kCells];
        for (int i = 0; i < kCells; i++)
        {
            (int row, int column) = Math.DivRem(i, kColumns);
            // Shifts of 6.67 to either side set neighbouring rows 13.33 apart, half a column step.
            // Cell 0 lands near (6.67, 11.36) and cell 12 near (20, 34.08).
            float shift = row % 2 == 0 ? -rowShift : rowShift;
            positions[i] = new Vector2(160f + (column - 5.5f) * columnStep + shift, 284f + (row - 12) * rowStep);
        }
        return positions;
    }

    private struct Cell
    {
        public CellState State;
        public float Radius;
        public float Time;
        public float StayTime;
    }
}
