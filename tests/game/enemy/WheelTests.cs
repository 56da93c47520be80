/*
 * Follows a station, a wheel, flying bombs and posts with bars through whole frames of the world
 * and counts what is alive or in flight. Each test creates one enemy, steps the world long enough
 * for it to act, and compares numbers or places. Wrecks can stay in the enemy list for a while, so
 * CountAlive asks each entry whether it lives.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

/// <summary>Stations, wheels and flying bombs.</summary>
[Collection(PlayRoom.kName)]
public class WheelTests(PlayRoom room)
{
    /// <summary>They would stay behind without a middle to circle about.</summary>
    [DisplayTheory]
    [InlineData(1, 0)]
    [InlineData(2, 3)]
    [InlineData(4, 5)]
    public void TheCageFallsWithItsStation(int difficulty, int orbiters) => room.Play(
        world =>
        {
            GmEnemy station = Create(world, GmEnemyType.kH02, new Vector2(160f, -20f));
            world.Step(40);
            // The station itself and what circles about it: nothing at difficulty 1, three at 2,
            // five at 4.
            Assert.Equal(1 + orbiters, CountAlive(world));
            station.Damage(station.Life);
            world.Step(2);
            Assert.Equal(0, CountAlive(world));
        },
        spec => spec.m_difficulty = (ApDifficulty)difficulty);

    /// <summary>The scripts of other wrecks stand still.</summary>
    [DisplayFact]
    public void TheRedWheelFiresOnWhileItFalls() => room.Play(world =>
    {
        GmEnemy wheel = Create(world, GmEnemyType.kL01, new Vector2(60f, 60f));
        world.Step();
        wheel.Damage(wheel.Life);
        world.Step(10);
        // This is the number in flight, not the number fired, so a greater one 40 frames later
        // shows that the wreck has gone on firing.
        int early = world.GetEnemyBulletNum();
        world.Step(40);
        Assert.True(early > 0 && world.GetEnemyBulletNum() > early);
    });

    /// <summary>All its shots must leave in the frame in which it ends.</summary>
    [DisplayTheory]
    [InlineData(GmEnemyType.kK00, 12)]
    [InlineData(GmEnemyType.kK01, 12)]
    public void AFlyingBombLeavesItsShotsBehind(GmEnemyType kind, int shots) => room.Play(
        world =>
        {
            Create(world, kind, new Vector2(160f, 100f));
            int most = 0;
            for (int frame = 0; frame < 150; frame++)
            {
                world.Step();
                // The number in flight can fall again before the 150 frames are over, so the peak
                // is kept. It must be exactly 12, neither fewer nor more.
                most = Math.Max(most, world.GetEnemyBulletNum());
            }
            Assert.Equal(shots, most);
            Assert.Equal(0, CountAlive(world));
        },
        spec => spec.m_difficulty = ApDifficulty.kNormal);

    /// <summary>Wherever their post stands.</summary>
    [DisplayTheory]
    [InlineData(30f, BarDoor.kMiddle, 160f)]
    [InlineData(160f, BarDoor.kLeft, 70f)]
    [InlineData(290f, BarDoor.kRight, 250f)]
    public void BarsReachFromEdgeToEdgeButForTheirDoor(float post, BarDoor door, float doorX) => room.Play(world =>
    {
        const float widestChink = 20f;
        Create(world, GmEnemyType.kL03, new Vector2(post, 60f), new GmEnemyCreateSpecWork(0f, (float)door));
        world.Step(50);
        // Sorted from left to right, so that each shot can be compared with its neighbor.
        float[] places = Enumerable.Range(0, world.EnemyBullets.Count)
            .Select(i => world.EnemyBullets[i].GetGlobalPos2f().X).Order().ToArray();
        Assert.InRange(places[0], 0f, widestChink);
        Assert.InRange(places[^1], 320f - widestChink, 320f);
        // Single throws unless exactly one pair of neighbors lies more than 20 apart, so a second
        // hole in the bars fails the test as well as a missing door. What is kept is the shot on
        // the left side of the door.
        float gate = places.Zip(places.Skip(1)).Single(pair => pair.Second - pair.First > widestChink).First;
        // For a door around 160 that shot must stand between 110 and 160.
        Assert.InRange(doorX - gate, 0f, 50f);
    });

    private static int CountAlive(GmWorld world) =>
        Enumerable.Range(0, world.Enemies.Count).Count(i => world.Enemies[i].IsAlive);

    private static GmEnemy Create(GmWorld world, GmEnemyType kind, Vector2 pos, GmEnemyCreateSpecWork orders = default) =>
        world.CreateEnemy(new GMS_ENEMY_CREATE_SPEC { m_type = kind, m_pos = pos, m_work = orders });
}
