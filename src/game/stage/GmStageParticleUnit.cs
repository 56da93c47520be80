namespace Quorvane.Game;

/// <summary>A particle of the background.</summary>
public sealed class GmStageParticleUnit : VclObjectPoolItem;
