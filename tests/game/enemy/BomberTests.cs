/*
 * Follows kE05 bombers with a bomb item through their returns, and checks how low on the screen
 * two kinds still fire. CreateCarrier makes the bomber with its bomb flag and steps twice; after
 * each end the tests look up the living bomber anew and count the bomb items. Plain damage has to
 * end it three times, while a bomber marked as hit by a bomb drops its item at the first end.
 */
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class BomberTests(PlayRoom room)
{
    private static readonly Vector2 s_pos = new(160f, 100f);

    /// <summary>It takes its bomb with it, and each return is worth more.</summary>
    [DisplayFact]
    public void TheReturningBomberDropsItsBombOnceAtItsLastEnd() => room.Play(world =>
    {
        CreateCarrier(world);
        foreach (float worth in new[] { 1f, 1.5f, 5f })
        {
            // Checked before each kill, so neither of the first two ends may leave a bomb; only
            // that of the bomber worth 5 does.
            Assert.Equal(0, CountBombs(world));
            GmEnemy bomber = FindAlive(world)!;
            Assert.Equal(worth, bomber.ScoreRankRate);
            bomber.Damage(bomber.Life);
            world.Step(2);
        }
        Assert.Null(FindAlive(world));
        Assert.Equal(1, CountBombs(world));
    });

    [DisplayFact]
    public void ABombEndsItForGood() => room.Play(world =>
    {
        GmEnemy bomber = CreateCarrier(world);
        // The mark is set before the damage, so that the death already carries it.
        bomber.Attr |= StgObject.Attribute.kAttackedByBomb;
        bomber.Damage(bomber.Life);
        world.Step(2);
        Assert.Null(FindAlive(world));
        Assert.Equal(1, CountBombs(world));
    });

    /// <summary>Nothing is fired from beside the ship.</summary>
    [DisplayTheory]
    [InlineData(GmEnemyType.kE03, 200f, true)]
    [InlineData(GmEnemyType.kE03, 300f, false)]
    [InlineData(GmEnemyType.kE05, 100f, true)]
    [InlineData(GmEnemyType.kE05, 281f, false)]
    public void LowOnTheScreenTheyHoldTheirFire(GmEnemyType kind, float y, bool isFiring) => room.Play(world =>
    {
        world.CreateEnemy(new GMS_ENEMY_CREATE_SPEC { m_type = kind, m_pos = s_pos with { Y = y } });
        bool hasFired = false;
        for (int i = 0; i < 90; i++)
        {
            world.Step();
            // Collected over all 90 steps, as a shot may be gone again by the last one.
            hasFired |= world.GetEnemyBulletNum() > 0;
        }
        Assert.Equal(isFiring, hasFired);
    });

    private static GmEnemy CreateCarrier(GmWorld world)
    {
        GmEnemy bomber = world.CreateEnemy(new GMS_ENEMY_CREATE_SPEC
        {
            m_type = GmEnemyType.kE05, m_pos = s_pos, m_flag = GmEmyCreateSpecFlag.kCreateBombItem,
        });
        world.Step(2);
        return bomber;
    }

    /// <summary>
    /// The list can still hold dead enemies, so they are passed over; null says that none is alive.
    /// </summary>
    private static GmEnemy? FindAlive(GmWorld world) =>
        Enumerable.Range(0, world.Enemies.Count).Select(i => world.Enemies[i]).FirstOrDefault(enemy => enemy.IsAlive);

    private static int CountBombs(GmWorld world) =>
        Enumerable.Range(0, world.Items.Count).Count(i => world.Items[i].ItemType == GmItemType.kBomb);
}
