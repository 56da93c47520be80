namespace Quorvane.Host;

/// <summary>The machine cannot give what the program needs. The message is one sentence for the player.</summary>
public sealed class HostException(string message) : Exception(message);
