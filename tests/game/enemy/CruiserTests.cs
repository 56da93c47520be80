/*
 * Checks the frame at which cruisers become harmless to leave, and how many kA09 satellites they
 * have let out by time 400. Create puts the cruiser above the screen, and each test then updates
 * it alone with a fixed time step until its condition is met.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class CruiserTests(PlayRoom room)
{
    /// <summary>Their shots are written to fill the time until then.</summary>
    [DisplayTheory]
    [InlineData(GmEnemyType.kD00, 0, 330f)]
    [InlineData(GmEnemyType.kD00, 4, 330f)]
    [InlineData(GmEnemyType.kD01, 3, 380f)]
    [InlineData(GmEnemyType.kD02, 1, 440f)]
    [InlineData(GmEnemyType.kD02, 2, 440f)]
    [InlineData(GmEnemyType.kD03, 1, 270f)]
    [InlineData(GmEnemyType.kD03, 2, 240f)]
    [InlineData(GmEnemyType.kD03, 3, 240f)]
    [InlineData(GmEnemyType.kD04, 1, 450f)]
    [InlineData(GmEnemyType.kD04, 2, 510f)]
    [InlineData(GmEnemyType.kD04, 3, 510f)]
    [InlineData(GmEnemyType.kD05, 4, 630f)]
    public void EachLeavesAtItsTime(GmEnemyType kind, int difficulty, float frame) => room.Play(
        world =>
        {
            GmEnemy cruiser = Create(world, kind);
            while (!cruiser.IsHarmless && cruiser.Behavior!.TotalTime < 1000f) cruiser.Update(1f);
            // Leaving shows as IsHarmless while the state is still normal. The loop gives up at
            // time 1000, so a cruiser that stays cannot hang the test.
            Assert.Equal(StgObjBehaviorStateType.kNormal, cruiser.Behavior!.State);
            // Whole steps of 1 add up without rounding, so the times can be compared exactly.
            Assert.Equal(frame, cruiser.Behavior.StateTime);
        },
        spec => spec.m_difficulty = (ApDifficulty)difficulty);

    /// <summary>
    /// Smaller time steps must give the same count: 0.5 takes 800 updates to reach 400, and 0.75
    /// takes 534, ending at 400.5.
    /// </summary>
    [DisplayTheory]
    [InlineData(GmEnemyType.kD00, 1f, 18)]
    [InlineData(GmEnemyType.kD00, 0.5f, 18)]
    [InlineData(GmEnemyType.kD01, 1f, 36)]
    [InlineData(GmEnemyType.kD02, 1f, 0)]
    [InlineData(GmEnemyType.kD04, 1f, 46)]
    [InlineData(GmEnemyType.kD04, 0.75f, 46)]
    [InlineData(GmEnemyType.kD05, 1f, 38)]
    public void SlowTimeChangesNoNecklace(GmEnemyType kind, float elapsed, int satellites) => room.Play(world =>
    {
        GmEnemy cruiser = Create(world, kind);
        while (cruiser.Behavior!.TotalTime < 400f) cruiser.Update(elapsed);
        world.Step();
        // Counted by the kind they were created as, which leaves out the cruiser.
        Assert.Equal(satellites, Enumerable.Range(0, world.Enemies.Count)
            .Count(i => world.Enemies[i].m_create_spec.m_type == GmEnemyType.kA09));
    });

    private static GmEnemy Create(GmWorld world, GmEnemyType kind) =>
        world.CreateEnemy(new GMS_ENEMY_CREATE_SPEC { m_type = kind, m_pos = new Vector2(160f, -40f) });
}
