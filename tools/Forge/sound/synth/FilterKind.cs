/*
 * Picks which of the outputs worked out by Filter.Next is returned.
 */
namespace Quorvane.Forge;

internal enum FilterKind { LowPass, BandPass, HighPass }
