using Quorvane.Game;

namespace Quorvane.Playtest;

/// <summary>How a kind of enemy looks in the middle of a fight.</summary>
/// <param name="Scale">Of its picture.</param>
/// <param name="Dots">Their colour, when they show while it lives.</param>
public sealed record KindPortrait(GmEnemyType Kind, GmEmyAppearanceType Look, float Scale, Color4f? Dots);
