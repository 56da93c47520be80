/*
 * Plays two kinds of enemy in a world lent by the play room, one whose shots hang still until its
 * end and one that splits when it is destroyed. Create puts the enemy in, the tests step the world
 * frame by frame and then look at its bullets and enemies.
 */
using Quorvane.Game;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class SpinningFighterTests(PlayRoom room)
{
    private const float kHover = 1f;

    /// <summary>They hang in the air until then; one that gets away never lets them go.</summary>
    [DisplayTheory]
    [InlineData(true)]
    [InlineData(false)]
    public void HeldShotsFlyOnWhenTheirEnemyIsDestroyed(bool isDestroyed) => room.Play(world =>
    {
        GmEnemy enemy = Create(world, GmEnemyType.kA14, new GmEnemyCreateSpecWork(kHover, 0f, 0f, 0f, 0f, 0f, 0f, 0f));
        world.Step(80);
        // Assert.All passes on an empty list, so there must be shots before their speed says
        // anything.
        Assert.NotEqual(0, world.GetEnemyBulletNum());
        Assert.All(Shots(world), shot => Assert.True(shot.Vel.Length() < 0.2f));

        if (isDestroyed) enemy.Damage(enemy.Life);
        else enemy.RequestRemove();
        world.Step(30);
        Assert.All(Shots(world), shot => Assert.Equal(isDestroyed, shot.Vel.Length() > 1f));
    });

    [DisplayFact]
    public void TheSplittingFighterEndsAfterTwoGenerations() => room.Play(world =>
    {
        int destroyed = 0;
        Create(world, GmEnemyType.kA12, default);
        world.Step();
        while (world.Enemies.Count > 0)
        {
            for (int i = 0; i < world.Enemies.Count; i++)
            {
                // The dead can still stand in the list; without this they would be counted twice.
                if (!world.Enemies[i].IsAlive) continue;
                world.Enemies[i].Damage(world.Enemies[i].Life);
                destroyed++;
            }
            world.Step();
        }
        // One fighter, four out of it and four out of each of those: 21. Had the last 16 split
        // too, the loop would have gone on.
        Assert.Equal(1 + 4 + 16, destroyed);
    });

    private static IEnumerable<GmEmyBlt> Shots(GmWorld world) =>
        Enumerable.Range(0, world.EnemyBullets.Count).Select(i => world.EnemyBullets[i]);

    private static GmEnemy Create(GmWorld world, GmEnemyType kind, GmEnemyCreateSpecWork orders) => world.CreateEnemy(
        new GMS_ENEMY_CREATE_SPEC { m_type = kind, m_pos = new Vector2(160f, 100f), m_work = orders });
}
