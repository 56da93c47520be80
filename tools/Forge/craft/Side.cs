namespace Quorvane.Forge;

/// <summary>How a craft is coloured and lit.</summary>
internal enum Side { Air, Ground, Player }
