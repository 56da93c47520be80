using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>The words that bullet scripts are written in, next to the steps themselves.</summary>
public static class BulletWords
{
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
