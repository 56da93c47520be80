using Quorvane.Host;

namespace Quorvane.Framework;

/// <summary>
/// The controllers: input 0 is the keyboard, always there, the others are game pads. Menus and ship follow the
/// preferred one, which changes to whichever the player takes up.
/// </summary>
public static class VcgGameController
{
    private static readonly VcgGameControllerInput[] s_inputs = [new(), new(), new(), new()];
    private static int s_prior;

    /// <summary>Called on the main thread when a pad has disappeared.</summary>
    public static Action? OnDisconnect;

    public static int GetCount()
    {
        int count = 0;
        foreach (VcgGameControllerInput input in s_inputs) count += input.IsConnected ? 1 : 0;
        return count;
    }

    public static VcgGameControllerInput GetInput(int index) => s_inputs[index];

    /// <summary>The preferred controller while it is connected, else the first one that is.</summary>
    public static VcgGameControllerInput GetPriorInput()
    {
        if (s_inputs[s_prior].IsConnected) return s_inputs[s_prior];
        foreach (VcgGameControllerInput input in s_inputs)
        {
            if (input.IsConnected) return input;
        }
        return s_inputs[0];
    }

    public static void SetPriorControllerIndex(int index) => s_prior = Math.Clamp(index, 0, s_inputs.Length - 1);

    public static void Clear()
    {
        foreach (VcgGameControllerInput input in s_inputs) input.Clear();
    }

    internal static void Update(HostInputState state)
    {
        bool isLost = false;
        for (int i = 0; i < s_inputs.Length; i++)
        {
            bool wasConnected = s_inputs[i].IsConnected;
            s_inputs[i].Update(state.Controllers[i]);
            isLost |= wasConnected && !s_inputs[i].IsConnected;
        }
        FollowPlayer();
        if (isLost) OnDisconnect?.Invoke();
    }

    private static void FollowPlayer()
    {
        if (GetPriorInput().IsAnyHeld) return;
        int used = Array.FindIndex(s_inputs, static input => input.IsAnyDown);
        if (used >= 0) s_prior = used;
    }
}
