using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>The scripts of one file, by their names.</summary>
public sealed class BulletScriptTable : Dictionary<GmBlaType, Action<BulletScript>>;
