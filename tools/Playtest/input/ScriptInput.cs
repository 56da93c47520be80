using System.Globalization;
using Quorvane.Host;

namespace Quorvane.Playtest;

/// <summary>Plays touches and keys from lines such as "60 touch 160 284 [frames]", "90 key kA [frames]", "120 back".</summary>
public sealed class ScriptInput(string[] lines, Func<int> frame)
{
    private const int kUsualFrames = 4;

    private readonly Step[] m_steps = lines.Select(line => line.Trim())
        .Where(line => line.Length > 0 && line[0] != '#').Select(Parse).ToArray();

    private readonly record struct Step(int From, int Frames, Vector2? Touch, uint Buttons, bool IsBack);

    public void Play(HostInputState state)
    {
        PlaytestInput.Idle(state);
        foreach (Step step in m_steps)
        {
            int age = frame() - step.From;
            if (age < 0 || age >= step.Frames) continue;
            state.Controllers[0].Buttons |= step.Buttons;
            state.IsBackPressed |= step.IsBack;
            if (step.Touch is not { } place) continue;
            state.Pointer = PlaytestInput.ToPixels(place);
            state.Touches[0] = new HostTouchState(IsHeld: true, WasPressed: age == 0, WasReleased: false);
        }
    }

    private static Step Parse(string line)
    {
        string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        try
        {
            int from = Number(words[0]);
            return words[1] switch
            {
                "touch" => new Step(from, Length(words, 4), new Vector2(Number(words[2]), Number(words[3])), 0, false),
                "key" => new Step(from, Length(words, 3), null, 1u << (int)Enum.Parse<HostButton>(words[2]), false),
                "back" => new Step(from, 1, null, 0, true),
                _ => throw new FormatException(),
            };
        }
        catch (Exception e) when (e is FormatException or IndexOutOfRangeException or ArgumentException)
        {
            throw new ArgumentException($"Not a line of an input script: {line}");
        }
    }

    private static int Length(string[] words, int index) => index < words.Length ? Number(words[index]) : kUsualFrames;

    private static int Number(string word) => int.Parse(word, CultureInfo.InvariantCulture);
}
