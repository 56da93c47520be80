using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>The kinds of one family. The game finds every static field of this type.</summary>
public sealed class EnemyKindTable : Dictionary<GmEnemyType, EnemyKind>;
