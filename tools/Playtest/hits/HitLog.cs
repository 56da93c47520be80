/*
 * Keeps a record of each hit on the ship, with the attacker's name, the enemy behind it, its age
 * and the distance it came. Watch has to run every frame, because it notes where each enemy, shot,
 * laser and beam was first seen; Add looks that place up when something hits. Both identify things
 * by object, and the age tells when a pooled object has been used anew.
 */
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Playtest;

/// <summary>Writes down what hits the ship. It remembers where everything dangerous began, which the game has no need to.</summary>
public sealed class HitLog
{
    public const string kBody = "body";

    private const int kMostShots = 4096;
    private const double kStepsPerSecond = 60.0;

    private readonly Dictionary<StgObject, (Vector2 Begin, float Time)> m_known = new(kMostShots);
    private readonly List<ShipHit> m_hits = [];

    public IReadOnlyList<ShipHit> Hits => m_hits;

    /// <summary>After every frame.</summary>
    public void Watch(GmWorld world)
    {
        Follow(world.EnemyBullets);
        Follow(world.EnemyLasers);
        Follow(world.EnemyCurvedLasers);
        Follow(world.EnemyBeams);
        Follow(world.Enemies);
    }

    public void Add(StgObject attacker)
    {
        Vector2 ship = GmWorld.Instance.Player.GetGlobalPos2f();
        // An attacker that Watch has not seen yet counts from where it is now.
        Vector2 begin = m_known.TryGetValue(attacker, out var known) ? known.Begin : attacker.GetGlobalPos2f();
        // Frame 90 becomes 1.5 seconds.
        m_hits.Add(new ShipHit(
            GetName(attacker), FindKind(attacker), (int)attacker.Time, (int)Vector2.Distance(begin, ship),
            Math.Round(GmStats.Instance.GetFrame() / kStepsPerSecond, 1), StagePlace.Now.ToString()));
    }

    /// <summary>Objects come from pools: one that has grown younger is another.</summary>
    private void Follow<T>(VclBuffer<T> objects) where T : StgObject
    {
        for (int i = 0; i < objects.Count; i++)
        {
            T obj = objects[i];
            // If an object was last seen at Time 300 and now has 2, it has been reused, and its
            // present place becomes the new beginning.
            bool isKnown = m_known.TryGetValue(obj, out var known) && obj.Time >= known.Time;
            m_known[obj] = (isKnown ? known.Begin : obj.GetGlobalPos2f(), obj.Time);
        }
    }

    private static string GetName(StgObject attacker) => attacker switch
    {
        GmEmyBlt => "shot",
        GmEmyLaser => "laser",
        GmEmyLaserCurve => "curve",
        GmEmyBeam => "beam",
        _ => kBody,
    };

    /// <summary>Shots can be fired by shots.</summary>
    private static string? FindKind(StgObject? attacker)
    {
        while (attacker is BulletObjectBase shot) attacker = shot.Owner;
        // The loop has climbed from shot to owner until something is no shot. An enemy yields its
        // type without the leading letter; anything else, or no owner, yields null.
        return (attacker as GmEnemy)?.GetEnemyType().ToString()[1..];
    }
}
