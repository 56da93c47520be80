/*
 * Turns the input option into the method that fills the host's input state each frame, and holds
 * two helpers that the players share.
 */
using Quorvane.Host;

namespace Quorvane.Playtest;

/// <summary>Finds who plays.</summary>
public static class PlaytestInput
{
    public const string kNobody = "none";

    private static readonly Vector2 s_view = new(320, 568);

    /// <summary>
    /// The cases are tried in order, so a bot skill wins over the fixed words below it. Whatever
    /// matches nothing is taken as the path of a script, which is read right here.
    /// </summary>
    public static Action<HostInputState> Create(PlaytestOptions options, Action<string> shoot) => options.Input switch
    {
        kNobody => Idle,
        _ when BotSkill.Find(options.Input) is { } skill => new BotInput(skill, options.Seed).Play,
        "keys" => new StudentInput(hasMouse: false, isLazy: false).Play,
        "mouse" => new StudentInput(hasMouse: true, isLazy: false).Play,
        "lazy" => new StudentInput(hasMouse: false, isLazy: true).Play,
        "monkey" => new MonkeyInput(options.Seed).Play,
        string file => new ScriptInput(File.ReadAllLines(file), shoot).Play,
    };

    /// <summary>From the 320 x 568 view to pixels.</summary>
    public static Vector2 ToPixels(Vector2 place) => place * HostWindow.RenderSize / s_view;

    public static void Idle(HostInputState state) => state.Controllers[0].IsConnected = true;
}
