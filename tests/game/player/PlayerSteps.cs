using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Tests.Game;

/// <summary>Plays the ship by the bits of replay frames, which say exactly what the hands do.</summary>
internal static class PlayerSteps
{
    public static void Hold(this GmWorld world, RPL_FRAME_FLAG keys, int frames = 1)
    {
        world.Player.SetReplay(true);
        for (int i = 0; i < frames; i++)
        {
            world.Player.SetReplayFrame((uint)keys, 0, 0);
            world.Step();
        }
    }

    public static void Release(this GmWorld world, RPL_FRAME_FLAG controls = 0) => world.Hold(controls);

    /// <summary>An enemy that stays where it is and can take much.</summary>
    public static GmEnemy PlaceTarget(this GmWorld world, Vector2 pos, float size = 20f)
    {
        GmEnemy enemy = world.CreateEnemy(GmEnemyType.kDummy, pos);
        enemy.ReviveWithLife(10000f, 10000f);
        enemy.UnhittingCol = new GeCollisionData(GeCollisionType.kRect, new GeCollisionRect(Vec2f.New(size)));
        enemy.Behavior!.ChangeState(StgObjBehaviorStateType.kNormal);
        return enemy;
    }

    /// <summary>No protection from the appearance any more.</summary>
    public static void MakeVulnerable(this GmWorld world) => world.Step((int)world.Player.GetPlayerSpec().m_invincible_in_appear_frame + 1);
}
