namespace Quorvane.Content;

/// <summary>What the ship tells its scripts, all from how far it is levelled.</summary>
internal static class PlayerVariables
{
    public const string kTurnPerFrame = "v5"; // of a missile, after its target
    public const string kDirection = "v6";
    public const string kSpeed = "v7";
    public const string kSecondWait = "v8";
    public const string kWait = "v9";
}
