namespace Quorvane.Game;

/// <summary>Lets the maker of a ripple place it anew in every frame.</summary>
public delegate void GmVfxRippleCalcPosAndSizeFunc(GmVfx obj, out Vector2 pos, out Vector2 size);
