/*
 * Builds walls from a kOJ00 enemy and checks how many blocks come with each form and difficulty,
 * that they go with the wall, and that they keep their places while it turns and the ground
 * scrolls. Build passes form and turn in the work values and updates the wall once with no time
 * passing, so the tests begin from its starting state.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class BlockWallTests(PlayRoom room)
{
    [DisplayTheory]
    [InlineData(BlockWall.kArmoredRight, 1, 7)]
    [InlineData(BlockWall.kArmoredRight, 2, 15)]
    [InlineData(BlockWall.kPylon, 2, 12)]
    [InlineData(BlockWall.kPylon, 3, 20)]
    [InlineData(BlockWall.kRails, 4, 28)]
    public void AWallGetsHarderBlocksAndThenGuns(BlockWall form, int difficulty, int parts) => room.Play(
        world =>
        {
            GmEnemy wall = Build(world, form);
            // The 1 is the wall itself: kPylon on difficulty 2 makes 13 enemies.
            Assert.Equal(1 + parts, world.GetEnemyNum());
            wall.Damage(wall.Life);
            world.Step(60);
            Assert.Equal(0, world.GetEnemyNum());
        },
        spec => spec.m_difficulty = (ApDifficulty)difficulty);

    /// <summary>Also when the ground moves on below it.</summary>
    [DisplayFact]
    public void ATurningWallKeepsItsShape() => room.Play(world =>
    {
        GmEnemy wall = Build(world, BlockWall.kPylon, turn: 1f);
        StgObject.Scroll = new Vector2(0f, 1f);
        world.Step(90);
        Vector2 pos = wall.GetGlobalPos2f();
        // Searching from 300 to the right of the centre makes the nearest enemy the outermost
        // block on that side, due at 192.
        StgObject first = world.FindNearestEnemy(pos + new Vector2(300f, 0f), world.GetFindNearestEnemyCondition())!;
        Assert.Equal(3f * 64f, first.GetGlobalPos2f().X - pos.X, 2f); // the top block, by now on the right
        // Scroll is static and would otherwise carry over into the next play.
        StgObject.Scroll = Vector2.Zero;
    });

    private static GmEnemy Build(GmWorld world, BlockWall form, float turn = 0f)
    {
        GmEnemy wall = world.CreateEnemy(new GMS_ENEMY_CREATE_SPEC
        {
            m_type = GmEnemyType.kOJ00, m_pos = new Vector2(160f, 100f), m_work0 = (float)form, m_work2 = turn,
        });
        wall.Update(0f);
        return wall;
    }
}
