using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>The words that bullet scripts are written in, next to the steps themselves.</summary>
public static class BulletWords
{
    [ThreadStatic] private static ApDifficulty s_difficulty;

    /// <summary>
    /// The difficulty that a script is being made for. Each script is made five times, so it can simply count with what
    /// <see cref="By"/> gives.
    /// </summary>
    public static ApDifficulty Difficulty
    {
        get => s_difficulty;
        internal set => s_difficulty = value;
    }

    /// <summary>The one of five that belongs to the difficulty.</summary>
    public static T By<T>(T novice, T easy, T normal, T hard, T veryHard) => Difficulty switch
    {
        ApDifficulty.kNovice => novice,
        ApDifficulty.kEasy => easy,
        ApDifficulty.kNormal => normal,
        ApDifficulty.kHard => hard,
        _ => veryHard,
    };

    /// <summary>At the target.</summary>
    public static Direction Aim() => Aim(0f);

    /// <summary>So many degrees beside the target.</summary>
    public static Direction Aim(Expression beside) => new(BLADirType.kAim, beside);

    /// <summary>0 is up the screen, 90 right, 180 down.</summary>
    public static Direction At(Expression degrees) => new(BLADirType.kAbsolute, degrees);

    /// <summary>From where the shooter flies.</summary>
    public static Direction Ahead(Expression degrees) => new(BLADirType.kRelative, degrees);

    /// <summary>From how the shooter is turned.</summary>
    public static Direction Turned(Expression degrees) => new(BLADirType.kRotation, degrees);

    /// <summary>From the last shot.</summary>
    public static Direction Next(Expression degrees) => new(BLADirType.kSequence, degrees);

    /// <summary>Where the last shot went; the next one is so many degrees further.</summary>
    public static Direction Then(Expression degrees) => new(BLADirType.kAfterSequence, degrees);
}
