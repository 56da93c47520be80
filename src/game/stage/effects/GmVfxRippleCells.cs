namespace Quorvane.Game;

/// <summary>A grid of equal cells in the picture that all ripples share. Sizes are shares of that picture.</summary>
internal sealed class GmVfxRippleCells(int columns, int rows, float size, float left)
{
    public const int kNone = -1;

    private readonly bool[] m_is_using = new bool[columns * rows];
    private int m_using_count;

    public bool IsUsed => m_using_count > 0;

    public float Size => size;

    public void Clear()
    {
        Array.Clear(m_is_using);
        m_using_count = 0;
    }

    /// <summary>None when all are taken.</summary>
    public int Take()
    {
        int index = Array.IndexOf(m_is_using, false);
        if (index < 0) return kNone;
        m_is_using[index] = true;
        m_using_count++;
        return index;
    }

    public void GiveBack(int index)
    {
        if (index == kNone || !m_is_using[index]) return;
        m_is_using[index] = false;
        m_using_count--;
    }

    public Vector2 GetUpperLeft(int index) => new(left + index % columns * size, index / columns * size);
}
