/*
 * Checks the written sheets of level scripts and yields each problem as text. Check finds a sheet
 * by its name and FindProblems joins what the sheet itself reports with the checks of its events
 * and of its kind, settings or played. CheckStage does this for the scripts of one stage. The
 * results are lazy: a script is checked only when a caller walks through them.
 */
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>Finds what can't be meant in level scripts. Each problem names its script and the place in it.</summary>
public static class LevelScriptChecker
{
    public static IEnumerable<string> CheckAll() => LevelScripts.Names.SelectMany(static name => Check(name));

    public static IEnumerable<string> Check(string name) => LevelScripts.FindSheet(name) is { } sheet
        ? FindProblems(sheet, name).Select(problem => $"{name}, {problem}")
        : [$"{name}: there is no such script"];

    /// <summary>The scripts of a stage, and that there is something to play for every difficulty.</summary>
    /// <param name="rootDir">Where the names of the list begin.</param>
    public static IEnumerable<string> CheckStage(string stage, string rootDir, STG_LEVEL_SPEC spec)
    {
        // Levels without a file name are left out, so the list may be empty and the test of the
        // last name needs its guard.
        string[] names = [.. spec.m_levels.Where(static level => level.m_fname != null).Select(level => rootDir + level.m_fname)];
        foreach (string problem in names.SelectMany(static name => Check(name))) yield return problem;
        if (names.Length > 0 && LevelScripts.FindSheet(names[^1]) is { Header.IsSettings: true })
            yield return $"{stage}: ends with {names[^1]}, which only prepares a script behind it";
    }

    internal static IEnumerable<string> FindProblems(StageSheet sheet, string name)
    {
        IEnumerable<string> problems = sheet.Header.IsSettings ? CheckSettings(sheet) : CheckPlayed(sheet, name);
        return sheet.Problems.Concat(CheckEvents(sheet)).Concat(problems);
    }

    private static IEnumerable<string> CheckEvents(StageSheet sheet)
    {
        if (sheet.Events.Count == 0) yield return "the whole: is empty";
        foreach (StageEvent e in sheet.Events)
        {
            // The whole sheet is searched, so an enemy written behind the wait also counts.
            if (e.Record is SLV_WAIT { cond_type: SLVWaitType.kEnemyIdClear } wait && !HasEnemy(sheet, wait.work_i32_0))
                yield return $"{e.Step}: waits for enemy {wait.work_i32_0}, which never comes";
        }
    }

    /// <summary>Time in settings would move the bars of the script behind them.</summary>
    private static IEnumerable<string> CheckSettings(StageSheet sheet)
    {
        if (sheet.Header.RepeatFrames > 0 || sheet.Header.Map != null)
            yield return "the whole: settings neither repeat nor have a map";
        foreach (StageEvent e in sheet.Events)
        {
            // A wait or an enemy is refused even at frame 0, and anything else only once time has
            // passed.
            if (e.Frame > 0 || e.Type is SLVObjectType.kWait or SLVObjectType.kEnemy)
                yield return $"{e.Step}: settings take no time and have no enemies";
        }
    }

    private static IEnumerable<string> CheckPlayed(StageSheet sheet, string name)
    {
        // The map is sought in the folder of the script: "SLV/PreChapter/101-110/stageP102_1"
        // keeps all up to its last slash. A name without a slash gives index -1, hence an empty
        // prefix.
        if (sheet.Header.Map is { } map && LevelMaps.Find(name[..(name.LastIndexOf('/') + 1)] + map) == null)
            yield return $"the whole: there is no map \"{map}\"";
        int repeat = sheet.Header.RepeatFrames;
        // Without a repeat there is no end to compare with, and without events the next line would
        // throw.
        if (repeat == 0 || sheet.Events.Count == 0) yield break;
        StageEvent last = sheet.Events[^1];
        if (last.Frame == 0) yield return "the whole: repeats what takes no time";
        // The end itself is already too late: with a repeat of 480 frames, a last event at 479
        // passes and one at 480 is reported.
        if (last.Frame >= repeat) yield return $"{last.Step}: is never reached, the script ends after {repeat} frames";
    }

    private static bool HasEnemy(StageSheet sheet, int id) =>
        sheet.Events.Any(e => e.Record is SLV_ENEMY enemy && enemy.id == id);
}
