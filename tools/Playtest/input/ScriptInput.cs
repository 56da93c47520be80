/*
 * Plays an input script by filling the host's input state once per frame. The constructor parses
 * all lines into sections, each with a condition for its beginning and steps whose frames count
 * from there. Play moves on to the next section when the current one is played out and the
 * condition holds, then applies every step that is active. A malformed line therefore shows up
 * before anything is played.
 */
using System.Globalization;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Host;

namespace Quorvane.Playtest;

/// <summary>
/// Plays lines such as "60 touch 160 284 [frames]", "90 key kA [frames]", "120 back" and "130 shot name". Loading takes no
/// set time, so a line "scene 6" or "play" lets those after it count from when that screen, or a play, has begun.
/// </summary>
public sealed class ScriptInput(string[] lines, Action<string> shoot)
{
    private const int kUsualFrames = 4;

    private readonly Section[] m_sections = ParseSections(lines);
    private int m_section;
    private int m_frame;

    private readonly record struct Step(int From, int Frames, Vector2? Touch, uint Buttons, bool IsBack, string? Shot);

    private sealed record Section(Func<bool> HasBegun, List<Step> Steps);

    public void Play(HostInputState state)
    {
        PlaytestInput.Idle(state);
        m_frame++;
        // The condition is asked only once the current steps are done, and one call moves on by
        // one section at most.
        if (m_section + 1 < m_sections.Length && IsPlayedOut() && m_sections[m_section + 1].HasBegun())
        {
            m_section++;
            // Later sections begin at frame 0, within this same call. The first begins at 1,
            // because the counter rises before it is used.
            m_frame = 0;
        }
        foreach (Step step in m_sections[m_section].Steps) Play(step, m_frame - step.From, state);
    }

    /// <summary>
    /// A step from 60 with 4 frames is active in frames 60 to 63 and played out at 64. A section
    /// without steps is played out at once.
    /// </summary>
    private bool IsPlayedOut() => m_sections[m_section].Steps.TrueForAll(step => m_frame >= step.From + step.Frames);

    private void Play(in Step step, int age, HostInputState state)
    {
        // Shots and back presses have a length of one frame, so they happen only at age 0.
        if (age < 0 || age >= step.Frames) return;
        if (step.Shot != null) shoot(step.Shot);
        // Buttons are joined, so keys whose times overlap are held together. Of overlapping
        // touches the later line wins, as it overwrites the place.
        state.Controllers[0].Buttons |= step.Buttons;
        state.IsBackPressed |= step.IsBack;
        if (step.Touch is not { } place) return;
        state.Pointer = PlaytestInput.ToPixels(place);
        state.Touches[0] = new HostTouchState(IsHeld: true, WasPressed: age == 0, WasReleased: false);
    }

    private static Section[] ParseSections(string[] lines)
    {
        // The first section needs no condition and takes the steps that come before any "scene" or
        // "play" line.
        List<Section> sections = [new(static () => true, [])];
        foreach (string line in lines.Select(line => line.Trim()).Where(line => line.Length > 0 && line[0] != '#'))
        {
            string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            try
            {
                if (ParseBeginning(words) is { } hasBegun) sections.Add(new Section(hasBegun, []));
                else sections[^1].Steps.Add(ParseStep(words));
            }
            catch (Exception e) when (e is FormatException or IndexOutOfRangeException or ArgumentException)
            {
                // Parsing errors of several kinds become one message that quotes the line.
                throw new ArgumentException($"Not a line of an input script: {line}");
            }
        }
        return [.. sections];
    }

    /// <summary>
    /// Returns null for an ordinary step. The condition is only built here; Play asks it later,
    /// frame by frame.
    /// </summary>
    private static Func<bool>? ParseBeginning(string[] words)
    {
        if (words[0] == "play") return static () => GmMain.Instance is { } play && play.IsStart();
        if (words[0] != "scene") return null;
        int id = Number(words[1]);
        return () => VcgSceneMng.GetSceneId() == id;
    }

    private static Step ParseStep(string[] words)
    {
        int from = Number(words[0]);
        return words[1] switch
        {
            "touch" => new Step(from, Length(words, 4), new Vector2(Number(words[2]), Number(words[3])), 0, false, null),
            "key" => new Step(from, Length(words, 3), null, 1u << (int)Enum.Parse<HostButton>(words[2]), false, null),
            "back" => new Step(from, 1, null, 0, true, null),
            "shot" => new Step(from, 1, null, 0, false, words[2]),
            _ => throw new FormatException(),
        };
    }

    /// <summary>
    /// The length is the optional last word, so its index depends on the deed: 4 after a touch's
    /// two coordinates, 3 after a key's name.
    /// </summary>
    private static int Length(string[] words, int index) => index < words.Length ? Number(words[index]) : kUsualFrames;

    private static int Number(string word) => int.Parse(word, CultureInfo.InvariantCulture);
}
