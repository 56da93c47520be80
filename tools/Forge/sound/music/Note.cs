namespace Quorvane.Forge;

/// <summary>One note: its place and length are counted in units, of which a bar has sixteen.</summary>
/// <param name="Take">Strokes of another take sound a little different.</param>
internal readonly record struct Note(Instrument Instrument, double Start, double Length, int Semitone, double Gain, int Take = 0);
