using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A bomb of the ship.</summary>
public class GmPlyBomb : StgObjectBulletEmitters;
