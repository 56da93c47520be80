using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>What the shots of a script have in common, until it says otherwise.</summary>
internal readonly record struct ShotLook(int Appearance, GmBlaAttrFlag Attr, Expression X, Expression Y)
{
    public static readonly ShotLook Default = new(-1, 0, 0f, 0f);
}
