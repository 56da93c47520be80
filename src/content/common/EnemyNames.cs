using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>
/// Names for the enemies that most stages are made of. A name means the same in every stage, in the texts of its waves too.
/// All others are called by their kind. Import them with "using static".
/// </summary>
internal static class EnemyNames
{
    /// <summary>The smallest fighter. It dives, and bends its way to the ship.</summary>
    public const GmEnemyType kDiver = GmEnemyType.kA00;

    /// <summary>Drops in, fires a shot or two at the ship and leaves upward. It comes in rows.</summary>
    public const GmEnemyType kArcher = GmEnemyType.kA01;

    /// <summary>A larger one that stays where it appears, fires fans, and says farewell with a ring.</summary>
    public const GmEnemyType kSentry = GmEnemyType.kA02;

    /// <summary>Bright green. Slow flowers open around it, and with its end all shots become items.</summary>
    public const GmEnemyType kFlower = GmEnemyType.kA03;

    /// <summary>Its rings fill the air, but with its end all shots become items: danger pays.</summary>
    public const GmEnemyType kRedOne = GmEnemyType.kA10;

    /// <summary>What it fires hangs in the air, and opens when it is destroyed.</summary>
    public const GmEnemyType kBud = GmEnemyType.kA14;

    /// <summary>Stays where it appears, and its fans walk to and fro over the ship.</summary>
    public const GmEnemyType kScout = GmEnemyType.kA18;

    /// <summary>Weaves down among its double rings.</summary>
    public const GmEnemyType kWeaver = GmEnemyType.kA20;

    /// <summary>Creeps after the ship, and beats rings with a door.</summary>
    public const GmEnemyType kHeart = GmEnemyType.kA21;

    /// <summary>The smallest gunship, and the most frequent: a fan, and then a second one in the gaps of the first.</summary>
    public const GmEnemyType kGunship = GmEnemyType.kB01;

    /// <summary>Comes down, and turns five arms of beads.</summary>
    public const GmEnemyType kMill = GmEnemyType.kH00;

    /// <summary>Drifts to the middle and back in a wheel of light that grows out of it.</summary>
    public const GmEnemyType kLightWheel = GmEnemyType.kH01;

    /// <summary>A yellow mine that sinks and harms nobody. With its end all shots become items.</summary>
    public const GmEnemyType kLantern = GmEnemyType.kOA03;
}
