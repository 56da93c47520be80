namespace Quorvane.Core;

/// <summary>Numbers that actions move: a value of its own or the fields of a game object.</summary>
public interface IVclActionCells
{
    ref float FloatCell(int index) => throw new NotSupportedException("There are no float cells here.");

    ref int IntCell(int index) => throw new NotSupportedException("There are no int cells here.");
}
