using Quorvane.App;

namespace Quorvane.Content;

/// <summary>
/// Scripts are written once for every difficulty, so what differs is simply counted with: <c>By(4, 5, 6, 8, 10)</c>.
/// </summary>
public static class Difficulties
{
    [ThreadStatic] private static ApDifficulty s_current;

    /// <summary>The one that a script is being written for.</summary>
    public static ApDifficulty Current
    {
        get => s_current;
        internal set => s_current = value;
    }

    /// <summary>The one of five that belongs to the difficulty.</summary>
    public static T By<T>(T novice, T easy, T normal, T hard, T veryHard) => s_current switch
    {
        ApDifficulty.kNovice => novice,
        ApDifficulty.kEasy => easy,
        ApDifficulty.kNormal => normal,
        ApDifficulty.kHard => hard,
        _ => veryHard,
    };
}
