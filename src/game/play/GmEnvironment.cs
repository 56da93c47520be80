/*
 * Tells the engine that the field scrolls vertically, with its size and centre taken from the
 * fixed world constants of SysScreen.
 */
using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>The play-field of this game.</summary>
public sealed class GmEnvironment : StgEnvironment
{
    protected override StgEnvScrollType GetScrollType() => StgEnvScrollType.kVertical;

    protected override Vector2 GetWorldSize() => SysScreen.kGameWorldSize;

    protected override Vector2 GetWorldCenter() => SysScreen.kGameWorldCenter;
}
