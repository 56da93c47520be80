namespace Quorvane.Game;

/// <summary>What the levels of an item stand for: rows of values, each with one value a level.</summary>
public sealed class CmnLvUpItemSpecWork(params float[][] rows)
{
    public int LevelNum => rows[0].Length;

    public float Get(int level, int index) => rows[index][level];
}
