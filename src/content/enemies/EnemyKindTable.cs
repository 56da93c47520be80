using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>The kinds of one family. A static field of this type is all it takes: the game finds it by itself.</summary>
public sealed class EnemyKindTable : Dictionary<GmEnemyType, EnemyKind>;
