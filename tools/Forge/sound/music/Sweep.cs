namespace Quorvane.Forge;

/// <summary>A filter that opens or closes over an instrument for some time.</summary>
internal readonly record struct Sweep(Instrument Instrument, double Start, double End, double From, double To);
