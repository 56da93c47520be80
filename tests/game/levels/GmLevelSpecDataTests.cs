/*
 * Checks that each stage is put together from the right level scripts and that all those scripts
 * exist. The first test looks at the number, the first and the last script of chosen stages; the
 * second gathers the names from all stages and compares them with LevelScripts.Names.
 */
using Quorvane.App;
using Quorvane.Content;
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Tests.Game;

public class GmLevelSpecDataTests
{
    /// <summary>
    /// The order counts, since only the two ends are compared. Stage 71 begins straight with a
    /// level, while 72 begins with a script of settings.
    /// </summary>
    [Theory]
    [InlineData(1, 5, "Tutorial/stage_tutorial_01_00", "Tutorial/stage_tutorial_01_04")]
    [InlineData(21, 3, "Chapter/101-110/_stage101_110_settings_color", "Chapter/101-110/stage101_1")]
    [InlineData(30, 6, "Chapter/101-110/_stage101_110_settings_3d", "stage_clear_wait")]
    [InlineData(71, 3, "TrueChapter/101-110/stageT101_0", "TrueChapter/101-110/stageT101_1")]
    [InlineData(72, 3, "TrueChapter/101-110/_stageT101_110_settings_color", "TrueChapter/101-110/stageT102_1")]
    [InlineData(100, 13, "TrueChapter/301-310/_stageT301_310_settings_color", "TrueChapter/301-310/stageT310_clear_wait")]
    [InlineData(129, 4, "PreChapter/301-310/_stageP301_310_settings_color", "PreChapter/301-310/stageP303_1")]
    public void StagesAreMadeOfTheirScripts(int stage, int count, string first, string last)
    {
        STG_LEVEL_CONTENT[] levels = GmLevelSpecData.GetLevelSpec((ApStage)stage).m_levels;
        Assert.Equal(count, levels.Length);
        Assert.Equal(first, levels[0].m_fname);
        Assert.Equal(last, levels[^1].m_fname);
    }

    /// <summary>A stage that lacks one would go on without it, as if it had been cleared.</summary>
    [Fact]
    public void EveryScriptOfEveryStageIsWritten()
    {
        // The numbers below kAllChallenge aren't all stages, so IsStage sorts out the others
        // before their specs are asked for.
        IEnumerable<string> scripts = Enumerable.Range(0, (int)ApStage.kAllChallenge).Where(ApDefinition.IsStage)
            .SelectMany(static stage => GmLevelSpecData.GetLevelSpec((ApStage)stage).m_levels)
            .Select(static level => "SLV/" + level.m_fname);
        // Except compares sets, so a script shared by several stages is looked up once, and a
        // failure lists the names that are missing.
        Assert.Empty(scripts.Except(LevelScripts.Names));
    }
}
