namespace Quorvane.Playtest;

/// <summary>How well the bot sees, thinks and moves. Distances are units of the field, times frames.</summary>
public sealed record BotSkill
{
    /// <summary>As good as anybody can become: finds a way wherever one can be read.</summary>
    private static readonly BotSkill s_master = new();

    /// <summary>Somebody who plays now and then: what this one loses tells how hard a stage is.</summary>
    private static readonly BotSkill s_human = new()
    {
        NoticeFrames = 15, ShotsInView = 6, Misjudgement = 5f, Distance = 5f, EarlyFrames = 6f,
        PlanFrames = 10, Pace = 0.75f, Tremor = 0.5f, PlansBeforeBomb = 3,
    };

    private static readonly Dictionary<string, BotSkill> s_skills = new() { ["bot"] = s_master, ["human"] = s_human };

    /// <summary>How long a new shot goes unseen.</summary>
    public int NoticeFrames { get; private init; } = 15;

    /// <summary>The nearest ones; nobody follows more at a time.</summary>
    public int ShotsInView { get; private init; } = int.MaxValue;

    /// <summary>How far off the place of a shot is taken to be, at most.</summary>
    public float Misjudgement { get; private init; }

    /// <summary>How far from a shot it likes to pass.</summary>
    public float Distance { get; private init; } = 2f;

    /// <summary>How long before a danger arrives it likes to be out of its way.</summary>
    public float EarlyFrames { get; private init; }

    /// <summary>How long the hand goes on before it thinks again.</summary>
    public int PlanFrames { get; private init; } = 4;

    /// <summary>Of the full speed.</summary>
    public float Pace { get; private init; } = 1f;

    /// <summary>How unevenly the hand moves, as a part of its way.</summary>
    public float Tremor { get; private init; }

    /// <summary>So many in a row must look hopeless before it throws one.</summary>
    public int PlansBeforeBomb { get; private init; } = 1;

    /// <summary>None when that input is no bot.</summary>
    public static BotSkill? Find(string input) => s_skills.GetValueOrDefault(input);
}
