/*
 * Checks how many enemies a spawning place sends out for given intervals, counts and pauses.
 */
using Quorvane.Game;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class SpawnerTests(PlayRoom room)
{
    /// <summary>
    /// A count of 2.7 gives 2 and a count of 0 still gives 1. With a pause of -1 there is no second
    /// row, and at y 461 nothing comes at all.
    /// </summary>
    [DisplayTheory]
    [InlineData(10f, 2.7f, -1f, 100f, 2)]
    [InlineData(10f, 0f, -1f, 100f, 1)]
    [InlineData(10f, 2f, 20f, 100f, 5)] // after 0, 10, 40, 50 and 80 frames
    [InlineData(0f, 2f, 0f, 100f, 2)] // rows without time can't go on for ever
    [InlineData(10f, 2f, 20f, 461f, 0)]
    public void APlaceKeepsItsTimetable(float every, float count, float pause, float y, int enemies) => room.Play(world =>
    {
        GmEnemy place = world.CreateEnemy(new GMS_ENEMY_CREATE_SPEC
        {
            m_type = GmEnemyType.kEmG00, m_pos = new Vector2(160f, y), m_work0 = every, m_work1 = count, m_work2 = pause,
        });
        int before = world.GetEnemyNum();
        // Long enough for the enemy at frame 80, but not for the next one at 90.
        for (int i = 0; i < 88; i++)
        {
            if (place.Behavior == null || !place.Update(1f)) break;
        }
        Assert.Equal(enemies, world.GetEnemyNum() - before);
    });
}
