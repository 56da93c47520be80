namespace Quorvane.Menu;

/// <summary>A number that can be set: its limits, what it is now and in a fresh game, and the values with a mark.</summary>
public readonly record struct MnValue(int Min, int Max, int Now, int Default, int[]? Marks = null);
