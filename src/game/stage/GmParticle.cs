namespace Quorvane.Game;

/// <summary>A spark of a burst.</summary>
public sealed class GmParticle : VclObjectPoolItem;
