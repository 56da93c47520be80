namespace Quorvane.Stg;

/// <summary>What expressions can ask for while a script runs. Directions are degrees.</summary>
public interface IBLASpecialValue
{
    float BLA_GetRand();

    float BLA_GetRank();

    float BLA_GetGlobalVariable(uint id);

    float BLA_GetVariable(uint id);

    float BLA_GetDirection();

    float BLA_GetAimDirection();

    float BLA_GetSpeed();

    /// <summary>Passes that the latest repeat has completed.</summary>
    uint BLA_GetRepeat();
}
