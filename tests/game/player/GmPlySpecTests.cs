/*
 * Checks the parameters that a play derives from its spec: game mode, stage and the extra switch
 * decide lives, bombs, options and weapon ranges. The second lambda given to the room edits the
 * spec, and the first reads what came of it, either from GmPlySpec or from the player, which holds
 * parameters of its own kind.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class GmPlySpecTests(PlayRoom room)
{
    [DisplayFact]
    public void EveryShipIsFullyLevelledWhoeverFlies() => room.Play(_ =>
    {
        GmPlyParam param = GmPlySpec.GetPlyParam();
        // The number of options is checked for all entries, while scale and attack rate are
        // sampled at one ship type.
        Assert.All(param.m_option_num, number => Assert.Equal(5, number));
        Assert.Equal(new Vector2(0.3f, 1.2f), param.m_shot_scale[(int)ApPlayerType.kWide]);
        Assert.Equal(0.35f, param.m_shot_attack_rate[(int)ApPlayerType.kWide]);
        Assert.Equal(2f, param.m_sp_blade_range); // 2.2, of which whole steps count
        Assert.Equal(param.m_homing_shot_explosion_size.X + 2f, param.m_homing_shot_explosion_size.Y);
        Assert.Equal(param.m_option_homing_shot_explosion_size.X + 4f, param.m_option_homing_shot_explosion_size.Y);
        Assert.Equal(-1, param.m_bomb_count_in_auto_bomb); // the spec of the play switched it off
        Assert.False(param.m_blade_at_auto_bomb || param.m_spark_at_auto_bomb || param.m_homing_laser_at_auto_bomb);
    });

    /// <summary>
    /// The stages do not add up: the charge that begins at frame 20 in stage 3 is off again (-1) in
    /// stage 4 and returns in stage 8.
    /// </summary>
    [DisplayTheory]
    [InlineData(1, -1f, false, 0f)]
    [InlineData(3, 20f, false, 0f)] // letting go calls the items
    [InlineData(4, -1f, true, 0f)] // a second ship
    [InlineData(8, 20f, true, 1f)] // the blade, at half its range
    public void TutorialStagesBringOneThingAtATime(int stage, float chargeBegin, bool canSwitch, float bladeRange) =>
        room.Play(
            _ =>
            {
                GmPlyParam param = GmPlySpec.GetPlyParam();
                Assert.Equal((3, 3, 0), (param.m_rest, param.m_bomb_stock, param.m_option_num[0]));
                Assert.Equal(chargeBegin, param.m_item_auto_collect_begin_frame[0]);
                Assert.Equal(canSwitch, param.m_can_switch_player_type);
                Assert.Equal(bladeRange, param.m_sp_blade_range);
            },
            spec =>
            {
                // Stages count from one here, so 1 gives kTutorial_1 itself and 8 the value seven
                // above it.
                spec.m_stage = ApStage.kTutorial_1 + stage - 1;
                spec.m_game_mode = ApGameMode.kTutorial;
            });

    /// <summary>
    /// Two plays, since both cases differ in their spec. The count for the automatic bomb is above
    /// zero here, whereas the ordinary play of the first test has -1.
    /// </summary>
    [DisplayFact]
    public void ATestFlightKeepsTheAutomaticBombAndExtraPlaysHaveOneLife()
    {
        room.Play(
            world =>
            {
                GmPlyParam param = world.Player.PlyParam;
                Assert.Equal((3, 5, true), (param.m_rest, param.m_bomb_stock, param.m_bomb_count_in_auto_bomb > 0));
            },
            spec => spec.m_game_mode = ApGameMode.kTestFlight);
        room.Play(world => Assert.Equal(1, world.Player.PlyParam.m_rest), spec => spec.m_is_extra = true);
    }
}
