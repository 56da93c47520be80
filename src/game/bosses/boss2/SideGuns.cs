using Quorvane.Stg;
using static Quorvane.Game.GmBoss02PartsType;

namespace Quorvane.Game;

/// <summary>The two guns at the battleship's sides, which look at the player's ship as far as their mounts let them.</summary>
internal sealed class SideGuns(Battleship ship)
{
    private const int kTurn = 131;

    private static readonly int kLeftFrom = VclMath.Deg2Ang(125f);
    private static readonly int kLeftTo = VclMath.Deg2Ang(30f);
    private static readonly int kRightFrom = VclMath.Deg2Ang(330f);
    private static readonly int kRightTo = VclMath.Deg2Ang(235f);

    private int m_left; // from the body
    private int m_right;

    /// <summary>From now on they don't simply turn with the body.</summary>
    public void Release()
    {
        ship.SetIsApplyBodyRotation(kBatterySideL, false);
        ship.SetIsApplyBodyRotation(kBatterySideR, false);
    }

    /// <summary>Every frame.</summary>
    public void Aim(float elapsed)
    {
        Aim(kBatterySideL, ref m_left, kLeftFrom, kLeftTo, elapsed);
        Aim(kBatterySideR, ref m_right, kRightFrom, kRightTo, elapsed);
    }

    private void Aim(GmBoss02PartsType type, ref int angle, int from, int to, float elapsed)
    {
        GmEnemy gun = ship.GetParts(type)!;
        if (gun.IsDead || gun.Behavior!.State != StgObjBehaviorStateType.kNormal) return;
        int body = ship.Body.Rotation;
        gun.Rotation = body + angle;
        gun.Rotation = GmEmyBehaviorFunctions.RotateToPlayerWithinRange(gun, body + from, body + to, elapsed, kTurn);
        angle = gun.Rotation - body;
    }
}
