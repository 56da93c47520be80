using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A bomb of the ship. The ship owns one of each type and moves and draws those that burn.</summary>
public class GmPlyBomb : StgObjectBulletEmitters
{
    /// <summary>The end sequence has begun.</summary>
    public bool Ending { get; private set; }

    public bool isDelayBomb { get; private set; }

    public bool isDecoy { get; private set; }

    // The ship's longest way in a frame while the bomb burns; below 0: no limit.
    public float moveMaxByScreen { get; protected set; } = 5f;
    public float moveMaxByController { get; protected set; } = 5f;

    public static GmPlyBomb Create(GmPlayer player, GmPlyBombType type)
    {
        var bomb = new GmPlyBomb();
        bomb.Create(player.GetGlobalPos());
        return bomb;
    }

    public virtual void OnUse()
    {
    }

    public virtual bool CanFireBomb() => true;

    public virtual bool CanChangePlyType() => true;

    /// <summary>Before the ship throws the bomb of its type.</summary>
    public virtual void OnFireAnotherBomb(ApPlayerType type)
    {
    }

    public override bool Update(float elapsed)
    {
        RequestRemove();
        return false;
    }
}
