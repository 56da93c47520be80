using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>
/// What differs between the difficulties, in the same words for enemies, their shots and stages. Import them with "using
/// static".
/// </summary>
public static class DifficultyWords
{
    [ThreadStatic] private static ApDifficulty? s_written;

    /// <summary>The play's, or while a script is written the one that it is written for.</summary>
    public static ApDifficulty Difficulty => s_written ?? (ApDifficulty)StgKit.GetDifficulty();

    /// <summary>The one of five that belongs to the difficulty.</summary>
    public static T By<T>(T novice, T easy, T normal, T hard, T heaven) => Difficulty switch
    {
        ApDifficulty.kNovice => novice,
        ApDifficulty.kEasy => easy,
        ApDifficulty.kNormal => normal,
        ApDifficulty.kHard => hard,
        _ => heaven,
    };

    /// <summary>Scripts are written once for each difficulty, so they can simply count with what <see cref="By"/> gives.</summary>
    internal static void WriteForEach(Action<ApDifficulty> write)
    {
        try
        {
            for (ApDifficulty difficulty = 0; difficulty < ApDifficulty.kNum; difficulty++)
            {
                s_written = difficulty;
                write(difficulty);
            }
        }
        finally
        {
            s_written = null;
        }
    }
}
