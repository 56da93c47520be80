namespace Quorvane.Framework;

/// <summary>Draws at its place in the replay, on the main thread. Keep the delegate: making one each frame allocates.</summary>
public delegate void VcgDrawAction(int parameter);
