namespace Quorvane.Playtest;

/// <summary>A grade of a boss that was fought, from its entrance to the end of its break-up.</summary>
public sealed class BossGrade(int grade)
{
    public int Grade => grade;

    /// <summary>Steps of the play.</summary>
    public int Frames { get; set; }

    public bool IsEnded { get; set; }
}
