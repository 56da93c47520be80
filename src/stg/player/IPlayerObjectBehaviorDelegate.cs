namespace Quorvane.Stg;

/// <summary>What a ship's behaviour leaves to the game.</summary>
public interface IPlayerObjectBehaviorDelegate
{
    /// <summary>The nearest place that the ship may be at.</summary>
    Vector2 GetAdjustInWorld(Vector2 pos);

    /// <summary>The last ship was lost: offers to continue.</summary>
    void ContinueProposal();
}
