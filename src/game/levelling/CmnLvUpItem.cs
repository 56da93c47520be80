namespace Quorvane.Game.Levelling;

public sealed class CmnLvUpItem(int level)
{
    /// <summary>The level that was bought, whatever level is in force.</summary>
    public int GetLvRaw() => level;
}
